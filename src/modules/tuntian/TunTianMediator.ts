import { BaseMediator } from '../../core/BaseMediator';

export class TunTianMediator extends BaseMediator {}
