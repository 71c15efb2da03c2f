import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { citiesOf } from '../world/cities.ts';
import { later, now } from '../world/clock.ts';
import { follow, perPlayer, renames, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';
import { shuns } from './circle.ts';
import { find, isOver, left, nextId } from './estate.ts';
import { deliver } from './letters.ts';
import { purseOf } from './purse.ts';
import { highestOf } from './works.ts';

/** A player, or a lord whom the computer plays. */
export interface Lord {
  id: number;
  name: string;
  player?: Player;
}

export interface Member extends Lord {
  /** From 1, the leader, to 4. */
  rank: number;
}

/** Who wants to join, or shall. */
interface Candidate {
  id: number;
  lord: Lord;
  time: number;
  /** Who has invited him. */
  from: string;
}

interface Science {
  type: number;
  level: number;
  /** What has been given for the next level. */
  gold: number;
  /** When the work on the next level ends, 0 while there is none. */
  end: number;
  /** What each has given so far, by his id. */
  donors: Map<number, number>;
}

export interface Alliance {
  id: number;
  name: string;
  founder: string;
  intro: string;
  notice: string;
  flag: number;
  /** Whether everybody may join without being asked. */
  open: boolean;
  members: Member[];
  applications: Candidate[];
  invitations: Candidate[];
  /** The newest first. */
  events: { text: string; time: number }[];
  /** How it stands to others, by their ids. */
  relations: Map<number, number>;
  /** Who asks for its friendship, by their ids. Until it has answered, all is as before. */
  suitors: Set<number>;
  /** On whom it has declared war, by their ids: they can't end it. */
  foes: Set<number>;
  /** When it may change a relation again. */
  settled: Map<number, number>;
  sciences: Science[];
  /** How many stages of the alliances' war it has won. */
  stages: number;
}

/** They hear when something has changed in an alliance: who belongs to it, in which rank, who wants to, who guards whom, and what was given. */
export const changes = new Set<(alliance: Alliance) => void>();
/** Whoever has changed something has his reply first. */
export const changed = (alliance: Alliance): void => later(0, () => changes.forEach((hear) => hear(alliance)));

const [LEADER, VICE, OFFICER, MEMBER] = [C.AUTHORITY_1, C.AUTHORITY_2, C.AUTHORITY_3, C.AUTHORITY_4];
/** The computer's lords think for so many seconds. */
const PACE = 4;

const computers = rivals.map(({ name }, i): Lord => ({ id: 100_000 + i, name }));
export const computerLord = (name: string): Lord | undefined => find(computers, 'name', name);
export const lordOf = (player: Player): Lord => ({ id: player.id, name: player.nickname, player });

export const reputeOf = ({ name, player }: Lord): number => (player ? purseOf(player).repute : find(rivals, 'name', name)?.repute) ?? 0;
/** Whoever has less repute gives nothing for the sciences. */
const GENEROUS = 200_000;
export const mayGive = (lord: Lord): boolean => reputeOf(lord) >= GENEROUS;
/** The place of his office among all. */
export const officeOf = (lord: Lord): number => rules.title.findLast(({ nRepute }) => nRepute <= reputeOf(lord))?.nLevel ?? 0;
export const cityCount = ({ id, player }: Lord): number => (player ? citiesOf(player).length : 2 + (id % 7));
/** How high the house stands in which a lord receives the envoys of alliances. */
export const houseOf = ({ player }: Lord): number => (player ? highestOf(player, C.BUILDING_UNION) : 10);

function create(name: string, founder: Lord, more: Partial<Alliance> = {}): Alliance {
  const alliance: Alliance = {
    id: nextId(), name, founder: founder.name, intro: '', notice: '', flag: 6, open: false, members: [{ ...founder, rank: LEADER }], applications: [], invitations: [], events: [],
    relations: new Map(), suitors: new Set(), foes: new Set(), settled: new Map(), stages: 0, sciences: rules.alliance_science_condition.map(({ nType }) => ({ type: nType, level: 0, gold: 0, end: 0, donors: new Map() })), ...more,
  };
  note(alliance, `${founder.name}创建了联盟【${name}】。`);
  return alliance;
}

/** All alliances. Those of the computer's lords are as old as the world. */
export const alliances = [...new Set(rivals.map(({ union }) => union))].filter(Boolean).map((name, i): Alliance => {
  const [first, ...others] = rivals.filter(({ union }) => union === name).map((lord) => computerLord(lord.name)!);
  const alliance = create(name, first, {
    id: i + 1, flag: i % 12, open: i % 2 === 1, stages: Math.max(0, 6 - i), intro: `${name}义士，共扶汉室。每日捐献科技，夜里同赴战场。`, notice: `${first.name}：今晚亥时开战场，各位盟友带足兵马。`,
  });
  others.forEach((lord, at) => alliance.members.push({ ...lord, rank: [VICE, OFFICER][at] ?? MEMBER }));
  alliance.sciences.forEach((science, type) => {
    science.level = Math.max(0, 9 - i - (type % 4));
    for (const { id } of alliance.members.filter(mayGive)) science.donors.set(id, 50_000 * (9 - type));
    science.gold = 50_000 * (9 - type) * Math.min(science.donors.size, 2);
  });
  return alliance;
});

/** The alliance to which a lord belongs. */
export const allianceOf = ({ id }: { id: number }): Alliance | undefined => alliances.find(({ members }) => members.some((member) => member.id === id));
export const memberOf = (alliance: Alliance, id: number): Member | undefined => find(alliance.members, 'id', id);
/** The players of an alliance. */
export const playersOf = ({ members }: Alliance): Player[] => members.flatMap(({ player }) => player ?? []);
export const allianceNamed = (name: string): Alliance | undefined => find(alliances, 'name', name);
/** The alliance to which the lord of a name belongs. */
export const allianceWith = (lord: string): Alliance | undefined => alliances.find(({ members }) => find(members, 'name', lord));
export const leaderOf = ({ members }: Alliance): Member => find(members, 'rank', LEADER)!;
/** Its leader's house says how many it can have, and what it has studied for it. */
export const roomOf = (alliance: Alliance): number => 10 + 5 * houseOf(leaderOf(alliance)) + loreOf(alliance, 'members');

/** Everybody whom its lists name. */
const listed = ({ members, applications, invitations }: Alliance): Lord[] => [...members, ...[...applications, ...invitations].map(({ lord }) => lord)];
follow('name', () => alliances.flatMap(listed));
follow('from', () => alliances.flatMap(({ invitations }) => invitations));
follow('founder', () => alliances);
renames.add((_, name) => alliances.filter((alliance) => find(listed(alliance), 'name', name)).forEach(changed));

/** How many alliances a player has founded. */
export const foundedOf = perPlayer(() => ({ count: 0 }));

/** What the login tells a player of his alliance. */
export function membership(player: Player): { nUnionId: number; strUnionName?: string; nUnionLv?: number; nAllianceCreateNum: number } {
  const alliance = allianceOf(player);
  const nAllianceCreateNum = foundedOf(player).count;
  return alliance ? { nUnionId: alliance.id, strUnionName: alliance.name, nUnionLv: memberOf(alliance, player.id)!.rank, nAllianceCreateNum } : { nUnionId: -1, nAllianceCreateNum };
}

/** All alliances by their repute, the mightiest first. */
export function board(): (Pick<Alliance, 'id' | 'name' | 'open'> & { leader: string; size: number; mark: number; rank: number })[] {
  const mark = ({ members }: Alliance): number => members.reduce((sum, member) => sum + reputeOf(member), 0);
  return alliances.map((alliance) => ({ id: alliance.id, name: alliance.name, open: alliance.open, leader: leaderOf(alliance).name, size: alliance.members.length, mark: mark(alliance), rank: 0 }))
    .sort((a, b) => b.mark - a.mark).map((entry, i) => ({ ...entry, rank: i + 1 }));
}

export function note(alliance: Alliance, text: string): void {
  alliance.events.unshift({ text, time: now() });
  changed(alliance);
}

// --- coming and going

/** Founds an alliance. Free lords hear of it and want to join; a neighbour seeks its friendship. */
export function found(player: Player, name: string): Alliance {
  const alliance = create(name, lordOf(player), { intro: `${name}初立，广纳贤士。`, notice: `${player.nickname}：欢迎各位盟友！` });
  alliances.push(alliance);
  foundedOf(player).count++;
  settle(player.id);
  for (const lord of computers.filter((each) => !allianceOf(each)).slice(-3)) apply(alliance, lord);
  const neighbour = alliances.find(({ id, members }) => id !== alliance.id && !members.some((member) => member.player));
  if (neighbour) relate(neighbour, alliance, C.UNION_RELATION_FRIEND);
  return alliance;
}

/** Candidates whom nobody needs to answer any more are forgotten. Tells whether there were any. */
export function forget(list: 'applications' | 'invitations', isSettled: (candidate: Candidate) => boolean): boolean {
  const hosts = alliances.filter((alliance) => alliance[list].some(isSettled));
  for (const host of hosts) {
    host[list] = host[list].filter((candidate) => !isSettled(candidate));
    changed(host);
  }
  return hosts.length > 0;
}

/** A lord who belongs somewhere has no open applications and invitations. */
function settle(id: number): void {
  for (const list of ['applications', 'invitations'] as const) forget(list, ({ lord }) => lord.id === id);
}

/** False where he has an alliance already, or there is no room. */
export function join(alliance: Alliance, lord: Lord): boolean {
  if (allianceOf(lord) || !alliances.includes(alliance) || alliance.members.length >= roomOf(alliance)) return false;
  settle(lord.id);
  alliance.members.push({ ...lord, rank: MEMBER });
  note(alliance, `${lord.name}加入了联盟。`);
  if (!lord.player && mayGive(lord)) later(PACE, () => memberOf(alliance, lord.id) && donate(alliance, lord, 0, Math.floor(reputeOf(lord) / 2) + 20_000));
  return true;
}

/** Who is away reads what he would have heard. */
function leaveWord({ player }: Lord, title: string, text: string): void {
  if (player?.isAway?.()) deliver(player, { from: '联盟', title, text, city: -1 });
}

/** Lets in who has applied, and tells him. */
export function admit(alliance: Alliance, lord: Lord): boolean {
  if (!join(alliance, lord)) return false;
  leaveWord(lord, `加入【${alliance.name}】`, `您加入联盟【${alliance.name}】的申请已经通过审核。`);
  lord.player?.push('NET_COMM_UNIONAPPLIEDUSERJOIN', { strName: alliance.name, nAllianceId: alliance.id });
  return true;
}

/** Its leader has one letter about each who wants to join, however often he asks. */
export function apply(alliance: Alliance, lord: Lord): void {
  const application = { id: nextId(), lord, time: now(), from: '' };
  alliance.applications.unshift(application);
  changed(alliance);
  const { player } = leaderOf(alliance);
  if (alliance.open || !player) later(alliance.open ? 0 : PACE, () => alliance.applications.includes(application) && admit(alliance, lord));
  else if (!shuns(player, lord.name)) {
    deliver(player, { from: lord.name, title: '请求入盟', text: `${lord.name}愿加入【${alliance.name}】。请在联盟管理的“审核申请”中答复。`, city: -1, matter: `${lord.id}入盟` }, Infinity);
  }
}

/** Turns down who has applied, and tells him; false where nobody has. */
export function decline(alliance: Alliance, id: number): boolean {
  const application = find(alliance.applications, 'id', id);
  const { player } = application?.lord ?? {};
  if (player) deliver(player, { from: '联盟', title: `未能加入【${alliance.name}】`, text: `联盟【${alliance.name}】谢绝了您的入盟申请。`, city: -1, matter: `${alliance.id}谢绝` });
  return forget('applications', (each) => each === application);
}

/** The computer's lords accept after a while. */
export function invite(alliance: Alliance, lord: Lord, from: string): Candidate {
  const invitation = { id: nextId(), lord, time: now(), from };
  alliance.invitations.push(invitation);
  changed(alliance);
  if (!lord.player) later(PACE, () => alliance.invitations.includes(invitation) && join(alliance, lord));
  return invitation;
}

/** Every newcomer has an invitation waiting. */
export const welcome = perPlayer((player) => {
  const host = allianceNamed('徐州');
  return host && !allianceOf(player) && invite(host, lordOf(player), leaderOf(host).name);
});

/** They hear of everybody who has left an alliance. */
export const partings = new Set<(lord: Lord) => void>();

export function part(alliance: Alliance, lord: Lord, text: string): void {
  const { id } = lord;
  // With its last member an alliance goes, and all its relations.
  if (alliance.members.length === 1) for (const other of alliances) while (bondOf(alliance, other)) unrelate(alliance, other);
  alliance.members = alliance.members.filter((member) => member.id !== id);
  note(alliance, text);
  for (const hear of partings) hear(lord);
  if (!alliance.members.length) alliances.splice(alliances.indexOf(alliance), 1);
}

/** Puts a member out, and tells him. */
export function expel(alliance: Alliance, member: Member, by: string): void {
  part(alliance, member, `${member.name}被${by}开除出联盟。`);
  leaveWord(member, `离开【${alliance.name}】`, `您被${by}开除出联盟【${alliance.name}】。`);
  member.player?.push('NET_COMM_UNIONUSERDISMISS', {});
}

export function promote(alliance: Alliance, member: Member, rank: number): void {
  const title = ['盟主', '副盟主', '盟将', '盟友'][rank - 1];
  member.rank = rank;
  note(alliance, `${member.name}成为${title}。`);
  leaveWord(member, `联盟职位变更：${title}`, `您现在是【${alliance.name}】联盟的${title}。`);
  member.player?.push('NET_COMM_UNIONLVCHANGE', { nRight: rank });
}

/** The leader becomes a plain member. */
export function handOver(alliance: Alliance, heir: Member): void {
  leaderOf(alliance).rank = MEMBER;
  promote(alliance, heir, LEADER);
}

// --- diplomacy

/** How an alliance stands to another as its envoys see it: a friendship that is asked for comes first. */
export function bondOf(alliance: Alliance, other: Alliance): number | undefined {
  if (other.suitors.has(alliance.id)) return C.UNION_RELATION_APPLY_FRIEND;
  return alliance.suitors.has(other.id) ? C.UNION_RELATION_REQUEST_FRIEND : alliance.relations.get(other.id);
}

/** How two alliances stand to each other from now on, whatever was asked for; without a relation they have none. */
function setRelation(alliance: Alliance, other: Alliance, relation?: number): void {
  for (const [one, two] of [[alliance, other], [other, alliance]]) {
    one.suitors.delete(two.id);
    if (relation !== C.UNION_RELATION_HOSTILE) one.foes.delete(two.id);
    if (relation) one.relations.set(two.id, relation);
    else one.relations.delete(two.id);
    changed(one);
  }
}

/** What the leader of another alliance reads, since it changes who may attack whom. */
const ENVOYS = {
  求结友盟: '愿与贵盟结为友盟，从此互不攻打。请在联盟外交中答复。',
  结为友盟: '已与贵盟结为友盟，从此互不攻打。',
  谢绝友盟: '暂不与贵盟结为友盟，往来一如从前。',
  解除友盟: '与贵盟不再是友盟，请各城自行防备。',
  宣布中立: '与贵盟从此中立，各城互不攻打。',
  不再中立: '与贵盟不再中立，请各城自行防备。',
  宣布敌对: '与贵盟从此为敌，请各城严加防守。',
} as const;

function send(alliance: Alliance, other: Alliance, news: keyof typeof ENVOYS): void {
  const { player } = leaderOf(other);
  const name = `【${alliance.name}】`;
  if (player) deliver(player, { from: leaderOf(alliance).name, title: name + news, text: name + ENVOYS[news], city: -1, matter: alliance.id + news });
}

/** Declares a relation. Friendship has to be answered, which whoever has asked for it himself has done; the computer's leaders agree after a while. */
export function relate(alliance: Alliance, other: Alliance, relation: number): void {
  const asks = relation === C.UNION_RELATION_FRIEND;
  if (bondOf(alliance, other) === relation || (asks && answerFriend(alliance, other, true))) return;
  if (!asks) {
    setRelation(alliance, other, relation);
    if (relation === C.UNION_RELATION_HOSTILE) alliance.foes.add(other.id);
    return send(alliance, other, relation === C.UNION_RELATION_HOSTILE ? '宣布敌对' : '宣布中立');
  }
  other.suitors.add(alliance.id);
  for (const one of [alliance, other]) changed(one);
  send(alliance, other, '求结友盟');
  if (!leaderOf(other).player) later(PACE, () => answerFriend(other, alliance, true));
}

/** False where nobody has asked. */
export function answerFriend(alliance: Alliance, other: Alliance, yes: boolean): boolean {
  if (!alliance.suitors.has(other.id)) return false;
  setRelation(alliance, other, yes ? C.UNION_RELATION_FRIEND : alliance.relations.get(other.id));
  send(alliance, other, yes ? '结为友盟' : '谢绝友盟');
  return true;
}

/** Ends a relation; where friendship is only asked for, no more than that. */
export function unrelate(alliance: Alliance, other: Alliance): void {
  const relation = alliance.relations.get(other.id);
  if (bondOf(alliance, other) !== relation) return setRelation(alliance, other, relation);
  setRelation(alliance, other);
  if (relation === C.UNION_RELATION_FRIEND) send(alliance, other, '解除友盟');
  if (relation === C.UNION_RELATION_NEUTRAL) send(alliance, other, '不再中立');
}

// --- sciences

/** What each alliance studies, by the types of its sciences. */
export const LORE = { rice: 0, wood: 1, iron: 2, horses: 3, taxes: 4, attack: 5, defence: 6, healing: 7, members: 8 } as const;

/** What a science of an alliance does at its level. */
function loreOf(alliance: Alliance | undefined, lore: keyof typeof LORE): number {
  const level = (alliance && find(sciencesOf(alliance), 'type', LORE[lore])?.level) ?? 0;
  return Number(find(rules.alliance_science_condition, 'nType', LORE[lore])?.arrRule[level - 1]?.nUsage ?? 0);
}
/** What a lord has of the sciences of his alliance, in percent. */
export const allied = (player: Player, lore: keyof typeof LORE): number => loreOf(allianceOf(player), lore);

/** What the next level costs, and how long it takes; nothing at the highest. */
function nextLevel({ type, level }: Science): { nGold: number; nTime: number } | undefined {
  const rule = find(rules.alliance_science_condition, 'nType', type)!;
  return level < rule.nTopLv ? rule.arrRule[level] : undefined;
}

/** The gold that is still to be given for its next level; none at the highest, and while it is studied. */
export const lackOf = (science: Science): number => (science.end ? 0 : Math.max((nextLevel(science)?.nGold ?? 0) - science.gold, 0));

/** The sciences as they stand by now. */
export function sciencesOf(alliance: Alliance): Science[] {
  for (const science of alliance.sciences.filter(({ end }) => isOver(end))) {
    Object.assign(science, { end: 0, gold: 0, level: science.level + 1 });
    for (const player of playersOf(alliance)) player.push('NET_COMM_UNIONSCIENCEUPCOMPLETE', { nType: science.type });
  }
  return alliance.sciences;
}

/** Takes a gift for a science, never more than it lacks, and tells how much that was. Once all is there the work begins. */
export function donate(alliance: Alliance, { id }: Lord, type: number, gold: number): number {
  const science = find(sciencesOf(alliance), 'type', type);
  const taken = science ? Math.min(gold, lackOf(science)) : 0;
  if (!science || !taken) return 0;
  const next = nextLevel(science)!;
  science.gold += taken;
  science.donors.set(id, (science.donors.get(id) ?? 0) + taken);
  changed(alliance);
  if (science.gold >= next.nGold) {
    science.end = now() + next.nTime;
    later(next.nTime, () => sciencesOf(alliance));
    // The giver hears first that his gift has come.
    later(0, () => playersOf(alliance).forEach((player) => player.push('NET_COMM_UNIONSCIENCEUPGRADE', { nType: type, nGold: science.gold, nDelay: left(science.end) })));
  }
  return taken;
}

/** Where the computer leads, who gives rises by one rank, and leads himself in the end. */
export function thank(alliance: Alliance, id: number): void {
  later(PACE, () => {
    const member = memberOf(alliance, id);
    if (!member || member.rank === LEADER || leaderOf(alliance).player) return;
    if (member.rank === VICE) handOver(alliance, member);
    else promote(alliance, member, member.rank - 1);
  });
}
