/*
 * Holds the state that the cashier's screen draws, for the menu and for pages with an address of
 * their own alike. `Opening` opens the session and writes the step and the payment methods into
 * `CashierDataService`, and the signals here read them back. A choice of the player takes the same
 * way round: `GoStep` hands it to the service. `_Step` corrects a step before it is shown.
 */
import {
  ChangeDetectorRef,
  Component,
  computed,
  DestroyRef,
  inject,
  signal,
  ViewEncapsulation,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../Pipes/amount.pipe';
import { DataService } from '../Services/DataService';
import { MoneyGuard } from '../Services/money-guard';
import { LoadingText } from '../ui/loading-text';
import { LogInAgain } from '../ui/log-in-again';
import { PlainPage } from '../ui/plain-page';
import { whileShown } from '../ui/while-shown';
import { Opening } from './opening';
import { MethodHead } from './Pages/Menu/method-head';
import { MethodPage } from './Pages/Menu/method-page';
import { MenuDepositsComponent } from './Pages/Menu/menu-deposits';
import { MenuWithdrawalsComponent } from './Pages/Menu/menu-withdrawals';
import { PrincipalTransactionsReportComponent } from './Pages/Report/principal-transactions-report';
import type { AddressedPage } from './Pages/Menu/method';
import { GenericPaymentInformationComponent } from './Pages/Shared/generic-payment-information/generic-payment-information';
import { CashierDataService, Step } from './Services/cashier-data.service';
import { CashierMiscService } from './Services/cashier-misc.service';

/** Where a player pays in, and takes out what they won. */
@Component({
  selector: 'app-backend-cashier',
  imports: [
    AmountPipe,
    GenericPaymentInformationComponent,
    LoadingText,
    LogInAgain,
    MenuDepositsComponent,
    MenuWithdrawalsComponent,
    MethodHead,
    MethodPage,
    PlainPage,
    PrincipalTransactionsReportComponent,
    TranslatePipe,
  ],
  templateUrl: './backend-cashier.page.html',
  styleUrl: '../../styles/cashier.css',
  encapsulation: ViewEncapsulation.None,
  host: { '[class.settling]': 'guard.isSettling()' },
})
export class BackendCashierPage {
  private readonly data = inject(CashierDataService);
  protected readonly guard = inject(MoneyGuard);
  protected readonly misc = inject(CashierMiscService);
  /** Undefined where the address names none. */
  protected readonly addressed = inject(ActivatedRoute).snapshot.data['addressed'] as
    AddressedPage | undefined;
  /**
   * Must come after `addressed`, which it reads. With such an address the page begins with
   * `Step.Page` once there is a session, even if no payment method is on offer; a payment in the
   * address goes before both.
   */
  protected readonly opening = new Opening(!!this.addressed);

  /** The toolkit keeps a page that was left: what was typed here must go, and nothing may go on. */
  protected readonly isShown = signal(false);
  /**
   * `requireSync` keeps `undefined` out of the type, and throws if the stream has no value on
   * subscribing.
   */
  protected readonly _PlayerInfo = toSignal(inject(DataService).PlayerInfo, { requireSync: true });
  protected readonly _viewTabsMenu = toSignal(this.data.viewTabsMenu, { requireSync: true });
  protected readonly _menuDetails = toSignal(this.data.menuDetails, { requireSync: true });
  private readonly step = toSignal(this.data.StepMenu, { requireSync: true });
  /** From the result of a payment a player may get to a menu that has nothing to offer. */
  protected readonly _Step = computed(() => {
    const step = this.step();
    // Only the two menus are checked: `Deposits` with a list that is null or empty becomes
    // `NoSession` for whoever must log in, otherwise `NoMethods`.
    const isMenu = step === Step.Deposits || step === Step.Withdrawals;
    if (!isMenu || this._menuDetails()?.length) return step;
    return this.opening.needsLogin() ? Step.NoSession : Step.NoMethods;
  });
  /**
   * Steps are compared as numbers, so the order of the values in `Step` counts. `Opening` draws
   * the same line: a returned connection starts it again only while the step is 0 or less.
   */
  protected readonly hasTabs = computed(
    () => this.isShown() && this._viewTabsMenu() && this._Step() > 0,
  );
  protected readonly Step = Step;

  constructor() {
    const page = inject(ChangeDetectorRef);
    const end = inject(DestroyRef);
    whileShown((visit) => {
      this.isShown.set(true);
      // Runs when the visit ends. The signal has to change before the drawing, which would
      // otherwise show the old state; on a destroyed page drawing would throw.
      visit.add(() => {
        this.isShown.set(false);
        // By itself a page that is out of sight is drawn no more.
        if (!end.destroyed) page.detectChanges();
      });
    });
  }

  protected GoStep(step: Step): void {
    this.data.changeStepMenu(step);
  }
}
