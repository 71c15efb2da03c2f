/*
 * Lays an operator's files over a small client and checks what players, their browsers and the
 * operator get from it. `finish` runs the plugin's `writeBundle` on temporary folders and asks the
 * client's own `Resources` for the addresses, so that two builds can be compared. `mistakesIn` and
 * `doubtsIn` look at the operator's folder without a build, the first for what is broken, the
 * second for what has no effect or a bad one. Folders come from `write` and are gone after the
 * test.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import { afterEach, expect, test } from 'vitest';
import { Resources, type ResourceList } from '../src/platform/resources.ts';
import { CodingUtils } from '../src/net/CodingUtils.ts';
import { LangPack2 } from '../src/rules/LangPack2.ts';
import { doubtsIn } from './doubts.ts';
import { manifest } from './manifest.ts';
import { mistakesIn, ownPage } from './own.ts';

const PNG = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAQAAAC1HAwCAAAAC0lEQVR42mNkYAAAAAYAAjCB0C8AAAAASUVORK5CYII=', 'base64');
/**
 * Its size agrees with the entries in `list`. Tests change it as a text: `slice(0, -6)` takes off
 * just `</svg>`, and `g` in place of `path` makes another drawing that is still sound.
 */
const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="20" height="10" viewBox="0 0 20 10" preserveAspectRatio="none"><path/></svg>';
/**
 * The fixed time makes archives of equal content equal byte for byte. With the time of day in
 * them, two builds of the same tables could differ, and the tests that compare addresses would
 * fail now and then.
 */
const tables = (content: Record<string, string>): Uint8Array => zipSync(Object.fromEntries(Object.entries(content).map(([name, text]) => [`configs/${name}.json`, strToU8(text)])), { mtime: '2020-01-01' });
/**
 * `nID` comes first, which the check for broken files demands. The escaped `<` in the attribute
 * must not be taken for the beginning of a tag.
 */
const message = (id: number, fields: string): string => `<Message desc="&lt;"><nID>${id}</nID>${fields}</Message>`;
const field = (name: string): string => `<sc><s name="${name}" type="1"/></sc>`;
/**
 * The two numbers are width and height; the drawing that is put around an own PNG takes them over,
 * as the test of updates shows.
 */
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
  'resource/configs/configs.zip': tables({ vip: '{"vips":{"vip":[{"nType":1,"strLevel":"3"},{"nType":2,"arr":[{"$":{"lv":1}}]}]}}', prop: '1' }),
  'resource/configs/coding.xml': `<coding>${[1, 2, 3, 4].map((id) => message(id, field('ours'))).join('')}</coding>`,
  'resource/fonts/fonts.css': '',
  'resource/fonts/more.css': '',
  'resource/resConfigs/allRes.json': JSON.stringify(list),
  'resource/game.json': '{}',
});

const folders: string[] = [];
// `splice(0)` empties the list while handing it over. Otherwise the next test would try to remove
// the same folders again, and `rmSync` throws on a missing one without `force`.
afterEach(() => {
  for (const folder of folders.splice(0)) rmSync(folder, { recursive: true });
});

/**
 * Takes paths with `/` as names and makes their folders first. An empty object gives an empty
 * folder, which stands for an operator without files of his own.
 */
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
  // The hook is called by hand with nothing but `dir`, hence the cast. The operator's folder goes
  // to `manifest`, the client's is `dir`, and the plugin's results are read from there afterwards.
  (manifest(write(own)).writeBundle as (options: { dir: string }) => void)({ dir: folder });
  const read = (file: string): Buffer => readFileSync(join(folder, file));
  const files = readdirSync(folder, { recursive: true }).map(String).filter((file) => statSync(join(folder, file)).isFile());
  // Fed with the list that the plugin has written, the client's own class gives the addresses, so
  // the tests compare what a player's browser would really ask for.
  const resources = new Resources();
  resources.configure('resource/', JSON.parse(String(read('resource/resConfigs/allRes.json'))));
  const { page, initial, fonts } = JSON.parse(String(read('manifest.json')));
  const addresses = { logo: resources.urlOf('logo'), seal: resources.urlOf('ui_seal'), texts: resources.urlOf('Language'), tables: resources.urlOf('configs'), styles: initial[0], fonts: fonts[0], page };
  return { addresses, files, read, html: String(read('index.html')) };
}

