import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { HorseArrModel } from '../../../models/HorseArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { GodpetEventType } from '../GodpetEventType';
import { skillOf, strengthsOf, termsOf } from '../mounts';

/** A mount of the gods, for sale until the player has it. */
export class GodHorseItem extends Component {
  declare mount: Picture;
  declare lblName: Label;
  declare lblProperty: Label;
  declare lblIntro: Label;
  declare lblSkill: Label;
  declare lblPrice: Label;
  declare btnBuy: Button;
  private type = 0;

  protected override childrenCreated(): void {
    this.btnBuy.on('tap', this.buy, this);
  }

  private get price(): number {
    return Number(Ini_Rules.ruleNpcStoreItemDict[this.type]?.nMoney ?? 0);
  }

  display(type: number): void {
    this.type = type;
    const owned = HorseArrModel.hasHorseByType(type);
    this.btnBuy.enabled = !owned;
    this.element.classList.toggle('owned', owned);
    this.btnBuy.element.classList.toggle('main', type === C.GODHORSE_HUANGJINGLONG);
    this.mount.source = `godhorse_${type}`;
    this.lblName.text = Ini_Rules.ruleHorseDict[type]?.strName ?? '';
    this.lblProperty.text = strengthsOf(type);
    this.lblIntro.text = termsOf(type);
    this.lblSkill.text = skillOf(type);
    this.lblPrice.text = this.price + sentence('command_40');
  }

  private buy(): void {
    const { price, type: nType } = this;
    Alert.confirm(sentence('Widget_EquipInterfaceItem_wing_25', price), () => {
      if (UserInfoModel.nMoney < price) hint('godhorse_3');
      else ask('NET_COMM_GOD_HORSE_BUY', { nType });
    });
  }
}

/** Four mounts of the gods, and the golden dragon above them all. */
export class GodHorseWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c scene';
  protected override _isFullScreen = true;
  declare horse1: GodHorseItem;
  declare horse2: GodHorseItem;
  declare horse3: GodHorseItem;
  declare horse4: GodHorseItem;
  declare dragon: GodHorseItem;
  declare btnExist: Button;

  protected override initView(): void {
    super.initView();
    this.btnExist.on('tap', () => this.close());
    this.listen(GodpetEventType.NET_COMM_GOD_HORSE_BUY_REPLAY, this.updateWindow);
  }

  protected override updateWindow(): void {
    this.horse1.display(C.GODHORSE_PIXIU);
    this.horse2.display(C.GODHORSE_CHIYANSHOU);
    this.horse3.display(C.GODHORSE_TAOTIE);
    this.horse4.display(C.GODHORSE_HUOQILING);
    this.dragon.display(C.GODHORSE_HUANGJINGLONG);
  }
}
