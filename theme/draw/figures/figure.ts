/*
 * Draws one person as SVG markup from an outfit and a pose. Shoulder and head are found by turning
 * points about the hip, knees and elbows by `joint`. Limbs, skirt, hem and cape are computed from
 * the pose in the figure's own coordinates. Trunk, head and weapon are drawn round their own (0,
 * 0) and then moved and turned, so their markup carries no pose numbers. The parts are joined from
 * back to front, as later markup covers earlier.
 */
import { disc, drawn, fill, inked, joined, placed, shared, type Drawing } from '../paint.ts';
import { ink, iron, orpiment, shell, skin as fair, tone, woodLight } from '../palette.ts';
import { short, stroke, type Point, type Touch } from '../pen.ts';
import { joint, turned } from './joints.ts';

/** What a small figure wears. */
export interface Outfit {
  coat: string;
  trim?: string;
  /** Breastplate; none for those who do not fight. */
  armour?: string;
  skin?: string;
  hair?: string;
  /**
   * Must be a key of `hats`, so a hat added there is at once a valid value here.
   */
  hat: keyof typeof hats;
  /**
   * The coat's colour when left out; some hats ignore it.
   */
  hatColour?: string;
  /** A robe down to the feet. */
  robe?: boolean;
  cape?: string;
  beard?: string;
  /** Something on the back, drawn round (0, 0) between the shoulders. */
  load?: Drawing;
}

/**
 * A moment of a movement. The ground is y 0, the figure stands at x 0, is 84 tall and looks to the right; hands and
 * feet say where they are, knees and elbows follow.
 */
export interface Pose {
  /** Degrees the trunk leans forward. */
  lean?: number;
  /**
   * Shoulder and head are measured from the hip, so moving it carries the upper body while hands
   * and feet stay put.
   */
  hip?: Point;
  near?: Point;
  far?: Point;
  /** The hand that holds the weapon, and the direction of the weapon in degrees. */
  hand?: Point;
  /**
   * 0 points right, -90, the default, straight up, and positive values below level.
   */
  aim?: number;
  other?: Point;
}

/**
 * Thigh and shin alike, so a leg spans 34. Standing, hip to ankle is about 31, which leaves the
 * knee slightly bent.
 */
const THIGH = 17;
/**
 * Upper arm and forearm alike. A hand more than 29 away is still reached: the elbow goes 14.5
 * along a straight line and the forearm is drawn longer.
 */
const ARM = 14.5;

/**
 * For a limb that hangs down, side -1 bends the joint forward as a knee and 1 backward as an
 * elbow. The standing near leg, from (2, -35) to (5, -4), gets its knee at about (10.3, -20.2).
 */
const limb = (from: Point, to: Point, part: number, side: number, widths: readonly [number, number, number]): string => {
  const middle = joint(from, to, part, part, side);
  return stroke(
    [
      [...from, widths[0]],
      [...middle, widths[1]],
      [...to, widths[2]],
    ] as Touch[],
    3,
  );
};

/**
 * The sole lies 0.5 below the point given. Legs stop 4 above that point, so the boot hides their
 * ends.
 */
const boot = ([x, y]: Point): Drawing => inked(`M${short(x - 4)} ${short(y - 7)}h7.5l5.5 5v2.5h-13Z`, ink, 0.6);

/**
 * A whole person, some 84 units tall. `weapon` is drawn at the hand, pointing where the pose aims. Seen from behind,
 * the face is hidden. A rider has no legs of his own: they belong to the drawing of the mount.
 */