// The third column names the addresses that change, in the order of the keys in `addresses`. An
// own seal changes its own, that of the style sheet which has it as background, and `page`. An own
// `game.json` changes none, since `load.js` asks for it past the caches each time.
test.each([
  ['pictures/login/logo.png', PNG, ['logo']],
  ['pictures/login/login_loading1.svg', PNG, ['logo', 'page']],
  ['pictures/ui/ui_seal.svg', drawing.replace('path', 'g'), ['seal', 'styles', 'page']],
  ['configs/Language.txt', '"title"\n[own]', ['texts']],
  ['configs/configs.zip', tables({ vip: '2' }), ['tables']],
  ['fonts/fonts.css', '@font-face{}', ['fonts']],
  ['game.json', '{"serverConfig":{}}', []],
])('who has played before gets an own %s, and nothing else anew', (file, content, expected) => {
  // Both builds start from the same client, so a difference between them comes from the one own
  // file.
  const [before, after] = [finish({}).addresses, finish({ [`resource/${file}`]: content }).addresses];
  expect(Object.keys(after).filter((key) => after[key as keyof typeof after] !== before[key as keyof typeof before])).toEqual(expected);
});

test('what browsers may keep has an address of its own for ever, also when an own picture is taken back', () => {
  // The pattern is taken from the server settings in the docs, the first one there in quotes that
  // begins with `~`. Should the rule for keeping files and the addresses of the build part ways,
  // this test tells.
  const [, kept] = /"~(.*?)"/.exec(readFileSync('docs/nginx.conf', 'utf8'))!;
  const mayKeep = (address: string): boolean => new RegExp(kept).test(`/${address}`);
  // Holds the content of files that may be kept, by name, across all three builds. A name that
  // comes back with another content fails, for a browser that has kept it would go on showing the
  // old one.
  const known = new Map<string, string>();
  const changed = { 'resource/pictures/login/logo.png': PNG, 'resource/configs/Language.txt': '"title"\n[own]', 'resource/fonts/fonts.css': '@font-face{}' };
  // The builds go without own files, with them, and without again, which is the picture taken
  // back. `page` is left out because it is nothing to fetch: `load.js` only looks for it in its
  // own address.
  for (const { files, read, addresses: { page: _page, ...addresses } } of [finish({}), finish(changed), finish({})]) {
    expect(Object.values(addresses).filter((address) => !mayKeep(address))).toEqual([]);
    for (const file of files.filter(mayKeep)) {
      expect(String(read(file)), file).toBe(known.get(file) ?? String(read(file)));
      known.set(file, String(read(file)));
    }
  }
  // Through these files a browser learns of new addresses. Were they kept for ever, a player would
  // never hear of an update.
  expect(['index.html', 'manifest.json', 'resource/game.json', 'resource/resConfigs/allRes.json'].filter(mayKeep)).toEqual([]);
});

