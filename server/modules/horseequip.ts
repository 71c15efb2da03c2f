/*
 * Looks after horse gear: tying it to horses, repairing, dropping, sending, raising and mixing it,
 * and setting stones in it. A piece lies in its owner's harness list, and its nTieGen names the
 * horse that wears it or is -1. The general is reached only by way of that horse. Much of the work
 * is passed on to general gear functions, which are given the items, fields and tables that belong
 * to horse gear.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { pigeonsFor } from '../../src/rules/gearLevels.ts';
import { mixHorseEquipGoldBase } from '../../src/rules/mixing.ts';
import type { Answers } from '../answers.ts';
import { find, generalOf, nameOf, take } from '../lords/estate.ts';
import { breakOut, drill, inlay, MELTED, mix, raise, repair, repairAll } from '../lords/gear.ts';
import { dropHorsePiece, harnessOf, harnessRule, horsePieceOf } from '../lords/harness.ts';
import { horsesOf } from '../lords/horses.ts';
import { announceGift } from '../lords/letters.ts';
import { isLocked } from '../lords/lock.ts';
import { levelOf } from '../lords/works.ts';

export default {
  NET_COMM_HORSEEQUIP_HOLDING: (player) => ({ arr: harnessOf(player) }),
  NET_COMM_HORSEEQUIP_TIEUP: (player, { city, equipId, horseId }) => {
    const piece = horsePieceOf(player, equipId);
    const reply = { nCity: city, nEquipId: equipId, nHorseId: horseId };
    const carrier = find(horsesOf(player), 'nId', horseId);
    if (!piece || !carrier) return { ...reply, nResult: -2 };
    const { nKind, nLevel, nBind } = harnessRule(piece.nType);
    if (carrier.nLevel < nLevel) return { ...reply, nResult: -3 };
    // A horse wears one piece of each kind; loose pieces and those tied to other horses do not
    // count.
    if (harnessOf(player).some((other) => other.nTieGen === horseId && harnessRule(other.nType).nKind === nKind)) return { ...reply, nResult: -4 };
    // A bound piece costs an item to tie. It is taken last, when nothing else can refuse.
    if (nBind && !take(player, C.PROP_XUNMAGAOSHOU)) return { ...reply, nResult: -1 };
    piece.nTieGen = horseId;
    return { ...reply, nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_TIEOFF: (player, { city, id }) => {
    const piece = horsePieceOf(player, id);
    if (!piece) return { nCity: city, nEquipId: id, nResult: -2 };
    piece.nTieGen = -1;
    return { nCity: city, nEquipId: id, nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_REPAIR: (player, { city, id, prop }) => {
    const piece = horsePieceOf(player, id);
    // The repair runs before the answer is put together, so nEnduring is read after it.
    const nResult = piece ? repair(player, piece, prop, { kind: C.PROPTYPE_HORSEEQUIPREPAIR, golden: C.PROP_HUANGJINBANSHOU, wear: harnessRule(piece.nType).nWear }) : -2;
    return { nCity: city, nEquipId: id, nEnduring: piece?.nEnduring, nProp: prop, nResult };
  },
  NET_COMM_HORSEEQUIP_DROP: (player, { equipId, password }) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nEquipmentId: equipId, nResult: -100 };
    return { nEquipmentId: equipId, nResult: dropHorsePiece(player, equipId) ? 1 : -2 };
  },
  NET_COMM_HORSEEQUIP_ALLREPAIR: (player, { city }) => {
    // The way goes from piece to horse to general: a loose piece, or one on a horse without a
    // rider, finds no general and is left out, as are those whose general is elsewhere, on
    // campaign or has a negative nPos.
    const here = harnessOf(player).filter((piece) => {
      const rider = generalOf(player, find(horsesOf(player), 'nId', piece.nTieGen)?.nGenId ?? -1);
      return rider?.nCity === city && rider.nState !== C.GEN_STATE_CAMPAIGN && rider.nPos >= 0;
    });
    return { nCity: city, ...repairAll(player, here, C.PROP_XIULIBANSHOU) };
  },
  NET_COMM_HORSEEQUIP_SEND: (player, { equipId, nickname, password }, accounts) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nResult: -100, nEquipId: equipId };
    const recipient = accounts.byNickname(nickname);
    if (!recipient || recipient === player) return { nResult: -68, nEquipId: equipId };
    const piece = horsePieceOf(player, equipId);
    // The price in items follows the force of the piece; a missing one is counted as 0 here and
    // refused next.
    const nPropNum = pigeonsFor(piece?.nForce ?? 0);
    // One comparison refuses both a missing piece, where nTieGen is undefined, and one that a
    // horse still wears.
    if (piece?.nTieGen !== -1 || !take(player, C.PROP_FEIGEXINSHI, nPropNum)) return { nResult: -1, nEquipId: equipId };
    dropHorsePiece(player, equipId);
    // The same object moves over with its id and force; it is not made anew.
    harnessOf(recipient).push(piece);
    recipient.push('NET_COMM_HORSEEQUIP_RECEIVED', { ...piece, nAdd: piece.nForce });
    announceGift(player, recipient, nameOf(piece.nType));
    return { nResult: 1, nEquipId: equipId, nPropNum };
  },

  NET_COMM_HORSEEQUIP_UPGRADE: (player, { city, equipId }) => {
    const piece = horsePieceOf(player, equipId);
    const rider = piece && generalOf(player, find(horsesOf(player), 'nId', piece.nTieGen)?.nGenId ?? -1);
    const risen = !!piece && raise(player, city, piece, harnessRule(piece.nType).nKind, 'nForce', rules.horse_equip_upgrade, rider);
    return { nEquipId: equipId, nResult: risen ? 1 : -1 };
  },
  NET_COMM_ARTIFICE_EQUIP: (player, { city, main: nId, sub: nSubEquip, prop: nProp, password }) => {
    const reply = { nCity: city, nId, nSubEquip, nProp };
    if (isLocked(player, 'bEquipmentDrop', password)) return { ...reply, nResult: -100 };
    const [main, sub] = [horsePieceOf(player, nId), horsePieceOf(player, nSubEquip)];
    // A piece cannot be mixed with itself, and both must be of one kind.
    const alike = main && sub && main !== sub && harnessRule(main.nType).nKind === harnessRule(sub.nType).nKind;
    // Worn pieces are refused, so the second one never has to be taken off a horse when it is used
    // up.
    if (!alike || main.nTieGen !== -1 || sub.nTieGen !== -1) return { ...reply, nResult: -1 };
    const nResult = mix(player, city, [main, sub], 'nForce', nProp, levelOf(player, city, C.BUILDING_MIXHORSEEQUIP), { base: mixHorseEquipGoldBase, wear: 1 });
    // MELTED holds the results that use up the second piece; with any other the player keeps it.
    if (MELTED.includes(nResult)) dropHorsePiece(player, nSubEquip);
    return { ...reply, nLv: main.nLv, nAdd: main.nForce, nResult };
  },
  NET_COMM_HORSE_EQUIP_HOLE: (player, { equipId }) => {
    const piece = horsePieceOf(player, equipId);
    return { nEquipId: equipId, nResult: piece && drill(player, piece, C.PROP_DAKONGZUAN) ? 1 : -10000 };
  },
  NET_COMM_HORSE_EQUIP_TAKE_STONE: (player, { equipId, stoneType }) => {
    const piece = horsePieceOf(player, equipId);
    return { nEquipId: equipId, nStoneType: stoneType, nResult: piece ? inlay(player, piece, harnessRule(piece.nType).nKind, stoneType, true) : -1 };
  },
  NET_COMM_HORSE_EQUIP_TAKEOFF_STONE: (player, { equipId, stoneType }) => {
    const piece = horsePieceOf(player, equipId);
    return { nEquipId: equipId, nStoneType: stoneType, nResult: piece ? breakOut(player, piece, 'nForce', stoneType, C.PROP_JINGANGZUAN) : -1 };
  },
} satisfies Answers;
