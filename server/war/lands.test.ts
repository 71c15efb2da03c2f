import { beforeEach, expect, test, vi } from 'vitest';
import { cellAt, cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { enrich, stockOf } from '../lords/economy';
import { bag, find, generalsOf, give, nextId } from '../lords/estate';
import { found, join, lordOf, part } from '../lords/unions';
import { buildingsOf } from '../lords/works';
import kingcity from '../modules/kingcity';
import tuntian from '../modules/tuntian';
import userinfo from '../modules/userinfo';
import worldmap from '../modules/worldmap';
import { newLord } from '../testing/lords';
import { cities, citiesOf, moveCity } from '../world/cities';
import { passTime } from '../world/clock';
import { allPlaces, build, placeAt } from '../world/map';
import type { Player } from '../world/player';
import { hasRoom, hold, isFree, lands } from './lands';
import { arrive, depart, marchesOf, turnBack, type March } from './marches';
import { hand, seats } from './realm';
import { reportsOf } from './reports';

// Nothing grows while a test reckons.
vi.useFakeTimers({ toFake: ['Date'] });

let [lord, other]: Player[] = [];
let home: number;
/** What each hears of lands, and who is their lord. */
const told: [player: Player, command: string, lands: unknown[]][] = [];
const land = (id: number, lord: string) => expect.objectContaining({ nXpos: cellAt(id)[0], nYpos: cellAt(id)[1], ...(lord ? { nLordsName: lord } : { nLordsUid: -1 }) });

beforeEach(() => {
  [lord, other] = [newLord(), newLord()];
  home = citiesOf(lord)[0].id;
  for (const player of [lord, other]) player.push = (command, reply) => void (command.startsWith('NET_COMM_LORDS') && told.push([player, command, (reply as { arr: unknown[] }).arr]));
});

const near = (at: number, fits: (id: number) => boolean): number => {
  const [x, y] = cellAt(at);
  return Array.from({ length: 800 }, (_, i) => cellId(x + 12 + (i % 8), y + 12 + Math.floor(i / 8))).find(fits)!;
};
/** All that follows on what has just been done. */
const passed = async (): Promise<void> => {
  for (let i = 0; i < 3; i++) await new Promise(setImmediate);
};
const fighters = (player: Player): number[] => generalsOf(player).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === citiesOf(player)[0].id && nPos >= 0 && !nState && nArmsNum).map(({ nId }) => nId);

test.each<[what: string, lies: (id: number) => unknown]>([
  ['a wonder', (id) => build({ x: cellAt(id)[0] + 1, y: cellAt(id)[1], grade: 1, miracle: 2 }, '孙权')],
  ['a field', (id) => hold(lord, id, { kind: 2 })],
])('no newcomer is laid upon %s', (_, lies) => {
  const [{ id }] = citiesOf(newLord());
  cities.delete(id);
  lies(id);
  expect(citiesOf(newLord()).map((city) => city.id)).not.toContain(id);
});

test('a captive city that moves takes its captor along, and one that is given up is nobody\'s', async () => {
  const [{ id: main }, { id: captive }] = citiesOf(other);
  hold(lord, captive, { kind: 1 });
  hand(seats[0], other, captive);
  told.length = 0;
  const target = near(main, isFree);
  give(other, C.PROP_FEIXINGQI);
  expect(userinfo.NET_COMM_CITYMOVE(other, { city: captive, xPos: cellAt(target)[0], yPos: cellAt(target)[1], propType: C.PROP_FEIXINGQI }).nResult).toBe(1);
  // His own page moves the city first.
  expect(told).toEqual([]);
  await new Promise(setImmediate);
  expect(told).toEqual([
    [lord, 'NET_COMM_LORDS_CITY_UPDATE', [land(captive, '')]], [other, 'NET_COMM_LORDS_CITY_UPDATE', [land(captive, '')]],
    [lord, 'NET_COMM_LORDS_CITY_INFO', [expect.objectContaining({ nXpos: cellAt(target)[0], nPosType: 1, strCityName: '新野' })]], [other, 'NET_COMM_LORDS_CITY_UPDATE', [land(target, lord.nickname)]],
  ]);

  generalsOf(other).splice(0, Infinity, ...generalsOf(other).filter(({ nCity }) => nCity === main));
  told.length = 0;
  expect(userinfo.NET_COMM_CITYDESTROY(other, { city: main, destroyId: target, password: '' }).nResult).toBe(1);
  expect([told[0], kingcity.NET_COMM_LORDS_CITY_INFO(lord).arr, isFree(target)]).toEqual([[lord, 'NET_COMM_LORDS_CITY_UPDATE', [land(target, '')]], [], true]);
  // What it had won in the realm is the main city's from now on.
  expect(seats[0].from).toBe(main);
  hand(seats[0], undefined);
});

