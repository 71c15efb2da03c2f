import { expect, test } from 'vitest';
import { FightGeneralVo } from './FightGeneralVo';
import { FightReportVo } from './FightReportVo';
import { FightVo } from './FightVo';
import { stepsOf } from './steps';

/** Armies 11 and 12 of 1000 soldiers against 21 to 25 of 400. */
const play = (...records: Partial<FightReportVo>[]) => {
  const army = (id: number) => Object.assign(new FightGeneralVo(), { id, total: id < 20 ? 1000 : 400, practiceLevel: id === 25 ? 100 : 0 });
  return stepsOf(Object.assign(new FightVo(), {
    attacker: [11, 12].map(army), defender: [21, 22, 23, 24, 25].map(army), battleReport: records.map((record) => Object.assign(new FightReportVo(), record)),
  }));
};

test.each<[what: string, records: Partial<FightReportVo>[], hits: (readonly [army: number, by: string, amount: number, left: number])[][], freezes?: number[]]>([
  ['nobody loses more than he has', [{ attkId: 11, defendId: 21, attHarm: 300, defHarm: 50 }, { attkId: 12, defendId: 21, attHarm: 300, defHarm: -1 }],
    [[[21, 'strike', -300, 100], [11, 'answer', -50, 950]], [[21, 'strike', -300, 0], [12, 'answer', 0, 1000]]]],
  ['skills take and heal, but not who has fallen', [
    { attkId: 11, attSkill: 5, attParam: 90, defendId: 21, attHarm: 10, defSkill: 31, defParam: 30 }, { attkId: 11, attSkill: 31, attParam: 20, defendId: 21, attHarm: 400, defSkill: 31, defParam: 30 },
  ], [[[21, 'skill', -90, 310], [21, 'strike', -10, 300], [21, 'reply', 30, 330]], [[11, 'skill', 20, 1020], [21, 'strike', -400, 0], [21, 'reply', 30, 0]]]],
  ['fire, ice and a horse', [{ attkId: 11, attSkill: 66, defendId: 21, attHarm: 1, defSkill: 65, defendId2: '22,99', attHarm2: '2,9', attHorseTarget: 23, attHorseHarm: 3, attId2: '12', defHarm2: '4', defHarm: 5 }],
    [[[22, 'spread', -2, 398], [23, 'horse', -3, 397], [12, 'replySpread', -4, 996], [21, 'strike', -1, 399], [11, 'answer', -5, 995]]], [11, 12]],
  ['two beasts together, a third alone', [
    { attkId: 11, attGodSkill: 1, godTargets: '22,21,24', attGodParam: '-1,300,-1' }, { attkId: 11, attGodSkill: 2, godTargets: '25,22,24,23', attGodParam: '10,200,-1,-1' },
    { attkId: 11, attGodSkill: 13, godTargets: '11,12', attGodParam: '40,0' },
  ], [[[21, 'beast', -300, 100], [22, 'beast', -200, 200], [24, 'beast', 0, 400], [23, 'beast', 0, 400], [25, 'beast', -10, 390]], [[11, 'beast', 40, 1040]]]],
  ['a tiger, from which one slips away', [{ attkId: 11, defendId: 21, hejiType: 3, onGens: '22,25', attHarm: 7, defHarm: -1 }], [[[21, 'strike', -7, 393]]], [22]],
  ['joint attacks: who is struck may answer them all, but for a tiger and who has awoken', [1, 2, 3, 4, 5, 6, 7, 8].map((hejiType) => ({
    attkId: 11, attSkill: 66, defendId: 21, hejiType, attHarm: 7, defHarm: 90, defendId2: '22', attHarm2: '5', attHorseTarget: 23, attHorseHarm: 3,
  })), [
    [[21, 'strike', -7, 393], [11, 'answer', -90, 910]], [[21, 'strike', -7, 386], [11, 'answer', -90, 820]], [[21, 'strike', -7, 379]], [[21, 'strike', -7, 372], [11, 'answer', -90, 730]],
    [[21, 'strike', -7, 365]], [[21, 'strike', -7, 358], [11, 'answer', -90, 640]], [[22, 'spread', -5, 395], [21, 'strike', -7, 351]], [],
  ], [21, 21]],
  ['who is not on the field does nothing', [{ attkId: 99, defendId: 21, attHarm: 7 }, { attkId: 11, defendId: 99, attHarm: 7 }], []],
])('%s', (_, records, hits, freezes = []) => {
  const steps = play(...records);
  expect(steps.map((step) => step.hits.map(({ army, by, amount, left }) => [army, by, amount, left]))).toEqual(hits);
  expect(steps.flatMap((step) => step.freezes)).toEqual(freezes);
});

test('armies thaw once in each new round', () => {
  const strike = { attkId: 11, defendId: 21, attHarm: 1 };
  expect(play({ ...strike, round: 2 }, { ...strike, round: 2 }, { ...strike, round: 5 }, { ...strike, round: 5 }).map(({ thaws }) => thaws)).toEqual([false, false, true, false]);
});
