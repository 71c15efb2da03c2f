import type { Player } from './player.ts';
import { rivals } from './rivals.ts';

/** What the computer's lords say to the world now and then: title, name, words. */
export const company = [
  '中郎将/马孟起/西凉马队护送运粮，一趟两万金，不丢一车 \\50', '骠骑将军/曹孟德/许都收铁十万，价高者得，先到先谈 \\44', '州牧/公孙伯圭/谁有多的传音符？拿两颗三级红宝石换 \\14',
  '奋威将军/吕奉先/赤兔在此，谁敢与我赛马？ \\32', '都督/周公瑾/曲有误，我必回头。今晚江上有宴 \\43', '太守/孔文举/小儿又把梨让给我了 \\24', '大将军/袁本初/四世三公，诚招谋士，只是未必听他的 \\42',
  '校尉/甘兴霸/百骑劫营，缺一个敲鼓的 \\55', '从事/祢正平/满城没有一个会说话的 \\22', '州牧/刘景升/荆襄太平，种田的来 \\10', '司空/陶恭祖/徐州谁要？我说真的 \\34', '将军/张文远/合肥夜里不收门票，江东的朋友随意 \\43',
].map((line) => line.split('/'));

/** What they say among allies. */
export const counsels = ['今晚战场，诸位都到齐了吗？ \\63', '我捐了一批黄金，盟里科技该升了。 \\50', '谁家缺粮？我这里有余。 \\51', '北边有敌军，各城小心。 \\02'];

/** What they say when they have come to a room. */
export const greetings = ['末将来也！\\50', '人马已到，听候调遣。', '何时开战？我的刀都等急了 \\44', '诸位久等，路上多喝了两碗 \\24', '敌军不过尔尔，冲就是了 \\43', '阵前我先上，谁也别抢 \\32'];

/** What they answer to whoever talks to them alone. */
export const answers = ['军中事忙，改日细谈。 \\52', '此言有理！ \\50', '容我与军师商议。 \\14', '你我城下见分晓。 \\32'];

/** Old companions without a realm of their own. */
const companions = ['关云长', '诸葛孔明', '赵子龙'];
/** Whether the computer speaks for a lord of that name. */
export const isCompany = (name: string): boolean => companions.includes(name) || rivals.some((rival) => rival.name === name);

/** To whom somebody speaks: to all the world, among allies, or to one player alone. */
type Way = 'WORLD' | 'UNION' | 'PERSON';
/** How each player hears what is said to him. */
export const ears = new WeakMap<Player, (sender: string, msg: string, way: Way) => void>();

/** Lets one player hear what a lord says, as if all the world did, or all his allies. */
export const speakTo = (player: Player, sender: string, msg: string, amongAllies = false): void => ears.get(player)?.(sender, msg, amongAllies ? 'UNION' : 'WORLD');
/** A messenger comes back to a player, who reads at once what he says. */
export const bringWord = (player: Player, msg: string): void => ears.get(player)?.('传令兵', msg, 'PERSON');