test('a king city on the move makes the wild folk leave, as it did where it was built', () => {
  const wild = allPlaces().find(({ x, y, npc, grade }) => npc > 0 && !grade && hasRoom(x, y))!;
  citiesOf(other)[1].king = 2;
  give(other, C.PROP_FEIXINGQI);
  const { x, y } = wild;
  expect(userinfo.NET_COMM_CITYMOVE(other, { city: citiesOf(other)[1].id, xPos: x, yPos: y, propType: C.PROP_FEIXINGQI }).nResult).toBe(1);
  expect(placeAt(x, y)).toBeUndefined();
});

test('whoever looks on sees who comes and goes, joins and leaves, and who holds what, once for all that changes in a moment', async () => {
  type MapData = ReturnType<typeof worldmap.NET_COMM_MAPDATA>;
  /** He comes to a place of the map by a step. Gives what his page is told unasked from now on. */
  const watch = (player: Player, [x, y]: readonly number[]): MapData[] => {
    const maps: MapData[] = [];
    player.page = { isGone: () => false, push: (command, reply) => void (command === 'NET_COMM_MAPDATA' && maps.push(reply as MapData)) };
    worldmap.NET_COMM_MAPMOVE(player, { xPos: x - 3, yPos: y - 3, direction: 1 });
    return maps;
  };
  const [{ id: main }, branch] = citiesOf(other);
  const [camp, field] = [near(main, (id) => !!placeAt(...cellAt(id))?.npc), near(main, isFree)];
  const refuge = near(main, (id) => id !== field && isFree(id));
  const alliance = found(lord, `盟${lord.id}`);
  await passed();
  const [maps, elsewhere] = [watch(lord, cellAt(field)), watch(newLord(), [20, 580])];
  const deeds: [deed: () => unknown, id: number, seen: string][] = [
    [() => hold(other, field, { kind: 2 }), field, other.nickname],
    [() => tuntian.NET_COMM_TUNTIAN_RECALL(other, { tarX: cellAt(field)[0], tarY: cellAt(field)[1] }), field, ''],
    [() => hold(other, camp), camp, other.nickname],
    [() => moveCity(branch, refuge), refuge, branch.name],
    [() => join(alliance, lordOf(other)), main, alliance.name],
    [() => part(alliance, lordOf(other), ''), main, other.cityname],
  ];
  for (const [deed, id, seen] of deeds) {
    deed();
    await passed();
    const told = maps.splice(0).map(({ arrayCell }) => arrayCell.find(({ xPos, yPos }) => cellId(xPos!, yPos!) === id)!);
    expect(told.map(({ strUnionName, nLordsName, strCityName }) => strUnionName ?? nLordsName ?? strCityName ?? '')).toEqual([seen]);
  }
  expect(elsewhere).toEqual([]);
});

test('whoever loses a land or a captive to another lord hears of it, and reads how', () => {
  const [{ id: captive }] = citiesOf(newLord());
  const camp = near(home, (id) => (placeAt(...cellAt(id))?.npc || 99) <= 4);
  for (const [target, kind] of [[captive, 1], [camp, 0]] as const) {
    hold(other, target, { kind });
    const heard = vi.spyOn(other, 'push');
    for (const general of generalsOf(cities.get(target)?.owner ?? other)) general.nArmsNum = 0;
    const march = depart(lord, C.CAMPAIGN_TYPE_ROB, home, target, fighters(lord)) as March;
    passTime(march.leg);
    arrive(lord, march.id, 0);
    const [{ id, from, battle, read }] = reportsOf(other);
    expect([lands.get(target)?.lord, id, from, battle.length > 0, read]).toEqual([lord, reportsOf(lord)[0].id, lord.nickname, true, false]);
    // It lights the dot, and plays for nobody who has not fought.
    expect(heard).toHaveBeenCalledWith('NET_COMM_NOTIFY_WARREPORT', {});
    passTime(march.leg);
    arrive(lord, march.id, 1);
  }
});

