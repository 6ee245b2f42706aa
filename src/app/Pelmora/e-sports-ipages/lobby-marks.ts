import { signal, type WritableSignal } from '@angular/core';
import type { MatchDto, TournamentDto } from '../../models/esports';

type Marks<Key> = WritableSignal<ReadonlySet<Key>>;

/**
 * What the player has opened, folded and searched. The marks belong to the Ids, since every snapshot
 * brings new records. A match can stand in two lists, which have nothing to do with one another.
 */
export class LobbyMarks {
  private readonly HidenMatches: Marks<number> = signal(new Set());
  private readonly ShowMarkets: Marks<string> = signal(new Set());
  private readonly Hidden: Marks<string> = signal(new Set());

  isFolded({ Id }: TournamentDto): boolean {
    return this.HidenMatches().has(Id);
  }

  fold({ Id }: TournamentDto): void {
    toggle(this.HidenMatches, Id);
  }

  hasOpenMarkets(list: TournamentDto, match: MatchDto): boolean {
    return this.ShowMarkets().has(keyOf(list, match));
  }

  toggleMarkets(list: TournamentDto, match: MatchDto): void {
    toggle(this.ShowMarkets, keyOf(list, match));
  }

  isHidden(list: TournamentDto, match: MatchDto): boolean {
    return this.Hidden().has(keyOf(list, match));
  }

  /** Hides the matches whose description lacks the text. */
  Filter(text: string, lists: readonly TournamentDto[]): void {
    const wanted = text.toUpperCase();
    const others = lists.flatMap((list) =>
      (list.Matches ?? [])
        .filter(({ Description }) => !(Description ?? '').toUpperCase().includes(wanted))
        .map((match) => keyOf(list, match)),
    );
    this.Hidden.set(new Set(others));
  }
}

const keyOf = (list: TournamentDto, match: MatchDto): string => `${list.Id}/${match.Id}`;

function toggle<Key>(marks: Marks<Key>, key: Key): void {
  marks.update((before) => {
    const after = new Set(before);
    if (!after.delete(key)) after.add(key);
    return after;
  });
}
