import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class Network {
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
