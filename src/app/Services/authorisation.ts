import type { ReturnTokenDto } from '../models/cashier-session';
import type { AuthenticationDto } from '../models/login';
import type { PlayerDto } from '../models/player';

/** What a player's requests are signed with. */
export function credentialsOf({ Player = '', Password, Token }: PlayerDto): AuthenticationDto {
  return { AccountName: Player, Password, Token };
}

export type Headers = Readonly<Record<string, string>>;

/** How a request says who asks. Throws for a character that the header can't carry. */
export type Sign<C = AuthenticationDto> = (credentials: C) => Headers;

/** Account and password. */
export const basic: Sign = ({ AccountName, Password }) =>
  authorised('Token', `${AccountName}:${Password ?? ''}`);

/** Account, password or "-1", and the outside token where the session has one. */
export const token: Sign = (credentials) => authorised('Token', tokenText(credentials));

/** The account alone. */
export const schedule: Sign = ({ AccountName }) => authorised('Bearer', `1:${AccountName}`);

/** The cashier's own session. */
export const cashier: Sign<ReturnTokenDto> = ({ Player, Token }) =>
  authorised('Token', `${Player}:${Token}`);

/** Whether a header can carry it: no account has another name or password. */
export function isSendable(text: string): boolean {
  return !/[\u0100-\uffff]/.test(text);
}

export function tokenText({ AccountName, Password, Token }: AuthenticationDto): string {
  return [AccountName, Password || '-1', ...(Token ? [Token] : [])].join(':');
}

export function authorised(scheme: 'Token' | 'Bearer', text: string): Headers {
  return { Authorization: `${scheme} ${btoa(text)}` };
}

// Operations without credentials name a content type, also where they send nothing.
export const json = (): Headers => ({ 'Content-Type': 'application/json' });
export const urlEncoded = (): Headers => ({ 'Content-Type': 'application/x-www-form-urlencoded' });
