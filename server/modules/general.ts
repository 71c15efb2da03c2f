/*
 * Runs a general's life: hiring at the wine bar, training, titles, stars, rebirth, placing in a
 * city and dismissal. Handlers that change a general look him up among the player's own, refuse
 * what does not fit and then alter the record in place; a price is mostly taken as the last check.
 * Training is kept in `trained` as the moment of its end, 0 when there is none: upgrade sets it,
 * speedup moves it, and completion, cancelling and rebirth clear it. The helpers at the end hold
 * steps that several handlers share.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { levelPrice } from '../../src/rules/levelPrice.ts';
import { STAR_SOULS } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { did } from '../lords/deeds.ts';
import { earn, spend } from '../lords/economy.ts';
import { isEquipped } from '../lords/equipment.ts';
import { dueIn, expOf, find, gainExp, type General, generalOf, generalsOf, goalOf, hurry, isOver, isVacant, left, newGeneral, take, takeFor, trainingOf, uniqueIds } from '../lords/estate.ts';
import { dismount, steedOf } from '../lords/horses.ts';
import { isLocked } from '../lords/lock.ts';
import { call } from '../lords/offers.ts';
import { strip } from '../lords/partings.ts';
import { addSoul, soulsOf } from '../lords/souls.ts';
import { growthOf, serviceOf } from '../lords/strength.ts';
import { invite, offersOf } from '../lords/tavern.ts';
import { join } from '../war/matches.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';

/** The state of who is on the march. Who advises another general trains like everybody. */
const AWAY = 2;

/** What the next level takes. */
const nextLevel = ({ nLevel }: General) => find(rules.general_exp_condition, 'nLevel', nLevel + 1);

/**
 * The `!` relies on a rule existing for the type of every general a player holds.
 */
const ruleOf = ({ nType }: General) => find(rules.general_condition, 'nID', nType)!;

