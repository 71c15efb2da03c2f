import { BuildingArrModel } from '../../models/BuildingArrModel';
import { parsePropObj } from '../../models/parsePropObj';
import { PropDictModel } from '../../models/PropDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import { NumberUtils } from '../../ui/utils/NumberUtils';

/** One thing that the next level takes. */
export interface Need {
  name: 'rice' | 'wood' | 'iron' | 'gold' | 'population' | 'building' | 'prop';
  caption: string;
  text: string;
  met: boolean;
}

const GOODS = [
  ['rice', 'nRice', 'Widget_ArmyCondiction_lblTip2'],
  ['wood', 'nWood', 'Widget_ArmyCondiction_lblTip3'],
  ['iron', 'nIron', 'Widget_ArmyCondiction_lblTip4'],
  ['gold', 'nGold', 'Widget_ArmyCondiction_lblTip5'],
] as const;

const text = (key: string): string => LangPack2.sentence(key);
export const isPetBuilding = (type: number): boolean => type >= ConstantGlobal.BUILDING_BAIHU && type <= ConstantGlobal.BUILDING_XIANJINJIAXINIU;

/** The highest level that the player has of a type: in this city, or of the beasts' buildings in all of them. */
function levelOf(type: number): number {
  if (isPetBuilding(type)) return SoulPetModel.instance.petBuildLevel(type);
  return Math.max(0, ...BuildingArrModel.getInstance().arrBuildings.filter((b) => b.nBuildingType === type).map((b) => b.nLevel));
}

/** What the step from a level to the next takes; nothing at the highest level. */
export function needsOf(type: number, level: number): Need[] | undefined {
  const rule = Ini_Rules.ruleBuilding[type];
  const step = rule?.arrRule[level];
  if (!rule || !step || level >= rule.nTopLv) return undefined;
  const city = UserInfoModel.objCity;
  const needs: Need[] = GOODS.map(([name, field, caption]) => {
    const cost = Math.floor(step[field] * ConstantGlobal.BUILDING_FACTOR);
    return { name, caption: text(caption), text: NumberUtils.numToDotString(cost), met: cost <= city[field] };
  });
  const people = step.nPopulation - (rule.arrRule[level - 1]?.nPopulation ?? 0);
  needs.push({ name: 'population', caption: text('Widget_BuiltCondition_lblTip1'), text: String(people), met: people <= 0 || people <= city.nPopulatSpare });
  const building = Number(step.nBuilding?._ ?? -1);
  if (building >= 0) {
    const name = Ini_Rules.ruleBuilding[building]?.strName ?? '';
    const wanted = Number(step.nBuilding.$.lv);
    needs.push({ name: 'building', caption: text('Widget_ArmyCondiction_lblTip6'), text: `${name}(${text('command_4')}${wanted})`, met: levelOf(building) >= wanted });
  }
  const item = parsePropObj(step.nProp);
  if (item) {
    const name = Ini_Rules.rulePropDict[item.type]?.strName ?? '';
    needs.push({ name: 'prop', caption: text('Widget_BuiltCondition_lblTip3'), text: `${name}(${text('command_5')}${item.num})`, met: PropDictModel.bHavePorpByType(item.type, item.num) });
  }
  return needs;
}

/** How long the step takes with all that speeds up construction. */
export function buildTime(type: number, level: number): string {
  const seconds = Ini_Rules.ruleBuilding[type]?.arrRule[level]?.nTime ?? 0;
  return TimeUtils.getLen(Math.floor(seconds / (1 + (UserInfoModel.objCity.nBuiltUp + UserInfoModel.nTreasureBuildUp) / 100)));
}

/** Whether a new building may be begun. An item that is lacking is told when the player looks closer. */
export const canBegin = (type: number): boolean => !!needsOf(type, 0)?.every(({ name, met }) => met || name === 'prop');

/** The types that may stand on a land, in the order of the rules. */
export function typesFor(landId: number): number[] {
  const farm = (type: number): boolean => type < 3;
  if (landId >= ConstantGlobal.SIDE_DISTANCE) return Ini_Rules.ruleBuildingXml.map((r) => r.nType).filter(farm);
  const stands = (type: number): boolean => (isPetBuilding(type) ? SoulPetModel.instance.hasPetBuild(type) : !!BuildingArrModel.getInstance().getBuildingByType(type));
  return Ini_Rules.ruleBuildingXml.filter((r) => r.nType > ConstantGlobal.BUILDING_COLLECT && (r.bCanBuildMore === 1 || !stands(r.nType))).map((r) => r.nType);
}
