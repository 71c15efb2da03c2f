import { BaseMediator } from '../../core/BaseMediator';
import { AdjutantEventType } from './AdjutantEventType';
import { AdjutantProxy } from './AdjutantProxy';
import { AdjutantWinType } from './AdjutantWinType';

export class AdjutantMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(AdjutantEventType.OPEN_ADJUTANT, {
      [AdjutantWinType.Adjutant_wnd]: 'AdjutantSelectWnd',
      [AdjutantWinType.AdjutantInfo_Wnd]: 'AdjutantInfoWnd',
    });
  }

  protected override addEvents(): void {
    const proxy = AdjutantProxy.instance;
    this.check({ NET_COMM_ADJUTANT_UNLOAD: proxy.whereHeIs });
    this.listen(AdjutantEventType.NET_COMM_ADJUTANT_TIEOFF_REQUEST, proxy.adjutant_tieoff, proxy);
  }
}
