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

type Secrets = Pick<PlayerDto, 'Player' | 'Password' | 'Token'>;

/** Of the protected store: the secrets of one player, whose next login replaces them. */
const entry = 'session';

/** Who is logged in: through a reload, until they leave. Keeps the client in their language. */
@Injectable({ providedIn: 'root' })
export class Session {
  private readonly data = inject(DataService);
  private readonly eSports = inject(ESportsService);
  private readonly games = inject(GameService);
  private readonly store = inject(ProtectedStore);
  private readonly translate = inject(TranslateService);
  private readonly document = inject(DOCUMENT);

  /** The language that the player has chosen since their login: the next one brings its texts. */
  private nextLanguage?: number;

  /** Whether the player has chosen another language than the client speaks. */
  get isOutdated(): boolean {
    const { nextLanguage } = this;
    const spoken = languageOf(this.data.UserSession.value);
    return nextLanguage !== undefined && languageOf({ IdLanguage: nextLanguage }) !== spoken;
  }

  /** Ends when the player of the last visit is back and the texts are there. Needs no server. */
  async start(): Promise<void> {
    await this.PlayerService();
    let owner = this.data.UserSession.value?.IdPlayer;
    this.data.UserSession.pipe(skip(1)).subscribe((user) => {
      // Whoever logs in after somebody who never left finds nothing of theirs.
      if (owner && user && user.IdPlayer !== owner) this.clear();
      owner = user?.IdPlayer;
      void this.follow(user);
    });
    await this.speak(languageOf(this.data.UserSession.value));
  }

  /** Brings back the stored player, unless somebody logged in or out meanwhile. */
  async PlayerService(): Promise<void> {
    const player = this.storedPlayer();
    if (!player?.Player) return;
    const secrets = JSON.parse((await this.store.read(entry)) ?? 'null') as Secrets | null;
    // Without its password the session could ask the server for nothing.
    const isComplete = secrets?.Player === player.Player;
    if (!isComplete || this.data.UserSession.value || !this.storedPlayer()) return;
    this.data.changeDataUserSession({ ...player, ...secrets });
  }

  /** Logs a player in, and remembers them for the next start. */
  async begin(player: PlayerDto): Promise<void> {
    this.nextLanguage = undefined;
    stored.UserInfo.write(player);
    stored.SignedOut.remove();
    await this.protect(player);
    this.data.changeDataUserSession(player);
  }

  /** Changes what is kept of the player, for every page and for the next start. */
  change(changes: Partial<PlayerDto>): void {
    const player = this.data.UserSession.value;
    if (!player) return;
    const changed = { ...player, ...changes };
    this.keep(changed);
    // A sign-up lets the player in without keeping what the phone needs to do so.
    if (changes.FingerPrint) void this.protect(player);
    this.data.changeDataUserSession(changed);
  }

  /** Texts that this client lacks are in the new language at once, all others from the next start on. */
  changeLanguage(language: number): void {
    const player = this.data.UserSession.value;
    if (!player || language === (this.nextLanguage ?? player.IdLanguage)) return;
    this.nextLanguage = language;
    this.translate.setFallbackLang(languageOf({ IdLanguage: language }));
    this.keep(player);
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
    this.clear();
    this.data.changePlayerInfo(null);
    this.data.changeDataUserSession(null);
    if (player?.RememberMe || player?.FingerPrint) return;
    forgetAll();
    await this.store.remove(entry);
  }

  /** Forgets what the player was at. */
  private clear(): void {
    this.nextLanguage = undefined;
    this.data.changeLineSelectedList([]);
    this.data.ChangeWagerFillOpen(null);
    this.data.ChangeSearchWagerFillOpen(null);
    // A post that is still out holds the list, which the next player must not see.
    this.eSports._enabledUpdateOddsCar = true;
    this.eSports.UpdateList([]);
    this.games.EmitGame(null);
    this.games.EmitFavoriteGame(null);
    this.games.EmitFindBonus(false);
  }

  /** Shows the texts of a language. */
  async speak(language: string): Promise<void> {
    this.document.documentElement.lang = language;
    this.translate.setFallbackLang(language);
    await firstValueFrom(this.translate.use(language));
  }

  private keep(player: PlayerDto): void {
    const IdLanguage = this.nextLanguage ?? player.IdLanguage;
    stored.UserInfo.write({ ...player, IdLanguage });
  }

  private protect({ Player, Password, Token }: PlayerDto): Promise<void> {
    return this.store.write(entry, JSON.stringify({ Player, Password, Token }));
  }

  private storedPlayer(): PlayerDto | undefined {
    return stored.SignedOut.read() ? undefined : stored.UserInfo.read();
  }

  private async follow(user: PlayerDto | null): Promise<void> {
    if (!user) return this.PlayerService();
    await this.speak(languageOf(user));
  }
}

function languageOf(user: PlayerDto | null): 'en' | 'es' {
  return user?.IdLanguage === IdLanguageEnum.Spanish ? 'es' : 'en';
}
