import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../environments/environment';
import { DialogHead } from '../ui/dialog-head';
import { Dialogs } from '../ui/dialogs';

/** The iPhone apps of the brands, which the phone's system installs from their manifests. */
@Component({
  selector: 'app-ios-app-brand-list',
  imports: [DialogHead, IonContent, TranslatePipe],
  template: `
    <div class="dialog-page">
      <app-dialog-head heading="BrandList.Title" (leave)="closeModal()" />
    </div>
    <ion-content>
      <div class="dialog-page form">
        <label class="field">
          <input name="udid" placeholder=" " />
          <span>{{ 'BrandList.Udid' | translate }}</span>
        </label>
        <button class="button" type="button">{{ 'BrandList.SendUdid' | translate }}</button>
      </div>
      <div class="dialog-page form">
        @for (app of apps; track app.brand) {
          @let text = app.brand ? 'BrandList.App' : 'BrandList.Certificate';
          @if (app.address) {
            <a class="button" [href]="app.address">{{ text | translate: app }}</a>
          } @else {
            <button class="button" type="button" disabled>{{ text | translate: app }}</button>
          }
        }
      </div>
    </ion-content>
  `,
})
export class IosAppBrandListPage {
  private readonly dialogs = inject(Dialogs);
  protected readonly apps = environment.IphoneApps.map(({ name, manifest }) => ({
    brand: name.toUpperCase(),
    address: manifest
      ? `itms-services://?action=download-manifest&url=${environment.UpdateServerUrl}/Apps/ios/${manifest}`
      : '',
  }));

  protected closeModal(): void {
    void this.dialogs.close();
  }
}
