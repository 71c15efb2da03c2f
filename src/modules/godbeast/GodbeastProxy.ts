import { announce } from '../../core/GEventDispatcher';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { GodbeastEventType } from './GodbeastEventType';
import { GodBeastModel } from './GodBeastModel';

/** Keeps the levels of the divine beasts. */
export class GodbeastProxy extends BaseProxy {
  constructor() {
    super();
    const beasts = GodBeastModel.instance;
    this.answer({
      NET_COMM_GOD_BEAST_INFO: (reply) => {
        for (const { nKind, nLevel } of reply.arr) beasts.setLevel(nKind, nLevel);
        announce(GodbeastEventType.NET_COMM_GOD_BEAST_INFO_REPLAY, reply);
      },
      NET_COMM_GOD_BEAST_UPGRADE: (reply) => {
        if (reply.nResult > 0) {
          beasts.setLevel(reply.nKind, reply.nLevel);
          PropDictModel.propReduce(reply.nPropType, reply.nPropNum);
        }
        announce(GodbeastEventType.NET_COMM_GOD_BEAST_UPGRADE_REPLAY, reply);
      },
    });
  }
}
