import { announce } from '../../core/GEventDispatcher';
import { Logger } from '../../platform/Logger';
import { PracticeEventType } from '../../modules/practice/PracticeEventType';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Adjutant } from '../Adjutant';
import { AdjutantDictModel } from '../AdjutantDictModel';
import { noStats, oneStat } from '../FiveStats';
import { GeneralArrModel } from '../GeneralArrModel';
import { PropDictModel } from '../PropDictModel';
import { knownGeneral } from './general';
import type { GeneralRecord } from './roster';

/** What the last list of generals says that each adjutant gives, by general type. */
export const adjutantAddMap: Record<number, number> = {};
/** The cities whose practice was last asked for on behalf of adjutants. */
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
      id: record.nId, nCityId: record.nCity, genId: record.nGenId, type: record.nType, name: record.strName,
      propertyType: slotOf(record.nAddType), added: record.nAddNum, addedArm: record.nAssistArm,
      nForces: record.nForce, nPower: record.nPower, nWit: record.nWit, nSpeed: record.nQuick, nCommand: record.nCommand,
      nLevel: record.nLevel, nArmnum: record.nArmsNum, nArmtype: record.nArmType,
    });
    AdjutantDictModel.dictAdjutant[adjutant.type] = adjutant;
    adjutantAddMap[adjutant.type] = adjutant.added;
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

/** An adjutant takes his slot if that is free. After a list of generals he gives what the list says. */
export function adjutantAdorn(adjutant: Adjutant, fromReply = false): void {
  const { type, propertyType, genId } = adjutant;
  const general = GeneralArrModel.getGeneralById(genId);
  if (general?.adjutants[propertyType] !== -1) return;
  general.adjutants[propertyType] = type;
  general.giveArms(`adjutant ${propertyType}`, adjutant.addedArm);
  if (fromReply) adjutant.added = adjutantAddMap[type] ?? adjutant.added;
  general.give(`adjutant ${propertyType}`, adjutant.tied ? noStats() : oneStat(((propertyType - 1) % 5) + 1, adjutant.added));
  adjutant.tied = false;
}

/** An adjutant leaves his slot; his main general's troops are dismissed. */
export function adjutantUnload(generalId: number, slot: number): void {
  PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
  const general = knownGeneral(generalId);
  const adjutant = general && AdjutantDictModel.getAdjutantByType(general.adjutants[slot]);
  if (!adjutant) return;
  general.giveArms(`adjutant ${slot}`, 0);
  general.give(`adjutant ${slot}`, noStats());
  general.adjutants[slot] = -1;
  general.nArmsNum = general.nArmType = 0;
  delete AdjutantDictModel.dictAdjutant[adjutant.type];
  for (const other of GeneralArrModel.arrGenerals) {
    if (other.nType === adjutant.type) Object.assign(other, { nAdjutantFlag: 0, nGenId: 0, nGenCity: 0, nAddType: 0, nAddNum: 0, nAssistArm: 0 });
  }
}

export function updateAdjutant(fromReply = false): void {
  for (const adjutant of Object.values(AdjutantDictModel.dictAdjutant)) adjutantAdorn(adjutant, fromReply);
}

/** Asks for the practice in those cities from which adjutants serve elsewhere. */
export function collectAdjutantPracticeInfos(): void {
  const afar = Object.values(AdjutantDictModel.dictAdjutant).filter(({ genId, nCityId }) => {
    const main = GeneralArrModel.getGeneralById(genId);
    return main && main.nCity !== nCityId;
  });
  adjutantCitys.splice(0, Infinity, ...new Set(afar.map((adjutant) => adjutant.nCityId)));
  for (const nCity of adjutantCitys) announce(PracticeEventType.NET_COMM_PRACTICE_INFO_REQUEST, { nCity });
}
