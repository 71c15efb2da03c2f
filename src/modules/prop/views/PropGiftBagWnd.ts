/*
 * Presents a gift bag with its price, up to three of its contents and the time left, and sells it
 * for as long as the offer runs. Name, price and contents come from the item rules, while the
 * remaining time comes from the user's timer records and is rewritten every second. Buying checks
 * the offer and the money first, then asks the player, then sends the request.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { everySecond } from '../../../core/everySecond';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint, tell } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { offerTime } from '../bagEntries';

const INGOTS = 1;

/** A gift bag that was taken in battle, and can be had cheaply for a while. */
export class PropGiftBagWnd extends NormalWnd<{ type: number }> {
  declare imgGift: Picture;
  declare txtGiftName: Label;
  declare txtGiftMoney: Label;
  declare txtGiftTime: Label;
  declare intro: Label;
  declare gift1: GiftContent;
  declare gift2: GiftContent;
  declare gift3: GiftContent;
  declare btnBuy: Button;
  declare btnQuit: Button;

  protected override initView(): void {
    super.initView();
    this.btnBuy.on('tap', this.buy, this);
    this.btnQuit.on('tap', () => this.close());
  }

  protected override updateWindow({ type }: { type: number }): void {
    const { strName = '', nPrice = 0, nOutput = '' } = Ini_Rules.rulePropDict[type] ?? {};
    this.imgGift.source = `giftbag_bag_${type}`;
    this.txtGiftName.text = strName;
    this.txtGiftMoney.text = nPrice + sentence('command_40');
    this.intro.text = sentence('giftprop_2', strName);
    // Entries are parted by "|" and their numbers by "_": "101_5|102_3" becomes [[101, 5], [102,
    // 3]]. The third slot then gets undefined and hides itself, and a fourth entry would not be
    // shown.
    const contents = nOutput.split('|').map((entry) => entry.split('_').map(Number));
    [this.gift1, this.gift2, this.gift3].forEach((gift, i) => gift.show(contents[i]));
    everySecond(this, this.writeTime);
  }

  private writeTime(): void {
    const offer = UserInfoModel.dictTimerProp[this._data.type];
    // The record is looked up anew at each call, so the text goes blank once the offer is no
    // longer there.
    this.txtGiftTime.text = offer ? sentence('Dlg_Campaign_lblSource_5') + TimeUtils.getTimeFromInt(offer.nRestTime) : '';
  }

  private buy(): void {
    const { type } = this._data;
    const price = Number(Ini_Rules.rulePropDict[type]?.nPrice ?? 0);
    // Asked at the tap, because the offer can run out while the window is open. It comes before
    // the money, so a late buyer hears of the time and not of the price.
    if (!offerTime(type)) return hint('giftprop_6');
    if (UserInfoModel.nMoney < price) return tell('Dlg_Shop_onBuy');
    Alert.confirm(sentence('Widget_EquipInterfaceItem_wing_25', price), () => {
      ask('NET_COMM_BUY_GIFT_BAG_PROP', { type, num: 1, payType: INGOTS });
    });
  }
}

/** One of the things in the bag. */
export class GiftContent extends Component {
  declare img: PictureFrame;
  declare lbl: Label;

  show(content: readonly number[] | undefined): void {
    // A missing entry, or one whose type is 0, takes the slot out.
    this.included = !!content?.[0];
    if (!content) return;
    const [type, count] = content;
    this.img.good = itemGood(type, '');
    this.lbl.text = `${itemGood(type).name}X${count}`;
  }
}
