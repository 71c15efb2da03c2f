import { expect, test } from 'vitest';
import { LangPack2 } from '../rules/LangPack2';
import { GeneralArrModel } from './GeneralArrModel';
import { GeneralData } from './GeneralData';
import { MapModel } from './MapModel';
import { serveRules } from './testing/rules';
import { UserInfoModel } from './UserInfoModel';

serveRules({
  dominate_world_npc: [{ nType: 1, nForces: '10', nWit: 2.9, nPower: 1, nCommand: 0, nSpeed: 4 }, { nType: 2, nForces: 100, nWit: 0, nPower: 0, nCommand: 0 }],
  npc_task: [{ nID: 1, strLevel: '47_48', strName: '神兽' }],
});
const map = MapModel.instance;

test('a large site answers on all of its nine cells', () => {
  map.setDidu(10, 20);
  const cells = [];
  for (let x = 8; x <= 12; x++) for (let y = 18; y <= 22; y++) if (map.isDidu(x, y)) cells.push([x, y]);
  expect([cells.length, cells[0], cells[8]]).toEqual([9, [9, 19], [11, 21]]);
  expect([map.getDiduPos(9, 21), map.getDiduPos(12, 20)]).toEqual([{ x: 10, y: 20 }, { x: 0, y: 0 }]);
  map.setAttTarget(11, 19);
  expect(map.isAttDiDu()).toBe(true);

  map.setKingCityShadow(10, 20, 80, '大鹏');
  expect([map.isBigPet(11, 19), map.isBigPetBottom(11, 19), map.isBigPetBottom(10, 20), map.getBigPetName(9, 19)]).toEqual([true, true, false, '大鹏']);
  map.setKingCityShadow(30, 20, 74);
  expect([map.isKingCityShadow(30, 20), map.isBigPet(30, 20)]).toEqual([true, false]);
  map.clearKingCityShadow(10, 20);
  expect([map.isKingCityShadow(11, 19), map.isKingCityShadow(30, 20)]).toEqual([false, true]);
  map.clearSites();
  expect([map.isDidu(10, 20), map.isKingCityShadow(30, 20)]).toEqual([false, false]);
});

test('each domination map gives the generals what it says, however often it comes', () => {
  const general = new GeneralData();
  GeneralArrModel.pushGeneral(general);
  UserInfoModel.strNickName = 'me';
  const mine = (nLevel: number, nKind: number) => ({ nLevel, nKind, strName: 'me' });
  const reply = { mapInfoArr: [mine(1300, 0), mine(1300, 2), { ...mine(1300, 1), strName: 'foe' }, mine(1301, 0), mine(1999, 0)] };
  map.setDomin(reply);
  map.setDomin(reply);
  expect([general.nForce, general.nWit, general.nPower, general.nCommand, general.nQuick]).toEqual([40, 8, 4, 0, 16]);
  map.setDomin({ mapInfoArr: [] });
  expect(general.nForce).toBe(0);
});

test('NPCs are named by their level', () => {
  LangPack2.config('"npc32"\n[巨象军团]\n\n');
  expect([40, 48, 26, 83, -1].map((level) => map.getNpcNameByLevel(level))).toEqual(['巨象军团', '神兽', '', '', '']);
});
