/*
 * Shows the battle figures of a kind of troops and, below them, what training it asks of the
 * current city. refresh only passes the type on; fillAndCheck builds both blocks and hands back
 * the verdict of fill, so it also serves a caller who wants the answer.
 */
import { buildingNeed, goodsNeeds, scienceNeed } from '../../models/needs';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { LinesTip } from './LinesTip';
import { needLine } from './needs';

/** A kind of troops, and what the current city needs to train it. */
export class ArmyConditionTip extends LinesTip<{ typeId: number }> {
  refresh(): void {
    this.fillAndCheck(this._data.typeId);
  }

  /** Answers whether nothing is lacking. */
  fillAndCheck(type: number): boolean {
    const rule = Ini_Rules.ruleArmyDict[type];
    // An unknown type gives the same answer as a lacking need, and nothing is filled.
    if (!rule) return false;
    // nTrainUp is a percentage of speed, so it divides: 600 seconds at 25 become 600 / 1.25 = 480,
    // and at 100 they halve.
    const seconds = Math.floor(rule.nTime / (1 + UserInfoModel.objCity.nTrainUp / 100));
    // Only a line whose met is false turns the answer to false; the figures and the time carry
    // none.
    return this.fill(
      { name: rule.strName },
      [
        { part: 'hp', text: sentence('Widget_ArmyCondiction_lblTip9') + rule.nLife },
        { part: 'atk', text: sentence('Widget_ArmyCondiction_lblTip10') + rule.nAttack },
        { part: 'def', text: sentence('Widget_ArmyCondiction_lblTip11') + rule.nRecovery },
        { part: 'spd', text: sentence('Widget_ArmyCondiction_lblTip12') + (100 + Math.floor(rule.nSpeedUp)) },
        { part: 'consume', text: sentence('Widget_ArmyCondiction_lblTip13') + rule.nConsume },
        { part: 'weight', text: sentence('Widget_ArmyCondiction_lblTip14') + rule.nWeight },
        { part: 'nimble', text: `${sentence('command_48')}：${rule.nSpeed}` },
        { part: 'jink', text: sentence('Widget_ArmyCondition_Shanbi') + rule.nWit },
      ],
      [
        { part: 'lblTip1', text: sentence('Widget_ArmyCondiction_lblTip1'), ink: 'cap', prose: true },
        ...[...goodsNeeds(rule), ...buildingNeed(rule.nBuilding), ...scienceNeed(rule.nScience)].map(needLine),
        { part: 'time', text: sentence('Widget_ArmyCondiction_lblTip8'), more: TimeUtils.getLen(seconds) },
      ],
    );
  }
}
