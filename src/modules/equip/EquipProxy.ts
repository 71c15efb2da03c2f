import { announce } from '../../core/GEventDispatcher';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { PropDictModel } from '../../models/PropDictModel';
import { refreshPropItem } from '../../models/refreshPropItem';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { isHorseGear } from '../../rules/gearLevels';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint, tell } from '../../ui/alerts/hints';
import { MusicPlayer } from '../../ui/sound/MusicPlayer';
import { GeneralEventType } from '../general/GeneralEventType';
import { gainPiece } from '../prop/bag';
import { PropEventType } from '../prop/PropEventType';
import { ShopEventType } from '../shop/ShopEventType';
import { EquipEventType } from './EquipEventType';
import { allRepaired, dropped, repaired, sent } from './pieces';

type Texts = Readonly<Record<number, string>>;

const PUT_ON: Texts = { [-2]: 'quenlor_data_189_2', [-3]: 'quenlor_data_189_3', [-4]: 'quenlor_data_189_4' };
const TAKE_OFF: Texts = { [-2]: 'quenlor_data_189_2', [-3]: 'quenlor_data_190_3' };

/** Keeps the equipment of the generals, worn or not. */
export class EquipProxy extends BaseProxy {
  constructor() {
    super();
    const pieces = EquipmentDictModel;
    this.answer({
      NET_COMM_EQUIPMENTHOLDINGLIST: ({ arr }) => {
        for (const e of arr) {
          pieces.dictEquipment[e.nId] = new EquipmentData(
            e.nId, e.nType, e.nEnduring, e.nDurMax, e.nTieGen, e.nLv, e.nForce, e.nWit, e.nPower, e.nCommand, e.nQuick,
            e.nCombine, e.nHoleNum, e.nStoreArr, e.nPos,
          );
        }
        Data_CommandingRoom.instance.updateEquipments();
      },

      NET_COMM_EQUIPMENTTIEUP: ({ nCity, nEquipId, nGenId, nResult, nPos }) => {
        if (nResult <= 0) return hint(PUT_ON[nResult] ?? 'quenlor_data_189_1');
        const piece = pieces.dictEquipment[nEquipId];
        if (!piece) return;
        if (isBinding(piece)) hint('quenlor_data_189');
        piece.nTieGen = nGenId;
        piece.nPos = nPos;
        if (nCity !== city()) return;
        Data_CommandingRoom.instance.genTieUpEquipment(nGenId, nEquipId, nPos);
        refreshGeneral();
      },
      NET_COMM_EQUIPMENTTIEOFF: ({ nCity, nEquipId, nResult }) => {
        if (nResult <= 0) return hint(TAKE_OFF[nResult] ?? 'quenlor_data_190_1');
        const piece = pieces.dictEquipment[nEquipId];
        if (!piece) return;
        if (isBinding(piece)) PropDictModel.propReduce(ConstantGlobal.PROP_XIEJIALING);
        if (nCity === city()) Data_CommandingRoom.instance.equipTieOffResult(piece.nTieGen, nEquipId);
        piece.nTieGen = piece.nPos = -1;
        refreshGeneral();
      },

      NET_COMM_EQUIPMENTDURCUT: ({ arr }) => {
        for (const { nEquipId, nEnduring } of arr) {
          const piece = pieces.dictEquipment[nEquipId];
          if (!piece) continue;
          piece.nEnduring = nEnduring;
          if (nEnduring === 0) Data_CommandingRoom.instance.equipDurOffResult(piece.nTieGen, nEquipId);
        }
      },
      NET_COMM_EQUIPMENTREPAIR: (reply) => {
        const { nCity, nEquipId, nResult } = reply;
        if (nResult === -3) return tell('quenlor_data_192_3');
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_189_2' : 'quenlor_data_192_1');
        const piece = pieces.dictEquipment[nEquipId];
        if (!piece) return;
        repaired(piece, reply, () => Data_CommandingRoom.instance.equipRepairResult(piece.nTieGen, nEquipId));
        if (nCity === city()) refreshGeneral();
        MusicPlayer.playEffect('equipRepair');
      },
      NET_COMM_EQUIP_ALLREPAIR: ({ nCity, arr, nResult }) => {
        if (nResult <= 0) return hint('quenlor_data_192_1');
        PropDictModel.propReduce(ConstantGlobal.PROP_XIULICHUI, arr.length);
        if (nCity === city()) Data_CommandingRoom.instance.equipAllRepair(arr);
        allRepaired(pieces.dictEquipment, arr);
        if (nCity === city()) announce(GeneralEventType.REFRESH_GENERAL_VIEW);
      },

      NET_COMM_EQUIPMENTDROP: ({ nEquipId, nResult }) => dropped(pieces.dictEquipment, nEquipId, nResult),
      NET_COMM_EQUIPMENT_UPGRADE: ({ nResult, nEquipId }) => {
        if (nResult === -1) hint('Quenlor_comm_upgrade_failure');
        if (nResult <= 0) return;
        Data_CommandingRoom.instance.equipUpgradeComplete(nEquipId);
        announce(GeneralEventType.REFRESH_GENERAL_EQUIP);
        hint('Quenlor_comm_upgrade_success');
      },
      NET_COMM_EQUIP_SEND: (reply) => sent(pieces.dictEquipment, reply),
      NET_COMM_EQUIP_RECEIVED: (e) => {
        pieces.dictEquipment[e.nId] = new EquipmentData(
          e.nId, e.nType, e.nEnduring, e.nDurMax, -1, e.nLv, e.fForce, e.fWit, e.fPower, e.fCommand, e.fQuick, e.nNum, e.nHoleNum, e.nStoreArr,
        );
        refreshPropItem();
      },

      NET_COMM_EQUIP_HOLE: ({ nEquipId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -10000 ? 'Quenlor_Included_dkc' : 'Quenlor_Included_equip_open_fail');
        Data_CommandingRoom.instance.equipOpen(nEquipId);
        stonesChanged('Quenlor_Included_equip_open_success', 'stoneOpen');
      },
      NET_COMM_EQUIP_TAKE_STONE: ({ nEquipId, nStoneType, nResult }) => {
        if (nResult <= 0) return hint(nResult === -90 ? 'Quenlor_Included_equip_inlay_nohole' : 'Quenlor_Included_equip_inlay_fail');
        Data_CommandingRoom.instance.equipInlay(nEquipId, nStoneType);
        PropDictModel.propReduce(nStoneType);
        stonesChanged('Quenlor_Included_equip_inlay_success', 'stoneInlay');
      },
      NET_COMM_EQUIP_TAKEOFF_STONE: ({ nEquipId, nStoneType, nResult }) => {
        if (nResult <= 0) return hint(nResult === -10000 ? 'Quenlor_Included_stonetakeoff_prop' : 'Quenlor_Included_stonetakeoff_fail');
        Data_CommandingRoom.instance.equipStoneTakeOff(nEquipId, nStoneType);
        PropDictModel.propReduce(ConstantGlobal.PROP_JINGANGCHUI);
        stonesChanged('Quenlor_Included_stonetakeoff_success', 'stoneTakeOff');
      },

      NET_COMM_FREE_MASTER: ({ nResult, nEquipId, nEquipType }) => {
        const drawn = credit(nResult, [{ nEquipType, nEquipId }]);
        if (drawn) UserInfoModel.nFreeMasterNum++;
        announce(EquipEventType.NET_COMM_FREE_MASTER_REPLAY, { result: nResult, tmp: drawn });
      },
      NET_COMM_MASTER: ({ nResult, arr }, { nNum: num = 1 }) => {
        // Each piece takes an ingot.
        const drawn = credit(nResult, arr, UserInfoModel.nMoney < num);
        if (drawn) {
          UserInfoModel.nMoney -= arr.length;
          announce(ShopEventType.REFRESH_MONEY);
        }
        announce(EquipEventType.NET_COMM_MASTER_REPLAY, { result: nResult, tmp: drawn });
      },
    });
  }
}

