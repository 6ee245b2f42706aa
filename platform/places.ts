interface Place {
  /** Of two letters for a country, and up to three for a state. */
  readonly code: string;
  readonly name: string;
}

interface Country extends Place {
  readonly states: readonly Place[];
}

/** Where players live. */
export const countries: readonly Country[] = [
  country('AR', 'Argentina', { B: 'Buenos Aires', X: 'Córdoba', M: 'Mendoza' }),
  country('BR', 'Brazil', { RJ: 'Rio de Janeiro', SP: 'São Paulo' }),
  country('CL', 'Chile', { RM: 'Santiago', VS: 'Valparaíso' }),
  country('CO', 'Colombia', { ANT: 'Antioquia', DC: 'Bogotá' }),
  country('CR', 'Costa Rica', { A: 'Alajuela', C: 'Cartago', L: 'Limón', SJ: 'San José' }),
  country('MX', 'Mexico', { JAL: 'Jalisco', NLE: 'Nuevo León', SIN: 'Sinaloa' }),
  country('PE', 'Peru', { CUS: 'Cusco', LIM: 'Lima' }),
  country('US', 'United States', {
    CO: 'Colorado',
    FL: 'Florida',
    MN: 'Minnesota',
    NV: 'Nevada',
    OR: 'Oregon',
  }),
];

function country(code: string, name: string, states: Readonly<Record<string, string>>): Country {
  return { code, name, states: Object.entries(states).map(([code, name]) => ({ code, name })) };
}

export const statesOf = (code: string | undefined): readonly Place[] =>
  countries.find((one) => one.code === code)?.states ?? [];
