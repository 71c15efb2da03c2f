import type { Reply } from '../../net/messages';
import { escapeMarkup } from '../../platform/markup';
import { sentence } from '../../rules/LangPack2';

export interface LegionFighter {
  strName: string;
  /** His legion, 1 or 2. */
  nSide: number;
  nArms: number;
  /** Enemy soldiers whom he has beaten here, and his victories. */
  kills: number;
  straight: number;
}
export type Legions = ReadonlyMap<string, LegionFighter>;

/** What is told of a battle: plain, or as what it means. */
export const told = (key: string, names: readonly string[] = [], color = '#dddddd'): string =>
  `<font color='${color}'>${sentence(key, ...names.map(escapeMarkup))}</font>`;

const STREAK = '#ff66aa';
/** Victories that are told of, with the texts from two on. */
const [FEWEST, MOST, FIRST_TEXT] = [2, 8, 24];

/** Counts a fight, and gives what is told of it. */
export function countFight(legions: Legions, { strName1, nArms1, strName2, nArms2 }: Reply<'NET_COMM_FIELD_SOLDIERCHANGE'>): string[] {
  const [attacker, defender] = [legions.get(strName1), legions.get(strName2)];
  if (!attacker || !defender) return [];
  const lines: string[] = [];
  const win = (winner: LegionFighter, key: string): void => {
    winner.straight++;
    lines.push(told(key, [strName1, strName2]));
    if (winner.straight >= FEWEST && winner.straight <= MOST) lines.push(told(`FieldModule${FIRST_TEXT + winner.straight - FEWEST}`, [winner.strName], STREAK));
  };
  if (nArms1 <= 0) win(defender, 'FieldModule31');
  if (nArms2 <= 0) win(attacker, 'FieldModule32');
  attacker.kills += defender.nArms - nArms2;
  defender.kills += attacker.nArms - nArms1;
  attacker.nArms = nArms1;
  defender.nArms = nArms2;
  return lines;
}

/** The soldiers whom a legion still has. */
export function soldiersOf(legions: Legions, side: number): number {
  return [...legions.values()].reduce((sum, { nSide, nArms }) => sum + (nSide === side ? Math.max(nArms, 0) : 0), 0);
}

const PLACES = 4;
const FIRST_PLACE = 38;
const COLOURS = ['', '#ff9f00', '#0cd2ff'];

/** The board of those who win one fight after the other. */
export function streaks(legions: Legions): string {
  const best = [...legions.values()].filter(({ straight }) => straight >= FEWEST).sort((a, b) => b.straight - a.straight).slice(0, PLACES);
  return best.map(({ strName, nSide, straight }, i) => {
    const name = `<font color='${COLOURS[nSide]}'>${escapeMarkup(strName)}</font>`;
    return `${sentence(`FieldModule${FIRST_PLACE + i}`)}<br>${sentence('FieldModule42', name, straight)}`;
  }).join('<br>');
}

/** Which legion has won, 0 for neither; with a knock-out nobody of the other is left. */
export function outcome(legions: Legions): { winner: number; isKO: boolean } {
  const [dragon, tiger] = [soldiersOf(legions, 1), soldiersOf(legions, 2)];
  return { winner: dragon === tiger ? 0 : dragon > tiger ? 1 : 2, isKO: !dragon || !tiger };
}

/** The items for the first three places, and for all others of the legion that lost and of the one that won. */
const PRIZES = [104, 36, 9];
const [CONSOLATION, SHARE] = [34, 35];

/** What a fighter gets on top of his points: a whole legion has to fall for it. 0 for nothing. */
export function prizeOf(legions: Legions, { strName, nRank }: { strName: string; nRank: number }): number {
  const { winner, isKO } = outcome(legions);
  if (!isKO) return 0;
  return PRIZES[nRank - 1] ?? (legions.get(strName)?.nSide === winner ? SHARE : CONSOLATION);
}
