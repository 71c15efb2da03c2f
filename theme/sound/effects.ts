import { air, arrow, bellStroke, chime, clang, crowd, drumStroke, fire, gallop, gongStroke, knock, path, several, shield, slash, thunder, together, voice } from './noises';

const fiveTones = [1, 9 / 8, 5 / 4, 3 / 2, 5 / 3, 2, 9 / 4, 5 / 2, 3, 10 / 3, 4];
/** Stones or bells struck one after the other, up the five-tone scale or along the steps given. */
const ladder = (stroke: typeof chime, from: number, gap: number, steps: number[]): Float32Array =>
  several(steps.length, (i) => [stroke(from * fiveTones[steps[i]], i + 1), i * gap, 0.8]);

const growl = (seconds: number, low: number, rough = 0.8, seed = 1): Float32Array =>
  voice(seconds, { pitch: path(low * 0.9, low * 1.5, low * 1.2, low * 0.7), mouth: [330, 640, 1500, 2700], rough, breath: 0.22 }, seed);
const cry = (seconds: number, high: number, seed = 1): Float32Array =>
  voice(seconds, { pitch: path(high * 0.75, high * 1.25, high, high * 0.8), mouth: [high * 1.1, high * 2.1, high * 3.2], rough: 0.22, breath: 0.12, top: 0.2 }, seed);
const wings = (count: number, gap: number): Float32Array => several(count, (i) => [air(gap * 1.5, path(180, 750, 250), 0.35, 0.7, i + 4), i * gap]);

