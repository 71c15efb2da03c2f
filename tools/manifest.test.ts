import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import { afterEach, expect, test } from 'vitest';
import { Resources, type ResourceList } from '../src/platform/resources.ts';
import { LangPack2 } from '../src/rules/LangPack2.ts';
import { manifest } from './manifest.ts';
import { ownPage } from './own.ts';

const PNG = Buffer.from('iVBORw0KGgo=', 'base64');
const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="20" height="10" viewBox="0 0 20 10" preserveAspectRatio="none"><path/></svg>';
const tables = (content: Record<string, string>): Uint8Array => zipSync(Object.fromEntries(Object.entries(content).map(([name, text]) => [`configs/${name}.json`, strToU8(text)])), { mtime: '2020-01-01' });
const list: ResourceList = {
  pictures: { ui: { ui_seal: [20, 10] }, login: { login_loading1: [20, 10], logo: [20, 10] } },
  files: { Language: { url: 'configs/Language.txt', kind: 'text' }, configs: { url: 'configs/configs.zip', kind: 'bytes' } },
  groups: {},
};

/** What the build has written, as far as it matters here. */
const client = (): Record<string, string | Uint8Array> => ({
  'index.html': '<script type="module" crossorigin src="./a.js"></script><link rel="stylesheet" crossorigin href="./assets/a.css"><body></body>',
  'assets/a.css': '.a{background:url(../resource/pictures/ui/ui_seal.svg)}',
  'resource/pictures/ui/ui_seal.svg': drawing,
  'resource/pictures/login/login_loading1.svg': drawing,
  'resource/pictures/login/logo.svg': drawing,
  'resource/configs/Language.txt': '"new"\n[new]\n\n"title"\n[ours]\n',
  'resource/configs/configs.zip': tables({ vip: '1', prop: '1' }),
  'resource/fonts/fonts.css': '',
  'resource/fonts/more.css': '',
  'resource/resConfigs/allRes.json': JSON.stringify(list),
  'resource/game.json': '{}',
});

const folders: string[] = [];
afterEach(() => {
  for (const folder of folders.splice(0)) rmSync(folder, { recursive: true });
});

function write(files: Record<string, string | Uint8Array>): string {
  const folder = mkdtempSync(join(tmpdir(), 'client-'));
  folders.push(folder);
  for (const [file, content] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), content);
  }
  return folder;
}

/** Finishes a client with an operator's files over it. Gives what a browser is told to fetch, and a look into the folder. */
function finish(own: Record<string, string | Uint8Array>) {
  const folder = write(client());
  (manifest(write(own)).writeBundle as (options: { dir: string }) => void)({ dir: folder });
  const read = (file: string): Buffer => readFileSync(join(folder, file));
  const resources = new Resources();
  resources.configure('', JSON.parse(String(read('resource/resConfigs/allRes.json'))));
  const { page, initial, fonts } = JSON.parse(String(read('manifest.json')));
  const addresses = { logo: resources.urlOf('logo'), seal: resources.urlOf('ui_seal'), texts: resources.urlOf('Language'), tables: resources.urlOf('configs'), styles: initial[0], fonts: fonts[0], page };
  return { addresses, read, html: String(read('index.html')) };
}

test.each([
  ['pictures/login/logo.png', PNG, ['logo']],
  ['pictures/login/login_loading1.svg', PNG, ['logo', 'page']],
  ['pictures/ui/ui_seal.svg', drawing.replace('path', 'g'), ['seal', 'styles', 'page']],
  ['configs/Language.txt', '"title"\n[own]', ['texts']],
  ['configs/configs.zip', tables({ vip: '2' }), ['tables']],
  ['fonts/fonts.css', '@font-face{}', ['fonts']],
  ['game.json', '{"current_version":"2"}', []],
])('who has played before gets an own %s, and nothing else anew', (file, content, expected) => {
  const [before, after] = [finish({}).addresses, finish({ [`resource/${file}`]: content }).addresses];
  expect(Object.keys(after).filter((key) => after[key as keyof typeof after] !== before[key as keyof typeof before])).toEqual(expected);
});

test('what an operator has of his own outlives an update, and takes nothing new from it', () => {
  const { read, html } = finish({
    'resource/pictures/login/logo.png': PNG,
    'resource/configs/Language.txt': '\uFEFF"title"\r\n[own]\r\n',
    'resource/configs/configs.zip': tables({ vip: '2' }),
    'sdk.js': 'own',
    '.git/config': 'secret',
  });
  expect(String(read('resource/pictures/login/logo.svg'))).toMatch(/^<svg [^>]*width="20" height="10"[^>]*><image [^>]*iVBORw0KGgo=/);
  LangPack2.config(String(read('resource/configs/Language.txt')));
  expect([LangPack2.sentence('title'), LangPack2.sentence('new')]).toEqual(['own', 'new']);
  expect(Object.entries(unzipSync(read('resource/configs/configs.zip'))).map(([name, table]) => [name, strFromU8(table)])).toEqual([['configs/vip.json', '2'], ['configs/prop.json', '1']]);
  expect(String(read('sdk.js'))).toBe('own');
  expect(() => read('.git/config')).toThrow('no such file');
  expect(html).toContain('id="start"');
  expect([ownPage(''), ownPage(write({ 'index.html': '<script src="/src/main.ts">' }))]).toEqual([undefined, '<script src="/src/main.ts">']);
  expect(() => ownPage(write({ 'index.html': html }))).toThrow('copy of index.html');
  expect(() => finish({ 'resource/game.json': '{// two servers' })).toThrow(/game\.json is not JSON/);
});
