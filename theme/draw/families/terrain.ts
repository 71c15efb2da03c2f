import { picture, type Family } from '../family.ts';
import { fir, peak, pine, washDefs, type Peak, type Wash } from '../mountains.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { cinnabar, ink, ochre, ochreDark, shell, soot, tone, wood, woodDark } from '../palette.ts';
import { dice, mix, short, smooth, stroke, type Point } from '../pen.ts';

/**
 * The cells of the world map. The ground of a cell is a diamond of 128 by 64 in the lower half of its picture, its middle
 * at (64, 96). The pictures are clear, so that woods and waters grow together: the map lays silk under all of them.
 */
const cell = (draw: () => Drawing) => picture(128, 128, () => grid + draw());
const grid = drawn('M2 95L64 64L126 95', '#a58a52', 1, { opacity: 0.26 });

/** A spot inside the diamond, from -1 to 1 both ways. */
const inside = (u: number, v: number): Point => [64 + (u - v) * 32, 96 + (u + v) * 16];

const tuft = ([x, y]: Point, size: number, colour = '#8b8a4e'): Drawing =>
  fill(stroke([[x, y, 0.4], [x - 1.5 * size, y - 3 * size, 1.3], [x - 4 * size, y - 5 * size, 0.3]], 2) + stroke([[x + 1, y, 0.4], [x + 1.2, y - 4 * size, 1.4], [x + 2 * size, y - 7 * size, 0.3]], 2) + stroke([[x + 2, y, 0.4], [x + 3.5 * size, y - 2.5 * size, 1.2], [x + 6 * size, y - 4 * size, 0.3]], 2), colour, 0.85);

const stone = ([x, y]: Point, size: number, colour = '#a99f86'): Drawing =>
  placed(`translate(${short(x)} ${short(y)}) scale(${size})`, inked('M-8 0Q-8 -6 -3 -8Q3 -10 7 -4Q9 0 6 1Q0 3 -8 0Z', colour, 0.9 / size) + fill('M1 1.5Q5 -2 3 -8Q9 -4 7 0Q4 2 1 1.5Z', soot, 0.25));

/** A soft stain of colour on the silk. */
const stain = (colour: string, seed: number, size = 1, opacity = 0.4): Drawing => fill(blot(seed, 44 * size, 17 * size), colour, opacity);

/** A round shape with a lively edge round the middle of the cell. */
const blot = (seed: number, rx: number, ry: number, x = 64, y = 96): string => {
  const chance = dice(seed * 131);
  return smooth(
    Array.from({ length: 9 }, (_, i): Point => {
      const angle = (i / 9) * 2 * Math.PI;
      const r = mix(0.82, 1.14, chance());
      return [x + Math.cos(angle) * rx * r, y + Math.sin(angle) * ry * r];
    }),
    true,
  );
};

const scatter = (seed: number, count: number, draw: (spot: Point, size: number, i: number) => Drawing, spread = 0.72): Drawing => {
  const chance = dice(seed * 57);
  return Array.from({ length: count }, () => [inside((chance() * 2 - 1) * spread, (chance() * 2 - 1) * spread), mix(0.75, 1.25, chance())] as const)
    .sort((a, b) => a[0][1] - b[0][1])
    .map(([spot, size], i) => draw(spot, size, i))
    .join('');
};

const grass = (seed: number, count: number): Drawing => scatter(seed, count, (spot, size) => tuft(spot, size));

const flowers = (seed: number, count: number, colour: string): Drawing =>
  scatter(seed, count, ([x, y]) => drawn(`M${short(x)} ${short(y)}v4`, '#7f8a4e', 1) + [[-1.5, 0], [1.5, 0], [0, -1.6]].map(([dx, dy]) => disc(x + dx, y + dy, 1.2, colour)).join(''));

