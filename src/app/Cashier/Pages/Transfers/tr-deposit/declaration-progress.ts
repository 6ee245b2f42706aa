import { Component, input, linkedSignal, OnDestroy, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { DeclarationUpload } from './declaration-upload';
import { ImageFields } from './image-fields';
import { type Images, missingIn } from './images';

/** How the images of a declaration get on. Those that got lost can be sent again, or others for them. */
@Component({
  selector: 'app-declaration-progress',
  imports: [ImageFields, TranslatePipe],
  template: `
    @switch (upload().state()) {
      @case ('out') {
        <p class="notice" role="status">{{ 'Cashier.Transfer.ImagesOut' | translate }}</p>
      }
      @case ('sent') {
        <p class="notice" role="status">{{ 'Cashier.Transfer.ImagesSent' | translate }}</p>
      }
      @case ('failed') {
        <p class="notice danger" role="alert">{{ 'Cashier.Transfer.ImagesLost' | translate }}</p>
        <app-image-fields [problem]="problem()" [(chosen)]="chosen" />
        <div class="next">
          <button class="main-button" type="button" (click)="repeat()">
            {{ 'Cashier.Transfer.SendImages' | translate }}
          </button>
          <button class="button" type="button" (click)="NewRequest.emit()">
            {{ 'Cashier.NewRequest' | translate }}
          </button>
        </div>
      }
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--s2);
      margin-top: var(--s4);
    }
  `,
})
export class DeclarationProgress implements OnDestroy {
  readonly upload = input.required<DeclarationUpload>();
  readonly again = output<Images>();
  /** Whoever can't send them needs a way on. */
  readonly NewRequest = output();

  protected readonly chosen = linkedSignal(() => this.upload().images);
  protected readonly problem = signal('');

  ngOnDestroy(): void {
    this.upload().leave();
  }

  protected repeat(): void {
    this.problem.set(missingIn(this.chosen()));
    if (!this.problem()) this.again.emit(this.chosen());
  }
}
