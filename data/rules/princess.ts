/*
 * Joins hosts, princesses and ten maids in one table. Each id is 2400 plus the picture number, so
 * rows that shared a picture would share an id.
 */
import { hosts, princesses, princessPictures } from '../princesses.ts';
import { table } from '../table.ts';

export default table('princess', {}, ['nId', 'strName', 'nPic', 'nKind', 'nSkill', 'nUpgrade'], [
  ...hosts.map((name, i) => [2401 + i, name, i + 1, 1, 1, 1] as const),
  ...princesses.map(([name], i) => [2400 + princessPictures[i], name, princessPictures[i], 3, (i % 6) + 1, 1 + (i % 8) / 4] as const),
  ...Array.from({ length: 10 }, (_, i) => [2405 + i, '秀女', 5 + i, 1 + (i % 2), 1, 1] as const),
]);
