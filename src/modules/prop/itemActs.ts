/*
 * Works out the buttons for a thing in the bag and what each does when pressed. An item's use,
 * taken from the prop cache, picks a request and a label from one table; items that are mailed and
 * a needless amnesty are dealt with before that table is read. Single and tenfold use share one
 * closure, so they send the same request with the same values. Horses take a separate path, with
 * dropping and, for some types, mailing. Nothing is sent until a button's run is called.
 */
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { RequestName } from '../../net/messages';
import { NetCmd as N } from '../../net/NetCmd';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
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

/**
 * Serves as the stock needed to enable the second button, the number sent in one request, and the
 * cap on repeated requests.
 */
const TEN = 10;
/** Boxes that can be opened by the ten, one after the other. */
const BOXES: readonly number[] = [C.PROP_JUBAOHE, C.PROP_ZUOQIXIAZI, C.PROP_ZUOQIBAOXIA, C.PROP_LIANYAOHU];
const APPRAISE = 'Prop_KeyBox';
const OPEN = 'command_47';

/** By the item's use: the request, and the label where it is not "use". */
const uses: Readonly<Record<number, readonly [request: RequestName, label?: string]>> = {
  [N.NET_COMM_PROPUSE_RESPACK]: ['NET_COMM_PROPUSE_RESPACK'],
  [N.NET_COMM_PROPUSE_DELAYTYPE]: ['NET_COMM_PROPUSE_DELAYTYPE'],
  [STRONGER]: ['NET_COMM_PROPUSE_DELAYTYPE'],
  [N.NET_COMM_PROPUSE_DELAYVIP]: ['NET_COMM_PROPUSE_DELAYVIP'],
  [N.NET_COMM_PROPUSE_RESSPEEDUP]: ['NET_COMM_PROPUSE_RESSPEEDUP'],
  [N.NET_COMM_PROPUSE_BOXTYPE]: ['NET_COMM_PROPUSE_BOXTYPE'],
  [N.NET_COMM_PROPUSE_REFIRE]: ['NET_COMM_PROPUSE_REFIRE'],
  [N.NET_COMM_PROPUSE_ADDNPCCAMPAIGN]: ['NET_COMM_PROPUSE_ADDNPCCAMPAIGN'],
  [N.NET_COMM_PROPUSE_SKIN]: ['NET_COMM_PROPUSE_SKIN'],
  [N.NET_COMM_SKILL_UNCOLD]: ['NET_COMM_SKILL_UNCOLD'],
  [N.NET_COMM_PET_UNCOLD]: ['NET_COMM_PET_UNCOLD'],
  [N.NET_COMM_USE_GOLDTICKET]: ['NET_COMM_USE_GOLDTICKET'],
  [N.NET_COMM_PROPUSE_NEWER]: ['NET_COMM_PROPUSE_NEWER'],
  [N.NET_COMM_PROPUSE_KEY]: ['NET_COMM_PROPUSE_KEY', APPRAISE],
  [N.NET_COMM_HORSEEQUIPPROP_KEY]: ['NET_COMM_HORSEEQUIPPROP_KEY', APPRAISE],
  [N.NET_COMM_TREASURE_APPRECIATE]: ['NET_COMM_TREASURE_APPRECIATE', APPRAISE],
  [N.NET_COMM_STONE_APPRECIATE]: ['NET_COMM_STONE_APPRECIATE', APPRAISE],
  [N.NET_COMM_TREASURE_OPEN]: ['NET_COMM_TREASURE_OPEN'],
  [N.NET_COMM_REDNAME_PROP]: ['NET_COMM_REDNAME_PROP'],
  [N.NET_COMM_RESOURCE_PACK]: ['NET_COMM_RESOURCE_PACK', 'Prop_resourcepack_title'],
  [TEN_AT_ONCE]: ['NET_COMM_PROPUSE_BOXTYPE', OPEN],
  [N.NET_COMM_ATTR_STONE_BAG_OPEN]: ['NET_COMM_ATTR_STONE_BAG_OPEN', OPEN],
};

/**
 * The source tells the mailing code how to read the other two values: 3 goes by type, so id may be
 * 0, while 4 goes by the horse's id.
 */
export const mail = (id: number, type: number, source: number): void => WndUtils.openByEvent(E.OPEN_PROP, PropWinType.PropMailBox_Wnd, { id, type, source });

