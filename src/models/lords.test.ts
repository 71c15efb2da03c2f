import { expect, test } from 'vitest';
import { BaseMediator } from '../core/BaseMediator';
import { renewLord } from '../core/single';
import { Data_ArmyEvents } from './Data_ArmyEvents';
import { DataCtrl_Escort } from './DataCtrl_Escort';
import { PropDictModel } from './PropDictModel';

test('each class has an object of its own, whichever is asked first', () => {
  class Contest extends BaseMediator {}
  class Arena extends Contest {}
  for (const type of [BaseMediator, Contest, Arena]) {
    expect(type.instance.constructor).toBe(type);
    expect(type.instance).toBe(type.instance);
  }
});

test('another lord finds nothing of the former one, also where somebody holds on to it', () => {
  const escorts = DataCtrl_Escort.instance;
  const watch = { collectEnemyEvent() {} };
  Data_ArmyEvents.instance.attackWatch = watch;
  // The cart has no first value.
  Object.assign(escorts, { myEscort: { robTimes: 1 }, addedRobTimes: 2 });
  PropDictModel.propIncrease(7001);
  renewLord();
  expect([DataCtrl_Escort.instance, escorts.myEscort, escorts.addedRobTimes, PropDictModel.dictProp]).toEqual([escorts, undefined, 0, {}]);
  expect(Data_ArmyEvents.instance.attackWatch).toBe(watch);
});
