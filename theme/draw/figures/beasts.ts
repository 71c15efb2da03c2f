/*
 * Builds the SVG markup of one beast at one moment, rider included. The frame number picks leg
 * swing and head turn from tables shared by all three kinds of beast, and each kind adds its own
 * shapes. Later markup covers earlier, so far legs come before the body and its near legs. The
 * frame must be 0 to 5: beyond that `steps[frame]` is undefined and taking it apart throws.
 */
import { disc, drawn, fill, inked, joined, placed, type Drawing } from '../paint.ts';
import { gold, ink, malachiteDark, orpiment, shell, tone, wood } from '../palette.ts';
import { short, stroke, type Point } from '../pen.ts';

/** Beasts of war in six moments from rest to rest: on the ground y 0, looking to the right, their riders on them. */
export type Beast = (frame: number, cloth: string, rider: Drawing) => Drawing;

/** How far the four legs swing at each moment. */
const steps: [near: number, far: number][] = [[0, 0], [-5, 5], [-8, 7], [10, -8], [12, -9], [4, -4]];
/**
 * Degrees the head is raised. It is negated on use, because SVG turns clockwise: 6 in frame 3
 * becomes `rotate(-6)` and lifts a head that looks right, while -4 in frame 2 lowers it.
 */
const rise = [0, -2, -4, 6, 4, 1];

/**
 * The middle moves half as far as the foot. With x -31, top -40 and swing 10 the leg runs through
 * (-31, -40), (-26, -20) and (-21, -2).
 */
const pillar = (x: number, top: number, swing: number, width: number): string =>
  stroke([[x, top, width * 1.15], [x + swing * 0.5, top / 2, width], [x + swing, -2, width * 1.05]]);
/**
 * The x must repeat the foot's x from `pillar`, swing included, or the nails stay behind when the
 * leg moves.
 */
const toes = ([x, y]: Point, width: number): Drawing =>
  drawn(`M${short(x - width * 0.35)} ${y}v-3M${short(x)} ${y}v-3.5M${short(x + width * 0.35)} ${y}v-3`, shell, 2);

/**
 * Returns a Beast for one size and hide, so several animals share these shapes. Scaling is about
 * (0, 0), which keeps the feet on the ground, and the rider grows along. With a house, the rider
 * is painted before the walls, so they cover him where they overlap.
 */
const elephant =
  (size: number, house: boolean, hide: string): Beast =>
  (frame, cloth, rider) => {
    // Hind legs take the swing as it is, forelegs negated: near 10 moves the near hind foot from
    // -31 to -21 and the near fore foot from 8 to -2.
    const [near, far] = steps[frame];
    // Negative raises the trunk. The factors grow towards the tip, so it curls: -34 takes the tip
    // from y -16 to -67. `Math.min(0, lift)` keeps the upper trunk at its height when the tip
    // sinks.
    const lift = [0, 6, 10, -34, -20, -4][frame];
    const dark = tone(hide, -0.3);
    return placed(
      `scale(${size})`,
      joined([[pillar(-22, -40, far, 14), dark], [pillar(16, -40, far * -1, 14), dark]]) +
        inked(stroke('-42 -58 4, -50 -46 3, -49 -32 2.4', 2), hide, 1.1) +
        joined([
          [pillar(-31, -40, near, 15), hide], [pillar(8, -40, near * -1, 15), hide],
          [stroke('-45 -50 12, -40 -50 30, -18 -56 44, 8 -54 42, 22 -56 30'), hide],
        ]) +
        toes([-31 + near, -1], 15) +
        toes([8 - near, -1], 15) +
        fill('M-44 -40Q-14 -26 22 -38L22 -34Q-12 -22 -42 -34Z', '#000', 0.18) +
        placed(
          `rotate(${-rise[frame]} 20 -56)`,
          inked(
            stroke([
              [28, -64, 27], [38, -58, 23], [45, -46, 12], [47 + lift * -0.1, -34 + Math.min(0, lift) * 0.6, 8.5],
              [48 - lift * 0.3, -22 + lift * 1.1, 6.5], [54 - lift * 0.1, -16 + lift * 1.5, 4.5],
            ]),
            hide,
          ) +
            inked(stroke('42 -48 5, 54 -45 4.6, 62 -53 .8'), shell, 1.1) +
            inked('M18 -76Q32 -82 34 -64Q33 -48 22 -42Q10 -52 18 -76Z', dark, 1.3) +
            disc(40, -62, 1.8, ink) +
            inked('M28 -78Q38 -80 44 -70L38 -66Q34 -72 27 -72Z', cloth, 1),
        ) +
        inked('M-32 -76Q-10 -82 14 -76L18 -48Q-8 -40 -34 -48Z', cloth) +
        drawn('M-32 -51Q-8 -44 16 -51.5', orpiment, 2.4) +
        (house
          ? rider +
            inked('M-28 -76L10 -78L10 -92L-28 -90Z', wood) +
            drawn('M-28 -84L10 -86', orpiment, 2) +
            drawn('M-26 -90V-118M8 -92V-118', ink, 3) +
            inked('M-36 -114L-9 -130L18 -116L14 -111L-32 -109Z', malachiteDark)
          : rider),
    );
  };

