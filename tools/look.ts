/**
 * Shows windows as a player sees them: `npx tsx tools/look.ts GeneralWnd BagWnd` opens them one after the other in the
 * running game and leaves `shots/GeneralWnd.png` and `shots/GeneralWnd-phone.png`. What a window is opened with stands in
 * `test/tour/samples.ts`, or behind its name: `RankWnd='{"page":2}'`. `--desktop` leaves the phone out, `--built` the build.
 */
import { spawnSync } from 'node:child_process';
import { openGame, type Device } from '../test/play.ts';
import { samples } from '../test/tour/samples.ts';

const wanted = process.argv.slice(2).filter((arg) => !arg.startsWith('--'));
const flag = (name: string): boolean => process.argv.includes(`--${name}`);

if (!flag('built') && spawnSync('npx', ['tsx', 'tools/build.ts', 'test'], { stdio: ['ignore', 'ignore', 'inherit'] }).status) process.exit(1);
const game = await openGame();
const devices: Device[] = flag('desktop') ? ['desktop'] : ['desktop', 'phone'];
await Promise.all(devices.map(look));
await game.close();

async function look(device: Device): Promise<void> {
  const player = await game.enter('诸葛亮', device);
  player.page.on('console', (message) => message.type() === 'error' && console.log(`${device}: ${message.text()}`));
  player.page.on('pageerror', (error) => console.log(`${device}: ${error.stack}`));
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  for (const name of wanted) {
    const [view, data] = name.split(/=(.*)/s);
    try {
      await player.show(view, data ? JSON.parse(data) : samples[view]);
      await player.sees(view);
    } catch (error) {
      console.log(`${device}: ${view}: ${(error as Error).message.split('\n')[0]}`);
    }
    await player.page.waitForTimeout(600);
    await player.shot(device === 'phone' ? `${view}-phone` : view);
    await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  }
}
