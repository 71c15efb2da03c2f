import { NormalWnd } from '../../../core/NormalWnd';
import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { giftOf, wheel, type Gift } from '../draws';
import { EquipEventType, type Draw } from '../EquipEventType';
import type { SwitchEquit } from './SwitchEquit';

/** The wheel turns so often, and shows its gifts for so long. */
const TURNS = 20;
const TURN = 150;
const SHOWN = 5000;

/** The master of gear gives a piece a day, and more for an ingot each. */
export class EquipmentDivisionWnd extends NormalWnd {
  declare lblDesc: Label;
  declare lblResult: Label;
  declare offer: Group;
  declare btnFree: Button;
  declare btnOne: Button;
  declare btnFive: Button;
  declare img0: SwitchEquit;
  declare img1: SwitchEquit;
  declare img2: SwitchEquit;
  declare img3: SwitchEquit;
  declare img4: SwitchEquit;
  private gifts: Gift[] = [];
  private turned = 0;

  protected override initView(): void {
    super.initView();
    const begin = (request: () => void) => (): void => {
      this.offer.visible = false;
      request();
    };
    this.btnFree.on('tap', begin(() => ask('NET_COMM_FREE_MASTER')));
    this.btnOne.on('tap', begin(() => ask('NET_COMM_MASTER', { nNum: 1 })));
    this.btnFive.on('tap', begin(() => ask('NET_COMM_MASTER', { nNum: 5 })));
    this.listen(EquipEventType.NET_COMM_FREE_MASTER_REPLAY, (draw) => this.setInfo(draw));
    this.listen(EquipEventType.NET_COMM_MASTER_REPLAY, (draw) => this.setInfo(draw));
  }

  protected override updateWindow(): void {
    this.clear();
  }

  protected override removeEvents(): void {
    super.removeEvents();
    this.stop();
  }

  private get imgArr(): SwitchEquit[] {
    return [this.img0, this.img1, this.img2, this.img3, this.img4];
  }

  private stop(): void {
    TimerManager.instance.clearTimer(this.onTimer, this);
    TimerManager.instance.clearTimer(this.clear, this);
  }

  /** The master waits for a wish. */
  private clear(): void {
    this.stop();
    this.turned = 0;
    for (const place of this.imgArr) place.disPose();
    const isUsed = UserInfoModel.nFreeMasterNum >= 1;
    this.lblResult.visible = false;
    this.lblDesc.text = sentence(isUsed ? 'Equitment_Master_6' : 'Equitment_Master_5');
    this.btnFree.included = !isUsed;
    this.btnOne.included = this.btnFive.included = isUsed;
    this.offer.visible = true;
  }

  private setInfo({ tmp }: Draw): void {
    if (!tmp) return this.clear();
    this.gifts = tmp.map(({ nEquipType }) => giftOf(nEquipType));
    this.turned = 0;
    TimerManager.instance.doLoop(TURN, this.onTimer, this);
  }

  private onTimer(): void {
    if (++this.turned < TURNS) {
      for (const place of this.imgArr) place.roll(wheel[Math.floor(Math.random() * wheel.length)]);
      return;
    }
    if (!this.gifts.length) return this.clear();
    this.stop();
    const places = this.gifts.length > 1 ? this.imgArr : [this.img2];
    for (const place of this.imgArr) place.disPose();
    places.forEach((place, i) => this.gifts[i] && place.setData(this.gifts[i]));
    this.lblResult.visible = true;
    TimerManager.instance.doOnce(SHOWN, this.clear, this);
  }
}
