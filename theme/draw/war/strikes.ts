import { drawn, fill, inked, joined, placed, shared, type Drawing } from '../paint.ts';
import { azurite, azuriteDark, azuriteLight, cinnabar, ink, ironLight, malachite, malachiteDark, malachiteLight, murex, murexLight, ochre, ochreDark, orpiment, shell, soot, tone, wood, woodLight } from '../palette.ts';
import { dice, mix, polygon, short, smooth, stroke, type Point, type Touch } from '../pen.ts';

/**
 * The blows and blessings of a battle. All are drawn round (0, 0), the middle of an army of 150 x 120, and strike to the
 * right. Each takes its pigments, three flat ones from the edge to the heart, and the number of the frame.
 */
export type Heat = readonly [edge: string, body: string, heart: string];
export const heats = {
  fire: [cinnabar, '#f08a2c', '#ffd76a'],
  frost: [azurite, '#9fd3e6', '#f4fbfa'],
  moon: [azuriteDark, azuriteLight, shell],
  thunder: [murex, murexLight, '#fff4c8'],
  wind: [malachiteDark, '#9fd0c4', shell],
  jade: [malachite, malachiteLight, '#f3f7d8'],
  gold: [ochreDark, orpiment, '#fff0b0'],
  dawn: [ochre, '#f0c264', '#fff0b0'],
  spell: ['#4b2757', murex, '#e2b4ea'],
  venom: [malachiteDark, '#8fae3a', '#e6ea8a'],
  water: [azuriteDark, azurite, shell],
} satisfies Record<string, Heat>;

const TURN = Math.PI * 2;
const LINE = 3;
const polar = (radius: number, angle: number, flat = 1): Point => [radius * Math.cos(angle), radius * Math.sin(angle) * flat];
const many = (count: number, draw: (i: number) => Drawing): Drawing => Array.from({ length: count }, (_, i) => draw(i)).join('');
export const at = (x: number, y: number, drawing: Drawing, scale = 1, turn = 0): Drawing =>
  placed(`translate(${short(x)} ${short(y)})${turn ? ` rotate(${short(turn)})` : ''}${scale === 1 ? '' : ` scale(${Math.round(scale * 100) / 100})`}`, drawing);
/** An emblem of the box of 96 round (0, 0). */
export const emblem = (drawing: Drawing, size = 96, x = 0, y = 0, turn = 0): Drawing => at(x, y, placed('translate(-48 -48)', shared(drawing)), size / 96, turn);

/** The same shape three times, each smaller and hotter. */
const layered = (shape: (size: number) => string, [edge, body, heart]: Heat, line = LINE): Drawing =>
  inked(shape(1), edge, line) + fill(shape(0.7), body) + fill(shape(0.4), heart);

/** A star of rays: where something lands. */
export const burst = (radius: number, heat: Heat, seed = 1, points = 13): Drawing => {
  const shape = (k: number): string => {
    const roll = dice(seed);
    return polygon(Array.from({ length: points * 2 }, (_, i) => polar(i % 2 ? radius * 0.46 * k : radius * mix(0.66, 1, roll()) * k, (i / points / 2) * TURN)));
  };
  return layered(shape, heat);
};

/** Chips of pigment that fly off. */
const chips = (count: number, reach: number, colours: readonly string[], seed: number, size = 5): Drawing => {
  const roll = dice(seed);
  return many(count, (i) => {
    const [x, y] = polar(reach * mix(0.6, 1, roll()), roll() * TURN, 0.8);
    const r = size * mix(0.5, 1, roll());
    return at(x, y, inked(`M${short(-r * 1.6)} 0L0 ${short(-r)}L${short(r * 1.6)} 0L0 ${short(r)}Z`, colours[i % colours.length], 1.2), 1, roll() * 180);
  });
};

/**
 * A crescent that a blade has thrown. `tail`: flames, gusts, bolts, or nothing for a clean cut.
 */
