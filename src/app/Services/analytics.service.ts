import { DOCUMENT, inject, Injectable } from '@angular/core';
import { environment } from '../../environments/environment';
import { ScriptLoaderService } from './script-loader.service';

declare global {
  interface Window {
    /** Commands for the analytics client, which reads them once it has loaded. */
    dataLayer?: unknown[];
  }
}

/** Named events for the brand's analytics project; a build without one sends nothing. */
@Injectable({ providedIn: 'root' })
export class AnalyticsService {
  private readonly scripts = inject(ScriptLoaderService);
  private readonly window = inject(DOCUMENT).defaultView;

  constructor() {
    this.toogleAnalytics();
  }

  /** Switches collection on. */
  toogleAnalytics(): void {
    if (!environment.Analytics) return;
    this.queue('js', new Date());
    // The client would otherwise report each page by itself.
    this.queue('config', environment.Analytics.measurementId, { send_page_view: false });
    void this.scripts.GetScript('Analytics');
  }

  /** The value must be no secret: it leaves for an outside party. */
  logEvent(value: string, eventName: string): void {
    this.queue('event', eventName, { event_info: value });
  }

  // Only events are reported: no users, screens or sessions.
  setUser(): void {}
  setUserProperty(): void {}
  getAppInstanceId(): void {}
  setScreenName(): void {}
  reset(): void {}
  disable(): void {}
  setSessionTimeoutDuration(): void {}

  private queue(...parts: unknown[]): void {
    if (!this.window || !environment.Analytics) return;
    this.window.dataLayer ??= [];
    this.window.dataLayer.push(command(...parts));
  }
}

/** The client takes an `arguments` object for a command, and an array for other data. */
const command: (...parts: unknown[]) => unknown = function () {
  // eslint-disable-next-line prefer-rest-params
  return arguments;
};
