import { Injectable } from '@angular/core';
import type {
  AccessFullCashierDto,
  AccessFullCashierResultDto,
  RequestTokenDto,
  ReturnTokenDto,
} from '../../models/cashier-session';
import { emptyRecord, nothing, type Reply, withQuery } from '../../Services/api';
import type {
  BankModel,
  CurrencyDto,
  TypeAccountModel,
  TypeIdentificationModel,
} from '../Models/banks';
import type { BannerInfoByPaymentMethodLangDto, PaymentBannersRequest } from '../Models/banners';
import type { BonusPromotionDto, BonusRequestDto } from '../Models/bonus';
import type {
  CurrencyToloDto,
  ExchangeRateDto,
  PresetAmountDepositModel,
} from '../Models/currencies';
import type { CountryDto, CustomerModel, StateDto } from '../Models/customer';
import type { LimitsCustomerDto } from '../Models/limits';
import type { NoteDto, RequestNoteDto, RequestTransactionNote } from '../Models/notes';
import type { AccessPaymentMethods, PaymentMethodDto } from '../Models/payment-methods';
import type {
  GenericResultDto,
  SearchGenericModel,
  TransactionReportDto,
  TransactionRequest,
} from '../Models/transactions';
import { ProviderOperations } from './provider-operations';
import { plainly, siteOf } from './signed-rows';

const noHeaders = () => ({});

/** The operations of the cashier's server. `CashierRequests` brings their address and session. */
@Injectable({ providedIn: 'root' })
export class CashierService extends ProviderOperations {
  // Session

  readonly CashierLogin = this.api.postAsGuest<RequestTokenDto, ReturnTokenDto>(
    'Player/GetSessionToken',
    noHeaders,
    nothing,
  );
  readonly SetAccessFullCashier = this.post<AccessFullCashierDto, AccessFullCashierResultDto>(
    'Player/SetAccessFullCashier',
    undefined,
    emptyRecord,
  );
  readonly GetComponentsByPlayer = this.askSite<readonly AccessPaymentMethods[]>(
    'GET',
    'Permissions/GetComponentsByPlayer',
    [{}],
    nothing,
  );
  readonly TrackClick = this.api.postAsGuest<unknown, unknown>('Guest/TrackClick', noHeaders);

  // The player

  readonly GetCustomerDetails = this.ask<CustomerModel>('GET', 'Player/GetCustomerDetails', {
    Name: '',
  });
  readonly GetCompletePlayerInfo = this.ask<unknown>('GET', 'Player/GetCompletePlayerInfo');
  readonly GetPlayerBalance = this.post<unknown, unknown>('Player/GetPlayerBalance');
  GetPaymentMethodsByPlayer(
    base: string,
    session: ReturnTokenDto,
    IdSite: number,
  ): Reply<readonly PaymentMethodDto[]> {
    const path = withQuery('Player/GetPaymentMethodsByPlayer', { IdSite });
    return this.ask<readonly PaymentMethodDto[]>('GET', path, [{}])(base, session);
  }

  // Limits, offers and amounts

  GetLimitsOfCustomerByPaymentMethod(
    base: string,
    IdPaymentMethod: number,
    IdCurrency: number,
    session: ReturnTokenDto,
  ): Reply<readonly LimitsCustomerDto[]> {
    const path = withQuery('Player/GetLimitsOfCustomerByPaymentMethod', {
      IdSite: siteOf(session),
      IdPaymentMethod,
      IdCurrency,
    });
    return this.ask<readonly LimitsCustomerDto[]>('GET', path, [{}])(base, session);
  }
  GetLimitsOfCustomer(
    base: string,
    TypeTrasfer: number,
    IdCurrency: number,
    session: ReturnTokenDto,
  ): Reply<unknown> {
    const values = { IdSite: siteOf(session), TypeTrasfer, IdCurrency };
    return this.ask('GET', withQuery('Player/GetLimitsOfCustomer', values))(base, session);
  }
  readonly GetPlayerBonus = this.post<BonusRequestDto, readonly BonusPromotionDto[]>(
    'Player/GetPlayerBonus',
    [{ Name: '' }],
  );
  GetPresetAmount(
    base: string,
    IdCurrency: number,
    IdPaymentMethod: number,
    session: ReturnTokenDto,
  ): Reply<readonly PresetAmountDepositModel[]> {
    const path = withQuery('Player/GetPresetAmount', { IdCurrency, IdPaymentMethod });
    return this.ask<readonly PresetAmountDepositModel[]>('POST', path, [{}])(base, session);
  }

  // Lists to choose from

