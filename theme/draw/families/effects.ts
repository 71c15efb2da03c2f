import { picture, type Family } from '../family.ts';
import { character } from '../lettering.ts';
import { disc, drawn, faded, fill, inked, placed, shared, type Drawing } from '../paint.ts';
import { azurite, azuriteLight, cinnabar, cinnabarLight, gold, goldLight, ink, ochreDark, orpiment, shell, soot } from '../palette.ts';
import { dice, mix, polygon, smooth, stroke, type Point, type Touch } from '../pen.ts';

const TURN = Math.PI * 2;
const frames = (count: number, draw: (part: number, index: number) => Drawing): Drawing[] => Array.from({ length: count }, (_, i) => draw(i / count, i));
const around = (x: number, y: number, radius: number, angle: number): Point => [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];

/** A ring laid with a dry brush: it swells and thins twice on its way. */
function ring(x: number, y: number, radius: number, width: number, colour: string, from = 0.4): Drawing {
  const touches = Array.from({ length: 17 }, (_, i): Touch => [...around(x, y, radius, from + (i / 16) * TURN * 0.94), width * (0.35 + 0.65 * Math.abs(Math.sin((i / 16) * TURN)))]);
  return fill(stroke(touches), colour);
}

/** A thin leaf that points away from the middle: a ray, a spark. */
const ray = (x: number, y: number, angle: number, from: number, to: number, width: number, colour: string): Drawing =>
  fill(stroke([[...around(x, y, from, angle), 0.4], [...around(x, y, mix(from, to, 0.65), angle), width], [...around(x, y, to, angle), 0.4]]), colour);

// --- coins

const face = disc(0, 0, 20, orpiment, 2.2) + drawn('M-14 5A15 15 0 0 0 14 5', ochreDark, 2) + drawn('M-13 -7A15 15 0 0 1 4 -14', goldLight, 2.4) + inked('M-5 -5h10v10h-10Z', soot, 1.6);
/** The coin in the middle of its turn about its upright axis: from its full face (0) to its edge (0.25). */
const coin = (x: number, y: number, size: number, turn = 0): Drawing =>
  placed(`translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(size * Math.max(0.18, Math.abs(Math.cos(turn * TURN)))).toFixed(2)} ${size.toFixed(2)})`, shared(face));

/** Coins that spring up from the middle and fall back. */
function fountain(width: number, height: number, count: number): Drawing[] {
  const roll = dice(7);
  const coins = Array.from({ length: 20 }, (_, i) => ({ start: (i % 7) * 0.045 - 0.06, side: ((i * 0.4142) % 1) * 2 - 1, rise: mix(0.72, 1, roll()), size: mix(0.62, 1, roll()), turn: roll() }));
  return frames(count, (t) =>
    coins
      .map(({ start, side, rise, size, turn }) => {
        const s = (t - start) / 0.78;
        if (s <= 0 || s >= 1) return '';
        const x = width / 2 + side * (0.1 + 0.9 * s) * width * 0.44;
        const y = height - 24 - 4 * s * (1 - s) * (height - 60) * rise;
        return faded(Math.min(1, (1 - s) * 5), coin(x, y, size, turn + s * 1.5));
      })
      .join(''),
  );
}

// --- fire

/** One flame on its foot: its tips sway with the phase, and are back where they were after a whole turn. */
function flame(x: number, foot: number, width: number, height: number, phase: number, colour: string): string {
  const sway = (k: number): number => Math.sin(phase * TURN + k) * width * 0.1;
  const reach = (k: number): number => 0.88 + 0.12 * Math.sin(phase * TURN * 2 + k);
  const at = (across: number, up: number, k: number): Point => [x + across * width + sway(k) * up * 2, foot - up * height * reach(k)];
  const outline = smooth([at(-0.34, 0, 0), at(-0.5, 0.24, 1), at(-0.36, 0.46, 2), at(-0.4, 0.68, 3), at(-0.16, 0.52, 2.4), at(-0.12, 0.78, 3.4), at(0.06, 1, 4.4), at(0.1, 0.7, 3.6), at(0.24, 0.52, 2.8), at(0.36, 0.7, 3.2), at(0.36, 0.44, 2.2), at(0.5, 0.22, 1.2), at(0.34, 0, 0)], true);
  return colour === ink ? inked(outline, cinnabar, 2) : fill(outline, colour);
}

const fire = (x: number, foot: number, width: number, height: number, phase: number): Drawing =>
  flame(x, foot, width, height, phase, ink) + flame(x, foot - 1, width * 0.68, height * 0.66, phase + 0.18, '#e58a3a') + flame(x, foot - 1, width * 0.4, height * 0.4, phase + 0.4, goldLight);

const burning = (width: number, height: number, count: number): Drawing[] =>
  frames(count, (t) => fire(width * 0.3, height - 3, width * 0.44, height * 0.62, t + 0.35) + fire(width * 0.72, height - 3, width * 0.42, height * 0.52, t + 0.7) + fire(width * 0.5, height - 2, width * 0.56, height * 0.94, t));

