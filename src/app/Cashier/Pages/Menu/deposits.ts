import { IdDolarDolar } from '../../Models/check-action';
import { EnumPaymentMethodTolo } from '../../Models/ids';
import type { Method } from './method';

export const deposits: readonly Method[] = [
  {
    id: EnumPaymentMethodTolo.CreditCard,
    label: 'Cashier.CreditCard-1',
    code: 'CCwallet',
    step: 2,
    page: async () =>
      (await import('../CreditCard/creditcard-panel/creditcard-panel')).CreditcardPanelComponent,
  },
  {
    id: EnumPaymentMethodTolo.CryptoAll,
    label: 'Cashier.Crypto',
    logo: EnumPaymentMethodTolo.BitCoins,
    step: 1,
    page: async () =>
      (await import('../Crypto/deposit-crypto/deposit-crypto')).DepositCryptoComponent,
  },
  {
    id: EnumPaymentMethodTolo.Ria,
    label: 'Cashier.Ria.Title',
    code: 'depRia',
    step: 4,
    page: async () => (await import('../Ria/deposit-ria/deposit-ria')).DepositRiaComponent,
  },
  {
    id: EnumPaymentMethodTolo.MoneyGram,
    label: 'Cashier.MoneyGram.Title',
    code: 'depMoneyGram',
    step: 5,
    page: async () =>
      (await import('../MoneyGram/deposit-moneygram/deposit-moneygram')).DepositMoneygramComponent,
  },
  {
    id: EnumPaymentMethodTolo.Skrill,
    label: 'Cashier.Skrill.Title',
    code: 'depSkrill',
    step: 9,
    page: async () =>
      (await import('../Skrill/deposit-skrill/deposit-skrill')).DepositSkrillComponent,
  },
  {
    id: EnumPaymentMethodTolo.Cash,
    label: 'Cashier.Transfer.Title',
    code: 'transDeposit',
    step: 8,
    page: async () => (await import('../Transfers/tr-deposit/tr-deposit')).TrDepositComponent,
  },
  {
    id: EnumPaymentMethodTolo.BankDepositSafetyPay,
    label: 'Cashier.BankDeposit.Title',
    code: 'cashvoucher',
    step: 6,
    page: async () => (await import('../CoinVoucher/coin-voucher')).CoinVoucherComponent,
  },
  {
    id: EnumPaymentMethodTolo.JustPay,
    label: 'Cashier.JustPay.Title',
    code: 'depJustPay',
    step: 7,
    page: async () =>
      (await import('../JustPay/deposit-justpay/deposit-justpay')).DepositJustpayComponent,
  },
  {
    id: EnumPaymentMethodTolo.PayPal,
    label: 'Cashier.PayPal.Title',
    code: 'depPayPal',
    step: 15,
    page: async () =>
      (await import('../PayPal/paypal-deposit/paypal-deposit')).PaypalDepositComponent,
  },
  {
    id: EnumPaymentMethodTolo.Zelle,
    label: 'Cashier.Zelle.Zelle',
    code: 'depZelle',
    step: 10,
    page: async () => (await import('../Zelle/zelle-deposit/zelle-deposit')).ZelleDepositComponent,
  },
  {
    id: EnumPaymentMethodTolo.MercadoPago,
    label: 'Cashier.MercadoPago.MercadoPago',
    code: 'MercadoPago',
    step: 11,
    page: async () =>
      (await import('../MercadoPago/mercado-pago-panel/mercado-pago-panel'))
        .MercadoPagoPanelComponent,
  },
  {
    id: EnumPaymentMethodTolo.Directa24,
    label: 'Cashier.AstroPay.AstroPay',
    code: 'astroPay',
    step: 12,
    page: async () =>
      (await import('../Directa24/directa24-deposit/directa24-deposit')).Directa24DepositComponent,
  },
  {
    id: EnumPaymentMethodTolo.AstroPayCard,
    label: 'Cashier.AstroPayCard.PaymentMethod',
    code: 'astropayCardDeposit',
    step: 13,
    page: async () =>
      (await import('../AstroPayCard/astropaycard-deposit/astropaycard-deposit'))
        .AstropaycardDepositComponent,
  },
  {
    id: EnumPaymentMethodTolo.PayCips,
    label: 'Cashier.PayCips.PayCips',
    code: 'payCipsDeposit',
    step: 14,
    page: async () =>
      (await import('../PayCips/paycips-deposit/paycips-deposit')).PaycipsDepositComponent,
  },
  {
    id: IdDolarDolar,
    label: 'Cashier.DolarDolar.DolarDolar',
    code: 'dolarDolarDeposit',
    step: 16,
    page: async () =>
      (await import('../DolarDolar/dolar-dolar-deposit/dolar-dolar-deposit'))
        .DolarDolarDepositComponent,
  },
  {
    id: EnumPaymentMethodTolo.PagoEfectivo,
    label: 'Cashier.PagoEfectivo.PagoEfectivo',
    code: 'pagoEfectivoTransactions',
    step: 17,
    page: async () =>
      (await import('../PagoEfectivo/transaction-pago-efectivo/transaction-pago-efectivo'))
        .TransactionPagoEfectivoComponent,
  },
  {
    id: EnumPaymentMethodTolo.FastChanges,
    label: 'Cashier.More+.Title',
    code: 'depfastcharge',
    step: 18,
    page: async () =>
      (await import('../FastCharges/deposit-fastcharges')).DepositFastchargesComponent,
  },
  {
    id: EnumPaymentMethodTolo.MobilePayment,
    label: 'Cashier.MobilePayment.Title',
    code: 'mobildep',
    step: 26,
    page: async () =>
      (await import('../MobilePayments/mobilepayment-deposit/mobilepayment-deposit'))
        .MobilepaymentDepositPage,
    place: 'cashier_step2_MobilePayment',
  },
  {
    id: EnumPaymentMethodTolo.BankTransfers,
    label: 'Cashier.Transfer.Title',
    code: 'bank-transfers-deposit',
    step: 24,
    place: 'cashier_step2_bankTransfers',
  },
];
