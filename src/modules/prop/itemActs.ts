import { WndUtils } from '../../core/WndUtils';
import type { EventName } from '../../core/GEventDispatcher';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd as N } from '../../net/NetCmd';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { dispatchGuarded } from '../../ui/utils/dispatchGuarded';
import { HorseEventType } from '../horse/HorseEventType';
import { PetEventType } from '../pet/PetEventType';
import { SkillEventType } from '../skill/SkillEventType';
import { PropDataCache } from './PropDataCache';
import { PropEventType as E } from './PropEventType';
import { BY_MAIL, STRONGER, TEN_AT_ONCE } from './propUses';
import { PropWinType } from './PropWinType';

/** What the player can do with a thing of the bag: a button. */
export interface Act {
  label: string;
  enabled?: boolean;
  run(): void;
}

type Request = EventName<[param: any]>;

const TEN = 10;
/** Boxes that can be opened by the ten, one after the other. */
const BOXES: readonly number[] = [C.PROP_JUBAOHE, C.PROP_ZUOQIXIAZI, C.PROP_ZUOQIBAOXIA, C.PROP_LIANYAOHU];
const APPRAISE = 'Prop_KeyBox';
const OPEN = 'command_47';

/** By the item's use: the request, and the label where it is not "use". */
const uses: Readonly<Record<number, readonly [event: EventName, label?: string, command?: number]>> = {
  [N.NET_COMM_PROPUSE_RESPACK]: [E.NET_COMM_PROPUSE_RESPACK_REQUEST],
  [N.NET_COMM_PROPUSE_DELAYTYPE]: [E.NET_COMM_PROPUSE_DELAYTYPE_REQUEST],
  [STRONGER]: [E.NET_COMM_PROPUSE_DELAYTYPE_REQUEST, undefined, N.NET_COMM_PROPUSE_DELAYTYPE],
  [N.NET_COMM_PROPUSE_DELAYVIP]: [E.NET_COMM_PROPUSE_DELAYVIP_REQUEST],
  [N.NET_COMM_PROPUSE_RESSPEEDUP]: [E.NET_COMM_PROPUSE_RESSPEEDUP_REQUEST],
  [N.NET_COMM_PROPUSE_BOXTYPE]: [E.NET_COMM_PROPUSE_BOXTYPE_REQUEST],
  [N.NET_COMM_PROPUSE_REFIRE]: [E.NET_COMM_PROPUSE_REFIRE_REQUEST],
  [N.NET_COMM_PROPUSE_ADDNPCCAMPAIGN]: [E.NET_COMM_PROPUSE_ADDNPCCAMPAIGN_REQUEST],
  [N.NET_COMM_PROPUSE_SKIN]: [E.NET_COMM_PROPUSE_SKIN_REQUEST],
  [N.NET_COMM_SKILL_UNCOLD]: [SkillEventType.NET_COMM_SKILL_UNCOLD_REQUEST],
  [N.NET_COMM_PET_UNCOLD]: [PetEventType.NET_COMM_PET_UNCOLD_REQUEST],
  [N.NET_COMM_USE_GOLDTICKET]: [E.NET_COMM_USE_GOLDTICKET_REQUEST],
  [N.NET_COMM_PROPUSE_NEWER]: [E.NET_COMM_PROPUSE_NEWER_REQUEST],
  [N.NET_COMM_PROPUSE_KEY]: [E.NET_COMM_PROPUSE_KEY_REQUEST, APPRAISE],
  [N.NET_COMM_HORSEEQUIPPROP_KEY]: [E.NET_COMM_HORSEEQUIPPROP_KEY_REQUEST, APPRAISE],
  [N.NET_COMM_TREASURE_APPRECIATE]: [E.NET_COMM_TREASURE_APPRECIATE_REQUEST, APPRAISE],
  [N.NET_COMM_STONE_APPRECIATE]: [E.NET_COMM_STONE_APPRECIATE_REQUEST, APPRAISE],
  [N.NET_COMM_TREASURE_OPEN]: [E.NET_COMM_TREASURE_OPEN_REQUEST],
  [N.NET_COMM_REDNAME_PROP]: [E.NET_COMM_REDNAME_PROP_REQUEST],
  [N.NET_COMM_RESOURCE_PACK]: [E.NET_COMM_RESOURCE_PACK_REQUEST, 'Prop_resourcepack_title'],
  [TEN_AT_ONCE]: [E.NET_COMM_PROPUSE_BOXTYPE_REQUEST, OPEN, N.NET_COMM_PROPUSE_BOXTYPE],
  [N.NET_COMM_ATTR_STONE_BAG_OPEN]: [E.NET_COMM_ATTR_STONE_BAG_OPEN_REQUEST, OPEN],
};

