import { inject, Injectable } from '@angular/core';
import { skip } from 'rxjs';
import type { ReturnTokenDto } from '../../models/cashier-session';
import { LastValue } from '../../Services/last-value';
import { PlayerRequests } from '../../Services/player-requests';
import type { AccessPaymentMethods } from '../Models/payment-methods';
import { checkAccess } from './access';

/** What the cashier's page shows. */
export const Step = {
  NoMethods: -2,
  NoSession: -1,
  Opening: 0,
  Deposits: 1,
  Withdrawals: 2,
  Report: 3,
  PaymentResult: 4,
  /** The page that the address names. */
  Page: 5,
} as const;
export type Step = (typeof Step)[keyof typeof Step];

/** The state that the cashier's pages share. It belongs to one player: the next one finds nothing of it. */
@Injectable({ providedIn: 'root' })
export class CashierDataService {
  /** The methods that the player may use, in the server's order; null while they aren't known. */
  private readonly keptMenuDetails = new LastValue<readonly AccessPaymentMethods[] | null>(null);
  readonly menuDetails = this.keptMenuDetails.face;
  readonly changeMenuDetails = this.keptMenuDetails.publish;

  private readonly keptCashierSession = new LastValue<ReturnTokenDto | null>(null);
  readonly CashierSession = this.keptCashierSession.face;
  readonly changeCashierSession = this.keptCashierSession.publish;

  private readonly keptStepMenu = new LastValue<Step>(Step.Opening);
  readonly StepMenu = this.keptStepMenu.face;
  readonly changeStepMenu = this.keptStepMenu.publish;

  /** Whether the page shows its tabs. Each true also sends the menus back to their methods. */
  private readonly keptViewTabsMenu = new LastValue<boolean>(true);
  readonly viewTabsMenu = this.keptViewTabsMenu.face;
  readonly changeViewTab = this.keptViewTabsMenu.publish;

  constructor() {
    inject(PlayerRequests)
      .players.pipe(skip(1))
      .subscribe(() => this.clear());
  }

  /** The address of a method's logo; empty for one that the player has no access to. */
  GetImgOfPaymentMethod(id: number): string {
    const entry = this.menuDetails.value?.find(({ IdPaymentMethod }) => IdPaymentMethod === id);
    return entry?.ImgPaymentMethod ?? '';
  }

  checkAccess(method: number, code: string): boolean {
    return checkAccess(this.menuDetails.value ?? [], method, code);
  }

  private clear(): void {
    this.changeMenuDetails(null);
    this.changeCashierSession(null);
    this.changeStepMenu(Step.Opening);
    this.changeViewTab(true);
  }
}
