/**
 * Films a page of `dist/`, moment by moment, however slow the machine: `npx tsx tools/film.ts 'tour.html?FightSheet#blade' 0 3000 150`
 * leaves a picture of every 150 ms from 0 to 3000 side by side in `shots/film.png`. `--phone` takes a phone, `--wide 500` larger
 * pictures, `--clip 300,100,400,240` a part of the page.
 */
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { devices } from '../test/play.ts';
import { openBrowser, openPage, serveSite } from './site.ts';

const { positionals, values } = parseArgs({ allowPositionals: true, options: { phone: { type: 'boolean' }, wide: { type: 'string', default: '400' }, clip: { type: 'string' }, out: { type: 'string', default: 'shots/film.png' } } });
const [path, from, to, step] = [positionals[0], ...positionals.slice(1).map(Number)] as [string, number, number, number];

const [x, y, width, height] = values.clip?.split(',').map(Number) ?? [];
const clip = values.clip ? { x, y, width, height } : undefined;

/** Runs in the page before anything else: time stands, and passes as `pass` says. What the browser moves by itself goes along. */
function holdTime(): void {
  let now = 0;
  let id = 0;
  const due = new Map<number, { at: number; act: (now: number) => void }>();
  const later = (act: (now: number) => void, wait: number): number => (due.set(++id, { at: now + wait, act }), id);
  const real = { timeout: window.setTimeout.bind(window), frame: window.requestAnimationFrame.bind(window) };
  performance.now = () => now;
  window.requestAnimationFrame = (act) => later(act, 1000 / 60);
  window.cancelAnimationFrame = (frame) => void due.delete(frame);
  window.setTimeout = ((act: () => void, wait = 0) => later(act, wait)) as typeof window.setTimeout;
  window.clearTimeout = (timer) => void due.delete(timer as number);

  const held = new Set<Animation>();
  const known = new WeakSet<Animation>();
  const hold = (): void => {
    for (const move of document.getAnimations()) {
      if (known.has(move)) continue;
      known.add(move);
      held.add(move);
      move.pause();
      move.currentTime = 0;
    }
  };
  const watch = (): void => {
    hold();
    real.frame(watch);
  };
  watch();
  const carryOn = (milliseconds: number): void => {
    for (const move of held) {
      // Called off, it would begin again.
      if (move.playState === 'idle' && held.delete(move)) continue;
      const next = Number(move.currentTime) + milliseconds;
      const last = Number(move.effect?.getComputedTiming().endTime);
      move.currentTime = Math.min(next, last - 0.01);
      // The browser itself brings it to its end, and tells everybody.
      if (next < last) continue;
      held.delete(move);
      move.play();
    }
  };
  Object.assign(window, {
    async pass(milliseconds: number) {
      for (const end = now + milliseconds; now < end - 0.01; ) {
        const slice = Math.min(1000 / 60, end - now);
        hold();
        carryOn(slice);
        now += slice;
        for (const [key, { at, act }] of [...due].sort((a, b) => a[1].at - b[1].at)) if (at <= now && due.delete(key)) act(now);
        // Promises are kept between two moments.
        await new Promise((done) => real.timeout(done));
      }
      await new Promise((done) => real.frame(() => real.frame(done)));
    },
  });
}

const site = await serveSite();
const browser = await openBrowser();
const options = values.phone ? devices.phone : { viewport: { width: 1000, height: 600 } };
const context = await browser.newContext(options);
// The compiler names functions through a helper that the page does not have.
await context.addInitScript('window.__name = (act) => act');
await context.addInitScript(holdTime);
const page = await context.newPage();
page.on('console', (message) => message.type() === 'error' && console.log(message.text()));
page.on('pageerror', (error) => console.log(error.stack));
await page.goto(site.url + path);
const pass = (milliseconds: number): Promise<void> => page.evaluate((ms) => (window as unknown as { pass(ms: number): Promise<void> }).pass(ms), milliseconds);
while (!(await page.locator('[data-ready]').count())) await pass(20);
await page.waitForLoadState('networkidle');
await pass(from || 1);
const pictures: string[] = [];
for (let at = from; at <= to; at += step) {
  const picture = await page.screenshot({ type: 'jpeg', quality: 90, clip });
  pictures.push(`<figure><img src="data:image/jpeg;base64,${picture.toString('base64')}"><figcaption>${at}</figcaption></figure>`);
  await pass(step);
}
const sheet = await openPage(browser, 'about:blank', { viewport: { width: 2000, height: 100 } });
sheet.setDefaultTimeout(0);
await sheet.setContent(`<style>body{margin:0;display:flex;flex-wrap:wrap;font:16px sans-serif}figure{position:relative;margin:0 2px 2px 0}img{display:block;width:${Number(values.wide) - 2}px}figcaption{position:absolute;left:4px;top:2px;color:#fff;background:#000a;padding:0 4px}</style>${pictures.join('')}`);
mkdirSync('shots', { recursive: true });
await sheet.screenshot({ path: values.out, fullPage: true });
await browser.close();
site.close();
