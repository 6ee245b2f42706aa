import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** Compressed JavaScript that a browser fetches before the login page shows. Raise it knowingly. */
const limit = 160_000;

interface Output {
  readonly entryPoint?: string;
  readonly imports: readonly { readonly path: string; readonly kind: string }[];
}

export function checkSize(folder: string): void {
  const stats = readFileSync(join(folder, '..', 'browser-stats.json'), 'utf8');
  const { outputs } = JSON.parse(stats) as { outputs: Record<string, Output> };

  const fetched = new Set<string>();
  const fetch = (file: string): void => {
    if (fetched.has(file) || !file.endsWith('.js')) return;
    fetched.add(file);
    for (const { path, kind } of outputs[file]?.imports ?? []) {
      if (kind === 'import-statement') fetch(path);
    }
  };
  for (const [file, { entryPoint }] of Object.entries(outputs)) {
    // The login page is part of it.
    if (entryPoint === 'src/main.ts') fetch(file);
  }

  const size = [...fetched]
    .map((file) => gzipSync(readFileSync(join(folder, file))).length)
    .reduce((sum, length) => sum + length, 0);
  console.log(`JavaScript before the login page: ${size} bytes of ${limit}, compressed.`);
  if (!size || size > limit) {
    console.error('That is more than the limit in tools/size.ts.');
    process.exit(1);
  }
}
