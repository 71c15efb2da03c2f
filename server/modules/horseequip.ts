import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { pigeonsFor } from '../../src/rules/gearLevels.ts';
import { mixHorseEquipGoldBase } from '../../src/rules/mixing.ts';
import type { Answers } from '../answers.ts';
import { find, generalOf, take } from '../lords/estate.ts';
import { breakOut, drill, inlay, MELTED, mix, raise, repair } from '../lords/gear.ts';
import { dropHorsePiece, harnessOf, harnessRule, horsePieceOf } from '../lords/harness.ts';
import { horsesOf } from '../lords/horses.ts';
import { isLocked } from '../lords/lock.ts';
import { levelOf } from '../lords/works.ts';

export default {
  NET_COMM_HORSEEQUIP_HOLDING: (player) => ({ arr: harnessOf(player) }),
  NET_COMM_HORSEEQUIP_TIEUP: (player, [, city, id, horse]) => {
    const piece = horsePieceOf(player, id);
    const reply = { nCity: city, nEquipId: id, nHorseId: horse };
    const carrier = find(horsesOf(player), 'nId', horse);
    if (!piece || !carrier) return { ...reply, nResult: -2 };
    const { nKind, nLevel, nBind } = harnessRule(piece.nType);
    if (carrier.nLevel < nLevel) return { ...reply, nResult: -3 };
    if (harnessOf(player).some((other) => other.nTieGen === horse && harnessRule(other.nType).nKind === nKind)) return { ...reply, nResult: -4 };
    if (nBind && !take(player, C.PROP_XUNMAGAOSHOU)) return { ...reply, nResult: -1 };
    piece.nTieGen = horse;
    return { ...reply, nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_TIEOFF: (player, [, city, id]) => {
    const piece = horsePieceOf(player, id);
    if (!piece) return { nCity: city, nEquipId: id, nResult: -2 };
    piece.nTieGen = -1;
    return { nCity: city, nEquipId: id, nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_REPAIR: (player, [, city, id, item]) => {
    const piece = horsePieceOf(player, id);
    const nResult = piece ? repair(player, piece, item, item === C.PROP_HUANGJINBANSHOU, harnessRule(piece.nType).nWear) : -2;
    return { nCity: city, nEquipId: id, nEnduring: piece?.nEnduring, nProp: item, nResult };
  },
  NET_COMM_HORSEEQUIP_DROP: (player, [, id, password]) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nEquipmentId: id, nResult: -100 };
    return { nEquipmentId: id, nResult: dropHorsePiece(player, id) ? 1 : -2 };
  },
  NET_COMM_HORSEEQUIP_ALLREPAIR: (player, [, city]) => {
    const worn = harnessOf(player).filter((piece) => {
      const rider = generalOf(player, find(horsesOf(player), 'nId', piece.nTieGen)?.nGenId ?? -1);
      return piece.nEnduring === 0 && rider?.nCity === city && rider.nPos >= 0;
    });
    if (!worn.length || !take(player, 143, worn.length)) return { nCity: city, nResult: -1 };
    for (const piece of worn) piece.nEnduring = --piece.nDurMax;
    return { nCity: city, arr: worn.map(({ nId, nEnduring }) => ({ equip: nId, endur: nEnduring })), nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_SEND: (player, [, id, name, password], accounts) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nResult: -100, nEquipId: id };
    const recipient = accounts.byNickname(name);
    if (!recipient || recipient === player) return { nResult: -68, nEquipId: id };
    const piece = horsePieceOf(player, id);
    const nPropNum = pigeonsFor(piece?.nForce ?? 0);
    if (piece?.nTieGen !== -1 || !take(player, 193, nPropNum)) return { nResult: -1, nEquipId: id };
    harnessOf(player).splice(harnessOf(player).indexOf(piece), 1);
    harnessOf(recipient).push(piece);
    recipient.push('NET_COMM_HORSEEQUIP_RECEIVED', { ...piece, nAdd: piece.nForce });
    return { nResult: 1, nEquipId: id, nPropNum };
  },

  NET_COMM_HORSEEQUIP_UPGRADE: (player, [, city, id]) => {
    const piece = horsePieceOf(player, id);
    const rider = piece && generalOf(player, find(horsesOf(player), 'nId', piece.nTieGen)?.nGenId ?? -1);
    const risen = !!piece && raise(player, city, piece, harnessRule(piece.nType).nKind, 'nForce', rules.horse_equip_upgrade, rider);
    return { nEquipId: id, nResult: risen ? 1 : -1 };
  },
  NET_COMM_ARTIFICE_EQUIP: (player, [, city, nId, nSubEquip, nProp, password]) => {
    const reply = { nCity: city, nId, nSubEquip, nProp };
    if (isLocked(player, 'bEquipmentDrop', password)) return { ...reply, nResult: -100 };
    const [main, sub] = [horsePieceOf(player, nId), horsePieceOf(player, nSubEquip)];
    const alike = main && sub && main !== sub && harnessRule(main.nType).nKind === harnessRule(sub.nType).nKind;
    if (!alike || main.nTieGen !== -1 || sub.nTieGen !== -1) return { ...reply, nResult: -1 };
    const nResult = mix(player, city, [main, sub], 'nForce', nProp, levelOf(player, city, C.BUILDING_MIXHORSEEQUIP), { base: mixHorseEquipGoldBase, wear: 1 });
    if (MELTED.includes(nResult)) dropHorsePiece(player, nSubEquip);
    return { ...reply, nLv: main.nLv, nAdd: main.nForce, nResult };
  },
  NET_COMM_HORSE_EQUIP_HOLE: (player, [, id]) => {
    const piece = horsePieceOf(player, id);
    return { nEquipId: id, nResult: piece && drill(player, piece, 5705) ? 1 : -10000 };
  },
  NET_COMM_HORSE_EQUIP_TAKE_STONE: (player, [, id, stone]) => {
    const piece = horsePieceOf(player, id);
    return { nEquipId: id, nStoneType: stone, nResult: piece ? inlay(player, piece, 'nForce', stone) : -1 };
  },
  NET_COMM_HORSE_EQUIP_TAKEOFF_STONE: (player, [, id, stone]) => {
    const piece = horsePieceOf(player, id);
    return { nEquipId: id, nStoneType: stone, nResult: piece ? breakOut(player, piece, 'nForce', stone, 5708) : -1 };
  },
} satisfies Answers;
