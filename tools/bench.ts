/**
 * Measures the client in a real browser, each figure beside the same made by hand: `npm run bench`. With a word,
 * `npx tsx tools/bench.ts battle`, only what moves and has it in its name.
 */
import { build } from 'vite';
import type { Page } from 'playwright-core';
import type { Row } from '../test/bench/bench.ts';
import { costOfASecond } from '../test/bench/cost.ts';
import { readingTheMap } from '../test/bench/decode.ts';
import { startOfGame } from '../test/bench/start.ts';
import { buildAssets } from './assets.ts';
import { openBrowser, openPage, serveSite } from './site.ts';
import { fail } from './trouble.ts';

/**
 * Asks for one measurement and makes two rows of it, so both figures describe the same stretch of
 * time.
 */
async function stillScreen(page: Page): Promise<Row[]> {
  const { script, layouts } = await costOfASecond(page);
  return [
    { name: 'a still window: script (ms a second)', ours: script, limit: 1 },
    { name: 'a still window: layouts (a second)', ours: layouts, limit: 0 },
  ];
}

/** Whoever only walks is moved by the browser: the page itself has next to nothing to do. */
async function walkingPeople(page: Page): Promise<Row[]> {
  await page.evaluate(() => (window as unknown as { populate(people: number): void }).populate(12));
  // The eight seconds keep the work of putting the people there out of the measured second.
  await page.waitForTimeout(8000);
  const { styles } = await costOfASecond(page);
  return [{ name: '12 people on the streets: styles reckoned (a second)', ours: styles, limit: 5 }];
}

/** What moves, on a processor slowed 4 times. */
async function moving(page: Page): Promise<Row[]> {
  // The figures come from the browser's own trace and not from the page. The page can call
  // countFrames, which records for the given seconds and returns how often the display was drawn.
  const client = await page.context().newCDPSession(page);
  let drawn = 0;
  client.on('Tracing.dataCollected', ({ value }) => (drawn += (value as { name?: string }[]).filter((event) => event.name === 'Display::DrawAndSwap').length));
  await page.exposeFunction('countFrames', async (seconds: number) => {
    // The count is shared by all calls, so each one starts it anew.
    drawn = 0;
    await client.send('Tracing.start', { traceConfig: { includedCategories: ['viz'] } });
    await page.waitForTimeout(seconds * 1000);
    // The listener must be in place before the end is asked for, or the event could pass unheard.
    // The trace data arrives before it, so the count is whole once it has come.
    const complete = new Promise((done) => client.once('Tracing.tracingComplete', done));
    await client.send('Tracing.end');
    await complete;
    return drawn;
  });
  await client.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // The function runs in the browser and cannot see variables of this module, so the word is
  // handed over as an argument.
  const rows = await page.evaluate((word) => (window as unknown as { runMoving(word: string): Promise<Row[]> }).runMoving(word), word);
  // The later measurements use the same page and must run at full speed.
  await client.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return rows;
}

const word = process.argv[2] ?? '';
await buildAssets().catch(fail);
/**
 * With a word given, the start of the game and the reading of the map are left out, as are the
 * still and walking screens below.
 */
const rows = word ? [] : [...(await startOfGame()), await readingTheMap()];
await build({ mode: 'test', logLevel: 'warn' }).catch(fail);
const site = await serveSite();
const browser = await openBrowser();
const page = await openPage(browser, `${site.url}bench.html`);
rows.push(...(await moving(page)));
if (!word) {
  rows.push(...(await page.evaluate(() => (window as unknown as { run(): Promise<Row[]> }).run())));
  // The still window comes before the walkers, because the twelve people put on the page would
  // disturb it.
  rows.push(...(await stillScreen(page)));
  rows.push(...(await walkingPeople(page)));
}
// Times is our figure over the one by hand: 6 against 4 gives 1.50. It stays empty where there is
// none by hand or that is 0. The limit is only shown; passing it does not fail the run.
console.table(
  rows.map(({ name, ours, byHand, limit }) => ({
    measured: name,
    ours: ours.toFixed(2),
    'by hand': byHand?.toFixed(2) ?? '',
    times: byHand ? (ours / byHand).toFixed(2) : '',
    limit: limit ?? '',
  })),
);
await browser.close();
site.close();
