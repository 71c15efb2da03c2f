import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { MarvelModel } from '../../models/MarvelModel';
import { parsePropObj } from '../../models/parsePropObj';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../worldmap/WorldmapWinType';
import { isAtTop, miracleName, stepOf } from './miracles';

/** Asks whether a step is worth its price, where nothing else is lacking for it. */
function askFor(kind: number, level: number, question: string, go: () => void): void {
  const { nGold, nMoney, nProp } = stepOf(kind, level)!;
  const item = parsePropObj(nProp);
  if (UserInfoModel.objCity.nGold < Math.floor(Number(nGold))) return hint('practice_4');
  if (item && !ShopUtils.has(item.type, item.num, undefined, C.SHOP_JUNZHUBAOWU)) return;
  const price = Number(nMoney) > 0 || !item ? nMoney + sentence('command_40') : `${itemName(item.type)}×${item.num}`;
  Alert.confirm(sentence(question, price, miracleName(kind, level - 1)), () => {
    if (UserInfoModel.nMoney < Number(nMoney)) return hint('godhorse_3');
    go();
  });
}

/** Builds a miracle: the next touch on the map says where. */
export function buildMiracle(kind: number): void {
  askFor(kind, 1, 'marvel_2', () => {
    Object.assign(MarvelModel.instance, { isCreateModel: true, createModeKind: kind });
    showMap();
    hint('marvel_place');
  });
}

export function raiseMiracle(kind: number): void {
  const level = MarvelModel.instance.getMarvelLevel(kind);
  if (isAtTop(kind)) return hint('god_beast_upgrade_max_msg', miracleName(kind, level));
  askFor(kind, level + 1, 'marvel_3', () => ask('NET_COMM_MIRACLE_CITY_UPGRADE', { kind }));
}

/** Leads to the map, where it was or round a place. */
export function showMap(place?: { xPos: number; yPos: number }): void {
  WndUtils.closeAllWindow();
  WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE, place);
}
