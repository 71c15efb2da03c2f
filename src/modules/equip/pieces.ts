import { GlobalMessage } from '../../core/GlobalMessage';
import type { EquipmentData } from '../../models/EquipmentData';
import type { GearData } from '../../models/GearData';
import type { HorseEquipData } from '../../models/HorseEquipData';
import { PropDictModel } from '../../models/PropDictModel';
import { refreshPropItem } from '../../models/refreshPropItem';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { hint, tell } from '../../ui/alerts/hints';

/** The equipment of the generals or that of the horses, which fare alike here. */
type Pieces = Record<number, GearData>;

const NOT_SENT: Readonly<Record<number, string>> = { [-1]: 'quenlor_data_249_3', [-68]: 'Widget_EquipTip_Mail_6' };

export function dropped(pieces: Pieces, id: number, result: number): void {
  if (result === -100) return tell('quenlor_data_LockerPw');
  if (result <= 0) return hint(result === -2 ? 'quenlor_data_189_2' : 'quenlor_data_193_1');
  delete pieces[id];
  refreshPropItem();
}

/** Pigeons have carried a piece to another lord. */
export function sent(pieces: Pieces, { nResult, nEquipId, nPropNum }: Reply<'NET_COMM_EQUIP_SEND'>): void {
  if (nResult === -100) tell('quenlor_data_LockerPw');
  else if (NOT_SENT[nResult]) hint(NOT_SENT[nResult]);
  if (nResult <= 0) return;
  GlobalMessage.getInstance().showText(sentence('Widget_EquipTip_Mail_3') + sentence('Widget_EquipTip_Mail_5', nPropNum));
  PropDictModel.propReduce(ConstantGlobal.PROP_FEIGEXINSHI, nPropNum);
  delete pieces[nEquipId];
  refreshPropItem();
}

/** A repair sets the most that a piece can last from now on. One that was worn out helps its wearer again. */
export function repaired(
  piece: EquipmentData | HorseEquipData,
  { nCity, nEnduring, nProp }: Reply<'NET_COMM_EQUIPMENTREPAIR' | 'NET_COMM_HORSEEQUIP_REPAIR'>,
  help: () => void,
): void {
  const wornOut = piece.nEnduring === 0;
  piece.nEnduring = piece.nDurMax = nEnduring;
  if (nCity === UserInfoModel.objCity.nId) {
    tell('quenlor_data_192_2_1', itemName(piece.nType), nEnduring);
    if (wornOut) help();
  }
  PropDictModel.propReduce(nProp);
  refreshPropItem();
}

/** When all are repaired at once, each can last a little less than before. */
export function allRepaired(pieces: Pieces, repairs: Reply<'NET_COMM_EQUIP_ALLREPAIR'>['arr']): void {
  for (const { equip, endur } of repairs) {
    const piece = pieces[equip];
    if (!piece) continue;
    piece.nEnduring = endur;
    piece.nDurMax--;
  }
}
