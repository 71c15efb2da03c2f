import { NormalWnd } from '../../../core/NormalWnd';

/** What happens with the player's data. */
export class PrivacyWnd extends NormalWnd {}