export function crescent(heat: Heat, frame: number, tail: 'flames' | 'bolts' | 'none' = 'flames', half = 74): Drawing {
  const arc = (inset: number, bulge: number, hollow: number): string => {
    const h = half - inset;
    return `M${-34 + inset} ${-h}C${30 + inset * 0.3} ${short(-h * 0.9)} ${bulge} ${short(-h * 0.5)} ${bulge} 0C${bulge} ${short(h * 0.5)} ${30 + inset * 0.3} ${short(h * 0.9)} ${-34 + inset} ${h}C${12} ${short(h * 0.64)} ${hollow} ${short(h * 0.36)} ${hollow} 0C${hollow} ${short(-h * 0.36)} ${12} ${short(-h * 0.64)} ${-34 + inset} ${-h}Z`;
  };
  const grown = [0.62, 1, 1.06, 0.94][frame % 4];
  const roll = dice(31 + frame * 7);
  const starts = [-0.86, -0.6, -0.34, -0.08, 0.18, 0.44, 0.68, 0.88].map((v) => ({ v, length: (54 + 50 * roll()) * grown, lift: (v < 0 ? 1 : -1) * (6 + 14 * roll()) }));
  const tongues = (k: number): string =>
    starts
      .map(({ v, length, lift }) => {
        const [x, y] = [66 - 62 * v * v, v * half];
        const l = length * mix(0.5, 1, k);
        return tail === 'bolts'
          ? polygon([[x, y - 9 * k], [x - l * 0.42, y + lift - 7 * k], [x - l * 0.36, y + lift + 2], [x - l, y + lift * 1.7], [x - l * 0.5, y + lift + 10 * k], [x - l * 0.54, y + lift * 0.6 + 3], [x, y + 9 * k]])
          : stroke([[x, y, 20 * k], [x - l * 0.36, y - lift * 0.3, 17 * k], [x - l * 0.7, y - lift, 9 * k], [x - l, y - lift * 0.5, 0.4]], 4);
      })
      .join('');
  const [edge, body, heart] = heat;
  if (tail === 'none')
    return (
      joined([[arc(0, 78, 50), edge]], 2) + fill(arc(5, 74, 56), body) + fill(arc(14, 70, 61), heart) +
      many(3, (i) => fill(stroke([[-86 + i * 9, -30 + i * 30, 0.4], [-30, -34 + i * 34, 5], [30 + (i === 1 ? 14 : 0), -30 + i * 30, 0.4]]), i === 1 ? heart : body))
    );
  return (
    joined([[tongues(1), edge], [arc(0, 80, 44), edge]], 2) +
    fill(tongues(0.62), body) + fill(arc(7, 75, 50), body) + fill(tongues(0.32), heart) + fill(arc(15, 70, 58), heart) +
    chips(7, 92, [heart, body], 5 + frame, 4)
  );
}

const FORK: readonly Point[] = [[0.3, 0], [0.8, 0], [0.6, 0.27], [0.9, 0.27], [0.52, 0.58], [0.78, 0.58], [0.2, 1], [0.36, 0.68], [0.1, 0.68], [0.4, 0.36], [0.14, 0.36]];
/** A fork of lightning that strikes at (x, y): broad enough to hold three pigments. */
export function bolt(x: number, y: number, height: number, width: number, heat: Heat, mirrored = false): Drawing {
  const side = mirrored ? -1 : 1;
  const path = polygon(FORK.map(([u, v]): Point => [x + side * (u - 0.2) * width, y - height * (1 - v)]));
  const inner = polygon([[0.42, 0.02], [0.66, 0.02], [0.46, 0.31], [0.74, 0.31], [0.42, 0.62], [0.62, 0.62], [0.24, 0.95], [0.44, 0.65], [0.26, 0.65], [0.56, 0.33], [0.3, 0.33]].map(([u, v]): Point => [x + side * (u - 0.2) * width, y - height * (1 - v)]));
  return joined([[path, heat[1]]], 3.4) + drawn(path, heat[0], 2) + fill(inner, heat[2]);
}

