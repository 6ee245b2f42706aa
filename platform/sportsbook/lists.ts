/*
 * Books straight wagers in bulk, each as a wager of its own. postProcess sorts the straights of a
 * request into those with a game off the board, those whose line moved and the rest; it posts the
 * rest and hands the others back. postList skips the sorting and lets post book or refuse them one
 * by one. Both read just the first entry of Details, and both change the account through post
 * alone.
 */
import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type {
  CompiledDetails,
  CompiledObject,
  LineCompile,
  ListCompiledObjectList,
  ListCompileProcessObject,
  SetOfListCompilesResult,
} from '../../src/app/models/wager-compile.ts';
import { priceText } from '../texts.ts';
import { accepted, type Desk } from './compile.ts';
import { available } from './ledger.ts';
import { atPresent, insufficientFunds, invalidAmount, isMoved, isOffBoard, post } from './place.ts';
import { riskAndWinOf } from './price.ts';
import type { ServerLine } from './server-line.ts';

type NextTicket = () => number;

/** Books the straights of a place-bet action. The wagers beside them come by calls of their own. */
export function postProcess(
  desk: Desk,
  { listCompile, lineCompile }: ListCompileProcessObject,
  nextTicket: NextTicket,
): SetOfListCompilesResult {
  const [detail] = listCompile.Details ?? [];
  const wagers = straightsOf(detail);
  if (!wagers.length) return invalidAmount(desk);
  // The risks are added up before the sorting, so wagers that turn out gone or moved count too.
  // With 100 available, two straights that risk 60 each are both refused, though either would pass
  // alone.
  if (!canAfford(desk, wagers, detail)) return insufficientFunds;

  // Gone wagers must be taken out first: atPresent keeps a line unmarked where it finds no spot,
  // so isMoved would not notice them.
  const gone = wagers.filter((wager) => linesOf(wager).some((line) => isOffBoard(desk, line)));
  const rest = wagers.filter((wager) => !gone.includes(wager));
  const present = rest.map((wager) => atPresent(desk, wager));
  const moved = present.filter(isMoved);
  // The index ties a wager of rest to its copy in present, and includes compares by identity, so
  // moved must hold the very objects of present.
  const posted = rest
    .filter((_, index) => !moved.includes(present[index] as CompiledDetails))
    .map((wager) => post(desk, alone(wager, detail), nextTicket));
  return {
    ErrorMsg: '',
    ErrorMsgKey: '',
    CompileResultModel: { Details: posted, ErrorMsg: '', ErrorMsgKey: '' },
    CompileResultLineChanged: moved.length ? changedList(desk, moved, detail) : null,
    OffBoardCompiledDetailsList: gone,
    _ListOfLinesSelectedByPlayerChanged: moved.flatMap((wager) =>
      movedPicks(desk, wager, lineCompile),
    ),
  };
}

/** Books the straights of a list that was compiled anew, each for itself. */
export function postList(
  desk: Desk,
  { Details = [] }: ListCompiledObjectList,
  nextTicket: NextTicket,
): ListCompiledObjectList {
  const [detail] = Details;
  const wagers = straightsOf(detail);
  if (!wagers.length) return { ...invalidAmount(desk), Details: [] };
  // There is no check of the total here. A refused wager comes back among the Details with its own
  // error key, while the key of the list stays empty.
  return {
    Details: wagers.map((wager) => post(desk, alone(wager, detail), nextTicket)),
    ErrorMsg: '',
    ErrorMsgKey: '',
  };
}

/** The straights that have an amount. */
function straightsOf(detail: CompiledObject | undefined): CompiledDetails[] {
  // A missing amount becomes NaN and fails the comparison, as zero does. One line that is marked
  // for deletion takes the whole wager out.
  return (detail?.CompiledDetailsList ?? []).filter(
    (wager) =>
      wager.WagerType === Type.Straight &&
      Number(wager.Amount) > 0 &&
      !wager.CompiledLineDetailsList.some((line) => line.MarkForDeletion),
  );
}

const linesOf = (wager: CompiledDetails): readonly ServerLine[] => wager.CompiledLineDetailsList;

/**
 * The other fields of the detail must stay, since confirm reads UserFreePlayAvailable to choose
 * the funds.
 */
const alone = (wager: CompiledDetails, detail: CompiledObject | undefined): CompiledObject => ({
  ...detail,
  CompiledDetailsList: [wager],
});

function canAfford(
  { account }: Desk,
  wagers: readonly CompiledDetails[],
  detail: CompiledObject | undefined,
): boolean {
  // A wager that can't be priced counts as 0 here; confirm looks for that case again when the
  // wager is posted.
  const risks = wagers.map((wager) => riskAndWinOf(wager, account)?.[0] ?? 0);
  const funds = detail?.UserFreePlayAvailable ? account.freePlay : available(account);
  return risks.reduce((total, risk) => total + risk, 0) <= funds;
}

function changedList(
  desk: Desk,
  moved: readonly CompiledDetails[],
  detail: CompiledObject | undefined,
): ListCompiledObjectList {
  const { UserFreePlayAvailable } = detail ?? {};
  return {
    Details: [{ ...accepted(desk, moved), UserFreePlayAvailable, LineChanged: true }],
    ErrorMsgKey: 'GAMELINECHANGE',
    ErrorMsg: '',
  };
}

/** The picks of a wager as they would be made at the lines of now. */
function movedPicks(
  { account }: Desk,
  wager: CompiledDetails,
  picks: readonly LineCompile[],
): LineCompile[] {
  return linesOf(wager).flatMap((line) => {
    // A line without a matching pick is left out of the answer.
    const pick = picks.find((candidate) => isPickOf(candidate, line));
    if (!pick) return [];
    const price = { points: line.Points, odds: line.Odds };
    const Selection = priceText(pick.Play, price, account.lineStyle);
    const Odds = String(line.Odds);
    const Points = line.Points === undefined ? 0 : String(line.Points);
    return {
      ...pick,
      Odds,
      LineOdds: Odds,
      Points,
      LinePoints: Points,
      Selection,
      LineValue: Selection,
    };
  });
}

function isPickOf(pick: LineCompile, line: ServerLine): boolean {
  // Contestants are told apart by Team, as they share one play. A missing DerivateType equals an
  // empty one on both sides.
  return (
    pick.IdGame === line.IdGame &&
    (pick.IsTnt ? pick.Team === line.Team : pick.Play === line.Play) &&
    String(pick.DerivateType ?? '') === (line.DerivateType ?? '')
  );
}
