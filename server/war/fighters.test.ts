import { expect, test } from 'vitest';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { effectsOf, find, generalsOf } from '../lords/estate';
import { STATS, type Stat } from '../lords/gear';
import { allianceOf, found, LORE, sciencesOf as loreOf } from '../lords/unions';
import { buildingsOf, sciencesOf } from '../lords/works';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now } from '../world/clock';
import type { Player } from '../world/player';
import { sideOf } from './fighters';
import { beastsOf, type Spirit } from './morale';

const learn = (science: number) => (lord: Player) => void (find(sciencesOf(lord), 'nType', science)!.nLevel = 20);
const build = (type: number) => (lord: Player) => void buildingsOf(lord, citiesOf(lord)[0].id).push({ id: 0, land: 99, type, level: 20, done: 0 });
const use = (item: number) => (lord: Player) => void effectsOf(lord).set(item, now() + 60);
const tame = (beast: number) => (lord: Player) => void beastsOf(lord).set(beast, 20);
const study = (lore: keyof typeof LORE) => (lord: Player) => {
  found(lord, `${lord.nickname}盟`);
  find(loreOf(allianceOf(lord)!), 'type', LORE[lore])!.level = 20;
};
const none = (): void => {};

// Who leads spears is no rider.
test.each<[what: string, has: (lord: Player) => void, raised: Stat[], spirit?: Spirit, soldiers?: number]>([
  ['the wall of spears', learn(21), ['nCommand'], {}, 2], ['the charge', learn(22), ['nForce'], {}, 3], ['the volley', learn(23), ['nForce'], {}, 8],
  ['the charge, on foot', learn(22), []], ['his soldiers’ own science', learn(15), ['nForce', 'nCommand']],
  ['the art of siege at home', learn(10), []], ['the art of siege', learn(10), ['nForce'], { town: 'storm' }], ['the art of defence', learn(13), ['nCommand'], { town: 'hold' }],
  ['the spring of wisdom', build(C.BUILDING_ZHIHUIQUAN), ['nWit']], ['the statue of Nüwa', build(C.BUILDING_NVWAXIANG), ['nPower']], ['the tower of dragons', build(C.BUILDING_FEILONGTA), ['nQuick']],
  ['the embassy', build(C.BUILDING_UNION), ['nPower']], ['the walls', build(C.BUILDING_DEF), ['nCommand'], { town: 'hold' }],
  ['the golden card', use(C.PROP_JINYUEKA), ['nForce', 'nCommand']], ['ladders in the field', use(C.PROP_YUNTICHE), []], ['ladders', use(C.PROP_YUNTICHE), ['nForce'], { town: 'storm' }],
  ['the tiger', tame(1), ['nPower']], ['the dragon', tame(2), ['nForce']], ['arms of the alliance', study('attack'), ['nForce']], ['walls of the alliance', study('defence'), ['nCommand']],
  ['sky lanterns', none, ['nWit'], { schemes: [C.PROP_KONGMINGDENG] }], ['fire arrows', none, ['nForce'], { schemes: [C.PROP_LIEHUOJIAN] }],
  ['a speech without a ground for it', none, [], { inspiration: C.INSPIRE_ATK }], ['a speech', build(C.BUILDING_INSPIRE), ['nForce', 'nPower', 'nCommand'], { inspiration: C.INSPIRE_ALL }], ['a meal', build(C.BUILDING_INSPIRE), ['nPower'], { inspiration: C.INSPIRE_POW }],
])('%s raises what it promises and nothing else', (_, has, raised, spirit = {}, soldiers = 2) => {
  const lord = newLord();
  const strength = (own: Spirit) => sideOf(lord, [{ ...generalsOf(lord)[0], nArmType: soldiers }], own).generals[0];
  const before = strength(has === none ? {} : spirit);
  has(lord);
  const after = strength(spirit);
  expect(STATS.filter((stat) => after[stat] > before[stat])).toEqual(raised);
});

test('adjutants help in a battle until their lord leaves them out', () => {
  const lord = newLord();
  const leader = generalsOf(lord).find(({ nHasAdjutant }) => nHasAdjutant)!;
  const force = (): number => sideOf(lord, [leader]).generals[0].nForce;
  const aided = force();
  const unaided = ((lord.adjutants = 0), force());
  expect([aided > unaided, ((lord.adjutants = 1), force())]).toEqual([true, aided]);
});
