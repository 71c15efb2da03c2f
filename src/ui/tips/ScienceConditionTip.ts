import { buildingNeed, goodsNeeds, scienceNeed } from '../../models/needs';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { LinesTip, type TipLine } from './LinesTip';
import { needLine } from './needs';

/** What the next level of a science asks for. */
export class ScienceConditionTip extends LinesTip<{ type: number; level: number }> {
  refresh(): void {
    this.fillAndCheck(this._data.type, this._data.level);
  }

  /** Answers whether nothing is lacking. */
  fillAndCheck(type: number, level: number): boolean {
    const rule = Ini_Rules.ruleScienceDict[type];
    if (!rule) return false;
    const { strName: name, nTopLv, arrRule } = rule;
    if (level === nTopLv) {
      this.fill({ name }, [
        { part: 'lblTip10', text: sentence('Widget_ScienceCondition_lblTip10'), prose: true },
        { part: 'lblTip11', text: sentence('Widget_ScienceCondition_lblTip11'), prose: true },
      ]);
      return false;
    }
    const { objCity, nTreasureScienceUp } = UserInfoModel;
    const seconds = Math.floor(arrRule[level].nTime / (1 + (objCity.nResearchUp + nTreasureScienceUp) / 100));
    return this.fill({ name: sentence('command_34', name, level + 1) }, [
      { part: 'lblTip1', text: sentence('Widget_ScienceCondition_lblTip1'), ink: 'cap', prose: true },
      ...this.needs(type, level),
      { part: 'time', text: sentence('Widget_ArmyCondiction_lblTip8'), more: TimeUtils.getLen(seconds) },
    ]);
  }

  /** The same test without a word. */
  onlyCheck(type: number, level: number): boolean {
    return level !== Ini_Rules.ruleScienceDict[type]!.nTopLv && this.needs(type, level).every(({ met }) => met);
  }

  private needs(type: number, level: number): TipLine[] {
    const step = Ini_Rules.ruleScienceDict[type]!.arrRule[level];
    const gold = goodsNeeds(step, ConstantGlobal.SCIENCE_FACTOR).filter(({ name }) => name === 'gold');
    return [...gold, ...buildingNeed(step.nBuilding), ...scienceNeed(step.nScience)].map(needLine);
  }
}
