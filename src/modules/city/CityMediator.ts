import { BaseMediator } from '../../core/BaseMediator';
import { CityEventType } from './CityEventType';
import { CityWinType } from './CityWinType';
import { switchCity } from './switchCity';

export class CityMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(CityEventType.OPEN_CITY, { [CityWinType.City_Wnd]: 'CityWnd' });
  }

  protected override addEvents(): void {
    this.listen(CityEventType.MSG_SWITCH_CITY, ({ id }) => switchCity(id));
  }
}
