/*
 * Shows an item or a horse with up to two things to do with it. The shape of the data decides
 * which: `showItem` and `showHorse` each fill the exhibit and the text and return the acts. The
 * window keeps those acts by index, and a tap on a button runs the act of the same index.
 */
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { HorseArrModel } from '../../../models/HorseArrModel';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { horseGood, itemGood } from '../../../ui/controls/goods';
import { horseActs, itemActs, type Act } from '../itemActs';
import { NicheWnd } from './NicheWnd';

/** An item of the bag, or a horse, and what can be done with it. */
export class PropOpenWnd extends NicheWnd<{ type: number } | { horseId: number }> {
  declare exhibit: Exhibit;
  declare _txtMsg: Label;
  declare _btnOperate1: Button;
  declare _btnOperate2: Button;
  declare _btnCancel: Button;
  private acts: Act[] = [];

  protected override initView(): void {
    super.initView();
    [this._btnOperate1, this._btnOperate2].forEach((button, i) => button.on('tap', () => this.act(i)));
    this._btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    const isItem = 'type' in this.data;
    const acts = 'type' in this.data ? this.showItem(this.data.type) : this.showHorse(this.data.horseId);
    // Only an item can come back without a list, and then the window closes. An empty list is
    // different: it stays open with just the last button.
    if (!acts) return this.close();
    this.acts = acts;
    [this._btnOperate1, this._btnOperate2].forEach((button, i) => {
      const act = this.acts[i];
      button.included = !!act;
      button.label = act?.label ?? '';
      // An act that says nothing about it counts as enabled.
      button.enabled = act?.enabled ?? true;
    });
    // Two abreast below the main button, which a horse has not.
    const main = isItem && this.acts.length > 0;
    this._btnOperate1.element.classList.toggle('main', main);
    this._btnCancel.label = sentence(this.acts.length ? 'tipCancel' : 'command_1');
    // The main button fills a row, so it counts as two places. An item with two acts makes 2 + 1 =
    // 3, and the cancel button sits beside the second act; with one act it makes 2, and cancel has
    // a row of its own. A horse with two acts makes 2 + 0, so cancel is alone there too.
    this._btnCancel.element.classList.toggle('alone', (this.acts.length + Number(main)) % 2 === 0);
  }

  private showItem(type: number): Act[] | undefined {
    this.exhibit.good = itemGood(type);
    this._txtMsg.text = (Ini_Rules.rulePropDict[type]?.strIntro ?? '').replaceAll('\n', '');
    return itemActs(type);
  }

  private showHorse(id: number): Act[] {
    const horse = HorseArrModel.getHorseById(id);
    // A horse that is not found is drawn as type 1, without a rider and with a time of 0.
    const nType = horse?.nType ?? 1;
    const rule = Ini_Rules.ruleHorseDict[nType];
    const rider = GeneralArrModel.getGeneralById(horse?.nGenId ?? -1);
    this.exhibit.good = horseGood({ nType, strName: rule?.strName ?? '' });
    this._txtMsg.text = [
      sentence(Number(rule?.nBind) === 1 ? 'Widget_HorseTip_1' : 'Widget_HorseTip_9'),
      rider ? sentence('Widget_Prop_EquipmentDlg_init') + rider.strName : sentence('Widget_Prop_EquipmentDlg_init_1'),
      sentence('HorseRoomUI_6') + TimeUtils.getLen(horse?.nWaterTime ?? 0, false),
      rule?.strIntro ?? '',
    ].join('\n');
    return horseActs(id);
  }

  private act(index: number): void {
    const act = this.acts[index];
    // Closing comes first, so that a window the act opens is not affected by it. The act was
    // already taken from the list.
    this.close();
    act.run();
  }
}
