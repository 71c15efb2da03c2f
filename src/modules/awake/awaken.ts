/*
 * Works out what a general's next star or awakening costs and starts the awakening. `awaken` goes
 * through its checks from the final level to stars, gold and items, and stops at the first that
 * fails, so the player hears of one obstacle at a time. Only a confirmed question sends the
 * request; nothing is deducted here.
 */
import { ask } from '../../models/ask';
import { AwakeUtils } from '../../models/AwakeUtils';
import { itemCost, stockCost, type Cost } from '../../models/costs';
import type { GeneralData } from '../../models/GeneralData';
import { GeneralStarUtils } from '../../models/GeneralStarUtils';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';

/** The souls for his next star. */
export function starCost({ nStar, nType }: GeneralData): Cost | undefined {
  // A negative number of souls means there is no further star to pay for.
  const needed = GeneralStarUtils.getUpgradeNeedSoul(nStar);
  return needed < 0 ? undefined : { name: sentence('CutPage_tip_31'), needed, held: GeneralStarUtils.getGenSoulNum(nType) };
}

/** What his next awakening takes. */
export function awakeCosts({ awakeLevel, nLevel }: GeneralData): { gold: Cost; item: Cost } | undefined {
  // Costs belong to the level aimed at, not the one reached; at the highest level there is none.
  const next = awakeLevel + 1;
  if (next > AwakeUtils.AWAKE_LEVEL_MAX) return undefined;
  return { gold: stockCost('nGold', AwakeUtils.getAwakeGold(next, nLevel)), item: itemCost(AwakeUtils.getAwakePropType(next), AwakeUtils.getAwakePropNum(next)) };
}

/** Nobody awakens further than his stars reach. */
export function awaken(general: GeneralData): void {
  const { nId: genId, nCity: cityId, nStar, awakeLevel } = general;
  const costs = awakeCosts(general);
  if (!costs) return hint('awake_19');
  // With three stars he can reach level 3, but at level 3 he is turned away until he has a fourth.
  if (awakeLevel >= nStar) return hint('awake_15');
  const { gold, item } = costs;
  if (gold.held < gold.needed) return hint('practice_4');
  if (!ShopUtils.has(item.item!, item.needed, undefined, C.SHOP_JUNZHUBAOWU)) return;
  Alert.confirm(sentence('awake_17', `${item.needed}${item.name}， ${gold.needed}${sentence('source_1')}`), () => {
    ask('NET_COMM_GENERAL_AWAKE', { genId, cityId });
  });
}
