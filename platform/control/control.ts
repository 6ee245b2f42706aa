import type { IncomingMessage, ServerResponse } from 'node:http';
import { bodyOf } from '../body.ts';
import { sendFile } from '../files.ts';
import { guestsOnline } from '../hub/guests.ts';
import { newTransactions } from '../cashier/transaction.ts';
import { Refusal } from '../refusal.ts';
import { openWagers } from '../sportsbook/ledger.ts';
import { worldOf } from '../world.ts';
import { act } from './actions.ts';
import { controlPage } from './page.ts';

/** The page for people, and the same actions as JSON for tests. */
export async function control(
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
  name: string,
): Promise<void> {
  // Only a browser resolves names below localhost: others name their world in the query.
  const world = worldOf(url.searchParams.get('world') ?? url.host);
  if (request.method === 'POST') {
    // Pages of other sites can't send this type without asking first.
    const isJson = request.headers['content-type'] === 'application/json';
    const body = await bodyOf(request);
    const status = isJson ? perform(() => act(world, name, body)) : 415;
    return void response.writeHead(status).end();
  }
  if (name === 'state') {
    const { received, mails, messages, switches, theme } = world;
    const wagers = world.accounts.flatMap(openWagers);
    const transactions = newTransactions(world.cashier, world.began);
    // How many clients the hub speaks with.
    const guests = guestsOnline(world.hub).length;
    const state = { received, mails, messages, switches, theme, wagers, transactions, guests };
    response.writeHead(200, { 'Content-Type': 'application/json' });
    return void response.end(JSON.stringify(state));
  }
  if (name === '') {
    response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
    return void response.end(controlPage(world));
  }
  const [folder, file] = name.startsWith('styles/')
    ? ['src/styles', name.slice('styles/'.length)]
    : ['platform/control', name];
  if (!sendFile(folder, file, request, response)) response.writeHead(404).end();
}

function perform(work: () => void): number {
  try {
    work();
    return 204;
  } catch (failure) {
    if (failure instanceof Refusal) return failure.status;
    throw failure;
  }
}
