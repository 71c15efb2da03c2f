/** The summoned beasts in the order of their numbers; the item of beast n is 7500 + n. `helps` are those that heal. */
export const plainBeasts = [
  '白虎', '穷奇', '蛟龙', '青龙', '烛龙', '应龙', '神龙', '貔貅', '饕餮', '麒麟', '水麒麟', '赤炎兽', '大鹏', '朱雀', '凤凰', '仙女', '女娲', '九天玄女',
  '狻猊', '碧霞元君', '翼龙', '骨龙', '冰龙', '霹雳兽', '地狱犬', '百花仙子', '雷龙', '海龙王', '战神奥丁', '不死鸟', '生命精灵', '踏云神兽', '瑶仙姬', '九尾狐', '金甲犀牛',
];
/** The beasts by number as the map knows them: first the eight that have a den of their own, then the others. */
export const denned = ['大鹏', '白虎', '穷奇', '朱雀', '蛟龙', '仙女', '狻猊', '貔貅'].map((name) => plainBeasts.indexOf(name) + 1);
export const roaming = plainBeasts.map((_, i) => i + 1).filter((number) => !denned.includes(number));
export const helps = ['大鹏', '朱雀', '凤凰', '仙女', '女娲', '九天玄女', '碧霞元君', '百花仙子', '不死鸟', '生命精灵', '瑶仙姬', '金甲犀牛'];

/** Beast 36 and the following are the immortal forms of these. */
const immortals = [1, 2, 3, 4, 5, 6, 7, 21, 22, 23, 27, 28, 32, 19, 8, 9, 10, 11, 12, 24, 25, 29, 34, 13, 14, 15, 30, 33, 16, 17, 18, 20, 26, 31, 35];

export interface Beast {
  number: number;
  name: string;
  /** The number of the plain beast that it looks like. */
  plain: number;
  immortal: boolean;
  helps: boolean;
}

export const beasts: Beast[] = [
  ...plainBeasts.map((name, i) => ({ number: i + 1, name, plain: i + 1, immortal: false, helps: helps.includes(name) })),
  ...immortals.map((plain, i) => ({ number: 36 + i, name: `仙·${plainBeasts[plain - 1]}`, plain, immortal: true, helps: helps.includes(plainBeasts[plain - 1]) })),
];
export const immortalOf = (plain: number): number => 36 + immortals.indexOf(plain);
