import type { Stage } from '../platform/display/Stage';
import { onPhone } from '../platform/host';
import { GEvent } from './GEvent';
import { announce } from './GEventDispatcher';
import { onePerPage } from './single';

/** Keeps the stage, tells the sizes by which views place themselves, and announces every resize. */
export class StageManager {
  /** The size of the game view on a desktop, whose stage may be wider. */
  static readonly STAGE_MAX_WIDTH = 1000;
  static readonly STAGE_MAX_HEIGHT = 600;

  static get instance(): StageManager {
    return onePerPage(this);
  }

  private _stage!: Stage;

  init(stage: Stage): void {
    this._stage = stage;
    stage.on('resize', () => announce(GEvent.MSG_STAGE_RESIZE));
  }

  get stage(): Stage {
    return this._stage;
  }

  get stageWidth(): number {
    return this._stage.stageWidth;
  }

  get stageHeight(): number {
    return this._stage.stageHeight;
  }

  get gameViewSize(): [width: number, height: number] {
    return onPhone() ? [this.stageWidth, this.stageHeight] : [StageManager.STAGE_MAX_WIDTH, StageManager.STAGE_MAX_HEIGHT];
  }
}
