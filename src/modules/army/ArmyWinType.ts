/*
 * Numbers the army windows; ArmyMediator maps each number to a view's name.
 */
import type { WinType } from '../../core/UIParam';
import type { CampArmyWnd } from './views/CampArmyWnd';

export class ArmyWinType {
  static readonly CampArmy_Wnd: WinType<CampArmyWnd> = 1;
  static readonly Army_Scene = 2;
  static readonly Army_Wnd = 3;
}
