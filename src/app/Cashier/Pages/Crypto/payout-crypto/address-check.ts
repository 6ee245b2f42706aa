import { computed, inject, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { replyInTime } from '../../../../Services/in-time';
import { patience } from '../../../../ui/player-load';
import type { CryptoCheckAddressDto } from '../../../Models/crypto';
import { CashierRequests } from '../../../Services/cashier-requests';
import { CashierService } from '../../../Services/cashier.service';

type Finding = 'valid' | 'invalid';

interface Check {
  readonly about: string;
  readonly finding: Finding | 'checking';
}

/**
 * Whether the server takes an address. It says so for one coin and one exact text: a finding counts while
 * both are what was asked about. Made where a page injects.
 */
export class AddressCheck {
  private readonly cashier = inject(CashierService);
  private readonly requests = inject(CashierRequests);
  private readonly latest = signal<Check | undefined>(undefined);
  private answer?: Promise<Finding | undefined>;

  /** Of the coin and the text as they are; undefined while nobody has found out. */
  readonly finding = computed(() => {
    const latest = this.latest();
    return latest?.about === nameOf(this.question()) ? latest?.finding : undefined;
  });

  constructor(private readonly question: () => CryptoCheckAddressDto) {}

  /** Asks, or waits for the answer that is on its way. Undefined where none comes. */
  ask(): Promise<Finding | undefined> {
    if (this.finding() !== 'checking' || !this.answer) this.answer = this.send(this.question());
    return this.answer;
  }

  private async send(question: CryptoCheckAddressDto): Promise<Finding | undefined> {
    const about = nameOf(question);
    this.latest.set({ about, finding: 'checking' });
    const reply = this.requests.send(this.cashier.CheckIfAddressIsValid, question);
    const answer = await firstValueFrom(replyInTime(reply, patience)).catch(() => undefined);
    // A server that answers nothing takes nothing.
    const finding = answer === undefined ? undefined : answer?.IsValid ? 'valid' : 'invalid';
    if (this.latest()?.about === about) this.latest.set(finding && { about, finding });
    return finding;
  }
}

const nameOf = ({ IdPaymentMethod, Address = '' }: CryptoCheckAddressDto): string =>
  `${IdPaymentMethod} ${Address}`;
