import type { BattleText, BoutText, ResultText } from '../../src/modules/fight/reportText.ts';
import { PRACTICE_SKILLS } from '../../src/rules/gifts.ts';
import type { General } from '../lords/estate.ts';
import type { Stat } from '../lords/gear.ts';
import { able, callBeast, Field, practises, strike, strikeTogether, type Army, type Joint } from './battleMoves.ts';

/** Who fights. A player's general is one as he stands. */
export interface Fighter extends Pick<General, 'nId' | 'strName' | 'nType' | 'nLevel' | Stat | 'nArmType' | 'nArmsNum' | 'nPos'> {
  nAwakenLevel?: number;
  nHorse?: number;
  nPet?: number;
  skills?: readonly number[];
  /** The beasts that he can call, one or two. */
  beasts?: readonly number[];
  /** How often he uses each of them, in percent. The computer's captains are all alike. */
  chances?: Readonly<Record<'skills' | 'beasts', ReadonlyMap<number, number>>>;
  /** His cultivation: the level, and one digit for its state. */
  practice?: string;
}

/** A second army that stands afar and shoots along, once a round, so many times. */
export interface Legion {
  generals: readonly Fighter[];
  shots: number;
}

export interface Side {
  name: string;
  generals: readonly Fighter[];
  /** His portrait. */
  head?: number;
  /** The great beasts on his side: 1 the tiger, 2 the dragon. */
  guardians?: readonly (1 | 2)[];
  legion?: Legion;
  /** How far its generals have learnt to strike together, and by how many percent a tower strengthens that. */
  unison?: { level: number; might: number };
  /** He defends a branch city: its fall costs him half the repute. */
  isBranch?: boolean;
  /** He can lose no more repute than this. */
  stake?: number;
  /** How many times the repute of a victory he gains: 0 for whoever defends without knowing of it. */
  fame?: number;
  /** What the other side takes if he loses, by name. */
  prize?: { item?: string; general?: string; horse?: string };
}

/** How he fights where he can neither win nor lose repute. */
export const FOR_NOTHING: Pick<Side, 'stake' | 'fame'> = { stake: 0, fame: 0 };

export interface Outcome {
  /** 1 the attacker, -1 the defender, 0 nobody. */
  winner: 1 | -1 | 0;
  /** The soldiers who are left, by general. */
  left: Map<number, number>;
  battle: BattleText;
  /** A report of this battle alone. */
  text: string;
}

const ROUNDS = 6;

