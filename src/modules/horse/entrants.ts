import { addStats, mapStats, type FiveStats } from '../../models/FiveStats';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { HorseArrModel } from '../../models/HorseArrModel';
import { HorseData } from '../../models/HorseData';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** A general who can go to a match, or the horse that he takes to the race. */
export interface Entrant {
  nId: number;
  nGenId: number;
  strName: string;
  nLevel: number;
  /** His likeness from head to foot. */
  picture: string;
  fForce: string;
  fWit: string;
  fPower: string;
  fCommand: string;
  fQuick: string;
}

const entrant = (who: Pick<Entrant, 'nId' | 'nGenId' | 'strName' | 'nLevel' | 'picture'>, stats: FiveStats, show: (value: number) => string): Entrant => {
  const [fForce, fWit, fPower, fCommand, fQuick] = stats.map(show);
  return { ...who, fForce, fWit, fPower, fCommand, fQuick };
};

/** In a race god equipment and wings do not count. */
function racer({ nId: nGenId }: GeneralData): Entrant | [] {
  const horse = HorseArrModel.getHorseByGen(nGenId);
  if (!horse) return [];
  const { nId, strName, nLevel, nType, bWater } = horse;
  const own: FiveStats = [horse.fForce, horse.fWit, horse.fPower, horse.fCommand, horse.fQuick];
  const stats = addStats(mapStats(own, (value) => value * (bWater ? 1 + HorseData.HORSE_ANGRY_ADD : 1)), horse.added(''));
  return entrant({ nId, nGenId, strName, nLevel, picture: `steed_${Ini_Rules.ruleHorseDict[nType]?.nHorsePic}` }, stats, (value) => value.toFixed(1));
}

const fighter = ({ nId, strName, nLevel, nType, nForce, nWit, nPower, nCommand, nQuick }: GeneralData): Entrant =>
  entrant({ nId, nGenId: nId, strName, nLevel, picture: `general_whole_${Ini_Rules.ruleGeneralDict[nType]?.nGenPic}` }, [nForce, nWit, nPower, nCommand, nQuick], (value) => String(Math.floor(value)));

const isAway = ({ nState }: GeneralData): boolean => nState === ConstantGlobal.GEN_STATE_CAMPAIGN;

/** Who of the current city can go to a match: those who are at their posts, and lead an army of their own. */
export const entrantsFor = (type: number): Entrant[] =>
  GeneralArrModel.getCurrentCityActionGens()
    .filter((general) => !isAway(general) && general.nAdjutantFlag !== 1)
    .flatMap((general) => (type === ConstantGlobal.MATCH_HORSE ? racer(general) : fighter(general)));

/** The text that says why nobody can. */
export function noneFor(type: number): string {
  if (type !== ConstantGlobal.MATCH_HORSE) return 'FieldModule7';
  return GeneralArrModel.getCurrentCityActionGens().some((general) => isAway(general) && HorseArrModel.getHorseByGen(general.nId)) ? 'HorseMatch_away' : 'HorseMatch_none';
}
