import { globSync, readFileSync } from 'node:fs';

type Texts = { readonly [key: string]: string | Texts };

const languages = ['en', 'es'];
const folder = 'public/assets/i18n';

/** Fails when a text is used in the client, or named by the demo platform, and a language lacks it. */
export function checkTexts(): void {
  const brands = globSync(`${folder}/*/`).map((path) => path.split('/').at(-1) ?? '');
  const problems = brands.flatMap((brand) => {
    const known = languages.map((language) => keysOf(brand, language));
    const namespaces = new Set(known.flatMap((keys) => [...keys].map((key) => key.split('.')[0])));
    const used = usedKeys(namespaces);
    return languages.flatMap((language, index) =>
      [...used]
        .filter(([key]) => !known[index]?.has(key))
        .map(([key, file]) => `${key}: no ${language} text for ${brand} (${file})`),
    );
  });
  if (!brands.length) problems.push(`No brand has texts in ${folder}.`);
  if (problems.length) {
    console.error(problems.join('\n'));
    process.exit(1);
  }
}

/** The keys of a language as the client merges them for a brand. */
function keysOf(brand: string, language: string): Set<string> {
  const layers = [
    `${language}`,
    `cashier_${language}`,
    `${brand}/${language}`,
    `route_${language}`,
  ];
  return new Set(
    layers.flatMap((layer) => {
      const texts = JSON.parse(readFileSync(`${folder}/${layer}.json`, 'utf8')) as Texts;
      return flatten(texts);
    }),
  );
}

function flatten(texts: Texts, prefix = ''): string[] {
  return Object.entries(texts).flatMap(([key, value]) =>
    typeof value === 'string' ? [prefix + key] : flatten(value, `${prefix}${key}.`),
  );
}

const dotted = /['"`]([A-Za-z_]\w*(?:\.[\w +-]+)+)['"`]/g;
/** What is handed to the translations, in templates and in code. */
const translated =
  /\{\{[^}]*\|\s*translate|\b(?:instant|stream)\([^)]*|\b(?:label|heading)="[^"]*"/g;

/** Every quoted text that is a key: one that is translated, or that begins with a known namespace. */
function usedKeys(namespaces: ReadonlySet<string | undefined>): Map<string, string> {
  const files = globSync('{src/app,platform}/**/*.{ts,html}').filter(
    (file) => !file.endsWith('.spec.ts'),
  );
  const used = new Map<string, string>();
  for (const file of files) {
    const source = readFileSync(file, 'utf8');
    const shown = [...source.matchAll(translated)].map(([text]) => text).join('\n');
    for (const [quoted, key = ''] of source.matchAll(dotted)) {
      if (namespaces.has(key.split('.')[0]) || shown.includes(quoted)) used.set(key, file);
    }
  }
  return used;
}

if (import.meta.main) checkTexts();
