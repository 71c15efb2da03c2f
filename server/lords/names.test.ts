/*
 * Plants a lord's old name wherever others may meet it, renames him, and checks that each of them
 * then finds the new name; two more tests rename from inside a room and rename a city. The
 * planting runs once at module level, before the tests, so they share three lords and each starts
 * from what the earlier ones left. Commands go to their handlers through ask, while what is sent
 * unasked lands in told, heard and seen.
 */
import { expect, test, vi } from 'vitest';
import { FightingJson2Xml } from '../../src/modules/fight/FightingJson2Xml';
import type { CommandName, Heard } from '../../src/net/messages';
import { NetCmd } from '../../src/net/NetCmd';
import { cellAt } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { loadMessages } from '../../tools/messages';
import { loadAnswers } from '../answers';
import { accounts, newLord } from '../testing/lords';
import { sideOf } from '../war/fighters';
import { station } from '../war/garrisons';
import { hasRoom, hold } from '../war/lands';
import { rankings } from '../war/knockout';
import { depart } from '../war/marches';
import { join } from '../war/matches';
import { annalsOf } from '../war/realm';
import { battleReport, fileReport, reportsOf } from '../war/reports';
import { honours } from '../war/tournament';
import { citiesOf } from '../world/cities';
import { cellsRound } from '../world/map';
import type { Player } from '../world/player';
import { enrich } from './economy';
import { bag, generalsOf } from './estate';
import { allianceNamed } from './unions';

// Timers fire only when the clock is advanced here, so a message put off by a timer arrives at a
// known step.
vi.useFakeTimers();
const answers = await loadAnswers(await loadMessages());
const home = (player: Player): number => citiesOf(player)[0].id;
/**
 * City and password are filled in for each command and may be overridden by the request. A command
 * without a handler throws here.
 */
const ask = <N extends CommandName>(player: Player, name: N, request = {} as Partial<Heard<N>>): any =>
  answers.get(NetCmd[name])!(player, { city: home(player), password: '', ...request }, accounts);

const [liu, guan, cao] = ['刘备', '关羽', '曹操'].map(newLord);
/** What each open page is told without having asked. */
const [told, heard, seen] = [liu, guan, cao].map((player) => {
  enrich(player);
  const page: Partial<Record<CommandName, any>> = {};
  // Only the latest reply of each command is kept, so a newer push hides the one before it.
  player.push = (command, reply) => void (page[command] = reply);
  return page;
});
const under = (key: string, list: { arr: any[] }): string[] => list.arr.map((entry) => entry[key]);

// What others know of him by his old name.
ask(liu, 'NET_COMM_UNIONCREATNEW', { name: '桃园' });
const union = allianceNamed('桃园')!;
// He both applies and is invited, and neither is answered yet, so his name stands in two different
// lists of the leader.
ask(guan, 'NET_COMM_UNIONRANKINGJOINAPPLY', { id: union.id });
ask(liu, 'NET_COMM_UNIONINVITESEND', { name: '关羽' });
ask(liu, 'NET_COMM_FRIEND_FRIENDADD', { name: '关羽' });
ask(cao, 'NET_COMM_FRIEND_BLACKLISTADD', { name: '关羽' });
ask(guan, 'NET_COMM_LETTERSEND', { recvname: '刘备', title: '桃园', content: '' });
/**
 * The first cell near his home with room for a building; the table later looks for this very cell
 * on the map.
 */
const site = cellsRound(...cellAt(home(guan)), 40).find(({ x, y }) => hasRoom(x, y))!;
ask(guan, 'NET_COMM_MIRACLE_CITY_CREATE', { kind: 2, posX: site.x, posY: site.y });
station({ owner: '关羽', lord: guan, general: generalsOf(guan)[0], source: home(guan), target: home(liu) });
// These two are written by hand, as no tournament is played here.
honours[0].name = rankings.COMPETE![0].strName = '关羽';
annalsOf(liu).challenges.push({ nLevel: 1, strName: '关羽', nResult: 0, nScore: 0, nNewLevel: 0 });
ask(guan, 'NET_COMM_TRANSPORT_GOOD_LIST_INFO');
/**
 * Whoever fights, the report is filed with guan. That makes the second fight below one that he
 * owns a report of without having fought in it.
 */
const fight = (one: Player, other: Player) =>
  fileReport(guan, battleReport(sideOf(one, generalsOf(one).slice(0, 1)), sideOf(other, generalsOf(other).slice(0, 1)), { from: one.nickname, source: home(one), target: home(other) }));
fight(guan, cao);
hold(guan, home(cao), { kind: 1 });
// He only stood by an ally of old.
fight(cao, newLord('张邈'));
// The results of these calls are dropped. The table reads told, which only push fills, so a new
// name found there was sent and not fetched.
ask(liu, 'NET_COMM_UNIONAPPLIEDPAGE', { page: 0 });
ask(liu, 'NET_COMM_UNIONINVITELIST');
ask(liu, 'NET_COMM_FRIEND_FRIENDINFO', { page: 1 });
ask(liu, 'NET_COMM_LETTERINFO', { page: 1, type: 1 });

