/*
 * Inherits all its behaviour from BaseMediator and adds nothing to it.
 */
import { BaseMediator } from '../../core/BaseMediator';

export class HorseEquipMediator extends BaseMediator {
}
