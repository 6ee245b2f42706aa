/*
 * Shows the player's fixed data, lets them edit their address and saves the whole record. When
 * details brings the record, its country sets off the load of the states, and both lists feed the
 * choices. Edits go through write into the answer signal of details itself, so _PlayerInfo is at
 * once what was loaded and what UpdatePlayerInfo sends. wasTried holds back the messages about
 * wrong or missing input until the first attempt to save.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map, NEVER, tap } from 'rxjs';
import type {
  PlayerCountry,
  PlayerInfoDetailsDto,
  PlayerState,
} from '../../../models/player-details';
import { NoticationService } from '../../../Services/notication.service';
import { PlayerChanges } from '../../../Services/player-changes';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ChoiceField } from '../../../ui/choice-field';
import { isEmail } from '../../../ui/email';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';
import { TextField } from '../../../ui/text-field';
import { whileShown } from '../../../ui/while-shown';
import { birthDateOf, isOfAge } from './birth-date';

const mandatory = 'PlayerInfo.Mandatory';

/** What only the house changes. */
const fixed = [
  { name: 'Name', label: 'PlayerInfo.Name', place: 'half corner-tl', isNeeded: true },
  { name: 'LastName', label: 'PlayerInfo.LastName', place: 'half corner-tr', isNeeded: true },
  { name: 'LastName2', label: 'PlayerInfo.LastName2', place: '', isNeeded: false },
  { name: 'Email', label: 'PlayerInfo.Email', place: '', isNeeded: false },
  { name: 'Phone', label: 'PlayerInfo.Phone', place: 'corner-bl corner-br', isNeeded: true },
] as const;

/** Who the player is, which only the house changes, and where they live, which they change themselves. */
@Component({
  selector: 'app-player-info',
  imports: [ChoiceField, LoadProgress, PlainPage, TextField, TranslatePipe],
  templateUrl: './player-info.page.html',
})
export class PlayerInfoPage {
  private readonly changes = inject(PlayerChanges);
  private readonly navigation = inject(NavController);
  private readonly notices = inject(NoticationService);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly translate = inject(TranslateService);

  protected readonly details = new PlayerLoad<PlayerInfoDetailsDto>(({ IdPlayer }) =>
    this.changes.before(this.requests.send(this.players.GetPlayerInfoDetails, { IdPlayer })).pipe(
      tap((found) => {
        // The states can be asked for only now that the country is known. A missing record brings
        // a message instead and starts no request for states.
        if (found) this.GetState(found.Country);
        else void this.notices.SetMsjError('PlayerInfo.msjError');
      }),
      map((found) => (found ? { ...found, ...this.birthDateOf(found) } : undefined)),
    ),
  );
  protected readonly countries = new PlayerLoad<readonly PlayerCountry[]>(() =>
    this.requests.ask((base, credentials) => this.players.GetCountries(base, credentials)),
  );
  /** Those of the chosen country. */
  protected readonly states = new PlayerLoad<readonly PlayerState[]>(() =>
    this.country
      ? this.requests.send(this.players.GetStates, { countryCode: this.country })
      : NEVER,
  );
  /**
   * The code that the states load reads when it runs. Until GetState fills it, that load gets
   * NEVER and simply waits, instead of asking without a country.
   */
  private country = '';

  protected readonly _PlayerInfo = this.details.answer;
  protected readonly fixed = fixed;
  protected readonly isSaving = signal(false);
  protected readonly wasTried = signal(false);

  protected readonly countryNames = computed(() =>
    names(
      this.countries.answer()?.map(({ Country }) => Country),
      this._PlayerInfo()?.Country?.Country,
    ),
  );
  protected readonly stateNames = computed(() =>
    names(
      this.states.answer()?.map(({ State }) => State),
      this._PlayerInfo()?.State?.State,
    ),
  );
  protected readonly birthParts = computed(() => {
    // Without a record the three parts are undefined, yet the fields with their labels are still
    // there.
    const { DayBirth, MonthBirth, YearBirth } = this._PlayerInfo() ?? {};
    return [
      { label: 'signupColumns.Day', chosen: DayBirth, corners: 'corner-tl corner-bl' },
      { label: 'signupColumns.Month', chosen: MonthBirth, corners: '' },
      { label: 'signupColumns.Year', chosen: YearBirth, corners: 'corner-tr corner-br' },
    ];
  });
  /**
   * One message covers a missing date, an incomplete one and an age below eighteen.
   * UpdatePlayerInfo does not consult it.
   */
  protected readonly ageProblem = computed(() =>
    this.wasTried() && !isOfAge(this._PlayerInfo() ?? {}) ? mandatory : '',
  );

