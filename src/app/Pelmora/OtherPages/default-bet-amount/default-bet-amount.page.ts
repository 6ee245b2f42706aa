/*
 * Edits the player's default amounts and the one switch that turns them on or off together.
 * `_defaultsBetsAmounts` is the working copy that typing and the switch change, and `stored` is
 * the last list known from the server. Each save sends the whole working copy. If the newest save
 * fails, the switch returns to what is stored, while the typed amounts stay.
 */
import { Component, inject, linkedSignal, signal } from '@angular/core';
import { ToastController } from '@ionic/angular/toast-controller';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map, Observable, tap } from 'rxjs';
import type { DefaultBetAmount } from '../../../models/wager';
import { PlayerChanges } from '../../../Services/player-changes';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { LoadProgress } from '../../../ui/load-progress';
import { MoneyField } from '../../../ui/money-field';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';

type Amounts = readonly DefaultBetAmount[];

/** The amounts that the slip offers as buttons. */
@Component({
  selector: 'app-default-bet-amount',
  imports: [LoadProgress, MoneyField, PlainPage, TranslatePipe],
  templateUrl: './default-bet-amount.page.html',
})
export class DefaultBetAmountPage {
  private readonly changes = inject(PlayerChanges);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly toasts = inject(ToastController);
  private readonly translate = inject(TranslateService);

  protected readonly list = new PlayerLoad<Amounts>(() => this.read(), { lasts: true });
  protected readonly _defaultsBetsAmounts = this.list.answer;
  /**
   * On as soon as one entry is active. It can be set by hand, but is worked out anew whenever the
   * list changes.
   */
  protected readonly _activeDefaultAmounts = linkedSignal(
    () => !!this._defaultsBetsAmounts()?.some(({ active }) => active),
  );

  protected readonly isSaving = signal(false);

  /** The list as the server has it. */
  private stored: Amounts = [];
  /**
   * Number of the newest save. An answer that comes back compares its own number to learn whether
   * a later press has overtaken it.
   */
  private saves = 0;

  protected write(index: number, amount: number | undefined): void {
    this.change((entry, place) => (place === index ? { ...entry, amount } : entry));
  }

  /** Saves at once, with what is typed so far. */
  protected async EventCheckBox(active: boolean): Promise<void> {
    this._activeDefaultAmounts.set(active);
    // An amount that is still blank stays blank here and -5 becomes 0. `UpdateDefaultBetAmount` is
    // stricter: it turns a blank into 0 as well.
    this.change(({ amount, ...entry }) => ({
      ...entry,
      active,
      amount: amount && notBelow0(amount),
    }));
    if ((await this.save()) === false) {
      await this.presentToastWithOptions('Generics.UpdateError', 'danger');
    }
  }

  protected async UpdateDefaultBetAmount(): Promise<void> {
    this.change((entry) => ({ ...entry, amount: notBelow0(entry.amount) }));
    const isSaved = await this.save();
    if (isSaved) await this.presentToastWithOptions('Generics.UpdateSuccess', 'success');
    // Compared with `false` because undefined means that the player has left: then neither message
    // is shown.
    if (isSaved === false) await this.presentToastWithOptions('Generics.UpdateError', 'danger');
  }

  /**
   * Besides answering it renews `stored`, which `putBackSwitch` counts on. Without an answer the
   * earlier list stays.
   */
  private read(): Observable<Amounts | undefined> {
    const question = this.requests.ask(this.players.GetPlayerDefaultsBetsAmounts);
    return this.changes.before(question).pipe(
      map((found) => found ?? undefined),
      tap((found) => (this.stored = found ?? this.stored)),
    );
  }

  /**
   * Makes a new array and leaves the old one as it was, since `stored` or a save under way may
   * still hold it. Before the list is loaded it does nothing.
   */
  private change(entry: (entry: DefaultBetAmount, place: number) => DefaultBetAmount): void {
    this._defaultsBetsAmounts.update((list) => list?.map(entry));
  }

  /** Sends the list as it is now. Undefined when its player has left meanwhile. */
  private async save(): Promise<boolean | undefined> {
    const list = this._defaultsBetsAmounts() ?? [];
    const { player } = this.requests;
    const save = ++this.saves;
    this.isSaving.set(true);
    const request = this.requests.send(this.players.UpdateDefaultBetAmount, list, player);
    const answer = await this.changes.make(request);
    // With saves 1 and 2 started, the answer to 1 leaves this true and the answer to 2 clears it.
    this.isSaving.set(save !== this.saves);
    if (answer === 'left') return undefined;
    const isSaved = Number(answer) === 1;
    // The list as it was sent, not as it is now: the player may have typed on meanwhile.
    if (isSaved) this.stored = list;
    // Of several presses the last one decides about the switch.
    else if (save === this.saves) this.putBackSwitch();
    return isSaved;
  }

  /** As it is stored. Where only the answer was lost, the server tells. */
  private putBackSwitch(): void {
    const { saves } = this;
    // Matches entries by their place and takes over `active` alone, so that typed amounts survive.
    // The switch follows, being derived from the list.
    const put = (): void =>
      this.change((entry, place) => ({ ...entry, active: this.stored[place]?.active }));
    // Once at once from the list at hand, and again when the server has answered, unless another
    // save has begun by then.
    put();
    this.read().subscribe(() => {
      if (saves === this.saves) put();
    });
  }

  private async presentToastWithOptions(text: string, color: 'success' | 'danger'): Promise<void> {
    const message = String(this.translate.instant(text));
    const toast = await this.toasts.create({ message, color, position: 'top', duration: 2000 });
    await toast.present();
  }
}

function notBelow0(amount = 0): number {
  return Math.max(0, amount);
}
