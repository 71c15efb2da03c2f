import { expect, it } from 'vitest';
import { LangPack2 } from '../../rules/LangPack2';
import { Resource } from '../../rules/Resource';
import { FightBattleType } from './FightBattleType';
import { FightDataCache } from './FightDataCache';

it('names a battle by its kind, and keeps the last name when it knows none', () => {
  LangPack2.config('"GuoZhan"\n[war of gods]\n"TaskForceName"\n[]{city}[ contested]\n');
  Resource.saveRes('battle_task', { tasks: { task: [{ nID: 1001, nLevel: 104, strName: '虎牢关' }] } });
  Resource.saveRes('alliance_war_task', { tasks: { task: [{ nID: 3, strName: '长安' }] } });
  const cache = FightDataCache.instance;
  const named = (kind: number) => {
    cache.setFightNameByType(kind);
    return [cache.currentType, cache.battleName];
  };
  expect(named(104)).toEqual([FightBattleType.TYPE_BATTLE, '虎牢关']);
  expect(named(300)).toEqual([FightBattleType.TYPE_ROMA, '虎牢关']);
  expect(named(203)).toEqual([FightBattleType.TYPE_MINGCHENG, '长安 contested']);
  expect(named(299)).toEqual([FightBattleType.TYPE_MINGCHENG, '长安 contested']);
  expect(named(2599)).toEqual([FightBattleType.TYPE_COMPETE, 'war of gods']);
  expect(named(7)).toEqual([0, '']);
});
