import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { bag, find, generalsOf, left, newGeneral, nextId, take, uniqueIds } from '../estate.ts';
import { now, perPlayer } from '../player.ts';

interface Offer {
  nWineId: number;
  nType: number;
  nStatus: number;
  nTime: number;
}

const NOTICE = 8;

/** Whom a young city can pay. */
const affordable = rules.general_condition.filter(({ nLengend, nMoney }) => nLengend === 0 && nMoney <= 50000);

/** Eight guests: six who pass by, the last two captives. */
const guests = (status = 0): Offer[] => Array.from({ length: 8 }, (_, i) => ({
  nWineId: nextId(), nType: affordable[Math.floor(Math.random() * affordable.length)].nID, nStatus: i < 6 ? status : 2, nTime: now() - 600 * i,
}));
const offersOf = perPlayer(() => ({ list: guests() }));

export default {
  NET_COMM_GENERALINFO: (player) => ({
    arrayGeneral: generalsOf(player).map((general) => ({ ...general, nIsUpgrade: Number(general.trained > 0), nDelay: left(general.trained) })),
  }),
  NET_COMM_GENERALDATA: (player, [, city]) => ({
    nCityId: city, arr: generalsOf(player).filter(({ nCity }) => nCity === city).map((general) => ({ nGenId: general.nId, nDelay: left(general.trained), nArmNum: general.nArmsNum })),
  }),
  NET_COMM_GENERAL_MAIN_INFO: (_player, [, city]) => ({ nCityId: city }),

  NET_COMM_WINEBARREFRESH: (player, [, city]) => ({ cityId: city, arrayGeneral: offersOf(player).list }),
  NET_COMM_WINEBARPROPREFRESH: (player, [, city, item]) => {
    if (bag(player).has(item)) take(player, item);
    offersOf(player).list = guests(1);
    return { nCityId: city, nPropId: item || NOTICE, nResult: 1 };
  },
  /** A general whom the player has already leaves him his soul. */
  NET_COMM_WINEBAREMPLOY: (player, [, city, offer, type, pos]) => {
    const offers = offersOf(player);
    if (!find(offers.list, 'nWineId', offer)) return { nCityId: city, nResult: -1 };
    offers.list = offers.list.filter(({ nWineId }) => nWineId !== offer);
    if (find(generalsOf(player), 'nType', type)) return { nCityId: city, nType: type, nPos: pos, nResult: 1 };
    const general = newGeneral(city, type, pos);
    generalsOf(player).push(general);
    return { nCityId: city, nId: general.nId, nType: type, nPos: pos, nSkillID: uniqueIds(general)[0], nKillSkillID: uniqueIds(general)[1], nResult: 1 };
  },
} satisfies Answers;
