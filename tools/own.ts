import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { strFromU8, unzipSync, zipSync } from 'fflate';

/** The operator's own copy of the project's `index.html`, from which the page is built. */
export function ownPage(own: string): string | undefined {
  const file = join(own, 'index.html');
  if (!own || !existsSync(file)) return undefined;
  const page = readFileSync(file, 'utf8');
  if (!page.includes('/src/main.ts')) throw new Error(`${file} must be a copy of index.html, not of dist/index.html`);
  return page;
}

/**
 * Lays an operator's files over the finished client, each over the one of its name. Texts, settings and rule tables that
 * his files do not hold stay as they are, so his may hold few, and be older than the game.
 */
export function layOver(own: string, client: string): void {
  for (const file of existsSync(own) ? readdirSync(own, { recursive: true }).map(String) : []) {
    const source = join(own, file);
    if (file === 'index.html' || /(^|[\\/])\./.test(file) || statSync(source).isDirectory()) continue;
    // The game knows a picture by its name alone.
    const target = join(client, file.replace(/^(resource.pictures.*)\.\w+$/, '$1.svg'));
    const known = existsSync(target);
    if (!known && file.startsWith('resource')) console.warn(`${source}: the game has no file of this name`);
    const content = readFileSync(source);
    mkdirSync(dirname(target), { recursive: true });
    writeFileSync(target, known ? merge(source, readFileSync(target), content) : content);
  }
}

function merge(file: string, ours: Buffer, own: Buffer): string | Uint8Array {
  if (/pictures/.test(file)) return asDrawing(own, String(ours));
  if (/Language\w*\.txt$|\.ini$/.test(file)) return `${ours}\n${own}`;
  if (file.endsWith('.zip')) {
    const tables = unzipSync(own);
    for (const [name, table] of Object.entries(tables)) if (name.endsWith('.json')) check(`${file}: ${name}`, strFromU8(table));
    return zipSync({ ...unzipSync(ours), ...tables }, { level: 9, mtime: '2020-01-01' });
  }
  if (file.endsWith('.json')) check(file, String(own));
  return own;
}

/** A photograph or a painting is put into a drawing of the size that the game expects. Browsers see by its bytes what it is. */
const asDrawing = (picture: Buffer, drawing: string): string =>
  /^\s*</.test(picture.toString('utf8', 0, 99))
    ? String(picture)
    : `${/<svg[^>]*>/.exec(drawing)![0]}<image width="100%" height="100%" href="data:image/png;base64,${picture.toString('base64')}"/></svg>\n`;

function check(name: string, text: string): void {
  try {
    JSON.parse(text);
  } catch (error) {
    throw new Error(`${name} is not JSON`, { cause: error });
  }
}
