import { GodEvilArrModel } from './GodEvilArrModel';
import { FIRST_FIGURE, GodEvilManager, levelCode } from './GodEvilManager';

const LAST_GOD = FIRST_FIGURE + 9;
const REACHED = 'defaulth5_44';
const AHEAD = 'defaulth5_45';

export interface TemplePage {
  /** Who stands there, by the ids of the figures. */
  figures: { id: number; marked: boolean; style: string }[];
  hasNext: boolean;
}

/** What a page of the temple shows to whoever has beaten so many: the gods first, and the demons once all gods are beaten. */
export function templePage(page: number, passed: number): TemplePage {
  const next = FIRST_FIGURE + passed;
  const hasNext = page === 0 && next > LAST_GOD;
  const [from, to] = page ? [LAST_GOD + 1, Math.min(next, LAST_GOD + 10)] : [FIRST_FIGURE, Math.min(next, LAST_GOD)];
  const figures = Array.from({ length: Math.max(to - from + 1, 0) }, (_, i) => {
    const id = from + i;
    return { id, marked: page ? id === next : hasNext && id === to, style: page && id === next ? AHEAD : REACHED };
  });
  return { figures, hasNext };
}

/** Each victory over a level lets the player recruit its general once, and buy once what he wears. */
export function spoilsOf(level: number): { general: boolean; equip: boolean } {
  const npc = level <= GodEvilArrModel.instance.nPassLevel ? GodEvilManager.instance.getNpcVoByLevel(levelCode(level)) : undefined;
  return { general: !!npc && npc.nAttackTime > npc.nBuyGenTime, equip: !!npc && npc.nAttackTime > npc.nBuyGenEquipTime };
}
