import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { DataCtrl_Jewel } from '../../models/DataCtrl_Jewel';
import { JewelModel } from '../../models/JewelModel';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { JewelEventType } from './JewelEventType';

/** Sets and merges attribute stones. They strengthen all generals of a city that has twelve on its platform. */
export class JewelProxy extends BaseProxy {
  constructor() {
    super();
    const stones = DataCtrl_Jewel.instance;
    const changed = (kind: number): void => {
      JewelModel.instance.stoneUpdateKind = kind;
      Data_CommandingRoom.instance.stoneChangeByKind(kind);
      ask('NET_COMM_ATTR_STONE_INFO');
    };
    this.answer({
      NET_COMM_ATTR_STONE_INFO: ({ arr }) => {
        stones.onStoneInfoReturn(arr);
        JewelModel.instance.setStoneInfo(arr);
        if (JewelModel.instance.stoneUpdateKind > 0) {
          announce(JewelEventType.UPDATE_TAKE_VIEW);
          announce(JewelEventType.UPDATE_STONE_ITEM);
        }
        Data_CommandingRoom.instance.stoneChangeAll();
      },

      NET_COMM_ATTR_STONE_MERGE: ({ nResult, nStoneType, nNum, nNewStoneType }) => {
        if (nResult > 0) {
          const used = nNum * JewelModel.MERGECONSUMESTONE;
          PropDictModel.propReduce(nStoneType, used);
          PropDictModel.propIncrease(nNewStoneType, nNum);
          GlobalMessage.getInstance().showText(`${itemName(nStoneType)}  -${used}\n${itemName(nNewStoneType)}  +${nNum}\n${sentence('AttrStone_describe13')}`);
          announce(JewelEventType.UPDATE_STONE_ITEM);
        } else hint('AttrStone_describe14');
        announce(JewelEventType.UPDATE_MERGE_VIEW);
      },

      NET_COMM_ATTR_STONE_TAKEON: (reply) => {
        if (reply.nResult <= 0) return hint('AttrStone_describe10');
        PropDictModel.propReduce(reply.nStoneType);
        hint('AttrStone_describe9');
        stones.onStoneTakeOnReturn(reply);
        changed(reply.nKind);
      },
      NET_COMM_ATTR_STONE_TAKEOFF: (reply) => {
        if (reply.nResult <= 0) return hint('AttrStone_describe12');
        PropDictModel.propIncrease(reply.nStoneType);
        hint('AttrStone_describe11');
        stones.onStonetakeOffReturn(reply);
        changed(reply.nKind);
      },
    });
  }
}
