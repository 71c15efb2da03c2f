import { TimeUtils } from '../models/TimeUtils';
import { definitions } from '../net/definitions';
import { isKind, type Fields, type List } from '../net/messages';
import { NetCmd } from '../net/NetCmd';
import { Server } from '../net/Server';

/** Tells the connection what the messages say: the moments in replies arrive on the server's clock, and some requests only ask. */
export function readReplies(): void {
  for (const [name, { asks, request, reply, answers }] of Object.entries(definitions)) {
    const cmd = NetCmd[name as keyof typeof NetCmd] as number;
    if (asks) Server.instance.questions.add(cmd);
    else if (request && reply) Server.instance.deeds.add(cmd);
    if (answers) Server.instance.standIns.set(cmd, NetCmd[answers]);
    if (!reply || isKind(reply)) continue;
    const turn = turner(reply);
    if (turn) Server.instance.refiners.set(cmd, turn);
    if ('nResult' in reply) Server.instance.refusable.add(cmd);
  }
}

type Turn = (record: Record<string, any>) => void;

/** Turns the moments of a record; none where it has none. */
function turner(fields: Fields): Turn | undefined {
  const turns = Object.entries(fields).flatMap(([name, field]): Turn[] => {
    if ('moment' in field) return [(record) => (record[name] = record[name] && TimeUtils.trans2ServerTime(record[name]))];
    const turn = 'items' in field && !isKind((field as List).items) && turner((field as List).items as Fields);
    return turn ? [(record) => record[name].forEach(turn)] : [];
  });
  return turns.length ? (record) => turns.forEach((turn) => turn(record)) : undefined;
}
