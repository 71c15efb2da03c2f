import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { adjutantGift } from '../../rules/adjutants';
import { Ini_Rules } from '../../rules/Ini_Rules';

type Offered = Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>['arr'][number];
/** Somebody who could serve, with what he would add to the attribute of the slot, and to the soldiers. */
export type Candidate = Offered & { added: number; addedArm: number };

const STATS = ['nForce', 'nWit', 'nPower', 'nCommand', 'nQuick'] as const;

/** In his own city only those who rest can serve; from another one everybody who is offered. */
export function candidatesFor(main: GeneralData, slotType: number, { cityId, arr }: Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>): Candidate[] {
  const free = arr.filter(({ nGenId, nPos }) => nGenId !== main.nId && (cityId !== UserInfoModel.objCity.nId || nPos < 0));
  const attribute = (slotType - 1) % 5;
  return free.map((offered) => {
    const practice = Ini_Rules.ruleGeneralPracticeDic[GeneralArrModel.getGeneralById(offered.nGenId)?.practiceLevel ?? 0];
    const addedArm = Math.trunc(Ini_Rules.ruleGenExpDict[offered.nLevel]?.nAssistArm ?? 0) + Math.trunc(practice?.nAssistArm ?? 0);
    return { ...offered, added: adjutantGift(attribute, offered[STATS[attribute]], main.before(slotType)), addedArm };
  });
}
