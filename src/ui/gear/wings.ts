import { WingEquipData } from '../../models/WingEquipData';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { itemGood, type Good } from '../controls/goods';
import { qualityOf } from '../tips/quality';

/** A wing or god equipment of the player's. */
export function wingGood(id: number): Good | undefined {
  const piece = WingEquipData.getWingEquipDataByID(id);
  if (!piece) return;
  const isWing = piece.checkPropWingEquipKind(WingEquipData.PROP_KIND_WING);
  const rules = isWing ? Ini_Rules.ruleWingConditionDic : Ini_Rules.ruleGodEquipConditionDic;
  const { nType: equipTypeId, nLevel: lv } = piece;
  const kindId = isWing ? ConstantGlobal.EQUIP_SPECIAL_WING : ConstantGlobal.EQUIP_SPECIAL_SWORD;
  return {
    ...itemGood(equipTypeId, ''), quality: qualityOf(rules, rules[equipTypeId], ({ nMoney }) => nMoney),
    about: piece.isOfHorse ? ['EquipTip', { equipId: id, equipTypeId, kindId, lv, forHorse: true }] : ['WingTip', { equipId: id }],
  };
}
