import { WingEquipData } from '../../models/WingEquipData';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { itemGood, type Good } from '../controls/goods';
import { qualityOf } from '../tips/quality';

/** A wing or god equipment of the player's. */
export function wingGood(id: number): Good | undefined {
  const piece = WingEquipData.getWingEquipDataByID(id);
  if (!piece) return;
  const rules = piece.checkPropWingEquipKind(WingEquipData.PROP_KIND_WING) ? Ini_Rules.ruleWingConditionDic : Ini_Rules.ruleGodEquipConditionDic;
  return { ...itemGood(piece.nType, ''), quality: qualityOf(rules, rules[piece.nType], ({ nMoney }) => nMoney) };
}
