import { beforeEach, expect, test, vi } from 'vitest';
import { FightingJson2Xml } from '../../src/modules/fight/FightingJson2Xml';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { find, generalsOf, type General } from '../lords/estate';
import { allianceOf, computerLord, expel, found, join, lordOf, memberOf } from '../lords/unions';
import { buildingsOf } from '../lords/works';
import inside from '../modules/inside';
import union from '../modules/union';
import userinfo from '../modules/userinfo';
import worldmap from '../modules/worldmap';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { alliesAt } from './garrisons';
import { arrive, depart, tieTo, type March } from './marches';
import { reportsOf } from './reports';
import { scouted } from './scouts';

// Nothing grows while a test reckons.
vi.useFakeTimers({ toFake: ['Date'] });

let [robber, host, friend]: Player[] = [];
/** The host's old town, where his post house stands. */
let town: number;
let guard: General;
const told: [command: string, reply: any][] = [];

const army = (player: Player, city = citiesOf(player)[0].id): General[] => generalsOf(player).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === city && nPos >= 0 && !nState && nArmsNum > 0);
const guards = (): string[] => union.NET_COMM_UNIONGARRISONINFO(host, { city: town }).arr.map(({ strOwnerName }) => strOwnerName);
const battlesOf = (player: Player): string[] => FightingJson2Xml.GetXMLFormat(reportsOf(player)[0].battle.replaceAll("'", '"')).map(({ defPlayer }) => defPlayer.name);

/** The whole army of one lord goes to the old town, and has done what it came for. */
function send(player: Player, type: number, generals: General[]): void {
  const march = depart(player, type, generals[0].nCity, town, generals.map(({ nId }) => nId)) as March;
  passTime(march.leg);
  arrive(player, march.id, 0);
}

beforeEach(() => {
  [robber, host, friend] = [newLord(), newLord(), newLord()];
  [, { id: town }] = citiesOf(host);
  join(found(host, host.nickname), lordOf(friend));
  [guard] = army(friend);
  friend.push = (command, reply) => void told.push([command, reply]);
  send(friend, C.CAMPAIGN_TYPE_GARRISON, [guard]);
  told.length = 0;
});

test('an ally who guards a city fights for it first; everybody reads of it and counts his own losses', async () => {
  Object.assign(guard, { nArmsNum: 300 });
  // The host has his post house open.
  const seen: number[] = [];
  guards();
  await new Promise(setImmediate);
  host.push = (command, reply: any) => void (command === 'NET_COMM_UNIONGARRISONINFO' && seen.push(reply.arr[0].nArmNum));
  expect(scouted(town).split('\n').slice(1, 3)).toEqual([guard, army(host, town)[0]].map(({ strName, nArmsNum }) => expect.stringMatching(`^${strName} .* ${nArmsNum}$`)));
  const before = army(host, town).reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
  send(robber, C.CAMPAIGN_TYPE_ROB, army(robber));
  expect([robber, host, friend].map(battlesOf)).toEqual(Array(3).fill([friend.nickname, host.nickname]));
  expect([guard.nArmsNum, army(host, town).reduce((sum, { nArmsNum }) => sum + nArmsNum, 0) < before]).toEqual([0, true]);
  expect(told.flatMap(([command, reply]) => (command === 'NET_COMM_WARROBRESULT' ? reply.arrayGeneral : []))).toMatchObject([{ nId: guard.nId, nArmsNum: 0 }]);
  // To their alliance it is one battle, and the host's.
  expect(union.NET_COMM_UNIONREPORTLIST(friend, { type: 2 }).arr.filter(({ strEnemyName }) => strEnemyName === robber.nickname)).toMatchObject([{ strName: host.nickname }]);
  await new Promise(setImmediate);
  expect(seen).toEqual([0]);
  // Without men he stays, but fights no more.
  expect([guards(), alliesAt(town)]).toEqual([[friend.nickname], []]);
});

test('a host whose own men are out has lost once his allies are beaten', () => {
  Object.assign(guard, { nArmsNum: 1 });
  for (const general of army(host, town)) general.nArmsNum = 0;
  send(robber, C.CAMPAIGN_TYPE_ROB, army(robber));
  expect([battlesOf(host), reportsOf(host)[0].result]).toEqual([[friend.nickname, host.nickname], 1]);
});

test('where nobody gets past the allies the host loses no man; and he can do without them', () => {
  Object.assign(guard, { nArmsNum: 50_000, nForce: 5000, nCommand: 5000 });
  send(robber, C.CAMPAIGN_TYPE_ROB, army(robber).slice(0, 2));
  expect([battlesOf(host), reportsOf(host)[0].subject]).toEqual([[friend.nickname], expect.not.stringContaining('攻方获胜')]);
  union.NET_COMM_GARRISONSETDEFENCE(host, { city: town, permit: 0 });
  passTime(3600);
  send(robber, C.CAMPAIGN_TYPE_ROB, army(robber).slice(0, 2));
  expect(battlesOf(host)).toEqual([host.nickname]);
});

