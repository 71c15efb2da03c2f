import { rules } from '../../data/rules/index.ts';
import { INSPIRATIONS, inspirationShare } from '../../src/modules/worldmap/inspiration.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { distanceOf, marchGold, marchRice, marchTime, type Goods, type Marcher, type Roads } from '../../src/rules/marching.ts';
import type { Costs } from '../../src/rules/records/index.ts';
import { moveSoldiers } from '../lords/camps.ts';
import { cardOf } from '../lords/cards.ts';
import { did } from '../lords/deeds.ts';
import { earn, spend } from '../lords/economy.ts';
import { atHome, bag, find, generalOf, generalsOf, isOver, isRunning, left, nextId, protectionOf, type General } from '../lords/estate.ts';
import { horsesOf } from '../lords/horses.ts';
import { treasureGift } from '../lords/treasures.ts';
import { allianceNamed, allianceOf, allied, partings } from '../lords/unions.ts';
import { knowledge, levelOf, sciencesOf, usageOf } from '../lords/works.ts';
import { cities, citiesOf, isOwn, type City } from '../world/cities.ts';
import { now, onSecond, secondOfDay } from '../world/clock.ts';
import { clearRound, placeAt } from '../world/map.ts';
import { type Given, perDay, perPlayer, type Player } from '../world/player.ts';
import { comeOut } from './aftermath.ts';
import type { Side } from './battle.ts';
import { capture } from './captives.ts';
import { legionOf, sideOf } from './fighters.ts';
import { alliesAt, garrisonsIn, garrisonsOf, placesIn, relieve, station, termsOf, type Garrison } from './garrisons.ts';
import { farmsOf, hold, isFree, lands, tribute, tributeFor } from './lands.ts';
import { clash } from './relay.ts';
import { battleReport, fileReport, written } from './reports.ts';
import { defendersOf, scouted } from './scouts.ts';
import { guardsOf, wealthOf } from './wild.ts';

export interface March {
  id: number;
  type: number;
  source: number;
  target: number;
  /** Whose march it is; the computer's armies have a name and their men. */
  lord?: Player;
  army?: Side;
  /** The other player whose city it goes to, who sees it come. */
  host?: Player;
  generals: readonly number[];
  /** When the present leg ends, and how long it is. */
  end: number;
  leg: number;
  back: boolean;
  /** What it took the city that it left from. */
  rice: number;
  fee: number;
  goods: Goods;
  soldiers: number;
  soldierType: number;
  schemes: readonly number[];
  /** What raises the army's spirit, 0 for nothing. */
  inspiration: number;
  /** The city whose generals march along, 0 for none. */
  second: number;
  cityName: string;
  /** Hears who won its battle, or that it has come to its match. */
  done?(winner: number): void;
}

/** The marches that a player sees in his list: his own, and those that come to him. */
export const marchesOf = perPlayer(() => new Map<number, March>());

const NOTHING: Goods = { gold: 0, rice: 0, wood: 0, iron: 0 };
const priceOf = ({ gold, rice, wood, iron }: Goods) => ({ nGold: gold, nRice: rice, nWood: wood, nIron: iron });
const [x, y] = [(id: number): number => id & 4095, (id: number): number => id >> 12];

/** What stands on a cell, in words. */
export const nameAt = (id: number): string => cities.get(id)?.name ?? placeAt(x(id), y(id))?.name ?? '';

export const isTown = (id: number): boolean => {
  const place = placeAt(x(id), y(id));
  return cities.has(id) || (!!place && !place.army && !place.miracle);
};

/** The soldiers that are seen on the way. */
export const armOf = (player: Player, march: March): number =>
  march.soldierType || (march.army?.generals[0] ?? generalOf(march.lord ?? player, march.generals[0]))?.nArmType || 0;

/** What a science does for the marches. The client counts one that nobody has studied as the first level. */
function learnt(player: Player, type: number): number {
  const level = find(sciencesOf(player), 'nType', type)?.nLevel ?? 0;
  return Number(find(rules.science_condition, 'nType', type)?.arrRule[Math.max(level, 1) - 1].nUsage ?? 0);
}

