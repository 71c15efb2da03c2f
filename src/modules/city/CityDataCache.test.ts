import { expect, test } from 'vitest';
import { CityArrModel } from '../../models/CityArrModel';
import { Data_Union } from '../../models/Data_Union';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { LordsArrModel } from '../../models/LordsArrModel';
import { serveRules } from '../../models/testing/rules';
import { UnionScinceDictModel } from '../../models/UnionScinceDictModel';
import { VeinDictModel } from '../../models/VeinDictModel';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { ChatDataCache } from '../chat/ChatDataCache';
import { FieldDataCache } from '../field/FieldDataCache';
import { CityDataCache } from './CityDataCache';

serveRules({ prop: [], alliance_science_condition: [], earlymorning_autowar: [] });
const city = { nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '', strLordsName: '' };

test('a new login forgets what the server tells anew, and nothing else', () => {
  CityArrModel.updateCitys([{ ...city, nCityId: 1, nKind: 2 }]);
  WingEquipDictModel.dictWing[7] = new WingEquipData(7, 1, 1, 3, -1, 0, 0);
  VeinDictModel.setVein(3, 9);
  LordsArrModel.instance.setData([{ nXpos: 1, nYpos: 1, nCollectTime: 0 }]);
  EarlymorningModel.instance.upData({ nNum: 8, nWarCity: 1, nWarNpc: 3 });
  Object.assign(EarlymorningModel.instance, { _maxOpenLevel: 6, isFirstAutoWarRequest: false, lastMorningNpcAttackTime: 1500 });
  Data_Union.instance.updateScience([{ nType: 3, nLevel: 4, nState: 0, nDelay: 0 }]);
  Object.assign(FieldDataCache.instance, { joinSports: true, gens: [5] });
  // He has not read it yet.
  ChatDataCache.instance.keep({ channel: ChatDataCache.CHANNEL_PERSON, content: '子时动身' });

  CityDataCache.instance.clearAllDataBeforeResume();
  CityArrModel.updateCitys([{ ...city, nCityId: 2, nKind: 1 }]);
  expect([WingEquipDictModel.dictWing, VeinDictModel.dictVein, LordsArrModel.instance.cityArr]).toEqual([{}, {}, []]);
  expect([EarlymorningModel.instance.autowarLevel, EarlymorningModel.instance.firstRequest, CityArrModel.hasKingCity]).toEqual([0, false, false]);
  // Coming back does not put off the next attack, and an alliance's science that the server leaves out is still known.
  EarlymorningModel.instance.upData({ nNum: 8, nWarCity: 1, nWarNpc: 3 });
  expect([Math.round(EarlymorningModel.instance.lastMorningNpcAttackTime / 10), EarlymorningModel.instance.hasInitAttackTime]).toEqual([150, true]);
  Data_Union.instance.upCompleteScience(3);
  expect(UnionScinceDictModel.dictUnionSciences[3].nLevel).toBe(5);
  expect([EarlymorningModel.instance.maxOpenLevel, FieldDataCache.instance.joinSports, FieldDataCache.instance.gens, ChatDataCache.instance.chatWndDatas.length]).toEqual([6, true, [5], 1]);
});
