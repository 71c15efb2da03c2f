import { announce, type EventName } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { LockerEventType } from '../../modules/locker/LockerEventType';
import { LockerWinType } from '../../modules/locker/LockerWinType';

/** Announces a risky request. If the player protects that command, he has to give his lock password first. */
export function dispatchGuarded<P>(command: number, event: EventName<[param?: P]>, request: Omit<P, 'password'>): void {
  const param = { ...request, password: '' } as P;
  if (UserInfoModel.checkUserPassword(command)) WndUtils.openByEvent(LockerEventType.OPEN_LOCKER, LockerWinType.LockerCheckPassword_Wnd, { event, param });
  else announce(event, param);
}
