import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { PrincessModel } from '../../../models/PrincessModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { ShopEventType } from '../../shop/ShopEventType';
import { jewelsFor, type JewelOnTray } from '../jewels';
import { PrincessEventType } from '../PrincessEventType';
import { PrincessWinType } from '../PrincessWinType';

/** A jewel on the tray. A touch buys it, or gives it to the princess for whom the tray was brought. */
export class PrincessJewelItem extends ItemRenderer<JewelOnTray> {
  declare cv1: DisplayObject;
  declare cv2: DisplayObject;
  declare jewel: Picture;
  declare txtName: Label;
  declare txtNum: Label;
  declare txtPrice: Label;

  protected override childrenCreated(): void {
    this.cv2.visible = false;
    this.on('tap', () => (this.data.princess ? this.give() : this.buy()));
  }

  protected override dataChanged(): void {
    const { type, num, price, princess } = this.data;
    const rule = Ini_Rules.rulePrincessJewelryDic[type];
    this.jewel.source = `princess_gem_${rule?.nPic}`;
    this.txtName.text = rule?.strName ?? '';
    this.txtNum.text = princess ? '' : num;
    this.txtPrice.text = princess ? num + sentence('NewPropVipUseBoxTip4') : price + sentence('command_40');
  }

  private buy(): void {
    WndUtils.openByEvent(PrincessEventType.OPEN_PRINCESS, PrincessWinType.PrincessJewelBuy_Wnd, { nPropType: this.data.type });
  }

  private give(): void {
    const { princess: nType, type: nPropType } = this.data;
    if (PrincessModel.instance.isPrincessTopLv(nType)) hint('princess_msg7');
    else ask('NET_COMM_PRINCESS_JEWEL_GIVE', { nType, nPropType });
  }

  /** It has just been bought: it swells, and then a light turns behind it for a while. */
  onEffect(): void {
    this.cv1.element.animate([{}, { transform: 'scale(1.5)' }, {}], 1000).onfinish = () => {
      this.cv2.visible = true;
      this.cv2.element.animate([{}, { transform: 'rotate(60deg)' }], { duration: 200, iterations: 50 }).onfinish = () => (this.cv2.visible = false);
    };
  }
}

/** The tray of jewels: for sale, or to be given to a princess. */
export class PrincessJewelWnd extends NormalWnd<{ widget_type: number; princessType?: number }> {
  declare keeper: Picture;
  declare lblMoney: Label;
  declare cavProps: List<JewelOnTray>;

  protected override initView(): void {
    super.initView();
    this.cavProps.selectable = false;
    this.listen(PrincessEventType.MSG_PRINCESS_SHOW_JEWEL_BUY, ({ nPropType }) => {
      this.lay();
      const at = this.cavProps.dataProvider!.source.findIndex(({ type }) => type === nPropType);
      (this.cavProps.getElementAt(at) as PrincessJewelItem | undefined)?.onEffect();
    });
    this.listen(PrincessEventType.MSG_PRINCESS_SHOW_JEWEL_GIVE, this.lay);
    this.listen(ShopEventType.REFRESH_MONEY, this.showMoney);
  }

  protected override updateWindow({ princessType = 0 }: { princessType?: number }): void {
    this._title!.text = sentence(princessType ? 'princess_jewel2' : 'princess_jewel1');
    this.keeper.source = `princess_npc_${princessType ? Ini_Rules.rulePrincessDic[princessType]?.nPic : 2}`;
    this.lay();
    this.showMoney();
  }

  private lay(): void {
    this.cavProps.dataProvider = jewelsFor(PrincessModel.instance, this._data.princessType ?? 0);
  }

  private showMoney(): void {
    this.lblMoney.text = UserInfoModel.nMoney;
  }
}
