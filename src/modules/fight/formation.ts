import type { Point } from '../../platform/display/DisplayObject';
import { FightConst } from './FightConst';
import type { TroopEntry } from './troops';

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
