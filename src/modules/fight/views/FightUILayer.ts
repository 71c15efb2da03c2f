import type { ProgressBar } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { JCheckBox, PictureFrame } from '../../../ui/controls';
import { FightBattleType } from '../FightBattleType';
import { FightConst } from '../FightConst';
import { FightDataCache } from '../FightDataCache';
import type { FightGeneralVo } from '../FightGeneralVo';

/** The kinds of battle in which a city's own troops defend it. */
const GARRISONED: readonly number[] = [FightBattleType.TYPE_ZHENGBA, FightBattleType.TYPE_DOMIN];

/** The plates of both sides, the name of the battle, and the player's switches. Reports "result", "view", "names" and "blood". */
export class FightUILayer extends Component {
  declare private _btnResult: Button;
  declare private _btnChange: Button;
  declare private chkAutoPop: JCheckBox;
  declare private chkName: JCheckBox;
  declare private chkQuick: JCheckBox;
  declare private chkBlood: JCheckBox;
  declare private roundTxt: Label;
  declare private battleName: Label;
  declare private battleRect: Picture;
  declare private attName: Label;
  declare private defName: Label;
  declare private attHead: PictureFrame;
  declare private defHead: PictureFrame;
  declare private attForce: ProgressBar;
  declare private defForce: ProgressBar;
  private sides: readonly [bar: ProgressBar, armies: readonly FightGeneralVo[]][] = [];

  protected override childrenCreated(): void {
    this.chkAutoPop.selected = this.chkBlood.selected = true;
    this._btnResult.on('tap', () => this.emit('result'));
    this._btnChange.on('tap', () => {
      FightDataCache.instance.isHideGeneral = !FightDataCache.instance.isHideGeneral;
      this.emit('view');
    });
    this.toggle(this.chkAutoPop);
    this.toggle(this.chkName, () => this.emit('names', !this.chkName.selected));
    this.toggle(this.chkBlood, () => this.emit('blood', this.chkBlood.selected));
    this.toggle(this.chkQuick, () => (FightConst.getInstance().quick = this.chkQuick.selected));
  }

  private toggle(box: JCheckBox, act?: () => void): void {
    box.on('tap', () => {
      box.selected = !box.selected;
      act?.();
    });
  }

  /** A new report begins at quick speed; the boxes show what is in force. */
  reset(): void {
    this.chkQuick.selected = true;
  }

  showRound(round: number): void {
    const text = sentence('report_detail_1', round);
    if (text === this.roundTxt.text) return;
    this.roundTxt.text = text;
    this.roundTxt.element.animate([{ scale: 1.7 }, { scale: 1 }], { duration: 320, easing: 'ease-out' });
  }

  showBattleName(name: string): void {
    this.battleName.text = name;
    this.battleName.visible = this.battleRect.visible = !!name;
  }

  showPlayerName(attacker: string, defender: string): void {
    const garrisoned = GARRISONED.includes(FightDataCache.instance.currentType);
    this.attName.text = sentence('FightScreen_1') + attacker;
    this.defName.text = sentence(garrisoned ? 'FightScreen_8' : 'FightScreen_5') + defender;
  }

  showHead(attacker: string, defender: string): void {
    this.attHead.source = attacker;
    this.defHead.source = defender;
  }

  /** From now on the plates count the soldiers of these armies. */
  follow(attackers: readonly FightGeneralVo[], defenders: readonly FightGeneralVo[]): void {
    this.sides = [[this.attForce, attackers], [this.defForce, defenders]];
    for (const [bar, armies] of this.sides) {
      bar.maximum = armies.reduce((sum, { total }) => sum + total, 0);
      bar.labelFunction = (value, maximum) => `${value} / ${maximum}`;
    }
    this.count();
  }

  count(): void {
    const { armyCurNumMap } = FightDataCache.instance;
    for (const [bar, armies] of this.sides) bar.value = armies.reduce((sum, { id }) => sum + (armyCurNumMap[id] ?? 0), 0);
  }
}