/** A flame on its foot. */
export function flame(x: number, foot: number, width: number, height: number, heat: Heat, lean = 0): Drawing {
  const shape = (k: number): string => {
    const p = (u: number, v: number): Point => [x + u * width * k + lean * v * v, foot - v * height * (0.2 + 0.8 * k)];
    return smooth([p(-0.3, 0), p(-0.52, 0.2), p(-0.4, 0.44), p(-0.5, 0.7), p(-0.2, 0.5), p(-0.16, 0.78), p(0.1, 1.06), p(0.08, 0.72), p(0.2, 0.5), p(0.38, 0.76), p(0.36, 0.42), p(0.52, 0.2), p(0.3, 0)], true);
  };
  return layered(shape, heat, 2.4);
}

/** Fire that has closed round an army: the far half is low, the near half high. */
export const fireRing = (heat: Heat, frame: number): Drawing => {
  const roll = dice(11 + frame * 5);
  const high = [0.8, 1.1, 0.9][frame % 3];
  return many(16, (i) => {
    const a = -Math.PI / 2 + (i % 2 ? -1 : 1) * (Math.ceil(i / 2) / 16) * TURN;
    const [x, y] = polar(84, a, 0.52);
    const near = (Math.sin(a) + 1) / 2;
    return flame(x, y + 30, mix(28, 40, near), mix(48, 78, roll()) * high * mix(0.86, 1.1, near), heat, -14 + 28 * roll());
  });
};

/** A ball of fire with its tail. */
export const fireball = (heat: Heat, frame: number): Drawing => {
  const roll = dice(3 + frame);
  const tails = (k: number): string =>
    [-30, -16, 0, 16, 30].map((y) => stroke([[34, y * 0.7, 26 * k], [-10, y, 24 * k], [-50, y * 1.3 + 6, 13 * k], [-92 + 26 * roll(), y * 1.5, 0.4]], 4)).join('');
  const head = (r: number): string => smooth(Array.from({ length: 10 }, (_, i): Point => { const [x, y] = polar(r * (i % 2 ? 1 : 0.92), (i / 10) * TURN); return [x + 36, y]; }), true);
  return joined([[tails(1), heat[0]], [head(40), heat[0]]], 2) + fill(tails(0.6), heat[1]) + fill(head(31), heat[1]) + fill(tails(0.25), heat[2]) + fill(head(19), heat[2]) + drawn('M44 -14Q58 -2 46 14', shell, 4);
};

/** Ice that has grown out of the ground: long crystals, each with a light and a dark side. */
export const crystals = ([edge, body, heart]: Heat, frame: number, closed = false): Drawing => {
  const grown = closed ? 1 : [0.62, 1, 1][Math.min(frame, 2)];
  const row: [number, number, number, number][] = [[-46, 30, 24, 86], [44, 30, 26, 94], [0, 26, 34, 128], [-74, 40, 20, 56], [76, 40, 20, 60], [-24, 46, 26, 80], [28, 48, 26, 74], [-54, 54, 20, 40], [58, 54, 20, 42], [2, 58, 22, 46]];
  return (
    row.map(([x, foot, w, h]) => {
      const top = foot - h * grown;
      const lean = x * 0.22 * grown;
      const [l, r, tip]: Point[] = [[x - w / 2, foot], [x + w / 2, foot], [x + lean, top]];
      const shoulder = top + w * 0.8;
      return (
        inked(polygon([l, [x - w / 2 + lean * 0.8, shoulder], tip, [x + w / 2 + lean * 0.8, shoulder + 6], r, [x, foot + 7]]), body, 2.6) +
        fill(polygon([[x + 2, foot + 5], [x + lean * 0.9 + 3, shoulder + 7], tip, [x + w / 2 + lean * 0.8, shoulder + 6], r]), edge) +
        fill(polygon([[x - w / 2 + 3, foot - 3], [x - w / 2 + 3 + lean * 0.8, shoulder + 2], [x - w / 5 + lean * 0.8, shoulder - 2], [x - w / 5, foot]]), heart)
      );
    }).join('') + (frame ? chips(9, 96, [heart, body], 4 + frame, 5) : '')
  );
};

