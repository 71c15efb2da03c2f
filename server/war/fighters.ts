import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { find, generalsOf, isRunning, left, type General } from '../lords/estate.ts';
import { horsesOf } from '../lords/horses.ts';
import { practiceOf } from '../lords/practice.ts';
import { strengthOf } from '../lords/strength.ts';
import { talentsIn, type Talent } from '../lords/talents.ts';
import { allianceOf } from '../lords/unions.ts';
import { knowledge, usageOf } from '../lords/works.ts';
import { perPlayer, type Player } from '../world/player.ts';
import type { Fighter, Legion, Side } from './battle.ts';

/** The tiger wakes already; the dragon still sleeps. */
export const beastsOf = perPlayer(() => new Map([[1, 2], [2, 0]]), () => new Map());

/** What raises an army's spirit. */
export interface Spirit {
  inspiration: number;
  schemes?: readonly number[];
  /** Blessings that count only in such a battle. */
  blessings?: readonly number[];
  /** What else raises attack and defence in such a battle, in percent. */
  attack?: number;
  defence?: number;
}

/** What each inspiration adds to force, defence and speed, in percent. */
const INSPIRED: Readonly<Record<number, readonly [force: number, command: number, quick: number]>> = {
  [C.INSPIRE_ALL]: [10, 10, 10], [C.INSPIRE_ATK]: [20, 0, 0], [C.INSPIRE_DEF]: [0, 20, 0], [C.INSPIRE_POW]: [0, 10, 10],
};
const ENGINES: readonly number[] = [C.PROP_KONGMINGDENG, C.PROP_LIEHUOJIAN, C.PROP_TOUSHICHE];
/** Blessings of the whole army, while they last. */
const [ATTACK, DEFENCE] = [[C.PROP_ZHANSHENZHUFU, C.PROP_ZHANSHENZHINU], [C.PROP_DUNSHENZHUFU, C.PROP_DUNSHENZHINU]];

/** What the last stage that an alliance has won adds to its members' attack, in percent, as in 全军攻击力+3%. */
const allied = (player: Player): number => Number(/\+(\d+)%/.exec(find(rules.battlealliance_task, 'nID', 1400 + (allianceOf(player)?.stages ?? 0))?.strAdd ?? '')?.[1] ?? 0);

/** Nobody has to learn of them first, but their own science makes them stronger too. */
const [MILITIA, MILITIA_SCIENCE] = [1, 14];

/** What his lord knows of a general's soldiers adds to their attack and defence, in percent. */
const drillOf = (player: Player, { nArmType }: General): number =>
  knowledge(player, nArmType === MILITIA ? MILITIA_SCIENCE : (find(rules.arms, 'nType', nArmType)?.nScience._ ?? 0));

/** The sciences of whole kinds of soldiers: the spearmen's wall, the riders' charge, the archers' volley. */
const FORMATIONS = [
  { science: 21, raises: 'defence', soldiers: [1, 2, 4, 6] },
  { science: 22, raises: 'attack', soldiers: [3, 5, 7, 11, 21] },
  { science: 23, raises: 'attack', soldiers: [8, 9, 10] },
] as const;
const formationOf = (player: Player, { nArmType }: General, raised: 'attack' | 'defence'): number =>
  FORMATIONS.reduce((sum, { science, raises, soldiers }) => sum + (raises === raised && soldiers.some((type) => type === nArmType) ? knowledge(player, science) : 0), 0);

/** A lord's generals as they go into battle: with all they have learned, and what they wear, ride and call. */
export function sideOf(player: Player, generals: readonly General[], { inspiration, schemes = [], blessings = [], attack: storming = 0, defence: walls = 0 }: Spirit = { inspiration: 0 }): Side {
  const promised = (items: readonly number[]): number => items.reduce((sum, item) => sum + Number(find(rules.prop, 'nType', item)!.nOutput), 0);
  const [force, command, quick] = INSPIRED[inspiration] ?? [0, 0, 0];
  const blessed = (items: readonly number[]): number => promised(items.filter((item) => isRunning(player, item)));
  const attack = force + allied(player) + promised(schemes.filter((item) => ENGINES.includes(item))) + blessed([...ATTACK, ...blessings]) + storming;
  const defence = command + blessed(DEFENCE) + walls;
  const raised = (value: number, percent: number): number => value * (1 + percent / 100);
  const talents = (kind: 'skill' | 'pet', { nId, nCity }: General): Talent[] => talentsIn(player, kind, nCity).filter(({ general }) => general === nId);
  const ready = (all: readonly Talent[]): number[] => all.filter(({ rested }) => !left(rested)).map(({ type }) => type);
  const armed = (general: General): Fighter => {
    const beasts = talents('pet', general);
    const { nLevel = 0, nStatus = 0 } = find(practiceOf(player), 'nGid', general.nId) ?? {};
    const strength = strengthOf(player, general);
    const drill = drillOf(player, general);
    const built = (building: number): number => usageOf(player, general.nCity, building);
    return {
      ...general,
      nForce: raised(strength.nForce, attack + drill + formationOf(player, general, 'attack') + built(C.BUILDING_ATK)),
      nCommand: raised(strength.nCommand, defence + drill + formationOf(player, general, 'defence')),
      nQuick: raised(strength.nQuick, quick + built(C.BUILDING_FEILONGTA)),
      skills: ready(talents('skill', general)), beasts: ready(beasts), nPet: beasts[0]?.type ?? 0, nHorse: find(horsesOf(player), 'nGenId', general.nId)?.nType ?? 0, practice: `${nLevel}${nStatus}`,
    };
  };
  const guardians = ([1, 2] as const).filter((kind) => beastsOf(player).get(kind));
  return { name: player.nickname, head: player.picture, guardians, generals: generals.map(armed) };
}

/** How often a second army joins in, by the card that its lord holds. */
const CARDS = [[C.PROP_JINNIANKA, 2], [C.PROP_JINYUEKA, 1], [C.PROP_JINZHOUKA, 1]] as const;

/** Those who stand ready in another city of a lord's are his second army, if he holds a golden card. */
export function legionOf(player: Player, city: number): Legion | undefined {
  const generals = generalsOf(player).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === city && nPos >= 0 && !nState && nArmsNum > 0);
  const [, shots] = CARDS.find(([card]) => isRunning(player, card)) ?? [];
  return generals.length && shots ? { generals, shots } : undefined;
}

/** The stronger an army of the computer's, the more its captains know. */
export function schooled(captain: General, strength: number): Fighter {
  const lot = captain.nType + captain.nPos;
  return {
    ...captain, nAwakenLevel: strength >= 25 ? 1 + (lot % 3) : 0, nHorse: strength >= 10 ? 1 + (lot % 18) : 0,
    skills: [[6, 1 + (lot % 20)], [14, 31 + (lot % 6)], [22, 37 + (lot % 27)], [30, 65 + (lot % 6)]].flatMap(([least, skill]) => (strength >= least ? [skill] : [])),
    beasts: strength >= 18 && lot % 2 ? [1 + (lot % 35), ...(strength >= 30 ? [1 + ((lot + 12) % 35)] : [])] : [],
  };
}
