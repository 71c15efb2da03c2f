import { rules } from '../../data/rules/index.ts';

/** A lord whom the computer plays, as the leaderboards compare him. */
export interface Rival {
  name: string;
  /** The alliance to which he belongs at first; none where it is empty. */
  union: string;
  repute: number;
  /** Of all his generals together. */
  strength: number;
  levels: number;
  soldiers: number;
  /** The type of the general who stands for him. */
  image?: number;
}

/** The computer's lords, the mightiest first. */
export const rivals = [
  '曹孟德/魏武/曹操', '孙仲谋/江东/孙权', '袁本初/河北/袁绍', '刘景升/荆襄/刘表', '马孟起/西凉/马超', '吕奉先//吕布', '公孙伯圭/幽燕/公孙瓒', '周公瑾/江东/周瑜', '夏侯元让/魏武/夏侯惇', '刘季玉/益州/刘璋', '张公祺/汉中/张鲁', '陶恭祖/徐州/王允',
  '韩文约/西凉/韩当', '袁公路/淮南/袁术', '黄汉升/荆襄/黄忠', '太史子义/江东/太史慈', '张文远/魏武/张辽', '颜良/河北/颜良', '文丑/河北/文丑', '甘兴霸/江东/甘宁', '庞令明/西凉/庞德', '严颜/益州/严颜', '孔文举//张昭', '祢正平//蒋干',
  '于文则/魏武/于禁', '程德谋/江东/程普', '黄公覆/江东/黄盖', '高览/河北/张郃', '蔡德珪/荆襄/张绣', '文仲业/荆襄/文聘', '臧宣高/泰山/管亥', '张燕/黑山/张宝', '杨奉/白波/徐晃', '士威彦/交趾/诸葛瑾', '公孙升济/辽东/马岱', '严白虎/吴郡/纪灵',
  '徐元直//徐庶', '庞士元//庞统', '糜子仲/徐州/糜竺', '陈元龙/徐州/陈宫', '简宪和//费祎', '田国让/幽燕/郝昭', '许子远//贾诩', '管幼安//司马徽',
].map((lord, i): Rival => {
  const [name, union, general] = lord.split('/');
  const share = 0.93 ** i;
  return { name, union, repute: Math.round(28_000_000 * 0.77 ** i), strength: Math.round(24000 * share), levels: Math.round(900 * share), soldiers: Math.round(86000 * share), image: rules.general_condition.find(({ strName }) => strName === general)!.nID };
});
