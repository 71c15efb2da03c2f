import type { EventName } from '../../core/GEventDispatcher';
import type { GodSkillBuyModel } from '../../models/GodSkillBuyModel';
import { noticesOf } from '../../net/messages';
import godskill from './godskill.messages';

/** The shop of god skills. */
export class GodSkillEventType extends noticesOf(godskill) {
  static readonly OPEN_GODSKILL = 'open_godskill';
  static readonly NET_COMM_GOD_SKILL_INFO_REPLAY: EventName<[shop: GodSkillBuyModel]> = 'NET_COMM_GOD_SKILL_INFO_REPLAY';
}
