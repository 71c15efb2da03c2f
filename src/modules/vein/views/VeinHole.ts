/*
 * Shows one acupoint as a picture, a name and a sparkle, and opens its window when tapped.
 * VeinComponent fills it through show() and may do so again at any time, so the tap handler reads
 * the fields at the moment of the touch. onPlay and onStop belong to the wandering light: the
 * callback given to onPlay is what sends the light on.
 */
import { WndUtils } from '../../../core/WndUtils';
import { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { HoleState } from '../meridians';
import { VeinDataCache } from '../VeinDataCache';
import { VeinEventType } from '../VeinEventType';
import { VeinWinType } from '../VeinWinType';

/** An acupoint. One that is open tells more at a touch. */
export class VeinHole extends DisplayObject {
  protected static override readonly css: string = 'd t acupoint';
  static readonly WIDTH = 75;
  static readonly HEIGHT = 75;

  private readonly picture = this.addChild(new Picture());
  private readonly name = this.addChild(new Label());
  private readonly sparkle = this.addChild(new BitmapMovie('vein_channel4', 10, AnchorPointPosType.CENTER));
  /**
   * Stays -1 until show() is called, which keeps a tap from opening anything before that.
   */
  private _state = -1;
  private genId = 0;
  /** Its number in the whole chart. */
  startSeq = 0;

  constructor() {
    super();
    this.touchEnabled = true;
    this.name.look = 'outlined';
    Object.assign(this.sparkle, { x: VeinHole.WIDTH / 2, y: VeinHole.HEIGHT / 2, visible: false });
    // States are compared by size, so the order of the HoleState values matters: those below
    // XIN_MO do not react.
    this.on('tap', () => this._state >= HoleState.XIN_MO && WndUtils.openByEvent(VeinEventType.OPEN_VEIN, VeinWinType.VeinOperate_Wnd, { genId: this.genId, vein: this.startSeq, state: this._state }));
  }

  get state(): number {
    return this._state;
  }

  show(genId: number, seq: number, name: string, state: number): void {
    Object.assign(this, { genId, startSeq: seq, _state: state });
    this.name.text = name;
    this.picture.source = VeinDataCache.instance.HOLE_SOURCE[state];
    this.element.dataset.state = String(state);
  }

  /** Sparkles three times. */
  onPlay(ended: () => void): void {
    this.sparkle.visible = true;
    this.sparkle.setLoopCount(3, () => {
      // The sparkle is hidden before ended() runs, so it is gone when the light sets out for the
      // next acupoint.
      this.onStop();
      ended();
    });
    this.sparkle.gotoAndPlay(1);
  }

  onStop(): void {
    this.sparkle.stop();
    this.sparkle.visible = false;
  }
}
