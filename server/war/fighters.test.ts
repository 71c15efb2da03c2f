import { expect, test } from 'vitest';
import { find, generalsOf } from '../lords/estate';
import { sciencesOf } from '../lords/works';
import { newLord } from '../testing/lords';
import { sideOf } from './fighters';

test.each([
  { name: 'the wall of spears', science: 21, soldiers: 2, stat: 'nCommand' },
  { name: 'the charge', science: 22, soldiers: 3, stat: 'nForce' },
  { name: 'the volley', science: 23, soldiers: 8, stat: 'nForce' },
] as const)('$name strengthens its own soldiers, and no others', ({ science, soldiers, stat }) => {
  const lord = newLord();
  const [general] = generalsOf(lord);
  const strength = (nArmType: number): number => {
    const [{ nForce, nCommand }] = sideOf(lord, [{ ...general, nArmType }]).generals;
    return { nForce, nCommand }[stat];
  };
  const others = [2, 3, 8].filter((type) => type !== soldiers);
  const before = [soldiers, ...others].map(strength);
  find(sciencesOf(lord), 'nType', science)!.nLevel = 20;
  const gains = [soldiers, ...others].map((type, i) => strength(type) - before[i]);
  expect(gains.map((gain) => gain > 0)).toEqual([true, false, false]);
});
