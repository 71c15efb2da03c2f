import { GEvent } from '../../../core/GEvent';
import { listen } from '../../../core/listen';
import { StageManager } from '../../../core/StageManager';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import type { Group } from '../../../platform/controls/Group';
import { Component } from '../../../platform/display/Component';
import { onPhone } from '../../../platform/host';

const WIDE = 1276;

/** Lies beneath all scenes: a painting, and a column for the chat beside it, of which a narrow stage shows less. */
export class BackGround extends Component {
  declare _chatBg: Group;
  declare _bg: Backdrop;

  constructor() {
    super();
    listen(this, GEvent.MSG_STAGE_RESIZE, this.adjust);
  }

  protected override childrenCreated(): void {
    this.adjust();
  }

  private adjust(): void {
    const { stageWidth, stageHeight } = StageManager.instance;
    if (onPhone()) [this.width, this.height] = [stageWidth, stageHeight];
    this.x = (stageWidth - this.width) / 2;
    this._chatBg.x = stageWidth < WIDE ? -150 : 0;
    this._bg.x = this._chatBg.x + 276;
  }
}
