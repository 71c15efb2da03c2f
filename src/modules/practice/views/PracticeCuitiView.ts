import type { Button } from '../../../platform/controls/Button';
import { temper, temperingCosts } from '../steps';
import type { CostLines } from './CostLines';
import { PracticePanel } from './PracticePanel';
import type { GeneralData } from '../../../models/GeneralData';

/** Body tempering: what the next one takes. */
export class PracticeCuitiView extends PracticePanel {
  declare btnCuiti: Button;
  declare costs: CostLines;

  protected override childrenCreated(): void {
    this.btnCuiti.on('tap', () => this.general && temper(this.general));
  }

  override display(general: GeneralData): void {
    super.display(general);
    this.costs.show(temperingCosts(general));
  }
}
