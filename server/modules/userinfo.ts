/*
 * Answers a lord's requests about himself and his cities: figures on repute, people and income,
 * and changes to cities, names, portrait and the spirit of an army. Where a change costs
 * something, the payment is the last condition tested, so a refusal costs nothing, and the state
 * changes only after it. The order of the list from citiesOf matters throughout, because its first
 * entry is the main city.
 */
import { cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { timesOf } from '../lords/deeds.ts';
import { moneyOf, outputOf, spend } from '../lords/economy.ts';
import { isEquipped } from '../lords/equipment.ts';
import { find, generalOf, generalsOf, take, type General } from '../lords/estate.ts';
import { horsesOf } from '../lords/horses.ts';
import { isLocked } from '../lords/lock.ts';
import { please, tellSupplies } from '../lords/loyalty.ts';
import { strip } from '../lords/partings.ts';
import { purseOf } from '../lords/purse.ts';
import { standingOf } from '../lords/standing.ts';
import { chartsOf } from '../lords/veins.ts';
import { peopleOf, sciencesOf } from '../lords/works.ts';
import { pay } from '../war/expenses.ts';
import { hasRoom, isFree, lands, release } from '../war/lands.ts';
import { tieTo } from '../war/marches.ts';
import { onField } from '../war/melee.ts';
import { dispirited, inspirationPrice } from '../war/morale.ts';
import { ordersOf } from '../war/orders.ts';
import { seatsOf } from '../war/realm.ts';
import { stayOf } from '../war/rooms.ts';
import { cities, citiesOf, moveCity } from '../world/cities.ts';
import { terrainOf } from '../world/map.ts';
import type { Player } from '../world/player.ts';
import { tellNames } from '../world/shown.ts';

/** Why a general keeps his city from being given up. */
const obstacles: readonly (readonly [result: number, holds: (player: Player, general: General) => boolean])[] = [
  [-3, (_, { nState }) => nState === ConstantGlobal.GEN_STATE_CAMPAIGN], [-5, (player, { nId }) => isEquipped(player, nId)],
  [-7, (player, { nId }) => horsesOf(player).some(({ nGenId }) => nGenId === nId)], [-8, (player, { nId }) => !!chartsOf(player).get(nId)?.vein],
  [-71, (_, { nHasAdjutant }) => nHasAdjutant > 0], [-72, (_, { nState }) => nState === ConstantGlobal.GEN_STATE_ADJUTANT],
];

export default {
  NET_COMM_BASEINFO: (player, _request, accounts) => {
    const { nMark, nRank } = standingOf(player, accounts);
    return { nMark, nRanking: nRank };
  },
  // A city's own king value goes out as its kind when it has one; otherwise the first city gets 1
  // and the others 0.
  NET_COMM_CITYINFO: (player) => ({
    arrayCity: citiesOf(player).map(({ id, name, king }, i) => ({ nCityId: id, strName: name, strLordsName: lands.get(id)?.lord.nickname, nTerra: terrainOf(id), nPopulatSpare: peopleOf(player, id).idle, nKind: king ?? (i ? 0 : 1) })),
  }),
  NET_COMM_MONEYINFO: (player) => moneyOf(player),
  NET_COMM_NPCFLAG: (player) => ({ nRest: ordersOf(player).left, nAmount: ordersOf(player).all }),
  /** Any answer turns the red name on. */
  NET_COMM_REDNAME_NOTICE: () => undefined,

  /** His repute when the month and the day began, and today's points. */
  NET_COMM_LASTMARK: (player) => {
    const { repute } = purseOf(player);
    // Counts back from the present: with a repute of 500, of which 80 came this month and 10
    // today, the answers are 420 and 490.
    return { nReputeMonth: repute - timesOf(player, 'repute', 'month'), nReputeDay: repute - timesOf(player, 'repute', 'day'), nScore: timesOf(player, 'points', 'day') };
  },
  NET_COMM_TOTALINFO: (player) => ({ nPopTotal: citiesOf(player).reduce((sum, { id }) => sum + peopleOf(player, id).all, 0), nGenTotal: generalsOf(player).length }),
  NET_COMM_RESADDINFO: (player, { city }) => {
    const { nRice, nWood, nIron } = outputOf(player, city);
    return {
      cityId: city, nRice: nRice.land, nWood: nWood.land, nIron: nIron.land, nTerraRice: nRice.ground, nTerraWood: nWood.ground, nTerraIron: nIron.ground, nBuildRice: nRice.built, nBuildWood: nWood.built, nBuildIron: nIron.built,
      nPropRice: nRice.blessed, nPropWood: nWood.blessed, nPropIron: nIron.blessed, nAlliRice: nRice.shared, nAlliWood: nWood.shared, nAlliIron: nIron.shared, nOnlineRice: nRice.watched, nOnlineWood: nWood.watched, nOnlineIron: nIron.watched, nSciRice: nRice.known, nSciWood: nWood.known, nSciIron: nIron.known, nRiceOutput: nRice.total, nWoodOutput: nWood.total, nIronOutput: nIron.total,
    };
  },

  /** Each time the people eat a tenth of their number in rice, and love their lord a little more. */
  NET_COMM_CONTRIBUTE: (player, { id, count: times }) => {
    const city = find(citiesOf(player), 'id', id);
    // The tenth is rounded down before it is multiplied: 1239 people eat 123 rice each time, so
    // 369 for three times.
    if (!city || !spend(player, { nRice: Math.floor(peopleOf(player, id).all / 10) }, id, times)) return { nResult: -1 };
    // Rounded up once for the whole request: three times at once give 5, while a single time gives
    // 2.
    please(player, id, Math.ceil(1.5 * times));
    return { nResult: 1 };
  },
  NET_COMM_USER_CONFIG: (player, { adjutant: adjutants }) => {
    player.adjutants = adjutants;
    return { nResult: 1 };
  },
  /** Those who are on a field or in a room already fight better from now on. */
  NET_COMM_USERINSPIRE: (player, { war, inspire }) => {
    const army = war === ConstantGlobal.INSPIRE_FIELD ? onField(player) : stayOf(player)?.guest;
    // No army at all answers -1; an army with no inspiration chosen answers -86.
    if (!army || !inspire) return { nResult: army ? -86 : -1, warType: war };
    const ids = army.generals.map(({ nId }) => nId);
    const { nCity: city } = generalOf(player, ids[0])!;
    // An army that is already inspired is refused with -88, so a second payment can't replace the
    // first inspiration.
    const refusal = dispirited(player, city, inspire) || (army.inspiration ? -88 : 0);
    if (refusal) return { nResult: refusal, warType: war };
    if (!pay(player, ids, inspirationPrice(player, city, ids, inspire))) return { nResult: -84, warType: war };
    army.inspiration = inspire;
    return { nResult: 1, warType: war };
  },

  NET_COMM_CITYRENAME: (player, { city: id, name }) => {
    const city = find(citiesOf(player), 'id', id);
    // An empty name is turned down before the item is taken, so it isn't used up for nothing.
    if (!city || !name || !take(player, ConstantGlobal.PROP_CHENGCHIMINGPIAN)) return { nCityId: id, nResult: -1 };
    city.name = name;
    tellNames();
    return { nCityId: id, strName: name, nResult: 1 };
  },
  /** All but the main city can be given up, with everybody in it; what his generals wear and ride must be taken off first. */
  NET_COMM_CITYDESTROY: (player, { city: id, destroyId: abandoned, password }) => {
    if (isLocked(player, 'bCityDestory', password)) return { nCityId: id, nDestroyId: abandoned, nResult: -100 };
    // Index 0 is the main city and -1 a city that isn't his; the test for less than 1 below
    // refuses both.
    const at = citiesOf(player).findIndex((city) => city.id === abandoned);
    // Splits his generals into those who live in the abandoned city and those who live elsewhere.
    const [lost, kept] = [true, false].map((there) => generalsOf(player).filter(({ nCity }) => (nCity === abandoned) === there));
    // A tie of the city itself counts first, then the first entry of the table that holds for
    // anybody living there. If one general wears equipment and another is on campaign, the answer
    // is -3, since that entry stands earlier.
    const obstacle = tieTo(player, abandoned) || obstacles.find(([, holds]) => lost.some((general) => holds(player, general)))?.[0];
    if (at < 1 || obstacle) return { nCityId: id, nDestroyId: abandoned, nResult: at < 1 ? -1 : obstacle };
    for (const { nId } of lost) strip(player, nId);
    // The list is refilled in place, so whoever holds a reference to it sees the remaining
    // generals.
    generalsOf(player).splice(0, Infinity, ...kept);
    citiesOf(player).splice(at, 1);
    release(abandoned);
    // Seats that were held from the lost city now hang on the main one. That must come after the
    // city has left the list, and there is still a first entry because the main city can't be
    // given up.
    for (const seat of seatsOf(player)) if (seat.from === abandoned) seat.from = citiesOf(player)[0].id;
    cities.delete(abandoned);
    for (const science of sciencesOf(player)) if (science.nCityId === abandoned) science.end = 0;
    return { nCityId: id, nDestroyId: abandoned, nResult: 1 };
  },
  NET_COMM_CITYMOVE: (player, { city: id, xPos: x, yPos: y, propType }) => {
    const city = find(citiesOf(player), 'id', id);
    const target = cellId(x, y);
    // A city with a king value needs room around the target, and its own id goes into that check;
    // an ordinary one needs just the one free cell.
    if (!city || !(city.king ? hasRoom(x, y, id) : isFree(target))) return { nCityId: id, nResult: -2 };
    const tie = tieTo(player, id) || (generalsOf(player).some(({ nCity, nState }) => nCity === id && nState === ConstantGlobal.GEN_STATE_CAMPAIGN) ? -3 : 0);
    // With a tie the item isn't even asked for; without one, -1 means that he doesn't have it.
    if (tie || !take(player, propType)) return { nCityId: id, nResult: tie || -1 };
    // A city's id is the number of its cell, so the move changes the id too. The supplies are
    // therefore told for the target, while the answer still names the city by the id that the
    // client asked with.
    moveCity(city, target);
    tellSupplies(player, target);
    return { nCityId: id, nTarX: x, nTarY: y, nTerra: terrainOf(target), nPropType: propType, nResult: 1 };
  },
  NET_COMM_PROPUSE_SETMAINCITY: (player, { city: id }) => {
    const all = citiesOf(player);
    const at = all.findIndex((city) => city.id === id);
    if (at < 0 || !take(player, ConstantGlobal.PROP_ZHUCHENGLING)) return { nCityId: id, nResult: -2 };
    // Being first is all that makes a city the main one. With cities A, B, C and an index of 2 the
    // order becomes C, A, B; the others keep their sequence.
    all.unshift(...all.splice(at, 1));
    return { nCityId: id, nResult: 1 };
  },

  NET_COMM_PLAYERRENAME: (player, { name }, accounts) => {
    // A name that is taken is refused ahead of everything else, with a result of its own and
    // without using the item.
    if (!accounts.isFree(name)) return { nResult: -2 };
    // In a room and on a field everybody is known by his name.
    if (stayOf(player) || onField(player) || !take(player, ConstantGlobal.PROP_JUNZHUMINGPIAN)) return { nResult: -1 };
    accounts.rename(player, name);
    // A page that doesn't know his name would take him for somebody else in his own room.
    return player.push('NET_COMM_PLAYERRENAME', { strName: name, nResult: 1 });
  },
  NET_COMM_CHANGEUSERHEAD: (player, { pic: picture, sex }) => {
    // One item pays for picture and sex together, and both are replaced at once.
    if (!take(player, ConstantGlobal.PROP_YGBH)) return { nResult: -1 };
    Object.assign(player, { picture, sex });
    return { nResult: 1, nPic: picture, nSex: sex };
  },
} satisfies Answers;
