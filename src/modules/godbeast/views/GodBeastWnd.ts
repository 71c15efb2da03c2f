import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Picture } from '../../../platform/controls/Picture';
import type { Blessing } from '../../../ui/effects/Blessing';
import { GodbeastEventType } from '../GodbeastEventType';
import { GodBeastModel } from '../GodBeastModel';
import type { GodBeastPlate } from './GodBeastPlate';

/** The divine beasts over the clouds: items wake them and raise their levels. */
export class GodBeastWnd extends NormalWnd {
  declare dragon: GodBeastPlate;
  declare tiger: GodBeastPlate;
  declare imgDragon: Picture;
  declare imgTiger: Picture;
  declare effDragon: Blessing;
  declare effTiger: Blessing;

  protected override initView(): void {
    super.initView();
    this.listen(GodbeastEventType.NET_COMM_GOD_BEAST_INFO_REPLAY, () => this.refreshView());
    this.listen(GodbeastEventType.NET_COMM_GOD_BEAST_UPGRADE_REPLAY, ({ nResult, nKind }) => {
      if (nResult <= 0) return;
      this.refreshView();
      (nKind === GodBeastModel.TIGER ? this.effTiger : this.effDragon).play();
    });
  }

  protected override updateWindow(): void {
    this.refreshView();
    ask('NET_COMM_GOD_BEAST_INFO');
  }

  private refreshView(): void {
    this.dragon.refresh();
    this.tiger.refresh();
    const { nDragonLevel, nTigerLevel } = GodBeastModel.instance;
    this.imgDragon.element.classList.toggle('asleep', !nDragonLevel);
    this.imgTiger.element.classList.toggle('asleep', !nTigerLevel);
  }
}
