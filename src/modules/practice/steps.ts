import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { isMet, itemCost, stockCost } from '../../models/costs';
import type { GeneralData } from '../../models/GeneralData';
import { PracticeModel } from '../../models/PracticeModel';
import { PracticeUtils, type StepCosts } from '../../models/PracticeUtils';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../ui/alerts/hints';
import { PracticeEventType } from './PracticeEventType';

/** Who explains why somebody may not go on. */
const [STEWARD, MASTER] = [34, 57];

/** What the next level takes; nothing at the top. */
export function levelCosts({ nType, practiceLevel }: GeneralData): StepCosts | undefined {
  const rule = Ini_Rules.ruleGeneralPracticeDic[practiceLevel + 1];
  return rule && PracticeUtils.costsOf(nType, rule);
}

/** What the tribulation at the end of his realm takes. */
export function tribulationCosts({ nType, practiceLevel }: GeneralData): StepCosts | undefined {
  const rule = Ini_Rules.ruleGeneralBreachDic[Number(Ini_Rules.ruleGeneralPracticeDic[practiceLevel]?.nBreach ?? 0)];
  return rule && PracticeUtils.costsOf(nType, rule);
}

/** What the next tempering takes; nothing when none is open. */
export function temperingCosts(general: GeneralData): StepCosts | undefined {
  const model = PracticeModel.instance;
  if (!general.practiceData?.nCuitiNum) return;
  return {
    souls: PracticeUtils.soulCost(model.getCuitiSoulNum(general)), gold: stockCost('nGold', model.getCuitiGoldNum(general)),
    items: [itemCost(PracticeModel.CUITI_PROP_TYPE, model.getCuitiXiandanNum(general))],
  };
}

export function startUpgrade(general: GeneralData): void {
  const model = PracticeModel.instance;
  const costs = levelCosts(general);
  if (isAway(general) || !costs) return;
  if (model.isKingCityUpgradeLimit(general)) return CongratulationIntroWnd.show(STEWARD, sentence('practice_14'));
  if (model.isUpgradeGenLimit(general)) {
    return CongratulationIntroWnd.show(MASTER, sentence('practice_17', Ini_Rules.ruleGeneralPracticeDic[general.practiceLevel]!.nLimitNum));
  }
  pay(costs, 'practice_18', 'practice_6', (ingots) => {
    model.upgradeUseMoneyDic[general.nId] = ingots;
    ask('NET_COMM_PRACTICE_UPGRADE_START', { city: general.nCity, nGenId: general.nId });
  });
}

export function startTribulation(general: GeneralData): void {
  const costs = tribulationCosts(general);
  if (!costs) return;
  pay(costs, 'practice_19', 'practice_6', (ingots) => {
    PracticeModel.instance.upgradeUseMoneyDic[general.nId] = ingots;
    ask('NET_COMM_RESCUE_UPGRADE_START', { city: general.nCity, nGenId: general.nId });
  });
}

export function temper(general: GeneralData): void {
  const costs = temperingCosts(general);
  if (isAway(general)) return;
  if (PracticeModel.instance.isKingCityCuitiLimit(general)) return CongratulationIntroWnd.show(STEWARD, sentence('practice_14'));
  if (!costs) return CongratulationIntroWnd.show(MASTER, sentence('practice_11'));
  pay(costs, 'practice_16', 'practice_12', (ingots) => sendTempering(general, ingots), (_pill, count) => count);
}

/** One at a time: what it costs follows from the one before. */
export function sendTempering(general: GeneralData, ingots: number): void {
  announce(PracticeEventType.MSG_SELECT_GEN, general);
  const model = PracticeModel.instance;
  if (model.cuiti_request_flag) return;
  model.cuitiUseMoneyDic[general.nId] = ingots;
  model.cuiti_request_flag = true;
  ask('NET_COMM_PRACTICE_CUITI', { city: general.nCity, nGenId: general.nId });
}

function isAway({ nState }: GeneralData): boolean {
  if (nState === ConstantGlobal.GEN_STATE_CAMPAIGN) hint('CommandingRoomUI_lblCampaign');
  return nState === ConstantGlobal.GEN_STATE_CAMPAIGN;
}

/** Gold has to be there; for souls and items that are lacking the player may give ingots. */
function pay(costs: StepCosts, question: string, wanted: string, send: (ingots: number) => void, priceOf?: (item: number, count: number) => number): void {
  if (!isMet(costs.gold)) return hint('practice_4');
  const shortfall = PracticeUtils.shortfall(costs, priceOf);
  if (!shortfall) return send(0);
  const { ingots, lacking, text } = shortfall;
  if (!PracticeUtils.canPay(shortfall)) return lacking.item ? hint(wanted, lacking.needed, lacking.name) : hint('practice_5');
  Alert.confirm(sentence(question, lacking.name, text), () => send(ingots), { title: sentence('princess_msg9') });
}
