import { GEvent } from '../core/GEvent';
import { announce } from '../core/GEventDispatcher';
import { GlobalModel } from '../core/GlobalModel';
import { LayerManager } from '../core/LayerManager';
import { LayerType } from '../core/LayerType';
import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { ModulePreloadManager } from '../core/ModulePreloadManager';
import { ModulePreloadView } from '../core/ModulePreloadView';
import { TimerManager } from '../core/TimerManager';
import { WndUtils } from '../core/WndUtils';
import { inBatch } from '../models/ask';
import { GameLoop } from '../models/GameLoop';
import { ChatDataCache } from '../modules/chat/ChatDataCache';
import { CityDataCache } from '../modules/city/CityDataCache';
import { LoginDataCache } from '../modules/login/LoginDataCache';
import { LoginEventType } from '../modules/login/LoginEventType';
import { LoginWinType } from '../modules/login/LoginWinType';
import { NewerGuideEventType } from '../modules/newerguide/NewerGuideEventType';
import { UserInfoEventType } from '../modules/userinfo/UserInfoEventType';
import { ChatServer } from '../net/ChatServer';
import { Server } from '../net/Server';
import type { WayBack } from '../net/SessionSocket';
import { getTimer } from '../platform/frames';
import { onLeaveAndReturn, onPhone } from '../platform/host';
import { getClassName } from '../platform/registry';
import { sentence } from '../rules/LangPack2';
import { Alert } from '../ui/alerts/Alert';
import { MusicPlayer } from '../ui/sound/MusicPlayer';
import { EnterGameController } from './EnterGameController';
import { GamePreloadView } from './GamePreloadView';
import { MessageBatch } from './MessageBatch';
import { NetPreloadView } from './NetPreloadView';

/** So long after coming back on a phone, a lost connection is put down to the absence and mended without a question. */
const AFTER_RETURN = 2000;
/** So long the game server may take from the login to its first word. */
const PLAYER_LIMIT = 20000;

/**
 * The way back into the game when the connection is lost. A phone that comes back from the background logs in again by
 * itself; everybody else is told, and led to the login.
 */
export class ReconnectController implements WayBack {
  static get instance(): ReconnectController {
    return onePerPage(this);
  }

  /** How long a channel's login may take during a reconnection, in milliseconds. */
  readonly spLoginTimeOutDelay = 10000;

  /** What the way back that the client goes by itself waits for: the account's login, the player's information, or all the rest. */
  private awaits?: 'account' | 'player' | 'game';
  /** When the client last came back to the foreground on a phone, on the clock of `getTimer`. */
  onResumeTime = 0;
  private watching = false;
  private asking = false;

  /** A login without the player is under way. */
  get isInReconnecting(): boolean {
    return this.awaits === 'account';
  }

  /** The player's information, when it comes, has to ask for the rest of his state by itself. */
  get isRequestBatch(): boolean {
    return this.awaits === 'player';
  }

  /** Watches for the player leaving and coming back, from the first login on. */
  init(): void {
    if (this.watching) return;
    this.watching = true;
    onLeaveAndReturn(() => this.onLeave(), () => this.onReturn());
  }

  /** Tells the player that the connection is lost and leads him to the login. Before the login there is nothing to lose. */
  onResume(): void {
    const { theScene, hasEnterGame } = GlobalModel.instance;
    const entering = !!GamePreloadView.instance.parent;
    if (this.isInReconnecting || (!entering && theScene && getClassName(theScene)?.startsWith('Login'))) return;
    NetPreloadView.instance.hide();
    if (hasEnterGame && this.onResumeTime && getTimer() - this.onResumeTime <= AFTER_RETURN) {
      this.checkDisconnection();
      return;
    }
    if (!Server.instance.connected) this.askToLogIn();
  }

  private askToLogIn(): void {
    if (this.asking && WndUtils.hasWindow(Alert)) return;
    Logger.debug('alert show Quenlor_redirect1');
    ModulePreloadManager.instance.dropHeld();
    void GamePreloadView.instance.hide(true);
    this.showProgressBar(false);
    LoginDataCache.instance.isClickLoginBtn = false;
    this.asking = true;
    Alert.show(sentence('Quenlor_redirect1'), () => this.reStart(), {
      title: sentence('tipTitle'), yesLabel: sentence('tipOk'), needCancel: false, urgent: true,
    });
  }

  /** The account is logged in; now the game server has to say who plays. */
  awaitPlayer(): void {
    this.awaits = undefined;
    TimerManager.instance.doOnce(PLAYER_LIMIT, this.failEntering, this);
  }