/** The lion of legend, its mane in curls. */
const lion: Beast = (frame, cloth, rider) => {
  const [near, far] = steps[frame];
  const coat = '#d9a441';
  const mane = '#b5482a';
  const dark = tone(coat, -0.3);
  const open = frame === 3 || frame === 4;
  return (
    joined([
      [
        stroke([[-20, -32, 15], [-26 + far, -14, 8], [-18 + far, -3, 8]]),
        dark,
      ],
      [
        stroke([[22, -32, 15], [22 - far, -14, 8], [28 - far, -3, 8]]),
        dark,
      ],
    ]) +
    inked(stroke('-32 -40 5, -46 -46 6, -50 -62 10, -40 -74 9, -36 -64 2'), mane, 1.2) +
    joined([
      [
        stroke([[-26, -32, 18], [-34 + near, -14, 9], [-26 + near, -3, 9]]),
        coat,
      ],
      [
        stroke([[16, -32, 17], [14 - near, -14, 9], [20 - near, -3, 9]]),
        coat,
      ],
      [stroke('-38 -39 8, -33 -38 20, -14 -38 26, 8 -38 28, 24 -42 26'), coat],
    ]) +
    inked('M-20 -52L8 -52L10 -34Q-6 -28 -22 -34Z', cloth, 1.2) +
    drawn('M-21 -36Q-6 -31 9 -36', orpiment, 1.8) +
    rider +
    placed(
      `rotate(${-rise[frame]} 20 -44)`,
      inked('M14 -28L10 -38L2 -42L8 -52L4 -62L15 -66L17 -78L28 -74L38 -82L44 -72L54 -70L50 -60L54 -50L46 -42L44 -30L34 -32L24 -22Z', mane) +
        [[16, -44], [18, -56], [26, -66], [38, -70]]
          .map(([x, y]) => drawn(`M${x} ${y}q-5 1 -4 5q3 3 6 0`, tone(mane, -0.4), 1.3))
          .join('') +
        inked('M26 -60Q36 -68 46 -62L58 -52Q62 -46 56 -42L46 -38Q30 -36 26 -46Z', coat) +
        disc(43, -55, 3.4, shell, 1) +
        disc(44, -55, 1.6, ink) +
        drawn('M37 -61Q43 -64 48 -59', ink, 2.2) +
        fill('M55 -52Q60 -51 59 -47L54 -48Z', ink) +
        (open
          ? inked('M42 -44L58 -43L54 -32L42 -36Z', '#7a1c12', 1.1) + fill('M46 -43.5l2 5l2 -5ZM53 -43l2 5l2 -5Z', shell)
          : drawn('M44 -42Q52 -40 58 -43', ink, 1.5)),
    )
  );
};

/** A bear with wings. */
const bear: Beast = (frame, cloth, rider) => {
  const [near, far] = steps[frame];
  const coat = '#6b4a34';
  const dark = tone(coat, -0.35);
  // Degrees both wings turn. Positive raises them, because a wing is drawn up and to the left of
  // its root at (0, 0).
  const beat = [0, -14, -26, 18, 30, 10][frame];
  const wing = (colour: string): Drawing =>
    inked('M0 0Q-6 -26 -34 -40Q-30 -32 -34 -28Q-28 -24 -33 -18Q-26 -16 -29 -9Q-20 -9 -20 -2Q-10 -1 0 0Z', colour, 1.2) +
    drawn('M-4 -4Q-14 -18 -30 -28M-6 -2Q-16 -10 -28 -16', tone(colour, -0.35), 1.1);
  // The far wing comes first and the near wing last, so body and rider lie between them. The 12
  // extra degrees keep the two from coinciding.
  return (
    placed(`translate(-6 -50) rotate(${beat + 12})`, wing(tone(shell, -0.25))) +
    joined([
      [
        stroke([[-18, -28, 18], [-22 + far, -12, 12], [-16 + far, -3, 11]]),
        dark,
      ],
      [
        stroke([[20, -28, 18], [22 - far, -12, 12], [27 - far, -3, 11]]),
        dark,
      ],
    ]) +
    joined([
      [
        stroke([[-26, -28, 20], [-30 + near, -12, 13], [-24 + near, -3, 12]]),
        coat,
      ],
      [
        stroke([[12, -28, 20], [12 - near, -12, 13], [17 - near, -3, 12]]),
        coat,
      ],
      [stroke('-40 -37 9, -34 -36 25, -12 -38 34, 10 -37 34, 24 -42 28'), coat],
    ]) +
    inked('M-18 -56L8 -56L10 -36Q-6 -30 -20 -36Z', cloth, 1.2) +
    drawn('M-19 -38Q-6 -33 9 -38', gold, 1.8) +
    rider +
    placed(
      `rotate(${-rise[frame]} 24 -44)`,
      inked('M22 -62Q20 -70 27 -70Q32 -69 32 -63Z', coat, 1.2) +
        inked('M18 -50Q20 -66 36 -64Q46 -62 48 -54L58 -50Q62 -45 56 -41L42 -36Q22 -32 18 -50Z', coat) +
        fill('M47 -54L58 -50Q62 -45 56 -41L46 -39Q42 -46 47 -54Z', '#c79a6c') +
        disc(41, -55, 1.9, ink) +
        fill('M55 -50Q60 -49 59 -46L54 -47Z', ink) +
        drawn('M46 -42Q52 -40 57 -43', ink, 1.4),
    ) +
    placed(`translate(-14 -50) rotate(${beat})`, wing(shell))
  );
};

export const beasts = {
  elephant: elephant(1, false, '#8f9092'),
  howdah: elephant(1.06, true, '#8f9092'),
  mammoth: elephant(1.1, false, '#7b6a5c'),
  lion,
  bear,
} satisfies Record<string, Beast>;