/** Rings of wind, wider towards the top, that carry blades with them. */
export const whirlwind = ([edge, body, heart]: Heat, frame: number, blades = true): Drawing => {
  const ring = (i: number, front: boolean): Drawing => {
    const r = 20 + i * 13;
    const y = 62 - i * 24;
    const turn = frame * 2.1 + i * 0.9;
    const touches = Array.from({ length: 10 }, (_, k): Touch => {
      const a = (front ? 0 : Math.PI) + (k / 9) * Math.PI;
      return [Math.cos(a) * r + Math.sin(i * 1.4 + frame * 2) * 5, y + Math.sin(a) * r * 0.3, (front ? 23 : 12) * Math.max(0.08, Math.sin((k / 9) * Math.PI)) * (0.75 + 0.25 * Math.sin(turn + k))];
    });
    return inked(stroke(touches), front ? body : edge, 2.2) + (front ? fill(stroke(touches.map(([x, yy, w]): Touch => [x, yy - w * 0.16, w * 0.34])), heart) : '');
  };
  const sabre = (a: number, y: number, r: number): Drawing => {
    const [x, dy] = polar(r, a, 0.3);
    return at(x, y + dy, inked('M-27 4Q0 -17 30 -8Q8 -1 -24 11Z', ironLight, 2.2) + drawn('M-18 5Q2 -8 22 -7', shell, 2), 1, a * 57 + 80);
  };
  return many(6, (i) => ring(i, false)) + many(6, (i) => ring(i, true)) + (blades ? sabre(0.2 + frame * 2.1, -34, 78) + sabre(2.3 + frame * 2.1, 8, 58) + sabre(4.2 + frame * 2.1, -12, 70) : '');
};

/** An arrow, its tip at (0, 0), flying to the right. */
export const arrow = (length = 64, fletching: string = cinnabar): Drawing =>
  drawn(`M${-length} 0H-8`, ink, 5) + drawn(`M${-length} 0H-8`, woodLight, 2.2) + inked('M0 0L-17 -6.500L-13 0L-17 6.500Z', ironLight, 1.6) + inked(`M${-length + 15} 0L${-length + 6} -6H${-length - 6}L${-length} 0L${-length - 6} 6H${-length + 6}Z`, fletching, 1.6);

/** A volley that leaves the ranks: it rises to the right, rank after rank. */
export const volley = (frame: number): Drawing =>
  Array.from({ length: 9 }, (_, i): readonly [number, number, number] => [i % 3, Math.floor(i / 3), i])
    .map(([column, row, i]) => {
      const on = ((i * 5) % 4) * 9 + frame * 16;
      const [x, y] = [-18 + column * 52 + row * 10 + on, -40 + row * 46 - on * 0.5];
      const long = placed('scale(1.500)', inked('M4 0L-18 -5.500L-14 0L-18 5.500Z', ironLight, 1.5));
      return placed(`translate(${short(x)} ${short(y)}) rotate(-28)`, fill(stroke([[-78, 0, 5], [-98, 1, 3], [-116, 2, 0.4]]), shell, 0.9) + shared(drawn('M-76 0H-14', ink, 6.6) + drawn('M-76 0H-14', woodLight, 3) + inked('M-56 0L-63 -5.500H-80L-75 0L-80 5.500H-63Z', cinnabar, 1.6) + long));
    })
    .join('');

/** A spear's head with its tassel, the tip at (0, 0). */
const spearhead = drawn('M-110 0H-26', ink, 7) + drawn('M-110 0H-26', wood, 3.6) + inked('M-42 -3Q-48 -15 -62 -13Q-56 -7 -64 -2Q-62 8 -58 13Q-48 11 -42 3Z', cinnabar, 1.8) + inked('M0 0Q-16 -11 -32 -7L-40 -3V3L-32 7Q-16 11 0 0Z', ironLight, 2) + drawn('M-34 0H-6', shell, 1.8);

