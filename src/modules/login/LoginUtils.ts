import { GlobalModel } from '../../core/GlobalModel';
import { Logger } from '../../platform/Logger';
import { ServerConfig } from '../../core/ServerConfig';
import type { ServerListVo } from '../../core/ServerListVo';
import { storage } from '../../platform/storage';
import { vault } from '../../platform/vault';
import { LoginDataCache } from './LoginDataCache';

/** An account that logged in on this device. Its password is sealed, or empty where it is not remembered. */
export interface SavedUser {
  user: string;
  pass: string;
  savePass: '0' | '1';
}

const LIMIT = 16;

const read = (name: string): string | null => storage.get(GlobalModel.instance.storageKey(name));
const write = (name: string, value: string): void => storage.set(GlobalModel.instance.storageKey(name), value);

/** What this device remembers of the accounts that logged in on it, for each edition apart. */
export class LoginUtils {
  /** The newest first. */
  static get savedUsers(): SavedUser[] {
    try {
      const { arr } = JSON.parse(read('users') ?? '') as { arr: SavedUser[] };
      return arr.filter(({ user }) => typeof user === 'string');
    } catch {
      return [];
    }
  }

  private static set savedUsers(arr: SavedUser[]) {
    write('users', JSON.stringify({ arr }));
  }

  /** Whether the player wants passwords to be remembered. */
  static get savesPasswords(): boolean {
    return read('savePass') === '1';
  }

  static saveUserName(): void {
    write(GlobalModel.LOCAL_STORGE_NAME, GlobalModel.instance.strUserName);
  }

  /** Puts the account that has just logged in at the head of the list. */
  static async saveRecentUserName(): Promise<void> {
    const { strUserName: user, strOriginPassword: password } = GlobalModel.instance;
    const before = this.savedUsers.find((entry) => entry.user === user);
    const savePass = LoginDataCache.instance.isCheckBoxPassSelect || before?.savePass === '1';
    const pass = savePass ? await vault.seal(password) : '';
    const others = this.savedUsers.filter((entry) => entry.user !== user);
    this.savedUsers = [{ user, savePass: savePass ? '1' : '0', pass } satisfies SavedUser, ...others].slice(0, LIMIT);
  }

  static enableUserPass(): void {
    LoginDataCache.instance.isCheckBoxPassSelect = true;
    write('savePass', '1');
  }

  /** From now on passwords are not remembered, and that of this account is forgotten. */
  static cancelUserPass(user: string): void {
    LoginDataCache.instance.isCheckBoxPassSelect = false;
    write('savePass', '0');
    const users = this.savedUsers;
    if (users.length) this.savedUsers = users.map((entry) => (entry.user === user ? { ...entry, savePass: '0', pass: '' } : entry));
  }

  static saveUserNameToServer(): void {
    const server = ServerConfig.instance.currentSelectedServer;
    if (!server) return;
    const { strUserName } = GlobalModel.instance;
    write(`usertoserver_${strUserName}`, String(server.id));
    Logger.debug(`serverList_${strUserName}_${server.id}_${server.name}`);
  }

  /** The server that an account last played on, if it is still in the list. */
  static getUserNameToServer(user: string): ServerListVo | undefined {
    const id = read(`usertoserver_${user}`);
    return id === null ? undefined : ServerConfig.instance.getServerLisetVoById(id);
  }
}
