import { ArmyData } from './ArmyData';
import { ArmyDictModel } from './ArmyDictModel';
import { GeneralArrModel } from './GeneralArrModel';

export const armyOf = (type: number): ArmyData => (ArmyDictModel.dictArmy[type] ??= new ArmyData());

/** Free soldiers of the city join a general, of the kind that he led last. */
export function supply(generalId: number, soldiers: number): void {
  const general = GeneralArrModel.getGeneralById(generalId);
  if (!general) return;
  armyOf(general.nDieArmType).nFree -= soldiers;
  general.nArmsNum += soldiers;
  general.nArmType = general.nArmsNum > 0 ? general.nDieArmType : 0;
}
