/*
 * Plays alliance life through the handlers of the union module, with invented lords whose pushes
 * all land in one spy. A handler's reply comes at once, while news to open pages and the moves of
 * the computer's lords wait on timers, so the tests advance a faked clock before they look.
 * Alliances, lords and letters live on from test to test: 桃园 is founded in the first, fights 魏武 in
 * a later one, and is called 蜀汉 by the last. The tests therefore have to run together and in this
 * order.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Heard } from '../../src/net/messages';
import type { Answer } from '../answers';
import rank from '../modules/rank';
import union from '../modules/union';
import worldmap from '../modules/worldmap';
import { accounts, newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now } from '../world/clock';
import { allPlaces } from '../world/map';
import type { Player } from '../world/player';
import { circleOf, know } from './circle';
import { enrich } from './economy';
import { find, nameOf } from './estate';
import { deliver, lettersOf } from './letters';
import { rewardOf } from './rewards';
import { allianceNamed, allianceOf, apply, board, handOver, join, leaderOf, lordOf, memberOf } from './unions';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Each call is recorded as receiver, command and reply. The calls pile up over the tests, so a
 * check looks for the last fitting one or clears the spy first.
 */
const pushed = vi.fn();
function enter(name: string): Player {
  const player = newLord(name);
  player.push = (command, reply) => pushed(name, command, reply);
  enrich(player);
  return player;
}
/**
 * Calls a handler directly and hands back its synchronous reply; whatever it has put off still
 * waits for the clock.
 */
const ask = <N extends keyof typeof union>(name: N, player: Player, request = {} as Heard<N>): any => (union[name] as Answer)(player, request, accounts);
const [liu, cao] = [enter('刘备'), enter('曹操')];
const home = (player: Player) => citiesOf(player)[0].id;

