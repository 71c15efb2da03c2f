import { GEvent } from '../core/GEvent';
import { announce } from '../core/GEventDispatcher';
import { GlobalModel } from '../core/GlobalModel';
import { GlobalObject } from '../core/GlobalObject';
import { onePerPage } from '../core/single';
import { TimerManager } from '../core/TimerManager';
import { WndOpenUtils } from '../core/WndOpenUtils';
import { WndUtils } from '../core/WndUtils';
import { CityArrModel } from '../models/CityArrModel';
import { GameLoop } from '../models/GameLoop';
import { LoginEventType } from '../modules/login/LoginEventType';
import { LoginWinType } from '../modules/login/LoginWinType';
import { OperatorEventType } from '../modules/operator/OperatorEventType';
import { OperatorWinType } from '../modules/operator/OperatorWinType';
import { WorldmapEventType } from '../modules/worldmap/WorldmapEventType';
import { WorldmapWinType } from '../modules/worldmap/WorldmapWinType';
import { Server } from '../net/Server';
import { getTimer } from '../platform/frames';
import { TouchEffer } from '../ui/effects/TouchEffer';
import { GamePreloadView } from './GamePreloadView';
import { MessageBatch } from './MessageBatch';
import { NetPreloadView } from './NetPreloadView';
import { PreloadFiles } from './PreloadFiles';

const CHECK_INTERVAL = 50;
/** So long the first scene waits for a city. */
const CITY_LIMIT = 20_000;

/** The gate between the login and the game: it opens when the client is loaded and the player known. */
export class EnterGameController {
  static get instance(): EnterGameController {
    return onePerPage(this);
  }

  startCheck(): void {
    TimerManager.instance.doLoop(CHECK_INTERVAL, this.checkCanEnterGame, this);
  }

  stopCheck(): void {
    TimerManager.instance.clearTimer(this.checkCanEnterGame, this);
    TimerManager.instance.clearTimer(this.awaitCity, this);
  }

  checkCanEnterGame(): void {
    if (!PreloadFiles.instance.assetsLoadComplete || !GlobalModel.instance.hasRequestedUserInfo) return;
    this.stopCheck();
    Server.instance.batch(MessageBatch.instance.initBatch, () => this.awaitCity(getTimer()));
  }

  /** Without a city the map would open on a blank corner. */
  private awaitCity(since: number): void {
    if (CityArrModel.arrCitys.length || getTimer() - since > CITY_LIMIT) this.showFirstScene();
    else TimerManager.instance.doOnce(CHECK_INTERVAL, this.awaitCity, this, [since]);
  }

  showFirstScene(): void {
    WndOpenUtils.forgetScenes();
    WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE);
    WndUtils.openByEvent(OperatorEventType.OPEN_OPERATOR, OperatorWinType.MAIN_OPERATOR);
  }

  /** The account is logged in: the loading view covers the way into the game, until the map can be shown. */
  startEntering(): void {
    this.startCheck();
    GamePreloadView.instance.isStartLoadMap = true;
    GamePreloadView.instance.show();
  }

  /** The player is known, and the server's time. */
  startGame(serverTime: number): void {
    NetPreloadView.instance.show();
    GlobalObject.setClocks(serverTime);
    GameLoop.loop();
  }

  /** The player's whole state is there: the game is on. */
  enterGame(): void {
    NetPreloadView.instance.hide();
    void GamePreloadView.instance.hide();
    WndUtils.closeByEvent(LoginEventType.MSG_OPEN_LOGIN, LoginWinType.LOGIN_USER_WIN);
    GlobalModel.instance.hasEnterGame = true;
    announce(GEvent.MSG_ENTER_GAME);
    TouchEffer.show();
  }
}
