import { expect, test } from 'vitest';
import type { ResourceList } from '../src/platform/resources';
import { openBrowser, openPage, serveSite } from '../tools/site.ts';

/** In the page: shows a family's pictures with their names, and answers those that cannot be drawn. */
async function show(pictures: Record<string, string>): Promise<string[]> {
  const figures = Object.entries(pictures).map(([name, file]) => {
    const figure = document.createElement('figure');
    const image = Object.assign(new Image(), { src: file, title: name });
    figure.append(image, name);
    return figure;
  });
  document.body.replaceChildren(...figures);
  const drawn = await Promise.allSettled([...document.images].map((image) => image.decode()));
  return [...document.images].filter((image, i) => drawn[i].status === 'rejected' || !image.naturalWidth).map((image) => image.title);
}

const css = `html, body { position: static !important; overflow: visible !important; height: auto !important; background: #d9c9a0 !important; }
  figure { display: inline-block; margin: 4px; font: 10px sans-serif; text-align: center; } img { display: block; max-width: 240px; max-height: 160px; margin: auto; }`;

test('a browser draws every picture', async () => {
  const [site, browser] = await Promise.all([serveSite(), openBrowser()]);
  const page = await openPage(browser, `${site.url}tour.html`);
  const { pictures }: ResourceList = await (await fetch(`${site.url}resource/resConfigs/allRes.json`)).json() as ResourceList;
  await page.addStyleTag({ content: css });
  const blank: string[] = [];
  for (const [family, list] of Object.entries(pictures)) {
    const files = Object.entries(list).map(([name, [, , , file]]) => [name, `resource/pictures/${family}/${file ?? `${name}.svg`}`]);
    blank.push(...(await page.evaluate(show, Object.fromEntries(files) as Record<string, string>)));
  }
  await browser.close();
  site.close();
  expect(blank).toEqual([]);
});
