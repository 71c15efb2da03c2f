import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { cellAt, cellText } from '../rules/cells';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { EventData, MarchState } from './EventData';
import { EventGarrison } from './EventGarrison';
import { UserInfoModel } from './UserInfoModel';

const placed = (name: string, cityId: number): string => name + cellText(cityId);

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

/** A march as the servers tell it. What they leave out is none. */
export interface ToldMarch {
  nDBId: number;
  nType: number;
  /** 0 on the way out, 1 on the way back. */
  nStatus: number;
  /** 1 when it comes against the player. */
  nSide: number;
  nSrcCityId: number;
  strSrcCityName: string;
  nTarCityId: number;
  strTarCityName: string;
  strEnemyName: string;
  /** How long the present leg takes, and how much of it is left. */
  nBackTime: number;
  nDelay: number;
  arrGens?: readonly number[];
  nTransportTeam?: number;
  nSoldierNum?: number;
  nSoldierType?: number;
  nSecondCity?: number;
  nSecondArm?: number;
}

/** A march of another lord's has only begun, or begins its way back. */
type Foreign = Omit<ToldMarch, 'nStatus' | 'nBackTime'>;

/** A garrison as the servers tell it. */
type ToldGarrison = Pick<EventGarrison, 'nDBId' | 'nSrcCityId' | 'strSrcCityName' | 'nTarCityId' | 'strTarCityName' | 'strPlayerName' | 'strGenName' | 'nArmType' | 'nArmNum'> & { nGarrisonTime?: number };

/** Turns what the server says of marches and garrisons into the records that count down. */
export class Data_ArmyEvents {
  static get instance(): Data_ArmyEvents {
    return onePerPage(this);
  }

  /** Who counts the attacks on the player; the world map sets it. */
  attackWatch?: { collectEnemyEvent(event: EventData): void };

  /** A march of the server's list. Like all that add a march, it tells whether the march is new: of one that is held already only the names are news. */
  updteEvent({
    nDBId, nType, nStatus, nSide, nSrcCityId, strSrcCityName, nTarCityId, strTarCityName, strEnemyName, nBackTime, nDelay,
    arrGens = [], nTransportTeam, nSoldierNum, nSoldierType, nSecondCity, nSecondArm,
  }: ToldMarch): boolean {
    return this.append(new EventData(
      nDBId, nType, nStatus, nSide, nSrcCityId, placed(strSrcCityName, nSrcCityId), strSrcCityName, nTarCityId, placed(strTarCityName, nTarCityId),
      strEnemyName, nBackTime, nDelay, [...arrGens], nTransportTeam, nSoldierNum, nSoldierType, -1, -1, -1, -1, nSecondCity, nSecondArm,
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
      ...cellAt(sourceId), ...cellAt(targetId), secondCity, secondArm,
    ));
  }

  /** A march that comes against the player. */
  addEnemyEvent(march: Foreign): boolean {
    const added = this.updteEvent({ ...march, nStatus: 0, nBackTime: march.nDelay });
    if (added) this.attackWatch?.collectEnemyEvent(UserInfoModel.arrTimerEvents.at(-1)!);
    return added;
  }

  /** Such a march on its way back. */
  addRepatriateEvent(march: Foreign): boolean {
    return this.updteEvent({ ...march, nStatus: 1, nBackTime: march.nDelay });
  }

  /** Turns a march back. Of a war with a second city only the first march turns. */
  withdrawEvent(id: number, delay: number): void {
    const march = UserInfoModel.arrTimerEvents.find((e) => e.nDBId === id);
    if (!march) return Logger.warn(`No march ${id} to turn back`);
    march.setDelay(delay);
    march.nStatus = 1;
    march.nCountState = MarchState.COUNTING;
  }

  updateGarrison({
    nDBId, nSrcCityId, strSrcCityName, nTarCityId, strTarCityName, strPlayerName, nGarrisonTime = 0, strGenName, nArmType, nArmNum,
  }: ToldGarrison): void {
    UserInfoModel.arrTimerGarrisons.push(new EventGarrison(
      nDBId, ConstantGlobal.CAMPAIGN_TYPE_GARRISON, nSrcCityId, placed(strSrcCityName, nSrcCityId), nTarCityId, placed(strTarCityName, nTarCityId),
      strPlayerName, nGarrisonTime, strGenName, nArmType, nArmNum,
    ));
  }

  updateSoldierType(list: readonly { nDBId: number; nArmType: number }[]): void {
    const types = new Map(list.map((e) => [e.nDBId, e.nArmType]));
    for (const march of UserInfoModel.arrTimerEvents) march.nSoldierType = types.get(march.nDBId) ?? march.nSoldierType;
  }

  private append(march: EventData): boolean {
    const held = UserInfoModel.arrTimerEvents.find((e) => e.nDBId === march.nDBId && e.nType === march.nType);
    if (!held) return UserInfoModel.arrTimerEvents.push(march) > 0;
    // A city or a lord may have taken another name meanwhile.
    const { strSrcCityName, strSrcShortName, strTarCityName, strEnemyName } = march;
    Object.assign(held, { strSrcCityName, strSrcShortName, strTarCityName, strEnemyName });
    return false;
  }
}
