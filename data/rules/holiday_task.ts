/*
 * Builds one login quest for each holiday, with the same money each time.
 */
import { goods, quest } from '../quests.ts';

/**
 * The four item types repeat in turn, so the fifth holiday gives 104 again.
 */
export default ['元旦', '春节', '元宵节', '清明节', '端午节', '七夕', '中秋节', '国庆节', '重阳节', '圣诞节'].map((name, i) =>
  quest(i + 1, name, `${name}快乐！登录游戏即可领取节日礼物。`, `在${name}登录游戏`, goods(50000, [104, 34, 35, 36][i % 4], 2)));