const field = (u: number, v: number, colour: string): Drawing => {
  const corner = (du: number, dv: number): string => inside(u + du, v + dv).map(short).join(' ');
  const rows = [0.08, 0.16, 0.24, 0.32].map((d) => `M${corner(d, 0)}L${corner(d, 0.42)}`).join('');
  return `<path d="M${corner(0, 0)}L${corner(0.4, 0)}L${corner(0.4, 0.42)}L${corner(0, 0.42)}Z" fill="${colour}" stroke="#8b7a45" stroke-width=".9"/>` + drawn(rows, tone(colour, -0.25), 1);
};

/** Plain ground: now and then grass, stones, flowers, a few fields. */
const lands: (() => Drawing)[] = [
  () => '',
  () => stain('#c3c98f', 1, 0.9) + grass(1, 3),
  () => grass(2, 2) + stone(inside(0.3, -0.2), 0.8),
  () => stain('#cdb67c', 3, 0.8) + grass(3, 2),
  () => stain('#b9c488', 4, 1) + grass(4, 5),
  () => field(-0.5, -0.4, '#cdbb69') + field(0, -0.4, '#b6bd72') + field(-0.1, 0.15, '#d6c27a'),
  () => grass(6, 3) + flowers(9, 4, cinnabar),
  () => stain('#c3c98f', 7, 0.7) + fir(...inside(0.2, 0.1), 13) + grass(7, 2),
  () => stone(inside(-0.3, 0.1), 1.1) + stone(inside(0, 0.25), 0.7) + grass(8, 2),
  () => stain('#d3bd85', 9, 1.1, 0.5),
  () => field(-0.3, -0.5, '#b6bd72') + field(-0.3, 0.02, '#cdbb69') + fir(...inside(0.45, 0.3), 12),
  () => stain('#b9c488', 11, 0.8) + grass(11, 3) + stone(inside(0.3, 0.3), 0.6),
  () => grass(12, 4),
  () => stain('#c9c088', 13, 1, 0.5) + flowers(13, 4, '#c98a2c') + grass(14, 2),
];

/**
 * What covers a whole cell runs a little over its edge, so that neighbouring waters are one lake. Its shallows have the
 * same colour, which hides them where two such cells meet.
 */
const rim: Point[] = [[64, 58], [96, 67], [120, 82], [127, 95], [112, 111], [86, 122], [64, 127], [40, 122], [16, 111], [1, 95], [9, 82], [33, 67]];
const cover = (seed: number, colour: string): Drawing => {
  const chance = dice(seed * 131);
  const edge = rim.map(([x, y]): Point => [64 + (x - 64) * 1.02, 95 + (y - 95) * 1.02]);
  const lively = rim.map(([x, y], i): Point => (i % 3 ? [mix(64, x, mix(0.94, 1, chance())), mix(95, y, mix(0.92, 1, chance()))] : [x, y]));
  return fill(smooth(edge, true), colour, 0.4) + fill(smooth(lively, true), colour);
};

const water = (seed: number, colour: string, ripple: string): Drawing => {
  const ripples = [[30, 92], [58, 80], [74, 100], [90, 90], [48, 110]].map(([x, y], i) => `M${x + ((seed * 7 + i * 5) % 11)} ${y + ((seed * 3 + i) % 5)}q${6 + (i % 3) * 2} -2.5 ${13 + (i % 3) * 3} 0`);
  return cover(seed, colour) + drawn(ripples.slice(seed % 2).join(''), ripple, 1.2, { opacity: 0.7 });
};

const lotus = ([x, y]: Point, size: number): Drawing =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(6 * size)}" ry="${short(2.8 * size)}" fill="#4f8d63" stroke="${ink}" stroke-width=".7"/>` +
  fill(`M${short(x)} ${short(y - 1)}q-5 -2 -4 -5q3 1 4 -1.5q1 2.500 4 1.5q1 3 -4 5Z`, '#eba692');

const reeds = ([x, y]: Point): Drawing => drawn(`M${short(x)} ${short(y)}q-1 -8 -4 -13M${short(x + 3)} ${short(y)}q0 -10 1 -17M${short(x + 6)} ${short(y)}q1 -7 5 -12`, '#5b7a48', 1.4) + drawn(`M${short(x - 3.4)} ${short(y - 11)}l-1 -4M${short(x + 4)} ${short(y - 14)}v-5`, woodDark, 2.4);

