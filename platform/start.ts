import { networkInterfaces } from 'node:os';
import { build } from '../tools/build.ts';
import { openAccounts } from './accounts.ts';
import { createPlatform } from './server.ts';

const port = Number(process.env['PORT'] || 4200);
if (!Number.isInteger(port) || port < 1 || port > 65_535) {
  console.error('PORT is a number from 1 to 65535.');
  process.exit(1);
}
// Reachable from this machine alone, unless somebody wants to try it on a phone.
const host = process.env['HOST'] || '127.0.0.1';
// With the development server in front, which has this port, the platform answers for itself only.
const clientPort = process.env['CLIENT_PORT'];
const client = clientPort ? undefined : build();

const server = createPlatform(client);
server.on('error', (failure: NodeJS.ErrnoException) => {
  const reason =
    failure.code === 'EADDRINUSE'
      ? `Port ${port} is in use. Choose another one: PORT=${port + 10} npm start`
      : failure.message;
  console.error(reason);
  process.exit(1);
});
server.listen(port, host, () => {
  const address = `http://${nameOf(host)}:${clientPort ?? port}`;
  const accounts = openAccounts().map(({ name, password }) => `${name} / ${password}`);
  console.log(`
  The client      ${address}
  Its platform    ${address}/control
  Log in with     ${accounts.join('\n                  ')}
`);
});

/** The name that another machine finds this one by, when it may. */
function nameOf(address: string): string {
  if (address === '127.0.0.1') return 'localhost';
  if (address !== '0.0.0.0') return address;
  const known = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  return known.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? address;
}
