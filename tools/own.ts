import { existsSync, lstatSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, win32 } from 'node:path';
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import { parseXml, type XmlElement } from '../src/platform/xml.ts';
import { endOfJson } from './json.ts';
import { wrongAddresses } from './servers.ts';

/** How the pictures begin that browsers show: PNG, JPEG, GIF, WebP, AVIF, BMP and ICO. */
const BEGINNINGS = /^(\x89PNG\r\n\x1a\n|\xff\xd8\xff|GIF8|RIFF.{4}WEBP|.{4}ftyp.*avi[fs]|BM|\0\0[\x01\x02]\0)/s;

/** An operator's own files, by their place in the client. A link that leads nowhere is no less there. */
export const filesOf = (own: string): string[] =>
  lstatSync(own, { throwIfNoEntry: false }) ? readdirSync(own, { recursive: true }).map(String).filter((file) => !/(^|[\\/])\./.test(file) && !statSync(join(own, file)).isDirectory()) : [];

const isGameConfig = (file: string): boolean => /^resource.game\.json$/.test(file);

/** Not what else lies beside pictures, such as their sources. */
const PICTURE = /^(resource.pictures.*)\.(svg|a?png|jpe?g?|jfif|gif|webp|avif|bmp|ico)$/i;

/** The two files that describe the messages. */
const SCHEMA = /configs.(en)?coding\.xml$/;

/** The game knows a picture by its name alone. */
export const placeOf = (file: string): string => file.replace(PICTURE, '$1.svg');

/** The operator's own copy of the project's `index.html`, from which the page is built. */
export function ownPage(own: string): string | undefined {
  const file = join(own, 'index.html');
  if (!own || !existsSync(file)) return undefined;
  const page = readText(file);
  if (!page.includes('/src/main.ts')) throw new Error(`${file} must be a copy of index.html, not of dist/index.html`);
  return page;
}

/** What is broken in an operator's files, a line each. */
export function mistakesIn(own: string): string[] {
  const tell = (check: () => string[]): string[] => {
    try {
      return check();
    } catch (error) {
      const { path, message } = error as NodeJS.ErrnoException;
      return [path ? `${path} cannot be read: ${message}` : message];
    }
  };
  return tell(() => filesOf(own).flatMap((file) => tell(() => {
    if (file === 'index.html') ownPage(own);
    else readOwn(own, file);
    if (!isGameConfig(file)) return [];
    const source = join(own, file);
    return wrongAddresses(JSON.parse(readText(source)), settingsOf(own)).map((fault) => `${source}: ${fault}`);
  })));
}

/** The texts of `logic_config.ini`, the operator's after the game's. */
export const settingsOf = (own: string): string =>
  ['data/texts', join(own, 'resource/configs')].map((folder) => join(folder, 'logic_config.ini')).filter(existsSync).map((file) => readFileSync(file, 'utf8')).join('\n');

/**
 * Lays an operator's files over the finished client, each over the one of its name. Texts, settings, messages and rule tables
 * that his files do not hold stay as they are, so his may hold few, and be older than the game.
 */
export function layOver(own: string, client: string): void {
  for (const file of filesOf(own)) {
    if (file === 'index.html') continue;
    const target = join(client, placeOf(file));
    const content = readOwn(own, file);
    mkdirSync(dirname(target), { recursive: true });
    writeFileSync(target, existsSync(target) ? merge(file, readFileSync(target), content) : content);
  }
}

function merge(file: string, ours: Buffer, own: string | Buffer): string | Uint8Array {
  if (PICTURE.test(file)) return typeof own === 'string' ? own : asDrawing(own, String(ours));
  if (/Language\w*\.txt$|\.ini$/.test(file)) return `${ours}\n${own}`;
  if (SCHEMA.test(file)) return mergeMessages(String(ours), own as string);
  if (file.endsWith('.zip')) return mergeTables(unzipSync(ours), tablesIn(file, own as Buffer));
  return own;
}

/** A message without fields needs no schema, but the game's own must not stand in for it. */
function mergeMessages(ours: string, own: string): string {
  const messages = parseXml(own).children;
  const numbers = new Set(messages.map(numberOf));
  const all = [...parseXml(ours).children.filter((message) => !numbers.has(numberOf(message))), ...messages.filter(({ children: [, fields] }) => fields?.children.length)];
  return `<coding>\n${all.map((message) => `${toXml(message)}\n`).join('')}</coding>\n`;
}

const numberOf = ({ children: [id] }: XmlElement): number => Number(id?.text);

