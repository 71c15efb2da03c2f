import { announce, type Given } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { tell } from '../../ui/alerts/hints';
import { UserInfoEventType } from '../userinfo/UserInfoEventType';
import { LockerEventType } from './LockerEventType';

/** What a request of that name carries. */
type Param<E extends keyof typeof LockerEventType> = Given<(typeof LockerEventType)[E]>[0];

/** Why the server refuses, by its results; any other result tells the last text. */
const wrongPassword = { [-2]: 'quenlor_data_245_1' };

function granted(nResult: number, reasons: Record<number, string>, otherwise: string): boolean {
  if (nResult <= 0) tell(reasons[nResult] ?? otherwise);
  return nResult > 0;
}

/** Sends what concerns the lock password, and keeps what it protects. Passwords and answers come as digests. */
export class LockerProxy extends BaseProxy {
  private static _instance?: LockerProxy;
  static get instance(): LockerProxy {
    return (this._instance ??= new LockerProxy());
  }

  constructor() {
    super();
    this.receive({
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
        announce(LockerEventType.NET_COMM_LOCKER_CONFIG_REQUEST);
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

  locker_resetpw({ oldPassword, newPassword, answer }: Param<'NET_COMM_LOCKER_RESETPW_REQUEST'>): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_RESETPW, [UserInfoModel.nId, oldPassword, newPassword, answer]);
  }

  locker_config(): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_CONFIG, [UserInfoModel.nId]);
  }

  locker_login({ password }: Param<'NET_COMM_LOCKER_LOGIN_REQUEST'>): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_LOGIN, [UserInfoModel.nId, password]);
  }

  locker_setprotect(choice: Param<'NET_COMM_LOCKER_SETPROTECT_REQUEST'>): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_SETPROTECT, [
      UserInfoModel.nId, choice.password, 1,
      choice.isCityDestory, choice.isBuildingDestory, choice.isGeneralDismiss, choice.isSoldierDismiss, choice.isHorseDrop,
      choice.isUnionLeave, choice.isEquipmentDrop, choice.isPropDrop, choice.isTrade, choice.isMarket, choice.isReportDelect,
      choice.isMailDelect, choice.isSkillTieOff, choice.isPetTieOff,
    ]);
  }

  locker_cancelprotect({ password }: Param<'NET_COMM_LOCKER_CANCELPROTECT_REQUEST'>): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_CANCELPROTECT, [UserInfoModel.nId, password]);
  }

  locker_tempprotectoff({ password }: Param<'NET_COMM_LOCKER_TEMPPROTECTOFF_REQUEST'>): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_TEMPPROTECTOFF, [UserInfoModel.nId, password]);
  }

  locker_setpw({ password, question, answer }: Param<'NET_COMM_LOCKER_SETPW_REQUEST'>): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_SETPW, [UserInfoModel.nId, password, question, answer]);
  }

  locker_getquestion(): void {
    Server.instance.send(NetCmd.NET_COMM_LOCKER_GETQUESTION, [UserInfoModel.nId]);
  }
}
