/*
 * Twelve monthly repute quests; nLimit is a tenth of the mark, and the item count rises every
 * third quest.
 */
import { quest } from '../quests.ts';
import { items } from '../table.ts';

const marks = [1000, 5000, 10000, 30000, 50000, 100000, 300000, 500000, 1000000, 3000000, 5000000, 10000000];
/**
 * From 10000 on, marks are shortened: 30000 reads 3万, 5000 stays.
 */
const text = (mark: number) => (mark >= 10000 ? `${mark / 10000}万` : String(mark));

export default marks.map((mark, i) => ({
  ...quest(i + 1, `声望${text(mark)}`, '本月获得的声望达到要求，即可领取朝廷的赏赐。', `本月声望增长${text(mark)}`, { nAward: 5 * (i + 1), nProp: items([34, 35, 36][i % 3], 1 + Math.floor(i / 3)) }),
  nLimit: mark / 10,
}));
