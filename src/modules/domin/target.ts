import type { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { bonusOf, duration, heldFor, isHeld, traitOf, truce, yieldOf, type DominCityInfo } from './cities';

/** A city that can be attacked, and what its lord has there. */
export interface Target {
  city: DominCityInfo;
  genAtt?: number;
  armNum?: number;
}

const GIFTS = ['npcAlert_lbl2', 'npcAlert_lbl3', 'npcAlert_lbl4', 'npcAlert_lbl5', 'npcAlert_lbl6', 'npcAlert_lbl7'];

/** What is told of it, line by line: of a free one what it gives, of another who holds it and how. */
export function reportOn({ city, genAtt = 0, armNum = 0 }: Target): string[] {
  const { nLevel, nKind, strName } = city;
  const { amount, resource } = yieldOf(nLevel, nKind);
  const gift = GIFTS[traitOf(nLevel)];
  if (!isHeld(city)) return gift ? [sentence('npcAlert_lbl1', sentence(gift), resource, amount)] : [];
  const state = truce(city) > 0 ? `${sentence('DominCityAlert_8')} ${duration(truce(city))}` : sentence('command_7');
  const facts: [caption: string, told: string | number][] = [
    ['DominCityAlert_2', strName], ['DominCityAlert_5', heldFor(city)], ['DominCityAlert_3', genAtt], ['DominCityAlert_6', `${resource}×${amount}${sentence('npcAlert_lbl_2')}`],
    ['DominCityAlert_4', armNum], ['Domin_NoWar_7', bonusOf(nLevel, nKind)], ['DominCityAlert_7', state],
  ];
  return facts.map(([caption, told]) => `${sentence(caption).replace(/[:：].*/s, '')}：${told}`);
}

/** Peace that was bought keeps everybody out. */
export const isOpenTo = ({ city }: Target): boolean => !isHeld(city) || truce(city) < 0;

/** Who stands in the formation of the current city with soldiers, and is neither out nor somebody's adjutant. */
export const readyToMarch = ({ nState, nAdjutantFlag, nArmsNum, nCity, nPos }: GeneralData): boolean =>
  nState < C.GEN_STATE_CAMPAIGN && nAdjutantFlag !== 1 && nArmsNum > 0 && nCity === UserInfoModel.objCity.nId && nPos > -1;
