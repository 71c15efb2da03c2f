import { WndUtils } from '../../core/WndUtils';
import { ask, askWithPassword } from '../../models/ask';
import { nextUniqueLevelOf } from '../../models/skillRules';
import type { UniqueData } from '../../models/UniqueData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';
import { ShopUtils } from '../shop/ShopUtils';
import { UniqueDataCache } from './UniqueDataCache';

/** One level more, when the player agrees to its price. */
export function raiseUnique(skill: UniqueData, genId: number): void {
  const next = nextUniqueLevelOf(skill);
  if (!next) return;
  if (next.gold > UserInfoModel.objCity.nGold) return hint('quenlor_data_235_3');
  const [item] = next.items;
  if (item && !ShopUtils.has(item.type, item.num, sentence('Widget_MixActivatorItem', itemName(item.type)), ConstantGlobal.SHOP_JUNZHUBAOWU)) return;
  const price = [sentence('Widget_Unique_11', skill.nLv + 1), ...(item ? [`${sentence('Union_RewardStandard_27')} * ${item.num}`] : []), sentence('Dlg_Task_onTaskDetail_4') + next.gold];
  const upgrade = (): void => ask('NET_COMM_UNIQUE_UPGRADE', { genId, skillId: skill.nId });
  Alert.confirm(price.join('\n'), upgrade, { title: sentence('CommandingRoomUI_Upgrade_2') });
}

/** Offers what lies in the bag: for an empty place, or to take the place of `skillId`. */
export function chooseUnique(kind: number, genId: number, skillId = 0): void {
  const take = (chosen: number): void => {
    UniqueDataCache.instance.newSkillId = chosen;
    if (skillId) ask('NET_COMM_UNIQUE_TIEOFF', { genId, skillId });
    else if (UserInfoModel.checkUserPassword(NetCmd.NET_COMM_UNIQUE_TIEOFF)) askWithPassword('NET_COMM_UNIQUE_TIEUP', { genId, skillId: chosen });
    else ask('NET_COMM_UNIQUE_TIEUP', { genId, skillId: chosen });
  };
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, { kind, genId, take });
}
