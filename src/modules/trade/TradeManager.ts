import { onePerPage } from '../../core/single';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** A rare thing that the player can offer. */
export interface Treasure {
  order: number;
  nType: number;
  node: number;
  /** 0 for an item, 1 for a horse. */
  kind: number;
}

export class TradeManager {
  static get instance(): TradeManager {
    return onePerPage(this);
  }

  getGanSellTreasurePropArrs(): Treasure[] {
    const items = C.TRADE_TREASURE_LIST.filter((type) => PropDictModel.bHavePorpByType(type));
    const horses = C.TRADE_GODHORSE_LIST.filter((type) => HorseArrModel.hasHorseByType(type));
    return [
      ...items.map((nType) => ({ order: Number(Ini_Rules.rulePropDict[nType]?.nOrder2 ?? 0), nType, node: nType, kind: 0 })),
      ...horses.map((nType) => ({ order: 0, nType, node: nType, kind: 1 })),
    ].sort((a, b) => a.nType - b.nType);
  }
}
