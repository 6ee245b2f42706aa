import { Component, inject, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { replyInTime } from '../../../Services/in-time';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { TextField } from '../../../ui/text-field';

/** How long the server may take to store it. */
const patience = 15_000;

/** Registers the number of the player's identity document, where the build knows whom to tell. */
@Component({
  selector: 'app-player-identification',
  imports: [TextField, TranslatePipe],
  template: `
    @if (isOffered) {
      <form class="form" (submit)="$event.preventDefault(); register()">
        <app-text-field
          name="document"
          label="Generics.DocumentNumber"
          autocomplete="off"
          [disabled]="isOut()"
          [problem]="problem()"
          [value]="number()"
          (valueChange)="change($event)"
        />
        <button class="main-button" [disabled]="isOut()">{{ 'Generics.Send' | translate }}</button>
      </form>
    }
  `,
})
export class PlayerIdentification {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  /** The player has identified. */
  readonly emiterEnd = output();

  protected readonly isOffered = !!environment.IdentificationPath;
  protected readonly number = signal('');
  protected readonly isOut = signal(false);
  protected readonly problem = signal('');

  protected change(number: string): void {
    this.number.set(number);
    this.problem.set('');
  }

  protected register(): void {
    const Document = this.number().trim();
    if (!Document) return this.problem.set('Generics.DocumentMissing');
    if (this.isOut()) return;
    this.isOut.set(true);
    const answer = this.requests.send(this.players.RegisterDocument, { Document });
    replyInTime(answer, patience).subscribe((isStored) => {
      this.isOut.set(false);
      if (isStored) this.emiterEnd.emit();
      else this.problem.set('Generics.GeneralError');
    });
  }
}
