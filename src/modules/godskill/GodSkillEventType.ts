import type { EventName } from '../../core/GEventDispatcher';
import type { GodSkillBuyModel } from '../../models/GodSkillBuyModel';
import { request } from '../../net/messages';

/** The shop of god skills. */
export class GodSkillEventType {
  static readonly OPEN_GODSKILL = 'open_godskill';
  static readonly NET_COMM_GOD_SKILL_INFO_REQUEST = request('NET_COMM_GOD_SKILL_INFO');
  static readonly NET_COMM_GOD_SKILL_INFO_REPLAY: EventName<[shop: GodSkillBuyModel]> = 'NET_COMM_GOD_SKILL_INFO_REPLAY';
  static readonly NET_COMM_GOD_SKILL_BUY_REQUEST = request('NET_COMM_GOD_SKILL_BUY');
}
