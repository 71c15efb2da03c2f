import { randomInt } from 'node:crypto';
import { escapeMarkup } from '../../src/platform/markup.ts';
import { citiesOf } from '../world/cities.ts';
import { later, now } from '../world/clock.ts';
import { arrivals, follow, perPlayer, type Player } from '../world/player.ts';
import { nextId } from './estate.ts';

export interface Letter {
  id: number;
  from: string;
  title: string;
  text: string;
  /** The sender's main city, -1 for the system. */
  city: number;
  time: number;
  read: boolean;
  /** What he shall not have a heap of letters about. */
  matter?: string;
}

export const newCode = (): string => String(randomInt(1e7, 1e8));

/** The number of the card that greets a newcomer; it is in his first letter. */
export const cardOf = perPlayer(newCode);

const SYSTEM = '系统';

type Written = readonly [from: string, title: string, text: string, read?: boolean];

const welcome = (player: Player): Written =>
  [SYSTEM, '欢迎来到建安', `${player.nickname}主公：<br/>天下大乱，百姓盼着明主。<br/><font color='#008000'>先招募武将，再修城池。</font><br/>您的新手卡号：${cardOf(player)}，在政厅的“推荐”中激活。`];

function waiting(player: Player, letters: readonly Written[]): Letter[] {
  const [{ id: home }] = citiesOf(player);
  return letters.map(([from, title, text, read = false], i) => ({ id: nextId(), from, title, text, city: from === SYSTEM ? -1 : home + 3 * (i + 1), time: now() - 9000 * i, read }));
}

/** A lord's letters, the newest first. Some were waiting for him. */
export const lettersOf = perPlayer((player) => waiting(player, [
  ['关云长', '今夜子时共取寿春', '兄长见字如面。寿春守将今夜换防，城头兵不满三千，子时前后最是空虚。翼德已领骑兵绕到淮水北岸，只等兄长的令旗。\n此信看过便烧，莫叫袁公路的人瞧见。'],
  welcome(player),
  ['诸葛孔明', '【联盟】捐献科技的盟友请看', '联盟科技已到五级，多谢各位。本月先修行军，再修仓储。'],
  ['公孙伯圭', '借粮十万石', '易京被围，粮草只够十日。借粮十万石，秋后加倍奉还。', true],
  ['吕奉先', '换赤兔马一匹，价钱好商量', '马是好马，就是吃得多。', true],
  ['陶恭祖', '多谢驻军', '徐州百姓都记得您的恩情。', true],
]), (player) => waiting(player, [welcome(player)]));

follow('from', (lords) => lords.flatMap(lettersOf));
/** Whoever comes hears of letters that he has not read, the first time of the one that greets him. */
arrivals.add((player) => later(0, () => lettersOf(player).some(({ read }) => !read) && player.push('NET_COMM_NOTIFY_LETTER', {})));

/**
 * Brings a letter to a lord, who hears of it. Those of the system are read with markup, which no name in them may bring along.
 * It takes the place of one about the same matter that is no older than `rest` seconds.
 */
export function deliver(player: Player, letter: Pick<Letter, 'from' | 'title' | 'text' | 'city' | 'matter'>, rest = 3600): void {
  const letters = lettersOf(player);
  const old = letters.findIndex(({ matter, time }) => letter.matter && matter === letter.matter && time >= now() - rest);
  const id = old < 0 ? nextId() : letters.splice(old, 1)[0].id;
  letters.unshift({ id, time: now(), read: false, ...letter, text: isSystem(letter) ? escapeMarkup(letter.text) : letter.text });
  player.push('NET_COMM_NOTIFY_LETTER', {});
}

/** What the pigeon brings comes with a letter from its sender. */
export const announceGift = (player: Player, friend: Player, name: string): void =>
  deliver(friend, { from: player.nickname, title: `赠您${name}`, text: `飞鸽送上${name}，请您笑纳。`, city: citiesOf(player)[0].id });

/** A sum as people write it: 53万. */
export const sumOf = (gold: number): string => (gold < 1e4 ? String(gold) : `${gold / 1e4}万`);

export const isSystem = ({ city }: Pick<Letter, 'city'>): boolean => city === -1;
