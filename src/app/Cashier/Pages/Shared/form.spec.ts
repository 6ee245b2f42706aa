import { Form } from './form';

interface Values {
  readonly Country: { readonly code: string } | undefined;
  readonly State: { readonly code: string } | null | undefined;
  readonly Bank: string;
  readonly City: string;
}

const fresh = (): Values => ({ Country: undefined, State: undefined, Bank: '', City: '' });

describe('Form', () => {
  it('wants each text filled and each record chosen, where there are any', () => {
    const form = new Form(fresh);
    expect(form.problems()).toEqual({});
    expect(form.press()).toBeUndefined();
    expect(Object.keys(form.problems())).toEqual(['Country', 'State', 'Bank', 'City']);
    form.choose('Country', { code: 'MX' });
    form.choose('State', null);
    form.write('Bank', 'Norte');
    form.write('City', 'Tepic');
    expect(form.press()).toMatchObject({ Country: { code: 'MX' }, City: 'Tepic' });
  });

  it('opens with what was stored, where nulls are nothing', () => {
    const form = new Form(fresh);
    const stored = { Country: { code: null }, State: { code: 'NAY', name: null }, Bank: null };
    form.fill(JSON.parse(JSON.stringify({ ...stored, City: 'Tepic' })) as Partial<Values>);
    expect(form.values()).toEqual({ ...fresh(), State: stored.State, City: 'Tepic' });
    expect(form.press()).toBeUndefined();
  });

  it('empties what belonged to another choice, and nothing else', () => {
    const form = new Form(fresh, {}, { State: 'Country', Bank: 'State' });
    form.choose('Country', { code: 'MX' });
    form.choose('State', { code: 'NAY' });
    form.write('Bank', 'Norte');
    form.write('City', 'Tepic');
    form.choose('Country', { code: 'PE' });
    expect(form.values()).toEqual({ ...fresh(), Country: { code: 'PE' }, City: 'Tepic' });
  });
});
