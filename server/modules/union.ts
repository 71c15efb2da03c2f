/*
 * Answers what players ask about alliances: founding, invitations, applications, ranks, leaving,
 * relations, donations to sciences, and garrisons. A handler finds the player's alliance, through
 * office where rank matters, checks the request, and leaves the change itself mostly to the unions
 * module. Screens that must stay current go through two Shown objects, one for members and one for
 * free lords, and the changes listeners renew them whenever an alliance reports a change.
 */
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { FOUNDING_GOLD } from '../../src/rules/limits.ts';
import type { Accounts } from '../world/accounts.ts';
import type { Answers } from '../answers.ts';
import { cities, citiesOf } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { isCompany } from '../world/company.ts';
import { shuns } from '../lords/circle.ts';
import { mayToday, owns, spend } from '../lords/economy.ts';
import { find, give, left, take } from '../lords/estate.ts';
import { deliver } from '../lords/letters.ts';
import { isLocked } from '../lords/lock.ts';
import { garrisonsIn, garrisonsOf, rally, termsOf } from '../war/garrisons.ts';
import { sendHome } from '../war/marches.ts';
import { pageOf } from '../world/pages.ts';
import type { Player } from '../world/player.ts';
import { Shown } from '../world/shown.ts';
import { raidsOf } from '../war/raids.ts';
import { rewardOf } from '../lords/rewards.ts';
import {
  admit, allianceNamed, allianceOf, alliances, answerFriend, apply, board, bondOf, changed, changes, cityCount, computerLord, decline, donate, expel, forget, found, foundedOf, handOver, houseOf, invite, join, lackOf, leaderOf, lordOf,
  mayGive, memberOf, note, part, playersOf, promote, relate, reputeOf, roomOf, sciencesOf, thank, unrelate, welcome, type Alliance, type Lord, type Member,
} from '../lords/unions.ts';
import { standingOf } from '../lords/standing.ts';

const PAGE = 10;
const GIFTS_A_DAY = 3;
/** Relations with the same alliance change at most once in so many seconds. */
const REST = 60;
/** The other alliance holds to the war that it has declared: only friendship ends it. */
const AT_WAR = -5;

/** The player's own alliance and his place in it; `most` is the lowest rank that may do it. */
function office(player: Player, most = C.AUTHORITY_4): { alliance: Alliance; self: Member } | undefined {
  const alliance = allianceOf(player);
  const self = alliance && memberOf(alliance, player.id)!;
  // A lower number is a higher rank. The default AUTHORITY_4 lets ordinary members through,
  // AUTHORITY_1 only the leader. The result is undefined both without an alliance and with too low
  // a rank.
  return self && self.rank <= most ? { alliance, self } : undefined;
}

const lordNamed = (name: string, accounts: Accounts): Lord | undefined => {
  const player = accounts.byNickname(name);
  return player ? lordOf(player) : computerLord(name);
};
/**
 * Looked up by name alone, because a computer lord has a name but no player object.
 */
const standing = ({ name }: Lord, accounts: Accounts) => {
  const { nMark, nRank } = standingOf({ nickname: name }, accounts);
  return { strName: name, nMark, nRank };
};
const placeOf = ({ id }: Alliance) => find(board(), 'id', id)!;
/** The alliances with a relation, and which. */
const related = (alliance: Alliance) => board().flatMap((other) => {
  const nType = bondOf(alliance, find(alliances, 'id', other.id)!);
  return nType ? [{ ...neighbour(other), nType }] : [];
});
const neighbour = ({ id, name, rank, size, leader, mark }: ReturnType<typeof board>[number]) => ({ nAllianceId: id, strName: name, nRank: rank, nMemberNum: size, strLeader: leader, nMark: mark });

/** What the members see of their alliance and its garrisons. */
const shown = new Shown();
// Only viewers who are members of the changed alliance are renewed; the others would see nothing
// new.
changes.add((alliance) => shown.renew(({ id }) => !!memberOf(alliance, id)));
/** What free lords see: who invites them, and whom they have asked. */
const offers = new Shown();
// Invitations and applications lie with the alliances, so a change in one may concern a free lord
// anywhere, and all of them are renewed.
changes.add(() => offers.renew((player) => !allianceOf(player)));

