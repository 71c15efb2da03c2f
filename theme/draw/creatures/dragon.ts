/*
 * Draws a coiled dragon from a single list of touches, each an x, a y and a width. Mane, body,
 * belly and ribs are all derived from that list, so moving one touch moves them together; claws,
 * wings and head are placed by fixed numbers and have to be adjusted by hand.
 */
import { drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { cinnabar, ink, orpiment, shell, tone } from '../palette.ts';
import { muzzled, puff, wing } from './parts.ts';
import { short, stroke, type Touch } from '../pen.ts';

interface Dragon {
  colour: string;
  belly?: string;
  mane?: string;
  horn?: string;
  wings?: string;
  bones?: boolean;
  /** Around or on it. */
  more?: Drawing;
  behind?: Drawing;
}

const spine: Touch[] = [
  [-50, -20, 1],
  [-42, -8, 5],
  [-26, -6, 9],
  [-8, -14, 12],
  [10, -10, 14],
  [24, -18, 15],
  [16, -34, 15],
  [-4, -36, 14],
  [-18, -46, 13],
  [-10, -62, 13],
  [8, -68, 12],
];

/** A long body in coils, the head high. */
export function dragon({ colour, belly = shell, mane = cinnabar, horn = orpiment, wings, bones, more = '', behind = '' }: Dragon): Drawing {
  const dark = tone(colour, -0.35);
  const claw = (x: number, y: number, turn: number): Drawing =>
    placed(
      `translate(${x} ${y}) rotate(${turn})`,
      inked(stroke('0 0 8, 8 6 6, 14 4 4'), colour, 1.1) + drawn('M14 2L20 -1M15 4L21 5M14 6L18 10', ink, 2),
    );
  // The first two touches, only 1 and 5 wide, get no rib. Each rib is a shallow arc 0.8 of the
  // width, centred on its touch: [-26, -6, 9] starts at -29.6 -5.1 and runs 7.2 to the right.
  const ribs = spine
    .slice(2)
    .map(([x, y, w]) =>
      drawn(
        `M${short(x - w * 0.4)} ${short(y + w * 0.1)}q${short(w * 0.4)} ${short(w * 0.4)} ${short(w * 0.8)} 0`,
        bones ? ink : dark,
        bones ? 1.8 : 1.2,
      ),
    )
    .join('');
  // The mane reuses the spine lifted by 4 and widened by 4, and goes down before the body, so it
  // shows mainly along the upper edge. Wings are scaled twice: the far one ends at 1.1 × 1.05 =
  // 1.155, the near one at 1.21.
  return (
    behind +
    puff(-26, -2, 0.8) +
    puff(22, -1, 0.9) +
    (wings ? placed('translate(-8 -10) scale(1.1)', wing(wings, 1.05, true)) : '') +
    inked(
      stroke(
        spine.map(([x, y, w]): Touch => [x + 2, y - 4, w + 4]),
        4,
      ),
      mane,
      1.2,
    ) +
    inked(stroke(spine, 5), colour) +
    fill(
      stroke(
        spine.map(([x, y, w]): Touch => [x, y + w * 0.26, w * 0.34]),
        4,
      ),
      belly,
      0.9,
    ) +
    ribs +
    claw(18, -12, 30) +
    claw(-14, -42, 150) +
    (wings ? placed('translate(-8 -10) scale(1.1)', wing(wings, 1.1)) : '') +
    placed(
      'translate(16 -70) scale(1.05)',
      inked('M-14 14L-26 10L-17 3L-27 -6L-13 -9L-12 -20L2 -14L-4 12Z', mane, 1.2) +
        inked(stroke('4 -13 4, 0 -24 3.6, -8 -30 2, -14 -29 .5'), horn, 1) +
        muzzled(colour, horn, mane),
    ) +
    more
  );
}
