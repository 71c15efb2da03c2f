import { BaseMediator } from '../../core/BaseMediator';

export class MarketMediator extends BaseMediator {
}
