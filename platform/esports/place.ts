/*
 * Checks bets on the board's odds and books those that pass. For each bet placeBets looks up the
 * odd, lets refusalOf judge it, and enters the wager made by wagerOn into the ledger. A refused
 * bet goes back with the key of a text and doesn't stop the others. The price and the win that the
 * client sends are compared with the board's, and the wager takes its odds from the board.
 */
import type { RequestESportsBetDto, ResponseESportsBetDto } from '../../src/app/models/esports.ts';
import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import { americanWin } from '../../src/app/odds/straight.ts';
import type { Account } from '../accounts.ts';
import { available, book } from '../sportsbook/ledger.ts';
import { freePlayTerms } from '../sportsbook/terms.ts';
import type { Wager } from '../sportsbook/wager.ts';
import { momentText, oddsText } from '../texts.ts';
import type { World } from '../world.ts';
import type { Spot } from './board.ts';
import { isOffered } from './lines.ts';
import { playsESports } from './lobby.ts';
import { findOdd } from './market.ts';

export const sport = 'ESPRT';
const smallestBet = 2;
const largestBet = 500;
const smallestWin = 1;

/** A key of the client's texts, and what follows it. */
type Reason = readonly [key: string, end?: string | number];

/** Books the bets, each for itself. Whoever sends one twice has two. */
export function placeBets(
  { matches, nextTicket }: Pick<World, 'matches' | 'nextTicket'>,
  account: Account,
  bets: readonly RequestESportsBetDto[],
): ResponseESportsBetDto {
  const SuccessBets: RequestESportsBetDto[] = [];
  const ErrorBets: RequestESportsBetDto[] = [];
  const mayBet = playsESports(account);
  for (const bet of bets) {
    const spot = findOdd(matches, bet.Odd.Id);
    // An unknown odd and an account that may not bet get the same reason; GlobalMsg tells the
    // second case apart.
    const reason = spot && mayBet ? refusalOf(spot, account, bet) : gone;
    if (!spot || reason) {
      const [key, end] = reason ?? gone;
      ErrorBets.push({ ...bet, Description: `esports.${key}`, EndDescription: String(end ?? '') });
      continue;
    }
    const { Risk: risk = 0, Win: win = 0, UseFreePlay } = bet;
    const wager = wagerOn(spot, { ticket: nextTicket(), risk, win, isFreePlay: !!UseFreePlay });
    // Booked inside the loop, so that the next bet is judged by the account as this one leaves it.
    book(account, wager);
    const Description = describe(spot);
    SuccessBets.push({ ...bet, Description, EndDescription: '', TicketNumber: wager.ticket });
  }
  const GlobalMsg = mayBet ? '' : 'esports.DisabledAccount';
  return { SuccessBets, ErrorBets, GlobalMsg, FreePlayAmount: account.freePlay };
}

const gone: Reason = ['changeLine002'];

function refusalOf(
  { match, odd }: Spot,
  account: Account,
  { Odd, Risk: risk = 0, Win: win = 0, UseFreePlay }: RequestESportsBetDto,
): Reason | undefined {
  if (!isOffered(match) || odd.isOff) return gone;
  // The price may have moved since the client got its lines; nobody is booked at a price he hasn't
  // seen.
  if (odd.value !== Odd.Value) return ['changeLine001'];
  // Written as a negation so that NaN is refused too, because every comparison with it is false.
  if (!(risk >= smallestBet)) return ['MinBet', smallestBet];
  if (risk > largestBet) return ['MaxBet', largestBet];

  if (win < smallestWin) return ['MinWin', smallestWin];
  const { oddsLimit, maxPayout } = freePlayTerms;
  const exact = americanWin(odd.value, risk);
  // A free play wins no more than maxPayout, so the client has to send the capped win.
  const due = UseFreePlay ? Math.min(exact, maxPayout) : exact;
  // Either amount was rounded to a whole one, whichever followed from the other.
  const rounding = 0.5 * Math.max(1, americanWin(odd.value, 1)) + 0.001;
  // At +210 one unit wins 2.1, so a stake rounded by up to 0.5 shifts the win by up to 1.05, and
  // the margin is 1.051. Below even odds the win's own rounding counts more, and the margin is
  // 0.501.
  if (!(Math.abs(win - due) <= rounding)) return ['changeLine001'];

  // A bet with real money ends here. The limits on the odds below hold for free plays only, which
  // are paid from freePlay and not from the available balance.
  if (!UseFreePlay) return risk > available(account) ? ['ErrorFunds'] : undefined;
  if (odd.value > oddsLimit) return ['FPMaxOdd', oddsLimit];
  if (odd.value < -oddsLimit) return ['FPMinOdd', -oddsLimit];
  return risk > account.freePlay ? ['FpErrorFunds'] : undefined;
}

type Booking = Pick<Wager, 'ticket' | 'risk' | 'win' | 'isFreePlay'>;

/** The entry of the ledger for a bet on an odd at its price of now. */
export function wagerOn(spot: Spot, booking: Booking, placed = new Date()): Wager {
  // Reads the price from the odd itself, so the text and both odds of the line agree.
  const { match, odd } = spot;
  const text = describe(spot);
  return {
    ...booking,
    id: booking.ticket,
    type: Type.Straight,
    placed,
    title: 'STRAIGHT BET',
    amount: booking.risk,
    lines: [
      {
        IdSport: sport,
        Description: text,
        DescriptionEng: text,
        GameDateTime: momentText(match.starts),
        Odds: odd.value,
        OriginalOdds: odd.value,
      },
    ],
    odd: odd.id,
  };
}

const describe = ({ match, market, odd }: Spot): string =>
  `${match.title} - ${market.name} - ${odd.title} ${oddsText(odd.value)}`;
