import { isMet, type Cost } from '../../../models/costs';
import { Group } from '../../../platform/controls/Group';
import { Label } from '../../../platform/controls/Label';
import type { StepCosts } from '../../../models/PracticeUtils';

/** What a step takes, line by line on the altar; what is lacking stands out. */
export class CostLines extends Group {
  show(costs: StepCosts | undefined): void {
    const lines: Cost[] = costs ? [costs.souls, ...costs.items, costs.gold].filter(({ needed }) => needed > 0) : [];
    while (this.numChildren > lines.length) this.removeChildAt(this.numChildren - 1);
    while (this.numChildren < lines.length) this.addChild(new Label());
    lines.forEach((cost, i) => Object.assign(this.getChildAt(i)!, { text: `${cost.name}：${cost.needed}`, style: isMet(cost) ? 'defaultsy_70' : 'defaultsy_89' }));
  }
}
