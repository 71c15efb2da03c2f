/*
 * Plays small stories through the quests, gift days and codes of lords: each test makes its own
 * lords, lets them act or changes their state, and compares what the quest lists and handlers then
 * answer. Days and months go by through passTime. Many expectations gather calls in one array;
 * these run from left to right and build on each other, so their order matters.
 */
import { expect, test } from 'vitest';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import award from '../modules/award.ts';
import firstcharge from '../modules/firstcharge.ts';
import town from '../modules/town.ts';
import welfare from '../modules/welfare.ts';
import { accounts, newLord } from '../testing/lords.ts';
import { capture } from '../war/captives.ts';
import { cities, citiesOf } from '../world/cities.ts';
import { passTime } from '../world/clock.ts';
import type { Player } from '../world/player.ts';
import { did } from './deeds.ts';
import { earn } from './economy.ts';
import { find, generalsOf, give } from './estate.ts';
import { lettersOf } from './letters.ts';
import { questsOf, reward } from './quests.ts';
import { learn } from './talents.ts';
import { buildingsOf } from './works.ts';

/**
 * A quest whose reward was taken drops out of questsOf, so this gives those that are finished and
 * still unpaid.
 */
const ready = (player: Player, type: number): number[] => questsOf(player, type).filter(({ finished }) => finished).map(({ id }) => id);
const DAY = 86400;

test('quests of a day and of a month begin anew with it, the others are done once', () => {
  const player = newLord('刘备');
  const [REPUTE, PAID_TODAY, PAID_THIS_MONTH, POINTS, TITLE] = [12, 13, 19, 20, 4];
  const all = () => [REPUTE, PAID_TODAY, PAID_THIS_MONTH, POINTS].map((type) => ready(player, type).length);
  const home = citiesOf(player)[0].id;
  did(player, 'pay', 1000);
  earn(player, { points: 30, repute: 5000 });
  expect(all()).toEqual([2, 4, 1, 2]);
  // The second call fails because the first has marked the quest of this day as taken. The title
  // needs no deed, since 5000 repute in the purse is enough.
  expect([reward(player, home, PAID_TODAY, 1), reward(player, home, PAID_TODAY, 1), reward(player, home, TITLE, 1)].map(Boolean)).toEqual([true, false, true]);

  // No month is longer than 31 days, so this surely ends both the day and the month.
  passTime(31 * DAY);
  expect(all()).toEqual([0, 0, 0, 0]);
  did(player, 'pay', 100);
  // Quest 1 of the day can be earned again though its reward was taken before, while title 1 stays
  // taken and the list begins with 2.
  expect([ready(player, PAID_TODAY), questsOf(player, TITLE)[0].id]).toEqual([[1], 2]);
  expect(firstcharge.NET_COMM_FIRSTCHARGE_INFO(player)).toMatchObject({ nFirstMoney: 1100, nMonthMoney: 100 });
});

test('a day away ends a run of gift days as one without all gifts does, and a gift that is earned stays', () => {
  const player = newLord();
  const run = () => {
    const { nSecret, nThirtyDays } = award.NET_COMM_ONLINEGIFT_INFO(player);
    return [nSecret, nThirtyDays];
  };
  const takeAll = () => {
    // A negative nItem means that no gift is left for now. Each gift falls due only after its
    // nRestTime, so the clock moves first.
    while (award.NET_COMM_ONLINEGIFT_INFO(player).nItem >= 0) {
      passTime(award.NET_COMM_ONLINEGIFT_INFO(player).nRestTime);
      expect(award.NET_COMM_ONLINEGIFT_TAKEGIFT(player).nResult).toBe(1);
    }
    return run();
  };
  const after = (days: number) => {
    passTime(DAY * days);
    return run();
  };
  // One day on, the run still stands at 13, as all gifts were taken the day before. The next day
  // passes without any and ends it, but the 7 stays because its gift is earned.
  expect([takeAll(), after(1), after(1)]).toEqual([[7, 13], [7, 13], [7, 0]]);
  // Taking the secret gift starts its count anew. At 2 nothing is earned yet, so two days away
  // bring both counts to 0.
  expect([award.NET_COMM_ONLINEGIFT_TAKESCRET(player, { type: 1 }).nResult, takeAll(), after(1), takeAll(), after(2)]).toEqual([1, [1, 1], [1, 1], [2, 2], [0, 0]]);
});

