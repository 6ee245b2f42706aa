import { HttpErrorResponse } from '@angular/common/http';
import { DestroyRef, inject, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ReturnTokenDto } from '../../../../models/cashier-session';
import type { Reply } from '../../../../Services/api';
import { PlayerRequests } from '../../../../Services/player-requests';
import { CashierMiscService } from '../../../Services/cashier-misc.service';
import { CashierRequests } from '../../../Services/cashier-requests';
import { CashierService } from '../../../Services/cashier.service';
import { type Images, pack } from './images';

/** The images of one declaration on their way. */
export class DeclarationUpload {
  readonly state = signal<'out' | 'failed' | 'sent'>('out');
  private isWatched = true;

  /** `tellElsewhere` is for a player who doesn't see any more how it goes. */
  constructor(
    readonly IdTransaction: number,
    /** Others may take their place at another try. */
    readonly images: Images,
    private readonly tellElsewhere: () => void,
  ) {}

  async send(question: Reply<unknown>): Promise<void> {
    this.state.set('out');
    // One of its own: others may be out beside it.
    const askFirst = (leaving: Event): void => leaving.preventDefault();
    addEventListener('beforeunload', askFirst);
    const hasArrived = await firstValueFrom(question, { defaultValue: undefined }).then(
      () => true,
      // What the server says to it may be anything.
      (failure: unknown) => failure instanceof HttpErrorResponse && failure.status === 200,
    );
    removeEventListener('beforeunload', askFirst);
    this.state.set(hasArrived ? 'sent' : 'failed');
    if (!hasArrived && !this.isWatched) this.tellElsewhere();
  }

  /** The player goes on: no other try is left to them. */
  leave(): void {
    if (this.isWatched && this.state() === 'failed') this.tellElsewhere();
    this.isWatched = false;
  }
}

/**
 * Sends the images of declarations after their notices, which were accepted already. They take the time that
 * they need, and go on when the page is left. Made in its field.
 */
export class DeclarationUploads {
  private readonly cashier = inject(CashierService);
  private readonly misc = inject(CashierMiscService);
  private readonly page = inject(DestroyRef);
  private readonly players = inject(PlayerRequests);
  private readonly requests = inject(CashierRequests);
  private readonly owner = this.players.player.IdPlayer;

  readonly latest = signal<DeclarationUpload | undefined>(undefined);

  constructor() {
    this.page.onDestroy(() => this.latest()?.leave());
  }

  /** In the session of the notice: somebody else may be logged in by now. */
  begin(
    IdTransaction: number,
    images: Images,
    base: string,
    session: ReturnTokenDto,
    isShown: boolean,
  ): void {
    const upload = new DeclarationUpload(IdTransaction, images, () => this.tell(IdTransaction));
    if (isShown && !this.page.destroyed) {
      this.latest()?.leave();
      this.latest.set(upload);
    } else upload.leave();
    const form = pack(images, session.Player);
    void upload.send(this.cashier.UploadDeclarationTransfer(base, IdTransaction, form, session));
  }

  repeat(upload: DeclarationUpload, images: Images): void {
    // A second press comes before the page has changed.
    if (upload.state() === 'out') return;
    const question = this.requests.ask((base, session) => {
      const form = pack(images, session.Player);
      return this.cashier.UploadDeclarationTransfer(base, upload.IdTransaction, form, session);
    });
    void upload.send(question);
  }

  private tell(IdTransaction: number): void {
    if (this.players.player.IdPlayer !== this.owner) return;
    void this.misc.CustomAlert(
      'Cashier.PaymentInfo',
      `# ${IdTransaction}`,
      'Cashier.Transfer.ImagesMissing',
    );
  }
}
