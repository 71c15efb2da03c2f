import { GEvent } from '../../../core/GEvent';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { ItemTap } from '../../../platform/display/events';
import type { DispatchedEvent } from '../../../platform/EventDispatcher';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import type { RuleRecords } from '../../../rules/records';
import { BattleDataCache } from '../BattleDataCache';
import { goTo } from '../goTo';

type Level = RuleRecords['battle_task'];

/** Where the captain can lead his team next. */
export class Battle_ChooseNpcWnd extends NormalWnd {
  declare _list: List<Level>;

  protected override initView(): void {
    super.initView();
    this._list.on('itemTap', (e: DispatchedEvent<ItemTap<Level>>) => this.choose(e.data!.item.nLevel));
    this.listen(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE, () => this.close());
  }

  protected override updateWindow(): void {
    this._list.dataProvider = Ini_Rules.ruleTaskBattleXml.filter(({ nLevel }) => nLevel > 0);
  }

  /** It closes when the room has gone on, or is there already. */
  private choose(level: number): void {
    const cache = BattleDataCache.instance;
    if (level > cache.getMaxBattleLevel() || (cache.getObjVoByLevel(level)?.nCount ?? 0) <= 0) return;
    if (level === cache.battleRoomLevel) this.close();
    else goTo(level);
  }
}

export class BattleChooseNpcItem extends ItemRenderer<Level> {
  declare _imgCity: Picture;
  declare _lblName: Label;
  declare _imgLock: Picture;
  declare countBg: Picture;
  declare lblCount: Label;

  protected override dataChanged(): void {
    const { nLevel, strName } = this.data;
    const cache = BattleDataCache.instance;
    const isOpen = nLevel <= cache.getMaxBattleLevel();
    const left = cache.getObjVoByLevel(nLevel)?.nCount ?? 0;
    this._imgCity.source = cache.getObjSourceByLevel(nLevel);
    this._lblName.text = strName;
    this.lblCount.text = isOpen ? left : '';
    this.countBg.visible = isOpen;
    this.countBg.source = left > 0 ? 'levels_flag' : 'levels_flag_0';
    this._imgLock.visible = !isOpen;
    this.element.classList.toggle('closed', !isOpen);
    this.element.classList.toggle('newest', nLevel === cache.battleRoomLevel);
  }
}
