/*
 * Paints the horse race as one drawing, from the sky down to the near rail. `race` sets the order
 * and the places; the helpers draw a rider on his horse, the stand, a rail and a pennant round
 * coordinates they are given. Riders and onlookers are numbers in `cast`, and the same number
 * seeds `complete`, so a person gets the same looks on each drawing.
 */
import { wisp } from './clouds.ts';
import { figure } from './figures/figure.ts';
import { astride, gaits, mount } from './figures/mount.ts';
import { roof } from './fronts.ts';
import { horses } from './horses.ts';
import { character } from './lettering.ts';
import { range, washDefs } from './mountains.ts';
import { drawn, fill, gradient, inked, placed, rect, type Drawing } from './paint.ts';
import { azuriteDark, cinnabar, gold, ink, malachiteDark, orpiment, shell, wood, woodDark, woodLight } from './palette.ts';
import { dice, short } from './pen.ts';
import { cast } from './people/cast.ts';
import { complete } from './people/kinds.ts';
import { standing } from './people/person.ts';
import { smallOutfit } from './people/small.ts';
import { willow } from './props.ts';

/** Who rides bends low over the horse's neck, in a coat of his own colour. */
const racer = (person: number, horse: number, step: number, x: number, y: number, size: number, colour: string): Drawing => {
  // `coat` has to come after the spread to replace the person's own. The same colour goes to the
  // saddle cloth below, so that horse and rider match.
  const rider = figure({ ...smallOutfit(complete(cast[person], person)), coat: colour }, { hip: [-2, -2], lean: 24, hand: [22, -10], other: [24, -8] }, undefined, { riding: true }) + astride;
  // Puffs as offset and radius, with a flat base. The first, at -62 with radius 11, rests on x -73
  // to -51. Their x is negative because the horses run to the right.
  const dust = [[-62, 0, 11], [-80, -5, 8], [-96, 1, 6], [-30, 2, 6]]
    .map(([dx, dy, r]) => fill(`M${dx - r} ${dy}Q${short(dx - r * 1.5)} ${short(dy - r)} ${short(dx - r * 0.3)} ${short(dy - r)}Q${dx} ${short(dy - r * 1.8)} ${short(dx + r * 0.6)} ${short(dy - r)}Q${short(dx + r * 1.4)} ${short(dy - r * 0.8)} ${dx + r} ${dy}Z`, '#f6e9c4', 0.85))
    .join('');
  return placed(
    `translate(${x} ${y}) scale(${size})`,
    '<ellipse cx="0" cy="1" rx="46" ry="6" fill="#4a3114" opacity=".32"/>' + dust + mount({ ...horses[horse].looks, cloth: colour }, gaits.gallop[step], rider),
  );
};

/** The stand from which the court looks on. */
const stand = (x: number, y: number): Drawing =>
  placed(
    `translate(${x} ${y})`,
    fill('M-138 -34V-92H138V-34Z', '#6b2a1c') +
      [8, 51, 46, 25, 90, 92, 87].map((person, i) => placed(`translate(${-108 + i * 36} ${-22 - (i % 2) * 3}) scale(.14) translate(-130 -452)`, standing(complete(cast[person], person)))).join('') +
      inked('M-150 0V-34H150V0Z', '#cbb78a', 1.8) + drawn('M-150 -17H150M-100 -34V-17M-40 -17V0M20 -34V-17M80 -17V0', '#8f7f5c', 1.3) +
      inked('M-142 -34V-48H142V-34Z', cinnabar, 1.5) + drawn('M-138 -41H138', orpiment, 1.6) +
      [-140, -70, 0, 70, 140].map((at) => inked(`M${at - 4} -34V-94h8V-34Z`, cinnabar, 1.4)).join('') +
      roof(0, -92, 184, 120, 40, { colour: '#3f6f5a' }),
  );

/**
 * Posts start at x 6 and are counted for 860 units, a little more than the picture's 848, so the
 * rail does not stop short: a gap of 76 gives 12 posts, the last at 842.
 */
const rail = (y: number, height: number, gap: number): Drawing =>
  Array.from({ length: Math.ceil(860 / gap) }, (_, i) => inked(`M${i * gap + 6} ${y}V${y - height}h${height / 7}V${y}Z`, wood, 1.3)).join('') +
  inked(`M0 ${short(y - height * 0.92)}H848v${short(height / 6)}H0Z`, woodLight, 1.3) + inked(`M0 ${short(y - height * 0.5)}H848v${short(height / 6)}H0Z`, woodLight, 1.3);

const pennant = (x: number, y: number, colour: string, word: string): Drawing =>
  placed(`translate(${x} ${y})`, drawn('M0 0V-104', ink, 5) + drawn('M0 0V-104', woodDark, 2.6) + inked('M2 -102Q20 -96 40 -103L35 -84L40 -66Q20 -60 2 -66Z', colour, 1.6) + character(word, 8, -98, 24, shell));

/** The meeting of the horses before the gates: five riders on the last stretch. 848 by 330. */
export function race(): Drawing {
  const sky = gradient([[0, '#e2a95c'], [0.6, '#f6dfa8'], [1, '#f8eecb']]);
  const track = gradient([[0, '#dcc084'], [1, '#c79f5c']]);
  const chance = dice(5);
  // Ninety short dashes in a single path, at y 176 to 308 and so within the track. The dice have a
  // fixed seed, which keeps the marks the same on each drawing.
  const hoofmarks = Array.from({ length: 90 }, () => `M${short(chance() * 848)} ${short(176 + chance() * 132)}h${short(4 + chance() * 16)}`).join('');
  // The order runs from far to near, as later pieces cover earlier ones. The riders follow it too:
  // from y 204 to 270 their size grows from 0.84 to 1.16. The last rail stands at 334, with its
  // feet beyond the lower edge at 330. The gradients' `defs` must be part of the output for their
  // colours to work.
  return (
    sky.defs + track.defs + washDefs('far', 'teal', 'green', 'blue') + rect(0, 0, 848, 330, sky.colour) + wisp(180, 44, 0.8) + wisp(690, 56, 0.7) +
    range(31, 240, 150, 560, 96, 7, ['far', 'teal']) + range(14, 690, 150, 420, 84, 6, ['far', 'green']) +
    fill('M0 138Q200 128 420 138T848 134V180H0Z', '#a3b068') +
    placed('translate(96 146) scale(1.5)', willow([0, 0])) + placed('translate(756 146) scale(1.6)', willow([0, 0])) + placed('translate(196 144) scale(1.1)', willow([0, 0])) +
    stand(470, 156) + rail(168, 20, 53) +
    rect(0, 168, 848, 162, track.colour) + drawn('M0 206Q420 198 848 206M0 248Q420 240 848 248', '#f3e2b0', 2.4, { opacity: 0.8 }) + drawn(hoofmarks, '#a98345', 1.6, { opacity: 0.7 }) +
    pennant(724, 176, cinnabar, '魁') +
    racer(51, 4, 1, 330, 204, 0.84, malachiteDark) + racer(25, 1, 3, 566, 210, 0.88, orpiment) +
    racer(4, 7, 0, 208, 246, 1, azuriteDark) + racer(3, 5, 2, 424, 258, 1.06, '#6d3d7a') + racer(2, 2, 0, 640, 270, 1.16, cinnabar) +
    drawn('M748 168L772 318', gold, 5) + drawn('M748 168L772 318', shell, 2) + pennant(776, 322, cinnabar, '胜') + rail(334, 32, 76)
  );
}
