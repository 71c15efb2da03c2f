import { WorldTimer } from '../../core/WorldTimer';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { isHorseGear } from '../../rules/gearLevels';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence, type TextArgument } from '../../rules/LangPack2';
import { ORDER_LASTS } from '../../rules/limits';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';

/** How long an order still stands. */
export const timeLeft = (start: number): string => TimeUtils.getLen(Math.ceil(WorldTimer.secondsUntil(start + ORDER_LASTS)), false);

export function confirm(text: string, agree: () => void): void {
  Alert.confirm(text, agree);
}

/** Asks whether to buy something for ingots and trade permits, if the player has enough of both. */
export function askToBuy(price: number, permits: number, poor: string, agree: () => void, lacking = (): void => {}): void {
  if (UserInfoModel.nMoney < price) return hint(poor);
  const held = PropDictModel.bHavePorpNumByType(C.PROP_JIAOYIZHENG);
  if (!held || held < permits) return confirm(sentence('Widget_TradeEquipMark_5', permits), lacking);
  confirm(`${sentence('Widget_TradeEquipMark_6', price, permits)}\n${sentence('Widget_TradeEquipMark_8')}`, agree);
}

export const toPermits = (): void => ShopUtils.open(C.SHOP_JUNZHUBAOWU, C.PROP_JIAOYIBAO);

// --- equipment

type Gear = Pick<Reply<'NET_COMM_TRADE_EQUIP_LIST'>['arr'][number], 'nType' | 'nForce' | 'nWit' | 'nPower' | 'nCommand' | 'nQuick'>;
const STATS = ['nForce', 'nWit', 'nPower', 'nCommand', 'nQuick'] as const;
const ON_GENERALS = ['Widget_EquipTip_init', 'Widget_EquipTip_init_1', 'Widget_EquipTip_init_2', 'Widget_EquipTip_init_3', 'Widget_EquipTip_init_6'];
const ON_HORSES = ['Widget_TradeEquipMark_11', 'Widget_TradeEquipMark_12', 'Widget_TradeEquipMark_13', 'Widget_TradeEquipMark_14', 'Widget_TradeEquipMark_15'];

const ruleOf = (type: number): { nKind: number; nLevel: number } | undefined => (isHorseGear(type) ? Ini_Rules.ruleHorseEquipDict : Ini_Rules.ruleEquipmentDict)[type];
export const levelOf = (type: number): number => Number(ruleOf(type)?.nLevel ?? 0);

/** Which of the five attributes a kind of equipment is made for. */
function mainStat(type: number): number {
  const kind = Math.floor(Number(ruleOf(type)?.nKind));
  return kind >= 1 && kind <= 4 ? kind - 1 : 4;
}

/** 武力+12 */
export function bonusOf(gear: Gear): string {
  const stat = mainStat(gear.nType);
  return sentence((isHorseGear(gear.nType) ? ON_HORSES : ON_GENERALS)[stat]) + gear[STATS[stat]];
}

/** A piece that the player can offer; those for horses have the `propType` 10. */
export interface SellableGear {
  order: number;
  type: number;
  node: number;
  kind: number;
  propType?: number;
  bonus: string;
}

export const FOR_HORSES = 10;

/** What nobody wears and is worth a trade: first for generals, then for horses. */
export function sellableGear(): SellableGear[] {
  const entry = (nId: number, type: number, value: number, labels: readonly string[]): SellableGear => ({
    order: Math.floor(Number(Ini_Rules.rulePropDict[type]?.nOrder2 ?? 0)), type, node: nId, kind: Math.floor(Number(ruleOf(type)?.nKind)),
    bonus: sentence(labels[mainStat(type)]) + Math.floor(value),
  });
  const inOrder = (a: SellableGear, b: SellableGear): number => a.order - b.order;
  const worn = Object.values(EquipmentDictModel.dictEquipment).filter((piece) => piece.nTieGen === -1 && piece[STATS[mainStat(piece.nType)]] >= 2);
  const harness = Object.values(EquipmentDictModel.dictHorseEquip).filter(({ nTieHorse, nAdd }) => nTieHorse === -1 && nAdd >= 2);
  return [
    ...worn.map((piece) => entry(piece.nId, piece.nType, piece[STATS[mainStat(piece.nType)]], ON_GENERALS)).sort(inOrder),
    ...harness.map(({ nId, nType, nAdd }) => ({ ...entry(nId, nType, nAdd, ON_HORSES), propType: FOR_HORSES })).sort(inOrder),
  ];
}

