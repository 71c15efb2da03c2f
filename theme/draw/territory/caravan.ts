import { figure } from '../figures/figure.ts';
import { astride, gaits, mount } from '../figures/mount.ts';
import { horses } from '../horses.ts';
import { placed, type Drawing } from '../paint.ts';
import { cast } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { smallOutfit, smallWeapon } from '../people/small.ts';
import { cart, cartWheel } from './road.ts';

/** Somebody rides over the land before his goods, to the right. 214 by 124, the ground on y 116. */
export function caravan(person: number, horse: number, kind: number, colour: string): Drawing {
  const looks = complete(cast[person], person);
  const rider = figure(smallOutfit(looks), { hip: [0, -2], hand: [14, -12], other: [14, -12], aim: -72 }, smallWeapon(looks), { riding: true }) + astride;
  return (
    placed('translate(0 12)', cart(kind, colour)() + placed('translate(22 72)', cartWheel()) + placed('translate(64 72)', cartWheel())) +
    placed('translate(156 116) scale(.96)', mount({ ...horses[horse].looks, cloth: horses[horse].looks.bridle ?? colour }, gaits.stand[0], rider))
  );
}
