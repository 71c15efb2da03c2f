import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { did } from '../lords/deeds.ts';
import { earn } from '../lords/economy.ts';
import { find, generalOf, give, newGeneral } from '../lords/estate.ts';
import { horsesOf, newHorse } from '../lords/horses.ts';
import { anyOf } from '../world/chance.ts';
import { atHour, now } from '../world/clock.ts';
import { perDay, type Player } from '../world/player.ts';
import { depart, marchesOf, nameAt } from './marches.ts';
import { fileReport, written } from './reports.ts';

interface Match {
  ground: string;
  /** Seconds on the way there. */
  leg: number;
  /** What counts in it, and the same of somebody who comes from elsewhere. */
  strength(player: Player, general: number): number;
  rival(player: Player, general: number): number;
  /** What the first places win. Then the results are told when the next day begins. */
  prizes?: readonly (readonly [item: number, nGold: number])[];
}

const contest = (ground: string, leg: number, stat: 'nForce' | 'nWit'): Match => ({
  ground, leg,
  strength: (player, id) => generalOf(player, id)![stat],
  rival: (player, id) => newGeneral(0, anyOf(rules.general_condition).nID, 0, generalOf(player, id)!.nLevel)[stat],
});
const sumOf = ({ fForce, fWit, fPower, fCommand, fQuick }: ReturnType<typeof newHorse>): number => fForce + fWit + fPower + fCommand + fQuick;
const mountOf = (player: Player, general: number) => find(horsesOf(player), 'nGenId', general);

const matches: Readonly<Record<number, Match>> = {
  [C.CAMPAIGN_TYPE_MATCH_ATK]: contest('比武场', 30, 'nForce'),
  [C.CAMPAIGN_TYPE_MATCH_WIT]: contest('群英会', 60, 'nWit'),
  [C.CAMPAIGN_TYPE_HORSEFINAL]: {
    ground: '赛马场', leg: 45,
    strength: (player, id) => sumOf(mountOf(player, id)!),
    rival: (player, id) => sumOf(newHorse(anyOf(rules.horse_condition).nID, mountOf(player, id)!.nLevel)),
    prizes: [[C.PROP_JINLIHE, 500_000], [C.PROP_LANLIHE, 400_000], [C.PROP_HONGLIHE, 300_000]],
  },
};

/** The matches to which a lord has sent somebody today. */
const joinedOf = perDay(() => new Set<number>());

/** Sends a general to a match of the day. Each takes one a day, and one of a kind may be on the way at a time. */
export function join(player: Player, city: number, id: number, type: number) {
  const answer = { nSrcCityId: city, nGenId: id };
  const match = matches[type];
  const joined = joinedOf(player);
  if (!match || (type === C.CAMPAIGN_TYPE_HORSEFINAL && !mountOf(player, id))) return { ...answer, nResult: -4 };
  if (joined.has(type)) return { ...answer, nResult: -8 };
  if ([...marchesOf(player).values()].some((march) => march.type in matches && (march.type === C.CAMPAIGN_TYPE_HORSEFINAL) === (type === C.CAMPAIGN_TYPE_HORSEFINAL))) return { ...answer, nResult: -9 };
  const march = depart(player, type, city, city, [id], { leg: match.leg, end: now() + match.leg, done: () => award(player, id, match, type, city) });
  if (typeof march === 'number') return { ...answer, nResult: march };
  joined.add(type);
  did(player, type === C.CAMPAIGN_TYPE_HORSEFINAL ? 'race' : 'match');
  return { ...answer, strSrcCityName: nameAt(city), nTarCityId: city, strTarCityName: match.ground, nDelay: match.leg, nDBid: march.id, nCostRice: march.rice, nResult: 1 };
}

/** He meets thirty others of his level; a report says how he fared. */
function award(player: Player, id: number, { ground, strength, rival, prizes }: Match, type: number, city: number): void {
  const own = strength(player, id);
  const place = 1 + Array.from({ length: 30 }, () => rival(player, id)).filter((other) => other > own).length;
  const text = `${generalOf(player, id)!.strName}在三十位对手之中，名列第${place}。`;
  const tell = (won = ''): void => fileReport(player, written(type, `${ground}：第${place}名`, text + won, { from: player.nickname, source: city, target: city }));
  if (!prizes) return tell();
  atHour(0, () => {
    const [item, nGold] = prizes[place - 1] ?? [];
    if (!item) return tell();
    earn(player, { nGold }, city);
    give(player, item);
    player.push('NET_COMM_ADD_GOLDTICKET', { nPropType: item, nNum: 1 });
    tell(`\n获得${nGold}黄金和【${find(rules.prop, 'nType', item)!.strName}】。`);
  });
}
