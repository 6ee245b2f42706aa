import { Injectable } from '@angular/core';
import { environment } from '../../environments/environment';
import { type ScriptLoad, ScriptLoads } from './script-loads';
import { scriptStore } from './script-store';

declare global {
  interface Window {
    /** Defined by the script "ZezazuZedar". `site` is any address of the embedded sports site. */
    ThrowAlertsZezazuZedar?: (
      site: string,
      alert: (header: string, message: string) => unknown,
    ) => void;
  }
}

/** The scripts that pages and servers may ask for. */
@Injectable({ providedIn: 'root' })
export class ScriptLoaderService extends ScriptLoads {
  constructor() {
    super(scriptStore(environment));
  }

  LoadScript(names: readonly string[], key = ''): Promise<ScriptLoad[]> {
    return Promise.all(names.map((name) => this.GetScript(name, key)));
  }

  /** Scripts that are loaded this way run in the order in which they were asked for. */
  LoadInTurn(name: string): Promise<ScriptLoad> {
    return this.GetScript(name, '', true);
  }
}
