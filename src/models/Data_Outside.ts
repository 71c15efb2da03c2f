import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { WorldTimer } from '../core/WorldTimer';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { Ini_Rules } from '../rules/Ini_Rules';
import type { BuildingLevel } from '../rules/records';
import { BuildingArrModel } from './BuildingArrModel';
import { BuildingLandData } from './BuildingLandData';
import { building, fall, science, settle } from './cityEffects';
import { readNumbers, toNumber } from './numbers';
import { parsePropObj } from './parsePropObj';
import { PropDictModel } from './PropDictModel';
import { ScienceData } from './ScienceData';
import { ScinceDictModel } from './ScinceDictModel';
import { TimeUtils } from './TimeUtils';
import { UserInfoModel } from './UserInfoModel';

export interface ScienceReply {
  /** `nEndTime` is a moment. */
  arrayScience: Pick<ScienceData, 'nCityId' | 'nType' | 'nLevel' | 'nState' | 'nEndTime'>[];
}

/** Applies what the server says of the current city's buildings and of the sciences. */
export class Data_Outside {
  static getInstance(): Data_Outside {
    return onePerPage(this);
  }

  private readonly model = BuildingArrModel.getInstance();

  /** A building of the list, or one that was just begun. The record of one that is known already is used again. */
  update(id: number, landId: number, type: number, level: number, state: number, restSeconds: number, inside: boolean): BuildingLandData {
    const known = this.model.arrBuildings.find((b) => b.nDBId === id);
    const land = known ?? new BuildingLandData();
    if (known && known.nLandId !== landId) delete this.model.dictBuildings[known.nLandId];
    land.nDBId = id;
    land.nLandId = landId;
    land.nBuildingType = type;
    land.nLevel = level;
    land.nState = state;
    land.bBelongIn = inside;
    // A farm that is known keeps its harvest: its farmer goes on.
    if (type < 3 && !known) land.nHarvestTime = 0;
    land.runFor(toNumber(restSeconds, 'a rest time'));
    if (known) this.model.dictBuildings[landId] = land;
    else this.model.pushBuilding(land);
    if (state === 1) count(land);
    return land;
  }

  upgradeLand(landId: number, restSeconds: number): void {
    const land = this.at(landId);
    if (!land) return;
    land.nState = 1;
    land.runFor(toNumber(restSeconds, 'a rest time'));
    count(land);
  }

  speedUpLand(landId: number, restSeconds: number): void {
    const land = this.at(landId);
    land?.runFor(toNumber(restSeconds, 'a rest time'));
  }

  /** The running work is done: the building has its next level and what comes with it. */
  completeLand(landId: number): void {
    const land = this.at(landId);
    if (!land) return;
    land.nLevel++;
    land.nState = 0;
    if (land.bBelongIn) settle(UserInfoModel.objCity, building(land.nBuildingType, land.nDBId), land.nLevel);
  }

  upgradeCancel(landId: number): void {
    const land = this.at(landId);
    if (!land) return;
    land.nState = land.nEndTime = land.nRestTime = 0;
    if (land.nLevel === 0) this.remove(land);
  }

  /** Empties a land, before the whole model is emptied. */
  resetLand(landId: number): void {
    const land = this.at(landId);
    if (!land) return;
    land.nState = land.nDBId = land.nLevel = 0;
    land.nBuildingType = -1;
  }

  dismantleLand(landId: number): void {
    const land = this.at(landId);
    if (land) this.remove(land);
  }

  /** Pays for the step from a level to the next: resources, and the people whom the building takes on. */
  sourceChange(type: number, level: number): void {
    const step = stepFrom(type, level);
    if (!step) return;
    const cost = (name: 'nRice' | 'nWood' | 'nIron' | 'nGold'): number => Math.trunc(toNumber(step[name], name) * ConstantGlobal.BUILDING_FACTOR);
    const city = UserInfoModel.objCity;
    const before = level > 0 ? stepFrom(type, level - 1) : undefined;
    city.nPopulatSpare -= toNumber(step.nPopulation, 'nPopulation') - toNumber(before?.nPopulation ?? 0, 'nPopulation');
    city.sourceReduce(cost('nRice'), cost('nWood'), cost('nIron'), cost('nGold'));
  }

  /** Uses up the item that the step needs. */
  propChange(type: number, level: number): void {
    const item = parsePropObj(stepFrom(type, level)?.nProp);
    if (item) PropDictModel.propReduce(item.type, item.num);
  }

  /** Gives the city what a building of the list does for it. */
  cityPropChange(type: number, level: number, id = this.model.arrBuildings.findLast((b) => b.nBuildingType === type)?.nDBId ?? 0): void {
    settle(UserInfoModel.objCity, building(type, id), level);
  }

  /** Takes from the city what a building did for it. */
  DismantleHouse(land: BuildingLandData): void {
    fall(UserInfoModel.objCity, building(land.nBuildingType, land.nDBId));
  }

  updateScience(reply: ScienceReply): void {
    for (const entry of reply.arrayScience) {
      const numbers = readNumbers('science of the reply', entry, 'nType', 'nLevel', 'nState', 'nCityId', 'nEndTime');
      if (!numbers) continue;
      const record = (ScinceDictModel.dictSciences[numbers[0]] ??= new ScienceData());
      [record.nType, record.nLevel, record.nState, record.nCityId] = numbers;
      // Of those that rest it counts which one was done last.
      record.runFor(numbers[4] - WorldTimer.seconds);
      if (record.nState === 0) record.nRestTime = 0;
      else record.strEndTime = TimeUtils.getTimeFormat(numbers[4] * 1000);
      if (record.nState === 1 && !UserInfoModel.arrTimerScience.includes(record)) UserInfoModel.arrTimerScience.push(record);
      settle(UserInfoModel.objCity, science(record.nType), record.nLevel);
    }
  }

  /** A research is done: the science has its next level and what comes with it. */
  completeScience(type: number): void {
    const record = ScinceDictModel.dictSciences[type];
    if (!record) return Logger.warn(`No science ${type}`);
    record.nLevel++;
    record.nState = 0;
    settle(UserInfoModel.objCity, science(type), record.nLevel);
  }

  /** Gives the sciences' effects to a city that the player has just entered. */
  resetScience(): void {
    for (const { nType, nLevel } of Object.values(ScinceDictModel.dictSciences)) {
      if (nLevel > 0) settle(UserInfoModel.objCity, science(nType), nLevel);
    }
  }

  private at(landId: number): BuildingLandData | undefined {
    const land = this.model.dictBuildings[landId];
    if (!land) Logger.warn(`No building on land ${landId}`);
    return land;
  }

  private remove(land: BuildingLandData): void {
    this.DismantleHouse(land);
    this.model.deleteBuilding(land.nDBId);
  }
}

function count(land: BuildingLandData): void {
  if (!UserInfoModel.dictTimerCommand.includes(land)) UserInfoModel.dictTimerCommand.push(land);
}

/** What the step from a level to the next takes. */
function stepFrom(type: number, level: number): BuildingLevel | undefined {
  const step = Ini_Rules.ruleBuilding[type]?.arrRule?.[level];
  if (!step) Logger.warn(`No rule for level ${level + 1} of building ${type}`);
  return step;
}
