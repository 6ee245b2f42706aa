import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { PlayerTransferDto } from '../../../models/player';
import { inTime } from '../../../Services/in-time';
import { PlayerChanges } from '../../../Services/player-changes';
import { type Operation, PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';

/** What the player chooses and the server keeps. */
export type Preferences = Pick<
  PlayerTransferDto,
  'IdLanguage' | 'LineStyle' | 'IdTimeZone' | 'PitcherDefault'
>;

export interface Saved {
  /** As the server has it, as far as it tells. */
  readonly record: PlayerTransferDto;
  readonly isWhole: boolean;
}

/** How long a player waits for all of it, and then for what has become of it. */
const patience = 10_000;

/** Sends the choices that differ from the record. */
@Injectable({ providedIn: 'root' })
export class PreferencesServer {
  private readonly changes = inject(PlayerChanges);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  /** One after the other: each request carries the whole record, which must hold no refused change. */
  async save(before: PlayerTransferDto, wanted: Preferences): Promise<Saved> {
    const { players, requests } = this;
    const { player } = requests;
    const { IdPlayer, OptionInitDefault: Routedefault } = player;
    let record = before;
    let isWhole = true;
    const end = Date.now() + patience;
    const send = async <B, R>(operation: Operation<B, R>, body: B) => {
      const left = end - Date.now();
      if (left <= 0) return undefined;
      return inTime(firstValueFrom(requests.send(operation, body, player)), left);
    };
    const take = (isSaved: boolean, change: Preferences): void => {
      if (isSaved) record = { ...record, ...change };
      else isWhole = false;
    };

    const updates = {
      IdLanguage: players.UpdateLanguage,
      LineStyle: players.UpdateLineStyle,
      IdTimeZone: players.UpdateTimeZone,
    };
    for (const [name, update] of Object.entries(updates)) {
      const field = name as keyof typeof updates;
      const change = { [field]: wanted[field] };
      if (isSame(wanted[field], before[field])) continue;
      const answer = await send(update, { PlayerInfo: { ...record, ...change } });
      // The answer tells which style is stored now.
      const stored = (field === 'LineStyle' && answer?.LineStyle) || wanted[field];
      take(isGood(answer) && isSame(stored, wanted[field]), change);
    }
    const { PitcherDefault } = wanted;
    if (PitcherDefault !== undefined && !isSame(PitcherDefault, before.PitcherDefault)) {
      const request = { IdPlayer, PlayerPitcher: PitcherDefault };
      const answer = await send(players.UpdatePlayerPitcherDefault, request);
      take(isGood(answer), { PitcherDefault });
    }
    take(isGood(await send(players.UpdatePlayerOptionInitDefault, { IdPlayer, Routedefault })), {});
    if (!isWhole) {
      // Only an answer may be lost, and the slip must not compute in a line style of the past.
      const question = requests.send(players.GetPlayerInfo, { IdPlayer }, player);
      const found = await inTime(firstValueFrom(question), patience / 2);
      if (found && isGood(found)) record = { ...found, IdPlayer };
    }
    this.changes.made.next();
    return { record, isWhole };
  }
}

/** An answer without content is a good one; a record without fields is not. */
function isGood(answer: unknown): boolean {
  const isRecord = typeof answer === 'object' && answer !== null;
  return answer !== undefined && !(isRecord && !Object.keys(answer).length);
}

/** The server may write a number as a text. */
function isSame(one: unknown, other: unknown): boolean {
  return String(one) === String(other);
}
