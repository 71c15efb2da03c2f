import { expect, test } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import type { SkillData } from '../../models/SkillData';
import { serveRules } from '../../models/testing/rules';
import { SkillEventType } from '../skill/SkillEventType';
import { canPay, flightOf, raise } from './learning';

const nProp = { _: 0, $: { num: 0 } };
const level = { nLevel: 2, nGold: 0, nExperience: 0, nProp, nProp2: nProp };
serveRules({
  skill_condition: [{ nType: 1, nTopLV: 5, fUpgrade: 1, nProp: 1 }], skill_exp_condition: [level],
  pet_condition: [{ nType: 1, nTopLV: 2, fUpgrade: 1.25, nProp: 1, nFlyType: 36 }], pet_exp_condition: [level],
});

test.each([['an adjutant', { nAdjutantFlag: 1 }], ['who is on campaign', { nState: 2 }]])('%s raises only what his practice has opened', (_, state) => {
  const raised: number[] = [];
  GlobalMessage.getInstance().display = () => {};
  GEventDispatcher.instance.addEventListener(SkillEventType.NET_COMM_SKILL_UPGRADE_REQUEST, ({ skillId }) => raised.push(skillId), null);
  const general = Object.assign(new GeneralData(), { nId: 1, ...state });
  for (const nPos of [0, 1, 2, 6]) raise('skill', { nId: nPos, nType: 1, nLv: 1, nPos, nTieGen: 1 } as SkillData, general);
  expect(raised).toEqual([2, 6]);
});

test('in a place of practice the last item decides, elsewhere none', () => {
  PropDictModel.dictProp = { 7: 2 };
  const pays = (nPos: number, ...items: [type: number, num: number][]): boolean =>
    canPay({ nPos } as SkillData, { gold: 0, exp: 5, items: items.map(([type, num]) => ({ type, num })) }, Object.assign(new GeneralData(), { nExp: 5 }));
  expect([pays(1, [7, 3]), pays(2, [7, 3]), pays(2, [6, 1], [7, 2]), pays(2, [7, 2], [6, 1]), pays(2)]).toEqual([true, false, true, false, true]);
});

test('a beast flies from its highest level on, in a place of practice', () => {
  const flies = (nPos: number, nLv: number) => flightOf('pet', { nType: 1, nPos, nLv } as SkillData)?.num;
  expect([flies(0, 2), flies(1, 2), flies(2, 1), flies(2, 2)]).toEqual([undefined, undefined, undefined, 12]);
});
