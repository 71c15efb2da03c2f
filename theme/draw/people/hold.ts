/*
 * Draws the arms, the hands and what they carry, with one function in `holds` for each way of
 * holding. The figure in person.ts calls one with the colours of the dress, lays `arms` over the
 * body, the upper layer of the dress over that, and `thing` on top. Within a string later pieces
 * cover earlier ones, so the order of the sums decides whether fingers close round a shaft or
 * vanish behind it. Coordinates are those of the figure, with its middle at x 48; the left arm is
 * a right arm flipped.
 */
import { disc, drawn, fill, flipped, inked, joined, mirrored, placed, type Drawing } from '../paint.ts';
import { cinnabar, gold, ink, iron, ironLight, malachite, orpiment, shell, silkDark, tone, wood, woodDark, woodLight } from '../palette.ts';
import { stroke } from '../pen.ts';

export interface Arms {
  sleeve: string;
  cuff: string;
  skin: string;
  /** Sleeves as wide as a robe's; otherwise they fit the arm. */
  wide: boolean;
}

/**
 * A closed hand about 14 units wide, centred on (x, y). It is drawn apart from the arm, so whoever
 * moves the hand of a pose must move the fists that go with it.
 */
const fist = (x: number, y: number, skin: string): Drawing =>
  inked(
    `M${x - 7} ${y - 4}Q${x} ${y - 8} ${x + 6} ${y - 5}Q${x + 8} ${y + 1} ${x + 5} ${y + 6}Q${x} ${y + 8} ${x - 6} ${y + 5}Q${x - 8} ${y + 1} ${x - 7} ${y - 4}Z`,
    skin,
    1.1,
  ) + drawn(`M${x - 6} ${y - 1}h6M${x - 6} ${y + 2.2}h6M${x + 2.5} ${y - 4}q2.5 4 0 7`, tone(skin, -0.5), 0.9);

/** What the hands do: the arms lie under shoulder guards and shawls, the thing lies over them. */
export interface Held {
  arms: Drawing;
  /**
   * Missing where the whole load already lies in `arms`, as with polearms, the bow and the planted
   * sword.
   */
  thing?: Drawing;
}

/** An arm on the right side of the picture: forearm, the hanging part of a wide sleeve, and the edge of either. */
interface Pose {
  forearm: string;
  cuff: string;
  drape: string;
  /**
   * Drawn in place of `cuff` when the sleeve is wide. `drape` too is used in that case alone.
   */
  edge: string;
}

/**
 * Shared by the poses. The points are x, y and thickness; the last, (94, 136), is the elbow, and a
 * forearm has to start within a few units of it or the sleeve would come apart.
 */
const UPPER_ARM = stroke('73 84 9, 84 95 20, 92 116 20, 94 136 17');

/**
 * Written for the right side of the picture. On the left a hand's x becomes 96 - x: the belt hand
 * at 72 lands on 24, where `across` puts its fist.
 */
const poses = {
  /** The hand on the belt, at (72, 158). */
  belt: {
    forearm: stroke('95 134 15, 92 148 17, 78 157 13'),
    cuff: stroke('84 153 15, 79 156 14'),
    drape: 'M102 128Q108 160 98 190L72 190Q80 178 78 164L88 144Z',
    edge: stroke('80 150 5, 80 168 6, 72 192 6'),
  },
  /** The hand raised before the chest, at (72, 132). */
  chest: {
    forearm: stroke('95 134 15, 90 142 18, 78 135 13'),
    cuff: stroke('84 139 16, 79 135.5 14'),
    drape: 'M102 128Q108 162 94 192L68 188Q78 166 76 144L88 132Z',
    edge: stroke('78 127 5, 79 150 6, 68 190 6'),
  },
  /** The hand out at the side, at (107, 120). */
  side: {
    forearm: stroke('93 138 15, 98 134 16, 105 124 12'),
    cuff: stroke('101 131 15, 104 126 14'),
    drape: 'M86 130Q84 158 90 184L112 178Q104 156 108 130Z',
    edge: stroke('108 124 5, 106 150 6, 113 180 6'),
  },
  /** The hand on the pommel before the belly, at (52, 142). */
  front: {
    forearm: stroke('94 134 15, 86 146 17, 62 143 13'),
    cuff: stroke('70 145 15, 63 143.5 14'),
    drape: 'M102 128Q106 160 92 188L60 186Q70 168 66 148L84 136Z',
    edge: stroke('66 136 5, 68 156 6, 60 188 6'),
  },
} satisfies Record<string, Pose>;

