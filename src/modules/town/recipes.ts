import { Ini_Rules } from '../../rules/Ini_Rules';
import { makers, PET_MAKER, SECRET_MAKER } from './makers';

/** What is made of a material, each time: how many of it and of an ingredient it takes, and gold. */
export interface Recipe {
  material: number;
  needed: number;
  ingredient: number;
  ingredients: number;
  gold: number;
  /** Nobody knows what becomes of secret things. */
  product?: number;
}

export function recipeOf(maker: number, material: number): Recipe | undefined {
  if (maker === SECRET_MAKER) {
    const rule = Ini_Rules.ruleSecretMergeDict[material];
    return rule && { material, needed: Number(rule.nNum), ingredient: Number(rule.nPType), ingredients: 1, gold: Number(rule.nGold) };
  }
  const rule = maker === PET_MAKER ? Ini_Rules.rulePetMergeDict[material] : Ini_Rules.ruleSkillMergeDict[material];
  return rule && { material, needed: Number(rule.nNum), ingredient: Number(rule.nType2), ingredients: Number(rule.nNum2), gold: Number(rule.nGold), product: Number(rule.nRes) };
}

/** Whether this is what the recipe promised; where it promises nothing, anything but the material. */
export const hasWorked = ({ material, product }: Recipe, made: number): boolean => (product ? made === product : made !== material);

/** What a product of a group is made of. */
export function materialFor(maker: number, group: number, product: number): number {
  const { mainPropArr, mainPropArr1 = [] } = makers[maker]!;
  return mainPropArr[group - 1][mainPropArr1[group - 1].lastIndexOf(product)];
}
