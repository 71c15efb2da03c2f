/*
 * Mixes stones, skills, pets and secret materials, and runs the fights against the gods of the
 * temple. What is mixed passes through use, which takes all the ingredients and the gold or
 * nothing, and the product is given afterwards. In the temple, beatenBy keeps an entry for each
 * level beaten, and the highest of them opens the next. A victory stamps the time into its entry,
 * and that lets the lord buy the god and his equipment once each until he wins there again.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { FIRST_GOD, godLevel } from '../../src/rules/limits.ts';
import { stoneMix } from '../../src/rules/mixing.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { bag, find, generalsOf, give, isVacant, newGeneral, readyIn, take, uniqueIds } from '../lords/estate.ts';
import { isLocked } from '../lords/lock.ts';
import { addSoul } from '../lords/souls.ts';
import { gainWing } from '../lords/wings.ts';
import { FOR_NOTHING, type Side } from '../war/battle.ts';
import { schooled } from '../war/fighters.ts';
import { inspirationPrice } from '../war/morale.ts';
import { ordersOf } from '../war/orders.ts';
import { sortie } from '../war/sorties.ts';
import { wildArmy } from '../war/wild.ts';
import { below } from '../world/chance.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';

/**
 * The two purchases are separate. Each is open while nAttackTime is later than its own time, so
 * buying the general does not close the equipment.
 */
interface Beaten {
  nLevel: number;
  nAttackTime: number;
  nBuyGenTime: number;
  nBuyGenEquipTime: number;
}

/** Whom the player has beaten in the temple. */
const beatenBy = perPlayer((): Beaten[] => [0, 1, 2, 3].map((i) => ({ nLevel: FIRST_GOD + i, nAttackTime: now() - 3600, nBuyGenTime: 0, nBuyGenEquipTime: 0 })), () => []);
/**
 * The 0 stands for an empty list, for which Math.max would otherwise give -Infinity.
 */
const passed = (player: Player): number => Math.max(0, ...beatenBy(player).map(({ nLevel }) => nLevel));

/** A god of the temple before his heavenly host. */
function godOf(level: number): Side {
  // The level must be one of the table's, which the war answer checks before it calls this.
  const { nGen } = rules.god_evil_npc[level - FIRST_GOD];
  // The first one is for lords of an evening.
  const strength = Math.min(3 + 2 * (level - FIRST_GOD), 41);
  // The strength grows by 2 a level and stops at 41: the first god has 3, the fifth 11, and the
  // twentieth reaches the limit. The first wild general lends the god his place and arms, and the
  // others follow as his host.
  const [first, ...others] = wildArmy('', strength).generals;
  const { nArmType, nArmsNum, nPos } = first;
  // The arms are written after the spread so that they replace those of the new general. He leads
  // twice the men of the one he stands in for: 1,000 become 2,000.
  const god = { ...newGeneral(0, nGen, nPos, godLevel(level - FIRST_GOD + 1), 10), nArmType, nArmsNum: 2 * nArmsNum };
  return { name: god.strName, head: find(rules.general_condition, 'nID', nGen)!.nHeadPic, generals: [schooled(god, strength), ...others] };
}

const isStone = ({ nSubKind }: { nSubKind: number }): boolean => nSubKind === C.SubKind_EquipStore || nSubKind === C.SubKind_HorseEquipStore;

/** Takes so many items of each type, and gold of the city: all of it or nothing. */
function use(player: Player, city: number, nGold: number, items: { nType: number; nNum: number }[]): boolean {
  // All items are checked before the gold is spent, and none is taken before that. Each entry is
  // compared with the bag by itself, so a type must stand in the list just once, with its full
  // number.
  if (items.some(({ nType, nNum }) => nNum < 1 || (bag(player).get(nType) ?? 0) < nNum) || !spend(player, { nGold }, city)) return false;
  for (const { nType, nNum } of items) take(player, nType, nNum);
  return true;
}

