/*
 * Answers plain HTTP requests with the account pages, the article pages, a map archive, the
 * client's configuration or a file from dist. Each request goes to answer, which tries these in
 * that order and returns a Page; serveHttp adds the common headers and turns a failure on the way
 * into status 400. The account pages work directly on the accounts and on a lord's money, so one
 * who is playing hears of a payment at once. Files pass through pack, which keeps them in memory
 * and reads them again only when their time of change differs.
 */
import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { createServer, type IncomingMessage, type Server } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { articlePages } from './articles.ts';
import { did } from './lords/deeds.ts';
import { earn, moneyOf } from './lords/economy.ts';
import { SERVER_NAME, type Accounts } from './world/accounts.ts';
import type { Player } from './world/player.ts';
import { strongholds } from './world/strongholds.ts';

/**
 * Found from this module's own directory, so it does not matter where the process was started.
 */
const dist = resolve(import.meta.dirname, '../dist');

/**
 * The keys keep their dot because extname returns it. Case counts: a file ending in .PNG finds
 * nothing here and goes out as application/octet-stream.
 */
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8', '.js': 'text/javascript', '.css': 'text/css', '.json': 'application/json', '.xml': 'application/xml',
  '.txt': 'text/plain; charset=utf-8', '.svg': 'image/svg+xml', '.png': 'image/png', '.jpg': 'image/jpeg', '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg', '.ogg': 'audio/ogg', '.zip': 'application/zip',
};

/** The pages of the account service. They answer with a status number, alone or in XML. */
const accountPages: Record<string, (accounts: Accounts, query: (key: string) => string, address?: string) => string | Promise<string>> = {
  '/entry/reg': (accounts, query) => `<root><result>${Number(accounts.register(query('username'), query('passwd')))}</result></root>`,
  '/entry/login': async (accounts, query, address) => {
    const account = await accounts.login(query('username'), query('passwd'), address);
    const name = account ? `<username>${escapeXml(query('username'))}</username>` : '';
    // Two separate digits: an account that has no lord yet gets result 1 and role_exist 0, a
    // refused login gets 0 for both and no name.
    return `<root><result>${Number(!!account)}</result><role_exist>${Number(!!account?.player)}</role_exist>${name}</root>`;
  },
  '/chongzhi.html': (accounts, query) => pay(accounts.lords.find(({ account }) => account === query('user_name'))),
  '/role/create': async (accounts, query, address) => {
    const [name, password] = [query('username'), query('passwd')];
    const role = {
      nickname: query('nickname'), cityname: query('cityname'), picture: Number(query('pic')), sex: Number(query('sex')),
      province: Number(query('state')), firstGeneral: Number(query('gtype')),
    };
    // The login comes first, and && stops there if it fails, so no role is created without the
    // right password. Whatever createRole returns is reduced to 1 or 0.
    return String(Number(!!(await accounts.login(name, password, address)) && accounts.createRole(name, password, role)));
  },
};

/** Nobody pays on this machine: whoever opens the payment page is given a thousand ingots as if he had. */
const PAYMENT = 1000;
/**
 * The ingots are added before the push, so the message already carries the new sum. An unknown
 * name changes nothing and only gets a page that says so.
 */
function pay(player: Player | undefined): string {
  if (!player) return paymentPage('没有这位君主。');
  earn(player, { ingots: PAYMENT });
  did(player, 'pay', PAYMENT);
  player.push('NET_COMM_MONEYINFO', moneyOf(player));
  return paymentPage(`${PAYMENT}元宝已经送到${escapeXml(player.nickname)}的府上，分文不取。`);
}
/**
 * The news goes into the page as it stands, so a caller has to escape any name in it first, as pay
 * does.
 */
const paymentPage = (news: string): string => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>充值</title>
<body style="margin: 20vh auto; max-width: 24em; padding: 0 1em; background: #2a1713; color: #f0dfb8; font: 1.25em/1.8 serif; text-align: center">
<p>${news}
<p>关上这一页，就回到游戏。
`

/**
 * One pass over the text, so the & of a new reference is not escaped again: a<b becomes a&#60;b.
 * Quotation marks stay, which suits text between tags but not the value of an attribute.
 */
const escapeXml = (text: string): string => text.replace(/[<>&]/g, (char) => `&#${char.charCodeAt(0)};`);

/**
 * These names reach the client as keys of serverConfig, so renaming one here changes game.json.
 */
interface Ports {
  socketPort: number;
  chatPort: number;
}

/** Serves the account pages, the help and the built client. */
export function serveHttp(accounts: Accounts, ports: () => Ports): Server {
  return createServer((request, response) => {
    // ports is called anew for each request. Browsers may keep an answer but must ask again before
    // using it, which the 304 in answer makes cheap.
    answer(request, accounts, ports()).then(
      ({ status = 200, headers, body }) => response.writeHead(status, { 'Cache-Control': 'no-cache', 'X-Content-Type-Options': 'nosniff', ...headers }).end(body),
      () => response.writeHead(400).end(),
    );
  });
}

interface Page {
  status?: number;
  headers: Record<string, string>;
  body: string | Buffer;
}

