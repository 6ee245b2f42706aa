/*
 * Draws one line of the slip with its risk, win, free play and price change, and hands what the
 * player does with it to SlipLines. The card keeps no amounts itself: what is typed goes through
 * SlipLines into the store, and the recalculated line reaches the card again as its input, from
 * which the computed values follow. Its own state is only whether an amount was edited and whether
 * one is being typed, which decides when a problem may show. A win that was begun has to be ended,
 * by leaving the field or with the card.
 */
import { Component, computed, DestroyRef, inject, input, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { RequestESportsBetDto } from '../../../models/esports';
import { FigurePipe } from '../../../Pipes/figure.pipe';
import { MoneyField } from '../../../ui/money-field';
import { hasFreePlay, type Leading, mayUseFreePlay } from './line-amounts';
import { changeOf, priceText, problemOf } from './line-texts';
import { SlipLines } from './slip-lines';

/** A line of the slip with its amounts, and what has happened to it. */
@Component({
  selector: 'app-e-sports-line',
  imports: [FigurePipe, MoneyField, TranslatePipe],
  template: `
    @let line = this.line();
    <p class="bet-game">{{ line.Match.Description }}</p>
    <div class="pick">
      <button
        class="icon-button"
        type="button"
        [attr.aria-label]="('BSLinesSection.Remove' | translate) + ' ' + about()"
        (click)="lines.DeleteSelectedLine(line)"
      >
        <i class="icon icon-trash"></i>
      </button>
      <p>
        {{ place() }} - {{ line.Market.Name }} &gt; <span class="side">{{ line.Odd.Title }}</span>
        <b>{{ priceText(line.Odd.Value) }}</b>
      </p>
    </div>
    <app-money-field
      label="BSCarSection.Risk"
      class="corner-tl corner-bl"
      [about]="about()"
      [isFigure]="true"
      [isWhole]="true"
      [value]="line.Risk"
      (amount)="type('Risk', $event)"
      (focusout)="endTyping()"
    />
    <app-money-field
      label="BSCarSection.Win"
      class="corner-tr corner-br"
      [about]="about()"
      [isFigure]="true"
      [isReadOnly]="!!line.UseFreePlay"
      [isWhole]="true"
      [value]="line.Win"
      (amount)="type('Win', $event)"
      (focusin)="lines.beginWin(line)"
      (focusout)="endTyping()"
    />
    @if (problem(); as key) {
      <p class="line-note refused" role="alert">{{ key | translate }}</p>
    }
    @if (line.Description && line.Description !== change()) {
      <p class="line-note refused">
        <span>{{ line.Description | translate }}{{ line.EndDescription }}</span>
        <button
          class="icon-button at-end"
          type="button"
          [attr.aria-label]="'Generics.Close' | translate"
          (click)="lines.dismissRefusal(line)"
        >
          <i class="icon icon-close"></i>
        </button>
      </p>
    }
    @if (canUseFreePlay()) {
      <label class="switch-row wide-row">
        <input
          class="switch"
          type="checkbox"
          role="switch"
          [checked]="!!line.UseFreePlay"
          (change)="lines.CalculateStraightBet(line, 'Risk', { UseFreePlay: !line.UseFreePlay })"
        />
        {{ 'BSCarSection.UseFreePlay' | translate }}: {{ freePlay() | figure }}
      </label>
    }
    @if (change(); as key) {
      <p class="line-note">
        {{ key | translate }}
        @if (line.ChangedLine?.TypeChange === 1) {
          <br /><s>{{ priceText(line.ChangedLine?.OldValue) }}</s> =&gt;
          <b class="gain">{{ priceText(line.ChangedLine?.NewValue) }}</b>
        }
      </p>
      @if (line.ChangedLine?.TypeChange === 1) {
        <button class="button corner-tl corner-bl" type="button" (click)="lines.acceptChange(line)">
          {{ 'esports.accept' | translate }}
        </button>
      }
      <button
        class="button corner-tr corner-br last-column"
        type="button"
        (click)="lines.DeleteSelectedLine(line)"
      >
        {{ 'esports.delete' | translate }}
      </button>
    }
  `,
  host: { class: 'bet ledger' },
})
export class LineCard {
  protected readonly lines = inject(SlipLines);
  protected readonly priceText = priceText;

  readonly line = input.required<RequestESportsBetDto>();
  /** From 1. */
  readonly place = input.required<number>();
  /** The player wants to place the slip. */
  readonly isWanted = input(false);

  protected readonly isTyping = signal(false);
  /**
   * Stays true once an amount was typed, so from then on a problem shows even before the player
   * wants to place the slip.
   */
  private readonly isEdited = signal(false);

  /**
   * Tells the buttons and fields of several lines apart for a screen reader: a side "Team 1" at
   * 150 gives "Team 1 +150".
   */
  protected readonly about = computed(() => {
    const { Title, Value } = this.line().Odd;
    return `${Title} ${priceText(Value)}`;
  });
  /**
   * Undefined unless TypeChange is 1 or 2, and the template then leaves out the note with its
   * buttons.
   */
  protected readonly change = computed(() => changeOf(this.line()));
  /** Nobody is told off for an amount that is on its way. */
  protected readonly problem = computed(() => {
    // Risk 50 with no win gives no message while the field has the focus, and
    // 'esports.validation001' once it is left.
    const isDone = (this.isWanted() || this.isEdited()) && !this.isTyping();
    return isDone ? problemOf(this.line()) : undefined;
  });
  /**
   * Depends on the other lines as well: with 50 in all and 20 held by another line, this one is
   * offered 30.
   */
  protected readonly freePlay = computed(() => this.lines._FreePlayerAmount(this.line()));
  protected readonly canUseFreePlay = computed(() => {
    const line = this.line();
    // A line that already uses free play keeps its switch even when nothing is left, or the player
    // could not turn it off.
    const isLeft = line.UseFreePlay || hasFreePlay(this.freePlay());
    return isLeft && mayUseFreePlay(line, this.lines.freePlay());
  });

  /**
   * The query takes the first money field of the template, which is the risk; changing the order
   * of the two fields would move the focus to the win.
   */
  private readonly risk = viewChild.required(MoneyField);

  constructor() {
    // A card can go while its win is being typed, and SlipLines outlives it. Without this the line
    // would stay marked there, and a later price would change its risk instead of its win.
    inject(DestroyRef).onDestroy(() => this.endTyping());
  }

  focus(): void {
    this.risk().focus();
  }

  /**
   * The typed amount leads and the other one follows: 100 typed as the win at +150 makes the risk
   * 67. An emptied field arrives as undefined and is passed on as such.
   */
  protected type(leading: Leading, amount: number | undefined): void {
    this.isEdited.set(true);
    this.isTyping.set(true);
    this.lines.CalculateStraightBet(this.line(), leading, { [leading]: amount });
  }

  protected endTyping(): void {
    this.isTyping.set(false);
    // Also called when the risk field is left; SlipLines compares the ids, so this can't end a win
    // that is being typed in another line.
    this.lines.endWin(this.line());
  }
}
