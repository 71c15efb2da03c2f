/*
 * Joins one game on three kinds of screen in turn, takes pictures before and after the start
 * button, and prints the errors found.
 */
import { openGame } from '/work/wt-login/test/play.ts';
const game = await openGame();
for (const device of ['desktop','wide','phone'] as const) {
  const p = await game.join(device);
  p.page.on('console', (m) => m.type() === 'error' && console.log(m.text()));
  await p.sees('LoginInitWnd');
  await p.shot(`${device}-start`);
  await p.tap('LoginInitWnd.btnStart');
  await p.sees('LoginWnd');
  await p.shot(`${device}-login`);
  console.log(p.errors);
}
await game.close();
