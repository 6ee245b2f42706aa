/*
 * Loads the player's record with the time zones, lets them pick preferences and saves these
 * through PreferencesServer. settings holds the last known record and picked the choices made on
 * top of it; after a save the returned record replaces the old one, and picked starts again from
 * there. adopt carries language and line style into the session, both after loading and after
 * saving. The switches for logging in skip this path and change the session directly.
 */
import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { map, of, switchMap } from 'rxjs';
import { BiometricPrompt } from '../../../device/biometric-prompt';
import type { PlayerTransferDto, TimeZoneItem } from '../../../models/player';
import { report } from '../../../Services/api';
import { DataService } from '../../../Services/DataService';
import { LoadingService } from '../../../Services/loading.service';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { Session } from '../../../Services/session';
import { ChoiceField } from '../../../ui/choice-field';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';
import { whileShown } from '../../../ui/while-shown';
import { languages, lineTypes, pitchers } from './choices';
import { type Preferences, PreferencesServer } from './preferences';

/**
 * Both parts come together or not at all: without a record or without zones the load yields
 * undefined.
 */
interface Settings {
  readonly record: PlayerTransferDto;
  readonly zones: readonly TimeZoneItem[];
}

/** How the player wants odds, times and texts, and how they log in. */
@Component({
  selector: 'app-player-settings',
  imports: [ChoiceField, LoadProgress, PlainPage, TranslatePipe],
  templateUrl: './player-settings.page.html',
})
export class PlayerSettingsPage {
  private readonly biometrics = inject(BiometricPrompt);
  private readonly navigation = inject(NavController);
  private readonly overlay = inject(LoadingService);
  private readonly players = inject(PlayerService);
  private readonly preferences = inject(PreferencesServer);
  private readonly requests = inject(PlayerRequests);
  private readonly session = inject(Session);

  protected readonly _currentUser = toSignal(inject(DataService).UserSession);
  protected readonly settings = new PlayerLoad<Settings>(({ IdPlayer }) =>
    this.requests.send(this.players.GetPlayerInfo, { IdPlayer }).pipe(
      switchMap((found) => {
        // An empty object counts as no record, so nothing is adopted and the time zones are not
        // requested.
        if (!found || !Object.keys(found).length) return of(undefined);
        // The IdPlayer that was asked for wins over one in the answer.
        const record = { ...found, IdPlayer };
        // Done before the zones are requested, so the session follows the record even if they fail
        // to come.
        this.adopt(record);
        return this.requests
          .ask(this.players.GetTimeZones)
          .pipe(map((zones) => (zones ? { record, zones } : undefined)));
      }),
    ),
  );
  /** As the record has them, until the player picks others. */
  protected readonly picked = linkedSignal<Preferences>(() => this.settings.answer()?.record ?? {});
  /**
   * Undefined rather than an empty list as long as the settings have no answer.
   */
  protected readonly timeZones = computed(() =>
    this.settings.answer()?.zones.map(({ IdTimeZone, TimeZoneDesc }) => ({
      value: String(IdTimeZone),
      text: TimeZoneDesc ?? '',
    })),
  );
  /** How the last save went; undefined before the first. */
  protected readonly _SavedPreferences = signal<boolean | undefined>(undefined);
  protected readonly _fingerAvailable = signal(false);
  protected readonly choices = { languages, lineTypes, pitchers };

  private isSaving = false;

  constructor() {
    whileShown(() => void this.BiometricAuthenticationVerification());
  }

  /**
   * Picks add up until the answer of settings changes; then linkedSignal drops them and takes the
   * values of the new record.
   */
  protected pick(change: Preferences): void {
    this.picked.update((picked) => ({ ...picked, ...change }));
  }

  protected async UpdatePlayerInfo(): Promise<void> {
    const settings = this.settings.answer();
    if (!settings || this.isSaving) return;
    const isWhole = await this.overlay.during(() => this.save(settings));
    // The texts of a new language come with the next login.
    if (isWhole && this.session.isOutdated) {
      // Reached only when the server took everything. After a partial save the player stays here,
      // with _SavedPreferences at false.
      await this.navigation.navigateForward('/backend/plogout');
    }
  }

  protected ConfigRememberMe(RememberMe: boolean): void {
    this.session.change({ RememberMe });
  }

  protected ConfigFingerPrint(FingerPrint: boolean): void {
    this.session.change({ FingerPrint });
  }

  /** True when the server took all of it. */
  private async save(settings: Settings): Promise<boolean> {
    // Noted before the wait, to be compared afterwards with whoever is logged in then.
    const { IdPlayer } = this.requests.player;
    this.isSaving = true;
    // The record is the base for the comparison: if only IdTimeZone was picked anew, it is the
    // only one of the picks that is sent.
    const { record, isWhole } = await this.preferences.save(settings.record, this.picked());
    // Reset before the check for another player, whose own save would otherwise be blocked.
    this.isSaving = false;
    // Somebody else may have logged in meanwhile.
    if (this.requests.player.IdPlayer !== IdPlayer) return false;

    // Also after a partial save: the returned record becomes the base of the next comparison, and
    // the picks fall back to what it holds.
    this.settings.answer.set({ ...settings, record });
    this._SavedPreferences.set(isWhole);
    this.adopt(record);
    return isWhole;
  }

  /**
   * The slip computes in the line style of the session, and the next login speaks the language. The
   * server may have taken a change whose answer got lost.
   */
  private adopt({ IdLanguage, LineStyle }: PlayerTransferDto): void {
    // The test for the type lets an IdLanguage of 0 through, which a test for truth would drop.
    if (typeof IdLanguage === 'number') this.session.changeLanguage(IdLanguage);
    // Compared first, so that loading a record with the same style does not touch the session.
    if (LineStyle && LineStyle !== this.requests.player.LineStyle) {
      this.session.change({ LineStyle });
    }
  }

  private async BiometricAuthenticationVerification(): Promise<void> {
    try {
      this._fingerAvailable.set(await this.biometrics.isAvailable());
    } catch (failure) {
      // The constructor does not wait for this method, so a failure has to be caught here.
      // _fingerAvailable then keeps its last value, which is false at the start.
      report('Biometric login', failure);
    }
  }
}
