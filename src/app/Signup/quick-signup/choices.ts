import { inject, Injectable, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { environment } from '../../../environments/environment';
import type { IsoCodeCountryModel } from '../../models/country';
import type { LocationDto } from '../../models/location';
import type { Country, SiteByPlayerForCountryCurrency, State } from '../../models/signup';
import { Reply } from '../../Services/api';
import { ConfigService } from '../../Services/config.service';
import { SignupService } from '../../Services/signup.service';
import { PageSurroundings } from '../../Services/surroundings';
import { Draft } from './draft';

/** The form's fields and choices, which the server gives by site, place and currency. */
@Injectable()
export class Choices {
  private readonly config = inject(ConfigService);
  private readonly draft = inject(Draft);
  private readonly signup = inject(SignupService);
  private readonly translate = inject(TranslateService);

  readonly columns = signal<readonly SiteByPlayerForCountryCurrency[] | undefined>(undefined);
  readonly countries = signal<readonly Country[]>([]);
  readonly states = signal<readonly State[]>([]);
  /** The address of the flag beside the phone number. */
  readonly flag = signal('');

  private codes: readonly IsoCodeCountryModel[] = [];
  private visitorChose = false;
  private search = 0;

  /** Builds the form for a place, or throws. What the visitor has chosen stays. */
  async load(page: PageSurroundings, domain: string, at: LocationDto): Promise<void> {
    const search = ++this.search;
    try {
      await this.find(page, domain, at, search);
    } catch (failure) {
      if (search === this.search) throw failure;
    }
  }

  private async find(
    { config, host }: PageSurroundings,
    domain: string,
    at: LocationDto,
    search: number,
  ): Promise<void> {
    const base = config.webApiToloCore ?? '';
    const table = await firstValueFrom(this.config.GetCountryCode());
    if (!table) throw new Error('no calling codes');
    this.codes = table.countries;

    const place = at.country ?? '';
    const [countries, currencies] = await Promise.all([
      ask(this.signup.getCountry(base)),
      ask(this.signup.getCurrenciesBySiteAndCountry(base, domain, place)),
    ]);
    const isSecond = Number(host.IdSite) === environment.SecondCurrencySite;
    const currency = currencies?.[isSecond ? 1 : 0];
    if (!currency) throw new Error('no currency');
    const columns = await ask(
      this.signup.getColumnsBySiteCountryCurrency(base, {
        siteTag: domain,
        idCountry: place,
        idCurrency: currency.idCurrency,
      }),
    );
    if (!columns) throw new Error('no columns');
    // A newer place is being looked up.
    if (search !== this.search) return;

    this.countries.set(countries ?? []);
    this.draft.set({ Currency: currency });
    this.columns.set(columns);
    if (this.visitorChose) return;
    const located = countries?.find(({ idCountry }) => idCountry === at.country_code);
    if (located && located.idCountry === this.draft.request().Country?.idCountry) return;
    await this.follow({ config, host }, located);
    if (!located) this.showFlag(at.country_code, config.ImgServerPath);
  }

  async ChangeDataByCountry(page: PageSurroundings, name: string): Promise<void> {
    this.visitorChose = true;
    const country = this.countries().find((choice) => choice.country === name);
    await this.follow(page, country);
  }

  chooseState(name: string): void {
    this.visitorChose = true;
    this.draft.set({ State: this.states().find(({ state }) => state === name) });
  }

  private async follow(
    { config, host }: Pick<PageSurroundings, 'config' | 'host'>,
    Country: Country | undefined,
  ): Promise<void> {
    // Nothing of the country before may travel with this one.
    this.states.set([]);
    this.draft.set({ Country, State: undefined, LineType: undefined, CountryCode: undefined });
    this.showFlag(Country?.idCountry, config.ImgServerPath);
    if (!Country) return;

    const base = config.webApiToloCore ?? '';
    const [lineTypes, states] = await Promise.all([
      ask(this.signup.GetLineTypesByCountry(base, Number(host.IdSite), Country.idCountry)),
      ask(this.signup.getState(base, Country.idCountry)),
    ]);
    if (this.draft.request().Country !== Country) return;
    const [first] = lineTypes ?? [];
    const name = first && String(this.translate.instant(`LineType.LT_${first.Id}`));
    this.draft.set({ LineType: first && { ...first, Name: name } });
    this.states.set(states ?? []);
  }

  private showFlag(code: string | undefined, pictures = ''): void {
    const entry = this.codes.find(({ IsoContry }) => IsoContry === code);
    this.flag.set(entry ? `${pictures}CodeCountries/${entry.IsoContry.toLowerCase()}.png` : '');
    this.draft.set({ CountryCode: entry?.code });
  }
}

/** The form does without a choice that can't be loaded. */
function ask<R>(reply: Reply<R>): Promise<R | null | undefined> {
  return firstValueFrom(reply).catch(() => undefined);
}
