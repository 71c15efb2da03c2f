import { WndUtils } from '../../core/WndUtils';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { GeneralStarUtils } from '../../models/GeneralStarUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { VeinDictModel } from '../../models/VeinDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence, type TextArgument } from '../../rules/LangPack2';
import { generalName, itemName } from '../../rules/names';
import { Alert, type AlertOptions } from '../../ui/alerts/Alert';
import { hint, tell } from '../../ui/alerts/hints';
import { AdjutantDataCache } from '../adjutant/AdjutantDataCache';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';
import { ShopUtils } from '../shop/ShopUtils';
import { GeneralEventType } from './GeneralEventType';
import { GeneralWinType } from './GeneralWinType';
import { levelCostOf } from './levelUp';

/** The levels from which a general can become a demon, a god or a general of heaven. */
export const [FLY_DEMON, FLY_ANGEL, FLY_SKY] = [60, 70, 110];

const whenAgreed = (key: string, args: TextArgument[], yes: () => void, options?: AlertOptions): void =>
  Alert.confirm(sentence(key, ...args), yes, options);
const confirm = (): AlertOptions => ({ title: sentence('Dlg_PropConsume_onPropClick_1') });

const isAway = ({ nState }: GeneralData): boolean => nState === C.GEN_STATE_CAMPAIGN;
const hasAllMeridians = ({ nId }: GeneralData): boolean => VeinDictModel.dictVein[nId]?.vein === Ini_Rules.ruleVeinXml.length;

/** What he can rise to; the way to heaven takes the place of the others. */
export function ascensionOf(general: GeneralData): 'sky' | 'fly' | undefined {
  const { nFly = 0, nEvil = 0, nSky = 0 } = Ini_Rules.ruleGeneralDict[general.nType] ?? {};
  if (isAway(general)) return undefined;
  if (general.nLevel >= FLY_SKY && nSky) return 'sky';
  return (nFly && general.nLevel >= FLY_ANGEL) || (nEvil && general.nLevel >= FLY_DEMON && hasAllMeridians(general)) ? 'fly' : undefined;
}

/** Starts his training, or hurries it on. */
export function train(general: GeneralData): void {
  const { nId: genId, nState, nRestTime } = general;
  if (nState === C.GEN_STATE_UPGRADE) {
    return WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command: 'NET_COMM_GENERALSPEEDUP', hostId: genId, time: nRestTime });
  }
  const cost = levelCostOf(general);
  if (!cost) return hint('Widget_GeneralCondiction_lblTip4');
  const begin = (): void => ask('NET_COMM_GENERALUPGRADE', { genId });
  const items = cost.items.flatMap(({ type, num }) => [num, itemName(type)]);
  if (!items.length) begin();
  else whenAgreed(items.length > 2 ? 'CommandingRoomUI_upHandler_4' : 'CommandingRoomUI_upHandler', items, begin, confirm());
}

/** To a god or to a demon; who can become either is asked for both. */
export function fly(general: GeneralData): void {
  const { nId: genId, nType, nLevel, nExp, nArmsNum } = general;
  if (nArmsNum > 0) return tell('CommandingRoomUI_btnUp_3');
  const { nFly, nEvil } = Ini_Rules.ruleGeneralDict[nType]!;
  const rise = (type: number, question: string, potion: number, lacking: string, request: 'NET_COMM_GENERAL_REBORN' | 'NET_COMM_GENERAL_DEMON'): void => {
    if (!ShopUtils.has(potion, 1, sentence(lacking), C.SHOP_WUJIANGZHUANGBEI)) return;
    whenAgreed(question, [generalName(type), Math.floor(nExp / 5)], () => ask(request, { genId }));
  };
  if (nFly && nLevel >= FLY_ANGEL) rise(nFly, 'CommandingRoomUI_btnUp_4', C.PROP_FEISHENGSHENSHUI, 'CommandingRoomUI_upHandler_2', 'NET_COMM_GENERAL_REBORN');
  if (nEvil && hasAllMeridians(general)) rise(nEvil, 'CommandingRoomUI_btnUp_5', C.PROP_FEISHENGMOYAO, 'CommandingRoomUI_upHandler_5', 'NET_COMM_GENERAL_DEMON');
}

export function flyToHeaven(general: GeneralData): void {
  const { nId: genId, nType, nExp, nArmsNum, nAdjutantFlag } = general;
  if (nArmsNum > 0) return tell('CommandingRoomUI_btnUp_3');
  if (!hasAllMeridians(general)) return tell('CommandingRoomUI_btnUp_7');
  if (nAdjutantFlag === 1) return tell('CommandingRoomUI_btnUp_8');
  const name = generalName(Ini_Rules.ruleGeneralDict[nType]!.nSky);
  whenAgreed('CommandingRoomUI_btnUp_6', [name, Math.floor(nExp / 5)], () => ask('NET_COMM_GENERAL_SKY', { genId }));
}

