import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';
import { BrandConfiguration } from './brand-configuration';
import { DataService } from './DataService';
import { FavoriteTeam, GetFavoriteTeam } from './favorite-team';
import { LinesService } from './lines.service';
import { LocalNotificationsService } from './local-notifications.service';
import { PlayerService } from './player.service';

describe('The favourite team', () => {
  it.each([
    ['501 New York -3 -110', 'New York'],
    ['502 Lakers -5 -110', 'Lakers'],
    ['503 Toronto Raptors +4', 'Toronto Raptors'],
    ['504 Denver o45&frac12; -110', 'Denver'],
    ['505 Oakland PK-110', 'Oakland'],
    ['501 Philadelphia 76ers -3 -110', 'Philadelphia 76ers'],
    ['501 Denver/Boise o45-110', undefined],
    ['506 Lakers', 'Lakers'],
    ['Parlay', undefined],
  ])('of "%s" is %s', (DetailDesc, team) => {
    expect(GetFavoriteTeam([{ DetailDesc, IdSport: ' NFL ' }])?.team).toBe(team);
  });

  it('is told its games at ten, and not at eleven', async () => {
    vi.useFakeTimers({ now: new Date(2026, 11, 23, 9, 59, 57) });
    const AutomaticNotification = vi.fn(() => Promise.resolve());
    const bet = (DetailDesc: string, IdSport: string) => ({
      WagerOrTrans: 'WAGER',
      Details: [{ DetailDesc, IdSport }],
    });
    const week = {
      Details: [
        { Wagers: [bet('9 Duluth +1', 'NHL'), bet('7 Denver -3', 'NFL')] },
        { Wagers: [bet('7 Denver -4', 'NFL'), { WagerOrTrans: 'CASH' }] },
      ],
    };
    const GetPlayerHistory = vi.fn().mockReturnValueOnce(of(week));
    GetPlayerHistory.mockReturnValue(throwError(() => new Error('away')));
    const leagues = [
      { IdLeague: 11, IdSport: 'NFL ' },
      { IdLeague: 41, IdSport: 'NHL' },
    ];
    const line = { Hoddsh: '-165', Voddsh: '+145', Hsprdh: '-3&frac12; <b>', Vsprdh: '' };
    const game = { Htm: 'Denver', Vtm: 'Boise', Gmdt: '20261224', Gmtm: '19:05', Lines: [line] };
    const GetLeaguesInfo = vi.fn(() => of({ Data: { Event: [{ Games: [game] }] } }));
    const GetActiveLeagues = () => of([{ Leagues: leagues }]);
    TestBed.configureTestingModule({
      providers: [
        { provide: BrandConfiguration, useValue: { current: () => Promise.resolve({}) } },
        { provide: PlayerService, useValue: { GetPlayerHistory } },
        { provide: LinesService, useValue: { GetActiveLeagues, GetLeaguesInfo } },
        { provide: LocalNotificationsService, useValue: { AutomaticNotification } },
      ],
    });
    TestBed.inject(DataService).changeDataUserSession({ IdPlayer: 7, Player: 'ann' });
    TestBed.inject(FavoriteTeam).EmmitProgramNotify();
    await vi.advanceTimersByTimeAsync(3_600_000);

    expect(GetLeaguesInfo.mock.calls[0]?.slice(0, 2)).toEqual(['', { Leagues: [11] }]);
    const text = 'Denver (-165) / Boise (+145)\nDenver (-3½ <b>) / Boise ()\n';
    const date = `${new Date(2026, 11, 24).toLocaleDateString()} 19:05`;
    expect(AutomaticNotification.mock.calls).toEqual([['Denver', text, date]]);
    vi.useRealTimers();
  });
});