function membersOf(player: Player, accounts: Accounts) {
  // The spread makes a copy, since sort works in place and would reorder the alliance's own list.
  // The leader's rank comes first, and within a rank the higher repute; without an alliance the
  // list is empty.
  const members = [...allianceOf(player)?.members ?? []].sort((a, b) => a.rank - b.rank || reputeOf(b) - reputeOf(a));
  return { arr: members.map((member) => ({ nId: member.id, nUnionLv: member.rank, nCityNum: cityCount(member), ...standing(member, accounts) })) };
}

/** How an alliance presents itself to its members. */
function profileOf(alliance: Alliance) {
  const { founder, members, intro, notice, flag, open } = alliance;
  const { rank, mark } = placeOf(alliance);
  // A player counts only when isAway exists and answers false. Computer lords have no such state,
  // so their id decides: 7 and 8 count as awake, 6 does not, which makes about two in three.
  const awake = members.filter(({ player, id }) => (player ? player.isAway?.() === false : id % 3)).length;
  return {
    strCreater: founder, strLeader: leaderOf(alliance).name, nMemberNum: members.length, nMemberMax: roomOf(alliance), nOnlineNum: awake, nRank: rank, nMark: mark, strIntro: intro,
    strNotice: notice, nColor: flag, nIsApplyPass: Number(open),
  };
}

/**
 * Success is 0 in many of these answers, but 1 for a withdrawn application, an answered friendship
 * and a donation. Keep each handler's own numbers when changing one.
 */
