import { TestBed } from '@angular/core/testing';
import { AlertController } from '@ionic/angular/alert-controller';
import { LoadingController } from '@ionic/angular/loading-controller';
import { provideIonicAngular } from '@ionic/angular/provide';
import { tendOverlays } from './overlays';

it('shows the page to screen readers again when two overlays leave together', async () => {
  TestBed.configureTestingModule({
    providers: [provideIonicAngular({ mode: 'ios', animated: false })],
  });
  const page = document.createElement('ion-router-outlet');
  document.body.append(page);
  tendOverlays(document);

  const message = await TestBed.inject(AlertController).create({});
  const waiting = await TestBed.inject(LoadingController).create({});
  await message.present();
  await waiting.present();
  expect(page.getAttribute('aria-hidden')).toBe('true');
  await Promise.all([message.dismiss(), waiting.dismiss()]);
  expect(page.hasAttribute('aria-hidden')).toBe(false);
});
