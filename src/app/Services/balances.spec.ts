import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import type { PlayerTransferDto } from '../models/player';
import { Balances } from './balances';
import { BrandConfiguration } from './brand-configuration';
import { DataService } from './DataService';
import { PlayerService } from './player.service';

describe('Balances', () => {
  const answers: Subject<PlayerTransferDto>[] = [];
  const GetPlayerInfo = vi.fn(() => {
    const answer = new Subject<PlayerTransferDto>();
    answers.push(answer);
    return answer;
  });
  let data: DataService;
  const asked = (times: number) =>
    vi.waitFor(() => expect(GetPlayerInfo).toHaveBeenCalledTimes(times));

  beforeEach(() => {
    answers.length = 0;
    GetPlayerInfo.mockClear();
    const current = () => Promise.resolve({ WebApiUrl: '/api/' });
    TestBed.configureTestingModule({
      providers: [
        { provide: PlayerService, useValue: { GetPlayerInfo } },
        { provide: BrandConfiguration, useValue: { current } },
      ],
    });
    data = TestBed.inject(DataService);
  });

  it('shows the newest answer only, and nothing of the player before', async () => {
    const upkeep = TestBed.inject(Balances).upkeep.subscribe();
    data.changeDataUserSession({ IdPlayer: 7, Player: 'ann', Password: 'secret' });
    await asked(1);
    expect(GetPlayerInfo.mock.lastCall).toEqual([
      '/api/',
      { IdPlayer: 7 },
      { AccountName: 'ann', Password: 'secret' },
    ]);
    data.changeUpdateBalanceStatus(true);
    await asked(2);
    answers[1]?.next({ Available: 90 });
    answers[0]?.next({ Available: 100 });
    expect(data.PlayerInfo.value).toEqual({ Available: 90 });

    data.changeDataUserSession({ IdPlayer: 8, Player: 'bob' });
    expect(data.PlayerInfo.value).toBeNull();
    answers[1]?.next({ Available: 80 });
    expect(data.PlayerInfo.value).toBeNull();

    upkeep.unsubscribe();
    data.changeUpdateBalanceStatus(true);
    await new Promise((resolve) => setTimeout(resolve, 5));
    expect(GetPlayerInfo).toHaveBeenCalledTimes(2);
  });
});
