import type { ServerListVo } from '../../core/ServerListVo';
import { parseXml } from '../../platform/xml';
import type { ServerRule } from '../../rules/records';

type ServerRecord = Pick<ServerListVo, 'id' | 'server_id' | 'ip' | 'server_url' | 'name'> & { state: string | number };

const serverRecord = (ip: string, id: string | number, name: string, state: string | number): ServerRecord => ({ id, server_id: id, ip, server_url: ip, name, state });

/** What the account service answers to a login. It is only nearly XML: of each tag the first element counts. */
export function readLoginReply(reply: string): { result?: number; roleExist?: number; userName?: string } {
  const text = (tag: string): string | undefined => {
    const found = new RegExp(`<${tag}(?:\\s[^>]*)?>([^]*?)</${tag}\\s*>`).exec(reply);
    return found ? textOf(found[1]) : undefined;
  };
  return { result: wholeNumber(text('result')), roleExist: wholeNumber(text('role_exist')), userName: text('username') };
}

/** The answer to a registration: the text of the first element within the root. */
export function readRegisterReply(reply: string): number | undefined {
  return attempt(() => wholeNumber(parseXml(reply).children[0]?.text));
}

export const wholeNumber = (text: string | undefined): number | undefined => (/^\s*[+-]?\d+\s*$/.test(text ?? '') ? Number(text) : undefined);

const textOf = (content: string): string => attempt(() => parseXml(`<a>${content}</a>`).text) ?? content.trim();

/** The servers of a list in XML. */
export function readServerList(reply: string): ServerRecord[] {
  const servers = attempt(() => parseXml(reply).children.filter(({ name }) => name === 'server')) ?? [];
  return servers.map(({ children }) => {
    const text = (tag: string): string => children.find(({ name }) => name === tag)?.text ?? '';
    return serverRecord(text('ip'), text('id'), text('name'), text('state'));
  });
}

/** The servers of a channel's list in JSON: an entry [ip, id, name, state] for each. */
export function readGameList(reply: string): ServerRecord[] {
  const entries = attempt(() => JSON.parse(reply) as unknown);
  if (!Array.isArray(entries)) return [];
  return entries.filter(Array.isArray).map(([ip, id, name, state]) => serverRecord(ip, id, name, state));
}

/** A server's own settings: texts by name, or a text with its attributes. Without the account service's addresses it is none. */
export function readServerRule(reply: string): (ServerRule & Required<Pick<ServerRule, 'cgi' | 'register' | 'socket'>>) | undefined {
  const entries = attempt(() => parseXml(reply).children) ?? [];
  const rule: ServerRule = {};
  for (const { name, text, attributes } of entries) rule[name] = Object.keys(attributes).length ? { _: text, $: { ...attributes } } : text;
  const { cgi, register, socket } = rule;
  if (!cgi || !register || !socket) return undefined;
  return { ...rule, cgi, register, socket: typeof socket === 'string' ? { _: socket } : socket };
}

function attempt<T>(read: () => T): T | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}
