import { Component, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';

/** In place of another try, which helps nobody whom the server doesn't know any more. */
@Component({
  selector: 'app-log-in-again',
  imports: [TranslatePipe],
  template: `
    <p class="notice danger" role="alert">{{ 'Generics.LogInAgain' | translate }}</p>
    <button class="button" type="button" (click)="logIn()">
      {{ 'LoginPage.LogIn' | translate }}
    </button>
  `,
  host: { class: 'form load-failure' },
})
export class LogInAgain {
  private readonly navigation = inject(NavController);

  protected logIn(): void {
    void this.navigation.navigateRoot('/home');
  }
}
