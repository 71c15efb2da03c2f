import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import type { CostList } from '../../../ui/controls/CostList';
import { ShopUtils } from '../../shop/ShopUtils';
import { beastAt } from '../beasts';
import { GodBeastModel } from '../GodBeastModel';

/** What is to be known of a divine beast, and the step to its next level. */
export class GodBeastPlate extends Component {
  kind = GodBeastModel.TIGER;
  declare lblName: Label;
  declare lblInfo: Label;
  declare lblTop: Label;
  declare cost: CostList;
  declare btnRaise: Button;

  protected override childrenCreated(): void {
    this.btnRaise.on('tap', this.raise, this);
  }

  private get level(): number {
    return GodBeastModel.instance.levelOf(this.kind);
  }

  refresh(): void {
    const { name, info, top = '', cost } = beastAt(this.kind, this.level);
    this.lblName.text = name;
    this.lblInfo.text = info;
    this.lblTop.text = top;
    this.cost.dataProvider = cost ? [cost] : [];
    this.btnRaise.included = !!cost;
    this.btnRaise.label = sentence(this.level > 0 ? 'command_8' : 'god_beast_active');
  }

  private raise(): void {
    const { kind } = this;
    const { name, cost } = beastAt(kind, this.level);
    if (!cost) return hint('god_beast_upgrade_max_msg', name);
    const step = this.level > 0 ? 'god_beast_upgrade' : 'god_beast_active';
    const say = (question: string): string => sentence(`${step}_${question}`, name, cost.needed, cost.name);
    if (!ShopUtils.has(cost.item!, cost.needed, say('shop_msg'), ConstantGlobal.SHOP_CHENGCHIJIANSHE)) return;
    Alert.confirm(say('prop_msg'), () => ask('NET_COMM_GOD_BEAST_UPGRADE', { kind }));
  }
}
