/*
 * Checks the rule tables from the outside: a test saves raw entries under their names, then reads
 * getters and compares what the parser made of them. The modules are loaded anew before each test,
 * and entries are saved before the first read, because a table keeps whatever that read found.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Ini_Rules as Rules } from './Ini_Rules';

let Ini_Rules: typeof Rules;
let save: (name: string, document: unknown) => void;

/** Tables stay for the run: each test gets a run of its own. */
beforeEach(async () => {
  vi.resetModules();
  ({ Ini_Rules } = await import('./Ini_Rules'));
  // Must come after the reset, so that entries land in the same Resource instance that the fresh
  // Ini_Rules reads.
  const { Resource } = await import('./Resource');
  save = Resource.saveRes.bind(Resource);
});

test('a dictionary finds records by number and text, in rising order; the later of two wins, the list has both', () => {
  const [ten, nine, old, hundred] = [{ nType: 10, strName: 'a' }, { nType: '9' }, { nType: 100, strName: 'old' }, { nType: 100 }];
  save('prop', { props: { prop: [ten, nine, old, hundred] } });
  const { rulePropDict: dict, rulePropXml: all } = Ini_Rules;
  expect(Object.keys(dict)).toEqual(['9', '10', '100']);
  expect([dict[9], dict['100'], dict['constructor']]).toEqual([nine, hundred, undefined]);
  expect(all).toHaveLength(4);
  // List and dictionary are parsed separately, so equal records are different objects.
  expect(all[0]).not.toBe(dict[10]);
  expect(Ini_Rules.rulePropDict).toBe(dict);
});

test('a table of one record, and tables filed by two fields or by a list of levels', () => {
  save('vip', { vips: { vip: { nType: 135 } } });
  save('kingcity_upgrade', { datas: { kingcity: [{ nKind: 3, nLevel: 2 }] } });
  save('npc_task', { tasks: { task: [{ nID: 1, strLevel: '3_5_7' }, { nID: 2, strLevel: '5' }] } });
  expect(Ini_Rules.ruleVipDict[135]).toEqual({ nType: 135 });
  expect(Ini_Rules.ruleKingCityUpgradeDic['3_2']).toEqual({ nKind: 3, nLevel: 2 });
  const byLevel = Ini_Rules.ruleTaskNPCByLevelDict;
  // Both tasks name level 5, and the later one, 2, gets it; 9 is named by none.
  expect([3, 5, 7, 9].map((level) => byLevel[level]?.nID)).toEqual([1, 2, 1, undefined]);
});

test('a missing or broken entry is named in the log, and every other table works', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  save('arms', { wrong: 1 });
  save('fish', { fishs: { fish: [{ nName: '鲤鱼' }] } });
  // The getters run from left to right, which gives the log its order: "arms" lacks its root, then
  // "vip" was not saved at all.
  expect([Ini_Rules.ruleArmyXml, Ini_Rules.ruleVipDict[1], Ini_Rules.ruleFishXML[0].nName]).toEqual([[], undefined, '鲤鱼']);
  expect(log.mock.calls.flat().join()).toMatch(/"arms".*"vip"/);
  log.mockRestore();
});

test('the chosen server replaces the configuration of the archive', () => {
  save('config', { config: { version: 'a', charge: 'x' } });
  expect(Ini_Rules.ruleConfigXml.version).toBe('a');
  Ini_Rules.setConfig({ version: 'b' });
  expect(Ini_Rules.ruleConfigXml).toEqual({ version: 'b' });
});

test('a record with declared fields receives whole numbers, and the tags last used serve the next dictionary', async () => {
  const { ConfigParser } = await import('./ConfigParser');
  class Server {
    id = '';
    state = 1;
  }
  const servers = { xmls: { xml: { id: 7, state: '2.9', name: '洛阳' } } };
  expect(ConfigParser.objectToVoDict(servers, Server, 'id')[7]).toEqual({ id: 7, state: 2, name: '洛阳' });
  expect(ConfigParser.jsonToVoDict(undefined, Server, 'id')).toEqual({});
  ConfigParser.jsonToVoList({ datas: { award: [] } }, Server, 'datas', 'award');
  // No tags are passed here: "datas" and "award" are remembered from the jsonToVoList call above,
  // so the order of these calls matters. The missing state keeps its default of 1.
  expect(ConfigParser.objectToVoDict({ datas: { award: [{ id: 1 }] } }, Server, 'id')[1]).toEqual({ id: 1, state: 1 });
});
