import { ask } from '../../models/ask';
import { DataCtrl_Escort } from '../../models/DataCtrl_Escort';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { tell } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';

/** What can be bought, each for as many pearls as the player has bought already today and one more. */
const OFFERS = {
  run: {
    bought: () => DataCtrl_Escort.instance.addedEscortTimes, most: C.ESCORT_TIMES,
    question: 'EscortModule_1', full: 'EscortModule_3', request: 'NET_COMM_TRANSPORT_GOOD_ADD',
  },
  robbery: {
    bought: () => DataCtrl_Escort.instance.addedRobTimes, most: C.ESCORT_ROB_TIMES,
    question: 'EscortModule_2', full: 'EscortModule_4', request: 'NET_COMM_TRANSPORT_GOOD_ROB_ADD',
  },
} as const;

const priceOf = (kind: keyof typeof OFFERS): number => OFFERS[kind].bought() + 1;
export const questionOf = (kind: keyof typeof OFFERS): string => sentence(OFFERS[kind].question, priceOf(kind));

/** Asks whether to buy one more. Who comes because he has none left is told so before. */
export function offerMore(kind: keyof typeof OFFERS, lacking = ''): void {
  const { most, full, request } = OFFERS[kind];
  const price = priceOf(kind);
  if (price > most) return tell(lacking ? `${full}_2` : full);
  Alert.confirm((lacking && sentence(lacking)) + questionOf(kind), () => {
    if (ShopUtils.has(C.PROP_SJLZ, price, sentence('EscortModule'), C.SHOP_JUNZHUBAOWU)) ask(request);
  });
}

/** All who can march set out with the goods; one of them leads. */
export function sendCart(): void {
  if (DataCtrl_Escort.instance.restEscortTimes <= 0) return offerMore('run', 'EscortModule_NoEscortTimes');
  const ids = GeneralArrModel.getCanCampaignGen();
  if (!ids.length) return tell('FieldModule7');
  const leader = GeneralArrModel.getGeneralById(ids[Math.floor(Math.random() * ids.length)]);
  ask('NET_COMM_TRANSPORT_GOOD', { ids, myPic: Number(Ini_Rules.ruleGeneralDict[leader?.nType ?? 0]?.nWarPic) });
}
