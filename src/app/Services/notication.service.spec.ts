import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import cashier from '../../../public/assets/i18n/cashier_en.json';
import spanish from '../../../public/assets/i18n/cashier_es.json';
import english from '../../../public/assets/i18n/en.json';
import { NoticationService } from './notication.service';

describe('NoticationService', () => {
  let service: NoticationService;
  let translate: TranslateService;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideIonicAngular({ mode: 'ios', animated: false }),
        provideTranslateService({ lang: 'en' }),
      ],
    });
    translate = TestBed.inject(TranslateService);
    translate.setTranslation('en', {
      ...english,
      ...cashier,
      Saved: 'All saved.',
      Again: 'Try again.',
    });
    translate.setTranslation('es', spanish);
    service = TestBed.inject(NoticationService);
  });

  afterEach(() => document.body.replaceChildren());

  type Call = (service: NoticationService) => Promise<void>;

  it.each<[string, Call, object]>([
    ['success', (s) => s.SetMsjSuccess('Saved'), { header: 'Information ', message: 'All saved.' }],
    ['secondary', (s) => s.SetMsjInfo('Saved'), { header: 'Information ', message: 'All saved.' }],
    ['warning', (s) => s.SetMsjWarning('v 1.2'), { header: 'Warning', message: 'v 1.2' }],
    ['danger', (s) => s.SetMsjError('Saved'), { header: 'Error ', message: 'All saved.' }],
    ['danger', (s) => s.SetMsjError('Saved', 'Again'), { message: 'All saved. Try again.' }],
    ['danger', (s) => s.SetMsjError('Min ', '20 USD'), { message: 'Min 20 USD' }],
    // Server texts: the name of a group of keys, and markup.
    ['danger', (s) => s.SetMsjError('Cashier'), { message: 'Cashier' }],
  ])('shows a %s toast for two seconds', async (color, call, texts) => {
    await call(service);
    const toast = document.querySelector('ion-toast');
    expect(toast).toMatchObject({ ...texts, color, position: 'middle', duration: 2000 });
  });

  it.each<[string, Call, string[]]>([
    ['ErrorAlert', (s) => s.ErrorAlert('Saved'), ['Error ', '', 'Saved']],
    [
      'ErrorAlertWithHeader, translated',
      (s) => s.ErrorAlertWithHeader('Again', 'Saved', true),
      ['Try again.', '', 'All saved.'],
    ],
    [
      'ErrorAlertWithHeader, as passed',
      (s) => s.ErrorAlertWithHeader('Again', 'Saved', false),
      ['Try again.', '', 'Saved'],
    ],
    [
      'CustomAlert',
      (s) => s.CustomAlert('Again', 'Saved', 'Saved'),
      ['Try again.', 'All saved.', 'All saved.'],
    ],
    ['presentAlert', (s) => s.presentAlert('Again', 'Saved'), ['Again', '', 'Saved']],
    ['markup', (s) => s.ErrorAlert('<b>No</b>'), ['Error ', '', '<b>No</b>']],
  ])('shows an alert with one button: %s', async (_name, call, texts) => {
    await call(service);
    const text = (part: string): string =>
      document.querySelector(`ion-alert .alert-${part}`)?.textContent ?? '';
    expect([text('title'), text('sub-title'), text('message')]).toEqual(texts);
    const buttons = document.querySelectorAll('ion-alert .alert-button');
    expect(Array.from(buttons, (button) => button.textContent)).toEqual(['OK']);
  });

  it('heads a toast in the language of the moment', async () => {
    translate.use('es');
    await service.SetMsjWarning('Saved');
    expect(document.querySelector('ion-toast')?.header).toBe('Aviso ');
  });
});
