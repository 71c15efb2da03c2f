/*
 * Handles using several of one item on a running task: how many are allowed, what they would do,
 * and the request itself. The text and the request take the same count but are independent; the
 * text changes nothing. Sending depends on the command, the item and whether the player has a gold
 * card.
 */
import { ask } from '../../models/ask';
import { hasGoldCard } from '../../models/goldCard';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { NpcTalkWnd } from '../../ui/alerts/NpcTalkWnd';
import type { ItemUse } from './useItem';

/**
 * An upper limit even with more in stock: 80 held allows 50, and 12 held allows 12.
 */
const MOST = 50;
const EXPERIENCE_UNIT = 10_000;
const ALCHEMIST = 64;

/** How many can be used at once. */
export const mostAtOnce = (type: number): number => Math.min(MOST, PropDictModel.bHavePorpNumByType(type));

/** What so many of an item do for a task that still takes `time` seconds. */
export function speedUpText(type: number, count: number, time: number): string {
  return `${sentence('NewPropVipUseBoxTip1')}${TimeUtils.getLen(time)}\n${sentence('NewPropVipUseBoxTip3')}${count}${sentence('NewPropVipUseBoxTip4')},${effectOf(type, count, time)}`;
}

function effectOf(type: number, count: number, time: number): string {
  const { nOutput = '', strIntro = '' } = Ini_Rules.rulePropDict[type] ?? {};
  if (type === C.PROP_JINGYANSHENDAN) {
    // An output of 50000 gives 5; for a count of 3, the first "5" in the intro becomes "15".
    const single = Math.trunc(Number(nOutput) / EXPERIENCE_UNIT);
    return strIntro.replace(String(single), String(single * count));
  }
  // Each halves what is left.
  if (type === C.PROP_ZHENGBINGLING) return sentence('NewPropVipUseBoxTip2') + TimeUtils.getLen(time - time / 2 ** count);
  // The output's numbers are the range for one item: "10-20" times 3 reads 30-60. A lone number
  // serves as both ends, and no number gives 0.
  const [least = 0, most = least] = (String(nOutput).match(/\d+/g) ?? []).map(Number);
  return `${sentence('NewPropVipUseBoxTip2')}${least * count}-${most * count}${sentence('NewPropVipUseBoxTip5')}`;
}

/** Uses so many; only gold lords may use several. Answers whether the question is settled. */
export function useMany({ type, command, hostId }: ItemUse, num: number): boolean {
  // False leaves the question open, so the player can choose a smaller number.
  if (num > 1 && !hasGoldCard()) {
    hint('Prop_BoxBatchType_2');
    return false;
  }
  const practised = command === 'NET_COMM_PRACTICE_UPGRADE_ACC' || command === 'NET_COMM_RESCUE_UPGRADE_ACC' || command === 'NET_COMM_HEALING_UPGRADE_ACC';
  if (practised && type !== C.LIANDAN_XSD && !hasGoldCard()) {
    // Nothing is sent here, yet the answer below is still true.
    NpcTalkWnd.showMsg(sentence('practice_9', itemName(C.PROP_JINZHOUKA)), { genId: ALCHEMIST });
  } else if (type === C.PROP_JINGYANSHENDAN && (practised || command === 'NET_COMM_GENERALSPEEDUP')) {
    ask('NET_COMM_GENERAL_EXPBALL', { genId: hostId!, propType: type, propNum: num });
  } else {
    // The same three values go under different names, depending on the command.
    const values = command === 'NET_COMM_CAMPSPEEDUP' ? { nArmId: hostId, nPropId: type, nNum: num } : { [practised ? 'nGenId' : 'id']: hostId, prop: type, num };
    ask(command, values);
  }
  return true;
}