test('a garrison binds both cities until it is called back, sent away, or no ally any more', async () => {
  // Both have read that it has come.
  const news = [host, friend].map((player) => reportsOf(player)[0]);
  expect(news).toMatchObject([{ subject: `${friend.nickname}驻军新野`, from: friend.nickname, read: false }, { subject: '驻军新野' }]);
  expect(news.map(({ text }) => text.includes(`${guard.strName}  `))).toEqual([true, true]);
  const seen: number[] = [];
  const move = (player: Player, city: number): number => userinfo.NET_COMM_CITYMOVE(player, { city, xPos: 5, yPos: 5, propType: 5 }).nResult;
  expect([move(friend, guard.nCity), move(host, town), union.NET_COMM_UNIONEXIT(friend, { password: '' }).nResult]).toEqual([-17, -27, -17]);
  const [{ nId }] = union.NET_COMM_UNIONGARRISONINFO(host, { city: town }).arr;
  expect(worldmap.NET_COMM_EVENTGARRISON(friend).arr).toMatchObject([{ nDBId: nId, strPlayerName: host.nickname }]);
  host.push = (command, reply: any) => void (command === 'NET_COMM_UNIONGARRISONINFO' && seen.push(reply.arr.length));
  const { nDelay } = union.NET_COMM_GARRISONREPATRIATE(host, { city: town, id: nId })!;
  expect([guards(), told.map(([command]) => command), guard.nState]).toEqual([[], ['NET_COMM_EVENTWITHDRAWGARRISON', 'NET_COMM_NOTIFY_WARREPORT'], 2]);
  passTime(nDelay + 61);
  expect(guard.nState).toBe(0);
  await new Promise(setImmediate);
  expect(seen).toContain(0);

  // He is on his way again when the city closes its gates to him.
  const march = depart(friend, C.CAMPAIGN_TYPE_GARRISON, guard.nCity, town, [guard.nId]) as March;
  expect(worldmap.NET_COMM_EVENTDETAIL(host, { id: march.id }).arrGensInfo).toMatchObject([{ name: guard.strName }]);
  union.NET_COMM_GARRISONSETPERMIT(host, { city: town, permit: 0 });
  passTime(march.leg);
  expect([worldmap.NET_COMM_WARCAMPAIGNARRIVE(friend, { nDBId: march.id, nStatus: 0 }).nExecResult, guards()]).toEqual([-1, []]);
});

test.each<[who: string, send: (id: number) => unknown, readers: [host: boolean, friend: boolean]]>([
  ['its lord', (id) => worldmap.NET_COMM_EVENTWITHDRAWGARRISON(friend, { id }), [true, false]],
  ['its host', (id) => union.NET_COMM_GARRISONREPATRIATE(host, { city: town, id }), [false, true]],
  ['the alliance', () => expel(allianceOf(host)!, memberOf(allianceOf(host)!, friend.id)!, host.nickname), [true, true]],
])('when %s sends a garrison home, the others read it', (_, send, readers) => {
  const before = [host, friend].map((player) => reportsOf(player)[0]);
  send(union.NET_COMM_UNIONGARRISONINFO(host, { city: town }).arr[0].nId);
  expect([host, friend].map((player, i) => reportsOf(player)[0] !== before[i])).toEqual(readers);
});

test('with the post house go those who live in it, and their host is free again', () => {
  const { id: nDBId } = buildingsOf(host, town).find(({ type }) => type === C.BUILDING_GARRISON)!;
  expect(inside.NET_COMM_DISMANTLEBUILDING(host, { city: town, nDBId, password: '' }).nDBId).toBe(nDBId);
  expect([guards(), told.map(([command]) => command), tieTo(host, town)]).toEqual([[], ['NET_COMM_EVENTWITHDRAWGARRISON', 'NET_COMM_NOTIFY_WARREPORT'], 0]);
});

test('a founder hands his alliance to a lord of the computer\'s, and is free once that one\'s men have fallen for him', () => {
  const founder = newLord();
  const [, { id: post }] = citiesOf(founder);
  const ally = computerLord('孔文举')!;
  join(found(founder, founder.nickname), ally);
  find(buildingsOf(founder, post), 'type', C.BUILDING_UNION)!.level = 20;
  const leave = (): number => union.NET_COMM_UNIONEXIT(founder, { password: '' }).nResult;
  // Who only asks whether he may go calls nobody; who sees them in his post house has them.
  const helpers = (permit = 1): number => {
    for (const { id: city } of citiesOf(founder)) union.NET_COMM_GARRISONSETPERMIT(founder, { city, permit });
    return union.NET_COMM_UNIONGARRISONINFO(founder, { city: post }).arr.length;
  };
  expect([union.NET_COMM_UNIONLEADERCHANGE(founder, { name: ally.name }).nResult, tieTo(founder, post), helpers(0), helpers(), leave()]).toEqual([0, 0, 0, 1, -27]);
  town = post;
  for (const general of army(founder, post)) general.nArmsNum = 0;
  for (const general of army(robber)) Object.assign(general, { nArmsNum: 90_000, nForce: 9000, nCommand: 9000 });
  send(robber, C.CAMPAIGN_TYPE_ROB, army(robber));
  // They come once.
  expect([reportsOf(founder)[0].result, helpers(), leave()]).toEqual([1, 0, 0]);
});
