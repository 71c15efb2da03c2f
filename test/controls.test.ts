/*
 * Tries the page's controls on a served tour page, with no game server: page turning, combo box,
 * scroll bar, effects and a long list. One site and one browser serve the whole file, while each
 * test opens a page of its own, so nothing chosen or scrolled in one test reaches the next. Places
 * and sizes are given in pixels, so a change to the layout of a sheet means new numbers here. Most
 * results are polled, because the controls move for a while before they stand.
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

/** Draws a finger from one place to another. */
async function swipe(page: Page, from: number, to: number, y = 100, button: 'left' | 'right' = 'left'): Promise<void> {
  // The press goes down at the start and the way is made in eight moves, so the page gets a real
  // drag and not one jump. The distance decides: 150 turns a page below, 40 does not.
  await page.mouse.move(from, y);
  await page.mouse.down({ button });
  await page.mouse.move(to, y, { steps: 8 });
  await page.mouse.up({ button });
}

test('pages turn by button and by swipe, as far as there are any', async () => {
  const page = await openPage(browser, `${site.url}tour.html?EffectsSheet`);
  const turner = page.locator('.pages');
  // A sheet counts when its left edge is exactly that of the turner. While the sheets still slide
  // none may match, which gives 0 entries, and the poll asks again until number and entries are
  // both right.
  const shows = (number: string, entries: number): Promise<void> =>
    expect.poll(async () => [
      await turner.locator('.turner .label').textContent(),
      // Of the three pages the one that stands in its place.
      await turner.evaluate((e) => [...e.querySelectorAll('.sheets > .list')].filter((l) => l.getBoundingClientRect().x === e.getBoundingClientRect().x).flatMap((l) => [...l.children]).length),
    ]).toEqual([number, entries]);
  // There are 19 entries, eight to a page: 8, 8 and 3.
  await shows('1/3', 8);
  await turner.getByText('下一页').click();
  await shows('2/3', 8);
  await swipe(page, 250, 100);
  await shows('3/3', 3);
  // On the last page a further swipe must change nothing, neither the number nor the entries.
  await swipe(page, 250, 100);
  await shows('3/3', 3);
  // The right button of a mouse is the browser's.
  await swipe(page, 50, 200, 100, 'right');
  await shows('3/3', 3);
  await swipe(page, 50, 200);
  await shows('2/3', 8);
  // 40 pixels are too few to turn back, so page 2 stays.
  await swipe(page, 150, 190);
  await shows('2/3', 8);
  // None of the swipes has chosen what was under the finger.
  expect(await turner.locator('.item.on').count()).toBe(0);
  // A plain click does choose, which shows that the zero before it was owed to the swipes and not
  // to entries that can't be chosen.
  await page.mouse.click(60, 40);
  expect(await turner.locator('.item.on').count()).toBe(1);
  // After the browser's own menu Safari tells the next press as a move.
  const next = turner.locator('.item.on + .item');
  await next.evaluate((entry) => {
    // There is no pointerdown here: the press first shows as a move with buttons 1. The events are
    // handled before dispatchEvent returns, so the class can be looked at straight after them.
    for (const [type, buttons] of [['pointermove', 1], ['pointerup', 0], ['click', 0]] as const) entry.dispatchEvent(new PointerEvent(type, { bubbles: true, pointerId: 1, buttons, detail: 1 }));
    // An error thrown in the page rejects evaluate, and so fails the test.
    if (!entry.classList.contains('on')) throw new Error('The press is lost');
  });
});

test('the page’s own scripts make controls by name, and what they brought to share with is theirs', async () => {
  const page = await browser.newPage();
  // This has to be set before goto, as it runs ahead of the page's own scripts. If those scripts
  // then overwrote platform, the fourth value below would differ.
  await page.addInitScript('window.platform = "its own"');
  await page.goto(`${site.url}tour.html`);
  await page.locator('.combo').first().waitFor();
  // Given as a string, the code is run in the page's global scope, where names such as ScaleButton
  // are found without TypeScript knowing them.
  expect(await page.evaluate(`[
    quenlorUi.ScaleButton === ScaleButton, quenlorUi.NormalWndBasePart === NormalWndBasePart, ErrorCode.CODE_1000, platform, Object.keys(quenlorUi),
    ...[BitmapMovie, NumberClip, FilterDropShadowButton, GamePreloadProgressBar, quenlorUi.ComboBox].map((Kind) => new Kind().element.className),
  ]`)).toEqual([
    true, true, '密码错误', 'its own', ['ComboBox', 'ScaleButton', 'TextItemRender', 'GridItemRenderer', 'NormalWndBasePart', 'PageTurning'],
    'd movie', 'd clip', 'd t b bare outlined', 'd pb', 'd combo',
  ]);
});

test('a choice is made by touch or by key, and a touch elsewhere closes the list', async () => {
  const page = await openPage(browser, `${site.url}tour.html`);
  const combo = page.locator('.combo').first();
  const list = combo.locator('.drop');
  await combo.click();
  await list.locator('.item', { hasText: '官渡' }).click();
  expect([await combo.textContent(), await list.count()]).toEqual(['2区 官渡', 0]);
  await combo.click();
  expect(await list.count()).toBe(1);
  // A place far from the list, near the lower right corner: the list must close though the box
  // itself was not touched.
  await page.mouse.click(990, 590);
  expect(await list.count()).toBe(0);
  // The key goes one entry on from the choice made above, from 2区 to 3区, so this step rests on the
  // earlier one.
  await combo.locator('button').press('ArrowDown');
  expect(await combo.textContent()).toBe('3区 街亭');
});

