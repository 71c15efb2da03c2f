/*
 * Works out the time, rice and gold of a march from the current city to a target cell. It gathers
 * the distance, the chosen generals and the bonuses on speed from the models and rule tables, and
 * leaves the formulas to the marching rules. Nothing is stored, so a result holds only until the
 * city, the selection or a bonus changes.
 */
import type { GeneralData } from '../../models/GeneralData';
import { HorseArrModel } from '../../models/HorseArrModel';
import { UnionScinceDictModel } from '../../models/UnionScinceDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { distanceOf, marchGold, marchRice, marchTime, type Goods, type Marcher, type Roads } from '../../rules/marching';

/** A place of the formation: who stands there, and whether he goes. */
export interface Candidate {
  selected: boolean;
  data?: GeneralData;
}

/** How long a march from the current city takes, and what it costs. */
export class WorldmapStragetyUtils {
  /** In seconds, with their fraction. */
  static getTimeLen(type: number, x: number, y: number, candidates: readonly Candidate[]): number {
    return marchTime(type, distanceTo(x, y), marchers(candidates), roads());
  }

  static getCostRice(type: number, x: number, y: number, candidates: readonly Candidate[], soldiers = 0): number {
    // Rice depends on the duration, so whatever changes the speed changes this cost too.
    return marchRice(type, this.getTimeLen(type, x, y, candidates), marchers(candidates), soldiers);
  }

  static getCostGold(type: number, x: number, y: number, goods: Goods): number {
    return marchGold(type, distanceTo(x, y), goods);
  }
}

const distanceTo = (x: number, y: number): number => distanceOf(UserInfoModel.objCity.nXPos, UserInfoModel.objCity.nYPos, x, y);

/**
 * Empty places and generals not selected drop out, which can leave an empty list. A general
 * without a horse counts with mount 0.
 */
const marchers = (candidates: readonly Candidate[]): Marcher[] =>
  candidates.flatMap(({ selected, data }) => (selected && data ? [{ arm: Ini_Rules.ruleArmyDict[data.nArmType], soldiers: data.nArmsNum, mount: HorseArrModel.getHorseByGen(data.nId)?.nLevel ?? 0 }] : []));

function roads(): Roads {
  const { objCity, nTreasureArmyUp, nTreasureSowarUp, nState, dictTimerProp } = UserInfoModel;
  // Level 0 stands for a science not learned. The rules are listed from index 0, so level 3 reads
  // arrRule[2], while level 0 reads index -1, finds nothing and gives a bonus of 0.
  const science = UnionScinceDictModel.dictUnionSciences[C.UNION_SCIENCE_HORSE]?.nLevel ?? 0;
  // The order matters: if both items are running, only the first sets the pace, and they don't add
  // up. Being a key of dictTimerProp is enough; the value isn't looked at.
  const item = [C.PROP_MUNIULIUMA, C.PROP_XILIANGKUAIMA].find((type) => type in dictTimerProp);
  return {
    infantry: objCity.nSpeedInfantryUp + nTreasureArmyUp,
    cavalry: objCity.nSpeedHorsemanUp + nTreasureSowarUp,
    horses: Math.trunc(Number(Ini_Rules.ruleUnionScienceDict[C.UNION_SCIENCE_HORSE]?.arrRule[science - 1]?.nUsage ?? 0)),
    post: objCity.nUnionUp,
    pace: item ? Number(Ini_Rules.rulePropDict[item]?.nOutput ?? 0) : 0,
    newcomer: nState === C.USER_STATE_NEWER || nState === C.USER_STATE_NEWERNOWAR,
    relays: C.PROP_DIAOBINGQIANJIANG in dictTimerProp,
  };
}