/** What can be done with an item; nothing for what is only looked at, and for an amnesty that nobody needs. */
export function itemActs(type: number): Act[] | undefined {
  // May be undefined for a type without a use, which the table check further down turns into an
  // empty list.
  const use = PropDataCache.instance.getPropEvent(type);
  if (use === BY_MAIL) return [{ label: sentence('Widget_Prop_EquipmentDlg_btnMail'), run: () => mail(0, type, 3) }];
  // Undefined is not the same as an empty list here: the player has already been given a hint, so
  // the caller can tell this case from an item without buttons.
  if (use === N.NET_COMM_REDNAME_PROP && !UserInfoModel.infoRedName.bRedName) {
    hint('Prop_RedNameOff');
    return undefined;
  }
  // This guard must stay ahead of the destructuring below, which would throw for a use that has no
  // row in the table.
  if (use === undefined || !uses[use]) return [];
  const [request, label = 'command_41'] = uses[use];
  // Needs both the box use and one of the listed types; it changes the first label to "open" and
  // allows the second button.
  const box = use === N.NET_COMM_PROPUSE_BOXTYPE && BOXES.includes(type);
  // The number matters to requests that declare one, such as NET_COMM_RESOURCE_PACK; many others
  // declare just the user and the type.
  const param = { type, num: 1 };
  const once = (): void => ask(request, param);
  const ten = tenAtOnce(use, type, once, box);
  // The second button appears when there is a way to use ten, but is disabled with fewer than ten
  // in the bag: 9 shows it greyed, 10 enables it.
  return [{ label: sentence(box ? OPEN : label), run: once }, ...(ten ? [{ label: sentence('Prop_BoxBatchType'), enabled: PropDictModel.bHavePorpByType(type, TEN), run: ten }] : [])];
}

/** How ten are opened: by one request, or by ten while there are any left. */
function tenAtOnce(use: number, type: number, once: () => void, box: boolean): (() => void) | undefined {
  if (use === N.NET_COMM_PROPUSE_NEWER) return () => ask('NET_COMM_PROPUSE_NEWER', { type, num: TEN });
  if (use === TEN_AT_ONCE) return () => ask('NET_COMM_10BOXESUSE', { type });
  // Opening a treasure is allowed by the ten for any type, while ordinary boxes must have passed
  // the list check.
  if (!box && use !== N.NET_COMM_TREASURE_OPEN) return undefined;
  return () => {
    // Stock is tested before each request, so an empty bag sends nothing, and the counter stops
    // the loop after ten.
    for (let i = 0; i < TEN && PropDictModel.bHavePorpByType(type); i++) once();
  };
}

/** A horse can be dropped, and one of the gods' be mailed. */
export function horseActs(id: number): Act[] {
  // A horse that is not in the model counts as type 1, so the buttons can still be built.
  const type = HorseArrModel.getHorseById(id)?.nType ?? 1;
  const drop = { label: sentence('Widget_Prop_EquipmentDlg_btnDrop'), run: () => dropHorse(id) };
  return C.TRADE_GODHORSE_LIST.includes(type) ? [drop, { label: sentence('Widget_Prop_EquipmentDlg_btnMail'), run: () => mail(id, type, 4) }] : [drop];
}

function dropHorse(horseId: number): void {
  // Looked up again at the press, because the horse may have gone since the buttons were made.
  const horse = HorseArrModel.getHorseById(horseId);
  if (!horse) return;
  const { nGenId, nEquipWeapon, nEquipBook, nEquipGrocery, nEquipArmor, nEquipShoes, nEquipSword, nEquipWing } = horse;
  // In these fields -1 means none. A horse assigned to a general is refused first, then one that
  // still wears any of the seven pieces, so the player gets one reason at a time.
  if (nGenId !== -1) return hint('Widget_Prop_HorseDlg');
  if ([nEquipWeapon, nEquipBook, nEquipGrocery, nEquipArmor, nEquipShoes, nEquipSword, nEquipWing].some((id) => id !== -1)) return hint('Widget_Prop_HorseDlg_2');
  Alert.confirm(sentence('Widget_Prop_HorseDlg_1'), () => ask('NET_COMM_HORSE_DROP', { horseId }));
}
