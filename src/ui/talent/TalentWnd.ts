import { NormalWnd } from '../../core/NormalWnd';
import { itemCost, stockCost } from '../../models/costs';
import type { LevelCost } from '../../models/skillRules';
import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import type { CostList } from '../controls/CostList';
import type { Exhibit } from '../controls/Exhibit';
import type { Fact } from '../controls/Fact';
import type { Good } from '../controls/goods';

/** A skill or a beast as the window shows it. */
export interface Talent {
  good: Good;
  /** Up to three lines, such as how often it works. */
  facts: readonly string[];
  about: string;
  /** What its next level takes; at the highest, `top` says so instead. */
  next?: LevelCost;
  /** What the next step is called, where it is no level. */
  heading?: string;
  /** Stands before the items of the next step. */
  itemTip?: string;
  top: string;
  /** The experience that its general has for it. */
  exp?: number;
}

/** Where a talent is described: the lines of the window's skin, which others can have too. */
export interface TalentLines {
  lblRate: Fact;
  lblCD: Fact;
  lblRest: Fact;
  lblTxt: Label;
  lblCondiction: Label;
  costs: CostList;
}

export function describe(lines: TalentLines, { facts, about, next, heading = sentence('Widget_SkillTip_5'), itemTip = sentence('Widget_BuiltCondition_lblTip3'), top, exp = 0 }: Omit<Talent, 'good'>): void {
  [lines.lblRate, lines.lblCD, lines.lblRest].forEach((label, i) => {
    label.text = facts[i] ?? '';
    label.visible = i < facts.length;
  });
  lines.lblTxt.text = sentence('Widget_HorseTip_5', about);
  lines.lblCondiction.text = next ? heading : top;
  lines.costs.dataProvider = next && [
    ...(next.gold ? [stockCost('nGold', next.gold)] : []),
    ...(next.exp ? [{ name: sentence('Widget_SkillTip_3').replace('：', ''), needed: next.exp, held: exp }] : []),
    ...next.items.map(({ type, num }, i) => itemCost(type, num, (i ? '' : itemTip) + itemName(type))),
  ];
}

/** What a general can do: how it works, and what its next level takes. */
export abstract class TalentWnd<D> extends NormalWnd<D> implements TalentLines {
  declare exhibit: Exhibit;
  declare lblRate: Fact;
  declare lblCD: Fact;
  declare lblRest: Fact;
  declare lblTxt: Label;
  declare lblCondiction: Label;
  declare costs: CostList;
  declare btnLvUp: Button;
  declare btnTieoff: Button;

  protected describe(talent: Talent): void {
    this.exhibit.good = talent.good;
    describe(this, talent);
  }
}
