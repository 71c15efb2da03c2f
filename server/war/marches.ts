import { cellAt } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { distanceOf, marchGold, marchRice, marchTime, type Goods } from '../../src/rules/marching.ts';
import { moveSoldiers } from '../lords/camps.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { earn, mayToday, spend } from '../lords/economy.ts';
import { atHome, generalOf, generalsOf, isOver, isVacant, left, nextId, type General } from '../lords/estate.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { partings } from '../lords/unions.ts';
import { mostCities } from '../lords/works.ts';
import { cities, citiesOf, isOwn, type City } from '../world/cities.ts';
import { now, onSecond } from '../world/clock.ts';
import { clearRound, placeAt, type Place } from '../world/map.ts';
import { isWild, nameAt } from '../world/places.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { goHome } from './aftermath.ts';
import type { Side } from './battle.ts';
import { giveBack, pay, type Cost } from './expenses.ts';
import { alliesAt, garrisonsIn, garrisonsOf, relieve, station, type Garrison } from './garrisons.ts';
import { farmsOf, hasRoom, hold, isFree, lands, ownerOf } from './lands.ts';
import { refuseAtNight, refuseGarrison, refuseWar } from './refusals.ts';
import { fileReport, written } from './reports.ts';
import { marcher, roadsOf, teamsOf } from './roads.ts';
import { defendersOf, isCaught, isHeldByHour, isInBattle, ranksOf, scouted } from './scouts.ts';
import { raid, warOn } from './storming.ts';

export interface March {
  id: number;
  type: number;
  source: number;
  target: number;
  /** Whose march it is; the computer's armies have a name and their men. */
  lord?: Player;
  army?: Side;
  /** The other player to whose city or fields it goes, who sees it come. */
  host?: Player;
  /** What was there when it left: a town, or a field by its lord. */
  goal?: City | Place | Player;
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
  /** What its city lacks until it is back: transport teams, or room on the road for so many soldiers. */
  teams: number;
  schemes: readonly number[];
  /** What raises the army's spirit, 0 for nothing. */
  inspiration: number;
  /** The city whose generals march along, 0 for none. */
  second: number;
  cityName: string;
  /** It takes no more than this part of its host's repute, and of the goods that lie open. */
  share?: number;
  /** Hears who won its battle, or that it has come in vain. */
  done?(winner: number): void;
  /** Hears that it is home again. */
  returned?(): void;
}

/** The marches that a player sees in his list: his own, and those that come to him. */
export const marchesOf = perPlayer(() => new Map<number, March>());

/** Those of a kind that have not come there yet. */
export const underWay = (player: Player, type: number): March[] => [...marchesOf(player).values()].filter((march) => march.type === type && !march.back);

/** A lord goes to war on the same player so often a day, with the armies that are on their way to him. */
const WARS_A_DAY = 3;
export function hasFoughtEnough(lord: Player, target: number): boolean {
  const owner = ownerOf(target);
  if (!owner) return false;
  const coming = [C.CAMPAIGN_TYPE_ROB, C.CAMPAIGN_TYPE_TUNTIAN_ROB].flatMap((type) => underWay(lord, type)).filter((march) => ownerOf(march.target) === owner);
  return timesOf(lord, warOn(owner), 'day') + coming.length >= WARS_A_DAY;
}

/** Whether a lord can govern one more city than he has and is about to found. */
export const mayFound = (player: Player): boolean =>
  [citiesOf(player), underWay(player, C.CAMPAIGN_TYPE_CREATCITY), underWay(player, C.CAMPAIGN_TYPE_CREAT_KINGCITY)].flat().length < mostCities(player);

const NOTHING: Goods = { gold: 0, rice: 0, wood: 0, iron: 0 };
const priceOf = ({ gold, rice, wood, iron }: Goods) => ({ nGold: gold, nRice: rice, nWood: wood, nIron: iron });

/** Wild forces that are called wait so many seconds for soldiers who are on their way home. */
const LENIENCE = 30;

/** In how many seconds somebody stands on the walls of a city: never, if it is longer than wild forces wait. */
export function mannedIn(player: Player, city: number): number {
  if (defendersOf(player, city).length || alliesAt(city).length) return 0;
  const canFight = (id: number): boolean => generalOf(player, id)!.nPos >= 0 && generalOf(player, id)!.nArmsNum > 0;
  const returning = [...marchesOf(player).values()].filter(({ back, source, generals }) => back && source === city && generals.some(canFight));
  const wait = Math.min(...returning.map(({ end }) => left(end)));
  return wait > LENIENCE ? Infinity : wait;
}

