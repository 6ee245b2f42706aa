import { Component, inject } from '@angular/core';
import { Title } from '@angular/platform-browser';
import { NavigationEnd, NavigationError, Router } from '@angular/router';
import { IonApp } from '@ionic/angular/ion-app';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { TranslateService } from '@ngx-translate/core';
import { first } from 'rxjs';
import { SplashScreen } from './device/splash-screen';
import { isLostFile } from './Services/client-files';
import { Session } from './Services/session';
import { StartUp } from './Services/start-up';

@Component({
  selector: 'app-root',
  imports: [IonApp, IonRouterOutlet],
  template: `
    <ion-app>
      <ion-router-outlet />
    </ion-app>
  `,
})
export class AppComponent {
  constructor() {
    const started = inject(Session).start();
    void inject(StartUp).initializeApp();
    const title = inject(Title);
    const names = inject(TranslateService).stream('MainMenu.SiteName');
    void started.then(() => names.subscribe((name: string) => title.setTitle(name)));
    const splash = inject(SplashScreen);
    inject(Router)
      .events.pipe(
        first(
          (event) =>
            event instanceof NavigationEnd ||
            // Another page takes the place of one whose file is lost.
            (event instanceof NavigationError && !isLostFile(event.error)),
        ),
      )
      .subscribe((event) => {
        // The login page hides it itself, once it knows its brand.
        const isLogin =
          event instanceof NavigationEnd && /^\/home(?![^?#])/.test(event.urlAfterRedirects);
        if (!isLogin) splash.hide();
      });
  }
}
