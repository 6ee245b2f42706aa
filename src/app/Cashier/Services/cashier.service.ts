import { inject, Injectable } from '@angular/core';
import type {
  AccessFullCashierDto,
  AccessFullCashierResultDto,
  RequestTokenDto,
  ReturnTokenDto,
} from '../../models/cashier-session';
import { Api, emptyRecord, type Failed, nothing, type Reply, withQuery } from '../../Services/api';
import { cashier } from '../../Services/authorisation';
import type { Sample } from '../../Services/sample';
import type { BonusPromotionDto, BonusRequestDto } from '../Models/bonus';
import type { LimitsCustomerDto } from '../Models/limits';
import type { AccessPaymentMethods } from '../Models/payment-methods';
import type { RequestSkrillDto, SkrillResultDto } from '../Models/skrill';
import type { GenericResultDto, TransactionRequest } from '../Models/transactions';

const noHeaders = () => ({});

/** The operations of the cashier's server. `CashierRequests` brings their address and session. */
@Injectable({ providedIn: 'root' })
export class CashierService {
  private readonly api = inject(Api);

  // Session

  readonly CashierLogin = this.api.postAsGuest<RequestTokenDto, ReturnTokenDto>(
    'Player/GetSessionToken',
    noHeaders,
    nothing,
  );
  readonly SetAccessFullCashier = this.post<AccessFullCashierDto, AccessFullCashierResultDto>(
    'Player/SetAccessFullCashier',
    emptyRecord,
  );
  GetComponentsByPlayer(
    base: string,
    session: ReturnTokenDto,
  ): Reply<readonly AccessPaymentMethods[]> {
    const path = withQuery('Permissions/GetComponentsByPlayer', { IdSite: siteOf(session) });
    return this.ask<readonly AccessPaymentMethods[]>('GET', path, nothing, [{}])(base, session);
  }
  readonly TrackClick = this.api.postAsGuest<unknown, unknown>('Guest/TrackClick', noHeaders);

  // Limits and offers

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
    return this.ask<readonly LimitsCustomerDto[]>('GET', path, undefined, [{}])(base, session);
  }
  readonly GetPlayerBonus = this.post<BonusRequestDto, readonly BonusPromotionDto[]>(
    'Player/GetPlayerBonus',
    undefined,
    [{ Name: '' }],
  );

  // Transactions

  /** Answers "1" when the code was right, "-2" when it wasn't. */
  readonly ConfirmPayoutTransaction = this.book<TransactionRequest, string>(
    'Player/ConfirmPayoutTransaction',
  );
  ResendConfirmationCode(
    base: string,
    IdTransaction: number,
    session: ReturnTokenDto,
  ): Reply<GenericResultDto> {
    const path = withQuery('Player/ResendConfirmationCode', { IdTransaction });
    return this.ask<GenericResultDto>('POST', path)(base, session);
  }

  // Skrill

  readonly SkrillDeposit = this.book<RequestSkrillDto, SkrillResultDto>('Player/SkrillDeposit');
  readonly SkrillPayoutRequest = this.book<RequestSkrillDto, SkrillResultDto>(
    'Player/SkrillPayoutRequest',
  );

  // The shapes of a row, signed by the cashier's session

  private post<B, R>(path: string, failed?: Failed<R>, like?: Sample<R>) {
    return this.api.post<B, R, ReturnTokenDto>(path, cashier, failed, like);
  }

  /** For whatever moves money: it runs to its end, also when its page is left. */
  private book<B, R>(path: string) {
    return this.api.book<B, R, ReturnTokenDto>(path, cashier);
  }

  private ask<R>(verb: 'GET' | 'POST', path: string, failed?: Failed<R>, like?: Sample<R>) {
    return this.api.ask<R, ReturnTokenDto>(verb, path, cashier, failed, like);
  }
}

const siteOf = ({ IdSite = 0 }: ReturnTokenDto): number => IdSite;
