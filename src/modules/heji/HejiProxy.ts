import { announce } from '../../core/GEventDispatcher';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { HejiEventType } from './HejiEventType';
import { HejiModel } from './HejiModel';

/** Keeps the level of the joint attack. */
export class HejiProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_ATTACK_INFO: (reply) => {
        HejiModel.instance.nLevel = reply.nLevel;
        announce(HejiEventType.NET_COMM_ATTACK_INFO_REPLAY, reply);
      },
      NET_COMM_ATTACK_UPGRADE: (reply) => {
        if (reply.nResult <= 0) return;
        HejiModel.instance.nLevel = reply.nLevel;
        PropDictModel.propReduce(reply.nPropType, reply.nPropNum);
        announce(HejiEventType.NET_COMM_ATTACK_UPGRADE_REPLAY, reply);
      },
    });
  }
}
