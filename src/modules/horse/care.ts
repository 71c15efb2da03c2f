import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import type { HorseData } from '../../models/HorseData';
import { nextTraining } from '../../models/stable/training';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';
import { ShopUtils } from '../shop/ShopUtils';
import { HorseDataCache } from './HorseDataCache';

/** Sends a horse to its training, or offers the items that shorten it. What the training takes besides rice is asked for. */
export function train({ nId: id, nState, nRestTime, nType, nLevel }: HorseData): void {
  if (nState === HorseDataCache.HORSE_STATE_TRAINING) {
    return WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command: 'NET_COMM_HORSE_SPEEDUP', hostId: id, time: nRestTime });
  }
  const next = nextTraining({ nType, nLevel });
  if (nState !== HorseDataCache.HORSE_STATE_NORMAL || !next) return;
  const send = (): void => ask('NET_COMM_HORSE_UPGRADE', { id });
  if (!next.item) return send();
  Alert.confirm(sentence('HorseRoomUI_HorseTrain', next.item.num, itemName(next.item.type)), send);
}

/** A bound horse leaves its rider only for a token. */
export function takeOff({ nId: id, nType }: HorseData): void {
  const send = (): void => ask('NET_COMM_HORSE_TIEOFF', { id });
  if (Math.trunc(Number(Ini_Rules.ruleHorseDict[nType]?.nBind)) !== 1) return send();
  if (!ShopUtils.has(ConstantGlobal.PROP_XIEJIALING, 1, sentence('Widget_EqiupHorseItem_4'), ConstantGlobal.SHOP_ZUOQIZHUANGBEI)) return;
  Alert.confirm(sentence('Widget_EqiupHorseItem_5'), send);
}