const arm = (pose: keyof typeof poses, { sleeve, cuff, wide }: Arms): Drawing => {
  const { forearm, cuff: wrist, drape, edge } = poses[pose];
  const parts = wide ? [drape, UPPER_ARM, forearm] : [UPPER_ARM, forearm];
  // The first two creases sit at the elbow, which hardly moves between the poses, so they suit
  // them all. The third runs down the hanging part from y 140 to 182 and has no place on a fitted
  // sleeve.
  const folds =
    stroke('98 122 .3, 93 128 1.7, 87 130 .3', 2) +
    stroke('100 130 .3, 95 134 1.5, 90 135 .3', 2) +
    (wide ? stroke('98 140 .3, 96 160 1.9, 88 182 .3', 2) : '');
  return joined(parts.map((part) => [part, sleeve])) + fill(folds, tone(sleeve, -0.45)) + inked(wide ? edge : wrist, cuff, 1.1);
};
const leftArm = (pose: keyof typeof poses, arms: Arms): Drawing => flipped(arm(pose, arms));

/** Where an upright shaft stands. */
const SHAFT = -12;

/**
 * The side hand at x 107 flips to -11, within a unit of the shaft. This piece must come after
 * whatever it grips, or the shaft would run across the fingers.
 */
const gripping = (arms: Arms): Drawing => leftArm('side', arms) + fist(SHAFT, 119, arms.skin);
const resting = (arms: Arms): Drawing => arm('belt', arms) + fist(72, 159, arms.skin);
const across = (arms: Arms): Drawing => leftArm('belt', arms) + fist(24, 159, arms.skin);

/**
 * Four units wide, from x -14 to -10. An undefined colour passed on by `polearm` falls back to
 * dark wood. In the half-length picture the foot comes to 220 * 1.42 + 92 = 404, below the edge at
 * 340.
 */
const shaft = (colour = woodDark): Drawing => inked(`M${SHAFT - 2} -24h4V220h-4Z`, colour, 1.2);
/** The heads of polearms are drawn round the top of the shaft at (-2, -20). */
const polearm = (arms: Arms, head: Drawing, colour?: string): Held => ({
  arms: resting(arms) + shaft(colour) + placed(`translate(${SHAFT + 2})`, head) + gripping(arms),
});
/**
 * The thing must pass through (72, 132), where the raised hand closes over it. A new hold made
 * with this also needs its name in `nearTheChest` in person.ts, or the smaller pictures leave out
 * arms and thing alike.
 */
const inHand = (arms: Arms, thing: Drawing): Held => ({ arms: across(arms) + arm('chest', arms), thing: thing + fist(72, 132, arms.skin) });

/**
 * The root lies at the origin, so a plain rotation spreads the feathers. `fan` sets seven of them
 * 18 degrees apart, outer ones first, which leaves the upright one on top.
 */
const FEATHER = inked('M0 0Q-9 -22 0 -50Q9 -22 0 0Z', shell, 1) + drawn('M0 -2V-42', silkDark, 1.1);