export default {
  NET_COMM_GENERALINFO: (player) => {
    // Who comes anew does not know whom somebody led that leads nobody now.
    for (const general of generalsOf(player)) if (!general.nArmType) general.lastArm = ruleOf(general).nArms;
    return { arrayGeneral: generalsOf(player).map((general) => ({ ...general, ...serviceOf(player, general), nIsUpgrade: Number(general.trained > 0), nDelay: dueIn(general.trained) })) };
  },
  NET_COMM_GENERALDATA: (player, { city }) => ({
    nCityId: city, arr: generalsOf(player).filter(({ nCity }) => nCity === city).map((general) => ({ nGenId: general.nId, nDelay: left(general.trained), nArmNum: general.nArmsNum })),
  }),
  NET_COMM_GENERAL_MAIN_INFO: (_player, { city }) => ({ nCityId: city }),

  NET_COMM_WINEBARREFRESH: (player, { city }) => ({ cityId: city, arrayGeneral: offersOf(player).present }),
  NET_COMM_WINEBARPROPREFRESH: (player, { city, id: item }) => {
    // Whatever item is asked for, one of these two is used, so no other id reaches `call`.
    const nPropId = item === C.PROP_MINGJIANGKA ? C.PROP_MINGJIANGKA : C.PROP_ZHAOXIANBANG;
    const nResult = call(player, nPropId, 50);
    if (nResult === 1) invite(player, nPropId === C.PROP_MINGJIANGKA);
    return { nCityId: city, nPropId, nResult };
  },
  /** A general whom the player has already leaves him his soul. */
  NET_COMM_WINEBAREMPLOY: (player, { city, wineId, type, pos }) => {
    const offers = offersOf(player);
    const price = find(rules.general_condition, 'nID', type)?.nMoney;
    // Who serves already needs no vacant place, as hiring him again turns into a soul.
    const serves = !!find(generalsOf(player), 'nType', type);
    // The type must be the one on offer under that wine id, so the price charged is that of the
    // general on offer. `spend` comes last because it takes the gold.
    if (find(offers.present, 'nWineId', wineId)?.nType !== type || !(serves || isVacant(player, city, pos)) || !spend(player, { nGold: price }, city)) return { nCityId: city, nResult: -1 };
    offers.list = offers.list.filter(({ nWineId }) => nWineId !== wineId);
    did(player, 'recruit');
    if (serves) {
      addSoul(player, type);
      return { nCityId: city, nType: type, nPos: pos, nResult: 1 };
    }
    const general = newGeneral(city, type, pos);
    generalsOf(player).push(general);
    return { nCityId: city, nId: general.nId, nType: type, nPos: pos, nSkillID: uniqueIds(general)[0], nKillSkillID: uniqueIds(general)[1], nResult: 1 };
  },

  NET_COMM_GENERALUPGRADE: (player, { city, genId }) => {
    const general = generalOf(player, genId);
    const rule = general && ruleOf(general);
    const step = general && nextLevel(general);
    // No next row, a running training, a march or the type's top level stops him before a price is
    // worked out.
    if (!step || !rule || general.trained || general.nState === AWAY || general.nLevel >= rule.nTopLv) return { nCityId: city, nGenId: genId, nResult: -1 };
    const { gold: nGold, items: [nProp, nProp2] } = levelPrice(rule, step);
    if (!spend(player, { nGold, nProp, nProp2 }, city)) return { nCityId: city, nGenId: genId, nResult: -1 };
    const nDelay = trainingOf(general);
    general.trained = now() + nDelay;
    return { nCityId: city, nGenId: genId, nResult: 1, nDelay };
  },
  NET_COMM_GENERALUPCOMPLETE: (player, { nCity: city, genId }) => {
    const general = generalOf(player, genId);
    if (!general || !isOver(general.trained)) return { nCityId: city, nGenId: genId, nResult: -1, nDelay: general ? left(general.trained) : 0 };
    const { nPowerAdd, nForceAdd, nWitAdd, nCommAdd, nSpeedAdd } = ruleOf(general);
    const byStar = starGains(general);
    did(player, 'train');
    // Growth multiplies the whole part of the base gain, stars add on top, and the sum is rounded
    // down: gain 3.7, growth 1.2 and 2 stars of 0.5 give 3 × 1.2 + 1 = 4.6, so 4.
    grow(general, [nPowerAdd, nForceAdd, nWitAdd, nCommAdd, nSpeedAdd].map((gain, i) => Math.floor(Math.floor(gain) * growthOf(player, general) + general.nStar * byStar[i])));
    // `goalOf` is asked before the level rises. What exceeds the goal carries over: 130 against a
    // goal of 100 leaves 30, and less than the goal leaves 0.
    Object.assign(general, { nExp: Math.max(general.nExp - goalOf(general), 0), nLevel: general.nLevel + 1, trained: 0 });
    return { nCityId: city, nGenId: genId, nResult: 1, nExp: general.nExp };
  },
  NET_COMM_GENERALSPEEDUP: (player, { city, id, prop, num: count }) => {
    const general = generalOf(player, id);
    // The training is checked first, so nothing is taken for a general who has none.
    if (!general?.trained || !takeFor(player, C.SCIENCETYPE_GENERALSPEEDUP, prop, count)) return { nCityId: city, nGenId: id, nResult: -1 };
    general.trained = hurry(general.trained, prop, count);
    return { nCityId: city, nGenId: id, nPropType: prop, nPropNum: count, nResult: 1, nDelay: left(general.trained), nExp: general.nExp };
  },
  NET_COMM_GENERALCANCEL: (player, { city, genId }) => {
    const general = generalOf(player, genId);
    if (!general?.trained) return { nCityId: city, nGenId: genId, nResult: -1 };
    // The experience must be read while `trained` is still set; cleared first, `expOf` would see a
    // general who is not training.
    general.nExp = Math.floor(expOf(general));
    general.trained = 0;
    // Of the price only `nProp` of the level's row comes back, neither gold nor `nProp2`. The row
    // exists, since training could not start without it.
    earn(player, { nProp: nextLevel(general)!.nProp });
    return { nCityId: city, nGenId: genId, nExp: general.nExp, nResult: 1 };
  },
  NET_COMM_GENERAL_EXPBALL: (player, { city, genId, propType, propNum }) => {
    const general = generalOf(player, genId);
    if (!general || !take(player, propType, propNum)) return { nCityId: city, nGenId: genId, nResult: -1 };
    gainExp(general, Number(find(rules.prop, 'nType', propType)!.nOutput) * propNum);
    return { nCityId: city, nGenId: genId, nPropType: propType, nPropNum: propNum, nResult: 1, nExp: general.nExp };
  },
  NET_COMM_GENERALTITLE_UPGRADE: (player, { city, genId }) => {
    const general = generalOf(player, genId);
    const next = general && find(rules.general_title_condition, 'nLevel', general.nTitleLevel + 1);
    // Each cost is scaled by the type's `nUpgrade` and rounded down: at 1.5, 1000 becomes 1500 and
    // 5 becomes 7. Without a next title the costs fall to 0, and the test of `next` below refuses.
    const [exp, gold, items] = [next?.nExperience, next?.nGold, next?.nProp.$.num].map((cost = 0) => Math.floor(cost * (general ? ruleOf(general).nUpgrade : 1)));
    // The item is copied with the scaled number, so the shared rule table stays as it is.
    const isPaid = next && expOf(general) >= exp && spend(player, { nGold: gold, nProp: { ...next.nProp, $: { num: items } } }, city);
    if (!isPaid) return { nCityId: city, nGenId: genId, nResult: -1 };
    gainExp(general, -exp);
    general.nTitleLevel++;
    return { nCityId: city, nGenId: genId, nExp: general.nExp, nDelay: left(general.trained), nResult: 1 };
  },
  /** Souls of his own kind; pearls stand in for those that are missing. */
  NET_COMM_GENERAL_UPGRADE_STAR: (player, { city, genId }) => {
    const general = generalOf(player, genId);
    // An unknown general reads past the end of the table, as does one whose stars have reached its
    // length; both get undefined and are refused.
    const need = STAR_SOULS[general?.nStar ?? STAR_SOULS.length];
    const souls = general && find(soulsOf(player), 'nGenSoulType', general.nType);
    const spent = Math.min(need ?? 0, souls?.nGenSoulNum ?? 0);
    // Missing souls are turned into pearls: 30 needed, 20 held and an `nStarProp` of 2.5 make 25.
    const pearls = general && need ? Math.floor((need - spent) * ruleOf(general).nStarProp) : 0;
    if (!general || !need || general.nState === AWAY || (pearls && !take(player, C.PROP_SJLZ, pearls))) return { nResult: -1, nCityId: city, nGenId: genId };
    addSoul(player, general.nType, -spent);
    // The new star also counts for the levels he has already gained: at level 11 each stat rises
    // by 10 times its star gain. Later levels get their share when a training completes.
    grow(general, starGains(general).map((gain) => (general.nLevel - 1) * gain));
    general.nStar++;
    return { nResult: 1, nCityId: city, nGenId: genId, nGenSoulType: general.nType, nGenSoulNum: spent, nPropNum: pearls };
  },
  NET_COMM_GENERAL_REBORN: (player, { genId }) => beBornAgain(player, genId, 'nFly', 70, C.PROP_FEISHENGSHENSHUI),
  NET_COMM_GENERAL_DEMON: (player, { genId }) => beBornAgain(player, genId, 'nEvil', 60, C.PROP_FEISHENGMOYAO),
  NET_COMM_GENERAL_SKY: (player, { genId }) => beBornAgain(player, genId, 'nSky', 110),
  NET_COMM_GENERAL_SKILL_HOLE: (player, { city, genId }) => ({ nResult: openSecond(player, genId, 'nSkillHole', C.PROP_WUSHUANGJI), nCityId: city, nGenId: genId }),
  NET_COMM_GENERAL_PET_HOLE: (player, { city, genId }) => ({ nResult: openSecond(player, genId, 'nPetHole', C.PROP_WUSHUANGZHAOHUANG), nCityId: city, nGenId: genId }),

  NET_COMM_GENERAL_EXCHANGE: (player, { city, arr }) => {
    const placed = new Map(arr.map(({ genId, pos }) => [genId, pos]));
    const here = generalsOf(player).filter(({ nCity }) => nCity === city);
    // The places as they would be after the exchange; those below 0 are off the field and may
    // repeat. Checking the whole picture before writing lets two generals swap places, while
    // moving one onto a place whose holder stays is refused.
    const formation = here.map(({ nId, nPos }) => placed.get(nId) ?? nPos).filter((pos) => pos >= 0);
    // Nobody stands where another does, or beside the field.
    if (new Set(formation).size < formation.length || Math.max(...formation) >= C.CITY_GEN_ACTIVE_NUM) return { nCityId: city };
    for (const general of here) general.nPos = placed.get(general.nId) ?? general.nPos;
    return { nCityId: city, arr: arr.map(({ genId, pos }) => ({ nGenId: genId, nPos: pos })) };
  },
  NET_COMM_GENERAL_ARMISTICE: (player, { city, genId, pos }) => ({ nResult: move(player, genId, pos), nCityId: city, nGenId: genId, nPos: pos }),
  /** To the rest house he goes without his horse. */
  NET_COMM_GENERAL_STANDBY: (player, { city, genId, pos }) => {
    const nResult = move(player, genId, pos);
    if (nResult > 0) unhorse(player, genId);
    return { nResult, nCityId: city, nGenId: genId, nPos: pos };
  },
  NET_COMM_GENERAL_STANDBY_EXCHANGE: (player, { city, standbyGenId: restingId, genId }) => {
    const [resting, fighting] = [generalOf(player, restingId), generalOf(player, genId)];
    if (!resting || !fighting || resting.nCity !== fighting.nCity || [resting, fighting].some(({ nState }) => nState === AWAY)) return { nResult: -1 };
    // `move` accepts only a vacant place, so the two trade theirs directly.
    [resting.nPos, fighting.nPos] = [fighting.nPos, resting.nPos];
    unhorse(player, genId);
    return { nResult: 1, nCityId: city, nStandbyGenId: restingId, nGenId: genId };
  },
  NET_COMM_GENERALRENAME: (player, { city, genId, name }) => {
    const general = generalOf(player, genId);
    if (!general || !name || !take(player, C.PROP_WUJIANGMINGPIAN)) return { nCityId: city, nGenId: genId, nResult: -1 };
    general.strName = name;
    return { nCityId: city, nGenId: genId, strName: name, nPropType: C.PROP_WUJIANGMINGPIAN, nResult: 1 };
  },
  NET_COMM_GENERALDISMANTLE: (player, { city, genId, password }) => {
    if (isLocked(player, 'bGeneralDismiss', password)) return { nCityId: city, nGenId: genId, nResult: -100 };
    const generals = generalsOf(player);
    const at = generals.findIndex(({ nId }) => nId === genId);
    // Any state but 0 forbids dismissal, not just the march.
    if (at < 0 || generals[at].nState) return { nCityId: city, nGenId: genId, nResult: -1 };
    if (isEquipped(player, genId)) return { nCityId: city, nGenId: genId, nResult: -5 };
    // Those who served him are free.
    for (const adjutant of generals[at].nAdjArr) Object.assign(generalOf(player, adjutant) ?? {}, { nState: 0 });
    // Runs while he is still in the list, so that looking him up still works.
    strip(player, genId);
    generals.splice(at, 1);
    return { nCityId: city, nGenId: genId, nResult: 1 };
  },
  NET_COMM_APPOINT_SKIPPER: (_player, { genId }) => ({ nGenId: genId }),
  NET_COMM_JIONMATCH: (player, { city, genId, type }) => ({ ...join(player, city, genId, type), nType: type }),
} satisfies Answers;

