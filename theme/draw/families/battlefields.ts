import { picture, type Family } from '../family.ts';
import { disc, drawn, faded, fill, placed, rect, type Drawing } from '../paint.ts';
import { shell, soot } from '../palette.ts';
import { dice, mix, short, stroke } from '../pen.ts';
import { fire } from '../props.ts';
import { battlefield, type Weather } from '../war/field.ts';

const field = (weather: Weather) => picture(1300, 600, () => battlefield(weather));

const flakes = (count: number): Drawing => {
  const chance = dice(45);
  return Array.from({ length: count }, () => disc(chance() * 1300, chance() * 600, mix(1, 3.2, chance()), '#ffffff')).join('');
};
const rain = (count: number): Drawing => {
  const chance = dice(21);
  const drops = Array.from({ length: count }, () => `M${short(chance() * 1330)} ${short(chance() * 600)}l-${short(mix(6, 16, chance()))} ${short(mix(22, 52, chance()))}`);
  return drawn(drops.join(''), '#e7eef0', 1.1, { opacity: 0.42 });
};
const smoke = (x: number, y: number, size: number): Drawing =>
  fill(stroke([[x, y - 10, 6], [x + 10, y - 34 * size, 18 * size], [x - 6, y - 62 * size, 28 * size], [x + 22, y - 96 * size, 36 * size], [x + 40, y - 130 * size, 4]]), soot, 0.34) +
  fire(size * 0.6, x, y);

/** Where armies meet, by weather and hour. */
export default {
  /** An autumn afternoon. */
  fight_bg1: field({
    sky: ['#e0a95c', '#f8e6b4'], ground: ['#f0dba2', '#dcb875', '#a87c43'],
    stain: '#c98f4c', green: '#a3a55c', grass: '#80713a', hills: ['teal', 'blue', 'green'],
  }),
  /** Spring, after the rain. */
  fight_bg2: field({
    sky: ['#8fb3ad', '#e6ecd0'], ground: ['#dfe0ac', '#b9c07a', '#7f8f4c'],
    stain: '#93a353', green: '#76964f', grass: '#56702f', hills: ['green', 'teal'], over: rain(240),
  }),
  /** The frontier in the evening. */
  fight_bg3: field({
    sky: ['#c8643c', '#f6cd86'], ground: ['#eec486', '#cf9354', '#8c5a34'],
    stain: '#b3653a', green: '#a88a46', grass: '#75512a', hills: ['rust', 'dusk'], above: disc(470, 74, 34, '#fbe2a4') + disc(470, 74, 27, '#f08a4c'),
  }),
  /** Snow. */
  fight_bg4: field({
    sky: ['#8fa9b4', '#e6e8df'], ground: ['#f2f2ea', '#dde4e2', '#a9bcc0'],
    stain: '#a9c6cf', green: '#c3d2d0', grass: '#7d9391', hills: ['snow', 'far'], over: flakes(260),
  }),
  /** Night, and the country burns. */
  fight_bg5: field({
    sky: ['#2b2440', '#b9573c'], ground: ['#a9805a', '#7d5c48', '#43343a'],
    stain: '#4a3038', green: '#6a5a48', grass: '#3a2b2a', hills: ['dusk'], above: disc(240, 40, 22, shell),
    over: faded(0.22, rect(0, 0, 1300, 600, '#1d1438')) + placed('translate(0 120)', smoke(110, 0, 1) + smoke(610, 0, 0.7) + smoke(1236, 8, 1.1)),
  }),
} satisfies Family;
