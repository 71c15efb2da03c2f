import { armour, boot, horseshoe, sword } from '../emblems/arms.ts';
import { beast, horse, wings } from '../emblems/beings.ts';
import { ball, bold } from '../emblems/bold.ts';
import { book, scroll } from '../emblems/papers.ts';
import { cutGem, gem } from '../emblems/riches.ts';
import { chest, gourd } from '../emblems/vessels.ts';
import { picture, type Family, type Picture } from '../family.ts';
import { attributes } from '../items/stones.ts';
import { drawn, fill, inked, mirrored, placed, rect, type Drawing } from '../paint.ts';
import { gold, goldLight, ink, orpiment, soot, tone } from '../palette.ts';
import { polygon, type Point } from '../pen.ts';

/** An empty place: the shape of what belongs there, pressed into dark wood. */
const shadowOf = (drawing: Drawing): Drawing =>
  drawing
    .replace(/fill="#[0-9a-f]{3,6}"/g, 'fill="#4a3a30"')
    .replace(/stroke="#[0-9a-f]{3,6}"/g, 'stroke="#6b5646"')
    .replace(/opacity="[^"]+"/g, 'opacity="0"');
const well =
  rect(0, 0, 96, 96, '#1d1410') + drawn('M3 3H93V93H3Z', '#5d4425', 2) + drawn('M8 16V8H16M80 8H88V16M88 80V88H80M16 88H8V80', '#8a6a3c', 2.4);
const empty = (thing: Drawing): Picture => picture(96, 96, () => well + placed('translate(17 16) scale(.65)', shadowOf(thing)));
/** Where several things are needed, their places are numbered by strokes. */
const numbered = (thing: Drawing, count: number): Picture =>
  picture(
    96,
    96,
    () =>
      well +
      placed('translate(17 12) scale(.65)', shadowOf(thing)) +
      Array.from({ length: count }, (_, i) => fill(`M${48 - count * 5 + i * 10 + 1} 80h7v7h-7Z`, '#8a6a3c')).join(''),
  );

const person = bold('M48 8Q66 8 66 30Q66 44 58 50L60 58Q88 62 92 94H4Q8 62 36 58L38 50Q30 44 30 30Q30 8 48 8Z', soot);

/** A star with five points about the middle of a box of 24. */
const points = (radius: number, inner: number): Point[] =>
  Array.from({ length: 10 }, (_, i) => [
    12 + (i % 2 ? inner : radius) * Math.sin((i * Math.PI) / 5),
    12.6 - (i % 2 ? inner : radius) * Math.cos((i * Math.PI) / 5),
  ]);
const star = (colour: string, light: string): Drawing =>
  inked(polygon(points(11.4, 5)), colour, 1.6) + fill(polygon([...points(8.4, 3.6).slice(5), points(8.4, 3.6)[0], [12, 12.6]]), light);

const hole = (inner: Drawing): Picture =>
  picture(40, 40, () => placed('scale(.4167)', ball(48, 48, 45, '#b88d4c') + ball(48, 48, 36, '#140c09', 3) + inner));

const family: Family = {
  dlg_empty_adjutant: picture(66, 82, () => placed('scale(.6875 .854)', well) + placed('translate(6 12) scale(.56 .66)', shadowOf(person))),
  dlg_empty_equip: empty(armour()),
  dlg_empty_horseEquip: empty(horseshoe()),
  dlg_empty_horse_equip_god_equip: empty(placed('rotate(45 48 48)', sword())),
  dlg_empty_horse_equip_wing: empty(wings()),
  dlg_empty_horse: empty(horse()),
  dlg_empty_skill: empty(book()),
  dlg_empty_pet: empty(beast()),
  icon_empty_booty: empty(chest()),
  ...Object.fromEntries(
    [1, 2, 3].flatMap((i) => [
      [`dlg_empty_pet${i}`, numbered(beast(), i)],
      [`dlg_empty_skill${i}`, numbered(book(), i)],
    ]),
  ),
  dlg_empty_secret1: numbered(scroll(), 1),
  dlg_empty_secret2: numbered(gourd(), 2),
  ...Object.fromEntries([sword(), book(), gourd(), armour(), boot()].map((thing, i) => [`dlg_empty_secret3_${i + 1}`, empty(thing)])),

  /** The frame of a head and what it is cut to. */
  unionWar_border: picture(
    70,
    86,
    () =>
      drawn('M2.5 2.5H67.5V83.5H2.5Z', ink, 5) +
      drawn('M2.5 2.5H67.5V83.5H2.5Z', gold, 2.4) +
      mirrored(inked('M0 0H14V4H4V14H0ZM0 86H14V82H4V72H0Z', '#b88d4c', 1), 35),
  ),
  unionWar_mask: picture(70, 86, () => rect(0, 0, 70, 86, soot) + placed('translate(7 18) scale(.58 .7)', shadowOf(person))),

  practice_ui_star: picture(24, 24, () => star(orpiment, goldLight)),
  awake_star: picture(24, 24, () => star('#e0432a', '#ffb39a')),

  inlay_hole: hole(''),
  inlay_openHole: hole(
    drawn('M34 46V36Q34 24 48 24Q62 24 62 36V46', '#8a6a3c', 7) + bold('M28 44H68V72H28Z', '#b88d4c', 3) + fill('M45 52h6v12h-6Z', ink),
  ),
  icon_arrow4: picture(40, 30, () => inked('M2 10H20V2L38 15L20 28V20H2Z', orpiment, 2) + fill('M4 12H22V7L32 15H4Z', goldLight)),
};
attributes.forEach((colour, i) => {
  family[`inlay_diamond${i + 1}`] = hole(placed('translate(17 17) scale(.65)', gem(tone(colour, 0.1))));
  family[`inlay_stone${i + 1}`] = hole(placed('translate(17 17) scale(.65)', cutGem(tone(colour, 0.1), 6)));
});

export default family;
