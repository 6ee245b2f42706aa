import { IdDolarDolar } from '../../Models/check-action';
import { EnumPaymentMethodTolo } from '../../Models/ids';
import type { Method } from './method';

export const withdrawals: readonly Method[] = [
  {
    id: EnumPaymentMethodTolo.CryptoAll,
    label: 'Cashier.Crypto',
    logo: EnumPaymentMethodTolo.BitCoins,
    step: 1,
    page: async () => (await import('../Crypto/payout-crypto/payout-crypto')).PayoutCryptoComponent,
  },
  {
    id: EnumPaymentMethodTolo.Ria,
    label: 'Cashier.Ria.Title',
    code: 'payoutRia',
    step: 2,
    page: async () => (await import('../Ria/payout-ria/payout-ria')).PayoutRiaComponent,
  },
  {
    id: EnumPaymentMethodTolo.MoneyGram,
    label: 'Cashier.MoneyGram.Title',
    code: 'payoutMoneyGram',
    step: 3,
    page: async () =>
      (await import('../MoneyGram/payout-moneygram/payout-moneygram')).PayoutMoneygramComponent,
  },
  {
    id: EnumPaymentMethodTolo.Cash,
    label: 'Cashier.Transfer.Title',
    code: 'transWithdrawal',
    step: 4,
    page: async () =>
      (await import('../Transfers/tr-withdrawal/tr-withdrawal')).TrWithdrawalComponent,
  },
  {
    id: EnumPaymentMethodTolo.Skrill,
    label: 'Cashier.Skrill.Title',
    code: 'payoutSkrill',
    step: 9,
    page: async () => (await import('../Skrill/payout-skrill/payout-skrill')).PayoutSkrillComponent,
  },
  {
    id: EnumPaymentMethodTolo.PayPal,
    label: 'Cashier.PayPal.Title',
    code: 'payoutPayPal',
    step: 11,
    page: async () => (await import('../PayPal/paypal-payout/paypal-payout')).PaypalPayoutComponent,
  },
  {
    id: EnumPaymentMethodTolo.Zelle,
    label: 'Cashier.Zelle.Zelle',
    code: 'payoutZelle',
    step: 8,
    page: async () => (await import('../Zelle/zelle-payout/zelle-payout')).ZellePayoutComponent,
  },
  {
    id: EnumPaymentMethodTolo.MercadoPago,
    label: 'Cashier.MercadoPago.MercadoPago',
    code: 'mercadoPagoPayout',
    step: 5,
    page: async () =>
      (await import('../MercadoPago/mercado-pago-payout/mercado-pago-payout'))
        .MercadoPagoPayoutComponent,
  },
  {
    id: EnumPaymentMethodTolo.JustPay,
    label: 'Cashier.JustPay.Title',
    code: 'payoutJustPay',
    step: 12,
    page: async () =>
      (await import('../JustPay/payout-justpay/payout-justpay')).PayoutJustpayComponent,
  },
  {
    id: EnumPaymentMethodTolo.Directa24,
    label: 'Cashier.AstroPay.AstroPay',
    code: 'astroPayPayout',
    step: 6,
    page: async () =>
      (await import('../Directa24/directa24-payout/directa24-payout')).Directa24PayoutComponent,
  },
  {
    id: EnumPaymentMethodTolo.AstroPayCard,
    label: 'Cashier.AstroPayCard.PaymentMethod',
    code: 'astropayCardPayout',
    step: 7,
    page: async () =>
      (await import('../AstroPayCard/astropaycard-payout/astropaycard-payout'))
        .AstropaycardPayoutComponent,
  },
  {
    id: EnumPaymentMethodTolo.PayCips,
    label: 'Cashier.PayCips.PayCips',
    code: 'payCipsPayout',
    step: 10,
    page: async () =>
      (await import('../PayCips/paycips-payout/paycips-payout')).PaycipsPayoutComponent,
  },
  {
    id: IdDolarDolar,
    label: 'Cashier.DolarDolar.DolarDolar',
    code: 'dolarDolarPayout',
    step: 13,
    page: async () =>
      (await import('../DolarDolar/dolar-dolar-payout/dolar-dolar-payout'))
        .DolarDolarPayoutComponent,
  },
];
