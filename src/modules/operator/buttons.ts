import type { DataOf, WinType } from '../../core/UIParam';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { ArmyEventType } from '../army/ArmyEventType';
import { ArmyWinType } from '../army/ArmyWinType';
import { AwakeEventType } from '../awake/AwakeEventType';
import { AwakeWinType } from '../awake/AwakeWinType';
import { AwardEventType } from '../award/AwardEventType';
import { AwardWinType } from '../award/AwardWinType';
import { BattleEventType } from '../battle/BattleEventType';
import { BattleWinType } from '../battle/BattleWinType';
import { BuildEventType } from '../build/BuildEventType';
import { BuildWinType } from '../build/BuildWinType';
import { ChatEventType } from '../chat/ChatEventType';
import { ChatWinType } from '../chat/ChatWinType';
import { CityEventType } from '../city/CityEventType';
import { CityWinType } from '../city/CityWinType';
import { CollectionEventType } from '../collection/CollectionEventType';
import { CollectionWinType } from '../collection/CollectionWinType';
import { CompeteEventType } from '../compete/CompeteEventType';
import { CompeteWinType } from '../compete/CompeteWinType';
import { DominEventType } from '../domin/DominEventType';
import { DominWinType } from '../domin/DominWinType';
import { EarlyMorningEventType } from '../earlymorning/EarlyMorningEventType';
import { EarlyMorningWinType } from '../earlymorning/EarlyMorningWinType';
import { EscortEventType } from '../escort/EscortEventType';
import { EscortWinType } from '../escort/EscortWinType';
import { FieldEventType } from '../field/FieldEventType';
import { FieldWinType } from '../field/FieldWinType';
import { FirstchargeEventType } from '../firstcharge/FirstchargeEventType';
import { FirstchargeWinType } from '../firstcharge/FirstchargeWinType';
import { FreeFightEventType } from '../freefight/FreeFightEventType';
import { FreeFightWinType } from '../freefight/FreeFightWinType';
import { GeneralEventType } from '../general/GeneralEventType';
import { GeneralWinType } from '../general/GeneralWinType';
import { GodbeastEventType } from '../godbeast/GodbeastEventType';
import { GodbeastWinType } from '../godbeast/GodbeastWinType';
import { GodpetEventType } from '../godpet/GodpetEventType';
import { GodpetWinType } from '../godpet/GodpetWinType';
import { GodSkillEventType } from '../godskill/GodSkillEventType';
import { GodSkillWinType } from '../godskill/GodSkillWinType';
import { HejiEventType } from '../heji/HejiEventType';
import { HejiWinType } from '../heji/HejiWinType';
import { HelpEventType } from '../help/HelpEventType';
import { HelpWinType } from '../help/HelpWinType';
import { HorseEventType } from '../horse/HorseEventType';
import { HorseWinType } from '../horse/HorseWinType';
import { InsideEventType } from '../inside/InsideEventType';
import { InsideWinType } from '../inside/InsideWinType';
import { JewelEventType } from '../jewel/JewelEventType';
import { JewelWinType } from '../jewel/JewelWinType';
import { JewelTowerEventType } from '../jeweltower/JewelTowerEventType';
import { JewelTowerWinType } from '../jeweltower/JewelTowerWinType';
import { KingCityEventType } from '../kingcity/KingCityEventType';
import { KingCityWinType } from '../kingcity/KingCityWinType';
import { MailEventType } from '../mail/MailEventType';
import { MailWinType } from '../mail/MailWinType';
import { OperatorEventType } from './OperatorEventType';
import { OperatorWinType } from './OperatorWinType';
import { OrderEventType } from '../order/OrderEventType';
import { OrderWinType } from '../order/OrderWinType';
import { OutsideEventType } from '../outside/OutsideEventType';
import { OutsideWinType } from '../outside/OutsideWinType';
import { PetEventType } from '../pet/PetEventType';
import { PetWinType } from '../pet/PetWinType';
import { PracticeEventType } from '../practice/PracticeEventType';
import { PracticeWinType } from '../practice/PracticeWinType';
import { PrincessEventType } from '../princess/PrincessEventType';
import { PrincessWinType } from '../princess/PrincessWinType';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';
import { PushmapEventType } from '../pushmap/PushmapEventType';
import { PushmapWinType } from '../pushmap/PushmapWinType';
import { RankEventType } from '../rank/RankEventType';
import { RankWinType } from '../rank/RankWinType';
import { ReportEventType } from '../report/ReportEventType';
import { ReportWinType } from '../report/ReportWinType';
import { ShopEventType } from '../shop/ShopEventType';
import { ShopWinType } from '../shop/ShopWinType';
import { TaskEventType } from '../task/TaskEventType';
import { TaskWinType } from '../task/TaskWinType';
import { TownEventType } from '../town/TownEventType';
import { TownWinType } from '../town/TownWinType';
import { TreasureEventType } from '../treasure/TreasureEventType';
import { TreasureWinType } from '../treasure/TreasureWinType';
import { UnionEventType } from '../union/UnionEventType';
import { UnionWinType } from '../union/UnionWinType';
import { UserInfoEventType } from '../userinfo/UserInfoEventType';
import { UserInfoWinType } from '../userinfo/UserInfoWinType';
import { WorldcompeteEventType } from '../worldcompete/WorldcompeteEventType';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../worldmap/WorldmapWinType';
import { ZhengbaEventType } from '../zhengba/ZhengbaEventType';
import { ZhengbaWinType } from '../zhengba/ZhengbaWinType';

