import { DOCUMENT, inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom, skip } from 'rxjs';
import { ProtectedStore } from '../device/protected-store';
import { IdLanguageEnum } from '../models/language';
import type { PlayerDto } from '../models/player';
import { DataService } from './DataService';
import { ESportsService } from './eSportsService';
import { GameService } from './game.service';
import { forgetAll, stored } from './stored';

type Secrets = Pick<PlayerDto, 'Password' | 'Token'>;

/** Who is logged in: through a reload, until they leave. Keeps the client in their language. */
@Injectable({ providedIn: 'root' })
export class Session {
  private readonly data = inject(DataService);
  private readonly eSports = inject(ESportsService);
  private readonly games = inject(GameService);
  private readonly store = inject(ProtectedStore);
  private readonly translate = inject(TranslateService);
  private readonly document = inject(DOCUMENT);

  /** Ends when the player of the last visit is back and the texts are there. Needs no server. */
  async start(): Promise<void> {
    await this.PlayerService();
    this.data.UserSession.pipe(skip(1)).subscribe((user) => void this.follow(user));
    await this.speak(languageOf(this.data.UserSession.value));
  }

  /** Brings back the stored player, unless somebody logged in or out meanwhile. */
  async PlayerService(): Promise<void> {
    const player = this.storedPlayer();
    if (!player?.Player) return;
    const secrets = await this.store.read(player.Player);
    // Without its password the session could ask the server for nothing.
    if (!secrets || this.data.UserSession.value || !this.storedPlayer()) return;
    this.data.changeDataUserSession({ ...player, ...(JSON.parse(secrets) as Secrets) });
  }

  /** Logs a player in, and remembers them for the next start. */
  async begin(player: PlayerDto): Promise<void> {
    const { Player, Password, Token } = player;
    stored.UserInfo.write(player);
    if (Player) await this.store.write(Player, JSON.stringify({ Password, Token }));
    this.data.changeDataUserSession(player);
  }

  /** Lets the player back in whom the phone has recognised; false when nobody is stored. */
  async resume(): Promise<boolean> {
    stored.SignedOut.remove();
    await this.PlayerService();
    return !!this.data.UserSession.value;
  }

  /** Logs out. Whoever wants to be remembered stays on this device, but not in the session. */
  async end(): Promise<void> {
    const player = stored.UserInfo.read();
    // The mark comes first: without it the stored player would be back at once.
    stored.SignedOut.write('1');
    this.data.changeLineSelectedList([]);
    this.data.ChangeWagerFillOpen(null);
    this.data.ChangeSearchWagerFillOpen(null);
    // A post that is still out holds the list, which the next player must not see.
    this.eSports._enabledUpdateOddsCar = true;
    this.eSports.UpdateList([]);
    this.games.EmitGame(null);
    this.games.EmitFavoriteGame(null);
    this.games.EmitFindBonus(false);
    this.data.changePlayerInfo(null);
    this.data.changeDataUserSession(null);
    if (player?.RememberMe || player?.FingerPrint) return;
    forgetAll();
    if (player?.Player) await this.store.remove(player.Player);
  }

  /** Shows the texts of a language. */
  async speak(language: string): Promise<void> {
    this.document.documentElement.lang = language;
    this.translate.setFallbackLang(language);
    await firstValueFrom(this.translate.use(language));
  }

  private storedPlayer(): PlayerDto | undefined {
    return stored.SignedOut.read() ? undefined : stored.UserInfo.read();
  }

  private async follow(user: PlayerDto | null): Promise<void> {
    if (!user) return this.PlayerService();
    stored.SignedOut.remove();
    await this.speak(languageOf(user));
  }
}

function languageOf(user: PlayerDto | null): 'en' | 'es' {
  return user?.IdLanguage === IdLanguageEnum.Spanish ? 'es' : 'en';
}
