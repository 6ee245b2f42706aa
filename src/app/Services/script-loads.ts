import { DOCUMENT, inject } from '@angular/core';

export interface ScriptLoad {
  readonly script: string;
  /** False when it couldn't be loaded; the next call tries again. */
  readonly loaded: boolean;
  readonly status: 'Loaded' | 'Already Loaded';
}

/**
 * Adds the scripts of a store to the page, each once for the rest of the run. The store holds their
 * addresses by their names; an empty one can't be loaded.
 */
export class ScriptLoads {
  private readonly document = inject(DOCUMENT);
  private readonly loaded = new Set<string>();
  private readonly underWay = new Map<string, Promise<ScriptLoad>>();

  constructor(private readonly store: ReadonlyMap<string, string>) {}

  /** Fails for a name that the store lacks. The key completes the address. */
  async GetScript(name: string, key = '', isInTurn = false): Promise<ScriptLoad> {
    const address = this.store.get(name);
    if (address === undefined) throw new Error(`There is no script "${name}".`);
    if (this.loaded.has(name)) return { script: name, loaded: true, status: 'Already Loaded' };
    if (!address) return { script: name, loaded: false, status: 'Loaded' };

    const load = this.underWay.get(name) ?? this.add(name, address + key, isInTurn);
    this.underWay.set(name, load);
    return load;
  }

  /** Takes the element away; what its script has done stays, and it counts as loaded. */
  DeleteScript(name: string): Promise<{ Success: true; ExistScript: boolean }> {
    const element = name ? this.document.getElementById(name) : null;
    element?.remove();
    return Promise.resolve({ Success: true, ExistScript: !!element });
  }

  private add(name: string, address: string, isInTurn: boolean): Promise<ScriptLoad> {
    const element = this.document.createElement('script');
    element.id = name;
    element.src = address;
    element.async = !isInTurn;
    return new Promise((resolve) => {
      const settle = (loaded: boolean): void => {
        this.underWay.delete(name);
        if (loaded) this.loaded.add(name);
        else element.remove();
        resolve({ script: name, loaded, status: 'Loaded' });
      };
      element.onload = () => settle(true);
      element.onerror = () => settle(false);
      this.document.head.append(element);
    });
  }
}