test('a lord founds an alliance, wins members, promotes one, puts out another', () => {
  expect(ask('NET_COMM_UNIONINFO', liu)).toBeUndefined();
  // 魏武 is the name of an alliance that the computer's lords have already, so only the second name
  // can be founded.
  expect(ask('NET_COMM_UNIONCREATNEW', liu, { city: home(liu), name: '魏武' }).nResult).toBe(-12);
  expect(ask('NET_COMM_UNIONCREATNEW', liu, { city: home(liu), name: '桃园' }).nResult).toBe(0);
  const { id } = allianceNamed('桃园')!;

  // Free lords want in; another player is invited.
  const [first, second] = ask('NET_COMM_UNIONAPPLIEDPAGE', liu, { page: 0 }).arr;
  // 曹操 belongs to no alliance yet, so he can't answer for this one. The application stays open for
  // the next line.
  expect(ask('NET_COMM_UNIONAPPLIEDACCEPT', cao, { id: first.nApplyId }).nResult).toBe(-1);
  expect([first, second].map(({ nApplyId }) => ask('NET_COMM_UNIONAPPLIEDACCEPT', liu, { id: nApplyId }).nResult)).toEqual([0, 0]);
  // Joining has removed all open applications of that lord, so the same id is found no more.
  expect(ask('NET_COMM_UNIONAPPLIEDACCEPT', liu, { id: first.nApplyId }).nResult).toBe(-11);
  const calls = ask('NET_COMM_UNIONINVITERECEIVED', cao).arr.length;
  // 曹操 stands here twice on purpose: the first invitation goes out, the second meets the one that
  // is still open.
  expect(['诸葛亮', '曹孟德', '曹操', '曹操'].map((name) => ask('NET_COMM_UNIONINVITESEND', liu, { name }).nResult)).toEqual([-13, -22, 0, -23]);
  // What has changed is told by a timer of zero delay, after the reply. Without this step the spy
  // would not have the new lists yet.
  vi.advanceTimersByTime(1);
  const seen = (command: string, by = '刘备'): number => pushed.mock.calls.findLast(([name, told]) => name === by && told === command)![2].arr.length;
  expect(seen('NET_COMM_UNIONINVITERECEIVED', '曹操')).toBe(calls + 1);
  // A letter brings him the invitation, and the neighbours have written, too.
  expect([lettersOf(cao)[0], lettersOf(liu)[0]].map(({ title }) => title)).toEqual(['邀请您加入【桃园】', expect.stringMatching(/求结友盟$/)]);
  // Three members are the founder and the two lords let in above; the one invitation is that of
  // 曹操.
  expect([ask('NET_COMM_UNIONINVITELIST', liu).arr.length, ask('NET_COMM_UNIONMEMBERLIST', liu).arr.length]).toEqual([1, 3]);
  const invitation = find(ask('NET_COMM_UNIONINVITERECEIVED', cao).arr as { strName: string; nInviteId: number }[], 'strName', '桃园')!;
  // An invitation can be accepted only by the one it is meant for, not by the leader who has sent
  // it.
  expect(ask('NET_COMM_UNIONINVITEACCEPT', liu, { id: invitation.nInviteId }).nResult).toBe(-1);
  expect(ask('NET_COMM_UNIONINVITEACCEPT', cao, { id: invitation.nInviteId })).toEqual({ nResult: 0, strName: '桃园', nAllinceId: id });
  vi.advanceTimersByTime(1);
  // Joining settles the invitation, so that list falls from one to none while the members rise
  // from three to four.
  expect([seen('NET_COMM_UNIONINVITELIST'), seen('NET_COMM_UNIONMEMBERLIST')]).toEqual([0, 4]);

  // Nobody does what his rank does not allow.
  expect(ask('NET_COMM_UNIONAUTHORITYCHANGE', cao, { id: liu.id, right: 4 }).nResult).toBe(-2);
  expect(ask('NET_COMM_UNIONAUTHORITYCHANGE', liu, { id: cao.id, right: 2 }).nResult).toBe(0);
  // A promotion pushes its news at once and only the lists are put off, so this is the last call
  // as long as the clock stands still.
  expect(pushed.mock.lastCall).toEqual(['曹操', 'NET_COMM_UNIONLVCHANGE', { nRight: 2 }]);
  // A vice leader can't be put out. He has to resign to rank 4 first, after which the same request
  // succeeds below.
  expect(ask('NET_COMM_UNIONAUTHORITYDISMISS', liu, { id: cao.id }).nResult).toBe(-3);
  expect(ask('NET_COMM_UNIONEXIT', liu, { password: '' }).nResult).toBe(-3);
  expect(ask('NET_COMM_UNIONRESIGN', cao).nResult).toBe(0);
  expect(ask('NET_COMM_UNIONAUTHORITYDISMISS', liu, { id: cao.id }).nResult).toBe(0);
  expect([pushed.mock.lastCall, allianceOf(cao)]).toEqual([['曹操', 'NET_COMM_UNIONUSERDISMISS', {}], undefined]);
  expect((rank.NET_COMM_UNIONRANKINGUSERPAGE as any)(liu).arr).toContainEqual(expect.objectContaining({ nId: id, nMemberNum: 3 }));
});

test('who gives rises where the computer leads; what is complete is built', () => {
  const host = allianceNamed('魏武')!;
  ask('NET_COMM_UNIONRANKINGJOINAPPLY', cao, { id: host.id });
  // Ten seconds outlast the four that a computer leader takes to let somebody in.
  vi.advanceTimersByTime(10_000);
  expect([allianceOf(cao), pushed.mock.lastCall]).toEqual([host, ['曹操', 'NET_COMM_UNIONAPPLIEDUSERJOIN', { strName: '魏武', nAllianceId: host.id }]]);

  // The pause after each gift gives the computer leader time to thank the giver, so every gift can
  // count for a rise before the next one.
  const give = (type: number, gold: number): any => {
    const reply = ask('NET_COMM_UNIONSCIENCETODONATE', cao, { city: home(cao), type, num: gold });
    vi.advanceTimersByTime(10_000);
    return reply;
  };
  expect(give(1, 1e6)).toMatchObject({ nDonated: 1e6, nPropNum: 1, nResult: 1 });
  expect(give(1, 1e6)).toMatchObject({ nDonated: 1e6, nPropNum: 0 });
  const { level, gold } = host.sciences[1];
  const last = give(1, 1e9);
  // A gift is cut down to what the next level still lacks, so 1e9 fills it exactly and starts the
  // work. The gold stays on the science until that work ends, which is why the sum below holds.
  expect(last.nDonated).toBeLessThan(1e9);
  expect(gold + last.nDonated).toBe(host.sciences[1].gold);
  // 曹操 joined with rank 4, and three gifts have raised him to 3, to 2 and then to leader. Science
  // 1 is being studied now and takes nothing more.
  expect([leaderOf(host).player, give(1, 5).nResult, give(2, 5).nResult]).toEqual([cao, -3, -5]);
  vi.advanceTimersByTime(100 * 3600_000);
  // When the work ends, the level rises by one and the gold starts again from 0.
  expect([host.sciences[1].level, ask('NET_COMM_UNIONSCIENCEDONATELIST', cao, { type: 1 }).nGold]).toEqual([level + 1, 0]);
});

