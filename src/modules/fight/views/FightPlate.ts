import { Label } from '../../../platform/controls/Label';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { ArmyInfoTip } from '../../../ui/tips/ArmyInfoTip';
import { TipsManager } from '../../../ui/tips/TipsManager';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { FightDataCache } from '../FightDataCache';
import type { FightGeneralVo } from '../FightGeneralVo';
import { BloodBar } from './BloodBar';

/** Stands above all armies: the name of one, its bar, and its tip with the soldiers that are left. */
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

  refresh(): void {
    const { id, name, total } = this.vo;
    const left = FightDataCache.instance.armyCurNumMap[id];
    this.bloodBar.percent = left / total;
    const tip = { name, quantity: `${left}/${total}` };
    TipsUtils.registerTips(this, tip, ArmyInfoTip);
    if (TipsManager.theClient === this) TipsManager.updateTips(tip);
  }
}
