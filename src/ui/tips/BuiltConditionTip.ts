/*
 * Lists what the current city needs to raise a building by one step, with the time it takes.
 * refresh shows the step from level 0, while fillAndCheck takes any level and answers whether all
 * needs are met.
 */
import { buildTime, constructionNeeds } from '../../models/needs';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { LinesTip } from './LinesTip';
import { needLine } from './needs';

/** What the current city needs for a building. */
export class BuiltConditionTip extends LinesTip<{ typeId: number }> {
  refresh(): void {
    this.fillAndCheck(this._data.typeId, 0);
  }

  /** For the step up from a level; answers whether nothing is lacking. */
  fillAndCheck(type: number, level: number): boolean {
    const name = Ini_Rules.ruleBuilding[type]?.strName;
    if (!name) return false;
    const needs = constructionNeeds(type, level);
    if (!needs) {
      this.fill({ name }, [{ part: 'lblTip10', text: sentence('Widget_BuiltCondition_lblTip4'), prose: true }]);
      // The single line has no met, so fill would answer true; false has to be returned outright.
      return false;
    }
    return this.fill({ name }, [
      { part: 'action', text: sentence(level ? 'Widget_BuiltCondition_fillAndCheck_1' : 'Widget_BuiltCondition_fillAndCheck'), ink: 'cap', prose: true },
      ...needs.map(needLine),
      { part: 'time', text: sentence('Widget_BuiltCondition_lblTip2'), more: buildTime(type, level) },
    ]);
  }
}
