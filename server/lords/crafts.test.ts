/*
 * Checks what a lord gains and pays in draws, stone work, divine weapons, repairs and workshops,
 * by calling the handlers of the modules directly and reading the state that they leave behind.
 * Each test starts with a new lord and the id of his first city, so his bag, effects and equipment
 * can be bent to the case. He owns things from the start, so several cases note his counts first
 * and compare the difference afterwards. One case reads the rule tables alone.
 */
import { beforeEach, expect, test } from 'vitest';
import { gems, materials } from '../../data/materials';
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import equip from '../modules/equip';
import evil from '../modules/evil';
import jewel from '../modules/jewel';
import kingcity from '../modules/kingcity';
import town from '../modules/town';
import { newLord } from '../testing/lords';
import { sortie } from '../war/sorties';
import { wildArmy } from '../war/wild';
import { citiesOf } from '../world/cities';
import { now } from '../world/clock';
import type { Player } from '../world/player';
import { did } from './deeds';
import { enrich, stockOf } from './economy';
import { piecesOf } from './equipment';
import { bag, effectsOf, generalsOf, give } from './estate';
import { harnessOf } from './harness';
import { horsesOf } from './horses';
import { purseOf } from './purse';

let lord: Player;
let home: number;
beforeEach(() => {
  lord = newLord();
  home = citiesOf(lord)[0].id;
});

test('a free draw is earned by the whole of its task, and there is one a day', () => {
  const [FLY, FREE] = [3, 0];
  const draw = () => kingcity.NET_COMM_KINGCITY_BUILD_REFRESH(lord, { city: home, buildKind: FLY, refreshKind: FREE }).nResult;
  did(lord, 'transport', 5);
  did(lord, 'match');
  // Five transports and one match fulfil the task min(5/5, 1/2 rounded down) = 0 times. The second
  // match raises that to 1, and the day's only pass goes with the first draw that succeeds.
  expect(draw()).toBe(-1);
  did(lord, 'match');
  expect([draw(), draw()]).toEqual([1, -1]);
});

test('the golden cards of a month and of a year bring two more free draws, that of a week none', () => {
  const draws = [C.PROP_JINYUEKA, C.PROP_JINNIANKA, C.PROP_JINZHOUKA].map((card) => {
    // Without this the card of the round before would still run, and the week's card would seem to
    // bring two draws as well.
    effectsOf(lord).clear();
    effectsOf(lord).set(card, now() + 99);
    return kingcity.NET_COMM_KINGCITY_BUILD_INFO(lord).nVipNum;
  });
  expect(draws).toEqual([2, 2, 0]);
});

test('three attribute stones become one, and one that is taken off is back in the bag', () => {
  const held = () => [301, 302, 311].map((stone) => bag(lord).get(stone) ?? 0);
  bag(lord).set(301, 7);
  // These are the counts of 302 and 311 before the work. That of 301 is known: of 7 stones two
  // merges use 6 and leave 1.
  const [, merged, worn] = held();
  jewel.NET_COMM_ATTR_STONE_MERGE(lord, { type: 301, num: 2 });
  jewel.NET_COMM_ATTR_STONE_TAKEOFF(lord, { kind: 32, pos: 0 });
  expect(held()).toEqual([1, merged + 2, worn + 1]);
});

