import { BaseMediator } from '../../core/BaseMediator';
import { OrderEventType } from './OrderEventType';
import { OrderWinType } from './OrderWinType';

export class OrderMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(OrderEventType.OPEN_ORDER, { [OrderWinType.Order_Wnd]: 'OrderWnd' });
  }
}
