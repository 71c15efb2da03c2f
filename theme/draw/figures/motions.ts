import type { Pose } from './figure.ts';

/** How people walk and work; how men move in battle stands in `bones.ts`. */
export const motions = {
  slash: [
    { hand: [14, -36], aim: -70, other: [13, -42] },
    { lean: -10, near: [8, 0], far: [-11, 0], hand: [2, -66], aim: -130, other: [14, -46] },
    { lean: -12, near: [9, 0], far: [-12, 0], hand: [0, -70], aim: -150, other: [16, -46] },
    { lean: 14, hip: [4, -33], near: [18, 0], far: [-14, 0], hand: [26, -54], aim: -20, other: [10, -40] },
    { lean: 20, hip: [6, -32], near: [20, 0], far: [-14, 0], hand: [27, -38], aim: 34, other: [8, -38] },
    { lean: 4, near: [9, 0], far: [-8, 0], hand: [18, -38], aim: -30, other: [13, -42] },
  ],
  walk: [
    { near: [10, 0], far: [-11, 0], hand: [4, -34], other: [12, -36], lean: 2 },
    { hip: [0, -36], near: [2, 0], far: [-3, -5], hand: [9, -34], other: [8, -35], lean: 2 },
    { near: [-11, 0], far: [10, 0], hand: [13, -36], other: [2, -34], lean: 2 },
    { hip: [0, -36], near: [-3, -5], far: [2, 0], hand: [9, -34], other: [8, -35], lean: 2 },
  ],
} satisfies Record<string, Pose[]>;
