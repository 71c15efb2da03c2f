import { GlobalObject } from '../../../core/GlobalObject';
import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { ProgressBar } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { getTimer } from '../../../platform/frames';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { FISHING_TIMES } from '../../../rules/limits';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { BuildingBaseInfoWnd } from '../../inside/views/BuildingBaseInfoWnd';
import { FishEventType as E } from '../FishEventType';
import { minutesLeft, recallFishing, rewardText } from '../fishing';

const FISHING = 1;
const TICK = 20000;

/** The garden: three times a day a line goes out into its pond, and more often for those who bring rods. */
export class GardenWnd extends BuildingBaseInfoWnd {
  static readonly FISHING_TIMES = FISHING_TIMES;
  static readonly STATE_ALL_CLOSE = 0;
  static readonly STATE_COUNTDOWN = 1;
  static readonly STATE_READY = 2;
  static readonly STATE_FISHING = 3;
  static readonly STATE_TIMES_OVER = 4;
  /** The same as countdown, ready and times over, with an extra line out. */
  static readonly STATE_EX_COUNTDOWN = 5;
  static readonly STATE_EX_READY = 6;
  static readonly STATE_EX_TIMES_OVER = 7;

  declare fishGroup: Group;
  declare clock: Group;
  declare barCountdown: ProgressBar;
  declare _txtTime: Label;
  declare _txtInfo: Label;
  declare _btnFish: Button;
  declare _btnFishStop: Button;
  declare _btnFishex: Button;
  declare _btnFishexStop: Button;
  declare _switchingFish: SwitchingFishView;
  declare _fishEndView: FishEndView;
  protected readonly tabs = [['Widget_Garden_fish', 'fishGroup']] as const;
  private _widState = GardenWnd.STATE_ALL_CLOSE;

  protected override initView(): void {
    super.initView();
    GlobalObject._FishingTimes = -1;
    recallFishing();
    this.barCountdown.maximum = 100;
    this._btnFish.on('tap', () => ask('NET_COMM_GARDENFISHINGBEGIN'));
    this._btnFishStop.on('tap', () => ask('NET_COMM_GARDENFISHINGEND'));
    this._btnFishex.on('tap', () => ask('NET_COMM_GARDENFISHINGEXBEGIN'));
    this._btnFishexStop.on('tap', () => ask('NET_COMM_GARDENFISHINGEXEND'));
    this.listen(E.NET_COMM_GARDENFISHINGTIMES_REPLAY, this.count);
    this.listen(E.NET_COMM_GARDENFISHINGBEGIN_REPLAY, () => this.cast(GardenWnd.STATE_FISHING));
    this.listen(E.NET_COMM_GARDENFISHINGEXBEGIN_REPLAY, () => this.cast(EXTRA[this._widState] ?? this._widState));
    this.listen(E.NET_COMM_GARDENFISHINGEND_REPLAY, this.reelIn);
    this.listen(E.NET_COMM_GARDENFISHINGEXEND_REPLAY, this.reelIn);
    whenStocksChange(this, () => this.become(this._widState));
    this.on('removed', this.rest, this);
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this.update();
    this.rest();
    if (index !== FISHING) return;
    this.become(GardenWnd.STATE_ALL_CLOSE);
    this._fishEndView.visible = false;
    ask('NET_COMM_GARDENFISHINGTIMES');
  }

  /** He who fishes stands outside, by the pond. */
  protected override update(): void {
    super.update();
    if (this._switch.selectedIndex === FISHING) this._basePart.building = 'pond';
  }

  private rest(): void {
    this._switchingFish.stop();
    TimerManager.instance.clearTimer(this.tick, this);
  }

