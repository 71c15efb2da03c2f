import { BaseMediator } from '../../core/BaseMediator';
import { JewelTowerEventType } from './JewelTowerEventType';
import { JewelTowerWinType } from './JewelTowerWinType';

export class JewelTowerMediator extends BaseMediator {
  constructor() {
    super();
    const views = { [JewelTowerWinType.Jewel_Tower_Wnd]: 'JewelTowerWnd', [JewelTowerWinType.Jewel_Tower_Sweep_Wnd]: 'JewelTowerSweepWnd' };
    this.bind(JewelTowerEventType.OPEN_JEWEL_TOWER, views);
  }
}