/** Each effect, and how much louder or softer than the others it is meant to be. */
export const effects: Record<string, [make: () => Float32Array, decibels?: number]> = {
  // Archers, footmen, engines.
  gongjian1: [() => several(4, (i) => [arrow(i + 2), i * 0.055, 0.7])],
  gongjian2: [() => several(5, (i) => [arrow(i + 12), i * 0.075, 0.65])],
  strike01: [() => together([slash(880, 2)], [shield(300, 3), 0.16, 0.5], [clang(1170, 5), 0.3, 0.45])],
  strike02: [() => together([slash(990, 4)], [slash(740, 6), 0.2, 0.8])],
  strike03: [() => together([air(0.2, path(600, 2600), 0.7, 0.5, 3), 0, 0.4], [shield(250, 2), 0.14], [clang(820, 8), 0.17, 0.6])],
  strike04: [() => together([slash(660, 9)], [drumStroke(95), 0.13, 0.8])],
  strike05: [() => together([slash(1080, 3)], [slash(900, 5), 0.14, 0.8], [slash(760, 7), 0.28, 0.9])],
  trebfire: [() => together([knock(160, 3), 0, 0.5], [air(0.75, path(160, 900, 350), 0.5, 0.6, 5), 0.05, 0.45], [drumStroke(70, 4), 0.78], [thunder(0.7, 3), 0.78, 0.5])],
  shout: [() => crowd(0.85, 16, 190)],
  shout1: [() => together([crowd(0.55, 12, 175)], [crowd(0.8, 16, 205), 0.6])],

  // Beasts that are called into battle.
  pe01: [() => growl(1.25, 92)],
  pe02: [() => together([growl(0.95, 125, 0.9, 4)], [fire(1.3, 3), 0.15, 0.6])],
  pe03: [() => together([wings(3, 0.24), 0, 0.6], [cry(0.75, 1150), 0.25, 0.8])],
  pe04: [() => together([cry(0.9, 1450, 3), 0, 0.7], [fire(1.2, 5), 0.2, 0.4], [ladder(chime, 1047, 0.07, [0, 2, 4, 5]), 0.3, 0.4])],
  pe05: [() => together([growl(1.3, 70, 0.6, 6)], [air(1.4, path(350, 1500, 400), 0.45, 0.8, 8), 0, 0.4])],
  pe06: [() => together([growl(1.1, 80, 0.7, 8)], [bellStroke(392), 0.1, 0.5])],
  pe07: [() => together([growl(1.1, 150, 1, 10)], [growl(1.1, 101, 1, 11), 0.06, 0.8])],
  pe08: [() => together([growl(1.5, 58, 0.65, 12)], [thunder(1.6, 8), 0.25, 0.7])],
  pe09: [() => together([ladder(chime, 784, 0.09, [0, 2, 3, 5, 7, 8]), 0, 0.8], [voice(1.4, { pitch: path(392, 396), mouth: [420, 850, 2600], rough: 0, breath: 0.05, top: 0.5 }), 0.1, 0.5]), -2],
  pet01: [() => together([cry(0.16, 1500, 5), 0, 0.7], [cry(0.22, 1800, 6), 0.18, 0.8]), -4],
  pet02: [() => together([growl(0.3, 260, 0.35, 7)], [growl(0.35, 300, 0.35, 8), 0.3]), -3],

  // Skills of generals.
  sk01: [() => air(0.38, path(700, 3800, 1100), 0.35, 0.4, 2), -3],
  sk02: [() => together([air(0.3, path(400, 3000), 0.8, 0.35, 4), 0, 0.5], [clang(1320, 4), 0.26])],
  sk03: [() => together([slash(1050, 3)], [slash(1180, 4), 0.17])],
  sk04: [() => together([ladder(chime, 523, 0.11, [5, 4, 5, 3, 4, 2]), 0, 0.5], [air(1.2, path(2400, 600, 1500, 400), 0.5, 0.12, 6), 0, 0.3]), -2],
  sk05: [() => together([voice(1.2, { pitch: path(130, 98, 139, 73), mouth: [280, 720, 1900], rough: 0.5, breath: 0.6, top: 0.5 }, 5)], [gongStroke(98, 1.3), 0.05, 0.6])],
  sk06: [() => together(...[0, 0.17, 0.34].map((at, i): [Float32Array, number, number] => [air(0.3, path(400, 2800, 500), 0.5, 0.4, i + 5), at, 0.6]), [slash(850, 9), 0.45])],
  sk07: [() => together([slash(940, 4)], [thunder(1.1, 4), 0.16, 0.9])],
  sk08: [() => together([air(0.25, path(200, 1500), 0.8, 0.6, 3), 0, 0.5], [fire(1.4, 9), 0.12])],
  sk09: [() => together([air(0.8, path(250, 500, 3200), 0.8, 0.4, 7), 0, 0.5], [growl(0.9, 75, 0.6, 14), 0.25, 0.9], [clang(1100, 6), 0.68, 0.8])],
  sk10: [() => together([gongStroke(110, 1.6)], [growl(1.1, 64, 0.5, 16), 0.15, 0.7])],
  sk11: [() => together(...[0, 0.16, 0.32, 0.4, 0.48].map((at, i): [Float32Array, number, number] => [drumStroke(i < 2 ? 98 : 82, i + 1), at, 0.7 + 0.08 * i]), [crowd(0.45, 10, 170), 0.6, 0.8])],
  sk12: [() => together([shield(220, 2)], [shield(165, 4), 0.09, 0.9])],
  sk13: [() => together([gallop(1.8, 6)], [crowd(0.7, 10, 190), 0.9, 0.35])],
  sk14: [() => several(16, (i) => [arrow(i + 31), i * 0.05 + (i % 3) * 0.013, 0.35 + 0.02 * i])],
  sk15: [() => several(5, (i) => [slash(800 + 90 * i, i + 21), i * 0.13, 0.6 + 0.1 * i])],
  sk16: [() => together(...[0, 0.11, 0.21, 0.3].map((at, i): [Float32Array, number] => [voice(0.11, { pitch: path(180 + 40 * i, 420 + 60 * i), mouth: [450, 900], rough: 0, breath: 0.1, top: 0.4 }, i + 2), at]), [chime(1319), 0.45, 0.5]), -3],
  sk17: [() => ladder(chime, 659, 0.1, [0, 1, 2, 3, 5]), -2],
  sk18: [() => together([thunder(1.7, 21)], [thunder(1.3, 22), 0.3, 0.8], [drumStroke(55), 0.02])],
  sk19: [() => together([air(0.5, path(500, 5000), 0.85, 0.25, 9), 0, 0.4], [clang(1560, 3), 0.4], [bellStroke(784), 0.4, 0.5], [thunder(1.1, 31), 0.45, 0.6])],
  sk20: [() => together([ladder(chime, 784, 0.085, [0, 1, 2, 3, 4, 5, 7, 8])], [bellStroke(392), 0, 0.6]), -1],
  sk21: [() => together([bellStroke(196, 2)], [shield(392, 6), 0, 0.4], [ladder(chime, 1175, 0.05, [5, 4, 3]), 0.1, 0.3])],
  sk22: [() => together([gongStroke(73, 1.7), 0, 0.9], [growl(1.3, 50, 0.95, 18), 0.1], [fire(1.2, 12), 0.3, 0.6])],

  // The smith and the jeweller.
  stoneOpen: [() => several(3, (i) => [together([knock(1300 + 80 * i, i + 1)], [clang(2300, i + 2), 0, 0.18]), i * 0.15, 0.7 + 0.15 * i]), -3],
  stoneInlay: [() => together([knock(900, 2)], [chime(1568, 3), 0.06], [chime(2093, 4), 0.14, 0.6]), -3],
  stoneTakeOff: [() => together([air(0.16, path(1500, 4200), 0.8, 0.5, 6), 0, 0.25], [chime(2093, 4), 0.15], [chime(1568, 3), 0.24, 0.6]), -3],
  equipRepair: [() => several(3, (i) => [together([shield(620, i + 2)], [clang(1870, i + 4), 0, 0.35]), [0, 0.24, 0.42][i], [1, 0.6, 0.9][i]]), -2],
};

export const effectLoudness = (name: string): number => -15.5 + (effects[name][1] ?? 0);
