import { sentence } from '../../rules/LangPack2';
import type { Costs } from '../../rules/records';

const GOODS = [['nGold', 'Widget_ArmyCondiction_lblTip5'], ['nRice', 'Widget_ArmyCondiction_lblTip2'], ['nWood', 'Widget_ArmyCondiction_lblTip3'], ['nIron', 'Widget_ArmyCondiction_lblTip4']] as const;

/** What a city gives its masters, in words. */
export function rewardText(city: Partial<Costs> = {}): string {
  const goods = GOODS.flatMap(([good, caption]) => (Number(city[good]) > 0 ? [`${sentence(caption)}${city[good]}\n`] : []));
  return `${sentence('Force_encourage2')}，${sentence('Force_encourage3', `\n${goods.join('')}`)}`;
}
