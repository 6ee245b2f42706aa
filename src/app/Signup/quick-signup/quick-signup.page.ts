import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  DOCUMENT,
  ElementRef,
  inject,
  Injector,
  signal,
} from '@angular/core';
import { Router } from '@angular/router';
import { firstValueFrom, Subscription } from 'rxjs';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import type { LocationDto } from '../../models/location';
import type { GoogleRecaptchaResponse } from '../../models/signup';
import { BrandConfiguration } from '../../Services/brand-configuration';
import { DataService } from '../../Services/DataService';
import { Landing } from '../../Services/landing';
import { Session } from '../../Services/session';
import { SignupService } from '../../Services/signup.service';
import { stored } from '../../Services/stored';
import { PageSurroundings, Surroundings } from '../../Services/surroundings';
import { DialogHead } from '../../ui/dialog-head';
import { Dialogs } from '../../ui/dialogs';
import { Captcha } from './captcha';
import { problemsOf } from './checks';
import { Choices } from './choices';
import { CodeStep } from './code-step';
import { Draft } from './draft';
import { Enrolment } from './enrolment';
import { SignUpForm } from './sign-up-form';

/** The languages that a page address may ask for: the value becomes part of a file's address. */
const knownLanguages = ['en', 'es', 'fr', 'pt', 'ko', 'pes'];

/** Opens a player account: the form, the code, and the first login. */
@Component({
  selector: 'app-quick-signup',
  imports: [CodeStep, DialogHead, IonContent, SignUpForm, TranslatePipe],
  providers: [Choices, Draft, Enrolment],
  templateUrl: './quick-signup.page.html',
})
export class QuickSignupPage {
  private readonly captcha = inject(Captcha);
  private readonly choices = inject(Choices);
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);
  private readonly dialogs = inject(Dialogs);
  private readonly draft = inject(Draft);
  private readonly enrolment = inject(Enrolment);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  private readonly landing = inject(Landing);
  private readonly navigation = inject(NavController);
  private readonly query = inject(Router).parseUrl(inject(Router).url).queryParams as Readonly<
    Record<'lang' | 'pc', unknown>
  >;
  private readonly session = inject(Session);
  private readonly signup = inject(SignupService);
  private readonly surroundings = inject(Surroundings);
  private readonly translate = inject(TranslateService);

  /** The page that frames this one has a head and a way out of its own. */
  protected readonly isFramed = isInFrame(inject(DOCUMENT).defaultView);
  protected readonly _Step = signal<'form' | 'code' | 'bonus' | 'error'>('form');
  protected readonly page = signal<PageSurroundings | undefined>(undefined);
  protected readonly _domainSite = signal(stored.domainSite.read() ?? '');
  protected readonly submitted = signal(false);
  protected readonly acceptsRules = signal(false);
  protected readonly isBusy = signal(false);
  protected readonly _message = signal('');
  protected readonly problems = computed(() =>
    problemsOf(this.choices.columns() ?? [], this.draft.request(), this.acceptsRules(), new Date()),
  );
  private readonly _GoogleReCaptcha = signal<GoogleRecaptchaResponse | undefined>(undefined);
  private readonly followed = new Subscription();

  constructor() {
    inject(DestroyRef).onDestroy(() => this.followed.unsubscribe());
    void this.open();
  }

  protected async CreateSignUp(): Promise<void> {
    const page = this.page();
    this.submitted.set(true);
    if (this.problems().size) this.showFirstProblem();
    if (!page || this.problems().size || this.isBusy()) return;
    this.isBusy.set(true);
    this._message.set('');
    try {
      const siteKey = this._GoogleReCaptcha();
      if (siteKey && !(await this.captcha.answer(siteKey.SiteKey ?? ''))) {
        this._message.set('signupColumns.Captcha');
        return;
      }
      // The language of the page address speaks to the visitor; any other travels with the request.
      const language = this.language() ? undefined : (this.translate.getCurrentLang() ?? undefined);
      const message = await this.enrolment.create(page, this._domainSite(), language);
      if (message) this._message.set(message);
      else this._Step.set('code');
    } finally {
      this.isBusy.set(false);
    }
  }

  protected async closeModal(): Promise<void> {
    if (await this.dialogs.close()) return;
    const user = this.data.UserSession.value;
    if (this._Step() !== 'bonus' || !user) {
      await this.navigation.navigateRoot('/home');
      return;
    }
    const key = this.page()?.host.BackEndLandingPage || user.OptionInitDefault;
    await this.navigation.navigateRoot(this.landing.pathOf(key || 'routes.mainBetslip'));
  }

  private async open(): Promise<void> {
    const page = await this.surroundings.read();
    if (!page) return;
    const language = this.language();
    if (language) {
      this.data.changeLanguage(language);
      await this.session.tryLanguage(language);
    }
    this.page.set(page);
    if (!this._domainSite()) await this.GetDomain();
    void this.Recaptcha(page);
    this.draft.SetData();
    const { pc } = this.query;
    if (typeof pc === 'string' && pc.trim()) this.draft.set({ PromotionalCode: pc });
    this.followed.add(
      this.data.locationSession.subscribe((location) => void this.locate(page, location)),
    );
  }

  private async locate(page: PageSurroundings, location: LocationDto): Promise<void> {
    this.draft.set({ City: location.city ?? '' });
    try {
      await this.choices.load(page, this._domainSite(), location);
      if (this._Step() === 'error') this._Step.set('form');
    } catch {
      if (!this.choices.columns()) this._Step.set('error');
    }
  }

  private async GetDomain(): Promise<void> {
    this._domainSite.set(await this.configuration.domain());
  }

  private async Recaptcha({ config, host }: PageSurroundings): Promise<void> {
    const settings = await firstValueFrom(
      this.signup.GetGoogleRecaptchaBySiteId(config.webApiToloCore ?? '', {
        SiteId: Number(host.IdSite),
        SecretKey: null,
        SiteKey: null,
        GoogleRecaptchaVersionId: null,
        IsActive: true,
      }),
    ).catch(() => undefined);
    this._GoogleReCaptcha.set(settings?.[0]);
  }

  private language(): string | undefined {
    return knownLanguages.find((language) => language === this.query.lang);
  }

  /** Its field may be above the screen. */
  private showFirstProblem(): void {
    afterNextRender(
      () => this.element.querySelector<HTMLElement>('[aria-invalid="true"]')?.focus(),
      { injector: this.injector },
    );
  }
}

function isInFrame(window: Window | null): boolean {
  return !!window && window.parent !== window;
}
