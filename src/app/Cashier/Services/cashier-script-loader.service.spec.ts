import { TestBed } from '@angular/core/testing';
import { environment } from '../../../environments/environment';
import { CashierScriptLoaderService } from './cashier-script-loader.service';

describe('CashierScriptLoaderService', () => {
  const configured = environment.CashierScripts;

  afterEach(() => {
    Object.assign(environment, { CashierScripts: configured });
    document.head.querySelectorAll('script').forEach((element) => element.remove());
  });

  it('loads the scripts of the build alone, and none a second time after it was deleted', async () => {
    const MercadoPago = 'https://payments.example/sdk.js';
    Object.assign(environment, { CashierScripts: { MercadoPago } });
    const scripts = TestBed.inject(CashierScriptLoaderService);
    const results = scripts.LoadScript('GProCSid', 'MercadoPago');
    const [element, ...more] = document.head.querySelectorAll('script');
    expect([element?.id, element?.src, more]).toEqual(['MercadoPago', MercadoPago, []]);
    element?.dispatchEvent(new Event('load'));
    expect(await results).toEqual([
      { script: 'GProCSid', loaded: false, status: 'Loaded' },
      { script: 'MercadoPago', loaded: true, status: 'Loaded' },
    ]);

    expect(await scripts.DeleteScript('MercadoPago')).toEqual({ Success: true, ExistScript: true });
    expect(await scripts.DeleteScript('MercadoPago')).toEqual({
      Success: true,
      ExistScript: false,
    });
    expect(await scripts.GetScript('MercadoPago')).toMatchObject({ status: 'Already Loaded' });
    expect(document.head.querySelectorAll('script')).toHaveLength(0);
  });
});