export default {
  NET_COMM_UNIONCREATNEW: (player, { city, name: strName }) => {
    const no = (nResult: number) => ({ nCityId: city, strName, nResult });
    const boxes = foundedOf(player).count;
    if (houseOf(lordOf(player)) < 2) return no(-3);
    if (allianceNamed(strName)) return no(-12);
    // spend is the last condition, so a refusal costs nothing. With a count of 0 the inner spread
    // adds nothing and only gold is due; with a count of 2 the city's gold and 2 of PROP_YGBH are
    // due together.
    if (allianceOf(player) || !strName.trim() || !spend(player, { nGold: FOUNDING_GOLD, ...(boxes && { nProp: { _: C.PROP_YGBH, $: { num: boxes } } }) }, city)) return no(-1);
    return { nCityId: city, strName, nId: found(player, strName).id, nResult: 0 };
  },
  // The alliance is looked up again inside the callback, so that an answer built later shows the
  // alliance as it is then. A free lord gets no answer.
  NET_COMM_UNIONINFO: (player) => allianceOf(player) && shown.show(player, 'NET_COMM_UNIONINFO', () => profileOf(allianceOf(player)!)),
  NET_COMM_UNIONMEMBERLIST: (player, _request, accounts) => shown.show(player, 'NET_COMM_UNIONMEMBERLIST', () => membersOf(player, accounts)),
  // The page goes to pageOf as it comes, while the list of applications adds 1 to its own first.
  NET_COMM_UNIONEVENTLIST: (player, { page }) => pageOf(allianceOf(player)?.events ?? [], page, PAGE, ({ text, time }) => ({ strName: text, time })),
  NET_COMM_UNIONREPORTLIST: (player, { type }) => {
    const alliance = allianceOf(player);
    return { arr: alliance ? raidsOf(alliance).filter(({ nType }) => nType === type) : [] };
  },
  NET_COMM_UNIONREPORTDETAIL: (player, { id }) => {
    const alliance = allianceOf(player);
    return { nReportId: id, strContent: alliance && find(raidsOf(alliance), 'nId', id)?.text };
  },
  NET_COMM_UNIONINTROCHANGE: (player, { name: strName, intro, bulletin: notice, color: flag, isApplyPass }) => {
    const alliance = office(player, C.AUTHORITY_1)?.alliance;
    if (!alliance) return { nResult: -2 };
    // A name that nobody has falls back to the player's own alliance and passes, and so does the
    // unchanged name; only a name held by another alliance is refused.
    if ((allianceNamed(strName) ?? alliance) !== alliance) return { nResult: -12 };
    if (!strName.trim()) return { nResult: -1 };
    Object.assign(alliance, { name: strName, intro, notice, flag, open: !!isApplyPass });
    for (const ally of playersOf(alliance)) if (ally !== player) ally.push('NET_COMM_UNIONINTROCHANGE', { strName, nResult: 0 });
    // Alliances with a bond to this one show its name in their lists of relations, so they are
    // renewed too.
    for (const other of alliances) if (other === alliance || bondOf(other, alliance)) changed(other);
    return { strName, nResult: 0 };
  },
  NET_COMM_UNIONLETTERSEND: (player, { title, content: text }) => {
    const alliance = allianceOf(player);
    // One item pays for the whole letter, however many members receive it.
    if (!alliance || !take(player, C.PROP_CHUANYINFU)) return { nResult: -1 };
    for (const ally of playersOf(alliance)) if (ally !== player && !shuns(ally, player.nickname)) deliver(ally, { from: player.nickname, title, text, city: citiesOf(player)[0].id });
    return { nResult: 0 };
  },
  NET_COMM_UNIONLISTDETAIL: (_player, { id }) => {
    const alliance = find(alliances, 'id', id);
    if (!alliance) return { nAllianceId: -1 };
    const { rank, mark, size, leader } = placeOf(alliance);
    return { nAllianceId: id, strCreater: alliance.founder, strLeader: leader, nMemberNum: size, nMemberMax: roomOf(alliance), nRank: rank, nMark: mark, strIntro: alliance.intro };
  },

  NET_COMM_UNIONINVITESEND: (player, { name }, accounts) => {
    const alliance = office(player, C.AUTHORITY_3)?.alliance;
    const guest = lordNamed(name, accounts);
    if (!alliance) return { nResult: -1 };
    if (!guest) return { nResult: -13 };
    if (allianceOf(guest)) return { nResult: -22 };
    if (alliance.invitations.some(({ lord }) => lord.id === guest.id)) return { nResult: -23 };
    if (houseOf(guest) < 1) return { nResult: -3 };
    // The answer is the same as for a missing office, so it does not tell the sender that he is
    // shunned.
    if (guest.player && shuns(guest.player, player.nickname)) return { nResult: -1 };
    const { id, time } = invite(alliance, guest, player.nickname);
    const text = `【${alliance.name}】诚邀主公共图大业，请在联盟的邀请中答复。`;
    if (guest.player) deliver(guest.player, { from: player.nickname, title: `邀请您加入【${alliance.name}】`, text, city: citiesOf(player)[0].id, matter: `${alliance.id}邀请` });
    return { nId: id, time, nResult: 0, ...standing(guest, accounts) };
  },
  NET_COMM_UNIONINVITECANCEL: (player, { id: nId }) => {
    const alliance = office(player, C.AUTHORITY_3)?.alliance;
    if (!alliance) return { nId, nResult: -2 };
    const invitation = find(alliance.invitations, 'id', nId);
    // The invitation is looked for only in the player's own alliance. If it is not there,
    // invitation is undefined, no entry equals it, nothing is forgotten, and the answer is -9.
    return { nId, nResult: forget('invitations', (each) => each === invitation) ? 0 : -9 };
  },
  NET_COMM_UNIONINVITELIST: (player, _request, accounts) => shown.show(player, 'NET_COMM_UNIONINVITELIST', () => ({
    arr: (allianceOf(player)?.invitations ?? []).map(({ id, lord, from, time }) => ({ nId: id, strInviteFrom: from, time, ...standing(lord, accounts) })),
  })),
  NET_COMM_UNIONINVITERECEIVED: (player) => {
    welcome(player);
    // Each alliance is searched for invitations to this lord. Those from people he shuns are
    // hidden, not removed; the alliance is carried along with each one because the sort mixes
    // them.
    return offers.show(player, 'NET_COMM_UNIONINVITERECEIVED', () => ({
      // What players write to him stands above what every newcomer gets, the newest first.
      arr: alliances.flatMap((alliance) => alliance.invitations.filter(({ lord, from }) => lord.id === player.id && !shuns(player, from)).map((invitation) => ({ ...invitation, alliance })))
        .sort((a, b) => Number(isCompany(a.from)) - Number(isCompany(b.from)) || b.time - a.time).map(({ id, alliance }) => {
          const { name, size, mark, rank } = placeOf(alliance);
          return { nInviteId: id, strName: name, nMemberNum: size, nMark: mark, nRank: rank };
        }),
    }));
  },
  NET_COMM_UNIONINVITEACCEPT: (player, { id }) => {
    // Both the id and the invited lord must match, so nobody can accept an invitation meant for
    // someone else.
    const host = alliances.find(({ invitations }) => invitations.some((each) => each.id === id && each.lord.id === player.id));
    return host && join(host, lordOf(player)) ? { nResult: 0, strName: host.name, nAllinceId: host.id } : { nResult: -1 };
  },

  NET_COMM_UNIONRANKINGJOINAPPLY: (player, { id }) => {
    const alliance = find(alliances, 'id', id);
    if (!alliance || allianceOf(player)) return { nResult: -1 };
    if (houseOf(lordOf(player)) < 1) return { nResult: -3 };
    if (alliance.applications.some(({ lord }) => lord.id === player.id)) return { nResult: -2 };
    apply(alliance, lordOf(player));
    return { nResult: 0 };
  },
  // The test on lord.id lets a lord withdraw only his own applications. The answer is 1 when one
  // was removed and 0 when none was.
  NET_COMM_UNIONAPPLYCANCEL: (player, { id }) => ({ nResult: Number(forget('applications', (each) => each.id === id && each.lord.id === player.id)) }),
  NET_COMM_UNIONAPPLYINFO: (player) => offers.show(player, 'NET_COMM_UNIONAPPLYINFO', () => ({
    arr: alliances.flatMap(({ name, applications }) => applications.filter(({ lord }) => lord.id === player.id).map(({ id }) => ({ nApplyId: id, strName: name }))),
  })),
  /** The pages count from 0. */
  NET_COMM_UNIONAPPLIEDPAGE: (player, { page }, accounts) => shown.show(player, 'NET_COMM_UNIONAPPLIEDPAGE', () =>
    pageOf(office(player, C.AUTHORITY_3)?.alliance.applications ?? [], page + 1, PAGE, ({ id, lord, time }) => ({ nApplyId: id, nCity: cityCount(lord), nApplyTime: time, ...standing(lord, accounts) }))),
  NET_COMM_UNIONAPPLIEDACCEPT: (player, { id }) => {
    const alliance = office(player, C.AUTHORITY_3)?.alliance;
    if (!alliance) return { nResult: -1 };
    const application = find(alliance.applications, 'id', id);
    if (!application) return { nResult: -11 };
    return { nResult: admit(alliance, application.lord) ? 0 : -4 };
  },
  NET_COMM_UNIONAPPLIEDREJECT: (player, { id }) => {
    const alliance = office(player, C.AUTHORITY_3)?.alliance;
    if (!alliance) return { nResult: -1 };
    return { nResult: decline(alliance, id) ? 0 : -11 };
  },

  NET_COMM_UNIONAUTHORITYCHANGE: (player, { id, right: rank }) => {
    const own = office(player, C.AUTHORITY_3);
    const member = own && memberOf(own.alliance, id);
    if (!member) return { nResult: own ? -1 : -2 };
    // Both the member's present rank and the new one must lie below the officer's own. A holder of
    // AUTHORITY_2 can move members between AUTHORITY_3 and AUTHORITY_4, but cannot touch an equal,
    // raise anyone to his own rank, or change himself.
    if (own.self.rank >= member.rank || own.self.rank >= rank) return { nResult: -2 };
    if (rank > C.AUTHORITY_4) return { nResult: -1 };
    if (member.rank !== rank) promote(own.alliance, member, rank);
    return { nResult: 0 };
  },
  NET_COMM_UNIONAUTHORITYDISMISS: (player, { id }) => {
    const own = office(player, C.AUTHORITY_3);
    const member = own && memberOf(own.alliance, id);
    if (!member) return { nResult: own ? -1 : -2 };
    if (own.self.rank >= member.rank) return { nResult: -2 };
    // Officers must first be lowered to AUTHORITY_4 before they can be expelled.
    if (member.rank < C.AUTHORITY_4) return { nResult: -3 };
    expel(own.alliance, member, player.nickname);
    return { nResult: 0 };
  },
  NET_COMM_UNIONLEADERCHANGE: (player, { name }) => {
    const own = office(player, C.AUTHORITY_1);
    if (!own) return { nResult: -2 };
    const heir = find(own.alliance.members, 'name', name);
    if (!heir) return { nResult: -13 };
    if (heir === own.self) return { nResult: -1 };
    // A player must have a house at least as high as the leader's; a computer lord is exempt from
    // this test.
    if (heir.player && houseOf(heir) < houseOf(own.self)) return { nResult: -3 };
    handOver(own.alliance, heir);
    return { nResult: 0 };
  },
  NET_COMM_UNIONRESIGN: (player) => {
    const own = office(player, C.AUTHORITY_3);
    if (!own) return { nResult: -1 };
    // A leader cannot simply step down, which would leave the alliance without one; he hands it
    // over first.
    if (own.self.rank === C.AUTHORITY_1) return { nResult: -15 };
    own.self.rank = C.AUTHORITY_4;
    note(own.alliance, `${player.nickname}辞去了职务。`);
    return { nResult: 0 };
  },
  NET_COMM_UNIONEXIT: (player, { password }) => {
    const own = office(player);
    if (!own) return { nResult: -1 };
    if (isLocked(player, 'bUnionLeave', password)) return { nResult: -100 };
    if (own.self.rank < C.AUTHORITY_4) return { nResult: -3 };
    // Garrisons bind in both directions: the player may have none standing elsewhere, and the next
    // check wants none left in his own cities.
    if (garrisonsOf(player).length) return { nResult: -17 };
    if (citiesOf(player).some(({ id }) => garrisonsIn(id).length)) return { nResult: -27 };
    part(own.alliance, own.self, `${player.nickname}退出了联盟。`);
    return { nResult: 0 };
  },
  NET_COMM_UNIONDISBAND: (player, { password }) => {
    const own = office(player, C.AUTHORITY_1);
    if (isLocked(player, 'bUnionLeave', password)) return { nResult: -100 };
    // Without the leader's office own is undefined, and undefined !== 1 refuses as well. Past this
    // line own is certain and the leader is the last member.
    if (own?.alliance.members.length !== 1) return { nResult: -1 };
    part(own.alliance, own.self, '');
    return { nResult: 0 };
  },

  NET_COMM_UNIONDIPLOMACY: (player) => {
    const alliance = allianceOf(player);
    return { arr: alliance ? related(alliance) : [] };
  },
  // The same list as NET_COMM_UNIONDIPLOMACY, but asked for through shown, so it is renewed when
  // the alliance changes.
  NET_COMM_UNIONDIPLOMACYLIST: (player) => shown.show(player, 'NET_COMM_UNIONDIPLOMACYLIST', () => {
    const alliance = allianceOf(player);
    return { arr: alliance ? related(alliance) : [] };
  }),
  /** The positions count from 1, and the last is not wanted any more. */
  NET_COMM_UNIONOTHERDIPLOMACYLIST: (player, { start, end }) => {
    const alliance = allianceOf(player);
    const others = board().filter(({ id }) => !alliance || !bondOf(alliance, find(alliances, 'id', id)!));
    // A start of 1 and an end of 11 become slice(0, 10), which gives the positions 1 to 10.
    // totalNum counts the whole filtered list.
    return { totalNum: others.length, arr: others.slice(start - 1, end - 1).map(neighbour) };
  },
  NET_COMM_UNIONDIPLOMACYADD: (player, { id, type: nType }) => {
    const alliance = office(player, C.AUTHORITY_2)?.alliance;
    const other = find(alliances, 'id', id);
    if (!alliance) return { nType, nResult: -2 };
    if (!other) return { nType, nResult: -4 };
    if (other === alliance) return { nType, nResult: -20 };
    // The seconds still to wait. A change made at 1000 sets 1060, so at 1040 the answer is -3 with
    // an nTime of 20.
    const nTime = left(alliance.settled.get(id) ?? 0);
    if (nTime) return { nType, nResult: -3, nTime };
    if (![C.UNION_RELATION_FRIEND, C.UNION_RELATION_NEUTRAL, C.UNION_RELATION_HOSTILE].includes(nType)) return { nType, nResult: -1 };
    if (nType === C.UNION_RELATION_NEUTRAL && other.foes.has(alliance.id)) return { nType, nResult: AT_WAR };
    alliance.settled.set(id, now() + REST);
    relate(alliance, other, nType);
    return { nType, nResult: 0 };
  },
  NET_COMM_UNIONDIPLOMACYDELETE: (player, { id }) => {
    const alliance = office(player, C.AUTHORITY_2)?.alliance;
    const other = find(alliances, 'id', id);
    if (!alliance) return { nResult: -2 };
    if (!other || !bondOf(alliance, other)) return { nResult: -1 };
    // Hostility can be dropped only when the other side does not count this alliance among its
    // foes.
    if (bondOf(alliance, other) === C.UNION_RELATION_HOSTILE && other.foes.has(alliance.id)) return { nResult: AT_WAR };
    unrelate(alliance, other);
    return { nResult: 0 };
  },
  NET_COMM_UNIONDIPLOMACYAPPLY: (player, { id, type: yes }) => {
    const alliance = office(player, C.AUTHORITY_2)?.alliance;
    const other = find(alliances, 'id', id);
    return { nResult: Number(!!alliance && !!other && answerFriend(alliance, other, yes === 1)) };
  },

  NET_COMM_UNIONSCIENCEINFO: (player) => {
    const alliance = allianceOf(player);
    // An end above 0 marks a science that is being raised, and nDelay is the time it still needs.
    return { arr: alliance ? sciencesOf(alliance).map(({ type, level, end }) => ({ nType: type, nLevel: level, nState: Number(end > 0), nDelay: left(end) })) : [] };
  },
  NET_COMM_UNIONSCIENCEDONATELIST: (player, { type: nType }) => shown.show(player, 'NET_COMM_UNIONSCIENCEDONATELIST', () => {
    const alliance = allianceOf(player);
    const science = alliance && find(sciencesOf(alliance), 'type', nType);
    return {
      nType, nGold: science?.gold,
      arr: [...science?.donors ?? []].sort(([, a], [, b]) => b - a).flatMap(([id, nDonated]) => {
        // A donor who has left the alliance is still among the donors but is no member, so he is
        // dropped from the list.
        const member = memberOf(alliance!, id);
        return member ? [{ nUserId: id, strName: member.name, nDonated, nLevel: member.rank, nMark: reputeOf(member), nCity: cityCount(member) }] : [];
      }),
    };
  }),
  NET_COMM_UNIONSCIENCETODONATE: (player, { city: nCityId, type: nScienceType, num: gold }) => {
    const no = (nResult: number) => ({ nCityId, nScienceType, nResult });
    const own = office(player);
    const science = own && find(sciencesOf(own.alliance), 'type', nScienceType);
    // Written as a negation so that NaN or a missing amount is refused too; gold < 1 would let
    // both pass.
    if (!science || !(gold >= 1)) return no(-1);
    if (science.end) return no(-3);
    // Never more than the science still lacks: 5000.7 offered where 3000 is lacking gives 3000,
    // and 800.9 gives 800.
    const wanted = Math.min(Math.floor(gold), lackOf(science));
    if (!wanted) return no(-1);
    if (!mayGive(own.self)) return no(-4);
    if (!owns(player, { nGold: wanted }, nCityId)) return no(-2);
    // Asked last of the checks, so a gift refused above, for lack of gold for instance, never
    // reaches the day's limit of three.
    if (!mayToday(player, 'donation', GIFTS_A_DAY)) return no(-5);
    spend(player, { nGold: wanted }, nCityId);
    donate(own.alliance, own.self, nScienceType, wanted);
    thank(own.alliance, player.id);
    // There may be no reward; nothing is given then, and nPropNum is 0.
    const reward = rewardOf(player, wanted);
    if (reward) give(player, reward);
    return { nCityId, nScienceType, nDonated: wanted, nPropType: reward, nPropNum: Number(!!reward), nResult: 1 };
  },

  NET_COMM_UNIONGARRISONINFO: (player, { city }) => shown.show(player, 'NET_COMM_UNIONGARRISONINFO', () => ({
    cityId: city,
    arr: rally(city).map(({ id, owner, general, source, since }) => ({
      nId: id, strOwnerName: owner, strGenName: general.strName, nArmType: general.nArmType, nArmNum: general.nArmsNum, city: source, time: since, length: now() - since,
    })),
  })),
  NET_COMM_GARRISONREPATRIATE: (player, { city, id }) => {
    const garrison = find(garrisonsIn(city), 'id', id);
    // His lord was faster; the list is asked for again.
    if (!garrison) return { nDBId: id, nDelay: 0 };
    const march = sendHome(garrison, player);
    // If no march comes of it, the garrison's own id and a delay of 600 stand in.
    return { num: 1, nDBId: march?.id ?? id, strEnemyName: garrison.owner, nSrcCityId: city, nTarCityId: garrison.source, strSrcCityName: cities.get(city)?.name, nDelay: march?.leg ?? 600 };
  },
  NET_COMM_GARRISONSETPERMIT: (player, { city, permit }) => {
    // termsOf hands out the city's own terms, so writing to the field is enough to change what the
    // settings request reads later.
    termsOf(city).permit = permit;
    return { nCity: city, bSetOn: permit };
  },
  NET_COMM_GARRISONSETDEFENCE: (player, { city, permit: defence }) => {
    termsOf(city).defence = defence;
  },
  NET_COMM_GARRISONGETSETTING: (_player, { city }) => ({ nCity: city, bPermitOn: termsOf(city).permit, bDefenceOn: termsOf(city).defence }),
} satisfies Answers;
