/*
 * Decides which window answers a touch in the bag. The tab is judged first, then whether the item
 * is an offer with a time, then whether it is gear, a treasure or anything else. Three of the
 * windows share one place, so opening one closes the other two.
 */
import type { DataOf, WinType } from '../../core/UIParam';
import { WndUtils } from '../../core/WndUtils';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { HORSE_GEAR_TAB, HORSE_TAB, isPiece, offerTime, SOUL_TAB, type BagEntry } from './bagEntries';
import { PropDataCache } from './PropDataCache';
import { PropEventType } from './PropEventType';
import { PropWinType } from './PropWinType';

const open = <W extends WinType>(window: W, data: DataOf<W>): void => WndUtils.openByEvent<WinType>(PropEventType.OPEN_PROP, window, data);
/** The windows for one thing, which stand in the bag's niche. */
const NICHE: readonly WinType[] = [PropWinType.PropOpen_Wnd, PropWinType.PropEquipOperate_Wnd, PropWinType.Prop_TreasureOperate_Wnd];
/** Beside the shelves, so that the player can go on to the next thing. */
function openInNiche<W extends WinType>(window: W, data: DataOf<W>): void {
  // Non-modal and not closed by a touch outside, so the shelves stay usable. The new window is
  // spared when the niche is cleared afterwards.
  WndUtils.openByEvent<WinType>(PropEventType.OPEN_PROP, window, data, { isModal: false, touchClose: false });
  clearNiche(window);
}
export function clearNiche(but?: WinType): void {
  for (const window of NICHE) if (window !== but) WndUtils.closeByEvent(PropEventType.OPEN_PROP, window);
}

/** A touch on something in the bag opens the window that fits it. */
export function openEntry(tab: number, entry: BagEntry): void {
  // The meaning of node depends on the tab: a horse's id, a soul's type or a piece's id.
  const { node, type } = entry;
  if (tab === HORSE_TAB) return openInNiche(PropWinType.PropOpen_Wnd, { horseId: node });
  if (tab === SOUL_TAB) {
    const lock = (item: number) => ({ type: item, command: 'NET_COMM_GENERAL_SOUL_LOCK_ON' as const, commandData: { type: node, locker: item } });
    return open(PropWinType.PropConsume_Wnd, { arrs: [lock(C.PROP_JIGUAN), lock(C.PROP_SHUANGCHONGJIGUAN)] });
  }
  // Undefined means the item is no timed offer; 0 or less means the offer has run out, which
  // brings a hint instead of the window.
  const time = offerTime(type);
  if (time !== undefined) {
    clearNiche();
    return time > 0 ? open(PropWinType.Prop_GiftBagWnd, { type }) : hint('giftprop_6');
  }
  // Gear is tested before treasures, and whatever is neither falls through to the general window.
  if (isPiece(entry)) openInNiche(PropWinType.PropEquipOperate_Wnd, { equipId: node, equipType: type, isHorse: tab === HORSE_GEAR_TAB });
  else if (PropDataCache.instance.isTreasure(type)) openInNiche(PropWinType.Prop_TreasureOperate_Wnd, { type });
  else openInNiche(PropWinType.PropOpen_Wnd, { type });
}
