import { inject, Injectable, signal } from '@angular/core';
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

  /** How much the player has, and on which terms, as the server told last. */
  readonly freePlay = signal<FreePlay>({});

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

  /** What the other lines leave of it to this one. */
  _FreePlayerAmount(line: Line): number {
    const others = this._ListESportBet().filter(({ Odd }) => Odd.Id !== line.Odd.Id);
    return freePlayLeft(this.freePlay(), others);
  }

  /** An amount of the line was typed, or its free play chosen. */
  CalculateStraightBet(line: Line, leading: Leading, typed: Partial<Line>): void {
    this.edit(line, (now, freePlay) => calculated({ ...now, ...typed }, leading, freePlay));
  }

  SetAmountForAllLines(amount: number | undefined): void {
    if (amount) this.change((line, freePlay) => withAmount(line, amount, freePlay));
  }

  /** Of the price that the player has seen: a newer one keeps its mark. */
  acceptChange(line: Line): void {
    this.edit(line, (now) =>
      now.Odd.Value === line.Odd.Value ? { ...now, ChangedLine: undefined } : now,
    );
  }

  dismissRefusal(line: Line): void {
    this.edit(line, (now) => ({ ...now, Description: undefined, EndDescription: undefined }));
  }

  DeleteSelectedLine(line: Line): void {
    // A toggle would bring it back at the second tap.
    const isOther = ({ Odd }: Line): boolean => Odd.Id !== line.Odd.Id;
    this.store.UpdateList(this._ListESportBet().filter(isOther));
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

  /** A snapshot may have changed the line since it was drawn. */
  private edit({ Odd }: Line, work: (now: Line, freePlay: FreePlay) => Line): void {
    this.change((now, freePlay) => (now.Odd.Id === Odd.Id ? work(now, freePlay) : now));
  }

  private change(work: (line: Line, freePlay: FreePlay) => Line): void {
    this.store.UpdateList(inTurn(this.store._ListESportBet.value, this.freePlay(), work));
  }
}
