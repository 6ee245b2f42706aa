import { inject, Injectable, signal } from '@angular/core';
import type { CompiledObject, CompileWagerDto } from '../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { isCompiled, stepOutcome, type WagerOutcome } from '../../../Services/wager-outcome';
import { WagerService } from '../../../Services/wager.service';
import { firstOf, withFirst } from './line-choices';
import { isChanged, sinceShown } from './line-changes';
import { type Booked, Placing } from './placing';

/** A wager as the player has it on screen. */
export interface ShownWager {
  /** What it is made from: later picks are none of its business. */
  readonly request: CompileWagerDto;
  readonly wager: CompiledObject;
}

/**
 * Books the parlay, the teasers and the round robin of the straight form, but only as they are on
 * screen. Those whose lines moved wait here, each for the player's own word.
 */
@Injectable()
export class ChangedWagers {
  private readonly placing = inject(Placing);
  private readonly services = inject(WagerService);

  private readonly waiting = signal<readonly ShownWager[]>([]);
  readonly list = this.waiting.asReadonly();

  /** Books a wager of the form, or keeps it here. */
  async book(shown: ShownWager): Promise<WagerOutcome> {
    const { outcome, answer } = await this.send(shown);
    if (outcome === 'changed') this.ask(undefined, { ...shown, wager: answer });
    return outcome;
  }

  /** The player takes the wager as it is shown here. */
  async accept(shown: ShownWager): Promise<void> {
    await this.placing.place(async () => {
      const { outcome, answer } = await this.send(shown);
      if (outcome === 'changed') this.ask(shown, { ...shown, wager: answer });
      else if (outcome !== 'refused') this.exclude(shown);
    });
  }

  exclude(shown: ShownWager): void {
    this.waiting.update((list) => list.filter((other) => other !== shown));
  }

  /** Lays a wager before the player, in the place of what they saw of it before. */
  private ask(before: ShownWager | undefined, now: ShownWager): void {
    this.placing.tellChange();
    this.waiting.update((list) =>
      before ? list.map((shown) => (shown === before ? now : shown)) : [...list, now],
    );
  }

  /** Where a line isn't the one on screen any more, nothing is booked. */
  private async send({ request, wager: shown }: ShownWager): Promise<Booked> {
    const fresh = await this.placing.answerTo(this.services.Compile, request);
    if (!isCompiled(fresh)) {
      this.placing.refuse(fresh, firstOf(shown)?.WagerDescription);
      return { outcome: 'refused', answer: shown };
    }
    const { UserFreePlayAvailable } = shown;
    const now = asShown(shown, { ...fresh, UserFreePlayAvailable });
    if (now.LineChanged) return { outcome: 'changed', answer: now };

    const booked = await this.post(now);
    if (booked.outcome !== 'changed') return booked;
    const answer = asShown(shown, booked.answer);
    // The server may report once more what the player has just accepted.
    return answer.LineChanged ? { outcome: 'changed', answer } : this.post(booked.answer);
  }

  private async post(wager: CompiledObject): Promise<Booked> {
    const { WagerType, WagerDescription: name } = firstOf(wager) ?? {};
    if (WagerType !== Type.Teaser) {
      return this.placing.post(this.services.ComfirmPost, wager, name);
    }
    const confirmed = await this.placing.answerTo(this.services.Confirm, wager);
    const outcome = stepOutcome(confirmed);
    if (confirmed && outcome === 'accepted') {
      return this.placing.post(this.services.Post, confirmed, name);
    }
    if (confirmed && outcome === 'changed') return { outcome, answer: confirmed };
    this.placing.refuse(confirmed, name);
    return { outcome: 'refused', answer: wager };
  }
}

/** The wager as it is now, which tells what differs from the one on screen. */
function asShown(shown: CompiledObject, now: CompiledObject): CompiledObject {
  const before = firstOf(shown);
  if (!before) return now;
  const marked = withFirst(now, (wager) => sinceShown(before, wager));
  const after = firstOf(marked);
  return {
    ...marked,
    RoundRobinCombinations: shown.RoundRobinCombinations,
    LineChanged: !!after && isChanged(before, after),
  };
}