test('what an operator has of his own outlives an update, and takes nothing new from it', () => {
  // Own files come in many shapes: a byte order mark and Windows line ends in the texts, a
  // backslash and another folder in the archive, numbers written as strings, and a comment and
  // another root in the XML.
  const { addresses, read: readFile, html } = finish({
    'resource/pictures/login/logo.png': PNG,
    'resource/pictures/login/logo.psd': '8BPS',
    'resource/configs/Language.txt': '\uFEFF"title"\r\n[own]\r\n',
    'resource/configs/configs.zip': zipSync({ 'tables\\vip.json': strToU8('{"vips":{"vip":{"nType":"-16.5","strLevel":"3","arr":{"$":{"lv":"20"}},"more":[{"nType":"1"}]}}}') }),
    'resource/configs/coding.xml': `<!-- mine --><own by="me">${message(2, field('own'))}${message(3, '<sc/>')}${message(4, '')}${message(5, field('own'))}</own>`,
    'sdk.js': 'own',
    '.git/config': 'secret',
  });
  // An address may carry a version behind `?`, which the name of the file does not have.
  const read = (address: string): Buffer => readFile(address.replace(/\?.*/, ''));
  expect(String(read(addresses.logo))).toMatch(/^<svg [^>]*width="20" height="10"[^>]*><image [^>]*iVBORw0KGgo/);
  LangPack2.config(String(read(addresses.texts)));
  // `title` stands in both files and the operator's wins; `new` is missing in his and comes from
  // the game.
  expect([LangPack2.sentence('title'), LangPack2.sentence('new')]).toEqual(['own', 'new']);
  // Strings become numbers where the game's table has numbers: `nType` turns from "-16.5" into
  // -16.5 and `lv` from "20" into 20, although the game has lists where the own table has single
  // objects. `strLevel` is a string in the game and stays one, and the game does not know `more`,
  // so nothing in it changes. `prop` is missing in the own archive and comes from the game.
  expect(Object.entries(unzipSync(read(addresses.tables))).map(([name, table]) => [name, strFromU8(table)])).toEqual([
    ['configs/vip.json', '{"vips":{"vip":{"nType":-16.5,"strLevel":"3","arr":{"$":{"lv":20}},"more":[{"nType":"1"}]}}}'],
    ['configs/prop.json', '1'],
  ]);
  const { ruleCodingDict } = new CodingUtils('<coding/>', String(read('resource/configs/coding.xml')));
  // Message 1 comes from the game, 2 is replaced, and 5 exists in the own file alone. The own 3
  // and 4 name no fields: they are absent here, and the game's do not step in for them.
  expect([...ruleCodingDict].map(([id, { items }]) => [id, items[0].name])).toEqual([[1, 'ours'], [2, 'own'], [5, 'own']]);
  expect(String(read('sdk.js'))).toBe('own');
  // `sdk.js` goes along into the client, while the hidden folder `.git` stays behind.
  expect(() => read('.git/config')).toThrow('no such file');
  expect(html).toContain('id="start"');
  expect([ownPage(''), ownPage(write({ 'index.html': '<script src="/src/main.ts">' }))]).toEqual([undefined, '<script src="/src/main.ts">']);
});

/** As older drawing programs save it, with words of its own. */
const explained = `<?xml version="1.0"?><!DOCTYPE svg PUBLIC "a" "b" [<!ENTITY ns "http://www.w3.org/2000/svg"><!ENTITY part "<path/>">]>\n<svg xmlns="&ns;">&part;</svg>`;
const settings = (text: string): string => `{\n  "current_version": "1",\n  "serverConfig": {${text}}\n}`;

