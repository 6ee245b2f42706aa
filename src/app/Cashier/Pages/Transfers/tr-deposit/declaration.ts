import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../../../../Pipes/amount.pipe';
import type { Form } from '../../Shared/form';
import { ImageFields } from './image-fields';
import { declarationIn, isSworn, lettersOf, type Notice } from './notice';

/** What the player swears about the money of a large transfer, and what proves it. */
@Component({
  selector: 'app-transfer-declaration',
  imports: [AmountPipe, ImageFields, TranslatePipe],
  templateUrl: './declaration.html',
  styleUrl: './declaration.css',
})
export class TransferDeclaration {
  readonly form = input.required<Form<Notice>>();
  /** After a press without it. */
  readonly isMissing = input.required<boolean>();

  protected readonly notice = computed(() => this.form().values());
  protected readonly letters = computed(() => lettersOf(this.notice()));
  protected readonly declaration = computed(() => declarationIn(this.notice()));
  protected readonly isAccepted = computed(() => isSworn(this.notice()));

  protected accept(isAccepted: boolean): void {
    this.form().choose('sworn', isAccepted ? this.declaration() : null);
  }
}
