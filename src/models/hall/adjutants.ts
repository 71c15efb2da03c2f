import { Logger } from '../../platform/Logger';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Adjutant } from '../Adjutant';
import { AdjutantDictModel } from '../AdjutantDictModel';
import { ask } from '../ask';
import { noStats } from '../FiveStats';
import { GeneralArrModel } from '../GeneralArrModel';
import { PropDictModel } from '../PropDictModel';
import { UserInfoModel } from '../UserInfoModel';
import { knownGeneral } from './general';
import type { GeneralRecord } from './roster';

/** The cities that were last asked about on behalf of adjutants. */
export const adjutantCitys: number[] = [];

/** Files those of the server's list who serve another general. */
export function getAdjutant(records: readonly GeneralRecord[]): void {
  for (const record of records) {
    const filed = AdjutantDictModel.getAdjutantByType(record.nType);
    if (!record.nGenId || record.nGenId <= 0) {
      if (filed?.id === record.nId) delete AdjutantDictModel.dictAdjutant[record.nType];
      continue;
    }
    const adjutant = Object.assign(new Adjutant(), {
      id: record.nId, nCityId: record.nCity, genId: record.nGenId, cityId: record.nGenCity, type: record.nType, name: record.strName,
      propertyType: slotOf(record.nAddType), added: record.nAddNum, addedArm: record.nAssistArm,
      nForces: record.nForce, nPower: record.nPower, nWit: record.nWit, nSpeed: record.nQuick, nCommand: record.nCommand,
      nLevel: record.nLevel, nArmnum: record.nArmsNum, nArmtype: record.nArmType,
    });
    AdjutantDictModel.dictAdjutant[adjutant.type] = adjutant;
    Logger.debug('Adjutant', adjutant.type, adjutant.propertyType, adjutant.id, adjutant.name, adjutant.added, adjutant.addedArm);
  }
}

/** The server names a slot by its bit. */
const slotOf = (bit = 0): number => Math.round(Math.log2(bit)) + 1;

export function adjutantOpen(reply: { nGenId: number; nAddType: number; nPropNum: number }): void {
  const general = knownGeneral(reply.nGenId, reply.nAddType, reply.nPropNum);
  if (!general) return;
  general.nAdjutant |= reply.nAddType;
  PropDictModel.propReduce(ConstantGlobal.PROP_YGBH, reply.nPropNum);
}

/** An adjutant takes his slot if that is free, and gives what the server says, until something changes with one of the two. */
export function adjutantAdorn(adjutant: Adjutant): void {
  const { id, type, propertyType, genId, added, addedArm } = adjutant;
  const general = GeneralArrModel.getGeneralById(genId);
  if (general?.adjutants[propertyType] !== -1) return;
  general.adjutants[propertyType] = type;
  general.giveArms(`adjutant ${propertyType}`, addedArm);
  general.takeFrom(adjutant, added);
  GeneralArrModel.getGeneralById(id)?.propertiesChanged(propertyType);
}

/** All that strengthens the generals is known by now; the server's list of them had it in its figures already. */
export function believeAdjutants(): void {
  for (const adjutant of Object.values(AdjutantDictModel.dictAdjutant)) {
    const general = GeneralArrModel.getGeneralById(adjutant.id);
    if (general?.nAdjutantFlag) GeneralArrModel.getGeneralById(adjutant.genId)?.takeFrom(adjutant, general.nAddNum);
  }
}

/** An adjutant leaves his slot; his main general's troops are dismissed. */
export function adjutantUnload(generalId: number, slot: number): void {
  PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
  const general = knownGeneral(generalId);
  const adjutant = general && AdjutantDictModel.getAdjutantByType(general.adjutants[slot]);
  if (!adjutant) return;
  general.adjutants[slot] = -1;
  general.giveArms(`adjutant ${slot}`, 0);
  general.give(`adjutant ${slot}`, noStats());
  general.nArmsNum = general.nArmType = 0;
  delete AdjutantDictModel.dictAdjutant[adjutant.type];
  for (const other of GeneralArrModel.arrGenerals) {
    if (other.nType === adjutant.type) Object.assign(other, { nAdjutantFlag: 0, nGenId: 0, nGenCity: 0, nAddType: 0, nAddNum: 0, nAssistArm: 0 });
  }
}

export const updateAdjutant = (): void => Object.values(AdjutantDictModel.dictAdjutant).forEach(adjutantAdorn);

/** What adjutants give is reckoned from their practice and their meridians. Of his current city the player knows both. */
export function collectAdjutantPracticeInfos(): void {
  const afar = Object.values(AdjutantDictModel.dictAdjutant).filter(({ genId, nCityId }) => nCityId !== UserInfoModel.objCity.nId && GeneralArrModel.hasGeneralById(genId));
  adjutantCitys.splice(0, Infinity, ...new Set(afar.map((adjutant) => adjutant.nCityId)));
  for (const city of adjutantCitys) {
    ask('NET_COMM_PRACTICE_INFO', { city });
    ask('NET_COMM_VEIN_INFO', { city });
  }
}