/** A city's soldiers go the faster the more its lord knows and owns. */
function roadsOf(player: Player, city: number): Roads {
  const item = [C.PROP_MUNIULIUMA, C.PROP_XILIANGKUAIMA].find((type) => isRunning(player, type));
  return {
    infantry: learnt(player, C.SCIENCE_WALKUP) + treasureGift(player, C.TREASURE_ARMY), cavalry: learnt(player, C.SCIENCE_HOUSEUP) + treasureGift(player, C.TREASURE_SOWAR), horses: allied(player, 'horses'),
    post: levelOf(player, city, C.BUILDING_GARRISON) * rules.Global.post_house_acc, pace: item ? Number(find(rules.prop, 'nType', item)!.nOutput) : 0, newcomer: false,
    relays: isRunning(player, C.PROP_DIAOBINGQIANJIANG),
  };
}

const marcher = (player: Player, general: General): Marcher => ({
  arm: find(rules.arms, 'nType', general.nArmType), soldiers: general.nArmsNum, mount: find(horsesOf(player), 'nGenId', general.nId)?.nLevel ?? 0,
});

/** So many armies of a lord can be out at once. */
const teamsOf = (player: Player): number => 10 + learnt(player, C.SCIENCE_CAMPAIGNTEAM);

/** Sends generals out, and takes what it costs from their city. Gives the march, or why there is none: -1 generals, -7 teams, -29 goods. */
export function depart(lord: Player, type: number, source: number, target: number, ids: readonly number[], load: Partial<March> = {}): March | number {
  const generals = atHome(lord, source, ids);
  if (!generals) return -1;
  if ([...marchesOf(lord).values()].filter((march) => march.lord === lord).length >= teamsOf(lord)) return -7;
  const { goods = NOTHING, soldiers = 0 } = load;
  const marchers = generals.map((general) => marcher(lord, general));
  const distance = distanceOf(x(source), y(source), x(target), y(target));
  const time = marchTime(type, distance, marchers, roadsOf(lord, source));
  const [rice, fee] = [load.rice ?? marchRice(type, time, marchers, soldiers), marchGold(type, distance, goods)];
  if (!spend(lord, priceOf({ ...goods, rice: goods.rice + rice, gold: goods.gold + fee }), source)) return -29;
  for (const general of generals) general.nState = C.GEN_STATE_CAMPAIGN;
  const isSeen = type === C.CAMPAIGN_TYPE_GARRISON || (type === C.CAMPAIGN_TYPE_ROB && !load.schemes?.includes(C.PROP_MANTIANGUOHAI));
  const march = send({ type, source, target, lord, generals: ids, leg: Math.max(Math.floor(time), 1), rice, fee, host: isSeen ? cities.get(target)?.owner : undefined, ...load });
  if (soldiers) moveSoldiers(lord, source, march.soldierType, -soldiers);
  return march;
}

/** Who looks on asks for the end of each leg himself. So many seconds later the march goes on without him. */
const PATIENCE = 60;

/** Puts a march on its way. Whose city it goes to sees it come. */
function send(about: Pick<March, 'type' | 'source' | 'target' | 'leg'> & Partial<March>): March {
  const march: March = {
    id: nextId(), generals: [], end: now() + about.leg, back: false, rice: 0, fee: 0, goods: NOTHING, soldiers: 0, soldierType: 0, schemes: [], inspiration: 0, second: 0, cityName: '', ...about,
  };
  const { id, type, lord, host, source, target } = march;
  const watcher = lord ?? host!;
  for (const player of [lord, host]) if (player) marchesOf(player).set(id, march);
  const stop = onSecond((time) => {
    if (!marchesOf(watcher).has(id)) stop();
    else if (time >= march.end + PATIENCE) arrive(watcher, id, Number(march.back));
  });
  const way = { nDBId: id, nSrcCityId: source, strSrcCityName: nameAt(source), nTarCityId: target, strTarCityName: nameAt(target), strEnemyName: enemyOf(march), nDelay: left(march.end) };
  if (type === C.CAMPAIGN_TYPE_GARRISON) host?.push('NET_COMM_GARRISONCOMENOTICE', way);
  else host?.push('NET_COMM_WARWARNINGINFO', { ...way, nType: type });
  return march;
}

/** The computer marches against a city of the player's. */
export const attack = (host: Player, type: number, army: Side, source: number, target: number, leg: number): March => send({ type, source, target, army, host, leg });

