import { noticesOf } from '../../net/messages';
import horseequip from './horseequip.messages';

/** Equipment of horses. */
export class HorseEquipEventType extends noticesOf(horseequip) {
}