export function figure(outfit: Outfit, pose: Pose, weapon: Drawing = '', { behind = false, riding = false } = {}): Drawing {
  const { coat, trim = orpiment, armour, skin = fair } = outfit;
  // Each default stands on its own: a pose that sets only `lean` keeps the hands and feet of a
  // figure at rest.
  const { lean = 0, hip = [0, -35], near = [5, 0], far = [-7, 0], hand = [13, -38], aim = -90, other = [10, -44] } = pose;
  const shoulder = turned([hip[0] + 1, hip[1] - 22], lean, hip);
  // The head follows 0.8 of the lean and is itself tilted by half of it, so it stays more upright
  // than the trunk: lean 20 carries it round by 16 degrees and tilts it by 10.
  const head = turned([hip[0] + 1.5, hip[1] - 26], lean * 0.8, hip);
  const trousers = tone(armour ?? coat, -0.3);
  const legs = riding
    ? ''
    : outfit.robe
      ? boot(far) + boot(near)
      : joined([[limb([hip[0] - 2, hip[1]], [far[0], far[1] - 4], THIGH, -1, [11, 8.5, 6.5]), tone(trousers, -0.25)]], 1.3) +
        boot(far) +
        joined([[limb([hip[0] + 2, hip[1]], [near[0], near[1] - 4], THIGH, -1, [11, 8.5, 6.5]), trousers]], 1.3) +
        boot(near);
  const arm = (to: Point, colour: string): Drawing => inked(limb(shoulder, to, ARM, 1, [10, 8, 6]), colour, 1.3) + disc(to[0], to[1], 3.4, skin, 1.1);
  // The near arm comes last so that its hand closes over the weapon. An empty `weapon` passes
  // through `&&` as an empty string, so no group is made for it. Pose numbers put inside the
  // `shared` parts would make their markup differ from frame to frame.
  return (
    (outfit.cape ? inked(cape(hip, shoulder, near[0] + far[0]), outfit.cape, 1.3) : '') +
    arm(other, tone(coat, -0.3)) +
    legs +
    inked(skirt(hip, near, far, !!outfit.robe, riding), coat, 1.3) +
    (outfit.robe ? '' : drawn(hem(hip, near, far, riding), trim, 2)) +
    placed(`translate(${short(hip[0])} ${short(hip[1])}) rotate(${lean})`, shared(trunk(outfit, trim, behind))) +
    placed(`translate(${short(head[0])} ${short(head[1])}) rotate(${short(lean * 0.5)})`, shared(face(outfit, skin, behind))) +
    (weapon && placed(`translate(${short(hand[0])} ${short(hand[1])}) rotate(${aim})`, shared(weapon))) +
    arm(hand, coat)
  );
}

/**
 * Lower edge of the short coat, used by both `skirt` and `hem` so that the trim stays on the
 * cloth. Feet at 5 and -7 add 12 * 0.22 = 2.64 on each side: -11.64 to 12.64 at y -21.
 */
const edge = (hip: Point, near: Point, far: Point, riding: boolean): [left: number, right: number, y: number] => {
  const spread = riding ? 4 : (Math.max(near[0], far[0]) - Math.min(near[0], far[0])) * 0.22;
  return [hip[0] - 9 - spread, hip[0] + 10 + spread, hip[1] + (riding ? 9 : 14)];
};

/**
 * A robe spreads with the feet, 6 past the rear one and 7 past the front one, but its corners stay
 * at y -4 even when a foot is raised. A robed rider gets the short skirt.
 */
const skirt = (hip: Point, near: Point, far: Point, robe: boolean, riding: boolean): string => {
  const [x, y] = hip;
  if (robe && !riding) {
    const left = Math.min(near[0], far[0]) - 6;
    const right = Math.max(near[0], far[0]) + 7;
    return `M${short(x - 9)} ${short(y - 3)}L${short(x + 10)} ${short(y - 3)}L${short(right)} -4Q${short((left + right) / 2)} -1 ${short(left)} -4Z`;
  }
  const [left, right, bottom] = edge(hip, near, far, riding);
  return `M${short(x - 9)} ${short(y - 3)}L${short(x + 10)} ${short(y - 3)}L${short(right)} ${short(bottom)}L${short(left)} ${short(bottom)}Z`;
};

const hem = (hip: Point, near: Point, far: Point, riding: boolean): string => {
  const [left, right, bottom] = edge(hip, near, far, riding);
  return `M${short(left + 1)} ${short(bottom - 2.5)}L${short(right - 1)} ${short(bottom - 2.5)}`;
};

/**
 * `sway` is the sum of the feet's x: 18 and -14 give 4, which moves the lower back corner 1.2
 * further left.
 */
const cape = ([x, y]: Point, shoulder: Point, sway: number): string =>
  `M${short(shoulder[0] - 5)} ${short(shoulder[1] - 3)}L${short(shoulder[0] + 3)} ${short(shoulder[1])}L${short(x - 2)} ${short(y + 18)}L${short(x - 22 - sway * 0.3)} ${short(y + 20)}Q${short(x - 15)} ${short(y - 8)} ${short(shoulder[0] - 5)} ${short(shoulder[1] - 3)}Z`;