/** What a button opens. */
export interface ButtonTarget {
  event: string;
  winType: WinType;
  data?: object;
  /** It opens the window of the city's building of this type. */
  building?: number;
  /** It stays shut while the player fights, or watches, on the legion battlefield. */
  notOnField?: true;
}

const given = <W extends WinType>(winType: W, data: DataOf<W>) => ({ winType, data });

/** The buttons of the hall, but for the one that logs out. */
export const hallButtons = {
  btnZhanyi: { event: BattleEventType.OPEN_BATTLE, winType: BattleWinType.Battle_Scene },
  btnZhengba: { event: ZhengbaEventType.OPEN_ZHENGBA, winType: ZhengbaWinType.Zhengba_Scene },
  btnJuntuan: { event: FieldEventType.OPEN_FIELD, winType: FieldWinType.Field_Scene },
  btnBiwu: { event: CompeteEventType.OPEN_COMPETE, winType: CompeteWinType.Compete_Scene },
  btnZhanshen: { event: WorldcompeteEventType.OPEN_WORLDCOMPETE, winType: CompeteWinType.Compete_Scene },
  btnLingshou: { event: FreeFightEventType.OPEN_FREEFIGHT, winType: FreeFightWinType.FreeFight_Scene },
  btnShenjiang: { event: TownEventType.OPEN_TOWN, winType: TownWinType.Temple_Scene, notOnField: true },
  btnWangfei: { event: PrincessEventType.OPEN_PRINCESS, winType: PrincessWinType.Princess_Scene },
  btnTianxia: { event: DominEventType.OPEN_DOMIN, winType: DominWinType.Domin_Scene },
  btnYunshu: { event: EscortEventType.OPEN_ESCORT, winType: EscortWinType.Escort_Wnd },
  btnCangbao: { event: TreasureEventType.OPEN_TREASURE, winType: TreasureWinType.Treasure_Wnd },
  btnZhaohuanshou: { event: PetEventType.OPEN_PET, winType: PetWinType.Pet_Wnd },
  btnLianmeng: { event: UnionEventType.OPEN_UNION, winType: UnionWinType.Union_Wnd },
  btnBaowu: { event: PropEventType.OPEN_PROP, winType: PropWinType.Prop_Wnd },
  btnBaoshi: { event: JewelEventType.OPEN_JEWEL, winType: JewelWinType.Jewel_Wnd },
  btnJunzhu: { event: UserInfoEventType.OPEN_USERINFO, winType: UserInfoWinType.UserInfo_Wnd },
  btnShangcheng: { event: ShopEventType.OPEN_SHOP, winType: ShopWinType.Shop_Wnd },
  btnChongzhi: { event: FirstchargeEventType.OPEN_FIRSTCHARGE, winType: FirstchargeWinType.fistcharge_Wnd },
  btnJuexing: { event: AwakeEventType.OPEN_AWAKE, winType: AwakeWinType.Awake_Scene },
  btnShijian: { event: WorldmapEventType.OPEN_WORLDMAP, winType: WorldmapWinType.WORLDMAP_EVENTWND },
  btnBaota: { event: JewelTowerEventType.OPEN_JEWEL_TOWER, winType: JewelTowerWinType.Jewel_Tower_Wnd },
  btnBisai: { event: ReportEventType.OPEN_REPORT, winType: ReportWinType.Report_RaceWnd },
  btnQunying: { event: GeneralEventType.OPEN_GENERAL, ...given(GeneralWinType.GeneralMatch_Wnd, { genId: 0 }) },
  btnSaima: { event: HorseEventType.OPEN_HORSE, winType: HorseWinType.Horse_Match_Wnd },
  btnXianshou: { event: GodpetEventType.OPEN_GODPET, winType: GodpetWinType.godpet_Wnd },
  btnShenqi: { event: GodpetEventType.OPEN_GODPET, winType: GodpetWinType.godhorse_Wnd },
  btnShenbing: { event: HejiEventType.OPEN_HEJI, ...given(HejiWinType.heji_Wnd, { tab: 1 }) },
  btnShenlong: { event: GodbeastEventType.OPEN_GODBEAST, winType: GodbeastWinType.godbeast_Wnd },
  btnShenji: { event: GodSkillEventType.OPEN_GODSKILL, winType: GodSkillWinType.godskillbuy_Wnd },
  btnZhaomu: { event: InsideEventType.OPEN_INSIDE, winType: InsideWinType.BuildingBaseInfo_Wnd, building: ConstantGlobal.BUILDING_BAR },
  btnLingdi: { event: CollectionEventType.OPEN_COLLECTION, winType: CollectionWinType.Fief_Wnd },
  btnZhanbao: { event: ReportEventType.OPEN_REPORT, winType: ReportWinType.Report_Wnd },
  btnMajiu: { event: HorseEventType.OPEN_HORSE, winType: HorseWinType.Horse_Scene, notOnField: true },
  btnZhengbing: { event: InsideEventType.OPEN_INSIDE, winType: InsideWinType.BuildingBaseInfo_Wnd, building: ConstantGlobal.BUILDING_CAMP },
  btnDianbing: { event: ArmyEventType.OPEN_ARMY, winType: ArmyWinType.Army_Scene, notOnField: true },
  btnDianjiang: { event: UserInfoEventType.OPEN_USERINFO, winType: UserInfoWinType.CityGeneral_Wnd },
  btnXinxi: { event: UserInfoEventType.OPEN_USERINFO, winType: UserInfoWinType.CityInfo_Wnd },
  btnShezhi: { event: UserInfoEventType.OPEN_USERINFO, winType: UserInfoWinType.UserSetting_Wnd },
  btnBangzu: { event: HelpEventType.OPEN_HELP, winType: HelpWinType.Sprite_Wnd },
  btnTuijian: { event: UserInfoEventType.OPEN_USERINFO, winType: UserInfoWinType.Welfare_Wnd },
  btnPaihang: { event: RankEventType.OPEN_RANK, winType: RankWinType.Rank_Wnd },
  btnYuyue: { event: OrderEventType.OPEN_ORDER, winType: OrderWinType.Order_Wnd },
  btnQuit: { event: WorldmapEventType.OPEN_WORLDMAP, winType: WorldmapWinType.WORLDMAP_SCENE },
  btnZaochao: { event: EarlyMorningEventType.OPEN_EARLYMORNING, winType: EarlyMorningWinType.earlymorning_Wnd },
  btnQiji: { event: KingCityEventType.OPEN_KINGCITY, winType: KingCityWinType.KingCity_marvelWnd },
  btnZhanjiang: { event: PushmapEventType.OPEN_PUSHMAP, winType: PushmapWinType.Pushmap_Scene },
  btnKingcity: { event: KingCityEventType.OPEN_KINGCITY, winType: KingCityWinType.KingCity_Wnd },
  btnTown: { event: TownEventType.OPEN_TOWN, winType: TownWinType.NewTown_Scene },
} satisfies Record<string, ButtonTarget>;

