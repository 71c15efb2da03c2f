import { onePerLord } from '../../core/single';
import { TimerManager } from '../../core/TimerManager';
import type { EventData } from '../../models/EventData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import type { FightVo } from '../fight/FightVo';

const COUNTING_TIME = 1000;

/**
 * Watches an automatic fight, in which the server sends several armies of the computer's against the player: of the
 * reports that follow, only the first is played.
 */
export class WorldmapFightManager {
  static get instance(): WorldmapFightManager {
    return onePerLord(this);
  }

  /** The attacks that are announced now belong to the fight that the player has just asked for. */
  private isCheck = false;
  /** The first report has been let through. */
  private isFight = false;
  private isInAutoFight = false;
  /** The marches of each enemy that have still to fight. */
  private attNum = new Map<string, number>();

  startCheckEvent(): void {
    this.isCheck = true;
    TimerManager.instance.doOnce(COUNTING_TIME, this.endCheckEvent, this);
  }

  endCheckEvent(): void {
    this.isCheck = false;
  }

  collectEnemyEvent({ strEnemyName }: Pick<EventData, 'strEnemyName'>): void {
    if (this.isInAutoFight || !this.isCheck) return;
    const known = this.attNum.get(strEnemyName) ?? 0;
    if (!known) this.isFight = false;
    this.attNum.set(strEnemyName, known + 1);
  }

  /** The connection was lost and with it some reports: none is awaited any more. */
  clear(): void {
    this.isFight = this.isInAutoFight = false;
    this.attNum.clear();
  }

  startAutoFight(): void {
    this.isInAutoFight = true;
  }

  /** It lasts until the last of its armies has arrived. */
  endAutoFight(): void {
    const rests = UserInfoModel.arrTimerEvents
      .filter((march) => march.nType === ConstantGlobal.CAMPAIGN_TYPE_NPC && march.nSide > 0 && this.attNum.has(march.strEnemyName))
      .map((march) => march.nRestTime);
    TimerManager.instance.doOnce(Math.max(0.5, ...rests) * 1000, this.leaveAutoFight, this);
  }

  getIsInAutoFight(): boolean {
    return this.isInAutoFight;
  }

  /** Whether a battle is one of the automatic fight that is not to be played. */
  checkIsAutoFightEenmy(fight?: Pick<FightVo, 'attPlayer' | 'defPlayer'>): boolean {
    const enemy = fight?.attPlayer.name ?? '';
    const left = this.attNum.get(enemy);
    if (!left || fight!.defPlayer.name !== UserInfoModel.strNickName) return false;
    if (left > 1) this.attNum.set(enemy, left - 1);
    else this.attNum.delete(enemy);
    const hidden = this.isFight;
    this.isFight = true;
    return hidden;
  }

  private leaveAutoFight(): void {
    this.isInAutoFight = false;
  }
}
