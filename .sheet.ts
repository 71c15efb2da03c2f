import { openBrowser } from './tools/site.ts';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
const [out, size, ...names] = process.argv.slice(2);
const root = 'dist/resource/pictures';
const files = readdirSync(root, { recursive: true }).map(String);
const cells = names.map((n) => { const f = files.find((x) => x.endsWith('/' + n + '.svg') || x.endsWith('/' + n + '.png')); return `<div style="display:inline-block;margin:4px;text-align:center;font:12px sans-serif"><div style="height:${size}px">${f ? readFileSync(join(root, f), 'utf8').replace('<svg', `<svg style="height:${size}px;width:auto"`) : '?'}</div>${n}</div>`; });
const b = await openBrowser(); const p = await b.newPage({ viewport: { width: 1300, height: 800 } });
await p.setContent(`<body style="background:#cdbb8a">${cells.join('')}</body>`); await p.screenshot({ path: out, fullPage: true }); await b.close();
