/*
 * Eighteen stages become quests in list order; the reward amount grows by 6000 a stage, the item
 * count every six.
 */
import { goods, quest } from '../quests.ts';

const stages = ['山贼', '山贼头目', '流寇', '流寇头目', '黄巾贼', '黄巾军', '匪徒', '匪徒营寨', '流浪兵', '流浪师', '魔将', '魔将头目', '敦煌', '羌戎', '匈奴', '罗马军团', '罗马城堡', '罗马要塞'];

export default stages.map((name, i) => quest(i + 1, name, `过关斩将第${i + 1}关，击败${name}。`, `战胜${name}`, goods(6000 * (i + 1), [52, 9, 34][i % 3], 1 + Math.floor(i / 6))));