const city = (): number => UserInfoModel.objCity.nId;

/** What is bound comes off only with an item. */
const isBinding = ({ nType }: EquipmentData): boolean => Math.trunc(Number(Ini_Rules.ruleEquipmentDict[nType]?.nBind)) === 1;

function refreshGeneral(): void {
  announce(GeneralEventType.REFRESH_GENERAL_VIEW);
  announce(GeneralEventType.REFRESH_GENERAL_EQUIP);
}

function stonesChanged(text: string, sound: string): void {
  hint(text);
  refreshGeneral();
  announce(PropEventType.REFRESH_EQUIP_INLAY_VIEW);
  refreshPropItem();
  MusicPlayer.playEffect(sound);
}

/** Takes what the equipment master has drawn, which may be a plain item; nothing when there is no room for it. */
function credit(result: number, drawn: { nEquipType: number; nEquipId: number }[], isPoor = false): typeof drawn | undefined {
  if (result < 0) {
    hint(result === -1 || result === -4 ? 'Equitment_Master_10' : isPoor ? 'godhorse_3' : 'quenlor_data_249_3');
    return undefined;
  }
  for (const { nEquipType, nEquipId } of drawn) {
    if (nEquipId === -1 && !isHorseGear(nEquipType)) PropDictModel.propIncrease(nEquipType);
    else gainPiece(nEquipId, nEquipType);
  }
  return drawn;
}
