import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Group } from '../../../platform/controls/Group';
import { KingCityEventType } from '../KingCityEventType';
import { MIRACLES } from '../miracles';
import type { MiracleBanner } from './MiracleBanner';

/** The player's miracles: five great works that strengthen all his generals. */
export class KingCityMarvelWnd extends NormalWnd {
  declare works: Group;

  protected override initView(): void {
    super.initView();
    this.listen(KingCityEventType.MSG_SHOW_MIRACLE, () => this.display());
  }

  protected override updateWindow(): void {
    this.display();
    ask('NET_COMM_MIRACLE_CITY_INFO');
  }

  private display(): void {
    this.works.children.forEach((banner, i) => (banner as MiracleBanner).show(...MIRACLES[i]));
  }
}
