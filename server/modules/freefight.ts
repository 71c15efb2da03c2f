/*
 * Serves the tournament, its board of honours and the pet skills. Battle requests go to
 * `tournaments`, where a player either has an army or watches. The board pays gold for homage to
 * others, once per honour and visitor. Pet skills live in `petsOf`: activation puts a type in at
 * level 1, `raise` lifts it from there, and the function registered in `givers` turns the levels
 * into strength gifts.
 */
import { rules } from '../../data/rules/index.ts';
import { isSpecialHead } from '../../src/modules/freefight/heads.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { canStandIn, petBill, petCosts } from '../../src/rules/soulPets.ts';
import type { Answers } from '../answers.ts';
import { at, mightOf } from '../lords/balance.ts';
import { earn, moneyOf, spend } from '../lords/economy.ts';
import { bag, find, generalsOf, locksOf, take } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { giftOf, givers } from '../lords/strength.ts';
import { levelOf } from '../lords/works.ts';
import { tellOf } from '../war/contests.ts';
import { fighter, honours, tournaments } from '../war/tournament.ts';
import { perPlayer, type Player } from '../world/player.ts';

const petsOf = perPlayer(() => new Map([[7501, 3], [7504, 1]]), () => new Map());
// A skill passes on the steps up to its level: at level 3 the `fUpgrade` of the rows with `nLevel`
// up to 3, not that of the last alone.
givers.add((player) => [...petsOf(player)].map(([type, level]) => giftOf(find(rules.pet_skill, 'nType', type)!, rules.pet_skill_upgrade.filter(({ nLevel }) => nLevel <= level).map(({ fUpgrade }) => fUpgrade))));

/**
 * Works out the bill from what the player holds, charges it and writes the new level last; each
 * refusal comes before the first item is taken.
 */
function raise(player: Player, city: number, type: number): { nResult: number; nSkillLevel?: number } {
  const level = (petsOf(player).get(type) ?? 0) + 1;
  const [rule, row] = [find(rules.pet_skill, 'nType', type), find(rules.pet_skill_upgrade, 'nLevel', level)];
  // An absent type would come to level 1, so `level < 2` leaves the first level to activation.
  if (level < 2 || !rule || !row || level > rule.nTopLv) return { nResult: -1 };
  const costs = petCosts(row, rule.fUpgrade);
  const held = (item: number): number => bag(player).get(item) ?? 0;
  // The beast itself is offered as payment only if its type may stand in and is not locked;
  // otherwise the bill is made with 0 beasts.
  const { money, beasts, items } = petBill(costs, { score: purseOf(player).points, held, beasts: canStandIn(type) && !locksOf(player).has(type) ? held(type) : 0 });
  // Points are capped at those held: a score cost of 500 with 300 points charges 300.
  const price = { nGold: costs.gold, ingots: money, points: Math.min(costs.score, purseOf(player).points) };
  if (!spend(player, price, city)) return { nResult: -1 };
  for (const { id, taken } of items) take(player, id, taken);
  if (beasts) take(player, type, beasts);
  petsOf(player).set(type, level);
  return { nResult: 1, nSkillLevel: level };
}