function openSecond(player: Player, id: number, place: 'nSkillHole' | 'nPetHole', item: number): number {
  const general = generalOf(player, id);
  // Checked before `take`, so a hole that is already open costs no item.
  if (general?.[place]) return -2;
  if (!general || !take(player, item)) return -1;
  // Rises from 0 to 1, which doubles as the success code.
  return ++general[place];
}

function move(player: Player, id: number, pos: number): number {
  const general = generalOf(player, id);
  // Vacancy is asked in the general's own city, not in the one the request names.
  if (!general || general.nState === AWAY || !isVacant(player, general.nCity, pos)) return -1;
  general.nPos = pos;
  return 1;
}

/** By power, force, wit, command and quickness. */
function grow(general: General, gains: readonly number[]): void {
  // The gains are matched by position, so a caller must keep this order, as `starGains` and the
  // completed training do.
  (['nPower', 'nForce', 'nWit', 'nCommand', 'nQuick'] as const).forEach((stat, i) => (general[stat] += gains[i]));
}

/** What a star adds with every level. */
function starGains(general: General): number[] {
  const { nStarPower, nStarForce, nStarWit, nStarCommand, nStarSpeed } = ruleOf(general);
  return [nStarPower, nStarForce, nStarWit, nStarCommand, nStarSpeed];
}

