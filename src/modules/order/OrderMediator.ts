import { BaseMediator } from '../../core/BaseMediator';
import { OrderEventType } from './OrderEventType';
import { OrderWinType } from './OrderWinType';

export class OrderMediator extends BaseMediator {
  private static _instance?: OrderMediator;
  static get instance(): OrderMediator {
    return (this._instance ??= new OrderMediator());
  }

  constructor() {
    super();
    this.bind(OrderEventType.OPEN_ORDER, { [OrderWinType.Order_Wnd]: 'OrderWnd' });
  }
}
