export class WorldmapWinType {
  static readonly WORLDMAP_SCENE = 1;
  static readonly WORLDMAP_WND = 2;
  static readonly WORLDMAP_CAMPAIGNWND = 3;
  static readonly WORLDMAP_INSPIREWND = 4;
  static readonly WORLDMAP_PROPUSEWND = 5;
  static readonly WORLDMAP_CITYNAMEWND = 6;
  static readonly WORLDMAP_NPCFINDERWND = 7;
  static readonly WORLDMAP_EVENTWND = 8;
  static readonly WORLDMAP_EVENTDETAILWND = 9;
  static readonly BATTLE_CAMPAIGNWND = 10;
  static readonly WORLDMAP_FIGHTWND = 11;
  static readonly Worldmap_StragetyWnd = 12;
  static readonly Worldmap_MicroMapScene = 13;
}
