import { itemCost, type Cost } from '../../models/costs';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { GodBeastModel } from './GodBeastModel';

export interface BeastState {
  name: string;
  /** Its level, or what it will do once it wakes. */
  info: string;
  /** What it does at its highest level. */
  top?: string;
  /** What its next level takes; nothing at the highest. */
  cost?: Cost;
}

/** How a divine beast stands at a level. */
export function beastAt(kind: number, level: number): BeastState {
  const key = kind === GodBeastModel.TIGER ? 'god_beast_tiger' : 'god_beast_dragon';
  const name = sentence(`${key}_name`);
  const info = level > 0 ? sentence('god_beast_info_msg', name, level) : sentence(`${key}_effect`);
  const next = Ini_Rules.ruleGodBeastDic[`${kind}_${level + 1}`];
  if (next) return { name, info, cost: itemCost(Number(next.nPropType), Number(next.nPropNum)) };
  return { name, info, top: Ini_Rules.ruleGodBeastDic[`${kind}_${level}`]?.strDesc ?? '' };
}
