/*
 * Shows the player's points and redeems an amount of them. RedeemPoints checks the amount against
 * the loaded points, lets MoneyGuard run redeem and hands the outcome to tell, which reloads the
 * figures and picks between page and alert. An answer that comes late enters tell by itself,
 * through the callback in redeem. isBusy spans the whole press, alerts included, and visit says
 * whether the player still has the page before them.
 */
import { Component, inject, signal } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { map, Subscription } from 'rxjs';
import { FigurePipe } from '../../../Pipes/figure.pipe';
import { Balances } from '../../../Services/balances';
import { leagues } from '../../../Services/landing';
import { MoneyGuard } from '../../../Services/money-guard';
import { NoticationService } from '../../../Services/notication.service';
import { PlayerChanges } from '../../../Services/player-changes';
import { PlayerRequests } from '../../../Services/player-requests';
import { type Press, PressEnded } from '../../../Services/press';
import { PlayerService } from '../../../Services/player.service';
import { Surroundings } from '../../../Services/surroundings';
import { failedOutcome } from '../../../Services/wager-outcome';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';
import { MoneyField } from '../../../ui/money-field';
import { whileShown } from '../../../ui/while-shown';

/** "unknown" is no refusal: the points may be redeemed, and only the answer was lost. */
type Outcome = 'accepted' | 'refused' | 'shut out' | 'unknown';

const messages = {
  accepted: 'PlayerInfo.MsjPointsSuccess',
  refused: 'PlayerInfo.MsjPointsError',
  'shut out': 'Generics.LogInAgain',
  unknown: 'PlayerInfo.PointsUnknown',
};

/** The player's bonus points, which they can turn into free play. */
@Component({
  selector: 'app-player-bonus-point',
  imports: [FigurePipe, LoadProgress, PlainPage, MoneyField, TranslatePipe],
  templateUrl: './player-bonus-point.page.html',
})
export class PlayerBonusPointPage {
  private readonly balances = inject(Balances);
  private readonly changes = inject(PlayerChanges);
  private readonly guard = inject(MoneyGuard);
  private readonly navigation = inject(NavController);
  private readonly notices = inject(NoticationService);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly surroundings = inject(Surroundings);

  protected readonly points = new PlayerLoad<number>(() =>
    this.requests.ask(this.players.GetCurrentPoints).pipe(map(figureIn)),
  );
  protected readonly Amount = signal<number | undefined>(undefined);
  protected readonly isMissing = signal(false);
  protected readonly isBusy = signal(false);
  /** Of the last redeem, as far as it is told on the page. */
  protected readonly outcome = signal<Outcome | undefined>(undefined);
  /**
   * A new Subscription is open, so closed reads false until whileShown delivers the one of the
   * current visit.
   */
  private visit = new Subscription();

  constructor() {
    whileShown((visit) => {
      this.visit = visit;
      if (!this.requests.player.IdPlayer) void this.navigation.navigateRoot(leagues);
    });
  }

  protected async RedeemPoints(): Promise<void> {
    const amount = this.Amount();
    // Set before the busy check, so a missing amount is marked even while another redeem is
    // running.
    this.isMissing.set(amount === undefined);
    if (amount === undefined || this.isBusy()) return;
    // Nothing is awaited between the check above and this line, so a second tap already finds the
    // flag set.
    this.isBusy.set(true);
    this.outcome.set(undefined);
    const points = this.points.answer() ?? 0;
    // Points that are not loaded count as 0 and lead to the alert. With 50 points an amount of 50
    // passes, and 51 does not.
    if (points > 0 && points >= amount) {
      const outcome = await this.guard.run((press) => this.redeem(press, String(amount)));
      // Undefined means there is nothing to tell: figures and outcome stay as they are, and only
      // isBusy is reset.
      if (outcome) await this.tell(outcome);
    } else {
      const message = 'PlayerInfo.MsjMaxPointsError';
      await this.notices.CustomAlert('Generics.CheckRequest', '', message);
    }
    this.isBusy.set(false);
  }

  /** Also to a player who has left the page meanwhile. */
  private async tell(outcome: Outcome): Promise<void> {
    // Reloaded after a refusal too, and above all after "unknown", where the figures on the page
    // may no longer hold.
    this.points.repeat();
    this.balances.refresh();
    this.changes.made.next();
    this.outcome.set(outcome);
    // After any other outcome the amount stays in the field, ready for another try.
    if (outcome === 'accepted') this.Amount.set(undefined);
    // These two bring up an alert wherever the player is. "accepted" and "unknown" need one only
    // when the visit is over, because the outcome signal carries them while the page is shown.
    if (outcome === 'refused' || outcome === 'shut out') {
      await this.notices.CustomAlert('Generics.Error', '', messages[outcome]);
    } else if (this.visit.closed) {
      await this.notices.CustomAlert('PlayerInfo.RedeemPoints', '', messages[outcome]);
    }
  }

  /** Undefined for a player who has left: it is nobody's business any more. */
  private async redeem(press: Press, Amount: string): Promise<Outcome | undefined> {
    const found = await this.surroundings.read();
    // Nothing has been sent at this point, so the outcome is a certain "refused" and not
    // "unknown".
    if (!found) return 'refused';
    const request = { Amount, IdSite: Number(found.host.IdSite) };
    // Number() lets 1 and the text "1" both count as accepted; every other answer is a refusal.
    const outcomeOf = (answer: unknown): Outcome => (Number(answer) === 1 ? 'accepted' : 'refused');
    try {
      // The callback leads a late answer to tell, where its outcome replaces the one set before:
      // "unknown" can still turn into "accepted".
      const answer = await press.answerTo(this.players.RedeemPlayerPoints, request, (late) => {
        void this.tell(outcomeOf(late));
      });
      return answer === undefined ? 'unknown' : outcomeOf(answer);
    } catch (failure) {
      // Sorted out first, or failedOutcome would make an outcome of it and RedeemPoints would tell
      // it.
      if (failure instanceof PressEnded) return undefined;
      return failedOutcome(failure);
    }
  }
}

/** Undefined for anything that isn't one. */
function figureIn(answer: unknown): number | undefined {
  // parseFloat reads a leading number and ignores the rest, so "12.5 points" gives 12.5. A null
  // becomes the text "null", then NaN, and ends as undefined.
  const figure = parseFloat(String(answer));
  return Number.isNaN(figure) ? undefined : figure;
}
