import { DestroyRef, DOCUMENT, inject, Injectable, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { environment } from '../../../environments/environment';
import { TlFraudPreventionsActionsEnum } from '../../models/fraud-prevention';
import { AuthService } from '../../Services/auth.service';
import { DataService } from '../../Services/DataService';
import { MiscService } from '../../Services/MiscService';
import { Session } from '../../Services/session';
import { SignupService } from '../../Services/signup.service';
import { PageSurroundings } from '../../Services/surroundings';
import { Draft } from './draft';
import { quickLoginAddress } from './quick-login';

export type Verification = 'verified' | 'wrong' | 'failed';

/** The account from the moment its owner sends the form until they are logged in. */
@Injectable()
export class Enrolment {
  private readonly auth = inject(AuthService);
  private readonly data = inject(DataService);
  private readonly draft = inject(Draft);
  private readonly misc = inject(MiscService);
  private readonly session = inject(Session);
  private readonly signup = inject(SignupService);
  private readonly translate = inject(TranslateService);
  private readonly window = inject(DOCUMENT).defaultView;

  private isLeft = false;
  private readonly account = signal<{ id: number; player: string } | undefined>(undefined);

  constructor() {
    inject(DestroyRef).onDestroy(() => (this.isLeft = true));
  }

  /** Opens the account. What comes back is the message for the visitor, empty when all is well. */
  async create(page: PageSurroundings, domain: string, Language?: string): Promise<string> {
    const idSite = Number(page.host.IdSite);
    const { Email = '', EmailConfirmation = '' } = this.draft.request();
    this.draft.set({
      Email: Email.replace(/\s/g, ''),
      EmailConfirmation: EmailConfirmation.replace(/\s/g, ''),
      IP: this.data.locationSession.value.ip,
      IdSite: idSite,
      Language,
      SiteDomain: domain,
      FraudDetails: this.misc.GetFraundPreventionDetails(
        TlFraudPreventionsActionsEnum.Signup,
        idSite,
      ),
    });
    const result = await firstValueFrom(
      this.signup.QuickPlayerInsert(page.config.webApiToloCore ?? '', this.draft.request()),
    ).catch(() => undefined);
    if (result?.Id && result.Id > 0) {
      this.account.set({ id: result.Id, player: result.Player ?? '' });
      return '';
    }
    if (result?.Id !== -2) return 'Generics.ErrorProcess';
    return `${this.translate.instant('Generics.Error')}:  ${result.MsjError ?? ''}`;
  }

  /** Whether another code is on its way. */
  async sendCodeAgain({ config, host }: PageSurroundings): Promise<boolean> {
    const request = {
      IdPlayer: this.account()?.id ?? 0,
      IdSite: Number(host.IdSite),
      CodeCountry: this.draft.request().CountryCode,
    };
    const base = config.webApiToloCore ?? '';
    const isSent = await firstValueFrom(
      this.signup.SendNotificationQuickSignUpConfirm(base, request),
    ).catch(() => false);
    return !!isSent;
  }

  async verify({ config }: PageSurroundings, Code: string): Promise<Verification> {
    const request = { IdPlayer: this.account()?.id ?? 0, VerifyByLink: false, Code };
    const base = config.webApiToloCore ?? '';
    const answer = await firstValueFrom(
      this.signup.QuickSignUpVerifiedAccount(base, request),
    ).catch(() => 'failed' as const);
    if (answer === 'failed') return 'failed';
    const isWrong = !answer || ['-1', '4'].includes(String(answer.result));
    if (isWrong) return 'wrong';
    this.data.changeTitleQuickAccess('signupColumns.Bonus');
    return 'verified';
  }

  /**
   * Lets the verified player in: here, or at the brand's web site where that takes its players in
   * itself. False when the login didn't succeed.
   */
  async enter(page: PageSurroundings, domain: string): Promise<boolean> {
    const player = this.account()?.player ?? '';
    const { Password = '' } = this.draft.request();
    if (environment.BackEndSites.includes(Number(page.host.IdSite))) {
      const scheme = this.window?.location.protocol ?? '';
      const address = quickLoginAddress(domain, player, Password, scheme);
      if (address) {
        // The only way that a frame from elsewhere has.
        if (this.window?.top) this.window.top.location.href = address;
        return true;
      }
    }
    return this.GoLogin(page, domain, player, Password);
  }

  private async GoLogin(
    { config, host }: PageSurroundings,
    domain: string,
    AccountName: string,
    Password: string,
  ): Promise<boolean> {
    const login = { IdSite: host.IdSite, IpAddress: this.draft.request().IP ?? '' };
    const user = await firstValueFrom(
      this.auth.Login(config.WebApiUrl ?? '', login, { AccountName, Password }),
    );
    // Whoever has left meanwhile logs in as everybody does.
    if (this.isLeft || !((user?.IdPlayer ?? 0) > 0)) return false;
    await this.session.beginOnce({ ...user, Password });
    this.signup
      .SendImages(config.webApiToloCore ?? '', {
        player: user?.Player,
        password: Password,
        siteDomain: domain,
      })
      // The welcome mail is the server's business.
      .subscribe({ error: () => undefined });
    return true;
  }
}
