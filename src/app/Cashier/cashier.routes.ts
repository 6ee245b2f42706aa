/*
 * Gives one component four addresses: the plain cashier and three pages of the mobile payments.
 * What sets the three apart is the `addressed` entry in the route's data, which
 * `BackendCashierPage` reads from its snapshot and which makes `Opening` go to that page instead
 * of the menu.
 */
import type { Route, Routes } from '@angular/router';
import { BackendCashierPage } from './backend-cashier.page';
import { EnumPaymentMethodTolo } from './Models/ids';
import type { AddressedPage } from './Pages/Menu/method';

/**
 * `page` is a function, so the code of a payment page is loaded when somebody calls it, not with
 * the routes.
 */
function mobilePayment(
  path: string,
  home: AddressedPage['home'],
  page: AddressedPage['page'],
): Route {
  const id = EnumPaymentMethodTolo.MobilePayment;
  const addressed: AddressedPage = { id, label: 'Cashier.MobilePayment.Title', home, page };
  return { path, component: BackendCashierPage, data: { addressed } };
}

/** No screen leads to the pages of the mobile payments: messages to the player do. */
export const cashierRoutes: Routes = [
  { path: '', component: BackendCashierPage },
  mobilePayment(
    'mobilepayment-deposit',
    'GoDepositHome',
    async () =>
      (await import('./Pages/MobilePayments/mobilepayment-deposit/mobilepayment-deposit'))
        .MobilepaymentDepositPage,
  ),
  mobilePayment(
    'mobilepayment-payout',
    'GoPayoutHome',
    async () =>
      (await import('./Pages/MobilePayments/mobilepayment-payout/mobilepayment-payout'))
        .MobilepaymentPayoutPage,
  ),
  mobilePayment(
    'mobilepayment-action',
    'GoDepositHome',
    async () =>
      (await import('./Pages/MobilePayments/mobilepayment-action/mobilepayment-action'))
        .MobilepaymentActionPage,
  ),
];
