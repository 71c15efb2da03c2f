import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { cellId, cities } from '../cities.ts';
import { find, nextId } from '../estate.ts';
import { now, perPlayer } from '../player.ts';
import { levelOf } from '../works.ts';

/** Two allies help to guard the player's cities, wherever they have a house for them. */
const guardOf = perPlayer(() => ({
  permit: 1, defence: 1,
  troops: [
    { nId: nextId(), strOwnerName: '公孙伯圭', strGenName: '严纲', nArmType: 21, nArmNum: 1200, city: cellId(291, 270), since: now() - 3 * 3600 },
    { nId: nextId(), strOwnerName: '陶恭祖', strGenName: '曹豹', nArmType: 2, nArmNum: 800, city: cellId(279, 296), since: now() - 26 * 3600 },
  ],
}));

export default {
  NET_COMM_UNIONGARRISONINFO: (player, [, city]) => ({
    cityId: city, arr: levelOf(player, city, C.BUILDING_GARRISON) ? guardOf(player).troops.map(({ since, ...troop }) => ({ ...troop, time: since, length: now() - since })) : [],
  }),
  NET_COMM_GARRISONREPATRIATE: (player, [, city, id]) => {
    const guard = guardOf(player);
    const gone = find(guard.troops, 'nId', id);
    if (!gone) return undefined;
    guard.troops = guard.troops.filter((troop) => troop !== gone);
    return { num: 1, nDBId: id, strEnemyName: gone.strOwnerName, nSrcCityId: city, nTarCityId: gone.city, strSrcCityName: cities.get(city)?.name, nDelay: 600 };
  },
  NET_COMM_GARRISONSETPERMIT: (player, [, city, permit]) => {
    guardOf(player).permit = permit;
    return { nCity: city, bSetOn: permit };
  },
  NET_COMM_GARRISONSETDEFENCE: (player, [, , permit]) => void (guardOf(player).defence = permit),
  NET_COMM_GARRISONGETSETTING: (player, [, city]) => ({ nCity: city, bPermitOn: guardOf(player).permit, bDefenceOn: guardOf(player).defence }),
} satisfies Answers;
