import type { WinType } from '../../core/UIParam';
import type { LoginSelectGenWnd } from './views/LoginSelectGenWnd';
import type { LoginWnd } from './views/LoginWnd';

export class LoginWinType {
  static readonly LOGIN_USER_WIN: WinType<LoginWnd> = 1;
  static readonly REGISTE_WIN = 2;
  static readonly CREATE_ROLE_WIN = 3;
  static readonly START_GET_GEN: WinType<LoginSelectGenWnd> = 4;
  static readonly SELECT_SERVER_WIN = 5;
  static readonly Login_InitWnd = 6;
  static readonly Login_PrivacyWnd = 7;
  static readonly Login_HotTestWnd = 8;
}
