import { announce } from '../../core/GEventDispatcher';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import { sentence } from '../../rules/LangPack2';
import { hint, tell } from '../../ui/alerts/hints';
import { NpcTalkWnd } from '../../ui/alerts/NpcTalkWnd';
import { GeneralEventType } from './GeneralEventType';
import { setOut } from './match';

const TO_WAR = 'Dlg_Campaign_lblTitle1';
const TO_REST = 'generalvice3';
const MATCH: Readonly<Record<number, string>> = { [-8]: 'quenlor_data_96', [-9]: 'quenlor_data_96_2' };

/** Says where generals stand and who they are, and sends them to the matches. */
export const positions: Answers = {
  NET_COMM_GENERAL_EXCHANGE: ({ arr }) => {
    for (const { nGenId, nPos } of arr) {
      Data_HorseRoom.instance.horseLeave(nGenId);
      GeneralArrModel.updataGeneralPos(nGenId, nPos);
    }
    Data_CommandingRoom.instance.stoneChangeAll();
    announce(GeneralEventType.REFRESH_GENERAL_VIEW);
  },
  NET_COMM_GENERAL_ARMISTICE: ({ nResult, nGenId, nPos }) => {
    if (nResult <= 0) return hint('generalvice8', sentence(TO_WAR));
    const general = GeneralArrModel.getGeneralById(nGenId);
    if (general) goToWar(general, nPos);
    hint('generalvice7', sentence(TO_WAR));
    Data_CommandingRoom.instance.stoneChangeAll();
    announce(GeneralEventType.REFRESH_GENERAL_SCENE);
    announce(GeneralEventType.NET_COMM_GENERAL_ARMISTICE_REPLAY);
  },
  NET_COMM_GENERAL_STANDBY: ({ nResult, nGenId, nPos }) => {
    if (nResult <= 0) return hint('generalvice8', sentence(TO_REST));
    Data_HorseRoom.instance.removeHorse(nGenId);
    GeneralArrModel.updataGeneralPos(nGenId, nPos);
    hint('generalvice7', sentence(TO_REST));
    Data_CommandingRoom.instance.stoneChangeAll();
    announce(GeneralEventType.REFRESH_GENERAL_SCENE);
  },
  NET_COMM_GENERAL_STANDBY_EXCHANGE: ({ nResult, nStandbyGenId, nGenId }) => {
    if (nResult <= 0) return hint('generalvice8', sentence(TO_WAR));
    const [rested, fought] = [nStandbyGenId, nGenId].map((id) => GeneralArrModel.getGeneralById(id));
    Data_HorseRoom.instance.removeHorse(nGenId);
    if (rested && fought) {
      const front = fought.nPos;
      fought.nPos = rested.nPos;
      goToWar(rested, front);
    }
    Data_CommandingRoom.instance.stoneChangeAll();
    announce(GeneralEventType.REFRESH_GENERAL_SCENE);
    announce(GeneralEventType.NET_COMM_GENERAL_STANDBY_EXCHANGE_REPLAY);
    hint('generalvice7', sentence(TO_WAR));
  },

  NET_COMM_GENERALRENAME: ({ nGenId, strName, nPropType, nResult }) => {
    if (nResult < 0) return hint('quenlor_data_36');
    PropDictModel.propReduce(nPropType);
    Data_CommandingRoom.instance.genRename(nGenId, strName);
    announce(GeneralEventType.REFRESH_GENERAL_VIEW);
  },
  NET_COMM_GENERALDISMANTLE: ({ nGenId, nResult }) => {
    if (nResult === -5) return tell('quenlor_data_37_2');
    if (nResult === -100) return tell('quenlor_data_LockerPw');
    if (nResult <= 0) return hint('quenlor_data_37');
    Data_CommandingRoom.instance.dismantleGen(nGenId);
    Data_CommandingRoom.instance.stoneChangeAll();
    announce(GeneralEventType.REFRESH_GENERAL_VIEW);
  },
  NET_COMM_APPOINT_SKIPPER: ({ nGenId }) => {
    if (nGenId <= 0) return hint('quenlor_data_249_3');
    UserInfoModel.nTownGen = nGenId;
    hint('Quenlor_Included_Appoint');
  },
  NET_COMM_JIONMATCH: (reply) => {
    if (reply.nSrcCityId !== city()) return;
    if (reply.nResult > 0) {
      setOut(reply.nType, reply);
      speak('quenlor_data_51_4');
      announce(GeneralEventType.REFRESH_GENERAL_VIEW);
    } else if (MATCH[reply.nResult]) speak(MATCH[reply.nResult]);
    else hint('quenlor_data_51_3');
  },
};

const city = (): number => UserInfoModel.objCity.nId;
/** The counsellor says it, and expects no answer. */
const speak = (key: string): void => NpcTalkWnd.showMsg(sentence(key), { title: '', yesLabel: '' });

/** At the front his horse goes on with its training. */
function goToWar(general: GeneralData, pos: number): void {
  general.nPos = pos;
  const horse = general.nHorse > 0 && HorseArrModel.getHorseById(general.nHorse);
  if (horse) Data_HorseRoom.instance.rideHorse(horse);
}
