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
    this.listen(GeneralEventType.NET_COMM_GENERALUPGRADE_REQUEST, proxy.generalupgrade, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERALUPCOMPLETE_REQUEST, proxy.generalupcomplete, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERALSPEEDUP_REQUEST, proxy.generalspeedup, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERALCANCEL_REQUEST, proxy.generalcancel, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_EXPBALL_REQUEST, proxy.general_expball, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERALTITLE_UPGRADE_REQUEST, proxy.generaltitle_upgrade, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_UPGRADE_STAR_REQUEST, proxy.general_upgrade_star, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_REBORN_REQUEST, proxy.general_reborn, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_DEMON_REQUEST, proxy.general_demon, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_SKY_REQUEST, proxy.general_sky, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_SKILL_HOLE_REQUEST, proxy.general_skill_hole, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_PET_HOLE_REQUEST, proxy.general_pet_hole, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_EXCHANGE_REQUEST, proxy.general_exchange, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_ARMISTICE_REQUEST, proxy.general_armistice, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_STANDBY_REQUEST, proxy.general_standby, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERAL_STANDBY_EXCHANGE_REQUEST, proxy.general_standby_exchange, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERALRENAME_REQUEST, proxy.generalrename, proxy);
    this.listen(GeneralEventType.NET_COMM_GENERALDISMANTLE_REQUEST, proxy.generaldismantle, proxy);
    this.listen(GeneralEventType.NET_COMM_APPOINT_SKIPPER_REQUEST, proxy.appoint_skipper, proxy);
    this.listen(GeneralEventType.NET_COMM_JIONMATCH_REQUEST, proxy.jionmatch, proxy);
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
