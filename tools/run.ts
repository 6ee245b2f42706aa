import { spawnSync } from 'node:child_process';

/** Runs a command of the project, and ends this script with its status where it fails. */
export function run(command: string, ...args: string[]): void {
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}
