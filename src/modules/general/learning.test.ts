import { expect, test } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GeneralData } from '../../models/GeneralData';
import type { SkillData } from '../../models/SkillData';
import { serveRules } from '../../models/testing/rules';
import { SkillEventType } from '../skill/SkillEventType';
import { raise } from './learning';

const nProp = { _: 0, $: { num: 0 } };
serveRules({ skill_condition: [{ nType: 1, nTopLV: 5, fUpgrade: 1, nProp: 1 }], skill_exp_condition: [{ nLevel: 2, nGold: 0, nExperience: 0, nProp, nProp2: nProp }] });

test.each([['an adjutant', { nAdjutantFlag: 1 }], ['who is on campaign', { nState: 2 }]])('%s raises only what his practice has opened', (_, state) => {
  const raised: number[] = [];
  GlobalMessage.getInstance().display = () => {};
  GEventDispatcher.instance.addEventListener(SkillEventType.NET_COMM_SKILL_UPGRADE_REQUEST, ({ skillId }) => raised.push(skillId), null);
  const general = Object.assign(new GeneralData(), { nId: 1, ...state });
  for (const nPos of [0, 1, 2, 6]) raise('skill', { nId: nPos, nType: 1, nLv: 1, nPos, nTieGen: 1 } as SkillData, general);
  expect(raised).toEqual([2, 6]);
});
