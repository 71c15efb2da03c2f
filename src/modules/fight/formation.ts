import type { Point } from '../../platform/display/DisplayObject';
import { FightConst, type Slot } from './FightConst';
import type { FightGeneralVo } from './FightGeneralVo';
import type { TroopEntry } from './troops';

type Place = Pick<FightGeneralVo, 'dir' | 'pos' | 'tId'>;

/** How far the slots of each side are moved, so that the two face each other. */
const SIDES = { 1: -50, [-1]: 460 };

/** Where an army stands on the field. */
export function slotOf({ dir, pos }: Pick<Place, 'dir' | 'pos'>): Slot {
  const side = dir as 1 | -1;
  const { x, y, scale } = FightConst.getInstance().getPosParam(side, pos);
  return { x: x + SIDES[side], y, scale };
}

/** The middle of the ground between plates and switches, where the two sides meet, and its height. */
const VIEW = { x: 425, y: 262, height: 436 };
const NEAREST = 1.6;
/** How far the gap between the sides may leave the middle. */
const ASIDE = 90;

/** The fewer armies there are, the nearer one sees them on a field of that width: by how much, and how far the field is moved for it. */
export function viewOf(armies: readonly Place[], width: number): Slot {
  const areas = armies.map((army) => {
    const { x, y } = slotOf(army);
    const [wide, above] = FightConst.getInstance().armyParam[`t${army.tId}`]?.pType ? [118, -95] : [85, 10];
    return { left: x - wide, right: x + wide, top: y + above, bottom: y + 148 };
  });
  const [left, top] = [Math.min(...areas.map((area) => area.left)), Math.min(...areas.map((area) => area.top))];
  const [right, bottom] = [Math.max(...areas.map((area) => area.right)), Math.max(...areas.map((area) => area.bottom))];
  const edge = width / 2;
  const farthest = Math.max(VIEW.x - left, right - VIEW.x);
  const scale = Math.min(NEAREST, VIEW.height / (bottom - top), width / (right - left), (edge + ASIDE) / farthest);
  if (!(scale > 1)) return { scale: 1, x: 0, y: 0 };
  const x = Math.min(Math.max(VIEW.x - scale * VIEW.x, VIEW.x - edge - scale * left), VIEW.x + edge - scale * right);
  return { scale, x, y: VIEW.y - (scale * (top + bottom)) / 2 };
}

/** Every figure has this much room round it on its sheet, for blades and falls. */
const ROOM = 40;
const SHEET_ROOM = 56;

/** Where the figures of a block stand, from the middle of their army; the higher number stands before the lower. */
export function blockOf({ num, vGap, hGap, hideGun, offsetX, offsetY }: TroopEntry, scale: number, sheetWidth: number): Point[] {
  const columns = Math.floor(Math.sqrt(num));
  const slant = vGap * Math.tan(Math.PI / 2 - FightConst.getInstance().ang);
  const places = Array.from({ length: num }, (_, i) => {
    const line = Math.floor(i / columns);
    const column = i % columns;
    const x = hideGun ? (3 - line) * slant + column * hGap : (8 - line) * slant - column * hGap;
    return { x: x * scale, y: line * vGap * scale };
  });
  const xs = places.map(({ x }) => x);
  const width = Math.max(...xs) - Math.min(...xs) + (sheetWidth - SHEET_ROOM) * scale;
  return places.map(({ x, y }) => ({ x: x - width / 2 + offsetX - ROOM * scale, y: y - offsetY - ROOM * scale }));
}

/** Which figures of a block have fallen, when so many soldiers of all are left. */
export function fallen(num: number, left: number, total: number): readonly number[] {
  const { armyParam } = FightConst.getInstance();
  const order = num > 1 ? armyParam[num as 16] : armyParam.pet;
  return order.slice(0, left > 0 ? Math.max(0, Math.floor((num * (total - left)) / total)) : num);
}

/** The moments of a strike that lands so many milliseconds after its beginning: the pictures of a sheet, with the time for each. */
export function strikeOf(landing: number): readonly (readonly [picture: number, milliseconds: number])[] {
  const swing = 60;
  const breath = Math.min(60, Math.max(0, landing - 140));
  return [[1, breath], [2, landing - breath - swing], [3, swing], [4, 240], [5, 180], [0, 0]];
}
