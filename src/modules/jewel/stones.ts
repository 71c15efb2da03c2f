import { DataCtrl_Jewel } from '../../models/DataCtrl_Jewel';
import { JewelModel } from '../../models/JewelModel';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';

/** The level of a stone, and what it adds by itself, in percent. */
export const stoneLevel = (type: number): number => Number(Ini_Rules.rulePropDict[type]?.nTime ?? 0);
export const stoneBonus = (type: number): number => Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nOutput ?? 0));

/** The stones of a kind in their four places, 0 for an empty one. */
export function setStones(kind: number): number[] {
  const set = JewelModel.instance.stoneKindToDicDict[kind] ?? {};
  return Array.from({ length: ConstantGlobal.ATTRSTONE_TAKEON_NUM }, (_, pos) => Math.max(set[pos] ?? 0, 0));
}

/** What four stones that reach a level add, and whether they do. */
export interface SetBonus {
  name: string;
  told: string;
  add: string;
  isActive: boolean;
}

export function setBonuses(kind: number): SetBonus[] {
  const model = JewelModel.instance;
  const whose = sentence('Dlg_ArmyEvents_ty2_5') + DataCtrl_Jewel.instance.getProperty(kind);
  return model.levelAddArr.map((level) => {
    const percent = model.levelToAddDict[level];
    const isActive = model.isEnoughStone(kind) && model.countAddPropertyByLevel(level, model.stoneInfoArr, kind);
    return {
      name: sentence('AttrStone_describe3', level, whose), told: sentence('AttrStone_describe1', level, percent),
      add: isActive ? `+${percent}%` : sentence('AttrStone_describe5'), isActive,
    };
  });
}

/** What can be merged of a stone: three become one of the next level. */
export function mergeOf(type: number) {
  const held = PropDictModel.bHavePorpNumByType(type);
  return { name: itemName(type), next: type + 1, held, times: Math.floor(held / JewelModel.MERGECONSUMESTONE) };
}
