import { goods, quest } from '../quests.ts';
import horses from './horse_condition.ts';

const common = horses.filter(({ nID }) => nID < 900);
const byPrice = common.toSorted((a, b) => a.nMoney - b.nMoney);

/** The dearer a horse, the later its quest comes, and the more it pays. */
export default common.map((horse, i) => {
  const { strName, strIntro } = horse;
  const place = byPrice.indexOf(horse);
  return {
    ...quest(i + 1, `寻访${strName}`, `${strIntro}主公何不将其收入马厩？`, `获得${strName}`, goods(8000 * (place + 1), 92, place + 2)),
    nRepute: place * 1500,
  };
});
