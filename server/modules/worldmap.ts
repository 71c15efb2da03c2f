import type { Answers, Given } from '../answers.ts';
import { cellId, cities } from '../cities.ts';

type Cell = Given<'NET_COMM_MAPDATA'>['arrayCell'] extends readonly (infer C)[] | undefined ? C : never;

/** The cells around a centre that the client draws: 72 half rows of 31. */
const drawn = Array.from({ length: 72 * 31 }, (_, i) => {
  const [row, column] = [Math.floor(i / 31) - 24, (i % 31) - 12];
  const half = Math.floor(row / 2);
  return { dx: row + column - 9 - half, dy: column + 2 - half };
});

const keys = new Set(drawn.map(({ dx, dy }) => `${dx},${dy}`));

/** Where the arrows lead: right, left, down, up. */
const steps = [[3, 3], [-3, -3], [3, -3], [-3, 3]];

const onMap = (x: number, y: number): boolean => x >= 0 && x < 600 && y >= 0 && y < 600;

/** Always the same number from 0 to 1 for the same place. */
function chance(x: number, y: number, salt: number): number {
  const n = Math.sin(x * 127.1 + y * 311.7 + salt * 74.7) * 43758.5453;
  return n - Math.floor(n);
}

/** Hills, woods and lakes lie in patches; here and there stands a city of the computer's. */
function cellAt(x: number, y: number): Cell {
  const city = cities.get(cellId(x, y));
  const cell = { xPos: x, yPos: y, nPicIndex: Math.floor(chance(x, y, 1) * 30), nUnionId: -1, nUnionRelation: -1 };
  if (city) {
    return { ...cell, nType: 1, bIsCity: 1, strCityName: city.name, strOwnerName: city.owner.nickname, nSatrapLevel: 1, nMark: 100, nCityGrade: 1 };
  }
  if (chance(x, y, 2) < 0.02) {
    const level = 1 + Math.floor(chance(x, y, 3) * 17);
    return { ...cell, nType: 1, bIsCity: 1, strCityName: `${level}级城池`, strOwnerName: '守军', nSatrapLevel: level, nNPCLv: level };
  }
  const patch = chance(x >> 2, y >> 2, 4);
  return { ...cell, nType: patch < 0.12 ? 2 : patch < 0.3 ? 3 : patch < 0.5 ? 4 : 1 };
}

export default {
  NET_COMM_MAPDATA: (_player, [, x, y]) => ({
    nXCenter: x, nYCenter: y,
    arrayCell: drawn.filter(({ dx, dy }) => onMap(x + dx, y + dy)).map(({ dx, dy }) => cellAt(x + dx, y + dy)),
  }),
  /** Only the cells that come into view. */
  NET_COMM_MAPMOVE: (_player, [, x, y, direction]) => {
    const [stepX, stepY] = steps[direction - 1] ?? [0, 0];
    const entering = drawn.filter(({ dx, dy }) => !keys.has(`${dx + stepX},${dy + stepY}`));
    return {
      orgX: x, orgY: y, dire: direction,
      arrayCell: entering.map(({ dx, dy }) => [x + stepX + dx, y + stepY + dy] as const).filter(([cx, cy]) => onMap(cx, cy)).map(([cx, cy]) => cellAt(cx, cy)),
    };
  },
} satisfies Answers;
