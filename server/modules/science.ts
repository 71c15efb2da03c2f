import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { citiesOf } from '../cities.ts';
import { find, hurry, isOver, left, take } from '../estate.ts';
import { now, perPlayer, type Player } from '../player.ts';

interface Science {
  nType: number;
  nLevel: number;
  nCityId: number;
  /** When the research ends, 0 while there is none. */
  end: number;
}

/** The first sciences are known, and the fourth goes on. */
const sciencesOf = perPlayer((player): Science[] => {
  const sciences = rules.science_condition.map(({ nType }, i): Science => ({ nType, nLevel: Math.max(6 - i, 0), nCityId: 0, end: 0 }));
  Object.assign(sciences[3], { nCityId: citiesOf(player)[0].id, end: now() + 15 * 60 });
  return sciences;
});
const scienceOf = (player: Player, type: number): Science | undefined => find(sciencesOf(player), 'nType', type);

export default {
  NET_COMM_SCIENCEINFO: (player) => ({ arrayScience: sciencesOf(player).map(({ end, ...science }) => ({ ...science, nState: Number(end > 0), nEndTime: end })) }),
  NET_COMM_SCIENCEUPGRADE: (player, [, city, type]) => {
    const science = scienceOf(player, type);
    const step = find(rules.science_condition, 'nType', type)?.arrRule[science?.nLevel ?? 0];
    if (!science || !step || sciencesOf(player).some(({ nCityId, end }) => nCityId === city && end)) return { nCityId: city, nType: type, nResult: -1 };
    Object.assign(science, { nCityId: city, end: now() + step.nTime });
    return { nCityId: city, nType: type, nResult: 1, nDelay: step.nTime };
  },
  NET_COMM_SCIENCEUPCOMPLETE: (player, [, city, type]) => {
    const science = scienceOf(player, type);
    if (!science || !isOver(science.end)) return { nCityId: city, nType: type, nResult: -1, nDelay: science ? left(science.end) : 0 };
    science.nLevel++;
    science.end = 0;
    return { nCityId: city, nType: type, nResult: 1 };
  },
  NET_COMM_SCIENCECANCEL: (player, [, city, type]) => {
    const science = scienceOf(player, type);
    if (!science?.end) return { nCityId: city, nType: type, nResult: -1 };
    science.end = 0;
    return { nCityId: city, nType: type, nResult: 1 };
  },
  NET_COMM_SCIENCESPEEDUP: (player, [, city, type, item, count]) => {
    const science = scienceOf(player, type);
    if (!science?.end || !take(player, item, count)) return { nCityId: city, nType: type, nResult: -1 };
    science.end = hurry(science.end, item, count);
    return { nCityId: city, nType: type, nPropId: item, nNum: count, nResult: 1, nDelay: left(science.end) };
  },
} satisfies Answers;
