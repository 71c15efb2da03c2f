import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { find, generalsOf, isRunning, left, type General } from '../lords/estate.ts';
import { STATS } from '../lords/gear.ts';
import { steedOf } from '../lords/horses.ts';
import { practiceOf } from '../lords/practice.ts';
import { purseOf } from '../lords/purse.ts';
import { strengthOf } from '../lords/strength.ts';
import { chanceOf, talentsIn, type Kind, type Talent } from '../lords/talents.ts';
import { usageOf } from '../lords/works.ts';
import { citiesOf } from '../world/cities.ts';
import type { Player } from '../world/player.ts';
import type { Fighter, Legion, Side } from './battle.ts';
import { beastsOf, blessingOf, moraleOf, unisonOf, type Spirit } from './morale.ts';

/** A lord's generals as they go into battle: with all they have learned, and what they wear, ride and call. */
export function sideOf(player: Player, generals: readonly General[], spirit: Spirit = {}): Side {
  const talents = (kind: Kind, { nId, nCity }: General): Talent[] => talentsIn(player, kind, nCity).filter(({ general }) => general === nId);
  const ready = (all: readonly Talent[]): number[] => all.filter(({ rested }) => !left(rested)).map(({ type }) => type);
  const armed = (general: General): Fighter => {
    const [skills, beasts] = [talents('skill', general), talents('pet', general)];
    const chances = (kind: Kind, all: readonly Talent[]) => new Map(all.map((talent) => [talent.type, chanceOf(kind, general, talent)]));
    const { nLevel = 0, nStatus = 0 } = find(practiceOf(player), 'nGid', general.nId) ?? {};
    const [strength, morale, blessing] = [strengthOf(player, general, player.adjutants !== 0), moraleOf(player, general, spirit), blessingOf(player, general)];
    return {
      ...general, ...Object.fromEntries(STATS.map((stat, i) => [stat, (strength[stat] + blessing[i]) * (1 + morale[i] / 100)])),
      skills: ready(skills), beasts: ready(beasts), chances: { skills: chances('skill', skills), beasts: chances('pet', beasts) },
      nPet: beasts[0]?.type ?? 0, nHorse: steedOf(player, general.nId)?.nType ?? 0, practice: `${nLevel}${nStatus}`,
    };
  };
  const guardians = ([1, 2] as const).filter((kind) => beastsOf(player).get(kind));
  const unison = { level: unisonOf(player).level, might: Math.max(0, ...citiesOf(player).map(({ id }) => usageOf(player, id, C.BUILDING_QILIN))) };
  const fame = isRunning(player, C.PROP_SHUANGBEISHENGWANG) ? 2 : 1;
  return { name: player.nickname, head: player.picture, guardians, unison, stake: purseOf(player).repute, fame, generals: generals.map(armed) };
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
