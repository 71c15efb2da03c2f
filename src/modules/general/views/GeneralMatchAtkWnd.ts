import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import { currentGeneral } from '../currentGeneral';
import { MATCH_ATK, joinMatch } from '../match';

/** The match of force alone, with its rules and prizes, for the current general. */
export class GeneralMatchAtkWnd extends NormalWnd<undefined> {
  declare btnJoin: Button;

  protected override initView(): void {
    super.initView();
    this.btnJoin.on('tap', () => joinMatch(MATCH_ATK, currentGeneral()?.nId ?? 0, () => this.close()));
  }
}