  private become(state: number): void {
    const { STATE_COUNTDOWN, STATE_READY, STATE_FISHING, STATE_TIMES_OVER, STATE_EX_COUNTDOWN } = GardenWnd;
    this._widState = state;
    this._btnFish.enabled = state === STATE_READY;
    this._btnFishex.enabled = [STATE_COUNTDOWN, STATE_READY, STATE_TIMES_OVER].includes(state) && PropDictModel.bHavePorpByType(C.PROP_DIAOYUGAN);
    this._btnFishStop.visible = state === STATE_FISHING;
    this._btnFishexStop.visible = state >= STATE_EX_COUNTDOWN;
    this.clock.visible = this.barCountdown.visible = state === STATE_COUNTDOWN || state === STATE_EX_COUNTDOWN;
  }

  private count(times: number): void {
    GlobalObject._FishingTimes = times;
    this.wait();
    if (this._widState === GardenWnd.STATE_COUNTDOWN) this.tick();
  }

  /** Until the next line may go out today. */
  private wait(): void {
    if (GlobalObject._FishingTimes < GardenWnd.FISHING_TIMES) {
      this.become(GardenWnd.STATE_COUNTDOWN);
      TimerManager.instance.doLoop(TICK, this.tick, this);
    } else {
      this.become(GardenWnd.STATE_TIMES_OVER);
      this._txtTime.text = '';
    }
  }

  private tick(): void {
    const minutes = minutesLeft();
    this._txtTime.text = minutes > 0 ? sentence('Widget_Garden_timerCount', minutes) : '';
    this.barCountdown.value = 100 - minutes;
    if (minutes > 0) return;
    TimerManager.instance.clearTimer(this.tick, this);
    this.become(this._widState === GardenWnd.STATE_COUNTDOWN ? GardenWnd.STATE_READY : GardenWnd.STATE_EX_READY);
  }

  private cast(state: number): void {
    this._fishEndView.visible = false;
    this._switchingFish.start();
    this.become(state);
  }

  private reelIn(fish: number, type: number, subType: number, num: number): void {
    this._switchingFish.stop();
    this._fishEndView.show(fish, rewardText(type, subType, num));
    const base = Object.keys(EXTRA).find((state) => EXTRA[Number(state)] === this._widState);
    if (base) return this.become(Number(base));
    if (++GlobalObject._FishingTimes < GardenWnd.FISHING_TIMES) {
      GlobalObject._timeLength = GlobalObject.fishTime = getTimer();
      this._txtTime.text = sentence('Widget_Garden_timerCount', minutesLeft());
      this.barCountdown.value = 0;
    }
    this.wait();
  }
}

/** What each state becomes while an extra line is out. */
const EXTRA: Readonly<Record<number, number>> = {
  [GardenWnd.STATE_COUNTDOWN]: GardenWnd.STATE_EX_COUNTDOWN,
  [GardenWnd.STATE_READY]: GardenWnd.STATE_EX_READY,
  [GardenWnd.STATE_TIMES_OVER]: GardenWnd.STATE_EX_TIMES_OVER,
};

/** The line in the water, and what may be about to bite. */
export class SwitchingFishView extends Component {
  declare img1: Picture;
  declare img2: Picture;
  declare img3: Picture;

  start(): void {
    this.visible = true;
    this.shuffle();
    TimerManager.instance.doLoop(150, this.shuffle, this);
  }

  stop(): void {
    this.visible = false;
    TimerManager.instance.clearTimer(this.shuffle, this);
  }

  private shuffle(): void {
    for (const image of [this.img1, this.img2, this.img3]) image.source = `fish_${1 + Math.floor(Math.random() * 14)}`;
  }
}

/** The catch. */
export class FishEndView extends Component {
  declare _txt1: Label;
  declare _txt2: Label;
  declare _img: Picture;
  declare _btnClose: Button;

  protected override childrenCreated(): void {
    this._btnClose.on('tap', () => (this.visible = false));
  }

  /** Without a number it is the first fish. */
  show(fish: number, reward: string): void {
    const kind = Math.max(fish, 1);
    this._txt1.text = sentence('Widget_FishZoom', Ini_Rules.ruleFishXML[kind - 1]?.nName ?? '');
    this._txt2.text = reward;
    this._img.source = `fish_${kind}`;
    this.visible = true;
  }
}
