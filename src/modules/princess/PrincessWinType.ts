/*
 * Numbers the princess windows for PrincessMediator, which uses them as keys, so they must stay
 * distinct. Two also carry their window's class as a type.
 */
import type { WinType } from '../../core/UIParam';
import type { PrincessJewelBuyWnd } from './views/PrincessJewelBuyWnd';
import type { PrincessJewelWnd } from './views/PrincessJewelWnd';

export class PrincessWinType {
  static readonly Princess_Scene = 1;
  static readonly PrincessJewel_Wnd: WinType<PrincessJewelWnd> = 2;
  static readonly PrincessJewelBuy_Wnd: WinType<PrincessJewelBuyWnd> = 3;
  static readonly PrincessMaster_Wnd = 4;
  static readonly PrincessChild_Wnd = 5;
  static readonly Princess_BookScene = 6;
}
