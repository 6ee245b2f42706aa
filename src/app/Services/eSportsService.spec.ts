import type { RequestESportsBetDto } from '../models/esports';
import { ESportsService } from './eSportsService';

const selection = (id: number): RequestESportsBetDto => ({
  Match: { Id: 1 },
  Market: { Id: 1 },
  Odd: { Id: id, Value: 150 },
});

describe('The e-sports slip', () => {
  it('adds an odd with one tap and removes it with the next, on a list of its own', () => {
    const slip = new ESportsService();
    slip.AddRemoveBet(selection(1));
    const earlier = slip.GetList();
    slip.AddRemoveBet(selection(2));
    slip.AddRemoveBet(selection(1));
    expect(slip.GetList()).toEqual([selection(2)]);
    expect(earlier).toEqual([selection(1)]);
  });

  it('stands still while bets are being posted', () => {
    const slip = new ESportsService();
    const heard: number[] = [];
    slip.AddRemoveBet(selection(1));
    slip._ListESportBet.subscribe((list) => heard.push(list.length));
    slip._enabledUpdateOddsCar = false;
    slip.AddRemoveBet(selection(2));
    expect(slip.GetList()).toEqual([]);
    slip._enabledUpdateOddsCar = true;
    slip.UpdateList([]);
    expect(heard).toEqual([1, 0]);
  });
});