/** He begins anew as somebody greater; the player cannot have the same one twice. */
function beBornAgain(player: Player, id: number, path: 'nFly' | 'nEvil' | 'nSky', level: number, potion?: number): { nResult: number; nGenId: number; nExp?: number } {
  const general = generalOf(player, id);
  const type = general && ruleOf(general)[path];
  // Troops under him or any state but 0 bar him, as does a type that has no such path.
  if (!type || general.nLevel < level || general.nArmsNum || general.nState) return { nResult: -1, nGenId: id };
  if (find(generalsOf(player), 'nType', type)) return { nResult: -2, nGenId: id };
  // The potion is taken after the other checks, so a refusal costs nothing; the path `nSky` asks
  // for none.
  if (potion && !take(player, potion)) return { nResult: -1, nGenId: id };
  // The newcomer serves as a pattern for name and stats and is not added to the list.
  const { nPower, nForce, nWit, nCommand, nQuick, strName } = newGeneral(general.nCity, type, general.nPos);
  // The same record lives on, so id, place, stars and title stay. A fifth of the stored experience
  // remains, rounded down: 1003 leaves 200.
  Object.assign(general, { nType: type, strName, nLevel: 1, nPower, nForce, nWit, nCommand, nQuick, nExp: Math.floor(general.nExp / 5), trained: 0 });
  return { nResult: 1, nGenId: id, nExp: general.nExp };
}

function unhorse(player: Player, id: number): void {
  const horse = steedOf(player, id);
  if (horse) dismount(horse);
}
