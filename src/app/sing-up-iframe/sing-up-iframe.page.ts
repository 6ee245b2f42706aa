import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { Surroundings } from '../Services/surroundings';
import { DialogHead } from '../ui/dialog-head';
import { Dialogs } from '../ui/dialogs';
import { OutsidePage } from '../ui/outside-page';

/** The brand's own sign-up page, as a dialog. */
@Component({
  selector: 'app-sing-up-iframe',
  imports: [DialogHead, IonContent, OutsidePage, TranslatePipe],
  template: `
    <div class="dialog-page">
      <app-dialog-head heading="Generics.Signup" (leave)="closeModal()" />
    </div>
    <ion-content>
      <app-outside-page [address]="address()" [name]="'Generics.Signup' | translate" />
    </ion-content>
  `,
})
export class SingUpIframePage {
  private readonly dialogs = inject(Dialogs);
  private readonly surroundings = inject(Surroundings);
  protected readonly address = signal<string | undefined>(undefined);

  constructor() {
    void this.surroundings.read().then((found) => this.address.set(found?.host.SingUpUrl));
  }

  protected closeModal(): void {
    void this.dialogs.close();
  }
}