/** The soldiers that are seen on the way. */
export const armOf = (player: Player, march: March): number =>
  march.soldierType || (march.army?.generals[0] ?? generalOf(march.lord ?? player, march.generals[0]))?.nArmType || 0;

/** Sends generals out, and takes what it costs from their city, and what their battle costs besides. Gives the march, or why there is none: -1 generals, -7 teams, -29 goods, -31 soldiers to fight with, -84 what inspires them. */
export function depart(lord: Player, type: number, source: number, target: number, ids: readonly number[], load: Partial<March> = {}, cost: Cost = {}): March | number {
  const generals = atHome(lord, source, ids);
  if (!generals) return -1;
  if ((type === C.CAMPAIGN_TYPE_ROB || type === C.CAMPAIGN_TYPE_TUNTIAN_ROB) && !generals.some(({ nArmsNum }) => nArmsNum > 0)) return -31;
  if ([...marchesOf(lord).values()].filter((march) => march.lord === lord).length >= teamsOf(lord)) return -7;
  const { goods = NOTHING, soldiers = 0 } = load;
  const marchers = generals.map((general) => marcher(lord, general));
  const distance = distanceOf(...cellAt(source), ...cellAt(target));
  const time = marchTime(type, distance, marchers, roadsOf(lord, source));
  const [rice, fee] = [load.rice ?? marchRice(type, time, marchers, soldiers), marchGold(type, distance, goods)];
  if (!pay(lord, ids, cost)) return -84;
  if (!spend(lord, priceOf({ ...goods, rice: goods.rice + rice, gold: goods.gold + fee }), source)) {
    giveBack(lord, ids);
    return -29;
  }
  for (const general of generals) general.nState = C.GEN_STATE_CAMPAIGN;
  // Founders carry the gold that is to build their city: who has built none brings it home.
  const isFounding = type === C.CAMPAIGN_TYPE_CREATCITY || type === C.CAMPAIGN_TYPE_CREAT_KINGCITY;
  const isSeen = type === C.CAMPAIGN_TYPE_GARRISON || type === C.CAMPAIGN_TYPE_TUNTIAN_ROB || (type === C.CAMPAIGN_TYPE_ROB && !load.schemes?.includes(C.PROP_MANTIANGUOHAI));
  const march = send({ type, source, target, lord, generals: ids, leg: Math.max(Math.floor(time), 1), rice, fee, host: isSeen ? ownerOf(target) : undefined, ...load, ...(isFounding && { goods: { ...NOTHING, gold: fee } }) });
  if (soldiers) moveSoldiers(lord, source, march.soldierType, -soldiers);
  return march;
}

/** Who looks on asks for the end of each leg himself. So many seconds later the march goes on without him. */
const PATIENCE = 60;

const goalAt = (id: number): March['goal'] => cities.get(id) ?? placeAt(...cellAt(id)) ?? lands.get(id)?.lord;

/** As what a march is told to a player. Whose fields are to be robbed sees a war come: his page would wait for robbers to march home. */
export const kindFor = (player: Player, { type, lord }: March): number => (type === C.CAMPAIGN_TYPE_TUNTIAN_ROB && lord !== player ? C.CAMPAIGN_TYPE_ROB : type);

