import { announce } from '../../core/GEventDispatcher';
import { askForMap } from '../../models/askForMap';
import { CityArrModel } from '../../models/CityArrModel';
import { MarvelModel } from '../../models/MarvelModel';
import { BaseProxy } from '../../net/BaseProxy';
import { hint } from '../../ui/alerts/hints';
import { KingCityModel } from '../kingcity/KingCityModel';
import { UserInfoEventType } from '../userinfo/UserInfoEventType';

/** Free people of a city that has just been founded. */
const SETTLERS = 1000;

export class CityProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_MAPCREATCITY: ({ nCityId, nTerra, strName }) => {
        if (nCityId < 0) return hint(nCityId === -2 ? 'quenlor_data_5' : 'quenlor_data_5_2');
        CityArrModel.addCity({ nCityId, nTerra, strName, nPopulatSpare: SETTLERS });
        if (KingCityModel.instance.flag_creat_kingcity[nCityId]) {
          // The former main city gives up its grade before the new one gets its own.
          CityArrModel.setMainCity(nCityId);
          CityArrModel.upgradeKingCity(nCityId);
          MarvelModel.instance.setKingCityGenAdd();
        }
        announce(UserInfoEventType.NET_COMM_CITYINFO_REPLAY);
        askForMap();
      },
    });
  }
}
