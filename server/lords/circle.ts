import { cellId } from '../../src/rules/cells.ts';
import { cities } from '../world/cities.ts';
import { follow, perPlayer, type Player } from '../world/player.ts';
import { nextId } from './estate.ts';

export interface Acquaintance {
  nListId: number;
  strName: string;
  nMark: number;
  strRemarks: string;
}

export const know = (strName: string, nMark = 0, strRemarks = ''): Acquaintance => ({ nListId: nextId(), strName, nMark, strRemarks });

/** Whom a lord likes, whom he does not, and who robbed him. */
export const circleOf = perPlayer(() => ({
  friends: [know('关云长', 84200, '结义兄弟'), know('诸葛孔明', 120500, '军师'), know('赵子龙', 76300), know('公孙伯圭', 51800, '欠粮十万石'), know('陶恭祖', 33400), know('孔文举', 28700, '好客')],
  black: [know('吕奉先', 98000)],
  enemies: [{ nListId: nextId(), strName: '袁公路', pos: cellId(262, 310) }, { nListId: nextId(), strName: '董仲颖', pos: cellId(251, 296) }],
}));

follow('strName', (lords) => lords.flatMap((lord) => Object.values(circleOf(lord)).flat()));

/** Who has robbed him stands at the head of his enemies, with the place of the city from which he came, even if it moves. */
export function resent(player: Player, strName: string, from: number): void {
  const { enemies } = circleOf(player);
  const city = cities.get(from);
  enemies.splice(0, Infinity, { nListId: nextId(), strName, get pos() { return city?.id ?? from; } }, ...enemies.filter((enemy) => enemy.strName !== strName));
}

/** Whom he has put on his black list, he hears and reads no more. */
export const shuns = (player: Player, name: string): boolean => circleOf(player).black.some(({ strName }) => strName === name);
