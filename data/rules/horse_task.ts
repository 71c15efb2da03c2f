import { goods, quest } from '../quests.ts';
import horses from './horse_condition.ts';

export default horses.filter(({ nID }) => nID < 900).map(({ strName, strIntro }, i) => ({
  ...quest(i + 1, `寻访${strName}`, `${strIntro}主公何不将其收入马厩？`, `获得${strName}`, goods(8000 * (i + 1), 92, i + 2)),
  nRepute: i * 1500,
}));
