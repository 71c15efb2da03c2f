import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { stoneMix } from '../../src/rules/mixing.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../economy.ts';
import { bag, find, give, take } from '../estate.ts';
import { now, perPlayer, type Player } from '../player.ts';

/** Two opponents of the temple are beaten. */
const beaten = perPlayer(() => [1500, 1501].map((nLevel) => ({ nLevel, nAttackTime: now() - 3600, nBuyGenTime: 0, nBuyGenEquipTime: 0 })));

const isStone = ({ nSubKind }: { nSubKind: number }): boolean => nSubKind === C.SubKind_EquipStore || nSubKind === C.SubKind_HorseEquipStore;

/** Takes so many items of each type, and gold of the city: all of it or nothing. */
function use(player: Player, city: number, nGold: number, items: { nType: number; nNum: number }[]): boolean {
  if (items.some(({ nType, nNum }) => nNum < 1 || (bag(player).get(nType) ?? 0) < nNum) || !spend(player, { nGold }, city)) return false;
  for (const { nType, nNum } of items) take(player, nType, nNum);
  return true;
}

interface Recipe {
  nNum: number;
  nNum2: number;
  nType2: number;
  nRes: number;
  nGold: number;
}

/** Makes something so many times over; nothing where the recipe or a part of it is missing. */
function make(player: Player, city: number, material: number, times: number, recipe: Recipe | undefined) {
  const used = recipe ? [{ nType: material, nNum: recipe.nNum * times }, { nType: recipe.nType2, nNum: recipe.nNum2 * times }] : [];
  if (!recipe || times < 1 || !use(player, city, recipe.nGold * times, used)) return { product: 0, num: 0, used: [] };
  give(player, recipe.nRes, times);
  return { product: recipe.nRes, num: times, used };
}

export default {
  NET_COMM_STONE_MIX: (player, [, city, main, sub]) => {
    const [a, b] = [main, sub].map((type) => rules.prop.find((item) => item.nType === type && isStone(item)));
    const mix = stoneMix(Number(a?.nOutput), Number(b?.nOutput));
    const stones = main === sub ? [{ nType: main, nNum: 2 }] : [{ nType: main, nNum: 1 }, { nType: sub, nNum: 1 }];
    if (!a || a.nPropKind !== b?.nPropKind || !use(player, city, mix.gold, [...stones, { nType: C.PROP_SJLZ, nNum: mix.pearls }])) return { nCity: city, result: -1 };
    const points = mix.least + Math.floor(Math.random() * (mix.most - mix.least + 1));
    const made = rules.prop.find((item) => isStone(item) && item.nPropKind === a.nPropKind && Number(item.nOutput) === points)!.nType;
    give(player, made);
    return { nCity: city, nStoneType: made, result: 1 };
  },
  NET_COMM_SKILL_MIX: (player, [, city, material, times]) => {
    const { product, num, used } = make(player, city, material, times, find(rules.skill_merge, 'nSkill', material));
    return { nSkillType: product, nSkillNum: num, arr: used };
  },
  NET_COMM_PET_MIX: (player, [, city, material, times]) => {
    const { product, num, used } = make(player, city, material, times, find(rules.pet_merge, 'nPet', material));
    return { nPetType: product, nPetNum: num, arr: used };
  },
  NET_COMM_MYSTERY_TOBLEND: (player, [, city, material]) => {
    const rule = find(rules.secret_merge, 'nType', material);
    if (!rule || !use(player, city, rule.nGold, [{ nType: material, nNum: rule.nNum }, { nType: rule.nPType, nNum: 1 }])) return { nResult: -1, nCity: city, nMaterial: material };
    const product = Math.random() < 0.8 ? material - 1 : material;
    give(player, product);
    return { nResult: 1, nCity: city, nMaterial: material, nProduct: product };
  },

  NET_COMM_GOD_EVIL_NPC_INFO: (player) => ({ nPassLevel: 1501, npcArr: beaten(player) }),
} satisfies Answers;
