import type { LocalServerList } from '../src/core/ServerConfig.ts';
import { isBareHost, type ServerConfigVo } from '../src/core/ServerConfigVo.ts';
import { ServerProviderTypeEnum } from '../src/core/ServerProviderTypeEnum.ts';
import { IniParser } from '../src/rules/IniParser.ts';

interface GameConfig {
  serverConfig: Partial<ServerConfigVo>;
  serverList?: LocalServerList;
}

/** What in `game.json` keeps every player from a server. `settings` is the text of `logic_config.ini`, which may name servers too. */
export function wrongAddresses({ serverConfig, serverList }: GameConfig, settings: string): string[] {
  const { socketPort, loginUrl = '' } = serverConfig;
  const cpName = serverConfig.cpName ?? ServerProviderTypeEnum.PELLBROOK_TEST;
  const faults: string[] = [];
  const port = Number(socketPort);
  if (!Number.isInteger(port) || port < 1 || port > 65535) faults.push('"socketPort" must be the port of the game servers');

  // Only this edition reads the list and the address of the login here.
  const isTest = cpName === ServerProviderTypeEnum.PELLBROOK_TEST;
  const hosts = isTest ? [serverList?.xmls?.xml ?? []].flat().map((server) => String(server?.server_url ?? '')) : [];
  for (const host of hosts) if (!isBareHost(host)) faults.push(`the "server_url" "${host}" must be a host, without scheme, port and path`);
  if (isTest && !/^(https?:\/)?\//i.test(loginUrl)) faults.push(`the "loginUrl" "${loginUrl}" must begin with https://, http:// or /`);

  const named = new Map<string, string>();
  IniParser.parseLang(settings, named);
  const setting = cpName === 'lumbrix' ? 'serverHost' : 'serverListUrl';
  if (!hosts.length && !named.get(setting)) faults.push(`no server is named: with the "cpName" "${cpName}" ${isTest ? 'a "serverList" names them, or' : 'there must be'} a line "${setting} = …" in configs/logic_config.ini`);
  return faults;
}

/** What in `serverConfig` hardly works, though it may be meant. */
export function doubtfulAddresses(config: Partial<ServerConfigVo>): string[] {
  const begin = (scheme: string): string[] => Object.entries(config).flatMap(([name, address]) => (String(address).startsWith(scheme) ? name : []));
  const unsafe = begin('https://').length ? begin('http://') : [];
  const doubts = unsafe.map((name) => `"${name}" begins with http://, other addresses with https://: a page that came by https may ask nothing there`);
  if (config.chargeUrl && !/^https?:/i.test(config.chargeUrl)) doubts.push('"chargeUrl" must be a whole address, or the page for paying does not open');
  return doubts;
}
