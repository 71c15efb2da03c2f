import { beforeEach, expect, test } from 'vitest';
import { rules } from '../../data/rules/index.ts';
import kingcity from '../modules/kingcity';
import town from '../modules/town';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import type { Player } from '../world/player';
import { did } from './deeds';
import { enrich, stockOf } from './economy';
import { bag } from './estate';

let lord: Player;
let home: number;
beforeEach(() => {
  lord = newLord();
  home = citiesOf(lord)[0].id;
});

test('a free draw is earned by the whole of its task, and there is one a day', () => {
  const [FLY, FREE] = [3, 0];
  const draw = () => kingcity.NET_COMM_KINGCITY_BUILD_REFRESH(lord, [lord.id, home, FLY, FREE, 1]).nResult;
  did(lord, 'transport', 5);
  did(lord, 'match');
  expect(draw()).toBe(-1);
  did(lord, 'match');
  expect([draw(), draw()]).toEqual([1, -1]);
});

test('a workshop that lacks something makes nothing and takes nothing', () => {
  enrich(lord);
  const [{ nPet, nType2, nNum }] = rules.pet_merge;
  const make = (times: number) => town.NET_COMM_PET_MIX(lord, [lord.id, home, nPet, times]).nPetNum;
  const stock = () => [bag(lord).get(nPet), bag(lord).get(nType2), stockOf(lord, home).nGold];
  bag(lord).set(nPet, 2 * nNum - 1);
  const before = stock();
  expect([make(2), make(0), make(-1), stock()]).toEqual([0, 0, 0, before]);
  expect([make(1), bag(lord).get(nPet)]).toEqual([1, nNum - 1]);
});
