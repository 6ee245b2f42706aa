/*
 * Tests storing cards, paying with them and opening packed card data, with the client's own
 * packing functions on one side and the cashier's operations on the other. Each test that needs a
 * player opens a fresh world and signs in, so no card or balance carries over. Refusals are told
 * apart by their pair of codes: who refused, and why.
 */
import { describe, expect, it } from 'vitest';
import { packCard, packSecurityCode, packWalletCard } from '../../src/app/Cashier/control-data.ts';
import type { CreditCardInfoDto } from '../../src/app/Cashier/Models/credit-card.ts';
import type { GenericResultDto } from '../../src/app/Cashier/Models/transactions.ts';
import type { ReturnTokenDto } from '../../src/app/models/cashier-session.ts';
import { brands, buildSettings } from '../brands.ts';
import { cashierOperations } from '../operations/cashier.ts';
import { createWorld, note } from '../world.ts';
import { openCard } from './card-data.ts';
import { newTransactions } from './transaction.ts';

const [brand] = brands;
if (!brand) throw new Error('no brand');
const site = brand.idSite;
/**
 * These are the same settings that the opening side looks up by site, so what is packed here can
 * be unpacked there.
 */
const packing = buildSettings(brand).CardPacking;

function open() {
  const world = createWorld();
  const [account] = world.accounts;
  if (!account) throw new Error('no account');
  // Calls the operation directly, without HTTP, so a refusal reaches the test as a thrown error.
  const ask = <R>(operation: string, body: object, credentials?: string): R => {
    const call = { world, origin: 'http://localhost', query: {}, body, credentials };
    return cashierOperations[`Player/${operation}`]?.answer(call) as R;
  };
  const login = { Player: account.name, Password: account.password, IdSite: String(site) };
  const credentials = `${account.name}:${ask<ReturnTokenDto>('GetSessionToken', login).Token}`;
  const cards = () => ask<CreditCardInfoDto[]>('GetCreditCardsInfo', {}, credentials);
  // Id 0 asks for a new card. The extra fields come last, so a test can spoil one after the
  // packing.
  const save = (CreditCardNumber: string, Exp_Year = '49', more: object = {}) => {
    const card = packWalletCard({ CreditCardNumber, Exp_Month: '02', Exp_Year }, packing);
    return ask<GenericResultDto>('AddUpdateCreditCard', { Id: 0, ...card, ...more }, credentials);
  };
  // Packs first and applies the extra fields afterwards. That way the request can disagree with
  // its packed data, as when Amount says 1500 while 150 was packed.
  const pay = (Cvv: string, more: object = {}, card = cards()[0]) => {
    const typed = { Cvv, Amount: '150', Ip: '2001:db8::7' };
    const body = { ...typed, ...packSecurityCode(typed, packing), IdCurrency: 1, ...more };
    return ask<GenericResultDto>(
      'DepositCreditCard',
      { ...body, CreditCardInfo: card },
      credentials,
    );
  };
  return { world, account, cards, save, pay };
}

describe('Cards', () => {
  it('are charged at once, when everything about them fits', () => {
    const { world, account, cards, pay } = open();
    const before = account.balance;
    const [card] = cards();
    const other = { ...card, Exp_Year: '99' } as CreditCardInfoDto;
    // In order: a code the bank rejects, an amount unlike the packed one, a Cvv unlike its packed
    // copy, a card that differs from its listing, and control data without the closing marker.
    expect([
      pay('018'),
      pay('017', { Amount: '1500' }),
      pay('017', { Cvv: 0 }),
      pay('017', {}, other),
      pay('017', { ControlData: btoa('1.1.1.1:150:2001:db8::7') }),
    ]).toMatchObject([
      { IdTypeStatusCode: 2, StatusCode: -21 },
      { IdTypeStatusCode: 2, StatusCode: -16 },
      { IdTypeStatusCode: 0, StatusCode: -15 },
      { IdTypeStatusCode: 0, StatusCode: -8 },
      { IdTypeStatusCode: 0, StatusCode: -15 },
    ]);
    // None of the five refusals may leave a transaction behind or move money.
    expect([newTransactions(world.cashier, world.began), account.balance]).toEqual([[], before]);
    expect(pay('017')).toMatchObject({ StatusCode: 1 });
    expect(account.balance).toBe(before + 150);
  });

  it('are stored when they are new and good, without their number in sight', () => {
    const { cards, save, pay } = open();
    const number = '4000120034007890';
    // Only the first is stored. Then come a duplicate, two numbers whose endings the bank refuses,
    // a card that expired in 2020, a number of 12 digits, and one sent in the clear.
    expect([
      save(number),
      save(number),
      save('4000120034000002'),
      save('4000120034000003'),
      save('4000120034003030', '20'),
      save('400012003400', '49'),
      save('4000120034004040', '49', { CreditCardNumber: '4000120034004040' }),
    ]).toEqual([
      { StatusCode: 1 },
      { IdTypeStatusCode: 0, StatusCode: -5 },
      { IdTypeStatusCode: 1, StatusCode: -6 },
      { IdTypeStatusCode: 0, StatusCode: -6 },
      { IdTypeStatusCode: 0, StatusCode: -7 },
      { IdTypeStatusCode: 0, StatusCode: -3 },
      { IdTypeStatusCode: 0, StatusCode: -3 },
    ]);
    // One of the seven was added to the two that the player had from the start.
    expect(cards()).toHaveLength(3);
    expect(JSON.stringify(cards())).not.toContain(number);
    // New cards go to the end of the list, so index 2 is the stored one, and 890 are its last
    // three figures.
    expect(pay('890', {}, cards()[2])).toMatchObject({ StatusCode: 1 });
  });

  it('pay once as they are typed', () => {
    const card = {
      CardNumber: '4000120034001017',
      CVV: '017',
      ExpiredMonth: '9',
      ExpiredYear: '2049',
    };
    const request = packCard(card, packing);
    const expected = { number: card.CardNumber, code: 17, month: 9, year: 2049 };
    expect(openCard(request, site)).toEqual(expected);
    // A code in the clear spoils the request, even though the packed data still fit.
    expect(openCard({ ...request, CVV: 17 }, site)).toBeUndefined();
    // The fields stand in the right order, but the code is not masked, so undoing the mask gives
    // no whole number.
    expect(
      openCard({ ...request, ControlData: btoa('4000120034001017:17:9:2049') }, site),
    ).toBeUndefined();
  });

  it('leave nothing in the notes of received calls', () => {
    const { world } = open();
    const body = {
      Amount: '150',
      Cvv: 17,
      CreditCardInfo: { Id: 301, ControlData: 'x', Exp_Month: '09' },
    };
    note(world, { operation: '', sign: '', query: {}, body, status: 200 });
    // The code, the control data and the expiry month are dropped, inside the nested card too,
    // while the amount and the card's Id stay.
    expect(world.received.at(-1)?.body).toEqual({ Amount: '150', CreditCardInfo: { Id: 301 } });
  });
});
