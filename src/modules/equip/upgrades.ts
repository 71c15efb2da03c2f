import { itemCost, isMet, type Cost } from '../../models/costs';
import { EquipmentData } from '../../models/EquipmentData';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { HorseArrModel } from '../../models/HorseArrModel';
import type { HorseEquipData } from '../../models/HorseEquipData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';

export type Piece = EquipmentData | HorseEquipData;

/** Who pays for a piece with his experience: its wearer, or who rides the horse that carries it. */
export function payerOf(piece: Piece): GeneralData | undefined {
  return GeneralArrModel.getGeneralById(piece instanceof EquipmentData ? piece.nTieGen : (HorseArrModel.getHorseById(piece.nTieHorse)?.nGenId ?? -1));
}

/** What the next level takes. Nothing for what nobody wears, and at the top. */
export function upgradeCosts(piece: Piece): { gold: Cost; exp: Cost; item: Cost } | 'top' | undefined {
  const [worn, top] = piece instanceof EquipmentData ? [piece.nTieGen, ConstantGlobal.EQUIPMAXLV] : [piece.nTieHorse, ConstantGlobal.HORSEEQUIPMAXLV];
  if (worn === -1) return;
  const next = piece.nextLevel;
  if (piece.nLv >= top || !next) return 'top';
  return {
    gold: { name: sentence('Dlg_Task_onTaskDetail_4'), needed: piece.updgradeGold(), held: Math.floor(UserInfoModel.objCity.nGold) },
    exp: { name: sentence('Widget_SkillTip_3'), needed: piece.updgradeExp(), held: payerOf(piece)?.nExp ?? 0 },
    item: itemCost(next[3], piece.upgradeProp()),
  };
}

/** The first thing that is lacking, in the order in which the player is told. */
export function lacking(costs: { gold: Cost; exp: Cost; item: Cost }): 'item' | 'exp' | 'gold' | undefined {
  return (['item', 'exp', 'gold'] as const).find((name) => !isMet(costs[name]));
}
