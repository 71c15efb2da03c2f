/*
 * Applies the server's replies about wings and god equipment to the models of the client. The info
 * list fills the two dictionaries; later replies change a piece in place, tell the hall or the
 * stable, and announce a refresh last, so that views read what is already changed. An upgrade sets
 * nStatus to 1 and enters the piece in dictTimerHorseSpecialEquip while time is left; the finish
 * reply sets it back to 0 and takes it out. Changes to hall and stable for wearing are made only
 * when the reply concerns the current city.
 */
import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { Logger } from '../../platform/Logger';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { HorseEventType } from '../horse/HorseEventType';
import { tellUsed } from '../prop/bag';
import { WingEquipEventType } from './WingEquipEventType';

/**
 * Texts for particular refusals, by nResult. Other values that are not above 0, such as 0 or -1,
 * get the general text in the handler.
 */
const PUT_ON_HORSE: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_189_2', [-3]: 'quenlor_data_366', [-4]: 'quenlor_data_366_1' };

/** Keeps the wings and the god equipment: who wears them, and their upgrades. */
export class WingEquipProxy extends BaseProxy {
  constructor() {
    super();
    const hall = Data_CommandingRoom.instance;
    const stable = Data_HorseRoom.instance;
    this.answer({
      NET_COMM_WING_EQUIP_INFO: ({ arr }) => {
        for (const { nId, nType, nLevel, nGenId, nHorseId, nStatus, nDelay } of arr) {
          const piece = new WingEquipData(nId, nType, nLevel, nGenId, nHorseId, nStatus, nDelay);
          // A type without a rule gives NaN, which equals nothing, so such a piece lands among the
          // wings.
          const isGodEquip = Number(Ini_Rules.rulePropDict[nType]?.nKind) === WingEquipData.PROP_KIND_GOD_EQUIP;
          WingEquipDictModel[isGodEquip ? 'dictHorseWing' : 'dictWing'][nId] = piece;
          // Pieces that are not being upgraded need no more. With 300 seconds left one goes to the
          // timers; with 0 its time has run out, so its completion is asked for at once.
          if (nStatus !== 1) continue;
          if (nDelay > 0) UserInfoModel.dictTimerHorseSpecialEquip[nId] = piece;
          else finish(nId);
        }
      },

      NET_COMM_GENERAL_TAKEON_WING: ({ nResult, nCity, nGenId, nEquipId }) => {
        if (nResult <= 0) return hint('quenlor_data_189_1');
        hint('Widget_EquipInterfaceItem_wing_7');
        wear(nGenId, nEquipId);
        if (nCity === city()) hall.wingTieUpResult(nGenId, nEquipId);
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
        announce(WingEquipEventType.GENERAL_WING_REFRESH);
      },
      NET_COMM_GENERAL_REPLACE_WING: ({ nResult, nCity, nGenId, nEquipId }) => {
        if (nResult <= 0) return hint('Widget_EquipInterfaceItem_wing_9');
        hint('Widget_EquipInterfaceItem_wing_8');
        // The old wing must be found before wear() runs, because wear() overwrites nWing. Without
        // a general the key is -1, which is also the mark for a wing that nobody wears.
        const old = WingEquipDictModel.dictWing[GeneralArrModel.getGeneralById(nGenId)?.nWing ?? -1];
        if (old) {
          // The old wing comes off in the hall before the new one is put on below.
          if (nCity === city()) hall.wingTieOffResult(nGenId, old.nId);
          old.nTieGen = -1;
        }
        wear(nGenId, nEquipId);
        if (nCity === city()) hall.wingTieUpResult(nGenId, nEquipId);
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
        announce(WingEquipEventType.GENERAL_WING_REFRESH, { equipId: nEquipId });
      },

      NET_COMM_HORSE_TAKEON_WING_EQUIP: ({ nResult, nCity, nHorseId, nEquipId }) => {
        if (nResult <= 0) return hint(PUT_ON_HORSE[nResult] ?? 'quenlor_data_189_1');
        const piece = WingEquipData.getWingEquipDataByID(nEquipId);
        if (!piece) return;
        piece.nTieHorse = nHorseId;
        if (nCity === city()) stable.specialEquipTieUp(nHorseId, nEquipId);
        announce(HorseEventType.REFRESH_HORSE_VIEW);
      },
      NET_COMM_HORSE_TAKEOFF_WING_EQUIP: ({ nResult, nCity, nHorseId, nEquipId }) => {
        const piece = WingEquipData.getWingEquipDataByID(nEquipId);
        if (nResult <= 0 || !piece) return;
        piece.nTieHorse = -1;
        // The item spent on taking a piece off is deducted here, after success is certain; a
        // refusal has already returned.
        PropDictModel.propReduce(ConstantGlobal.PROP_XIEJIALING);
        if (nCity === city()) stable.specialEquipTieOff(nHorseId, nEquipId);
        announce(HorseEventType.REFRESH_HORSE_VIEW);
        Logger.trace('坐骑卸下翅膀/神剑成功');
      },

      // The second parameter holds the fields of the request, the first those of the reply.
      NET_COMM_WING_GOD_EQUIP_UPGRADE: ({ nResult, nCity, nEquipId, nDelay }, { id }) => {
        if (nResult <= 0) return hint('Quenlor_comm_upgrade_failure');
        const piece = WingEquipData.getWingEquipDataByID(nEquipId);
        if (!piece) return;
        piece.nStatus = 1;
        piece.nDelay = nDelay;
        if (nDelay > 0) UserInfoModel.dictTimerHorseSpecialEquip[nEquipId] = piece;
        if (piece.isOfHorse) stable.horseSpecialEquipUpgrade(nEquipId, nCity);
        else hall.generalWingEquipUpgrade(nEquipId, nCity);
        // An upgrade in another city is recorded in full above; just the message and the refresh
        // are left out.
        if (nCity !== city()) return;
        if (id) GlobalMessage.getInstance().showText(sentence('CommandingRoomUI_lblTip') + TimeUtils.getLen(nDelay));
        refresh(piece);
      },
      NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH: ({ nResult, nEquipId, nDelay }) => {
        const piece = WingEquipData.getWingEquipDataByID(nEquipId);
        // A refusal with time left on a known piece is no failure: it was asked too early. With
        // nResult 0 and nDelay 40 the piece goes back to the timers with 40 seconds; with nDelay 0
        // the failure is told.
        if (nResult <= 0 && (!piece || nDelay <= 0)) return hint('Quenlor_comm_upgrade_failure');
        if (!piece) return;
        piece.nDelay = nDelay;
        if (nResult <= 0) {
          UserInfoModel.dictTimerHorseSpecialEquip[nEquipId] = piece;
          return refresh(piece);
        }
        piece.nStatus = 0;
        // Taken out of the timers, or the finished piece would still stand there as one under way.
        delete UserInfoModel.dictTimerHorseSpecialEquip[nEquipId];
        if (piece.isOfHorse) stable.horseSpecialEquipUpgradeComplete(nEquipId);
        else hall.wingEquipUpgradeComplete(nEquipId);
        hint('Quenlor_comm_upgrade_success');
        refresh(piece);
      },
      NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC: ({ nResult, nEquipId, nProp, nNum, nDelay }, { prop }) => {
        if (nResult <= 0) return hint('quenlor_data_16');
        tellUsed(prop, nNum);
        // The items are spent as soon as the reply is good, so they are deducted before the piece
        // is looked up; an unknown piece must not keep the stock too high.
        PropDictModel.propReduce(nProp, nNum);
        const piece = WingEquipData.getWingEquipDataByID(nEquipId);
        if (!piece) return;
        piece.nDelay = nDelay;
        // Only a piece of a horse is completed from here when no time is left. A general's wing
        // just gets its new delay and a refresh.
        if (piece.isOfHorse && nDelay <= 0) {
          delete UserInfoModel.dictTimerHorseSpecialEquip[nEquipId];
          finish(nEquipId);
        }
        refresh(piece);
      },
    });
  }
}

/**
 * Read at each call, so that a reply is compared with the city that is current when it arrives.
 */
const city = (): number => UserInfoModel.objCity.nId;

/**
 * The answer comes back to the finish handler above, which closes the upgrade or puts the piece
 * back under the timer.
 */
const finish = (id: number): void => ask('NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH', { id });

/**
 * Ties both ends, the general to the wing and the wing to the general. Each end is set if it is
 * known, so a missing one does not stop the other.
 */
function wear(generalId: number, wingId: number): void {
  const general = GeneralArrModel.getGeneralById(generalId);
  if (general) general.nWing = wingId;
  const wing = WingEquipDictModel.dictWing[wingId];
  if (wing) wing.nTieGen = generalId;
}

function refresh(piece: WingEquipData): void {
  announce(piece.isOfHorse ? HorseEventType.REFRESH_HORSE_VIEW : GeneralEventType.REFRESH_GENERAL_VIEW);
}
