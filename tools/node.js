// Runs a script with this project's own Node, once the packages are installed and no older than the
// lock file. Any Node from 20 on can run this file: it uses built-ins only.
import { spawn, spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';

const time = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

if (time('node_modules/.package-lock.json') < time('package-lock.json')) {
  console.log('Installing the packages: about half a minute.');
  const { npm_node_execpath: node, npm_execpath: npm } = process.env;
  const { status } = spawnSync(node, [npm, 'ci', '--loglevel=error'], { stdio: 'inherit' });
  if (status !== 0) {
    console.error('The packages could not be installed. Is there a network? Then try again.');
    process.exit(1);
  }
}

// npm has put node_modules/.bin first in PATH, and the project's Node lies there.
const child = spawn('node', process.argv.slice(2), {
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
child.on('exit', (code) => process.exit(code ?? 1));