test('whoever gives much again earns the next best reward, until he has had each', () => {
  const giver = newLord();
  // The third 5e6 earns nothing, though the 1e7 after it still does: a reward already had isn't
  // given twice, and a greater one needs a greater gift. 1e5 is too little for any.
  expect([5e6, 5e6, 5e6, 1e7, 1e5].map((gold) => nameOf(rewardOf(giver, gold)))).toEqual(['募兵令', '小神丹', '', '建筑草图', '']);
});

/** What somebody's open page was last told of the neighbours, without having asked. */
const diplomacyOf = (name: string): { strName: string; nType: number }[] =>
  pushed.mock.calls.findLast(([by, command]) => by === name && command === 'NET_COMM_UNIONDIPLOMACYLIST')![2].arr;

test('relations hold on both sides, and friendship has to be answered', () => {
  const relations = (player: Player) => Object.fromEntries(ask('NET_COMM_UNIONDIPLOMACYLIST', player).arr.map((other: any) => [other.strName, other.nType]));
  const [own, other] = [allianceOf(liu)!, allianceOf(cao)!];
  // The neighbour has asked first.
  ask('NET_COMM_UNIONDIPLOMACYAPPLY', liu, { id: other.id, type: 0 });
  expect(ask('NET_COMM_UNIONDIPLOMACYADD', liu, { id: other.id, type: 1 }).nResult).toBe(0);
  // One open request looks different from each side: 4 for the one who has asked, 5 for the one
  // who has to answer.
  expect([relations(liu)['魏武'], relations(cao)['桃园']]).toEqual([4, 5]);
  // After a change the alliance has to wait a minute before the next, hence the steps of 60
  // seconds further down.
  expect(ask('NET_COMM_UNIONDIPLOMACYADD', liu, { id: other.id, type: 3 })).toMatchObject({ nResult: -3, nTime: 60 });
  expect(ask('NET_COMM_UNIONDIPLOMACYAPPLY', cao, { id: own.id, type: 1 }).nResult).toBe(1);
  expect([relations(liu)['魏武'], relations(cao)['桃园']]).toEqual([1, 1]);
  // An open page sees what the other leader does, and he finds a letter.
  vi.advanceTimersByTime(60_000);
  expect(ask('NET_COMM_UNIONDIPLOMACYADD', liu, { id: other.id, type: 3 }).nResult).toBe(0);
  vi.advanceTimersByTime(1);
  expect([find(diplomacyOf('曹操'), 'strName', '桃园')?.nType, lettersOf(cao)[0].title]).toEqual([3, '【桃园】宣布敌对']);
  const seenBy = (player: Player, city: number) => find(worldmap.NET_COMM_MICROMAPINFO(player).arr, 'nCity', city)?.nType;
  // On the map 2 marks an enemy's city, in both directions. A lord without an alliance sees no
  // mark.
  expect([seenBy(cao, home(liu)), seenBy(liu, home(cao)), seenBy(newLord(), home(cao))]).toEqual([2, 2, undefined]);
  // Whoever has no alliance is a friend of none, and may attack each.
  const { x: xPos, y: yPos } = allPlaces().find(({ lord, npc, army }) => !npc && !army && lord?.name === '刘景升')!;
  expect(worldmap.NET_COMM_MAPDATA(newLord(), { xPos, yPos }).arrayCell.find((cell) => cell.xPos === xPos && cell.yPos === yPos)).toMatchObject({ strOwnerName: '刘景升', strUnionName: expect.any(String), nUnionRelation: -1 });
  // The war goes on while one of them asks for peace, be it refused, taken back or asked for once more.
  const still = (bonds: number[], onMap?: number): void => expect([relations(liu)['魏武'], relations(cao)['桃园'], seenBy(cao, home(liu)), seenBy(liu, home(cao))]).toEqual([...bonds, onMap, onMap]);
  // Tries both ways out of a war: declaring neutrality and deleting the relation.
  const endsBy = (player: Player, id: number): number[] => [ask('NET_COMM_UNIONDIPLOMACYADD', player, { id, type: 2 }).nResult, ask('NET_COMM_UNIONDIPLOMACYDELETE', player, { id }).nResult];
  // 桃园 has declared the war, so 魏武 can't end it by itself.
  expect(endsBy(cao, own.id)).toEqual([-5, -5]);
  // A request can end in two ways, refused by 曹操 or taken back by 刘备. Either way the relation
  // underneath, 3, has to come back, and with it the bar on 魏武 ending the war.
  for (const [end, player, id, type] of [['NET_COMM_UNIONDIPLOMACYAPPLY', cao, own.id, 0], ['NET_COMM_UNIONDIPLOMACYDELETE', liu, other.id, 0]] as const) {
    vi.advanceTimersByTime(60_000);
    expect(ask('NET_COMM_UNIONDIPLOMACYADD', liu, { id: other.id, type: 1 }).nResult).toBe(0);
    still([4, 5], 2);
    ask(end, player, { id, type });
    still([3, 3], 2);
    expect(endsBy(cao, own.id)).toEqual([-5, -5]);
  }
  vi.advanceTimersByTime(60_000);
  // The second request meets the first and counts as its answer, so both are friends without
  // anybody having accepted.
  for (const [player, id] of [[liu, other.id], [cao, own.id]] as const) ask('NET_COMM_UNIONDIPLOMACYADD', player, { id, type: 1 });
  still([1, 1]);
  const { totalNum, arr } = ask('NET_COMM_UNIONOTHERDIPLOMACYLIST', liu, { start: 2, end: 4 });
  // Alliances that have a relation already are left out of the total, and a page from 2 to 4 holds
  // two entries.
  expect([totalNum, arr.length]).toEqual([board().length - Object.keys(relations(liu)).length, 2]);
  vi.advanceTimersByTime(60_000);
  // The friendship has wiped out who declared the war, so what gave -5 before is allowed now.
  expect(ask('NET_COMM_UNIONDIPLOMACYADD', cao, { id: own.id, type: 2 }).nResult).toBe(0);
});

