import { round } from '../table.ts';

/** Three of a beast and an ingredient make the next of its row. */
const rows: [ingredient: number, beasts: number[]][] = [
  [122, [7501, 7502, 7503, 7504, 7505, 7506, 7507, 7521, 7522, 7523]],
  [121, [7519, 7508, 7509, 7510, 7511, 7512, 7524, 7525]],
  [122, [7513, 7514, 7515]],
  [123, [7516, 7517, 7518, 7520, 7526]],
];

export default rows.flatMap(([nType2, beasts]) =>
  beasts.slice(0, -1).map((nPet, i) => ({ nPet, nNum: 3, nNum2: i + 1, nType2, nRes: beasts[i + 1], nGold: round(2e5 * (i + 1) ** 1.7) })),
);
