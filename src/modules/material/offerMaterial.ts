import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';

/** There are too few of a material: the shop may have more of it. */
export function offerMaterial(type: number, needed: number): void {
  const { strName = '', nCanBuy = 0 } = Ini_Rules.rulePropDict[type] ?? {};
  if (Number(nCanBuy) > 0) ShopUtils.show(sentence('Widget_MaterialItem_onClick', strName), ConstantGlobal.SHOP_HECHENGCAILIAO, type);
  else hint('itemSecretMake_5', strName, strName, needed);
}
