import { TestBed } from '@angular/core/testing';
import { BrandConfiguration } from '../../../../Services/brand-configuration';
import { CashierScriptLoaderService } from '../../../Services/cashier-script-loader.service';
import { CardScript, type CardToken } from './card-script';

type Tell = (status: number, reply?: CardToken) => void;

describe('CardScript', () => {
  const form = document.createElement('form');
  const asked: Tell[] = [];
  const guesses = new Map<string, Tell>();
  const provider: typeof window.Mercadopago = {
    setPublishableKey: vi.fn(),
    getIdentificationTypes: vi.fn(),
    getPaymentMethod: ({ bin }, tell) =>
      void guesses.set(bin, (status, reply) => tell(status, reply && [reply])),
    createToken: (_form, tell) => void asked.push(tell),
  };
  let script: CardScript;

  beforeEach(() => {
    vi.useFakeTimers();
    asked.length = 0;
    const scripts = {
      DeleteScript: () => Promise.resolve(),
      LoadScript: () => Promise.resolve(),
    };
    const configuration = { current: () => Promise.resolve({ MercadoPagoAccess: 'key' }) };
    TestBed.configureTestingModule({
      providers: [
        { provide: BrandConfiguration, useValue: configuration },
        { provide: CashierScriptLoaderService, useValue: scripts },
      ],
    });
    script = TestBed.runInInjectionContext(() => new CardScript());
    window.Mercadopago = provider;
    script.SetMercadoPagoScript();
  });
  afterEach(() => {
    vi.useRealTimers();
    delete window.Mercadopago;
  });

  const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

  it('gives a token to the press that asked for it, and to no later one', async () => {
    const first = script.createToken(form);
    await wait(16_000);
    expect(await first).toBeUndefined();

    const second = script.createToken(form);
    await wait(0);
    asked[0]?.(200, { id: 'late' });
    asked[1]?.(200, { id: 'right' });
    asked[1]?.(200, { id: 'again' });
    expect(await second).toEqual({ id: 'right' });
  });

  it('takes nothing for a token that was refused', async () => {
    const token = script.createToken(form);
    await wait(1000);
    asked[0]?.(400, { id: 'bad', cause: [{ code: 'E301' }] });
    expect(await token).toEqual({ cause: [{ code: 'E301' }] });
  });

  it('is looked for again when it has not come', async () => {
    delete window.Mercadopago;
    const first = script.createToken(form);
    await wait(1000);
    expect(await first).toBeUndefined();
    window.Mercadopago = provider;
    void script.createToken(form);
    await wait(1000);
    expect(asked).toHaveLength(1);
  });

  it('keeps each guess with the figures that it was made for', async () => {
    const [visa, master] = ['4000120', '5100120034002148'];
    await wait(1000);
    void script.GuessingPaymentMethod(visa);
    void script.GuessingPaymentMethod(master);
    await wait(0);
    guesses.get('510012')?.(200, { id: 'master' });
    guesses.get('400012')?.(200, { id: 'visa' });
    await wait(0);
    expect([master, visa, '4111110'].map((card) => script.CardPaymentMethod(card))).toEqual([
      'master',
      'visa',
      undefined,
    ]);
  });
});
