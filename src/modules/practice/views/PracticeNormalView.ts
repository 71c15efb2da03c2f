import type { GeneralData } from '../../../models/GeneralData';
import { PracticeModel } from '../../../models/PracticeModel';
import type { Button } from '../../../platform/controls/Button';
import { levelCosts, startTribulation, startUpgrade, tribulationCosts } from '../steps';
import type { CostLines } from './CostLines';
import type { PracticeCuitiView } from './PracticeCuitiView';
import { PracticePanel } from './PracticePanel';

/** He rests: the next level and a tempering are to be had. */
export class PracticeNormalView extends PracticePanel {
  declare costs: CostLines;
  declare btnUpgade: Button;
  declare cuiti: PracticeCuitiView;

  protected override childrenCreated(): void {
    this.btnUpgade.on('tap', () => this.general && startUpgrade(this.general));
  }

  override display(general: GeneralData): void {
    super.display(general);
    this.costs.show(levelCosts(general));
    const rises = general.practiceLevel < PracticeModel.MAX_PRACTICE_LEVEL;
    this.btnUpgade.visible = rises;
    this.cuiti.x = rises ? 286 : 70;
    this.cuiti.display(general);
  }
}

/** He stands at the end of a realm, and heaven has to try him. */
export class PracticeLightningView extends PracticePanel {
  declare costs: CostLines;
  declare btnUpgade: Button;

  protected override childrenCreated(): void {
    this.btnUpgade.on('tap', () => this.general && startTribulation(this.general));
  }

  override display(general: GeneralData): void {
    super.display(general);
    this.costs.show(tribulationCosts(general), true);
  }
}
