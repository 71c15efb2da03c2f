import { announce } from '../../../core/GEventDispatcher';
import { ServerConfig } from '../../../core/ServerConfig';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { PreloadFiles } from '../../../session/PreloadFiles';
import { LoginEventType } from '../LoginEventType';
import { LoginWinType } from '../LoginWinType';
import { serverText } from '../servers';
import { LoginScene } from './LoginScene';

/** The first screen: the title, the server, and the way in. */
export class LoginInitWnd extends LoginScene {
  declare btnStart: Button;
  declare imgTitle: Group;
  declare txtServer: Label;
  declare txtState: Label;
  declare txtSelect: Label;

  protected override initView(): void {
    this.btnStart.on('tap', () => this.open(LoginWinType.LOGIN_USER_WIN));
    this.imgTitle.on('tap', () => this.open(LoginWinType.SELECT_SERVER_WIN));
    this.listen(LoginEventType.MSG_RECEIVE_SERVER_LIST, () => this.showServer());
  }

  protected override updateWindow(): void {
    this.showServer();
    if (!ServerConfig.instance.currentSelectedServer) announce(LoginEventType.MSG_REQUEST_SERVER_LIST);
    void PreloadFiles.instance.lookAhead();
  }

  private showServer(): void {
    const server = ServerConfig.instance.currentSelectedServer;
    this.imgTitle.visible = !!server;
    this.txtServer.text = server ? serverText(server) : '';
    this.txtState.text = server ? sentence(`server_state_${server.state}`) : '';
    this.txtSelect.text = server ? sentence('change_server') : '';
  }
}
