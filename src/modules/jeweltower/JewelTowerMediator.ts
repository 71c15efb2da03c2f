import { BaseMediator } from '../../core/BaseMediator';
import { JewelTowerEventType } from './JewelTowerEventType';
import { JewelTowerWinType } from './JewelTowerWinType';

export class JewelTowerMediator extends BaseMediator {
  private static _instance?: JewelTowerMediator;
  static get instance(): JewelTowerMediator {
    return (this._instance ??= new JewelTowerMediator());
  }

  constructor() {
    super();
    const views = { [JewelTowerWinType.Jewel_Tower_Wnd]: 'JewelTowerWnd', [JewelTowerWinType.Jewel_Tower_Sweep_Wnd]: 'JewelTowerSweepWnd' };
    this.bind(JewelTowerEventType.OPEN_JEWEL_TOWER, views);
  }
}
