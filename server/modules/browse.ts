/*
 * Answers the overview pages that compare all cities of a player, one page for each subject. Each
 * handler passes a function from a city's id to that city's fields, and the shared helper runs it
 * over the cities. The handlers read the state of the other modules and reply with times left
 * rather than times of day where they call left.
 */
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { teamsFor } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { recruitsIn, troopsIn } from '../lords/camps.ts';
import { cardOf } from '../lords/cards.ts';
import { stockOf } from '../lords/economy.ts';
import { generalOf, generalsOf, isRunning, left } from '../lords/estate.ts';
import { horsesOf, stateOf } from '../lords/horses.ts';
import { loyaltyOf } from '../lords/loyalty.ts';
import { talentsIn, type Kind } from '../lords/talents.ts';
import { buildingsOf, levelOf, peopleOf, storeOf } from '../lords/works.ts';
import { citiesOf } from '../world/cities.ts';
import type { Player } from '../world/player.ts';

/**
 * The fields from tell are spread after nCityId, so a field of that name in them would replace the
 * id.
 */
const each = <T>(player: Player, tell: (city: number) => T): { arr: (T & { nCityId: number })[] } => ({ arr: citiesOf(player).map(({ id }) => ({ nCityId: id, ...tell(id) })) });

/**
 * A player without a card, or with one that has no nQueue, gets 0 extra teams.
 */
const teamsIn = (player: Player, city: number): number =>
  teamsFor(levelOf(player, city, C.BUILDING_CAPTAIN), isRunning(player, C.PROP_JIANZHUDUI)) + (cardOf(player)?.nQueue ?? 0);

/**
 * Pets and skills differ only in kind. A general of the city without any such talent is still
 * listed, with an empty arrSkills.
 */
const talents = (player: Player, kind: Kind) => each(player, (city) => ({
  arrSkill: generalsOf(player).filter(({ nCity }) => nCity === city).map(({ nId, strName, nType, nExp }) => ({
    genName: strName, genId: nId, genType: nType, genExp: nExp,
    arrSkills: talentsIn(player, kind, city).filter(({ general }) => general === nId).map(({ id, type, level, rested }) => ({ nSkillId: id, nSkill: type, nLv: level, nDelay: left(rested) })),
  })),
}));

export default {
  NET_COMM_BROWSE_RESOURCE: (player) => each(player, (city) => ({
    ...stockOf(player, city), nLoyal: loyaltyOf(player, city), nPopulation: peopleOf(player, city).all, nMaxResource: storeOf(player, city),
  })),
  NET_COMM_BROWSE_ARMQUEUE: (player) => each(player, (city) => ({
    arrQueue: recruitsIn(player, city).map(({ id, type, num, rest }) => ({ nId: id, nArmType: type, nArmsNum: num, nDelay: rest })),
  })),
  NET_COMM_BROWSE_BUILDING: (player) => each(player, (city) => ({
    nTeam: teamsIn(player, city), arrBuilding: buildingsOf(player, city).filter(({ done }) => left(done)).map(({ id, type, level, done }) => ({ nDBId: id, nType: type, nLevel: level, nDelay: left(done) })),
  })),
  // Training shows as state 1 only while nState is 0: with nState 3 and trained above 0 the reply
  // keeps 3, and nIsUpgrade alone tells of the training.
  NET_COMM_BROWSE_GENERAL: (player) => each(player, (city) => ({
    arrGeneral: generalsOf(player).filter(({ nCity }) => nCity === city).map(({ nId, nType, strName, nLevel, nArmType, nArmsNum, nState, trained }) => ({
      nId, nType, strName, nLevel, nArmType, nArmsNum, nState: nState || Number(trained > 0), nIsUpgrade: Number(trained > 0),
    })),
  })),
  // A horse whose general is not found counts as standing in the first city, so it appears on the
  // page once instead of vanishing.
  NET_COMM_BROWSE_HORSE: (player) => each(player, (city) => ({
    arrHorse: horsesOf(player).filter(({ nGenId }) => (generalOf(player, nGenId)?.nCity ?? citiesOf(player)[0].id) === city).map((horse) => ({
      ...horse, strGenName: generalOf(player, horse.nGenId)?.strName ?? '', nState: stateOf(player, horse), nUpTime: left(horse.trained), nWaterTime: left(horse.nWaterTime),
    })),
  })),
  NET_COMM_BROWSE_ARMY: (player) => each(player, (city) => ({ arrArmy: troopsIn(player, city).filter(({ nNumber }) => nNumber > 0) })),
  NET_COMM_BROWSE_PET: (player) => talents(player, 'pet'),
  NET_COMM_BROWSE_SKILL: (player) => talents(player, 'skill'),
} satisfies Answers;
