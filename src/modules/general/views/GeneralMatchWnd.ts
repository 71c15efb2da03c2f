import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import { MATCH_ATK, MATCH_WIT, joinMatch } from '../match';

/** The two matches of the day, for a general or for one who is still to be chosen. */
export class GeneralMatchWnd extends NormalWnd<{ genId: number } | undefined> {
  declare btnJoin1: Button;
  declare btnJoin2: Button;

  protected override initView(): void {
    super.initView();
    const join = (type: number) => (): void => joinMatch(type, this.data?.genId ?? 0, () => this.close());
    this.btnJoin1.on('tap', join(MATCH_ATK));
    this.btnJoin2.on('tap', join(MATCH_WIT));
  }
}
