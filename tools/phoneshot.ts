/** Photographs boards and measures texts and touch targets: `tsx tools/phoneshot.ts shots BagSheet 844x390,667x375`, beside `tsx boards/show.ts`; PORT chooses the port. */
import { openBrowser } from './site.ts';
const [out, names, sizes] = process.argv.slice(2);
const browser = await openBrowser();
for (const size of sizes.split(',')) {
  const [width, height] = size.split('x').map(Number);
  const phone = height < 500;
  const context = await browser.newContext({ viewport: { width, height }, deviceScaleFactor: phone ? 3 : 2, ...(phone ? { userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Mobile/15E148', hasTouch: true, isMobile: true } : {}) });
  for (const name of names.split(',')) {
    const page = await context.newPage();
    await page.addInitScript('globalThis.__name = (f) => f');
    page.on('pageerror', (e) => console.log(name, e.message));
    page.on('console', (m) => m.type() === 'error' && console.log(name, m.text().slice(0, 300)));
    await page.goto(`http://127.0.0.1:${process.env.PORT ?? 8100}/boards.html?${name}`);
    await page.waitForTimeout(1500);
    await page.evaluate(() => document.fonts.ready);
    await page.screenshot({ path: `${out}/${name}-${size}.png` });
    if (phone) console.log(name, size, JSON.stringify(await page.evaluate(measure)));
    await page.close();
  }
}
await browser.close();

function measure() {
  const win = document.querySelector('.window') as HTMLElement;
  const wb = win.getBoundingClientRect();
  const unit = wb.width / win.offsetWidth;
  const small: string[] = [], tight: string[] = [], cut: string[] = [];
  let least = 99, count = 0, target = 99;
  const walker = document.createTreeWalker(win, NodeFilter.SHOW_TEXT);
  const seen = (e: Element) => { for (let p: Element | null = e; p && p !== win; p = p.parentElement) { const s = getComputedStyle(p); if (s.visibility === 'hidden' || s.display === 'none') return false; } return true; };
  for (let n = walker.nextNode(); n; n = walker.nextNode()) {
    const text = n.textContent!.trim(); const e = n.parentElement!;
    if (!text || !seen(e)) continue;
    const px = parseFloat(getComputedStyle(e).fontSize) * unit;
    least = Math.min(least, px);
    if (px < 11.95) small.push(`${text} ${px.toFixed(1)}`);
    const range = document.createRange(); range.selectNodeContents(n); const r = range.getBoundingClientRect();
    const scroller = e.closest('.scroll');
    if (r.width && !scroller && (r.left < -0.5 || r.top < -0.5 || r.right > innerWidth + 0.5 || r.bottom > innerHeight + 0.5 || r.right > wb.right + 1 || r.bottom > wb.bottom + 1)) cut.push(`out:${text}`);
    for (let p: Element | null = e; p && p !== win; p = p.parentElement) {
      const s = getComputedStyle(p); const b = p.getBoundingClientRect();
      if (s.overflowX !== 'visible' && (r.right > b.right + 1.5 || r.left < b.left - 1.5)) { cut.push(`x:${text}`); break; }
      if (s.overflowY === 'hidden' && !p.matches('.scroll') && (r.bottom > b.bottom + 1.5 || r.top < b.top - 1.5)) { cut.push(`y:${text}`); break; }
    }
  }
  for (const e of win.querySelectorAll<HTMLElement>('button, input, .item, .frame.t, .t.place')) {
    if (!seen(e)) continue;
    const b = e.getBoundingClientRect(); if (!b.width) continue;
    const sc = e.closest('.scroll')?.getBoundingClientRect();
    if (sc && (b.bottom > sc.bottom || b.top < sc.top)) continue;
    count++;
    const x = b.left + b.width / 2, y = b.top + b.height / 2;
    const own = (px: number, py: number) => { const h = document.elementFromPoint(px, py); return !!h && (h === e || e.contains(h)); };
    const reach = (dx: number, dy: number) => { let d = 0; while (d < 60 && own(x + dx * (d + 0.5), y + dy * (d + 0.5))) d += 0.5; return d; };
    const w = reach(-1, 0) + reach(1, 0), h = reach(0, -1) + reach(0, 1);
    target = Math.min(target, w, h);
    if (w < 40 || h < 40) tight.push(`${(e.textContent || e.className).slice(0, 14)} ${w}x${h}`);
  }
  return { unit: +unit.toFixed(3), window: [win.offsetWidth, win.offsetHeight], least: +least.toFixed(2), target, count, small, tight, cut };
}
