import { expect, test } from 'vitest';
import { CityArrModel } from '../../models/CityArrModel';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { LordsArrModel } from '../../models/LordsArrModel';
import { serveRules } from '../../models/testing/rules';
import { VeinDictModel } from '../../models/VeinDictModel';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { ChatDataCache } from '../chat/ChatDataCache';
import { FieldDataCache } from '../field/FieldDataCache';
import { CityDataCache } from './CityDataCache';

serveRules({ prop: [] });
const city = { nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '', strLordsName: '' };

test('a new login forgets what the server tells anew, and nothing else', () => {
  CityArrModel.updateCitys([{ ...city, nCityId: 1, nKind: 2 }]);
  WingEquipDictModel.dictWing[7] = new WingEquipData(7, 1, 1, 3, -1, 0, 0);
  VeinDictModel.setVein(3, 9);
  LordsArrModel.instance.setData([{ nXpos: 1, nYpos: 1, nCollectTime: 0 }]);
  EarlymorningModel.instance.upData({ nNum: 8, nWarCity: 1, nWarNpc: 3 });
  Object.assign(EarlymorningModel.instance, { _maxOpenLevel: 6 });
  Object.assign(FieldDataCache.instance, { joinSports: true, gens: [5] });
  // He has not read it yet.
  ChatDataCache.instance.keep({ channel: ChatDataCache.CHANNEL_PERSON, content: '子时动身' });

  CityDataCache.instance.clearAllDataBeforeResume();
  CityArrModel.updateCitys([{ ...city, nCityId: 2, nKind: 1 }]);
  expect([WingEquipDictModel.dictWing, VeinDictModel.dictVein, LordsArrModel.instance.cityArr]).toEqual([{}, {}, []]);
  expect([EarlymorningModel.instance.autowarLevel, EarlymorningModel.instance.firstRequest, CityArrModel.hasKingCity]).toEqual([0, false, false]);
  expect([EarlymorningModel.instance.maxOpenLevel, FieldDataCache.instance.joinSports, FieldDataCache.instance.gens, ChatDataCache.instance.chatWndDatas.length]).toEqual([6, true, [5], 1]);
});
