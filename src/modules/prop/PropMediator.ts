import { BaseMediator } from '../../core/BaseMediator';
import { PropEventType } from './PropEventType';
import { PropWinType } from './PropWinType';

export class PropMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(PropEventType.OPEN_PROP, {
      [PropWinType.Prop_Wnd]: 'PropWnd',
      [PropWinType.SpeedUp_Wnd]: 'SpeedUpWnd',
      [PropWinType.PropOpen_Wnd]: 'PropOpenWnd',
      [PropWinType.SpeedUpConfirm_Wnd]: 'SpeedUpConfirmWnd',
      [PropWinType.EquipSelect_Wnd]: 'EquipSelectWnd',
      [PropWinType.EquipInlay_Wnd]: 'EquipInlayWnd',
      [PropWinType.StoneSelect_Wnd]: 'StoneSelectWnd',
      [PropWinType.PropConsume_Wnd]: 'PropConsumeWnd',
      [PropWinType.Inspire_Wnd]: 'InspireWnd',
      [PropWinType.PropInfo_Wnd]: 'PropInfoWnd',
      [PropWinType.GeneralEquipInfo_Wnd]: 'GeneralEquipInfoWnd',
      [PropWinType.HorseEquipInfo_Wnd]: 'HorseEquipInfoWnd',
      [PropWinType.PropMailBox_Wnd]: 'PropMailBox',
      [PropWinType.PropEquipOperate_Wnd]: 'PropEquipOperate',
      [PropWinType.Prop_TreasureOperate_Wnd]: 'PropTreasureOperate',
      [PropWinType.Prop_GiftBagWnd]: 'PropGiftBagWnd',
      [PropWinType.UniqueInfo_Wnd]: 'UniqueInfoWnd',
      [PropWinType.SkillInfo_Wnd]: 'SkillInfoWnd',
      [PropWinType.Prop_HorseInfoWnd]: 'HorseInfoWnd',
    });
  }
}
