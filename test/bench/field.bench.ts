/*
 * Fills a FreeFightField with forty armies, even numbers on side 1 and odd ones on side 2, and
 * starts five fights between the sides every second until the motion ends.
 */
import '../../src/modules/freefight/views/FreeFightScene';
import { FreeFightField } from '../../src/modules/freefight/views/FreeFightField';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import type { Motion } from './bench';

const KINDS = [1, 2, 3, 4, 5, 9, 11, 17];

export const moving = (stage: DisplayObject): Motion[] => [
  {
    name: 'a field of 40 armies, all on the march or fighting', warmUp: 3,
    ours: () => {
      UserInfoModel.strNickName = '刘备';
      const field = stage.addChild(new FreeFightField());
      const fighters = Array.from({ length: 40 }, (_, i) => ({ strName: `诸侯${i}`, nImage: KINDS[i % KINDS.length], nArms: 9e5, nSide: 1 + (i % 2) }));
      field.setFieldData(fighters);
      // Ten run to each other at a time, while as many fall back.
      let next = 0;
      const charge = setInterval(() => {
        // Doubling next gives an even number and adding 7 an odd one, so the two are always of
        // different sides; the remainder wraps 17 to 34 against 1. All twenty pairs have had their
        // turn after four seconds.
        for (let i = 0; i < 5; i++, next = (next + 1) % 20) field.fieldBattle(`诸侯${2 * next}`, 8e5, `诸侯${(2 * next + 7) % 40}`, 8e5);
      }, 1000);
      return () => {
        clearInterval(charge);
        field.removeFromParent();
      };
    },
  },
];
