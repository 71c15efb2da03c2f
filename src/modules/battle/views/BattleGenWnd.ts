import { announce, type EventName } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { revive } from '../../../ui/utils/encourage';
import { GeneralEventType } from '../../general/GeneralEventType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { RoomGensItem } from '../../worldmap/views/RoomGensWnd';
import { BattleEventType } from '../BattleEventType';

/** The player's generals before a battle in a room, whatever it is for: they can be supplied, inspired and woken. */
export class BattleGenWnd extends NormalWnd<{ war: number }> {
  declare _list: List<GeneralData>;
  declare btnDukangjiu: Button;
  declare btnJisidadian: Button;
  declare btnGuwu: Button;
  declare btnBubing: Button;

  protected override initView(): void {
    super.initView();
    this.btnDukangjiu.on('tap', () => revive('skills'));
    this.btnJisidadian.on('tap', () => revive('beasts'));
    this.btnGuwu.on('tap', () => WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.Inspire_Wnd, { war: this.data.war }));
    this.btnBubing.on('tap', () => announce(BattleEventType.NET_COMM_BATTLE_OWNERSUPPLY_REQUEST));
    for (const event of [BattleEventType.NET_COMM_BATTLE_OWNERSUPPLY_REPLAY, GeneralEventType.REFRESH_GENERAL_VIEW]) this.listen(event as EventName<[]>, this.showGenerals);
  }

  protected override updateWindow({ war }: { war: number }): void {
    this.btnGuwu.included = war > 0;
    this.showGenerals();
  }

  private showGenerals(): void {
    this._list.dataProvider = GeneralArrModel.getCurrentCityGens();
  }
}

export class BattleGenItem extends RoomGensItem {
  declare head: Picture;

  protected override dataChanged(): void {
    super.dataChanged();
    this.head.source = `head_${Ini_Rules.ruleGeneralDict[this.data.nType]?.nHeadPic}`;
  }
}
