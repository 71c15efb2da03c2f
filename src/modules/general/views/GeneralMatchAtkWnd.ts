import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import { GeneralDataCache } from '../GeneralDataCache';
import { MATCH_ATK, joinMatch } from '../match';

/** The match of force alone, with its rules and prizes, for the current general, or for one who is still to be chosen. */
export class GeneralMatchAtkWnd extends NormalWnd<undefined> {
  declare btnJoin: Button;

  protected override initView(): void {
    super.initView();
    this.btnJoin.on('tap', () => joinMatch(MATCH_ATK, GeneralDataCache.instance.currentGenId, () => this.close()));
  }
}
