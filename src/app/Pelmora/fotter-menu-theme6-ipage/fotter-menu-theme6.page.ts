/*
 * Draws a bottom bar with fixed buttons for the player, the balance and the favorites, next to the
 * menu button. Name and balance come as signals from DataService, and the three buttons share one
 * way of navigating, which first resets a setting of the lotto lobby.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../../Pipes/amount.pipe';
import { DataService } from '../../Services/DataService';
import { MenuButton } from '../../ui/menu-button';

/** The bottom bar that says who plays, with how much, and what they like. */
@Component({
  selector: 'app-fotter-menu-theme6-ipage',
  imports: [AmountPipe, MenuButton, TranslatePipe],
  template: `
    <nav class="bottom-bar" id="footerBar" [attr.aria-label]="'MainMenu.MenuTitle' | translate">
      <button type="button" (click)="go('playerInfo')">
        <i class="icon icon-account"></i>
        <span class="cut">{{ user()?.Player }}</span>
      </button>
      <button class="balance" type="button" (click)="go('phistory')">
        {{ 'Generics.AvailableBalance' | translate }}
        <b class="sum">{{ playerInfo()?.Available | amount }}</b>
      </button>
      <button type="button" (click)="go('mirelo-lotto')">
        <i class="icon icon-heart"></i>
        {{ 'Generics.Favorites' | translate }}
      </button>
      <app-menu-button />
    </nav>
  `,
})
export class FotterMenuTheme6IpagePage {
  private readonly data = inject(DataService);
  private readonly navigation = inject(NavController);

  /**
   * Both streams must emit on subscription because of requireSync. The value itself may still be
   * missing, and the template then shows an empty place.
   */
  protected readonly user = toSignal(this.data.UserSession, { requireSync: true });
  protected readonly playerInfo = toSignal(this.data.PlayerInfo, { requireSync: true });

  /**
   * Takes the last part of the path: "phistory" leads to "/backend/bslip/phistory". The setting is
   * changed before the navigation starts, whichever button was pressed.
   */
  protected go(page: string): void {
    this.ChangeMainRoute();
    void this.navigation.navigateForward(`/backend/bslip/${page}`);
  }

  /** The lotto lobby shows the player's own games from now on. */
  private ChangeMainRoute(): void {
    // Despite the method's name no route changes here, just this flag.
    this.data.ChangeHomeLottoLobbyProducts(false);
  }
}
