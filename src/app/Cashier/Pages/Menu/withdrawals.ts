import { EnumPaymentMethodTolo } from '../../Models/ids';
import type { Method } from './method';

export const withdrawals: readonly Method[] = [
  {
    id: EnumPaymentMethodTolo.Skrill,
    label: 'Cashier.Skrill.Title',
    code: 'payoutSkrill',
    step: 9,
    page: async () => (await import('../Skrill/payout-skrill/payout-skrill')).PayoutSkrillComponent,
  },
];