const junk = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    fill('M-16 3Q0 9 18 3Q0 6 -16 3Z', shell, 0.8) + inked('M1 -22Q13 -16 11 -3H1Z', shell, 1.2) + drawn('M2 -16L9 -14M2 -10L11 -9', ochre, 1) + drawn('M0 0V-24', ink, 2) + inked('M-16 -4Q0 1 17 -5Q13 4 9 5H-9Q-14 3 -16 -4Z', woodDark, 1.2),
  );

const lake = '#78afb9';
const lakes: (() => Drawing)[] = [
  () => water(1, lake, '#e3f1ee'),
  () => water(2, lake, '#e3f1ee') + scatter(21, 3, lotus, 0.5),
  () => water(3, lake, '#e3f1ee') + junk(70, 98, 0.8),
  () => water(4, lake, '#e3f1ee') + reeds([38, 104]) + reeds([84, 90]),
  () => water(5, lake, '#e3f1ee') + inked('M44 100Q50 90 62 90Q78 88 84 98Q76 106 60 105Q48 105 44 100Z', '#9fae72', 1) + fir(58, 99, 15) + fir(68, 101, 12),
];

type Rock = [x: number, y: number, width: number, height: number, wash: Wash];
const peaks = (seed: number, rocks: Rock[]): Drawing =>
  washDefs(...new Set(rocks.map((rock) => rock[4]))) +
  rocks
    .map(([x, y, width, height, wash], i): Peak => ({ x, y, width, height, wash, seed: seed * 9 + i, plain: height < 30 }))
    .sort((a, b) => a.y - b.y)
    .map(peak)
    .join('');

const firs = (spots: [x: number, y: number, height: number][], colour?: string): Drawing => spots.map(([x, y, height]) => fir(x, y, height, colour)).join('');

const fall = (x: number, y: number, height: number): Drawing => fill(stroke([[x, y - height, 2], [x + 1, y - height * 0.6, 4], [x - 1, y - height * 0.25, 4], [x + 2, y, 8]]), '#eef6f2') + drawn(`M${x} ${y - height + 3}Q${x + 2} ${y - height * 0.5} ${x - 1} ${y - 3}`, '#8fc0c8', 0.9);

const pagoda = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    [0, 1, 2].map((i) => inked(`M${i - 5} ${-i * 9}H${5 - i}V${-i * 9 - 7}H${i - 5}Z`, shell, 0.9) + inked(`M${i - 10} ${-i * 9 - 5}Q${i - 6} ${-i * 9 - 7} ${i - 4} ${-i * 9 - 11}H${4 - i}Q${6 - i} ${-i * 9 - 7} ${10 - i} ${-i * 9 - 5}Z`, cinnabar, 0.9)).join('') + drawn('M0 -29V-37', ink, 1.6),
  );

const mist = (x: number, y: number, width: number): Drawing =>
  fill(stroke([[x, y, 0.5], [x + width * 0.3, y - 2, 4.5], [x + width * 0.7, y + 1, 3.5], [x + width, y - 1, 0.5]]) + stroke([[x + 8, y + 6, 0.5], [x + width * 0.6, y + 5, 3], [x + width + 8, y + 6, 0.5]]), '#f6ebcb', 0.82);

