import { Injectable } from '@angular/core';
import type { RequestESportsBetDto } from '../models/esports';
import { LastValue } from './last-value';

type Selections = readonly RequestESportsBetDto[];

/** The slip of the e-sports pages. */
@Injectable({ providedIn: 'root' })
export class ESportsService {
  private readonly selections = new LastValue<Selections>([]);
  readonly _ListESportBet = this.selections.face;

  /** Closed while bets are being posted: the list then stands still. */
  _enabledUpdateOddsCar = true;

  /** Adds a selection, or removes the one of the same odd. */
  AddRemoveBet(selection: RequestESportsBetDto): void {
    const others = this.selections.value.filter(({ Odd }) => Odd.Id !== selection.Odd.Id);
    const isNew = others.length === this.selections.value.length;
    this.UpdateList(isNew ? [...others, selection] : others);
  }

  UpdateList(list: Selections): void {
    if (this._enabledUpdateOddsCar) this.selections.publish(list);
  }

  GetList(): Selections {
    return this._enabledUpdateOddsCar ? this.selections.value : [];
  }
}
