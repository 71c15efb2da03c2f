import { announce } from '../core/GEventDispatcher';
import { ShopEventType } from '../modules/shop/ShopEventType';
import { UserInfoModel } from './UserInfoModel';

/** The player has won points, and whoever shows them hears of it. */
export function earnPoints(points: number): void {
  UserInfoModel.nFieldMark += points;
  announce(ShopEventType.REFRESH_MONEY);
}
