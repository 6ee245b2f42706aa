import { Injectable } from '@angular/core';
import { BrowserVault } from './browser-vault';
import { isNative } from './native';
import { PhoneVault } from './phone-vault';
import type { Vault } from './vault';

/**
 * Keeps secrets out of everybody's sight. Where the place for them can't be used (a browser that
 * offers no key, a private window), they last as long as the page.
 */
@Injectable({ providedIn: 'root' })
export class ProtectedStore implements Vault {
  private readonly vault: Vault = isNative() ? new PhoneVault() : new BrowserVault();
  private readonly memory = new Map<string, string>();

  async read(key: string): Promise<string | undefined> {
    return this.memory.get(key) ?? (await attempt(this.vault.read(key)));
  }

  /** Whether the entry outlasts the page. */
  async keeps(key: string): Promise<boolean> {
    return (await attempt(this.vault.read(key))) !== undefined;
  }

  async write(key: string, value: string): Promise<void> {
    this.memory.set(key, value);
    await attempt(this.vault.write(key, value));
  }

  async remove(key: string): Promise<void> {
    this.memory.delete(key);
    await attempt(this.vault.remove(key));
  }
}

async function attempt<T>(work: Promise<T>): Promise<T | undefined> {
  try {
    return await work;
  } catch {
    return undefined;
  }
}
