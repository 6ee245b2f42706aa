import type { ReturnTokenDto } from '../../models/cashier-session';
import { type Reply, withQuery } from '../../Services/api';
import type { ShieldRequestModel, ShieldResultModel } from '../Models/agencies';
import type { AccountDepositModel, AccountRestrictionsModel } from '../Models/accounts';
import type { AstroPayCardDetailsDto, AstroPayCardRequestDto } from '../Models/astropay-card';
import type {
  BillpocketResultTransactionDto,
  CreditCardBillpocketRequestDto,
} from '../Models/billpocket';
import type { RequestMessagePayment, ResultMessagePayment } from '../Models/check-action';
import type {
  CreditCardActionResult,
  CreditCardInfoDto,
  CreditCardRequestV2Dto,
} from '../Models/credit-card';
import type {
  CryptoCheckAddressDto,
  CryptoCheckAddressResultDto,
  RequestCryptoDepositDto,
  RequestCryptoPayoutDto,
  ResultCryptoDepositDto,
} from '../Models/crypto';
import type {
  AstroPayBanksDto,
  Directa24Bankpayout,
  Directa24DetailsDto,
  Directa24RequestDto,
  Directa24ResultDto,
} from '../Models/directa24';
import type { FastChargeInformationDto } from '../Models/fast-charges';
import type {
  MercadoPagoPaymentMethodDto,
  MercadoPagoRequestDto,
  MercadoPagoResultDto,
} from '../Models/mercado-pago';
import type {
  BankAccountModel,
  BanksDetails,
  JustPayResultDto,
  PayoutTransactionJustPay,
  RequestJustPayDetails,
} from '../Models/just-pay';
import type { PagoEfectivoRequestDto, PagoEfectivoResultAPIDto } from '../Models/pago-efectivo';
import type {
  PayCipsBanksDto,
  PayCipsCardRequestDto,
  PayCipsRequestPayoutDto,
} from '../Models/paycips';
import type {
  MobilePaymentDetailsDto,
  MobilePaymentRequestDepositDto,
  RequestMobilePayments,
  ThirdPartyProviders,
} from '../Models/mobile-payments';
import type { PayPalDetailsDto, PayPalResultDto, PaypalTransferModel } from '../Models/paypal';
import type { RequestSkrillDto, SkrillDetailsDto, SkrillResultDto } from '../Models/skrill';
import type { GenericResultDto, TransactionReportDto } from '../Models/transactions';
import type { TransferNotificationDto, TransferNotificationResultDto } from '../Models/transfers';
import type {
  RequestVoucherDto,
  ResultVoucherDto,
  VoucherAccountDetailsDto,
} from '../Models/voucher';
import type { ZelleDetailsDto, ZelleRequestDto, ZelleResultDto } from '../Models/zelle';
import { plainly, SignedRows, siteOf } from './signed-rows';

/** What the providers of payments are asked and told through the cashier's server. */
export abstract class ProviderOperations extends SignedRows {
  // Cards

  readonly GetCheckActionCreditCard = plainly(
    this.askSite<CreditCardActionResult>('GET', 'Player/GetCheckActionCreditCard'),
  );
  readonly GetCreditCardsInfo = this.ask<readonly CreditCardInfoDto[]>(
    'GET',
    'Player/GetCreditCardsInfo',
    [{}],
  );
  AddUpdateCreditCard(
    base: string,
    card: CreditCardInfoDto,
    isDeletion: boolean,
    session: ReturnTokenDto,
  ): Reply<GenericResultDto> {
    const path = isDeletion ? 'Player/DeleteCreditCard' : 'Player/AddUpdateCreditCard';
    return this.post<CreditCardInfoDto, GenericResultDto>(path)(base, card, session);
  }
  readonly DepositCreditCard = this.book<CreditCardRequestV2Dto, GenericResultDto>(
    'Player/DepositCreditCard',
  );

  // Billpocket

  readonly DepositCreditCardBillpocket = this.book<
    CreditCardBillpocketRequestDto,
    BillpocketResultTransactionDto
  >('Player/DepositCreditCardBillpocket');