test('a leader reads what changes who may attack whom, of each matter once an hour, and whoever asks is answered', () => {
  const [sun, zhou, lu] = ['孙权', '周瑜', '鲁肃'].map(enter);
  const [wu, shu] = [[sun, '东吴'], [zhou, '濡须']].map(([player, name]) => {
    ask('NET_COMM_UNIONCREATNEW', player as Player, { city: home(player as Player), name: name as string });
    return allianceOf(player as Player)!;
  });
  /** What has come by that; an old letter may come again. */
  const reads = (player: Player, deed: () => unknown): string[] => {
    const before = lettersOf(player).map(({ id }) => id);
    // Moves past the minute between two changes, and makes sure that older letters don't bear the
    // present time, by which the new ones are picked below.
    vi.advanceTimersByTime(60_000);
    deed();
    return lettersOf(player).filter(({ time }) => time === now()).map(({ title, id }) => title + (before.includes(id) ? '，又' : ''));
  };
  const declare = (type: number) => () => ask('NET_COMM_UNIONDIPLOMACYADD', sun, { id: shu.id, type });
  const answer = (type: number) => () => ask('NET_COMM_UNIONDIPLOMACYAPPLY', zhou, { id: wu.id, type });
  const end = (): void => ask('NET_COMM_UNIONDIPLOMACYDELETE', sun, { id: shu.id });
  // All eight deeds fall within one hour. A letter's matter is the sender's id with the kind of
  // news, so the second and third request bring back the first letter, while each other kind gets
  // its own.
  expect([
    reads(zhou, declare(1)), reads(sun, answer(0)), reads(zhou, declare(1)), reads(zhou, declare(2)), reads(zhou, end), reads(zhou, declare(1)), reads(sun, answer(1)), reads(zhou, end),
  ].flat()).toEqual(['【东吴】求结友盟', '【濡须】谢绝友盟', '【东吴】求结友盟，又', '【东吴】宣布中立', '【东吴】不再中立', '【东吴】求结友盟，又', '【濡须】结为友盟', '【东吴】解除友盟']);
  vi.advanceTimersByTime(3600_000);
  const renamed = (): void => {
    ask('NET_COMM_UNIONINTROCHANGE', sun, { name: '孙吴', intro: '', bulletin: '', color: 0, isApplyPass: 0 });
    declare(1)();
  };
  // An hour later the request makes a new letter. The renamed alliance keeps its id, so its
  // request finds that letter and changes the title. Disbanding only drops an open request, of
  // which no letter tells.
  expect([reads(zhou, declare(1)), reads(zhou, renamed), reads(zhou, () => ask('NET_COMM_UNIONDISBAND', sun, { password: '' }))]).toEqual([['【东吴】求结友盟'], ['【孙吴】求结友盟，又'], []]);

  const applies = (): unknown => ask('NET_COMM_UNIONRANKINGJOINAPPLY', lu, { id: shu.id });
  const application = (): { id: number } => shu.applications.find(({ lord }) => lord.player === lu)!;
  expect([reads(zhou, applies), reads(lu, () => ask('NET_COMM_UNIONAPPLIEDREJECT', zhou, application()))]).toEqual([['请求入盟'], ['未能加入【濡须】']]);
  vi.advanceTimersByTime(3600_000);
  // Puts another letter on top and lets an hour pass: an application still finds its old letter,
  // since that matter has no time limit.
  deliver(zhou, { from: '吕布', title: '', text: '', city: 1 });
  expect(reads(zhou, applies)).toEqual(['请求入盟，又']);

  // Whom he shuns he reads nowhere; and a friend's invitation stands above the one that all get.
  const calls = (): string[] => ask('NET_COMM_UNIONINVITERECEIVED', lu).arr.map(({ strName }: any) => strName);
  const invites = () => ask('NET_COMM_UNIONINVITESEND', zhou, { name: '鲁肃' }).nResult;
  const black = circleOf(lu).black;
  // Changes the lord's own list in place, so the handlers see it at once; the shift below takes
  // the name off again.
  black.unshift(know('周瑜'));
  expect([reads(lu, () => expect(invites()).toBe(-1)), calls()]).toEqual([[], ['徐州']]);
  black.shift();
  expect([reads(lu, invites), calls()]).toEqual([['邀请您加入【濡须】'], ['濡须', '徐州']]);
  join(shu, lordOf(lu));
  black.unshift(know('周瑜'));
  expect(reads(lu, () => ask('NET_COMM_UNIONLETTERSEND', zhou, { title: '军令', content: '' }))).toEqual([]);
});

