import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { DataCtrl_Escort } from '../../models/DataCtrl_Escort';
import { earnPoints } from '../../models/points';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { hint } from '../../ui/alerts/hints';
import { EscortEventType as E } from './EscortEventType';

/** Why something was refused; what has no words of its own has only failed. */
const REFUSALS: Readonly<Record<number, string>> = {
  [-20]: 'EscortModule_Friend', [-160]: 'quenlor_data_632_2', [-161]: 'quenlor_data_632', [-162]: 'quenlor_data_637', [-163]: 'quenlor_data_637_2', [-164]: 'quenlor_data_639',
};
const refuse = (result: number, otherwise = 'quenlor_data_249_3'): void => hint(REFUSALS[result] ?? otherwise);
const road = (): DataCtrl_Escort => DataCtrl_Escort.instance;

/** Keeps the road with its carts, and books what was earned and robbed on it. */
export class EscortProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_TRANSPORT_GOOD: (reply) => {
        if (reply.nResult <= 0) return refuse(reply.nResult, 'quenlor_data_51_3');
        road().escortBegin(reply);
        announce(E.NET_TRANSPORT_GOOD_REPLAY);
      },
      NET_COMM_TRANSPORT_GOOD_FINISH_NOTIFY: (escortId) => {
        announce(E.NET_TRANSPORT_GOOD_FINISH_NOTIFY_REPLAY, { escortId });
        call();
      },
      NET_COMM_TRANSPORT_GOOD_SELF_INFO: (reply) => {
        road().escortInfoSelf(reply);
        announce(E.NET_TRANSPORT_GOOD_SELF_INFO_REPLAY, { escortId: reply.nTransportID });
      },
      NET_COMM_TRANSPORT_GOOD_OTHER_INFO: (reply) => {
        road().escortInfoOther(reply);
        announce(E.NET_TRANSPORT_GOOD_OTHER_INFO_REPLAY, { escortId: reply.nTransportID });
      },
      NET_COMM_TRANSPORT_GOOD_LIST_INFO: (reply) => {
        road().escortList(reply);
        announce(E.NET_TRANSPORT_GOOD_LIST_INFO_REPLAY);
      },
      /** A robbery that was lost counts, too. */
      NET_COMM_TRANSPORT_GOOD_ROB: (reply) => {
        if (reply.nResult < 0) return refuse(reply.nResult);
        road().toRob(reply);
        book(reply);
        announce(E.NET_TRANSPORT_GOOD_ROB_REPLAY, reply);
        ask('NET_COMM_WARROBRESULT', { city: reply.nCity, arr: reply.arr });
      },
      NET_COMM_TRANSPORT_GOOD_ROBED_NOTIFY: (reply) => {
        road().beRob(reply);
        call();
      },
      NET_COMM_TRANSPORT_GOOD_ADD: (reply) => {
        if (reply.nResult <= 0) return refuse(reply.nResult);
        road().addEscortTimes();
        PropDictModel.propReduce(reply.nProp, reply.nPnum);
        announce(E.NET_TRANSPORT_GOOD_ADD_REPLAY);
        hint('quenlor_data_639_2');
      },
      NET_COMM_TRANSPORT_GOOD_ROB_ADD: (reply) => {
        if (reply.nResult <= 0) return refuse(reply.nResult);
        road().addRobTimes();
        PropDictModel.propReduce(reply.nProp, reply.nPnum);
        announce(E.NET_TRANSPORT_GOOD_ROB_ADD_REPLAY);
        hint('quenlor_data_640');
      },
      NET_COMM_TRANSPORT_GOOD_ENCOURAGE: (reply) => {
        if (reply.nResult <= 0) return;
        road().escortEncourage();
        book(reply);
        announce(E.NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY, reply);
      },
      /** The player's own cart is on the road already. */
      NET_COMM_TRANSPORT_GOOD_NOTIFY: (reply) => {
        if (reply.strNickName === UserInfoModel.strNickName) return;
        road().escortNotify(reply);
        announce(E.NET_TRANSPORT_GOOD_NOTIFY_REPLAY, reply);
      },
      NET_COMM_TRANSPORT_GOOD_EVENT_NOTIFY: (reply) => {
        road().escortNotifyEvent(reply);
        announce(E.NET_TRANSPORT_GOOD_EVENT_NOTIFY_REPLAY);
      },
    });
  }
}

/** Something befell the player's cart that he has not seen yet. On the road itself he needs no reminder. */
function call(): void {
  road().isUnDisposed = true;
  if (!road().isShow) announce(E.ESCORT_SHINE_BTN);
}

/** What a run or a robbery brought; resources come from the server. */
function book({ nProp, nScore, nSoul }: Pick<Reply<'NET_COMM_TRANSPORT_GOOD_ENCOURAGE'>, 'nProp' | 'nScore' | 'nSoul'>): void {
  if (nProp) PropDictModel.propIncrease(nProp);
  if (nSoul) PropDictModel.soulIncrease(nSoul);
  earnPoints(nScore);
  ask('NET_COMM_SOURCEINFO');
}
