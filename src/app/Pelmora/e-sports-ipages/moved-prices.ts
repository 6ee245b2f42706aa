import { signal } from '@angular/core';
import type { ESportsDto, MatchDto } from '../../models/esports';
import { wayOf } from '../../odds/worth';

/** How long a moved price is marked. */
const markTime = 4_000;

/** The hub says that a price has just moved, but not which way: its last value does. */
export class MovedPrices {
  private readonly marks = signal<ReadonlyMap<number, 'up' | 'down'>>(new Map());
  private values: ReadonlyMap<number, number> = new Map();
  private fading?: ReturnType<typeof setTimeout>;

  wayOf(odd: number): '' | 'up' | 'down' {
    return this.marks().get(odd) ?? '';
  }

  readLines({ Leagues, Matches, Outrights }: ESportsDto): void {
    const tournaments = (Leagues ?? []).flatMap((league) => league.Tournaments ?? []);
    const lists = [Matches, Outrights, ...tournaments.map((one) => one.Matches)];
    this.read(lists.flatMap((list) => list ?? []));
  }

  read(matches: readonly MatchDto[]): void {
    const [marks, values] = [new Map(this.marks()), new Map(this.values)];
    for (const { PrincipalMarket, Markets } of matches) {
      for (const market of [PrincipalMarket, ...(Markets ?? [])]) {
        for (const { Id, Value, OddChange } of market?.Odds ?? []) {
          // The live matches tell the same prices once more.
          const way = OddChange && (wayOf(this.values.get(Id) ?? Value, Value) || marks.get(Id));
          if (way) marks.set(Id, way);
          else marks.delete(Id);
          values.set(Id, Value);
        }
      }
    }
    this.values = values;
    this.marks.set(marks);
    clearTimeout(this.fading);
    this.fading = setTimeout(() => this.marks.set(new Map()), markTime);
  }
}
