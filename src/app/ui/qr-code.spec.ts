import { decodeQR } from 'qr/decode.js';
import { draw } from './qr-code';

/** What a camera sees of the drawing. */
function read(text: string): string {
  const { size, path } = draw(text) ?? { size: 0, path: '' };
  const scale = 4;
  const width = size * scale;
  const data = new Uint8Array(3 * width * width).fill(255);
  for (const [, x, y] of path.matchAll(/M(\d+) (\d+)h1v1h-1z/g)) {
    for (let row = 0; row < scale; row++) {
      const start = (Number(y) * scale + row) * width + Number(x) * scale;
      data.fill(0, 3 * start, 3 * (start + scale));
    }
  }
  return decodeQR({ width, height: width, data });
}

describe('A QR code', () => {
  it.each(['0x52908400098527886E0F7030069857D2E4169EE7', 'año 2026 · 漢字'])('holds %s', (text) => {
    expect(read(text)).toBe(text);
  });

  it.each([
    ['nothing', ''],
    ['a text that is too long', 'a'.repeat(3000)],
  ])('is left out for %s', (_case, text) => {
    expect(draw(text)).toBeUndefined();
  });
});
