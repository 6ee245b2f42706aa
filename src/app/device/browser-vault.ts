import type { Vault } from './vault';

interface Entry {
  readonly iv: Uint8Array<ArrayBuffer>;
  readonly data: ArrayBuffer;
}

const entries = 'entries';
/** No account has a number for a name. */
const keyName = 0;

/**
 * Entries in the browser's database, each encrypted under a key that the browser keeps and never hands
 * out: a copy of the database is worth nothing elsewhere. Plain http has no such key, and every call
 * fails there.
 */
export class BrowserVault implements Vault {
  /**
   * How many tenths of a second it may be silent. Some browsers' database never answers: it keeps nobody
   * waiting twice. While the page is too busy to hear an answer none of them passes.
   */
  private patience = 20;
  private database?: Promise<IDBDatabase>;
  private key?: Promise<CryptoKey>;

  async read(name: string): Promise<string | undefined> {
    const entry = await this.run(
      'readonly',
      (store) => store.get(name) as IDBRequest<Entry | undefined>,
    );
    if (!entry) return undefined;
    const algorithm = { name: 'AES-GCM', iv: entry.iv };
    return new TextDecoder().decode(
      await crypto.subtle.decrypt(algorithm, await this.secret(), entry.data),
    );
  }

  async write(name: string, value: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await this.secret(), text);
    await this.run('readwrite', (store) => store.put({ iv, data }, name));
  }

  async remove(name: string): Promise<void> {
    await this.run('readwrite', (store) => store.delete(name));
  }

  private secret(): Promise<CryptoKey> {
    this.key ??= this.findOrMakeKey();
    return this.key;
  }

  private async findOrMakeKey(): Promise<CryptoKey> {
    const algorithm = { name: 'AES-GCM', length: 256 };
    const fresh = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
    // Another tab may have been faster: the first key stays.
    await this.run('readwrite', (store) => store.add(fresh, keyName)).catch(() => undefined);
    return this.run('readonly', (store) => store.get(keyName) as IDBRequest<CryptoKey>);
  }

  private async run<T>(
    mode: IDBTransactionMode,
    work: (store: IDBObjectStore) => IDBRequest<T>,
  ): Promise<T> {
    this.database ??= open();
    const answer = this.database.then(async (database) => {
      const transaction = database.transaction(entries, mode);
      const request = work(transaction.objectStore(entries));
      const [result] = await Promise.all([settled(request), kept(transaction)]);
      return result;
    });
    return new Promise((resolve, reject) => {
      let silence = 0;
      const clock = setInterval(() => {
        if (++silence < this.patience) return;
        this.patience = 0;
        reject(new Error('The browser’s database is silent.'));
        clearInterval(clock);
      }, 100);
      answer.then(resolve, reject).finally(() => clearInterval(clock));
    });
  }
}

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open('protected', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(entries);
  return settled(request);
}

/** Until then a page that closes takes back what it has written. */
function kept(transaction: IDBTransaction): Promise<void> {
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error ?? new Error('Nothing was kept.'));
  });
}

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser refused its database.'));
  });
}
