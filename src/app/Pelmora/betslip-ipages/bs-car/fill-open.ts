import { computed, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, Observable, of, switchMap, tap } from 'rxjs';
import type { CompiledLineDetails } from '../../../models/wager-compile';
import type { SearchWagerFillOpenDto, WagerFillDto } from '../../../models/wager';
import { DataService } from '../../../Services/DataService';
import { PlayerService } from '../../../Services/player.service';
import { stepOutcome } from '../../../Services/wager-outcome';
import { WagerService } from '../../../Services/wager.service';
import { BetSlipPostMessagesClass } from '../../Utils/bs-post-messages.util';
import { Selection } from '../selection';
import { isOpenSpot } from './line-choices';
import { Placing } from './placing';
import { SingleWager } from './single-wager';
import { SlipServer } from './slip-server';

/** Puts the picks into the open spots of a wager that is booked already. */
@Injectable()
export class FillOpen {
  private readonly data = inject(DataService);
  private readonly messages = new BetSlipPostMessagesClass();
  private readonly placing = inject(Placing);
  private readonly players = inject(PlayerService);
  private readonly selection = inject(Selection);
  private readonly server = inject(SlipServer);
  private readonly services = inject(WagerService);
  private readonly single = inject(SingleWager);

  /** The slip is in this mode while there is one. */
  readonly _FillOpenWager = toSignal(this.data.WagerFillOpen, { requireSync: true });

  /** The lines of the confirmed fill: those booked before, the new ones, and the spots still open. */
  readonly lines = computed(() => {
    const [wager] = this.single.ConfirmResultObjet()?.CompiledDetailsList ?? [];
    return inOrder(wager?.CompiledLineDetailsList ?? [], this._FillOpenWager());
  });

  /** Looks up the wager that the player chose to fill, and tells an embedding page what it found. */
  readonly lookUp: Observable<unknown> = this.data.SearchWagerFillOpen.pipe(
    switchMap((search) => {
      const { IdPlayer, IdCall } = this.server.player;
      if (!search || !IdPlayer) return EMPTY;
      const answer = this.server.send(this.players.GetPlayerFillOpenBets, { IdPlayer, IdCall });
      return answer.pipe(
        catchError(() => of(undefined)),
        tap((found) => this.open(search, found?.Wagers)),
      );
    }),
  );

  /** Has the picks put into the wager, and the whole of it priced. */
  async compile(): Promise<void> {
    const wager = this._FillOpenWager();
    if (!wager) return;
    const request = this.server.wagerOf(this.selection.picks(), wager.IdWager);
    const compiled = await this.server.latestAnswerTo(this.services.FillCompile, request);
    if (!compiled || stepOutcome(compiled) !== 'accepted') {
      const isProfile = compiled?.ErrorMsg?.includes('IdProfile');
      if (isProfile) this.placing.tell('BSCarSection.InvalidTeaserProfile');
      else this.placing.refuse(compiled);
      return;
    }
    this.single.lay(await this.server.latestAnswerTo(this.services.Confirm, compiled));
  }

  async FillOpen_Confirm(): Promise<void> {
    // The next visit would look for the wager again, and offer it for its next open spot.
    await this.single.PostWager(() => this.FillOpen_Cancel());
  }

  FillOpen_Cancel(): void {
    this.data.ChangeWagerFillOpen(null);
    this.data.ChangeSearchWagerFillOpen(null);
  }

  private open(search: SearchWagerFillOpenDto, wagers: readonly WagerFillDto[] = []): void {
    const isOwn = search.IdPlayer === this.server.player.IdPlayer;
    const wager = isOwn && wagers.find(({ IdWager }) => IdWager === search.IdWager);
    if (wager) this.data.ChangeWagerFillOpen(wager);
    // An earlier choice is looked up at every visit, long after it was filled.
    else if (this.data.FillOpenChoose.value) this.placing.tell('BSCarSection.NoOpenWager');
    if (wagers.length) this.messages.Notify(wager ? 1 : 2);
  }
}

/**
 * The server has the new lines first, then the booked ones from the last to the first, and the open
 * spots at the end.
 */
function inOrder(
  lines: readonly CompiledLineDetails[],
  wager: WagerFillDto | null,
): CompiledLineDetails[] {
  const booked = wager?.Details?.filter(({ DetailDesc }) => DetailDesc !== 'OPEN PLAY').length ?? 0;
  const taken = lines.filter((line) => !isOpenSpot(line));
  const isNew = taken.length - booked;
  return [...taken.slice(isNew).reverse(), ...taken.slice(0, isNew), ...lines.filter(isOpenSpot)];
}
