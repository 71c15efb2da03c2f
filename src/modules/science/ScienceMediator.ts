import { BaseMediator } from '../../core/BaseMediator';

export class ScienceMediator extends BaseMediator {
}
