import { onePerLord } from '../../core/single';
import type { GodEvilVo } from '../../models/GodEvilVo';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { FIRST_GOD } from '../../rules/limits';
import { GodEvilArrModel } from './GodEvilArrModel';
import { TownNpcVo } from './TownNpcVo';

/** A level of the temple by the server's number; ours begin with 1. */
export const levelCode = (level: number): number => FIRST_GOD + level - 1;

/** The ids of the figures go on after those of the town. */
export const FIRST_FIGURE = 21;
const GODS = 10;

/** Where the gods stand, then the demons: how far to the right, and in which row from the back. */
const points: readonly (readonly [x: number, row: number])[] = [
  [16, 0], [242, 0], [465, 0], [694, 0], [151, 1], [373, 1], [602, 1], [37, 2], [272, 2], [524, 2],
  [80, 0], [306, 0], [529, 0], [748, 0], [198, 1], [420, 1], [650, 1], [75, 2], [310, 2], [556, 2],
];

/** Who stands in the temple, and with whom the player deals. */
export class GodEvilManager {
  static get instance(): GodEvilManager {
    return onePerLord(this);
  }

  /** The level whose window was opened last, -1 outside the temple. */
  curGodEvilLv = -1;
  private figures: TownNpcVo[] = [];

  get npcs(): readonly TownNpcVo[] {
    if (!this.figures.length) this.figures = Object.values(Ini_Rules.ruleGodEvilNpcDic).flatMap((npc) => (npc ? [figure(Number(npc.nType), Number(npc.nGen))] : []));
    return this.figures;
  }

  /** The gods are kind 0, the demons kind 1. */
  getNpcByType(kind = 0): TownNpcVo[] {
    return this.npcs.filter(({ special }) => special === ['god', 'evil'][kind]);
  }

  getNpcVoByLevel(code: number): GodEvilVo | undefined {
    return GodEvilArrModel.instance.npcArr.find(({ nLevel }) => nLevel === code);
  }
}

function figure(type: number, general: number): TownNpcVo {
  const rule = Ini_Rules.ruleGeneralDict[general];
  const special = type <= GODS ? 'god' : 'evil';
  const [x = 0, row = 0] = points[type - 1] ?? [];
  const img = `temple_${special === 'god' ? 'god' : 'demon'}${rule?.nHeadPic}`;
  return Object.assign(new TownNpcVo(), { id: FIRST_FIGURE + type - 1, name: rule?.strName ?? '', img, x, row, special });
}