test.each([
  ['index.html', '<script src="./load.js">', 'must be a copy of index.html'],
  ['resource/game.json', settings('"cpName": "" "httpHost": ""'), ':3: .*missing: "httpHost"'],
  ['resource/game.json', settings('"cpName": “”'), ':3: .*missing: “”'],
  ['resource/game.json', settings('').slice(0, -1), ':4: .*missing at the end'],
  ['resource/game.json', settings('"cpName": "",\n'), ':3: a comma stands before "}" that must go'],
  ['resource/game.json', '\uFEFF{}', 'holds no "serverConfig"'],
  ['resource/configs/Language.txt', Buffer.from([0xb5, 0xc7, 0xc2, 0xbc]), 'is not saved as UTF-8'],
  ['resource/configs/logic_config.ini', Buffer.from('alertMode = 1', 'utf16le'), 'is not saved as UTF-8'],
  ['resource/configs/coding.xml', '<coding><Message></coding>', '</coding> ends <Message>'],
  ['resource/configs/encoding.xml', `<coding>${message(1, '')}<Message/></coding>`, 'message 2 does not begin with <nID>'],
  ['resource/configs/configs.zip', '', 'is empty'],
  ['resource/configs/configs.zip', 'PK', 'cannot be unpacked'],
  ['resource/configs/configs.zip', tables({ vip: '{\n"vips": }' }), 'vip.json:2: '],
  ['resource/pictures/ui/ui_seal.png', '', 'is empty'],
  ['resource/pictures/ui/ui_seal.png', PNG.subarray(0, 60), 'is cut off'],
  ['resource/pictures/ui/ui_seal.png', 'a seal', 'is no picture'],
  ['resource/pictures/ui/ui_seal.svg', drawing.slice(0, -6), 'is no XML: <svg> is not closed'],
  ['resource/pictures/ui/ui_seal.svg', drawing.replace(/xmlns\S+/, ''), 'is no picture .* must be <svg xmlns='],
  ['resource/pictures/ui/ui_seal.svg', Buffer.from(drawing, 'utf16le'), 'is not saved as UTF-8'],
])('an own %s that is broken is named before anything is built', (file, content, told) => {
  // Sound files lie beside the broken one and must not be told: an empty `robots.txt`, a `.psd`, a
  // PNG with more bytes behind its end, and a drawing that uses entities. One message in the whole
  // result proves both.
  const own = write({ [file]: content, 'robots.txt': '', 'resource/pictures/ui/ui_seal.psd': '8BPS', 'resource/pictures/ui/more.png': Buffer.concat([PNG, PNG]), 'resource/pictures/ui/explained.svg': explained });
  expect(mistakesIn(own)).toEqual([expect.stringMatching(`${own}/${file}.*${told}`)]);
});

test('a link that leads nowhere is named', () => {
  const own = write({});
  symlinkSync('nowhere', join(own, 'link'));
  // The link is tried twice, as a file within the folder and as the operator's folder itself, and
  // both times the answer is one line instead of an exception.
  expect([mistakesIn(own), mistakesIn(join(own, 'link'))]).toEqual([[expect.stringMatching(/^\S+link cannot be read/)], [expect.stringMatching(/^\S+link cannot be read/)]]);
});

/**
 * The position becomes the `id`, from 0 on, so two servers never share one. The case with a
 * doubled id writes its list out for that reason.
 */
const listed = (...hosts: string[]): object => ({ xmls: { xml: hosts.map((server_url, id) => ({ id, server_url })) } });
/**
 * Has no fault once servers are named, so a case that spreads it shows only what it changes.
 */
const sound = { socketPort: 19443, loginUrl: 'https://host/login' };

// The last column holds a part of each message, in order, and their number must agree as well. A
// port may be a string, but 70000 is beyond the highest port, 65535. The ids `1` and `"1"` count
// as the same, also when one of them is called `server_id`.
test.each([
  [sound, listed('play.example.com', '[::1]'), '', []],
  [{ ...sound, loginUrl: '/login', socketPort: '19443' }, undefined, 'serverListUrl = https://host/list', []],
  [sound, undefined, '', ['no server is named']],
  [{ loginUrl: 'host/login' }, listed('https://host', 'host:1', 'host/a', ''), '', ['"socketPort"', '"https://host"', '"host:1"', '"host/a"', '""', '"host/login"']],
  [sound, { xmls: { xml: [{ id: 1, server_url: 'a' }, { server_id: '1', server_url: 'b' }, { id: 2, server_url: 'c' }] } }, '', ['several servers have the "id" "1"']],
  [{ ...sound, cpName: '' }, undefined, 'serverListUrl = "https://host/list"', ['"serverListUrl" in configs/logic_config.ini must stand without quotation marks']],
  [sound, listed('host'), 'serverListUrl = "https://host/list"', []],
  [{ cpName: '', socketPort: 70000 }, listed('host'), 'serverHost = host', ['"socketPort"', '"serverListUrl = ']],
  [{ cpName: 'lumbrix', socketPort: 1 }, undefined, 'serverListUrl = https://host/list', ['"serverHost = ']],
  [{ cpName: 'lumbrix', socketPort: 1 }, listed('https://host'), 'serverHost = host', []],
  [{ cpName: 'lumbrix', socketPort: 1 }, undefined, 'serverHost = https://host', ['must be a host']],
])('the addresses %j with the servers %j and the settings "%s" have the faults %j', (serverConfig, serverList, ini, told) => {
  // `JSON.stringify` drops what is undefined, so the cases without a list write a `game.json` that
  // has no `serverList` at all.
  const own = write({ 'resource/game.json': JSON.stringify({ serverConfig, serverList }), 'resource/configs/logic_config.ini': ini });
  expect(mistakesIn(own)).toEqual(told.map((text) => expect.stringContaining(text)));
});