  // Bank voucher

  readonly GetAccountVoucher = this.ask<VoucherAccountDetailsDto>(
    'POST',
    'PassPay/GetAccountVoucher',
  );
  readonly CreateVoucher = this.book<RequestVoucherDto, ResultVoucherDto>('PassPay/CreateVoucher');

  // Coins

  readonly RequestCryptoDeposit = this.book<RequestCryptoDepositDto, ResultCryptoDepositDto>(
    'Player/RequestCryptoDeposit',
  );
  readonly RequestCryptoPayOut = this.book<RequestCryptoPayoutDto, GenericResultDto>(
    'Player/RequestCryptoPayOut',
  );
  readonly CheckIfAddressIsValid = this.post<CryptoCheckAddressDto, CryptoCheckAddressResultDto>(
    'Player/CheckIfAddressIsValid',
  );

  // Listed providers

  FastChargesGetProvidersInformation(
    base: string,
    IdTransactionType: number,
    session: ReturnTokenDto,
  ): Reply<readonly FastChargeInformationDto[]> {
    const values = { IdTransactionType, IdSite: siteOf(session) };
    const path = withQuery('Player/FastChargesGetProvidersInformation', values);
    return this.ask<readonly FastChargeInformationDto[]>('GET', path, [
      { DisplayName: '', Account: [{}, null] },
    ])(base, session);
  }

  // Skrill

  readonly SkrillDeposit = this.book<RequestSkrillDto, SkrillResultDto>('Player/SkrillDeposit');
  readonly SkrillPayoutRequest = this.book<RequestSkrillDto, SkrillResultDto>(
    'Player/SkrillPayoutRequest',
  );
  readonly SkrillGetDetails = this.askDetails<SkrillDetailsDto>('Player/SkrillGetDetails', {
    SkrillName: '',
  });

  // PayPal

  readonly RequestPayPalTransaction = this.book<PaypalTransferModel, PayPalResultDto>(
    'Player/RequestPayPalTransaction',
  );
  readonly PayPalGetDetails = this.askDetails<PayPalDetailsDto>('Player/PayPalGetDetails', {
    Name: '',
  });

  // AstroPay Card

  readonly AstroPayCardRequestDeposit = this.book<AstroPayCardRequestDto, GenericResultDto>(
    'Player/AstroPayCardRequestDeposit',
  );
  readonly AstroPayCardRequestPayout = this.book<AstroPayCardRequestDto, GenericResultDto>(
    'Player/AstroPayCardRequestPayout',
  );
  readonly AstroPayCardGetDetails = this.askDetails<AstroPayCardDetailsDto>(
    'Player/AstroPayCardGetDetails',
    { Name: '' },
  );

  // Directa24

  readonly Directa24GetBanksByCountry = this.askAbout<string, readonly AstroPayBanksDto[]>(
    'GET',
    'Player/Directa24GetBanksByCountry',
    'Country',
    [{ name: '' }],
  );
  readonly Directa24GetBanksPayout = this.askAbout<string, readonly Directa24Bankpayout[]>(
    'GET',
    'Player/Directa24GetBanksPayout',
    'IsoCountry',
    [{ BankName: '' }],
  );
  readonly Directa24RequestDeposit = this.book<Directa24RequestDto, Directa24ResultDto>(
    'Player/Directa24RequestDeposit',
  );
  readonly Directa24RequestPayout = this.book<Directa24RequestDto, Directa24ResultDto>(
    'Player/Directa24RequestPayout',
  );
  readonly Directa24GetDetails = this.askDetails<Directa24DetailsDto>(
    'Player/Directa24GetDetails',
    { Name: '' },
  );

  // MercadoPago

