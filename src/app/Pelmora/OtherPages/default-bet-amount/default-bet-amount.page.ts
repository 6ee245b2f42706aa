import { Component, inject, linkedSignal } from '@angular/core';
import { ToastController } from '@ionic/angular/toast-controller';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';
import type { DefaultBetAmount } from '../../../models/wager';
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
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly toasts = inject(ToastController);
  private readonly translate = inject(TranslateService);

  protected readonly list = new PlayerLoad<Amounts>(() =>
    this.requests
      .ask(this.players.GetPlayerDefaultsBetsAmounts)
      .pipe(tap((found) => (this.stored = found ?? []))),
  );
  protected readonly _defaultsBetsAmounts = this.list.answer;
  protected readonly _activeDefaultAmounts = linkedSignal(
    () => !!this._defaultsBetsAmounts()?.some(({ active }) => active),
  );

  /** The list as the server has it. */
  private stored: Amounts = [];
  private lastSave: Promise<unknown> = Promise.resolve();

  protected write(index: number, amount: number | undefined): void {
    this.change((entry, place) => (place === index ? { ...entry, amount } : entry));
  }

  /** Saves at once, with what is typed so far. */
  protected async EventCheckBox(active: boolean): Promise<void> {
    this._activeDefaultAmounts.set(active);
    this.change(({ amount, ...entry }) => ({
      ...entry,
      active,
      amount: amount && notBelow0(amount),
    }));
    if (await this.save()) return;
    this.change((entry, place) => ({ ...entry, active: this.stored[place]?.active }));
    await this.presentToastWithOptions('Generics.UpdateError', 'danger');
  }

  protected async UpdateDefaultBetAmount(): Promise<void> {
    this.change((entry) => ({ ...entry, amount: notBelow0(entry.amount) }));
    if (await this.save()) await this.presentToastWithOptions('Generics.UpdateSuccess', 'success');
    else await this.presentToastWithOptions('Generics.UpdateError', 'danger');
  }

  private change(entry: (entry: DefaultBetAmount, place: number) => DefaultBetAmount): void {
    this._defaultsBetsAmounts.update((list) => list?.map(entry));
  }

  /** One after the other: the server keeps the list that comes last. */
  private save(): Promise<boolean> {
    const save = this.lastSave.then(async () => {
      const list = this._defaultsBetsAmounts() ?? [];
      const answer = await this.requests.answerTo(this.players.UpdateDefaultBetAmount, list);
      const isSaved = Number(answer) === 1;
      if (isSaved) this.stored = list;
      return isSaved;
    });
    this.lastSave = save;
    return save;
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
