/*
 * Builds the hundred levels of practice by splitting each level into a realm and a step within it.
 * Names and tribulation values come from that split, while most costs follow the level itself.
 */
import type { PracticeRule } from '../../src/rules/records/index.ts';
import { days, items, levels, noItem, round } from '../table.ts';

/**
 * Also read by general_breach_condition.ts, which names its ten levels by the same order.
 */
export const realms = ['练气', '筑基', '结晶', '金丹', '具灵', '元婴', '化神', '悟道', '羽化', '登仙'];
const steps = '一二三四五六七八九十';

/** Ten realms of ten steps; a tribulation ends each of them. */
export default levels(100, (nLevel): PracticeRule => {
  // Level 37 lies in realm 4 with step 6, the seventh, and level 40 still belongs to realm 4 with
  // step 9.
  const realm = Math.ceil(nLevel / 10);
  const step = (nLevel - 1) % 10;
  // Only step 9 fills the breach and limit fields; they are 0 elsewhere. Level 60 gives nBreach 6,
  // but nLimitNum stops at 5. The time is capped at three days.
  return {
    nLevel,
    strName: `${realms[realm - 1]}境${steps[step]}阶`,
    strSName: `${realms[realm - 1]}${steps[step]}`,
    nUpgrade: 1 + nLevel / 50,
    nGold: round(2e5 * nLevel ** 1.6),
    nSoulNum: Math.ceil(nLevel / 5),
    nProp: items(39, Math.ceil(nLevel / 4)),
    nProp2: nLevel > 20 ? items(98, Math.ceil((nLevel - 20) / 8)) : noItem,
    nTime: Math.min(round(300 * nLevel ** 1.5), 3 * days),
    nArmNum: round(120 * nLevel ** 1.5),
    nAssistArm: round(30 * nLevel ** 1.4),
    nCuitiNum: realm + 1,
    nCuitiMod: realm / 10,
    nCuitiGold: round(1e5 * realm ** 1.8),
    nBreach: step === 9 ? realm : 0,
    nLimitNum: step === 9 ? Math.min(realm, 5) : 0,
    nLimitLevel: step === 9 ? nLevel : 0,
  };
});
