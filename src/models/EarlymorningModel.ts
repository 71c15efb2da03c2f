import { announce } from '../core/GEventDispatcher';
import { onePerLogin } from '../core/single';
import { getTimer } from '../platform/frames';
import { Ini_Rules } from '../rules/Ini_Rules';
import { ask } from './ask';
import { CityArrModel } from './CityArrModel';
import { EarlymorningAwardVo } from './EarlymorningAwardVo';
import { EarlymorningReportVo, type EarlymorningReport } from './EarlymorningReportVo';

/** Cases that bring resources; their coins fall over the scene. */
const RESOURCE_EVENTS = [3, 4, 5, 6, 7, 8, 9, 10, 11, 23];
const INIT_GOLDEFF = 'INIT_GOLDEFF';

/** The morning court: the cases of the day, and the automatic war against NPC cities. */
export class EarlymorningModel {
  static get instance(): EarlymorningModel {
    // What the player may attack is told when he looks for an enemy, and when he attacks next nobody tells.
    return onePerLogin(this, '_maxOpenLevel', 'nextAttack', 'hasInitAttackTime', 'isFirstAutoWarRequest');
  }

  static readonly RESTTIME_CHANGED = 'RestTimeChanged';

  /** The server has told of the court. */
  firstRequest = false;
  /** No war of this run has been reported finished yet. */
  isFirstAutoWarRequest = true;
  private isLastWarAsked = false;

  // Cases heard today, the most there are, and when the next is due on the clock of `getTimer`.
  curNum = 0;
  maxNum = 8;
  delay = 0;

  autowarCity = 0;
  /** The level of NPC cities to attack, 0 for no war. */
  autowarLevel = 0;
  isInAutoWar = false;
  showAutoNpcWarningNum = 0;
  hasInitAttackTime = false;
  /** Seconds from entering the game to the first attack. */
  firstAutoTime = 120;

  curReportVo?: EarlymorningReportVo;
  curAwardVo?: EarlymorningAwardVo;

  private nextAttack = 0;
  private _maxOpenLevel = 0;

  upData(info: { nNum?: number; nDelay?: number; nWarCity: number; nWarNpc: number }): void {
    this.curNum = info.nNum ?? 0;
    this.delay = getTimer() + 1000 * (info.nDelay ?? 0);
    this.upAutoWarInfo(info.nWarCity, info.nWarNpc);
    this.firstRequest = true;
    if (!this.isFirstAutoWarRequest) return;
    if (this.autowarLevel > 0) this.refreshAutoWarDelay();
    // A second answer would be told as a war of today.
    if (!this.isLastWarAsked) ask('NET_COMM_EARLYMORNING_EVENT_WAR_FINISH');
    this.isLastWarAsked = true;
  }

  /** Seconds until the next case. Whoever asks lets the clocks on the screen know. */
  get flushTime(): number {
    announce(EarlymorningModel.RESTTIME_CHANGED);
    return secondsTo(this.delay);
  }

  updateRepostInfo(report: EarlymorningReport): void {
    (this.curReportVo ??= new EarlymorningReportVo()).update(report);
    if (RESOURCE_EVENTS.includes(report.nEvent)) announce(INIT_GOLDEFF);
  }

  updateAwardInfo(award: EarlymorningAwardVo): void {
    Object.assign((this.curAwardVo ??= new EarlymorningAwardVo()), award);
  }

  /** The highest level that the automatic war may choose, within the levels that there are. */
  get maxOpenLevel(): number {
    return this._maxOpenLevel;
  }

  set maxOpenLevel(value: number) {
    const levels = Object.keys(Ini_Rules.ruleEarlymorningAutoWar).map(Number);
    this._maxOpenLevel = Math.min(Number(value) || levels[0] || 0, levels.at(-1) ?? 0);
  }

  upAutoWarInfo(city: number, level: number): void {
    this.autowarCity = city;
    this.autowarLevel = level;
  }

  refreshAutoWarDelay(): void {
    this.lastMorningNpcAttackTime = this.getAutoWarDelay();
    this.hasInitAttackTime = true;
  }

  getAutoWarDelay(): number {
    if (this.isFirstAutoWarRequest) return this.firstAutoTime;
    return Number(Ini_Rules.ruleEarlymorningAutoWar[this.autowarLevel]?.nOnline ?? 0);
  }

  /** Seconds until the next attack, below 0 once it is due. */
  get lastMorningNpcAttackTime(): number {
    return secondsTo(this.nextAttack);
  }

  set lastMorningNpcAttackTime(seconds: number) {
    this.nextAttack = getTimer() + 1000 * seconds;
  }

  getAutoCityName(): string {
    return (CityArrModel.getCityById(this.autowarCity) ?? CityArrModel.getMainCity())?.strName ?? '';
  }

  /** Whether a warning of an NPC war may roll over the screen: during an automatic war only the first may. */
  checkAutoAddNotice(): boolean {
    return !this.isInAutoWar || ++this.showAutoNpcWarningNum === 1;
  }
}

function secondsTo(moment: number): number {
  return Math.floor((moment - getTimer()) / 1000);
}
