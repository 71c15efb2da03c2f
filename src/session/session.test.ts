import { beforeEach, expect, test, vi } from 'vitest';

vi.useFakeTimers();
vi.stubGlobal('WebSocket', { OPEN: 1 });
let phone = false;
let comeBack = (): void => {};
let leave = (): void => {};
vi.mock('../platform/host', async (original) => ({
  ...(await original<object>()),
  onPhone: () => phone,
  onLeaveAndReturn: (...handlers: [() => void, () => void]) => ([leave, comeBack] = handlers),
}));
const { GEvent } = await import('../core/GEvent');
const { GEventDispatcher } = await import('../core/GEventDispatcher');
const { GlobalModel } = await import('../core/GlobalModel');
const { ModulePreloadView } = await import('../core/ModulePreloadView');
const { session } = await import('../core/session');
const { WndOpenUtils } = await import('../core/WndOpenUtils');
const { WndUtils } = await import('../core/WndUtils');
const { CityArrModel } = await import('../models/CityArrModel');
const { GameLoop } = await import('../models/GameLoop');
const { GeneralArrModel } = await import('../models/GeneralArrModel');
const { GeneralData } = await import('../models/GeneralData');
const { UserInfoModel } = await import('../models/UserInfoModel');
const { LoginEventType } = await import('../modules/login/LoginEventType');
const { LoginWinType } = await import('../modules/login/LoginWinType');
const { OperatorEventType } = await import('../modules/operator/OperatorEventType');
const { WorldmapEventType } = await import('../modules/worldmap/WorldmapEventType');
const { Server } = await import('../net/Server');
const { registerClass } = await import('../platform/registry');
const { LangPack2 } = await import('../rules/LangPack2');
const { Alert } = await import('../ui/alerts/Alert');
const { TouchEffer } = await import('../ui/effects/TouchEffer');
const { EnterGameController } = await import('./EnterGameController');
const { GamePreloadView } = await import('./GamePreloadView');
const { joinSession } = await import('./joinSession');
const { NetPreloadView } = await import('./NetPreloadView');
const { PreloadFiles } = await import('./PreloadFiles');
const { ReconnectController } = await import('./ReconnectController');

/** A view of which only matters whether it is shown. */
class Cover {
  parent: object | null = null;
  isStartLoadMap = false;
  show = (): void => void (this.parent = this);
  hide = async (): Promise<void> => void (this.parent = null);
  removeFromParent = this.hide;
}
const loading = new Cover();
vi.spyOn(GamePreloadView, 'instance', 'get').mockReturnValue(loading as never);
vi.spyOn(NetPreloadView, 'instance', 'get').mockReturnValue(new Cover() as never);
vi.spyOn(ModulePreloadView, 'instance', 'get').mockReturnValue(new Cover() as never);
vi.spyOn(WndUtils, 'closeAllWindow').mockImplementation(() => {});
vi.spyOn(WndUtils, 'closeByEvent').mockImplementation(() => {});
const opened = vi.spyOn(WndUtils, 'openByEvent').mockImplementation(() => {});
vi.spyOn(TouchEffer, 'show').mockImplementation(() => {});
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
const asked = vi.spyOn(Alert, 'show').mockImplementation(() => {});
const batch = vi.spyOn(Server.instance, 'batch').mockImplementation(() => {});

class LoginWnd {}
class WorldmapScene {}
registerClass('LoginWnd', LoginWnd);

const model = GlobalModel.instance;
const server = Server.instance;
const loggedIn = vi.fn();
GEventDispatcher.instance.addEventListener(LoginEventType.MSG_LOGIN_DIRECTLY, loggedIn, model);
joinSession();

/** The player stands at the login, on the way into the game, or in it. */
function go(to: 'login' | 'loading' | 'game'): void {
  model.theScene = new LoginWnd();
  model.hasEnterGame = model.hasRequestedUserInfo = false;
  if (to === 'login') return;
  session.current!.startEntering();
  server.connectHandler();
  if (to === 'loading') return;
  session.current!.startGame(Date.now());
  model.theScene = new WorldmapScene();
  session.current!.finishEntering();
}

beforeEach(() => {
  phone = false;
  PreloadFiles.instance.assetsLoadComplete = true;
  Object.assign(ReconnectController.instance, { awaits: undefined, onResumeTime: 0 });
  void loading.hide();
  GameLoop.stop();
  vi.clearAllMocks();
});

/** What the player meets after the connection has gone. */
function outcome(): string {
  if (asked.mock.lastCall) return asked.mock.lastCall[0];
  return loggedIn.mock.calls.length ? 'logs in again' : 'nothing';
}

test.each<[name: string, place: Parameters<typeof go>[0], onPhone: boolean, sinceReturn: number, expected: string]>([
  ['at an idle login window', 'login', false, 0, 'nothing'],
  ['on the way into the game', 'loading', false, 0, 'Quenlor_redirect1'],
  ['on the way into the game, on a phone just taken up', 'loading', true, 500, 'Quenlor_redirect1'],
  ['in the game', 'game', false, 0, 'Quenlor_redirect1'],
  ['in the game, on a phone just taken up', 'game', true, 1500, 'logs in again'],
  ['in the game, on a phone taken up a while ago', 'game', true, 2500, 'Quenlor_redirect1'],
])('a connection that is lost %s', (_name, place, onPhone, sinceReturn, expected) => {
  phone = onPhone;
  go(place);
  leave();
  comeBack();
  vi.advanceTimersByTime(sinceReturn);
  server.closeHandler();
  expect(outcome()).toBe(expected);
  expect(loading.parent).toBeNull();
});

