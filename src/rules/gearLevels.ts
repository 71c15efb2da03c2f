import { ConstantGlobal as C } from './ConstantGlobal';
import type { EquipUpgradeRule, PropRule } from './records';

/** The weight of a piece's upgrades, by its kind from 1 on. */
const WEIGHTS = [1.3, 1.4, 1.1, 1.2, 1.5];

/** What the next level adds to a piece that gives so much now. */
export const gearGain = (value: number): number => Math.floor(value / 10) + 1;

/** What the next level takes of gold, of the wearer's experience, and of the items that its rule names. */
export function gearPrice(kind: number, value: number, { nGold, nExp, fModulus }: Pick<EquipUpgradeRule, 'nGold' | 'nExp' | 'fModulus'>): { gold: number; exp: number; items: number } {
  const weight = WEIGHTS[kind - 1] ?? 0;
  const times = (price: number): number => Math.floor(Math.floor(price) * weight * value);
  const [modulus, mode, main] = [fModulus, weight, Math.max(value - 10, 1)].map((factor) => Math.floor(10 * factor));
  return { gold: times(nGold), exp: times(nExp), items: Math.floor((modulus * mode * main) / 1000) };
}

/** How much longer a piece lasts with each level. */
export const LASTING = 3;

/** So many holes can be made in a piece. */
export const HOLES = 3;

/** How many punches the next hole takes. */
export const holePrice = (holes: number): number => [1, 30][holes] ?? 100;

const SHOES = 5;

/** Whether a stone can be set into a piece of a kind, 1 to 5: gems into a general's, diamonds into a horse's. */
export function fitsSocket(stone: Pick<PropRule, 'nSubKind' | 'nPropKind'> | undefined, kind: number, forHorse: boolean): boolean {
  const kinds = [(forHorse ? C.STORE_TYPE_HORSEFORCE : C.STORE_TYPE_FORCE) + kind - 1, ...(kind === SHOES && !forHorse ? [C.STORE_TYPE_SHOES] : [])];
  return Number(stone?.nSubKind) === (forHorse ? C.SubKind_HorseEquipStore : C.SubKind_EquipStore) && kinds.includes(Number(stone!.nPropKind));
}

/** An 8 in the hundreds of its type marks horse equipment. */
export const isHorseGear = (type: number): boolean => Math.floor((type % 1000) / 100) === 8;

/** How many carrier pigeons it takes to send a piece that gives so much. */
export const pigeonsFor = (value: number): number => Math.trunc(value / 10) + 1;
