import type { CompiledDetails } from '../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { roundTo } from '../../../odds/line-style';
import { lineOdds } from '../../../odds/lines';
import { otherAmount, otherAmountRiskUp } from '../../../odds/straight';
import { otherAmountOfLeg, otherAmountOn, teaserPrice, type WagerTerms } from '../../../odds/wager';
import { cutToWhole, upToWhole } from '../../../odds/whole-amounts';

type Amount = number | undefined;

/*
 * The two amount fields of a wager: whichever the player fills, the other one follows. An amount that
 * isn't above 0 empties both, and a price that isn't known leaves the other one empty.
 */

export function Straight_CalculateWin(
  wager: CompiledDetails,
  risk: Amount,
  terms: WagerTerms,
): CompiledDetails {
  return withAmounts(wager, true, risk, (amount) =>
    whole(cutToWhole, otherAmountOn(oddsOf(wager), amount, true, terms)),
  );
}

export function Straight_CalculateRisk(
  wager: CompiledDetails,
  win: Amount,
  terms: WagerTerms,
): CompiledDetails {
  return withAmounts(wager, false, win, (amount) =>
    whole(upToWhole, otherAmountOn(oddsOf(wager), amount, false, terms)),
  );
}

/** A tapped amount is the risk on an underdog, and else the win. */
export function StrCalculateDefaultAmount(
  wager: CompiledDetails,
  amount: number,
  terms: WagerTerms,
): CompiledDetails {
  const isRisk = (wager.CompiledLineDetailsList[0]?.OriginalOdds ?? 0) > 0;
  return inCents(wager, isRisk, amount, terms);
}

/** One amount for all straights: the win of a favourite, and else the risk. */
export function SetAmountForAllSelections(
  wager: CompiledDetails,
  amount: Amount,
  terms: WagerTerms,
): CompiledDetails {
  const odds = oddsOf(wager);
  const isRisk = odds >= 0;
  const hasPoints = !!Number(wager.CompiledLineDetailsList[0]?.WagerOptions?.OptionParameter);
  if (!hasPoints) return { ...inCents(wager, isRisk, amount, terms), ForAll: amount };
  // With points bought, the computed amount is the one that is bet: the given one follows it.
  const filled = inCents(wager, isRisk, amount, terms, otherAmountRiskUp);
  const bet = isRisk ? filled.UsrWin : filled.UsrRisk;
  const { UsrRisk, UsrWin } = inCents(wager, !isRisk, bet, terms);
  const booked = UsrRisk && UsrWin ? { UsrRisk, UsrWin } : {};
  return { ...filled, ...booked, IsRisk: !isRisk, IsWin: isRisk, ForAll: amount };
}

export function ListTeaser_CalculateWin(
  wager: CompiledDetails,
  risk: Amount,
  terms: WagerTerms,
): CompiledDetails {
  return withAmounts(wager, true, risk, (amount) =>
    otherAmountOn(priceOf(wager), amount, true, terms),
  );
}

export function ListTeaser_CalculateRisk(
  wager: CompiledDetails,
  win: Amount,
  terms: WagerTerms,
): CompiledDetails {
  return withAmounts(wager, false, win, (amount) =>
    otherAmountOn(priceOf(wager), amount, false, terms),
  );
}

/** The points of a teaser count for all of its lines. */
export function TeaserCalculateBuyPoints(
  wager: CompiledDetails,
  TeaserPointPurchased: string,
  terms: WagerTerms,
): CompiledDetails {
  return repriced({ ...wager, TeaserPointPurchased }, terms);
}

/** The amount that was typed stays, and the other one follows the price as it is now. */
export function repriced(wager: CompiledDetails, terms: WagerTerms): CompiledDetails {
  const { CalRisk, UsrRisk, UsrWin } = wager;
  if (wager.WagerType === Type.Teaser) {
    return CalRisk
      ? ListTeaser_CalculateRisk(wager, UsrWin, terms)
      : ListTeaser_CalculateWin(wager, UsrRisk, terms);
  }
  return CalRisk
    ? Straight_CalculateRisk(wager, UsrWin, terms)
    : Straight_CalculateWin(wager, UsrRisk, terms);
}

/** On other terms the given amount stays, and the other one is computed as it was. */
export function onTerms(wager: CompiledDetails, terms: WagerTerms): CompiledDetails {
  const { CalRisk, ForAll, InCents, UsrRisk, UsrWin } = wager;
  if (ForAll) return SetAmountForAllSelections(wager, ForAll, terms);
  if (!InCents) return repriced(wager, terms);
  return inCents(wager, !CalRisk, CalRisk ? UsrWin : UsrRisk, terms);
}

/** Free play is bet by its risk: the win follows, whichever was typed. */
export function byRisk(wager: CompiledDetails, terms: WagerTerms): CompiledDetails {
  return repriced({ ...wager, CalRisk: false }, terms);
}

export function IWO_CalculateWin(leg: CompiledDetails, risk: Amount): CompiledDetails {
  return withAmounts(leg, true, risk, (amount) => otherAmountOfLeg(oddsOf(leg), amount, true));
}

export function IWO_CalculateRisk(leg: CompiledDetails, win: Amount): CompiledDetails {
  return withAmounts(leg, false, win, (amount) => otherAmountOfLeg(oddsOf(leg), amount, false));
}

/** One amount for a leg: the win of a favourite, and else the risk. */
export function IWOCalculateDefaultAmount(leg: CompiledDetails, amount: Amount): CompiledDetails {
  return oddsOf(leg) < 0 ? IWO_CalculateRisk(leg, amount) : IWO_CalculateWin(leg, amount);
}

/** Whoever taps an amount, or sets one for all, gets the other one to the cent. */
function inCents(
  wager: CompiledDetails,
  isRisk: boolean,
  amount: Amount,
  terms: WagerTerms,
  convert = otherAmount,
): CompiledDetails {
  const filled = withAmounts(wager, isRisk, amount, (given) => {
    const other = otherAmountOn(oddsOf(wager), given, isRisk, terms, convert);
    return other === undefined ? undefined : roundTo(2, other);
  });
  return { ...filled, InCents: true };
}

function withAmounts(
  wager: CompiledDetails,
  isRisk: boolean,
  amount: Amount,
  otherOf: (amount: number) => Amount,
): CompiledDetails {
  const given = amount && amount > 0 ? amount : undefined;
  const other = given && otherOf(given);
  const [UsrRisk, UsrWin] = isRisk ? [given, other] : [other, given];
  const flags = { IsRisk: isRisk, IsWin: !isRisk, CalRisk: !isRisk };
  return { ...wager, UsrRisk, UsrWin, ...flags, InCents: false, ForAll: undefined };
}

const whole = (round: (amount: number) => number, amount: Amount): Amount =>
  amount === undefined ? undefined : round(amount);

const oddsOf = ({ CompiledLineDetailsList: [line] }: CompiledDetails): number =>
  line ? lineOdds(line) : 0;

const priceOf = ({ TeaserOdds, TeaserPointPurchased }: CompiledDetails): Amount =>
  teaserPrice(TeaserOdds, TeaserPointPurchased);
