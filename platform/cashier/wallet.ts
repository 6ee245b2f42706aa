import type { CreditCardInfoDto } from '../../src/app/Cashier/Models/credit-card.ts';

/** A card that a player keeps with the cashier. */
export interface StoredCard {
  readonly player: string;
  readonly number: string;
  readonly month: number;
  readonly year: number;
  readonly id: number;
  details: Pick<CreditCardInfoDto, 'Address'>;
}

/** Two players have cards: one of them still lacks its address. */
export function openWallets(): StoredCard[] {
  const Address = {
    Address: '14 Foundry Street',
    City: 'Wolverton',
    PostalCode: '80203',
    // The lists name it otherwise.
    Country: { Country: 'USA', idISOCountry: 'US' },
    State: { State: 'Colorado', idISOState: 'CO' },
  };
  const year = new Date().getFullYear() + 2;
  return ['mdelgado81', 'lsolano'].flatMap((player, index) => [
    {
      id: 301 + 2 * index,
      player,
      number: '4000120034001017',
      month: 9,
      year,
      details: { Address },
    },
    { id: 302 + 2 * index, player, number: '5100120034002148', month: 4, year, details: {} },
  ]);
}

/** As the client sees it: without its number. */
export function listed({ id, number, month, year, details }: StoredCard): CreditCardInfoDto {
  return {
    Id: id,
    IdTypeCreditCard: { 4: 1, 5: 2 }[Number(number[0])] ?? 0,
    Last4DigitsCC: number.slice(-4),
    Exp_Month: String(month).padStart(2, '0'),
    Exp_Year: String(year).slice(-2),
    ...details,
  };
}
