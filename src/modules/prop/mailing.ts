/*
 * Turns a parcel into what is needed to mail it: the good to show, the price in pigeons and a
 * function that sends it. The source alone picks the branch, and any value other than 2, 3 or 4 is
 * treated as generals' equipment. The sending function keeps the id or type, so the caller adds
 * just the recipient's name.
 */
import { ask } from '../../models/ask';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { pigeonsFor } from '../../rules/gearLevels';
import { gearGood, horseGood, itemGood, type Good } from '../../ui/controls/goods';

/** Something to be mailed: 1 equipment, 2 equipment of horses, 3 a treasure, 4 a horse. */
export interface Parcel {
  id: number;
  type: number;
  source: number;
}

interface Way {
  good: Good;
  /** How many carrier pigeons it takes. */
  cost: number;
  send(name: string): void;
}

export function wayOf({ id, type, source }: Parcel): Way {
  switch (source) {
    case 4: {
      const horse = HorseArrModel.getHorseById(id) ?? { nType: type, strName: '' };
      return {
        good: horseGood(horse), cost: C.TRADE_GODHORSE_COST[type] ?? 0,
        send: (name) => ask('NET_COMM_HORSE_MAIL_SEND', { name, nPropID: id }),
      };
    }
    case 3:
      return {
        good: itemGood(type, ''), cost: C.TRADE_TREASURE_COST[type] ?? 0,
        // Goes by type alone; the parcel's id is not read.
        send: (name) => ask('NET_COMM_PROP_MAIL_SEND', { nType: type, name }),
      };
    case 2: {
      const piece = EquipmentDictModel.dictHorseEquip[id];
      // Without the piece, the item picture is used and the price is that for 0 properties.
      return {
        good: piece ? gearGood(piece) : itemGood(type, ''), cost: pigeonsFor(piece?.properties() ?? 0),
        send: (nickname) => ask('NET_COMM_HORSEEQUIP_SEND', { nickname, equipId: id }),
      };
    }
    default: {
      const piece = EquipmentDictModel.dictEquipment[id];
      return {
        good: piece ? gearGood(piece) : itemGood(type, ''), cost: pigeonsFor(piece?.properties() ?? 0),
        send: (nickname) => ask('NET_COMM_EQUIP_SEND', { nickname, equipId: id }),
      };
    }
  }
}
