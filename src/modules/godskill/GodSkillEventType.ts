import type { EventName } from '../../core/GEventDispatcher';
import type { GodSkillBuyModel } from '../../models/GodSkillBuyModel';

/** The shop of god skills. */
export class GodSkillEventType {
  static readonly OPEN_GODSKILL = 'open_godskill';
  static readonly NET_COMM_GOD_SKILL_INFO_REQUEST: EventName<[]> = 'NET_COMM_GOD_SKILL_INFO_REQUEST';
  static readonly NET_COMM_GOD_SKILL_INFO_REPLAY: EventName<[shop: GodSkillBuyModel]> = 'NET_COMM_GOD_SKILL_INFO_REPLAY';
  static readonly NET_COMM_GOD_SKILL_BUY_REQUEST: EventName<[param: { nType: number }]> = 'NET_COMM_GOD_SKILL_BUY_REQUEST';
  static readonly NET_COMM_GOD_SKILL_BUY_REPLAY: EventName<[]> = 'NET_COMM_GOD_SKILL_BUY_REPLAY';
}
