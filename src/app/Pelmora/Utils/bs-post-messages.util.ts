import { environment } from '../../../environments/environment';
import {
  type CompiledDetails,
  type ListCompiledObjectList,
  RiskWin,
} from '../../models/wager-compile';
import { americanWin } from '../../odds/straight';

const notices = new Map([
  [1, 'Bet found'],
  [2, 'Bet not found'],
]);
const lineTypes = new Map([
  ['E', 1],
  ['D', 2],
  ['F', 3],
]);

/** Tells the brand's web site, which may frame this client, what happens in the bet slip. */
export class BetSlipPostMessagesClass {
  /** Without an origin nothing is posted: any page could be listening. */
  constructor(private readonly origin = environment.EmbeddingOrigin) {}

  NotifyWagerCounts(count: number): void {
    this.post({ type: 'wagerCount', number: count });
  }

  NotifyInsufficientBalance(request: ListCompiledObjectList | undefined): void {
    const wagers = request?.Details?.flatMap((entry) => entry.CompiledDetailsList ?? []) ?? [];
    const AttentWagerAmount = wagers.reduce((total, wager) => total + riskOf(wager), 0);
    this.post({ type: 'insufficientBalance', AttentWagerAmount });
  }

  NotifyNavigationOpenBets(): void {
    this.post({ type: 'navigation', section: 'mybets' });
  }

  NotifyTypeLineType(lineStyle: string | undefined): void {
    this.post({ type: 'player_line_type', linetype: lineTypes.get(lineStyle ?? '') ?? 0 });
  }

  Notify(id: number): void {
    const msj = notices.get(id);
    if (msj) this.post({ type: 'notify', id, msj });
  }

  private post(message: { type: string; [member: string]: unknown }): void {
    if (this.origin) window.parent.postMessage(message, this.origin);
  }
}

function riskOf({ Amount = 0, RiskWin: kind, CompiledLineDetailsList }: CompiledDetails): number {
  if (kind !== RiskWin.Win) return Amount;
  const line = CompiledLineDetailsList[0];
  // With the odds' sign turned, the risk that wins the amount.
  return line ? americanWin(-line.Odds, Amount) : 0;
}
