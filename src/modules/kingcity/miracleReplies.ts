import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { askForMap } from '../../models/askForMap';
import { MarvelModel } from '../../models/MarvelModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import { cellAt } from '../../rules/cells';
import { hint } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { KingCityEventType } from './KingCityEventType';
import { miracleName } from './miracles';

const placeOf = (city: number) => {
  const [posX, posY] = cellAt(city);
  return { city, posX, posY };
};

function pay({ nPtype, nPnum, nMoney }: { nPtype: number; nPnum: number; nMoney: number }): void {
  if (nPtype > 0) PropDictModel.propReduce(nPtype, nPnum);
  if (nMoney > 0) UserInfoModel.nMoney -= nMoney;
  announce(ShopEventType.REFRESH_MONEY);
  ask('NET_COMM_SOURCEINFO');
}

/** The player's miracles are told, built, raised and moved. Who shows them hears of a refusal too. */
export const miracleReplies: Answers = {
  NET_COMM_MIRACLE_CITY_INFO: ({ arr }) => {
    const model = MarvelModel.instance;
    model.miracleMap = new Map(arr.map(({ nKind, nLevel, nCity }) => [nKind, { level: nLevel, ...placeOf(nCity) }]));
    model.setMarvelGenAdd();
    model.setKingCityGenAdd();
    announce(KingCityEventType.MSG_SHOW_MIRACLE);
  },
  NET_COMM_MIRACLE_CITY_CREATE: (reply) => {
    const { nResult, nKind, nLevel, nCity, nXPos, nYPos } = reply;
    if (nResult > 0) {
      pay(reply);
      MarvelModel.instance.miracleMap.set(nKind, { level: nLevel, city: nCity, posX: nXPos, posY: nYPos });
      MarvelModel.instance.setMarvelGenAdd();
      hint('marvel_4', miracleName(nKind, nLevel));
      askForMap();
    } else hint('marvel_room');
    announce(KingCityEventType.MSG_SHOW_MIRACLE);
  },
  NET_COMM_MIRACLE_CITY_UPGRADE: (reply) => {
    const { nResult, nKind, nLevel, nCity } = reply;
    const { miracleMap } = MarvelModel.instance;
    if (nResult > 0) {
      pay(reply);
      miracleMap.set(nKind, { ...placeOf(nCity), ...miracleMap.get(nKind), level: nLevel, city: nCity });
      MarvelModel.instance.setMarvelGenAdd();
      hint('marvel_5', miracleName(nKind, nLevel));
      askForMap();
    } else hint('quenlor_data_249_3');
    announce(KingCityEventType.MSG_SHOW_MIRACLE);
  },
  NET_COMM_MIRACLE_CITY_MOVE: ({ nResult, nKind, nXPos, nYPos, nProp }) => {
    const miracle = MarvelModel.instance.miracleMap.get(nKind);
    if (nResult > 0) {
      if (nProp > 0) PropDictModel.propReduce(nProp);
      if (miracle) Object.assign(miracle, { posX: nXPos, posY: nYPos });
      hint('marvel_6', miracleName(nKind, miracle?.level ?? 1));
      askForMap();
    } else hint('marvel_room');
    announce(KingCityEventType.MSG_SHOW_MIRACLE);
  },
};
