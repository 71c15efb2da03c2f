import { expect, it } from 'vitest';
import { LangPack2 } from '../../rules/LangPack2';
import { gatherTexts } from '../../../tools/lang';
import { FightConst } from './FightConst';

it('knows the places, the troops and the effects of a battle', () => {
  LangPack2.config(gatherTexts().Language);
  const battle = FightConst.getInstance();
  const place = (dir: 1 | -1, pos: number) => {
    const { x, y, scale } = battle.getPosParam(dir, pos);
    return [Number(x.toFixed(2)), Number(y.toFixed(2)), scale];
  };
  expect([place(1, 0), place(-1, 0), place(1, 6), place(-1, 11)]).toEqual([[384.07, 15, 0.82], [57.19, 15, 0.82], [212.81, 230.27, 0.94], [384.07, 337.9, 1]]);

  const { armyParam } = battle;
  expect(armyParam.s_68).toMatchObject({ name: '冰冻', on: 3, count: 0, toDelay: 250, source: 'image/fight/tigerskill.png', sound: 'sk08' });
  expect(armyParam.g_40).toEqual({ ...armyParam.g_5, name: '仙·烛龙' });
  expect(armyParam.t25).toMatchObject({ name: '朱雀', num: 1, source: 'petRole_7514' });
  const named = Object.entries(armyParam).filter(([key, entry]) => /^[tsg]/.test(key) && entry.name);
  expect(named).toHaveLength(27 + 8 + 79 + 70);
});