/** A garrison marches home. */
export function recall({ id, lord, general, source, target }: Garrison): March | undefined {
  relieve(id);
  if (!lord) return undefined;
  const time = marchTime(C.CAMPAIGN_TYPE_GARRISON, distanceOf(x(source), y(source), x(target), y(target)), [marcher(lord, generalOf(lord, general.nId)!)], roadsOf(lord, source));
  return send({ type: C.CAMPAIGN_TYPE_GARRISON, source, target, leg: Math.max(Math.floor(time), 1), lord, generals: [general.nId], back: true });
}

/** Its host, or the alliance, needs it no more. */
export function dismiss(garrison: Garrison): March | undefined {
  const march = recall(garrison);
  if (march) garrison.lord!.push('NET_COMM_EVENTWITHDRAWGARRISON', { ...wayOf(march), nGarId: garrison.id, nCamId: march.id, arrGensValue: garrison.general.nId });
  return march;
}

/** Who leaves an alliance takes his garrisons along, and has no others in his cities. */
partings.add(({ player }) => {
  if (player) for (const garrison of [...garrisonsOf(player), ...citiesOf(player).flatMap(({ id }) => garrisonsIn(id))]) dismiss(garrison);
});

/** From where to where, as the answers tell it. */
export const wayOf = ({ source, target, leg, cityName }: March) => ({
  nSrcCityId: source, nTarCityId: target, strSrcCityName: nameAt(source), strTarCityName: nameAt(target) || cityName, nDelay: leg, nResult: 1,
});

export const enemyOf = ({ lord, army }: March): string => lord?.nickname ?? army?.name ?? '';

/** Turns a march back where it is. Gives the seconds of its way home. */
export function turnBack(march: March): number {
  const gone = Math.max(march.leg - left(march.end), 1);
  goBack(march, now() + gone);
  return gone;
}

/** All armies of a lord stand at his gates again: his client asks at once what they bring. */
export function recallAll(player: Player): void {
  for (const march of marchesOf(player).values()) {
    if (march.lord !== player) continue;
    goBack(march, now());
    player.push('NET_COMM_EVENTWITHDRAW', { nDBId: march.id, nDelay: 0, nResult: 1 });
  }
}

/** It concerns nobody but its own lord any more. */
function goBack(march: March, end: number): void {
  Object.assign(march, { back: true, end });
  if (march.host) marchesOf(march.host).delete(march.id);
}

/** Ends a leg of a march when its time has come. Gives the seconds that are left, or 0. Whoever was attacked asks too, and may come first. */
export function arrive(player: Player, id: number, status: number): number {
  const march = marchesOf(player).get(id);
  if (!march || (march.back && !status)) return 0;
  if (!isOver(march.end)) return left(march.end);
  if (march.back) comeHome(march);
  else reach(march);
  return 0;
}

/** Those who meant to stay where they went. */
const TO_STAY: readonly number[] = [C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_GARRISON, C.CAMPAIGN_TYPE_TUNTIAN, C.CAMPAIGN_TYPE_CREATCITY, C.CAMPAIGN_TYPE_CREAT_KINGCITY];

/** Whether a march that has just arrived must go home again, though it came to stay. */
export function isInVain(player: Player, id: number): boolean {
  const march = marchesOf(player).get(id);
  return !!march?.back && march.lord === player && TO_STAY.includes(march.type);
}

/** A march does what it came for, and stays or turns back. */
function reach(march: March): void {
  const { lord, type, source, target } = march;
  let stays: boolean | void = false;
  try {
    const [subject, text] = accounts[type]?.(march) ?? [];
    if (lord && subject) fileReport(lord, written(type, subject + nameAt(target), text!, { from: lord.nickname, source, target }));
    stays = deeds[type]?.(march, march.generals.map((id) => generalOf(lord!, id)!));
  } finally {
    // Whatever goes wrong there, nobody is lost.
    goBack(march, march.end + march.leg);
  }
  if (stays && lord) marchesOf(lord).delete(march.id);
}

/** What a war has left of a player's generals. */
export const lossesOf = (player: Player, ids: readonly number[]): Given<'NET_COMM_WARROBRESULT'> => {
  const generals = ids.flatMap((id) => generalOf(player, id) ?? []);
  return { cityId: generals[0]?.nCity, arrayGeneral: generals.map(({ nId, nExp, nArmsNum }) => ({ nId, nExp, nArmsNum })) };
};