/** Puts a march on its way. Whose city it goes to sees it come. */
function send(about: Pick<March, 'type' | 'source' | 'target' | 'leg'> & Partial<March>): March {
  const march: March = {
    id: nextId(), goal: goalAt(about.target), generals: [], end: now() + about.leg, back: false, rice: 0, fee: 0, goods: NOTHING, soldiers: 0, soldierType: 0, teams: 0, schemes: [], inspiration: 0, second: 0, cityName: '', ...about,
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
  else host?.push('NET_COMM_WARWARNINGINFO', { ...way, nType: kindFor(host, march) });
  return march;
}

/** The computer marches against a city of the player's. */
export const attack = (host: Player, type: number, army: Side, source: number, target: number, leg: number): March => send({ type, source, target, army, host, leg });

/** A garrison marches home. Its host and its lord read it, but for the one who has seen to it. */
export function sendHome(garrison: Garrison, by?: Player): March | undefined {
  const { id: nGarId, owner, lord, general, source, target } = garrison;
  const host = cities.get(target)?.owner;
  relieve(garrison);
  if (host && host !== by) fileReport(host, written(3, `${owner}的驻军撤离${nameAt(target)}`, `已经启程返回，不再与守军一同守城：\n${ranksOf([general])}`, { from: owner, source, target }));
  if (!lord) return undefined;
  const time = marchTime(C.CAMPAIGN_TYPE_GARRISON, distanceOf(...cellAt(source), ...cellAt(target)), [marcher(lord, generalOf(lord, general.nId)!)], roadsOf(lord, source));
  const march = send({ type: C.CAMPAIGN_TYPE_GARRISON, source, target, leg: Math.max(Math.floor(time), 1), lord, generals: [general.nId], back: true });
  if (lord === by) return march;
  lord.push('NET_COMM_EVENTWITHDRAWGARRISON', { ...wayOf(march), nGarId, nCamId: march.id, arrGensValue: general.nId });
  record(march, `那里不再需要驻军，${general.strName}正在返回。`, false);
  return march;
}

/** Who leaves an alliance takes his garrisons along, and has no others in his cities. */
partings.add(({ player }) => {
  if (player) for (const garrison of [...garrisonsOf(player), ...citiesOf(player).flatMap(({ id }) => garrisonsIn(id))]) sendHome(garrison);
});

/** From where to where, as the answers tell it. */
export const wayOf = ({ source, target, leg, cityName }: March) => ({
  nSrcCityId: source, nTarCityId: target, strSrcCityName: nameAt(source), strTarCityName: nameAt(target) || cityName, nDelay: leg, nResult: 1,
});

export const enemyOf = ({ lord, army }: March): string => lord?.nickname ?? army?.name ?? '';

/** Turns a march back where it is. Gives the seconds of its way home. */
export function turnBack(march: March): number {
  const gone = Math.max(march.leg - left(march.end), 1);
  reassure(march);
  goBack(march, now() + gone);
  return gone;
}

/** All armies of a lord stand at his gates again: his client asks at once what they bring. */
export function recallAll(player: Player): void {
  for (const march of marchesOf(player).values()) {
    if (march.lord !== player) continue;
    if (!march.back) reassure(march);
    goBack(march, now());
    player.push('NET_COMM_EVENTWITHDRAW', { nDBId: march.id, nDelay: 0, nResult: 1 });
  }
}

/** Whoever has seen a march come hears that it comes no more. */
const reassure = ({ id, host }: March): void => host?.push('NET_COMM_EVENTWITHDRAW', { nDBId: id, nDelay: 0, nResult: 1 });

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

/** Its lord reads what has become of a march; of one that was in vain, why. */
export function record({ lord, type, source, target, goal }: March, text: string | undefined, inVain: boolean): void {
  const [kind, subject] = titles[type] ?? [];
  const town = goal && 'name' in goal ? goal.name : '';
  if (lord && subject && text) fileReport(lord, written(kind!, `${subject}${town}${inVain ? '：无功而返' : ''}`, text, { from: lord.nickname, source, target }));
}

/** A march does what it came for, and stays or turns back. Who finds the place changed comes home with all he has. */
function reach(march: March): void {
  const { lord, type } = march;
  let stays: boolean | void = false;
  try {
    const hindrance = hindrances[type]?.(march);
    record(march, hindrance || accounts[type]?.(march), !!hindrance);
    if (hindrance) march.done?.(0);
    else stays = deeds[type]?.(march, march.generals.map((id) => generalOf(lord!, id)!));
  } finally {
    // Whatever goes wrong there, nobody is lost.
    goBack(march, march.end + march.leg);
  }
  if (stays && lord) marchesOf(lord).delete(march.id);
}

/** How the marches are called in the reports, and under which kind they stand there. */
const titles: Readonly<Record<number, readonly [kind: number, subject: string]>> = {
  [C.CAMPAIGN_TYPE_SPY]: [0, '侦察'],
  [C.CAMPAIGN_TYPE_ROB]: [1, '攻打'],
  [C.CAMPAIGN_TYPE_TUNTIAN_ROB]: [1, '抢收屯田'],
  [C.CAMPAIGN_TYPE_TRANSPORT]: [2, '运输到'],
  [C.CAMPAIGN_TYPE_DISPATCH]: [3, '派遣到'],
  [C.CAMPAIGN_TYPE_SOLDIER]: [3, '调兵到'],
  [C.CAMPAIGN_TYPE_GARRISON]: [3, '驻军'],
  [C.CAMPAIGN_TYPE_TUNTIAN]: [3, '屯田'],
  [C.CAMPAIGN_TYPE_CREATCITY]: [5, '筑城'],
  [C.CAMPAIGN_TYPE_CREAT_KINGCITY]: [5, '筑王城'],
};

const isGone = ({ goal, target }: March) => goalAt(target) !== goal && '目标已经不在那里，军队正在返回。';
/** What has come between two lords since an army left, by the refusal with which it would not leave now. */
const PEACE: Readonly<Record<number, string>> = { [-20]: '对方已与您结盟', [-22]: '该城已是您的俘虏', [-2]: '您正在免战状态', [-3]: '对方正在免战状态', [-4]: '您正处于新手保护期', [-5]: '对方正处于新手保护期', [-19]: '正值休战期' };
function isGuarded({ lord, source, target }: March): string | false {
  const peace = PEACE[isWild(target) ? refuseAtNight(lord, target) : refuseWar(lord, source, target)];
  return !!peace && `${peace}，军队正在返回。`;
}
/** Whoever fights in a contest can't call his men home: the city that they have left empty is spared. Who could choose the moment, such as when he saw an army come, is spared so often a day. */
function isSpared({ target }: March): string | false {
  const owner = cities.get(target)?.owner;
  if (!owner || !isInBattle(owner) || defendersOf(owner, target).length) return false;
  return (isHeldByHour(owner) || mayToday(owner, 'spared', WARS_A_DAY)) && '对方的军队正在参加活动，无法回城迎战，您的军队正在返回。';
}
const isLost = ({ lord, target }: March) => !isOwn(lord!, target) && '那里已经没有您的城池，武将正带着一切返回。';
const isFull = ({ lord, target, generals }: March) => generalsOf(lord!).filter(({ nCity }) => nCity === target).length + generals.length > C.CITY_GEN_NUM && '那里已住满武将，武将正在返回。';
const TAKEN = '此地已有他人，武将正在返回。';

/** What keeps a march from doing what it came for, in words, because something has changed there meanwhile. */
const hindrances: Readonly<Record<number, (march: March) => string | false>> = {
  [C.CAMPAIGN_TYPE_SPY]: isGone,
  [C.CAMPAIGN_TYPE_ROB]: (march) => isGone(march) || isGuarded(march) || isSpared(march),
  [C.CAMPAIGN_TYPE_NPC]: isGone,
  [C.CAMPAIGN_TYPE_TUNTIAN_ROB]: (march) => isGone(march) || isGuarded(march),
  [C.CAMPAIGN_TYPE_TRANSPORT]: isLost,
  [C.CAMPAIGN_TYPE_DISPATCH]: (march) => isLost(march) || isFull(march),
  [C.CAMPAIGN_TYPE_SOLDIER]: isLost,
  [C.CAMPAIGN_TYPE_GARRISON]: ({ lord, target, generals }) => refuseGarrison(lord!, target, generals.length) < 0 && '那里不再接纳您的驻军，武将正在返回。',
  [C.CAMPAIGN_TYPE_TUNTIAN]: ({ lord, target }) => (!isFree(target) ? TAKEN : farmsOf(lord!) >= citiesOf(lord!).length && '您的屯田已达上限，武将正在返回。'),
  [C.CAMPAIGN_TYPE_CREATCITY]: ({ target }) => !isFree(target) && TAKEN,
  [C.CAMPAIGN_TYPE_CREAT_KINGCITY]: ({ target }) => !(isFree(target) && hasRoom(...cellAt(target))) && TAKEN,
};

/** What a lord reads of the marches that have come where they wanted to and fight nobody. */
const accounts: Readonly<Record<number, (march: March) => string>> = {
  [C.CAMPAIGN_TYPE_SPY]: ({ lord, target }) => (isCaught(lord!, target) ? '探子在城外被擒，未能探得军情。' : scouted(target)),
  [C.CAMPAIGN_TYPE_TRANSPORT]: ({ goods: { gold, rice, wood, iron } }) => `粮食 ${rice}\n木材 ${wood}\n铁锭 ${iron}\n黄金 ${gold}`,
  [C.CAMPAIGN_TYPE_DISPATCH]: ({ lord, generals }) => generals.map((id) => generalOf(lord!, id)?.strName).join('、'),
  [C.CAMPAIGN_TYPE_CREATCITY]: ({ cityName }) => `${cityName}已经建成。`,
  /** Whose city it is reads it, too. */
  [C.CAMPAIGN_TYPE_GARRISON]: ({ lord, host, source, target, generals }) => {
    const text = `已经到达，与守军一同守城：\n${ranksOf(generals.map((id) => generalOf(lord!, id)!))}`;
    if (host) fileReport(host, written(3, `${lord!.nickname}驻军${nameAt(target)}`, text, { from: lord!.nickname, source, target }));
    return text;
  },
};

function comeHome({ id, lord, source, generals, goods, soldiers, soldierType, returned }: March): void {
  marchesOf(lord!).delete(id);
  goHome(lord, generals);
  earn(lord!, priceOf(goods), source);
  // Once his client knows that they are back.
  if (goods !== NOTHING) tellSupplies(lord!, source);
  if (soldiers) moveSoldiers(lord!, source, soldierType, soldiers);
  returned?.();
}

/** What each kind of march does at its target. Tells whether it stays there. */
const deeds: Readonly<Record<number, (march: March, generals: General[]) => boolean | void>> = {
  [C.CAMPAIGN_TYPE_ROB]: rob,
  [C.CAMPAIGN_TYPE_NPC]: rob,
  [C.CAMPAIGN_TYPE_TUNTIAN_ROB]: rob,
  [C.CAMPAIGN_TYPE_TRANSPORT]: (march) => {
    earn(march.lord!, priceOf(march.goods), march.target);
    march.goods = NOTHING;
    did(march.lord!, 'transport');
  },
  [C.CAMPAIGN_TYPE_SOLDIER]: (march) => {
    moveSoldiers(march.lord!, march.target, march.soldierType, march.soldiers);
    march.soldiers = 0;
  },
  [C.CAMPAIGN_TYPE_DISPATCH]: ({ lord, target }, generals) => settle(lord!, target, generals),
  [C.CAMPAIGN_TYPE_CREATCITY]: found,
  [C.CAMPAIGN_TYPE_CREAT_KINGCITY]: found,
  [C.CAMPAIGN_TYPE_GARRISON]: ({ lord, source, target }, generals) => {
    for (const general of generals) station({ owner: lord!.nickname, lord, general, source, target });
    return true;
  },
  [C.CAMPAIGN_TYPE_TUNTIAN]: ({ lord, target, generals }, [first]) => {
    hold(lord!, target, { kind: 2, generals, arm: first.nArmType || 1 });
    return true;
  },
};

/** A lord who is robbed comes to pay it back with half of his men, once the robbers are home and have caught their breath. */
function rob(march: March, generals: General[]): void {
  const avenger = raid(march, generals);
  if (!avenger) return;
  const rest = avenger.generals.map((general) => ({ ...general, nArmsNum: Math.ceil(general.nArmsNum / 2) }));
  attack(march.lord!, C.CAMPAIGN_TYPE_ROB, { ...avenger, generals: rest }, march.target, march.source, 3 * march.leg + 20);
}

function found({ lord, target, cityName, type }: March, generals: General[]): true {
  const city: City = { id: target, name: cityName, owner: lord!, loyal: 80, ...(type === C.CAMPAIGN_TYPE_CREAT_KINGCITY && { king: 2 }) };
  cities.set(target, city);
  if (city.king) clearRound(...cellAt(target));
  // A king city is the first of all.
  citiesOf(lord!)[city.king ? 'unshift' : 'push'](city);
  if (!city.king) return settle(lord!, target, generals);
  // Its founders stand as they stood at home.
  for (const general of generals) Object.assign(general, { nCity: target, nState: C.GEN_STATE_NOR });
  return true;
}

/** Those of a city: its formation, then its rest house from -1 down. */
const PLACES = Array.from({ length: C.CITY_GEN_NUM }, (_, i) => (i < C.CITY_GEN_ACTIVE_NUM ? i : C.CITY_GEN_ACTIVE_NUM - 1 - i));

/** Generals live in another city from now on. */
function settle(player: Player, city: number, generals: readonly General[]): true {
  for (const general of generals) Object.assign(general, { nPos: PLACES.find((pos) => isVacant(player, city, pos)), nCity: city, nState: C.GEN_STATE_NOR });
  return true;
}

/** What an army near a city, or one of its own that guards another, keeps its lord from: -4 enemies are coming, -17 his garrisons are out, -27 allies guard it. */
export function tieTo(player: Player, city: number): number {
  if ([...marchesOf(player).values()].some(({ lord, target, back }) => lord !== player && target === city && !back)) return -4;
  if (garrisonsOf(player).some(({ source }) => source === city)) return -17;
  return garrisonsIn(city).length ? -27 : 0;
}
