import { Injectable } from '@angular/core';
import { fromEvent } from 'rxjs';

@Injectable({ providedIn: 'root' })
export class Network {
  /** Tells each time that the connection is back. */
  readonly returns = fromEvent(window, 'online');

  get isConnected(): boolean {
    return navigator.onLine;
  }

  /** Tells each change until the returned function is called. */
  follow(listener: (isConnected: boolean) => void): () => void {
    const tell = (): void => listener(this.isConnected);
    addEventListener('online', tell);
    addEventListener('offline', tell);
    return () => {
      removeEventListener('online', tell);
      removeEventListener('offline', tell);
    };
  }
}