test('points beyond the goal of a divine weapon count for the next one, and a battle gives the repute that its result names', () => {
  const { nType, nKind } = rules.exchange_evil_prop.find(({ nKind: kind }) => kind === 3)!;
  const [gem] = rules.prop.filter(({ nSubKind, nOutput }) => nSubKind === 26 && Number(nOutput) > 0);
  enrich(lord);
  // Rounded up, so that the gems pass the goal of 1000 and leave a rest: at 30 points each, 37
  // gems would make 1110.
  const num = Math.ceil(1100 / Number(gem.nOutput));
  give(lord, gem.nType, num);
  give(lord, 301, 1);
  give(lord, 9, 9999);
  const offer = { nEvilKind: nKind, nEvilType: nType, equips: [{ id: gem.nType, num }], nAttrType: 301, nAttrNum: 1, nNeedProp: 0, nPetType: 0, nHorseId: 0 };
  // Nobody gives away what a general rides or wears.
  const ridden = horsesOf(lord).find(({ nGenId }) => nGenId !== -1)!.nId;
  // Kind 1 takes equipment and kind 2 harness, so the index of the list gives the kind.
  const worn = [piecesOf(lord), harnessOf(lord)].map((pieces, i) => {
    const { nId: id } = [...pieces].find(({ nTieGen }) => nTieGen !== -1)!;
    return { nEvilKind: i + 1, nEvilType: rules.exchange_evil_prop.find(({ nKind: kind }) => kind === i + 1)!.nType, equips: [{ id, num: 1 }] };
  });
  // Each of these swaps something tied to a general into the offer that succeeds below. They run
  // first, while the gems are still in the bag, so that a lack of gems cannot be what refuses
  // them.
  expect([{ nHorseId: ridden }, ...worn].map((more) => evil.NET_COMM_USER_EVIL_PROP_EXCHANGE(lord, { ...offer, ...more }).nResult)).toEqual([-1, -1, -1]);
  const { nScore } = evil.NET_COMM_USER_EVIL_PROP_EXCHANGE(lord, offer) as { nScore: number };
  expect(nScore).toBeGreaterThan(1050);
  expect(evil.NET_COMM_USER_EVIL_PROP_AWARD(lord, { nEvilKind: nKind, nEvilType: nType })).toMatchObject({ nResult: 1, nScore: nScore - 1000 });

  const before = purseOf(lord).repute;
  const { battle } = sortie(lord, generalsOf(lord).slice(1, 6), wildArmy('心魔', 1), 0);
  // The second check keeps a battle that names no repute from passing as 0 equal to 0.
  expect([purseOf(lord).repute - before, Number(battle[3][3]) > 0]).toEqual([battle[3][3], true]);
});

test('all that is worn out is repaired but what is away, in a place that awakening opened, or beyond repair', () => {
  enrich(lord);
  const [there, away] = generalsOf(lord).filter(({ nPos }) => nPos > 0);
  away.nState = C.GEN_STATE_CAMPAIGN;
  const worn = piecesOf(lord).filter(({ nTieGen }) => nTieGen === there.nId || nTieGen === away.nId);
  // What the two generals wear drops to 0, and every other piece to 1.
  for (const piece of piecesOf(lord)) piece.nEnduring = Number(!worn.includes(piece));
  const [first, second, third] = worn.filter(({ nTieGen }) => nTieGen === there.nId);
  second.nPos = 1;
  third.nDurMax = 1;
  const hammers = bag(lord).get(C.PROP_XIULICHUI)!;
  const { arr = [] } = equip.NET_COMM_EQUIP_ALLREPAIR(lord, { city: home, assist: 0 });
  const ids = arr.map((piece) => piece.equip);
  // Hammers are held against the length of the answer, one for each piece mended, because pieces
  // outside this case may be mended too.
  expect([ids.includes(first.nId), [second, third, ...worn.filter(({ nTieGen }) => nTieGen === away.nId)].some(({ nId }) => ids.includes(nId)), hammers - bag(lord).get(C.PROP_XIULICHUI)!]).toEqual([true, false, arr.length]);
});

test('whatever can be blended is good for some piece of equipment', () => {
  const used = rules.equip_merge.flatMap(({ nMat, nTreasure }) => [nMat, nTreasure]);
  // A group names its first type, and the others follow it one by one, so the name at index i
  // belongs to type first + i.
  expect([...materials, gems].flatMap(([first, names]) => names.filter((_, i) => !used.includes(first + i)))).toEqual([]);
});

test('a workshop that lacks something makes nothing and takes nothing', () => {
  enrich(lord);
  const [{ nPet, nType2, nNum }] = rules.pet_merge;
  const make = (times: number) => town.NET_COMM_PET_MIX(lord, { city: home, id: nPet, num: times }).nPetNum;
  const stock = () => [bag(lord).get(nPet), bag(lord).get(nType2), stockOf(lord, home).nGold];
  // One short of what two would need: with nNum at 5 he holds 9, so two are refused for want of a
  // tenth, and making one leaves 4.
  bag(lord).set(nPet, 2 * nNum - 1);
  const before = stock();
  // The stock is read last, after the three refusals, since the entries of the list are worked out
  // from left to right.
  expect([make(2), make(0), make(-1), stock()]).toEqual([0, 0, 0, before]);
  expect([make(1), bag(lord).get(nPet)]).toEqual([1, nNum - 1]);
});
