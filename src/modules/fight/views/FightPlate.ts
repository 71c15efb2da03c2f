import { Label } from '../../../platform/controls/Label';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { ArmyInfoTip } from '../../../ui/tips/ArmyInfoTip';
import { TipsManager } from '../../../ui/tips/TipsManager';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { FightDataCache } from '../FightDataCache';
import type { FightGeneralVo } from '../FightGeneralVo';
import { BloodBar } from './BloodBar';

/** Stands above all armies: the name of one, and its bar. */
export class FightPlate extends DisplayObject {
  protected static override readonly css: string = 'd fight-plate';
  readonly txfName = this.addChild(new Label());
  readonly bloodBar = this.addChild(new BloodBar());

  constructor(private readonly vo: FightGeneralVo) {
    super();
    this.txfName.text = vo.name;
    this.txfName.style = vo.dir === 1 ? 'defaultsy_46' : 'defaultsy_47';
    this.refresh();
  }

  /** Its army acts, and is found by its name. */
  stepForward(): void {
    const large = { transform: 'scale(1.35)', color: '#fff3d0' };
    this.txfName.element.animate([{}, { ...large, offset: 0.12 }, { ...large, offset: 0.8 }, {}], 900);
  }

  private get standing(): number {
    return FightDataCache.instance.armyCurNumMap[this.vo.id];
  }

  refresh(): void {
    this.bloodBar.percent = this.standing / this.vo.total;
  }

  /** The pointer learns how many soldiers are left. */
  explain(): void {
    const { name, total } = this.vo;
    const tip = { name, quantity: `${this.standing}/${total}` };
    TipsUtils.registerTips(this, tip, ArmyInfoTip);
    if (TipsManager.theClient === this) TipsManager.updateTips(tip);
  }
}
