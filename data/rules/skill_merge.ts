import { round } from '../table.ts';

/** Rows of skill items; each makes the next of its row from two of itself and some of the ingredient. */
const rows: [ingredient: number, skills: number[]][] = [
  [248, [7003, 7071]],
  [248, [7005, 7006]],
  [249, [7007, 7008, 7009, 7010, 7011, 7012, 7043, 7044, 7045, 7046, 7058, 7059, 7060]],
  [250, [7013, 7014, 7015, 7016, 7017, 7063, 7064, 7065]],
  [250, [7018, 7019, 7020, 7021, 7022, 7047, 7048, 7049, 7061, 7062]],
  [248, [7031, 7032, 7033, 7034, 7035, 7036, 7055, 7056]],
];

export default rows.flatMap(([nType2, skills]) =>
  skills.slice(0, -1).map((nSkill, i) => ({ nSkill, nNum: 2, nNum2: i + 1, nType2, nRes: skills[i + 1], nGold: round(60000 * (i + 1) ** 1.8) })),
);
