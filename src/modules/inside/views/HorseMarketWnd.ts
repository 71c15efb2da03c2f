import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { TouchPoint } from '../../../platform/display/events';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { askTenDraws } from '../../../ui/alerts/askTenDraws';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { TextRow } from '../../../ui/controls/TextRow';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { HorseEventType, type HorseOffer } from '../../horse/HorseEventType';
import { ShopUtils } from '../../shop/ShopUtils';
import { BuildingBaseInfoWnd } from './BuildingBaseInfoWnd';

const DETAILS = { called: 'strName', _label19: 'fForceAdd', _label20: 'fWitAdd', _label21: 'fPowerAdd', _label22: 'fCommAdd', _label23: 'fSpeedAdd', _label24: 'level', _label25: 'strIntro' } as const;
const MARKET = 1;

/** The horse market: the chosen horse stands behind the counter. */
export class HorseMarketWnd extends BuildingBaseInfoWnd {
  declare _horseGroup: Group;
  declare _horseMarketListView: List<HorseOffer>;
  declare strip: Group;
  declare _btnRefresh: Button;
  declare _btnTen: Button;
  protected readonly tabs = [['', '_horseGroup']] as const;

  protected override initView(): void {
    super.initView();
    this._horseMarketListView.on('change', this.lead, this);
    this._btnRefresh.on('tap', this.refreshHorses, this);
    this._btnTen.on('tap', () => askTenDraws(C.PROP_BOLE, sentence('ten_cost_2'), refresh));
    this.listen(HorseEventType.NET_COMM_HORSEMARKET_LIST_REPLAY, (offers) => {
      this._horseMarketListView.dataProvider = offers;
      this._horseMarketListView.selectedIndex = offers.length ? 0 : -1;
      this.lead();
    });
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this.update();
    if (index === MARKET) ask('NET_COMM_HORSEMARKET_LIST');
  }

  /** Leads the chosen horse before the buyer. */
  private lead(): void {
    const horse = this._horseMarketListView.selectedItem;
    this.strip.visible = !!horse;
    if (horse) for (const [part, field] of Object.entries(DETAILS)) this.partNamed<Label>(part).text = horse[field];
    this.update();
  }

  protected override showKeeper(person: number): void {
    const horse = this._switch.selectedIndex === MARKET ? this._horseMarketListView.selectedItem : undefined;
    this.element.classList.toggle('stabled', !!horse);
    if (horse) this._basePart.showFigure(`horse_${horse.nHorsePic}`, '');
    else super.showKeeper(person);
  }

  private refreshHorses(): void {
    if (PropDictModel.bHavePorpByType(C.PROP_BOLE)) return Alert.confirm(sentence('Widget_HorseMarket_6_2'), refresh);
    Alert.confirm(sentence('Widget_HorseMarket_6_1'), () => ShopUtils.open(C.SHOP_JUNZHUBAOWU, C.PROP_BOLE), { yesLabel: sentence('Widget_TradeEquipMark_3') });
  }
}

const refresh = (): void => ask('NET_COMM_HORSEMARKET_PROPREFRESH', { prop: C.PROP_BOLE });

export class HorseMarketListItem extends TextRow<HorseOffer> {
  declare head: PictureFrame;
  declare _label10: Label;
  declare _btnBuy: Button;
  protected readonly texts = { _label1: 'strName', _label3: 'nForce', _label4: 'nWit', _label5: 'nPower', _label6: 'nCommand', _label7: 'nSpeed', _label8: 'level', _label10: 'nMoney' } as const;

  protected override childrenCreated(): void {
    whenStocksChange(this, this.dataChanged);
    this._btnBuy.on('tap', (touch: TouchPoint) => {
      // The horse that is led before the buyer stays there.
      touch.stopPropagation();
      ask('NET_COMM_HORSEMARKET_EMPLOY', { id: this.data.wineId });
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.head.source = `horse_${this.data.nHeadPic}_1`;
    this._label10.style = this.data.nMoney > UserInfoModel.objCity.nGold ? 'defaultsy_33' : '';
  }
}
