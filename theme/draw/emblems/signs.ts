import { disc, drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import { azuriteLight, cinnabar, ink, orpiment, shell, silk, tone, wood } from '../palette.ts';
import { ball, bold } from './bold.ts';
import { yinYang } from './places.ts';

/** The eight trigrams from the top on: 1 a whole line, 0 a broken one, from the outside in. */
const trigrams = ['111', '110', '101', '100', '000', '001', '010', '011'];
export const trigramRing = (ground = silk): Drawing =>
  bold('M30 2H66L94 30V66L66 94H30L2 66V30Z', ground) +
  trigrams
    .map((lines, i) =>
      placed(
        `rotate(${i * 45} 48 48)`,
        drawn(
          [...lines].map((line, k) => (line === '1' ? `M37 ${8 + k * 5.6}H59` : `M37 ${8 + k * 5.6}H45M51 ${8 + k * 5.6}H59`)).join(''),
          ink,
          2.8,
        ).replaceAll('stroke-linecap="round"', ''),
      ),
    )
    .join('') +
  placed('translate(30 30) scale(.375)', yinYang());

/** An eye that sees a thousand miles. */
export const farSight = (): Drawing =>
  bold('M2 48Q24 18 48 18Q72 18 94 48Q72 76 48 76Q24 76 2 48Z', shell) +
  ball(48, 47, 20, azuriteLight) +
  disc(48, 47, 10, ink) +
  disc(54, 40, 4, shell) +
  drawn('M6 30Q24 6 48 6Q72 6 90 30', ink, 5);

/** Soldiers' stones on a plan: a formation. */
export const formation = (places: readonly (readonly [number, number])[], colour = cinnabar): Drawing =>
  bold('M6 6H90V90H6Z', silk) +
  drawn('M27 8V88M48 8V88M69 8V88M8 27H88M8 48H88M8 69H88', '#b59a63', 1.8) +
  places.map(([x, y], i) => ball(x, y, 8, i ? colour : orpiment, 2.2)).join('');

export const ship = (): Drawing =>
  drawn('M48 8V66', ink, 6) +
  drawn('M48 8V66', wood, 2.6) +
  bold('M44 12Q10 24 16 58L44 60Z', shell) +
  bold('M52 10Q90 22 84 58L52 60Z', '#e6d3a0') +
  drawn('M18 40L43 38M24 26L43 24M53 24L76 28M53 38L84 42', wood, 2.4) +
  bold('M4 62H92Q86 86 66 88H28Q10 84 4 62Z', wood) +
  drawn('M2 90q8 -7 16 0t16 0t16 0t16 0t16 0t12 0', azuriteLight, 5);

/** A painted mask of a spirit. */
export const mask = (face = '#7a3f7f', horns = orpiment): Drawing =>
  mirrored(bold('M30 24Q8 20 8 -4Q22 2 40 14Z', horns)) +
  bold('M14 34Q18 10 48 10Q78 10 82 34Q84 70 48 92Q12 70 14 34Z', face) +
  mirrored(bold('M20 40Q32 30 44 46Q32 54 20 40Z', shell, 2) + disc(34, 43, 3.6, cinnabar) + drawn('M18 32Q30 22 43 36', ink, 4)) +
  bold('M26 62Q48 72 70 62Q64 84 48 84Q32 84 26 62Z', '#2a1a13', 2) +
  fill('M32 65L36 76L40 67ZM64 65L60 76L56 67Z', shell) +
  disc(48, 25, 5, cinnabar);

/** Something hot in a bowl. */
export const bowlOf = (food: string): Drawing =>
  drawn('M32 16Q26 8 34 0M48 12Q42 4 50 -4M64 16Q58 8 66 0', shell, 3.4) +
  ball(28, 44, 17, food) +
  ball(68, 44, 17, food) +
  ball(48, 36, 19, tone(food, 0.12)) +
  drawn('M48 22V30M40 24L44 31M56 24L52 31M24 32V38M70 32V38', tone(food, -0.4), 2.4) +
  bold('M4 48H92Q88 90 48 90Q8 90 4 48Z', '#2d6a8e') +
  drawn('M12 60q8 -7 16 0t16 0t16 0t16 0t8 -2', shell, 3);
