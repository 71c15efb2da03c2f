import { EquipmentData } from '../../models/EquipmentData';
import type { HorseEquipData } from '../../models/HorseEquipData';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { mixEquipGoldBase, mixGain, mixGold, mixHorseEquipGoldBase, mixStones } from '../../rules/mixing';

export type Gear = EquipmentData | HorseEquipData;

const wearerOf = (piece: Gear): number => (piece instanceof EquipmentData ? piece.nTieGen : piece.nTieHorse);
const allOf = (piece: Gear): number => (piece instanceof EquipmentData ? piece.stats.reduce((sum, stat) => sum + stat) : piece.nAdd);

/** What it takes to melt one piece into another: stones and gold; and what the other's attribute rises by. */
export function planMix(main: Gear, sub: Gear): { stones: number; gold: number; gain: number } {
  const [has, adds] = [main.properties(), sub.properties()];
  return { stones: mixStones(allOf(main) + allOf(sub)), gold: mixGold(has, adds, main instanceof EquipmentData ? mixEquipGoldBase : mixHorseEquipGoldBase), gain: mixGain(has, adds) };
}

/** The pieces that nobody wears, of one kind or, for kind 0, of all; the best come first. */
export function mixable(pieces: readonly Gear[], kind: number, except: number): Gear[] {
  const order = ({ nType }: Gear): number => Number(Ini_Rules.rulePropDict[nType]?.nOrder2);
  return pieces
    .filter((piece) => wearerOf(piece) === -1 && piece.nId !== except && (!kind || piece.nKind === kind))
    .sort((a, b) => a.nKind - b.nKind || b.properties() - a.properties() || b.nEnduring - a.nEnduring || (kind ? b.nType - a.nType : order(a) - order(b)));
}
