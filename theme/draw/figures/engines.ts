/*
 * Draws engines of war as SVG markup, one still for each frame from 0 to 5, with the blow or shot
 * at frame 3 or just after. Tables and tests on the frame say how far a part has moved or whether
 * it is there; `placed` groups apply the movement, so most shapes are written once, at rest.
 * Nested groups add their movements up, and later markup covers earlier.
 */
import { disc, drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { gold, ink, iron, ironDark, ironLight, orpiment, shell, soot, tone, wood, woodDark, woodLight } from '../palette.ts';
import { short } from '../pen.ts';
import { flame } from './weapons.ts';

/** Six moments of each engine from rest to rest; the ground is y 0 and the enemy stands on the right. */
export type Engine = (frame: number, colour: string, crew: Drawing) => Drawing;

/**
 * The centre lies `radius` above the ground, so the rim touches y 0 at any size. Four lines
 * through the hub make eight spokes, so a turn of 45 degrees looks like none.
 */
const wheel = (x: number, radius: number, turn: number): Drawing => {
  const spokes = [0, 45, 90, 135].map((angle) => {
    const a = ((angle + turn) * Math.PI) / 180;
    const [dx, dy] = [Math.cos(a) * radius * 0.85, Math.sin(a) * radius * 0.85];
    return `M${short(x - dx)} ${short(-radius - dy)}L${short(x + dx)} ${short(-radius + dy)}`;
  });
  return (
    disc(x, -radius, radius, wood, 2) +
    disc(x, -radius, radius * 0.72, woodLight, 1.1) +
    drawn(spokes.join(''), woodDark, 2) +
    disc(x, -radius, radius * 0.24, orpiment, 1.1)
  );
};

/**
 * Degrees of wheel turn, read by the same frame as `pushed`. Neither table is computed from the
 * other, so changing one leaves the other as it was.
 */
const rolled = [0, 10, -10, 30, 40, 20];
/**
 * Units forward, negative for drawing back. The ram's body takes half of it and the beam inside
 * that body 1.6 times more: in frame 4 the body is 4.5 forward and the beam 4.5 + 14.4 = 18.9.
 */
const pushed = [0, -3, -5, 8, 9, 3];

/**
 * An entry may leave out parameters it has no use for and still satisfy Engine; only the chariot
 * paints its crew.
 */
export const engines = {
  /** A roofed ram with an iron head. */
  ram: (frame, colour) =>
    placed(
      `translate(${pushed[frame] * 0.5})`,
      placed(
        `translate(${pushed[frame] * 1.6})`,
        inked('M-46 -36L46 -36L54 -31L46 -26L-46 -26Z', woodLight) +
          inked('M40 -38L56 -31L40 -24Z', iron) +
          drawn('M-30 -36v10M-14 -36v10M22 -36v10', ink, 2),
      ) +
        inked('M-38 -46L38 -46L36 -12L-36 -12Z', wood) +
        drawn('M-24 -46L-23 -12M-8 -46V-12M8 -46V-12M24 -46L23 -12', woodDark, 1.6) +
        inked('M-48 -42L0 -72L48 -42L42 -38L0 -62L-42 -38Z', colour) +
        inked('M-42 -40L0 -66L42 -40Z', tone(colour, -0.25), 1.1) +
        wheel(-24, 13, rolled[frame]) +
        wheel(24, 13, rolled[frame]),
    ),

  /** A cart that sends off rows of burning arrows. */
  fireCart: (frame, colour) => {
    // Gone in frames 3 and 4, back in frame 5. Each number is the foot of a shaft: -24 gives a
    // line from (-24, -50) to (6, -68), its foot hidden by the cart painted later.
    const arrows = frame === 3 || frame === 4 ? [] : [-24, -12, 0, 12];
    const lit = frame === 1 || frame === 2;
    return (
      arrows
        .map(
          (x) =>
            drawn(`M${x} -50L${x + 30} -68`, ink, 4) +
            drawn(`M${x} -50L${x + 30} -68`, woodLight, 2) +
            (lit ? flame(x + 32, -68, 0.8) : inked(`M${x + 28} -71l10 -3l-6 8Z`, ironLight, 1)),
        )
        .join('') +
      (frame === 3 ? [-4, 10, 24, 38].map((x) => flame(x, -70 - x * 0.2, 1)).join('') : '') +
      inked('M-34 -54L22 -54L32 -28L-34 -28Z', colour) +
      drawn('M-34 -46H25M-34 -37H29', tone(colour, -0.4), 1.6) +
      inked('M-40 -30L40 -30L42 -14L-40 -14Z', wood) +
      drawn('M-40 -22L-58 -18', ink, 5) +
      drawn('M-40 -22L-58 -18', woodLight, 2.6) +
      wheel(-22, 14, 0) +
      wheel(22, 14, 0)
    );
  },

  /** A stone thrower: its arm swings up and over. */
  catapult: (frame) => {
    const swing = [18, 26, 30, -58, -70, -10][frame];
    // In frames 0 to 2 the stone belongs to the arm's group and turns with it. Frame 3 paints it
    // free, in the engine's own coordinates, and frames 4 and 5 have none.
    const loaded = frame < 3;
    return (
      inked('M-40 -26L40 -26L40 -18L-40 -18Z', wood) +
      inked('M-16 -24L-3 -62L3 -62L16 -24L8 -24L0 -50L-8 -24Z', woodLight) +
      placed(
        `translate(0 -56) rotate(${swing})`,
        inked('M-62 -3L34 -4L34 4L-62 3Z', wood, 1.3) +
          inked('M-74 -8Q-60 -14 -56 0Q-60 12 -74 6Z', woodDark, 1.2) +
          (loaded ? disc(-66, -9, 8, iron, 1.3) : '') +
          inked('M24 4L42 4L40 22L26 22Z', ironDark, 1.2),
      ) +
      (frame === 3 ? disc(36, -112, 7, iron, 1.3) : '') +
      wheel(-28, 11, 0) +
      wheel(28, 11, 0)
    );
  },

  /** A gilt chariot that rides on clouds. */
  chariot: (frame, colour, crew) =>
    placed(
      `translate(${pushed[frame]})`,
      drawn('M-26 -40V-96', ink, 3.6) +
        drawn('M-26 -40V-96', orpiment, 1.6) +
        inked('M-26 -100Q-56 -99 -57 -79L-50 -83L-42 -78L-34 -83L-26 -78L-17 -83L-9 -78L-1 -83L5 -79Q4 -99 -26 -100Z', colour, 1.2) +
        crew +
        inked('M-40 -20Q-48 -54 -34 -64L-27 -61Q-32 -50 -22 -42L22 -42Q40 -42 46 -60L54 -56Q54 -32 38 -20Z', gold) +
        inked('M-34 -34L38 -34L34 -24L-34 -24Z', colour, 1.1) +
        drawn('M-30 -48Q-22 -38 0 -38Q32 -38 46 -48', tone(gold, -0.45), 1.3) +
        wheel(-14, 15, rolled[frame]) +
        inked(
          'M-58 -2Q-62 -12 -50 -13Q-46 -22 -35 -16Q-24 -20 -20 -11Q-8 -16 -2 -8Q8 -18 18 -11Q30 -20 38 -11Q52 -14 54 -4Q46 2 30 0Q14 4 0 0Q-16 4 -32 0Q-48 3 -58 -2Z',
          shell,
          1.2,
        ) +
        drawn('M-44 -8q5 -4 9 0M-8 -5q5 -4 9 0M26 -7q5 -4 9 0', tone(shell, -0.3), 1.2),
    ),

  /** A tower on wheels that drops its bridge on the wall. */
  tower: (frame, colour) =>
    placed(
      `translate(${pushed[frame] * 0.5})`,
      inked('M-30 -14L-24 -92L24 -92L30 -14Z', wood) +
        drawn('M-28 -36H28M-26 -58H26M-25 -76H25M-12 -14L-10 -92M12 -14L10 -92', woodDark, 1.6) +
        inked('M-18 -54h12v14h-12ZM4 -54h12v14h-12Z', soot, 1.1) +
        inked('M-30 -92L-36 -100L36 -100L30 -92Z', woodLight) +
        drawn('M-33 -101v-8M-20 -101v-8M-7 -101v-8M7 -101v-8M20 -101v-8M33 -101v-8', ink, 5) +
        drawn('M-33 -101v-7M-20 -101v-7M-7 -101v-7M7 -101v-7M20 -101v-7M33 -101v-7', woodLight, 2.6) +
        placed(`translate(25 -78) rotate(${[-84, -84, -70, -6, 4, -50][frame]})`, inked('M0 -3L40 -3L40 3L0 3Z', woodLight, 1.2)) +
        drawn('M-30 -109V-128', ink, 2.6) +
        inked('M-29 -128L-8 -124L-14 -118L-8 -112L-29 -112Z', colour, 1.1) +
        wheel(-20, 12, rolled[frame]) +
        wheel(20, 12, rolled[frame]),
    ),

  /** A bronze gun on a carriage. */
  cannon: (frame) => {
    // Recoil to the left, strongest at the shot. Flash and smoke stand outside the moved group, so
    // they hold their place while the gun jumps back, and they come first, so the gun covers them.
    // The small flame of frames 1 and 2 is inside the barrel's group and follows its tilt.
    const kick = [0, 0, 0, -12, -8, -3][frame];
    return (
      (frame === 3
        ? flame(60, -46, 2.4) +
          inked('M44 -58Q60 -74 70 -62Q86 -62 82 -48Q92 -38 78 -32Q66 -24 58 -34Q46 -38 44 -58Z', shell, 1.2) +
          flame(56, -44, 1.4)
        : '') +
      (frame === 4 ? fill('M52 -56Q64 -74 76 -62Q90 -60 84 -48Q74 -34 60 -42Q48 -46 52 -56Z', shell, 0.8) : '') +
      placed(
        `translate(${kick})`,
        inked('M-50 -12L-6 -38L20 -30L20 -18L-40 -6Z', wood) +
          placed(
            'translate(-4 -40) rotate(-10)',
            inked('M-34 -12Q-42 -10 -42 0Q-42 10 -34 12L40 9L40 13L48 13L48 -13L40 -13L40 -9Z', '#a8813f') +
              drawn('M-22 -12V12M-8 -11.5V11.5M14 -10.5V10.5', tone('#a8813f', -0.5), 2.4) +
              disc(-46, 0, 4, '#a8813f', 1.2) +
              (frame === 1 || frame === 2 ? flame(-32, -14, 0.7) : ''),
          ) +
          wheel(0, 17, 0),
      )
    );
  },
} satisfies Record<string, Engine>;
