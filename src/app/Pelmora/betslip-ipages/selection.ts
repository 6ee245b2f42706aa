import { computed, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { CompiledDetails, LineCompile } from '../../models/wager-compile';
import { DataService } from '../../Services/DataService';
import { pickKey } from './pick';

/** The player's picks, which lines and slip share. */
@Injectable({ providedIn: 'root' })
export class Selection {
  private readonly data = inject(DataService);

  readonly picks = toSignal(this.data.CurrentLineSelectedList, { requireSync: true });
  /** What the player typed and chose for a straight on a pick. It goes with the pick. */
  readonly straights = new WeakMap<LineCompile, CompiledDetails>();
  /** The keys of all picks: a price is marked while its own is here. */
  readonly marks = computed(() => new Set(this.picks().map(pickKey)));

  /** Adds a pick, or takes it out again; true when it was added. */
  toggle(pick: LineCompile): boolean {
    const key = pickKey(pick);
    const others = this.picks().filter((other) => pickKey(other) !== key);
    const isNew = others.length === this.picks().length;
    this.data.changeLineSelectedList(isNew ? [...others, pick] : others);
    return isNew;
  }

  /** Takes out a pick; one that isn't here any more changes nothing. */
  DeleteSelectedLine(pick: LineCompile): void {
    if (this.marks().has(pickKey(pick))) this.toggle(pick);
  }

  clear(): void {
    this.data.changeLineSelectedList([]);
  }
}