/**
 * The answer may be returned or pushed. In the second case the last one pushed to him is read: 1
 * for a new name, -1 for a refusal.
 */
const rename = (name: string): number => (ask(guan, 'NET_COMM_PLAYERRENAME', { name }) ?? heard.NET_COMM_PLAYERRENAME).nResult;
rename('关云');
vi.advanceTimersByTime(1);

// The second column holds functions, so each row looks only when its turn comes. The rows run in
// order on the same lords, after the rename above.
test.each<[to: string, see: () => unknown, what: unknown]>([
  ['a leader whom he asks to let him in', () => under('strName', told.NET_COMM_UNIONAPPLIEDPAGE), expect.arrayContaining(['关云'])],
  ['a leader who invites him', () => under('strName', told.NET_COMM_UNIONINVITELIST), ['关云']],
  ['a friend', () => under('strName', told.NET_COMM_FRIEND_FRIENDINFO)[0], '关云'],
  ['who has a letter of his', () => under('strSrcName', told.NET_COMM_LETTERINFO)[0], '关云'],
  ['who shuns him', () => ask(guan, 'NET_COMM_LETTERSEND', { recvname: '曹操', title: '', content: '' }).nResult, -3],
  ['the lord whose city he holds', () => under('nLordsName', seen.NET_COMM_LORDS_CITY_UPDATE), ['关云']],
  ['the lord whose city he guards', () => under('strOwnerName', ask(liu, 'NET_COMM_UNIONGARRISONINFO')), ['关云']],
  ['who comes to his wonder', () => ask(cao, 'NET_COMM_MAPDATA', { xPos: site.x, yPos: site.y }).arrayCell.find(({ xPos, yPos }: any) => xPos === site.x && yPos === site.y).nLordsName, '关云'],
  ['his allies', () => {
    // The application dates from before the rename and is found by the player, not by his name.
    // From here on he is a member, also for the rows below.
    ask(liu, 'NET_COMM_UNIONAPPLIEDACCEPT', { id: union.applications.find(({ lord }) => lord.player === guan)!.id });
    return under('strName', ask(liu, 'NET_COMM_UNIONMEMBERLIST'));
  }, ['刘备', '关云']],
  ['allies who read of their battles, and of no others', () => [1, 2].flatMap((type) => ask(liu, 'NET_COMM_UNIONREPORTLIST', { type }).arr).filter(({ strEnemyName }) => strEnemyName === '曹操'),
    [expect.objectContaining({ nType: 1, strName: '关云' })]],
  ['himself, watching an old battle', () => FightingJson2Xml.GetXMLFormat(reportsOf(guan)[1].battle.replaceAll("'", '"'))[0].attPlayer.name, '关云'],
  ['who meets his cart on the road', () => under('strNickName', { arr: ask(liu, 'NET_COMM_TRANSPORT_GOOD_LIST_INFO').arr1 }), expect.arrayContaining(['关云'])],
  ['who reads of the arena, or how he has attacked a city', () => [ask(liu, 'NET_COMM_COMPETE_RANK'), ask(liu, 'NET_COMM_DOMIN_HISTORY')].map((list) => under('strName', list)[0]), ['关云', '关云']],
  ['whoever pays homage, and so not to himself', () => ask(guan, 'NET_COMM_TOURNAMENT_RANK_AWARD', { nTitle: 1 }).nResult, -1],
])('a lord with a new name is the same to %s', (_, see, what) => expect(see()).toEqual(what));

test('in a room, where all are known by their names, nobody takes another', () => {
  for (const general of generalsOf(guan)) Object.assign(general, { nArmType: 2, nArmsNum: 900 });
  // Counted before the attempt, since a refused rename must not use up one of these.
  const cards = bag(guan).get(40);
  expect(ask(guan, 'NET_COMM_PVPROOMCREATFAST', { image: 1, count: 2 }).nResult).toBe(1);
  // The entries are evaluated from left to right, so name and count are read after the refusal.
  expect([rename('关某'), guan.nickname, bag(guan).get(40)]).toEqual([-1, '关云', cards]);
  ask(guan, 'NET_COMM_PVPROOMLEAVE');
  expect(rename('关某')).toBe(1);
});

test('a city that takes another name has it on the marches, on both pages', () => {
  depart(guan, C.CAMPAIGN_TYPE_ROB, home(guan), home(liu), [generalsOf(guan)[0].nId]);
  // Chosen only after the other has departed, and only from those with state 0, so that two
  // different events stand on his page.
  const [match] = generalsOf(guan).filter(({ nState }) => !nState);
  join(guan, match.nCity, match.nId, C.CAMPAIGN_TYPE_MATCH_ATK);
  for (const player of [liu, guan]) ask(player, 'NET_COMM_EVENTINFO');
  vi.advanceTimersByTime(1);
  ask(liu, 'NET_COMM_CITYRENAME', { name: '小沛' });
  vi.advanceTimersByTime(1);
  // Liu sees just the march on his city. Guan has the match too, whose target must keep its own
  // name when the city changes.
  expect([told, heard].map((page) => under('strTarCityName', page.NET_COMM_EVENTINFO))).toEqual([['小沛'], ['小沛', '比武场']]);
});
