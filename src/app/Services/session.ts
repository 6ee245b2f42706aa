import { DOCUMENT, inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { ProtectedStore } from '../device/protected-store';
import { IdLanguageEnum } from '../models/language';
import type { PlayerDto } from '../models/player';
import type { WebConfigDto } from '../models/site-config';
import { DataService } from './DataService';
import { ESportsService } from './eSportsService';
import { GameService } from './game.service';
import { LocationService } from './location.service';
import { forgetAll, stored } from './stored';

type Secrets = Pick<PlayerDto, 'Player' | 'Password' | 'Token'>;

/** Of the protected store: the secrets of one player, whose next login replaces them. */
const entry = 'session';

/** What other sites call a player's language, also one that this client doesn't speak. */
const codes: Readonly<Record<number, string>> = { 1: 'es', 4: 'fr', 6: 'pt', 21: 'ko', 22: 'pes' };

/**
 * Who is logged in: through a reload, until they leave. Nobody else publishes the session's user or
 * chooses the language that the client speaks.
 */
@Injectable({ providedIn: 'root' })
export class Session {
  private readonly data = inject(DataService);
  private readonly eSports = inject(ESportsService);
  private readonly games = inject(GameService);
  private readonly location = inject(LocationService);
  private readonly store = inject(ProtectedStore);
  private readonly translate = inject(TranslateService);
  private readonly document = inject(DOCUMENT);

  private started?: Promise<void>;

  /** Since they logged in. A slip that is closed and the next step of a form have no field to show it. */
  private hasTyped = false;

  /** The language that the player has chosen since their login: the next one brings its texts. */
  private nextLanguage?: number;

  /** Whether the player has chosen another language than the client speaks. */
  get isOutdated(): boolean {
    const { nextLanguage } = this;
    const spoken = languageOf(this.data.UserSession.value);
    return nextLanguage !== undefined && languageOf({ IdLanguage: nextLanguage }) !== spoken;
  }

  /** Whether a reload would leave everybody logged in. */
  async isLasting(): Promise<boolean> {
    const player = this.data.UserSession.value;
    if (!player) return true;
    const isKnown = stored.UserInfo.read()?.IdPlayer === player.IdPlayer;
    return isKnown && !stored.SignedOut.read() && this.store.keeps(entry);
  }

  /** Whether a reload would take away what the player has picked or filled in. */
  get isAtWork(): boolean {
    const slips = [this.data.CurrentLineSelectedList, this.eSports._ListESportBet];
    return (
      this.hasTyped || !!this.data.WagerFillOpen.value || slips.some(({ value }) => value.length)
    );
  }

  /** Ends when the player of the last visit is back and the texts are there. Needs no server. */
  start(): Promise<void> {
    this.started ??= this.bringBack();
    return this.started;
  }

  private async bringBack(): Promise<void> {
    this.document.defaultView?.addEventListener('storage', (change) => this.leaveToo(change));
    this.document.defaultView?.addEventListener('input', () => (this.hasTyped = true));
    const player = stored.SignedOut.read() ? undefined : await this.storedPlayer();
    // Somebody may have logged in meanwhile.
    if (player && !this.data.UserSession.value) this.data.changeDataUserSession(player);
    await this.speak(languageOf(this.data.UserSession.value));
  }

  /** Logs a player in, and remembers them for the next start. */
  async begin(player: PlayerDto): Promise<void> {
    const known = stored.UserInfo.read();
    const RememberMe = known?.IdPlayer === player.IdPlayer && !!known?.RememberMe;
    // Where there is no room for the new record, the old one must not speak for it.
    stored.UserInfo.remove();
    stored.UserInfo.write({ ...player, RememberMe });
    stored.SignedOut.remove();
    await this.protect(player);
    this.admit({ ...player, RememberMe });
  }

  /** Logs a player in for this run alone. Whoever was here before has to log in again, too. */
  async beginOnce(player: PlayerDto): Promise<void> {
    this.signOut();
    await this.forgetPassword();
    this.admit(player);
  }

  /** Lets the player back in whom the phone has recognised; false when nobody is stored. */
  async resume(): Promise<boolean> {
    const player = await this.storedPlayer();
    if (!player) return false;
    stored.SignedOut.remove();
    this.admit(player);
    return true;
  }

  /** Logs out. Whoever wants to be remembered stays on this device, but not in the session. */
  async end(): Promise<void> {
    const known = stored.UserInfo.read();
    this.signOut(this.data.UserSession.value?.IdPlayer);
    if (!known?.RememberMe && !known?.FingerPrint) forgetAll();
    this.clear();
    this.data.changePlayerInfo(null);
    this.data.changeDataUserSession(null);
    await this.forgetPassword();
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

  /** Speaks to a visitor in the language of the site, and to a player in their own. */
  async greet({ Language }: Pick<WebConfigDto, 'Language'>): Promise<void> {
    const user = this.data.UserSession.value;
    await this.speak(user ? languageOf(user) : Language || 'en');
  }

  /** Speaks the language that an address asks for, if there are texts in it. */
  async tryLanguage(language: string): Promise<void> {
    const texts = await firstValueFrom(this.translate.use(language));
    if (Object.keys(texts).length) this.document.documentElement.lang = language;
  }

  private async speak(language: string): Promise<void> {
    this.document.documentElement.lang = language;
    this.translate.setFallbackLang(language);
    await firstValueFrom(this.translate.use(language));
  }

  private admit(player: PlayerDto): void {
    const owner = this.data.UserSession.value?.IdPlayer;
    // Whoever logs in after somebody who never left finds nothing of theirs.
    if (owner && owner !== player.IdPlayer) this.clear();
    this.nextLanguage = undefined;
    this.hasTyped = false;
    this.data.changeDataUserSession(player);
    this.data.changeLanguage(codes[player.IdLanguage ?? 0] ?? 'en');
    void this.speak(languageOf(player));
    this.location.reportLogin();
  }

  /** From now on the stored player has to log in. The mark names who has left, for their other tabs. */
  private signOut(leaver = 0): void {
    stored.SignedOut.write(String(leaver));
    if (stored.SignedOut.read()) return;
    // The storage is full, or closed.
    stored.UserInfo.remove();
    stored.SignedOut.write(String(leaver));
  }

  /** The player has left in another tab. Starting anew leaves nothing of them in this one. */
  private leaveToo({ key, newValue }: StorageEvent): void {
    const isMine = newValue === String(this.data.UserSession.value?.IdPlayer);
    if (key === 'SignedOut' && isMine) this.document.location.replace(this.document.baseURI);
  }

  /** Of a player who is signed out only the fingerprint login still needs it. */
  private async forgetPassword(): Promise<void> {
    if (!stored.UserInfo.read()?.FingerPrint) await this.store.remove(entry);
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

  private keep(player: PlayerDto): void {
    const IdLanguage = this.nextLanguage ?? player.IdLanguage;
    stored.UserInfo.write({ ...player, IdLanguage });
  }

  private protect({ Player, Password, Token }: PlayerDto): Promise<void> {
    return this.store.write(entry, JSON.stringify({ Player, Password, Token }));
  }

  private async storedPlayer(): Promise<PlayerDto | undefined> {
    const player = stored.UserInfo.read();
    if (!player?.Player) return undefined;
    const secrets = JSON.parse((await this.store.read(entry)) ?? 'null') as Secrets | null;
    // Without its password the session could ask the server for nothing.
    return secrets?.Player === player.Player ? { ...player, ...secrets } : undefined;
  }
}

function languageOf(user: PlayerDto | null): 'en' | 'es' {
  return user?.IdLanguage === IdLanguageEnum.Spanish ? 'es' : 'en';
}
