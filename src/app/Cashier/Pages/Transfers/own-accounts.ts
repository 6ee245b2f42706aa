import { inject } from '@angular/core';
import type { AccountDepositModel } from '../../Models/accounts';
import { EnumPaymentMethodTolo } from '../../Models/ids';
import { CashierDataService } from '../../Services/cashier-data.service';
import { CashierService } from '../../Services/cashier.service';
import { SavedAccounts } from '../Shared/accounts/saved-accounts';

/** The accounts that the player transfers from and is paid to. Made where a page injects. */
export function ownAccounts(
  form: ConstructorParameters<typeof SavedAccounts<AccountDepositModel>>[1],
): SavedAccounts<AccountDepositModel> {
  return new SavedAccounts(inject(CashierService).GetAccountsDeposit, form);
}

/** Whoever may be paid by transfer keeps their accounts here, also when they pay in. */
export function checkAccessBankAccounts(): boolean {
  return inject(CashierDataService).checkAccess(EnumPaymentMethodTolo.Cash, 'transWithdrawal');
}

/** The key of what is said of an account that nothing can be paid with: its limits go by its currency. */
export const problemOf = (account: AccountDepositModel | undefined): string =>
  account?.Currency?.Id ? '' : 'Cashier.ContactCSMsjPayment';
