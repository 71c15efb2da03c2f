import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import type { CellData } from '../../../models/CellData';
import { CityArrModel } from '../../../models/CityArrModel';
import { CollectionArrModel } from '../../../models/CollectionArrModel';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { LordsArrModel } from '../../../models/LordsArrModel';
import { MapModel } from '../../../models/MapModel';
import { ordersLeft } from '../../../models/orders';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { hand } from '../../../platform/hand';
import { cellId } from '../../../rules/cells';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { hint } from '../../../ui/alerts/hints';
import { landAt, portraitOf, provinceAt } from '../../../ui/utils/geography';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { BuildEventType } from '../../build/BuildEventType';
import { BuildWinType } from '../../build/BuildWinType';
import { CityEventType } from '../../city/CityEventType';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import { MailEventType } from '../../mail/MailEventType';
import { MailWinType } from '../../mail/MailWinType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { farm } from '../../tuntian/TunTianProxy';
import { ordersFor, type Order } from '../cellOrders';
import { cellOn, relationOf } from '../cells';
import { DlgData_Campaign } from '../DlgData_Campaign';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { WorldmapEventType as E } from '../WorldmapEventType';
import { WorldmapWinType } from '../WorldmapWinType';

/** The campaign that an order leads to, for those that begin in the campaign window. */
const CAMPAIGNS: Partial<Record<Order, number>> = {
  detect: C.CAMPAIGN_TYPE_SPY, ruse: C.CAMPAIGN_TYPE_ROB, transport: C.CAMPAIGN_TYPE_TRANSPORT, buildCity: C.CAMPAIGN_TYPE_CREATCITY, garrison: C.CAMPAIGN_TYPE_GARRISON,
  dispatch: C.CAMPAIGN_TYPE_DISPATCH, soldierTrans: C.CAMPAIGN_TYPE_SOLDIER, tuntian: C.CAMPAIGN_TYPE_TUNTIAN, rob: C.CAMPAIGN_TYPE_TUNTIAN_ROB,
};
/** Orders that look like others. */
const TABLETS: Partial<Record<Order, string>> = { relieve: 'lordsRelieve', flyNpcConfirm1: 'flyNpc1', flyNpcConfirm2: 'flyNpc2', ttquick: 'war' };
/** The paintings of cities, by how their lords stand to the player. */
const PAINTINGS: Readonly<Record<string, string>> = { own: 'own', ally: 'ally', friend: 'ally', hostile: 'hostile', stranger: 'hostile' };

/** A place of the map: what it is, whose it is, and what can be ordered there. */
export class WorldmapWnd extends NormalWnd<{ data?: CellData }> {
  declare imgPlace: Picture;
  declare imgForce: Picture;
  declare imgGen: Picture;
  declare lblPos: Label;
  declare facts: Group;
  declare lblOwner: Label;
  declare lblRed: Label;
  declare lblUnion: Label;
  declare lblMark: Label;
  declare lblLords: Label;
  declare lblSuage: Label;
  declare _txtTuntian: Label;
  declare lblProvince: Label;
  declare lblCity: Label;
  declare _txtTaofa: Label;
  declare btnCollect: Button;
  declare menus: Group;
  /** Where it is. A cell shows another place when the map moves. */
  private _nCopeCellX = 0;
  private _nCopeCellY = 0;

  protected override initView(): void {
    super.initView();
    this.btnCollect.on('tap', this.collect, this);
    whenStocksChange(this, this.showOrders);
    // The place may have changed hands meanwhile.
    const refresh = (): void => this.showCell(cellOn(this._nCopeCellX, this._nCopeCellY));
    this.listen(E.NET_COMM_MAPDATA_REPLAY, refresh);
    this.listen(KingCityEventType.NET_COMM_LORDS_CITY_INFO_REPLAY, refresh);
    this.listen(KingCityEventType.NET_COMM_LORDS_NPC_RELIEVE_REPLAY, refresh);
  }

  protected override updateWindow({ data }: { data?: CellData }): void {
    this.showOrders();
    this.showCell(data);
  }

  private showOrders(): void {
    this._txtTaofa.text = ordersLeft();
  }

