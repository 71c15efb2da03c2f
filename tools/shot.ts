/** Takes a picture of a page of `dist/`: `tsx tools/shot.ts tour.html shots/sheet.png` */
import { openBrowser, openPage, serveSite } from './site.ts';

const [path, file, width = '1000', height = '600'] = process.argv.slice(2);
const site = await serveSite();
const browser = await openBrowser();
const page = await openPage(browser, site.url + path, { viewport: { width: +width, height: +height }, deviceScaleFactor: 1.4 });
await page.waitForTimeout(700);
await page.evaluate(() => document.fonts.ready);
await page.screenshot({ path: file });
await browser.close();
site.close();
