import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const require = createRequire(import.meta.url);
const subsetFont = require('subset-font') as (font: Buffer, text: string, options: { targetFormat: 'woff2' }) => Promise<Buffer>;
const packages = dirname(dirname(require.resolve('@fontsource/noto-sans-sc/package.json')));
const texts = join(dirname(fileURLToPath(import.meta.url)), '../theme/fonts');

const faces = [
  { family: 'text', weight: 500, from: 'noto-sans-sc', start: 'start.txt' },
  { family: 'text', weight: 700, from: 'noto-sans-sc', start: 'start.txt' },
  { family: 'title', weight: 400, from: 'ma-shan-zheng', start: 'start-titles.txt' },
];
const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => i + 32));

/**
 * Writes the fonts and their style sheet. The characters of the start screens come in one small file for each face;
 * all others in slices, which a browser fetches when a text needs them.
 */
export async function buildFonts(out = 'build/fonts'): Promise<void> {
  const stamp = createHash('sha256').update(readFileSync(fileURLToPath(import.meta.url)));
  for (const face of faces) stamp.update(readFileSync(join(texts, face.start))).update(readFileSync(join(packages, face.from, 'package.json')));
  const [stampFile, digest] = [join(out, '.stamp'), stamp.digest('hex')];
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === digest) return;

  rmSync(out, { recursive: true, force: true });
  mkdirSync(out, { recursive: true });
  // Rules that cover the same characters stand together: the sheet compresses to a fraction. The last rule that covers
  // a character wins, so the start files come at the end.
  const slices = new Map<string, string[]>();
  for (const { family, weight, from } of faces) {
    const css = readFileSync(join(packages, from, `${weight}.css`), 'utf8');
    for (const [, file, range] of css.matchAll(/url\(\.\/files\/([\w-]+\.woff2)\)[^}]*unicode-range: ([^;]+);/g)) {
      copyFileSync(join(packages, from, 'files', file), join(out, file));
      slices.set(range, [...(slices.get(range) ?? []), fontFace(family, weight, file, range)]);
    }
  }
  const start = await Promise.all(faces.map(async (face) => {
    const characters = [...new Set(ascii + readFileSync(join(texts, face.start), 'utf8').replace(/\s/g, ''))].sort().join('');
    const whole = readFileSync(join(packages, face.from, 'files', `${face.from}-chinese-simplified-${face.weight}-normal.woff2`));
    const font = await subsetFont(whole, characters, { targetFormat: 'woff2' });
    const file = `start-${face.family}-${face.weight}-${createHash('sha256').update(font).digest('hex').slice(0, 8)}.woff2`;
    writeFileSync(join(out, file), font);
    return fontFace(face.family, face.weight, file, [...characters].map((c) => `U+${c.codePointAt(0)!.toString(16)}`).join());
  }));
  writeFileSync(join(out, 'fonts.css'), [...slices.values(), start].flat().join('\n') + '\n');
  writeFileSync(stampFile, digest);
}

function fontFace(family: string, weight: number, file: string, range: string): string {
  return `@font-face{font-family:${family};font-weight:${weight};font-display:swap;src:url(${file}) format("woff2");unicode-range:${range}}`;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await buildFonts();
