/*
 * Puts the household model through its paces with small rule tables, a fixed clock and an empty
 * bag. Before each test the default household is read in anew; the tests then change it through
 * its public methods and compare the answers. Warnings to the player are caught in a list, so that
 * a test can check both the answer and the words.
 */
import { beforeEach, expect, test } from 'vitest';
import { GlobalMessage } from '../core/GlobalMessage';
import { WorldTimer } from '../core/WorldTimer';
import { ConstantGlobal as C } from '../rules/ConstantGlobal';
import { LangPack2 } from '../rules/LangPack2';
import { PrincessModel, type HouseholdReply } from './PrincessModel';
import { PropDictModel } from './PropDictModel';
import { PrincessTalkUtils } from './PrincessTalkUtils';
import { serveRules } from './testing/rules';
import { UserInfoModel } from './UserInfoModel';

serveRules({
  princess: [{ nId: 2415, strName: '貂蝉', nSkill: 1, nUpgrade: 1.5 }],
  princess_skill: [{ nType: 1, strName: '倾城', nForces: 10, nWit: 1, nPower: 0, nCommand: 0, nSpeed: 0 }],
  princess_title: Array.from({ length: 31 }, (_, nTitle) => ({ nTitle, strName: `t${nTitle}`, strPosition: '', nFeel: 101 * nTitle, nUpgrade: 0.1 })),
  princess_child: [{ nType: 3, strName: '阿斗', nKind: 1 }],
  princess_msg: [104, 107, 108, 117, 119, 120, ...Array.from({ length: 20 }, (_, i) => 201 + i), 301, 303, 304].map((nId) => ({ nId, strDesc: `message ${nId}` })),
});
// In each text the key's digit is at index 0 and the word at index 2, so '8=岁' becomes the entry
// princess_child8.
LangPack2.config(['8=岁', '9=月'].map((text) => `"princess_child${text[0]}"\n[${text[2]}]\n\n`).join(''));

const NOW = 1.8e9;
const WEEK = 604800;
const house = PrincessModel.instance;
const hints: string[] = [];
GlobalMessage.getInstance().display = (text) => hints.push(text);

const princess = (more = {}) => ({ nType: 2415, nStatus: 0, nEvaluate: 1, nTitle: 2, nFeel: 454, nLuckNum: 0, nChildType: 0, nCreateTime: 0, ...more });
const household = (more: Partial<HouseholdReply> = {}): HouseholdReply => ({
  nShowNum: 1, nShowFreeNum: 0, nJewelryOpen: 0, arrPrincess: [princess()], arrJewel: [{ nPropType: 401, nPropNum: 2 }],
  arrJewelryPrice: [{ nPropType: 401, nPropPrice: 30 }], ...more,
});

beforeEach(() => {
  // The clock is set before the household is read, since children's ages are reckoned while
  // reading. It takes milliseconds, while NOW is in seconds.
  WorldTimer.initTime(NOW * 1000);
  PropDictModel.clear();
  // Emptied in place, because the display function above goes on pushing into this very array.
  hints.length = 0;
  house.updatePrincessInfo(household());
});

test('a princess gives more with each title, and her texts follow', () => {
  // Three shares of a tenth are three tenths.
  expect([house.getAddForce(2415, 2), house.getAddForce(2415, 9), house.getAddWit(2415, 2), house.getAddForce(99, 1)]).toEqual([3, 10, 0, 0]);
  house.updateTitleNum(2415, 9);
  expect(house.princessInfoDic[2415]).toMatchObject({ title: 9, level: 't9', addForce: '+10', skill: '倾城+9%', netData: { nTitle: 9 } });
  house.updateTitleNum(99, 9);
  expect(house.princessInfoArr).toHaveLength(1);
});

test('she rises when her favour is enough, up to the last title', () => {
  // 3 × 101 × 1.5 = 454.5
  expect(house.isPrinessCanUpgrade(2415)).toBe(true);
  // 454.5 is cut to 454, so the default favour just suffices and 453 is one short.
  house.updateFeelNum(2415, 453);
  expect(house.isPrinessCanUpgrade(2415)).toBe(false);
  house.updateFeelNum(2415, 1e9);
  house.updateTitleNum(2415, 30);
  expect([house.isPrincessTopLv(2415), house.isPrinessCanUpgrade(2415)]).toEqual([true, false]);
});

test('children are born, and grow by the server\'s clock', () => {
  const child = (weeks: number) => {
    house.updatePrincessInfo(household({ arrPrincess: [princess({ nChildType: 3, nCreateTime: NOW - weeks * WEEK })] }));
    return house.childInfoArr[0]?.strOld;
  };
  // Months have four weeks: 47 weeks are 11 whole months, 48 a year, 52 thirteen months. A birth
  // one week ahead gives no child yet.
  expect([-1, 3, 4, 47, 48, 52].map(child)).toEqual([undefined, '0岁', '1月', '11月', '1岁', '1岁1月']);
  expect([house.princessInfoArr[0].child, house.childInfoDic[3].name]).toEqual([3, '阿斗']);
});

test('what does not go is explained', () => {
  expect([house.isLuckPropEnough(2415), hints]).toEqual([false, ['message 117']]);
  PropDictModel.propIncrease(C.PROP_JINLIHE);
  expect(house.isLuckPropEnough(2415)).toBe(true);
  house.updateLuckNum(2415, 1);
  UserInfoModel.nMoney = 0;
  // The question answered with yes in between left no hint, so this one is the second.
  expect([house.isLuckPropEnough(2415), hints[1]]).toEqual([false, 'message 119']);
  expect([house.isShowFeiziEnough(), house.isShowPropEnough()]).toEqual([false, false]);
  // One princess is there already; 23 more make 24, a full house.
  for (let i = 1; i < 24; i++) house.addPrincess({ nType: 2415 + i, nEvaluate: 1 });
  expect([house.isShowFeiziEnough(), hints.at(-1)]).toEqual([true, 'message 120']);
});

test('jewelry is counted and priced', () => {
  house.updateJewelNum(401, 3);
  house.updateJewelNum(402, 4);
  expect([house.allJewelNum(), house.getJewelNumByType(402), house.nJewelOpen]).toEqual([7, 4, 401]);
  Object.assign(UserInfoModel, { nMoney: 60, nPresent: 59 });
  // Two pieces cost exactly 60: the ingots suffice, 59 presents do not. Without a price the answer
  // is no, even for a count of 0.
  expect([house.isBuyJewelMoneyEnought(401, 2), house.isBuyJewelMoneyEnought(401, 2, 2), house.isBuyJewelMoneyEnought(999, 0)]).toEqual([true, false, false]);
});

test.each([
  ['getNoGirlTalk', [104]], ['getJewelRanTalk', [107, 108]], ['getLuckRanTalk', Array.from({ length: 20 }, (_, i) => 201 + i)],
  ['getShowRanTalk', [301]], ['getMasterRanTalk', [303]], ['getChildViewRanTalk', [304]],
] as const)('%s says each of its lines', (name, ids) => {
  // If the lines are equally likely, 500 draws leave next to no chance that one of twenty stays
  // unsaid. Comparing sets also catches a line that does not belong.
  expect(new Set(Array.from({ length: 500 }, () => PrincessTalkUtils[name]()))).toEqual(new Set(ids.map((id) => `message ${id}`)));
});
