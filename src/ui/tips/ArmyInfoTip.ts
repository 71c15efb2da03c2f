import { BaseTips } from '../../core/BaseTips';
import { ProgressBar } from '../../platform/controls/bars';
import { Label } from '../../platform/controls/Label';

/** An army in battle, and how many of its soldiers stand. */
export class ArmyInfoTip extends BaseTips<{ name: string; quantity: string }> {
  private readonly txtName = this.addChild(new Label());
  private readonly bar = this.addChild(new ProgressBar());

  constructor() {
    super();
    this.look = 'army-tip';
    this.bar.labelFunction = () => this._data.quantity;
  }

  refresh(): void {
    this.general = this._data.name;
    this.quantity = this._data.quantity;
  }

  set general(name: string) {
    this.txtName.text = name;
  }

  /** The soldiers who stand and all there were, as "120/300". */
  set quantity(text: string) {
    const [current, total] = text.split('/').map(Number);
    this.bar.maximum = total;
    this.bar.value = current;
  }
}
