/*
 * Numbers the windows of the world map; WorldmapMediator binds each number to the name of a view.
 * The views are imported as types only, so using these ids loads none of them.
 */
import type { WinType } from '../../core/UIParam';
import type { BattleCampaignWnd } from './views/BattleCampaignWnd';
import type { WorldmapCampaignCityNameWnd } from './views/WorldmapCampaignCityNameWnd';
import type { WorldmapCampaignWnd } from './views/WorldmapCampaignWnd';
import type { WorldmapEventDetailWnd } from './views/WorldmapEventDetailWnd';
import type { WorldmapInspireWnd } from './views/WorldmapInspireWnd';
import type { WorldmapScene } from './views/WorldmapScene';
import type { WorldmapStragetyWnd } from './views/WorldmapStragetyWnd';
import type { WorldmapWnd } from './views/WorldmapWnd';

/**
 * Numbers must stay distinct, since they serve as keys in the mediator's table, where two equal
 * ones would overwrite each other.
 */
export class WorldmapWinType {
  static readonly WORLDMAP_SCENE: WinType<WorldmapScene> = 1;
  static readonly WORLDMAP_WND: WinType<WorldmapWnd> = 2;
  static readonly WORLDMAP_CAMPAIGNWND: WinType<WorldmapCampaignWnd> = 3;
  static readonly WORLDMAP_INSPIREWND: WinType<WorldmapInspireWnd> = 4;
  /**
   * A plain number, like 7, 8, 11 and 13: it carries no view type.
   */
  static readonly WORLDMAP_PROPUSEWND = 5;
  static readonly WORLDMAP_CITYNAMEWND: WinType<WorldmapCampaignCityNameWnd> = 6;
  static readonly WORLDMAP_NPCFINDERWND = 7;
  static readonly WORLDMAP_EVENTWND = 8;
  static readonly WORLDMAP_EVENTDETAILWND: WinType<WorldmapEventDetailWnd> = 9;
  static readonly BATTLE_CAMPAIGNWND: WinType<BattleCampaignWnd> = 10;
  static readonly WORLDMAP_FIGHTWND = 11;
  static readonly Worldmap_StragetyWnd: WinType<WorldmapStragetyWnd> = 12;
  static readonly Worldmap_MicroMapScene = 13;
}
