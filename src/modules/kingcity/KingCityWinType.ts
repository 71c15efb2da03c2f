import type { WinType } from '../../core/UIParam';
import type { KingCityMarvelUpgradeWnd } from './views/KingCityMarvelUpgradeWnd';
import type { KingCityTalkWnd } from './views/KingCityTalkWnd';

export class KingCityWinType {
  static readonly KingCity_Wnd = 1;
  static readonly KingCity_flywnd = 2;
  static readonly KingCity_petWnd = 3;
  static readonly KingCity_skyWnd = 4;
  static readonly KingCity_equipWnd = 5;
  static readonly KingCity_horseWnd = 6;
  static readonly KingCity_talkWnd: WinType<KingCityTalkWnd> = 7;
  static readonly KingCity_upgradeWnd = 8;
  static readonly KingCity_marvelWnd = 9;
  static readonly KingCity_marvelUpgradeWnd: WinType<KingCityMarvelUpgradeWnd> = 10;
}
