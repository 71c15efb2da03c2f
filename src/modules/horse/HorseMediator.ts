import { BaseMediator } from '../../core/BaseMediator';
import { HorseEventType } from './HorseEventType';
import { HorseWinType } from './HorseWinType';

export class HorseMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(HorseEventType.OPEN_HORSE, {
      [HorseWinType.Horse_Scene]: 'HorseScene',
      [HorseWinType.Horse_Wnd]: 'HorseWnd',
      [HorseWinType.Horse_Match_Wnd]: 'HorseMatchWnd',
      [HorseWinType.Rename_Wnd]: 'RenameWnd',
      [HorseWinType.MathGenSelect_Wnd]: 'MathGenSelectWnd',
      [HorseWinType.HorseGhostEquipInfo_Wnd]: 'HorseGhostEquipInfoWnd',
    });
  }
}
