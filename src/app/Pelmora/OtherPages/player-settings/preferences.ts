import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { PlayerTransferDto } from '../../../models/player';
import type { Reply } from '../../../Services/api';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';

/** What the player chooses and the server keeps. */
export type Preferences = Pick<
  PlayerTransferDto,
  'IdLanguage' | 'LineStyle' | 'IdTimeZone' | 'PitcherDefault'
>;

export interface Saved {
  /** With the changes that the server took, and no others. */
  readonly record: PlayerTransferDto;
  readonly isWhole: boolean;
}

/** Sends the choices that differ from the record. */
@Injectable({ providedIn: 'root' })
export class PreferencesServer {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  /** One after the other: each request carries the whole record, which must hold no refused change. */
  async save(before: PlayerTransferDto, wanted: Preferences): Promise<Saved> {
    const { players, requests } = this;
    const { IdPlayer, OptionInitDefault: Routedefault } = requests.player;
    const { PitcherDefault: PlayerPitcher = 0 } = wanted;
    let record = before;
    let isWhole = true;

    const updates = {
      IdLanguage: players.UpdateLanguage,
      LineStyle: players.UpdateLineStyle,
      IdTimeZone: players.UpdateTimeZone,
    };
    for (const [name, update] of Object.entries(updates)) {
      const field = name as keyof typeof updates;
      if (wanted[field] === before[field]) continue;
      const PlayerInfo = { ...record, [field]: wanted[field] };
      if (await isSaved(requests.send(update, { PlayerInfo }))) record = PlayerInfo;
      else isWhole = false;
    }
    if (wanted.PitcherDefault !== before.PitcherDefault) {
      const request = { IdPlayer, PlayerPitcher };
      const answer = requests.send(players.UpdatePlayerPitcherDefault, request);
      if (await isSaved(answer)) record = { ...record, PitcherDefault: PlayerPitcher };
      else isWhole = false;
    }
    const start = requests.send(players.UpdatePlayerOptionInitDefault, { IdPlayer, Routedefault });
    return { record, isWhole: (await isSaved(start)) && isWhole };
  }
}

/** An answer without content is a good one; a record without fields is not. */
async function isSaved(reply: Reply<unknown>): Promise<boolean> {
  const answer = await firstValueFrom(reply);
  const isRecord = typeof answer === 'object' && answer !== null;
  return answer !== undefined && !(isRecord && !Object.keys(answer).length);
}
