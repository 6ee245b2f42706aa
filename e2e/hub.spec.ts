import type { ESportsDto } from '../src/app/models/esports.ts';
import { expect, test } from './play.ts';

/** What the test uses of the protocol's own library. */
interface Library {
  hubConnection(url: string): {
    createHubProxy(name: string): {
      on(event: string, heard: (content: ESportsDto) => void): void;
      invoke(method: string, argument: string): PromiseLike<unknown>;
    };
    start(): PromiseLike<unknown>;
    stop(): void;
  };
}
declare const $: Library;

test("the demo hub speaks the protocol of the protocol's own library", async ({
  page,
  platform,
}) => {
  await page.goto('/control');
  await page.addScriptTag({ path: 'node_modules/jquery/dist/jquery.js' });
  await page.addScriptTag({ path: 'node_modules/signalr/jquery.signalR.js' });
  const lines = await page.evaluate(async () => {
    const connection = $.hubConnection('/hub');
    const hub = connection.createHubProxy('ESportsRealTime');
    const snapshot = new Promise<ESportsDto>((arrived) => hub.on('SuccessConnect', arrived));
    await connection.start();
    await hub.invoke('Connect', btoa('mdelgado81:halfpoint'));
    const { Leagues, Matches } = await snapshot;
    connection.stop();
    return { leagues: Leagues?.map(({ Name }) => Name), first: Matches?.[0]?.Description };
  });
  expect(lines.leagues).toEqual(['Vanguard', 'Hexline', 'Deadline', 'Emberfall', 'Pitch 27']);
  expect(lines.first).toBe('Rook Theory vs Glass Harbor');
  await expect.poll(() => platform.guests()).toBe(0);
});
