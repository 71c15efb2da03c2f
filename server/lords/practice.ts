import { rules } from '../../data/rules/index.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { timesOf } from './deeds.ts';
import { find, generalOf, generalsOf, type General } from './estate.ts';

/** Where a general stands on his way: he may go on, or does; a tribulation waits, or is borne; he tries to break through, heals when he failed, and has. */
export const [NORMAL, UPGRADE, LIGHTNING, RESCUE, BREAK, HEALING, BREAK_SUCCESS] = [0, 1, 2, 3, 4, 5, 6];

export interface Practice {
  nGid: number;
  nLevel: number;
  nStatus: number;
  /** When the running step ends. */
  end: number;
  nCuitiNum: number;
  nPower: number;
  nForce: number;
  nWit: number;
  nCommand: number;
  nSpeed: number;
}

const begin = (nGid: number): Practice => ({ nGid, nLevel: 0, nStatus: NORMAL, end: 0, nCuitiNum: 0, nPower: 0, nForce: 0, nWit: 0, nCommand: 0, nSpeed: 0 });

/** So many small pills of speed does a general take a day, unless his lord has a golden card. */
const PILLS = 10;
export const pillFor = (general: number): string => `pill for ${general}`;
export const pillsLeft = (player: Player, general: number): number => PILLS - timesOf(player, pillFor(general), 'day');

/** The old hands have practised for long, and the first general is in seclusion. */
export const practiceOf = perPlayer((player) => generalsOf(player).map((general, i): Practice => {
  const level = Math.max(Math.floor((general.nLevel - 20) / 5), 0);
  return {
    ...begin(general.nId), nLevel: level, nCuitiNum: level ? 2 : 0, ...(general.nLevel >= 35 && { nPower: 12, nForce: 8 }),
    ...(!i && { nStatus: UPGRADE, end: now() + Math.floor(0.7 * timeOf(general, level + 1)) }),
  };
}), (player) => generalsOf(player).map(({ nId }) => begin(nId)));

export const levelRule = (level: number) => rules.general_practice_condition[level - 1];
export const ruleOf = ({ nType }: General) => find(rules.general_condition, 'nID', nType)!;
/** The seconds that a general needs to reach a level. */
export const timeOf = (general: General, level: number): number => levelRule(level).nTime * ruleOf(general).nUpgrade;

/** A general of the player with his practice; who joined later begins it now. */
export function seek(player: Player, id: number): [General, Practice] | undefined {
  const general = generalOf(player, id);
  if (!general) return undefined;
  const all = practiceOf(player);
  return [general, find(all, 'nGid', id) ?? all[all.push(begin(id)) - 1]];
}
