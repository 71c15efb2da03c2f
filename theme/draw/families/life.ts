import { picture, type Family } from '../family.ts';
import { drawn, fill, gradient, inked, type Drawing } from '../paint.ts';
import { cinnabar, ink, ochre, shell, soot, woodDark } from '../palette.ts';
import { smooth, stroke, type Point } from '../pen.ts';

/** What moves over the world map and over the city. The browser moves it: each is a picture of its own. */

/** A junk under sail, to the right. */
const junk: Drawing =
  fill('M6 42Q24 49 46 42Q24 45 6 42Z', shell, 0.85) +
  drawn('M24 38V8', ink, 2.2) +
  inked('M26 7Q43 14 40 33H26Z', shell, 1.3) + drawn('M27 14L37 17M27 21L40 24M27 28L40 29', ochre, 1.1) +
  inked('M22 12Q12 18 10 32H22Z', '#dcc08a', 1.3) + drawn('M21 19L15 21M21 26L12 27', ochre, 1.1) +
  inked('M24 7L34 4L24 2Z', cinnabar, 0.9) +
  inked('M5 33Q24 39 45 32Q41 42 36 43H14Q8 41 5 33Z', woodDark, 1.4) + drawn('M8 36Q24 41 42 35', '#b98550', 1);

/** A crane on its way: neck and legs stretched, wings raised. */
const crane: Drawing =
  inked('M22 20Q20 6 8 2Q22 0 32 8Q36 14 34 20Z', shell, 1.3) + inked('M30 20Q34 8 46 6Q44 16 38 21Z', '#e6dcc4', 1.3) +
  fill('M8 2Q14 2 20 7Q16 6 11 5ZM46 6Q42 6 39 10Q43 9 45 9Z', soot) +
  drawn('M14 22L2 24M14 23L3 26', soot, 1.5) +
  inked('M12 21Q20 16 32 18Q44 19 52 14Q54 13 55 15Q48 22 36 24Q20 27 12 21Z', shell, 1.2) +
  drawn('M55 14.500L62 14', ochre, 1.6) + fill('M52 12Q55 11 56 14L53 14.500Z', cinnabar);

/** The shadow of a cloud, wide and soft. */
const shade = (): Drawing => {
  const soft = Array.from({ length: 18 }, (_, i) => {
    const size = 1.04 - i * 0.052;
    const edge: Point[] = [[-330, 10], [-250, -60], [-130, -50], [-40, -98], [110, -80], [190, -40], [320, -34], [350, 24], [230, 70], [90, 62], [-40, 96], [-190, 70]];
    return fill(smooth(edge.map(([x, y]): Point => [380 + x * size, 120 + y * size]), true), '#1d5868', 0.0075);
  });
  return soft.join('');
};

const puff = gradient([[0, '#fff8e6', 0.95], [1, '#e9dcc0', 0.5]]);

export default {
  life_boat: picture(50, 50, () => junk),
  life_crane: picture(64, 30, () => crane),
  life_shade: picture(760, 240, shade),
  life_smoke: picture(24, 24, () => puff.defs + `<path d="M4 15Q1 8 8 7Q10 1 16 4Q23 5 21 12Q22 20 14 20Q7 22 4 15Z" fill="${puff.colour}"/>` + fill(stroke('7 14 .4, 11 17 1.6, 17 15 .4'), '#cdbb95', 0.7)),
} satisfies Family;
