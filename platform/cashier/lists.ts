/*
 * Answers the calls that fill the cashier's pages with choices: the player's details, payment
 * methods, preset amounts, places, banks, currencies and rates. Lists handed to told are mapped
 * once, when the module loads; the others are built for each call from the player, the query or
 * the currency table. None of the handlers here books or stores anything. Dollar amounts are
 * multiplied by a currency's rate, the reverse of the division that gives a transaction its worth.
 */
import type { BankModel, CurrencyDto } from '../../src/app/Cashier/Models/banks.ts';
import type {
  CurrencyToloDto,
  ExchangeRateDto,
  PresetAmountDepositModel,
} from '../../src/app/Cashier/Models/currencies.ts';
import type { CountryDto, CustomerModel, StateDto } from '../../src/app/Cashier/Models/customer.ts';
import { TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';
import type { PaymentMethodDto } from '../../src/app/Cashier/Models/payment-methods.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { countries, statesOf } from '../places.ts';
import { playerOf, told } from './counter.ts';
import { currencies, currencyOf, methods } from './methods.ts';
import { accountTypes, bankCurrency, identifications } from './saved-accounts.ts';

function customerOf(call: Call): CustomerModel {
  const { details } = playerOf(call);
  const Country = details.Country?.CountryCode;
  // The player's details hold the state by name, but the answer carries its code. A name that the
  // country's list lacks leaves the state undefined.
  const state = statesOf(Country).find(({ name }) => name === details.State?.State);
  return {
    Name: details.Name,
    LastName: details.LastName,
    LastName2: details.LastName2,
    DateOfBirth: details.DateOfBirth,
    Country,
    State: state?.code,
    City: details.City,
    ZipCode: details.Zip,
  };
}

const { Usd, Mxn } = TlIdCurrencyEnum;
/** One of them takes no transfers yet. */
const banks = [
  { id: 1, name: 'Foundry Savings Bank', currencies: [Usd] },
  { id: 2, name: 'Banco del Puerto Norte', currencies: [Usd, Mxn] },
  { id: 3, name: 'Cooperativa del Valle', currencies: [] },
];

/** In US dollars. */
const presets = [25, 50, 100, 250, 500];

/** Who the player is, and what the pages let them choose from. */
export const lists: Readonly<Record<string, Operation>> = {
  'Player/GetCustomerDetails': get(customerOf),
  'Player/GetPaymentMethodsByPlayer': get(
    told(methods.map(({ id, name }): PaymentMethodDto => ({ Id: id, Name: name }))),
  ),
  'Player/GetPresetAmount': post((call): PresetAmountDepositModel[] => {
    playerOf(call);
    // If no currency is found the rate is 1, and the presets go out as plain dollar amounts. With
    // a rate of 20, the preset of 25 would become 500.
    const { rate = 1 } = currencyOf(Number(call.query['IdCurrency'])) ?? {};
    return presets.map((amount) => ({ Amount: amount * rate }));
  }),
  'Player/GetCountries': post(
    told(countries.map(({ code, name }): CountryDto => ({ Country: name, idISOCountry: code }))),
  ),
  'Player/GetStateByCountry': post((call): StateDto[] => {
    playerOf(call);
    return statesOf(call.query['IdCountry']).map(({ code, name }) => ({
      State: name,
      idISOState: code,
    }));
  }),
  'Player/GetTypeIdentification': post(told(identifications)),
  'Player/GetTypeAccount': post(told(accountTypes)),
  'Player/GetBanks': get(told(banks.map(({ id, name }): BankModel => ({ Id: id, Name: name })))),
  'Player/GetCurrencyOfBank': post((call): CurrencyDto[] => {
    playerOf(call);
    // A missing BankId turns into NaN, which equals no id, so the answer is an empty list rather
    // than an error.
    const bank = banks.find(({ id }) => id === Number(call.query['BankId']));
    // An id without a currency is dropped by the empty array, so bankCurrency is never handed
    // undefined.
    return (bank?.currencies ?? []).flatMap((id) => currencyOf(id) ?? []).map(bankCurrency);
  }),
  'Player/GetToloCurrencies': post(
    told(
      currencies.map(({ id, Code, Description }): CurrencyToloDto => ({
        Id: id,
        Code,
        Name: Description,
        Description,
      })),
    ),
  ),
  'Public/GetExchangeRatesByCurrencies': get((): ExchangeRateDto[] =>
    currencies
      .filter(({ id }) => id !== Usd)
      .map(({ Code, rate }) => ({ Currency: { Code }, FlatPrice: rate })),
  ),
};
