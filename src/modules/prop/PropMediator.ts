import { BaseMediator } from '../../core/BaseMediator';
import { PropEventType } from './PropEventType';
import { PropProxy } from './PropProxy';
import { PropWinType } from './PropWinType';

export class PropMediator extends BaseMediator {
  private static _instance?: PropMediator;
  static get instance(): PropMediator {
    return (this._instance ??= new PropMediator());
  }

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

  protected override addEvents(): void {
    const proxy = PropProxy.instance;
    this.listen(PropEventType.NET_COMM_GENERAL_SOUL_LOCK_ON_REQUEST, proxy.general_soul_lock_on, proxy);
    this.listen(PropEventType.NET_COMM_USER_PROP_LOCK_ON_REQUEST, proxy.user_prop_lock_on, proxy);
    this.listen(PropEventType.NET_COMM_BUY_GIFT_BAG_PROP_REQUEST, proxy.buy_gift_bag_prop, proxy);
    this.listen(PropEventType.NET_COMM_PROPHOLDING_REQUEST, proxy.propholding, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSING_REQUEST, proxy.propusing, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_RESPACK_REQUEST, proxy.propuse_respack, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_DELAYTYPE_REQUEST, proxy.propuse_delaytype, proxy);
    this.listen(PropEventType.NET_COMM_PROPOVERDUE_REQUEST, proxy.propoverdue, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_RESSPEEDUP_REQUEST, proxy.propuse_resspeedup, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_BOXTYPE_REQUEST, proxy.propuse_boxtype, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_REFIRE_REQUEST, proxy.propuse_refire, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_ADDNPCCAMPAIGN_REQUEST, proxy.propuse_addnpccampaign, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_SKIN_REQUEST, proxy.propuse_skin, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_NEWER_REQUEST, proxy.propuse_newer, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_KEY_REQUEST, proxy.propuse_key, proxy);
    this.listen(PropEventType.NET_COMM_TREASURE_ADD_REQUEST, proxy.treasure_add, proxy);
    this.listen(PropEventType.NET_COMM_TREASURE_APPRECIATE_REQUEST, proxy.treasure_appreciate, proxy);
    this.listen(PropEventType.NET_COMM_TREASURE_OPEN_REQUEST, proxy.treasure_open, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_DELAYVIP_REQUEST, proxy.propuse_delayvip, proxy);
    this.listen(PropEventType.NET_COMM_REDNAME_OVER_REQUEST, proxy.redname_over, proxy);
    this.listen(PropEventType.NET_COMM_REDNAME_PROP_REQUEST, proxy.redname_prop, proxy);
    this.listen(PropEventType.NET_COMM_HORSEEQUIPPROP_KEY_REQUEST, proxy.horseequipprop_key, proxy);
    this.listen(PropEventType.NET_COMM_10BOXESUSE_REQUEST, proxy.tenboxes_use, proxy);
    this.listen(PropEventType.NET_COMM_RESOURCE_PACK_REQUEST, proxy.resource_pack, proxy);
    this.listen(PropEventType.NET_COMM_STONE_APPRECIATE_REQUEST, proxy.stone_appreciate, proxy);
    this.listen(PropEventType.NET_COMM_USE_GOLDTICKET_REQUEST, proxy.use_goldticket, proxy);
    this.listen(PropEventType.NET_COMM_GENERAL_SOUL_INFO_REQUEST, proxy.general_soul_info, proxy);
    this.listen(PropEventType.NET_COMM_ATTR_STONE_BAG_OPEN_REQUEST, proxy.attr_stone_bag_open, proxy);
    this.listen(PropEventType.NET_COMM_USE_BROADCAST_REQUEST, proxy.use_broadcast, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_USERNPCCAMPAIGN_REQUEST, proxy.propuse_usernpccampaign, proxy);
    this.listen(PropEventType.NET_COMM_PROPUSE_SPYCITIES_REQUEST, proxy.propuse_spycities, proxy);
  }
}
