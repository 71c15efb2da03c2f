import { BaseMediator } from '../../core/BaseMediator';
import { HorseEventType } from './HorseEventType';
import { HorseProxy } from './HorseProxy';
import { HorseWinType } from './HorseWinType';

export class HorseMediator extends BaseMediator {
  private static _instance?: HorseMediator;
  static get instance(): HorseMediator {
    return (this._instance ??= new HorseMediator());
  }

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

  protected override addEvents(): void {
    const proxy = HorseProxy.instance;
    this.listen(HorseEventType.NET_COMM_HORSEMARKET_LIST_REQUEST, proxy.horseMarketList, proxy);
    this.listen(HorseEventType.NET_COMM_HORSEMARKET_EMPLOY_REQUEST, proxy.horseMarketEmploy, proxy);
    this.listen(HorseEventType.NET_COMM_HORSEMARKET_PROPREFRESH_REQUEST, proxy.horseMarketPropRefresh, proxy);
    this.listen(HorseEventType.NET_COMM_HORSEINFO_REQUEST, proxy.horseinfo, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_UPGRADE_REQUEST, proxy.horse_upgrade, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_UPCOMPLETE_REQUEST, proxy.horse_upcomplete, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_SPEEDUP_REQUEST, proxy.horse_speedup, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_RENAME_REQUEST, proxy.horse_rename, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_DROP_REQUEST, proxy.horse_drop, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_TIEUP_REQUEST, proxy.horse_tieup, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_TIEOFF_REQUEST, proxy.horse_tieoff, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_DRINKWATER_REQUEST, proxy.horse_drinkwater, proxy);
    this.listen(HorseEventType.NET_COMM_HORSE_MATCH_REQUEST, proxy.horse_match, proxy);
  }
}
