import { announce } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { Adjutant } from '../../models/Adjutant';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Asked, Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { AdjutantEventType } from './AdjutantEventType';

/** Appoints adjutants and dismisses them. */
export class AdjutantProxy extends BaseProxy {
  static override get instance(): AdjutantProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.hand(AdjutantEventType.UPDATE_ADJUTANT_SELECT_ITEM, NetCmd.NET_COMM_ADJUTANT_SELECT_CITY);
    this.answer({
      NET_COMM_ADJUTANT_ADORN: (reply, { assistId }) => {
        const general = GeneralArrModel.getGeneralById(assistId ?? 0);
        if (!general || reply.genId <= 0) return hint('quenlor_data_249_3');
        appoint(general, reply);
        if (reply.cityId === UserInfoModel.objCity.nId) ask('NET_COMM_GENERAL_MAIN_INFO');
        refresh();
        hint('QuenlorInclud_adjutant_1');
      },
      NET_COMM_ADJUTANT_UNLOAD: ({ genId, propertyType }) => {
        if (genId <= 0) return hint('quenlor_data_249_3');
        Data_CommandingRoom.instance.adjutantUnload(genId, slotOf(propertyType));
        hint('QuenlorInclud_adjutant_2');
        refresh();
      },
      NET_COMM_ADJUTANT_OPEN: (reply) => {
        if (reply.nGenId <= 0) return hint('quenlor_data_249_3');
        Data_CommandingRoom.instance.adjutantOpen(reply);
        hint('QuenlorInclud_adjutant');
        announce(AdjutantEventType.REFRESH_ADJUTANT);
      },
    });
  }

  /** His general may be in another city than the player. */
  whereHeIs(asked: Asked<'NET_COMM_ADJUTANT_UNLOAD'>): boolean {
    asked.city = GeneralArrModel.getGeneralById(asked.tieGen)?.nCity;
    return true;
  }

  /** He resigns: first his main general's soldiers go home, then the army asks for his dismissal. */
  adjutant_tieoff({ gId, cityId }: { gId: number; cityId: number }): void {
    ask('NET_COMM_SOLDIERDISSOLVE', { city: cityId, id: gId });
  }
}

const slotOf = (bit: number): number => Math.round(Math.log2(bit)) + 1;

function refresh(): void {
  announce(AdjutantEventType.REFRESH_ADJUTANT);
  announce(GeneralEventType.REFRESH_GENERAL_VIEW);
}

function appoint(general: GeneralData, { cityId, genId, propertyType, added, addedArm }: Reply<'NET_COMM_ADJUTANT_ADORN'>): void {
  const { nId: id, nCity: nCityId, nType: type, strName: name } = general;
  const adjutant = Object.assign(new Adjutant(), { id, nCityId, type, name, cityId, genId, propertyType: slotOf(propertyType), added, addedArm });
  AdjutantDictModel.dictAdjutant[type] = adjutant;
  Object.assign(general, { nGenId: genId, nGenCity: cityId, nAddNum: added, nAddType: propertyType, nAssistArm: addedArm, nAdjutantFlag: 1 });
  Object.assign(GeneralArrModel.getGeneralById(genId) ?? {}, { nAdjutantFlag: 0 });
  Data_CommandingRoom.instance.adjutantAdorn(adjutant);
}
