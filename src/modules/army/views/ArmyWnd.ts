/*
 * Edits which kind of soldiers, and how many, the general named by `ArmyDataCache` leads. The
 * draft lives in the controls alone: the combo holds the kind, the text field the number, and the
 * getters `type`, `amount` and `most` read them afresh. `describe` fills the combo and must run
 * before `take`, since the limit depends on the chosen kind. `take` writes the number and `muster`
 * redraws the champion from both. Nothing reaches the server until `onDistribute` or `dissolve`.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { hint } from '../../../ui/alerts/hints';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import type { Champion } from '../../../ui/formation/Champion';
import { whenArmiesChange } from '../../../ui/utils/whenArmiesChange';
import { nameWithLevel } from '../../general/nameWithLevel';
import { ArmyDataCache } from '../ArmyDataCache';
import { choicesOf, getMax, highestArmy, isTaken, type ArmyChoice } from '../distribution';

/** Gives a general his soldiers. They gather at his feet as they are chosen. */
export class ArmyWnd extends NormalWnd {
  declare champion: Champion;
  declare imgHead: HeadImage;
  declare lblWho: Label;
  declare imgBest: PictureFrame;
  declare lblBest: Label;
  declare lblMost: Label;
  declare imgArm: PictureFrame;
  declare lblArm: Label;
  declare lblNum: Label;
  declare combo: ComboBox<ArmyChoice>;
  declare btnMin: Button;
  declare btnMax: Button;
  declare txtNumber: VirtualTextInput;
  declare lblCampaign: Label;
  declare btnDissolve: Button;
  declare btnCancel: Button;
  declare btnOk: Button;

  protected override initView(): void {
    super.initView();
    this.btnMin.on('tap', () => this.take(0));
    this.btnMax.on('tap', () => this.take(this.most));
    this.txtNumber.on('change', () => this.take(Math.min(this.amount, this.most), this.txtNumber.text === ''));
    // Another kind redraws the champion but leaves the number alone, even when fewer of that kind
    // may be led; `onDistribute` compares it with the new limit.
    this.combo.on('change', this.muster, this);
    this.btnOk.on('tap', this.onDistribute, this);
    // Enter does not pass through the button, so it has to ask for itself whether the button is
    // enabled; otherwise a general who is away could be given soldiers.
    this.txtNumber.on('enter', () => this.btnOk.enabled && this.onDistribute());
    this.btnCancel.on('tap', () => this.close());
    this.btnDissolve.on('tap', () => {
      this.dissolve();
      this.close();
    });
    // What is being typed stays, as far as there are so many.
    whenArmiesChange(this, () => {
      // Both are read before `describe`, which refills the combo and selects anew.
      const { amount, type } = this;
      this.describe(type);
      this.take(Math.min(amount, this.most), this.txtNumber.text === '');
    });
  }

  protected override updateWindow(): void {
    const { general } = this;
    if (!general) return;
    const soldiers = general.nArmType > 0 ? general.nArmsNum : 0;
    // Selects the kind first, as `most` depends on it. With no soldiers of his own, 300 left in
    // the field and a limit of 200, he is then offered 200; with 0 in the field he is offered the
    // full 200.
    this.describe(soldiers ? general.nArmType : 0);
    // Who leads nobody is offered as many as the general before him, the first one as many as he can lead.
    this.take(Math.min(soldiers || this.amount || this.most, this.most));
    this.txtNumber.askFor(this.txtNumber.text);
  }

  /** Who he is, whom he leads, and whom he may lead, with one kind chosen. */
  private describe(chosen: number): void {
    const { general } = this;
    if (!general) return;
    const { nType, strName, nLevel, nState, nArmType, nArmsNum, nArmsMax } = general;
    const leads = nArmType > 0 && nArmsNum > 0;
    // Every state from `GEN_STATE_CAMPAIGN` upwards counts as away, and then neither giving nor
    // dissolving is possible.
    const away = nState >= ConstantGlobal.GEN_STATE_CAMPAIGN;
    this.imgHead.imgSource(`head_${Ini_Rules.ruleGeneralDict[nType]?.nHeadPic}`);
    this.lblWho.textFlow = nameWithLevel(strName, nLevel);
    this.lblCampaign.visible = away;
    this.btnOk.enabled = !away;
    this.btnDissolve.enabled = leads && !away;
    const choices = choicesOf(general);
    this.combo.dataProvider = choices;
    // `findIndex` gives -1 for a kind he may not choose, or for 0 when no choice has it; the first
    // choice is selected then.
    this.combo.selectedIndex = Math.max(choices.findIndex(({ type }) => type === chosen), 0);

    const best = highestArmy(general);
    this.imgBest.source = `army_${best}`;
    this.lblBest.text = Ini_Rules.ruleArmyDict[best]?.strName ?? '';
    this.lblMost.text = nArmsMax;
    this.imgArm.source = leads ? `army_${nArmType}` : '';
    this.lblArm.text = leads ? (Ini_Rules.ruleArmyDict[nArmType]?.strName ?? '') : '';
    this.lblNum.text = leads ? nArmsNum : 0;
  }

  private get general(): GeneralData | undefined {
    // Looked up at each use, so a general replaced in the model or another id in the cache is
    // picked up at once.
    return GeneralArrModel.getGeneralById(ArmyDataCache.instance.currentGenId);
  }

  private get type(): number {
    return this.combo.selectedItem?.type ?? 0;
  }

  private get amount(): number {
    // An empty field and text that is no number both count as 0.
    return Number(this.txtNumber.text) || 0;
  }

  private get most(): number {
    return this.general ? getMax(this.general, this.type) : 0;
  }

  /** A field that has just been emptied waits for the next digit. */
  private take(amount: number, empty = false): void {
    // The field is written only when its text differs from the number: "007" becomes "7", while
    // "7" is left untouched under the player's cursor.
    const text = empty ? '' : String(amount);
    if (text !== this.txtNumber.text) this.txtNumber.text = text;
    this.muster();
  }

  private muster(): void {
    const { general } = this;
    if (general) this.champion.show(general, this.type, this.amount);
  }

  private dissolve(): void {
    ask('NET_COMM_SOLDIERDISSOLVE', { id: ArmyDataCache.instance.currentGenId });
  }

  /**
   * The order of the checks matters. Too many only brings a hint and leaves the window open; less
   * than 1 means he shall lead nobody, so soldiers he has are dissolved. Only then is the kind
   * checked, so that a taken kind never hinders giving soldiers up.
   */
  private onDistribute(): void {
    const { general, type, amount: num } = this;
    if (!general) return;
    if (num > this.most) return hint('TrainingSquareUI_onDistribute');
    if (num < 1) {
      if (general.nArmType) this.dissolve();
      return this.close();
    }
    if (isTaken(type, general)) return hint('TrainingSquareUI_lblTip7');
    ask('NET_COMM_SOLDIERDISTRIBUTE', { id: general.nId, type, num });
    this.close();
  }
}
