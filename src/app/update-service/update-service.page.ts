import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { upToDate } from '../device/self-update';
import { StatusBar } from '../device/status-bar';
import { AppUpdates } from '../Services/app-updates';
import { leagues } from '../Services/landing';
import { NoticationService } from '../Services/notication.service';
import { Surroundings } from '../Services/surroundings';

/** Brings the newest app; a player who has it goes on to the sportsbook. */
@Component({
  selector: 'app-update-service',
  imports: [IonContent],
  template: '<ion-content />',
})
export class UpdateServicePage {
  private readonly navigation = inject(NavController);
  private readonly notices = inject(NoticationService);
  private readonly statusBar = inject(StatusBar);
  private readonly surroundings = inject(Surroundings);
  private readonly updates = inject(AppUpdates);

  async ionViewWillEnter(): Promise<void> {
    if (!(await this.surroundings.read())) return;
    void this.statusBar.styleDefault();
    try {
      const { msg } = await this.updates.install();
      if (msg !== upToDate.msg) {
        return await this.notices.SetMsjInfo('Device.UpdateStatus', 'Device.UpdateAvailable');
      }
      await this.notices.SetMsjSuccess('Device.UpdateStatus', 'Device.UpToDate');
      await this.navigation.navigateForward(leagues);
    } catch (failure) {
      await this.navigation.navigateForward(leagues);
      await this.notices.SetMsjError('Device.UpdateError', (failure as Error).message);
    }
  }
}
