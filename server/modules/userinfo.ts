import type { Answers } from '../answers.ts';
import { cities, citiesOf } from '../cities.ts';

export default {
  NET_COMM_BASEINFO: () => ({ nMark: 100, nRanking: 1 }),
  NET_COMM_CITYINFO: (player) => ({
    arrayCity: citiesOf(player).map(({ id, name }, i) => ({ nCityId: id, strName: name, nTerra: 1, nPopulatSpare: 200, nKind: i ? 0 : 1 })),
  }),
  NET_COMM_MONEYINFO: () => ({ nMoney: 500, nPresent: 100 }),
  NET_COMM_NPCFLAG: () => ({ nRest: 10, nAmount: 10 }),
  /** Any answer turns the red name on. */
  NET_COMM_REDNAME_NOTICE: () => undefined,

  /** Alms are not taken yet. */
  NET_COMM_CONTRIBUTE: () => ({ nResult: -1 }),

  NET_COMM_CITYRENAME: (player, [, id, name]) => {
    const city = cities.get(id);
    if (city?.owner !== player || !name) return { nCityId: id, nResult: -1 };
    city.name = name;
    return { nCityId: id, strName: name, nResult: 1 };
  },
  NET_COMM_PLAYERRENAME: (player, [, name], accounts) => {
    if (!name || accounts.byNickname(name)) return { nResult: -2 };
    player.nickname = name;
    return { strName: name, nResult: 1 };
  },
  NET_COMM_CHANGEUSERHEAD: (player, [, picture, sex]) => {
    Object.assign(player, { picture, sex });
    return { nResult: 1, nPic: picture, nSex: sex };
  },
} satisfies Answers;
