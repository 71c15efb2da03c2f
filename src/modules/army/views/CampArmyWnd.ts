/*
 * Recruits soldiers of the one kind the window was opened with. `updateWindow` fills in what
 * depends on the kind alone, then `take` sets a first number and hands over to `count`. `count` is
 * the centre: it finds the limit anew, trims the number, and derives price, time and the filling
 * of the yard from it. It runs again on typing and on a change of stocks, whereas a change of
 * armies only refreshes the totals through `showSoldiers`.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { ArmyDictModel } from '../../../models/ArmyDictModel';
import { ask } from '../../../models/ask';
import { goodsNeeds, type Need } from '../../../models/needs';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Yard } from '../../../ui/controls/InsideFrame';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { openBuilding } from '../../../ui/utils/openBuilding';
import { whenArmiesChange } from '../../../ui/utils/whenArmiesChange';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { costsOf, mostSoldiers, musterNeeds, trainingTime } from '../recruiting';

/**
 * The order is binding: `count` writes the need at index i into the label at index i.
 */
const GOODS = ['lblNeedRice', 'lblNeedWood', 'lblNeedIron', 'lblNeedGold'] as const;
/**
 * Which field of the army rule each label shows. The names do not match throughout: `lblDefence`
 * shows `nRecovery`.
 */
const TRAITS = { lblLife: 'nLife', lblAttack: 'nAttack', lblDefence: 'nRecovery', lblNimble: 'nSpeed', lblWeight: 'nWeight' } as const;
type Labels = typeof GOODS[number] | keyof typeof TRAITS;

/** Calls up soldiers of one kind: the yard fills with their number. */
export class CampArmyWnd extends NormalWnd<{ type: number }> {
  declare yard: Yard;
  declare imgPic: Picture;
  declare lblIntro: Label;
  declare lblSpeedUp: Label;
  declare lblNeedTime: Label;
  declare lblTip13: Label;
  declare lblTip16: Label;
  declare lblTip17: Label;
  declare building: Label;
  declare science: Label;
  declare _txtTotal: Label;
  declare _txtFree: Label;
  declare txtNumber: VirtualTextInput;
  declare btnOk: Button;
  declare btnCancel: Button;
  declare btnMax: Button;
  declare btnMin: Button;
  /**
   * The limit as `count` last found it; the button for the maximum relies on it being up to date.
   */
  private maxNum = 0;

  protected override initView(): void {
    super.initView();
    // These texts have no colon of their own.
    for (const [part, key] of [['lblTip13', 'command_48'], ['lblTip16', 'Widget_Camp_lblTip2'], ['lblTip17', 'army_2']] as const) this[part].text = `${sentence(key)}：`;
    this.txtNumber.on('change', this.count, this);
    this.btnMax.on('tap', () => this.take(this.maxNum));
    // The minimum is 1, or 0 when the stocks do not pay for a single soldier.
    this.btnMin.on('tap', () => this.take(Math.min(this.maxNum, 1)));
    this.btnOk.on('tap', this.recruit, this);
    this.txtNumber.on('enter', () => this.btnOk.enabled && this.recruit());
    this.btnCancel.on('tap', this.dismiss, this);
    whenArmiesChange(this, this.showSoldiers);
    whenStocksChange(this, this.count);
  }

  protected override updateWindow({ type }: { type: number }): void {
    const rule = Ini_Rules.ruleArmyDict[type]!;
    this._title!.text = rule.strName;
    this.lblIntro.text = rule.strDesc;
    this.imgPic.source = `army_${type}`;
    for (const [part, field] of Object.entries(TRAITS)) this.label(part as Labels).text = rule[field];
    // Shown on a base of 100 with the fraction dropped: 12.7 gives 112.
    this.lblSpeedUp.text = 100 + Math.floor(rule.nSpeedUp);
    const needs = musterNeeds(type);
    for (const part of ['building', 'science'] as const) {
      const need = needs.find(({ name }) => name === part);
      // A kind that needs no building or no science drops the whole row, caption included, by way
      // of the label's parent.
      this[part].parent!.included = !!need;
      if (need) mark(this[part], need);
    }
    // Only the needs of the kind itself decide here, and a kind without needs passes. The stocks
    // act through the number instead.
    this.btnOk.enabled = needs.every(({ met }) => met);
    this.showSoldiers();
    this.take(Math.min(mostSoldiers(type), 1));
    this.txtNumber.askFor(this.txtNumber.text);
  }

  private label(part: Labels): Label {
    return this.partNamed<Label>(part);
  }

  private showSoldiers(): void {
    // A kind without an entry in the dictionary counts as 0 soldiers, and nothing can be
    // dismissed.
    const army = ArmyDictModel.dictArmy[this._data.type];
    this._txtTotal.text = army?.nNumber ?? 0;
    this._txtFree.text = army?.nFree ?? 0;
    this.btnCancel.enabled = !!army && army.nNumber > 0;
  }

  private take(count: number): void {
    this.txtNumber.text = String(count);
    this.count();
  }

  /** Prices what is typed, never more than the stocks pay for. */
  private count(): void {
    const { type } = this._data;
    this.maxNum = mostSoldiers(type);
    // With a limit of 40, a typed 55 becomes 40. An emptied field counts as 0 and so stays empty
    // for the next digit.
    if (Number(this.txtNumber.text) > this.maxNum) this.txtNumber.text = String(this.maxNum);
    const soldiers = Number(this.txtNumber.text);
    // With no number the price and time of one soldier are shown, so the player sees what a single
    // one takes.
    goodsNeeds(costsOf(type, soldiers || 1)).forEach((need, i) => mark(this.label(GOODS[i]), need));
    this.lblNeedTime.text = trainingTime(type, soldiers || 1);
    // The share of the limit that is chosen: 10 of 40 fills the yard to 0.25. With a limit of 0
    // the division is skipped and the share is 0.
    this.yard.show(type, this.maxNum && soldiers / this.maxNum);
  }

  /** Then he looks at the queue. */
  private recruit(): void {
    ask('NET_COMM_CAMPENLISTRWQUEST', { type: this._data.type, num: Number(this.txtNumber.text) });
    this.close();
    openBuilding(ConstantGlobal.BUILDING_CAMP, 2);
  }

  private dismiss(): void {
    const { type } = this._data;
    // The button goes by `nNumber`, the request by `nFree`, so nothing is asked while none are
    // free. A missing entry gives undefined, which is not above 0 either.
    if (ArmyDictModel.dictArmy[type]?.nFree > 0) ask('NET_COMM_CAMPDISMISS', { type });
  }
}

function mark(label: Label, { text, met }: Need): void {
  label.text = text;
  label.style = met ? 'defaultsy_10' : 'defaulth5_33';
}