/** One more star, for souls of his kind, or for pearls where those are missing. */
export function advance(general: GeneralData): void {
  const { nId: genId, nType, nStar } = general;
  if (nStar >= C.GEN_UPGRADE_STAR_MAX) return hint('GenStarUpgrade_StarLvMax');
  if (isAway(general)) return hint('Widget_EqiupPetItem_3');
  const pearls = (): number => GeneralStarUtils.getUpgradeNeedItem(nType, general.nStar);
  const [question, args] = GeneralStarUtils.ownEnoughSoul(genId)
    ? ['GenStarUpgrade_StarUpSoulCost', [GeneralStarUtils.getUpgradeNeedSoul(nStar)]]
    : ['GenStarUpgrade_StarUpItemCost', [GeneralStarUtils.getGenSoulNum(nType), pearls()]];
  const rise = (): void => {
    const paid = GeneralStarUtils.ownEnoughSoul(genId) || ShopUtils.has(C.PROP_SJLZ, pearls(), sentence('GenStarUpgrade_NotEnoughItem'), C.SHOP_JUNZHUBAOWU);
    if (paid) ask('NET_COMM_GENERAL_UPGRADE_STAR', { genId });
  };
  whenAgreed(question as string, args as number[], rise, confirm());
}

/** An adjutant leaves his post. */
export function dismissFromPost({ nType, nGenId }: GeneralData): void {
  const main = GeneralArrModel.getGeneralById(nGenId);
  const post = AdjutantDictModel.getAdjutantByType(nType)?.propertyType;
  if (main && post) dismissAdjutant(main, post);
}

/** The seal that it takes is sold in a pack. */
export function hasSeal(): boolean {
  if (PropDictModel.bHavePorpByType(C.PROP_CHUANYINFU)) return true;
  ShopUtils.show(sentence('Widget_AdjutantItem_8_1', itemName(C.PROP_CHUANYINFU)), C.SHOP_JINENGBAOWU, C.PROP_XIAOCHUANYINBAO);
  return false;
}

export function dismissAdjutant(main: GeneralData, slotType: number): void {
  if (isAway(main)) return hint('Widget_AdjutantItem_7');
  if (main.nArmType > 0) return hint('Widget_AdjutantItem_9');
  if (!hasSeal()) return;
  const order = { tieGen: main.nId, adjutantType: AdjutantDataCache.instance.attrType(slotType) };
  whenAgreed('Widget_AdjutantItem_8', [itemName(C.PROP_CHUANYINFU)], () => ask('NET_COMM_ADJUTANT_UNLOAD', order));
}

/** He leaves the player for good; `onGone` is told when that has been decided. */
export function dismiss({ nId: genId, nArmType, nHorse, adjutantNum }: GeneralData, onGone: () => void): void {
  if (VeinDictModel.dictVein[genId]?.vein > 0) return tell('CommandingRoomUI_downHandler_4');
  if (nArmType) return tell('CommandingRoomUI_DismantleConfirm');
  if (nHorse !== -1) return tell('CommandingRoomUI_DismantleConfirm_1');
  if (adjutantNum > 0) return hint('Comm_adjutant_1');
  const go = (): void => {
    ask('NET_COMM_GENERALDISMANTLE', { genId });
    onGone();
  };
  whenAgreed('CommandingRoomUI_downHandler', [], go, { title: sentence('CommandingRoomUI_downHandler_1') });
}

/** The first free place of the current city's formation or, from -1 down, of its rest house; none when all are taken. */
export function freePlace(house: boolean): number | undefined {
  const taken = new Set(GeneralArrModel.getCurrentCityGens().map(({ nPos }) => nPos));
  const places = Array.from({ length: house ? C.CITY_GEN_INACTIVE_NUM : C.CITY_GEN_ACTIVE_NUM }, (_, i) => (house ? -1 - i : i));
  return places.find((pos) => !taken.has(pos));
}

/** From the formation to the rest house or back. Where there is no room, the player chooses with whom he changes places. */
export function changeSides({ nId: genId, nPos }: GeneralData): void {
  const house = nPos >= 0;
  const pos = freePlace(house);
  if (pos === undefined) {
    const choose = (): void => WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralGoWarChange_Wnd);
    return Alert.show(sentence('generalvice6'), choose);
  }
  ask(house ? 'NET_COMM_GENERAL_STANDBY' : 'NET_COMM_GENERAL_ARMISTICE', { genId, pos });
}