test('a captor robs his captive no more; whoever beats his captor or pays him is free, and both read it', () => {
  const [{ id: seat }, { id: branch }] = citiesOf(other);
  const attack = (by: Player, from: number, at: number): March => depart(by, C.CAMPAIGN_TYPE_ROB, from, at, [fighters(by)[0]]) as March;
  const fight = (by: Player, { id, leg }: March): void => {
    passTime(leg);
    arrive(by, id, 0);
  };
  const war = () => worldmap.NET_COMM_WARROBCAMPAIGN(lord, { city: home, nTarCityId: seat, arrGens: [fighters(lord)[0]], arrSchemes: [], nInspire: 0, nSecondCity: 0 }).nResult;
  const holders = () => [home, seat, branch].map((id) => lands.get(id)?.lord);
  for (const general of generalsOf(other)) if (general.nCity === seat) general.nState = C.GEN_STATE_CAMPAIGN;
  const [one, two] = [attack(lord, home, seat), attack(lord, home, seat)];
  fight(lord, one);
  const { nWood } = stockOf(other, seat);
  fight(lord, two);
  expect([holders(), stockOf(other, seat).nWood >= nWood, war(), reportsOf(lord)[0].text]).toEqual([[undefined, lord, undefined], true, -22, expect.stringContaining('已是您的俘虏')]);

  for (const general of generalsOf(lord)) general.nArmsNum = 0;
  for (const general of generalsOf(other)) general.nState = 0;
  hold(lord, branch, { kind: 1 });
  fight(other, attack(other, seat, home));
  const read = () => [lord, other].map((player) => reportsOf(player)[0].text);
  expect([holders(), read()]).toEqual([[undefined, undefined, undefined], Array(2).fill(expect.stringMatching(/重获自由.*\n.*夺走了|夺走了.*\n.*重获自由/))]);

  hold(lord, branch, { kind: 1 });
  give(other, C.PROP_HONGLIHE);
  expect(kingcity.NET_COMM_LORDS_CITY_RELIEVE(other, { city: branch }).nResult).toBe(1);
  expect([reportsOf(lord)[0].text, holders()]).toEqual([expect.stringContaining(`${other.nickname}已交纳贡品`), [undefined, undefined, undefined]]);
});

test('the founders of a king city stand there as they stood at home', () => {
  enrich(lord);
  const founders = fighters(lord).slice(1, 3);
  const places = () => founders.map((id) => find(generalsOf(lord), 'nId', id)!).map(({ nCity, nPos }) => [nCity, nPos]);
  const [xPos, yPos] = cellAt(near(home, (id) => isFree(id) && hasRoom(...cellAt(id))));
  const stood = places();
  const { delay } = kingcity.NET_COMM_KINGCITY_CREAT(lord, { city: home, xPos, yPos, strCityName: '王城', arrGens: founders }) as { delay: number };
  passTime(delay + 61);
  expect(places()).toEqual(stood.map(([, pos]) => [cellId(xPos, yPos), pos]));
});

test('a lord founds no more cities than his governor-general can govern, with those on the way', () => {
  const [one, two] = fighters(lord);
  const found = (general: number): number => {
    const [xPos, yPos] = cellAt(near(home, isFree));
    return worldmap.NET_COMM_WARCREATCAMPAIGN(lord, { city: home, xPos, yPos, strCityName: '新城', arrGens: [general] }).nResult!;
  };
  expect(found(one)).toBe(-3);
  buildingsOf(lord, home).push({ id: nextId(), land: 9, type: C.BUILDING_MULTICITY, level: 1, done: 0 });
  expect([found(one), found(two)]).toEqual([1, -3]);
});

test('nobody builds two king cities, or sends more farmers than he can have fields; founders who have built nothing bring home what it was to be built with', () => {
  enrich(lord);
  const [one, two, three] = fighters(lord);
  const found = (general: number): number => {
    const [xPos, yPos] = cellAt(near(home, (id) => isFree(id) && hasRoom(...cellAt(id))));
    return kingcity.NET_COMM_KINGCITY_CREAT(lord, { city: home, xPos, yPos, strCityName: '王城', arrGens: [general] }).nResult;
  };
  const raise = () => kingcity.NET_COMM_KINGCITY_UPGRADE(lord, { city: home }).nResult;
  const means = () => [bag(lord).get(C.PROP_JIANZHUDUI)!, Math.round(stockOf(lord, home).nGold / 10000)];
  const [teams, gold] = means();
  for (const turn of [turnBack, ({ id, target, leg }: March) => {
    hold(other, target, { kind: 2 });
    passTime(leg);
    arrive(lord, id, 0);
  }]) {
    expect([found(one), found(two), raise(), means()]).toEqual([1, -1, -1, [teams - 50, gold - 1]]);
    const [march] = marchesOf(lord).values();
    turn(march);
    expect(means()).toEqual([teams - 50, gold - 1]);
    passTime(march.leg);
    arrive(lord, march.id, 1);
    expect(means()).toEqual([teams, gold]);
  }
  const farm = (general: number) => tuntian.NET_COMM_TUNTIAN_START(lord, { city: home, nTarCityId: near(home, isFree), arrGens: [general] }).nResult;
  citiesOf(lord).pop();
  expect([farm(two), farm(three), marchesOf(lord).size]).toEqual([1, -6, 1]);
});
