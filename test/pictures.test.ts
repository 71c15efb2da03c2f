/*
 * Checks the picture files, and what the client shows when its canvas cannot be relied on. The
 * first test turns the site's resource list into file paths, family by family, and has a browser
 * page parse them; the second loads a page whose canvas gives false pixels and looks at what the
 * soldiers are drawn from. Both start a site and a browser of their own and close them at the end.
 */
import { expect, test } from 'vitest';
import type { ResourceList } from '../src/platform/resources';
import { openBrowser, openPage, serveSite } from '../tools/site.ts';

/** In the page: the pictures that the browser cannot read. To draw them all would take minutes. */
async function unreadable(files: string[]): Promise<string[]> {
  const parser = new DOMParser();
  const read = async (file: string): Promise<string[]> => {
    const { documentElement: picture } = parser.parseFromString(await (await fetch(file)).text(), 'image/svg+xml');
    // A missing width becomes 0 and one like "100%" becomes NaN, so both count as faults, as does
    // an svg with no elements in it.
    return picture.localName === 'svg' && Number(picture.getAttribute('width')) > 0 && picture.childElementCount ? [] : [file];
  };
  return (await Promise.all(files.map(read))).flat();
}

test('a browser reads every picture', async () => {
  const [site, browser] = await Promise.all([serveSite(), openBrowser()]);
  const page = await openPage(browser, `${site.url}tour.html`);
  const { pictures }: ResourceList = await (await fetch(`${site.url}resource/resConfigs/allRes.json`)).json() as ResourceList;
  const faults: string[] = [];
  for (const [family, list] of Object.entries(pictures)) {
    // An entry without a fourth value lies under its own name, so `a` becomes `a.svg`; the set
    // asks only once for a file that several names share.
    const files = Object.entries(list).map(([name, [, , , file]]) => `resource/pictures/${family}/${file ?? `${name}.svg`}`);
    faults.push(...(await page.evaluate(unreadable, [...new Set(files)])));
  }
  await browser.close();
  site.close();
  expect(faults).toEqual([]);
});

test('a browser that gives noise for what was drawn shows soldiers by the drawing itself', async () => {
  const [site, browser] = await Promise.all([serveSite(), openBrowser()]);
  const page = await browser.newPage();
  // This has to be set before the page is opened, so that it is in place when the client's own
  // scripts first read the canvas.
  await page.addInitScript(() => (CanvasRenderingContext2D.prototype.getImageData = () => new ImageData(new Uint8ClampedArray([143, 66, 97, 251]), 1)));
  await page.goto(`${site.url}tour.html?FightSheet`);
  // Cutting 5 characters off the front and 2 off the end leaves the address inside `url("…")`;
  // "none" becomes empty that way and is dropped.
  const sheets = (): Promise<string[]> => page.locator('.fight-soldier').evaluateAll((all) => all.map((soldier) => getComputedStyle(soldier).backgroundImage.slice(5, -2)).filter(Boolean));
  await expect.poll(async () => (await sheets()).length).toBeGreaterThan(0);
  expect((await fetch((await sheets())[0])).headers.get('content-type')).toBe('image/svg+xml');
  await browser.close();
  site.close();
});
