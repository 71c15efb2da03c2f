import type { Accounts } from '../accounts.ts';
import type { Answers } from '../answers.ts';
import { purseOf } from '../economy.ts';
import { generalsOf } from '../estate.ts';
import type { Player } from '../player.ts';
import { horsesOf } from './horse.ts';

const PAGE = 10;

/** What the boards compare of a lord. */
interface Lord {
  name: string;
  union: string;
  repute: number;
  /** Of all his generals together. */
  strength: number;
  levels: number;
  soldiers: number;
}

/** The computer's lords, the mightiest first. */
const rivals = [
  '曹孟德/魏武', '孙仲谋/江东', '袁本初/河北', '刘景升/荆襄', '马孟起/西凉', '吕奉先/', '公孙伯圭/幽燕', '周公瑾/江东', '夏侯元让/魏武', '刘季玉/益州', '张公祺/汉中', '陶恭祖/徐州',
  '韩文约/西凉', '袁公路/淮南', '黄汉升/荆襄', '太史子义/江东', '张文远/魏武', '颜良/河北', '文丑/河北', '甘兴霸/江东', '庞令明/西凉', '严颜/益州', '孔文举/', '祢正平/',
].map((lord, i): Lord => {
  const [name, union] = lord.split('/');
  const share = 0.88 ** i;
  return { name, union, repute: Math.round(28_000_000 * 0.7 ** i), strength: Math.round(24000 * share), levels: Math.round(900 * share), soldiers: Math.round(86000 * share) };
});

function lordOf(player: Player): Lord {
  const generals = generalsOf(player);
  const sum = (value: (general: (typeof generals)[number]) => number): number => Math.round(generals.reduce((total, general) => total + value(general), 0));
  return {
    name: player.nickname, union: '', repute: purseOf(player).repute,
    strength: sum(({ nForce, nWit, nPower, nCommand, nQuick }) => nForce + nWit + nPower + nCommand + nQuick),
    levels: sum(({ nLevel }) => nLevel), soldiers: sum(({ nArmsNum }) => nArmsNum),
  };
}

const ranked = <T extends { nMark: number }>(entries: T[]): (T & { nRank: number })[] => entries.sort((a, b) => b.nMark - a.nMark).map((entry, i) => ({ ...entry, nRank: i + 1 }));
const lords = (accounts: Accounts): Lord[] => [...rivals, ...accounts.lords.map(lordOf)];

const users = (accounts: Accounts) => ranked(lords(accounts).map(({ name, union, repute }) => ({ strName: name, strUnionName: union, nMark: repute })));
const generals = (accounts: Accounts) => ranked(lords(accounts).map(({ name, union, strength, levels }) => ({ strName: name, strUnion: union, nMark: strength, nLevel: levels })));
const armies = (accounts: Accounts) => ranked(lords(accounts).map(({ name, union, soldiers }) => ({ strName: name, strUnion: union, nMark: soldiers, nNum: soldiers })));

const unions = ranked([...new Set(rivals.map(({ union }) => union))].filter(Boolean).map((strName, i) => {
  const members = rivals.filter(({ union }) => union === strName);
  return { nId: i + 1, strName, strLeader: members[0].name, nMemberNum: members.length, nMark: members.reduce((total, { repute }) => total + repute, 0), nIsApplyPass: i % 2 };
}));

/** A page by its number, or the one on which a name stands. */
function pageOf<T extends { strName: string }>(board: readonly T[], at: number | string): { pageNum: number; pageId: number; arr: T[] } {
  const pageNum = Math.ceil(board.length / PAGE);
  const wanted = typeof at === 'string' ? 1 + Math.floor(board.findIndex(({ strName }) => strName === at) / PAGE) : at;
  const pageId = Math.min(Math.max(wanted, 1), pageNum);
  return { pageNum, pageId, arr: board.slice((pageId - 1) * PAGE, pageId * PAGE) };
}

/** The player's repute and his place by it. */
export const standingOf = ({ nickname }: Player, accounts: Accounts): { nMark: number; nRank: number } => users(accounts).find(({ strName }) => strName === nickname)!;

export default {
  NET_COMM_RANKINGINFO: (_player, [, page], accounts) => pageOf(users(accounts), page),
  NET_COMM_RANKINGQUERY: (_player, [, name], accounts) => pageOf(users(accounts), name),
  NET_COMM_RANGINGUSERPAGE: ({ nickname }, _request, accounts) => pageOf(users(accounts), nickname),
  NET_COMM_GENERALRANKINGLIST: (_player, [, page], accounts) => pageOf(generals(accounts), page),
  NET_COMM_GENERALRANKINGQUERYBYNAME: (_player, [, name], accounts) => pageOf(generals(accounts), name),
  NET_COMM_GENERALRANKINGUSERPAGE: ({ nickname }, _request, accounts) => pageOf(generals(accounts), nickname),
  NET_COMM_ARMYRANKINGLIST: (_player, [, page], accounts) => pageOf(armies(accounts), page),
  NET_COMM_ARMYRANKINGQUERYBYNAME: (_player, [, name], accounts) => pageOf(armies(accounts), name),
  NET_COMM_ARMYRANKINGUSERPAGE: ({ nickname }, _request, accounts) => pageOf(armies(accounts), nickname),
  NET_COMM_UNIONRANKINGLIST: (_player, [, page]) => pageOf(unions, page),
  NET_COMM_UNIONRANKINGQUERYBYNAME: (_player, [, name]) => pageOf(unions, name),
  NET_COMM_UNIONRANKINGUSERPAGE: () => pageOf(unions, 1),

  NET_COMM_HORSERANKINGLIST: (player) => {
    const [mount] = horsesOf(player);
    const others = ['赤兔', '的卢', '爪黄飞电', '绝影'].map((strHorse, i) => ({ strUser: rivals[5 - i].name, strHorse, nLevel: 40 - 6 * i, nMark: 5200 - 900 * i }));
    const entries = [...others, { strUser: player.nickname, strHorse: mount.strName, nLevel: mount.nLevel, nMark: 800 }];
    return { arr: entries.map((entry, i) => ({ ...entry, strNum: String(i + 1) })) };
  },
  NET_COMM_FIELD_RANKINGLIST: ({ nickname }) => ({
    arr: [...rivals.slice(0, 9).map(({ name }, i) => [name, 6000000 >> (i * 1.6)] as const), [nickname, 520] as const].map(([strName, nMark], i) => ({ nType: 1, nRank: i + 1, strName, nMark })),
  }),
  NET_COMM_COMPETE_RANK: ({ nickname }) => ({
    arr: [...rivals.slice(0, 15).map(({ name }) => name), nickname].map((strName, i) => ({ nRank: i + 1, strName, nMark: 1600 - 100 * i })),
  }),
} satisfies Answers;
