import { GEvent } from '../../core/GEvent';
import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GlobalModel } from '../../core/GlobalModel';
import { ask, inBatch } from '../../models/ask';
import { Logger } from '../../platform/Logger';
import { ServerConfig } from '../../core/ServerConfig';
import { session } from '../../core/session';
import { onePerPage } from '../../core/single';
import { UIEventDispatcher } from '../../core/UIEventDispatcher';
import { fillUrl } from '../../core/utils/fillUrl';
import { StringUtils } from '../../core/utils/StringUtils';
import { WndUtils } from '../../core/WndUtils';
import { WorldTimer } from '../../core/WorldTimer';
import { AnimateManager } from '../../models/AnimateManager';
import { GameLoop } from '../../models/GameLoop';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ChatServer } from '../../net/ChatServer';
import { HttpServer, withoutValues } from '../../net/HttpServer';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { getSleep } from '../../platform/frames';
import { onPhone } from '../../platform/host';
import { atHost } from '../../platform/http';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { MusicPlayer } from '../../ui/sound/MusicPlayer';
import { NewerEventType } from '../newer/NewerEventType';
import { NewerWinType } from '../newer/NewerWinType';
import { LoginDataCache } from './LoginDataCache';
import { LoginEventType, type NewRole } from './LoginEventType';
import { LoginResult } from './LoginResult';
import { LoginUtils } from './LoginUtils';
import { LoginWinType } from './LoginWinType';
import { readGameList, readLoginReply, readRegisterReply, readServerList, readServerRule, wholeNumber } from './replies';

/** What the player is told when a login is refused. One refusal has no words. */
const REFUSALS: Readonly<Record<number, string>> = {
  0: 'Quenlor_LogResult_2',
  2: 'Quenlor_LogResult',
  3: 'Quenlor_LogResult_1',
  4: 'Quenlor_LogResult_6',
  5: 'Quenlor_LogResult_7',
  [LoginResult.EBAND_USER]: 'Quenlor_LogResult_3',
  [LoginResult.ELIMIT_LOGIN]: 'Quenlor_LogResult_4',
  [LoginResult.ETOKEN_ERROR]: 'Quenlor_LogResult_5',
  [-11]: 'Quenlor_LogResult_8',
  10: '',
};
const TROUBLE = 'Quenlor_LogResult_7';

const LOGIN_QUERY = '?username={0}&passwd={1}&act=check&para={2}';
const REGISTER_QUERY = '?username={0}&passwd={1}&act=reg&para={2}';
const CREATE_ROLE = '/role/create?username={0}&passwd={1}&nickname={2}&cityname={3}&pic={4}&sex={5}&state={6}&gtype={7}';
const HEARTBEAT = 1024;
/** So many seconds may the client gain on the server in a sleep: devices' clocks are not exact, and answers take their time. */
const MOST_AHEAD = 30;

const reportNoServer = (why: string): void => Logger.error(`There is no server to log in to: ${why}`);

/** Talks to the account service, and opens the way from there to the game server. */
export class LoginProxy extends BaseProxy {
  static override get instance(): LoginProxy {
    return onePerPage(this);
  }

  private readonly config = ServerConfig.instance;
  private readonly model = GlobalModel.instance;
  /** Where the player has come in last. */
  private server?: string | number;
  /** A role was asked for, and the answer was lost: it may be there. */
  private isRoleInDoubt = false;
  /** An account or a role is being made. */
  private isDoing = false;
  private logins = 0;
  /** How long the device had slept when the server was last heard, and how far the client's clock was ahead of its own then. */
  private sleep = 0;
  private ahead = NaN;
  private isWaking = false;

  constructor() {
    super();
    this.addCmdListener(NetCmd.NET_COMM_USERINFO, this.receiveUserInfo, this);
    this.addCmdListener(HEARTBEAT, this.receiveHeartBeat, this);
  }

