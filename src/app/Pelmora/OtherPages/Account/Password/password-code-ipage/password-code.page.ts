/*
 * Takes a player's name and e-mail address, checks them and sends the request for a new password.
 * The site's surroundings are read first, for they give the server's address, the site's number
 * and the brand that decides whether a name is asked for. Problems with the fields stay hidden
 * until the first try, and the server's reply ends either in `isSent` or in an error text.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../../environments/environment';
import { PlayerService } from '../../../../../Services/player.service';
import { PageSurroundings, Surroundings } from '../../../../../Services/surroundings';
import { DialogHead } from '../../../../../ui/dialog-head';
import { Dialogs } from '../../../../../ui/dialogs';
import { isEmail } from '../../../../../ui/email';
import { TextField } from '../../../../../ui/text-field';

/** Asks the server to mail a link for a new password. */
@Component({
  selector: 'app-password-code',
  imports: [DialogHead, IonContent, TextField, TranslatePipe],
  templateUrl: './password-code.page.html',
})
export class PasswordCodePage {
  private readonly dialogs = inject(Dialogs);
  private readonly players = inject(PlayerService);
  private readonly surroundings = inject(Surroundings);
  private readonly found = signal<PageSurroundings | undefined>(undefined);

  protected readonly player = signal('');
  protected readonly email = signal('');
  protected readonly isSent = signal(false);
  protected readonly isBusy = signal(false);
  protected readonly wasTried = signal(false);
  protected readonly _msjError = signal('');
  /** Some brands know their players by the e-mail address alone. */
  protected readonly asksForPlayer = computed(
    () => !environment.EmailOnlyBrands.includes(this.found()?.host.Name ?? ''),
  );
  protected readonly isReady = computed(() => !!this.found());

  /**
   * Empty means no problem, which is also the answer before the first try. `ForgotPassword` relies
   * on both texts to decide whether it may send.
   */
  protected readonly playerProblem = computed(() =>
    this.wasTried() && this.asksForPlayer() && !this.player() ? 'Generics.Mandatory' : '',
  );
  protected readonly emailProblem = computed(() =>
    this.wasTried() && !isEmail(this.email()) ? 'Generics.InvalidEmail' : '',
  );

  constructor() {
    void this.surroundings.read().then((found) => this.found.set(found));
  }

  protected closeModal(): void {
    void this.dialogs.close();
  }

  /**
   * Clears `wasTried` too, or the emptied fields would show as mistakes at once.
   */
  protected NewRequest(): void {
    this.player.set('');
    this.email.set('');
    this._msjError.set('');
    this.wasTried.set(false);
    this.isSent.set(false);
  }

  protected async ForgotPassword(): Promise<void> {
    // Has to come before the check below: until it is set both problems read as empty, and a blank
    // form would be sent.
    this.wasTried.set(true);
    const found = this.found();
    if (!found || this.playerProblem() || this.emailProblem() || this.isBusy()) return;
    this._msjError.set('');
    this.isBusy.set(true);
    // Where the brand goes by e-mail alone, spreading `false` adds nothing, so the request has no
    // `Player` field at all.
    const request = {
      SiteId: Number(found.host.IdSite),
      ...(this.asksForPlayer() && { Player: this.player() }),
      Email: this.email(),
    };
    // A failed request, or one that ends without a value, becomes undefined and so falls under the
    // general error below.
    const reply = await firstValueFrom(
      this.players.PlayerForgotPassword(found.config.WebApiUrl ?? '', request),
    ).catch(() => undefined);
    this.isBusy.set(false);
    // Replies are compared as text: '1' is success, '-2' has a message of its own, and anything
    // else is a general error.
    this.isSent.set(reply === '1');
    if (reply === '-2') this._msjError.set('PlayerInfo.MsjErrorCodePass');
    else if (reply !== '1') this._msjError.set('Generics.ErrorProcess');
  }
}
