import { expect, test, vi } from 'vitest';
import { reply } from '../../net/testing/server';
import { GlobalMessage } from '../../core/GlobalMessage';
import { CollectionArrModel } from '../../models/CollectionArrModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { LangPack2 } from '../../rules/LangPack2';
import { CollectionProxy } from './CollectionProxy';
import { pageOf } from './pages';

vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
const told: string[] = [];
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
void CollectionProxy.instance;
const labels = (): string[] => CollectionArrModel.arrCollection.map(({ label }) => label);

test('places are marked, noted about and forgotten; a refused note gives way to the last one that was taken', () => {
  CollectionArrModel.updateCollection([{ nId: 4, nPosX: 1, nPosY: 2, strName: '虎牢关', strMemo: '旧', bIsNPC: 1 }]);
  reply('NET_COMM_COLLECT', { nResult: 1, nId: 9, nPosX: 30, nPosY: 40, strName: '新野', bIsNPC: 0 });
  reply('NET_COMM_COLLECT', { nResult: -2 });
  const write = (id: number, memo: string, nResult: number): void => {
    CollectionArrModel.writeMemo(id, memo);
    Server.instance.send(NetCmd.NET_COMM_COLLECTIONMEMOEDIT, [1, id, memo]);
    reply('NET_COMM_COLLECTIONMEMOEDIT', { nId: id, nResult });
  };
  write(9, '粮仓', 1);
  write(9, '脏话', -3);
  write(4, '', 1);
  expect(labels()).toEqual(['虎牢关', '粮仓']);
  CollectionArrModel.move(9, -1);
  expect(labels()).toEqual(['粮仓', '虎牢关']);
  reply('NET_COMM_COLLECTIONDELETE', { nResult: 1, arr: [{ nId: 9 }] });
  reply('NET_COMM_COLLECTIONDELETE', { nResult: -1, arr: [] });
  expect([labels(), told]).toEqual([
    ['虎牢关'], ['quenlor_data_99', 'quenlor_data_99_2', 'quenlor_data_100', 'quenlor_data_100_2', 'quenlor_data_100', 'quenlor_data_107', 'quenlor_data_107_2'],
  ]);
});

test.each([
  [0, 3, { page: 0, total: 0, shown: [] }], [8, 0, { page: 1, total: 2, shown: [0, 1, 2, 3, 4, 5, 6] }], [8, 2, { page: 2, total: 2, shown: [7] }],
  [7, 2, { page: 1, total: 1, shown: [0, 1, 2, 3, 4, 5, 6] }],
])('of %i places the page %i', (count, page, expected) => {
  expect(pageOf([...Array(count).keys()], page, 7)).toEqual(expected);
});
