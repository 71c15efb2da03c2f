import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { horseGood, itemGood, type Good } from '../../ui/controls/goods';
import { ShopDataCache, type ShopLine } from './ShopDataCache';

/** The tabs in their order: number, text, and the number of the emblem. */
export const SHOP_TABS: readonly (readonly [type: number, label: string])[] = [
  [C.SHOP_REMAISHANGPIN, 'Dlg_Shop_type_4'], [C.SHOP_JUNZHUBAOWU, 'Dlg_Shop_type2'], [C.SHOP_ZENGCHANJIASU, 'Dlg_Shop_type1_1'], [C.SHOP_ZHANZHENGMOULUE, 'Dlg_Shop_type3'],
  [C.SHOP_HECHENGCAILIAO, 'Dlg_Shop_material'], [C.SHOP_CHENGCHIJIANSHE, 'Dlg_Shop_type1_3'], [C.SHOP_WUJIANGZHUANGBEI, 'Dlg_UserProp_equipment'],
  [C.SHOP_ZUOQIZHUANGBEI, 'Dlg_Shop_type_3'], [C.SHOP_JINENGBAOWU, 'Dlg_Shop_type1_2'], [C.SHOP_XISHIZHENBAO, 'Dlg_Shop_type'], [C.SHOP_BAOSHI, 'Module_UserProp_Inlay'],
  [C.SHOP_ZHAOHUANSHENSHOU, 'Dlg_Shop_type_1'], [C.SHOP_ATTRSTONE, 'AttrStone'], [C.SHOP_JIFENDUIHUAN, 'Dlg_Shop_type_2'],
];

const whole = (value: unknown): number => Math.trunc(Number(value));
/** Things with the same place stay as the table has them. */
const inOrder = <T extends { nType: number }>(rows: readonly T[], place: (row: T) => unknown): number[] =>
  rows.toSorted((a, b) => whole(place(a)) - whole(place(b))).map(({ nType }) => Number(nType));

const isSold = (type: number): boolean => Number(Ini_Rules.rulePropDict[type]?.nHide) !== 1 || Ini_Rules.ruleConfigXml.interWorking === '1';

function typesOn(tab: number): number[] {
  if (tab === C.SHOP_JIFENDUIHUAN) return inOrder(Ini_Rules.ruleExchangeXml, ({ nSeq }) => nSeq);
  if (tab >= C.SHOP_REMAISHANGPIN) return inOrder(Ini_Rules.ruleHotPropXml, ({ nSeq }) => nSeq);
  const sold = Ini_Rules.rulePropXml.filter(({ nKind, nCanBuy, nPropKind }) => Number(nKind) === tab && Number(nCanBuy) === 1 && Number(nPropKind) !== C.PROPTYPE_NONSHOP);
  return inOrder(sold, ({ nOrder }) => nOrder);
}

/** Something on a tab of the shop: on one of them the player pays with points. */
export const lineOn = (tab: number, type: number): ShopLine => ({ type, payType: tab === C.SHOP_JIFENDUIHUAN ? C.PAYTYPE_MARK : C.PAYTYPE_MONEY });

/** What lies on a tab of the shop. */
export function goodsOn(tab: number): ShopLine[] {
  const cache = ShopDataCache.instance;
  const key = `shop_${tab}`;
  if (!cache.getShopItmeData(key).length) cache.addShopItmeData(key, typesOn(tab).filter(isSold).map((type) => lineOn(tab, type)));
  return cache.getShopItmeData(key);
}

/** Where a thing is sold: on the tab that was named, or else on its own. */
export function tabOf(type: number, named: number): number {
  const own = Number(Ini_Rules.rulePropDict[type]?.nKind);
  return [named, own].find((tab) => goodsOn(tab).some((line) => line.type === type)) ?? named;
}

const MOUNTS = 2;
const GOODS = ['', 'Widget_EquipInterfaceItem_btn', 'Widget_EqiupHorseItem', 'Dlg_Shop_type_3', 'Module_Shop_setNpcItem'];

/** The market of a defeated force: its name and its goods. */
export function marketOf({ nType, nLv, arrItem }: Pick<Reply<'NET_COMM_NPCSHOP_ITEM'>, 'nType' | 'nLv' | 'arrItem'>): { title: string; goods: ShopLine[] } {
  const store = Ini_Rules.ruleNpcStoreDict[nLv];
  const good = whole(store?.nGood);
  const forces: readonly { nLevel: number; strName: string }[] = { 1: Ini_Rules.ruleTaskBattleXml, 2: Ini_Rules.ruleTaskForceXML }[whole(store?.nType)] ?? Ini_Rules.ruleDominateWorldNpcXML;
  const force = forces.find(({ nLevel }) => whole(nLevel) === nLv)?.strName ?? '';
  return {
    title: force + (GOODS[good] ? sentence(GOODS[good]) : '') + sentence('Module_Shop_setNpcItem_1'),
    goods: arrItem.toSorted((a, b) => a - b).map((type) => ({ type, npcType: nType, npcLevel: nLv, isHorse: good === MOUNTS, payType: whole(store?.nMoney) })),
  };
}

/** What one piece costs, and in what. */
export function priceOf({ type, payType, npcLevel }: ShopLine): { price: number; unit: string } {
  const inMarket = npcLevel !== undefined && Ini_Rules.ruleNpcStoreItemDict[type];
  if (payType === C.PAYTYPE_MARK) return { price: whole((inMarket || Ini_Rules.ruleExchangeDict[type])?.nScore ?? 0), unit: sentence('command_45') };
  if (payType === C.PAYTYPE_GOLD) return { price: whole(inMarket ? inMarket.nGold2 : 0), unit: sentence('source_1') };
  return { price: whole(inMarket ? inMarket.nMoney : (Ini_Rules.rulePropDict[type]?.nPrice ?? 0)), unit: sentence('command_40') };
}

export function goodOf({ type, isHorse }: ShopLine): Good & { intro: string } {
  const rule = isHorse ? Ini_Rules.ruleHorseDict[type] : Ini_Rules.rulePropDict[type];
  return { ...(isHorse ? horseGood({ nType: type, strName: rule?.strName ?? '' }) : itemGood(type, '')), intro: (rule?.strIntro ?? '').replaceAll('\n', '') };
}