/** Mountains, each cell a small picture of its own. */
const hills: (() => Drawing)[] = [
  () => peaks(1, [[44, 106, 58, 62, 'teal'], [84, 110, 62, 84, 'blue'], [60, 116, 54, 36, 'green']]),
  () => peaks(2, [[64, 108, 70, 92, 'teal'], [30, 112, 48, 44, 'green'], [98, 114, 50, 38, 'green']]),
  () => peaks(3, [[40, 106, 54, 78, 'blue'], [76, 108, 52, 58, 'green'], [100, 112, 40, 40, 'teal'], [62, 118, 50, 28, 'green']]) + firs([[26, 114, 13], [36, 118, 15]]),
  () => peaks(4, [[50, 106, 66, 56, 'green'], [88, 110, 58, 46, 'teal'], [30, 114, 44, 30, 'green']]),
  () => peaks(5, [[66, 106, 60, 96, 'blue'], [96, 110, 48, 62, 'teal'], [36, 110, 50, 52, 'teal'], [70, 118, 56, 30, 'green']]) + mist(40, 78, 30),
  () => peaks(6, [[48, 106, 60, 70, 'teal'], [82, 108, 60, 60, 'green']]) + fall(66, 112, 44) + firs([[80, 116, 13], [92, 113, 15]]),
  () => peaks(7, [[36, 108, 46, 50, 'green'], [62, 104, 44, 74, 'teal'], [88, 108, 46, 54, 'blue'], [106, 112, 32, 30, 'green']]),
  () => peaks(8, [[60, 108, 86, 58, 'green'], [96, 114, 44, 30, 'teal']]) + pagoda(58, 60, 0.85),
  () => peaks(9, [[78, 106, 64, 88, 'blue'], [42, 110, 60, 50, 'teal'], [104, 116, 36, 28, 'green']]) + pine(30, 116, 30, 4),
  () => peaks(10, [[44, 106, 44, 88, 'teal'], [70, 108, 42, 70, 'blue'], [94, 110, 44, 52, 'green'], [56, 118, 50, 30, 'green']]),
  () => peaks(11, [[64, 110, 100, 44, 'green'], [38, 114, 50, 32, 'teal'], [92, 116, 50, 28, 'green']]) + firs([[50, 110, 14], [60, 114, 16], [74, 112, 13]]),
  () => peaks(12, [[86, 106, 56, 76, 'teal'], [52, 106, 56, 64, 'blue'], [28, 112, 40, 36, 'green']]) + mist(60, 84, 36),
  () => peaks(13, [[64, 104, 54, 100, 'blue'], [36, 108, 44, 66, 'teal'], [92, 108, 46, 72, 'teal'], [64, 118, 70, 30, 'green']]),
  () => peaks(14, [[46, 108, 70, 48, 'rust'], [84, 110, 66, 60, 'rust'], [62, 118, 50, 26, 'green']]),
  () => peaks(15, [[54, 106, 64, 80, 'teal'], [90, 110, 52, 46, 'green']]) + inked('M46 108Q46 96 54 95Q62 96 62 108Z', soot, 1) + firs([[74, 116, 14], [36, 116, 13]]),
];

/** A round-headed tree, as one sees woods from above. */
const crown = ([x, y]: Point, size: number, colour: string): Drawing =>
  placed(
    `translate(${short(x)} ${short(y)}) scale(${short(size)})`,
    drawn('M0 0V-8', woodDark, 2.6) + inked('M-9 -6Q-13 -12 -7 -16Q-6 -24 2 -23Q10 -22 9 -15Q13 -10 8 -6Q0 -2 -9 -6Z', colour, 1) + fill('M-5 -15Q-2 -21 4 -19Q2 -13 -5 -15Z', tone(colour, 0.28)),
  );
const wood3 = ['#4a8468', '#6ba56a', '#3b7459'];
const autumn = ['#c96a3a', '#dba246', '#a9482c'];
const mixed = (seed: number, count: number, colours = wood3, spread = 0.72): Drawing => scatter(seed, count, (spot, size, i) => crown(spot, size * 0.95, colours[i % colours.length]), spread);
const pines = (seed: number, count: number, height = 24): Drawing => scatter(seed, count, ([x, y], size, i) => fir(x, y, height * size, i % 2 ? '#2c5d4a' : '#3b7459'));
const bamboo = (seed: number): Drawing =>
  scatter(seed, 11, ([x, y], size) => {
    const leaves = [[1, 16], [2, 22], [3, 28]].flatMap(([dx, rise], i) =>
      [-1, 1].map((side) => stroke([[x + dx, y - rise * size, 0.4], [x + dx + side * 4, y - rise * size + 0.5, 3], [x + dx + side * 9, y - rise * size + 4 + i, 0.3]], 2)),
    );
    return drawn(`M${short(x)} ${short(y)}q0 ${short(-14 * size)} 3 ${short(-30 * size)}`, '#8aa74c', 1.7) + fill(leaves.join(''), '#4c7c48') + fill(leaves.slice(4).join(''), '#6f9c5a');
  });

