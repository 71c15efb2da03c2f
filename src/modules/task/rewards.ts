import { parsePropObj } from '../../models/parsePropObj';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import type { TaskRule } from '../../rules/records';
import { ofKind } from '../../ui/controls/goods';
import { BuildLandTip } from '../../ui/tips/simpleTips';
import type { About } from '../../ui/tips/TipsUtils';

/** The goods of a city that a quest can bring, with their names. */
const GOODS = { nGold: 'source_1', nRice: 'source_2', nWood: 'source_3', nIron: 'source_4' } as const;

/** One thing that a quest brings. */
export interface Prize {
  picture: string;
  name: string;
  amount: number;
  /** What the pointer learns of it. */
  about: About;
  /** Which of the city's goods it is. */
  good?: keyof typeof GOODS;
}

/** Item numbers below 0 stand for something else. */
const SOULS = -100;

export function prizesOf(rule: TaskRule | undefined): Prize[] {
  if (!rule) return [];
  const goods = (Object.keys(GOODS) as (keyof typeof GOODS)[]).map((good) => ({ picture: `icon_buy_${good.slice(1).toLowerCase()}`, name: sentence(GOODS[good]), amount: Number(rule[good]), good }));
  const item = parsePropObj(rule.nProp);
  const itemRule = item && Ini_Rules.rulePropDict[item.type];
  const general = Ini_Rules.ruleGeneralDict[rule.nGen];
  return [
    ...goods,
    { picture: `prop_${itemRule?.nPic}`, name: itemRule?.strName ?? '', amount: itemRule ? item!.num : 0, about: ofKind(itemRule) },
    { picture: 'realm_soul', name: sentence('GenStarUpgrade_GenSoul'), amount: Number(rule.nProp._) === SOULS ? Number(rule.nProp.$.num) : 0 },
    { picture: `head_${general?.nHeadPic}`, name: general?.strName ?? '', amount: general ? 1 : 0 },
    { picture: 'operator_btnLi', name: sentence('present_1'), amount: Number(rule.nAward) },
  ].filter(({ amount }) => amount > 0).map(({ about, ...prize }: Omit<Prize, 'about'> & { about?: About }) => ({ ...prize, about: about ?? [BuildLandTip, { tip: prize.name }] }));
}

/** What a reward brought, a line for each thing. */
export function gainsOf(rule: TaskRule, gifts: number): string[] {
  const got = sentence('awarHoliday5');
  const goods = Object.entries(GOODS).flatMap(([good, name]) => {
    const amount = rule[good as keyof typeof GOODS];
    return Number(amount) > 0 ? [`${got}${sentence(name)}${amount}`] : [];
  });
  const item = parsePropObj(rule.nProp);
  return [
    ...goods,
    ...(item ? [`${got}${itemName(item.type)}×${item.num}`] : []),
    ...(gifts > 0 ? [`${got}${sentence('present_1')}×${gifts}`] : []),
  ];
}

/** Why an answer is right, and what it brings: two columns in two lines. */
export function riddleSolved(rule: TaskRule & { strExplain: string }): string {
  const [gold, rice, wood, iron] = [rule.nGold, rule.nRice, rule.nWood, rule.nIron].map((amount) => Math.trunc(Number(amount)));
  const gap = ' '.repeat(Math.max(5 + String(rule.nWood).length - String(rule.nGold).length, 0));
  const item = parsePropObj(rule.nProp);
  const solved = sentence('Dlg_Task_encourageSuccessRiddle_1', rule.strExplain, gold + gap, rice, `${wood}     `, iron);
  return item ? solved + sentence('Dlg_Task_encourageSuccessRiddle', itemName(item.type)) : solved;
}
