import { BaseMediator } from '../../core/BaseMediator';
import { Global } from '../../core/Global';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from './GeneralEventType';
import { GeneralProxy } from './GeneralProxy';
import { GeneralWinType } from './GeneralWinType';

export class GeneralMediator extends BaseMediator {
  private static _instance?: GeneralMediator;
  static get instance(): GeneralMediator {
    return (this._instance ??= new GeneralMediator());
  }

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
    const proxy = GeneralProxy.instance;
    this.listen(GeneralEventType.NET_COMM_WINEBARREFRESH_REQUEST, proxy.onWineBarRefresh, proxy);
    this.listen(GeneralEventType.NET_COMM_WINEBARPROPREFRESH_REQUEST, proxy.onWineBarPropRefresh, proxy);
    this.listen(GeneralEventType.NET_COMM_WINEBAREMPLOY_REQUEST, this.onWineBarEmploy);
    this.listen(GeneralEventType.MSG_TEN_WINEBARPROPREFRESH, this.onTenRefresh);
    this.listen(GeneralEventType.NET_COMM_GENERAL_MAIN_INFO_REQUEST, proxy.general_main_info, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERALDATA_REQUEST, proxy.generaldata, proxy);
    this.listen(GeneralEventType.NET_COMM_ADD_GENERAL_SOUL_NOTIFY_REQUEST, proxy.add_general_soul_notify, proxy);
  }

  /** A general whom the player has already brings a soul, for which there is always room. */
  private onWineBarEmploy(param: { wineId: number; type: number; pos: number }): void {
    const type = Math.trunc(param.type);
    const owned = GeneralArrModel.arrGenerals.some((general) => general.nType === type);
    if (!owned && GeneralArrModel.getCurrentCityGens().length >= Global.GENERAL_NUM_FOR_ONE_CITY_MAX) return hint('Widget_WineBar_onEmploy');
    if (Number(Ini_Rules.ruleGeneralDict[type]?.nMoney) > UserInfoModel.objCity.nGold) return hint('Widget_WineBar_onEmploy2');
    GeneralProxy.instance.onWineBarEmploy(param);
  }

  private onTenRefresh({ id }: { id: number }): void {
    for (let i = 0; i < 10; i++) GEventDispatcher.instance.dispatchEvent(GeneralEventType.NET_COMM_WINEBARPROPREFRESH_REQUEST, { id });
  }
}
