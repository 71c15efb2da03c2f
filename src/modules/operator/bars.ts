/** What of the HUD a scene leaves on the screen. */
export interface Bars {
  top?: boolean;
  /** The buttons of the modules; the chat stands there as long as the bar does. */
  bottom?: boolean;
  /** Gifts and the map's tools, with the red dots. */
  map?: boolean;
  /** The panel of the lord and his city, which takes the place of the other bars. */
  city?: boolean;
}

const MAP: Bars = { top: true, bottom: true, map: true };
const CITY: Bars = { top: true, bottom: true, city: true };
const PLAIN: Bars = { top: true, bottom: true };

/** Scenes that have the screen for themselves. */
const ALONE = new Set(
  `LoginInitWnd LoginWnd LoginRegisterWnd LoginCreateRoleWnd LoginSelectServerWnd TownScene TempleScene NewTownScene FightScene DominScene
  FieldScene CompeteScene WorldCompeteSceneScene BattleScene BattleRoomScene PvpRoomScene ZhengbaScene ZhengbaRoomScene PushmapScene
  PushmapFieldScene UnionWarMapScene UnionWarRoomScene UnionWarFieldScene LiandanScene PracticeScene FreeFightScene EarlyMorningScene
  ZhengTingWnd EscortScene EscortTipsWnd KingCityWnd ArmyScene HorseScene PrincessScene GodSkillBuyWnd TreasureWnd FirstChargeWnd
  GeneralScene WorldmapMicroMap AwakeScene NewerWnd PrincessBookScene`.split(/\s+/),
);

/** The HUD over a scene, by the name of the scene's class. */
export function barsOf(scene: string | undefined): Bars {
  if (scene === 'WorldmapScene') return MAP;
  if (scene === 'BuildScene' || scene === 'OutsideScene') return CITY;
  return scene && ALONE.has(scene) ? {} : PLAIN;
}
