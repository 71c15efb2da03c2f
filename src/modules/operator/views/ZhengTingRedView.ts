import { listen } from '../../../core/listen';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { litContests } from '../contestDots';
import { OperatorEventType } from '../OperatorEventType';

/** The red dot of a contest in the hall. */
export class ZhengTingRedView extends DisplayObject {
  protected static override readonly css: string = 'd dot';

  constructor(private readonly contest: string) {
    super();
    this.included = false;
    listen(this, OperatorEventType.OPERATOR_SHOW_RED, this.refresh);
    listen(this, OperatorEventType.OPERATOR_HIDE_RED, this.refresh);
    this.on('added', this.refresh, this);
  }

  private refresh(): void {
    this.included = litContests.has(this.contest);
  }
}
