import { computed, inject, Injectable, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { RequestESportsBetDto as Line } from '../../../models/esports';
import { DataService } from '../../../Services/DataService';
import { ESportsService } from '../../../Services/eSportsService';
import { PlayerRequests } from '../../../Services/player-requests';
import {
  calculated,
  type FreePlay,
  freePlayLeft,
  inTurn,
  type Leading,
  recalculated,
  withAmount,
} from './line-amounts';

/** The lines of the slip with their amounts, also while the player is at another page. */
@Injectable({ providedIn: 'root' })
export class SlipLines {
  private readonly store = inject(ESportsService);
  readonly _ListESportBet = toSignal(this.store._ListESportBet, { requireSync: true });

  /** On which terms the player has it, and how much, as the server told last. */
  readonly freePlay = signal<FreePlay>({});
  /** What the lines leave of it. */
  readonly _FreePlayerAmount = computed(() => freePlayLeft(this.freePlay(), this._ListESportBet()));

  /** The line whose win the player is typing. */
  private typedWin?: number;
  /** The price that the amounts of each line belong to. */
  private prices: ReadonlyMap<number, number> = new Map();

  constructor() {
    inject(PlayerRequests).players.subscribe(() => this.freePlay.set({}));
    inject(DataService).PlayerInfo.subscribe((info) => {
      // A question that failed leaves an empty record, which tells nothing.
      if (info && Object.keys(info).length) this.freePlay.set(info);
    });
    this.store._ListESportBet.subscribe((lines) => this.UpdateAllLines(lines));
  }

  /** An amount of the line was typed, or its free play chosen. */
  CalculateStraightBet(line: Line, leading: Leading): void {
    this.change((other, freePlay) =>
      other.Odd.Id === line.Odd.Id ? calculated(line, leading, freePlay) : other,
    );
  }

  SetAmountForAllLines(amount: number | undefined): void {
    if (amount) this.change((line, freePlay) => withAmount(line, amount, freePlay));
  }

  acceptChange(line: Line): void {
    this.replace({ ...line, ChangedLine: undefined });
  }

  dismissRefusal(line: Line): void {
    this.replace({ ...line, Description: undefined, EndDescription: undefined });
  }

  DeleteSelectedLine(line: Line): void {
    this.store.AddRemoveBet(line);
  }

  DeleteAllSelectedLine(): void {
    this.store.UpdateList([]);
  }

  /** Until it ends, a new price of the line changes its risk and leaves the win alone. */
  beginWin(line: Line): void {
    this.typedWin = line.Odd.Id;
  }

  endWin(line: Line): void {
    if (this.typedWin === line.Odd.Id) this.typedWin = undefined;
  }

  /** After a placement only the refused lines are left, and share what is left of the free play. */
  keep(refused: readonly Line[], FreePlay = this.freePlay().FreePlay): void {
    this.freePlay.update((terms) => ({ ...terms, FreePlay }));
    const released = refused.map((line) => ({ ...line, AcceptedFreePlayAmount: 0 }));
    const settled = inTurn(released, this.freePlay(), (line, freePlay) =>
      line.UseFreePlay ? recalculated(line, 'Risk', freePlay) : line,
    );
    this.store.UpdateList(settled);
  }

  /** A line whose price moved gets new amounts; all others stay as the player left them. */
  private UpdateAllLines(lines: readonly Line[]): void {
    const { prices } = this;
    this.prices = new Map(lines.map(({ Odd }) => [Odd.Id, Odd.Value]));
    const hasMoved = ({ Odd }: Line): boolean => (prices.get(Odd.Id) ?? Odd.Value) !== Odd.Value;
    if (!lines.some(hasMoved)) return;
    this.change((line, freePlay) => {
      if (!hasMoved(line)) return line;
      return recalculated(line, line.Odd.Id === this.typedWin ? 'Win' : 'Risk', freePlay);
    });
  }

  private replace(line: Line): void {
    this.change((other) => (other.Odd.Id === line.Odd.Id ? line : other));
  }

  private change(work: (line: Line, freePlay: FreePlay) => Line): void {
    this.store.UpdateList(inTurn(this.store._ListESportBet.value, this.freePlay(), work));
  }
}
