import type { LimitsCustomerDto } from '../../Models/limits';

type Limits = Pick<LimitsCustomerDto, 'MinDeposit' | 'MaxDeposit' | 'MinPayout' | 'MaxPayout'>;

/** The least and the highest amount of a payment, with the keys of their names. */
export function boundsOf(
  { MinDeposit, MaxDeposit, MinPayout, MaxPayout }: Limits,
  isPayout: boolean,
) {
  return isPayout
    ? ([
        { label: 'Cashier.LimitsConfig.MinPayout', amount: MinPayout },
        { label: 'Cashier.LimitsConfig.MaxPayout', amount: MaxPayout },
      ] as const)
    : ([
        { label: 'Cashier.LimitsConfig.MinDeposit', amount: MinDeposit },
        { label: 'Cashier.LimitsConfig.MaxDeposit', amount: MaxDeposit },
      ] as const);
}
