import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button, RadioButton } from '../../../platform/controls/Button';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { ShopUtils } from '../../shop/ShopUtils';
import { headsFor } from '../lordFacts';
import { UserInfoDataCache } from '../UserInfoDataCache';

export class ChangeHeadItem extends ItemRenderer<number> {
  declare headPic: HeadImage;

  protected override dataChanged(): void {
    this.headPic.source = `head_${this.data}`;
  }
}

/** The lord chooses another face. */
export class ChangeHeadView extends NormalWnd {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare male: RadioButton;
  declare female: RadioButton;
  declare _list: List<number>;
  declare btnOK: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.male.on('change', () => this.offer(0));
    this.female.on('change', () => this.offer(1));
    this._list.on('change', () => (UserInfoDataCache.instance.selectUserHeadId = this._list.selectedItem!));
    this.btnOK.on('tap', this.change, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this.offer(UserInfoDataCache.instance.selectUserHeadSex);
  }

  private offer(sex: number): void {
    const cache = UserInfoDataCache.instance;
    cache.selectUserHeadSex = sex;
    (sex ? this.female : this.male).selected = true;
    const heads = headsFor(sex, UserInfoModel.nPic);
    this._list.dataProvider = heads;
    this._list.selectedIndex = 0;
    cache.selectUserHeadId = heads[0];
  }

  private change(): void {
    const item = ConstantGlobal.PROP_YGBH;
    const name = itemName(item);
    if (!PropDictModel.bHavePorpByType(item)) return ShopUtils.show(sentence('Dlg_PlayerChangeHead_3_1', name), ConstantGlobal.SHOP_JUNZHUBAOWU, item);
    Alert.confirm(sentence('Dlg_PlayerChangeHead_3', name), () => {
      const { selectUserHeadId: pic, selectUserHeadSex: sex } = UserInfoDataCache.instance;
      ask('NET_COMM_CHANGEUSERHEAD', { pic, sex });
      this.close();
    });
  }
}