/** A wall of flames along the lower edge of the screen. */
const blaze = (phase: number): Drawing =>
  [0, 1]
    .flatMap((row) => Array.from({ length: 8 - row }, (_, i) => fire(70 + row * 62 + i * 123, 606, 190, (row ? 190 : 290) + 70 * Math.sin(i * 2.3 + row), phase + i * 0.37 + row * 0.5)))
    .join('');

// --- bursts

/** A star with many points and, from `hole` above 0, nothing in its middle. */
function star(radius: number, inner: number, hole: number, turn: number): string {
  const points = Array.from({ length: 24 }, (_, i) => around(100, 100, i % 2 ? inner : radius * (i % 4 ? 0.84 : 1), (i / 24 + turn) * TURN));
  // The other way round, so that it cuts a hole.
  const cut = Array.from({ length: 24 }, (_, i) => around(100, 100, Math.min(hole, inner - 1) * (i % 2 ? 0.9 : 1.1), (-i / 24) * TURN));
  return polygon(points) + (hole > 0 ? polygon(cut) : '');
}

/** Two things become one: a star bursts, opens and flies apart. */
const burst = (t: number): Drawing => {
  const reach = 1 - (1 - t) ** 2.4;
  const radius = 30 + 62 * reach;
  const hole = radius * 0.74 * Math.max(0, (t - 0.2) / 0.8) ** 0.6;
  const sparks = Array.from({ length: 9 }, (_, i) => disc(...around(100, 100, 26 + 70 * reach, (i / 9) * TURN + 0.5), 5 * (1 - t) + 0.6, orpiment, 1.2)).join('');
  const heart = t < 0.35 ? fill(star(radius * 0.6, radius * 0.36, 0, 0.03), '#fff6dc') : '';
  return faded(Math.min(1, (1 - t) * 3), inked(star(radius, radius * 0.76, hole, 0), cinnabar, 1.8) + fill(star(radius * 0.86, radius * 0.66, hole, 0.01), orpiment) + heart + sparks);
};

const ripple = (t: number): Drawing => {
  const circle = (radius: number, width: number): Drawing => ring(36, 36, radius, width + 2.4, ink, t * 2) + ring(36, 36, radius, width, shell, t * 2);
  return faded(0.95 - t, circle(7 + 25 * t, 5 - 3 * t) + (t > 0.3 ? circle(25 * (t - 0.2), 2.6) : ''));
};

const halo = Array.from({ length: 16 }, (_, i) => ray(36, 36, (i / 16) * TURN, 6, i % 2 ? 30 : 36, 6, goldLight)).join('');

/** A digit in gold, from the brush. */
const digit = (text: string, x = 3): Drawing =>
  `<g stroke="${ink}" stroke-width="5" stroke-linejoin="round">${character(text, x, 0, 40, ink)}</g>` + character(text, x, 0, 40, orpiment);

export default {
  animation_toucheff: picture(72, 72, () => frames(6, ripple)),
  animation_mergeEff: picture(200, 200, () => frames(12, burst)),
  gold_1: picture(320, 240, () => fountain(320, 240, 24)),
  battle_fire: picture(80, 88, () => burning(80, 88, 8)),
  fight_huoji: picture(110, 120, () => burning(110, 120, 16)),
  ...Object.fromEntries(frames(7, (t) => blaze(t)).map((drawing, i) => [`firstcharge_fire_${i + 1}`, picture(1000, 600, () => drawing)])),
  ...Object.fromEntries([...'0123456789'].map((text) => [`number_${text}`, picture(24, 44, () => digit(text, text === '1' ? 7 : 3))])),
  number_comma: picture(12, 44, () => digit(',')),

  fish_goldIcon1: picture(50, 47, () => coin(25, 23.5, 1.08, 0.09)),
  map_ctrl_coin: picture(50, 47, () => coin(25, 23.5, 1.08)),
  fish_bubble: picture(37, 37, () => faded(0.35, disc(18.5, 18.5, 16, azuriteLight)) + drawn('M34 18.5A15.5 15.5 0 1 1 18.5 3', azurite, 2) + fill(stroke([[8, 17, 0.5], [10, 11, 3.6], [16, 8, 0.5]]), '#ffffff')),
  domin_uniteGlow1: picture(72, 72, () => faded(0.8, halo) + faded(0.5, disc(36, 36, 22, orpiment))),
  worldMap_blueArrow: picture(38, 48, () => inked('M12 3H26V22H35L19 44L3 22H12Z', azurite, 2.4) + fill('M14.5 5.5H18V40L8 24H14.5Z', azuriteLight)),
  ui_item_eff: picture(132, 132, () => ring(66, 66, 50, 9, gold) + ring(66, 66, 57, 4, cinnabarLight, 2.6) + frames(6, (t) => ray(66, 66, t * TURN, 50, 65, 7, goldLight)).join('')),
} satisfies Family;
