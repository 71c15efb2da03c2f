import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { fitsSocket, holePrice } from '../../rules/gearLevels';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';

const FIRST_DIAMOND = 21;

/** The stones in the bag for a kind of gear, 1 to 5 for generals and 21 to 25 for horses, in the bag's order. */
export function stonesFor(kind: number): number[] {
  const forHorse = kind >= FIRST_DIAMOND;
  const fits = (type: number): boolean => fitsSocket(Ini_Rules.rulePropDict[type], forHorse ? kind - FIRST_DIAMOND + 1 : kind, forHorse);
  const order = (type: number): number => Math.trunc(Number(Ini_Rules.rulePropDict[type]!.nOrder2));
  return Object.keys(PropDictModel.dictProp).map(Number).filter(fits).sort((a, b) => order(a) - order(b));
}

/** What opens a socket and what takes a stone out, and where they are sold. */
const tools = (isHorse: boolean) =>
  isHorse
    ? { drill: C.PROP_DAKONGZUAN, hammer: C.PROP_JINGANGZUAN, shop: C.SHOP_ZUOQIZHUANGBEI, question: 'Widget_InlayCanvas_TakeOff_Diamond' }
    : { drill: C.PROP_DAKONGCHUI, hammer: C.PROP_JINGANGCHUI, shop: C.SHOP_WUJIANGZHUANGBEI, question: 'Widget_InlayCanvas_TakeOff_Stone' };

export interface SocketActs {
  takeOff(stone: number): void;
  choose(): void;
  open(): void;
}

/** The player touches a socket: its stone goes, a stone is set, or the socket is opened, if he has what it takes. */
export function touchSocket(index: number, stone: number, holes: number, isHorse: boolean, acts: SocketActs): void {
  const { drill, hammer, shop, question } = tools(isHorse);
  if (stone > 0) {
    if (ShopUtils.has(hammer, 1, sentence('Widget_InlayCanvas_Shop', itemName(stone), itemName(hammer)), shop)) Alert.confirm(sentence(question), () => acts.takeOff(stone));
  } else if (index < holes) acts.choose();
  else if (index > holes) hint('Widget_InlayCanvas_OpenAhead');
  else {
    const price = holePrice(index);
    const lacking = sentence('Widget_InlayCanvas_OpenHole_Shop', price, itemName(drill));
    if (ShopUtils.has(drill, price, lacking, shop)) Alert.confirm(sentence('Widget_InlayCanvas_OpenHole', price, itemName(drill)), acts.open);
  }
}