  /** Asks the account service; its answers are plain text. */
  private get(url: string, onResult: (reply: string) => void, onFault?: () => void): void {
    HttpServer.instance.send(url, '', this, (_token, reply: string) => onResult.call(this, reply), onFault, undefined, HttpServer.GET, null);
  }

  /** The same for what is done once: a second touch on a slow line would fail over the first. */
  private do(url: string, onResult: (reply: string) => void, onFault: () => void): void {
    if (this.isDoing) return GlobalMessage.getInstance().showUnderWay();
    this.isDoing = true;
    const end = <A extends unknown[]>(then: (...args: A) => void) => (...args: A): void => {
      this.isDoing = false;
      then.apply(this, args);
    };
    this.get(url, end(onResult), end(onFault));
  }

  // --- servers

  serverList(): void {
    const { spName } = this.model;
    if (spName === 'lumbrix') {
      this.takeOwnServer();
      return;
    }
    const url = GlobalConfig.instance.getIniInfo('serverListUrl');
    if (url) this.get(url, spName === 'corveth' ? this.handleCorvethList : this.handlePellbrookList);
    else reportNoServer(spName === LoginResult.DEFAULT_CPNAME ? 'game.json lists none' : 'logic_config.ini names no serverListUrl');
  }

  /** This edition has one server, and no list of them. */
  private takeOwnServer(): void {
    const host = GlobalConfig.instance.getIniInfo('serverHost');
    if (!host) return reportNoServer('logic_config.ini names no serverHost');
    const http = atHost(host);
    this.config.cacheRemoteServerList([{ id: 'T1', server_id: 'T1', ip: host, server_url: host, name: 'T1 群雄争霸', state: 1 }]);
    Object.assign(this.config.serverConfigVo, {
      httpHost: http,
      loginUrl: `${http}/entry/login${LOGIN_QUERY}`,
      registUrl: `${http}/entry/reg${REGISTER_QUERY}`,
      createroleUrl: http + CREATE_ROLE,
      chargeUrl: `${http}/web_pay/pay`,
    });
    announce(LoginEventType.MSG_RECEIVE_SERVER_LIST, this.config.allServerList);
    this.requestConfig();
  }

  private handleCorvethList(reply: string): void {
    this.onServerListResult(readGameList(reply));
  }

  private handlePellbrookList(reply: string): void {
    this.onServerListResult(readServerList(reply));
  }

  private onServerListResult(servers: ReturnType<typeof readServerList>): void {
    if (!servers.length) return reportNoServer('the list at serverListUrl holds none');
    this.config.cacheRemoteServerList(servers);
    this.requestConfig();
    announce(LoginEventType.MSG_RECEIVE_SERVER_LIST, this.config.allServerList);
  }

  private requestConfig(): void {
    const server = this.config.currentSelectedServer;
    if (server) announce(LoginEventType.MSG_REQUEST_CONFIG, { ip: server.server_url, name: server.name });
  }

  /** Fetches a server's own settings. The test edition keeps those of the client configuration. */
  serverConfig({ ip }: { ip: string }): void {
    if (this.model.spName === LoginResult.DEFAULT_CPNAME) return;
    this.get(`${atHost(ip)}/ini/config.xml`, (reply) => {
      // The player may have chosen another server meanwhile.
      if (ip === this.config.currentSelectedServer?.server_url) this.onServerConfigResult(reply);
    });
  }

  private onServerConfigResult(reply: string): void {
    const rule = readServerRule(reply);
    if (!rule) return;
    Ini_Rules.setConfig(rule);
    const addresses = {
      httpHost: rule.socket._,
      loginUrl: rule.cgi + LOGIN_QUERY,
      registUrl: rule.register + REGISTER_QUERY,
      createroleUrl: atHost(rule.socket._) + CREATE_ROLE,
      chargeUrl: rule.charge ?? '',
    };
    Object.assign(this.config.serverConfigVo, addresses);
    Logger.debug(Object.values(addresses).join(' '));
  }

  // --- accounts

  /** Logs in with the account that the model holds. */
  login(): void {
    this.askAccount(this.onLoginResult, this.onLoginFault);
  }

