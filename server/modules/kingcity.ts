import type { Answers } from '../answers.ts';
import { earn } from '../economy.ts';
import { landsOf, tribute } from '../lands.ts';
import { now } from '../player.ts';

/** What a land pays in two hours. */
const TRIBUTE = { nGold: 2000, nRice: 3000, nWood: 3000, nIron: 3000 };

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
} satisfies Answers;
