import type { ProgressBar } from '../../src/platform/controls/bars';
import type { Label } from '../../src/platform/controls/Label';
import { ItemRenderer, type List } from '../../src/platform/controls/List';
import { Component } from '../../src/platform/display/Component';

interface Row {
  name: string;
  level: number;
  state: string;
  troops: number;
  style?: string;
}

/** All controls in all their states, on both grounds. */
export class ControlsSheet extends Component {}

export class ControlsHalf extends Component {
  declare list: List<Row>;
  declare bar: ProgressBar;
  declare blood: ProgressBar;

  protected override childrenCreated(): void {
    this.bar.labelFunction = (value) => `${value}%`;
    this.bar.value = 62;
    this.blood.labelFunction = (value, maximum) => `${value}/${maximum}`;
    this.blood.value = 1140;
    this.list.dataProvider = [
      { name: '张飞', level: 40, state: '守城', troops: 3000 },
      { name: '关羽', level: 42, state: '出征', troops: 3200, style: 'warn' },
      { name: '赵云', level: 41, state: '受伤', troops: 0, style: 'defaulth5_33' },
      { name: '黄忠', level: 38, state: '守城', troops: 2600 },
    ];
    this.list.selectedIndex = 1;
  }
}

export class SheetRow extends ItemRenderer<Row> {
  declare name: Label;
  declare level: Label;
  declare state: Label;
  declare troops: Label;

  protected override dataChanged(): void {
    this.name.text = this.data.name;
    this.level.text = this.data.level;
    this.state.text = this.data.state;
    this.state.style = this.data.style ?? '';
    this.troops.text = this.data.troops;
  }
}
