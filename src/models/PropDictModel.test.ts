import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { PropEventType } from '../modules/prop/PropEventType';
import { HorseArrModel } from './HorseArrModel';
import { HorseData } from './HorseData';
import { PropDictModel as bag } from './PropDictModel';
import { TreasureData } from './TreasureData';

beforeEach(() => bag.clear());

test('what is used up leaves the bag, and its lock with it', () => {
  bag.propReduce(43);
  bag.propIncrease(43, 3);
  bag.dictPropLock[43] = 153;
  bag.propReduce(43, 2);
  expect([bag.dictProp, bag.dictPropLock[43]]).toEqual([{ 43: 1 }, 153]);
  expect([bag.bHavePorpByType(43), bag.bHavePorpByType(43, 2), bag.bHavePorpByType(44, 0)]).toEqual([true, false, false]);
  bag.propReduce(43, 5);
  expect([bag.dictProp, bag.dictPropLock[43], bag.bHavePorpNumByType(43)]).toEqual([{}, 0, 0]);
});

test('whoever shows the bag hears of each change, and of many at once only once', async () => {
  const changes = [() => bag.propIncrease(1, 9), () => bag.propReduce(1), () => bag.soulIncrease(2), () => bag.soulReduce(2), () => HorseArrModel.pushHorse(new HorseData()), () => HorseArrModel.deleteHorse(0)];
  const shown = vi.fn();
  GEventDispatcher.instance.addEventListener(PropEventType.UPDATE_PROP, shown, shown);
  for (const change of [...changes, () => changes.forEach((one) => one())]) {
    change();
    await vi.waitFor(() => expect(shown).toHaveBeenCalledOnce());
    shown.mockClear();
  }
});

test('locked souls and pets can be left out of the count', () => {
  Object.assign(bag.dictProp, { 7500: 1, 7501: 2, 7999: 4, 8000: 8 });
  Object.assign(bag.dictSoul, { 5: 1, 7501: 2 });
  bag.dictPropLock[7501] = bag.dictSoulLock[5] = 9;
  expect([bag.getPetNum(), bag.getPetNum(false), bag.getSoulNum(), bag.getSoulNum(false)]).toEqual([6, 4, 3, 2]);
});

test('treasures stand in seven groups of sixteen', () => {
  expect(bag.getTreasure(8101)).toBeUndefined();
  bag.arrTreasure = Array.from({ length: 112 }, (_, i) => new TreasureData(8000 + 100 * Math.floor(i / 16) + (i % 16) + 1));
  for (const type of [8001, 8016, 8101, 8616]) expect(bag.getTreasure(type)?.nType).toBe(type);
  for (const type of [8000, 8017, 8907, 43]) expect(bag.getTreasure(type)).toBeUndefined();
  bag.getTreasure(8101)!.bTreasure = true;
  expect([bag.bHaveTreasure(8101), bag.bHaveTreasure(8102)]).toEqual([true, false]);
});
