import { everySecond } from '../../../core/everySecond';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { Data_CommandingRoom } from '../../../models/Data_CommandingRoom';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { TextRow } from '../../../ui/controls/TextRow';
import { haloOf } from '../../../ui/utils/haloOf';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { GeneralEventType, type WineBarOffer } from '../../general/GeneralEventType';
import { ShopUtils } from '../../shop/ShopUtils';
import { TaskDataCache } from '../../task/TaskDataCache';
import { InsideEventType } from '../InsideEventType';
import { InsideWinType } from '../InsideWinType';
import { BuildingBaseInfoWnd } from './BuildingBaseInfoWnd';
import type { WineBarCaptiveTask } from './WineBarCaptiveTask';

const DETAILS = { lblAtkPro: 'nForceAdd', lblWitPro: 'nWitAdd', lblHpPro: 'nPowerAdd', lblCoPro: 'nCommAdd', lblShPro: 'nSpeedAdd', lblIntro: 'strIntro', called: 'strName' } as const;
const RECRUITING = 1;
const RIDDLES = 2;
/** He asks the riddles. */
const KONGMING = 8;

/** The wine bar: whoever is chosen among its guests sits down at the counter. */
export class WineBarWnd extends BuildingBaseInfoWnd {
  declare _listView: List<WineBarOffer>;
  declare _winebarGroup: Group;
  declare strip: Group;
  declare called: Label;
  declare lblTiPro: Label;
  declare _btnRefresh1: Button;
  declare _btnRefresh2: Button;
  declare _btnTen: Button;
  declare _captiveTask: WineBarCaptiveTask;
  protected readonly tabs = [['Widget_WineBar_btn1', '_winebarGroup'], ['Widget_WineBar_btn3', '_captiveTask']] as const;

  protected override initView(): void {
    super.initView();
    this._listView.on('change', this.seat, this);
    this._btnRefresh1.on('tap', () => refresh(C.PROP_ZHAOXIANBANG));
    this._btnRefresh2.on('tap', () => refresh(C.PROP_MINGJIANGKA));
    this._btnTen.on('tap', () => WndUtils.openByEvent(InsideEventType.OPEN_INSIDE, InsideWinType.WineBarTenCost_Wnd));
    this.listen(GeneralEventType.NET_COMM_WINEBARREFRESH_REPLAY, ({ list }) => {
      this._listView.dataProvider = list;
      this._listView.selectedIndex = list.length ? 0 : -1;
      this.seat();
    });
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this.update();
    if (index === RECRUITING) ask('NET_COMM_WINEBARREFRESH');
    if (index !== RIDDLES) return;
    TaskDataCache.instance.setTaskType(TaskDataCache.TYPE_RIDDLE, '');
    ask('NET_COMM_TASKINFO', { type: TaskDataCache.TYPE_RIDDLE });
  }

  /** Shows the chosen guest with what is said of him. */
  private seat(): void {
    const guest = this._listView.selectedItem;
    if (guest && guest.strName !== this.called.text) this.strip.element.animate([{ clipPath: 'inset(0 0 100% 0)' }, { clipPath: 'inset(0)' }], { duration: 160, delay: 200, fill: 'backwards' });
    for (const [part, field] of Object.entries(DETAILS)) this.partNamed<Label>(part).text = guest?.[field] ?? '';
    everySecond(this.lblTiPro, function () {
      this.text = guest ? TimeUtils.getTimeFromInt(Math.ceil(WorldTimer.secondsUntil(guest.nTime))) : '';
      return !!guest;
    });
    this.strip.visible = !!guest;
    this.update();
  }

  protected override showKeeper(person: number): void {
    const guest = this._switch.selectedIndex === RECRUITING ? this._listView.selectedItem : undefined;
    this.element.classList.toggle('courted', !!guest);
    if (guest) this._basePart.showFigure(`general_general_${guest.nGenPic}_1`, haloOf(guest.nID));
    else super.showKeeper(this._switch.selectedIndex === RIDDLES ? Number(Ini_Rules.ruleGeneralDict[KONGMING]?.nGenPic) : person);
  }
}

/** Sends for other guests; the sign for it can be bought. */
function refresh(id: number): void {
  if (PropDictModel.bHavePorpByType(id)) return ask('NET_COMM_WINEBARPROPREFRESH', { id });
  Alert.confirm(sentence('Widget_WineBar_onProp', itemName(id)), () => ShopUtils.open(C.SHOP_JUNZHUBAOWU, id));
}

export class WineBarListItem extends TextRow<WineBarOffer> {
  declare head: PictureFrame;
  declare _label7: Label;
  declare _btnEmploy: Button;
  protected readonly texts = { _label1: 'strName', _label2: 'nForce', _label3: 'nWit', _label4: 'nPower', _label5: 'nCommand', _label6: 'nSpeed', _label7: 'nMoney' } as const;

  protected override childrenCreated(): void {
    whenStocksChange(this, this.dataChanged);
    this._btnEmploy.on('tap', () => {
      const { wineId, nID: type } = this.data;
      ask('NET_COMM_WINEBAREMPLOY', { wineId: Number(wineId), type, pos: Data_CommandingRoom.instance.getEmptyPos() });
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.head.source = `head_${this.data.nHeadPic}`;
    // Whoever serves the player already leaves him his soul.
    this._btnEmploy.label = sentence(GeneralArrModel.arrGenerals.some(({ nType }) => nType === this.data.nID) ? 'winebar_soul' : 'Widget_WineBar_lblTip');
    this._label7.style = this.data.nMoney > UserInfoModel.objCity.nGold ? 'defaultsy_33' : '';
  }
}
