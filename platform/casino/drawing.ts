import type { ServerResponse } from 'node:http';
import { scenes, things } from './art.ts';

const grounds = ['#7a1526', '#1f6e8c', '#4a2a68', '#0c4f8a', '#1b6b4a', '#8a4b1f', '#2b2f7a'];

/** Draws the picture of a product that has no file: what its name tells of, or the name itself. */
export function sendDrawing(path: string, response: ServerResponse): boolean {
  const [, slug] = /^Products\/([\w-]+)\.svg$/.exec(path) ?? [];
  if (!slug) return false;
  const words = slug.split('-');
  const scene = find(scenes, words) ?? plainGround(slug);
  response.writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'no-cache' });
  response.end(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 90">${scene}${find(things, words) ?? written(words)}</svg>`,
  );
  return true;
}

/** Of the first word that has one; several of a thing are drawn as one. */
function find(drawings: ReadonlyMap<string, string>, words: readonly string[]): string | undefined {
  const found = words.map((word) => drawings.get(word) ?? drawings.get(word.replace(/s$/, '')));
  return found.find((drawing) => drawing);
}

function plainGround(slug: string): string {
  const sum = [...slug].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return `<path fill="${grounds[sum % grounds.length]}" d="M0 0h120v90H0z"/>
    <path fill="#fff" fill-opacity=".08" d="M120 0v90H40z"/>`;
}

function written(words: readonly string[]): string {
  const top = 50 - (words.length - 1) * 9;
  const lines = words.map(
    (word, index) =>
      `<text x="10" y="${top + index * 18}">${word.charAt(0).toUpperCase()}${word.slice(1)}</text>`,
  );
  return `<g fill="#fff" font-family="sans-serif" font-weight="700" font-size="16">${lines.join('')}</g>`;
}
