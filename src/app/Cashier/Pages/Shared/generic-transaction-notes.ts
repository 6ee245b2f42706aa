import { Component, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EMPTY, firstValueFrom } from 'rxjs';
import { ShortDatePipe } from '../../../Pipes/short-date.pipe';
import { inTime } from '../../../Services/in-time';
import { LoadProgress } from '../../../ui/load-progress';
import { patience, PlayerLoad } from '../../../ui/player-load';
import type { NoteDto } from '../../Models/notes';
import { CashierMiscService } from '../../Services/cashier-misc.service';
import { CashierRequests } from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';

/** What the player and customer service wrote about a transaction, as a talk. */
@Component({
  selector: 'app-generic-transaction-notes',
  imports: [LoadProgress, ShortDatePipe, TranslatePipe],
  templateUrl: './generic-transaction-notes.html',
})
export class GenericTransactionNotesComponent {
  private readonly cashier = inject(CashierService);
  private readonly misc = inject(CashierMiscService);
  private readonly requests = inject(CashierRequests);

  readonly IdTransaction = input(0);
  readonly AllowAddNotes = input(false);

  protected readonly _TransactionNotes = new PlayerLoad(() => {
    const IdTransaction = this.IdTransaction();
    if (!(IdTransaction > 0)) return EMPTY;
    return this.requests.send(this.cashier.GetTransactionNotes, { IdTransaction });
  });
  protected readonly _note = signal('');
  protected readonly loadAddNote = signal(false);

  /** Somebody at customer service may have no name. */
  protected hasName({ IdUser = 0 }: NoteDto): boolean {
    return IdUser > 0;
  }

  protected async AddNote(): Promise<void> {
    const Note = this._note();
    if (!Note) return void this.misc.SetMsjError('Home.InvalidNote');
    if (this.loadAddNote()) return;
    this.loadAddNote.set(true);
    const answer = this.requests.send(this.cashier.CreateTransactionNote, {
      IdTransaction: this.IdTransaction(),
      Note,
    });
    const isAdded = await inTime(firstValueFrom(answer), patience).catch(() => false);
    this.loadAddNote.set(false);
    if (isAdded) this._note.set('');
    else void this.misc.SetMsjError('Home.Error');
    // It may be there although its answer got lost.
    this._TransactionNotes.repeat();
  }
}
