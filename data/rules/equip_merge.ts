import { gems, guides } from '../materials.ts';
import { levels, round } from '../table.ts';

export default guides.flatMap(([book, , nBuilding, material]) =>
  levels(10, (level) => {
    const grade = Math.min(5, Math.floor((level - 1) / 2));
    return {
      nBook: book + level - 1,
      nBuilding,
      nBNum: 1,
      nMat: material + grade,
      nMNum: 2 + level,
      nTreasure: gems[0] + grade,
      nTNum: 1 + Math.floor(level / 2),
      nGold: round(10000 * level ** 2.2),
    };
  }),
);
