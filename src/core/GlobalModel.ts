import { DebugPlatform } from '../platform/DebugPlatform';
import { hostPlatform } from '../platform/host';
import { resources } from '../platform/resources';
import { onePerPage } from './single';

/** What the whole client needs to know about where it runs, who plays and how far the start has come. */
export class GlobalModel {
  static readonly MAX_LOADER_PROCESS = 5;
  static readonly FRAME_RATE = 60;
  static readonly DEFAULT_FONT_FAMILY = 'defaultFont';
  /** Replaced by the version that the client configuration names. */
  static CLIENT_VERSION = '1.2.07';

  /** First part of the storage keys of an edition; the channel value and one of the names below follow. */
  static readonly GAAME_NAME = 'Gullwen';
  static readonly LOCAL_STORGE_NAME = 'userName';
  static readonly LOCAL_STORGE_PASSWORD = 'passWord';
  static readonly LOCAL_STORGE_LOGIN_RECENT_SERVER = 'LOCAL_STORGE_LOGIN_RECENT_SERVER';
  static readonly LOCAL_STORGE_LOGIN_SERVER_LIST_IDS = 'loginServerListIds';

  static get instance(): GlobalModel {
    return onePerPage(this);
  }

  /** The channel value: it chooses the edition's servers, update location, login path and skins. */
  spName = 'pellbrook_test';
  isShellClient = false;
  /** Account name and password are entered in the client, not at the channel. */
  loginFromClient = true;
  isMiniGame = false;
  isMiniGameLocalTest = false;

  loginSuccess = false;
  hasRequestedUserInfo = false;
  firstSceneHasInit = false;
  hasEnterGame = false;

  theScene: object | null = null;
  theOldScene: object | null = null;
  /** The scene that was open when the connection was lost. */
  socketCloseScene: object | null = null;

  strUserName = '';
  /** The password as it is sent: a digest, or the channel's token. */
  strPassword = '';
  strOriginPassword = '';
  /** The account name as the account server gave it back. */
  strNewUserName = '';
  strServerID = '';
  strServerUrl = '';

  /** Gives a text by its key, once the texts are there. */
  textOf: (key: string) => string = () => '';

  corveth_token = '';
  tolvane_sid = '';
  platform_username = '';

  /** Whether the page has brought a host that can share. */
  get canShare(): boolean {
    return !(hostPlatform() instanceof DebugPlatform);
  }

  /** Invites the player's friends through the host, with one of several texts and pictures. */
  share(onComplete?: (...result: any[]) => void, owner?: unknown): void {
    const picture = resources.urlOf(`pic_mid_${1 + Math.floor(Math.random() * 6)}_jpg`);
    void hostPlatform().share(this.textOf(`lang${20011 + Math.floor(Math.random() * 5)}`), picture, onComplete, owner);
  }

  /** The key under which this edition stores something on the device. */
  storageKey(name: string): string {
    return `${GlobalModel.GAAME_NAME}_${this.spName}_${name}`;
  }
}