  private showCell(cell: CellData | undefined): void {
    if (!cell) return;
    const { xPos, yPos, bIsCity, nNPCLv, strCityName, strOwnerName, isRedName, strUnionName, nMark, strLordsName, nType } = cell;
    [this._nCopeCellX, this._nCopeCellY] = [xPos, yPos];
    const land = landAt(nType);
    const farming = !bIsCity && LordsArrModel.instance.isMyTuntian(xPos, yPos);

    this.lblPos.text = bIsCity ? strCityName : land.name;
    this.lblPos.element.classList.toggle('long', this.lblPos.text.length > 4);
    for (const relation of ['own', 'ally', 'friend', 'hostile', 'stranger', 'npc', 'neutral', 'newcomer']) this.element.classList.toggle(relation, bIsCity && relationOf(cell) === relation);
    this.imgPlace.source = !bIsCity ? `war_land${nType}` : nNPCLv ? 'war_plain' : `war_city_${PAINTINGS[relationOf(cell)] ?? 'neutral'}`;
    this.imgForce.source = bIsCity && nNPCLv ? `map_NPC${nNPCLv}` : !bIsCity && cell.nLordsArm ? `map_army${cell.nLordsArm}` : '';
    const portrait = bIsCity ? portraitOf(nNPCLv) : 0;
    this.imgGen.source = portrait ? `pic_mid_${portrait}_jpg` : '';

    this.fact(this.lblOwner, bIsCity ? strOwnerName : '');
    this.lblRed.included = isRedName;
    this.fact(this.lblUnion, bIsCity ? strUnionName : '');
    this.fact(this.lblMark, bIsCity ? Math.trunc(nMark) : '');
    this.fact(this.lblLords, strLordsName && !farming ? strLordsName + this.share(xPos, yPos) : '');
    this.fact(this.lblSuage, bIsCity ? '' : land.usage);
    this.fact(this._txtTuntian, farming ? `(${LordsArrModel.instance.getMyTuntianNum()}/${CityArrModel.arrCitys.length})` : '');
    this.lblProvince.text = provinceAt(xPos, yPos);
    this.lblCity.text = `(${xPos},${yPos})`;
    this.hang(ordersFor(cell));
  }

  /** A fact that there is nothing to say of takes no line. */
  private fact(label: Label, text: string | number): void {
    label.text = text;
    label.parent!.included = text !== '';
  }

  /** How many such places the player holds, beside the most that he may hold. */
  private share(x: number, y: number): string {
    const lords = LordsArrModel.instance;
    if (lords.isMyLordsNpc(x, y)) return `(${lords.getMyNpcNum()}/${lords.getMyNpcMaxNum()})`;
    return lords.isMyLordsPlayer(x, y) ? `(${lords.getMyPlayerNum()}/${lords.getMyPlayMaxNum()})` : '';
  }

  /** Orders that hang there already stay, whatever else has changed on the map. */
  private hang(orders: readonly Order[]): void {
    if (this.menus.children.map(({ element }) => element.dataset.part).join() === orders.join()) return;
    hand.lose(this.menus.element);
    this.menus.removeChildren();
    orders.forEach((order, i) => {
      const tablet = this.menus.addChild(new Button());
      tablet.look = 'bare order-tablet';
      tablet.icon = `dlg_map_${TABLETS[order] ?? order}`;
      tablet.hint = sentence(`WorldmapWnd_${TABLETS[order] ?? order}`);
      tablet.element.dataset.part = order;
      tablet.element.style.animationDelay = `${30 * i}ms`;
      tablet.on('tap', () => this.order(order));
    });
  }

