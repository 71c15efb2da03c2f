/*
 * Checks that exchangeBuilding keeps each dictionary key equal to the nLandId of the building
 * under it.
 */
import { expect, it } from 'vitest';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { BuildingLandData } from '../../models/BuildingLandData';
import { InsideDataCache } from './InsideDataCache';

it('moves a building to a free land, and swaps it with one that stands there', () => {
  const model = BuildingArrModel.getInstance();
  for (const [nDBId, nLandId] of [[7, 1], [8, 2]]) model.pushBuilding(Object.assign(new BuildingLandData(), { nDBId, nLandId }));
  const lands = () => Object.entries(model.dictBuildings).map(([land, { nDBId, nLandId }]) => [Number(land), nDBId, nLandId]);

  // Land 2 is taken, so building 8 moves to land 1, which 7 leaves.
  InsideDataCache.instance.exchangeBuilding(7, 2);
  expect(lands()).toEqual([[1, 8, 1], [2, 7, 2]]);
  // Land 5 is free, so key 2 has to disappear.
  InsideDataCache.instance.exchangeBuilding(7, 5);
  expect(lands()).toEqual([[1, 8, 1], [5, 7, 5]]);
});
