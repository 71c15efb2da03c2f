import { expect, test } from 'vitest';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { EarlymorningReportVo } from '../../models/EarlymorningReportVo';
import { serveRules } from '../../models/testing/rules';
import { EarlyMorningManager } from './EarlyMorningManager';

serveRules({
  earlymorning_events: [[3, '木XXXX'], [11, 'XXX万'], [12, 'XXX城失YYY'], [20, 'XXX献YYY'], [23, '破XXX得XXXXX'], [24, '好']].map(([nId, desc]) => ({ nId, desc })),
  earlymorning_autowar: [[3, 1, 1], [20, 2, 4], [9, 3, 2], [13, 4, 3]].map(([level, nId, nSeq]) => ({ strLevel: String(level), nId, nSeq })),
});

test.each([[3, '木7000'], [11, '1万'], [12, '许昌城失7000'], [20, '赵云献夜明珠'], [23, '破黄巾得19999'], [24, '好'], [99, '']])('memorial %i says %s', (nEvent, text) => {
  const report = Object.assign(new EarlymorningReportVo(), { nEvent, nWood: 7000, nGold: 19999, cityName: '许昌', genName: '赵云', propName: '夜明珠', nWarName: '黄巾' });
  expect(EarlyMorningManager.getEarlyMorningDesc(report)).toBe(text);
});

test('war is declared on levels that have opened, in the order of the list', () => {
  const levels = (open: number, declared: number) => {
    Object.assign(EarlymorningModel.instance, { maxOpenLevel: open, autowarLevel: declared });
    return EarlyMorningManager.getNPCArr().map(({ strLevel }) => strLevel);
  };
  expect([levels(9, 0), levels(3, 13), levels(20, 0)]).toEqual([['3', '9'], ['3', '9', '13'], ['3', '20', '9', '13']]);
});