  /** Only the last login counts: a phone that wakes up may send two. */
  private askAccount(onResult: (reply: string) => void, onFault: () => void): void {
    const login = ++this.logins;
    const ifLast = <A extends unknown[]>(then: (...args: A) => void) => (...args: A): void => void (login === this.logins && then.apply(this, args));
    const { strUserName, strPassword, spName } = this.model;
    let url = fillUrl(this.config.serverConfigVo.loginUrl, strUserName, strPassword, Date.now());
    if (spName === 'corveth') url += `&server_id=${encodeURIComponent(this.config.currentSelectedServer?.id ?? '')}`;
    Logger.debug(session.current?.isInReconnecting ? '断线重连选服登录url：' : '选服后登录url：', withoutValues(url));
    this.get(url, ifLast(onResult), ifLast(onFault));
  }

  private onLoginResult(reply: string): void {
    const { result, roleExist, userName } = readLoginReply(reply);
    const success = result === LoginResult.SUCC;
    this.model.strNewUserName = userName ?? '';
    if (success && roleExist === 0) {
      this.tellStory();
      return;
    }
    if (session.current?.isInReconnecting) {
      session.current.endReconnecting(success);
      if (success) {
        Server.instance.reConnect();
        this.model.loginSuccess = true;
        this.requestUserInfo();
      }
    } else if (success) {
      Logger.debug('[LoginController][onLoginResult]登录服务器成功！');
      this.model.loginSuccess = true;
      this.loginSuccess();
    } else {
      Logger.trace('登录返回错误result:', result);
      if (result === undefined) this.reportStranger('loginUrl');
      const refusal = REFUSALS[result ?? NaN] ?? TROUBLE;
      if (refusal) hint(refusal);
    }
    this.endLogin(success);
  }

  /** A new lord first hears the story, which ends with the making of his role. */
  private tellStory(): void {
    if (UIEventDispatcher.instance.hasEventListener(NewerEventType.OPEN_NEWER)) WndUtils.openByEvent(NewerEventType.OPEN_NEWER, NewerWinType.Newer_Wnd);
    else WndUtils.openByEvent(LoginEventType.MSG_OPEN_LOGIN, LoginWinType.CREATE_ROLE_WIN);
  }

  /** A page that is no account server answers too. */
  private reportStranger(setting: 'loginUrl' | 'registUrl' | 'createroleUrl'): void {
    Logger.error(`No account server answers at ${setting}, "${this.config.serverConfigVo[setting]}"`);
  }

  private onLoginFault(): void {
    if (!session.current?.isInReconnecting) hint('RegisterPage_RegFault');
    session.current?.endReconnecting(false);
    this.endLogin(false);
  }

  private endLogin(success: boolean): void {
    LoginDataCache.instance.isClickLoginBtn = false;
    announce(LoginEventType.MSG_LOGIN_RESULT, success);
  }

  register(): void {
    const { strUserName, strPassword } = this.model;
    this.do(fillUrl(this.config.serverConfigVo.registUrl, strUserName, strPassword, Date.now()), this.onResult, this.onFault);
  }

  private onResult(reply: string): void {
    const result = readRegisterReply(reply);
    Logger.trace(result);
    if (result === undefined) this.reportStranger('registUrl');
    if (result === LoginResult.SUCC) announce(LoginEventType.MSG_REGISTER_SUCCESS);
    else hint('RegisterPage_RegResult3');
  }

  private onFault(): void {
    hint('RegisterPage_RegFault');
  }

  createrole({ strNickName, strCityName, pic, sex, state, gtype }: NewRole): void {
    const { strUserName, strPassword, spName } = this.model;
    const account = spName === 'corveth' ? `${strUserName}_${this.config.currentSelectedServer?.id}` : strUserName;
    const names = [strNickName, strCityName].map((name) => StringUtils.unescape(name));
    const url = fillUrl(this.config.serverConfigVo.createroleUrl, account, strPassword, ...names, pic, sex, state, gtype);
    Logger.trace('创建角色url ', withoutValues(url));
    this.do(url, this.onCreateResult, this.onCreateFault);
  }

