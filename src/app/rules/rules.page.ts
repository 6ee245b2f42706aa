import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../environments/environment';
import type { WebConfigDto } from '../models/site-config';
import { Surroundings } from '../Services/surroundings';
import { DialogHead } from '../ui/dialog-head';
import { Dialogs } from '../ui/dialogs';
import { houseRules } from './house-rules';

/** The house rules, over the sign-up or as a page of their own. */
@Component({
  selector: 'app-rules',
  imports: [DialogHead, IonContent, TranslatePipe],
  template: `
    <div class="dialog-page">
      <app-dialog-head heading="Generics.Signup" (leave)="closeModal()" />
    </div>
    <ion-content>
      <div class="dialog-page">
        @if (isShown()) {
          <h2 class="form-title">{{ 'Rules.Title' | translate }}</h2>
          <ol class="rules" lang="en">
            @for (rule of rules; track rule) {
              <li>{{ rule }}</li>
            }
          </ol>
        }
      </div>
    </ion-content>
  `,
})
export class RulesPage {
  private readonly dialogs = inject(Dialogs);
  private readonly navigation = inject(NavController);
  private readonly surroundings = inject(Surroundings);
  private readonly _SiteSettings = signal<WebConfigDto | undefined>(undefined);
  protected readonly rules = houseRules;
  /** They are the rules of one site. */
  protected readonly isShown = computed(
    () => Number(this._SiteSettings()?.IdSite) === environment.RulesSite,
  );

  constructor() {
    void this.surroundings.read().then((found) => this._SiteSettings.set(found?.host));
  }

  protected async closeModal(): Promise<void> {
    if (!(await this.dialogs.close())) await this.navigation.navigateBack('/home');
  }
}
