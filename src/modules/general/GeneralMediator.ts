import { BaseMediator } from '../../core/BaseMediator';
import { Global } from '../../core/Global';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Asked } from '../../net/messages';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from './GeneralEventType';
import { GeneralWinType } from './GeneralWinType';

export class GeneralMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(GeneralEventType.OPEN_GENERAL, {
      [GeneralWinType.General_Scene]: 'GeneralScene',
      [GeneralWinType.General_Wnd]: 'GeneralWnd',
      [GeneralWinType.Rename_Wnd]: 'RenameWnd',
      [GeneralWinType.General_Title_Wnd]: 'GeneralTitleWnd',
      [GeneralWinType.GeneralMatch_Wnd]: 'GeneralMatchWnd',
      [GeneralWinType.GeneralMatchAtk_Wnd]: 'GeneralMatchAtkWnd',
      [GeneralWinType.GeneralHorseInfo_Wnd]: 'GeneralHorseInfoWnd',
      [GeneralWinType.GeneralGhostEquipInfo_Wnd]: 'GeneralGhostEquipInfoWnd',
      [GeneralWinType.GeneralSkill_Wnd]: 'GeneralSkillWnd',
      [GeneralWinType.GeneralUniqueInfo_Wnd]: 'GeneralUniqueInfoWnd',
      [GeneralWinType.GeneralSkillInfo_Wnd]: 'GeneralSkillInfoWnd',
      [GeneralWinType.GeneralGoWarChange_Wnd]: 'GeneralGoWarChangeWnd',
      [GeneralWinType.GeneralAdvance_Wnd]: 'GeneralAdvanceWnd',
      [GeneralWinType.GeneralAdjutant_Wnd]: 'GeneralAdjutantWnd',
      [GeneralWinType.LordsRelieve_Wnd]: 'LordsRelieveWnd',
    });
  }

  protected override addEvents(): void {
    this.check({ NET_COMM_WINEBAREMPLOY: this.mayEmploy });
    this.listen(GeneralEventType.MSG_TEN_WINEBARPROPREFRESH, this.onTenRefresh);
  }

  /** A general whom the player has already brings a soul, for which there is always room. */
  private mayEmploy({ type }: Asked<'NET_COMM_WINEBAREMPLOY'>): boolean | void {
    const owned = GeneralArrModel.arrGenerals.some((general) => general.nType === Math.trunc(type));
    if (!owned && GeneralArrModel.getCurrentCityGens().length >= Global.GENERAL_NUM_FOR_ONE_CITY_MAX) return hint('Widget_WineBar_onEmploy');
    if (Number(Ini_Rules.ruleGeneralDict[type]?.nMoney) > UserInfoModel.objCity.nGold) return hint('Widget_WineBar_onEmploy2');
    return true;
  }

  private onTenRefresh({ id }: { id: number }): void {
    for (let i = 0; i < 10; i++) ask('NET_COMM_WINEBARPROPREFRESH', { id });
  }
}