  private onCreateResult(reply: string): void {
    const result = wholeNumber(reply);
    Logger.trace(result);
    if (result === undefined) this.reportStranger('createroleUrl');
    if (result && result > 0) this.enterWithRole(result);
    else if (this.isRoleInDoubt) this.askAccount((login) => (readLoginReply(login).roleExist ? this.enterWithRole(LoginResult.SUCC) : this.refuseRole()), () => this.refuseRole());
    else this.refuseRole();
  }

  private enterWithRole(result: number): void {
    Logger.debug('[LoginController][onLoginResult]登录服务器成功！');
    this.isRoleInDoubt = false;
    this.model.loginSuccess = true;
    this.loginSuccess();
    this.endLogin(result === LoginResult.SUCC);
  }

  private refuseRole(): void {
    hint('Quenlor_dataHandlerElse');
    this.endLogin(false);
  }

  private onCreateFault(): void {
    this.isRoleInDoubt = true;
    this.refuseRole();
  }

  // --- into the game

  /** The account is logged in and has a role: on to the game server. */
  loginSuccess(): void {
    session.current?.startEntering();
    this.saveUserAccountToLocal();
    Server.instance.connect(this.config.currentSelectedServer?.server_url ?? '', this.config.serverConfigVo.socketPort);
    this.requestUserInfo();
  }

  saveUserAccountToLocal(): void {
    if (this.model.loginFromClient) LoginUtils.saveUserName();
    void LoginUtils.saveRecentUserName();
    LoginUtils.saveUserNameToServer();
  }

  /** The request waits for the connection. The session gives up whoever is not answered for too long. */
  requestUserInfo(): void {
    const { strNewUserName, strPassword } = this.model;
    Server.instance.batch([inBatch('NET_COMM_USERINFO', true, { account: strNewUserName, password: strPassword, phone: Number(onPhone()) })], () => {});
  }

  private receiveUserInfo(reply: Reply<'NET_COMM_USERINFO'>, flag: number): void {
    const { nId } = UserInfoModel;
    const server = this.config.currentSelectedServer?.server_id;
    // Servers count their lords each for itself.
    const isOther = nId !== reply.nId || server !== this.server;
    if (flag > 0) {
      this.server = server;
      if (nId && isOther) announce(GEvent.MSG_PLAYER_CHANGED);
      const serverTime = UserInfoModel.update(reply);
      AnimateManager.init();
      MusicPlayer.initMusicStorage();
      WorldTimer.initTime(serverTime);
      this.ahead = NaN;
      this.model.hasRequestedUserInfo = true;
      session.current?.startGame(serverTime);
    }
    const chat = ChatServer.instance;
    if (isOther) {
      // Another player may have come on the same page: his day has just begun, and the chat must not take him for the first.
      GameLoop.beforDay = -1;
      chat.forceCloseSocket();
      chat.reset();
    } else if (chat.connected) return;
    chat.connect(this.config.currentSelectedServer?.server_url ?? '', this.config.serverConfigVo.chatPort);
    ask('NET_COMM_LOGIN');
  }

  private receiveHeartBeat({ nSeverTime }: { nSeverTime: number }): void {
    Logger.trace('心跳...', nSeverTime);
    const server = Server.instance;
    server.hearTempCount--;
    const { sleep, ahead, isWaking } = this;
    this.sleep = getSleep();
    this.isWaking = this.sleep !== sleep;
    if (this.isWaking) {
      // This may have been said before the device slept, the next answer not.
      if (!server.hearTempCount) server.onHeartbeat();
      return;
    }
    this.ahead = WorldTimer.seconds - nSeverTime;
    if (!isWaking || !(this.ahead - ahead >= MOST_AHEAD)) return;
    // No sleep: the device's clock was set meanwhile. All that takes time runs ahead now, until it is told anew.
    server.forceCloseSocket();
    queueMicrotask(() => server.refreshClient());
  }
}