/** Fights a battle out. Nobody is changed by it: that is up to whoever asked. */
export function fight(attackers: Side, defenders: Side, { kind = 0, chance = Math.random } = {}): Outcome {
  const sides = [attackers, defenders];
  const lines = sides.map(({ generals }, i) => generals.filter(({ nArmsNum, nPos }) => nArmsNum > 0 && nPos >= 0)
    .map((general): Army => ({ ...general, dir: i ? -1 : 1, soldiers: general.nArmsNum, frozen: 0 })));
  const field = new Field(lines.flat(), chance);
  const speeds = new Map(field.armies.map((army) => [army, army.nQuick * (0.8 + 0.4 * chance())]));
  const bySpeed = [...field.armies].sort((a, b) => speeds.get(b)! - speeds.get(a)!);
  const isOver = (): boolean => !field.side(1).length || !field.side(-1).length;

  const rounds: BoutText[][] = [];
  while (rounds.length < ROUNDS && !isOver()) {
    const bouts: BoutText[] = [];
    for (const army of field.armies) if (army.frozen) army.frozen--;
    const waiting = new Map(sides.flatMap(({ legion }, i) => (legion && rounds.length < legion.shots ? [[i ? -1 : 1, legion.generals]] : [])));
    for (const army of bySpeed) {
      if (!army.soldiers || army.frozen || isOver()) continue;
      const legion = waiting.get(army.dir);
      waiting.delete(army.dir);
      bouts.push(...(legion ? [strikeTogether(field, army, 6, { legion })] : act(field, army, sides[army.dir === 1 ? 0 : 1])));
    }
    rounds.push(bouts);
    field.fury += 0.35;
  }

  const winner = !field.side(-1).length ? 1 : !field.side(1).length ? -1 : 0;
  const lost = (dir: 1 | -1): number => field.armies.reduce((sum, army) => sum + (army.dir === dir ? army.nArmsNum - army.soldiers : 0), 0);
  const credit = (dir: 1 | -1): number => {
    const { isBranch, stake = Infinity, fame = 1 } = sides[dir === 1 ? 0 : 1];
    const all = dir * winner * Math.ceil((lost(1) + lost(-1)) / 8);
    return all > 0 ? fame * all : Math.max(isBranch ? Math.ceil(all / 2) : all, -stake);
  };
  const prize = (winner === 1 ? defenders.prize : winner && attackers.prize) || {};
  const result: ResultText = [
    { 1: 1, [-1]: 2, 0: 3 }[winner], lost(1), lost(-1), credit(1), credit(-1),
    (winner === 1 && prize.item) || '0', (winner === -1 && prize.item) || '0', prize.general ?? '0', prize.horse ?? '0', 0,
  ];
  const beasts = ({ guardians }: Side): string => guardians?.join() || '0';
  const battle: BattleText = [
    [attackers.name, defenders.name, attackers.head ?? 1, defenders.head ?? 1, beasts(attackers), beasts(defenders)],
    [lines[0].map(armyText), lines[1].map(armyText)], rounds, result,
  ];
  return { winner, left: new Map(field.armies.map(({ nId, soldiers }) => [nId, soldiers])), battle, text: reportText(kind, [battle]) };
}

/** In what share of its turns an army joins in a greater attack that it knows. */
const JOINT = 0.12;

/** What an army does in its turn: mostly it strikes, and sometimes it has something greater to do. */
function act(field: Field, army: Army, { guardians = [], unison = { level: 0, might: 0 } }: Side): BoutText[] {
  const practised = practises(army, PRACTICE_SKILLS.heji);
  const hasFriends = field.others(army).length > 0;
  const luck = field.chance();
  const beasts = able(army, 'beasts', luck);
  if (beasts.length) return beasts.flatMap((beast) => (field.foes(army).length ? [callBeast(field, army, beast)] : []));
  const joints: [kind: Joint, share: number, might?: number][] = [];
  if (hasFriends && unison.level) joints.push([practised ? 4 : 1, JOINT + unison.level / 100, unison.might]);
  if (guardians.includes(1)) joints.push([practised ? 5 : 3, JOINT]);
  if (army.nAwakenLevel) joints.push([7, JOINT]);
  if (hasFriends && guardians.includes(2)) joints.push([2, JOINT]);
  // Each kind has turns of its own, so that a new one takes none from those that an army knows already.
  let turns = 1;
  const [kind, , might] = joints.find(([, share]) => luck > (turns -= share)) ?? [];
  return [kind ? strikeTogether(field, army, kind, { might }) : strike(field, army)];
}

const armyText = (army: Army): BattleText[1][0][0] => [
  army.strName, ...([army.nArmType, army.nArmsNum, army.nId, army.nLevel, army.nType, army.nHorse ?? 0, army.nPos].map(String) as [string, string, string, string, string, string, string]),
  `0_${army.nAwakenLevel ?? 0}`, army.practice ?? '0', String(army.nPet ?? 0),
];

/** Writes a report of one battle or more. Its texts stand in single quotes, so no name may hold any. */
export function reportText(kind: number, battles: readonly BattleText[]): string {
  return JSON.stringify([[kind], ...battles], (_, value) => (typeof value === 'string' ? value.replace(/["'\\]/g, '') : value)).replaceAll('"', "'");
}
