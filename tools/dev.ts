// The client with rebuild on change, in front of the demo platform.
import { spawn } from 'node:child_process';

const port = Number(process.env['PORT'] || 4200);
const platformPort = port + 1;
const brand = process.env['BRAND'] || 'vesper';
const target = `app:build:development${brand === 'vesper' ? '' : `,${brand}`}`;

const children = [
  spawn('node', ['--watch-path=platform', '--watch-preserve-output', 'platform/start.ts'], {
    stdio: 'inherit',
    env: { ...process.env, CLIENT_PORT: String(port), PORT: String(platformPort) },
  }),
  // The pages of other sites are asked for at this address, and not by name.
  spawn('ng', ['serve', '--host', '127.0.0.1', '--port', String(port), '--build-target', target], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, PLATFORM: `http://127.0.0.1:${platformPort}` },
  }),
];

const stop = (): void => children.forEach((child) => child.kill());
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
for (const child of children) child.on('exit', stop);