  onPlayer(): void {
    TimerManager.instance.clearTimer(this.failEntering, this);
    if (!this.isRequestBatch) return;
    this.awaits = 'game';
    Server.instance.batch(MessageBatch.instance.initBatch, () => {});
  }

  /** All is asked for. Servers answer in order: with the answer to one more question everything is there. */
  onGame(): void {
    if (this.awaits !== 'game') return;
    this.awaits = undefined;
    Server.instance.batch([inBatch('NET_COMM_LORDS_CITY_INFO', true)], () => this.goOn());
  }

  /** Whatever the player was in the middle of goes on, in the first of his cities. */
  private goOn(): void {
    Logger.trace('断线重连完毕');
    this.showProgressBar(false);
    MusicPlayer.rePlayMusic();
    announce(UserInfoEventType.REFRESH_USER_CITY_SCENE);
    announce(GEvent.MSG_RECONNECT_COMPLETE);
  }

  failEntering(): void {
    TimerManager.instance.clearTimer(this.failEntering, this);
    Server.instance.forceCloseSocket();
    this.askToLogIn();
  }

  /** The account service has answered the login that nobody asked for. */
  endReconnecting(success: boolean): void {
    if (!this.isInReconnecting) return;
    this.awaits = undefined;
    this.onResumeTime = 0;
    if (!success) return this.onResume();
    this.awaitPlayer();
    this.awaits = 'player';
  }

  /** Logs in again without a question, if the connection is down. */
  checkDisconnection(): void {
    if (Server.instance.connected) {
      if (this.isInReconnecting) this.awaits = undefined;
      return;
    }
    Logger.trace('请求重新走登录流程');
    Server.instance.forceCloseSocket();
    ChatServer.instance.forceCloseSocket();
    this.leaveGame();
    this.awaits = 'account';
    announce(LoginEventType.MSG_LOGIN_DIRECTLY);
  }

  /** Back to the login window, as after a fresh start. */
  reStart(): void {
    ChatDataCache.instance.reconnectedTimes = 0;
    void GamePreloadView.instance.hide(true);
    this.leaveGame();
    Alert.dropWaiting();
    MusicPlayer.stopBGM();
    GlobalModel.instance.hasEnterGame = false;
    WndUtils.openByEvent(LoginEventType.MSG_OPEN_LOGIN, LoginWinType.LOGIN_USER_WIN);
    announce(GEvent.MSG_CLEAR_MODULE_DATA_CACHE);
  }

  stopEntering(): void {
    announce(NewerGuideEventType.ACT_STOP_GUIDE);
    EnterGameController.instance.stopCheck();
    TimerManager.instance.clearTimer(this.failEntering, this);
    this.showProgressBar(false);
  }

  /** Connects again with the scene still standing there, covered until the game has been entered anew. */
  checkNeedReconnectSocket(): void {
    if (Server.instance.connected) return;
    const model = GlobalModel.instance;
    model.socketCloseScene = model.theScene;
    if (model.hasEnterGame) this.showProgressBar(true);
    this.checkDisconnection();
  }

  showProgressBar(show: boolean): void {
    if (show) LayerManager.instance.getLayer(LayerType.TOP).addChild(ModulePreloadView.instance);
    else ModulePreloadView.instance.removeFromParent();
  }

  private leaveGame(): void {
    this.asking = false;
    ModulePreloadManager.instance.dropHeld();
    WndUtils.closeAllWindow();
    GameLoop.stop();
    CityDataCache.instance.clearAllDataBeforeResume();
    GlobalModel.instance.hasRequestedUserInfo = false;
  }

  private onLeave(): void {
    Logger.trace('切到后台');
    TimerManager.instance.useBrowserHeartbeat = true;
    MusicPlayer.pauseMusic();
  }

  private onReturn(): void {
    Logger.trace('切回前台');
    const timers = TimerManager.instance;
    timers.useBrowserHeartbeat = false;
    MusicPlayer.rePlayMusic();
    // What has come meanwhile is still to be read.
    if (timers.hasTimer(this, this.failEntering)) timers.doOnce(PLAYER_LIMIT, this.failEntering, this);
    // On the way into the game there is no game yet to come back to by itself.
    if (onPhone() && GlobalModel.instance.hasEnterGame) {
      this.checkDisconnection();
      this.onResumeTime = getTimer();
    } else if (!Server.instance.connected) this.onResume();
  }
}