/** One spear that is everywhere at once: a fan from one fist. */
export const thrusts = (frame: number, [edge, body, heart]: Heat): Drawing =>
  [-30, 30, -18, 18, -6, 6]
    .map((a, i) => {
      const reach = 206 + ((i + frame) % 2) * 16 - Math.abs(a) * 0.5;
      return placed(`translate(-112 0) rotate(${a})`, inked(stroke([[40, 0, 1], [reach - 60, 0, 25], [reach + 4, 0, 1]]), i % 2 ? body : edge, 2) + fill(stroke([[60, 0, 0.4], [reach - 70, 0, 9], [reach - 30, 0, 0.4]]), heart) + placed(`translate(${reach} 0)`, shared(spearhead)));
    })
    .join('');

/** Swords that fly in a flock, each with its streak. */
export const swords = (heat: Heat, frame: number, count = 5): Drawing => {
  const [edge, body, heart] = heat;
  const one = (k: number): Drawing =>
    inked(stroke([[-92 - k * 10, 0, 0.4], [-46, 0, 15], [-14, 0, 12]]), edge, 2) + fill(stroke([[-80, 0, 0.4], [-44, 0, 6], [-16, 0, 5]]), body) +
    inked('M66 0L50 -8H-10V8H50Z', heart, 2.4) + fill('M62 1L50 7H-8V1Z', body) + inked('M-16 -17H-8V17H-16Z', edge, 2) + inked('M-34 -4H-16V4H-34Z', soot, 1.6);
  return [[10, 0], [-26, -34], [-26, 34], [-58, -62], [-58, 62]].slice(0, count).map(([x, y], i) => at(x + ((i + frame) % 2) * 7, y, one((i + frame) % 3), i ? 0.8 : 1.12)).join('');
};

/** Rocks that come down on an army, and the ground that opens under it. */
export const rock = (r: number, seed: number, stone = '#8d8371'): Drawing => {
  const roll = dice(seed);
  const ring = Array.from({ length: 8 }, (_, i) => polar(r * mix(0.78, 1.1, roll()), (i / 8) * TURN));
  return inked(polygon(ring), stone, 2.8) + fill(polygon([ring[0], ring[1], ring[2], ring[3], [-r * 0.1, r * 0.2]]), tone(stone, -0.36)) + fill(polygon([ring[5], ring[6], [r * 0.1, -r * 0.2], [-r * 0.4, -r * 0.1]]), tone(stone, 0.36));
};
export const avalanche = (frame: number): Drawing => {
  const fall = [-18, 0, 6, 8][Math.min(frame, 3)];
  const places: [number, number, number][] = [[-62, -8, 22], [8, -30, 34], [66, 0, 24], [-22, 22, 20], [38, 34, 18], [-76, 40, 13], [84, 42, 12]];
  return places.map(([x, y, r], i) =>
    (frame < 2 ? fill(stroke([[x - 8, y + fall - r - 4, 7], [x - 14, y + fall - r - 28, 0.4]]) + stroke([[x + 8, y + fall - r - 4, 5], [x + 3, y + fall - r - 20, 0.4]]), shell) : '') +
    at(x, y + fall, rock(r, i + 2), 1, frame * 24)).join('');
};
export const chasm = (heat: Heat, frame: number): Drawing => {
  const open = [0.7, 1, 1.1, 1.1][Math.min(frame, 3)];
  const crack = (k: number): string =>
    [[0, 96], [2.5, 84], [3.6, 92], [5.5, 80], [1.2, 64], [4.6, 60]].map(([a, far], i) => {
      const bend = i % 2 ? 0.24 : -0.24;
      const p = (r: number, turn: number): Point => { const [x, y] = polar(r * open, a + turn, 0.5); return [x, y + 34]; };
      const w = 20 * k;
      const [m, e] = [p(far * 0.5, bend), p(far, 0)];
      return polygon([[-w * 0.6, 34 - w * 0.3], [m[0] - w * 0.2, m[1] - w * 0.42], e, [m[0] + w * 0.2, m[1] + w * 0.42], [w * 0.6, 34 + w * 0.3]]);
    }).join('');
  return joined([[crack(1.25), ink]], 3) + fill(crack(1), heat[0]) + fill(crack(0.5), heat[1]);
};

export { chips, many, polar, TURN };