/** Where a player's generals guard the cities of others. */
export const postsOf = (player: Player): Given<'NET_COMM_EVENTGARRISON'> => ({
  arr: garrisonsOf(player).map(({ id, source, target, general, since }) => ({
    nDBId: id, nSrcCityId: source, strSrcCityName: nameAt(source), nTarCityId: target, strTarCityName: nameAt(target),
    strPlayerName: cities.get(target)?.owner.nickname ?? placeAt(x(target), y(target))?.lord?.name, nGarrisonTime: now() - since,
    strGenName: general.strName, nArmType: general.nArmType, nArmNum: general.nArmsNum,
  })),
});

/** What a lord reads of the marches that fight nobody. */
const accounts: Readonly<Record<number, (march: March) => [subject: string, text: string]>> = {
  [C.CAMPAIGN_TYPE_SPY]: ({ target }) => ['侦察', scouted(target)],
  [C.CAMPAIGN_TYPE_TRANSPORT]: ({ goods: { gold, rice, wood, iron } }) => ['运输到', `粮食 ${rice}\n木材 ${wood}\n铁锭 ${iron}\n黄金 ${gold}`],
  [C.CAMPAIGN_TYPE_DISPATCH]: ({ lord, generals }) => ['派遣到', generals.map((id) => generalOf(lord!, id)?.strName).join('、')],
  [C.CAMPAIGN_TYPE_CREATCITY]: ({ cityName, target }) => ['建城', isFree(target) ? `${cityName}已经建成。` : '此地已有他人，武将正在返回。'],
};

function comeHome({ id, lord, source, generals, goods, soldiers, soldierType }: March): void {
  marchesOf(lord!).delete(id);
  for (const general of generals) generalOf(lord!, general)!.nState = C.GEN_STATE_NOR;
  earn(lord!, priceOf(goods), source);
  if (soldiers) moveSoldiers(lord!, source, soldierType, soldiers);
}

/** What each kind of march does at its target. Tells whether it stays there. Who finds the place changed comes home with all he has. */
const deeds: Readonly<Record<number, (march: March, generals: General[]) => boolean | void>> = {
  [C.CAMPAIGN_TYPE_ROB]: raid,
  [C.CAMPAIGN_TYPE_NPC]: raid,
  [C.CAMPAIGN_TYPE_TUNTIAN_ROB]: raid,
  [C.CAMPAIGN_TYPE_TRANSPORT]: (march) => {
    if (!isOwn(march.lord!, march.target)) return;
    earn(march.lord!, priceOf(march.goods), march.target);
    march.goods = NOTHING;
    did(march.lord!, 'transport');
  },
  [C.CAMPAIGN_TYPE_SOLDIER]: (march) => {
    if (!isOwn(march.lord!, march.target)) return;
    moveSoldiers(march.lord!, march.target, march.soldierType, march.soldiers);
    march.soldiers = 0;
  },
  [C.CAMPAIGN_TYPE_DISPATCH]: ({ lord, target }, generals) => isOwn(lord!, target) && settle(lord!, target, generals),
  [C.CAMPAIGN_TYPE_CREATCITY]: found,
  [C.CAMPAIGN_TYPE_CREAT_KINGCITY]: found,
  [C.CAMPAIGN_TYPE_GARRISON]: ({ lord, source, target }, generals) => {
    if (refuseGarrison(lord!, target, generals.length)) return false;
    for (const general of generals) station({ owner: lord!.nickname, lord, general, source, target });
    return true;
  },
  [C.CAMPAIGN_TYPE_MATCH_ATK]: compete,
  [C.CAMPAIGN_TYPE_MATCH_WIT]: compete,
  [C.CAMPAIGN_TYPE_HORSEFINAL]: compete,
  [C.CAMPAIGN_TYPE_TUNTIAN]: ({ lord, target, generals }, [first]) => {
    if (!isFree(target) || farmsOf(lord!) >= citiesOf(lord!).length) return false;
    hold(lord!, target, { kind: 2, generals, arm: first.nArmType || 1 });
    return true;
  },
};

function compete({ done }: March): void {
  done?.(0);
}

