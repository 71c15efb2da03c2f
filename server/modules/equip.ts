/*
 * Answers a player's requests about his equipment: wearing it, repairing it, sending it away,
 * improving it and drawing new pieces. A handler looks the piece up by its id, refuses with a
 * negative nResult where a condition fails, and leaves the heavier work to the lords modules. A
 * worn piece carries its general's id in nTieGen and its place in nPos; both are set to -1 when it
 * comes off, and sending and mixing insist on that -1. Dropping, sending and mixing lose a piece
 * for good, so they ask isLocked about the password first.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { pigeonsFor } from '../../src/rules/gearLevels.ts';
import { mixEquipGoldBase } from '../../src/rules/mixing.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { bestFor, drop, equipRule, gain, giftOf, pieceOf, piecesOf } from '../lords/equipment.ts';
import { generalOf, give, nameOf, take } from '../lords/estate.ts';
import { breakOut, drill, inlay, MELTED, mix, raise, repair, repairAll, statOf } from '../lords/gear.ts';
import { announceGift } from '../lords/letters.ts';
import { isLocked } from '../lords/lock.ts';
import { levelOf } from '../lords/works.ts';
import { below } from '../world/chance.ts';

export default {
  NET_COMM_EQUIPMENTHOLDINGLIST: (player) => ({ arr: piecesOf(player) }),

  NET_COMM_EQUIPMENTTIEUP: (player, { city, equipId, genId, pos }) => {
    const piece = pieceOf(player, equipId);
    const general = generalOf(player, genId);
    const reply = { nCity: city, nEquipId: equipId, nGenId: genId, nPos: pos };
    if (!piece || !general) return { ...reply, nResult: -2 };
    const { nKind, nLevel } = equipRule(piece.nType);
    // The general's level must reach that of the piece. Places above 0 also need an awakening
    // level no lower than the piece's kind: a piece of kind 3 goes to place 1 only from awakening
    // level 3 on.
    if (general.nLevel < nLevel || (pos > 0 && general.nAwakenLevel < nKind)) return { ...reply, nResult: -3 };
    // General, place and kind together make one slot, and a slot holds one piece. The piece itself
    // is among those searched, so putting it on again where it already is gives -4 too.
    if (piecesOf(player).some((other) => other.nTieGen === genId && other.nPos === pos && equipRule(other.nType).nKind === nKind)) return { ...reply, nResult: -4 };
    Object.assign(piece, { nTieGen: genId, nPos: pos });
    return { ...reply, nResult: 1 };
  },
  NET_COMM_EQUIPMENTTIEOFF: (player, { city, equipId }) => {
    const piece = pieceOf(player, equipId);
    if (!piece || piece.nTieGen === -1) return { nCity: city, nEquipId: equipId, nResult: piece ? -3 : -2 };
    // The item is asked for only where the rule binds the piece, and only after the piece is known
    // to be worn, so that a refused request costs nothing.
    if (equipRule(piece.nType).nBind && !take(player, C.PROP_XIEJIALING)) return { nCity: city, nEquipId: equipId, nResult: -1 };
    Object.assign(piece, { nTieGen: -1, nPos: -1 });
    return { nCity: city, nEquipId: equipId, nResult: 1 };
  },

  NET_COMM_EQUIPMENTREPAIR: (player, { city, equipId, propType }) => {
    const piece = pieceOf(player, equipId);
    const nResult = piece ? repair(player, piece, propType, { kind: C.SCIENCETYPE_EQUIPMENTREPAIR, golden: C.PROP_HUANGJINCHUI, wear: equipRule(piece.nType).nWear }) : -2;
    // nEnduring is read once repair has returned, so the reply shows the piece as the repair left
    // it.
    return { nCity: city, nEquipId: equipId, nEnduring: piece?.nEnduring, nProp: propType, nResult };
  },
  NET_COMM_EQUIP_ALLREPAIR: (player, { city, assist }) => {
    // The comparisons bind tighter than the ===, so assist above 0 picks wearers whose own nPos is
    // negative, and otherwise the rest. Only pieces in place 0 are mended, on generals of this
    // city who are not on campaign.
    const here = piecesOf(player).filter(({ nTieGen, nPos }) => {
      const wearer = generalOf(player, nTieGen);
      return wearer?.nCity === city && wearer.nState !== C.GEN_STATE_CAMPAIGN && wearer.nPos < 0 === assist > 0 && !nPos;
    });
    return { nCity: city, ...repairAll(player, here, C.PROP_XIULICHUI) };
  },
  NET_COMM_EQUIPMENTDROP: (player, { equipId, password }) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nEquipId: equipId, nResult: -100 };
    return { nEquipId: equipId, nResult: drop(player, equipId) ? 1 : -2 };
  },
  NET_COMM_EQUIP_SEND: (player, { equipId, nickname, password }, accounts) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nResult: -100, nEquipId: equipId };
    const recipient = accounts.byNickname(nickname);
    const piece = pieceOf(player, equipId);
    if (!recipient || recipient === player) return { nResult: -68, nEquipId: equipId };
    // The price follows the stat that belongs to the kind of the piece; without a piece it is 0,
    // and the next line refuses.
    const nPropNum = piece ? pigeonsFor(piece[statOf(equipRule(piece.nType).nKind)]) : 0;
    // A missing piece gives undefined here, which is not -1 either, so this one test stops both
    // missing and worn pieces before any item is taken.
    if (piece?.nTieGen !== -1 || !take(player, C.PROP_FEIGEXINSHI, nPropNum)) return { nResult: -1, nEquipId: equipId };
    drop(player, equipId);
    // The same object changes hands and keeps its stats; it has to leave the sender's list, or two
    // players would share it.
    piecesOf(recipient).push(piece);
    // The notice carries these five stats under names with f as well as under their own.
    const { nForce: fForce, nWit: fWit, nPower: fPower, nCommand: fCommand, nQuick: fQuick } = piece;
    recipient.push('NET_COMM_EQUIP_RECEIVED', { ...piece, fForce, fWit, fPower, fCommand, fQuick, nNum: piece.nCombine });
    announceGift(player, recipient, nameOf(piece.nType));
    return { nResult: 1, nEquipId: equipId, nPropNum };
  },

  NET_COMM_EQUIPMENT_UPGRADE: (player, { city, equipId }) => {
    const piece = pieceOf(player, equipId);
    const kind = piece && equipRule(piece.nType).nKind;
    // Without a piece kind is undefined, and raise is not called. The wearer goes along as the
    // last argument.
    const risen = !!kind && raise(player, city, piece, kind, statOf(kind), rules.equip_upgrade, generalOf(player, piece.nTieGen));
    return { nResult: risen ? 1 : -1, nEquipId: equipId };
  },
  NET_COMM_EQUIPMENTMIX: (player, { city, main: nId, sub: nSubEquip, prop: nProp, password }) => {
    const reply = { nCity: city, nId, nSubEquip, nProp };
    if (isLocked(player, 'bEquipmentDrop', password)) return { ...reply, nResult: -100 };
    const [main, sub] = [pieceOf(player, nId), pieceOf(player, nSubEquip)];
    const kind = main && equipRule(main.nType).nKind;
    // A missing main piece leaves kind undefined, which does not match the kind of the other, so
    // it is refused here as well. A piece can't be mixed with itself, and neither may be worn.
    if (!sub || main === sub || kind !== equipRule(sub.nType).nKind || main?.nTieGen !== -1 || sub.nTieGen !== -1) return { ...reply, nResult: -1 };
    const nResult = mix(player, city, [main, sub], statOf(kind), nProp, levelOf(player, city, C.BUILDING_MIXEQUIP), { base: mixEquipGoldBase, wear: 2 });
    // The second piece is used up only by the results listed in MELTED; after others the player
    // keeps it.
    if (MELTED.includes(nResult)) drop(player, nSubEquip);
    // The main piece is spread first, so that the fields of the reply win where names meet, and
    // after mix, so that its values are the new ones.
    return { ...main, ...reply, nResult };
  },
  NET_COMM_EQUIP_HOLE: (player, { equipId }) => {
    const piece = pieceOf(player, equipId);
    return { nEquipId: equipId, nResult: piece && drill(player, piece, C.PROP_DAKONGCHUI) ? 1 : -10000 };
  },
  NET_COMM_EQUIP_TAKE_STONE: (player, { equipId, stoneType }) => {
    const piece = pieceOf(player, equipId);
    return { nEquipId: equipId, nStoneType: stoneType, nResult: piece ? inlay(player, piece, equipRule(piece.nType).nKind, stoneType) : -1 };
  },
  NET_COMM_EQUIP_TAKEOFF_STONE: (player, { equipId, stoneType }) => {
    const piece = pieceOf(player, equipId);
    return { nEquipId: equipId, nStoneType: stoneType, nResult: piece ? breakOut(player, piece, statOf(equipRule(piece.nType).nKind), stoneType, C.PROP_JINGANGCHUI) : -1 };
  },

  /** The master gives one piece a day; for more he takes an ingot each. */
  NET_COMM_FREE_MASTER: (player) => {
    if (giftOf(player).isTaken) return { nResult: -2 };
    // Marked before the piece is handed out; a second request on the same day ends at the check
    // above.
    giftOf(player).isTaken = true;
    const { nId, nType } = gain(player, bestFor(1 + below(5), 20));
    return { nResult: 1, nEquipId: nId, nEquipType: nType };
  },
  NET_COMM_MASTER: (player, { nNum: draws }) => {
    // All draws are paid for at once, one ingot each, before the first is made.
    if (!spend(player, { ingots: 1 }, undefined, draws)) return { nResult: -2 };
    const arr = Array.from({ length: draws }, (_, i) => {
      // Each fifth draw gives an item in place of a piece: ten draws bring eight pieces, and items
      // at i = 4 and i = 9. Its nEquipId of -1 tells the two apart.
      if (i % 5 !== 4) {
        const { nId, nType } = gain(player, bestFor(1 + below(5), 40));
        return { nEquipId: nId, nEquipType: nType };
      }
      give(player, C.PROP_LIANHUASHI);
      return { nEquipId: -1, nEquipType: C.PROP_LIANHUASHI };
    });
    return { nResult: 1, arr };
  },
} satisfies Answers;