  private order(order: Order): void {
    const [x, y] = [this._nCopeCellX, this._nCopeCellY];
    const cell = cellOn(x, y)!;
    const type = CAMPAIGNS[order];
    if (type !== undefined) return this.march(type);
    switch (order) {
      case 'enter':
        WndUtils.openByEvent(BuildEventType.OPEN_BUILD, BuildWinType.Build_Scene);
        announce(CityEventType.MSG_SWITCH_CITY, { id: cellId(x, y) });
        return this.close();
      case 'war':
        quickWar(cellId(x, y));
        return this.close();
      case 'ttquick':
        quickPlunder(cellId(x, y));
        return this.close();
      case 'recall':
        ask('NET_COMM_TUNTIAN_RECALL', { tarX: x, tarY: y });
        return this.close();
      case 'kingcity': {
        if (!cell.bIsCity) return this.march(C.CAMPAIGN_TYPE_CREAT_KINGCITY);
        return ask('NET_COMM_KINGCITY_UPGRADE');
      }
      case 'relieve':
        return ask('NET_COMM_LORDS_NPC_RELIEVE', { nXpos: x, nYpos: y });
      case 'letter':
        return WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.MailWrite_Wnd, { forUnion: false, tar: cell.strOwnerName });
      case 'invite':
        return ask('NET_COMM_UNIONINVITESEND', { name: cell.strOwnerName });
      case 'stratagem':
        return WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, {
          command: 'NET_COMM_PROPUSE_SPYCITIES', commandData: { spyCity: cellId(x, y) },
        });
      case 'moveCity':
        return this.moveCity();
      case 'flyNpc1':
      case 'flyNpc2':
        return this.liftLand(cell, order === 'flyNpc1' ? C.PROP_FEIXINGQI : C.PROP_FEIXINGBAO);
      case 'flyNpcConfirm1':
      case 'flyNpcConfirm2': {
        const { flyNpcCellX, flyNpcCellY } = MapModel.instance;
        ask('NET_COMM_LORDS_CITY_MOVE', { nXpos: flyNpcCellX, nYpos: flyNpcCellY, nXposNew: x, nYposNew: y });
        return this.close();
      }
    }
  }

  private march(type: number): void {
    WndUtils.openByEvent(E.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_CAMPAIGNWND, { tarX: this._nCopeCellX, tarY: this._nCopeCellY, type });
    this.close();
  }

  /** The current city flies here. The main city stays in the land of its fathers. What it costs him besides the item he hears before. */
  private moveCity(): void {
    const { nMapIndex, objCity } = UserInfoModel;
    if (nMapIndex !== objCity.nMapLocate && CityArrModel.isMainCity(objCity.nId)) return hint('Dlg_Map_onMoveCity');
    hint('Dlg_Map_moveCity');
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, {
      command: 'NET_COMM_CITYMOVE',
      commandData: { xPos: this._nCopeCellX, yPos: this._nCopeCellY, propType: 0 },
    });
  }

  /** A land of the player's is to stand elsewhere: he has ten minutes to find a place for it. */
  private liftLand({ xPos, yPos, nNPCLv }: CellData, item: number): void {
    if (!PropDictModel.bHavePorpByType(item)) {
      return ShopUtils.show(sentence('prop_use_num', itemName(item)), C.SHOP_JUNZHUBAOWU, item);
    }
    Object.assign(MapModel.instance, { flyNpcCellX: xPos, flyNpcCellY: yPos, flyNpcLevel: nNPCLv, flyNpcTime: WorldTimer.getTime() });
    hint('Dlg_Map_NpcFLy');
    this.close();
  }

  private collect(): void {
    const [xPos, yPos, bookmarks] = [this._nCopeCellX, this._nCopeCellY, CollectionArrModel.arrCollection];
    if (bookmarks.length >= C.COLLECT_MAX) return hint('Dlg_Map_onCollect');
    if (bookmarks.some(({ posX, posY }) => posX === xPos && posY === yPos)) return hint('Dlg_Map_onCollect_1');
    ask('NET_COMM_COLLECT', { xPos, yPos });
  }
}

/** All who can go attack at once. */
function quickWar(nTarCityId: number): void {
  const { dictTimerProp, objCity } = UserInfoModel;
  if (C.PROP_MIANZHANPAI in dictTimerProp) return hint('Dlg_Campaign_onCampaign_9');
  if (C.PROP_FENCHENGMIANZHAN in dictTimerProp && !CityArrModel.isMainCity(objCity.nId)) return hint('Dlg_Campaign_onCampaign_21');
  const arrGenerals = GeneralArrModel.getCanCampaignGen();
  if (!arrGenerals.length) return hint('FieldModule7');
  WorldmapDataCache.instance.comboType = C.CAMPAIGN_TYPE_ROB;
  announce(E.MSG_CAMPAIGN, { type: C.CAMPAIGN_TYPE_ROB, data: Object.assign(new DlgData_Campaign(), { nTarCityId, arrGenerals }) });
}

function quickPlunder(nTarCityId: number): void {
  if (LordsArrModel.instance.getMyTuntianNum() >= CityArrModel.arrCitys.length) return hint('tuntian_7');
  const arrGens = GeneralArrModel.getCanCampaignGen();
  if (!arrGens.length) return hint('FieldModule7');
  WorldmapDataCache.instance.comboType = C.CAMPAIGN_TYPE_TUNTIAN_ROB;
  farm(nTarCityId, arrGens, C.CAMPAIGN_TYPE_TUNTIAN_ROB);
}
