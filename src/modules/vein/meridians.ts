import { VeinDictModel } from '../../models/VeinDictModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { VeinDataCache } from './VeinDataCache';

/** So many acupoints lie on a meridian. */
export const POINTS = 16;

/** How far an acupoint is: its demon waits to be challenged, it is broken through, or it is lit. */
export const HoleState = { DEF_HOLE: 0, XIN_MO: 1, THROUGH: 2, ACTIVED: 3, FIRST_THROUGH: 4 } as const;

export interface Meridian {
  /** Its name, what is said of it, and what it gives, by the keys of the texts. */
  title: string;
  about: string;
  gives: readonly string[];
  /** What it strengthens: 1 force, 2 wit, 3 power, 4 command, 5 speed. */
  kind: number;
  /** The upper left corner of each acupoint. */
  points: readonly (readonly [x: number, y: number])[];
}

/** In the order in which they open. */
export const meridians: readonly Meridian[] = [
  {
    title: 'VeinModule1', about: 'VeinModule7', gives: ['VeinModule12'], kind: 3,
    points: [[57, 10], [127, 58], [76, 127], [20, 177], [11, 282], [126, 307], [194, 231], [245, 155], [327, 91], [370, 177], [333, 259], [422, 295], [528, 268], [476, 196], [546, 125], [487, 68]],
  },
  {
    title: 'VeinModule2', about: 'VeinModule8', gives: ['VeinModule13'], kind: 4,
    points: [[227, 12], [145, 84], [56, 87], [23, 209], [108, 274], [215, 264], [173, 161], [273, 73], [357, 144], [288, 208], [299, 297], [432, 282], [519, 177], [387, 61], [462, 9], [566, 26]],
  },
  {
    title: 'VeinModule3', about: 'VeinModule9', gives: ['VeinModule14'], kind: 1,
    points: [[26, 2], [69, 113], [22, 240], [154, 324], [317, 323], [409, 287], [481, 244], [546, 143], [476, 23], [339, 8], [251, 75], [241, 155], [304, 215], [417, 195], [432, 103], [343, 97]],
  },
  {
    title: 'VeinModule4', about: 'VeinModule10', gives: ['VeinModule15'], kind: 2,
    points: [[88, 2], [136, 101], [4, 139], [12, 269], [159, 303], [235, 216], [234, 113], [304, 39], [395, 30], [503, 63], [568, 195], [505, 299], [380, 318], [313, 251], [325, 159], [431, 118]],
  },
  {
    title: 'VeinModule', about: 'VeinModule_1', gives: ['VeinModule_2', 'VeinModule_3'], kind: 5,
    points: [[212, 33], [113, 69], [77, 139], [32, 203], [105, 293], [205, 266], [227, 160], [280, 72], [380, 91], [363, 188], [393, 271], [515, 215], [524, 112], [452, 14], [561, -6], [565, 61]],
  },
];

/** A general's progress: the last acupoint that is lit, and the last whose demon is beaten. */
export const progressOf = (genId: number): { vein: number; war: number } => VeinDictModel.dictVein[genId] ?? { vein: 0, war: 0 };

/** How many acupoints of the meridian at a place, from 0 on, are lit and are broken through; below 0 while it is closed. */
export const within = ({ vein, war }: { vein: number; war: number }, place: number): { lit: number; through: number } => ({ lit: vein - POINTS * place, through: war - POINTS * place });

/** The states of a meridian's acupoints. */
export function holeStates(progress: { vein: number; war: number }, place: number): number[] {
  const { lit, through } = within(progress, place);
  return Array.from({ length: POINTS }, (_, i) => {
    if (i === through) return HoleState.XIN_MO;
    if (i > through) return HoleState.DEF_HOLE;
    if (i < lit) return HoleState.ACTIVED;
    return i === lit ? HoleState.FIRST_THROUGH : HoleState.THROUGH;
  });
}

/** How many meridians are open to him: the next one once all demons of the last are beaten. */
export const openMeridians = ({ war }: { war: number }): number => Math.min(Math.trunc(war / POINTS), meridians.length - 1) + 1;

/** What the lit acupoints give to the attribute of a meridian; nothing before the first. */
export function bonusText({ vein }: { vein: number }, kind: number): string {
  const cache = VeinDataCache.instance;
  const rule = Ini_Rules.ruleVeinDict[vein];
  return rule && kind ? `${sentence('VeinModule16')}${cache.getAttrAddName(kind)} +${rule[cache.ATTR_NAMES[kind - 1]]}` : '';
}