  readonly GetAvailablePaymentMethodMercadoPago = this.ask<readonly MercadoPagoPaymentMethodDto[]>(
    'GET',
    'Player/GetAvailablePaymentMethodMercadoPago',
    [{ id: '', name: '' }],
  );
  readonly MercadoPagoCreditCardTransaction = this.book<
    MercadoPagoRequestDto,
    MercadoPagoResultDto
  >('Player/MercadoPagoCreditCardTransaction');
  readonly MercadoPagoCreateInvoce = this.book<MercadoPagoRequestDto, MercadoPagoResultDto>(
    'Player/MercadoPagoCreateInvoce',
  );
  readonly MercadoPagoRequestPayout = this.book<MercadoPagoRequestDto, MercadoPagoResultDto>(
    'Player/MercadoPagoRequestPayout',
  );

  // JustPay

  readonly GeneratePayJustPay = this.book<RequestJustPayDetails, JustPayResultDto>(
    'Player/GeneratePayJustPay',
  );
  readonly JustPayPayoutRequest = this.book<PayoutTransactionJustPay, GenericResultDto>(
    'Player/JustPayPayoutRequest',
  );
  readonly GetBanksJustPay = this.ask<readonly BanksDetails[]>('GET', 'Player/GetBanksJustPay', [
    { name: '' },
  ]);
  readonly GetBanksAccountsJustPay = this.ask<readonly BankAccountModel[]>(
    'POST',
    'Player/GetBanksAccountsJustPay',
    [{ Details: '' }],
  );
  readonly InsertNewBankAccountJustPay = this.changeJustPay('Player/InsertNewBankAccountJustPay');
  readonly EditBankAccountJustPay = this.changeJustPay('Player/EditBankAccountJustPay');
  readonly DeleteBankAccountJustPay = this.changeJustPay('Player/DeleteBankAccountJustPay');
  private changeJustPay(path: string) {
    const post = this.post<BankAccountModel, GenericResultDto>(path);
    return (base: string, session: ReturnTokenDto, account: BankAccountModel) =>
      post(base, account, session);
  }
  readonly JustPayGetDetails = this.askDetails<unknown>('Player/JustPayGetDetails');

  // PagoEfectivo

  readonly PagoEfectivoRequestDeposit = this.book<PagoEfectivoRequestDto, PagoEfectivoResultAPIDto>(
    'Player/PagoEfectivoRequestDeposit',
  );

  // PayCips

  readonly PayCipsCardRequestDeposit = this.book<PayCipsCardRequestDto, GenericResultDto>(
    'Player/PayCipsCardRequestDeposit',
  );
  readonly PayCipsRequestPayout = this.book<PayCipsRequestPayoutDto, GenericResultDto>(
    'Player/PayCipsRequestPayout',
  );
  readonly PayCipsGetBanks = this.askSite<readonly PayCipsBanksDto[]>(
    'GET',
    'Player/PayCipsGetBanks',
    [{ Country: '' }],
  );
  readonly PayCipsGetDetails = this.askAbout<number, unknown>(
    'GET',
    'Player/PayCipsGetDetails',
    'pIdTransaction',
  );

  // Agencies

  readonly RiaDeposit = this.book<ShieldRequestModel, ShieldResultModel>('Player/RiaDeposit');
  readonly RequestPayoutRia = this.book<ShieldRequestModel, ShieldResultModel>(
    'Player/RequestPayoutRia',
  );
  readonly MoneyGramDeposit = this.book<ShieldRequestModel, ShieldResultModel>(
    'Player/MoneyGramDeposit',
  );
  readonly RequestPayoutMoneyGram = this.book<ShieldRequestModel, ShieldResultModel>(
    'Player/RequestPayoutMoneyGram',
  );
  readonly GetRiaDetails = this.askAbout<number, unknown>(
    'POST',
    'Player/GetRiaDetails',
    'IdTransaction',
  );
  readonly GetMoneyGramDetails = this.askAbout<number, unknown>(
    'POST',
    'Player/GetMoneyGramDetails',
    'IdTransaction',
  );
  readonly ProccessDepositRia = this.book<unknown, unknown>('Player/ProccessDepositRia');
  readonly ProccessDepositMoneyGram = this.book<unknown, unknown>(
    'Player/ProccessDepositMoneyGram',
  );

