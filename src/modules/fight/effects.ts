import { sentence } from '../../rules/LangPack2';

/** What a skill does to the armies besides its picture. */
type EffectHandler = 'jinkHandle' | 'hitHandle' | 'surpriseHandle' | 'magicHandle' | 'otherLoseHandle' | 'zhaohuanHandle';

/** How a skill, a beast or the strike of a boss is shown. Times are milliseconds. */
export interface EffectEntry {
  name?: string;
  /** Its picture, as a path; `FightUtils.convertSource` names the resource. */
  source?: string;
  sound?: string;
  /** Where the picture plays: 0 on who uses the skill, 1 on the target, 3 it flies from one to the other. */
  on?: 0 | 1 | 3;
  /** How often its frames play; 0 for as long as it is seen. */
  count?: number;
  showDelay?: number;
  /** Before it flies, and how long it flies. */
  leftDelay?: number;
  toDelay?: number;
  /** Before it fades, where it does not fly. */
  hideDelay?: number;
  Func?: EffectHandler;
  /** The colour of its number; without one it changes no count. */
  rise?: string;
  /** Beasts: -1 harms, 1 heals. */
  god?: -1 | 1;
  /** How much lower the picture stands. */
  offsetY?: number;
}

/** Skills by number; their pictures lie in `image/fight`. From 100: joint attacks. */
const skills: readonly [numbers: number | readonly number[], entry: EffectEntry][] = [
  [1, { on: 0, Func: 'jinkHandle', count: 1, sound: 'sk01' }],
  [2, { on: 0, Func: 'hitHandle', count: 1, sound: 'sk02' }],
  [3, { on: 1, count: 1, sound: 'sk03' }],
  [4, { on: 0, Func: 'surpriseHandle', count: 1, sound: 'sk02' }],
  [5, { on: 3, Func: 'magicHandle', count: 1, showDelay: 10, leftDelay: 300, toDelay: 450, hideDelay: 400, rise: '#FFEE00', source: 'huanshu', sound: 'sk04' }],
  [6, { on: 3, Func: 'magicHandle', count: 1, showDelay: 10, leftDelay: 80, toDelay: 150, hideDelay: 100, rise: '#FFEE00', source: 'yaoshu', sound: 'sk05' }],
  [7, { on: 3, count: 1, showDelay: 10, leftDelay: 100, toDelay: 250, hideDelay: 300, source: 'xiaoyue', sound: 'sk02' }],
  [8, { on: 3, count: 2, showDelay: 100, leftDelay: 100, toDelay: 350, hideDelay: 100, source: 'xuanfeng', sound: 'sk06' }],
  [9, { on: 3, count: 1, showDelay: 100, leftDelay: 100, toDelay: 350, hideDelay: 300, source: 'benlei', sound: 'sk07' }],
  [10, { on: 3, count: 1, showDelay: 100, leftDelay: 100, toDelay: 200, hideDelay: 300, source: 'liehuo', sound: 'sk08' }],
  [11, { on: 3, count: 1, showDelay: 10, leftDelay: 20, toDelay: 100, hideDelay: 300, source: 'shenlong', sound: 'sk09' }],
  [12, { on: 1, Func: 'otherLoseHandle', count: 1, showDelay: 100, hideDelay: 300, source: 'tianben', sound: 'sk18' }],
  [13, { on: 0, count: 1, showDelay: 200, hideDelay: 800, source: 'tieban', sound: 'sk11' }],
  [14, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'tuji', sound: 'sk11' }],
  [15, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'chongfeng', sound: 'sk11' }],
  [16, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'bagua', sound: 'sk11' }],
  [17, { on: 0, count: 1, showDelay: 100, hideDelay: 50, source: 'qixing', sound: 'sk11' }],
  [18, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'tiebi', sound: 'sk12' }],
  [19, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'tiedun', sound: 'sk12' }],
  [20, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'jutiedun', sound: 'sk12' }],
  [21, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'shouhu', sound: 'sk10' }],
  [22, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'xuanwu', sound: 'sk10' }],
  [[23, 44, 60, 61], { on: 0, count: 2, showDelay: 100, hideDelay: 300, source: 'wanma', sound: 'sk13' }],
  [[24, 45], { on: 0, count: 2, showDelay: 100, hideDelay: 100, source: 'wanjian', sound: 'sk14' }],
  [[25, 46, 62, 63], { on: 0, count: 3, showDelay: 100, hideDelay: 100, source: 'wushuang', sound: 'sk15' }],
  [26, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'baozi', sound: 'sk16' }],
  [27, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'niurou', sound: 'sk16' }],
  [28, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'meijiu', sound: 'sk16' }],
  [29, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'jiushen', sound: 'sk16' }],
  [30, { on: 0, count: 1, showDelay: 300, hideDelay: 800, source: 'dajiu', sound: 'sk16' }],
  [[31, 32, 33, 34, 35, 36], { on: 0, Func: 'otherLoseHandle', count: 1, showDelay: 200, hideDelay: 10, rise: '#00FF00', source: 'huifu', sound: 'sk17' }],
  [[37, 38, 40], { on: 1, count: 1, showDelay: 100, hideDelay: 250, source: 'wulei', sound: 'sk18' }],
  [39, { on: 1, count: 1, showDelay: 100, hideDelay: 250, source: 'wulei', sound: 'sk19' }],
  [41, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'zhuque', sound: 'sk10' }],
  [42, { on: 0, count: 2, showDelay: 100, hideDelay: 100, source: 'baihu', sound: 'sk10' }],
  [43, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'qinglong', sound: 'sk10' }],
  [[47, 48], { on: 0, count: 1, showDelay: 100, hideDelay: 800, source: 'jiuxian', sound: 'sk16' }],
  [[49, 50], { on: 0, Func: 'otherLoseHandle', count: 1, showDelay: 200, hideDelay: 10, rise: '#00FF00', source: 'huifu', sound: 'sk20' }],
  [51, { on: 1, count: 1, showDelay: 100, hideDelay: 250, source: 'leiting', sound: 'sk18' }],
  [[52, 53], { on: 1, count: 1, showDelay: 100, hideDelay: 250, source: 'leiting', sound: 'sk19' }],
  [[54, 55], { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'jingang', sound: 'sk21' }],
  [56, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'changshe', sound: 'sk11' }],
  [57, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'beidou', sound: 'sk11' }],
  [58, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'yuanyang', sound: 'sk11' }],
  [59, { on: 0, count: 1, showDelay: 100, hideDelay: 700, source: 'baxian', sound: 'sk21' }],
  [64, { on: 1, count: 3, showDelay: 100, hideDelay: 250, source: 'xiuluo', sound: 'sk22' }],
  [[65, 68], { on: 3, count: 0, showDelay: 100, leftDelay: 100, toDelay: 250, hideDelay: 50, source: 'tigerskill', sound: 'sk08' }],
  [[66, 67, 69, 70], { on: 1, count: 1, showDelay: 40, hideDelay: 200, source: 'huoji', sound: 'sk08', offsetY: 25 }],
  [71, { on: 1, count: 1, showDelay: 40, hideDelay: 200, source: 'huoji', sound: 'sk08' }],
  [[100, 107], { on: 3, count: 0, showDelay: 100, leftDelay: 100, toDelay: 550, hideDelay: 50, source: 'icesword', sound: 'sk07' }],
  [101, { on: 1, count: 1, showDelay: 40, hideDelay: 200, source: 'firecircle', sound: 'sk08' }],
  [102, { on: 3, count: 0, showDelay: 100, leftDelay: 100, toDelay: 550, hideDelay: 50, source: 'dragonskill', sound: 'sk07' }],
  [103, { on: 3, count: 0, showDelay: 100, leftDelay: 100, toDelay: 550, hideDelay: 50, source: 'tigerskill', sound: 'sk07' }],
  [104, { on: 1, count: 1, showDelay: 40, hideDelay: 250, source: 'ice', sound: 'sk08' }],
  [105, { on: 3, count: 0, showDelay: 100, leftDelay: 100, toDelay: 550, hideDelay: 50, source: 'practicesword', sound: 'sk07', offsetY: 35 }],
  [106, { on: 3, count: 1, showDelay: 100, leftDelay: 100, toDelay: 550, hideDelay: 500, source: 'secondarrow', sound: 'sk07' }],
];

