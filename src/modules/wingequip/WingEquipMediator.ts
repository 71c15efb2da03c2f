/*
 * Adds nothing of its own to what BaseMediator does.
 */
import { BaseMediator } from '../../core/BaseMediator';

export class WingEquipMediator extends BaseMediator {
}
