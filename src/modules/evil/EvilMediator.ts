import { BaseMediator } from '../../core/BaseMediator';

/** The exchange has no window of its own: it stands beside the joint attacks. */
export class EvilMediator extends BaseMediator {
}
