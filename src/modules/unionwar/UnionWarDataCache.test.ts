import { beforeEach, expect, it } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { LangPack2 } from '../../rules/LangPack2';
import { Resource } from '../../rules/Resource';
import { UnionWarDataCache } from './UnionWarDataCache';
import { UnionWarEventType } from './UnionWarEventType';

let cache: UnionWarDataCache;
const stages = (...open: number[]) => open.map((nOpen, i) => ({ nLevel: i + 1, nOpen, nRoomStatus: 0 })).reverse();
const member = (strName: string, nTopLv: number) => ({ strName, nTopLv, nImage: 1, nType: 2, nArms: 100 });
const fight = (strName: string, drop: object) => ({ strName, nArms1: 50, nNPC: 1, nArms2: 0, nDropType: 0, nDropEquip: 0, nResourceNum: 0, ...drop });

beforeEach(() => {
  cache = new UnionWarDataCache();
  UserInfoModel.strNickName = '我';
  LangPack2.config('"unionWarRoom_14"\n[]{name}[ left]\n');
  Resource.saveRes('battlealliance_task', { tasks: { task: [{ nID: 1402, nGenID: 9 }] } });
  Resource.saveRes('general_condition', { generals: { general: [{ nID: 9, nType: 9, strName: '吕布' }] } });
  cache.enterRoom({ strName: '我', arrGen: [5], arrField: [member('我', 3), member('甲', 1), member('乙', 2)] });
});

it.each([[[0, 0], 1], [[1, 1, 0, 1], 3], [[1, 1], 2], [[], 1]])('stages %j allow level %i', (open, level) => {
  cache.upInfo(1, stages(...open));
  expect(cache.maxLevel).toBe(level);
});

it('leaves behind who may not enter the new stage', () => {
  const said: string[] = [];
  GEventDispatcher.instance.addEventListener(UnionWarEventType.MSG_ROOM_CHAT, (text) => said.push(text), said);
  cache.room_lv(2);
  expect(cache.unionArr.map(({ strName }) => strName)).toEqual(['我', '乙']);
  expect(said).toEqual(['甲 left']);
});

it('fights a battle: the boss stands third, the ranking keeps what was captured, the next stage opens', () => {
  cache.upInfo(1, stages(1, 0, 0));
  cache.room_lv(2);
  cache.field_npc(['吕布', '兵', '卒', '将'].map((strName, nNPC) => ({ strName, nNPC, nType: 1, nArms: 10 })));
  expect(cache.fieldArr.map(({ strName }) => strName)).toEqual(['兵', '卒', '吕布', '将']);

  cache.fight_result(fight('乙', { nDropType: 77 }));
  cache.fight_result(fight('乙', { nDropType: 77, nResourceNum: 5 }));
  cache.fight_result(fight('乙', { nDropType: 18, nResourceNum: 900, nNPC: 0 }));
  expect(cache.killBossName).toBe('乙');
  cache.otherLevel('乙');
  cache.result([{ nRank: 0, strName: '乙', nArmy: 50 }, { nRank: 1, strName: '我', nArmy: 40 }]);
  cache.handleVictory(1);
  cache.reset_union();
  expect(cache.rankArr[0]).toMatchObject({ nPropArr: { 77: 6 }, nResourceNum: { 18: 900 } });
  expect([cache.maxLevel, cache.getUnionVo('我')?.nArms]).toEqual([3, 40]);
});

it('shows whoever has fallen with his new men in the next battle', () => {
  cache.fight_result({ ...fight('甲', {}), nArms1: 0, nArms2: 9 });
  cache.other_bubing('甲', 300);
  cache.field_npc([]);
  expect(cache.getUnionVo('甲')?.currentArms).toBe(300);
});
