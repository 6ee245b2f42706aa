import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';

const shell = process.platform === 'win32';

/** Runs a command of the project, and ends this script with its status where it fails. */
export function run(command: string, ...args: string[]): void {
  const { status } = spawnSync(command, args, { stdio: 'inherit', shell });
  if (status !== 0) process.exit(status ?? 1);
}

/**
 * Runs commands side by side, and shows what each has said in one piece when it has ended. Those that fail
 * come last, and end this script.
 */
export async function runTogether(...commands: readonly string[]): Promise<void> {
  const failures: string[] = [];
  const start = performance.now();
  await Promise.all(
    commands.map(async (line) => {
      const [command = '', ...args] = line.split(' ');
      const child = spawn(command, args, { stdio: ['ignore', 'pipe', 'pipe'], shell });
      let output = '';
      for (const stream of [child.stdout, child.stderr]) {
        stream.setEncoding('utf8').on('data', (text: string) => (output += text));
      }
      const [status] = (await once(child, 'close')) as [number | null];
      const seconds = Math.round((performance.now() - start) / 1000);
      const told = `\n${status === 0 ? '✓' : '✗'} ${line} (${seconds} s)\n${output}`;
      if (status === 0) console.log(told.trimEnd());
      else failures.push(told);
    }),
  );
  if (!failures.length) return;
  console.error(failures.join(''));
  process.exit(1);
}
