import type { VeinRule } from '../../src/rules/records/index.ts';
import { items } from '../table.ts';

/** The meridians in the order in which they are opened, each with its kind and its sixteen points. */
const meridians: [kind: number, points: string][] = [
  [3, '气冲 横骨 大赫 气穴 四满 中注 肓俞 商曲 石关 阴都 通谷 幽门 步廊 神封 灵墟 神藏'],
  [4, '章门 带脉 五枢 维道 居髎 京门 日月 辄筋 渊腋 大包 期门 天枢 大横 腹结 府舍 冲门'],
  [1, '会阴 曲骨 中极 关元 石门 气海 阴交 神阙 水分 下脘 建里 中脘 上脘 巨阙 鸠尾 膻中'],
  [2, '长强 腰俞 阳关 命门 悬枢 脊中 中枢 筋缩 至阳 灵台 神道 身柱 陶道 大椎 哑门 百会'],
  [5, '涌泉 然谷 太溪 复溜 筑宾 阴谷 俞府 天突 承浆 龈交 人中 素髎 印堂 神庭 上星 泥丸'],
];

/** The bronze men that open the points of each kind. */
const bronzeMen: Record<number, number> = { 1: 125, 2: 126, 3: 127, 4: 128, 5: 189 };

export default meridians.flatMap(([kind, points], place) =>
  points.split(' ').map((strName, i): VeinRule => {
    // A point carries the bonus of all points up to it, whatever their meridian.
    const opened = (of: number) => {
      const at = meridians.findIndex(([k]) => k === of);
      const points = at < place ? 16 : at > place ? 0 : i + 1;
      const bonus = 2 * points;
      if (points < 16) return bonus;
      // Open as a whole a meridian brings more, and the last one twice as much.
      return of === 5 ? 2 * bonus : bonus + 10;
    };
    return {
      nSeq: 16 * place + i + 1,
      nKind: kind,
      strName,
      nProp: items(bronzeMen[kind], 1 + place * 2 + Math.floor(i / 4)),
      fForces: opened(1),
      fWit: opened(2),
      fPower: opened(3),
      fCommand: opened(4),
      fSpeed: opened(5),
    };
  }),
);
