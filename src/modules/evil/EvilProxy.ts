import { announce } from '../../core/GEventDispatcher';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { EvilEventType } from './EvilEventType';
import { EvilModel } from './EvilModel';
import { getLingZhuNum, piecesOf } from './gifts';

/** Takes what was turned in for evil items, and brings them. */
export class EvilProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_USER_EVIL_PROP_INFO: ({ arr }) => {
        EvilModel.instance.initEvil(arr);
        announce(EvilEventType.NET_COMM_USER_EVIL_PROP_INFO_REPLAY);
      },
      NET_COMM_USER_EVIL_PROP_AWARD: (reply) => {
        const { nResult, nKind, nEquipType, nScore, nEquipId } = reply;
        if (nResult <= 0) return;
        if (nKind === EvilModel.EVIL_KIND_EQUIP) EquipmentDictModel.equipmentIncrease(nEquipId, nEquipType);
        else if (nKind === EvilModel.EVIL_KIND_HORSEEQUIP) EquipmentDictModel.horseEquipIncrease(nEquipId, nEquipType);
        else PropDictModel.propIncrease(nEquipType);
        EvilModel.instance.claim(nEquipType, nScore);
        announce(EvilEventType.NET_COMM_USER_EVIL_PROP_AWARD_REPLAY, reply);
      },
      NET_COMM_USER_EVIL_PROP_EXCHANGE: ({ nResult, nEquipType, nScore }, { nEvilKind: kind, equips = [], nAttrType: stone = 0, nAttrNum: stones = 0, nNeedProp: pearl = 0, nPetType: skill = 0, nHorseId: horse = 0 }) => {
        if (nResult > 0) {
          const pearls = getLingZhuNum(kind ?? 0, { equips, stone: { id: stone, num: stones }, skill, horse });
          for (const { id, num } of equips) {
            if (kind === EvilModel.EVIL_KIND_EQUIP || kind === EvilModel.EVIL_KIND_HORSEEQUIP) delete piecesOf(kind)[id];
            else PropDictModel.propReduce(id, num);
          }
          for (const [type, num] of [[stone, stones], [pearl, pearls], [skill, 1]]) if (type) PropDictModel.propReduce(type, num);
          if (horse) Data_HorseRoom.instance.horseDismantle(horse);
          const gain = EvilModel.instance.refreshScore(nEquipType, nScore);
          if (gain > 0) hint('evil_27', ` ${Ini_Rules.ruleExchangeEvilPropDic[nEquipType]?.strName}`, gain);
        }
        announce(EvilEventType.NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY);
      },
    });
  }
}
