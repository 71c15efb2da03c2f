/** Takes a picture of a page of `dist/`: `tsx tools/shot.ts tour.html /tmp/x.png` */
import { createReadStream, existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { chromium } from 'playwright-core';

const [page, file, width = '1000', height = '600'] = process.argv.slice(2);
const types: Record<string, string> = { '.html': 'text/html', '.css': 'text/css', '.js': 'text/javascript', '.svg': 'image/svg+xml', '.json': 'application/json', '.woff2': 'font/woff2' };
const server = createServer((request, response) => {
  const path = join('dist', new URL(request.url!, 'http://x').pathname);
  if (!existsSync(path)) return void response.writeHead(404).end();
  response.writeHead(200, { 'content-type': types[extname(path)] ?? 'application/octet-stream' });
  createReadStream(path).pipe(response);
}).listen(0, async () => {
  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--font-render-hinting=none'] });
  const tab = await browser.newPage({ viewport: { width: +width, height: +height }, deviceScaleFactor: 1.4 });
  tab.on('console', (m) => console.log(m.text()));
  tab.on('pageerror', (e) => console.log(e.stack));
  await tab.goto(`http://127.0.0.1:${(server.address() as { port: number }).port}/${page}`, { waitUntil: 'networkidle' });
  await tab.waitForTimeout(700);
  await tab.evaluate(() => document.fonts.ready);
  await tab.screenshot({ path: file });
  await browser.close();
  server.close();
});
