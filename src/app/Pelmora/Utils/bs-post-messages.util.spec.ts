import { type CompiledDetails, RiskWin } from '../../models/wager-compile';
import { BetSlipPostMessagesClass } from './bs-post-messages.util';

describe('BetSlipPostMessagesClass', () => {
  const origin = 'https://www.brand.example';
  const post = vi.spyOn(window.parent, 'postMessage').mockImplementation(() => undefined);
  const messages = new BetSlipPostMessagesClass(origin);

  beforeEach(() => post.mockClear());

  it.each([
    [{ type: 'wagerCount', number: 0 }, () => messages.NotifyWagerCounts(0)],
    [{ type: 'notify', id: 1, msj: 'Bet found' }, () => messages.Notify(1)],
    [{ type: 'notify', id: 2, msj: 'Bet not found' }, () => messages.Notify(2)],
    [{ type: 'navigation', section: 'mybets' }, () => messages.NotifyNavigationOpenBets()],
    [{ type: 'player_line_type', linetype: 3 }, () => messages.NotifyTypeLineType('F')],
    [{ type: 'player_line_type', linetype: 0 }, () => messages.NotifyTypeLineType('H')],
  ])('posts %j to the embedding page alone', (message, notify) => {
    notify();
    expect(post.mock.calls).toEqual([[message, origin]]);
  });

  it('posts nothing for an unknown notice, nor without an origin', () => {
    messages.Notify(3);
    new BetSlipPostMessagesClass('').NotifyWagerCounts(1);
    expect(post).not.toHaveBeenCalled();
  });

  const wager = (kind: RiskWin, Amount: number, ...odds: number[]): CompiledDetails => ({
    WagerType: 0,
    RiskWin: kind,
    Amount,
    CompiledLineDetailsList: odds.map((Odds) => ({ IdSport: 'NBA', Odds, OriginalOdds: Odds })),
  });

  it.each([
    ['nothing', [], 0],
    ['a risk and a favourite', [wager(RiskWin.Risk, 50, -110), wager(RiskWin.Win, 100, -110)], 160],
    ['an underdog', [wager(RiskWin.Risk, 50), wager(RiskWin.Win, 100, 150)], 116.6667],
    ['no line to price', [wager(RiskWin.Win, 100)], 0],
  ])('sums the risk of %s', (_name, CompiledDetailsList, amount) => {
    messages.NotifyInsufficientBalance({ Details: [{}, { CompiledDetailsList }] });
    expect(post).toHaveBeenCalledWith(
      { type: 'insufficientBalance', AttentWagerAmount: expect.closeTo(amount, 4) as number },
      origin,
    );
  });
});