  constructor() {
    whileShown(() => {
      if (!this.requests.player.IdPlayer) void this.navigation.navigateRoot('/');
    });
  }

  protected problemOf({ name, isNeeded }: (typeof fixed)[number]): string {
    const text = this._PlayerInfo()?.[name] ?? '';
    // Needed fields are checked for presence only. Of the others just Email has a check, of its
    // form, and an empty one passes.
    if (isNeeded) return this.missing(text);
    const isWrong = name === 'Email' && text && !isEmail(text);
    return this.wasTried() && isWrong ? 'PlayerInfo.InvalidEmail' : '';
  }

  /**
   * Any falsy value counts as missing, so undefined, null and empty text are treated alike.
   */
  protected missing(value: unknown, problem = mandatory): string {
    return this.wasTried() && !value ? problem : '';
  }

  /**
   * The merge is shallow and a key that is present wins even when its value is undefined. This is
   * how chooseCountry clears the State.
   */
  protected write(change: PlayerInfoDetailsDto): void {
    this._PlayerInfo.update((info) => ({ ...info, ...change }));
  }

  protected chooseCountry(name: string): void {
    const Country = this.countries.answer()?.find((country) => country.Country === name);
    // No state of the country before may travel with this one.
    this.write({ Country, State: undefined });
    this.GetState(Country);
  }

  protected chooseState(name: string): void {
    this.write({ State: this.states.answer()?.find(({ State }) => State === name) });
  }

  /** What only the house can change never stands in the way. */
  protected async UpdatePlayerInfo(): Promise<void> {
    const info = this._PlayerInfo();
    // Set before the check below, so a press without City or Zip sends nothing but brings up the
    // messages.
    this.wasTried.set(true);
    if (!info?.City || !info.Zip || this.isSaving()) return;
    this.isSaving.set(true);
    // The request carries info as it was at the press. write makes a new object for each edit, so
    // later edits do not slip into it.
    const save = this.requests.ask(
      (base, credentials) => this.players.UpdatePlayerInfoDetails(base, info, false, credentials),
      this.requests.player,
    );
    const answer = await this.changes.make(save);
    // Reset before the branches, since two of them return: left at true, it would make the check
    // above drop every later press.
    this.isSaving.set(false);
    if (answer === 'left') return;
    // Success is the text '1' exactly. Any other answer except 'left' reloads the record, which
    // takes the place of the edits, and shows the error.
    if (answer === '1') {
      // The address holds as it is.
      this.wasTried.set(false);
      return this.notices.SetMsjSuccess('PlayerInfo.msj');
    }
    // The form then shows what the server has.
    this.details.repeat();
    await this.notices.SetMsjError('PlayerInfo.msjError');
  }

  private GetState(country?: PlayerCountry | null): void {
    // Without a country code the states of the US are asked for. The code must be set before
    // repeat, because the load reads it then. Clearing the answer keeps the names of the former
    // country out of the choices while the new ones are on their way.
    this.country = country?.CountryCode || 'US';
    this.states.answer.set(undefined);
    this.states.repeat();
  }

  private birthDateOf({ DateOfBirth }: PlayerInfoDetailsDto): PlayerInfoDetailsDto {
    const birth = birthDateOf(DateOfBirth);
    const month = birth.MonthBirth;
    if (!month) return birth;
    // May comes from birthDateOf as Id 5 with '05' as both Name and Value. Only Name is replaced,
    // by the text under signupColumns.Date.Date5. instant reads the translation once, so a later
    // change of language does not rename the month.
    const Name = String(this.translate.instant(`signupColumns.Date.Date${month.Id}`));
    return { ...birth, MonthBirth: { ...month, Name } };
  }
}

/** The choices of a list, with the one that was made before if the list lacks it. */
function names(list: readonly (string | undefined)[] = [], chosen?: string): readonly string[] {
  // The Set drops repeats and keeps the first place: Canada and Mexico with Mexico chosen stay
  // two, with Peru chosen they become three. The filter removes undefined names and a choice that
  // was never made.
  return [...new Set([...list, chosen])].filter((name) => !!name) as string[];
}
