import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { bodyOf } from './body.ts';
import { sendDrawing } from './casino/drawing.ts';
import { control } from './control/control.ts';
import { lobbyMethods } from './esports/lobby.ts';
import { sendFile } from './files.ts';
import { hubOperations, openSockets } from './hub/hub.ts';
import { type Call, type Operation } from './operation.ts';
import { Refusal } from './refusal.ts';
import { cashierOperations } from './operations/cashier.ts';
import { casinoOperations } from './operations/casino.ts';
import { locationServices } from './operations/locate.ts';
import { playerOperations } from './operations/player.ts';
import { productOperations } from './operations/products.ts';
import { signUpOperations } from './operations/signup.ts';
import { siteOperations } from './operations/site.ts';
import { sportsbookOperations } from './operations/sportsbook.ts';
import { keepWaiting, takeSwitch } from './switches.ts';
import { note, worldOf } from './world.ts';

/** The servers by the path that their addresses begin with. */
const servers: Readonly<Record<string, Readonly<Record<string, Operation>>>> = {
  api: {
    ...siteOperations,
    ...playerOperations,
    ...casinoOperations,
    ...productOperations,
    ...sportsbookOperations,
  },
  core: { ...siteOperations, ...signUpOperations },
  cashier: cashierOperations,
  hub: hubOperations,
  locate: locationServices,
};
/** Two servers have operations of the same name: the switches and notes tell the cashier's apart. */
const prefixes: Readonly<Record<string, string>> = { cashier: 'cashier/' };

/** Every server of the platform, and the client's own files where there are any. */
export function createPlatform(client?: string): Server {
  const server = createServer((request, response) => {
    handle(request, response, client).catch((failure: unknown) => {
      console.error(failure);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  openSockets(server, lobbyMethods);
  return server;
}

async function handle(
  request: IncomingMessage,
  response: ServerResponse,
  client: string | undefined,
): Promise<void> {
  const host = request.headers.host ?? 'localhost';
  const url = new URL(request.url ?? '/', `http://${host}`);
  const path = pathOf(url);
  if (path === undefined) return void response.writeHead(400).end();

  const [, server = '', operation = ''] = /^\/([^/]*)\/?(.*)$/.exec(path) ?? [];
  const operations = servers[server];
  if (operations) {
    const name = (prefixes[server] ?? '') + operation;
    return answer(request, response, url, name, operations[operation]);
  }
  if (server === 'control') return control(request, response, url, operation);
  // Pictures, and the pages of other houses that the client frames.
  if (server === 'pictures' || server === 'outside') {
    const folder = `platform/${server}`;
    const isSent =
      sendFile(folder, operation, request, response) ||
      sendDrawing(operation, response) ||
      sendLogo(operation, request, response);
    if (!isSent) response.writeHead(404).end();
    return;
  }
  // Every address without a file's ending is a page of the client.
  const file = extname(path) ? path : '/index.html';
  if (!client || !sendFile(client, file, request, response)) response.writeHead(404).end();
}

/** The platform's logo of a brand is the one that the brand's build begins with. */
function sendLogo(path: string, request: IncomingMessage, response: ServerResponse): boolean {
  const [, brand] = /^([^/]+)\/logo\.png$/.exec(path) ?? [];
  return !!brand && sendFile('brands', `${brand}/logo.svg`, request, response);
}

function pathOf({ pathname }: URL): string | undefined {
  try {
    return decodeURIComponent(pathname);
  } catch {
    return undefined;
  }
}

async function answer(
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
  name: string,
  operation: Operation | undefined,
): Promise<void> {
  const world = worldOf(url.host);
  const body = await bodyOf(request);
  const [sign = '', credentials] = authorisationOf(request);
  const query = Object.fromEntries(url.searchParams);
  // What lets somebody in isn't written down.
  const { connectionToken, ...told } = query;
  const switched = takeSwitch(world.switches, name);
  const { status: refusal, losesAnswer } = switched;
  await keepWaiting(world, name, switched);

  let status = refusal ?? 200;
  let reply: unknown = switched.answer ?? null;
  if (!refusal && !('answer' in switched)) {
    try {
      reply = work(operation, request, { world, origin: url.origin, query, body, credentials });
    } catch (failure) {
      if (!(failure instanceof Refusal)) throw failure;
      status = failure.status;
    }
  }
  note(world, { operation: name, sign, query: told, body, status });
  if (losesAnswer) {
    // It breaks off after the first letter: a call without any answer is sent again by browsers.
    response.writeHead(200, { 'Content-Length': 9 });
    return void response.write('{', () => request.socket.destroy());
  }
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(reply ?? null));
}

function work(operation: Operation | undefined, { method }: IncomingMessage, call: Call): unknown {
  if (!operation) throw new Refusal(404);
  if (operation.verb !== method) throw new Refusal(405);
  if (call.body instanceof SyntaxError) throw new Refusal(400);
  return operation.answer(call);
}

/** The kind of the header, and the text that its base64 holds: one byte a character. */
function authorisationOf({ headers }: IncomingMessage): string[] {
  const [scheme = '', text] = (headers.authorization ?? '').split(' ');
  return text ? [scheme, Buffer.from(text, 'base64').toString('latin1')] : [scheme];
}
