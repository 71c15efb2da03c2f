import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LinesTip, text } from './LinesTip';
import { buildingNeed, goodsNeeds } from './needs';

/** What the current city needs for a building. */
export class BuiltConditionTip extends LinesTip<{ typeId: number }> {
  refresh(): void {
    this.fillAndCheck(this._data.typeId, 0);
  }

  /** For the step up from a level; answers whether nothing is lacking. */
  fillAndCheck(type: number, level: number): boolean {
    const rule = Ini_Rules.ruleBuilding[type];
    if (!rule) return false;
    const { strName: name, nTopLv, arrRule } = rule;
    if (level === nTopLv) {
      this.fill({ name }, [{ part: 'lblTip10', text: text('Widget_BuiltCondition_lblTip4'), prose: true }]);
      return false;
    }
    const { objCity, nTreasureBuildUp } = UserInfoModel;
    const step = arrRule[level];
    const people = Math.floor(step.nPopulation) - Math.floor(arrRule[level - 1]?.nPopulation ?? 0);
    const seconds = Math.floor(step.nTime / (1 + (objCity.nBuiltUp + nTreasureBuildUp) / 100));
    return this.fill({ name }, [
      { part: 'action', text: text(level ? 'Widget_BuiltCondition_fillAndCheck_1' : 'Widget_BuiltCondition_fillAndCheck'), ink: 'cap', prose: true },
      ...goodsNeeds(step, ConstantGlobal.BUILDING_FACTOR),
      { part: 'population', text: text('Widget_BuiltCondition_lblTip1') + people, met: people <= 0 || people <= objCity.nPopulatSpare },
      ...buildingNeed(step.nBuilding),
      { part: 'time', text: text('Widget_BuiltCondition_lblTip2'), more: TimeUtils.getLen(seconds) },
    ]);
  }
}
