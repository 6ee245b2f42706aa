import { Injectable } from '@angular/core';
import { environment } from '../../../environments/environment';
import { type ScriptLoad, ScriptLoads } from '../../Services/script-loads';

/** What names the device for the fraud screening, and the card forms of two providers. */
const names = ['GProCSid', 'PayCipsLibrary', 'MercadoPago'];

/** The scripts of the cashier's providers. Only the build knows their addresses: they may see cards. */
@Injectable({ providedIn: 'root' })
export class CashierScriptLoaderService extends ScriptLoads {
  constructor() {
    super(new Map(names.map((name) => [name, environment.CashierScripts[name] ?? ''])));
  }

  LoadScript(...names: readonly string[]): Promise<ScriptLoad[]> {
    return Promise.all(names.map((name) => this.GetScript(name)));
  }
}
