import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { tell } from '../../ui/alerts/hints';
import { UserInfoEventType } from '../userinfo/UserInfoEventType';
import { LockerEventType } from './LockerEventType';

/** Why the server refuses, by its results; any other result tells the last text. */
const wrongPassword = { [-2]: 'quenlor_data_245_1' };

function granted(nResult: number, reasons: Record<number, string>, otherwise: string): boolean {
  if (nResult <= 0) tell(reasons[nResult] ?? otherwise);
  return nResult > 0;
}

/** Sends what concerns the lock password, and keeps what it protects. Passwords and answers come as digests. */
export class LockerProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_LOCKER_RESETPW: ({ nResult }) => {
        if (!granted(nResult, { [-2]: 'quenlor_data_242_1', [-3]: 'quenlor_data_242_2' }, 'quenlor_data_248_1')) return;
        UserInfoModel.bSetted = true;
        tell('quenlor_data_242');
      },
      NET_COMM_LOCKER_CONFIG: ({ bSetted, bProtected: _sum, ...flags }) => {
        UserInfoModel.bSetted = bSetted !== 0;
        UserInfoModel.updateProtection(flags);
        announce(UserInfoEventType.UPDATE_LOCKER_STATE);
      },
      NET_COMM_LOCKER_LOGIN: ({ nResult }) => {
        if (granted(nResult, { [-2]: 'quenlor_data_244' }, 'quenlor_data_244_1')) announce(LockerEventType.NET_COMM_LOCKER_LOGIN_REPLAY);
      },
      NET_COMM_LOCKER_SETPROTECT: ({ nResult }) => {
        if (!granted(nResult, wrongPassword, 'quenlor_data_245_2')) return;
        tell('quenlor_data_245');
        announce(LockerEventType.NET_COMM_LOCKER_SETPROTECT_REPLAY);
        ask('NET_COMM_LOCKER_CONFIG');
      },
      NET_COMM_LOCKER_CANCELPROTECT: ({ nResult }) => {
        if (!granted(nResult, wrongPassword, 'quenlor_data_246_1')) return;
        tell('quenlor_data_246');
        UserInfoModel.updateProtection({});
        announce(LockerEventType.NET_COMM_LOCKER_CANCELPROTECT_REPLAY);
        announce(UserInfoEventType.UPDATE_LOCKER_STATE);
      },
      NET_COMM_LOCKER_TEMPPROTECTOFF: ({ nResult }) => {
        if (!granted(nResult, wrongPassword, 'quenlor_data_246_1')) return;
        tell('quenlor_data_247');
        UserInfoModel.bTempOff = true;
        announce(LockerEventType.NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY);
      },
      NET_COMM_LOCKER_SETPW: ({ nResult }) => {
        if (!granted(nResult, {}, 'quenlor_data_248_1')) return;
        UserInfoModel.bSetted = true;
        announce(LockerEventType.NET_COMM_LOCKER_SETPW_REPLAY);
        announce(UserInfoEventType.UPDATE_LOCKER_STATE);
        // Last, since another window has just opened.
        tell('quenlor_data_248');
      },
      NET_COMM_LOCKER_GETQUESTION: ({ strQuestion }) => {
        announce(LockerEventType.NET_COMM_LOCKER_GETQUESTION_REPLAY, { question: strQuestion });
      },
    });
  }
}
