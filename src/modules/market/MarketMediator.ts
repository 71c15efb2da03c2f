import { BaseMediator } from '../../core/BaseMediator';

export class MarketMediator extends BaseMediator {
  private static _instance?: MarketMediator;
  static get instance(): MarketMediator {
    return (this._instance ??= new MarketMediator());
  }
}