/** Breast and belt, from the hip at (0, 0) up. */
const trunk = ({ coat, armour, load, robe }: Outfit, trim: string, behind: boolean): Drawing => {
  // A load goes under this shape from the front, and over everything else from behind, where the
  // back faces the viewer.
  const shape = 'M-10 -21Q-8 -26 0 -26Q9 -26 11 -21L10 0L-9 0Z';
  return (
    (load && !behind ? load : '') +
    inked(shape, armour ?? coat, 1.3) +
    (armour
      ? drawn('M-10 -17Q1 -15 11 -17M-9.5 -11.5Q1 -9.5 10.5 -11.5M-9.5 -6Q1 -4 10 -6', ink, 0.9)
      : behind
        ? ''
        : drawn('M-3 -26L6 -14L5 -2', trim, 2)) +
    fill('M-10 -21Q-8 -26 -3 -26L-3 0L-9 0Z', '#000', 0.2) +
    drawn('M-9 -1L10 -1', robe ? tone(trim, -0.2) : trim, 3) +
    (load && behind ? load : '')
  );
};

/** The head on its neck at (0, 0). */
const face = (outfit: Outfit, skin: string, behind: boolean): Drawing => {
  const { hair = ink, hat, hatColour = outfit.coat, beard } = outfit;
  const skull = 'M-8 -12Q-8 -21 1 -21Q9.5 -21 9.5 -12Q10 -3 2 0Q-6 0 -8 -6Z';
  // The skull takes the colour of the hat's cover, or of the hair if the hat has none. Returning
  // here leaves out face and beard.
  if (behind)
    return inked(skull, covers[hat]?.(hatColour) ?? hair, 1.2) + fill('M-5 -4L6 -4L5 0L-3 0Z', covers[hat] ? ink : skin) + hats[hat](hatColour, hair);
  return (
    inked(skull, skin, 1.2) +
    fill('M-8.5 -5Q-9 -20 0 -21L-1 -12L-4 -4Z', hair) +
    drawn('M3.5 -11.5L8 -12', ink, 1.4) +
    disc(6, -9.4, 1.2, ink) +
    drawn('M6 -4.2L8.4 -4.5', ink, 1) +
    (beard ? fill('M-2 -4Q4 -6 9 -5Q8 3 5 7Q0 4 -2 -4Z', beard) : '') +
    hats[hat](hatColour, hair)
  );
};

/** What hides the back of the head. */
const covers: Partial<Record<Outfit['hat'], (colour: string) => string>> = {
  // Functions, so that a cover can follow the hat's colour and BRONZE, declared further down, is
  // read only on a call; as a plain value it would throw while the module loads.
  helmet: () => iron,
  spiked: () => iron,
  plumed: () => BRONZE,
  winged: () => iron,
  crested: () => BRONZE,
  horned: (colour) => colour,
  scarf: (colour) => colour,
  kerchief: (colour) => colour,
};
const BRONZE = '#b98a34';

