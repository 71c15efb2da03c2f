import { GEvent } from '../core/GEvent';
import { announce } from '../core/GEventDispatcher';
import { GlobalObject } from '../core/GlobalObject';
import { onePerLord, onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { TimerManager } from '../core/TimerManager';
import { CompeteDataCache } from '../modules/compete/CompeteDataCache';
import { EarlyMorningEventType } from '../modules/earlymorning/EarlyMorningEventType';
import { FieldDataCache } from '../modules/field/FieldDataCache';
import { OperatorDefine } from '../modules/operator/OperatorDefine';
import { OperatorEventType } from '../modules/operator/OperatorEventType';
import { WorldcompeteDataCache } from '../modules/worldcompete/WorldcompeteDataCache';
import { reportFailure } from '../platform/failure';
import { getTimer } from '../platform/frames';
import { ask, askOnce } from './ask';
import { countDown } from './countDown';
import { EarlymorningModel } from './EarlymorningModel';
import { OnlineGiftInfo } from './OnlineGiftInfo';
import { TimeUtils } from './TimeUtils';
import { UserInfoModel } from './UserInfoModel';
import { wakeUp } from './wakeUp';

type Notice = { item: string; lvType: boolean };

const SECOND = 1000;
const MINUTE = 60;
/** A hidden page still gets a tick a minute. One that has missed so many seconds has slept. */
const ASLEEP = 90;
const MAX_DRIFT = 3000;
const MORNING_RETRY = 60000;

/**
 * Once a second it counts down all that takes time in the player's realm. Seconds that a busy or sleeping page missed
 * are made up for, one by one.
 */
export const GameLoop = onePerPage(class {
  readonly NOTICE_ROLL_SEC = 21;

  /** The server's clock at the current tick; `getUTC…` reads it. */
  newServerTime = new Date(0);
  beforDay = -1;

  readonly onlineGiftInfo = onePerLord(OnlineGiftInfo);
  /** Seconds until the current online gift is due. */
  awardCountdown = -1;
  awardMaxDelay = 60;
  /** Whether today's holiday gift was taken: -1 not known, 0 not taken. */
  getHolidayGift = -1;

  /** Contests that light a red dot while one can sign up. A module adds its own. */
  readonly openContests = new Map<string, (now: Date) => boolean>([
    [OperatorDefine.button.btnJuntuan, () => FieldDataCache.instance.isFieldOpen()],
    [OperatorDefine.button.btnBiwu, () => CompeteDataCache.instance.isCompeteOpen()],
    [OperatorDefine.button.btnZhanshen, () => WorldcompeteDataCache.instance.isWorldComepeteOpen()],
  ]);
  /** Gives the notice that rolls over the screen next. The HUD sets it. */
  getNotice?: () => Notice | undefined;

  private readonly timerBox = new Set<() => void>();
  private readonly needTimeBox = new Set<(now: Date) => void>();
  private _timerNoticeRollCounter = 0;

  /** Somebody has entered the game, be it for the second time today. */
  loop(): void {
    Logger.info('主循环开始。。。。');
    this.askGifts();
    this.wait();
  }

  /** The seconds are counted anew when it starts again. */
  stop(): void {
    GlobalObject.framesCounter = 0;
    TimerManager.instance.clearTimer(this.onTimer, this);
  }

  /** Calls back once in every second; a dated callback is given the server's date. One callback is held once. */
  addFunction(callback: () => void, dated?: false): void;
  addFunction(callback: (now: Date) => void, dated: true): void;
  addFunction(callback: (now: Date) => void, dated = false): void {
    if (dated) this.needTimeBox.add(callback);
    else this.timerBox.add(callback as () => void);
  }

  deleteFunction(callback: (now: Date) => void, dated = false): void {
    if (dated) this.needTimeBox.delete(callback);
    else this.timerBox.delete(callback as () => void);
  }

  /** The last stretch of an online gift is a little longer than it looks: every tenth second counts twice. */
  handleAwardTimer(): void {
    GameLoop.awardCountdown--;
    if (GameLoop.awardCountdown <= 0) announce(OperatorEventType.UPDATE_AWARD_TIME, 0);
    else if (GameLoop.awardCountdown < GameLoop.awardMaxDelay && GameLoop.awardCountdown % 10 === 0) {
      GameLoop.awardCountdown++;
      GameLoop.awardMaxDelay -= 10;
    } else announce(OperatorEventType.UPDATE_AWARD_TIME, GameLoop.awardCountdown);
  }

  /** Wakes up just after the next whole second, so that no second is shown twice or left out. */
  private wait(): void {
    const elapsed = getTimer() - GlobalObject.initTime;
    TimerManager.instance.doOnce(Math.ceil(SECOND - (elapsed % SECOND)), this.onTimer, this);
  }

  private onTimer(): void {
    this.wait();
    const elapsed = getTimer() - GlobalObject.initTime;
    this.newServerTime = new Date(GlobalObject.serverTime + elapsed);
    GlobalObject.currentTimeString = TimeUtils.getTimeFormatNoDate(this.newServerTime);
    if (GlobalObject.framesCounter % MINUTE === 0) this.checkDrift(elapsed);
    if (this.newServerTime.getUTCDate() !== this.beforDay) this.beginDay();
    const before = GlobalObject.framesCounter;
    while (GlobalObject.framesCounter < Math.floor(elapsed / SECOND)) {
      GlobalObject.framesCounter++;
      this.passSecond();
    }
    // The city's stocks grow on the server.
    if (Math.floor(GlobalObject.framesCounter / MINUTE) > Math.floor(before / MINUTE)) askOnce('NET_COMM_SOURCEINFO');
    if (GlobalObject.framesCounter - before > ASLEEP) wakeUp();
    this.holdMorningCourt();
    for (const [button, isOpen] of this.openContests) if (isOpen(this.newServerTime)) announce(OperatorEventType.OPERATOR_SHOW_RED, button);
    if (++this._timerNoticeRollCounter >= this.NOTICE_ROLL_SEC) {
      this._timerNoticeRollCounter = 0;
      announce(OperatorEventType.OPERATOR_SHOW_NOTICE, this.getNotice?.());
    }
  }

  private checkDrift(elapsed: number): void {
    const drift = Math.abs(Date.now() - GlobalObject.clientTime - elapsed);
    if (drift > MAX_DRIFT) ask('NET_COMM_BASE_SERVERTIME');
  }

  private beginDay(): void {
    if (this.beforDay >= 0) {
      GlobalObject._FishingTimes = 0;
      GlobalObject._timeLength = GlobalObject.fishTime = getTimer();
      UserInfoModel.nFreeMasterNum = 0;
      this.askGifts();
      ask('NET_COMM_NPCFLAG');
      announce(GEvent.MSG_SERVER_TIME_CROSS_DAY);
    }
    this.beforDay = this.newServerTime.getUTCDate();
  }

  private askGifts(): void {
    this.getHolidayGift = -1;
    ask('NET_COMM_ONLINEGIFT_INFO');
  }

  private passSecond(): void {
    for (const callback of [...this.needTimeBox, ...this.timerBox]) {
      try {
        callback(this.newServerTime);
      } catch (error) {
        reportFailure('the game loop', this, error);
      }
    }
    countDown();
  }

  /** Asks for the next case of the morning court when it is due, and lets the automatic war attack. */
  private holdMorningCourt(): void {
    const court = EarlymorningModel.instance;
    const isDue = !court.firstRequest || (court.flushTime < 0 && court.curNum < court.maxNum);
    if (isDue) {
      if (court.firstRequest) court.delay = getTimer() + MORNING_RETRY;
      ask('NET_COMM_MORNING_EVENT_INFO');
    }
    if (court.hasInitAttackTime && court.autowarLevel > 0 && court.lastMorningNpcAttackTime < 0) announce(EarlyMorningEventType.AUTO_WAR);
  }
});
