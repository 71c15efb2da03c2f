/*
 * Shows a horse with its attributes, its times and, if it has a rider, the demands of its next
 * training. refresh finds the horse by id and its rule by nType, then fills one head and up to
 * three blocks. horseStats computes the attribute lines and is exported, so they can be had
 * without the tip; training supplies the last block.
 */
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { HORSE_ADDED, HorseData } from '../../models/HorseData';
import { PropDictModel } from '../../models/PropDictModel';
import { nextTraining } from '../../models/stable/training';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import type { HorseRule } from '../../rules/records';
import { LinesTip, type TipLine } from './LinesTip';
import { qualityOf } from './quality';

// Own value, growth, caption and the part that shows the growth.
const STATS = [
  ['fForce', 'fForceAdd', 'Widget_HorseTip_3', 'lblForce', HorseData.PROPERTY_TYPE_FORCE],
  ['fWit', 'fWitAdd', 'Widget_HorseTip_3_1', 'lblWit', HorseData.PROPERTY_TYPE_WIT],
  ['fPower', 'fPowerAdd', 'Widget_HorseTip_3_2', 'lblPower', HorseData.PROPERTY_TYPE_POWER],
  ['fCommand', 'fCommAdd', 'Widget_HorseTip_3_3', 'lblCommand', HorseData.PROPERTY_TYPE_COMMAND],
  ['fQuick', 'fSpeedAdd', 'Widget_HorseTip_3_6', 'lblQuick', HorseData.PROPERTY_TYPE_QUICK],
] as const;

/** What a horse adds to each attribute of its rider; what water adds for a while; and how it grows. */
export function horseStats(horse: HorseData, rule: HorseRule): { part: string; text: string; extra: string; more: string }[] {
  // The same caption precedes every growth figure, so it is looked up once.
  const growth = sentence('Widget_HorseTip_3_5');
  const stats = STATS.map(([own, grows, caption, part, type], i) => {
    // HORSE_ADDED is matched by index and must keep the order of STATS. Only the share of the
    // special equipment is rounded down: 3 plus 4.8 gives 3 + 4 = 7.
    const added = horse[HORSE_ADDED[i]] + Math.floor(horse.getHorseSpecialEquipsAddedProperty(type));
    // Water raises the horse's own value alone, not what was added to it. Without water the empty
    // string makes TipRow write no extra.
    const extra = horse.bWater ? `+${(horse[own] * HorseData.HORSE_ANGRY_ADD).toFixed(1)}` : '';
    // The total stands first and the added share in brackets: an own value of 20.5 with 7 added
    // reads 27.5(7).
    return { part, text: `${sentence(caption, (horse[own] + added).toFixed(1)).trim()}(${added})`, extra, more: growth + rule[grows] };
  });
  // Speed stands outside STATS because it follows the level directly: it shows nLevel and a fixed
  // growth of 1.
  return [...stats, { part: 'lblSpeed', text: sentence('Widget_HorseTip_3_4', horse.nLevel).trim(), extra: '', more: `${growth}1` }];
}

/** A horse: what it gives to its rider, and what its next training takes. */
export class HorseTip extends LinesTip<{ horseId: number }> {
  refresh(): void {
    const horse = HorseArrModel.getHorseById(this._data.horseId);
    const rule = horse && Ini_Rules.ruleHorseDict[horse.nType];
    // A horse that is gone, or whose type has no rule, ends here before fill, so show finds no
    // lines and hides the tip.
    if (!horse || !rule) return;
    // Can be undefined for a horse without a rider; the head then says so, and the last block
    // stays empty and is skipped.
    const rider = GeneralArrModel.getGeneralById(horse.nGenId);
    this.fill(
      {
        name: sentence('Widget_HorseTip_4', horse.strName, horse.nLevel),
        ink: horse.bWater ? 'rare' : 'plain',
        picture: `horse_${rule.nHeadPic}_1`,
        quality: qualityOf(Ini_Rules.ruleHorseDict, rule, ({ nMoney }) => nMoney),
        lines: [
          { part: 'labBindGen', text: rider ? sentence('Widget_HorseTip_7', rider.strName) : sentence('Widget_HorseTip_8') },
          { part: 'labBind', text: sentence(Math.floor(rule.nBind) === 1 ? 'Widget_HorseTip_1' : 'Widget_HorseTip_9') },
        ],
      },
      [
        { part: 'txtProp', text: sentence('Widget_HorseTip_2'), ink: 'cap', prose: true },
        ...horseStats(horse, rule),
      ],
      [
        { part: 'labResTime', text: sentence('Widget_HorseTip', TimeUtils.getLen(horse.nWaterTime, false)) },
        ...(horse.nRestTime > 0 ? [{ part: 'labTrainTime', text: sentence('Widget_HorseTip_6') + TimeUtils.getLen(horse.nRestTime, false), ink: 'warn' }] : []),
        { part: 'txt', text: sentence('Widget_HorseTip_5', rule.strIntro), prose: true },
      ],
      rider ? this.training(horse) : [],
    );
  }

  private training(horse: HorseData): TipLine[] {
    const next = nextTraining(horse);
    // No next training means one closing line in place of demands.
    if (!next) return [{ part: 'upgradeTxt', text: sentence('Widget_HorseUpdataCondition_4'), ink: 'good', prose: true }];
    const { rice, item } = next;
    // Rice is measured against the current city, the item against the props held. The item line is
    // left out where the training asks for none.
    return [
      { part: 'upgradeTxt', text: `${sentence('Widget_HorseUpdataCondition')}：`, ink: 'cap', prose: true },
      { part: 'upgradeTxt', text: sentence('Widget_HorseUpdataCondition_1') + rice, met: rice <= UserInfoModel.objCity.nRice },
      ...(item ? [{ part: 'upgradeTxt', text: `${Ini_Rules.rulePropDict[item.type]?.strName}：${item.num}`, met: PropDictModel.bHavePorpNumByType(item.type) >= item.num }] : []),
    ];
  }
}
