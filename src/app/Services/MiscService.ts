/*
 * Offers the odds functions under the names of one service and adds the steps that they can't do
 * themselves: fetching a limit row and reading the browser. Most members are fields that point
 * straight at a function, some wrapped by later() to answer with a promise. The parlay methods
 * share one path: a function from odds/ counts the teams to look up, rowFor() fetches the row for
 * that number, and a second function computes the win from the lines and the row. The client that
 * fetches is an argument, so the service has no dependencies and keeps no state.
 */
import { Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { environment } from '../../environments/environment';
import type {
  TlFraudPreventionsActionsEnum,
  TlFraudPreventionsDetailsDto,
} from '../models/fraud-prevention';
import type { AuthenticationDto } from '../models/login';
import type {
  CBookPreferences,
  CParlayLimitData,
  CPlayerParlayAuxDto,
  CProfile,
} from '../models/parlay';
import type { PlayerDto } from '../models/player';
import type { ConfigSite } from '../models/site-config';
import type { CompiledDetails, CompiledLineDetails } from '../models/wager-compile';
import { allCombinations, combinationsOf } from '../odds/combinations';
import {
  cutByPattern,
  type OddsTable,
  payoutFactor,
  priceInStyle,
  tablePrice,
} from '../odds/line-style';
import { hasAsianHandicap } from '../odds/lines';
import { parlayFactor, parlayWin, teamsToLookUp } from '../odds/parlay';
import {
  type LimitRow,
  mildWin,
  tableOddsWin,
  teamsPaidTogether,
  totalWin,
  trueOddsWin,
} from '../odds/parlay-formulas';
import { actionReverse, riskAndWin, winReverse } from '../odds/reverse';
import { parlaysWin } from '../odds/round-robin';
import { americanWin, otherAmount, otherAmountRiskUp } from '../odds/straight';
import { nearestEvenWhole } from '../odds/whole-amounts';
import type { Reply } from './api';
import { stored } from './stored';

/**
 * The one method needed of the client for wagers, so a plain object with this function will do in
 * its place.
 */
interface ParlayLimits {
  GetParlayLimitData(
    base: string,
    request: CPlayerParlayAuxDto,
    credentials: AuthenticationDto,
  ): Reply<CParlayLimitData>;
}

/** Who asks for parlay limits, where, and through which client. */
type Asking = [user: PlayerDto, config: ConfigSite, wagers: ParlayLimits];

type Lines = readonly CompiledLineDetails[];
/**
 * A value that may not have arrived yet; NewCalcWinParlay answers undefined while one is missing.
 */
type Loaded<T> = T | null | undefined;

/**
 * Makes a plain function answer with a promise and keeps the types of its arguments. The work
 * still runs during the call, so an error that it throws reaches the caller at once and not as a
 * rejection.
 */
const later =
  <A extends unknown[], R>(work: (...given: A) => R) =>
  (...given: A): Promise<R> =>
    Promise.resolve(work(...given));

/**
 * The arithmetic of `odds/` under the names of its service, and what the fraud checks want to know. The
 * client's own pages call `odds/` itself. An amount that can't be quoted is undefined.
 */
@Injectable({ providedIn: 'root' })
export class MiscService {
  // Prices
  readonly TransforAmericanOdds = later(priceInStyle);
  readonly GetOddsFromTable = later(tablePrice);
  readonly GetFactorFromOdds = later(payoutFactor);
  readonly TruncateDecimal = later(cutByPattern);
  readonly MiRound = later(nearestEvenWhole);
  /**
   * Not wrapped in later(): this one, like the other bare references below, returns just what its
   * function returns.
   */
  readonly SelectionHasAsianHandiCap = hasAsianHandicap;

  // One line
  readonly CalculateWin = americanWin;
  readonly CalcRiskAndWinFromAmount = riskAndWin;
  readonly CalculateBetAmount = later(otherAmount);
  readonly CalculateBetAmount2 = later(otherAmountRiskUp);
  /**
   * The same function as CalculateBetAmount2, so a change to it reaches both names.
   */
  readonly CalculateWinNew = later(otherAmountRiskUp);

  // Reverses and round robins
  readonly CalcReverseRiskWin = winReverse;
  readonly CalcActionReverse = actionReverse;
  readonly k_combinations = combinationsOf;
  readonly combinations = allCombinations;
  readonly GetWinAmount = parlaysWin;

  // Parlays
  readonly GetParlayFactor = parlayFactor;
  readonly ParlayTrueOdds = later(trueOddsWin);

  /** `RiskWin` 1: the amount is a win, and its risk is wanted. */
  CalcRiskWin(odds: number, amount: number, RiskWin: number): number {
    // Turning the sign of the odds swaps risk and win. To win 100 at -110, this asks what 100 wins
    // at +110: 110, the risk that is wanted.
    return americanWin(RiskWin === 1 ? -odds : odds, amount);
  }

  /**
   * Quotes a parlay in two steps: teamsToLookUp() tells from the lines and the profile whether a
   * row for fewer or other teams is needed, and parlayWin() then computes with that row next to
   * the limit given. Any input that hasn't loaded makes the win undefined before a request goes
   * out.
   */
  async NewCalcWinParlay(
    user: Loaded<PlayerDto>,
    config: Loaded<ConfigSite>,
    profile: Loaded<CProfile>,
    wager: Loaded<CompiledDetails>,
    risk: number,
    amountPerUnit: Loaded<number>,
    limit: LimitRow,
    preferences: Loaded<CBookPreferences>,
    table: OddsTable,
    wagers: ParlayLimits,
  ): Promise<number | undefined> {
    if (!user || !config || !profile || !wager || !limit || !preferences) return undefined;
    // Tested by type because 0 is a valid number here, which a test like the one above would turn
    // away.
    if (typeof amountPerUnit !== 'number') return undefined;
    const parlay = {
      lines: wager.CompiledLineDetailsList,
      risk,
      lineStyle: user.LineStyle,
      table,
      profile,
      limit,
      preferences,
      amountPerUnit,
    };
    // The row is awaited before parlayWin() runs. With 0 teams there is no request, and the row is
    // undefined.
    return parlayWin(parlay, await this.rowFor(teamsToLookUp(parlay), user, config, wagers));
  }

  /** Formula 1. */
  async ParlayRoMild(
    lines: Lines,
    basicOdds: number,
    defaultOdds: number,
    amount: number,
    parlayOdds: number,
    ...asking: Asking
  ): Promise<number | undefined> {
    // The number of teams depends on the lines and the default price, so it has to be counted
    // before the row can be asked for.
    const row = await this.rowFor(teamsPaidTogether(lines, defaultOdds), ...asking);
    return mildWin({ lines, basicOdds, defaultOdds, amount, parlayOdds }, row);
  }

  /** Formula 2. */
  async ParlayRoTotal(
    lines: Lines,
    basicOdds: number,
    defaultOdds: number,
    amount: number,
    parlayOdds: number,
    ...asking: Asking
  ): Promise<number | undefined> {
    // The same lookup as for formula 1; the two differ only in the function that takes the row.
    const row = await this.rowFor(teamsPaidTogether(lines, defaultOdds), ...asking);
    return totalWin({ lines, basicOdds, defaultOdds, amount, parlayOdds }, row);
  }

  /** The part of both formulas that follows the limit table. */
  async ParlayRoMildFS(
    lines: Lines,
    defaultOdds: number,
    amount: number,
    ...asking: Asking
  ): Promise<number | undefined> {
    // Needs neither the basic odds nor the parlay odds, since this part is paid by the row.
    const row = await this.rowFor(teamsPaidTogether(lines, defaultOdds), ...asking);
    return tableOddsWin({ lines, defaultOdds, amount }, row);
  }

  /**
   * Asks the client for the limit row of one number of teams and turns its answer into a promise.
   */
  GetParlayLimitData(
    IdProfile: number | undefined,
    TotalTeams: number,
    ...[user, config, wagers]: Asking
  ): Promise<LimitRow> {
    const { Player, Password } = user;
    // The name and the password sign this request; a token in the user is not passed on.
    const credentials = { AccountName: Player ?? '', Password };
    const request = { Player, IdProfile, TotalTeams };
    const answer = wagers.GetParlayLimitData(config.WebApiUrl ?? '', request, credentials);
    // Takes the first answer and ends the subscription. Without the default, an answer that
    // completes empty would reject with an EmptyError; with it, the row is undefined. An error
    // from the client still rejects.
    return firstValueFrom(answer, { defaultValue: undefined });
  }

  /** What the fraud checks want to know about the device that asks. */
  GetFraundPreventionDetails(
    Rule: TlFraudPreventionsActionsEnum,
    IdSite: number,
  ): TlFraudPreventionsDetailsDto {
    // An outside script fills this field with its fingerprint of the device.
    const fingerprint = document.querySelector<HTMLInputElement>('#ioBlackBox');
    const Ip = stored.ClientIp.read() ?? environment.FraudPlaceholderIp;
    // BlackBox is undefined when the page has no such field, and an empty string when the field is
    // there but not filled yet.
    return { Rule, IdSite, Ip, BlackBox: fingerprint?.value };
  }

  /**
   * Zero teams means that no row is needed, so nothing is sent. The profile id is taken from the
   * user, the first of the three in "asking", and not from the profile given to NewCalcWinParlay.
   */
  private async rowFor(teams: number, ...asking: Asking): Promise<LimitRow> {
    return teams ? this.GetParlayLimitData(asking[0].IdProfile, teams, ...asking) : undefined;
  }
}
