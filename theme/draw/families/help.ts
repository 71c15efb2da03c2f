import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import { bold } from '../emblems/bold.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import { crown } from '../emblems/riches.ts';
import { mask } from '../emblems/signs.ts';
import * as vessels from '../emblems/vessels.ts';
import { picture, type Family } from '../family.ts';
import { faded, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, goldLight, malachite, orpiment } from '../palette.ts';
import { stroke } from '../pen.ts';

/** What stands before each topic of the help book, by the number of its picture. */
const topics: Drawing[] = [
  places.hall(), // 发展城池
  arms.swords(), // 出征打仗
  arms.helmet(), // 招兵买马
  beings.general(), // 招将练将
  arms.flag(azurite, '盟'), // 盟军战场
  papers.book(), // 技能修炼
  places.gate(), // 战役闯关
  arms.halberd(), // 比武大会
  places.rampart(), // 名城争夺
  vessels.chest(), // 夺宝奇兵
  places.cog(), // 兵种科技
  vessels.cauldron(), // 装备合成
  arms.flag(malachite, '军'), // 军团争霸
  vessels.cauldron() + placed('translate(26 -14) scale(.46)', nature.flame()), // 装备炼化
  beings.beast(), // 召唤兽
  nature.bolt(), // 无双
  beings.horse(), // 宝马坐骑
  places.yinYang(), // 经脉系统
  beings.figurine('#c98f4a'), // 铜人铜像
  crown(), // 神将争霸
  mask(), // 魔将争霸
  arms.hammer(), // 升级建筑
  arms.armour(), // 装备升级
  arms.rope(), // 如何抓将
  arms.bow(), // 出兵刷野
  arms.sabre(), // 过关斩将
  beings.people(), // 副将争霸
  mask(cinnabar, orpiment), // 无双征战
  papers.silkMap(), // 雄霸天下
];

/** "Go on": two brush strokes that point down and sink a little, in rings that widen. */
const onward = Array.from({ length: 8 }, (_, i) => {
  const sink = 4 * Math.sin((i / 8) * 2 * Math.PI);
  const ring = (t: number): Drawing =>
    faded(1 - t, `<circle cx="40" cy="40" r="${(16 + 22 * t).toFixed(1)}" fill="none" stroke="${goldLight}" stroke-width="3"/>`);
  return (
    ring(i / 8) +
    ring(((i + 4) % 8) / 8) +
    placed(
      `translate(16 ${(15 + sink).toFixed(1)}) scale(.5)`,
      bold(stroke('12 8 4, 34 36 17, 48 46 20, 62 36 17, 84 8 4'), cinnabar, 5) +
        bold(stroke('12 46 4, 34 74 17, 48 84 20, 62 74 17, 84 46 4'), cinnabar, 5),
    )
  );
});

export default {
  ...Object.fromEntries(topics.map((topic, i) => [`help_help${i + 1}`, picture(48, 48, () => placed('translate(2 3) scale(.458)', topic))])),
  newer_btn: picture(80, 80, () => onward),
} satisfies Family;
