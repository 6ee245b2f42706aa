import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppUpdates } from '../Services/app-updates';
import { SideMenu } from './side-menu';

/** Opens the side menu, which then also knows whether there is a newer app. */
@Component({
  selector: 'app-menu-button',
  imports: [TranslatePipe],
  template: `
    <button
      class="icon-button"
      type="button"
      [attr.aria-label]="'MainMenu.MenuTitle' | translate"
      (click)="open()"
    >
      <i class="icon icon-menu"></i>
    </button>
  `,
})
export class MenuButton {
  private readonly menu = inject(SideMenu);
  private readonly updates = inject(AppUpdates);

  protected open(): void {
    void this.menu.open();
    void this.updates.Checkupdates();
  }
}
