import { computed, inject, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { replyInTime } from '../../../../Services/in-time';
import { patience } from '../../../../ui/player-load';
import type { CryptoCheckAddressDto } from '../../../Models/crypto';
import { CashierRequests } from '../../../Services/cashier-requests';
import { CashierService } from '../../../Services/cashier.service';

/** "failed": nobody knows. */
type Finding = 'checking' | 'valid' | 'invalid' | 'failed';

/**
 * Whether the server takes an address. It says so for one coin and one exact text: a finding counts while
 * both are what was asked about. Made where a page injects.
 */
export class AddressCheck {
  private readonly cashier = inject(CashierService);
  private readonly requests = inject(CashierRequests);
  private readonly latest = signal<{ readonly about: string; readonly is: Finding } | undefined>(
    undefined,
  );
  private answer?: Promise<Finding>;

  /** Of the coin and the text as they are; undefined while nobody has asked about them. */
  readonly finding = computed(() => {
    const latest = this.latest();
    return latest?.about === nameOf(this.question()) ? latest?.is : undefined;
  });

  constructor(private readonly question: () => CryptoCheckAddressDto) {}

  /** Asks, or waits for the answer that is on its way. */
  ask(): Promise<Finding> {
    if (this.finding() !== 'checking' || !this.answer) this.answer = this.send(this.question());
    return this.answer;
  }

  private async send(question: CryptoCheckAddressDto): Promise<Finding> {
    const about = nameOf(question);
    this.latest.set({ about, is: 'checking' });
    const reply = this.requests.send(this.cashier.CheckIfAddressIsValid, question);
    const is = await firstValueFrom(replyInTime(reply, patience)).then(
      (answer) => (answer === undefined ? 'failed' : answer?.IsValid ? 'valid' : 'invalid'),
      () => 'failed' as const,
    );
    if (this.latest()?.about === about) this.latest.set({ about, is });
    return is;
  }
}

const nameOf = ({ IdPaymentMethod, Address = '' }: CryptoCheckAddressDto): string =>
  `${IdPaymentMethod} ${Address}`;
