/*
 * Runs the bag: a tap on a drawer title goes to `update`, which notes the open drawer, empties the
 * niche and has `fill` load the shelf. A tap on a thing opens it through `openEntry`, in the niche
 * that this window lends to `NicheWnd`. The open drawer is also kept in `PropDataCache`, where the
 * shelf items read it to draw themselves. Changes of stock run `fill` alone, so drawer and niche
 * stay as they are.
 */
import { GEvent } from '../../../core/GEvent';
import { NormalWnd } from '../../../core/NormalWnd';
import { WindowManager } from '../../../core/WindowManager';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Scroller } from '../../../platform/controls/Scroller';
import type { ItemTap } from '../../../platform/display/events';
import type { DispatchedEvent } from '../../../platform/EventDispatcher';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import type { Slot } from '../../../ui/controls/Slot';
import { entriesOf, goodOf, packOf, SOUL_TAB, TABS, type BagEntry } from '../bagEntries';
import { clearNiche, openEntry } from '../openEntry';
import { PropDataCache } from '../PropDataCache';
import { PropEventType } from '../PropEventType';
import { NicheWnd } from './NicheWnd';

type Tab = (typeof TABS)[number];

const TREASURER = 26;
/**
 * The introduction is shown below this count: with 2 logins it appears, with 3 it does not.
 */
const NEWCOMER_LOGINS = 3;

/** The bag: a chest of drawers for the kinds of things, shelves for what is in the open one, a niche for what is looked at. */
export class PropWnd extends NormalWnd {
  declare niche: Group;
  declare _listTitle: List<Tab>;
  declare _listItem: List<BagEntry>;
  declare _shelf: Scroller;
  declare heading: Label;
  declare lblTips: Label;
  declare lblPack: Label;
  private _currentType = 0;
  private firstTap = false;

  protected override initView(): void {
    super.initView();
    this._listTitle.dataProvider = TABS;
    this._listTitle.on('itemTap', (e: DispatchedEvent<ItemTap<Tab>>) => this.update(e.data!.item[0]));
    this._listItem.on('itemTap', (e: DispatchedEvent<ItemTap<BagEntry>>) => openEntry(this._currentType, e.data!.item));
    this.listen(PropEventType.UPDATE_PROP, this.fill);
    // When a window closes and no niche window is left, nothing is being looked at, so the shelf
    // loses its selection.
    this.listen(GEvent.MSG_WINDOWS_SHOW_OR_CLOSE, (shown) => !shown && !WindowManager.instance.hasDerive(NicheWnd) && (this._listItem.selectedIndex = -1));
    // The place is shared by the niche windows through their class, so it has to be set before a
    // thing is opened.
    NicheWnd.place = this.niche;
  }

  protected override updateWindow(): void {
    this.update(TABS[0][0]);
    if (this.firstTap || UserInfoModel.nLogCount >= NEWCOMER_LOGINS) return;
    this.firstTap = true;
    CongratulationIntroWnd.show(TREASURER, sentence('UserProp_addIntro'));
  }

  protected override destroy(): void {
    clearNiche();
  }

  /** Opens a drawer. */
  private update(tab: number): void {
    // Both copies must be set before `fill`, or the shelf items would draw the new entries by the
    // rules of the old drawer.
    this._currentType = PropDataCache.instance.currentType = tab;
    this._listTitle.selectedIndex = TABS.findIndex(([type]) => type === tab);
    this.heading.text = tabName(tab);
    this._shelf.scrollV = 0;
    clearNiche();
    this.fill();
  }

  private fill(): void {
    // Read before the list gets its new entries, which may change the selection.
    const chosen = this._listItem.selectedItem;
    const entries = entriesOf(this._currentType);
    this._listItem.dataProvider = entries;
    // Matched by node and kind, not by object, so rebuilt entries are still recognised. If the
    // thing is gone, `findIndex` gives -1 and nothing is selected.
    if (chosen) this._listItem.selectedIndex = entries.findIndex(({ node, kind }) => node === chosen.node && kind === chosen.kind);
    // A drawer without a pack limit counts as 0 of 0, which hides both labels.
    const [count, limit] = packOf(this._currentType) ?? [0, 0];
    this.lblTips.visible = this.lblPack.visible = limit > 0;
    this.lblTips.text = sentence('Dlg_UserProp_1');
    this.lblPack.text = `${count}/${limit}`;
    // At 49/50 the first style holds; at 50/50 or above the second one does.
    this.lblPack.style = count < limit ? 'defaultsy_28' : 'defaultsy_17';
  }
}

/**
 * The tab must be one of `TABS`, since the result of the search is used without a check.
 */
const tabName = (tab: number): string => {
  const name = sentence(TABS.find(([type]) => type === tab)![1]);
  return tab === SOUL_TAB ? name + sentence('CutPage_tip_31') : name;
};

/** A drawer. */
export class PropListTitle extends ItemRenderer<Tab> {
  declare icon: Picture;
  declare lbl: Label;

  protected override dataChanged(): void {
    const [type, , kind] = this.data;
    this.icon.source = `goods_${kind}`;
    this.lbl.text = tabName(type);
  }
}

/** A thing on the shelf. */
export class PropListItem extends ItemRenderer<BagEntry> {
  declare slot: Slot;
  declare _propTime: Label;
  declare _propName: Label;

  protected override dataChanged(): void {
    const tab = PropDataCache.instance.currentType;
    const good = goodOf(tab, this.data);
    this.slot.good = good;
    this._propName.text = good.name;
    // Only in the soul drawer is the node looked up among the locks; a value above 0 gives the
    // name its other style.
    this._propName.style = tab === SOUL_TAB && PropDictModel.dictSoulLock[this.data.node] > 0 ? 'defaulth5_33' : '';
    this._propTime.text = good.time ?? '';
    this._propTime.visible = !!good.time;
  }
}