  // Bank transfers

  readonly GetAccountsDeposit = this.ask<readonly AccountDepositModel[]>(
    'POST',
    'Player/GetAccountsDeposit',
    [{ Details: '' }],
  );
  readonly GetBankAccountSite = this.askSite<readonly AccountDepositModel[]>(
    'POST',
    'Player/GetBankAccountSite',
    [{ Alias: '' }],
  );
  /** Answers 1 when it was done, as a text or a number. */
  AddUpdateAccountDeposit(
    base: string,
    isDeletion: boolean,
    account: AccountDepositModel,
    session: ReturnTokenDto,
  ): Reply<string | number> {
    const path = isDeletion ? 'Player/DeleteAccountDeposit' : 'Player/AddUpdateAccountDeposit';
    return this.post<AccountDepositModel, string | number>(path)(base, account, session);
  }
  GetRestrictionsAccount(
    base: string,
    BankId: number,
    CountryId: string,
    session: ReturnTokenDto,
  ): Reply<AccountRestrictionsModel> {
    const path = withQuery('Player/GetRestrictionsAccount', { BankId, CountryId });
    return this.ask<AccountRestrictionsModel>('GET', path, {})(base, session);
  }
  readonly TransferNotificationInsert = this.book<
    TransferNotificationDto,
    TransferNotificationResultDto
  >('Player/TransferNotificationInsert');
  /** The server's word on it is of no form that is told. */
  UploadDeclarationTransfer(
    base: string,
    IdTransaction: number,
    images: FormData,
    session: ReturnTokenDto,
  ): Reply<unknown> {
    const path = withQuery('Player/UploadDeclarationTransfer', { IdTransaction });
    return this.post<FormData, unknown>(path)(base, images, session);
  }

  // Zelle and DolarDolar

  readonly GetCheckActionZelle = this.post<RequestMessagePayment, ResultMessagePayment>(
    'Player/GetCheckActionZelle',
  );
  readonly GetCheckActionDolarDolar = this.post<RequestMessagePayment, ResultMessagePayment>(
    'Player/GetCheckActionDolarDolar',
  );
  readonly RequestZelleTransaction = this.book<ZelleRequestDto, ZelleResultDto>(
    'Player/RequestZelleTransaction',
  );
  readonly RequestZellePayoutTransaction = this.book<ZelleRequestDto, ZelleResultDto>(
    'Player/RequestZellePayoutTransaction',
  );
  readonly ZelleGetDetails = this.askDetails<ZelleDetailsDto>('Player/ZelleGetDetails', {
    ZelleName: '',
  });
  /** The player has sent the money of a requested deposit. */
  readonly ProccessDepositZelleTransaction = this.book<TransactionReportDto, GenericResultDto>(
    'Player/ProccessDepositZelleTransaction',
  );

  // Mobile payments

  readonly GetThirdPartyProviders = this.post<
    RequestMobilePayments,
    readonly ThirdPartyProviders[]
  >('Player/GetThirdPartyProviders', [{ Name: '' }]);
  readonly MobilePaymentRequestDeposit = this.book<
    MobilePaymentRequestDepositDto,
    GenericResultDto
  >('Player/MobilePaymentRequestDeposit');
  readonly MobilePaymentRequestPayout = this.book<MobilePaymentRequestDepositDto, GenericResultDto>(
    'Player/MobilePaymentRequestPayout',
  );
  readonly GetMobilePaymentDetails = this.askAbout<number, MobilePaymentDetailsDto>(
    'GET',
    'Player/GetMobilePaymentDetails',
    'pIdTransaction',
  );
  readonly ProccessDepositMobilePayment = this.book<MobilePaymentDetailsDto, GenericResultDto>(
    'Player/ConfirmDepositMobilePayment',
  );
  readonly ProccessPayoutMobilePayment = this.book<MobilePaymentDetailsDto, GenericResultDto>(
    'Player/ConfirmPayoutMobilePayment',
  );
}
