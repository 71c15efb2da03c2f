/*
 * Draws the world map for each player and sends his armies across it. The view is a fixed set of
 * offsets around a centre; looking somewhere also registers a watch, so that later changes reach
 * the player. Campaign requests check their own conditions first and then call depart, which
 * returns either a march or a number as the reason for refusal; small helpers turn both into
 * replies. Later requests find the march again by its id in the player's own list, where marches
 * of others against him appear too.
 */
import { cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { hasteCost } from '../../src/rules/marching.ts';
import type { Answers } from '../answers.ts';
import { freeSoldiers } from '../lords/camps.ts';
import { find, generalOf, left, protectionOf, take } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { allianceOf, allianceWith, changes, partings, playersOf, reputeOf, type Alliance } from '../lords/unions.ts';
import { lossesOf } from '../war/aftermath.ts';
import { challenge } from '../war/autoFight.ts';
import { oneOf, pay } from '../war/expenses.ts';
import { garrisonsOf, postsOf } from '../war/garrisons.ts';
import { flagOf, isFree, lands } from '../war/lands.ts';
import { armOf, arrive, depart, enemyOf, hasFoughtEnough, isInVain, kindFor, marchesOf, mayFound, record, sendHome, turnBack, underWay, wayOf, type March } from '../war/marches.ts';
import { inspirationPrice } from '../war/morale.ts';
import { refuse, refuseAttack, refuseGarrison } from '../war/refusals.ts';
import { fileReport, written } from '../war/reports.ts';
import { ranksOf } from '../war/scouts.ts';
import { strengthOf } from '../war/wild.ts';
import { cities, citiesOf, isOwn } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { landmarks, landscapeAt, onMap, placeAt } from '../world/map.ts';
import { isTown, isWild, nameAt } from '../world/places.ts';
import type { Given, Player } from '../world/player.ts';
import { changeMap, names, watchMap } from '../world/shown.ts';

type Cell = Given<'NET_COMM_MAPDATA'>['arrayCell'] extends readonly (infer C)[] | undefined ? C : never;

/** The cells around a centre that the client draws: 72 half rows of 31. */
const drawn = Array.from({ length: 72 * 31 }, (_, i) => {
  // Columns run along the diagonal, and two half rows make one full step across it. Row 11, column
  // 3 gives 0,0, the centre itself.
  const [row, column] = [Math.floor(i / 31) - 24, (i % 31) - 12];
  const half = Math.floor(row / 2);
  return { dx: row + column - 9 - half, dy: column + 2 - half };
});
/**
 * Offsets are kept as text because a set compares objects by identity, not by content.
 */
const keys = new Set(drawn.map(({ dx, dy }) => `${dx},${dy}`));

/** Where the arrows lead: right, left, down, up. */
const arrows = [[3, 3], [-3, -3], [3, -3], [-3, 3]];

/** Whose alliance holds a place, and how it stands to the player's. */
const banner = (player: Player, alliance: Alliance | undefined) =>
  alliance && { strUnionName: alliance.name, nUnionId: alliance.id, nUnionRelation: allianceOf(player)?.relations.get(alliance.id) ?? -1 };

/** Under which kind the overview shows the cities of an alliance, if at all: his own, or one that is hostile to him. */
function kindOf(player: Player, alliance: Alliance | undefined): number | undefined {
  // Without the first test, a player who has no alliance would count as allied with everybody else
  // who has none.
  if (alliance && alliance === allianceOf(player)) return 1;
  return banner(player, alliance)?.nUnionRelation === C.UNION_RELATION_HOSTILE ? 2 : undefined;
}

/**
 * Builds a cell in layers: landscape first, then a player's city or else a place of the map, and
 * the holder of the land. Later spreads win, so in a town the holder's flag replaces that of the
 * map's own lord.
 */
function cellAt(player: Player, x: number, y: number): Cell {
  const city = cities.get(cellId(x, y));
  const cell = { xPos: x, yPos: y, ...landscapeAt(x, y), nUnionId: -1, nUnionRelation: -1 };
  const land = lands.get(cellId(x, y));
  const holder = land && { nLordsUid: land.lord.id, nLordsName: land.lord.nickname, nLordsCollectTime: land.collected, nLordsArm: land.arm, ...flagOf(land.lord) };
  if (city) {
    const { owner, name, costume } = city;
    // A costume that has run out gives way to the lasting one.
    const nFacade = costume && (costume.until > now() ? costume.number : costume.lasting);
    // Without a king's grade, the owner's first city gets 1 and his others 0.
    return { ...cell, bIsCity: 1, strCityName: name, strOwnerName: owner.nickname, nState: protectionOf(owner), nSatrapLevel: 200, nMark: purseOf(owner).repute, nFacade, nCityGrade: city.king ?? Number(citiesOf(owner)[0] === city), ...banner(player, allianceOf(owner)), ...holder };
  }
  const place = placeAt(x, y);
  if (!place) return { ...cell, ...holder };
  const { name, npc, lord, size, skin, grade, miracle, army } = place;
  const flag = lord && { nLordsUid: 1, nLordsName: lord.name, nLordsFlagName: '', nLordsFlagColor: lord.flag === 5 ? 0 : 1, nLordsFlagPic: lord.flag };
  // A miracle without a grade is shown at level 1.
  if (miracle) return { ...cell, nMiracleKind: miracle, nMiracleLevel: grade || 1, ...flag };
  if (army) return { ...cell, nLordsArm: army, ...flag };
  // Where no repute is known, the mark comes from the garrison: strength 30 gives 10 * 900 = 9000.
  // The lord's flag flies only over towns larger than 400.
  return {
    ...cell, bIsCity: 1, strCityName: name, strOwnerName: lord?.name ?? '守军', nSatrapLevel: size, nMark: reputeOf({ id: 0, name: lord?.name ?? '' }) || 10 * strengthOf(place) ** 2, nNPCLv: npc, nFacade: skin, nCityGrade: grade,
    state: Number(!!lord?.red), ...banner(player, lord && allianceWith(lord.name)), ...(size > 400 && flag), ...holder,
  };
}

/** The cells that come into view are told without whose land they are. */
const unclaimed = (cell: Cell): Cell => Object.fromEntries(Object.entries(cell).filter(([name]) => !/^n(Lords|Miracle)/.test(name)));

const no = (source: number, nResult = -1) => ({ nSrcCityId: source, nResult });
/** An army has left, or somebody alone; or nobody has, for a reason. */
const gone = (source: number, march: March | number) =>
  typeof march === 'number' ? no(source, march) : { ...wayOf(march), nDBId: march.id, arrGens: march.generals, nCostRice: march.rice };
/**
 * The id is spelled nDBid here, but nDBId in gone, so the two can't stand in for each other.
 */
const goneAlone = (source: number, march: March | number) => (typeof march === 'number' ? no(source, march) : { ...wayOf(march), nDBid: march.id, nGenId: march.generals[0] });
/**
 * A refused march adds no cost to the reply.
 */
const feeOf = (march: March | number) => (typeof march === 'number' ? {} : { nCostGold: march.fee });

/**
 * Offsets beyond the edge of the map are dropped, so near it the array is shorter than 2232.
 */
const mapRound = (player: Player, x: number, y: number) => ({
  nXCenter: x, nYCenter: y,
  arrayCell: drawn.filter(({ dx, dy }) => onMap(x + dx, y + dy)).map(({ dx, dy }) => cellAt(player, x + dx, y + dy)),
});
/** He looks there now, and sees what changes. */
const turnTo = (player: Player, x: number, y: number): void => watchMap(player, (cx, cy) => keys.has(`${cx - x},${cy - y}`), () => mapRound(player, x, y));

/** Who stands how to whom has changed for these players: they see the others so, and others them. */
const showRelations = (players: readonly Player[]): void => changeMap(...players, ...players.flatMap((player) => citiesOf(player).map(({ id }) => id)));
/** What the map tells of each alliance: its name, its members and its relations. */
const faces = new WeakMap<Alliance, string>();
// An alliance may change in ways that the map doesn't show. Its face is compared with the last
// one, and the members' cities are redrawn only if it differs; the first time there is nothing to
// compare, so they are redrawn.
changes.add((alliance) => {
  const face = [alliance.name, ...alliance.members.map(({ id }) => id), ...alliance.relations].join();
  if (faces.get(alliance) !== face) showRelations(playersOf(alliance));
  faces.set(alliance, face);
});
// A parting may come without a player; then there is nobody to redraw.
partings.add(({ player }) => player && showRelations([player]));

export default {
  NET_COMM_MAPDATA: (player, { xPos: x, yPos: y }) => {
    turnTo(player, x, y);
    return mapRound(player, x, y);
  },
  /** Only the cells that come into view. */
  NET_COMM_MAPMOVE: (player, { xPos: x, yPos: y, direction }) => {
    // Directions count from 1. An unknown one gives no step, and then no cell enters.
    const [stepX, stepY] = arrows[direction - 1] ?? [0, 0];
    turnTo(player, x + stepX, y + stepY);
    // Keeps the cells of the new view that the old one lacked. Direction 1 moves by three columns,
    // so 3 * 72 = 216 cells enter; direction 3 moves by six half rows, which makes 6 * 31 = 186.
    const entering = drawn.filter(({ dx, dy }) => !keys.has(`${dx + stepX},${dy + stepY}`));
    return {
      orgX: x, orgY: y, dire: direction,
      arrayCell: entering.map(({ dx, dy }) => [x + stepX + dx, y + stepY + dy] as const).filter(([cx, cy]) => onMap(cx, cy)).map(([cx, cy]) => unclaimed(cellAt(player, cx, cy))),
    };
  },
  NET_COMM_MICROMAPINFO: (player) => {
    // His own cities are left out, and those of neither kind drop out in the next step.
    const others = [...cities].filter(([, { owner }]) => owner !== player).map(([id, { name, owner }]) => ({ id, name, kind: kindOf(player, allianceOf(owner)) }));
    const shown = [...landmarks((lord) => kindOf(player, allianceWith(lord.name))), ...others.filter(({ kind }) => kind)];
    return { arr: shown.map(({ id, name, kind }) => ({ nCity: id, strName: name, nType: kind })) };
  },

  NET_COMM_WARSPYCAMPAIGN: (player, { city, nDestCity: target, nGid: general }) =>
    isTown(target) ? goneAlone(city, depart(player, C.CAMPAIGN_TYPE_SPY, city, target, [general])) : no(city, -2),
  NET_COMM_WARDISPATCHCAMPAIGN: (player, { city, nDestcity: target, arrGens: generals }) =>
    isOwn(player, target) ? gone(city, depart(player, C.CAMPAIGN_TYPE_DISPATCH, city, target, generals)) : no(city, -2),
  NET_COMM_WARTRANSPORTCAMPAIGN: (player, { city, nDestCity: target, nGid: general, nTransportTeam: teams, nRice, nWood, nIron, nGold }) => {
    if (!isOwn(player, target)) return no(city, -2);
    const goods = { rice: nRice, wood: nWood, iron: nIron, gold: nGold };
    const march = depart(player, C.CAMPAIGN_TYPE_TRANSPORT, city, target, [general], { goods, teams });
    // The goods are echoed even when the march was refused; a missing fee and the result tell the
    // difference.
    return { ...goneAlone(city, march), ...feeOf(march), nTransportTeam: teams, nRice, nWood, nIron, nGold };
  },
  NET_COMM_WARROBCAMPAIGN: (player, { city, nTarCityId: target, arrGens: generals, arrSchemes: schemes, nInspire: inspiration, nSecondCity: second }) => {
    // The first reason found is the one reported. The second city is tested only if one was named.
    const refusal = refuse(player, city, target, schemes) || (second && refuseAttack(player, second, target)) || (hasFoughtEnough(player, target) ? -6 : 0);
    if (refusal) return no(city, refusal);
    // An attack on a wild place costs one order, any other none.
    const cost = { ...inspirationPrice(player, city, generals, inspiration), orders: Number(isWild(target)) };
    const march = depart(player, C.CAMPAIGN_TYPE_ROB, city, target, generals, { schemes, inspiration, second }, cost);
    if (typeof march === 'number') return no(city, march);
    // Schemes are paid for only now, when the army has really left. Paid earlier, they would be
    // lost with a refused march.
    for (const scheme of schemes) pay(player, generals, oneOf(scheme));
    return { ...gone(city, march), arrSchemes: schemes, nSecondCity: second, nSecondArm: second && armOf(player, march) };
  },
  NET_COMM_WARCREATCAMPAIGN: (player, { city, xPos: x, yPos: y, strCityName: cityName, arrGens: generals }) => {
    if (!isFree(cellId(x, y))) return no(city, -2);
    if (!mayFound(player)) return no(city, -3);
    // No city stands there yet, so the cell's own id serves as the target.
    const march = depart(player, C.CAMPAIGN_TYPE_CREATCITY, city, cellId(x, y), generals, { cityName });
    return { ...gone(city, march), ...feeOf(march) };
  },
  NET_COMM_WARGARRISONCAMPAIGN: (player, { city, nTarCityId: target, arrGens: generals }) => {
    if (protectionOf(player) === C.USER_STATE_NOWAR) return no(city, -2);
    const host = cities.get(target)?.owner;
    // Garrisons already on their way to this city count as well: with 2 generals under way,
    // sending 3 asks for room for 5.
    const others = host ? underWay(host, C.CAMPAIGN_TYPE_GARRISON).filter((march) => march.target === target).flatMap((march) => march.generals) : [];
    // Only if refuseGarrison returns 0 does the army depart.
    return gone(city, refuseGarrison(player, target, generals.length + others.length) || depart(player, C.CAMPAIGN_TYPE_GARRISON, city, target, generals));
  },
  NET_COMM_WARSOLDIERTRANSCAMPAIGN: (player, { city, nTarCityId: target, nGid: general, nSoldierType, nSoldierNum }) => {
    if (!isOwn(player, target)) return no(city, -2);
    if (nSoldierNum <= 0 || nSoldierNum > freeSoldiers(player, city, nSoldierType)) return no(city, -31);
    // The number of soldiers is also stored as teams, from which the list of events reads it back.
    const march = depart(player, C.CAMPAIGN_TYPE_SOLDIER, city, target, [general], { soldierType: nSoldierType, soldiers: nSoldierNum, teams: nSoldierNum });
    return { ...goneAlone(city, march), nSoldierType, nSoldierNum };
  },
  NET_COMM_WAR_TASK_ARMTYPE: (player, { arr }) => ({
    arr: arr.flatMap((id) => {
      // Ids without a march are left out, so the answer may be shorter than the request.
      const march = marchesOf(player).get(id);
      return march ? [{ nDBId: id, nArmType: armOf(player, march) }] : [];
    }),
  }),

  NET_COMM_WARCAMPAIGNARRIVE: (player, { nDBId: id, nStatus: status }) => {
    // Any delay that arrive returns means the army isn't there yet, and the client gets it along
    // with -1.
    const nDelay = arrive(player, id, status);
    return { nDBId: id, nResult: nDelay ? -1 : 1, nDelay, nExecResult: isInVain(player, id) ? -1 : 0 };
  },
  NET_COMM_WARROBRESULT: (player, { city, arr }) => ({ ...lossesOf(player, arr), cityId: city }),
  NET_COMM_WARDISPATCHGENINFO: (player, { city, arr }) => ({ cityId: city, arrayGeneral: arr.map((id) => ({ nId: id, nPos: generalOf(player, id)?.nPos })) }),

  // Marches of others get side 1, the name of the enemy and an empty list of generals. The way
  // back is the leg less the time since arrival: a leg of 600 whose end passed 100 ago gives 500.
  // Before arrival it is the whole leg, and it never falls below 1.
  NET_COMM_EVENTINFO: (player) => names.show(player, 'NET_COMM_EVENTINFO', () => ({
    arr: [...marchesOf(player).values()].map((m) => ({
      nDBId: m.id, nType: kindFor(player, m), nStatus: Number(m.back), nSide: Number(m.lord !== player), nSrcCityId: m.source, strSrcCityName: nameAt(m.source),
      nTarCityId: m.target, strTarCityName: m.cityName || nameAt(m.target), nSoldierType: armOf(player, m), nSoldierNum: m.soldierType && m.teams, nTransportTeam: m.teams,
      strEnemyName: m.lord === player ? '' : enemyOf(m), nBackTime: Math.max(m.leg - Math.max(now() - m.end, 0), 1), nDelay: left(m.end), arrGens: m.lord === player ? m.generals : [], nSecondCity: m.second,
    })),
  })),
  /** An ally's garrison shows whom it brings; of an enemy nobody sees more than that he comes. */
  NET_COMM_EVENTDETAIL: (player, { id }) => {
    const march = marchesOf(player).get(id);
    const lord = march?.lord;
    // An army of the computer has no lord, so it too is answered with the bare id.
    if (!lord || (lord !== player && march.type !== C.CAMPAIGN_TYPE_GARRISON)) return { nDBId: id };
    const { rice, wood, iron, gold } = march.goods;
    // The generals belong to the lord of the march, who may not be the player who asks.
    const generals = march.generals.map((general) => generalOf(lord, general)!);
    return {
      nDBId: id, nRice: rice, nWood: wood, nIron: iron, nGold: gold, arrScheme: march.schemes,
      arrGensInfo: generals.map(({ strName, nArmType, nArmsNum }) => ({ name: strName, type: nArmType, num: nArmsNum })),
    };
  },
  NET_COMM_EVENTWITHDRAW: (player, { id }) => {
    const march = marchesOf(player).get(id);
    // Only his own army on its way out can be called back; one already returning gets -1.
    return march && !march.back && march.lord === player ? { nDBId: id, nDelay: turnBack(march), nResult: 1 } : { nDBId: id, nResult: -1 };
  },

  NET_COMM_WAR_ARRIVENOW: (player, { id }) => {
    const march = marchesOf(player).get(id);
    const cost = march ? hasteCost(left(march.end), march.back) : 0;
    // The owner is tested before the price is taken, so a missing march, whose cost would be 0, is
    // refused here.
    if (march?.lord !== player || !take(player, C.PROP_CHUANYINFU, cost)) return { nResult: -1, nWarid: id };
    // The march isn't carried out here; its time is merely up, and the arrival follows as a
    // request of its own. A host who sees the march is told as well.
    march.end = now();
    march.host?.push('NET_COMM_WAR_ARRIVENOW', { nResult: 1, nWarid: id });
    return { nResult: 1, nWarid: id, nPropNum: cost };
  },
  /** Most enemies lose their way in a maze of stones. */
  NET_COMM_PROPUSE_WITHDRAW: (player, { id }) => {
    const march = marchesOf(player).get(id);
    if (!march || march.lord === player || march.back) return { nEvent: id, nResult: -2 };
    // The item is used up before the dice fall, so the one try in four that fails costs it too.
    if (!take(player, C.PROP_BAGUAZHEN)) return { nEvent: id, nResult: -1 };
    if (Math.random() < 0.25) return { nEvent: id, nResult: -3 };
    // The march leaves the defender's list first, and its lord, if it has one, is then told how
    // long the way back takes.
    marchesOf(player).delete(id);
    record(march, '军队误入八卦阵，迷失了道路，正在返回。', true);
    if (march.lord) march.lord.push('NET_COMM_EVENTWITHDRAW', { nDBId: id, nDelay: turnBack(march), nResult: 1 });
    march.done?.(0);
    return { nEvent: id, nResult: 1 };
  },
  NET_COMM_PROPUSE_ENEMYINFO: (player, { id }) => {
    const march = marchesOf(player).get(id);
    // An unknown march or one of his own is refused before the scout is spent.
    if (!march || march.lord === player || !take(player, C.PROP_TANMA)) return { nEvent: id, nResult: -1 };
    const { lord, army, source, target } = march;
    // For an army of the computer the generals come from the march itself, and without any the
    // report lists none.
    const enemies = lord ? march.generals.map((general) => generalOf(lord, general)!) : (army?.generals ?? []);
    fileReport(player, written(C.CAMPAIGN_TYPE_SPY, `探马回报：${enemyOf(march)}`, ranksOf(enemies), { from: player.nickname, source, target }));
    return { nEvent: id, nResult: 1 };
  },

  NET_COMM_MAP_AUTO_FIGHT_START: (player, { city, level }) => ({ nResult: challenge(player, city, level) }),

  NET_COMM_EVENTGARRISON: (player) => names.show(player, 'NET_COMM_EVENTGARRISON', () => postsOf(player)),
  NET_COMM_EVENTWITHDRAWGARRISON: (player, { id }) => {
    const garrison = find(garrisonsOf(player), 'id', id);
    // Without a matching garrison nothing is sent home, and the reply is -1.
    const march = garrison && sendHome(garrison, player);
    return march ? { ...wayOf(march), nGarId: id, nCamId: march.id, arrGensValue: march.generals[0] } : { nGarId: id, nResult: -1 };
  },
} satisfies Answers;