const escapeXml = (text: string): string => text.replace(/[&<"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const toXml = ({ name, attributes, children, text }: XmlElement): string =>
  `<${name}${Object.entries(attributes).map(([key, value]) => ` ${key}="${escapeXml(value)}"`).join('')}>${escapeXml(text)}${children.map(toXml).join('')}</${name}>`;

function mergeTables(ours: Record<string, Uint8Array>, own: Record<string, Uint8Array>): Uint8Array {
  for (const [name, table] of Object.entries(own)) {
    const place = `configs/${name}`;
    ours[place] = place in ours ? withNumbers(table, ours[place]) : table;
  }
  return zipSync(ours, { level: 9, mtime: '2020-01-01' });
}

/** A table that was made from XML holds all its numbers as texts. They are numbers where the game's own table has some. */
function withNumbers(own: Uint8Array, ours: Uint8Array): Uint8Array {
  const numbers = new Set<string>();
  mapValues(JSON.parse(strFromU8(ours)), (value, place) => typeof value === 'number' && numbers.add(place));
  return strToU8(JSON.stringify(mapValues(JSON.parse(strFromU8(own)), (value, place) => (numbers.has(place) && /^-?\d*\.?\d+$/.test(String(value)) ? Number(value) : value))));
}

/** `place` has the names of all fields that lead to a value; the records of a list share them. */
function mapValues(content: unknown, change: (value: unknown, place: string) => unknown, place = ''): unknown {
  if (Array.isArray(content)) return content.map((entry) => mapValues(entry, change, place));
  if (typeof content !== 'object' || !content) return change(content, place);
  return Object.fromEntries(Object.entries(content).map(([name, inner]) => [name, mapValues(inner, change, `${place}.${name}`)]));
}

/** A photograph or a painting is put into a drawing of the size that the game expects. Browsers see by its bytes what it is. */
const asDrawing = (picture: Buffer, drawing: string): string =>
  `${/<svg[^>]*>/.exec(drawing)![0]}<image width="100%" height="100%" href="data:image/png;base64,${picture.toString('base64')}"/></svg>\n`;

/** A file for the game, whose texts and drawings come as a text. It is sound, or the error says what is wrong with it. */
function readOwn(own: string, file: string): string | Buffer {
  const source = join(own, file);
  const content = readFileSync(source);
  if (!file.startsWith('resource')) return content;
  const isPicture = PICTURE.test(file);
  if (!content.length && (isPicture || /\.(json|xml|zip)$/.test(file))) throw new Error(`${source} is empty`);
  if (file.endsWith('.zip')) tablesIn(source, content);
  const isDrawing = isPicture && /^[\s\0\xbb\xbf\xef\xfe\xff]*</.test(content.toString('latin1', 0, 99));
  if (isPicture && !isDrawing) checkPicture(source, content);
  if (!isDrawing && !/\.(txt|ini|xml|json|css)$/.test(file)) return content;
  const text = readText(source, content);
  if (isDrawing) checkDrawing(source, text);
  if (file.endsWith('.json')) checkJson(source, text);
  if (file.endsWith('.xml')) {
    const nameless = checkXml(source, text).children.findIndex((message) => !(numberOf(message) > 0));
    if (SCHEMA.test(file) && nameless >= 0) throw new Error(`${source}: its message ${nameless + 1} does not begin with <nID>, the number`);
  }
  if (isGameConfig(file) && !JSON.parse(text)?.serverConfig) throw new Error(`${source} holds no "serverConfig", without which the game does not start`);
  return text;
}

/** The rule tables in an archive by their names alone, whatever folder they were packed with, and without what a Mac adds. */
export function tablesIn(source: string, archive: Buffer): Record<string, Uint8Array> {
  let tables: Record<string, Uint8Array>;
  try {
    tables = unzipSync(archive, { filter: ({ name }) => !/^__MACOSX|(^|[\\/])\.|[\\/]$/.test(name) });
  } catch (error) {
    throw new Error(`${source} cannot be unpacked: ${(error as Error).message}`, { cause: error });
  }
  for (const [name, table] of Object.entries(tables)) checkJson(`${source}: ${name}`, readText(`${source}: ${name}`, table));
  // Windows may part the names of folders in its own way.
  return Object.fromEntries(Object.entries(tables).map(([name, table]) => [win32.basename(name), table]));
}

/** Text in another encoding has bytes that UTF-8 lacks, or ones that no text holds. */
export function readText(source: string, content: Uint8Array = readFileSync(source)): string {
  try {
    const text = new TextDecoder('utf-8', { fatal: true }).decode(content);
    if (!text.includes('\0')) return text;
  } catch {
    // It is told below.
  }
  throw new Error(`${source} is not saved as UTF-8: save it anew in this encoding`);
}

function checkPicture(source: string, content: Buffer): void {
  const start = content.toString('latin1', 0, 99);
  if (!BEGINNINGS.test(start)) throw new Error(`${source} is no picture that browsers show`);
  if (start.startsWith('\x89PNG') && !content.includes('IEND')) throw new Error(`${source} is cut off: the end of the picture is missing`);
}

/** What stands before the drawing itself may explain words of its own, which browsers know. */
function checkDrawing(source: string, text: string): void {
  const { name, attributes } = checkXml(source, text.replace(/<\?[^]*?\?>|<!DOCTYPE[^[>]*(\[[^]*?\]\s*)?>/g, ''));
  const language = attributes[name === 'svg' ? 'xmlns' : `xmlns:${name.replace(/:svg$/, '')}`];
  if (!/^(http:\/\/www\.w3\.org\/2000\/svg$|&)/.test(language) && !text.includes('<!ATTLIST')) throw new Error(`${source} is no picture that browsers show: its first tag must be <svg xmlns="http://www.w3.org/2000/svg">`);
}

function checkXml(source: string, text: string): XmlElement {
  try {
    return parseXml(text);
  } catch (error) {
    throw new Error(`${source} is no XML: ${(error as Error).message}`, { cause: error });
  }
}

function checkJson(source: string, text: string): void {
  try {
    JSON.parse(text);
  } catch (error) {
    const end = endOfJson(text);
    const rest = /.*/.exec(text.slice(end))![0].slice(0, 80);
    const spare = /^[,\]}]/.test(rest) && /,\s*$/.exec(text.slice(0, end));
    const line = text.slice(0, spare ? spare.index : end).split('\n').length;
    const missing = rest ? `this is no JSON, or a comma or a bracket before it is missing: ${rest}` : 'a bracket or a quotation mark is missing at the end';
    throw new Error(`${source}:${line}: ${spare ? `a comma stands before "${rest[0]}" that must go` : missing}`, { cause: error });
  }
}
