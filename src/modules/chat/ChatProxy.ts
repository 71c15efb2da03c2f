import { announce, GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ServerConfig } from '../../core/ServerConfig';
import { TimerManager } from '../../core/TimerManager';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { BaseProxy } from '../../net/BaseProxy';
import { ChatCmd } from '../../net/chatMessages';
import { ChatServer } from '../../net/ChatServer';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { ChatDataCache } from './ChatDataCache';
import { ChatEventType as E } from './ChatEventType';
import { note } from './lines';

/** Milliseconds from the login to the notices, and from a loss to the next attempt. */
const NOTICES = 2000;
const RECONNECT = 5000;

/** The player's end of the chat: it says what the chat server says, and connects again after a loss. */
export class ChatProxy extends BaseProxy {
  protected override readonly _socket = ChatServer.instance;

  constructor() {
    super();
    this._socket.addCmdListener(ChatCmd.NET_COMM_LOGIN, ({ isforbid }) => this.onLogin(isforbid === 1), this);
    this.hand(E.NET_COMM_CHATPERSON_SEND_REPLAY, ChatCmd.NET_COMM_CHATPERSON_SEND);
    this.hand(E.NET_COMM_CHATPERSON_RECEIVE_REPLAY, ChatCmd.NET_COMM_CHATPERSON_RECEIVE);
    this.hand(E.NET_COMM_CHATUNION_SEND_REPLAY, ChatCmd.NET_COMM_CHATUNION_SEND);
    this.hand(E.NET_COMM_CHATUNION_RECEIVE_REPLAY, ChatCmd.NET_COMM_CHATUNION_RECEIVE);
    this.hand(E.NET_COMM_CHATWORLD_SEND_REPLAY, ChatCmd.NET_COMM_CHATWORLD_SEND);
    this.hand(E.NET_COMM_CHATWORLD_RECEIVE_REPLAY, ChatCmd.NET_COMM_CHATWORLD_RECEIVE);
    this.hand(E.NET_COMM_SYSTEM_RECEIVE_REPLAY, ChatCmd.NET_COMM_SYSTEM_RECEIVE);
    this.hand(E.NET_COMM_SYSTEM_LOGNOTICE_REPLAY, ChatCmd.NET_COMM_SYSTEM_LOGNOTICE);
    this.hand(E.NET_COMM_SYSTEM_ROLLING_REPLAY, ChatCmd.NET_COMM_SYSTEM_ROLLING);
    const bus = GEventDispatcher.instance;
    // Each line to the world has cost a talisman, whether the window is still open or not.
    bus.addEventListener(E.NET_COMM_CHATWORLD_SEND_REPLAY, ({ result }) => result === 1 && PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU), this);
    Server.instance.addCmdListener(NetCmd.NET_COMM_CREATEROLE_CHECKNAME, this.onNameChecked, this);

    bus.addEventListener(E.MSG_NET_ERROR, this.onLoss, this);
    // Whoever logs in makes the planned attempt needless: there must not be two logins.
    bus.addEventListener(E.NET_COMM_LOGIN_REQUEST, () => TimerManager.instance.clearTimer(this.reconnect, this), this);
  }

  /** That a name is taken is no refusal here: he has found whom he wants to talk to. */
  private onNameChecked({ nResult }: Reply<'NET_COMM_CREATEROLE_CHECKNAME'>): void {
    if (nResult === -2) GlobalMessage.getInstance().told++;
    announce(E.NET_COMM_CREATEROLE_CHECKNAME_REPLAY, nResult);
  }

  private onLogin(banned: boolean): void {
    if (banned) announce(E.MSG_NET_BANNED);
    else TimerManager.instance.doOnce(NOTICES, this.askNotices, this);
  }

  private askNotices(): void {
    ask('NET_COMM_SYSTEM_LOGNOTICE');
    ask('NET_COMM_SYSTEM_ROLLING');
  }

  private onLoss(): void {
    const cache = ChatDataCache.instance;
    if (cache.reconnectedTimes >= ChatDataCache.MOST_ATTEMPTS || this._socket.connected) return;
    cache.keep(note(ChatDataCache.CHANNEL_WORLD, 'connectError'));
    cache.keep(note(ChatDataCache.CHANNEL_WORLD, 'connectError_1', undefined, TimeUtils.getLen(RECONNECT / 1000, true)));
    TimerManager.instance.doOnce(RECONNECT, this.reconnect, this);
  }

  /** Without the game there is no chat: the login to the game brings it back. */
  private reconnect(): void {
    if (this._socket.connected || !Server.instance.connected) return;
    ChatDataCache.instance.reconnectedTimes++;
    const { currentSelectedServer, serverConfigVo } = ServerConfig.instance;
    this._socket.connect(currentSelectedServer?.server_url ?? '', serverConfigVo.chatPort);
    ask('NET_COMM_LOGIN');
  }
}