async function answer(request: IncomingMessage, accounts: Accounts, ports: Ports): Promise<Page> {
  // The host is the one that was asked, whatever the path looks like.
  const url = new URL(`http://${request.headers.host}${request.url}`);
  // A broken escape such as a lone % makes this throw, and the request ends with 400.
  const path = decodeURIComponent(url.pathname);
  // The client may also come from the development server, which is another origin.
  const open = { 'Access-Control-Allow-Origin': '*' };
  if (Object.hasOwn(accountPages, path)) {
    // A page without an ending, such as /entry/reg, is sent as plain text, /chongzhi.html as HTML.
    // A missing parameter reaches the page as an empty string, not as null.
    return { headers: { ...open, 'Content-Type': types[extname(path)] ?? types['.txt'] }, body: await accountPages[path](accounts, (key) => url.searchParams.get(key) ?? '', request.socket.remoteAddress) };
  }
  if (Object.hasOwn(articlePages, path)) {
    return { headers: { ...open, 'Content-Type': 'application/octet-stream' }, body: articlePages[path]((key) => url.searchParams.get(key) ?? '') };
  }
  if (path === '/map.zip') return { headers: { ...open, 'Content-Type': types['.zip'] }, body: strongholds() };
  if (path === '/resource/game.json') {
    return { headers: { ...open, 'Content-Type': types['.json'] }, body: JSON.stringify(gameConfig(url, ports)) };
  }
  const file = join(dist, path === '/' ? 'index.html' : path);
  const canUnpack = /\bgzip\b/.test(String(request.headers['accept-encoding']));
  // join has already resolved any .. in the decoded path, so the comparison sees where the file
  // really lies. With sep at the end, a neighbour such as dist2 does not pass for dist. A path
  // outside, a missing file and a directory all end as 404.
  const content = file.startsWith(dist + sep) ? await pack(file, canUnpack).catch(() => null) : null;
  if (content && request.headers['if-none-match'] === content.mark) return { status: 304, headers: { ETag: content.mark }, body: '' };
  // The client's sockets use other ports than this page, so 'self' would not cover them; hence ws:
  // with the host that was asked and any port.
  const policy =
    `default-src 'self'; img-src 'self' data: blob:; media-src 'self' blob:; connect-src 'self' ws://${url.hostname}:*; ` +
    "object-src 'none'; base-uri 'none'; form-action 'none'; frame-ancestors 'none'";
  return {
    status: content ? 200 : 404,
    headers: { 'Content-Type': types[extname(file)] ?? 'application/octet-stream', 'Content-Security-Policy': policy, ...content?.headers },
    body: content?.body ?? '',
  };
}

interface Packed {
  changed: number;
  mark: string;
  headers: Record<string, string>;
  body: Buffer;
}
/**
 * Keyed by the path followed by true or false, so a file may be kept twice, once for browsers that
 * unpack gzip and once for the others.
 */
const packed = new Map<string, Packed>();

/** A file as it travels: small for who can unpack it, and with a mark by which the browser knows whether what it has kept is still good. */
async function pack(file: string, canUnpack: boolean): Promise<Packed> {
  const { mtimeMs: changed } = await stat(file);
  const known = packed.get(file + canUnpack);
  if (known?.changed === changed) return known;
  const content = await readFile(file);
  // Pictures, sounds, fonts and archives are compressed already and go out as they are, even to a
  // browser that takes gzip.
  const zips = canUnpack && /\.(html|js|css|json|xml|txt|svg|ini)$/.test(file);
  // Taken from the contents and not from the time: a file written again unchanged is read anew,
  // but browsers still get their 304.
  const mark = `"${createHash('md5').update(content).digest('hex')}"`;
  const headers: Record<string, string> = { ETag: mark, Vary: 'Accept-Encoding', ...(zips && { 'Content-Encoding': 'gzip' }) };
  const entry = { changed, mark, headers, body: zips ? await promisify(gzip)(content) : content };
  packed.set(file + canUnpack, entry);
  return entry;
}

/**
 * The numbers in braces are no template expressions; they go out literally as places for the
 * client to fill. httpHost includes scheme and port, while server_url is the bare host name.
 */
function gameConfig({ origin: httpHost, hostname }: URL, ports: Ports): object {
  return {
    current_version: '1.2.07',
    serverConfig: {
      cpName: 'pellbrook_test',
      httpHost, testHost: httpHost,
      ...ports,
      loginUrl: `${httpHost}/entry/login?username={0}&passwd={1}&act=check&para={2}`,
      registUrl: `${httpHost}/entry/reg?username={0}&passwd={1}&act=reg&para={2}`,
      createroleUrl: `${httpHost}/role/create?username={0}&passwd={1}&nickname={2}&cityname={3}&pic={4}&sex={5}&state={6}&gtype={7}`,
      chargeUrl: `${httpHost}/chongzhi.html`,
      helpUrl: httpHost,
    },
    serverList: { xmls: { xml: [{ id: '1', server_id: '1', name: SERVER_NAME, server_url: hostname }] } },
  };
}