/** The buttons of the bars around the scene that open something. */
export const barButtons = {
  btnDianbing: { event: ArmyEventType.OPEN_ARMY, winType: ArmyWinType.Army_Scene },
  btnWujiang: { event: GeneralEventType.OPEN_GENERAL, winType: GeneralWinType.General_Scene },
  btnXiuxian: { event: PracticeEventType.OPEN_PRACTICE, winType: PracticeWinType.Practice_Scene },
  btnNeizheng: { event: BuildEventType.OPEN_BUILD, winType: BuildWinType.Build_Scene },
  btnShengchan: { event: OutsideEventType.OPEN_OUTSIDE, winType: OutsideWinType.Outside_Scene },
  btnXinjian: { event: MailEventType.OPEN_MAIL, winType: MailWinType.Mail_Wnd },
  btnZhanbao: { event: ReportEventType.OPEN_REPORT, winType: ReportWinType.Report_Wnd },
  btnZhengting: { event: OperatorEventType.OPEN_OPERATOR, winType: OperatorWinType.ZhengTing_WNd },
  btnFight: { event: WorldmapEventType.OPEN_WORLDMAP, winType: WorldmapWinType.WORLDMAP_FIGHTWND },
  btnRenwu: { event: TaskEventType.OPEN_TASK, winType: TaskWinType.Task_Wnd },
  btnLiaotian: { event: ChatEventType.OPEN_CHAT, winType: ChatWinType.Chat_Wnd },
  btnYuyue: { event: OrderEventType.OPEN_ORDER, winType: OrderWinType.Order_Wnd },

  btnLi: { event: AwardEventType.OPEN_AWARD, winType: AwardWinType.Award_Wnd },
  btnFu: { event: FirstchargeEventType.OPEN_FIRSTCHARGE, winType: FirstchargeWinType.fistcharge_Wnd },

  btnCity: { event: CityEventType.OPEN_CITY, winType: CityWinType.City_Wnd },
  btnCollect: { event: CollectionEventType.OPEN_COLLECTION, winType: CollectionWinType.Collection_Wnd },
  btnLittleMap: { event: WorldmapEventType.OPEN_WORLDMAP, winType: WorldmapWinType.Worldmap_MicroMapScene },
  btnSearch: { event: WorldmapEventType.OPEN_WORLDMAP, winType: WorldmapWinType.WORLDMAP_NPCFINDERWND },

  btnTask: { event: UserInfoEventType.OPEN_USERINFO, winType: UserInfoWinType.UserInfo_Wnd },
} satisfies Record<string, ButtonTarget>;