const beasts: Record<number, EffectEntry> = {
  1: { god: -1, rise: '#CC66FF', sound: 'pe01' },
  2: { god: -1, rise: '#CC66FF', sound: 'pe07' },
  3: { god: -1, rise: '#CC66FF', sound: 'pe05' },
  4: { god: -1, rise: '#CC66FF', sound: 'pe05' },
  5: { god: -1, rise: '#CC66FF', sound: 'pe05' },
  6: { god: -1, rise: '#CC66FF', sound: 'pe05' },
  7: { god: -1, rise: '#CC66FF', sound: 'pe08' },
  8: { god: -1, rise: '#CC66FF', sound: 'pe06' },
  9: { god: -1, rise: '#CC66FF', sound: 'pe06' },
  10: { god: -1, rise: '#CC66FF', sound: 'pe06' },
  11: { god: -1, rise: '#CC66FF', sound: 'pe06' },
  12: { god: -1, rise: '#CC66FF', sound: 'pe02' },
  13: { god: 1, rise: '#66CCFF', sound: 'pe03' },
  14: { god: 1, rise: '#66CCFF', sound: 'pe04' },
  15: { god: 1, rise: '#66CCFF', sound: 'pe04' },
  16: { god: 1, rise: '#66CCFF', sound: 'pe09' },
  17: { god: 1, rise: '#66CCFF', sound: 'pe09' },
  18: { god: 1, rise: '#66CCFF', sound: 'pe09' },
  19: { god: -1, rise: '#CC66FF', sound: 'pe01' },
  20: { god: 1, rise: '#66CCFF', sound: 'pe09' },
  21: { god: -1, rise: '#CC66FF', sound: 'pe08' },
  22: { god: -1, rise: '#CC66FF', sound: 'pe08' },
  23: { god: -1, rise: '#CC66FF', sound: 'pe08' },
  24: { god: -1, rise: '#CC66FF', sound: 'pe02' },
  25: { god: -1, rise: '#CC66FF', sound: 'pe02' },
  26: { god: 1, rise: '#CC66FF', sound: 'pe09' },
  27: { god: -1, rise: '#CC66FF', sound: 'pe08' },
  28: { god: -1, rise: '#CC66FF', sound: 'pe08' },
  29: { god: -1, rise: '#CC66FF', sound: 'pe02' },
  30: { god: 1, rise: '#CC66FF', sound: 'pe04' },
  31: { god: 1, rise: '#CC66FF', sound: 'pe09' },
  32: { god: -1, rise: '#CC66FF', sound: 'pe01' },
  33: { god: 1, rise: '#CC66FF', sound: 'pe09' },
  34: { god: -1, rise: '#CC66FF', sound: 'pe02' },
  35: { god: 1, rise: '#CC66FF', sound: 'pe09' },
};
/** The immortal forms, 36 and on, of these beasts. */
const immortals = [1, 2, 3, 4, 5, 6, 7, 21, 22, 23, 27, 28, 32, 19, 8, 9, 10, 11, 12, 24, 25, 29, 34, 13, 14, 15, 30, 33, 16, 17, 18, 20, 26, 31, 35];

