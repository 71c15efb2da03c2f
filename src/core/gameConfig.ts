import { GlobalModel } from './GlobalModel';
import { ServerConfig, type LocalServerList } from './ServerConfig';
import { ServerProviderTypeEnum } from './ServerProviderTypeEnum';

interface GameConfig {
  current_version?: string;
  serverConfig?: { cpName?: string };
  serverList?: LocalServerList;
}

/** What keeps the client from starting with its configuration. */
export type GameConfigFault = 'missing' | 'not JSON' | 'no server configuration';

/** Takes over the client configuration, game.json. Answers what is wrong with it, if anything is. */
export function applyGameConfig(text: string | null | undefined): GameConfigFault | undefined {
  if (!text) return 'missing';
  let config: GameConfig | null;
  try {
    config = JSON.parse(text);
  } catch {
    return 'not JSON';
  }
  const { current_version, serverConfig, serverList } = config ?? {};
  if (!serverConfig || typeof serverConfig !== 'object') return 'no server configuration';

  const model = GlobalModel.instance;
  if (current_version) GlobalModel.CLIENT_VERSION = current_version;
  model.spName = serverConfig.cpName ?? model.spName;
  ServerConfig.instance.cacheServerConfig(serverConfig);
  if (model.spName === ServerProviderTypeEnum.PELLBROOK_TEST) ServerConfig.instance.cacheLocalServerList(serverList);
  return undefined;
}
