import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import type { RuleRecords } from '../../rules/records';
import skill from './skill.messages';

/** A book that the skill house offers: the rules of its skill, the offer's id, and how it came there. */
export type SkillOffer = RuleRecords['skill_condition'] & { id: string; status: string };

/** Skills of generals and the skill house. */
export class SkillEventType extends noticesOf(skill) {
  static readonly NET_COMM_SKILLHOUSE_REFRESH_REPLAY: EventName<[param: { list: SkillOffer[] }]> = 'NET_COMM_SKILLHOUSE_REFRESH_REPLAY';
  static readonly NET_COMM_SKILLHOUSE_BUY_REPLAY: EventName<[]> = 'NET_COMM_SKILLHOUSE_BUY_REPLAY';
  static readonly NET_COMM_SKILLHOUSE_PROPREFRESH_REPLAY: EventName<[]> = 'NET_COMM_SKILLHOUSE_PROPREFRESH_REPLAY';
  static readonly NET_COMM_SKILL_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_SKILL_UPGRADE_REPLAY';
  static readonly NET_COMM_SKILL_TIEOFF_REPLAY: EventName<[]> = 'NET_COMM_SKILL_TIEOFF_REPLAY';
  static readonly NET_COMM_SKILL_TIEUP_REPLAY: EventName<[]> = 'NET_COMM_SKILL_TIEUP_REPLAY';
  static readonly NET_COMM_SKILL_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_SKILL_UNCOLD_REPLAY';
  static readonly NET_COMM_SKILL_TAKEOFF_REPLAY: EventName<[]> = 'NET_COMM_SKILL_TAKEOFF_REPLAY';
}
