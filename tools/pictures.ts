/**
 * Draws the game's pictures from the families of `theme/draw/families`.
 *
 *   npx tsx tools/pictures.ts                             all pictures into build/pictures
 *   npx tsx tools/pictures.ts --sheet horses              a contact sheet of one family as build/sheets/horses.png
 *   npx tsx tools/pictures.ts --sheet horses --zoom 0.5   the same at another size; --only TEXT shows some names
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { parseArgs } from 'node:util';
import { frameBox, render, type Family } from '../theme/draw/family.ts';

/** What the game's build must know of a picture. */
interface PictureEntry {
  /** The file, from the folder of the pictures. */
  file: string;
  width: number;
  height: number;
  /** The boxes of a frame sheet's frames, in order. */
  frames?: [x: number, y: number, width: number, height: number][];
}
export type PictureList = Record<string, PictureEntry>;

const root = resolve(import.meta.dirname, '..');
const sources = join(root, 'theme/draw/families');
let target = join(root, 'build/pictures');

interface FamilyStamp {
  stamp: string;
  pictures: PictureList;
}

/** Draws what has changed since the last time and returns every picture by its name. */
export async function buildPictures(folder = target): Promise<PictureList> {
  target = folder;
  const index = join(target, 'index.json');
  const before: Record<string, FamilyStamp> = existsSync(index) ? JSON.parse(readFileSync(index, 'utf8')) : {};
  const now: Record<string, FamilyStamp> = {};
  for (const family of familyNames()) {
    const stamp = stampOf(join(sources, `${family}.ts`));
    const kept = before[family]?.stamp === stamp && existsSync(join(target, family));
    now[family] = kept ? before[family] : { stamp, pictures: write(family, await load(family)) };
  }
  for (const gone of Object.keys(before)) if (!now[gone]) rmSync(join(target, gone), { recursive: true, force: true });
  mkdirSync(target, { recursive: true });
  writeFileSync(index, JSON.stringify(now));
  return merge(now);
}

function merge(families: Record<string, FamilyStamp>): PictureList {
  const all: PictureList = {};
  const owner: Record<string, string> = {};
  for (const [family, { pictures }] of Object.entries(families)) {
    for (const [name, entry] of Object.entries(pictures)) {
      if (all[name]) throw new Error(`Both ${owner[name]} and ${family} draw ${name}`);
      all[name] = entry;
      owner[name] = family;
    }
  }
  return all;
}

const familyNames = (): string[] =>
  readdirSync(sources)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => basename(file, '.ts'))
    .sort();

const load = async (family: string): Promise<Family> => (await import(pathToFileURL(join(sources, `${family}.ts`)).href)).default;

/** A hash over the file and all that it imports from the project; types change nothing in a picture. */
function stampOf(file: string): string {
  const hash = createHash('sha1');
  const seen = new Set<string>();
  const visit = (path: string): void => {
    if (seen.has(path)) return;
    seen.add(path);
    const source = readFileSync(path, 'utf8');
    hash.update(source);
    for (const [, from] of source.matchAll(/^(?:import|export) (?!type )[^;]*?from '(\.[^']+)'/gm)) {
      const target = resolve(dirname(path), from);
      visit(existsSync(target) ? target : `${target}.ts`);
    }
  };
  visit(file);
  visit(join(root, 'theme/draw/family.ts'));
  return hash.digest('hex');
}

function write(family: string, pictures: Family): PictureList {
  const folder = join(target, family);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const list: PictureList = {};
  const drawn = new Map<Family[string], PictureEntry>();
  for (const [name, picture] of Object.entries(pictures)) {
    let entry = drawn.get(picture);
    if (!entry) {
      const { svg, width, height, frames } = render(picture);
      entry = { file: `${family}/${name}.svg`, width, height };
      if (frames) entry.frames = Array.from({ length: frames }, (_, i) => frameBox(picture, i));
      writeFileSync(join(target, entry.file), svg);
      drawn.set(picture, entry);
    }
    list[name] = entry;
  }
  return list;
}

/** All pictures of a family side by side with their names, on one PNG. */
async function contactSheet(family: string, file: string, zoom: number, only: string): Promise<void> {
  const { openBrowser } = await import('./site.ts');
  const seen = new Set<Family[string]>();
  const cells = Object.entries(await load(family))
    .filter(([name, picture]) => name.includes(only) && !seen.has(picture) && seen.add(picture))
    .map(([name, picture]) => {
      const { svg, width, height } = render(picture);
      const source = `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
      return `<figure><img src="${source}" width="${width * zoom}" height="${height * zoom}"><figcaption>${name}</figcaption></figure>`;
    });
  const style =
    'body{margin:8px;background:#cdb98d;display:flex;flex-wrap:wrap;gap:6px;font:10px sans-serif}figure{margin:0;text-align:center}img{display:block;margin:auto}';
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 1400, height: 200 }, deviceScaleFactor: 1.5 });
  await page.setContent(`<style>${style}</style>${cells.join('')}`, { waitUntil: 'load' });
  mkdirSync(dirname(file), { recursive: true });
  await page.screenshot({ path: file, fullPage: true });
  await browser.close();
  console.log(`${cells.length} pictures on ${file}`);
}

if (process.argv[1] === import.meta.filename) {
  const { values } = parseArgs({
    options: { sheet: { type: 'string' }, out: { type: 'string' }, zoom: { type: 'string' }, only: { type: 'string' } },
  });
  if (values.sheet) {
    await contactSheet(values.sheet, values.out ?? join(root, `build/sheets/${values.sheet}.png`), Number(values.zoom ?? 1), values.only ?? '');
  } else {
    const started = performance.now();
    const pictures = await buildPictures();
    console.log(`${Object.keys(pictures).length} pictures in ${((performance.now() - started) / 1000).toFixed(1)} s`);
  }
}
