import { expect, test, vi } from 'vitest';
import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { reply, sent } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { ArmyProxy } from '../army/ArmyProxy';
import { GeneralProxy } from '../general/GeneralProxy';
import { WorldmapProxy } from '../worldmap/WorldmapProxy';
import { NewerDataCache } from './NewerDataCache';
import { NewerEventType } from './NewerEventType';
import { NewerMediator } from './NewerMediator';
import { NewerProxy } from './NewerProxy';

const heard: unknown[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(CongratulationIntroWnd, 'show').mockImplementation((...speech) => void heard.push(speech));
NewerMediator.instance.init();
void [ArmyProxy.instance, GeneralProxy.instance, NewerProxy.instance, WorldmapProxy.instance];

test('a newcomer is led on by what he does, each time once', () => {
  UserInfoModel.nId = 12;
  UserInfoModel.objCity.nId = 1;
  const welcomed = () => announce(NewerEventType.MSG_WELCOME_CLOSE);
  const recruited = () => reply('NET_COMM_WINEBAREMPLOY', { nCityId: 1, nId: 9, nType: 3, nPos: 3, nResult: 1 });

  welcomed();
  reply('NET_NEWER_SAVEPOINT_GET', { nPoint: 0, nStep1: 0, nStep2: 0 });
  recruited();
  expect(heard).toEqual([]);
  for (let i = 0; i < 2; i++) welcomed();
  for (let i = 0; i < 2; i++) recruited();
  const trained = () => reply('NET_COMM_GENERALUPGRADE', { nCityId: 1, nGenId: 9, nResult: 1, nDelay: 5 });
  // On another device.
  trained();
  expect(heard).toHaveLength(2);
  for (let i = 0; i < 2; i++) {
    ask('NET_COMM_GENERALUPGRADE', { genId: 9 });
    trained();
  }
  for (let i = 0; i < 2; i++) reply('NET_COMM_SOLDIERDISTRIBUTE', { nCityId: 1, nId: 9, nType: 1, nNum: 5, nResult: 0 });
  expect(heard).toEqual([[34, 'dlgnewer_2'], [34, 'dlgnewer_4'], [20, 'dlgnewer_5'], [34, 'dlgnewer_6']]);
  expect(sent().filter(([command]) => command === NetCmd.NET_NEWER_SAVEPOINT_SET).map(([, , point]) => point)).toEqual([2, 2, 4, 5, 6]);

  // His first battle ends after he has recruited, trained and armed a general.
  heard.length = 0;
  NewerDataCache.instance.leadTo(4);
  expect([heard, NewerDataCache.instance.isFirstEnemyEnd(), NewerDataCache.instance.lights]).toEqual([[[34, 'dlgnewer_3']], true, []]);

  // On another device only the server knows how far he is.
  reply('NET_NEWER_SAVEPOINT_GET', { nPoint: 4, nStep1: 0, nStep2: 0 });
  expect(NewerDataCache.instance.dlgNewerId).toBe(4);
  UserInfoModel.nId = 13;
  reply('NET_NEWER_SAVEPOINT_GET', { nPoint: 4, nStep1: 0, nStep2: 0 });
  expect([NewerDataCache.instance.dlgNewerId, NewerDataCache.instance.isFirstGenUpgrade()]).toEqual([5, false]);
});

test('neither a fight that this page has not seen nor an older lord of his number keeps him from going on', () => {
  UserInfoModel.nId = 14;
  const guide = NewerDataCache.instance;
  guide.leadTo(4);
  guide.leadTo(10);
  UserInfoModel.nMapNPCLevel = 6;
  for (const step of [3, 9] as const) {
    guide.leadTo(step);
    expect(guide.lights).toEqual(['btnFight']);
    reply('NET_COMM_MAP_AUTO_FIGHT_FINISH', { nResult: -1 });
    expect(guide.dlgNewerId).toBe(step + 1);
  }
});
