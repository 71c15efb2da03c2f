import { disc, drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import {
  cinnabar,
  cinnabarDark,
  goldLight,
  ink,
  malachite,
  malachiteDark,
  malachiteLight,
  ochreDark,
  orpiment,
  shell,
  soot,
  tone,
} from '../palette.ts';
import { polygon, stroke, type Point } from '../pen.ts';
import { ball, bold, dim, ring, rod, sign } from './bold.ts';

export const coin = (metal = orpiment): Drawing =>
  ball(48, 48, 42, metal) +
  dim('M62 9A42 42 0 0 1 62 87A60 60 0 0 0 62 9Z') +
  ring(48, 48, 34, tone(metal, -0.42), 2.6) +
  bold('M36 36H60V60H36Z', soot, 2.4) +
  drawn('M41 25H55M48 20V29M41 71H55M41 67V75M55 67V75M24 42V54M20 48H28M72 42V54M68 48H76', tone(metal, -0.5), 2.6);

export const coins = (): Drawing =>
  placed('translate(34 0) scale(.62)', coin()) + placed('translate(0 12) scale(.62)', coin()) + placed('translate(28 36) scale(.64)', coin());

export const ingot = (metal = orpiment): Drawing =>
  bold('M4 40Q18 49 29 45Q31 21 48 21Q65 21 67 45Q78 49 92 40Q90 76 48 78Q6 76 4 40Z', metal) +
  dim('M67 46Q78 49.500 91 42Q88 73 58 77Q68 62 67 46Z') +
  bold('M29 45Q48 56 67 45Q65 22 48 22Q31 22 29 45Z', tone(metal, 0.45)) +
  drawn('M18 62Q48 76 78 62', tone(metal, -0.5), 2.8) +
  fill(stroke('12 50 1, 16 60 4, 28 67 1'), tone(metal, 0.55));

export const gem = (colour: string): Drawing =>
  bold('M24 16H72L90 39L48 88L6 39Z', colour) +
  fill('M8 39H32L48 86ZM24 17H48L32 39Z', tone(colour, 0.35)) +
  fill('M64 39H88L48 86ZM72 17L88 39H64Z', tone(colour, -0.32)) +
  drawn('M8 39H88M32 39L48 86L64 39L48 17L32 39', ink, 1.8);

/** A gem with as many sides as one likes, seen from above. */
export function cutGem(colour: string, sides: number, turn = 0): Drawing {
  const around = (radius: number): Point[] =>
    Array.from({ length: sides }, (_, i) => [
      48 + radius * Math.sin(((i + turn) / sides) * 2 * Math.PI),
      48 - radius * Math.cos(((i + turn) / sides) * 2 * Math.PI),
    ]);
  const rim = around(43);
  const table = around(23);
  const facets = rim.map((point, i) => {
    const next = (i + 1) % sides;
    const angle = ((i + turn + 0.5) / sides) * 2 * Math.PI;
    return fill(
      polygon([point, rim[next], table[next], table[i]]),
      tone(colour, -0.36 * Math.sin(angle - 0.6) + (Math.sin(angle - 0.6) < 0 ? 0.06 : 0)),
    );
  });
  return (
    bold(polygon(rim), colour) +
    facets.join('') +
    rim.map((point, i) => drawn(polygon([point, table[i]]), ink, 1.6)).join('') +
    bold(polygon(table), tone(colour, 0.22), 1.8) +
    fill(stroke('38 44 1, 40 36 4, 50 33 1'), shell)
  );
}

/** The jade disc with its hole. */
export const jade = (colour = malachiteLight, hole = 12): Drawing =>
  ball(48, 48, 40, colour) +
  dim('M60 10A40 40 0 0 1 60 86A58 58 0 0 0 60 10Z') +
  ring(48, 48, 32, tone(colour, -0.4), 2) +
  ball(48, 48, hole, soot) +
  drawn('M22 36Q30 22 44 22M74 60Q66 74 52 74M66 30q6 4 7 11M30 66q-6 -4 -7 -11', tone(colour, -0.5), 3.2);

export const pendant = (colour = malachiteLight, word = '魁', text = malachiteDark): Drawing =>
  rod('M48 -2V14', cinnabar, 2.4) +
  ball(48, 41, 30, colour) +
  dim('M58 13A30 30 0 0 1 58 69A44 44 0 0 0 58 13Z', 0.2) +
  (word ? sign(word, 48, 41, 44, text) : '') +
  drawn('M42 82L39 99M48 82V101M54 82L57 99', cinnabar, 3.8) +
  ball(48, 76, 6, orpiment, 2.2);

export const seal = (stone = malachite, word = '印'): Drawing =>
  bold('M32 46Q22 14 48 9Q74 14 64 46Z', tone(stone, 0.28)) +
  ball(48, 25, 6, soot, 2.2) +
  bold('M20 44H76V90H20Z', stone) +
  dim('M62 45H75V89H62Z') +
  sign(word, 47, 67, 42, shell);

export const crown = (): Drawing =>
  bold('M28 74L32 28H64L68 74Z', cinnabar) +
  dim('M54 28H64L67.500 74H54Z') +
  bold('M23 74H73L71 90H25Z', orpiment) +
  bold('M4 22L10 9H86L92 22Z', soot) +
  drawn('M6 22H90', orpiment, 4.4) +
  [11, 20, 76, 85].map((x) => drawn(`M${x} 27V60`, orpiment, 3.4, { 'stroke-dasharray': '.1 5.4' })).join('') +
  ball(48, 50, 6, orpiment, 2);

export const hairpin = (metal = orpiment, jewel = cinnabar): Drawing =>
  bold(stroke('14 92 4, 38 62 6, 58 38 7'), metal) +
  bold('M58 40Q42 26 53 10Q62 16 62 26Q68 6 86 9Q82 20 73 27Q90 28 92 44Q74 48 58 40Z', metal) +
  ball(67, 33, 7.5, jewel, 2.2) +
  drawn('M77 46L79 66M86 44L91 62', metal, 3.6, { 'stroke-dasharray': '.1 5.6' });

export const pearl = (colour = shell): Drawing =>
  ball(48, 48, 36, colour) +
  dim('M58 14A36 36 0 0 1 58 82A60 60 0 0 0 58 14Z', 0.2) +
  fill(stroke('28 46 1, 30 34 7, 42 26 1'), '#ffffff') +
  disc(30, 56, 3, '#ffffff');

export const beads = (colour: string): Drawing =>
  Array.from({ length: 12 }, (_, i) =>
    ball(48 + 33 * Math.sin((i * Math.PI) / 6), 42 - 33 * Math.cos((i * Math.PI) / 6), i === 6 ? 11 : 8.5, i === 6 ? orpiment : colour, 2),
  ).join('') + drawn('M44 86L42 98M48 87V99M52 86L54 98', cinnabar, 3);

export const mirror = (metal = '#98a97a'): Drawing =>
  ball(48, 42, 38, metal) +
  ball(48, 42, 28, tone(metal, 0.5), 2) +
  fill('M30 52L62 22A28 28 0 0 1 72 34L42 66A28 28 0 0 1 30 52Z', '#ffffff', 0.5) +
  mirrored(disc(15, 42, 2.4, ink)) +
  disc(48, 9, 2.4, ink) +
  bold('M42 80H54L52 98H44Z', cinnabarDark);

/** A crown for the knot of hair, held by a long pin. */
export const hairCrown = (metal = orpiment, jewel = cinnabar): Drawing =>
  bold('M28 62Q4 48 10 16Q28 26 34 46ZM68 62Q92 48 86 16Q68 26 62 46Z', metal) +
  bold('M24 70Q22 28 48 4Q74 28 72 70Z', metal) +
  dim('M52 8Q73 30 71 69H58Q66 34 52 8Z', 0.2) +
  drawn('M36 66Q34 38 48 18Q62 38 60 66', tone(metal, -0.45), 2.6) +
  ball(48, 42, 9, jewel, 2.2) +
  rod('M2 60H94', goldLight, 3) +
  ball(93, 60, 6, malachite, 2) +
  bold('M18 68H78V84Q48 92 18 84Z', metal) +
  drawn('M24 77Q48 84 72 77', ochreDark, 2.6);

/** Something precious still hidden in its cloth. */
export const wrapped = (colour: string): Drawing =>
  bold('M16 48Q6 90 48 90Q90 90 80 48Q66 32 48 34Q30 32 16 48Z', tone(colour, -0.25)) +
  dim('M62 36Q74 40 79 48Q88 84 54 89Q76 66 62 36Z') +
  bold('M48 36Q26 34 18 10Q40 10 48 30Q56 10 78 10Q70 34 48 36Z', colour) +
  ball(48, 34, 7, orpiment, 2.2) +
  drawn('M24 56Q30 76 42 84M72 56Q68 72 60 80', tone(colour, -0.55), 2.8);

/** A stone in a setting of gold whose claws grow in number. */
export const setStone = (colour: string, level: number): Drawing => {
  const claws = Array.from({ length: level + 3 }, (_, i) =>
    placed(`rotate(${Math.round((i * 360) / (level + 3))} 48 48)`, bold('M40 16L48 -1L56 16Z', orpiment, 2)),
  ).join('');
  return (
    claws +
    ball(48, 48, 35, orpiment) +
    ring(48, 48, 30.5, ochreDark, 2) +
    ball(48, 48, 26, colour) +
    dim('M56 24A26 26 0 0 1 56 72A42 42 0 0 0 56 24Z', 0.3) +
    fill(stroke('32 46 1, 35 36 6, 46 29 1'), '#ffffff', 0.85) +
    (level > 5 ? fill('M48 34L52 44L62 48L52 52L48 62L44 52L34 48L44 44Z', '#ffffff', 0.55) : '')
  );
};