export const mail = (id: number, type: number, source: number): void => WndUtils.openByEvent(E.OPEN_PROP, PropWinType.PropMailBox_Wnd, { id, type, source });

/** What can be done with an item; nothing for what is only looked at, and for an amnesty that nobody needs. */
export function itemActs(type: number): Act[] | undefined {
  const use = PropDataCache.instance.getPropEvent(type);
  if (use === BY_MAIL) return [{ label: sentence('Widget_Prop_EquipmentDlg_btnMail'), run: () => mail(0, type, 3) }];
  if (use === N.NET_COMM_REDNAME_PROP && !UserInfoModel.infoRedName.bRedName) {
    hint('Prop_RedNameOff');
    return undefined;
  }
  if (use === undefined || !uses[use]) return [];
  const [event, label = 'command_41', command = use] = uses[use];
  const box = use === N.NET_COMM_PROPUSE_BOXTYPE && BOXES.includes(type);
  const param = { type, num: 1 };
  const once = (): void => dispatchGuarded(command, event as Request, param);
  const ten = tenAtOnce(use, type, once, box);
  return [{ label: sentence(box ? OPEN : label), run: once }, ...(ten ? [{ label: sentence('Prop_BoxBatchType'), enabled: PropDictModel.bHavePorpByType(type, TEN), run: ten }] : [])];
}

/** How ten are opened: by one request, or by ten while there are any left. */
function tenAtOnce(use: number, type: number, once: () => void, box: boolean): (() => void) | undefined {
  if (use === N.NET_COMM_PROPUSE_NEWER) return () => dispatchGuarded(use, E.NET_COMM_PROPUSE_NEWER_REQUEST, { type, num: TEN });
  if (use === TEN_AT_ONCE) return () => dispatchGuarded(N.NET_COMM_10BOXESUSE, E.NET_COMM_10BOXESUSE_REQUEST, { type });
  if (!box && use !== N.NET_COMM_TREASURE_OPEN) return undefined;
  return () => {
    for (let i = 0; i < TEN && PropDictModel.bHavePorpByType(type); i++) once();
  };
}

/** A horse can be dropped, and one of the gods' be mailed. */
export function horseActs(id: number): Act[] {
  const type = HorseArrModel.getHorseById(id)?.nType ?? 1;
  const drop = { label: sentence('Widget_Prop_EquipmentDlg_btnDrop'), run: () => dropHorse(id) };
  return C.TRADE_GODHORSE_LIST.includes(type) ? [drop, { label: sentence('Widget_Prop_EquipmentDlg_btnMail'), run: () => mail(id, type, 4) }] : [drop];
}

function dropHorse(horseId: number): void {
  const horse = HorseArrModel.getHorseById(horseId);
  if (!horse) return;
  const { nGenId, nEquipWeapon, nEquipBook, nEquipGrocery, nEquipArmor, nEquipShoes, nEquipSword, nEquipWing } = horse;
  if (nGenId !== -1) return hint('Widget_Prop_HorseDlg');
  if ([nEquipWeapon, nEquipBook, nEquipGrocery, nEquipArmor, nEquipShoes, nEquipSword, nEquipWing].some((id) => id !== -1)) return hint('Widget_Prop_HorseDlg_2');
  Alert.confirm(sentence('Widget_Prop_HorseDlg_1'), () => dispatchGuarded(N.NET_COMM_HORSE_DROP, HorseEventType.NET_COMM_HORSE_DROP_REQUEST, { horseId }));
}