const hats = {
  none: (_colour: string, hair: string): Drawing =>
    inked('M-9 -9Q-10 -23 1 -23Q10 -23 10 -15Q4 -18 -2 -15Q-4 -8 -9 -9Z', hair, 0.9) + inked('M-4 -22Q-5 -29 0 -29Q5 -29 4 -22Z', hair, 0.9),
  helmet: (colour: string): Drawing =>
    inked('M-11 -4Q-12 -24 1 -24Q11 -23 11 -13L5 -13Q-1 -12 -2 -5L-5 0Z', iron, 1.2) +
    drawn('M-8 -17Q1 -20 10 -15', orpiment, 1.6) +
    inked(stroke('1 -24 2.5, -3 -31 5, -11 -33 5, -16 -28 .5', 2), colour, 0.9),
  spiked: (colour: string): Drawing =>
    inked('M-11 -4Q-12 -24 1 -24Q11 -23 11 -13L5 -13Q-1 -12 -2 -5L-5 0Z', iron, 1.2) +
    inked('M-7 -20Q-6 -27 1 -29Q8 -27 8 -20L5 -17L1 -20L-3 -17Z', colour, 0.9) +
    drawn('M1 -28V-35', ink, 2),
  // The horns come first so that the bowl covers their roots. The bowl itself takes the colour,
  // hence the matching entry in `covers`.
  horned: (colour: string): Drawing =>
    inked('M-3 -22Q-14 -26 -13 -37Q-8 -29 2 -26ZM5 -22Q15 -26 15 -36Q10 -29 2 -25Z', shell, 1) +
    inked('M-11 -4Q-12 -24 1 -24Q11 -23 11 -13L5 -13Q-1 -12 -2 -5L-5 0Z', colour, 1.2),
  crested: (colour: string): Drawing =>
    inked('M-13 -14Q-12 -34 4 -34Q13 -33 14 -24Q8 -28 2 -26Q-6 -24 -7 -12Z', colour, 1.1) +
    inked('M-10 -3Q-11 -23 1 -23Q11 -22 11 -13L6 -13Q1 -12 2 -5L-3 -1Z', BRONZE, 1.2),
  // Both feathers start inside the outline of the crown, which is painted last and hides their
  // lower ends.
  plumed: (colour: string, hair: string): Drawing =>
    inked(stroke('3 -24 2, 0 -40 3, -16 -46 3, -30 -38 .4', 2), BRONZE, 0.9) +
    inked(stroke('5 -24 2, 6 -42 3, -6 -54 3, -22 -50 .4', 2), BRONZE, 0.9) +
    inked('M-9 -8Q-10 -22 1 -22Q9 -22 10 -15Q3 -18 -2 -13Z', hair, 0.9) +
    inked('M-9 -16L-6 -25L1 -28L8 -25L11 -15Q1 -20 -9 -16Z', colour, 1.1),
  winged: (colour: string): Drawing =>
    inked('M-11 -4Q-12 -24 1 -24Q11 -23 11 -13L5 -13Q-1 -12 -2 -5L-5 0Z', iron, 1.2) +
    inked('M-2 -15Q-20 -18 -22 -33Q-15 -27 -11 -27Q-12 -31 -10 -35Q-3 -28 2 -20Z', shell, 1) +
    inked('M-1 -24L1 -32L4 -24Z', colour, 0.9),
  scarf: (colour: string): Drawing =>
    inked('M-10 -8Q-11 -24 1 -24Q11 -23 11 -14Q1 -17 -10 -8Z', colour, 1.2) + inked(stroke('-9 -11 3.5, -15 -8 4.5, -19 -1 .5', 2), colour, 0.9),
  straw: (): Drawing =>
    inked('M-15 -11Q-5 -26 1 -30Q8 -26 17 -12Q1 -17 -15 -11Z', woodLight, 1.2) + drawn('M1 -29L-5 -14M1 -29L7 -15', tone(woodLight, -0.4), 0.9),
  cap: (colour: string): Drawing =>
    inked('M-9 -13L-8 -25Q1 -30 9 -25L10 -14Q1 -18 -9 -13Z', colour, 1.2) + drawn('M-9 -14.5Q1 -19 10 -15.5', orpiment, 1.8),
  official: (colour: string): Drawing =>
    inked('M-9 -13L-8 -21L-3 -21L-3 -31L7 -30L8 -21L10 -14Q1 -18 -9 -13Z', colour, 1.2) + drawn('M-9 -14.5Q1 -19 10 -15.5', orpiment, 1.8),
  // The colour reaches only the small disc; the rest is hair.
  bun: (colour: string, hair: string): Drawing =>
    inked('M-10 2Q-13 -23 1 -23.5Q10 -23 10 -15Q3 -19 -2 -14Q-3 -4 -5 3Z', hair, 0.9) +
    inked('M-9 -20Q-14 -30 -5 -31Q4 -32 3 -23Z', hair, 0.9) +
    disc(-3, -23, 2.4, colour, 0.8),
  loops: (colour: string, hair: string): Drawing =>
    drawn('M-5 -22Q-14 -36 -5 -37Q2 -36 0 -23M2 -23Q6 -38 11 -33Q13 -28 5 -22', hair, 3.4) +
    inked('M-10 3Q-13 -23 1 -23.5Q10 -23 10 -15Q3 -19 -2 -14Q-3 -4 -5 4Z', hair, 0.9) +
    disc(1, -23, 2.4, colour, 0.8),
  kerchief: (colour: string, hair: string): Drawing =>
    inked('M-8 -10Q-9 -22 1 -22Q9 -22 10 -15Q3 -18 -2 -13Z', hair, 0.9) + inked('M-11 -2Q-13 -25 0 -25Q8 -25 8 -19Q-3 -18 -5 -2Z', colour, 1.1),
} satisfies Record<string, (colour: string, hair: string) => Drawing>;
