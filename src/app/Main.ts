import { GEvent } from '../core/GEvent';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { GlobalMessage } from '../core/GlobalMessage';
import { GlobalModel } from '../core/GlobalModel';
import { LayerManager } from '../core/LayerManager';
import { StageManager } from '../core/StageManager';
import { UnCatchErrorManager } from '../core/UnCatchErrorManager';
import { ChatServer } from '../net/ChatServer';
import { Server } from '../net/Server';
import { setSkinTexts } from '../platform/display/skin';
import { Stage } from '../platform/display/Stage';
import { shell } from '../platform/host';
import { resources } from '../platform/resources';
import { sentence } from '../rules/LangPack2';
import { ExternalInterfaceController } from '../session/ExternalInterfaceController';
import { joinSession } from '../session/joinSession';
import { PreloadFiles } from '../session/PreloadFiles';
import { followBack } from '../session/waysBack';
import { Hinter } from '../ui/alerts/Hinter';
import { AllMediator } from './AllMediator';

/** The start of the client: the stage and its layers, then the modules, then everything that the login needs. */
export class Main {
  constructor(page: HTMLElement) {
    GlobalModel.instance.isShellClient = shell.exists;
    void UnCatchErrorManager.instance;
    setSkinTexts((key) => sentence(key));
    resources.maxLoads = GlobalModel.MAX_LOADER_PROCESS;
    StageManager.instance.init(new Stage(page));
    LayerManager.instance.init();
    GlobalMessage.getInstance().display = (text, picture) => Hinter.show(text, { picture });
    AllMediator.registerAllMediator();
    GEventDispatcher.instance.addEventListener(GEvent.MSG_PLAYER_CHANGED, AllMediator.clearCacheData, AllMediator);
    addEventListener('pagehide', this.leave);
    joinSession();
    followBack();
    void ExternalInterfaceController.instance;
    void PreloadFiles.instance.startLoad();
  }

  /** The servers are told that the player has gone. */
  private leave(): void {
    for (const server of [Server.instance, ChatServer.instance]) if (server.connected) server.forceCloseSocket();
  }
}
