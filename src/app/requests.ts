import { GEventDispatcher } from '../core/GEventDispatcher';
import { GlobalMessage } from '../core/GlobalMessage';
import { TimeUtils } from '../models/TimeUtils';
import { UserInfoModel } from '../models/UserInfoModel';
import type { Args, Fields, Kind, List, Message } from '../net/messages';
import { NetCmd } from '../net/NetCmd';
import { Server } from '../net/Server';
import { Logger } from '../platform/Logger';

const files = import.meta.glob<Record<string, Message>>('../modules/*/*.messages.ts', { eager: true, import: 'default' });
const messages: Record<string, Message | undefined> = Object.assign({}, ...Object.values(files));

type Param = Readonly<Record<string, unknown>>;

/** How commands that only ask are called. */
const QUESTION = /(INFO|LIST|PAGE|DETAIL\d?|RANK|UNREAD|KIND|QUERY\w*|MAP(DATA|MOVE)?)$|BROWSE/;

/**
 * The road between the views and the server, as far as the messages describe it: a request that no module takes up goes
 * out with its values in their order, and the moments of a reply arrive on the server's clock. A touch that asks for what
 * does not exist yet is told so.
 */
export function openRoads(): void {
  GEventDispatcher.instance.unheard = (type, [param]) => {
    const name = /^(NET_COMM_\w+)_REQUEST$/.exec(type)?.[1];
    if (!name) return;
    const values = messages[name]?.request;
    if (values) return Server.instance.send(NetCmd[name as keyof typeof NetCmd] as number, valuesOf(values, (param ?? {}) as Param));
    Logger.warn(`Nobody takes up ${type}`);
    if (/^(pointer|click|key)/.test(globalThis.event?.type ?? '')) GlobalMessage.getInstance().showNotOpen();
  };
  for (const [name, { reply }] of Object.entries(messages) as [string, Message][]) {
    const cmd = NetCmd[name as keyof typeof NetCmd] as number;
    if (!reply || isKind(reply)) continue;
    const turn = turner(reply);
    if (turn) Server.instance.refiners.set(cmd, turn);
    if ('nResult' in reply) Server.instance.refusable.add(cmd);
    else if (QUESTION.test(name)) Server.instance.questions.add(cmd);
  }
}

/** The values of a request in the order in which they travel. */
export function valuesOf(args: Args, param: Param): unknown[] {
  return args.flatMap((arg, i): unknown[] => {
    if (!isKind(arg)) return [(param[(args[i - 1] as Kind).label!] as unknown[]).flatMap((entry) => (arg.length > 1 ? valuesOf(arg, entry as Param) : [entry]))];
    const name = arg.label ?? '';
    if (Array.isArray(args[i + 1])) return [(param[name] as unknown[]).length];
    if (name in param) return [param[name]];
    if (name === 'user') return [UserInfoModel.nId];
    if (name === 'city') return [UserInfoModel.objCity.nId];
    return [name === 'password' ? '' : Number(name)];
  });
}

type Turn = (record: Record<string, any>) => void;

/** Turns the moments of a record; none where it has none. */
function turner(fields: Fields): Turn | undefined {
  const turns = Object.entries(fields).flatMap(([name, field]): Turn[] => {
    if ('moment' in field) return [(record) => (record[name] = record[name] && TimeUtils.trans2ServerTime(record[name]))];
    const turn = 'items' in field && !isKind((field as List).items as Kind) && turner((field as List).items as Fields);
    return turn ? [(record) => record[name].forEach(turn)] : [];
  });
  return turns.length ? (record) => turns.forEach((turn) => turn(record)) : undefined;
}

const isKind = (value: Kind | Args | Fields): value is Kind => typeof value === 'function';
