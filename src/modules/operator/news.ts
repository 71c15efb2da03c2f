import type { EventName } from '../../core/GEventDispatcher';
import { FightEventType } from '../fight/FightEventType';
import { MailEventType } from '../mail/MailEventType';
import { TaskEventType } from '../task/TaskEventType';
import { OperatorDefine } from './OperatorDefine';

const { btnXinjian, btnZhanbao, btnRenwu } = OperatorDefine.button;

/** What tells the player that there is something new behind a button. */
export const NEWS: readonly (readonly [button: string, event: EventName])[] = [
  [btnXinjian, MailEventType.NET_COMM_NOTIFY_LETTER_REPLAY],
  [btnZhanbao, FightEventType.NET_COMM_NOTIFY_WARREPORT_REPLAY],
  [btnRenwu, TaskEventType.NET_COMM_NOTIFY_TASK_REPLAY],
];
