import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Tween } from '../../../platform/tween';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { stoneMix } from '../../../rules/mixing';
import { hint } from '../../../ui/alerts/hints';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import { Shiner } from '../../../ui/effects/Shiner';
import { Workshop } from '../../../ui/effects/Workshop';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { TownEventType } from '../TownEventType';
import { TownManager } from '../TownManager';
import { TownWinType } from '../TownWinType';

const NONE = -1;
const SHINE = 5;
const ruleOf = (stone: number) => Ini_Rules.rulePropDict[stone];
const pointsOf = (stone: number): number => Number(ruleOf(stone)?.nOutput) || 0;

/** The jeweller melts a stone into a better one of its kind, with pearls and gold. */
export class MixStoneWnd extends NormalWnd {
  declare workshop: Workshop;
  declare lbltips: Label;
  declare price: Group;
  declare img1: Picture;
  declare img2: Picture;
  declare img3: Picture;
  declare img_result: Picture;
  declare btnMain: Button;
  declare btnSub: Button;
  declare txtResult: Label;
  declare numActivator: Label;
  declare range: Group;
  declare MixedMinAdd: Label;
  declare MixedMaxAdd: Label;
  declare lab_rate: Label;
  declare produce_btn: Button;
  private _nMainStone = NONE;
  private _nSubStone = NONE;

  protected override initView(): void {
    super.initView();
    for (const part of [this.img1, this.btnMain]) part.on('tap', this.selectMainStone, this).touchEnabled = true;
    for (const part of [this.img2, this.btnSub]) part.on('tap', this.selectSubStone, this).touchEnabled = true;
    for (const part of [this.img3, this.numActivator]) part.on('tap', () => this._nSubStone > 0 && ShopUtils.open(C.SHOP_JUNZHUBAOWU, C.PROP_SJLZ)).touchEnabled = true;
    this.produce_btn.on('tap', () => this.toMix());
    this.listen(TownEventType.MSG_MIXSTONE_MAIN_SELECT, ({ stoneType }) => this.lay(stoneType, NONE));
    this.listen(TownEventType.MSG_MIXSTONE_SUB_SELECT, ({ stoneType }) => this.lay(this._nMainStone, stoneType));
    this.listen(TownEventType.NET_COMM_STONE_MIX_REPLAY, ({ stoneType }) => this.mixStoneResult(stoneType));
    whenStocksChange(this, this.countActivator);
  }

  protected override updateWindow(): void {
    this.lay(NONE, NONE);
  }

  private get plan() {
    return stoneMix(pointsOf(this._nMainStone), pointsOf(this._nSubStone));
  }

  /** What lies in the fire and on the anvil; what comes of it is known by its shadow. */
  private lay(main: number, sub: number, result = NONE): void {
    this._nMainStone = main;
    this._nSubStone = sub;
    const both = main > 0 && sub > 0;
    const pictureOf = (stone: number): string => (stone > 0 ? largePicture(itemGood(stone).picture) : '');
    const nameOf = (stone: number, empty: string): string => ruleOf(stone)?.strName ?? sentence(empty);
    this.img1.source = pictureOf(main);
    this.img2.source = pictureOf(sub);
    this.img_result.source = pictureOf(result > 0 ? result : main);
    this.btnMain.label = nameOf(main, 'Widget_MaterialCanvas_lab');
    this.btnSub.label = nameOf(sub, 'Widget_MaterialCanvas_lab');
    this.btnSub.enabled = main > 0;
    this.txtResult.text = nameOf(result, 'Widget_BlendBuilding_txtTip');
    this.img_result.element.classList.toggle('ghost', result < 0);
    this.stopShine();

    this.lbltips.visible = main < 0 && result < 0;
    this.price.visible = !this.lbltips.visible;
    this.range.visible = this.numActivator.visible = both;
    this.img3.source = both ? largePicture(itemGood(C.PROP_SJLZ).picture) : '';
    const { least, most, gold } = this.plan;
    this.MixedMinAdd.text = sentence('Widget_MixStone_4') + least;
    this.MixedMaxAdd.text = sentence('Widget_MixStone_5') + most;
    this.lab_rate.text = both ? gold : '';
    this.countActivator();
  }

  private countActivator(): void {
    const { pearls } = this.plan;
    const enough = PropDictModel.bHavePorpByType(C.PROP_SJLZ, pearls);
    this.numActivator.text = `${PropDictModel.bHavePorpNumByType(C.PROP_SJLZ)}/${pearls}`;
    this.numActivator.element.classList.toggle('bad', !enough);
    this.produce_btn.enabled = this._nSubStone > 0 && enough;
  }

  private selectMainStone(): void {
    if (!TownManager.getHasStoneCanMix()) return hint('Widget_MixStone_showStone_1');
    WndUtils.openByEvent(TownEventType.OPEN_TOWN, TownWinType.MixStoneSelect_Wnd, { mainType: NONE });
  }

  private selectSubStone(): void {
    if (this._nMainStone < 0) return;
    const kindId = Number(ruleOf(this._nMainStone)?.nPropKind);
    if (!TownManager.getHasSubStoneCanMix(kindId, this._nMainStone)) return hint('Widget_MixStone_showStone_1');
    WndUtils.openByEvent(TownEventType.OPEN_TOWN, TownWinType.MixStoneSelect_Wnd, { kindId, mainType: this._nMainStone });
  }

  private toMix(): void {
    const [main, sub, { gold, least }] = [this._nMainStone, this._nSubStone, this.plan];
    if (UserInfoModel.objCity.nGold < gold) return hint('Widget_BlendBuilding_toBlend');
    if (Math.max(pointsOf(main), pointsOf(sub)) >= least) return hint('Widget_MixStone_toMix');
    const held = main === sub ? PropDictModel.bHavePorpByType(main, 2) : PropDictModel.bHavePorpByType(main) && PropDictModel.bHavePorpByType(sub);
    if (!held) {
      this.lay(NONE, NONE);
      return hint('quenlor_data_186_2');
    }
    ask('NET_COMM_STONE_MIX', { mainType: main, subType: sub });
  }

  private mixStoneResult(stone: number): void {
    this.lay(NONE, NONE, stone);
    this.workshop.strike(1);
    this.img_result.element.animate([{ scale: 0.3, opacity: 0 }, { scale: 1.3, opacity: 1, offset: 0.7 }, { scale: 1 }], { delay: Workshop.HIT, duration: 420, easing: 'ease-out', fill: 'backwards' });
    Shiner.start(this.img_result, 50, 0xffffff, 1, 32, 32, 4);
    Tween.call(SHINE, () => this.stopShine(), this.img_result);
  }

  private stopShine(): void {
    Tween.kill(this.img_result);
    Shiner.stop(this.img_result);
  }
}
