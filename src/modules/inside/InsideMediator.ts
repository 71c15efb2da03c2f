import { BaseMediator } from '../../core/BaseMediator';
import { UIEventDispatcher } from '../../core/UIEventDispatcher';
import { UIParamEvent } from '../../core/UIParam';
import { WndUtils } from '../../core/WndUtils';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LiandanEventType } from '../liandan/LiandanEventType';
import { LiandanWinType } from '../liandan/LiandanWinType';
import { mayBuild } from './buildQueue';
import { InsideEventType } from './InsideEventType';
import { InsideWinType } from './InsideWinType';

/** The windows of buildings that do more than stand there, by the type of the building. */
const FUNCTIONS: Readonly<Record<number, string>> = {
  [C.BUILDING_BAR]: 'WineBarWnd', [C.BUILDING_MARKET]: 'MarketWnd', [C.BUILDING_TAX]: 'TradeWnd', [C.BUILDING_STORE]: 'StoreWnd',
  [C.BUILDING_CAMP]: 'CampWnd', [C.BUILDING_GARRISON]: 'UnionHouseWnd', [C.BUILDING_RESERACH]: 'ResearchWnd', [C.BUILDING_GARDEN]: 'GardenWnd',
  [C.BUILDING_FORGEIRON]: 'ForgeIronWnd', [C.BUILDING_PRODUCEWEAPON]: 'ProduceWeaponWnd', [C.BUILDING_FORGESCALE]: 'ForgeScaleWnd',
  [C.BUILDING_PRODUCEARMOR]: 'ProduceArmorWnd', [C.BUILDING_FORGEPAPER]: 'ForgePaperWnd', [C.BUILDING_PRODUCEBOOK]: 'ProduceBookWnd',
  [C.BUILDING_FORGEWOOD]: 'ForgeWoodWnd', [C.BUILDING_PRODUCEGROCERY]: 'ProduceGroceryWnd', [C.BUILDING_BLENDMATERIAL]: 'BlendMaterialWnd',
  [C.BUILDING_BLENDTREASURE]: 'BlendTreasureWnd', [C.BUILDING_BLENDBOOK]: 'BlendBookWnd', [C.BUILDING_HORSEMARKET]: 'HorseMarketWnd',
  [C.BUILDING_MIXEQUIP]: 'MixEquipWnd', [C.BUILDING_SKILLHOUSE]: 'SkillHouseWnd', [C.BUILDING_MIXHORSEEQUIP]: 'MixHorseEquipWnd',
};
/** Each has a door of its own, so that only its script is fetched. */
const doorOf = (type: number): string => `${InsideEventType.OPEN_INSIDE}_${type}`;

export class InsideMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(InsideEventType.OPEN_INSIDE, {
      [InsideWinType.BuildingList_Wnd]: 'BuildingListWnd',
      [InsideWinType.BuildingBaseInfo_Wnd]: 'BuildingNormalWnd',
      [InsideWinType.Inside_BuildingConditionWnd]: 'BuildingConditionWnd',
      [InsideWinType.WineBarTenCost_Wnd]: 'WineBarTenCostWnd',
    });
    for (const [type, view] of Object.entries(FUNCTIONS)) this.bind(doorOf(Number(type)), { [InsideWinType.BuildingBaseInfo_Wnd]: view });
  }

  protected override addEvents(): void {
    this.check({ NET_COMM_NEWBUILDING: () => mayBuild('new'), NET_COMM_UPGRADEBUILDING: () => mayBuild('upgrade') });
  }

  /** What a building does decides which window it opens; without one of its own it has the ordinary window. */
  protected override onOpen(e: UIParamEvent): void {
    const { winType, injectData } = e.param;
    const type = winType === InsideWinType.BuildingBaseInfo_Wnd && e.type === InsideEventType.OPEN_INSIDE ? (injectData as { type: number } | undefined)?.type : undefined;
    if (type === C.BUILDING_LIANDAN) WndUtils.openByEvent(LiandanEventType.OPEN_LIANDAN, LiandanWinType.Liandan_Scene, injectData);
    else if (type !== undefined && FUNCTIONS[type]) UIEventDispatcher.instance.dispatchEvent(new UIParamEvent(doorOf(type), e.param));
    else super.onOpen(e);
  }
}
