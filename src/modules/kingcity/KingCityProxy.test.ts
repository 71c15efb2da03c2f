import { expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { LordsArrModel } from '../../models/LordsArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { LangPack2 } from '../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { KingCityProxy } from './KingCityProxy';

void KingCityProxy.instance;
const reply = (command: number, record: object): void => (Server.instance as any).executeCallback(command, record, 1);
const hints: string[] = [];
GlobalMessage.getInstance().display = (text) => hints.push(text);
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
const spoken = vi.spyOn(CongratulationIntroWnd, 'show').mockImplementation(() => {});
const lords = LordsArrModel.instance;
Object.assign(UserInfoModel, { strNickName: '曹操' });
Object.assign(UserInfoModel.objCity, { nXPos: 10, nYPos: 20 });

test('a lord takes lands, has their tribute brought home, and loses them', () => {
  reply(NetCmd.NET_COMM_LORDS_CITY_COLLECT, { nResult: 0 });
  const land = { nPosType: 0, strCityUser: '', strCityName: '小沛', nLordsUid: 1, nLordsName: '曹操', nCollectTime: 5, nLordsArm: 0 };
  reply(NetCmd.NET_COMM_LORDS_CITY_UPDATE, { arr: [{ ...land, nXpos: 13, nYpos: 24 }, { ...land, nXpos: 10, nYpos: 30 }] });
  expect([lords.getMyNpcNum(), spoken.mock.calls.length]).toEqual([2, 2]);

  reply(NetCmd.NET_COMM_LORDS_CITY_COLLECT, { nResult: 1, nGold: 1, nRice: 2, nWood: 3, nIron: 4, arr: [{ nXpos: 13, nYpos: 24, nCollectTime: 9 }] });
  expect(UserInfoModel.arrCollectEvents).toMatchObject([{ nDBId: 1000, srcXPos: 10, srcYPos: 20, tarXPos: 13, tarYPos: 24, nRestTime: 7.5 }]);
  expect(lords.cityArr.map(({ nCollectTime }) => nCollectTime)).toEqual([9, 5]);
  reply(NetCmd.NET_COMM_LORDS_CITY_COLLECT, { nResult: 0 });
  expect(hints).toEqual(['tribute_noLand', ...[1, 2, 3, 4].map((n) => `awarHoliday5source_${n}${n}`), 'tribute_later']);

  reply(NetCmd.NET_COMM_LORDS_CITY_UPDATE, { arr: [{ ...land, nXpos: 13, nYpos: 24, nLordsName: '吕布' }] });
  reply(NetCmd.NET_COMM_LORDS_NPC_RELIEVE, { nResult: 1, nXpos: 10, nYpos: 30 });
  expect(lords.cityArr).toEqual([]);
});

test('a city that another lord has taken is free once he is gone', () => {
  const captured = (nLordsName: string) => ({ arr: [{ nXpos: 10, nYpos: 20, nPosType: 1, strCityUser: '曹操', strCityName: '许昌', nLordsName, nLordsArm: 0 }] });
  reply(NetCmd.NET_COMM_LORDS_CITY_UPDATE, captured('吕布'));
  expect(UserInfoModel.objCity.strLordsName).toBe('吕布');
  reply(NetCmd.NET_COMM_LORDS_CITY_UPDATE, captured(''));
  expect(UserInfoModel.objCity.strLordsName).toBe('');
  reply(NetCmd.NET_COMM_LORDS_CITY_UPDATE, captured('袁绍'));
  reply(NetCmd.NET_COMM_LORDS_CITY_RELIEVE, { nResult: 1, nCity: 20 * 4096 + 10, nPropType: 3, nPropNum: 1 });
  reply(NetCmd.NET_COMM_LORDS_CITY_INFO, { arr: [] });
  expect(UserInfoModel.objCity.strLordsName).toBe('');
});