test('the way back leads over the login into the game again', () => {
  go('game');
  server.closeHandler();
  vi.advanceTimersByTime(5000);
  const seconds = vi.fn();
  GameLoop.addFunction(seconds);
  asked.mock.lastCall![1]!(Alert.YES);
  expect(opened.mock.calls).toEqual([[LoginEventType.MSG_OPEN_LOGIN, LoginWinType.LOGIN_USER_WIN]]);
  vi.advanceTimersByTime(60_000);
  expect(seconds).not.toHaveBeenCalled();
  expect(batch).not.toHaveBeenCalled();

  model.theScene = new LoginWnd();
  // The close of the old connection may be told as late as this.
  server.closeHandler();
  go('loading');
  UserInfoModel.nId = 77;
  model.hasRequestedUserInfo = true;
  session.current!.startGame(Date.now());
  vi.advanceTimersByTime(100);
  const [[questions, done, owner]] = batch.mock.calls;
  expect([questions.length, questions[0], questions[10]]).toEqual([11, [89, [77], true], [3, [77], true]]);
  opened.mockClear();
  done!.call(owner);
  // Without a city there is nothing to show yet.
  expect(opened).not.toHaveBeenCalled();
  CityArrModel.updateCitys([{ nCityId: 1, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '', strLordsName: '', nKind: 1 }]);
  vi.advanceTimersByTime(100);
  expect(opened.mock.calls.map(([event]) => event)).toEqual([WorldmapEventType.OPEN_WORLDMAP, OperatorEventType.OPEN_OPERATOR]);
});

test('a phone that comes back logs in by itself, and asks when that fails', () => {
  phone = true;
  go('game');
  vi.advanceTimersByTime(100);
  batch.mockClear();
  GeneralArrModel.pushGeneral(new GeneralData());
  leave();
  server.connected = false;
  comeBack();
  expect(outcome()).toBe('logs in again');
  // The start-up replies tell of him anew.
  expect(GeneralArrModel.arrGenerals).toEqual([]);
  server.closeHandler();
  expect(asked).not.toHaveBeenCalled();

  session.current!.endReconnecting(true);
  server.connectHandler();
  session.current!.startGame(Date.now());
  expect(batch).toHaveBeenCalledOnce();
  const back = vi.fn();
  GEventDispatcher.instance.addEventListener(GEvent.MSG_RECONNECT_COMPLETE, back, model);
  for (let i = 0; i < 2; i++) session.current!.finishEntering();
  // What was asked without waiting is still on its way.
  expect(back).not.toHaveBeenCalled();
  expect(batch).toHaveBeenCalledTimes(2);
  batch.mock.lastCall![1]!();
  expect(back).toHaveBeenCalledOnce();

  server.connected = false;
  comeBack();
  session.current!.endReconnecting(false);
  expect(outcome()).toBe('Quenlor_redirect1');
});

test('when the account answers on the way back and the game does not, the player who then logs in by hand is asked about once', () => {
  phone = true;
  go('game');
  leave();
  server.connected = false;
  comeBack();
  session.current!.endReconnecting(true);
  vi.advanceTimersByTime(21_000);
  asked.mock.lastCall![1]!(Alert.YES);
  model.theScene = new LoginWnd();
  vi.clearAllMocks();
  go('loading');
  model.hasRequestedUserInfo = true;
  session.current!.startGame(Date.now());
  vi.advanceTimersByTime(100);
  expect(batch).toHaveBeenCalledOnce();
});

test('who had to make a new lord on the way back hears of the next loss', () => {
  phone = true;
  go('game');
  leave();
  server.connected = false;
  comeBack();
  go('loading');
  server.closeHandler();
  expect(outcome()).toBe('Quenlor_redirect1');
});

test('a game server that says nothing after the login is given up, but not for the time that the phone has slept', () => {
  go('loading');
  leave();
  const clock = performance.now.bind(performance);
  vi.spyOn(performance, 'now').mockImplementation(() => clock() + 180_000);
  comeBack();
  vi.advanceTimersByTime(19_000);
  expect(outcome()).toBe('nothing');
  vi.advanceTimersByTime(2000);
  expect(outcome()).toBe('Quenlor_redirect1');
  expect(loading.parent).toBeNull();
});

test('from the game no way leads back to the login', () => {
  const open = vi.spyOn(WndUtils, 'openByEvent').mockImplementation(() => {});
  for (const scene of [new LoginWnd(), new LoginWnd()]) WndOpenUtils.pushScene(scene as never);
  EnterGameController.instance.showFirstScene();
  expect(WndOpenUtils.popScene()).toBeUndefined();
  open.mockRestore();
});
