import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { environment } from '../../environments/environment';
import { AppVersion } from '../device/app-version';
import { SelfUpdate, UpdateStatus } from '../device/self-update';
import { report } from './api';
import { BrandConfiguration } from './brand-configuration';
import { ConfigService } from './config.service';
import { DataService } from './DataService';

/** Newer versions of the installed app. A browser always has the newest client. */
@Injectable({ providedIn: 'root' })
export class AppUpdates {
  private readonly app = inject(AppVersion);
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);
  private readonly device = inject(SelfUpdate);
  private readonly service = inject(ConfigService);

  /** Tells the menu whether the server knows a newer version. Without an answer that stays as it was. */
  async Checkupdates(): Promise<void> {
    try {
      const installed = await this.app.versionCode();
      const config = installed === undefined ? undefined : await this.configuration.current();
      if (installed === undefined || !config) return;
      const { WebApiUrl = '', DefaultHostName } = config;
      const answer = await firstValueFrom(this.service.CheckAppUpdates(WebApiUrl, DefaultHostName));
      if (!answer) return;
      const { version } = JSON.parse(answer) as { readonly version?: number | string };
      this.data.changeUpdateStatus(Number(version) > installed);
    } catch (failure) {
      report('App version', failure);
    }
  }

  /** Brings the newest version from the brand's manifest. */
  async install(): Promise<UpdateStatus> {
    const config = await this.configuration.current();
    const brand = config?.DefaultHostName ?? '';
    return this.device.check(`${environment.UpdateServerUrl}/Apps/${brand}/update.xml`);
  }
}
