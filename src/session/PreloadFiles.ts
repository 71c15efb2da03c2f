import { applyGameConfig, type GameConfigFault } from '../core/gameConfig';
import { GEvent } from '../core/GEvent';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { GlobalModel } from '../core/GlobalModel';
import { LayerManager } from '../core/LayerManager';
import { LayerType } from '../core/LayerType';
import { ServerConfig } from '../core/ServerConfig';
import { ModulePreloadManager } from '../core/ModulePreloadManager';
import { onePerPage } from '../core/single';
import { WndUtils } from '../core/WndUtils';
import { LoginEventType } from '../modules/login/LoginEventType';
import { LoginWinType } from '../modules/login/LoginWinType';
import { OperatorEventType } from '../modules/operator/OperatorEventType';
import { WorldmapEventType } from '../modules/worldmap/WorldmapEventType';
import { CodingUtils } from '../net/CodingUtils';
import { Label } from '../platform/controls/Label';
import type { DispatchedEvent } from '../platform/EventDispatcher';
import { whenIdle } from '../platform/frames';
import { onPhone } from '../platform/host';
import { Logger } from '../platform/Logger';
import { prepareSound } from '../platform/music';
import { resources, type GroupProgress, type ResourceList } from '../platform/resources';
import { GlobalConfig } from '../rules/GlobalConfig';
import { Ini_Rules } from '../rules/Ini_Rules';
import { LangChat } from '../rules/LangChat';
import { LangPack2, sentence } from '../rules/LangPack2';
import { LangWord } from '../rules/LangWord';
import { Language } from '../rules/Language';
import { Resource } from '../rules/Resource';
import { MusicPlayer } from '../ui/sound/MusicPlayer';
import { NameWordUtils } from '../ui/utils/NameWordUtils';
import { ExternalInterfaceController } from './ExternalInterfaceController';
import { GamePreloadView } from './GamePreloadView';
import { HotUpdateManager } from './HotUpdateManager';

/** What is told the player while there are no texts yet. */
const faults: Record<GameConfigFault, string> = {
  missing: '游戏配置加载失败，请检查网络后重试。',
  'not JSON': '游戏配置已损坏，请稍后重试。',
  'no server configuration': '游戏配置中没有服务器信息，请稍后重试。',
};
const GROUP_FAULT = '部分游戏资源加载失败，请检查网络后重试。';

/** Loads what the login needs, in this order; each group is put to use as soon as it is there. */
export class PreloadFiles {
  static get instance(): PreloadFiles {
    return onePerPage(this);
  }

  readonly GAME_INI = 'game.json';
  readonly assetsRoot = 'resource/';
  assetsLoadComplete = false;

  private readonly groups: Readonly<Record<string, (() => void) | undefined>> = {
    loading_random: () => GamePreloadView.instance.show(),
    lang_logic_music: () => this.takeTexts(),
    preload_them: undefined,
    zip: () => this.takeRules(),
    preload: undefined,
    login_res: () => this.openLogin(),
  };
  private loadedGroups = 0;
  private hasLookedAhead = false;

  async startLoad(): Promise<void> {
    ModulePreloadManager.instance.prepare(LoginEventType.MSG_OPEN_LOGIN);
    const readConfig = (): Promise<string | undefined> => this.read(this.GAME_INI, `${Math.random()}`);
    let config: Promise<string | undefined> | undefined = readConfig();
    await this.insist(async () => ((await this.loadResConfig()) ? '' : GROUP_FAULT));
    await this.insist(async () => {
      const fault = applyGameConfig(await (config ?? readConfig()));
      config = undefined;
      return fault ? faults[fault] : '';
    });
    if (!GlobalModel.instance.isShellClient) resources.version = GlobalModel.CLIENT_VERSION;
    ExternalInterfaceController.instance.onGameConfig();
    resources.on('groupProgress', this.onProgress, this);
    // All are on their way at once, the last and largest first, and put to use one after the other.
    for (const item of Object.keys(this.groups).reverse().flatMap((group) => resources.getGroup(group) ?? [])) void resources.load(item);
    for (const [group, use] of Object.entries(this.groups)) {
      await this.insist(async () => ((await resources.loadGroup(group)) && this.isUsable(group, use) ? '' : GROUP_FAULT));
      this.loadedGroups++;
    }
    resources.off('groupProgress', this.onProgress, this);
    Logger.info('预加载完毕，进入主场景！');
    this.assetsLoadComplete = true;
  }

