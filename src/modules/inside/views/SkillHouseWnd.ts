import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { askTenDraws } from '../../../ui/alerts/askTenDraws';
import { hint } from '../../../ui/alerts/hints';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { TextRow } from '../../../ui/controls/TextRow';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { SkillEventType, type SkillOffer } from '../../skill/SkillEventType';
import { BuildingBaseInfoWnd } from './BuildingBaseInfoWnd';

/** The skill house sells books of skills, which change with every sign from heaven. */
export class SkillHouseWnd extends BuildingBaseInfoWnd {
  declare _skillGroup: Group;
  declare _listview: List<SkillOffer>;
  declare _btnRefresh: Button;
  declare _btnTen: Button;
  protected readonly tabs = [['Widget_EqiupSkillItem', '_skillGroup']] as const;

  protected override initView(): void {
    super.initView();
    this._btnRefresh.on('tap', this.refreshSkills, this);
    this._btnTen.on('tap', () => askTenDraws(C.PROP_TIANJI, sentence('ten_cost_3'), refresh));
    this.listen(SkillEventType.NET_COMM_SKILLHOUSE_REFRESH_REPLAY, ({ list }) => {
      this._btnRefresh.enabled = true;
      this._listview.dataProvider = list;
      this._listview.selectedIndex = list.length ? 0 : -1;
    });
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    if (index > 0) ask('NET_COMM_SKILLHOUSE_REFRESH');
  }

  /** The next offer lets him ask again. */
  private refreshSkills(): void {
    if (!PropDictModel.bHavePorpByType(C.PROP_TIANJI)) {
      Alert.confirm(sentence('Widget_SkillHouse_4'), () => ShopUtils.open(C.SHOP_JINENGBAOWU, C.PROP_TIANJI));
      return;
    }
    Alert.confirm(sentence('Widget_SkillHouse_5'), () => {
      this._btnRefresh.enabled = false;
      refresh();
    });
  }
}

const refresh = (): void => ask('NET_COMM_SKILLHOUSE_PROPREFRESH');

export class SkillHouseListItem extends TextRow<SkillOffer> {
  declare head: PictureFrame;
  declare _label5: Label;
  declare _btnBuy: Button;
  protected readonly texts = {
    _label1: 'strName', _label2: 'strDesc', _label3: ({ nTime }: SkillOffer) => nTime + sentence('Widget_SkillHouse_8'), _label4: 'status', _label5: 'nGold',
  } as const;

  protected override childrenCreated(): void {
    whenStocksChange(this, this.dataChanged);
    this._btnBuy.on('tap', () => {
      const { id, nGold } = this.data;
      if (nGold > UserInfoModel.objCity.nGold) hint('Widget_SkillHouse_3');
      else ask('NET_COMM_SKILLHOUSE_BUY', { id: Number(id) });
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.head.source = `prop_${this.data.nPic}`;
    this._label5.style = this.data.nGold > UserInfoModel.objCity.nGold ? 'defaultsy_33' : '';
  }
}