test('who is new begins with one city, and is entrusted with a second one when he governs it well', () => {
  const player = Object.assign(newLord('刘协'), { logins: 1 });
  expect(town.NET_COMM_GOD_EVIL_NPC_INFO(player)).toEqual({ nPassLevel: 0, npcArr: [] });
  const [FIRST_STEPS, PROMOTION] = [1, 14];
  const [{ id: home }] = citiesOf(player);
  const claim = () => [!!reward(player, home, FIRST_STEPS, PROMOTION), citiesOf(player).length, lettersOf(player)[0].title];
  // Has to be claimed before the town hall grows, to show that the reward is refused until then.
  const before = claim();
  find(buildingsOf(player, home), 'type', C.BUILDING_CAPTAIN)!.level = 5;
  expect([before, claim(), claim()]).toEqual([[false, 1, '欢迎来到建安'], [true, 2, '兼领新野'], [false, 2, '兼领新野']]);
});

test('what is asked of a lord may stand in any of his cities, and whoever has founded one gets the promised town besides', () => {
  const player = Object.assign(newLord('刘表'), { logins: 1 });
  const [{ id: home }] = citiesOf(player);
  const colony = { id: home + 2, name: '小沛', owner: player, loyal: 80 };
  // A city must stand both in the map of all cities and in its owner's list.
  cities.set(colony.id, colony);
  citiesOf(player).push(colony);
  // The highest town hall of all his cities counts, so level 10 here fulfils quest 14, which asks
  // for 5, and quest 18, which asks for 10.
  find(buildingsOf(player, colony.id), 'type', C.BUILDING_CAPTAIN)!.level = 10;
  expect(ready(player, 1)).toEqual(expect.arrayContaining([14, 18]));
  reward(player, home, 1, 14);
  expect(citiesOf(player).map(({ name }) => name)).toEqual(['刘表', '小沛', '新野']);
});

test('a beast that has been won stays won when it serves a general', () => {
  const player = Object.assign(newLord('孟获'), { logins: 1 });
  const [TIGER, PETS] = [7501, 22];
  give(player, TIGER);
  expect(ready(player, PETS)).toEqual([1]);
  // Learning takes the tiger out of the bag, so from here on the quest is fulfilled by the
  // general's pet.
  expect(learn(player, 'pet', generalsOf(player)[0].nId, TIGER, 0)).toMatchObject({ type: 1 });
  expect(ready(player, PETS)).toEqual([1]);
});

test('friends bring friends by codes that come by letter', () => {
  const [host, guest] = [newLord('曹操'), newLord('荀彧')];
  const answer = (name: 'COMMEND' | 'TIECOMMEND' | 'NEWERCARD', player: Player, code = '') => (welfare as Answers)[`NET_COMM_WELFARE_${name}`]!(player, { code }, accounts);
  const codeIn = (player: Player, title: string) => /\d{8}/.exec(lettersOf(player).find((letter) => letter.title === title)!.text)![0];
  expect([answer('COMMEND', host), answer('COMMEND', host)]).toEqual([1, -2]);
  const code = codeIn(host, '推荐码');
  // His own code is refused with -3. The guest has no quests of kind 9 until he has given the
  // code, and a second try gives -2.
  expect([answer('TIECOMMEND', host, code), questsOf(guest, 9), answer('TIECOMMEND', guest, code), answer('TIECOMMEND', guest, code)]).toEqual([-3, [], 1, -2]);
  expect([ready(host, 10), questsOf(guest, 9).length]).toEqual([[1], 5]);

  const card = codeIn(guest, '欢迎来到建安');
  // Another's card gives -3, an unknown one -4, and one already used -5.
  expect([answer('NEWERCARD', host, card), answer('NEWERCARD', host, 'x'), answer('NEWERCARD', guest, card), answer('NEWERCARD', guest, card)]).toEqual([-3, -4, 1, -5]);
});

test('whoever is wanted is caught once the lord is known well enough', () => {
  const player = newLord('孙坚');
  capture(player);
  expect(ready(player, 21)).toEqual([]);
  earn(player, { repute: 3200 });
  for (let i = 0; i < 3; i++) capture(player);
  expect(ready(player, 21)).toEqual([1, 2]);
});
