import { Component, inject, input, output } from '@angular/core';
import type { CompiledLineDetails } from '../../../../models/wager-compile';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { Selection } from '../../selection';
import { LineText } from './line-text';
import { PitcherChoice } from './pitcher-choice';
import { RemovePick } from './remove-pick';

/** A choice on the line at a place. */
export interface LineChoice {
  readonly place: number;
  readonly value: number;
}

/** The lines of a wager that joins the picks, in their order. Open spots are left out. */
@Component({
  selector: 'app-legs',
  imports: [LineText, PitcherChoice, PlainTextPipe, RemovePick],
  template: `
    @for (pick of selection.picks(); track $index) {
      @if (lines()[$index]; as line) {
        <li class="leg">
          <app-remove-pick [about]="line.TeamDescription | plainText" [pick]="pick" />
          <div class="leg-text">
            @if (pick.LineName) {
              <small>{{ pick.LineName }}</small>
            }
            <app-line-text
              [canBuy]="canChoose()"
              [line]="line"
              [pick]="pick"
              (points)="points.emit({ place: $index, value: $event })"
            />
          </div>
          @if (canChoose()) {
            <app-pitcher-choice
              [about]="line.TeamDescription | plainText"
              [line]="line"
              [value]="line.WagerOptions?.OptionParameter ?? 0"
              (pitcher)="pitcher.emit({ place: $index, value: $event })"
            />
          }
        </li>
      }
    }
  `,
  host: { class: 'legs', role: 'list' },
})
export class Legs {
  protected readonly selection = inject(Selection);
  readonly lines = input.required<readonly CompiledLineDetails[]>();
  readonly canChoose = input(true);
  readonly points = output<LineChoice>();
  readonly pitcher = output<LineChoice>();
}
