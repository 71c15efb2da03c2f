import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { GeneralDataCache } from './GeneralDataCache';

/** The general whom the windows show: he who was chosen, before that the first of the city. */
export function currentGeneral(): GeneralData | undefined {
  const cache = GeneralDataCache.instance;
  const [first] = cache.currentGenId ? [] : GeneralArrModel.getCurrentCityActionGens();
  if (first) cache.addCurrentGeneral(first.nId, first.nPos);
  return GeneralArrModel.getGeneralById(cache.currentGenId);
}