test('who has looked at his alliance sees it change', () => {
  const guan = enter('关羽');
  const alliance = allianceOf(liu)!;
  // These three requests open the pages. Only then is 刘备 told of later changes to them.
  ask('NET_COMM_UNIONINFO', liu);
  ask('NET_COMM_UNIONMEMBERLIST', liu);
  ask('NET_COMM_UNIONAPPLIEDPAGE', liu, { page: 0 });
  // Gives what the pages were last told about 关羽 after a deed: his applications, his rank and the
  // number of members. It clears the spy first, so a page that hears nothing gives undefined.
  const sees = (deed: () => unknown): unknown[] => {
    pushed.mockClear();
    deed();
    vi.advanceTimersByTime(1);
    const last = (command: string): any => pushed.mock.calls.findLast(([name, told]) => name === '刘备' && told === command)?.[2];
    return [last('NET_COMM_UNIONAPPLIEDPAGE')?.arr.filter(({ strName }: any) => strName === '关羽').length, last('NET_COMM_UNIONMEMBERLIST')?.arr.find(({ strName }: any) => strName === '关羽')?.nUnionLv, last('NET_COMM_UNIONINFO')?.nMemberNum];
  };
  const apply = (): unknown => ask('NET_COMM_UNIONRANKINGJOINAPPLY', guan, { id: alliance.id });
  const application = (): { id: number } => alliance.applications.find(({ lord }) => lord.player === guan)!;
  const size = alliance.members.length;
  expect(sees(apply)).toEqual([1, undefined, size]);
  expect(sees(() => ask('NET_COMM_UNIONAPPLYCANCEL', guan, application()))).toEqual([0, undefined, size]);
  apply();
  expect(sees(() => ask('NET_COMM_UNIONAPPLIEDACCEPT', liu, application()))).toEqual([0, 4, size + 1]);
  expect(sees(() => ask('NET_COMM_UNIONAUTHORITYCHANGE', liu, { id: guan.id, right: 3 }))).toEqual([0, 3, size + 1]);
  expect(sees(() => ask('NET_COMM_UNIONRESIGN', guan))).toEqual([0, 4, size + 1]);
  ask('NET_COMM_UNIONSCIENCEDONATELIST', liu, { type: 2 });
  sees(() => ask('NET_COMM_UNIONSCIENCETODONATE', guan, { city: home(guan), type: 2, num: 1e5 }));
  expect(pushed).toHaveBeenCalledWith('刘备', 'NET_COMM_UNIONSCIENCEDONATELIST', expect.objectContaining({ nType: 2, nGold: 1e5 }));
  ask('NET_COMM_UNIONINTROCHANGE', liu, { name: '蜀汉', intro: '', bulletin: '', color: 1, isApplyPass: 0 });
  // The clock hasn't moved since the change, so this push to the other member went out directly;
  // the lists follow with the next step.
  expect(pushed.mock.lastCall).toEqual(['关羽', 'NET_COMM_UNIONINTROCHANGE', { strName: '蜀汉', nResult: 0 }]);
  vi.advanceTimersByTime(1);
  // 曹操 leads an alliance that has a relation with this one, so his open page learns the new name,
  // too.
  expect(diplomacyOf('曹操').map(({ strName }) => strName)).toContain('蜀汉');
  expect(sees(() => ask('NET_COMM_UNIONAUTHORITYDISMISS', liu, { id: guan.id }))).toEqual([0, undefined, size]);
});

