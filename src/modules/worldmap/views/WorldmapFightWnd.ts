import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { ordersLeft } from '../../../models/orders';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Scroller } from '../../../platform/controls/Scroller';
import type { Champion } from '../../../ui/formation/Champion';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { TaskEventType } from '../../task/TaskEventType';
import { WorldmapDataCache, type NpcKind } from '../WorldmapDataCache';

/** Three captains share one camp. */
const CAMPS = [25, 26, 27];
/** The known camps fill columns of three; beyond three columns they are scrolled. */
const [COLUMN, COLUMNS] = [136, 3];

/** Which enemies are fought next: the highest that the player has reached, until he chooses others. */
function fightLevel(): number {
  const ladder = WorldmapDataCache.instance;
  return (!ladder.isSelectedNPC && ladder.getMaxNpcLevel()) || Number(ladder.getFightLevel());
}

/** A kind of wild force on the commander's table. */
export class WorldmapFightItem extends ItemRenderer<NpcKind> {
  declare _txtName: Label;
  declare _npc: Picture;

  protected override dataChanged(): void {
    this._txtName.text = this.data.label;
    this._npc.source = `map_NPC${this.data.data}`;
  }
}

/** Calls the wild forces to the city: its generals fight them one after the other. */
export class WorldmapFightWnd extends NormalWnd {
  declare champion: Champion;
  declare _scroller: Scroller;
  declare _list: List<NpcKind>;
  declare foe: Group;
  declare imgFoe: Picture;
  declare lblFoe: Label;
  declare _txtTaofa: Label;
  declare _btnFight: Button;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    this._list.on('itemTap', (e) => WorldmapDataCache.instance.setFightLevel(e.data!.item.data));
    this._btnFight.on('tap', () => {
      ask('NET_COMM_MAP_AUTO_FIGHT_START', {
        level: fightLevel(), kind: Number(WorldmapDataCache.instance.isSelectedNPC),
      });
      this.close();
    });
    this.listen(TaskEventType.UPDATE_FIGHT_DATA, this.update);
    whenStocksChange(this, this.showOrders);
  }

  protected override updateWindow(): void {
    const [leader] = GeneralArrModel.getCurrentCityActionGens();
    if (leader) this.champion.show(leader);
    this.showOrders();
    this.update();
    this._list.getElementAt(this._list.selectedIndex)?.element.scrollIntoView({ block: 'nearest' });
  }

  private showOrders(): void {
    this._txtTaofa.text = ordersLeft();
  }

  private update(): void {
    const { saveNpcArr } = WorldmapDataCache.instance;
    const level = fightLevel();
    this._list.dataProvider = saveNpcArr;
    // What they leave of the table belongs to the enemy.
    this._scroller.width = 16 + COLUMN * Math.min(COLUMNS, Math.ceil(saveNpcArr.length / 3));
    this.foe.left = this._scroller.x + this._scroller.width;
    this._list.selectedIndex = saveNpcArr.findIndex(({ data }) => data === (CAMPS.includes(level) ? CAMPS[0] : level));
    const foe = this._list.selectedItem;
    this.imgFoe.source = foe ? `map_NPC${foe.data}` : '';
    this.lblFoe.text = foe?.label ?? '';
  }
}
