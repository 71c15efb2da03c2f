import { announce } from '../core/GEventDispatcher';
import { UserInfoEventType } from '../modules/userinfo/UserInfoEventType';
import { UserInfoModel } from './UserInfoModel';

/** How many orders against the wild forces are left today, and of how many. */
export const ordersLeft = (): string => `${UserInfoModel.objCity.nNpcCampaignTeam}/${UserInfoModel.objCity.nNpcCampaignAll}`;

/** The player has spent orders against the wild forces, and whoever shows them hears of it. */
export function spendOrders(orders = 1): void {
  const { objCity } = UserInfoModel;
  objCity.nNpcCampaignTeam = Math.max(objCity.nNpcCampaignTeam - orders, 0);
  announce(UserInfoEventType.NET_COMM_NPCFLAG_REPLAY);
}
