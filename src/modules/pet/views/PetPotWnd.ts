import { NormalWnd } from '../../../core/NormalWnd';
import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Blessing } from '../../../ui/effects/Blessing';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { PropEventType } from '../../prop/PropEventType';
import { ShopUtils } from '../../shop/ShopUtils';
import { anyBeasts } from '../reel';
import type { PetPotItem } from './PetPotItem';

const SPEED = 30;
/** The reels take so long to come to rest. */
const PAUSE = 15000;
const PET_ITEM = 16;

/** The pot in which beasts are caught: they roll by in two mirrors until both show the same one. */
export class PetPotWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c scene';
  protected override _isFullScreen = true;
  declare ernie1: PetPotItem;
  declare ernie2: PetPotItem;
  declare burst1: Blessing;
  declare burst2: Blessing;
  declare flask: Picture;
  declare _lyhuNum: Label;
  declare _btnRollStart: Button;
  declare _btnRollStop: Button;
  declare _btnBuy: Button;
  declare _btnCancel: Button;
  /** The beast that the reels are coming to. */
  private caught = 0;

  protected override initView(): void {
    super.initView();
    this._btnRollStart.on('tap', this.begin, this);
    this._btnRollStop.on('tap', this.open, this);
    this._btnCancel.on('tap', () => this.close());
    this._btnBuy.on('tap', () => {
      ShopUtils.open(C.SHOP_ZHAOHUANSHENSHOU, C.PROP_LIANYAOHU);
      this.close();
    });
    this.ernie1.on('rest', () => {
      if (!this.caught) return;
      this.burst1.play();
      this.burst2.play();
    });
    this.listen(PropEventType.NET_COMM_PROPUSE_BOXTYPE_REPLAY, ({ type }) => {
      const item = Ini_Rules.rulePropDict[type];
      this.caught = Number(item?.nSubKind) === PET_ITEM ? Number(item!.nOutput) : 0;
      this.ernie1.stopRoll(this.caught);
      this.ernie2.stopRoll(this.caught);
    });
    whenStocksChange(this, this.count);
  }

  protected override updateWindow(): void {
    this.ready();
    this.count();
    const types = anyBeasts(4);
    this.ernie1.setData(types, 1);
    this.ernie2.setData(types.toReversed(), -1);
  }

  private ready(): void {
    TimerManager.instance.clearTimer(this.ready, this);
    this._btnRollStop.enabled = true;
    this.roll(false);
  }

  private roll(on: boolean): void {
    this._btnRollStart.included = !on;
    this._btnRollStop.included = on;
    this.flask.element.classList.toggle('shaking', on);
  }

  private count(): void {
    this._lyhuNum.text = `${sentence('help_pet_3')}×${PropDictModel.bHavePorpNumByType(C.PROP_LIANYAOHU)}`;
  }

  private get hasPot(): boolean {
    return ShopUtils.has(C.PROP_LIANYAOHU, 1, sentence('dlg_pet_3'), C.SHOP_ZHAOHUANSHENSHOU);
  }

  private begin(): void {
    if (!this.hasPot) return;
    this.roll(true);
    const types = anyBeasts(30);
    this.ernie1.startRoll(types, SPEED);
    this.ernie2.startRoll(types.toReversed(), SPEED);
  }

  private open(): void {
    if (!this.hasPot) return;
    this._btnRollStop.enabled = false;
    TimerManager.instance.doOnce(PAUSE, this.ready, this);
    ask('NET_COMM_PROPUSE_BOXTYPE', { type: C.PROP_LIANYAOHU });
  }
}