  /** Puts a group to use. What has come damaged is fetched anew. */
  private isUsable(group: string, use?: () => void): boolean {
    try {
      use?.();
      return true;
    } catch (error) {
      Logger.fatal(`Group:${group} is damaged: ${error}`);
      resources.release(group);
      return false;
    }
  }

  /** While the player logs in, what he sees first in the game is on its way; after the window for which he waits. */
  async lookAhead(): Promise<void> {
    if (this.hasLookedAhead) return;
    this.hasLookedAhead = true;
    await document.fonts.ready;
    await prepareSound();
    await whenIdle();
    // The page's own script brings the rare letters now.
    dispatchEvent(new Event('lookahead'));
    for (const event of [WorldmapEventType.OPEN_WORLDMAP, OperatorEventType.OPEN_OPERATOR]) ModulePreloadManager.instance.prepare(event);
    // Letters come as soon as a text has them, seen or not.
    for (const look of ['', 'strong', 'brushed']) {
      const text = LayerManager.instance.getLayer(LayerType.LOADING).addChild(new Label());
      text.text = sentence('hud_btnNeizheng');
      text.look = `hidden ${look}`.trim();
      GEventDispatcher.instance.addEventListener(GEvent.MSG_ENTER_GAME, () => text.removeFromParent(), text);
    }
    // Each takes a while to be made.
    for (const make of [() => CodingUtils.instance, () => Ini_Rules.ruleBuilding, () => Ini_Rules.rulePropDict, () => Ini_Rules.ruleScienceDict, () => Ini_Rules.ruleGeneralDict]) {
      await whenIdle();
      make();
    }
    void resources.loadAhead('ahead');
  }

  /** Tries until it succeeds: each time it does not, the player is told why, and asks for the next try. */
  private async insist(attempt: () => Promise<string>): Promise<void> {
    for (let fault = await attempt(); fault; fault = await attempt()) await GamePreloadView.instance.askRetry(fault);
  }

  private async loadResConfig(): Promise<boolean> {
    const text = await this.read('resConfigs/allRes.json', GlobalModel.CLIENT_VERSION);
    try {
      resources.configure(this.assetsRoot, JSON.parse(text ?? '') as ResourceList);
      return true;
    } catch {
      return false;
    }
  }

  /** An app brings its files along, and knows them by their names alone. */
  private async read(file: string, version: string): Promise<string | undefined> {
    const query = GlobalModel.instance.isShellClient ? '' : `?v=${version}`;
    try {
      // The version that the server has now is known only from these files themselves.
      const response = await fetch(`${this.assetsRoot}${file}${query}`, { cache: 'no-cache' });
      return response.ok ? await response.text() : undefined;
    } catch {
      return undefined;
    }
  }

  private takeTexts(): void {
    const text = (name: string): string => resources.get<string>(name) ?? '';
    LangPack2.config(text('Language'));
    LangChat.config(text('LanguageChat'));
    Language.config(text('LanguageKeys'));
    LangWord.config(text('words'));
    void NameWordUtils.instance;
    GlobalConfig.instance.cacheIniInfos(text('logic_config'));
    MusicPlayer.init();
    resources.release('lang_logic_music');
  }

  private takeRules(): void {
    Resource.saveArchive(new Uint8Array(resources.get<ArrayBuffer>('configs')!));
    const { httpHost, testHost } = ServerConfig.instance.serverConfigVo;
    if (testHost && httpHost === testHost) Ini_Rules.setConfig({ ...Ini_Rules.ruleConfigXml, version: 'test' });
    resources.release('zip');
  }

  /** The app on a phone looks for a newer version first. */
  private openLogin(): void {
    if (GlobalModel.instance.isShellClient && onPhone()) {
      HotUpdateManager.instance.checkUpdate();
      return;
    }
    void GamePreloadView.instance.hide();
    WndUtils.openByEvent(LoginEventType.MSG_OPEN_LOGIN, LoginWinType.Login_InitWnd, undefined, { closeOther: true, isModal: false, touchClose: false });
  }

  private onProgress({ data }: DispatchedEvent<GroupProgress>): void {
    const { group, loaded, total } = data!;
    GamePreloadView.instance.showProgress(sentence('FightScreen_6', group), (this.loadedGroups + loaded / total) / Object.keys(this.groups).length);
  }
}
