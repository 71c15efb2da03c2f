import { beforeEach, expect, it } from 'vitest';
import { CityArrModel } from '../../models/CityArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { LangPack2 } from '../../rules/LangPack2';
import { Resource } from '../../rules/Resource';
import { NoticeManager } from './NoticeManager';
import { Notice_Contact_ArmFinish, Notice_Contact_GenLv } from './Notice_Contact';
import { Notice_Roll_FreeDown, Notice_Roll_FreeUp, Notice_Roll_Rice } from './Notice_Roll';

beforeEach(() => {
  LangPack2.config(`
"Notice_Roll_Rice"
[no rice]
"Notice_Roll_FreeUp"
[idle]
"Notice_Roll_FreeDown"
[busy]
"Notice_Contact_WarWarning_getNotice"
[]{enemy}[ comes]
"Notice_Contact_BuildLv_getNotice_1"
[]{general}[ reached ]{level}
"Notice_Contact_ArmFinish"
[in ]{city}[ came ]{num}[ of ]{type}[.]
`);
});

it.each([
  [10, 1000, 300, 'idle'],
  [0, 1000, 100, 'no rice'],
  [10, 1000, 10, 'busy'],
  [10, 0, 5, 'idle'],
  [10, 0, 0, ''],
  [0, 0, 0, ''],
])('with %i rice and %i people, %i of them idle, the city says "%s"', (nRice, nPopulation, nPopulatSpare, said) => {
  Object.assign(UserInfoModel.objCity, { nRice, nPopulation, nPopulatSpare });
  const notices = [new Notice_Roll_Rice(), new Notice_Roll_FreeUp(), new Notice_Roll_FreeDown()];
  expect(notices.map((notice) => notice.getNotice()).join('')).toBe(said);
});

it('tells of every fifth level of a general', () => {
  const general = new GeneralData();
  general.nId = 7;
  general.strName = '赵云';
  GeneralArrModel.arrGenerals = [general];
  const at = (level: number): string => {
    general.nLevel = level;
    return new Notice_Contact_GenLv().getNotice(7);
  };
  expect([0, 10, 11].map(at)).toEqual(['', '赵云 reached 10', '']);
  expect(new Notice_Contact_GenLv().getNotice(8)).toBe('');
});

it('names recruited soldiers only when it knows them', () => {
  Resource.saveRes('arms', { arms: { arm: [{ nType: 2, strName: '弓兵' }] } });
  CityArrModel.addCity({ nCityId: 4097, strName: '洛阳' });
  const notice = new Notice_Contact_ArmFinish();
  expect(notice.getNotice(4097, 2, 300)).toBe('in 洛阳 came 300 of 弓兵.');
  expect([notice.getNotice(4097, 9, 300), notice.getNotice(1, 2, 300)]).toEqual(['', '']);
});

it('tells what has happened first, and what is wrong in the city in turn', () => {
  Object.assign(UserInfoModel.objCity, { nRice: 0, nPopulation: 2, nPopulatSpare: 1 });
  const notices = new NoticeManager();
  notices.addTopEvent('a general');
  for (const enemy of ['Cao', 'Sun']) notices.checkRollWarWarning(enemy);
  notices.addPriorityEvent('a building', true);
  const next = (): string | undefined => notices.getNotice()?.item;
  expect([next(), next(), next()]).toEqual(['a building', 'a general', 'Cao comes']);
  notices.checkRollWarWarning('Liu');
  expect([next(), next(), next()]).toEqual(['idle', 'no rice', 'idle']);
});
