import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Dialogs } from '../../../ui/dialogs';
import { PlainPage } from '../../../ui/plain-page';

/** Stands for the screen that would open the list of the brands' apps. */
@Component({
  selector: 'app-demo-brand-list',
  imports: [PlainPage, TranslatePipe],
  template: `
    <app-plain-page>
      <div class="form">
        <button class="button" type="button" (click)="open()">
          {{ 'BrandList.Title' | translate }}
        </button>
      </div>
    </app-plain-page>
  `,
})
export class DemoBrandListPage {
  private readonly dialogs = inject(Dialogs);

  protected async open(): Promise<void> {
    const page = import('../../../ios-app-brand-list/ios-app-brand-list.page').then(
      (file) => file.IosAppBrandListPage,
    );
    await this.dialogs.open(page, 'BrandList.Title');
  }
}
