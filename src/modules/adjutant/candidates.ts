import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';

type Offered = Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>['arr'][number];
/** Somebody who could serve, with what he would add to the attribute of the slot, and to the soldiers. */
export type Candidate = Offered & { added: number; addedArm: number };

/** By slot type: the attribute, the share of it that he gives, and of what he has more than his main general. */
const SHARES = [
  ['nForce', C.FORCEADJUTANT_ADDED, C.FORCEADJUTANT_EXTRA], ['nWit', C.BOOKADJUTANT_ADDED, C.BOOKADJUTANT_EXTRA], ['nPower', C.GROCERYADJUTANT_ADDED, C.GROCERYADJUTANT_EXTRA],
  ['nCommand', C.ARMORADJUTANT_ADDED, C.ARMORADJUTANT_EXTRA], ['nQuick', C.SHOESADJUTANT_ADDED, C.SHOESADJUTANT_EXTRA],
] as const;

/** Force is compared with its fraction, everything else without. */
export function propertiesAdded(slotType: number, candidate: Pick<Offered, (typeof SHARES)[number][0]>, main: Pick<GeneralData, (typeof SHARES)[number][0]>): number {
  const [stat, base, extra] = SHARES[(slotType - 1) % 5] ?? SHARES[0];
  const [own, his] = [candidate[stat], stat === 'nForce' ? main[stat] : Math.trunc(main[stat])];
  const part = (value: number, share: number): number => Math.trunc((value * Math.round(100 * share)) / 100);
  return part(own, base) + (own > his ? part(own - his, extra) : 0);
}

/** The server offers them without what gear and much else gives them here. */
const strengthsOf = ({ nForce, nWit, nPower, nCommand, nQuick }: GeneralData) => ({ nForce, nWit, nPower, nCommand, nQuick });

/** In his own city only those who rest can serve; from another one everybody who is offered. */
export function candidatesFor(main: GeneralData, slotType: number, { cityId, arr }: Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>): Candidate[] {
  const free = arr.filter(({ nGenId, nPos }) => nGenId !== main.nId && (cityId !== UserInfoModel.objCity.nId || nPos < 0));
  return free.map((stranger) => {
    const known = GeneralArrModel.getGeneralById(stranger.nGenId);
    const offered = known ? { ...stranger, ...strengthsOf(known) } : stranger;
    const practice = Ini_Rules.ruleGeneralPracticeDic[known?.practiceLevel ?? 0];
    const addedArm = Math.trunc(Ini_Rules.ruleGenExpDict[offered.nLevel]?.nAssistArm ?? 0) + Math.trunc(practice?.nAssistArm ?? 0);
    return { ...offered, added: propertiesAdded(slotType, offered, main), addedArm };
  });
}
