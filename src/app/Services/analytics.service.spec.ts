/*
 * Checks the command queue that AnalyticsService leaves on the window, with and without a
 * configured project.
 */
import { TestBed } from '@angular/core/testing';
import { environment } from '../../environments/environment';
import { AnalyticsService } from './analytics.service';

describe('AnalyticsService', () => {
  // Kept to be put back: the tests change the environment object that other code shares.
  const { Analytics } = environment;

  afterEach(() => {
    Object.assign(environment, { Analytics });
    delete window.dataLayer;
  });

  // Each command is an arguments object, which toEqual would not match with an array, so each is
  // copied into one.
  function commands(): unknown[][] {
    return (
      (window.dataLayer as IArguments[] | undefined)?.map((command) =>
        Array.from<unknown>(command),
      ) ?? []
    );
  }

  it('queues events for the configured project, without page views of its own', () => {
    // Set before the injection, because the constructor already queues the first two commands.
    Object.assign(environment, { Analytics: { measurementId: 'M-1' } });
    TestBed.inject(AnalyticsService).logEvent('ANA01', 'login_appEvent');
    expect(commands()).toEqual([
      ['js', expect.any(Date)],
      ['config', 'M-1', { send_page_view: false }],
      ['event', 'login_appEvent', { event_info: 'ANA01' }],
    ]);
  });

  it('does nothing without a project', () => {
    Object.assign(environment, { Analytics: null });
    TestBed.inject(AnalyticsService).logEvent('ANA01', 'login_appEvent');
    expect(window.dataLayer).toBeUndefined();
  });
});
