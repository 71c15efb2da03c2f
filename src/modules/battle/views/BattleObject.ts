import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { Place } from '../../../ui/places/Place';
import { PlacesScene } from '../../../ui/places/PlacesScene';
import { BattleDataCache } from '../BattleDataCache';
import { BattleEventType } from '../BattleEventType';
import { BattleWinType } from '../BattleWinType';

/** A level on the map of battles. */
export class BattleObject extends Place {
  /** The level whose market was asked for last. */
  static nOpenId = 0;
  static nOpenLv = 0;

  override refresh(): void {
    const cache = BattleDataCache.instance;
    const record = cache.getObjVoByLevel(this.lv);
    const highest = cache.getMaxBattleLevel();
    const isClosed = !!record && this.lv > highest;
    this.battleNameTxt.text = Ini_Rules.ruleTaskBattleDict[this.id]?.strName ?? '';
    this._bgImage.source = cache.getObjSourceByLevel(this.lv);
    this.outerImg.source = !record ? '' : isClosed ? 'battle_lock' : record.nCount > 0 ? 'levels_flag' : 'levels_flag_0';
    this.lblCount.text = record && !isClosed ? record.nCount : '';
    this.groupArmy.visible = (record?.nOrder ?? 0) > 0;
    this.burn(record?.nStatus === 1);
    for (const [look, on] of Object.entries({ closed: isClosed, newest: !!record && this.lv === highest })) this.element.classList.toggle(look, on);
    this.lblCount.element.classList.toggle('bad', record?.nCount === 0);
  }

  /** A level that was fought for has a market; one that is still locked can be looked at. */
  protected override onTouch(): void {
    if (PlacesScene.isInScroll) return;
    const { id, lv } = this;
    const record = BattleDataCache.instance.getObjVoByLevel(lv);
    if (!record || record.nCount >= (Ini_Rules.ruleTaskBattleDict[id]?.nCount ?? 0)) return WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_Wnd, { id, lv });
    Object.assign(BattleObject, { nOpenId: id, nOpenLv: lv });
    ask('NET_COMM_NPCSHOP_ITEM', { type: 1, level: lv });
  }
}
