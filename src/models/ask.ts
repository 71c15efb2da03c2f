import { BaseMediator } from '../core/BaseMediator';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { WndUtils } from '../core/WndUtils';
import { LockerEventType } from '../modules/locker/LockerEventType';
import { LockerWinType } from '../modules/locker/LockerWinType';
import { ChatCmd, chatMessages } from '../net/chatMessages';
import { ChatServer } from '../net/ChatServer';
import { definitions, inOrder } from '../net/definitions';
import type { Args, CommandName, Message, RequestName, RequestWith, Values } from '../net/messages';
import { NetCmd } from '../net/NetCmd';
import { Server } from '../net/Server';
import type { BatchEntry, ServerSocket } from '../net/ServerSocket';
import { UserInfoModel } from './UserInfoModel';

type Asked = Record<string, any>;
type Guard = (asked: Asked, go: () => void) => boolean | void;

/**
 * Asks a server for something, by the name of its message. The request leaves, unless the module's mediator has a say in
 * it (`check`) and says no. Whoever listens to `NET_COMM_X_REQUEST` notices it.
 */
export function ask<N extends RequestName>(name: N, ...[values]: Values<N>): void {
  const asked: Asked = { ...values };
  const { server, command, args } = roadOf(name);
  const isLocked = UserInfoModel.checkUserPassword(command) && args.some((arg) => 'label' in arg && arg.label === 'password');
  if (isLocked && !('password' in asked)) return askWithPassword(name, asked);
  const go = (): void => {
    const request = inOrder(args, complete(asked));
    if (server === Server.instance && Server.instance.isUnderWay(command, request)) return;
    GEventDispatcher.instance.dispatchEvent<string>(`${name}_REQUEST`, asked);
    server.send(command, request);
  };
  const guard = BaseMediator.guards[name] as Guard | undefined;
  if (!guard || guard(asked, go)) go();
}

/** Asks how something stands, unless an answer is still to come, which tells it. */
export function askOnce(name: RequestWith<object>): void {
  const { server, command } = roadOf(name);
  if (!server.unanswered.get(command)?.length) ask(name);
}

/** The player has to type his lock password first, which then goes along. */
export function askWithPassword(event: RequestName, param: Asked): void {
  WndUtils.openByEvent(LockerEventType.OPEN_LOCKER, LockerWinType.LockerCheckPassword_Wnd, { event, param });
}

/** A request for `Server.batch`, which asks for one thing after the other; `wait` holds the others back until the answer. */
export function inBatch<N extends RequestName>(name: N, wait: boolean, ...[values]: Values<N>): BatchEntry {
  const { command, args } = roadOf(name);
  return [command, inOrder(args, complete(values ?? {})), wait];
}

/** To which server a request goes, under which number, and what it carries. */
function roadOf(name: string): { server: ServerSocket; command: number; args: Args } {
  if (!(name in ChatCmd)) return { server: Server.instance, command: NetCmd[name as CommandName], args: definitions[name].request! };
  const command = ChatCmd[name as keyof typeof ChatCmd];
  return { server: ChatServer.instance, command, args: (chatMessages[command] as Message).request! };
}

/** What is not said is meant: the player, his current city, no password. */
function complete(asked: Asked): Asked {
  const { user = UserInfoModel.nId, city = UserInfoModel.objCity.nId, password = '' } = asked;
  return { ...asked, user, city, password };
}
