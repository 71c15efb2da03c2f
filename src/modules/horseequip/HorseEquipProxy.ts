/*
 * Answers the server's messages about horse equipment and keeps the dictionary of pieces in step
 * with them. A typical reply with nResult of 0 or less ends in a hint; otherwise the piece is
 * changed, Data_HorseRoom works out what that means for the horse, and reachRider passes the
 * change on to the rider. The views are told after that, so that they read the new state. Replies
 * that name a city touch riders and views only when it is the current one.
 */
import { announce } from '../../core/GEventDispatcher';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseEquipData } from '../../models/HorseEquipData';
import { PropDictModel } from '../../models/PropDictModel';
import { refreshPropItem } from '../../models/refreshPropItem';
import type { GearChange } from '../../models/stable/horse';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint, tell } from '../../ui/alerts/hints';
import { MusicPlayer } from '../../ui/sound/MusicPlayer';
import { allRepaired, dropped, repaired, sent } from '../equip/pieces';
import { HorseEventType } from '../horse/HorseEventType';
import { PropEventType } from '../prop/PropEventType';

type Texts = Readonly<Record<number, string>>;

/**
 * Hints for refused attempts to put a piece on. A result that is not listed, such as -1, falls
 * back to quenlor_data_189_1.
 */
const PUT_ON: Texts = { [-2]: 'quenlor_data_189_2', [-3]: 'quenlor_data_366', [-4]: 'quenlor_data_366_1' };

