import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GEAR_PLACES } from '../../models/GearData';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import type { HorseData } from '../../models/HorseData';
import { PropDictModel } from '../../models/PropDictModel';
import { nextTraining } from '../../models/stable/training';
import { UserInfoModel } from '../../models/UserInfoModel';
import { HorseDataCache } from './HorseDataCache';

/** The horses of the generals at their posts in the current city, those of a general together. */
const ridden = (): HorseData[][] => GeneralArrModel.getCurrentCityActionGens().map(({ nId }) => HorseArrModel.arrHorses.filter(({ nGenId }) => nGenId === nId));

/** How many worn out pieces the horses who are at home carry. */
export const brokenHorseGear = (): number =>
  ridden()
    .flat()
    .filter(({ nState }) => nState !== HorseDataCache.HORSE_STATE_CAMPAIGN)
    .flatMap((horse) => GEAR_PLACES.map((place) => EquipmentDictModel.dictHorseEquip[horse[place]]))
    .filter((piece) => piece?.nEnduring === 0 && piece.nDurMax > 1).length;

/** The horses whose training can be paid for one after the other. Of gold there only has to be enough: none is taken. */
export function readyToTrain(): HorseData[] {
  let { nRice: rice } = UserInfoModel.objCity;
  const items = { ...PropDictModel.dictProp };
  return ridden().flat().filter((horse) => {
    const next = horse.nState === HorseDataCache.HORSE_STATE_NORMAL && nextTraining(horse);
    if (!next || next.rice > rice || next.gold > UserInfoModel.objCity.nGold) return false;
    const { item } = next;
    if (item && (items[item.type] ?? 0) < item.num) return false;
    rice -= next.rice;
    if (item) items[item.type] -= item.num;
    return true;
  });
}
