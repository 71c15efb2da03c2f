import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import { Label } from '../../../platform/controls/Label';
import { hint } from '../../../ui/alerts/hints';
import { Fact } from '../../../ui/controls/Fact';
import { muster } from '../../worldmap/muster';
import { isHeld, isMine } from '../cities';
import { DominDataCache } from '../DominDataCache';
import { DominEventType } from '../DominEventType';
import { isOpenTo, readyToMarch, reportOn, type Target } from '../target';
import type { CityGifts } from './CityGifts';
import type { CityVista } from './CityVista';

/** A city that the player may attack: what it gives, and who stands before it. */
export class DominNpcAlertWnd extends NormalWnd<Target> {
  declare vista: CityVista;
  declare gifts: CityGifts;
  declare txt: Group;
  declare btnDominAtt: Button;
  declare btnDominFastAtt: Button;
  declare btnDominClose: Button;

  protected override initView(): void {
    super.initView();
    this.btnDominAtt.on('tap', this.onWar, this);
    this.btnDominFastAtt.on('tap', () => this.onAttack());
    this.btnDominClose.on('tap', () => this.close());
    this.listen(DominEventType.NET_COMM_DOMIN_MAP_REPLAY, ({ mapInfoArr }) => {
      if (mapInfoArr.some((city) => city.nLevel === this.data.city.nLevel && isMine(city))) this.close();
    });
  }

  protected override updateWindow(target: Target): void {
    const { nLevel, nKind } = target.city;
    this.vista.show(nLevel, nKind);
    this.gifts.show(target.city);
    this.txt.removeChildren();
    const isSentence = !isHeld(target.city);
    for (const line of reportOn(target)) this.txt.addChild(isSentence ? new Label() : new Fact()).text = line;
    this.btnDominAtt.enabled = this.btnDominFastAtt.enabled = isOpenTo(target);
  }

  /** The player chooses who goes. */
  private onWar(): void {
    muster('NET_COMM_DOMIN_ATTACK', { level: this.data.city.nLevel });
    this.close();
  }

  /** All go who can. */
  private onAttack(): void {
    const generals = GeneralArrModel.arrGenerals.filter(readyToMarch);
    if (!generals.length) return hint('FieldModule7');
    const image = DominDataCache.instance.myImage ?? generals[0].nType;
    ask('NET_COMM_DOMIN_ATTACK', { level: this.data.city.nLevel, image, gens: generals.map(({ nId }) => nId), inspire: 0 });
  }
}