test('a bar scrolls by arrows, by its track and by its thumb, as far as there is anything', async () => {
  const page = await openPage(browser, `${site.url}tour.html?EffectsSheet`);
  const [seen, up, down, thumb] = ['scrolled', '_upArrow', '_downArrow', 'thumb'].map((part) => page.locator(`[data-part=${part}]`));
  // The content is three times as high as what is seen: 400 are left, for 84 of the thumb's way.
  const stands = (scrolled: number): Promise<void> =>
    expect.poll(async () => [await seen.evaluate((e) => Math.round(e.scrollTop)), (await thumb.boundingBox())!.y]).toEqual([scrolled, expect.closeTo(226 + (84 * scrolled) / 400, 0)]);
  // At the top the upper arrow has nothing left to do, as has the lower one at 400 further down.
  await up.click();
  await stands(0);
  await down.click();
  await stands(5);
  await page.mouse.click(964, 320);
  await stands(400);
  await down.click();
  await stands(400);
  await page.mouse.move(964, 320);
  await page.mouse.down();
  // At the end the thumb begins at 310, so the press at 320 takes hold of it. Drawn up by 42, half
  // of its 84, it leaves half of the 400.
  await page.mouse.move(964, 278, { steps: 4 });
  await page.mouse.up();
  await stands(200);
});

test('where a browser darkens pages, or has a contrast theme, the game keeps its colours', async () => {
  const page = await openPage(browser, `${site.url}tour.html`, { reducedMotion: 'reduce' });
  // The pictures are compared byte by byte, so one changed pixel is enough to fail. Reduced motion
  // is asked for at opening, since anything still moving would make two pictures differ.
  const usual = await page.screenshot();
  await page.emulateMedia({ forcedColors: 'active' });
  expect((await page.screenshot()).equals(usual)).toBe(true);
  await page.emulateMedia({ forcedColors: 'none', colorScheme: 'dark' });
  // Playwright has no option for this, so it is set through the DevTools protocol, which ties the
  // test to a Chromium browser.
  await (await page.context().newCDPSession(page)).send('Emulation.setAutoDarkModeOverride', { enabled: true });
  expect((await page.screenshot()).equals(usual)).toBe(true);
});

test('gold and ripples vanish when they have played', async () => {
  const page = await openPage(browser, `${site.url}tour.html?EffectsSheet`);
  const playing = page.locator('[data-layer=effect] > *, [data-layer=touch_eff] > *');
  await page.getByText('金雨').waitFor();
  // On a slow machine the first are gone before the last one comes.
  const played = await page.evaluateHandle(() => {
    const all: Node[] = [];
    const note = new MutationObserver((changes) => changes.forEach(({ addedNodes }) => all.push(...addedNodes)));
    for (const layer of document.querySelectorAll('[data-layer=effect], [data-layer=touch_eff]')) note.observe(layer, { childList: true });
    return all;
  });
  await page.getByText('金雨').click();
  await page.getByText('合成').click();
  await swipe(page, 550, 900, 580);
  // Without this the empty layers awaited next would prove nothing, as they are empty before the
  // first effect too.
  expect(await played.evaluate(({ length }) => length)).toBeGreaterThan(3);
  await expect.poll(() => playing.count()).toBe(0);
});

test('a long list has entries only for what is seen, and each shows its own record', async () => {
  const page = await openPage(browser, `${site.url}tour.html?FurnitureSheet`);
  const shelf = page.locator('[data-part=shelf]');
  // Names and places of all entries within the shelf.
  const seen = (): Promise<string[]> =>
    shelf.evaluate((e) => {
      const box = e.getBoundingClientRect();
      const entries = [...e.querySelectorAll<HTMLElement>('.item')].map((entry) => ({ entry, at: entry.getBoundingClientRect() }));
      // An entry that reaches less than a pixel into the shelf is left out, so rounding at the
      // edges does not change the result. Each entry gives the last line of its text and its
      // distance from the shelf's top.
      return entries.filter(({ at }) => at.bottom > box.top + 1 && at.top < box.bottom - 1).map(({ entry, at }) => `${entry.innerText.split('\n').at(-1)} ${Math.round(at.top - box.top)}`);
    });
  const scroll = (top: number): Promise<void> => shelf.evaluate((e, y) => void (e.scrollTop = y), top);
  const three = (first: number, top: number): string[] => [0, 1, 2].map((i) => `${first + i} ${top}`);
  await expect.poll(seen).toEqual([...three(1, 0), ...three(4, 116)]);
  // Rows are 116 high with three entries each. For [200, 100] the first row begins at entry 601
  // and stands at -100, the next ones at 16 and 132, so nine entries are expected. For [7, 16] the
  // third row would begin at 216, below the edge, and six remain.
  for (const [line, above] of [[7, 16], [9, 0], [200, 100], [199, 0]]) {
    await scroll(line * 116 + above);
    await expect.poll(seen).toEqual([0, 1, 2].filter((n) => n * 116 - above < 207).flatMap((n) => three((line + n) * 3 + 1, n * 116 - above)));
  }
  // The browser stops at the end of the content. 1000 is alone in its row, as 333 rows hold 999,
  // and its top stands at 92.
  await scroll(1e6);
  await expect.poll(async () => (await seen()).at(-1)).toBe('1000 92');
  expect(await shelf.locator('.item').count()).toBeLessThan(24);
  // The chosen entry was far out of sight meanwhile; its mark must be there again on the way back.
  await scroll(0);
  await expect.poll(() => shelf.locator('.item.on').innerText()).toContain('5');
});