/** What the hands do, drawn over the dress. */
export const holds = {
  /** Both hands in the sleeves, as at court. */
  sleeves: (arms: Arms): Held => ({
    arms: mirrored(
      inked('M25 84Q12 86 6 98Q-4 118 -5 142Q-6 172 16 182L47.6 188L47.6 140Q34 146 24 136Q18 124 22 108Z', arms.sleeve, 1.3) +
        fill(stroke('12 110 .3, 12 136 2, 30 152 .3', 2) + stroke('4 140 .3, 10 162 2, 32 172 .3', 2), tone(arms.sleeve, -0.45)) +
        inked('M40 143.5L47.6 140L47.6 188L40 186Z', arms.cuff, 1.1),
    ),
  }),

  /** Both hands on the pommel of a planted sword. */
  sword: (arms: Arms): Held => ({
    arms:
      inked('M44.5 156h7v64h-7Z', ironLight, 1.2) +
      inked('M35 153Q48 148 61 153L60 159Q48 155 36 159Z', orpiment, 1.2) +
      inked('M45.5 134h5v18h-5Z', cinnabar, 1.1) +
      disc(48, 131, 4.4, orpiment, 1.1) +
      leftArm('front', arms) +
      arm('front', arms) +
      fist(43, 146, arms.skin) +
      fist(54, 141, arms.skin),
  }),

  spear: (arms: Arms): Held =>
    polearm(
      arms,
      inked('M-2 -46L4 -24L-2 -16L-8 -24Z', ironLight, 1.2) +
        fill('M-2 -46L4 -24L-2 -16Z', '#000', 0.2) +
        inked('M-8 -14L4 -14L8 6L3 2L0 10L-4 3L-8 9L-10 0Z', cinnabar, 1),
    ),

  /** The green dragon's crescent blade. */
  glaive: (arms: Arms): Held =>
    polearm(
      arms,
      inked('M-5 4Q-10 -16 -6 -34Q0 -54 20 -62Q12 -48 14 -36Q20 -34 24 -38Q20 -18 6 -6L2 6Z', ironLight, 1.3) +
        fill('M-4 -2Q-7 -18 -2 -34Q4 -48 14 -56Q6 -42 6 -30Q6 -12 0 0Z', '#000', 0.16) +
        inked('M-9 2L5 2L4 12L-8 12Z', orpiment, 1.1),
      cinnabar,
    ),

  /** A spearhead with a crescent on one side. */
  halberd: (arms: Arms): Held =>
    polearm(
      arms,
      inked('M-2 -58L4 -36L0 -20L-4 -20L-8 -36Z', ironLight, 1.2) +
        inked('M1 -30Q10 -28 12 -40Q26 -26 12 -6Q11 -18 1 -17Z', ironLight, 1.2) +
        inked('M-8 -14L4 -14L7 4L2 0L-1 8L-5 1L-9 6Z', cinnabar, 1),
    ),

  /** The long spear with a blade like a snake. */
  snake: (arms: Arms): Held =>
    polearm(
      arms,
      inked(stroke('-2 -14 8, -2 -26 9, 5 -37 8, -7 -48 7, -2 -64 .4'), ironLight, 1.2) +
        inked('M-8 -14L4 -14L3 -6L-7 -6Z', orpiment, 1),
    ),

  axe: (arms: Arms): Held =>
    polearm(
      arms,
      inked('M0 -22Q18 -32 26 -44Q34 -20 24 4Q16 -6 0 -8Z', iron, 1.3) +
        fill('M26 -44Q34 -20 24 4Q26 -20 22 -38Z', ironLight) +
        inked('M-5 -20L-14 -16L-5 -10Z', iron, 1),
    ),

  mace: (arms: Arms): Held =>
    polearm(
      arms,
      inked('M-2 -46Q10 -44 9 -22Q8 -6 -2 -6Q-12 -6 -13 -22Q-14 -44 -2 -46Z', iron, 1.3) +
        [-36, -26, -16].map((y) => inked(`M8 ${y}l6 -2l-5 6ZM-12 ${y}l-6 -2l5 6Z`, ironLight, 0.9)).join(''),
    ),

  staff: (arms: Arms): Held => polearm(arms, inked(stroke('-2 -16 5, -4 -34 6, 6 -46 6, 14 -36 5, 8 -28 3'), wood, 1.2), wood),

  // Keeps the order of a polearm: resting arm, string and stave, gripping arm. The stave passes
  // through (-12, 119), just where the fist closes, so a change of SHAFT has to move that point as
  // well.
  bow: (arms: Arms): Held => ({
    arms:
      resting(arms) +
      drawn('M4 20V218', shell, 1.2) +
      inked(stroke('4 16 2, -8 40 5, -17 78 6, -12 119 7, -17 160 6, -8 198 5, 4 222 2'), wood, 1.2) +
      gripping(arms),
  }),

  /** The feather fan of one who wins without fighting. */
  fan: (arms: Arms): Held =>
    inHand(
      arms,
      placed(
        'translate(78 112) rotate(10)',
        [-54, 54, -36, 36, -18, 18, 0].map((turn) => placed(`rotate(${turn})`, FEATHER)).join('') +
          inked('M-10 -4Q0 -12 10 -4L4 6H-4Z', malachite, 1.1) +
          inked('M-2.5 4h5v24h-5Z', woodDark, 1),
      ),
    ),

  /** A lady's round fan of painted silk. */
  silkFan: (arms: Arms): Held =>
    inHand(
      arms,
      placed(
        'translate(80 104) rotate(12)',
        inked('M-2 0h4v32h-4Z', woodDark, 1) +
          inked('M0 6C-22 4 -22 -32 0 -32C22 -32 22 4 0 6Z', shell, 1.3) +
          drawn('M0 -31V5', silkDark, 1) +
          drawn('M-12 -4Q-4 -12 2 -22', malachite, 1.6) +
          ['-2 -14', '5 -22', '-9 -7'].map((at) => placed(`translate(${at})`, disc(0, 0, 3.4, '#e58a8a', 0.7) + disc(0, 0, 1.1, orpiment))).join(''),
      ),
    ),

  scroll: (arms: Arms): Held =>
    inHand(
      arms,
      inked('M30 112L82 106L86 142L34 150Z', shell, 1.3) +
        drawn('M40 119l3 24M48 118l3 24M56 117l3 24M64 116l3 23M72 115l3 23', ink, 1.4, { 'stroke-dasharray': '4 2' }) +
        inked('M26 108L33 107L39 155L32 156Z', woodLight, 1.2),
    ),

  whisk: (arms: Arms): Held =>
    inHand(
      arms,
      inked('M70 104L75 104L76 140L71 140Z', woodDark, 1) +
        inked(stroke('73 104 6, 84 88 12, 100 96 16, 108 122 14, 106 148 1'), shell, 1.2) +
        fill(stroke('80 95 0.4, 96 102 1.6, 103 132 0.4'), silkDark),
    ),

  cup: (arms: Arms): Held =>
    inHand(arms, inked('M62 108Q72 112 88 104Q86 122 75 124Q64 122 62 108Z', gold, 1.2) + inked('M70 122L68 132M78 122L80 132', gold, 2.4)),

  // The circles are arcs that end .1 beside their start, because an SVG arc with both ends on one
  // point is not drawn. They span y 92 to 108 and 104 to 130; the cord at 107 covers the overlap.
  gourd: (arms: Arms): Held =>
    inHand(
      arms,
      joined([['M74 92a8 8 0 1 0 .1 0Z', orpiment], ['M74 104a13 13 0 1 0 .1 0Z', orpiment]]) +
        inked('M72 84h5v8h-5Z', cinnabar, 1) +
        drawn('M66 107Q74 110 82 107', cinnabar, 2),
    ),

  hammer: (arms: Arms): Held =>
    polearm(
      arms,
      inked('M-18 -44L16 -44L16 -20L-18 -20Z', iron, 1.3) +
        fill('M4 -44L16 -44L16 -20L4 -20Z', '#000', 0.2) +
        drawn('M-14 -40L-14 -24', ironLight, 2),
    ),

  flower: (arms: Arms): Held =>
    inHand(
      arms,
      drawn('M72 134Q70 122 63 112', malachite, 2.4) +
        [0, 60, 120, 180, 240, 300]
          .map((turn) => placed(`translate(61 106) rotate(${turn})`, inked('M0 0Q-7 -6 0 -13Q7 -6 0 0Z', '#e8a0a0', 0.9)))
          .join('') +
        disc(61, 106, 3, orpiment, 0.9) +
        fill('M69 124Q62 118 55 123Q62 128 69 124Z', malachite),
    ),

  // Drawn upright, then turned 32 degrees about (60, 140), which swings the top of the neck from
  // (60, 60) to about (102, 72). The fist is added outside this rotation.
  lute: (arms: Arms): Held =>
    inHand(
      arms,
      placed(
        'rotate(32 60 140)',
        inked('M56 60h9v50h-9Z', woodDark, 1.2) +
          inked('M60.5 104Q84 118 84 150Q82 176 60.5 176Q39 176 37 150Q37 118 60.5 104Z', woodLight, 1.3) +
          drawn('M58 64V160M61 64V160M64 64V160', shell, 0.8) +
          inked('M50 158h21v4h-21Z', woodDark, 0.9),
      ),
    ),
} satisfies Record<string, (arms: Arms) => Held>;
