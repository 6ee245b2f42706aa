import type { AccessFullCashierResultDto } from '../models/cashier-session';
import type { PlayerDto } from '../models/player';
import type { Place } from './Services/cashier-sessions';

/**
 * The address of the full cashier web site, which lets the player in where the server granted it; empty for
 * a token with letters that it can't carry.
 */
export function fullCashierLink(
  { config, host }: Place,
  { Player = '' }: PlayerDto,
  access: AccessFullCashierResultDto | null | undefined,
): string {
  if (!access?.IsSuccess) {
    const address = (config.CashierUrl ?? '') + encodeURIComponent(Player);
    return `${address}&idSite=${host.IdSite}`;
  }
  const { Id, IdCustomer, IsAgent, IdSite, Token, Ip } = access;
  const values = [Id, IdCustomer, Player, IsAgent, IdSite, Token, Ip].join(':');
  try {
    return `${host.CashierUrl}?access=${encodeURIComponent(btoa(values))}`;
  } catch {
    return '';
  }
}
