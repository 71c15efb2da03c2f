import { ServerConfig } from '../../../core/ServerConfig';
import type { ServerListVo } from '../../../core/ServerListVo';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { TextInput } from '../../../platform/controls/TextInput';
import { Component } from '../../../platform/display/Component';
import { LoginEventType } from '../LoginEventType';
import { serverText } from '../servers';
import { LoginScene } from './LoginScene';

/** The player goes on with this server, from where he came. */
function choose(server: ServerListVo): void {
  ServerConfig.instance.setRecentServer(server.id);
  WndOpenUtils.showLastScene();
}

/** All servers, with a search, and above them the one that the player used last. */
export class LoginSelectServerWnd extends LoginScene {
  declare _txtInput: TextInput;
  declare _btnSearch: Button;
  declare _btnReturn: Button;
  declare _recentItem: LoginSelectRecentItem;
  declare _serverView: LoginSelectServerView;

  protected override initView(): void {
    this._btnSearch.on('tap', this.search, this);
    this._txtInput.on('enter', this.search, this);
    this._btnReturn.on('tap', () => WndOpenUtils.showLastScene());
    this.listen(LoginEventType.MSG_LOGIN_RESULT, () => this.updateWindow());
  }

  protected override updateWindow(): void {
    this._txtInput.text = '';
    const recent = ServerConfig.instance.currentSelectedServer;
    if (recent) this._recentItem.refreshItem(recent);
    this._serverView.refreshData(ServerConfig.instance.allServerList);
  }

  /** Without a match the list stays as it is. */
  private search(): void {
    const found = ServerConfig.instance.allServerList.filter(({ id, name }) => `${id} ${name}`.includes(this._txtInput.text));
    if (found.length) this._serverView.refreshData(found);
  }
}

export class LoginSelectRecentItem extends Component {
  declare txtServer: Label;
  declare btnServer: Button;
  private server?: ServerListVo;

  protected override childrenCreated(): void {
    this.btnServer.on('tap', () => this.server && choose(this.server));
  }

  refreshItem(server: ServerListVo): void {
    this.server = server;
    this.txtServer.text = serverText(server);
  }
}

export class LoginSelectServerView extends Component {
  declare list: List<ServerListVo>;

  refreshData(servers: readonly ServerListVo[]): void {
    this.list.dataProvider = servers;
  }
}

export class LoginSelectServerItem extends ItemRenderer<ServerListVo> {
  declare txtServer: Label;
  declare txtState: Label;
  declare btnServer: Button;

  protected override childrenCreated(): void {
    this.btnServer.on('tap', () => choose(this.data));
  }

  protected override dataChanged(): void {
    this.txtServer.text = serverText(this.data);
    this.txtState.text = '火爆';
  }
}
