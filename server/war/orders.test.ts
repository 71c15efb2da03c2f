import { expect, test } from 'vitest';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { FIRST_GOD } from '../../src/rules/limits';
import { effectsOf, generalsOf } from '../lords/estate';
import { purseOf } from '../lords/purse';
import town from '../modules/town';
import vein from '../modules/vein';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now } from '../world/clock';
import { ordersOf } from './orders';

test('each fight against a heart demon takes an order; without one, or in his own truce, a lord meets none', () => {
  const lord = newLord();
  const [{ id: city }] = citiesOf(lord);
  const [{ nId: id }] = generalsOf(lord);
  const meet = (): number => vein.NET_COMM_VEIN_WAR(lord, { city, gens: [id], id, vein: 1, inspire: 0 }).nResult;
  ordersOf(lord).left = 1;
  effectsOf(lord).set(C.PROP_MIANZHANPAI, now() + 60);
  expect([meet(), ordersOf(lord).left]).toEqual([-2, 1]);
  effectsOf(lord).clear();
  expect([meet() > 0, ordersOf(lord).left, meet()]).toEqual([true, 0, -15]);
});

test('a god is met without orders, too, but then for no repute', () => {
  const lord = newLord();
  const [{ id: city }] = citiesOf(lord);
  const [general] = generalsOf(lord);
  const meet = (soldiers: number): number => {
    const { repute } = purseOf(lord);
    Object.assign(general, { nArmType: 5, nArmsNum: soldiers, nForce: 9000 });
    expect(town.NET_COMM_GOD_EVIL_NPC_WAR(lord, { city, gens: [general.nId], level: FIRST_GOD, inspire: 0 }).nResult).toBe(soldiers > 1 ? 1 : 2);
    return Math.sign(purseOf(lord).repute - repute);
  };
  ordersOf(lord).left = 2;
  expect([90_000, 1, 90_000, 1].map(meet)).toEqual([1, -1, 0, 0]);
});