const woods: (() => Drawing)[] = [
  () => stain('#a9bb7c', 1, 1.1, 0.55) + mixed(31, 9),
  () => stain('#a9bb7c', 2, 1.1, 0.55) + pines(32, 10),
  () => stain('#a9bb7c', 3, 1.1, 0.55) + mixed(33, 5) + pines(34, 4),
  () => stain('#a9bb7c', 4, 1, 0.5) + mixed(35, 6),
  () => stain('#a9bb7c', 5, 1.1, 0.55) + pines(36, 13, 20),
  () => stain('#cdb67c', 6, 1.1, 0.55) + mixed(37, 8, autumn),
  () => stain('#a9bb7c', 7, 1, 0.5) + bamboo(38),
  () => stain('#a9bb7c', 8, 1, 0.5) + mixed(39, 4, wood3, 0.5) + grass(40, 3),
  () => stain('#b9c488', 9, 1, 0.5) + mixed(41, 7, ['#eab3a2', '#e59a8c', '#6ba56a']),
  () => stain('#a9bb7c', 10, 1.1, 0.55) + pine(44, 108, 40, 3) + pine(76, 104, 46, 6) + pine(64, 118, 34, 9),
  () => stain('#a9bb7c', 11, 1.1, 0.55) + mixed(43, 12, ['#3b7459', '#2f6350', '#4a8468']),
];

const dune = (seed: number, count: number): Drawing => {
  const chance = dice(seed * 17);
  return Array.from({ length: count }, (_, i) => {
    const x = 38 + chance() * 52;
    const y = 82 + (i / count) * 34;
    const w = 24 + chance() * 12;
    return fill(`M${short(x - w)} ${short(y)}Q${short(x - w * 0.3)} ${short(y - 13)} ${short(x)} ${short(y - 14)}Q${short(x + w * 0.2)} ${short(y - 6)} ${short(x + w)} ${short(y)}Z`, '#e5c988') + fill(`M${short(x)} ${short(y - 14)}Q${short(x + w * 0.2)} ${short(y - 6)} ${short(x + w)} ${short(y)}H${short(x + w * 0.1)}Q${short(x - 6)} ${short(y - 6)} ${short(x)} ${short(y - 14)}Z`, '#c69b56') + drawn(`M${short(x - w)} ${short(y)}Q${short(x - w * 0.3)} ${short(y - 13)} ${short(x)} ${short(y - 14)}Q${short(x + w * 0.2)} ${short(y - 6)} ${short(x + w)} ${short(y)}`, ochreDark, 1);
  }).join('');
};
const sandy = cover(3, '#e2c384');
const sands: (() => Drawing)[] = [
  () => sandy + drawn('M30 94q10 -4 20 0t20 0M52 106q10 -4 20 0t20 0M62 84q8 -3 16 0', '#b98a4a', 1.1),
  () => sandy + dune(2, 3),
  () => sandy + dune(3, 2) + stone([84, 108], 1.1, '#c08a52'),
  () => sandy + stone([50, 98], 1.7, '#b97748') + stone([66, 104], 1.2, '#c98b58') + stone([80, 94], 0.9, '#b97748'),
  () => sandy + dune(5, 4),
  () => sandy + drawn('M60 106Q58 92 62 80M60 92Q50 88 48 80M61 87Q70 84 74 76', wood, 3) + drawn('M34 100q8 -3 16 0M70 110q8 -3 16 0', '#b98a4a', 1.1),
];

