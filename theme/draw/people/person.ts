import { fill, placed, type Drawing } from '../paint.ts';
import { short } from '../pen.ts';
import { discTile, type Ground } from '../tile.ts';
import { drawBeard, type Beard } from './beard.ts';
import { dresses } from './dress.ts';
import { builds, drawFace, type Face } from './face.ts';
import { hairstyles } from './hair.ts';
import { hats } from './hats.ts';
import { holds } from './hold.ts';

const headgear = { ...hats, ...hairstyles };

/** All that makes a person recognisable. */
export interface Looks extends Face {
  ground: Ground;
  beard: Beard;
  hat: keyof typeof headgear;
  /** Colour and trimming of the hat. */
  hatColours: [main: string, trim: string];
  dress: keyof typeof dresses;
  /** Colour, trimming and, for a cloak, its colour. */
  dressColours: [main: string, trim: string, cloak?: string];
  hold: keyof typeof holds;
  /** How far the head leans, in degrees. */
  lean: number;
}

/** Head, shoulders and, with `arms`, what they hold. The head stands at (48, 46); the waist is at 160. */
function figure(looks: Looks, arms: boolean): Drawing {
  const [main, trim] = looks.hatColours;
  const { back = '', front } = headgear[looks.hat]({ main, trim, hair: looks.hair });
  const wide = short(Math.round((builds[looks.build][0] / 21) * 100) / 100);
  const fitted = (drawing: Drawing): Drawing => placed(`translate(48) scale(${wide} 1) translate(-48)`, drawing);
  const leaning = (drawing: Drawing): Drawing => (looks.lean && drawing ? placed(`rotate(${looks.lean} 48 78)`, drawing) : drawing);
  const [cloth, edge, cloak] = looks.dressColours;
  const { body, over = '' } = dresses[looks.dress]({ main: cloth, trim: edge, cloak, skin: looks.skin });
  return (
    (back && leaning(fitted(back))) +
    body +
    (arms ? holds[looks.hold]({ sleeve: cloth, cuff: edge, skin: looks.skin }) : '') +
    over +
    leaning(drawFace(looks) + drawBeard(looks.beard, looks) + fitted(front))
  );
}

/** The small square picture. */
export const headTile = (looks: Looks): Drawing => discTile(looks.ground) + placed('translate(7.5 18) scale(.845)', figure(looks, false));

/** Nobody yet. */
export const emptyTile = (): Drawing =>
  discTile('grey') + fill('M48 18Q64 18 64 38Q64 50 56 57L58 65Q84 69 90 96L6 96Q12 69 38 65L40 57Q32 50 32 38Q32 18 48 18Z', '#2a211c');

/** Cut out at the chest, 200 × 220. */
export const bust = (looks: Looks): Drawing => placed('translate(28 48) scale(1.5)', figure(looks, true));

/** Cut out at the waist with what the person carries, 260 × 340. */
export const halfLength = (looks: Looks): Drawing => placed('translate(62 92) scale(1.42)', figure(looks, true));
