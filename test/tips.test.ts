/*
 * Opens the sheet of tips in a browser that all tests share, and checks where tips stand, what
 * they say and when they come and go. Each test gets its own page from `open`. Where waiting
 * itself is tested, `stopClock` follows, and from then on the page's timers move only with
 * `runFor`.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, openPage, serveSite } from '../tools/site.ts';

let site: Awaited<ReturnType<typeof serveSite>>;
let browser: Browser;
beforeAll(async () => void ([site, browser] = await Promise.all([serveSite(), openBrowser()])));
afterAll(async () => {
  await browser.close();
  site.close();
});

const open = async (width = 1000): Promise<Page> => {
  const page = await openPage(browser, `${site.url}tour.html?TipsSheet`, { viewport: { width, height: 600 } });
  await page.getByRole('button', { name: 'card' }).waitFor();
  return page;
};
/** Stops the page's clock, so that a second is a second on a busy machine too: `page.clock.runFor` lets time pass. */
async function stopClock(page: Page): Promise<void> {
  // The reload lets the page's scripts start with the replaced timers. The clock can only be
  // paused at a time still to come, hence the ten seconds on top of the page's own now.
  await page.clock.install();
  await page.reload({ waitUntil: 'networkidle' });
  await page.clock.pauseAt(10_000 + (await page.evaluate(() => Date.now())));
}
const tips = (page: Page) => page.locator('[data-layer=popup] > .tip');

test.each([1000, 1276])('on a stage %i wide every tip stands whole beside the pointer, with all that it says', async (width) => {
  const page = await open(width);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  const said: string[] = [];
  for (const button of await page.locator('button.small').all()) {
    await button.hover();
    // `count` does not wait: a button without a tip is passed over, and a tip has to be there as
    // soon as the pointer is.
    if (!(await tips(page).count())) continue;
    const { text, outside } = await tips(page).evaluate((tip) => {
      const within = (inner: DOMRect, outer: DOMRect): boolean => inner.left >= outer.left && inner.top >= outer.top && inner.right <= outer.right + 1 && inner.bottom <= outer.bottom + 1;
      const box = tip.getBoundingClientRect();
      // Finds labels that stick out of the tip or whose text is wider than they are. One pixel is
      // left for rounding: a label 100 wide may hold 101, but not 102.
      const parts = [...tip.querySelectorAll('.label')].filter((label) => !within(label.getBoundingClientRect(), box) || label.scrollWidth > label.clientWidth + 1);
      if (!within(box, tip.closest('.stage')!.getBoundingClientRect())) parts.push(tip);
      return { text: (tip as HTMLElement).innerText, outside: parts.map((part) => part.textContent) };
    });
    expect(outside, text).toEqual([]);
    said.push(text);
  }
  expect(errors).toEqual([]);
  // Since buttons without a tip are skipped, the loop alone would also pass if no tip ever came.
  expect(said.length).toBeGreaterThan(25);
  // Names that are easily spoilt: markup that must stay text, a key that every plain object
  // inherits, characters beyond sixteen bits, and writing from right to left.
  for (const name of ['<b>刘备</b>1级', 'constructor', '关羽🐉⚔️', 'مرحبا بك']) expect(said.join('\n')).toContain(name);
});

test('a tip goes with the pointer, with a touch and with what it explains; a held touch brings one too', async () => {
  const page = await open();
  const shown = (count: number) => expect.poll(() => tips(page).count()).toBe(count);
  const land = page.getByRole('button', { name: 'land', exact: true });
  await land.hover();
  await shown(1);
  await page.mouse.move(500, 590);
  await shown(0);
  await land.hover();
  await shown(1);
  await page.mouse.down();
  await shown(0);
  await page.mouse.up();

  const cut = page.getByText('剩余时间：1天12小...');
  await cut.hover();
  await expect.poll(() => tips(page).innerText()).toBe('剩余时间：1天12小时30分5秒');
  // The pointer rests here; the tip has to go because what it explains goes.
  await page.evaluate(() => (window as any).leave());
  await shown(0);

  await stopClock(page);
  await page.locator('.held').hover();
  await page.mouse.down();
  // Released after 900 ms, the touch must bring nothing even 1800 ms after it began. The next one
  // is held for 1100 ms, past the full second, and its tip outlasts the release until the pointer
  // moves.
  await page.clock.runFor(900);
  await page.mouse.up();
  await page.clock.runFor(900);
  await shown(0);
  await page.mouse.down();
  await page.clock.runFor(1100);
  await shown(1);
  await page.mouse.up();
  await shown(1);
  expect(await tips(page).innerText()).toBe('按住一秒后出现');
  await page.mouse.move(500, 590);
  await shown(0);
});

test('hints that come together stand one above the other, and go by themselves', async () => {
  const page = await open();
  await stopClock(page);
  await page.getByRole('button', { name: 'three hints' }).click();
  await page.clock.runFor(400);
  const boxes = await page.locator('.hint').evaluateAll((hints) => hints.map((hint) => hint.getBoundingClientRect()).map(({ top, bottom }) => [Math.round(top), Math.round(bottom)]));
  expect(boxes.length).toBe(3);
  // Each hint's lower edge must be the next one's upper edge; the last has no neighbour and is
  // left out.
  for (const [i, [, bottom]] of boxes.slice(0, -1).entries()) expect(bottom).toBe(boxes[i + 1][0]);
  await page.clock.runFor(3000);
  expect(await page.locator('.hint').count()).toBe(0);
});
