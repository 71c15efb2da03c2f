import type { Pose } from './figure.ts';

/** Movements of a figure on foot, the first pose standing at ease. */
export const motions = {
  thrust: [
    { hand: [14, -40], aim: -84, other: [12, -46] },
    { lean: -8, near: [9, 0], far: [-11, 0], hand: [-4, -44], aim: -12, other: [12, -46] },
    { lean: -12, near: [10, 0], far: [-13, 0], hand: [-9, -45], aim: -4, other: [8, -47] },
    { lean: 16, hip: [5, -32], near: [20, 0], far: [-15, 0], hand: [20, -43], aim: 0, other: [32, -44] },
    { lean: 18, hip: [6, -32], near: [20, 0], far: [-15, 0], hand: [22, -42], aim: 2, other: [34, -43] },
    { lean: 4, near: [10, 0], far: [-9, 0], hand: [8, -42], aim: -40, other: [16, -48] },
  ],
  slash: [
    { hand: [14, -36], aim: -70, other: [13, -42] },
    { lean: -10, near: [8, 0], far: [-11, 0], hand: [2, -66], aim: -130, other: [14, -46] },
    { lean: -12, near: [9, 0], far: [-12, 0], hand: [0, -70], aim: -150, other: [16, -46] },
    { lean: 14, hip: [4, -33], near: [18, 0], far: [-14, 0], hand: [26, -54], aim: -20, other: [10, -40] },
    { lean: 20, hip: [6, -32], near: [20, 0], far: [-14, 0], hand: [27, -38], aim: 34, other: [8, -38] },
    { lean: 4, near: [9, 0], far: [-8, 0], hand: [18, -38], aim: -30, other: [13, -42] },
  ],
  shoot: [
    { hand: [16, -44], aim: 12, other: [6, -40] },
    { lean: -2, near: [9, 0], far: [-10, 0], hand: [24, -50], aim: -8, other: [16, -49] },
    { lean: -6, near: [10, 0], far: [-11, 0], hand: [26, -54], aim: -16, other: [8, -50] },
    { lean: -8, near: [10, 0], far: [-12, 0], hand: [27, -55], aim: -18, other: [3, -50] },
    { lean: -4, near: [10, 0], far: [-12, 0], hand: [27, -54], aim: -16, other: [0, -52] },
    { near: [8, 0], far: [-9, 0], hand: [20, -48], aim: 0, other: [4, -44] },
  ],
  walk: [
    { near: [10, 0], far: [-11, 0], hand: [4, -34], other: [12, -36], lean: 2 },
    { hip: [0, -36], near: [2, 0], far: [-3, -5], hand: [9, -34], other: [8, -35], lean: 2 },
    { near: [-11, 0], far: [10, 0], hand: [13, -36], other: [2, -34], lean: 2 },
    { hip: [0, -36], near: [-3, -5], far: [2, 0], hand: [9, -34], other: [8, -35], lean: 2 },
  ],
} satisfies Record<string, Pose[]>;
