import { BaseMediator } from '../../core/BaseMediator';
import { EarlyMorningEventType } from './EarlyMorningEventType';
import { EarlyMorningProxy } from './EarlyMorningProxy';
import { EarlyMorningWinType } from './EarlyMorningWinType';

export class EarlyMorningMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(EarlyMorningEventType.OPEN_EARLYMORNING, {
      [EarlyMorningWinType.earlymorning_Wnd]: 'EarlyMorningScene',
      [EarlyMorningWinType.earlymorning_autowar_Wnd]: 'EarlyMorningAutoWarResultWnd',
    });
  }

  protected override addEvents(): void {
    const proxy = EarlyMorningProxy.instance;
    this.listen(EarlyMorningEventType.AUTO_WAR, proxy.autoWar, proxy);
  }
}
