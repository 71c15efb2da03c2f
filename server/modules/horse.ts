/*
 * Lets a player buy, train, water, rename, mount and give up horses. Checks and payment come
 * before a horse is changed, so a refusal leaves it as it was. Training runs through three
 * requests: the upgrade pays and stores the moment of its end in trained, a speed-up brings that
 * moment nearer, and the completion raises the level once it has passed.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { did } from '../lords/deeds.ts';
import { spend } from '../lords/economy.ts';
import { find, generalOf, hurry, isOver, left, take, takeFor } from '../lords/estate.ts';
import { marketOf, restock } from '../lords/horseMarket.ts';
import { dismount, horseOf, horseRule, horsesOf, mount, newHorse, stateOf, trainingTime } from '../lords/horses.ts';
import { isLocked } from '../lords/lock.ts';
import { call } from '../lords/offers.ts';
import { loseHorse } from '../lords/partings.ts';
import { join } from '../war/matches.ts';
import { now } from '../world/clock.ts';

export default {
  // nUpTime is the training time already served: of 600 seconds with 200 left it is 400, whether
  // the 200 are still running in trained or stand still in paused.
  NET_COMM_HORSEINFO: (player) => ({
    arr: horsesOf(player).map((horse) => ({ ...horse, nState: stateOf(player, horse), bUpgrade: Number(horse.trained + horse.paused > 0), nUpTime: (horse.trained || horse.paused) && trainingTime(horse) - left(horse.trained) - horse.paused })),
  }),

  NET_COMM_HORSEMARKET_LIST: (player, { city }) => ({ cityId: city, arr: marketOf(player).present.map(({ nTime, ...offer }) => ({ ...offer, time: nTime })) }),
  NET_COMM_HORSEMARKET_EMPLOY: (player, { city, id }) => {
    const market = marketOf(player);
    const offer = find(market.present, 'nWineId', id);
    if (!offer) return { nCity: city, nResult: -1 };
    // A second horse of a type he has already is refused before gold is spent.
    if (find(horsesOf(player), 'nType', offer.nType)) return { nCity: city, nResult: -3 };
    if (!spend(player, { nGold: horseRule(offer.nType).nMoney }, city)) return { nCity: city, nResult: -1 };
    market.list = market.list.filter((other) => other !== offer);
    did(player, 'buy horse');
    const horse = newHorse(offer.nType);
    horsesOf(player).push(horse);
    return { nCity: city, nId: horse.nId, nType: horse.nType, nWater: 0, nResult: 1 };
  },
  NET_COMM_HORSEMARKET_PROPREFRESH: (player, { city }) => {
    const nResult = call(player, ConstantGlobal.PROP_BOLE, 50);
    // Only a successful call fills the market anew.
    if (nResult === 1) restock(player);
    return { nCityId: city, nPropId: ConstantGlobal.PROP_BOLE, nResult };
  },

  NET_COMM_HORSE_UPGRADE: (player, { city, id }) => {
    const horse = horseOf(player, id);
    const rule = horse && horseRule(horse.nType);
    const step = horse && find(rules.horse_exp_condition, 'nLevel', horse.nLevel + 1);
    // A training that has run out still counts as running here, because trained stays set until
    // the completion clears it.
    if (!rule || !step || horse.trained || horse.nLevel >= rule.nTopLv) return { nCityId: city, nId: id, nResult: -1 };
    // The factor loses its fraction before it multiplies: 1000 rice at 2.5 cost 2000.
    if (!spend(player, { nRice: step.nRice * Math.trunc(rule.fUpgrade), nProp: step.nProp }, city)) return { nCityId: city, nId: id, nResult: -1 };
    // trained holds a point in time, not a duration; paused is cleared because nUpTime would
    // subtract it as well.
    Object.assign(horse, { nState: 1, trained: now() + trainingTime(horse), paused: 0 });
    return { nCityId: city, nId: id, nResult: 1, nDelay: trainingTime(horse) };
  },
  NET_COMM_HORSE_UPCOMPLETE: (player, { id }) => {
    const horse = horseOf(player, id);
    if (!horse || !isOver(horse.trained)) return { nId: id, nResult: -1, nDelay: horse ? left(horse.trained) : 0 };
    const { fPowerAdd, fForceAdd, fWitAdd, fCommAdd, fSpeedAdd } = horseRule(horse.nType);
    // Gains are rounded down at each level, so 2.7 adds 2 every time and the rest is not saved up.
    Object.assign(horse, {
      nLevel: horse.nLevel + 1, nState: 0, trained: 0, fPower: horse.fPower + Math.floor(fPowerAdd), fForce: horse.fForce + Math.floor(fForceAdd),
      fWit: horse.fWit + Math.floor(fWitAdd), fCommand: horse.fCommand + Math.floor(fCommAdd), fQuick: horse.fQuick + Math.floor(fSpeedAdd),
    });
    return { nId: id, nResult: 1 };
  },
  NET_COMM_HORSE_SPEEDUP: (player, { id, prop, num: count }) => {
    const horse = horseOf(player, id);
    if (!horse?.trained || !takeFor(player, ConstantGlobal.SCIENCETYPE_HORSE_SPEEDUP, prop, count)) return { nId: id, nResult: -1 };
    horse.trained = hurry(horse.trained, prop, count);
    return { nId: id, nProp: prop, nNum: count, nResult: 1, nDelay: left(horse.trained) };
  },

  NET_COMM_HORSE_RENAME: (player, { id, name }) => {
    const horse = horseOf(player, id);
    if (!horse || !name || !take(player, ConstantGlobal.PROP_ZUOQIMINGPIAN)) return { nId: id, nResult: -1 };
    horse.strName = name;
    return { nId: id, strName: name, nProp: ConstantGlobal.PROP_ZUOQIMINGPIAN, nResult: 1 };
  },
  NET_COMM_HORSE_DROP: (player, { horseId, password }) => {
    if (isLocked(player, 'bHorseDrop', password)) return { nId: horseId, nResult: -100 };
    // A horse that is not found counts as unridden, which leaves it to loseHorse to choose between
    // 1 and -2.
    const isRidden = (horseOf(player, horseId)?.nGenId ?? -1) !== -1;
    return { nId: horseId, nResult: isRidden ? -3 : loseHorse(player, horseId) ? 1 : -2 };
  },
  NET_COMM_HORSE_TIEUP: (player, { city, horseId, genId, pos }) => {
    const horse = horseOf(player, horseId);
    const reply = { nCityId: city, nHorseId: horseId, nGeneralId: genId, nPos: pos };
    const general = generalOf(player, genId);
    // Place 0 is open to every general; place 1 asks for awakening level 6, place 2 for 7.
    if (!horse || !general || (pos > 0 && general.nAwakenLevel < pos + 5)) return { ...reply, nResult: -2 };
    // Two horses cannot share one place of the same general.
    if (horsesOf(player).some(({ nGenId, nPos }) => nGenId === genId && nPos === pos)) return { ...reply, nResult: -3 };
    mount(horse, genId, pos);
    return { ...reply, nResult: 1 };
  },
  NET_COMM_HORSE_TIEOFF: (player, { id }) => {
    const horse = horseOf(player, id);
    if (!horse) return { nHorseId: id, nResult: -2 };
    // The campaign is checked before the item for a bound horse is taken, so that this refusal
    // costs none.
    if (generalOf(player, horse.nGenId)?.nState === ConstantGlobal.GEN_STATE_CAMPAIGN) return { nHorseId: id, nResult: -1 };
    if (horseRule(horse.nType).nBind && !take(player, ConstantGlobal.PROP_XIEJIALING)) return { nHorseId: id, nResult: -3 };
    dismount(horse);
    return { nHorseId: id, nResult: 1 };
  },
  NET_COMM_HORSE_DRINKWATER: (player, { horseId, prop }) => {
    const horse = horseOf(player, horseId);
    if (!horse || !take(player, prop)) return { nId: horseId, nResult: horse ? -3 : -2 };
    // Water adds up: with 5 hours left it lasts 29 from now, and after it has run dry 24.
    horse.nWaterTime = Math.max(horse.nWaterTime, now()) + 24 * 3600;
    return { nId: horseId, nProp: prop, nWater: 24 * 3600, nResult: 1 };
  },
  NET_COMM_HORSE_MATCH: (player, { city, genId }) => join(player, city, genId, ConstantGlobal.CAMPAIGN_TYPE_HORSEFINAL),
} satisfies Answers;
