import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { itemCost, type Cost } from '../../../models/costs';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { TabBar } from '../../../platform/controls/List';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import type { CostList } from '../../../ui/controls/CostList';
import type { Blessing } from '../../../ui/effects/Blessing';
import type { EvilMainView } from '../../evil/views/EvilMainView';
import { ShopUtils } from '../../shop/ShopUtils';
import { HejiEventType } from '../HejiEventType';
import { HejiModel } from '../HejiModel';
import { HejiWinType } from '../HejiWinType';

/** Five armies strike one enemy together; items raise the level of their blow. */
export class HejiWnd extends NormalWnd<{ tab?: number } | undefined> {
  declare lblLevel: Label;
  declare lblNumber: Label;
  declare cost: CostList;
  declare btnRaise: Button;
  declare btnGuide: Button;
  declare btnWeapons: Button;
  declare effect: Blessing;
  declare joint: Group;
  declare evil: EvilMainView;
  /** The joint attacks, then the four kinds of evil items. */
  declare tabs: TabBar;

  protected override initView(): void {
    super.initView();
    const guide = (viewKind: number): void => WndUtils.openByEvent(HejiEventType.OPEN_HEJI, HejiWinType.heji_introWnd, { viewKind });
    this.btnGuide.on('tap', () => guide(1));
    this.btnWeapons.on('tap', () => guide(2));
    this.btnRaise.on('tap', this.raise, this);
    this.tabs.dataProvider = ['heji_tab', 'evil_17', 'evil_18', 'evil_19', 'evil_20'].map((key) => sentence(key));
    this.tabs.on('itemTap', (e) => this.evil.visible && this.evil.chooseAnew(e.data!.index));
    this.tabs.on('change', () => this.showTab(this.tabs.selectedIndex));
    this.listen(HejiEventType.NET_COMM_ATTACK_INFO_REPLAY, () => this.refreshView());
    this.listen(HejiEventType.NET_COMM_ATTACK_UPGRADE_REPLAY, () => {
      this.refreshView();
      this.effect.play();
    });
  }

  private showTab(index: number): void {
    this.joint.visible = !index;
    this.evil.visible = index > 0;
    if (index) this.evil.show(index);
  }

  protected override updateWindow(data?: { tab?: number }): void {
    const tab = data?.tab ?? 0;
    this.tabs.selectedIndex = tab;
    this.showTab(tab);
    this.refreshView();
    ask('NET_COMM_ATTACK_INFO');
  }

  /** What the next level takes; nothing at the highest. */
  private get step(): Cost | undefined {
    const next = Ini_Rules.ruleUnionAttackUpgradeDic[HejiModel.instance.nLevel + 1];
    return next && itemCost(Number(next.nPropType), Number(next.nPropNum));
  }

  private refreshView(): void {
    const { nLevel } = HejiModel.instance;
    const { step } = this;
    this.lblLevel.text = sentence('heji_msg17');
    this.lblNumber.text = nLevel;
    this.cost.dataProvider = step ? [step] : [];
    this.btnRaise.included = !!step;
    this.btnRaise.label = sentence(nLevel > 0 ? 'command_8' : 'heji_active');
  }

  private raise(): void {
    const { step } = this;
    if (!step) return hint('heji_upgrade_max_msg');
    const say = (question: string): string => sentence(`heji_${HejiModel.instance.nLevel > 0 ? 'upgrade' : 'active'}_${question}`, step.needed, step.name);
    if (!ShopUtils.has(step.item!, step.needed, say('shop_msg'), ConstantGlobal.SHOP_CHENGCHIJIANSHE)) return;
    Alert.confirm(say('prop_msg'), () => ask('NET_COMM_ATTACK_UPGRADE'));
  }
}