  readonly GetCountries = this.ask<readonly CountryDto[]>('POST', 'Player/GetCountries', [
    { Country: '' },
  ]);
  readonly GetAllCountries = this.GetCountries;
  readonly GetStateByCountry = this.askAbout<string, readonly StateDto[]>(
    'POST',
    'Player/GetStateByCountry',
    'IdCountry',
    [{ State: '' }],
  );
  GetStatesForCountry(
    base: string,
    session: ReturnTokenDto,
    IdCountry: string,
  ): Reply<readonly StateDto[]> {
    return this.GetStateByCountry(base, IdCountry, session);
  }
  readonly GetTypeIdentification = this.askSite<readonly TypeIdentificationModel[]>(
    'POST',
    'Player/GetTypeIdentification',
    [{ Description: '' }],
  );
  readonly GetTypeAccount = this.askSite<readonly TypeAccountModel[]>(
    'POST',
    'Player/GetTypeAccount',
    [{ Description: '' }],
  );
  readonly GetBanks = this.askSite<readonly BankModel[]>('GET', 'Player/GetBanks', [{ Name: '' }]);
  GetCurrencyOfBank(
    base: string,
    BankId: number,
    session: ReturnTokenDto,
  ): Reply<readonly CurrencyDto[]> {
    const path = withQuery('Player/GetCurrencyOfBank', { IdSite: siteOf(session), BankId });
    return this.ask<readonly CurrencyDto[]>('POST', path, [{}])(base, session);
  }
  readonly GetToloCurrencies = this.ask<readonly CurrencyToloDto[]>(
    'POST',
    'Player/GetToloCurrencies',
    [{ Code: '' }],
  );
  GetAllExchangeRates(base: string): Reply<unknown> {
    return this.api.request('GET', `${base}Public/GetAllExchangeRates`);
  }
  GetExchangeRatesByCurrencies(base: string): Reply<readonly ExchangeRateDto[]> {
    const address = `${base}Public/GetExchangeRatesByCurrencies`;
    return this.api.request<readonly ExchangeRateDto[]>('GET', address, { like: [{}] });
  }

  // Transactions

  readonly GetTransactionReport = this.post<SearchGenericModel, readonly TransactionReportDto[]>(
    'Player/GetTransactionReport',
    [{ PaymentMethodName: '' }],
  );
  /** Answers 1 when it was cancelled, as a text or a number. */
  readonly CancelTransaction = this.book<TransactionRequest, string | number>(
    'Player/CancelTransaction',
  );
  /** Answers 1 when the code was right, -2 when it wasn't, as a text or a number. */
  readonly ConfirmPayoutTransaction = this.book<TransactionRequest, string | number>(
    'Player/ConfirmPayoutTransaction',
  );
  readonly ResendConfirmationCode = plainly(
    this.askAbout<number, GenericResultDto>(
      'POST',
      'Player/ResendConfirmationCode',
      'IdTransaction',
    ),
  );
  /** Whatever is true says that the note is there. */
  readonly CreateTransactionNote = this.post<RequestTransactionNote, unknown>(
    'Player/CreateTransactionNote',
  );
  readonly GetTransactionNotes = this.post<RequestNoteDto, readonly NoteDto[]>(
    'Player/GetTransactionNotes',
    [{ Note: '' }],
  );
  readonly GetVoucherByIdTransaction = this.askDetails<unknown>('Player/GetVoucherByIdTransaction');
  readonly GetPaymentBanners = this.post<PaymentBannersRequest, BannerInfoByPaymentMethodLangDto>(
    'Player/GetPaymentBanners',
    { BannerPromos: [{ UrlImage: '' }, null], InfoContent: '' },
  );

  // Letters to customer service, and claims

  readonly CreateNewTicket = this.post<unknown, unknown>('Inbox/CreateNewTicket');
  readonly GetAllFormClaimsBook = this.post<unknown, unknown>('Inbox/GetAllFormClaimsBook');
  readonly GetAllProcedureTickets = this.ask<unknown>('POST', 'Inbox/GetAllProcedureTickets');
  readonly GetAllPlayerInfo = this.ask<unknown>('POST', 'Inbox/GetAllPlayerInfo');
  readonly GetTicketsTransactionPlayer = this.ask<unknown>(
    'POST',
    'Inbox/GetTicketsTransactionPlayer',
  );
  readonly GetInboxMessage = this.post<unknown, unknown>('Inbox/GetTicketsMessage');
  readonly ResponseTicketMessage = this.post<unknown, unknown>('Inbox/ResponseTicketMessage');
  readonly ResponseTicketClaim = this.post<unknown, unknown>('Inbox/ResponseTicketClaim');
  readonly GetInboxClaims = this.post<unknown, unknown>('Inbox/GetTicketsClaim');
}