/** Skills that are called like another. */
const namesakes: Record<number, string> = {
  68: 's_65', 69: 's_66', 70: 's_67', 107: 'awake_11', ...Object.fromEntries([100, 101, 102, 103, 104, 105, 106].map((skill) => [skill, 'heji_msg6'])),
};

/** Every entry by its key: `s_` and the skill, `g_` and the beast, `m9` and the kind of boss. */
export function effectEntries(bosses: readonly number[]): Record<string, EffectEntry> {
  const all: Record<string, EffectEntry> = {};
  for (const [numbers, { source, ...entry }] of skills) {
    for (const n of [numbers].flat()) {
      all[`s_${n}`] = { ...entry, name: sentence(namesakes[n] ?? `s_${n}`), ...(source && { source: `image/fight/${source}.png` }) };
    }
  }
  for (const [n, entry] of Object.entries(beasts)) {
    const name = sentence(`g_${n}`);
    const beast = { ...entry, source: `image/pet/${n}.png`, Func: 'zhaohuanHandle', showDelay: 100, hideDelay: 1100 } as const;
    all[`g_${n}`] = { ...beast, name };
    all[`g_${36 + immortals.indexOf(Number(n))}`] = { ...beast, name: sentence('godpet_0') + name };
  }
  for (const kind of bosses) all[`m9${kind}`] = { source: 'image/fight/bossfire_2.png', showDelay: 10, leftDelay: 20, toDelay: 320, hideDelay: 50 };
  return all;
}
