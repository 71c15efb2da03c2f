import { isMet, type Cost } from '../../../models/costs';
import type { StepCosts } from '../../../models/PracticeUtils';
import { Group } from '../../../platform/controls/Group';
import { Label } from '../../../platform/controls/Label';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';

/** What a step takes, line by line on the altar; what is lacking stands out. */
export class CostLines extends Group {
  private lines: Cost[] = [];

  constructor() {
    super();
    whenStocksChange(this, this.draw);
  }

  show(costs: StepCosts | undefined, goldFirst = false): void {
    const lines = !costs ? [] : goldFirst ? [costs.gold, ...costs.items, costs.souls] : [costs.souls, ...costs.items, costs.gold];
    this.lines = lines.filter(({ needed }) => needed > 0);
    while (this.numChildren > this.lines.length) this.removeChildAt(this.numChildren - 1);
    while (this.numChildren < this.lines.length) this.addChild(new Label());
    this.draw();
  }

  private draw(): void {
    this.lines.forEach((cost, i) => Object.assign(this.getChildAt(i)!, { text: `${cost.name}：${cost.needed}`, style: isMet(cost) ? 'defaultsy_70' : 'defaultsy_89' }));
  }
}
