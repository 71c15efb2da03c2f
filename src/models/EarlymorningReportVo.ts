import { Ini_Rules } from '../rules/Ini_Rules';
import { itemName } from '../rules/names';
import { CityArrModel } from './CityArrModel';
import { GeneralArrModel } from './GeneralArrModel';
import { PrincessModel } from './PrincessModel';

export type EarlymorningReport = Pick<EarlymorningReportVo, 'nCity' | 'nEvent' | 'nGold' | 'nRice' | 'nWood' | 'nIron' | 'nProp' | 'nGen' | 'nWarName'>;

const GENERAL_EVENT = 19;

// Princesses who may appear in a story while the player has none.
const FIRST_PRINCESS = 2415;
const LAST_PRINCESS = 2428;

/** A case of the morning court, with the names that its story tells. */
export class EarlymorningReportVo {
  nCity = 0;
  nEvent = 0;
  nGold = 0;
  nRice = 0;
  nWood = 0;
  nIron = 0;
  nProp = 0;
  nGen = 0;
  nWarName = '';

  propName = '';
  cityName = '';
  /** The general who is given, else one of the player's, else anybody. */
  genName = '';
  nPrincess = 0;
  princessName = '';

  update(report: EarlymorningReport): void {
    const { nCity, nEvent, nGold, nRice, nWood, nIron, nProp, nGen, nWarName } = report;
    Object.assign(this, { nCity, nEvent, nGold, nRice, nWood, nIron, nProp, nGen, nWarName });
    this.propName = itemName(nProp);
    this.cityName = CityArrModel.getCityById(nCity)?.strName ?? '';
    const type = nGen > 0 && nEvent === GENERAL_EVENT ? nGen : (anyOf(GeneralArrModel.arrGenerals)?.nType ?? anyOf(Object.keys(Ini_Rules.ruleGeneralDict)));
    this.genName = (type !== undefined && Ini_Rules.ruleGeneralDict[type]?.strName) || '';
    this.nPrincess = anyOf(PrincessModel.instance.princessInfoArr)?.type ?? FIRST_PRINCESS + Math.floor(Math.random() * (LAST_PRINCESS - FIRST_PRINCESS + 1));
    this.princessName = Ini_Rules.rulePrincessDic[this.nPrincess]?.strName ?? '';
  }
}

function anyOf<T>(list: readonly T[]): T | undefined {
  return list[Math.floor(Math.random() * list.length)];
}
