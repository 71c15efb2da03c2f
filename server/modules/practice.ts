/*
 * Leads generals through their practice, as a chain of states with waiting times. A step runs as
 * UPGRADE and ends in NORMAL, or in LIGHTNING at a breach. From there RESCUE leads to BREAK, where
 * an attempt ends in BREAK_SUCCESS or in HEALING, which leads back to BREAK. State and end lie in
 * the practice record that seek finds beside the general. Tempering stands apart from this chain
 * and uses up tries that each new level grants.
 */
import { rules } from '../../data/rules/index.ts';
import type { Heard } from '../../src/net/messages.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { RuleItem } from '../../src/rules/records/index.ts';
import { levelTempered, temperingGains, temperingsUpTo } from '../../src/rules/tempering.ts';
import type { Answers } from '../answers.ts';
import { cardOf } from '../lords/cards.ts';
import { did } from '../lords/deeds.ts';
import { spend } from '../lords/economy.ts';
import { bag, find, type General, generalsOf, hurry, isOver, left, take, takeFor } from '../lords/estate.ts';
import { BREAK, BREAK_SUCCESS, HEALING, levelRule, LIGHTNING, NORMAL, pillFor, pillsLeft, RESCUE, ruleOf, seek, timeOf, UPGRADE, type Practice } from '../lords/practice.ts';
import { freeSouls, spendSouls } from '../lords/souls.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';

/**
 * The record keeps the moment of the end, while the client is told how much time is left.
 */
const standOf = ({ nGid, nLevel, nStatus, end }: Practice) => ({ nGenId: nGid, nLevel, nStatus, nDelay: left(end) });

interface Price {
  nGold: number;
  nSoulNum: number;
  items: { type: number; num: number }[];
}

/** Ingots stand in for the souls and items that are missing, never for gold. */
function pay(player: Player, city: number, { nGold, nSoulNum, items }: Price, priceOf = (type: number): number => find(rules.prop, 'nType', type)?.nPrice ?? 0): boolean {
  // What he owns of an item, but no more than the price asks for.
  const held = ({ type, num }: { type: number; num: number }): number => Math.min(bag(player).get(type) ?? 0, num);
  const souls = Math.min(nSoulNum, freeSouls(player));
  // A missing soul costs one ingot, a missing item its price. With 7 of 10 souls and 1 of 4 items
  // at 5 ingots each, that is 3 + 15 = 18.
  const ingots = nSoulNum - souls + items.reduce((sum, item) => sum + (item.num - held(item)) * priceOf(item.type), 0);
  // Must come before anything is taken, so that a lord who can't pay keeps his items and souls.
  if (!spend(player, { nGold, ingots }, city)) return false;
  for (const item of items) if (held(item)) take(player, item.type, held(item));
  spendSouls(player, souls);
  return true;
}

/**
 * Scales a step's price by the general's own factor, rounding each amount down: 101 gold at a
 * factor of 1.5 become 151. The parameter of the same name in pay is something else, the price of
 * a single item.
 */
function priceOf(general: General, step: { nGold: number; nSoulNum: number; nProp: RuleItem; nProp2: RuleItem }): Price {
  const much = (amount: number): number => Math.floor(amount * ruleOf(general).nUpgrade);
  // An item number of 0 means that the step needs no such item.
  const items = [step.nProp, step.nProp2].filter(({ _ }) => _ > 0).map(({ _, $ }) => ({ type: _, num: much($.num) }));
  return { nGold: much(step.nGold), nSoulNum: much(step.nSoulNum), items };
}

/** The level multiplies all that he has grown since his first day. */
function rise(general: General, practice: Practice): void {
  const { nPowerAdd, nForceAdd, nWitAdd, nCommAdd, nSpeedAdd } = ruleOf(general);
  // Only the difference between the two levels is added, as the earlier share is already in his
  // values. From 1.2 to 1.3 at general level 11 it is 0.1 * 10, one day's growth. Without a rule
  // for the current level the factor counts as 1.
  const more = (levelRule(practice.nLevel + 1).nUpgrade - (levelRule(practice.nLevel)?.nUpgrade ?? 1)) * (general.nLevel - 1);
  general.nPower += nPowerAdd * more;
  general.nForce += nForceAdd * more;
  general.nWit += nWitAdd * more;
  general.nCommand += nCommAdd * more;
  general.nQuick += nSpeedAdd * more;
  // The gains above need the old level and the tries below the new one, so the level rises in
  // between.
  practice.nLevel++;
  practice.nCuitiNum += levelRule(practice.nLevel).nCuitiNum;
}