// --- goods

interface Ware {
  name: string;
  picture: string;
  stock: 'nRice' | 'nWood' | 'nIron' | 'nGold';
  /** What is said when the city holds too little of it. */
  lacking: string;
  /** The least that is to be had for an ingot, and what is said otherwise. */
  least: number;
  tooDear: string;
}

const GOLD_UNITPRICE_MIN = 1000000;
const RESOURSE_UNITPRICE_MIN = 10000000;
export const LEAST = [GOLD_UNITPRICE_MIN, RESOURSE_UNITPRICE_MIN] as const;

export const WARES: Readonly<Record<number, Ware | undefined>> = {
  [C.RESOURCE_RICE]: { name: 'source_2', picture: 'ware_rice', stock: 'nRice', lacking: 'Widget_TradeResourceMark_3', least: RESOURSE_UNITPRICE_MIN, tooDear: 'Widget_TradeResourceOrder_9' },
  [C.RESOURCE_WOOD]: { name: 'source_3', picture: 'ware_wood', stock: 'nWood', lacking: 'Widget_TradeResourceMark_5', least: RESOURSE_UNITPRICE_MIN, tooDear: 'Widget_TradeResourceOrder_10' },
  [C.RESOURCE_IRON]: { name: 'source_4', picture: 'ware_iron', stock: 'nIron', lacking: 'Widget_TradeResourceMark_4', least: RESOURSE_UNITPRICE_MIN, tooDear: 'Widget_TradeResourceOrder_11' },
  [C.RESOURCE_GOLD]: { name: 'source_1', picture: 'ware_gold', stock: 'nGold', lacking: 'Widget_TradeResourceMark_2', least: GOLD_UNITPRICE_MIN, tooDear: 'Widget_TradeResourceOrder_8' },
};
export const wareName = (type: number): string => (WARES[type] ? sentence(WARES[type].name) : '');

/** A message can name no more. */
const MOST = 2 ** 31 - 1;

/** The text to tell the player where he cannot order so much for that price. */
export function refusalOf(type: number, price: number, num: number): [key: string, ...args: TextArgument[]] | undefined {
  const ware = WARES[type];
  if (UserInfoModel.nMoney < price) return ['Widget_TradeResourceOrder_5'];
  if (price <= 0) return ['Widget_TradeResourceOrder_6'];
  if (!ware || num <= 0 || num > MOST) return ['Widget_TradeResourceOrder_7'];
  return num < price * ware.least ? [ware.tooDear, ware.least] : undefined;
}

// --- rare things

const HORSE_STATS = { nPower: 'gen_5', nForce: 'gen_3', nWit: 'gen_4', nCommand: 'gen_6', nSpeed: 'command_48' } as const;

/** How an order for an item, or for a horse, is described; nothing for a kind that nobody knows. */
export function describe({ nKind, nPtype, nLevel }: { nKind: number; nPtype: number; nLevel: number }): { picture: string; name: string; intro: string } | undefined {
  if (!nKind) {
    const item = Ini_Rules.rulePropDict[nPtype];
    return item && { picture: `prop_${item.nPic}`, name: item.strName, intro: item.strIntro };
  }
  const horse = Ini_Rules.ruleHorseDict[nPtype];
  if (!horse) return undefined;
  const stats = Object.entries(HORSE_STATS).map(([stat, key]) => [sentence(key), Number(horse[stat as keyof typeof HORSE_STATS])] as const);
  return {
    picture: `horse_${horse.nHorsePic}_1`, name: sentence('Widget_HorseTip_4', horse.strName, nLevel),
    intro: stats.filter(([, value]) => value > 0).map(([label, value]) => `${label}\u2060+${value} `).join(''),
  };
}

export const permitsFor = ({ nKind, nPtype }: { nKind: number; nPtype: number }): number => (nKind ? C.TRADE_GODHORSE_COST : C.TRADE_TREASURE_COST)[nPtype] ?? 0;
