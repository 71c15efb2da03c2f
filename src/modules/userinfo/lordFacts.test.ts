import { beforeAll, expect, test } from 'vitest';
import { gatherTexts } from '../../../tools/lang';
import { CityArrModel } from '../../models/CityArrModel';
import { LangPack2 } from '../../rules/LangPack2';
import { headsFor, keeps, protectedDays, stateText } from './lordFacts';

beforeAll(() => LangPack2.config(gatherTexts().Language));

test('a newcomer is protected for ten days', () => {
  const at = (days: number): number => Date.UTC(2024, 2, 5) + days * 86_400_000;
  expect([0.625, 9, 11].map((days) => protectedDays('2024.3.5', at(days)))).toEqual([9, 1, 0]);
  expect([[0, true], [0, false], [1, false], [4, true], [100, true]].map(([state, red]) => stateText(state as number, red as boolean, () => 3)))
    .toEqual(['红名', '正常', '新手保护期,剩余3天', '尚方宝剑', undefined]);
});

test('the city in which he is, that of his chief general and the main city stay', () => {
  CityArrModel.arrCitys = [1, 2, 3, 4].map((id) => ({ id })) as never;
  expect([1, 2, 3, 4].map((id) => keeps(id, 2, 3))).toEqual(['Dlg_UserInfo_onRequestDestroyCity_1', 'Dlg_UserInfo_onRequestDestroyCity', 'Dlg_UserInfo_onRequestDestroyCity_2', undefined]);
  CityArrModel.arrCitys = [];
});

test('a lord is offered other heads than his own', () => {
  expect([headsFor(1, 48), headsFor(0, 48).length, headsFor(0, 3).slice(0, 3)]).toEqual([[46, 47, 49, 50], 52, [1, 2, 4]]);
});
