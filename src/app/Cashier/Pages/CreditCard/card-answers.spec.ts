import { depositVerdict, saveVerdict } from './card-answers';

describe('A deposit by card', () => {
  it.each([
    [{ StatusCode: 1 }, 'accepted'],
    [{}, { is: 'unknown', text: 'Cashier.RequestUnknown' }],
    [
      { IdTypeStatusCode: 0, StatusCode: -17 },
      { is: 'unknown', more: ['Cashier.CreditCard.ErrorCreditingFunds', 'Code: 0-17'] },
    ],
    [
      { IdTypeStatusCode: 0, StatusCode: -7, ErrorCode: 'ErrorL2' },
      {
        text: 'Cashier.GenericErrors.ErrorInProcess',
        more: ['Home.Details', 'Cashier.ErrorLimits.ErrorL2'],
      },
    ],
    [
      { IdTypeStatusCode: 0, StatusCode: -14 },
      { text: 'Cashier.ErrorInsertTransaction', more: [] },
    ],
    [
      { IdTypeStatusCode: 0, StatusCode: -9 },
      { text: 'Cashier.CreditCard.CardItsExpired', more: ['Code: 0-9'] },
    ],
    [
      { IdTypeStatusCode: 1, StatusCode: -6 },
      { text: 'Cashier.CreditCard.ProblemasInCard', more: [], isWarning: true },
    ],
    [
      { IdTypeStatusCode: 1, StatusCode: -9 },
      { text: 'Cashier.CreditCard.LackInfoLastName', more: ['Code: 1-9'] },
    ],
    [
      { IdTypeStatusCode: 2, StatusCode: -9 },
      { text: 'Cashier.CreditCard.LackInfoEmail', more: ['Code: 2-9'] },
    ],
    [
      { IdTypeStatusCode: 2, StatusCode: -16 },
      { text: 'Cashier.ErrorLimits.ErrorL1', more: ['Code: 2-16'] },
    ],
    [
      { IdTypeStatusCode: 2, StatusCode: -20 },
      { text: 'Cashier.ErrorGeneric', more: ['Code: 2-20'] },
    ],
    [
      { IdTypeStatusCode: 2, StatusCode: -21 },
      { text: 'Cashier.CreditCard.InvalidCVV', more: ['Code: 2-21'] },
    ],
    [
      { IdTypeStatusCode: 4, StatusCode: -8 },
      { text: 'Cashier.ErrorGeneric', more: ['Code: 4-8'] },
    ],
  ])('answered %j', (answer, verdict) => {
    const found = depositVerdict(answer);
    if (typeof verdict === 'string') expect(found).toBe(verdict);
    else expect(found).toMatchObject(verdict);
  });
});

describe('A card that is saved', () => {
  it.each([
    [{ IdTypeStatusCode: 0, StatusCode: 1 }, 'accepted'],
    [null, { text: 'Cashier.ErrorGeneric', more: [] }],
    [{}, { text: 'Cashier.ErrorGeneric', more: [] }],
    [{ IdTypeStatusCode: 0, StatusCode: -3 }, { text: 'Cashier.CreditCard.GenericError3' }],
    [
      { IdTypeStatusCode: 0, StatusCode: -5 },
      { text: 'Cashier.CreditCard.CardalreadyRegister', isWarning: true },
    ],
    [{ IdTypeStatusCode: 2, StatusCode: -5 }, { more: ['Code: 2-5'] }],
    [
      { IdTypeStatusCode: 1, StatusCode: -8 },
      { text: 'Cashier.CreditCard.LackInfoName', more: ['Code: 1-8'] },
    ],
  ])('answered %j', (answer, verdict) => {
    const found = saveVerdict(answer);
    if (typeof verdict === 'string') expect(found).toBe(verdict);
    else expect(found).toMatchObject(verdict);
  });
});
