/*
 * Enters the game once, then runs the command line arguments in order as steps on that one page,
 * printing page errors as they come.
 */
import { openGame } from '../test/play.ts';
import { samples } from '../test/tour/samples.ts';
const game = await openGame();
const p = await game.enter('诸葛亮', (process.env.DEV as any) ?? 'desktop');
p.page.on('console', (m) => m.type() === 'error' && console.log(m.text()));
p.page.on('pageerror', (e) => console.log(e.stack));
await p.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
const steps = process.argv.slice(2);
let n = 0;
for (const s of steps) {
  // A failed step prints its first three lines, and the next still runs.
  try {
  if (s.startsWith('show:')) await p.show(s.slice(5), samples[s.slice(5)]);
  else if (s.startsWith('wait:')) await p.page.waitForTimeout(Number(s.slice(5)));
  else if (s.startsWith('eval:')) console.log(JSON.stringify(await p.page.evaluate(s.slice(5))));
  else if (s === 'shot') await p.shot(`step${n++}`);
  else await p.tap(s);
  } catch (e) { console.log(s, (e as Error).message.split('\n').slice(0,3).join(' ')); }
  // Gives the page time to settle, after a failed step too.
  await p.page.waitForTimeout(400);
}
await game.close();
