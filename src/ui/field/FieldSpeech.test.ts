import { expect, test, vi } from 'vitest';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { getCanPeakEnemy, getSpeakLanguage } from './FieldSpeech';

test('only who stands idle speaks, and each line of his occasion has its turn', () => {
  const armies = [{ isIdle: false, isSpeak: false }, { isIdle: true, isSpeak: true }, { isIdle: true, isSpeak: false }];
  expect([getCanPeakEnemy(armies), getCanPeakEnemy(armies.slice(0, 2))]).toEqual([armies[2], undefined]);
  vi.spyOn(Ini_Rules, 'ruleGenSpeechXml', 'get').mockReturnValue([[100, 'a'], [101, 'x'], [100, 'b'], [100, 'c']].map(([nType, strContent]) => ({ nType, strContent })) as never);
  const random = vi.spyOn(Math, 'random');
  const said = [0.2, 0.5, 0.9].map((u) => {
    random.mockReturnValue(u);
    return getSpeakLanguage(100);
  });
  expect([said, getSpeakLanguage(102)]).toEqual([['a', 'b', 'c'], '']);
});