function found({ lord, target, cityName, type }: March, generals: General[]): boolean {
  if (!isFree(target)) return false;
  const city: City = { id: target, name: cityName, owner: lord!, loyal: 80, ...(type === C.CAMPAIGN_TYPE_CREAT_KINGCITY && { king: 2 }) };
  cities.set(target, city);
  if (city.king) clearRound(x(target), y(target));
  // A king city is the first of all.
  citiesOf(lord!)[city.king ? 'unshift' : 'push'](city);
  return settle(lord!, target, generals);
}

/** Generals live in another city from now on. */
function settle(player: Player, city: number, generals: readonly General[]): true {
  for (const general of generals) {
    const taken = new Set(generalsOf(player).filter(({ nCity }) => nCity === city).map(({ nPos }) => nPos));
    const free = Array.from({ length: C.CITY_GEN_ACTIVE_NUM }, (_, pos) => pos).find((pos) => !taken.has(pos));
    Object.assign(general, { nPos: free ?? -1, nCity: city, nState: C.GEN_STATE_NOR });
  }
  return true;
}

/** What its lord knows of storage keeps more of a city's goods safe. */
const STORAGE = 7;

/** A battle is fought at the target, against the allies first who guard it. Who wins it as an attacker takes what his men can carry. */
function raid(march: March, generals: General[]): void {
  const { lord, army, target } = march;
  const [place, land] = [placeAt(x(target), y(target)), lands.get(target)];
  const field = land?.kind === 2 ? land : undefined;
  const owner = cities.get(target)?.owner ?? field?.lord;
  if (!owner && !place) return march.done?.(0);
  const defenders = owner && (field ? field.generals.map((id) => generalOf(owner, id)!) : defendersOf(owner, target));
  const attacker: Side = army ?? { ...sideOf(lord!, generals, { ...march, town: field ? undefined : 'storm' }), legion: legionOf(lord!, march.second) };
  const defender: Side = defenders ? sideOf(owner!, defenders, { town: field ? undefined : 'hold' }) : guardsOf(place!);
  const allies = alliesAt(target);
  const { winner, left: survivors, battles } = clash([attacker], [...allies.map(({ side }) => side), ...(defender.generals.length || !allies.length ? [defender] : [])]);
  const report = battleReport(attacker, defender, { from: attacker.name, source: march.source, target }, battles);
  for (const reader of new Set([lord, owner, ...allies.map((ally) => ally.lord)])) if (reader) fileReport(reader, report);
  if (lord) comeOut(lord, generals, survivors, battles);
  if (owner) comeOut(owner, defenders!, survivors, battles);
  for (const ally of allies) {
    comeOut(ally.lord, ally.generals, survivors, battles);
    ally.lord?.push('NET_COMM_WARROBRESULT', lossesOf(ally.lord, ally.generals.map(({ nId }) => nId)));
    ally.lord?.push('NET_COMM_EVENTGARRISON', postsOf(ally.lord));
  }
  march.done?.(winner);
  if (winner !== 1) return;
  if (lord) {
    did(lord, owner || !place?.npc ? 'beat lords' : `beat ${place.npc}`);
    capture(lord);
  }

  if (field) {
    const { nGold: gold, nRice: rice, nWood: wood, nIron: iron } = tributeFor(field.lord);
    if (tribute(field)) march.goods = { gold, rice, wood, iron };
    field.collected = now();
    return;
  }
  const carried = attacker.generals.reduce((sum, { nId, nArmType }) => sum + (survivors.get(nId) ?? 0) * (find(rules.arms, 'nType', nArmType)?.nWeight ?? 0), 0);
  const loot = lootOf(target, !owner ? 0 : isRunning(owner, C.PROP_JIANBIQINGYE) ? 100 : rules.Global.store_house_safe + knowledge(owner, STORAGE), carried);
  if (lord) march.goods = loot;
  if (lord && (owner || place?.npc)) hold(lord, target, { kind: owner ? 1 : 0 });
  // A lord who is robbed comes to pay it back, once the robbers are home and have caught their breath.
  if (lord && place?.lord && !isTruce()) attack(lord, C.CAMPAIGN_TYPE_ROB, guardsOf(place), target, march.source, 3 * march.leg + 20);
}

/** Takes what lies in a place, but for the part that its store keeps safe, and as much as can be carried. */
function lootOf(target: number, safe: number, carried: number): Goods {
  const wealth = wealthOf(target);
  const there = Object.values(wealth).reduce((sum, amount) => sum + amount, 0) * (1 - safe / 100);
  const share = Math.min(1, carried / Math.max(there, 1)) * (1 - safe / 100);
  const take = (good: keyof typeof wealth): number => {
    const taken = Math.floor(wealth[good] * share);
    wealth[good] -= taken;
    return taken;
  };
  return { gold: take('nGold'), rice: take('nRice'), wood: take('nWood'), iron: take('nIron') };
}

