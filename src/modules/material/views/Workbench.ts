import { itemCost, stockCost } from '../../../models/costs';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { CostList } from '../../../ui/controls/CostList';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { itemGood, largePicture, type Good } from '../../../ui/controls/goods';
import type { Input } from '../blending';

/** Three things lie on the counter, and something better comes of them. */
export abstract class Workbench extends Component {
  declare exhibit: Exhibit;
  declare back1: Ingredient;
  declare back2: Ingredient;
  declare back3: Ingredient;
  declare txtTip1: Label;
  /** What happens here, until something is laid down. */
  declare txtRule: Label;
  declare costs: CostList;
  declare select_btn: Button;
  declare lab_rate: Label;
  declare produce_btn: Button;

  protected override childrenCreated(): void {
    for (const place of [...this.inputs, this.select_btn]) place.on('tap', this.openPicker, this);
    this.produce_btn.on('tap', () => this.make());
    this.on('added', this.refreshView, this);
  }

  private get inputs(): Ingredient[] {
    return [this.back1, this.back2, this.back3];
  }

  /** Clears the counter. */
  refreshView(): void {
    this.empty();
    this.show({ picture: '', name: sentence('Widget_BlendBuilding_txtTip') });
  }

  private empty(): void {
    for (const input of this.inputs) input.put();
    this.costs.dataProvider = [];
    this.txtRule.visible = true;
    this.lab_rate.text = sentence('Widget_BlendBuilding_lab_rate');
    this.produce_btn.enabled = false;
  }

  private show(good: Good): void {
    this.exhibit.good = good;
  }

  /** Lays down what was chosen. */
  protected lay(inputs: readonly Input[], gold: number): void {
    this.show({ picture: '', name: sentence('Widget_BlendBuilding_txtTip') });
    this.txtRule.visible = false;
    this.inputs.forEach((place, i) => place.put(inputs[i]));
    const sums = new Map<number, number>();
    for (const { type, num } of inputs) sums.set(type, (sums.get(type) ?? 0) + num);
    this.costs.dataProvider = [...[...sums].map(([type, num]) => itemCost(type, num)), stockCost('nGold', gold)];
    this.produce_btn.enabled = true;
  }

  /** What was laid down has become this. */
  protected present(good: Good): void {
    this.empty();
    this.show(good);
    this.exhibit.img.element.animate([{ scale: 0.3, opacity: 0 }, { scale: 1.2, opacity: 1, offset: 0.7 }, { scale: 1 }], { duration: 380, easing: 'ease-out' });
  }

  protected abstract openPicker(): void;
  protected abstract make(): void;
}

/** A place on the counter, and how much lies there. */
export class Ingredient extends Component {
  declare img: Picture;
  declare laNum: Label;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
  }

  put(input?: Input): void {
    this.create();
    this.element.classList.toggle('bare', !input);
    this.img.source = input ? largePicture(itemGood(input.type).picture) : '';
    this.laNum.text = input ? input.num || '' : sentence('command_10');
  }
}
