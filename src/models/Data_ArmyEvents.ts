import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { EventData, MarchState } from './EventData';
import { EventGarrison } from './EventGarrison';
import { UserInfoModel } from './UserInfoModel';

const x = (cityId: number): number => cityId & 4095;
const y = (cityId: number): number => cityId >> 12;
const placed = (name: string, cityId: number): string => `${name}(${x(cityId)},${y(cityId)})`;

/** A march of the player's own, with what it carries. */
export interface OwnMarch {
  id: number;
  type: number;
  /** From where to where, and how long it takes, as the servers tell it. */
  way: { nSrcCityId: number; strSrcCityName: string; nTarCityId: number; strTarCityName: string; nDelay: number };
  generals: readonly number[];
  transportTeam?: number;
  soldiers?: number;
  soldierType?: number;
  returning?: boolean;
  /** A second city that marches along, and its soldiers. */
  secondCity?: number;
  secondArm?: number;
}

/** Turns what the server says of marches and garrisons into the records that count down. */
export class Data_ArmyEvents {
  static get instance(): Data_ArmyEvents {
    return onePerPage(this);
  }

  /** Who counts the attacks on the player; the world map sets it. */
  attackWatch?: { collectEnemyEvent(event: EventData): void };

  /** A march of the server's list. Like all that add a march, it tells whether the march is new: one that is held already stays as it is. */
  updteEvent(
    id: number, type: number, status: number, side: number, sourceId: number, sourceName: string, targetId: number, targetName: string,
    enemyName: string, backTime: number, delay: number, generals: number[],
    transportTeam = 0, soldiers = 0, soldierType = -1, secondCity = 0, secondArm = 0,
  ): boolean {
    return this.append(new EventData(
      id, type, status, side, sourceId, placed(sourceName, sourceId), sourceName, targetId, placed(targetName, targetId),
      enemyName, backTime, delay, generals, transportTeam, soldiers, soldierType, -1, -1, -1, -1, secondCity, secondArm,
    ));
  }

  /** A march that the player has just started, or a garrison that he calls home. */
  addEvent({
    id, type, way, generals, transportTeam = 0, soldiers = 0, soldierType = -1, returning = false, secondCity = 0, secondArm = 0,
  }: OwnMarch): boolean {
    const { nSrcCityId: sourceId, strSrcCityName: sourceName, nTarCityId: targetId, strTarCityName: targetName, nDelay: delay } = way;
    return this.append(new EventData(
      id, type, returning ? 1 : 0, 0, sourceId, placed(sourceName, sourceId), sourceName, targetId, placed(targetName, targetId),
      '', delay, delay, [...generals], transportTeam, soldiers, soldierType,
      x(sourceId), y(sourceId), x(targetId), y(targetId), secondCity, secondArm,
    ));
  }

  /** A march that comes against the player. */
  addEnemyEvent(
    id: number, type: number, side: number, sourceId: number, sourceName: string, targetId: number, targetName: string,
    enemyName: string, delay: number, generals: number[] = [],
  ): boolean {
    const added = this.updteEvent(id, type, 0, side, sourceId, sourceName, targetId, targetName, enemyName, delay, delay, generals);
    if (added) this.attackWatch?.collectEnemyEvent(UserInfoModel.arrTimerEvents.at(-1)!);
    return added;
  }

  /** Such a march on its way back. */
  addRepatriateEvent(
    id: number, type: number, side: number, sourceId: number, sourceName: string, targetId: number, targetName: string,
    enemyName: string, delay: number, generals: number[] = [],
  ): boolean {
    return this.updteEvent(id, type, 1, side, sourceId, sourceName, targetId, targetName, enemyName, delay, delay, generals);
  }

  /** Turns a march back. Of a war with a second city only the first march turns. */
  withdrawEvent(id: number, delay: number): void {
    const march = UserInfoModel.arrTimerEvents.find((e) => e.nDBId === id);
    if (!march) return Logger.warn(`No march ${id} to turn back`);
    march.setDelay(delay);
    march.nStatus = 1;
    march.nCountState = MarchState.COUNTING;
  }

  updateGarrison(
    id: number, type: number, sourceId: number, sourceName: string, targetId: number, targetName: string,
    playerName: string, garrisonTime: number, generalName: string, armType: number, armNum: number,
  ): void {
    UserInfoModel.arrTimerGarrisons.push(new EventGarrison(
      id, type, sourceId, placed(sourceName, sourceId), targetId, placed(targetName, targetId), playerName, garrisonTime, generalName, armType, armNum,
    ));
  }

  updateSoldierType(list: readonly { nDBId: number; nArmType: number }[]): void {
    const types = new Map(list.map((e) => [e.nDBId, e.nArmType]));
    for (const march of UserInfoModel.arrTimerEvents) march.nSoldierType = types.get(march.nDBId) ?? march.nSoldierType;
  }

  private append(march: EventData): boolean {
    if (UserInfoModel.arrTimerEvents.some((e) => e.nDBId === march.nDBId && e.nType === march.nType)) return false;
    UserInfoModel.arrTimerEvents.push(march);
    return true;
  }
}
