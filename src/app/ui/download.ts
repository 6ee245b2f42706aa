import { inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Network } from '../device/network';
import { report } from '../Services/api';
import { ClientFiles } from '../Services/client-files';
import type { Load, Progress } from './player-load';

/** A part of a page that is downloaded when the player asks for it. Made where a page injects. */
export class Download<T> implements Load {
  private readonly files = inject(ClientFiles);
  private readonly network = inject(Network);

  readonly answer = signal<T | undefined>(undefined);
  readonly progress = signal<Progress>('none');

  constructor(
    private readonly name: string,
    private readonly source: () => Promise<T>,
  ) {
    const returns = this.network.returns.pipe(takeUntilDestroyed());
    returns.subscribe(() => {
      if (this.progress() !== 'failed') return;
      // Nobody has pressed anything: it counts as the first try.
      this.progress.set('none');
      this.repeat();
    });
  }

  repeat(): void {
    const isOtherTry = this.progress() === 'failed';
    this.progress.set('loading');
    this.bring().then(
      (part) => {
        this.answer.set(part);
        this.progress.set('found');
      },
      async (failure: unknown) => {
        report(this.name, failure);
        if (isOtherTry && (await this.files.startAnew())) return;
        this.progress.set('failed');
      },
    );
  }

  /** Browsers may never ask again for a file that didn't come: without a network they aren't asked. */
  private async bring(): Promise<T> {
    if (!this.network.isConnected && !(await this.files.isServed())) throw new Error('No network');
    return this.source();
  }
}
