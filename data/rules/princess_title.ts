/*
 * Three ranks share each position, so title 4 is the middle rank of the second and needs 640
 * favour. Title 30 skips the rank, having its position to itself.
 */
import { round, table } from '../table.ts';

const positions = ['秀女', '采女', '宝林', '才人', '美人', '婕妤', '嫔', '妃', '贵妃', '皇贵妃', '皇后'];
const ranks = ['下', '中', '上'];

/** Titles 0 to 30; the last is the empress. */
export default table('princess_title', {}, ['nTitle', 'strName', 'strPosition', 'nFeel', 'nUpgrade'], Array.from({ length: 31 }, (_, i) => {
  const position = positions[Math.floor(i / 3)];
  return [i, i === 30 ? '皇后' : `${ranks[i % 3]}等${position}`, position, i ? round(40 * i ** 2) : 0, 1 + i] as const;
}));
