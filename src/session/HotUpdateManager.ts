import { GlobalModel } from '../core/GlobalModel';
import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { ServerConfig } from '../core/ServerConfig';
import { WndUtils } from '../core/WndUtils';
import { LoginEventType } from '../modules/login/LoginEventType';
import { LoginWinType } from '../modules/login/LoginWinType';
import { HttpServer } from '../net/HttpServer';
import { shell } from '../platform/host';
import { storage } from '../platform/storage';
import { sentence } from '../rules/LangPack2';
import { Alert } from '../ui/alerts/Alert';
import { GamePreloadView } from './GamePreloadView';

/** Where the update server keeps each edition. Others have no updates. */
const PATHS: Readonly<Record<string, string>> = {
  pellbrook_test: '/',
  corveth: '/mobile/update/corvethH5/',
  '': '/mobile/update/pellbrookH5/',
  lumbrix: '/mobile/update/lumbrixH5/',
};
const MESSAGES_KEY = 'hopupdatemsg';
const MESSAGES_KEPT = 100;

interface VersionFile {
  current_version: string;
  force?: boolean;
  /** Of the update; the app checks what it downloaded against it. */
  digest?: string;
}

type ShellMessage =
  | { type: 'check_update'; update: unknown }
  | { type: 'update_progress'; percent: number; filename: string }
  | { type: 'ready_for_restart' }
  | { type: 'update_failed'; step: string }
  | { type: 'show_debug'; msg: string };

/** Inside the app on a phone: has the app bring a newer version before the login opens. */
export class HotUpdateManager {
  static get instance(): HotUpdateManager {
    return onePerPage(this);
  }

  readonly remoteUrl: string;
  isForce = false;
  datas: { msg: string }[] = [];
  private digest?: string;

  constructor() {
    const { updateUrl } = ServerConfig.instance.serverConfigVo;
    const path = PATHS[GlobalModel.instance.spName];
    // What is downloaded will be run: it comes over a protected connection or not at all.
    this.remoteUrl = path && updateUrl.startsWith('https://') ? updateUrl + path : '';
    shell.addCallback('sendToJS', (text) => this.nativeCallJs(text));
  }

  checkUpdate(): void {
    if (!this.remoteUrl) {
      this.enterLogin();
      return;
    }
    this.jsCallNative({ type: 'check_preload_file' });
    HttpServer.instance.send(`${this.remoteUrl}version.json`, '', this, (_token, { current_version, force, digest }: VersionFile) => {
      this.isForce = !!force;
      this.digest = digest;
      this.jsCallNative({ type: 'check_update', new_version: current_version, remote_url: this.remoteUrl });
    }, this.enterLogin);
  }

  jsCallNative(message: { type: string; [key: string]: unknown }): void {
    const text = JSON.stringify(message);
    Logger.info('sendToNative', text);
    shell.call('sendToNative', text);
  }

  nativeCallJs(text: string): void {
    Logger.info('sendToJS', text);
    const message = JSON.parse(text.trim()) as ShellMessage;
    switch (message.type) {
      case 'check_update':
        return this.checkUpdateResult(message.update);
      case 'update_progress':
        GamePreloadView.instance.hotupdatePropgress = Math.trunc(message.percent);
        return;
      case 'ready_for_restart':
        return this.updateCompleteToRestart();
      case 'update_failed':
        return this.updateFailed(message.step);
      case 'show_debug':
        return this.showDebug(message.msg);
    }
  }

  /** After a restart from within the game the player goes straight to his account. */
  enterLogin(): void {
    void GamePreloadView.instance.hide();
    const key = `${GlobalModel.instance.spName}reloadState`;
    const restarted = storage.get(key) === '1';
    if (restarted) storage.set(key, '0');
    const window = restarted ? LoginWinType.LOGIN_USER_WIN : LoginWinType.Login_InitWnd;
    WndUtils.openByEvent(LoginEventType.MSG_OPEN_LOGIN, window, undefined, { closeOther: true, isModal: false, touchClose: false });
  }

  private checkUpdateResult(update: unknown): void {
    if (update !== 1) this.enterLogin();
    else if (this.isForce) this.startUpdate();
    else Alert.show(sentence('hotupdate_1'), (answer) => (answer === Alert.YES ? this.startUpdate() : this.enterLogin()), { closeIsNo: true });
  }

  private startUpdate(): void {
    GamePreloadView.instance.hotupdatePropgress = 0;
    this.jsCallNative({ type: 'start_update', remote_url: this.remoteUrl, digest: this.digest });
  }

  private updateCompleteToRestart(): void {
    Alert.show(sentence('hotupdate_2'), () => this.jsCallNative({ type: 'start_after_update' }), { needCancel: false });
  }

  private updateFailed(step: string): void {
    Logger.error('The update failed at', step);
    Alert.show(sentence('hotupdate_3') + step, () => this.enterLogin(), { needCancel: false });
  }

  private showDebug(msg: string): void {
    this.datas.push({ msg });
    const { arr } = JSON.parse(storage.get(MESSAGES_KEY) ?? '{"arr":[]}') as { arr: string[] };
    storage.set(MESSAGES_KEY, JSON.stringify({ arr: [...arr, msg].slice(-MESSAGES_KEPT) }));
  }
}
