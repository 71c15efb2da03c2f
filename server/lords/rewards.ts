import { rules } from '../../data/rules/index.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { find } from './estate.ts';

const MILLION = 1e6;

/** What a single gift to the alliance's sciences earns: from so much gold on, the item. The greatest first. */
const rewards = ([
  [3000, '战神之怒'], [2000, '月光宝盒'], [150, '升级灵珠'], [100, '战神祝福'], [90, '鉴定珠1'], [80, '鲁班图纸'], [70, '兵书指南1'], [60, '武器指南1'], [50, '防具指南1'], [40, '物品指南1'],
  [30, '修理锤'], [20, '卸甲令'], [15, '科技草图'], [10, '建筑草图'], [5, '募兵令'], [1, '小神丹'],
] as const).map(([least, name]) => ({ least: least * MILLION, item: find(rules.prop, 'strName', name)!.nType }));

const earned = perPlayer(() => new Set<number>());

/** The best item that a gift earns and its giver has not earned before; 0 for none. */
export function rewardOf(player: Player, gold: number): number {
  const item = rewards.find(({ least, item }) => gold >= least && !earned(player).has(item))?.item ?? 0;
  earned(player).add(item);
  return item;
}
