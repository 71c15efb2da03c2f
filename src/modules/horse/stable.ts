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

/** The horses that can be trained. Each general may spend all the rice of the city: the server sees who comes first. */
export function readyToTrain(): HorseData[] {
  const { nRice, nGold } = UserInfoModel.objCity;
  return ridden().flatMap((horses) => {
    let rice = nRice;
    return horses.filter((horse) => {
      const next = horse.nState === HorseDataCache.HORSE_STATE_NORMAL && nextTraining(horse);
      if (!next || next.rice > rice) return false;
      rice -= next.rice;
      return next.gold <= nGold && (!next.item || PropDictModel.bHavePorpNumByType(next.item.type) >= next.item.num);
    });
  });
}
