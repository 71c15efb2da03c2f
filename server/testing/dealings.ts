/*
 * Builds, for one lord facing another, the requests he could make, grouped by theme. Each entry is
 * a function that draws its values at random when it is called, from the lord's belongings, the
 * shared world and the lists he has read. A value that cannot be found comes out undefined, which
 * marks the request as one not to be made. Some choices are drawn once, when the table is built,
 * and shared by its entries, while the rest are drawn afresh, so a table kept for long mixes old
 * picks with the present state.
 */
import { rules } from '../../data/rules';
import type { Asked, RequestName } from '../../src/net/messages';
import { cellAt, cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { circleOf } from '../lords/circle';
import { piecesOf } from '../lords/equipment';
import { generalsOf } from '../lords/estate';
import { harnessOf } from '../lords/harness';
import { horsesOf } from '../lords/horses';
import { allianceOf, alliances, leaderOf, playersOf } from '../lords/unions';
import escort from '../modules/escort';
import trade from '../modules/trade';
import { garrisonsIn, garrisonsOf } from '../war/garrisons';
import { lands, landsOf } from '../war/lands';
import { marchesOf } from '../war/marches';
import { seats } from '../war/realm';
import { stayOf } from '../war/rooms';
import { anyOf, below } from '../world/chance';
import { citiesOf } from '../world/cities';
import { allPlaces } from '../world/map';
import type { Player } from '../world/player';

/** One of them; where there is none, somebody whom no request can name. */
const one = <T extends object>(list: readonly T[], fits: (item: T) => boolean = () => true): Partial<T> => anyOf(list.filter(fits)) ?? {};

/** What a request says; a lord who has nothing to say in its place does not ask. */
type Said<N extends RequestName> = { [K in keyof Asked<N>]: Asked<N>[K] | undefined };
/**
 * Functions rather than values, so that a request is filled from the state of the moment at which
 * it is asked, and two calls can differ.
 */
type Dealings = { readonly [N in RequestName]?: () => Said<N> };
/** What they do of an evening, one after the other. */
export const themes = ['contests', 'market', 'names', 'allies', 'lands'] as const;
/**
 * Derived from the list above, so a theme added there must also get its table in dealingsOf before
 * this compiles.
 */
export type Theme = (typeof themes)[number];
/** What a lord has read in the open lists, perhaps long ago. */
export type Read = Partial<Record<RequestName, any[]>>;

/** What a lord can do to another, or to the world that they share: things of one kind for a while, so that they meet. What comes first is done most. On the `meadow` there is room for a few. */
export function dealingsOf(lord: Player, other: Player, city: number, read: Read, meadow: readonly { x: number; y: number }[]): Readonly<Record<Theme, Dealings>> {
  const [x, y] = cellAt(city);
  // Drawn once, so all the entries that need a free cell name the same one until the table is
  // built anew. The meadow must not be empty, as the land entries read its coordinates directly.
  const spot = anyOf(meadow);
  // The list is fixed when the table is built: a general who leaves or comes home later does not
  // alter it. His place and soldiers, however, are looked at only when a troop is chosen.
  const here = generalsOf(lord).filter(({ nCity, nState }) => nCity === city && !nState);
  const troop = (): number[] | undefined => {
    const ready = here.filter(({ nPos, nArmsNum }) => nPos >= 0 && nArmsNum).map(({ nId }) => nId);
    // Takes one to four generals from the front of the list, or fewer if fewer are ready: with
    // three ready and a draw of 3, slice asks for four and gives three. An empty troop becomes
    // undefined rather than an empty list, so that a request which needs soldiers is dropped.
    return ready.length ? ready.slice(0, 1 + below(4)) : undefined;
  };
  // Unlike a troop, an errand needs only an idle general in the city, with or without soldiers or
  // a place.
  const errand = () => one(here).nId;
  const alliance = allianceOf(lord);
  // Both are drawn once for the whole table. His own pick may be the very city he acts from.
  const [foreign, own] = [one(citiesOf(other)).id, one(citiesOf(lord)).id];
  const neighbour = (): number | undefined => {
    // The distance is a straight line in cells: 6 across and 6 down is about 8.5 and counts as
    // near, 7 and 6 is about 9.2 and does not.
    const place = one(allPlaces(), (each) => Math.hypot(each.x - x, each.y - y) < 9);
    return place.x && cellId(place.x, place.y!);
  };
  // Cities of the other members only. Without an alliance the list is empty and the id undefined.
  const ally = () => one(alliance ? playersOf(alliance).filter((each) => each !== lord).flatMap(citiesOf) : []).id;
  // The marches listed for a lord can be led by others too. True picks one that he leads himself,
  // false one led by somebody else.
  const march = (isHis: boolean) => one([...marchesOf(lord).values()], (each) => (each.lord === lord) === isHis).id;
  const land = (...kinds: number[]): [x: number | undefined, y: number | undefined] => {
    // With no land of the wanted kinds the empty pair leaves the id undefined, and both
    // coordinates follow, so the request is not made.
    const [id] = anyOf(landsOf(lord).filter(([, { kind }]) => kinds.includes(kind))) ?? [];
    return id ? cellAt(id) : [undefined, undefined];
  };
  // There are only ten names to an account, so the same lord comes back to a name he has used
  // before.
  const name = () => `${lord.account}${'甲乙丙丁戊己庚辛壬癸'[below(10)]}`;
  // An alliance led by a player always qualifies. Each of the others gets in only on a draw of 0
  // out of 40, decided anew for each alliance at each call, so often there is no host when no
  // player leads one.
  const host = () => one(alliances, (each) => !!leaderOf(each).player || !below(40)).id;
  // Rather what a lord offers than one of the computer's.
  const row = (list: RequestName): any => one(read[list] ?? [], ({ nUserId, nOwner }) => nUserId || nOwner || !below(5));
  const page = () => ({ page: anyOf([1, 99, 99]) });
  // The generals are chosen anew at each call. With nobody ready, gens is undefined and the whole
  // request falls away, whatever else is spread in beside it.
  const army = () => ({ gens: troop(), inspire: 0, secondCityId: 0 });
  // Nobody holds the least of the famous cities at first.
  const town = rules.alliance_war_task.find(({ nProp }) => nProp._ === 8901)!;
  // The alliance flag is drawn once here, so repeated room requests from one table agree on it.
  const room = { image: 11, count: 8, alliance: below(2) };

  // The order of the keys carries weight, so a new entry's place decides how often it is tried. In
  // the contests, joining stands ahead of leaving, which lets lords stay long enough to meet.
  return {
    contests: {
      NET_COMM_SOLDIERSUPPLY: () => ({ nAssist: 0 }),
      NET_COMM_FIELD_JOIN: army,
      NET_COMM_COMPETE_JOIN: army,
      NET_COMM_FREEFIGHT_JOIN: () => ({ nIsWarch: below(2), ...army() }),
      NET_COMM_BATTLELOBBYINFO: () => ({ level: 100, page: 1 }),
      NET_COMM_BATTLEROOMCREATFAST: () => ({ level: 100, ...room }),
      // The index comes from the list as it was last read, so the room may have filled or gone
      // since. Before any list has been read there is no row, the index is undefined and he does
      // not ask.
      NET_COMM_BATTLEROOMJOINFAST: () => ({ level: 100, image: 11, index: row('NET_COMM_BATTLELOBBYINFO').nId }),
      NET_COMM_PVPLOBBYINFO: () => ({ page: 1 }),
      NET_COMM_PVPROOMCREATFAST: () => ({ image: 11, count: 2 }),
      NET_COMM_PVPROOMJOIN: () => ({ image: 11, index: row('NET_COMM_PVPLOBBYINFO').nId, team: 1 + below(2), gens: troop(), inspire: 0 }),
      NET_COMM_ORDER_USER_JOIN: () => ({ kind: 1 + below(6), level: anyOf([0, 100]), ...army() }),
      NET_COMM_PUSHMAP_BEGIN: () => ({ difficul: 1, level: 1, gens: troop(), inspire: 0 }),
      NET_COMM_PUSHMAP_ATTACK: () => ({ enemy: 1 + below(8) }),
      NET_COMM_JIONMATCH: () => ({ genId: errand(), type: anyOf([C.CAMPAIGN_TYPE_MATCH_ATK, C.CAMPAIGN_TYPE_MATCH_WIT, C.CAMPAIGN_TYPE_HORSEFINAL]) }),
      NET_COMM_TRANSPORT_GOOD: () => ({ myPic: 1, ids: troop() }),
      // The list is fetched directly for this lord and is therefore current, unlike the rows he
      // remembers. Only convoys that are not his own qualify; the encouragement further down takes
      // only his own.
      NET_COMM_TRANSPORT_GOOD_ROB: () => ({ escortId: one(escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(lord).arr1, ({ nIsSelf }) => !nIsSelf).nTransportID, ids: troop() }),
      NET_COMM_DOMIN_ATTACK: () => ({ level: anyOf(seats).rule.nLevel, image: 11, gens: troop(), inspire: 0 }),
      NET_COMM_BATTLEROOMBEGIN: () => ({}),
      NET_COMM_PVPROOMBEGIN: () => ({}),
      // Outside a room, or in one without guests, there is no name and so nobody to send away.
      NET_COMM_BATTLEROOMKICKOFF: () => ({ name: one(stayOf(lord)?.room.guests ?? []).name }),
      NET_COMM_FIELD_ATTACK: () => ({ name: other.nickname }),
      NET_COMM_FREEFIGHT_ATTACK: () => ({ name: other.nickname }),
      NET_COMM_TRANSPORT_GOOD_ENCOURAGE: () => ({ escortId: one(escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(lord).arr1, ({ nIsSelf }) => !!nIsSelf).nTransportID }),
      NET_COMM_BATTLEROOMLEAVE: () => ({}),
      NET_COMM_BATTLEROOMDESTROY: () => ({}),
      NET_COMM_PVPROOMLEAVE: () => ({}),
      NET_COMM_FIELD_LEAVE: () => ({}),
      NET_COMM_FREEFIGHT_LEAVE: () => ({}),
      NET_COMM_ORDER_USER_RECALL: () => ({ kind: 1 + below(6), level: anyOf([0, 100]) }),
      // A lord without a seat gets an empty pick, hence the optional step to its rule.
      NET_COMM_DOMINATE_WORLD_DISERT_CITY: () => ({ level: one(seats, (seat) => seat.lord === lord).rule?.nLevel }),
    },
    market: {
      NET_COMM_TRADE_EQUIP_BUY: () => ({ order: row('NET_COMM_TRADE_EQUIP_LIST').nId }),
      NET_COMM_TRADE_EQUIP_ORDER: () => {
        // Kept in a variable because the list searched and the type sent must agree: 1 takes from
        // the harness, 0 from his pieces.
        const type = below(2);
        // Rather what has just come back.
        return { equip: anyOf((type ? harnessOf(lord) : piecesOf(lord)).slice(-2))?.nId, type, money: anyOf([1, 900]) + below(9) };
      },
      NET_COMM_TRADE_EQUIP_LIST: page,
      NET_COMM_TRADE_EQUIP_CANCEL: () => ({ order: one(trade.NET_COMM_TRADE_EQUIP_CHECKORDER(lord).arr).nId }),
      NET_COMM_PROP_BUY_TRADE: () => ({ order: row('NET_COMM_PROP_TRADE_INFO').nID }),
      NET_COMM_PROP_SELL_TRADE: () => {
        // Only horses with no general count here, and only of the kinds that may be traded.
        const horse = one(horsesOf(lord), ({ nType, nGenId }) => nGenId === -1 && C.TRADE_GODHORSE_LIST.includes(nType)).nId;
        const nKind = Number(!!horse && below(2) > 0);
        // For nKind 0 the && yields 0, not undefined, so the offer of a treasure still goes out
        // though no horse is named. With a horse numbered 12 and nKind 1, nPropID is 12.
        return { nType: anyOf(C.TRADE_TREASURE_LIST), num: 1, money: anyOf([600, 9000]) + below(9), nKind, nPropID: nKind && horse };
      },
      NET_COMM_PROP_TRADE_INFO: page,
      NET_COMM_TRADE_RESOURCE_SELL: () => ({ order: row('NET_COMM_TRADE_RESOURCE_LIST').nId }),
      NET_COMM_TRADE_RESOURCE_LIST: page,
      NET_COMM_TRADE_RESOURCE_ORDER: () => ({ type: 1 + below(4), num: 3e8, price: anyOf([15, 45, 450]) }),
      NET_COMM_PROP_MAIL_SEND: () => ({ nType: anyOf(C.TRADE_TREASURE_LIST), name: other.nickname }),
      NET_COMM_HORSE_MAIL_SEND: () => ({ nPropID: one(horsesOf(lord), ({ nType }) => C.TRADE_GODHORSE_LIST.includes(nType)).nId, name: other.nickname }),
      // His own open orders are fetched anew, so he cancels only what is still listed for him.
      NET_COMM_TRADE_RESOURCE_CANCEL: () => ({ order: one(trade.NET_COMM_TRADE_RESOURCE_CHECKORDER(lord).arr).nId }),
      NET_COMM_PROP_SELL_CANCEL: () => ({ order: one(trade.NET_COMM_PROP_SELF_TRADE_LIST(lord).arr).nID }),
    },
    names: {
      NET_COMM_UNIONRANKINGJOINAPPLY: () => ({ id: host() }),
      NET_COMM_PLAYERRENAME: () => ({ name: name() }),
      NET_COMM_UNIONCREATNEW: () => ({ name: `${name()}盟` }),
      NET_COMM_UNIONINVITESEND: () => ({ name: other.nickname }),
      NET_COMM_UNIONEXIT: () => ({}),
      NET_COMM_UNIONAPPLIEDACCEPT: () => ({ id: one(alliance?.applications ?? []).id }),
      // Invitations lie with the alliances that sent them, so all of them are searched for those
      // addressed to this lord. The withdrawal of an application below works the same way.
      NET_COMM_UNIONINVITEACCEPT: () => ({ id: one(alliances.flatMap(({ invitations }) => invitations), (each) => each.lord.id === lord.id).id }),
      NET_COMM_UNIONDIPLOMACYADD: () => ({ id: host(), type: anyOf([C.UNION_RELATION_FRIEND, C.UNION_RELATION_NEUTRAL, C.UNION_RELATION_HOSTILE]) }),
      NET_COMM_FRIEND_FRIENDADD: () => ({ name: other.nickname }),
      NET_COMM_FRIEND_BLACKLISTADD: () => ({ name: other.nickname }),
      NET_COMM_LETTERSEND: () => ({ recvname: other.nickname, title: '问安', content: '别来无恙？' }),
      // Without an alliance, or with no relations, the spread list is empty and the id undefined.
      NET_COMM_UNIONDIPLOMACYAPPLY: () => ({ id: anyOf([...alliance?.relations.keys() ?? []]), type: below(2) }),
      NET_COMM_UNIONDIPLOMACYDELETE: () => ({ id: anyOf([...alliance?.relations.keys() ?? []]) }),
      NET_COMM_UNIONINTROCHANGE: () => ({ name: `${name()}盟`, intro: '', bulletin: '', color: 1, isApplyPass: 0 }),
      // The right is drawn from 2 to 4, for any member on the list, the lord himself included if
      // he stands there.
      NET_COMM_UNIONAUTHORITYCHANGE: () => ({ id: one(alliance?.members ?? []).id, right: 2 + below(3) }),
      NET_COMM_UNIONAUTHORITYDISMISS: () => ({ id: one(alliance?.members ?? []).id }),
      NET_COMM_UNIONLEADERCHANGE: () => ({ name: one(alliance?.members ?? []).name }),
      NET_COMM_UNIONRESIGN: () => ({}),
      NET_COMM_UNIONDISBAND: () => ({}),
      NET_COMM_UNIONAPPLYCANCEL: () => ({ id: one(alliances.flatMap(({ applications }) => applications), (each) => each.lord.id === lord.id).id }),
      NET_COMM_UNIONAPPLIEDREJECT: () => ({ id: one(alliance?.applications ?? []).id }),
      NET_COMM_UNIONINVITECANCEL: () => ({ id: one(alliance?.invitations ?? []).id }),
      // The 0 stands in for a missing friend: ids is a list and never undefined, so the request
      // goes out even when he has no friends.
      NET_COMM_FRIEND_FRIENDDELETE: () => ({ ids: [one(circleOf(lord).friends).nListId ?? 0] }),
      // Takes the whole list at once, and sends an empty one when nobody is on it.
      NET_COMM_FRIEND_BLACKLISTDELETE: () => ({ ids: circleOf(lord).black.map(({ nListId }) => nListId) }),
    },
    allies: {
      NET_COMM_PVE_JOINROOM: () => ({ nLevel: 1 + below(2), image: 11, gens: troop(), inspire: 0 }),
      NET_COMM_PVE_ATTACK: () => ({ nId: 1 + below(9) }),
      NET_COMM_PVE_BEGIN: () => ({}),
      NET_COMM_SOLDIERSUPPLY: () => ({ nAssist: 0 }),
      NET_COMM_FORCEROOMCREATFAST: () => ({ level: town.nID, image: 11 }),
      NET_COMM_FORCELOBBYINFO: () => ({ level: town.nID, page: 1 }),
      // Uses the same level as the lobby request above, since the row must come from the list of
      // that very town.
      NET_COMM_FORCEROOMJOIN: () => ({ level: town.nID, image: 11, index: row('NET_COMM_FORCELOBBYINFO').nId, gens: troop(), inspire: 0 }),
      NET_COMM_UNIONINVITEACCEPT: () => ({ id: one(alliances.flatMap(({ invitations }) => invitations), (each) => each.lord.id === lord.id).id }),
      NET_COMM_UNIONINVITESEND: () => ({ name: other.nickname }),
      NET_COMM_UNIONWAR_INVATE: () => ({}),
      NET_COMM_UNIONEXIT: () => ({}),
      NET_COMM_UNIONAUTHORITYDISMISS: () => ({ id: one(alliance?.members ?? []).id }),
      NET_COMM_PVE_KICKOFF: () => ({ strName: one(stayOf(lord)?.room.guests ?? []).name }),
      NET_COMM_FORCER_NPC: () => ({}),
      NET_COMM_ALLIANCE_WAR_INVITE: () => ({}),
      // Gifts run from 0 to 980,000 in steps of 10,000.
      NET_COMM_UNIONSCIENCETODONATE: () => ({ type: below(9), num: 10_000 * below(99) }),
      NET_COMM_PVE_JUMP: () => ({ nLevel: 1 + below(3) }),
      NET_COMM_PVE_OWNERSUPPLY: () => ({}),
      NET_COMM_PVE_OWNERPETCATCHER: () => ({}),
      NET_COMM_PVE_LEAVE: () => ({}),
      NET_COMM_FORCEROOMLEAVE: () => ({}),
      NET_COMM_FORCEROOMDESTROY: () => ({}),
      NET_COMM_FORCEENCOURAGE: () => ({ level: town.nID }),
      NET_COMM_UNIONLETTERSEND: () => ({ title: '集合', content: '今夜出征。' }),
    },
    lands: {
      // The rival's city stands twice, so it is chosen two times in three and a nearby place once.
      // If the rival has no city, those two draws give undefined.
      NET_COMM_WARROBCAMPAIGN: () => ({ nTarCityId: anyOf([foreign, foreign, neighbour()]), arrGens: troop(), arrSchemes: [], nInspire: 0, nSecondCity: 0 }),
      // Half the draws name the free cell, the other half a land of kind 2, whoever holds it.
      // While no such land exists, that half yields undefined and nothing is asked.
      NET_COMM_TUNTIAN_START: () => ({ nTarCityId: anyOf([cellId(spot.x, spot.y), one([...lands].map(([id, { kind }]) => ({ id, kind })), ({ kind }) => kind === 2).id]), arrGens: troop() }),
      NET_COMM_SOLDIERSUPPLY: () => ({ nAssist: 0 }),
      // Only the first general of the troop is sent, which leaves the others at home. The optional
      // call keeps an absent troop undefined.
      NET_COMM_WARGARRISONCAMPAIGN: () => ({ nTarCityId: ally(), arrGens: troop()?.slice(0, 1) }),
      NET_COMM_WARCREATCAMPAIGN: () => ({ xPos: spot.x, yPos: spot.y, strCityName: '新城', arrGens: troop() }),
      NET_COMM_CITYMOVE: () => ({ xPos: spot.x, yPos: spot.y, propType: C.PROP_FEIXINGQI }),
      // Rather the one that another lord holds.
      NET_COMM_CITYDESTROY: () => ({ destroyId: one(citiesOf(lord).slice(1), ({ id }) => lands.has(id) || !below(4)).id }),
      NET_COMM_TUNTIAN_RECALL: () => {
        const [tarX, tarY] = land(2);
        return { tarX, tarY };
      },
      NET_COMM_LORDS_CITY_MOVE: () => {
        const [nXpos, nYpos] = land(0);
        // Both ends are needed: the land he holds now and the free cell shared by this table.
        return { nXpos, nYpos, nXposNew: spot.x, nYposNew: spot.y };
      },
      NET_COMM_LORDS_NPC_RELIEVE: () => {
        const [nXpos, nYpos] = land(0, 1);
        return { nXpos, nYpos };
      },
      // Picks among his own cities those that also stand in the lands, the same test that the
      // destruction above prefers.
      NET_COMM_LORDS_CITY_RELIEVE: () => ({ city: one(citiesOf(lord), ({ id }) => lands.has(id)).id }),
      NET_COMM_EVENTWITHDRAW: () => ({ id: march(true) }),
      NET_COMM_PROPUSE_WITHDRAW: () => ({ id: march(false) }),
      NET_COMM_PROPUSE_ENEMYINFO: () => ({ id: march(false) }),
      // Either his own march or one led by somebody else, at even odds, so arrivals are reported
      // from both sides.
      NET_COMM_WARCAMPAIGNARRIVE: () => ({ nDBId: march(!!below(2)), nStatus: below(2) }),
      NET_COMM_WAR_ARRIVENOW: () => ({ id: march(true) }),
      NET_COMM_MIRACLE_CITY_CREATE: () => ({ kind: 2 + below(5), posX: spot.x, posY: spot.y }),
      NET_COMM_KINGCITY_CREAT: () => ({ xPos: spot.x, yPos: spot.y, strCityName: '王城', arrGens: troop() }),
      NET_COMM_WARDISPATCHCAMPAIGN: () => ({ nDestcity: own, arrGens: troop() }),
      // The load may be nothing at all, as rice and gold each run from 0 to 998. The target can be
      // the city he sends from.
      NET_COMM_WARTRANSPORTCAMPAIGN: () => ({ nDestCity: own, nGid: errand(), nTransportTeam: 1, nRice: below(999), nWood: 0, nIron: 0, nGold: below(999) }),
      NET_COMM_WARSPYCAMPAIGN: () => ({ nDestCity: foreign, nGid: errand() }),
      NET_COMM_PROPUSE_SETMAINCITY: () => ({ city: own }),
      NET_COMM_LORDS_CITY_COLLECT: () => ({}),
      NET_COMM_EVENTWITHDRAWGARRISON: () => ({ id: one(garrisonsOf(lord)).id }),
      // Looked up by the city he acts from, whereas the withdrawal above goes by the lord.
      NET_COMM_GARRISONREPATRIATE: () => ({ id: one(garrisonsIn(city)).id }),
    },
  };
}
