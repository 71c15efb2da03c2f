import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { muster } from '../../worldmap/muster';
import { getPicByLevel, nameOf } from '../cities';
import { DominDataCache } from '../DominDataCache';
import { depict } from './CityVista';

/** An army holds one city: the player leaves one for another. */
export class DominGiveUpWnd extends NormalWnd<{ goal: number; level: number }> {
  declare txt: Label;
  declare held: Picture;
  declare lblHeld: Label;
  declare wanted: Picture;
  declare lblWanted: Label;
  declare imgGen: Picture;
  declare btnYes: Button;
  declare btnNo: Button;

  protected override initView(): void {
    super.initView();
    this.btnYes.on('tap', this.onGiveUp, this);
    this.btnNo.on('tap', () => this.close());
  }

  protected override updateWindow({ goal, level }: { goal: number; level: number }): void {
    const { myDominCity, _duingCity } = DominDataCache.instance;
    depict(this.held, level, myDominCity.find(({ nLevel }) => nLevel === level)?.nKind ?? 0);
    this.lblHeld.text = nameOf(level);
    depict(this.wanted, goal, _duingCity?.nKind ?? 0);
    this.lblWanted.text = nameOf(goal);
    this.imgGen.source = `pic_mid_${getPicByLevel(goal)}_jpg`;
    this.txt.markup = sentence('DominModule_19', nameOf(level), nameOf(level), nameOf(goal));
  }

  private onGiveUp(): void {
    const { goal, level } = this.data;
    muster('NET_COMM_DOMIN_ATTACK', { level: goal });
    ask('NET_COMM_DOMINATE_WORLD_DISERT_CITY', { level });
    this.close();
  }
}
