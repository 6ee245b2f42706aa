import { readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

const types: Readonly<Record<string, string>> = {
  // Some outside pages have no ending, or that of their server.
  '': 'text/html; charset=utf-8',
  '.aspx': 'text/html; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.woff2': 'font/woff2',
};
const packed = new Set(['.jpg', '.png', '.woff2']);

/** The best one first. Browsers take it from secure addresses and from this machine only. */
const encodings = {
  br: (plain: Buffer) =>
    brotliCompressSync(plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } }),
  gzip: (plain: Buffer) => gzipSync(plain),
};
type Encoding = keyof typeof encodings;

interface File {
  readonly changed: number;
  readonly plain: Buffer;
  readonly encoded: Partial<Record<Encoding, Buffer>>;
}

const files = new Map<string, File>();

/** Sends a file below the folder; false when there is none. */
export function sendFile(
  folder: string,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
): boolean {
  const name = join(folder, normalize(`/${path}`));
  const file = name.startsWith(folder + sep) ? read(name) : undefined;
  if (!file) return false;

  const accepted = packed.has(extname(name)) ? '' : String(request.headers['accept-encoding']);
  const encoding = (['br', 'gzip'] as const).find((one) => accepted.includes(one));
  // The build puts a hash of the content into the names of what it makes.
  const isNamedByContent = /-[\w-]{8}\.(js|css|woff2)$/.test(name);
  response.writeHead(200, {
    'Content-Type': types[extname(name)] ?? 'application/octet-stream',
    'Cache-Control': isNamedByContent ? 'public, max-age=31536000, immutable' : 'no-cache',
    ...(encoding && { 'Content-Encoding': encoding }),
  });
  response.end(
    encoding ? (file.encoded[encoding] ??= encodings[encoding](file.plain)) : file.plain,
  );
  return true;
}

function read(name: string): File | undefined {
  const entry = statSync(name, { throwIfNoEntry: false });
  if (!entry?.isFile()) return undefined;
  const known = files.get(name);
  if (known?.changed === entry.mtimeMs) return known;

  const file = { changed: entry.mtimeMs, plain: readFileSync(name), encoded: {} };
  files.set(name, file);
  return file;
}
