import { inject, Injectable, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { firstValueFrom, from } from 'rxjs';
import { environment } from '../../environments/environment';
import type { ConfigSite, ConfigurationAnswer, WebConfigDto } from '../models/site-config';
import { report } from './api';
import { ConfigService } from './config.service';
import { stored } from './stored';

/**
 * The brand's configuration. Asking again replaces what is held; what fails leaves it. The copy held
 * here also has the passwords of the site's own accounts, which the stored one lacks.
 */
@Injectable({ providedIn: 'root' })
export class BrandConfiguration {
  private readonly service = inject(ConfigService);
  private held?: ConfigSite;
  private request?: Promise<ConfigSite | undefined>;
  private announce?: (config: ConfigSite) => void;

  /** The first configuration of this run, whoever asked for it. */
  readonly arrived = new Promise<ConfigSite>((resolve) => (this.announce = resolve));

  /** Asks the server; undefined when no usable answer came. Shares a request that is under way. */
  Load(): Promise<ConfigSite | undefined> {
    this.request ??= this.ask().finally(() => (this.request = undefined));
    return this.request;
  }

  /** What this run has learnt. Asks the server only when that is nothing yet. */
  async learnt(): Promise<ConfigSite | undefined> {
    if (this.request || !this.held) await this.Load();
    return this.held;
  }

  /** What this run has learnt, else what an earlier one stored. */
  async current(): Promise<ConfigSite | undefined> {
    return (await this.learnt()) ?? stored.ConfigSiteInfo.read();
  }

  /** The domain of the brand's web site, from the list that the build carries; empty without one. */
  async domain(): Promise<string> {
    const brand = (await this.current())?.DefaultHostName;
    const list = await firstValueFrom(this.service.GetDomainsConfig());
    const entry = list?.Domains?.find(({ Domain, Name }) => Domain === brand || Name === brand);
    return entry?.Domain ?? '';
  }

  private async ask(): Promise<ConfigSite | undefined> {
    const { ApiUrl, ConfigId, DefaultHostName } = environment;
    const answer = await firstValueFrom(
      this.service.GetConfJson(ApiUrl, ConfigId, DefaultHostName),
    );
    const config = answer ? parse(answer) : undefined;
    if (!config) return undefined;

    this.held = config;
    stored.ConfigSiteInfo.write(config);
    this.announce?.(config);
    return config;
  }
}

/** The brand's configuration for a template, as soon as it is there. Asked where a page injects. */
export function currentBrand(): Signal<ConfigSite | undefined> {
  return toSignal(from(inject(BrandConfiguration).current()));
}

/** The settings of the brand that this client runs as. */
export function hostSettings(config: ConfigSite): WebConfigDto | undefined {
  const brand = config.DefaultHostName || stored.SiteHost.read();
  return config.WebConfig?.find(({ Name }) => Name === brand);
}

export function hasSports({ IdSite }: WebConfigDto): boolean {
  return Number(IdSite) !== environment.NoSportsIdSite;
}

function parse({ AppConfig, HostConfig }: ConfigurationAnswer): ConfigSite | undefined {
  try {
    const config: ConfigSite = {
      ...(JSON.parse(AppConfig) as ConfigSite),
      DefaultHostName: environment.DefaultHostName,
      WebConfig: [JSON.parse(HostConfig) as WebConfigDto],
    };
    // Without settings under the brand's own name no page can work.
    if (!hostSettings(config)) throw new Error('the host settings bear another name');
    return config;
  } catch (failure) {
    // The words of a syntax error quote the text, which holds secrets.
    report('Brand configuration', failure instanceof SyntaxError ? 'no valid JSON' : failure);
    return undefined;
  }
}
