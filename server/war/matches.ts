import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { did } from '../lords/deeds.ts';
import { earn } from '../lords/economy.ts';
import { find, generalOf, give, newGeneral } from '../lords/estate.ts';
import { STATS } from '../lords/gear.ts';
import { newHorse, steedOf } from '../lords/horses.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { horseGift, strengthOf } from '../lords/strength.ts';
import { anyOf, below, shuffled } from '../world/chance.ts';
import { at, now, until } from '../world/clock.ts';
import { nameAt } from '../world/places.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';
import { depart, marchesOf } from './marches.ts';
import { contestNews, fileReport } from './reports.ts';

type Prize = readonly [nGold: number, item?: number];

/** Somebody who takes part, or the horse that does, and what it is worth there. */
interface Entrant {
  /** Its lord, where the computer plays him. */
  lord?: string;
  name: string;
  level: number;
  mark: number;
}
const entrant = ({ strName: name, nLevel: level }: { strName: string; nLevel: number }, mark: number): Entrant => ({ name, level, mark: Math.round(mark) });

interface Match {
  ground: string;
  /** Seconds on the way there, and what is eaten meanwhile. */
  leg: number;
  rice: number;
  /** When it is decided, for all who have signed up by then. */
  hour: number;
  /** Whom a lord sends with a general of his, and one of the same level who comes from elsewhere. */
  own(player: Player, general: number): Entrant;
  rival(level: number): Entrant;
  /** What the first places win, what one of the others wins by lot, and what is left for the rest. */
  prizes: readonly Prize[];
  luck?: Prize;
  comfort?: Prize;
}

const DAY = 86400;
const RIVALS = 30;
const SCIENCE_SCROLL = 50;

const contest = (ground: string, hour: number, leg: number, rice: number, stat: 'nForce' | 'nWit'): Match => ({
  ground, hour, leg, rice,
  own: (player, id) => {
    const general = generalOf(player, id)!;
    return entrant(general, strengthOf(player, general)[stat]);
  },
  rival: (level) => {
    const general = newGeneral(0, anyOf(rules.general_condition).nID, 0, level);
    return entrant(general, general[stat]);
  },
  prizes: [[500_000, C.PROP_JINLIHE], [400_000, C.PROP_LANLIHE], [300_000, C.PROP_SJLZ], [200_000, C.PROP_XIULICHUI], [150_000, SCIENCE_SCROLL]],
  luck: [0, C.PROP_HONGLIHE], comfort: [100_000],
});
const race: Match = {
  ground: '赛马场', hour: 0, leg: 45, rice: 0,
  own: (player, id) => {
    const horse = steedOf(player, id)!;
    return entrant(horse, STATS.reduce((sum, stat) => sum + horseGift(player, horse, stat), 0));
  },
  rival: (level) => {
    const horse = newHorse(anyOf(rules.horse_condition).nID, level);
    return entrant(horse, horse.fForce + horse.fWit + horse.fPower + horse.fCommand + horse.fQuick);
  },
  prizes: [[500_000, C.PROP_JINLIHE], [400_000, C.PROP_LANLIHE], [300_000, C.PROP_HONGLIHE]],
};

const matches: Readonly<Record<number, Match>> = {
  [C.CAMPAIGN_TYPE_MATCH_ATK]: contest('比武场', 4, 30, 100, 'nForce'),
  [C.CAMPAIGN_TYPE_MATCH_WIT]: contest('群英会', 5, 60, 80, 'nWit'),
  [C.CAMPAIGN_TYPE_HORSEFINAL]: race,
};

/** Those whom the computer's lords send to a match, and perhaps a player's, the best first. */
const ranked = ({ rival }: Match, level: number, own: readonly Entrant[] = []): Entrant[] =>
  [...own, ...shuffled(rivals).slice(0, RIVALS).map(({ name: lord }) => ({ lord, ...rival(level) }))].sort((a, b) => b.mark - a.mark);

/** Who ran in the last race of which a lord has heard; in the first he has no horse. */
export const lastRace = perPlayer(() => ({ ranking: ranked(race, 20) }));

/** When each match is decided to which a lord has sent somebody. */
const joinedOf = perPlayer(() => new Map<number, number>());

/** Sends a general to a match. Each takes one until it is decided, and one of a kind may be on the way at a time. He fares by what he is worth as he leaves. */
export function join(player: Player, city: number, id: number, type: number) {
  const answer = { nSrcCityId: city, nGenId: id };
  const match = matches[type];
  const isRace = type === C.CAMPAIGN_TYPE_HORSEFINAL;
  if (!match || (isRace && !steedOf(player, id))) return { ...answer, nResult: -4 };
  if ((joinedOf(player).get(type) ?? 0) > now()) return { ...answer, nResult: -8 };
  if ([...marchesOf(player).values()].some((march) => march.type in matches && (march.type === C.CAMPAIGN_TYPE_HORSEFINAL) === isRace)) return { ...answer, nResult: -9 };
  const { ground, leg, rice, hour, own } = match;
  // Who comes on the hour is too late for it.
  const decided = now() + (until(hour) || DAY);
  const march = depart(player, type, city, city, [id], { leg, rice, cityName: ground });
  if (typeof march === 'number') return { ...answer, nResult: march };
  const entry = own(player, id);
  const ranking = ranked(match, entry.level, [entry]);
  at(decided, () => {
    if (isRace) lastRace(player).ranking = ranking;
    honour(player, match, entry.name, 1 + ranking.indexOf(entry), city);
  });
  joinedOf(player).set(type, decided);
  did(player, isRace ? 'race' : 'match');
  return { ...answer, strSrcCityName: nameAt(city), nTarCityId: city, strTarCityName: ground, nDelay: leg, nDBid: march.id, nCostRice: rice, nResult: 1 };
}

/** A report says how he fared among others of his level, and what he has won. */
function honour(player: Player, { ground, prizes, luck, comfort }: Match, name: string, place: number, city: number): void {
  const isLucky = luck && below(RIVALS + 1 - prizes.length) === 0;
  const [nGold, item] = prizes[place - 1] ?? (isLucky ? luck : comfort) ?? [0];
  earn(player, { nGold }, city);
  tellSupplies(player, city);
  if (item) {
    give(player, item);
    player.push('NET_COMM_ADD_GOLDTICKET', { nPropType: item, nNum: 1 });
  }
  const won = [...(nGold ? [`${nGold}黄金`] : []), ...(item ? [`【${find(rules.prop, 'nType', item)!.strName}】`] : [])].join('和');
  const text = `${name}在三十位对手之中，名列第${place}。${won && `\n获得${won}。`}`;
  fileReport(player, contestNews(player, `${ground}：第${place}名`, text, city));
}