/** Keeps the equipment of the horses, carried or not. */
export class HorseEquipProxy extends BaseProxy {
  constructor() {
    super();
    const stable = Data_HorseRoom.instance;
    const pieces = EquipmentDictModel;
    this.answer({
      NET_COMM_HORSEEQUIP_HOLDING: ({ arr }) => {
        // Pieces are stored one by one under their id, so a piece already in the dictionary that
        // the reply does not name stays there.
        for (const e of arr) {
          pieces.dictHorseEquip[e.nId] = new HorseEquipData(
            e.nId, e.nType, e.nLv, e.nEnduring, e.nDurMax, e.nTieGen, e.nForce, e.nCombine, e.nHoleNum, e.nStoreArr,
          );
        }
        // Both updates wait until the loop is done, so they find every received piece in the
        // dictionary.
        stable.updateHorseEquipments();
        Data_CommandingRoom.instance.updateHorses();
      },

      NET_COMM_HORSEEQUIP_TIEUP: ({ nCity, nEquipId, nHorseId, nResult }) => {
        if (nResult <= 0) return hint(PUT_ON[nResult] ?? 'quenlor_data_189_1');
        const piece = pieces.dictHorseEquip[nEquipId];
        if (!piece) return;
        // A missing rule gives NaN, and NaN > 0 is false, so no item is deducted then.
        if (Number(Ini_Rules.ruleHorseEquipDict[piece.nType]?.nBind) > 0) PropDictModel.propReduce(ConstantGlobal.PROP_XUNMAGAOSHOU);
        piece.nTieHorse = nHorseId;
        // The tie is recorded for whatever city the reply names; the horse, its rider and the
        // views follow only for the current one.
        if (nCity !== city()) return;
        reachRider(stable.equipTieUp(nHorseId, nEquipId));
        announce(HorseEventType.REFRESH_HORSE_VIEW);
      },
      NET_COMM_HORSEEQUIP_TIEOFF: ({ nCity, nEquipId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_189_2' : 'quenlor_data_190_1');
        const piece = pieces.dictHorseEquip[nEquipId];
        if (!piece) return;
        // Read before the tie is cut, because equipTieOff still needs to know which horse loses
        // the piece.
        const horse = piece.nTieHorse;
        piece.nTieHorse = -1;
        if (nCity !== city()) return;
        reachRider(stable.equipTieOff(horse, nEquipId));
        announce(HorseEventType.REFRESH_HORSE_VIEW);
      },

      NET_COMM_HORSEEQUIP_DURCUT: ({ arr }) => {
        for (const { nEquipId, nEnduring } of arr) {
          const piece = pieces.dictHorseEquip[nEquipId];
          // Skips just this piece; a return would drop the rest of the list.
          if (!piece) continue;
          piece.nEnduring = nEnduring;
          // Wear from 5 to 4 changes only the stored number. Reaching 0 also goes to the stable
          // and the rider.
          if (nEnduring === 0) reachRider(stable.equipDurOff(piece.nTieHorse, nEquipId));
        }
      },
      NET_COMM_HORSEEQUIP_REPAIR: (reply) => {
        const { nEquipId, nResult } = reply;
        if (nResult === -3) return tell('quenlor_data_369');
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_189_2' : 'quenlor_data_192_1');
        const piece = pieces.dictHorseEquip[nEquipId];
        if (!piece) return;
        // The stable's part is passed as a callback, so repaired decides whether it runs.
        repaired(piece, reply, () => reachRider(stable.equipRepair(piece.nTieHorse, nEquipId)));
        announce(HorseEventType.REFRESH_HORSE_VIEW);
      },
      NET_COMM_HORSEEQUIP_ALLREPAIR: ({ nCity, arr, nResult }) => {
        if (nResult <= 0) return hint('quenlor_data_192_1');
        // One item is used up for each piece in the reply: 3 repaired pieces take 3.
        PropDictModel.propReduce(ConstantGlobal.PROP_XIULIBANSHOU, arr.length);
        // The stable handles the repair for any city, but its changes are passed to riders only
        // for the current one.
        const changes = stable.equipAllRepair(arr);
        if (nCity === city()) changes.forEach(reachRider);
        allRepaired(pieces.dictHorseEquip, arr);
        if (nCity === city()) announce(HorseEventType.REFRESH_HORSE_SCENE);
      },

      NET_COMM_HORSEEQUIP_DROP: ({ nEquipmentId, nResult }) => dropped(pieces.dictHorseEquip, nEquipmentId, nResult),
      NET_COMM_HORSEEQUIP_UPGRADE: ({ nResult, nEquipId }) => {
        // Only -1 has a hint of its own; other failures end silently on the next line.
        if (nResult === -1) hint('Quenlor_comm_upgrade_failure');
        if (nResult <= 0) return;
        stable.horseEquipUpgradeComplete(nEquipId);
        announce(HorseEventType.REFRESH_HORSE_EQUIP);
        hint('Quenlor_comm_upgrade_success');
      },
      NET_COMM_HORSEEQUIP_SEND: (reply) => sent(pieces.dictHorseEquip, reply),
      NET_COMM_HORSEEQUIP_RECEIVED: (e) => {
        // A received piece belongs to no horse yet, hence the -1, the same value that taking a
        // piece off writes to nTieHorse. Here nAdd fills the place that nForce has in the full
        // list.
        pieces.dictHorseEquip[e.nId] = new HorseEquipData(e.nId, e.nType, e.nLv, e.nEnduring, e.nDurMax, -1, e.nAdd, e.nCombine, e.nHoleNum, e.nStoreArr);
        refreshPropItem();
      },

      NET_COMM_HORSE_EQUIP_HOLE: ({ nEquipId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -10000 ? 'Quenlor_Included_dkz' : 'Quenlor_Included_horseequip_open_fail');
        stable.equipOpen(nEquipId);
        stonesChanged('Quenlor_Included_horseequip_open_success', 'stoneOpen');
      },
      NET_COMM_HORSE_EQUIP_TAKE_STONE: ({ nEquipId, nStoneType, nResult }) => {
        if (nResult <= 0) return hint(nResult === -90 ? 'Quenlor_Included_horseequip_inlay_nohole' : 'Quenlor_Included_horseequip_inlay_fail');
        stable.equipInlay(nEquipId, nStoneType);
        // The stone that was set leaves the stock. Taking one out, below, deducts PROP_JINGANGZUAN
        // instead.
        PropDictModel.propReduce(nStoneType);
        stonesChanged('Quenlor_Included_horseequip_inlay_success', 'stoneInlay');
      },
      NET_COMM_HORSE_EQUIP_TAKEOFF_STONE: ({ nEquipId, nStoneType, nResult }) => {
        if (nResult <= 0) return hint(nResult === -10000 ? 'Quenlor_Included_horseequip_takeoff_prop' : 'Quenlor_Included_horseequip_takeoff_fail');
        PropDictModel.propReduce(ConstantGlobal.PROP_JINGANGZUAN);
        stable.equipStoneTakeOff(nEquipId, nStoneType);
        stonesChanged('Quenlor_Included_horseequip_takeoff_success', 'stoneTakeOff');
      },
    });
  }
}

/**
 * A function and not a constant, so each reply is compared with the city that is current when it
 * arrives.
 */
const city = (): number => UserInfoModel.objCity.nId;

/** What a horse gains or loses, its rider does too. */
function reachRider(change: GearChange | null): void {
  // Null means there is nothing to pass on, so callers can hand over the stable's result
  // unchecked.
  if (change) Data_CommandingRoom.instance.attrChange(change);
}

/**
 * The common ending of the three stone replies. It has to run after the models are changed,
 * because it tells the views to refresh.
 */
function stonesChanged(text: string, sound: string): void {
  hint(text);
  announce(HorseEventType.REFRESH_HORSE_VIEW);
  announce(PropEventType.REFRESH_EQUIP_INLAY_VIEW);
  refreshPropItem();
  MusicPlayer.playEffect(sound);
}
