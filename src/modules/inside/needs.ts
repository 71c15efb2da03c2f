import { BuildingArrModel } from '../../models/BuildingArrModel';
import { constructionNeeds, type Need } from '../../models/needs';
import { parsePropObj } from '../../models/parsePropObj';
import { PropDictModel } from '../../models/PropDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { NumberUtils } from '../../ui/utils/NumberUtils';

const GOODS = ['rice', 'wood', 'iron', 'gold'];

/** What the step from a level to the next takes, its item included; nothing at the highest level. */
export function needsOf(type: number, level: number): Need[] | undefined {
  const needs = constructionNeeds(type, level)?.map((need) => (GOODS.includes(need.name) ? { ...need, text: NumberUtils.numToDotString(Number(need.text), true) } : need));
  const item = parsePropObj(Ini_Rules.ruleBuilding[type]?.arrRule[level]?.nProp);
  if (needs && item) {
    const text = `${itemName(item.type)}(${sentence('command_5')}${item.num})`;
    needs.push({ name: 'prop', caption: sentence('Widget_BuiltCondition_lblTip3'), text, met: PropDictModel.bHavePorpByType(item.type, item.num) });
  }
  return needs;
}

/** Whether a building's next level may be begun. An item that is lacking is told when the player looks closer. */
export const canBegin = (type: number, level = 0): boolean => !!needsOf(type, level)?.every(({ name, met }) => met || name === 'prop');

/** The types that may stand on a land, in the order of the rules. */
export function typesFor(landId: number): number[] {
  const farm = (type: number): boolean => type < 3;
  if (landId >= ConstantGlobal.SIDE_DISTANCE) return Ini_Rules.ruleBuildingXml.map((r) => r.nType).filter(farm);
  const stands = (type: number): boolean => (SoulPetModel.isPetBuilding(type) ? SoulPetModel.instance.hasPetBuild(type) : !!BuildingArrModel.getInstance().getBuildingByType(type));
  return Ini_Rules.ruleBuildingXml.filter((r) => r.nType > ConstantGlobal.BUILDING_COLLECT && (r.bCanBuildMore === 1 || !stands(r.nType))).map((r) => r.nType);
}