test('who was away reads what has become of him in his alliance', () => {
  const [host, zhang] = [allianceOf(liu)!, enter('张飞')];
  zhang.isAway = () => true;
  apply(host, lordOf(zhang));
  ask('NET_COMM_UNIONAPPLIEDACCEPT', liu, host.applications.find(({ lord }) => lord.player === zhang)!);
  ask('NET_COMM_UNIONLEADERCHANGE', liu, { name: '张飞' });
  // Gives the lead back without a request, so that 刘备 may dismiss him. 张飞 drops to rank 4 without
  // a letter of his own, which is why only three are expected.
  handOver(host, memberOf(host, liu.id)!);
  ask('NET_COMM_UNIONAUTHORITYDISMISS', liu, { id: zhang.id });
  expect(lettersOf(zhang).slice(0, 3).map(({ title }) => title)).toEqual(['离开【蜀汉】', '联盟职位变更：盟主', '加入【蜀汉】']);
  zhang.isAway = () => false;
  apply(host, lordOf(zhang));
  ask('NET_COMM_UNIONAPPLIEDACCEPT', liu, host.applications.find(({ lord }) => lord.player === zhang)!);
  // This time he was present and let in by a push alone, so the newest letter is still the one
  // about his leaving.
  expect(lettersOf(zhang)[0].title).toBe('离开【蜀汉】');
});