/**
 * What one product costs: nNum of the material, nNum2 of nType2 and nGold. The rules for skills
 * and for pets both have this shape.
 */
interface Recipe {
  nNum: number;
  nNum2: number;
  nType2: number;
  nRes: number;
  nGold: number;
}

/** Makes something so many times over; nothing where the recipe or a part of it is missing. */
function make(player: Player, city: number, material: number, times: number, recipe: Recipe | undefined) {
  // Three times a recipe of 2 and 1 uses 6 of the material and 3 of the other.
  const used = recipe ? [{ nType: material, nNum: recipe.nNum * times }, { nType: recipe.nType2, nNum: recipe.nNum2 * times }] : [];
  // The product 0 is how a refusal shows, since the replies built from this carry no result code.
  if (!recipe || times < 1 || !use(player, city, recipe.nGold * times, used)) return { product: 0, num: 0, used: [] };
  give(player, recipe.nRes, times);
  return { product: recipe.nRes, num: times, used };
}

export default {
  NET_COMM_STONE_MIX: (player, { city, mainType, subType, password }) => {
    if (isLocked(player, 'bSkillTieOff', password)) return { nCity: city, result: -100 };
    // A type that is no stone is left undefined. The mix is then worked out from NaN, but the
    // check on a and b refuses before it is used.
    const [a, b] = [mainType, subType].map((type) => rules.prop.find((item) => item.nType === type && isStone(item)));
    const mix = stoneMix(Number(a?.nOutput), Number(b?.nOutput));
    // Two stones of one type make a single entry of 2. As two entries of 1 they would each pass
    // with one stone in the bag.
    const stones = mainType === subType ? [{ nType: mainType, nNum: 2 }] : [{ nType: mainType, nNum: 1 }, { nType: subType, nNum: 1 }];
    if (!a || a.nPropKind !== b?.nPropKind || !use(player, city, mix.gold, [...stones, { nType: C.PROP_SJLZ, nNum: mix.pearls }])) return { nCity: city, result: -1 };
    // The + 1 lets the highest value come up, too: with least 5 and most 8, below is handed 4, one
    // for each of 5, 6, 7 and 8.
    const points = mix.least + below(mix.most - mix.least + 1);
    // There must be a stone of this kind for every value the mix can reach, or the lookup fails
    // after the ingredients are gone.
    const made = rules.prop.find((item) => isStone(item) && item.nPropKind === a.nPropKind && Number(item.nOutput) === points)!.nType;
    give(player, made);
    return { nCity: city, nStoneType: made, result: 1 };
  },
  NET_COMM_SKILL_MIX: (player, { city, id: material, num: times }) => {
    const { product, num, used } = make(player, city, material, times, find(rules.skill_merge, 'nSkill', material));
    return { nSkillType: product, nSkillNum: num, arr: used };
  },
  NET_COMM_PET_MIX: (player, { city, id: material, num: times }) => {
    const { product, num, used } = make(player, city, material, times, find(rules.pet_merge, 'nPet', material));
    return { nPetType: product, nPetNum: num, arr: used };
  },
  NET_COMM_MYSTERY_TOBLEND: (player, { city, id: material }) => {
    const rule = find(rules.secret_merge, 'nType', material);
    if (!rule || !use(player, city, rule.nGold, [{ nType: material, nNum: rule.nNum }, { nType: rule.nPType, nNum: 1 }])) return { nResult: -1, nCity: city, nMaterial: material };
    // Four times in five the product is the type numbered one lower; otherwise one of the material
    // comes back. The full price is paid either way.
    const product = Math.random() < 0.8 ? material - 1 : material;
    give(player, product);
    return { nResult: 1, nCity: city, nMaterial: material, nProduct: product };
  },

  NET_COMM_GOD_EVIL_NPC_INFO: (player) => ({ nPassLevel: passed(player), npcArr: beatenBy(player) }),
  NET_COMM_GOD_EVIL_NPC_WAR: (player, { city, gens, level, inspire }) => {
    const reply = { nCity: city, genArr: gens, nLevel: level };
    const generals = readyIn(player, city, gens);
    // Open are the levels already passed and the one after them. With nothing passed that is the
    // first god alone, and the end of the table is the upper bound.
    const isOpen = level >= FIRST_GOD && level <= Math.max(passed(player) + 1, FIRST_GOD) && level < FIRST_GOD + rules.god_evil_npc.length;
    if (!isOpen || !generals) return { ...reply, nResult: -1 };
    // Inspiration is paid before the fight, and a defeat does not return it.
    if (!spend(player, inspirationPrice(player, city, gens, inspire), city)) return { ...reply, nResult: -84 };
    const orders = ordersOf(player);
    // They may be met without orders, too.
    const { winner } = sortie(player, generals, godOf(level), level, inspire, undefined, orders.left > 0 ? {} : FOR_NOTHING);
    // Won or lost, a fight uses one order, and with none left the count stays at 0. It is lowered
    // after the fight, which looks at what was left before.
    orders.left = Math.max(orders.left - 1, 0);
    if (winner !== 1) return { ...reply, nResult: 2 };
    // Beating a god again renews the time in his entry, which opens both purchases anew without a
    // second entry for the level.
    const entry = find(beatenBy(player), 'nLevel', level);
    if (entry) entry.nAttackTime = now();
    else beatenBy(player).push({ nLevel: level, nAttackTime: now(), nBuyGenTime: 0, nBuyGenEquipTime: 0 });
    return { ...reply, nResult: 1 };
  },
  NET_COMM_GOD_EVIL_BUY_GENERAL: (player, { city, level, pos }) => {
    const entry = find(beatenBy(player), 'nLevel', level);
    const { nGen = 0, nGenMoney = 0 } = rules.god_evil_npc[level - FIRST_GOD] ?? {};
    const serves = !!find(generalsOf(player), 'nType', nGen);
    // A vacant place is needed only if the god does not serve yet. The ingots are asked for last,
    // so that a refusal for another reason costs nothing.
    if (!entry || entry.nAttackTime <= entry.nBuyGenTime || !(serves || isVacant(player, city, pos)) || !spend(player, { ingots: nGenMoney })) return { nResult: -1, nLevel: level };
    entry.nBuyGenTime = now();
    const reply = { nResult: 1, nLevel: level, nMoney: nGenMoney, nCity: city, nTypeID: nGen, nPos: pos };
    // A lord who has this general already gets a soul of him, and the reply then names no new
    // general.
    if (serves) {
      addSoul(player, nGen);
      return reply;
    }
    const general = newGeneral(city, nGen, pos);
    generalsOf(player).push(general);
    const [nSkillID, nKillSkillID] = uniqueIds(general);
    return { ...reply, nGenId: general.nId, nSkillID, nKillSkillID };
  },
  NET_COMM_GOD_EVIL_BUY_EQUIP: (player, { level }) => {
    const entry = find(beatenBy(player), 'nLevel', level);
    const { nEquip = 0 } = rules.god_evil_npc[level - FIRST_GOD] ?? {};
    // The equipment may be a wing or a god's piece, so both tables are searched for its price. If
    // neither has it, the purchase is refused.
    const nMoney = find([...rules.wing_condition, ...rules.god_equip_condition], 'nType', nEquip)?.nMoney;
    // No victory since the last purchase gives -96, which keeps it apart from the -1 for a price
    // that is missing or cannot be paid.
    if (!entry || entry.nAttackTime <= entry.nBuyGenEquipTime) return { nResult: -96, nLevel: level };
    if (!nMoney || !spend(player, { ingots: nMoney })) return { nResult: -1, nLevel: level };
    entry.nBuyGenEquipTime = now();
    return { nResult: 1, nLevel: level, nMoney, nEquipID: gainWing(player, nEquip), nEquipType: nEquip };
  },
} satisfies Answers;
