import { DOCUMENT, inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom, skip } from 'rxjs';
import { ProtectedStore } from '../device/protected-store';
import { IdLanguageEnum } from '../models/language';
import type { PlayerDto } from '../models/player';
import { DataService } from './DataService';
import { stored } from './stored';

type Secrets = Pick<PlayerDto, 'Password' | 'Token'>;

/** Keeps the session user through a reload, and the client in the player's language. */
@Injectable({ providedIn: 'root' })
export class Session {
  private readonly data = inject(DataService);
  private readonly store = inject(ProtectedStore);
  private readonly translate = inject(TranslateService);
  private readonly document = inject(DOCUMENT);

  /** Ends when the player of the last visit is back and the texts are there. Needs no server. */
  async start(): Promise<void> {
    await this.PlayerService();
    this.data.UserSession.pipe(skip(1)).subscribe((user) => void this.follow(user));
    await this.speak(this.data.UserSession.value);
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

  /** Keeps the secrets of the session user for the next start. */
  async remember({ Player, Password, Token }: PlayerDto): Promise<void> {
    if (Player) await this.store.write(Player, JSON.stringify({ Password, Token }));
  }

  private storedPlayer(): PlayerDto | undefined {
    return stored.SignedOut.read() ? undefined : stored.UserInfo.read();
  }

  private async follow(user: PlayerDto | null): Promise<void> {
    if (!user) return this.PlayerService();
    stored.SignedOut.remove();
    await this.speak(user);
  }

  private async speak(user: PlayerDto | null): Promise<void> {
    const language = user?.IdLanguage === IdLanguageEnum.Spanish ? 'es' : 'en';
    this.document.documentElement.lang = language;
    this.translate.setFallbackLang(language);
    await firstValueFrom(this.translate.use(language));
  }
}
