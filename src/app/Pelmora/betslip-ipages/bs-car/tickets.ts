import type { CompiledDetails, CompiledObject, Ticket } from '../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';

/** One ticket for each wager that was booked; the legs of an if-bet share one. */
export function ticketsOf(booked: CompiledObject): Ticket[] {
  const { CompiledDetailsList = [], IfBetRisk, IfBetWin } = booked;
  const wagers = CompiledDetailsList.filter(Boolean);
  const [first] = wagers;
  const isIfBet = first?.WagerType === Type.IfWinOnly || first?.WagerType === Type.IfWinOrTie;
  const entries = isIfBet ? [joined(wagers, { ...first, Risk: IfBetRisk, Win: IfBetWin })] : wagers;
  return entries.map((wager) => ({
    TicketDetail: detailOf(wager),
    TicketNumber: wager.TicketNumber,
    TicketRisk: wager.Risk,
    TicketWin: wager.Win,
    IsFreePlay: booked.UserFreePlayAvailable,
  }));
}

/** The title of a ticket: its text before the first line break. */
export function GetWagerType(text: string): string {
  return text.includes('<br>') ? text.slice(0, text.indexOf('<br>')) : '';
}

function joined(legs: readonly CompiledDetails[], first: CompiledDetails): CompiledDetails {
  return {
    ...first,
    CompiledLineDetailsList: legs.flatMap((leg) => leg.CompiledLineDetailsList),
    TicketNumber: legs.at(-1)?.TicketNumber,
  };
}

function detailOf(wager: CompiledDetails): string {
  const title = wager.WagerDescription ?? wager.WagerDescriptionEng ?? '';
  // A booked wager gets its ticket, whatever its answer lacks.
  const lines = (wager.CompiledLineDetailsList ?? [])
    .filter(Boolean)
    .map(({ IdSport, Description, DescriptionEng }) =>
      // Only the English text names the contestant.
      IdSport === 'TNT' ? (DescriptionEng ?? Description) : Description,
    );
  return [title, ...lines].join('<br>');
}
