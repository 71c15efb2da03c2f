import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { cellId, cities, citiesOf } from '../cities.ts';
import { earn } from '../economy.ts';
import { bag, take } from '../estate.ts';
import { isFree, lands, landsOf, release, TRIBUTE, tribute } from '../lands.ts';
import { depart, nameAt } from '../marches.ts';
import { now } from '../player.ts';
import { movePlace, onMap, placeAt } from '../world.ts';

/** So many teams build a king city. */
const TEAMS = 50;
/** From this level on a land takes the dearer item to move. */
const HIGH_LEVEL = 21;

export default {
  NET_COMM_LORDS_CITY_INFO: (player) => ({
    arr: landsOf(player).map(([id, { kind, name, collected }]) => ({ nXpos: id & 4095, nYpos: id >> 12, nCollectTime: collected, nPosType: kind, strCityName: name })),
  }),
  NET_COMM_LORDS_CITY_COLLECT: (player, [, city]) => {
    const due = landsOf(player).filter(([, land]) => tribute(land));
    if (!due.length) return { nResult: 0, nCity: city };
    for (const [, land] of due) land.collected = now();
    earn(player, TRIBUTE, city, due.length);
    const [nGold, nRice, nWood, nIron] = Object.values(TRIBUTE).map((amount) => amount * due.length);
    return { nResult: 1, nCity: city, nGold, nRice, nWood, nIron, arr: due.map(([id, { collected }]) => ({ nXpos: id & 4095, nYpos: id >> 12, nCollectTime: collected })) };
  },

  NET_COMM_KINGCITY_CREAT: (player, [, city, x, y, cityName, , generals]) => {
    const no = (nResult: number) => ({ nSrccity: city, nResult });
    const target = cellId(x, y);
    if (!isFree(target) || !onMap(x, y)) return no(-2);
    if (citiesOf(player).some(({ king }) => king) || (bag(player).get(C.PROP_JIANZHUDUI) ?? 0) < TEAMS) return no(-1);
    const march = depart(player, C.CAMPAIGN_TYPE_CREAT_KINGCITY, city, target, generals, { cityName });
    if (typeof march === 'number') return no(march);
    take(player, C.PROP_JIANZHUDUI, TEAMS);
    return {
      nWarid: march.id, nSrccity: city, nDestcity: target, nSrcCityName: nameAt(city), nDestCityName: cityName, nRice: march.rice, nGold: march.fee, delay: march.leg,
      nResult: 1, arr: generals,
    };
  },

  /** A city buys itself free of the lord who captured it. */
  NET_COMM_LORDS_CITY_RELIEVE: (player, [, city]) => {
    const nPropType = citiesOf(player)[0].id === city ? C.PROP_LANLIHE : C.PROP_HONGLIHE;
    if (cities.get(city)?.owner !== player || !lands.has(city) || !take(player, nPropType)) return { nResult: -1, nCity: city };
    release(city);
    return { nResult: 1, nCity: city, nPropType, nPropNum: 1 };
  },
  NET_COMM_LORDS_NPC_RELIEVE: (player, [, x, y]) => {
    const land = lands.get(cellId(x, y));
    const isHis = land?.lord === player && land.kind !== 2;
    if (isHis) release(cellId(x, y));
    return { nResult: isHis ? 1 : -1, nXpos: x, nYpos: y };
  },
  NET_COMM_LORDS_CITY_MOVE: (player, [, x, y, newX, newY]) => {
    const [land, place] = [lands.get(cellId(x, y)), placeAt(x, y)];
    const way = { xPos: x, yPos: y, xPosNew: newX, yPosNew: newY };
    if (land?.lord !== player || !place?.npc || !isFree(cellId(newX, newY)) || !onMap(newX, newY)) return { ...way, nResult: -1 };
    if (!take(player, place.npc < HIGH_LEVEL ? C.PROP_FEIXINGQI : C.PROP_FEIXINGBAO)) return { ...way, nResult: -1 };
    movePlace(place, newX, newY);
    lands.delete(cellId(x, y));
    lands.set(cellId(newX, newY), land);
    return { ...way, nResult: 1 };
  },
} satisfies Answers;
