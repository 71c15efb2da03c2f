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

/** How broad a person is about the shoulders. */
const frames: Record<Looks['build'], number> = { oval: 1, long: 0.97, broad: 1.12, square: 1.06, heart: 0.95, gaunt: 0.92, round: 1.06 };

/** A drawing made broader or narrower about the middle of the figure. */
const broadened = (by: number, drawing: Drawing): Drawing => drawing && placed(`matrix(${by} 0 0 1 ${short(48 - 48 * by)} 0)`, drawing);

/** What is held before the chest shows on the smaller pictures too; a polearm would be cut off. */
const nearTheChest = new Set<Looks['hold']>(['fan', 'silkFan', 'scroll', 'whisk', 'cup', 'gourd', 'flower', 'lute']);

/** A person: the head stands at (48, 46), the waist is at 160. */
function figure(looks: Looks, whole = false): Drawing {
  const arms = whole || nearTheChest.has(looks.hold);
  const { skin, build, lean } = looks;
  const [hatColour, hatTrim] = looks.hatColours;
  const { back = '', front } = headgear[looks.hat]({ main: hatColour, trim: hatTrim, hair: looks.hair });
  const hatSize = Math.round((builds[build][0] / 21) * 100) / 100;
  const leaning = (drawing: Drawing): Drawing => (lean && drawing ? placed(`rotate(${lean} 48 78)`, drawing) : drawing);

  const [main, trim, cloak] = looks.dressColours;
  const { body, over = '', sleeves } = dresses[looks.dress]({ main, trim, cloak, skin });
  const { arms: sleeved, thing = '' } = holds[looks.hold]({ sleeve: sleeves === 'bare' ? skin : main, cuff: trim, skin, wide: sleeves === 'wide' });
  const shoulders = Math.round(frames[build] * (looks.lips ? 0.88 : 1) * 100) / 100;
  return (
    leaning(broadened(hatSize, back)) +
    broadened(shoulders, body + (arms ? sleeved : '') + over + (arms ? thing : '')) +
    leaning(drawFace(looks) + drawBeard(looks.beard, looks) + broadened(hatSize, front))
  );
}

/** The small square picture. */
export const headTile = (looks: Looks): Drawing => discTile(looks.ground) + placed('translate(7.5 18) scale(.845)', figure(looks));

/** Nobody yet. */
export const emptyTile = (): Drawing =>
  discTile('grey') + fill('M48 18Q64 18 64 38Q64 50 56 57L58 65Q84 69 90 96L6 96Q12 69 38 65L40 57Q32 50 32 38Q32 18 48 18Z', '#2a211c');

/** Cut out at the chest, 200 × 220. */
export const bust = (looks: Looks): Drawing => placed('translate(34 42) scale(1.38)', figure(looks));

/** Cut out at the waist with what the person carries, 260 × 340. */
export const halfLength = (looks: Looks): Drawing => placed('translate(62 92) scale(1.42)', figure(looks, true));
