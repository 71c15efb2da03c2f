import { EarlymorningModel } from '../../models/EarlymorningModel';
import type { EarlymorningReportVo } from '../../models/EarlymorningReportVo';
import { MapModel } from '../../models/MapModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { RuleRecords } from '../../rules/records';

type Fill = readonly [marker: string, value: string | number];
const goods = (good: 'nWood' | 'nRice' | 'nIron' | 'nGold') => (report: EarlymorningReportVo): Fill[] => [['XXXX', report[good]]];
const losses = (good: 'nWood' | 'nRice' | 'nIron' | 'nGold') => (report: EarlymorningReportVo): Fill[] => [['XXX', report.cityName], ['YYY', report[good]]];
const enemies = ({ nWarName, cityName }: EarlymorningReportVo): Fill[] => [['XXX', MapModel.instance.getNpcNameByLevel(Math.trunc(Number(nWarName)))], ['YYY', cityName]];

/** What the markers of each kind of memorial stand for. */
const FILLS: Readonly<Record<number, (report: EarlymorningReportVo) => Fill[]>> = {
  3: goods('nWood'), 4: goods('nRice'), 5: goods('nIron'), 6: goods('nGold'), 7: goods('nWood'), 8: goods('nRice'), 9: goods('nIron'), 10: goods('nGold'),
  11: ({ nGold }) => [['XXX', Math.floor(nGold / 10000)]],
  12: losses('nWood'), 13: losses('nRice'), 14: losses('nIron'), 15: losses('nGold'), 16: enemies, 17: enemies,
  18: ({ nWarName }) => [['XXX', nWarName]],
  19: ({ genName }) => [['XXX', genName]],
  20: ({ genName, propName }) => [['XXX', genName], ['YYY', propName]],
  21: ({ princessName, propName }) => [['XXX', princessName], ['YYY', propName]],
  22: ({ propName }) => [['YYY', propName]],
  23: ({ nWarName, nGold }) => [['XXX', nWarName], ['XXXXX', nGold]],
};

export const fill = (text: string, fills: readonly Fill[]): string => fills.reduce((line, [marker, value]) => line.replace(marker, () => String(value)), text);
const anyOf = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)];

/** The rules of the morning court. */
export class EarlyMorningManager {
  static readonly PRINCESS_GIFT = 21;
  static readonly NEW_GENERAL = 19;
  static readonly ADVICE = 24;
  static readonly WAR = 26;
  static readonly GEMS: readonly number[] = [20, 21, 22];

  /** What is said of a memorial. */
  static getEarlyMorningDesc(report: EarlymorningReportVo): string {
    const rule = Ini_Rules.ruleEarlymorningEvents[report.nEvent];
    if (!rule) return '';
    if (report.nEvent === this.ADVICE && rule.nGuide?.length) return anyOf(rule.nGuide);
    return fill(rule.desc, FILLS[report.nEvent]?.(report) ?? []);
  }

  /** The levels on which the player may declare war: as far as he has come on the map. */
  static getNPCArr(): RuleRecords['earlymorning_autowar'][] {
    const { maxOpenLevel, autowarLevel } = EarlymorningModel.instance;
    const all = Object.values(Ini_Rules.ruleEarlymorningAutoWar).filter((rule) => rule !== undefined);
    const reached = Ini_Rules.ruleEarlymorningAutoWar[Math.max(maxOpenLevel, autowarLevel)] ?? all[0];
    return all.filter(({ nSeq }) => Number(nSeq) <= Number(reached?.nSeq)).sort((a, b) => Number(a.nId) - Number(b.nId));
  }
}
