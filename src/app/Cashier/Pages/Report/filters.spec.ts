import { filterRows, type FiltersDataDto, freshFilters, searchFor } from './filters';

const rows = [
  { IdTransaction: 120, IdPaymentMethod: 10, IdTransactionType: 1, IdTransStatus: 1 },
  { IdTransaction: 312, IdPaymentMethod: 10, IdTransactionType: 2, IdTransStatus: 1 },
  { IdTransaction: 405, IdPaymentMethod: 8, IdTransactionType: 7, IdTransStatus: 2 },
];

describe('The filters of the report', () => {
  it.each<[Partial<FiltersDataDto>, number[]]>([
    [{}, [120, 312, 405]],
    [{ IdTransaction: '12' }, [120, 312]],
    [{ IdTransaction: '0' }, [120, 312, 405]],
    [{ IdTransaction: 'abc' }, [120, 312, 405]],
    [{ IdTransaction: '-12' }, [120, 312, 405]],
    [{ IdTransactionType: '1', IdStatus: '1' }, [120]],
    [{ IdPaymentMethod: '10', IdTransaction: '3' }, [312]],
    [{ IdStatus: '3' }, []],
  ])('%o leave %o', (chosen, left) => {
    const shown = filterRows(rows, { ...freshFilters(), ...chosen });
    expect(shown.map(({ IdTransaction }) => IdTransaction)).toEqual(left);
  });

  it('begin with the last eight days by UTC, and can be without an end', () => {
    const filters = freshFilters(new Date('2026-12-11T02:00:00Z'));
    expect(searchFor(filters)).toEqual({
      DateStart: '2026-12-04T00:00:00.000Z',
      DateEnd: '2026-12-11T00:00:00.000Z',
      IdPaymentMethod: 0,
    });
    expect(searchFor({ ...filters, EndDate: '' })).toMatchObject({ DateEnd: null });
  });
});