/** Orders to go against the wild forces: so many a day, and so many left today. */
export const ordersOf = perDay((player) => {
  const all = 10 + knowledge(player, C.SCIENCE_NPCTEAM) + (cardOf(player)?.nNPCCount ?? 0);
  return { all, left: all };
});

/** A lord has more orders today. */
export function addOrders(player: Player, more: number): void {
  const orders = ordersOf(player);
  orders.all += more;
  orders.left += more;
  player.push('NET_COMM_NPCFLAG', { nRest: orders.left, nAmount: orders.all });
}

/** Whether a place is the computer's, against whom orders are needed. */
export const isWild = (id: number): boolean => !cities.has(id) && (placeAt(x(id), y(id))?.npc ?? 0) > 0;

/** Whether a protection holds for a city: the lesser ones leave out the main city. */
const isSheltered = (player: Player, city: number, branches: number, all: number): boolean => {
  const state = protectionOf(player);
  return state === all || (state === branches && city !== citiesOf(player)[0].id);
};

/** From two to eight lords leave each other alone. */
export const isTruce = (): boolean => secondOfDay() >= 2 * 3600 && secondOfDay() < 8 * 3600;

/** Why a place cannot be attacked from a city, 0 if it can. */
export function refuse(player: Player, city: number, target: number, schemes: readonly number[]): number {
  const owner = cities.get(target)?.owner;
  if (owner === player || !isTown(target) || !schemes.every((scheme) => bag(player).has(scheme))) return -1;
  if (protectionOf(player) === C.USER_STATE_NOWAR || (owner && isSheltered(player, city, C.USER_STATE_DEPUTY_NOPK, C.USER_STATE_NOPK))) return -2;
  if (owner && (isSheltered(owner, target, C.USER_STATE_DEPUTY_NOWAR, C.USER_STATE_NOWAR) || isSheltered(owner, target, C.USER_STATE_DEPUTY_NOPK, C.USER_STATE_NOPK))) return -3;
  if (!isWild(target) && isTruce()) return -19;
  if (isWild(target) && schemes.length) return -17;
  return isWild(target) && ordersOf(player).left <= 0 ? -15 : 0;
}

/** Whether a city belongs to somebody of the player's alliance. */
function isAlly(player: Player, target: number): boolean {
  const [owner, own] = [cities.get(target)?.owner, allianceOf(player)];
  const host = owner ? allianceOf(owner) : allianceNamed(placeAt(x(target), y(target))?.lord?.union ?? '');
  return !!own && own === host;
}

/** Why so many generals cannot guard a city, 0 if they can. */
export function refuseGarrison(player: Player, target: number, count: number): number {
  const host = cities.get(target)?.owner;
  if (host === player || isWild(target) || !isTown(target)) return -17;
  if (!isAlly(player, target)) return -21;
  if (host && !termsOf(target).permit) return -17;
  return host && placesIn(host, target) < count ? -18 : 0;
}

/** What an army near a city, or one of its own that guards another, keeps its lord from: -4 enemies are coming, -17 his garrisons are out, -27 allies guard it. */
export function tieTo(player: Player, city: number): number {
  if ([...marchesOf(player).values()].some(({ lord, target, back }) => lord !== player && target === city && !back)) return -4;
  if (garrisonsOf(player).some(({ source }) => source === city)) return -17;
  return garrisonsIn(city).length ? -27 : 0;
}

/** What it takes to inspire those who go. */
export function inspirationPrice(player: Player, city: number, generals: readonly number[], kind: number): Partial<Costs> {
  const inspiration = INSPIRATIONS[kind];
  if (!inspiration) return {};
  const share = (id: number): number => {
    const general = generalOf(player, id);
    return general ? Math.floor(inspirationShare(kind, usageOf(player, city, C.BUILDING_INSPIRE), find(rules.arms, 'nType', general.nArmType)?.nLevel ?? 0, general)) : 0;
  };
  return { [inspiration.stock]: generals.reduce((sum, id) => sum + share(id), 0) };
}
