/*
 * Handles a lord's king city, his great works, the draws and the lands he has captured. Great
 * works are kept per player by kind and stand on the map as places; captured lands are kept in
 * lands under their cell id, so whatever moves such a place must move its entry too. Checks come
 * first and payment last, and only then do grades and places change. Grades also feed the strength
 * of generals through givers, and captured cities are made known to the economy through captors.
 */
import { rules } from '../../data/rules/index.ts';
import { cellAt, cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { carrierOf, KING_CITY_ITEMS, KING_CITY_TEAMS } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { draw, freeDraws, tasksOf } from '../lords/draws.ts';
import { captors, earn, spend } from '../lords/economy.ts';
import { bag, find, give, take } from '../lords/estate.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { giftOf, givers } from '../lords/strength.ts';
import { fiefsOf, hasRoom, isFree, lands, landsOf, release, spotOf, tribute, tributeFor } from '../war/lands.ts';
import { depart, marchesOf, mayFound, underWay } from '../war/marches.ts';
import { fileReport, written } from '../war/reports.ts';
import { cities, citiesOf, stands } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { build, clearRound, movePlace, placeAt, type Place } from '../world/map.ts';
import { nameAt } from '../world/places.ts';
import { perPlayer, type Player } from '../world/player.ts';

/**
 * How a draw is paid for, as the client sends it: by a free pass, by ingots for one or ten, or by
 * a card.
 */
const [FREE, ONE, TEN, CARD] = [0, 1, 2, 3];

const ruleOf = (kind: number, level: number) => rules.kingcity_upgrade.find(({ nKind, nLevel }) => nKind === kind && nLevel === level);

/** The great works of a lord by their kinds. */
const worksOf = perPlayer(() => new Map<number, Place>());
/** Each of its levels strengthens all generals, and those of the king city those who serve there. */
givers.add((player, { nCity }) => {
  const works = [...worksOf(player)].map(([kind, { grade }]) => [kind, grade] as const);
  // Gifts of all levels up to the grade add up: a work of grade 3 gives those of 1, 2 and 3. A
  // city that is no king city counts as grade 0.
  return [...works, [1, cities.get(nCity)?.king ?? 0] as const].flatMap(([kind, grade]) => rules.kingcity_upgrade.filter(({ nKind, nLevel }) => nKind === kind && nLevel <= grade).map((rule) => giftOf(rule)));
});

captors.add((city) => lands.has(city));

/** He has a king city, or builds one already. */
const hasKingCity = (player: Player): boolean => citiesOf(player).some(({ king }) => king) || underWay(player, C.CAMPAIGN_TYPE_CREAT_KINGCITY).length > 0;

/** A great work is built or rises, for gold, ingots and items. */
function payWork(player: Player, city: number, kind: number, level: number) {
  const rule = ruleOf(kind, level);
  // Kinds below 2 are refused, as kind 1 is the king city, which rises by its own request. Without
  // payment the result is undefined, which the callers test.
  if (kind < 2 || !rule || !spend(player, { nGold: rule.nGold, ingots: rule.nMoney, nProp: rule.nProp }, city)) return;
  return { nResult: 1, nKind: kind, nLevel: level, nMoney: rule.nMoney, nGold: rule.nGold, nPtype: rule.nProp._, nPnum: rule.nProp.$.num };
}

export default {
  NET_COMM_LORDS_CITY_INFO: fiefsOf,
  NET_COMM_LORDS_CITY_COLLECT: (player, { city }) => {
    const due = landsOf(player).filter(([, land]) => tribute(land));
    if (!due.length) return { nResult: 0, nCity: city };
    for (const [, land] of due) land.collected = now();
    const { nRice, nWood, nIron, nGold } = tributeFor(player);
    // Each due land brings the same: three of them with 100 rice each give 300.
    const all = { nRice: nRice * due.length, nWood: nWood * due.length, nIron: nIron * due.length, nGold: nGold * due.length };
    earn(player, all, city);
    tellSupplies(player, city);
    return { nResult: 1, nCity: city, ...all, arr: due.map(([id, { collected }]) => ({ ...spotOf(id), nCollectTime: collected })) };
  },

  NET_COMM_KINGCITY_CREAT: (player, { city, xPos: x, yPos: y, strCityName: cityName, arrGens: generals }) => {
    const no = (nResult: number) => ({ nSrccity: city, nResult });
    const target = cellId(x, y);
    if (!isFree(target) || !hasRoom(x, y)) return no(-2);
    // The teams are only counted here; they are taken once the march has set out.
    if (hasKingCity(player) || (bag(player).get(C.PROP_JIANZHUDUI) ?? 0) < KING_CITY_TEAMS) return no(-1);
    if (!mayFound(player)) return no(-3);
    // Who comes home has built none, and brings the teams back.
    const returned = (): void => {
      give(player, C.PROP_JIANZHUDUI, KING_CITY_TEAMS);
      player.push('NET_COMM_PROPHOLDING', { arr: [{ nType: C.PROP_JIANZHUDUI, nNum: bag(player).get(C.PROP_JIANZHUDUI) }] });
    };
    const march = depart(player, C.CAMPAIGN_TYPE_CREAT_KINGCITY, city, target, generals, { cityName, returned });
    // A number instead of a march is a refusal, passed on as the result.
    if (typeof march === 'number') return no(march);
    take(player, C.PROP_JIANZHUDUI, KING_CITY_TEAMS);
    return {
      nWarid: march.id, nSrccity: city, nDestcity: target, nSrcCityName: nameAt(city), nDestCityName: cityName, nRice: march.rice, nGold: march.fee, delay: march.leg,
      nResult: 1, arr: generals,
    };
  },

  /** The king city rises, for gold of the city in which its lord stands. Who has none makes the named one his. */
  NET_COMM_KINGCITY_UPGRADE: (player, { city: id }) => {
    // A king city goes before the one named in the request, so the answer carries the id of the
    // city that rose.
    const city = citiesOf(player).find(({ king }) => king) ?? cities.get(id)!;
    const [x, y] = cellAt(city.id);
    // A king city of grade 3 rises to 4; a city without a grade starts at 2.
    const grade = (city.king ?? 1) + 1;
    const rule = ruleOf(1, grade);
    // Where the city has no grade yet, hasKingCity can only be true because of a march under way
    // that will found one.
    if (!rule || (!city.king && (hasKingCity(player) || !hasRoom(x, y, id)))) return { nResult: -1, nCity: id };
    const num = Math.min(rule.nProp.$.num, KING_CITY_ITEMS);
    // Gold comes from the city whose buildings were looked at last, not from the one that rises.
    if (!spend(player, { nGold: rule.nGold, ingots: rule.nMoney, nProp: { _: rule.nProp._, $: { num } } }, stands.get(player)?.id)) return { nResult: -1, nCity: id };
    city.king = grade;
    clearRound(x, y);
    return { nResult: 1, nCity: city.id, nPtype: rule.nProp._, nPnum: num };
  },
  NET_COMM_KINGCITY_BUILD_INFO: (player) => {
    const { passes, cards, kinds } = freeDraws(player);
    return {
      nFreeNum: passes, nVipNum: cards, strRefreshKind: kinds.length ? `[${kinds.join()}]` : '',
      arr: Object.entries(tasksOf(player)).map(([kind, nTaskNum]) => ({ nKind: Number(kind), nTaskNum })),
    };
  },
  NET_COMM_KINGCITY_BUILD_REFRESH: (player, { city, buildKind, refreshKind }) => {
    const [free, price, no] = [freeDraws(player), find(rules.kingcity_award, 'nType', buildKind), { nResult: -1, nCity: city, nKind: buildKind }];
    if (!price) return no;
    if (refreshKind === ONE || refreshKind === TEN) {
      // Ingots buy draws of any kind in the price table, without a look at passes, tasks or
      // earlier kinds.
      if (!spend(player, { ingots: refreshKind === ONE ? price.nOneMoney : price.nTenMoney })) return no;
    } else {
      const stock = ({ [FREE]: 'passes', [CARD]: 'cards' } as const)[refreshKind];
      // A free draw needs a pass or card in stock and an open task of this kind, and a kind that
      // stands in kinds already is refused. An unknown way of paying has no stock and ends here
      // too.
      if (!stock || !free[stock] || !tasksOf(player)[buildKind] || free.kinds.includes(buildKind)) return no;
      if (stock === 'cards') free.playCard();
      else free.passes--;
      free.kinds.push(buildKind);
    }
    return { ...no, nResult: 1, arr: Array.from({ length: refreshKind === TEN ? 10 : 1 }, () => draw(player, buildKind)) };
  },

  NET_COMM_MIRACLE_CITY_INFO: (player) => ({ arr: [...worksOf(player)].map(([nKind, { x, y, grade }]) => ({ nKind, nLevel: grade, nCity: cellId(x, y) })) }),
  NET_COMM_MIRACLE_CITY_CREATE: (player, { city, kind, posX: x, posY: y }) => {
    // payWork comes last, so neither a second work of the kind nor a spot without room costs
    // anything.
    const paid = !worksOf(player).has(kind) && hasRoom(x, y) && payWork(player, city, kind, 1);
    if (!paid) return { nResult: -1, nKind: kind };
    worksOf(player).set(kind, build({ x, y, grade: 1, miracle: kind }, player.nickname));
    return { ...paid, nCity: cellId(x, y), nXPos: x, nYPos: y };
  },
  NET_COMM_MIRACLE_CITY_UPGRADE: (player, { city, kind }) => {
    const work = worksOf(player).get(kind);
    const paid = work && payWork(player, city, kind, work.grade + 1);
    if (!paid) return { nResult: -1, nKind: kind };
    work.grade++;
    return { ...paid, nCity: cellId(work.x, work.y) };
  },
  NET_COMM_MIRACLE_CITY_MOVE: (player, { kind, posX: x, posY: y, prop }) => {
    const work = worksOf(player).get(kind);
    if (!work || !hasRoom(x, y, cellId(work.x, work.y)) || !take(player, prop)) return { nResult: -1, nKind: kind };
    clearRound(x, y);
    movePlace(work, x, y);
    return { nResult: 1, nKind: kind, nXPos: x, nYPos: y, nProp: prop };
  },

  /** A city buys itself free of the lord who captured it. */
  NET_COMM_LORDS_CITY_RELIEVE: (player, { city }) => {
    // The first city of a lord is freed with another item than his later ones.
    const nPropType = citiesOf(player)[0].id === city ? C.PROP_LANLIHE : C.PROP_HONGLIHE;
    const captor = lands.get(city)?.lord;
    if (!captor || !take(player, nPropType)) return { nResult: -1, nCity: city };
    release(city);
    fileReport(captor, written(C.CAMPAIGN_TYPE_ROB, `${nameAt(city)}已赎回自由`, `${player.nickname}已交纳贡品，${nameAt(city)}不再是您的俘虏。`, { from: player.nickname, source: city, target: city }));
    tellSupplies(player, city);
    return { nResult: 1, nCity: city, nPropType, nPropNum: 1 };
  },
  NET_COMM_LORDS_NPC_RELIEVE: (player, { nXpos: x, nYpos: y }) => {
    const [land, owner] = [lands.get(cellId(x, y)), cities.get(cellId(x, y))?.owner];
    // Land of kind 2 cannot be let go this way.
    const isHis = land?.lord === player && land.kind !== 2;
    if (isHis) release(cellId(x, y));
    if (isHis && owner) tellSupplies(owner, cellId(x, y));
    return { nResult: isHis ? 1 : -1, nXpos: x, nYpos: y };
  },
  NET_COMM_LORDS_CITY_MOVE: (player, { nXpos: x, nYpos: y, nXposNew: newX, nYposNew: newY }, accounts) => {
    const [land, place] = [lands.get(cellId(x, y)), placeAt(x, y)];
    const way = { xPos: x, yPos: y, xPosNew: newX, yPosNew: newY };
    if (land?.lord !== player || !place?.npc || !isFree(cellId(newX, newY))) return { ...way, nResult: -1 };
    // No lord may have a march still on its way there, or it would arrive where the place no
    // longer stands; marches already going back do not matter.
    if (accounts.lords.some((lord) => [...marchesOf(lord).values()].some(({ target, back }) => target === cellId(x, y) && !back))) return { ...way, nResult: -4 };
    if (!take(player, carrierOf(place.npc))) return { ...way, nResult: -1 };
    movePlace(place, newX, newY);
    // The entry follows the place to its new cell id, with the same lord and collection time.
    lands.delete(cellId(x, y));
    lands.set(cellId(newX, newY), land);
    return { ...way, nResult: 1 };
  },
} satisfies Answers;
