import { expect, test } from 'vitest';
import { reply } from '../../net/testing/server';
import { CityArrModel } from '../../models/CityArrModel';
import { KingCityModel } from '../kingcity/KingCityModel';
import { CityProxy } from './CityProxy';

void CityProxy.instance;

test('a king city that was founded heads the cities and keeps its grade', () => {
  const [main, king, village] = [100, 200, 300];
  CityArrModel.updateCitys([{ nCityId: main, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '许都', strLordsName: '', nKind: 1 }]);
  KingCityModel.instance.flag_creat_kingcity[king] = true;
  reply('NET_COMM_MAPCREATCITY', { nCityId: king, nTerra: 2, strName: '洛京' });
  reply('NET_COMM_MAPCREATCITY', { nCityId: village, nTerra: 3, strName: '小沛' });
  expect(CityArrModel.arrCitys.map(({ name, data }) => [name, data.nKind])).toEqual([['洛京', 2], ['许都', 0], ['小沛', 0]]);
});
