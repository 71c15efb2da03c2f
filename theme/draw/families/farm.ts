import { picture, type Family } from '../family.ts';
import { planted, ripeRice, sheaf, soil, stubble } from '../fields.ts';
import { disc, drawn, inked, placed, type Drawing } from '../paint.ts';
import { iron, ironLight, woodLight } from '../palette.ts';
import { crate, logs, standing, tree } from '../props.ts';

/**
 * What is ready to be fetched from a farm (1), and what is left when half of it is gone (2). Each picture has the size
 * of the farm's own and lies exactly over it.
 */
const over = (draw: () => Drawing) => picture(200, 200, () => placed('translate(100 150)', draw()));

const ore = (x: number, y: number, size = 1): Drawing =>
  standing(
    [x, y],
    disc(-7, -3, 6, iron, 1) + disc(6, -2, 7, ironLight, 1) + disc(0, -11, 6, ironLight, 1) + drawn('M4 -4l3 -2M-2 -13l3 -1', '#fff', 1.4),
    size,
  );
const bars = (x: number, y: number): Drawing =>
  standing(
    [x, y],
    [
      [0, 0],
      [0, -6],
      [2, -12],
    ]
      .map(([dx, dy]) => inked(`M${dx - 10} ${dy - 2}L${dx + 2} ${dy + 4}L${dx + 12} ${dy - 1}L${dx} ${dy - 7}Z`, ironLight, 1))
      .join(''),
  );

export default {
  farmer_gain0_1: over(() => soil + planted(ripeRice)),
  farmer_gain0_2: over(
    () =>
      soil +
      planted(ripeRice, [0, 1]) +
      planted(stubble, [2, 3, 4]) +
      [
        [-28, 8],
        [2, 12],
        [30, 6],
        [-12, 30],
        [20, 32],
      ]
        .map(([x, y]) => standing([x, y], sheaf))
        .join(''),
  ),
  farmer_gain1_1: over(() => logs([-22, 14], 1.1) + logs([2, 30], 1.1) + logs([30, 2], 1.1) + tree([40, 32], 0.6)),
  farmer_gain1_2: over(() => logs([2, 30], 1.1) + standing([-22, 20], inked('M-9 0Q-10 -8 0 -8Q10 -8 9 0Q0 5 -9 0Z', woodLight, 1.1))),
  farmer_gain2_1: over(() => ore(40, -8, 1.1) + ore(-34, 22, 1.1) + bars(-8, 38) + bars(40, 16)),
  farmer_gain2_2: over(() => ore(-34, 22, 0.9) + crate([40, 14], 0.9, iron)),
} satisfies Family;
