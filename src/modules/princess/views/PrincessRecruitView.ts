import { AlertNoticeType } from '../../../core/AlertNoticeType';
import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { PrincessModel } from '../../../models/PrincessModel';
import { PrincessTalkUtils } from '../../../models/PrincessTalkUtils';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { PrincessEventType } from '../PrincessEventType';
import type { PrincessSpeaker } from './PrincessSpeaker';
import type { Widget_PrincessBeauty } from './Widget_PrincessBeauty';

const SPECIAL_OFFER = 6;

/** Here girls from the people are presented. A beauty among them stays. */
export class PrincessRecruitView extends Component {
  declare cv1: PrincessSpeaker;
  declare offer: DisplayObject;
  declare label1: Label;
  declare label2: Label;
  declare btnRecruit: Button;
  declare beauty: Widget_PrincessBeauty;

  protected override childrenCreated(): void {
    this.cv1.on('tap', this.onNext, this);
    this.btnRecruit.on('tap', () => this.invite());
    whenStocksChange(this, this.count);
    this.beauty.on('close', () => {
      this.receive();
      this.onNext();
    });
    listen(this, PrincessEventType.MSG_PRINCESS_SHOW_BEAUTY, (show) => {
      this.cv1.visible = this.offer.visible = false;
      this.beauty.visible = true;
      this.beauty.update(show);
    });
  }

  /** The lady of the shows asks whether there is to be one. Touched, she says what it costs. */
  update(): void {
    this.receive();
    this.offer.visible = false;
  }

  private receive(): void {
    this.cv1.say(301, sentence('command_2'));
    this.cv1.visible = this.cv1.desc.visible = true;
    this.beauty.visible = false;
  }

  /** What a show costs, instead of her question. */
  onNext(): void {
    this.cv1.desc.visible = this.cv1.nameCon.visible = false;
    this.offer.visible = true;
    this.label1.text = sentence(PrincessModel.instance.nShowFreeNum ? 'princess_label8' : 'princess_label9');
    this.count();
    this.btnRecruit.element.classList.toggle('full', PrincessModel.instance.isFull);
  }

  private count(): void {
    this.label2.text = sentence('princess_label10') + PropDictModel.bHavePorpNumByType(C.PROP_YGBH);
  }

  private invite(): void {
    if (PrincessModel.instance.isShowFeiziEnough()) return;
    if (PrincessModel.instance.nShowFreeNum > 0) return this.recruit();
    if (!ShopUtils.has(C.PROP_YGBH, 1, sentence('princess_label9'), C.SHOP_JUNZHUBAOWU)) return;
    Alert.confirm(PrincessTalkUtils.getPrincessMsgByType(103), () => this.recruit(), {
      title: sentence('princess_msg9'), noticeType: AlertNoticeType.PRINCESS_RECRUIT,
    });
  }

  private recruit(): void {
    if (PrincessModel.instance.isShowPropEnough()) ask('NET_COMM_PRINCESS_SHOW', { nPayType: SPECIAL_OFFER });
  }

  stopAllAnimate(): void {
    this.beauty.stopFlower();
  }
}
