import type { LocalServerList } from '../src/core/ServerConfig.ts';
import { isBareHost, type ServerConfigVo } from '../src/core/ServerConfigVo.ts';
import { ServerProviderTypeEnum } from '../src/core/ServerProviderTypeEnum.ts';
import { IniParser } from '../src/rules/IniParser.ts';

interface GameConfig {
  serverConfig: Partial<ServerConfigVo>;
  serverList?: LocalServerList;
}

const BARE = 'must be a host, without scheme, port and path';
const isPort = (port: unknown): boolean => Number.isInteger(Number(port)) && Number(port) > 0 && Number(port) < 65536;

const editionOf = ({ serverConfig }: GameConfig): string => serverConfig.cpName ?? ServerProviderTypeEnum.PELLBROOK_TEST;
/** Only this edition reads the list and the address of the login here. */
const isTest = (config: GameConfig): boolean => editionOf(config) === ServerProviderTypeEnum.PELLBROOK_TEST;
const serversIn = (config: GameConfig) => (isTest(config) ? [config.serverList?.xmls?.xml ?? []].flat() : []);

/** The line of `logic_config.ini` that names the servers, where none are listed here. */
function lineFor(config: GameConfig, settings: string): { serverHost?: string; serverListUrl?: string } {
  if (serversIn(config).length) return {};
  const named = new Map<string, string>();
  IniParser.parseLang(settings, named);
  const setting = editionOf(config) === 'lumbrix' ? 'serverHost' : 'serverListUrl';
  return { [setting]: named.get(setting) ?? '' };
}

/** What in `game.json` keeps every player from a server. `settings` is the text of `logic_config.ini`, which may name servers too. */
export function wrongAddresses(config: GameConfig, settings: string): string[] {
  const { socketPort, loginUrl = '' } = config.serverConfig;
  const faults: string[] = [];
  if (!isPort(socketPort)) faults.push('"socketPort" must be the port of the game servers');

  const servers = serversIn(config).map((server) => ({ id: String(server?.id ?? '') || String(server?.server_id ?? ''), host: String(server?.server_url ?? '') }));
  for (const { host } of servers) if (!isBareHost(host)) faults.push(`the "server_url" "${host}" ${BARE}`);
  const ids = servers.map(({ id }) => id);
  for (const id of new Set(ids.filter((one, i) => ids.indexOf(one) < i))) faults.push(`several servers have the "id" "${id}": players would see only the last`);
  if (isTest(config) && !/^(https?:\/)?\//i.test(loginUrl)) faults.push(`the "loginUrl" "${loginUrl}" must begin with https://, http:// or /`);

  for (const [setting, address] of Object.entries(lineFor(config, settings))) {
    const place = 'configs/logic_config.ini';
    if (!address) faults.push(`no server is named: with the "cpName" "${editionOf(config)}" ${isTest(config) ? 'a "serverList" names them, or' : 'there must be'} a line "${setting} = …" in ${place}`);
    else if (/^["'“]/.test(address)) faults.push(`the "${setting}" in ${place} must stand without quotation marks: ${address}`);
    else if (setting === 'serverHost' && !isBareHost(address)) faults.push(`the "${setting}" in ${place} ${BARE}: ${address}`);
  }
  return faults;
}

/** What in `game.json` hardly works, though it may be meant. */
export function doubtfulAddresses(config: GameConfig, settings: string): string[] {
  const { serverConfig } = config;
  const { chargeUrl, chatPort } = serverConfig;
  const addresses = Object.entries({ ...serverConfig, ...lineFor(config, settings) });
  const begin = (scheme: string): string[] => addresses.flatMap(([name, address]) => (String(address).startsWith(scheme) ? name : []));
  const unsafe = begin('https://').length ? begin('http://') : [];
  const doubts = unsafe.map((name) => `"${name}" begins with http://, other addresses with https://: a page that came by https may ask nothing there`);
  if (chargeUrl && !/^https?:/i.test(chargeUrl)) doubts.push('"chargeUrl" must be a whole address, or the page for paying does not open');
  if (!isPort(chatPort)) doubts.push('"chatPort" must be the port of the chat, or nobody can talk');
  // A channel may know its players by what stands for the password alone.
  const places = /^(pellbrook_test)?$/.test(editionOf(config)) ? ['{0}', '{1}'] : ['{1}'];
  for (const name of ['loginUrl', 'registUrl', 'createroleUrl'] as const) {
    // Other editions may have them from their servers.
    const address = serverConfig[name] || (isTest(config) ? '' : '{0}{1}');
    const missing = places.filter((place) => !address.includes(place));
    if (missing.length) doubts.push(`"${name}" lacks ${missing.join(' and ')}: the client puts the player's name in the place of {0}, his password in that of {1}`);
  }
  return doubts;
}
