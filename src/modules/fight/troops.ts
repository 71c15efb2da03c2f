import { sentence } from '../../rules/LangPack2';

/** How an army of one kind of troops stands on the field. */
export interface TroopEntry {
  /** Pets have none. */
  name?: string;
  /** Figures in its block, the gaps between its lines and within a line, and whether a line runs to the right. */
  num: number;
  vGap: number;
  hGap: number;
  hideGun: 0 | 1;
  offsetX: number;
  offsetY: number;
  /** The resource of the figure: a sheet of frames, or one picture where there is a `pType`. */
  source: string;
  sound: string;
  /** The army is one beast. */
  pType?: number;
}

/** The kinds that have figures with frames. */
const troops: Record<number, readonly [key: string, picture: string, sound: string, num: number, vGap: number, hGap: number, hideGun: 0 | 1, offsetX: number, offsetY: number]> = {
  1: ['FightConst', 'mingbing', 'shout', 16, 20, 28, 1, 25, 0],
  2: ['FightConst1', 'changqiang', 'shout', 16, 20, 28, 1, 20, 20],
  3: ['FightConst2', 'qingqi', 'shout', 8, 18, 60, 0, 60, 35],
  4: ['FightConst4', 'tieji', 'shout', 16, 21, 26, 1, 10, 15],
  5: ['FightConst5', 'biaoqi', 'shout', 8, 18, 60, 0, 60, 33],
  6: ['FightConst7', 'yulin', 'shout', 16, 21, 29, 1, 15, 5],
  7: ['FightConst8', 'longqi', 'shout', 8, 18, 60, 0, 45, 30],
  8: ['FightConst3', 'gongjian', 'gongjian', 16, 21, 26, 0, 90, 15],
  9: ['FightConst6', 'liannu', 'gongjian', 16, 21, 26, 0, 90, 20],
  10: ['FightConst9', 'shenjian', 'gongjian', 16, 21, 27, 0, 75, 15],
  11: ['FightConst10', 'hubao', 'shout', 8, 18, 60, 0, 40, 20],
  12: ['FightConst11', 'xiangbing', 'shout', 6, 26, 60, 0, 30, 20],
  13: ['FightConst13', 'xianzhe', 'shout', 6, 26, 68, 0, 55, 25],
  14: ['FightConst12', 'huonu', 'gongjian', 6, 26, 60, 0, 50, 35],
  15: ['FightConst14', 'yangjiao', 'shout', 9, 26, 38, 0, 55, 20],
  16: ['FightConst15', 'feixiong', 'gongjian', 6, 26, 62, 0, 60, 30],
  17: ['FightConst16', 'heiqi', 'shout', 6, 26, 58, 0, 50, 40],
  18: ['FightConst17', 'luoma', 'shout', 6, 26, 58, 0, 58, 25],
  19: ['FightConst_27', 'toushi', 'trebfire', 6, 26, 60, 1, 15, 48],
  20: ['FightConst_28', 'suanni', 'shout', 6, 26, 60, 0, 30, 20],
  21: ['FightConst_baima', 'baima', 'shout', 6, 26, 60, 0, 30, 20],
  30: ['FightConst_juxiang', 'juxiang', 'shout', 4, 40, 60, 0, 20, 20],
  31: ['FightConst_daxiang', 'daxiang', 'shout', 4, 40, 60, 0, 20, 18],
  32: ['FightConst_huojian', 'huojian', 'gongjian', 16, 18, 26, 0, 70, 15],
  33: ['FightConst_tianbing', 'tianbingzhangche', 'shout', 6, 26, 68, 0, 55, 25],
  61: ['FightConst_gongcheng', 'gongchenglouche', 'shout', 4, 40, 70, 0, 30, 40],
  62: ['FightConst_pilihuopao', 'pilihuopao', 'shout', 6, 26, 70, 0, 25, 40],
};

/** Beasts that the armies of the land lead into battle. */
const bosses: Record<number, readonly [key: string, pType: number, sound: string]> = {
  22: ['g_13', 7513, 'pe03'],
  23: ['g_1', 7501, 'pe01'],
  24: ['g_2', 7502, 'pe07'],
  25: ['g_14', 7514, 'pe04'],
  26: ['g_3', 7503, 'pe05'],
  27: ['g_16', 7516, 'pe09'],
  28: ['g_19', 7519, 'pe01'],
  29: ['g_8', 7508, 'pe06'],
};
export const NPC_PETTYPE = Object.keys(bosses).map(Number);

/** Pets and their pictures. */
const pets: Record<number, number> = {
  34: 7504, 35: 7509, 36: 7515, 37: 7505, 38: 7510, 39: 7530, 40: 7506, 41: 7511, 42: 7517,
  43: 7507, 44: 7512, 45: 7518, 46: 7521, 47: 7524, 48: 7520, 49: 7522, 50: 7526, 51: 7523,
  52: 7531, 53: 7525, 54: 7533, 55: 7527, 56: 7535, 57: 7534, 58: 7528, 59: 7529, 60: 7532,
};

const beast = (pType: number, sound: string): TroopEntry =>
  ({ num: 1, vGap: 0, hGap: 0, hideGun: 0, offsetX: 0, offsetY: 250, source: `petRole_${pType}`, sound, pType });

/** Every entry by its key, `t` and the kind. */
export function troopEntries(): Record<string, TroopEntry> {
  const all: Record<string, TroopEntry> = {};
  for (const [kind, [key, picture, sound, num, vGap, hGap, hideGun, offsetX, offsetY]] of Object.entries(troops)) {
    all[`t${kind}`] = { name: sentence(key), num, vGap, hGap, hideGun, offsetX, offsetY, source: `fight_${picture}`, sound };
  }
  for (const [kind, [key, pType, sound]] of Object.entries(bosses)) all[`t${kind}`] = { ...beast(pType, sound), name: sentence(key) };
  for (const [kind, pType] of Object.entries(pets)) all[`t${kind}`] = beast(pType, 'pe06');
  return all;
}