test('what has no effect, or a bad one, is told', () => {
  const own = write({
    'robots.txt': '',
    'game.json': '{}',
    'Resource/pictures/login/logo.png': PNG,
    'public/resource/pictures/login/logo.png': PNG,
    'public/sdk.js': '',
    'manifest.json': '{}',
    'resource/game.json': `\uFEFF${settings('"loginURL": "", "httpHost": "https://host", "helpUrl": "http://host", "chargeUrl": "/pay", "loginUrl": "/{1}{0}", "registUrl": "/{1}"')}`,
    'resource/configs/logic_config.ini': 'serverListUrl = http://host',
    'resource/configs/Language.txt': '"title"\r\n[own]\r\n\r\n"lang29"\r\n[own]\r\nlang30 = own',
    'resource/configs/configs.zip': zipSync({ 'vip.json': strToU8('1'), 'VIP.json': strToU8('1'), '__MACOSX/._vip.json': strToU8('\0') }),
    'resource/pictures/login/login_loading1.png': Buffer.alloc(400_000, PNG),
    'resource/pictures/login/logo.png': Buffer.alloc(400_000, PNG),
    'resource/pictures/login/logo.jpg': PNG,
    'resource/pictures/login/loga.png': PNG,
  });
  // `lang29` stands in the game's `LanguageKeys.txt`, but the search reads `Language.txt` and
  // `LanguageChat.txt` before it, so they have to be there too. `serverListUrl` is listed so that
  // the own line with it is not told as unknown.
  const game = write({ ...client(), 'resource/configs/LanguageKeys.txt': 'lang29 = ours', 'resource/configs/LanguageChat.txt': '', 'resource/configs/logic_config.ini': 'serverListUrl =' });
  // `createroleUrl` and `chatPort` are told though the own settings do not name them, and
  // `serverListUrl` is told under `game.json` though it stands in `logic_config.ini`. The
  // `logo.png` of 400,000 bytes is not told, because only the pictures within the page are
  // weighed.
  const told = ['/manifest.json has no effect', '/public has no effect: .*belongs into ', 'logo.jpg has no effect: .*/resource/pictures/login/logo.png', 'Language.txt: "lang29" .*LanguageKeys.txt', 'Language.txt:6: .*lang30 = own', 'configs.zip: .*"VIP", but "vip"', 'nothing in the table "vip": it looks in "vips", and there in "vip"', '/game.json has no effect: .*/resource/game.json', '/Resource/.* has no effect: .*/resource/pictures/login/logo.png', 'game.json: .*"loginURL", but "loginUrl"', 'game.json: "helpUrl" begins with http://', 'game.json: "serverListUrl" begins with http://', 'game.json: "registUrl" lacks .0.:', 'game.json: "createroleUrl" lacks .0. and .1.:', 'game.json: "chatPort" must', 'game.json: "chargeUrl" must be a whole address', 'loga.png: .*no file', 'login_loading1.png: .*391 KB'];
  const doubts = doubtsIn(own, game);
  // The order is free, but the number is not: the two files in `public` make one line, and
  // `robots.txt` and the entry under `__MACOSX` make none.
  expect(doubts).toHaveLength(told.length);
  expect(doubts).toEqual(expect.arrayContaining(told.map((text) => expect.stringMatching(text))));
});
