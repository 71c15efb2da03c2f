import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { PropDictModel } from '../../../models/PropDictModel';
import type { TreasureData } from '../../../models/TreasureData';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Scroller } from '../../../platform/controls/Scroller';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { TreasureDataCache as Cache } from '../TreasureDataCache';
import { TreasureEventType as E } from '../TreasureEventType';
import type { TreasureTrapView } from './TreasureTrapView';
import type { TreasureWatchView } from './TreasureWatchView';

const KEEPER = 12;
const NEWCOMER_LOGINS = 3;
const SERIES = 16;
const TABS = {
  _btnZhubao: Cache.ZHUBAO_TYPE, _btnMingjiu: Cache.MINGJIU_TYPE, _btnYueqi: Cache.YUEQI_TYPE, _btnMinghua: Cache.MINGHUA_TYPE,
  _btnGongqi: Cache.GONGCAI_TYPE, _btnYaocai: Cache.YAOCAI_TYPE, _btnCiqi: Cache.CIQI_TYPE,
} as const;

/** The treasure pavilion: seven drawers, and sixteen places on the shelves for what belongs into the open one. */
export class TreasureWnd extends NormalWnd {
  declare _list: List<TreasureData>;
  declare _shelf: Scroller;
  declare _trapView: TreasureTrapView;
  declare _watchView: TreasureWatchView;
  private category: number = Cache.ZHUBAO_TYPE;
  private isIntroduced = false;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    for (const [part, category] of Object.entries(TABS)) this.tab(part).on('tap', () => this.open(category));
    this.listen(E.UPDATE_TREASURE_ITEM, this.fill);
    this.listen(E.OPEN_TREASURE_TRAP, () => {
      this._watchView.close();
      this._trapView.open();
    });
    this.listen(E.OPEN_TREASURE_WATCH, () => {
      this._trapView.close();
      this._watchView.open();
    });
    this.on('removed', this.closePanels, this);
  }

  protected override updateWindow(): void {
    this.closePanels();
    this.open(Cache.ZHUBAO_TYPE);
    if (this.isIntroduced || UserInfoModel.nLogCount >= NEWCOMER_LOGINS) return;
    this.isIntroduced = true;
    CongratulationIntroWnd.show(KEEPER, sentence('Dlg_Booty_addIntro'));
  }

  private tab(part: string): Button {
    return this.partNamed<Button>(part);
  }

  private closePanels(): void {
    this._trapView.close();
    this._watchView.close();
  }

  private open(category: number): void {
    this.category = category;
    for (const [part, type] of Object.entries(TABS)) this.tab(part).element.classList.toggle('on', type === category);
    this._shelf.scrollV = 0;
    this.fill();
  }

  private fill(): void {
    this._list.dataProvider = PropDictModel.arrTreasure.slice(SERIES * (this.category - 1), SERIES * this.category);
  }
}

/** A treasure with its trap, or the shadow of a missing one with what it would give: that it must be here first goes for all. */
export class TreasureListItem extends ItemRenderer<TreasureData> {
  declare slot: Slot;
  declare _shadow: Picture;
  declare _name: Label;
  declare _tips: Label;
  declare _imgTrap: Picture;
  declare _lblTrap: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => {
      const { nType, num = 0, bLock = 0 } = this.data;
      Object.assign(Cache.instance, { openType: nType, openLock: bLock });
      announce(num > 0 ? E.OPEN_TREASURE_TRAP : E.OPEN_TREASURE_WATCH);
    });
  }

  protected override dataChanged(): void {
    const { nType, num = 0, bLock = 0 } = this.data;
    const name = itemName(nType);
    const held = num > 0;
    this.slot.visible = held;
    this._shadow.source = held ? '' : largePicture(itemGood(nType).picture);
    this._name.element.classList.toggle('off', !held);
    this.slot.good = held ? itemGood(nType, num) : undefined;
    this._name.text = name;
    this._imgTrap.visible = this._lblTrap.visible = held && bLock > 0;
    this._imgTrap.source = bLock > 1 ? 'icon_superjiguan' : 'icon_jiguan';
    this._lblTrap.text = bLock;
    this._tips.visible = !held;
    this._tips.text = (Ini_Rules.ruleTreasureDict[nType]?.strDesc ?? '').replace(/^[^，]*，/, '');
  }
}
