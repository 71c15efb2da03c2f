import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { did } from '../lords/deeds.ts';
import { earn } from '../lords/economy.ts';
import { find, generalOf, give, newGeneral } from '../lords/estate.ts';
import { newHorse, steedOf } from '../lords/horses.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { anyOf, below } from '../world/chance.ts';
import { at, now, until } from '../world/clock.ts';
import { nameAt } from '../world/places.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { depart, marchesOf } from './marches.ts';
import { fileReport, written } from './reports.ts';

type Prize = readonly [nGold: number, item?: number];

interface Match {
  ground: string;
  /** Seconds on the way there, and what is eaten meanwhile. */
  leg: number;
  rice: number;
  /** When it is decided, for all who have signed up by then. */
  hour: number;
  /** What counts in it, and the same of somebody who comes from elsewhere. */
  strength(player: Player, general: number): number;
  rival(player: Player, general: number): number;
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
  strength: (player, id) => generalOf(player, id)![stat],
  rival: (player, id) => newGeneral(0, anyOf(rules.general_condition).nID, 0, generalOf(player, id)!.nLevel)[stat],
  prizes: [[500_000, C.PROP_JINLIHE], [400_000, C.PROP_LANLIHE], [300_000, C.PROP_SJLZ], [200_000, C.PROP_XIULICHUI], [150_000, SCIENCE_SCROLL]],
  luck: [0, C.PROP_HONGLIHE], comfort: [100_000],
});
const sumOf = ({ fForce, fWit, fPower, fCommand, fQuick }: ReturnType<typeof newHorse>): number => fForce + fWit + fPower + fCommand + fQuick;

const matches: Readonly<Record<number, Match>> = {
  [C.CAMPAIGN_TYPE_MATCH_ATK]: contest('比武场', 4, 30, 100, 'nForce'),
  [C.CAMPAIGN_TYPE_MATCH_WIT]: contest('群英会', 5, 60, 80, 'nWit'),
  [C.CAMPAIGN_TYPE_HORSEFINAL]: {
    ground: '赛马场', hour: 0, leg: 45, rice: 0,
    strength: (player, id) => sumOf(steedOf(player, id)!),
    rival: (player, id) => sumOf(newHorse(anyOf(rules.horse_condition).nID, steedOf(player, id)!.nLevel)),
    prizes: [[500_000, C.PROP_JINLIHE], [400_000, C.PROP_LANLIHE], [300_000, C.PROP_HONGLIHE]],
  },
};

/** When each match is decided to which a lord has sent somebody. */
const joinedOf = perPlayer(() => new Map<number, number>());

/** Sends a general to a match. Each takes one until it is decided, and one of a kind may be on the way at a time. */
export function join(player: Player, city: number, id: number, type: number) {
  const answer = { nSrcCityId: city, nGenId: id };
  const match = matches[type];
  const isRace = type === C.CAMPAIGN_TYPE_HORSEFINAL;
  if (!match || (isRace && !steedOf(player, id))) return { ...answer, nResult: -4 };
  if ((joinedOf(player).get(type) ?? 0) > now()) return { ...answer, nResult: -8 };
  if ([...marchesOf(player).values()].some((march) => march.type in matches && (march.type === C.CAMPAIGN_TYPE_HORSEFINAL) === isRace)) return { ...answer, nResult: -9 };
  const { ground, leg, rice, hour } = match;
  // Who comes on the hour is too late for it.
  const decided = now() + (until(hour) || DAY);
  const march = depart(player, type, city, city, [id], { leg, rice, cityName: ground, done: () => at(decided, () => decide(player, id, match, type, city)) });
  if (typeof march === 'number') return { ...answer, nResult: march };
  joinedOf(player).set(type, decided);
  did(player, isRace ? 'race' : 'match');
  return { ...answer, strSrcCityName: nameAt(city), nTarCityId: city, strTarCityName: ground, nDelay: leg, nDBid: march.id, nCostRice: rice, nResult: 1 };
}

/** He meets others of his level; a report says how he fared, and what he has won. */
function decide(player: Player, id: number, { ground, strength, rival, prizes, luck, comfort }: Match, type: number, city: number): void {
  const general = generalOf(player, id);
  if (!general || (type === C.CAMPAIGN_TYPE_HORSEFINAL && !steedOf(player, id))) return;
  const own = strength(player, id);
  const place = 1 + Array.from({ length: RIVALS }, () => rival(player, id)).filter((other) => other > own).length;
  const isLucky = luck && below(RIVALS + 1 - prizes.length) === 0;
  const [nGold, item] = prizes[place - 1] ?? (isLucky ? luck : comfort) ?? [0];
  earn(player, { nGold }, city);
  tellSupplies(player, city);
  if (item) {
    give(player, item);
    player.push('NET_COMM_ADD_GOLDTICKET', { nPropType: item, nNum: 1 });
  }
  const won = [...(nGold ? [`${nGold}黄金`] : []), ...(item ? [`【${find(rules.prop, 'nType', item)!.strName}】`] : [])].join('和');
  const text = `${general.strName}在三十位对手之中，名列第${place}。${won && `\n获得${won}。`}`;
  fileReport(player, written(type, `${ground}：第${place}名`, text, { from: player.nickname, source: city, target: city }));
}
