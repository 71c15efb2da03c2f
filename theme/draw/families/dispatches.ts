import { eagle } from '../emblems/animals.ts';
import { drum, flag, helmet, swords } from '../emblems/arms.ts';
import { horse } from '../emblems/beings.ts';
import { brush, letter } from '../emblems/papers.ts';
import { cart, gate } from '../emblems/places.ts';
import { picture, type Family } from '../family.ts';
import { disc, drawn, faded, fill, inked, joined, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, goldLight, ink, malachite, murex, ochre, orpiment, shell, soot, tone } from '../palette.ts';
import { dice, short, smooth, stroke } from '../pen.ts';

/** A report lies upright, 148 by 300: six slips of bamboo, 22 wide, on which it is written; its kind hangs on a disc at (74, 38). */
const SLIPS = [8, 30, 52, 74, 96, 118];

const slip = (x: number, i: number, bamboo: string): Drawing => {
  const chance = dice(31 * i + 7);
  const [top, foot] = [8 + chance() * 5, 292 - chance() * 5];
  const knots = [70 + chance() * 60, 180 + chance() * 60];
  return (
    inked(`M${x} ${short(top)}H${x + 22}V${short(foot)}H${x}Z`, tone(bamboo, chance() * 0.16 - 0.08), 1.8) +
    fill(`M${x + 2} ${short(top + 2)}H${x + 6}V${short(foot - 2)}H${x + 2}Z`, '#fff', 0.2) +
    fill(`M${x + 17} ${short(top + 2)}H${x + 21}V${short(foot - 2)}H${x + 17}Z`, soot, 0.12) +
    knots.map((y) => drawn(`M${x + 2} ${short(y)}H${x + 20}`, tone(bamboo, -0.3), 1.4, { opacity: 0.55 })).join('')
  );
};

/** A cord that goes over and under the slips. */
const cord = (y: number, colour: string): Drawing => {
  const rope = SLIPS.map((x) => `M${x + 1} ${y + 2}Q${x + 11} ${y - 4} ${x + 21} ${y + 2}`).join('');
  return drawn(rope, ink, 7) + drawn(rope, colour, 4.2) + drawn(rope, tone(colour, 0.45), 1, { 'stroke-dasharray': '2 4' });
};

/** A feather on the cord: it may not wait. */
const feather = placed(
  'translate(118 2) rotate(16)',
  inked('M0 66Q-13 40 -5 14Q0 0 9 -4Q17 18 11 42Q8 58 3 68Z', shell, 1.6) +
    fill(stroke('2 74 1.600, 5 40 2, 8 4 .6'), cinnabarDark) +
    drawn('M-8 38L4 46M-7 26L6 34M11 30L4 38M12 18L6 25', tone(shell, -0.3), 1.2),
);

/** A slip of paper under the lower cord, for who sent it and when. */
const tag = inked('M12 244H136L134 289Q74 293 14 289Z', shell, 1.6) + fill('M12 244H136V249Q74 254 12 249Z', soot, 0.2);

const sealed = (): Drawing => SLIPS.map((x, i) => slip(x, i, '#d9b267')).join('') + tag + cord(74, cinnabar) + cord(238, cinnabar) + feather;
const opened = (): Drawing => faded(0.96, SLIPS.map((x, i) => slip(x, i, '#cdbb8e')).join('')) + tag + cord(74, ochre) + cord(238, ochre);

/** No news: the post horse sleeps, his bag beside him. */
const sleeping = (): Drawing => {
  const hide = '#a8683c';
  const dark = tone(hide, -0.28);
  return (
    `<ellipse cx="136" cy="146" rx="126" ry="11" fill="${soot}" opacity=".38"/>` +
    inked('M28 96Q6 104 8 138Q20 146 30 140Q22 120 42 110Z', soot, 2) +
    joined([
      [smooth([[30, 118], [34, 82], [66, 62], [112, 66], [150, 60], [178, 84], [176, 126], [150, 146], [90, 150], [48, 146]], true), hide],
      [smooth([[140, 66], [164, 44], [190, 44], [216, 66], [244, 104], [258, 126], [250, 142], [228, 142], [206, 124], [186, 112], [168, 116]], true), hide],
      ['M40 128Q60 112 88 122Q110 132 104 146H46Z', tone(hide, -0.08)],
      ['M142 126Q164 116 180 130Q190 140 178 148H138Z', tone(hide, -0.08)],
    ], 2) +
    fill(smooth([[50, 146], [90, 138], [150, 136], [176, 122], [172, 136], [150, 146], [90, 150]], true), soot, 0.22) +
    fill(stroke('150 58 2, 160 40 12, 186 36 15, 210 56 10, 222 74 2'), soot) +
    inked('M190 44L186 26L202 38Z', hide, 1.8) + inked('M204 48L206 30L216 46Z', dark, 1.8) +
    drawn('M218 92Q224 98 232 95', ink, 2.4) + disc(250, 130, 1.8, ink) + drawn('M238 138Q246 140 252 137', ink, 1.6) +
    drawn('M245 107Q236 122 218 130M226 124L200 62', ink, 5) + drawn('M245 107Q236 122 218 130M226 124L200 62', cinnabar, 3) +
    drawn('M72 124Q62 134 76 146M160 128Q152 138 164 147', dark, 1.8) +
    inked('M82 60Q110 50 134 60L140 104Q110 114 78 104Z', azurite, 2) + drawn('M84 66Q110 56 132 66M84 98Q110 108 136 98', goldLight, 1.6) +
    placed('translate(92 60) scale(.36)', letter()) +
    drawn('M262 122q12 -2 11 -12q-2 -8 -9 -5q-5 4 0 8M256 92q9 -3 7 -11q-3 -5 -8 -2', '#f1e4c6', 2.4, { opacity: 0.8 })
  );
};

/** What it tells of, on lacquer. */
const kind = (colour: string, emblem: Drawing) =>
  picture(60, 60, () => disc(30, 32, 27, soot) + disc(30, 30, 27, colour, 2) + drawn('M8 30A22 22 0 1 1 52 30A22 22 0 1 1 8 30', goldLight, 1.2) + placed('translate(10.800 10.800) scale(.4)', emblem));

export default {
  report_sealed: picture(148, 300, sealed),
  report_opened: picture(148, 300, opened),
  report_none: picture(280, 160, sleeping),
  report_kind_0: kind(azurite, eagle()),
  report_kind_1: kind(cinnabar, swords()),
  report_kind_2: kind(malachite, cart()),
  report_kind_3: kind(orpiment, flag()),
  report_kind_5: kind(ochre, gate()),
  report_kind_6: kind(cinnabarDark, helmet()),
  report_kind_7: kind(azurite, brush()),
  report_kind_8: kind(murex, drum()),
  report_kind_11: kind(malachite, horse()),
} satisfies Family;