export default {
  /** Who may not fight watches. */
  NET_COMM_FREEFIGHT_JOIN: (player, { city, nIsWarch: watches, gens: ids, inspire: inspiration, secondCityId: second }) => {
    if (tournaments.hasArmy(player)) {
      tournaments.watch(player, 0);
      return { nResult: -4 };
    }
    // He leaves the watchers before trying to join; if he is refused or asked only to watch,
    // `watch` is called for him again below.
    tournaments.present?.watchers.delete(player);
    const refusal = watches ? 0 : tournaments.join(player, city, { ids, inspiration, second });
    if (typeof refusal !== 'number') return { nResult: 1, arrGen: ids };
    const seat = tournaments.watch(player, 1);
    // A negative seat outranks the refusal to join; one who asked to watch and got a seat receives
    // 0.
    return { nResult: typeof seat === 'number' && seat < 0 ? seat : refusal };
  },
  NET_COMM_FREEFIGHT_INFO: (player) => {
    const field = tournaments.present;
    return { arrField: field?.isThere(player) ? [...field.armies.values()].map(fighter) : [] };
  },
  NET_COMM_FREEFIGHT_LEAVE: (player) => ({ nResult: Number(tournaments.leave(player)) }),
  NET_COMM_FREEFIGHT_ATTACK: (player, { name }) => ({ nResult: tournaments.present?.attack(player, name) ?? -1 }),
  NET_COMM_FREEFIGHT_CHANGESIDE: (player) => ({ nResult: tournaments.present?.changeSide(player) ? 1 : -1 }),
  /** Somebody follows the call. If nobody is left, it costs nothing: his page, which has taken the talisman already, looks into his bag. */
  NET_COMM_FREEFIGHT_INVITE_SYS: (player) => {
    const field = tournaments.gathering();
    // The order matters: `welcome` runs only when the item is there, and the item is taken only
    // when somebody came.
    if (typeof field !== 'number' && bag(player).get(C.PROP_CHUANYINFU) && field.welcome()) return void take(player, C.PROP_CHUANYINFU);
    player.push('NET_COMM_MONEYINFO', moneyOf(player));
    tellOf(player, OrderDefine.orderkind.LINGSHOU_KIND, '无人应邀', `${typeof field === 'number' ? '灵兽大战已经结束' : '各路君主均已到场'}，传音符未消耗。`);
  },
  NET_COMM_TOURNAMENT_OWNERSUPPLY: (player) => {
    const field = tournaments.present;
    const own = field?.armyOf(player);
    const arr = own && field!.supply(own);
    if (!field || !arr) return {};
    const nArmNum = arr.reduce((sum, general) => sum + general.nArmNum, 0);
    if (nArmNum) field.tell('NET_COMM_TOURNAMENT_OTHERSUPPLY', { strName: own.name, nArmNum }, player);
    return { arr };
  },

  NET_COMM_TOURNAMENT_RANK: (player) => ({
    arr: honours.map(({ name, points, face, visitors }, i) => ({ nRank: i + 1, strName: name, nMark: points, nGen: face, nAward: Number(visitors.has(player)), nTitle: i + 1 })),
  }),
  NET_COMM_TOURNAMENT_RANK_PIC: (player, { nType: face }) => {
    const own = honours.find(({ name }) => name === player.nickname);
    const isOwn = isSpecialHead(face) ? take(player, C.PROP_CHUANYINFU) : generalsOf(player).some(({ nType }) => nType === face);
    if (!own || !isOwn) return { nResult: -1, nType: face };
    own.face = face;
    return { nResult: 1, nType: face };
  },
  NET_COMM_TOURNAMENT_RANK_AWARD: (player, { city, nTitle: title }) => {
    // Titles count from 1, so a number off the board finds no honour and is refused.
    const honour = honours[title - 1];
    if (!honour || honour.name === player.nickname || honour.visitors.has(player)) return { nResult: -1, nTitle: title };
    // The first title brings the full amount, the last the smallest share: with 10 honours, title
    // 1 pays 10/10 and title 10 pays 1/10.
    const nGold = Math.round((at('homage', mightOf(player)) * (honours.length + 1 - title)) / honours.length);
    honour.visitors.add(player);
    earn(player, { nGold }, city);
    return { nResult: 1, nTitle: title, nGold };
  },

  NET_COMM_USER_PET_SKILL_INFO: (player) => ({ arr: [...petsOf(player)].map(([nSkillType, nSkillLevel]) => ({ nSkillType, nSkillLevel })) }),
  NET_COMM_USER_PET_SKILL_ACTIVE: (player, { city, type }) => {
    const pets = petsOf(player);
    // `take` stands last, so the item goes only when the rest holds. The building's level must
    // exceed the number of skills: with two active, level 3 is needed for a third.
    const isReady = !pets.has(type) && levelOf(player, city, C.BUILDING_QILIN) > pets.size && find(rules.pet_skill, 'nType', type) && take(player, type);
    if (!isReady) return { nResult: -1, nSkillType: type };
    pets.set(type, 1);
    return { nResult: 1, nSkillType: type, nSkillLevel: 1 };
  },
  NET_COMM_USER_PET_SKILL_UPGRADE: (player, { city, type }) => ({ nSkillType: type, ...raise(player, city, type), nScore: purseOf(player).points }),
} satisfies Answers;
