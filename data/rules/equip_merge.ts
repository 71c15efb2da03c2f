import { gems, guides } from '../materials.ts';
import { levels, round } from '../table.ts';

export default guides.flatMap(([book, , nBuilding, material]) =>
  levels(10, (level) => {
    // The best takes the finest of everything. Three of a kind make one of those, so it takes a third as many.
    const [grade, share] = level === 10 ? [5, 3] : [Math.floor((level - 1) / 2), 1];
    return {
      nBook: book + level - 1,
      nBuilding,
      nBNum: 1,
      nMat: material + grade,
      nMNum: (2 + level) / share,
      nTreasure: gems[0] + grade,
      nTNum: (1 + Math.floor(level / 2)) / share,
      nGold: round(10000 * level ** 2.2),
    };
  }),
);
