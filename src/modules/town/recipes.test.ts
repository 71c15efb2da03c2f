import { expect, test } from 'vitest';
import { serveRules } from '../../models/testing/rules';
import { PET_MAKER, SECRET_MAKER, SKILL_MAKER } from './makers';
import { hasWorked, materialFor, recipeOf } from './recipes';

serveRules({
  pet_merge: [{ nPet: 7522, nNum: 3, nNum2: 9, nType2: 122, nRes: 7523, nGold: 500 }], skill_merge: [{ nSkill: 7003, nNum: 2, nNum2: 1, nType2: 248, nRes: 7071, nGold: 60 }],
  secret_merge: [{ nType: 1999, nNum: 3, nPType: 242, nGold: 70 }],
} as never);

test('who wants to have something is told what it is made of', () => {
  expect([materialFor(PET_MAKER, 1, 7523), materialFor(PET_MAKER, 2, 7508), materialFor(SKILL_MAKER, 1, 7071)]).toEqual([7522, 7519, 7003]);
  expect([recipeOf(PET_MAKER, 7522), recipeOf(SKILL_MAKER, 7003), recipeOf(SECRET_MAKER, 1999), recipeOf(PET_MAKER, 7523)]).toEqual([
    { material: 7522, needed: 3, ingredient: 122, ingredients: 9, gold: 500, product: 7523 }, { material: 7003, needed: 2, ingredient: 248, ingredients: 1, gold: 60, product: 7071 },
    { material: 1999, needed: 3, ingredient: 242, ingredients: 1, gold: 70 }, undefined,
  ]);
});

test.each([
  [PET_MAKER, 7522, [7523]], [SECRET_MAKER, 1999, [1998, 7523]],
])('of workshop %i only what was promised counts as made', (maker, material, made) => {
  expect([material, 1998, 7523].filter((product) => hasWorked(recipeOf(maker, material)!, product))).toEqual(made);
});