/** Pills shorten a step that runs. */
function hasten(player: Player, { city, nGenId: id, prop, num }: Heard<'NET_COMM_HEALING_UPGRADE_ACC'>, status: number) {
  const [, practice] = seek(player, id) ?? [];
  // Of the small pill of speed only a lord with a golden card may give as many as he likes.
  const rationed = prop === C.LIANDAN_XSD && !cardOf(player);
  // Pills count only for the step that was asked about. An unknown general has no status and fails
  // here as well.
  const fits = practice?.nStatus === status && !(rationed && pillsLeft(player, id) < num);
  if (!fits || !takeFor(player, C.SCIENCETYPE_GENERALSPEEDUP, prop, num)) return { nCity: city, nGenId: id, nResult: -1 };
  practice.end = hurry(practice.end, prop, num);
  // Noted under the general's own key and only after the pills were taken, so a refused request
  // uses up none of his ration.
  if (rationed) did(player, pillFor(id), num);
  return { nCity: city, ...standOf(practice), nProp: prop, nNum: num, nResult: 1 };
}

/** A tribulation or a healing is over: he may try to break through. */
function endWait(player: Player, { city, nGenId: id }: Heard<'NET_COMM_HEALING_UPGRADE_FINISH'>, status: number) {
  const [general, practice] = seek(player, id) ?? [];
  if (!general || !practice) return;
  const over = practice.nStatus === status && isOver(practice.end);
  // The status moves on together with the end, so asking a second time no longer matches and gets
  // -1.
  if (over) Object.assign(practice, { nStatus: BREAK, end: 0 });
  return { nCityId: city, ...standOf(practice), nResult: over ? 1 : -1, nExp: general.nExp };
}

