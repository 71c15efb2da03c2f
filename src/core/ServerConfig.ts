import { LoginEventType } from '../modules/login/LoginEventType';
import { storage } from '../platform/storage';
import { onePerPage } from './single';
import { Dictionary } from './utils/Dictionary';
import { announce } from './GEventDispatcher';
import { GlobalModel } from './GlobalModel';
import { Logger } from '../platform/Logger';
import { ObjectUtils } from './utils/ObjectUtils';
import { isBareHost, ServerConfigVo } from './ServerConfigVo';
import { ServerListVo } from './ServerListVo';
import { ServerStatusTypeEnum } from './ServerStatusTypeEnum';

type ServerId = string | number;
type ServerRecord = Partial<Record<keyof ServerListVo, unknown>>;

/** The server list of the client configuration: one entry, or several. */
export interface LocalServerList {
  xmls?: { xml?: ServerRecord | ServerRecord[] };
}

/** The addresses to which the client adds a path. */
const HOSTS = ['httpHost', 'testHost', 'helpUrl', 'updateUrl'] as const;

/** The edition's addresses, the servers that the player can choose, and the one chosen. */
export class ServerConfig {
  static get instance(): ServerConfig {
    return onePerPage(this);
  }

  serverConfigVo = new ServerConfigVo();
  allServerList: ServerListVo[] = [];
  currentSelectedServer?: ServerListVo;

  private servers = new Dictionary<ServerListVo>();

  cacheServerConfig(config: object): void {
    this.serverConfigVo = ObjectUtils.copyPlainObjectProperties(config, new ServerConfigVo());
    for (const name of HOSTS) this.serverConfigVo[name] = String(this.serverConfigVo[name] ?? '').replace(/\/+$/, '');
    Logger.info('httpHost:', this.serverConfigVo.httpHost);
  }

  cacheLocalServerList(list: LocalServerList | undefined): void {
    this.cache([list?.xmls?.xml ?? []].flat());
    this.allServerList = this.servers.values;
    this.select(this.getRecentServer() ?? this.allServerList[0]);
  }

  /** Takes the list that came from a server. It must hold one server at least. */
  cacheRemoteServerList(records: ServerRecord[]): void {
    this.cache(records);
    const latest = storage.get(GlobalModel.LOCAL_STORGE_LOGIN_SERVER_LIST_IDS)?.split('_') ?? [];
    for (const server of this.allServerList) {
      const open = server.status === ServerStatusTypeEnum.NORMAL || server.status === ServerStatusTypeEnum.NEW;
      if (open && latest.includes(String(server.id))) server.status = ServerStatusTypeEnum.LATESTED_LOGIN;
    }
    this.select(this.getRecentServer() ?? this.allServerList[0]);
    Logger.info('成功缓存了服务器返回的服务器列表信息！');
  }

  /** Chooses a server, remembers it for this edition, and asks for its own configuration. */
  setRecentServer(id: ServerId): void {
    const server = this.getServerLisetVoById(id);
    if (!server) return;
    this.select(server);
    storage.set(this.recentKey, String(id));
    announce(LoginEventType.MSG_REQUEST_CONFIG, { ip: server.server_url, name: server.name });
  }

  getRecentServer(): ServerListVo | undefined {
    const id = storage.get(this.recentKey);
    return id === null ? undefined : this.getServerLisetVoById(id);
  }

  getServerLisetVoById(id: ServerId): ServerListVo | undefined {
    return this.servers.find(id);
  }

  private get recentKey(): string {
    return GlobalModel.instance.storageKey(GlobalModel.LOCAL_STORGE_LOGIN_RECENT_SERVER);
  }

  private cache(records: ServerRecord[]): void {
    this.servers = new Dictionary();
    this.allServerList = records.map((record) => {
      const server = ObjectUtils.copyPlainObjectProperties(record, new ServerListVo());
      if (server.id === '') server.id = server.server_id;
      this.servers.insert(server.id, server);
      if (!isBareHost(server.server_url)) Logger.error(`The server "${server.name}" cannot be reached: its address "${server.server_url}" is no bare host, without scheme, port and path`);
      return server;
    });
  }

  private select(server: ServerListVo | undefined): void {
    this.currentSelectedServer = server;
    GlobalModel.instance.strServerID = String(server?.server_id ?? '');
    GlobalModel.instance.strServerUrl = server?.server_url ?? '';
  }
}