const snowy = (seed: number): Drawing => cover(seed, '#f0eee2');
const drift = drawn('M34 95q12 -5 24 0M66 104q12 -5 24 0M60 84q9 -4 18 0', '#a9c6cf', 1.2);
const frosted = ([x, y]: Point, size: number): Drawing => fir(x, y, 24 * size, '#47786f') + fill(`M${short(x)} ${short(y - 24 * size)}l${short(4 * size)} ${short(11 * size)}q${short(-4 * size)} ${short(-3 * size)} ${short(-8 * size)} 0Z`, '#f7f6ee');
const icicle = (x: number, y: number, height: number, lean: number): Drawing =>
  inked(`M${x - height * 0.2} ${y}L${x + lean} ${y - height}L${x + height * 0.22} ${y}Z`, '#a9d3de', 1) + fill(`M${x + lean} ${y - height}L${x + height * 0.22} ${y}H${x}Z`, '#6fa9bb');

const snows = {
  iceland: [
    () => snowy(1) + drift,
    () => snowy(2) + drift + stone([58, 98], 1, '#b9c2bf'),
    () => snowy(3) + scatter(51, 4, (spot, size) => tuft(spot, size, '#8fa39a')),
  ],
  icelake: [
    () => cover(4, '#b4d8e0') + drawn('M22 98L50 90L66 100L104 92M50 90L58 74M66 100L60 118M84 96L92 106', '#f7fbfa', 1.5),
    () => cover(5, '#b4d8e0') + inked('M44 96L58 90L68 97L54 103Z', '#f3f6f2', 0.9) + inked('M70 102L84 96L92 102L78 109Z', '#f3f6f2', 0.9),
  ],
  icehill: [
    () => snowy(6) + peaks(21, [[46, 106, 60, 66, 'snow'], [84, 110, 62, 86, 'snow'], [62, 118, 50, 30, 'snow']]),
    () => snowy(7) + peaks(22, [[64, 108, 74, 92, 'snow'], [30, 112, 46, 44, 'snow'], [98, 114, 46, 36, 'snow']]),
    () => snowy(8) + peaks(23, [[42, 106, 50, 80, 'snow'], [78, 108, 54, 58, 'snow']]) + frosted([92, 110], 0.8) + frosted([34, 108], 0.7),
  ],
  icetree: [
    () => snowy(9) + scatter(61, 8, frosted, 0.58),
    () => snowy(10) + scatter(62, 5, frosted, 0.58),
    () => snowy(11) + scatter(63, 11, frosted, 0.58),
    () => snowy(12) + scatter(64, 4, frosted, 0.58) + drawn('M80 112Q78 100 82 90M80 102L73 95M81 98L88 91', woodDark, 2.2),
  ],
  iceglass: [
    () => snowy(13) + icicle(48, 104, 34, -4) + icicle(76, 108, 44, 5) + icicle(62, 112, 28, 0),
    () => snowy(14) + icicle(40, 100, 22, -3) + icicle(58, 106, 46, 2) + icicle(84, 104, 30, 5) + icicle(72, 114, 20, 0),
  ],
};

const family: Family = {
  /** The silk itself: it repeats without a seam. */
  map_silk: picture(512, 512, () => {
    const chance = dice(5);
    let cloth = `<rect width="512" height="512" fill="#dfcd9b"/>`;
    for (let i = 0; i < 16; i++) {
      const [x, y, r] = [chance() * 512, chance() * 512, 50 + chance() * 70];
      const colour = chance() > 0.5 ? '#cfd09a' : '#ecdcb0';
      for (const dx of [-512, 0, 512]) for (const dy of [-512, 0, 512]) if (x + dx > -r && x + dx < 512 + r && y + dy > -r && y + dy < 512 + r) cloth += `<ellipse cx="${short(x + dx)}" cy="${short(y + dy)}" rx="${short(r)}" ry="${short(r * 0.4)}" fill="${colour}" opacity=".3"/>`;
    }
    return cloth;
  }),
  map_background: cell(() => ''),
};
for (const [kind, cells] of Object.entries({ land: lands, lake: lakes, hill: hills, tree: woods, sand: sands, ...snows })) cells.forEach((draw, i) => (family[`map_${kind}${i}`] = cell(draw)));

export default family;
