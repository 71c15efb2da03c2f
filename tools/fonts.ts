import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { brushFont } from '../theme/draw/brush.ts';

const require = createRequire(import.meta.url);
const subsetFont = require('subset-font') as (font: Buffer, text: string, options: { targetFormat: 'woff2' | 'sfnt' }) => Promise<Buffer>;
const packages = dirname(dirname(require.resolve('@fontsource/noto-sans-sc/package.json')));
const texts = join(dirname(fileURLToPath(import.meta.url)), '../theme/fonts');
const readCharacters = (file: string): string[] => [...new Set(readFileSync(join(texts, file), 'utf8').replace(/\s/g, ''))];

const faces = [
  { family: 'text', weight: 500, from: 'noto-sans-sc', first: ['start.txt', 'home.txt'], slice: 120 },
  { family: 'text', weight: 700, from: 'noto-sans-sc', first: ['start.txt', 'home.txt'], slice: 120 },
  { family: 'title', weight: 400, from: 'ma-shan-zheng', first: ['start-titles.txt', 'home-titles.txt'], slice: 50 },
];
const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(i + 32));

/**
 * Writes the fonts and their style sheets, the first one for the start. The characters of the start screens come in one small file for each face, those
 * of the first minutes in the game, on the map and in the city, in a second. Those of the game's own texts follow in slices, the most frequent ones together; a browser fetches a slice when a text
 * needs it. Whatever else players write stands in the slices of the font packages.
 */
export async function buildFonts(out = 'build/fonts'): Promise<void> {
  const stamp = createHash('sha256').update(readFileSync(fileURLToPath(import.meta.url)));
  for (const file of readdirSync(texts).sort()) stamp.update(readFileSync(join(texts, file)));
  stamp.update(readFileSync(join(texts, '../draw/brush.ts')));
  for (const { from } of faces) stamp.update(readFileSync(join(packages, from, 'package.json')));
  const [stampFile, digest] = [join(out, '.stamp'), stamp.digest('hex')];
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === digest) return;

  rmSync(out, { recursive: true, force: true });
  mkdirSync(out, { recursive: true });
  // Where several rules cover a character the last one wins: first the packages, then the game, then its start. Rules
  // for the same characters stand together, which lets the sheet shrink to a fraction on its way.
  const sheet = [new Map<string, string[]>(), new Map<string, string[]>(), new Map<string, string[]>()];
  for (const { family, weight, from, first, slice } of faces) {
    /** The name of its file changes with the font, so that browsers may keep it for ever. */
    const add = (layer: number, name: string, font: Buffer, range: string): void => {
      const file = `${name}-${createHash('sha256').update(font).digest('hex').slice(0, 8)}.woff2`;
      writeFileSync(join(out, file), font);
      const rule = `@font-face{font-family:${family};font-weight:${weight};font-display:swap;src:url(${file}) format("woff2");unicode-range:${range}}`;
      sheet[layer].set(range, [...(sheet[layer].get(range) ?? []), rule]);
    };
    copyFileSync(join(packages, from, 'LICENSE'), join(out, `${from}.LICENSE.txt`));
    const css = readFileSync(join(packages, from, `${weight}.css`), 'utf8');
    for (const [, name, range] of css.matchAll(/url\(\.\/files\/([\w-]+)\.woff2\)[^}]*unicode-range: ([^;]+);/g)) {
      add(0, name, readFileSync(join(packages, from, 'files', `${name}.woff2`)), range);
    }
    const atStart = [...new Set([...ascii, ...readCharacters(first[0])])];
    const atHome = readCharacters(first[1]).filter((c) => !atStart.includes(c));
    const inGame = readCharacters('common.txt').filter((c) => !atStart.includes(c) && !atHome.includes(c));
    const whole = family === 'title' ? Buffer.from(await brushFont()) : readFileSync(join(packages, from, 'files', `${from}-chinese-simplified-${weight}-normal.woff2`));
    // Unpacking the whole font takes longer than all the cutting, so it is done once.
    const font = await subsetFont(whole, [...atStart, ...atHome, ...inGame].join(''), { targetFormat: 'sfnt' });
    const cut = async (layer: number, characters: string[]): Promise<void> => {
      const part = await subsetFont(font, characters.join(''), { targetFormat: 'woff2' });
      add(layer, `${family}-${weight}`, part, characters.map((c) => c.codePointAt(0)!).sort((a, b) => a - b).map((code) => `U+${code.toString(16)}`).join());
    };
    for (let i = 0; i < inGame.length; i += slice) await cut(1, inGame.slice(i, i + slice));
    await cut(2, atHome);
    await cut(2, atStart);
  }
  const write = (file: string, layers: Map<string, string[]>[]): void => writeFileSync(join(out, file), layers.flatMap((rules) => [...rules.values()].flat()).join('\n') + '\n');
  write('more.css', sheet.slice(0, 2));
  write('fonts.css', sheet.slice(2));
  writeFileSync(stampFile, digest);
}

/** Counts the characters of the game's texts anew: `tsx tools/fonts.ts count`. One that is missing is no harm, it comes from the packages. */
function countCharacters(): void {
  const counts = new Map<string, number>();
  for (const folder of ['data', 'src']) {
    for (const file of readdirSync(folder, { recursive: true }).map(String).filter((name) => /\.(txt|ts|xml|json)$/.test(name))) {
      for (const [c] of readFileSync(join(folder, file), 'utf8').matchAll(/[\u3000-\uffef]/gu)) counts.set(c, (counts.get(c) ?? 0) + 1);
    }
  }
  const characters = [...counts.keys()].filter((c) => c.trim()).sort((a, b) => counts.get(b)! - counts.get(a)! || (a < b ? -1 : 1));
  writeFileSync(join(texts, 'common.txt'), characters.join('').replace(/.{60}/gu, '$&\n') + '\n');
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  if (process.argv[2] === 'count') countCharacters();
  else await buildFonts();
}