export default {
  NET_COMM_PRACTICE_INFO: (player, { city }) => {
    // Counts on seek finding a record for each of the lord's own generals.
    const here = generalsOf(player).filter(({ nCity }) => nCity === city).map(({ nId }) => seek(player, nId)![1]);
    return { nCityId: city, arr: here.map((practice) => ({ ...practice, nDelay: left(practice.end), nPropNum: pillsLeft(player, practice.nGid) })) };
  },

  NET_COMM_PRACTICE_UPGRADE_START: (player, { city, nGenId: id }) => {
    const [general, practice] = seek(player, id) ?? [];
    if (!general || !practice) return;
    const next = levelRule(practice.nLevel + 1);
    // Paying stands last in the chain, so it happens only if there is a next level and his state
    // allows the step. A general who has just broken through may go on like one in NORMAL.
    const ready = next && general.nState !== 2 && (practice.nStatus === NORMAL || practice.nStatus === BREAK_SUCCESS) && pay(player, city, priceOf(general, next));
    if (ready) Object.assign(practice, { nStatus: UPGRADE, end: now() + timeOf(general, practice.nLevel + 1) });
    return { cityId: city, ...standOf(practice), nResult: ready ? 1 : -1 };
  },
  NET_COMM_PRACTICE_UPGRADE_ACC: (player, asked) => hasten(player, asked, UPGRADE),
  NET_COMM_PRACTICE_UPGRADE_FINISH: (player, { city, nGenId: id }) => {
    const [general, practice] = seek(player, id) ?? [];
    if (!general || !practice) return;
    const over = practice.nStatus === UPGRADE && isOver(practice.end);
    if (over) {
      rise(general, practice);
      // The level has already risen here, so the rule of the level just reached decides. At a
      // breach he is held in LIGHTNING, from which no ordinary step can start.
      Object.assign(practice, { nStatus: levelRule(practice.nLevel).nBreach ? LIGHTNING : NORMAL, end: 0 });
    }
    return { ...practice, nCityId: city, ...standOf(practice), nResult: over ? 1 : -1, nExp: general.nExp };
  },

  NET_COMM_RESCUE_UPGRADE_START: (player, { city, nGenId: id }) => {
    const [general, practice] = seek(player, id) ?? [];
    // Realms are counted in tens of levels: level 20 looks for realm 2. In any other status this
    // is false, which the next line refuses before anything is paid.
    const realm = practice?.nStatus === LIGHTNING && find(rules.general_breach_condition, 'nLevel', practice.nLevel / 10);
    if (!general || !practice || !realm || !pay(player, city, priceOf(general, realm))) return { cityId: city, nGenId: id, nResult: -1 };
    Object.assign(practice, { nStatus: RESCUE, end: now() + Math.floor(realm.nTime * ruleOf(general).nUpgrade) });
    return { cityId: city, ...standOf(practice), nResult: 1 };
  },
  NET_COMM_RESCUE_UPGRADE_ACC: (player, asked) => hasten(player, asked, RESCUE),
  NET_COMM_RESCUE_UPGRADE_FINISH: (player, asked) => endWait(player, asked, RESCUE),

  /** The higher the realm, the more often it fails. That is no refusal. */
  NET_COMM_PRACTICE_RESCUE_BREACH: (player, { city, nGenId: id }) => {
    const [general, practice] = seek(player, id) ?? [];
    if (!general || !practice) return;
    // Remembered before the status changes, because the answer tells three cases apart: 1 passed,
    // 0 failed, -1 not ready to try.
    const tried = practice.nStatus === BREAK;
    const realm = find(rules.general_breach_condition, 'nLevel', practice.nLevel / 10);
    // At level 10 the chance is 0.93, at level 50 it is 0.65.
    const passed = tried && Math.random() < 1 - 0.07 * practice.nLevel / 10;
    // Success opens the way to the next step. After a failure he must heal, and the end of that
    // puts him back to BREAK for another attempt.
    if (passed) practice.nStatus = BREAK_SUCCESS;
    else if (tried && realm) Object.assign(practice, { nStatus: HEALING, end: now() + Math.floor(realm.nHealTime * ruleOf(general).nUpgrade) });
    return { ...practice, nCity: city, ...standOf(practice), nResult: passed ? 1 : tried ? 0 : -1 };
  },
  NET_COMM_HEALING_UPGRADE_ACC: (player, asked) => hasten(player, asked, HEALING),
  NET_COMM_HEALING_UPGRADE_FINISH: (player, asked) => endWait(player, asked, HEALING),

  NET_COMM_PRACTICE_CUITI: (player, { city, nGenId: id }) => {
    const [general, practice] = seek(player, id) ?? [];
    const refusal = { nResult: -1, nCityId: city, nGenId: id };
    if (!general || !practice?.nCuitiNum || general.nState === 2) return refusal;
    const { nForceAdd, nWitAdd, nPowerAdd, nCommAdd, nSpeedAdd, nUpgrade } = ruleOf(general);
    const { nLevel, nCuitiNum } = practice;
    // The order of these five values must match the list of stats that receive the gains below, or
    // strength would end up as wit.
    const gains = temperingGains([nForceAdd, nWitAdd, nPowerAdd, nCommAdd, nSpeedAdd], nLevel, nCuitiNum, levelRule);
    // Rounding to six places removes the tiny errors of adding fractions. A sum of 1.9999999999
    // would otherwise cost 2 souls after rounding down, where 2 costs 3.
    const gain = Number(gains.reduce((sum, more) => sum + more, 0).toFixed(6));
    const nGold = Math.floor(levelRule(levelTempered(nLevel, nCuitiNum, levelRule)).nCuitiGold * nUpgrade);
    const price = { nGold, nSoulNum: Math.floor(1.5 * gain), items: [{ type: C.PROP_XIANDAN, num: Math.floor(2 * gain) }] };
    // Here a missing item costs one ingot, whatever the rules ask for it elsewhere.
    if (!pay(player, city, price, () => 1)) return refusal;
    (['nForce', 'nWit', 'nPower', 'nCommand', 'nSpeed'] as const).forEach((stat, i) => (practice[stat] += gains[i]));
    // Has to come before the count below, which takes the tries left from all those granted so
    // far: 12 granted and 7 left make 5 done, and he wakes.
    practice.nCuitiNum--;
    // Every fifth tempering wakes what sleeps in him.
    const isAwake = (temperingsUpTo(nLevel, levelRule) - practice.nCuitiNum) % 5 === 0;
    return { ...practice, nResult: 1, nCityId: city, nGenId: id, nIsAwake: Number(isAwake) };
  },
} satisfies Answers;
