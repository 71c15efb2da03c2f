import { BaseMediator } from '../../core/BaseMediator';

export class FishMediator extends BaseMediator {
}
