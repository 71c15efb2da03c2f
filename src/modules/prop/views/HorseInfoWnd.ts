import { HorseArrModel } from '../../../models/HorseArrModel';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import { horseGood } from '../../../ui/controls/goods';
import { horseStats } from '../../../ui/tips/HorseTip';
import { ChosenWnd } from './ChosenWnd';

interface ChosenHorse {
  horseId: number;
  chosen(): void;
}

/** A horse that a general is to ride. */
export class HorseInfoWnd extends ChosenWnd<ChosenHorse> {
  declare lblTxt: Label;

  protected override updateWindow({ horseId }: ChosenHorse): void {
    const horse = HorseArrModel.getHorseById(horseId);
    const rule = horse && Ini_Rules.ruleHorseDict[horse.nType];
    if (!horse || !rule) return this.close();
    this.exhibit.good = { ...horseGood(horse), name: sentence('Widget_HorseTip_4', horse.strName, horse.nLevel) };
    this.lblTxt.text = sentence('Widget_HorseTip_5', rule.strIntro);
    for (const { part, text, extra, more } of horseStats(horse, rule)) {
      this.partNamed<Fact>(part).text = text;
      if (extra) this.partNamed<Fact>(part).add({ text: extra, color: 0xff0000 });
      this.partNamed<Fact>(`${part}Add`).text = more;
    }
  }
}
