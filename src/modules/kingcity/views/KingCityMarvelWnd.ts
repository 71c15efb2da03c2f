import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Group } from '../../../platform/controls/Group';
import { KingCityEventType } from '../KingCityEventType';
import { MIRACLES } from '../miracles';
import type { MiracleBanner } from './MiracleBanner';
import './MiracleBanner';

/** The player's miracles: five great works that strengthen all his generals. */
export class KingCityMarvelWnd extends NormalWnd<undefined> {
  declare works: Group;

  protected override initView(): void {
    super.initView();
    this.listen(KingCityEventType.MSG_SHOW_MIRACLE, () => this.display());
  }

  protected override updateWindow(): void {
    this.display();
    announce(KingCityEventType.NET_COMM_MIRACLE_CITY_INFO_REQUEST);
  }

  private display(): void {
    this.works.children.forEach((banner, i) => (banner as MiracleBanner).show(...MIRACLES[i]));
  }
}
