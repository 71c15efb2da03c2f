import { expect, test, vi } from 'vitest';
import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { generalRecord, serveGeneralRules } from '../../models/testing/generals';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { reply, sent } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { ArmyProxy } from '../army/ArmyProxy';
import { AdjutantDataCache } from './AdjutantDataCache';
import { AdjutantEventType } from './AdjutantEventType';
import { AdjutantMediator } from './AdjutantMediator';

const [HERE, ELSEWHERE] = [1, 2];
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
serveGeneralRules();
AdjutantMediator.instance.init();
void ArmyProxy.instance;

test('he who was named is appointed, whoever else was wanted, and leaves nothing behind', () => {
  UserInfoModel.objCity.nId = HERE;
  Data_CommandingRoom.instance.updatePos([generalRecord(1, { nCity: ELSEWHERE }), generalRecord(2, { nPos: -1 }), generalRecord(3, { nPos: -2 })]);
  const [main, chosen, other] = [1, 2, 3].map((id) => GeneralArrModel.getGeneralById(id)!);
  const before = [main.nWit, main.nArmsMax];
  for (const id of [3, 2, 3]) Server.instance.send(NetCmd.NET_COMM_ADJUTANT_ADORN, [UserInfoModel.nId, HERE, 1, HERE, id, 64]);
  reply('NET_COMM_ADJUTANT_ADORN', { cityId: 0, genId: 0, propertyType: 0, added: 0, addedArm: 0 });
  reply('NET_COMM_ADJUTANT_ADORN', { cityId: ELSEWHERE, genId: 1, propertyType: 64, added: 5, addedArm: 70 });
  expect([main.nWit - before[0], main.nArmsMax - before[1], main.adjutants[7], chosen.nAdjutantFlag, chosen.nAddType, other.nAdjutantFlag]).toEqual([5, 70, 2, 1, 64, 0]);
  const { id, nCityId, cityId, genId, propertyType } = AdjutantDictModel.dictAdjutant[2];
  expect([id, nCityId, cityId, genId, propertyType, told]).toEqual([2, HERE, ELSEWHERE, 1, 7, ['quenlor_data_249_3', 'QuenlorInclud_adjutant_1']]);

  // He is felt as long as he serves, whatever becomes of them both.
  chosen.nWit += 50;
  expect(main.nWit - before[0]).toBe(15);
  main.nWit += 50;
  expect(main.nWit - before[0] - 50).toBe(7);
  main.nWit -= 50;

  // He resigns: the soldiers go first, then he does, by the city of his main general.
  Object.assign(AdjutantDataCache.instance, { tieoffGenId: 2, tieoffType: 64, tieoffMainId: 1 });
  sent();
  announce(AdjutantEventType.NET_COMM_ADJUTANT_TIEOFF_REQUEST, { gId: 1, cityId: ELSEWHERE });
  reply('NET_COMM_SOLDIERDISSOLVE', { nCityId: ELSEWHERE, nId: 1, nResult: -1 });
  expect(sent()).toEqual([[NetCmd.NET_COMM_SOLDIERDISSOLVE, UserInfoModel.nId, ELSEWHERE, 1], [NetCmd.NET_COMM_ADJUTANT_UNLOAD, UserInfoModel.nId, ELSEWHERE, 1, 64]]);

  PropDictModel.dictProp = { 4: 20, 43: 2 };
  reply('NET_COMM_ADJUTANT_UNLOAD', { cityId: ELSEWHERE, genId: 1, propertyType: 64 });
  expect([main.nWit, main.nArmsMax, main.adjutants[7], chosen.nAdjutantFlag, chosen.nGenId, AdjutantDictModel.dictAdjutant]).toEqual([...before, -1, 0, 0, {}]);
  reply('NET_COMM_ADJUTANT_OPEN', { nCity: HERE, nGenId: 2, nAddType: 16, nPropNum: 15 });
  expect([chosen.nAdjutant, PropDictModel.dictProp]).toEqual([20, { 4: 5, 43: 1 }]);
});
