import { BaseMediator } from '../../core/BaseMediator';
import { GEvent } from '../../core/GEvent';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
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
    this.listen(AdjutantEventType.NET_COMM_ADJUTANT_UNLOAD_REQUEST, proxy.adjutant_unload, proxy);
    this.listen(AdjutantEventType.NET_COMM_ADJUTANT_TIEOFF_REQUEST, proxy.adjutant_tieoff, proxy);
    this.listen(GEvent.MSG_ENTER_GAME, this.settle);
  }

  /** By now all that strengthens the adjutants has come, in whatever order: each gives his share of it. */
  private settle(): void {
    for (const { id, propertyType } of Object.values(AdjutantDictModel.dictAdjutant)) GeneralArrModel.getGeneralById(id)?.propertiesChanged(propertyType);
  }
}
