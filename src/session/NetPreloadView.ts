import { GEvent } from '../core/GEvent';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { LayerManager } from '../core/LayerManager';
import { LayerType } from '../core/LayerType';
import { onePerPage } from '../core/single';
import { StageManager } from '../core/StageManager';
import type { ProgressBar } from '../platform/controls/bars';
import type { Label } from '../platform/controls/Label';
import { Component } from '../platform/display/Component';
import { sentence } from '../rules/LangPack2';
import { GamePreloadView } from './GamePreloadView';
import { LoadingUtils } from './LoadingUtils';

const WIDTH = 528;
const HEIGHT = 80;

/** A small bar that follows the replies with which the player's state, or another city's, comes in. */
export class NetPreloadView extends Component {
  static get instance(): NetPreloadView {
    return onePerPage(this);
  }

  declare txf: Label;
  declare _progress: ProgressBar;

  constructor() {
    super();
    this.on('added', () => GEventDispatcher.instance.addEventListener(GEvent.NET_LOADING, this.onReply, this));
    this.on('removed', () => GEventDispatcher.instance.removeEventListener(GEvent.NET_LOADING, this.onReply, this));
  }

  /** While another city comes in, the houses of the former one are still there: then nothing behind it can be touched. */
  show(covers = false): void {
    this.touchEnabled = covers;
    this.element.classList.toggle('covering', covers);
    if (!this.parent) LayerManager.instance.getLayer(LayerType.LOADING).addChild(this);
    // Over the loading view it takes the place of that view's bar, over the game it is a panel.
    const entering = !!GamePreloadView.instance.parent;
    this.element.classList.toggle('lacquered', !entering);
    this.x = (StageManager.instance.stageWidth - WIDTH) / 2;
    this.y = entering ? StageManager.instance.stageHeight - HEIGHT : 175;
    this.text = sentence('FightScreen_6', '');
    this._progress.value = 0;
  }

  hide(): void {
    this.removeFromParent();
  }

  set text(text: string) {
    this.txf.text = text.replaceAll('\\t', '  ');
  }

  /** From 0 to 1. Replies come in any order: the bar never goes back. One that covers the game stays until all is there. */
  set progress(part: number) {
    if (part >= 1 && !this.touchEnabled) this.hide();
    else this._progress.value = Math.max(this._progress.value, part * 100);
  }

  private onReply(command: number): void {
    const reply = LoadingUtils.getNetObj(command);
    if (!reply) return;
    this.text = sentence('FightScreen_6', reply.label);
    this.progress = reply.part;
  }
}
