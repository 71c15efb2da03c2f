import { disc, drawn, fill, inked, joined, mirrored, placed, type Drawing } from '../paint.ts';
import { cinnabar, gold, ink, iron, ironLight, malachite, orpiment, shell, silkDark, tone, wood, woodDark, woodLight } from '../palette.ts';
import { stroke, type Touch } from '../pen.ts';

export interface Arms {
  sleeve: string;
  cuff: string;
  skin: string;
}

const fist = (x: number, y: number, skin: string): Drawing =>
  inked(`M${x - 7} ${y - 5}Q${x} ${y - 9} ${x + 7} ${y - 5}Q${x + 9} ${y + 1} ${x + 6} ${y + 6}Q${x} ${y + 9} ${x - 6} ${y + 6}Q${x - 9} ${y + 1} ${x - 7} ${y - 5}Z`, skin, 1.1) +
  drawn(`M${x - 6} ${y - 1.5}h7M${x - 6.5} ${y + 2}h7M${x + 3} ${y - 5}q3 4 0 8`, tone(skin, -0.5), 0.9);

const arm = (touches: Touch[], { sleeve, cuff }: Arms): Drawing => {
  const [before, end] = touches.slice(-2);
  const near: Touch = [end[0] + (before[0] - end[0]) * 0.16, end[1] + (before[1] - end[1]) * 0.16, end[2] + 1.5];
  const far: Touch = [end[0] + (before[0] - end[0]) * -0.08, end[1] + (before[1] - end[1]) * -0.08, end[2] + 1.5];
  return inked(stroke(touches), sleeve, 1.3) + fill(stroke(touches.map(([x, y, width]) => [x + width * 0.2, y + width * 0.2, width * 0.22])), '#000', 0.2) + inked(stroke([near, far], 1), cuff, 1.1);
};

/** Where an upright shaft stands. */
const SHAFT = -14;

/** The left arm of the picture, its fist round a shaft. */
const gripping = (arms: Arms): Drawing => arm([[12, 96, 23], [0, 118, 23], [-4, 138, 20], [-10, 130, 15]], arms) + fist(SHAFT, 122, arms.skin);
/** The right arm, its hand resting on the belt. */
const resting = (arms: Arms): Drawing => arm([[86, 97, 23], [97, 122, 22], [93, 144, 18], [80, 156, 13]], arms) + fist(73, 158, arms.skin);
/** The right arm bent up, its hand at (73, 133). */
const raised = (arms: Arms): Drawing => arm([[86, 97, 23], [99, 126, 24], [94, 146, 22], [80, 138, 16]], arms) + fist(73, 133, arms.skin);
/** The left arm across the belly. */
const across = (arms: Arms): Drawing => arm([[10, 97, 23], [-3, 126, 24], [6, 150, 22], [36, 158, 18]], arms);

const shaft = (colour = woodDark): Drawing => inked(`M${SHAFT - 2} -24h4V220h-4Z`, colour, 1.2);
/** The heads of polearms are drawn round the top of the shaft at (-2, -20). */
const polearm = (arms: Arms, head: Drawing, colour?: string): Drawing => shaft(colour) + placed(`translate(${SHAFT + 2})`, head) + gripping(arms) + resting(arms);
const inHand = (arms: Arms, thing: Drawing): Drawing => across(arms) + thing + raised(arms);

const FEATHER = inked('M0 0Q-9 -22 0 -50Q9 -22 0 0Z', shell, 1) + drawn('M0 -2V-42', silkDark, 1.1);

/** What the hands do, drawn over the dress. */
export const holds = {
  /** Both hands in the sleeves, as at court. */
  sleeves: (arms: Arms): Drawing =>
    mirrored(inked(stroke([[11, 97, 24], [-1, 122, 28], [6, 146, 34], [30, 157, 36], [47, 157, 28]]), arms.sleeve, 1.3) + fill(stroke([[6, 112, 0.4], [3, 136, 2.6], [20, 158, 0.4]]), tone(arms.sleeve, -0.4)) + inked('M40 142L47.5 141L47.5 175L39 176Z', arms.cuff, 1.2)),

  /** Both hands on the pommel of a planted sword. */
  sword: (arms: Arms): Drawing =>
    inked('M44 150L52 150L52 220L44 220Z', ironLight, 1.2) + inked('M34 149Q48 144 62 149L61 155Q48 151 35 155Z', orpiment, 1.2) + inked('M45 128h6v20h-6Z', cinnabar, 1.1) + disc(48, 126, 4.6, orpiment, 1.1) +
    mirrored(arm([[11, 97, 23], [-1, 122, 23], [8, 144, 19], [32, 143, 13]], arms)) + fist(42, 141, arms.skin) + fist(53, 136, arms.skin),

  spear: (arms: Arms): Drawing => polearm(arms, inked('M-2 -46L4 -24L-2 -16L-8 -24Z', ironLight, 1.2) + fill('M-2 -46L4 -24L-2 -16Z', '#000', 0.2) + inked('M-8 -14L4 -14L8 6L3 2L0 10L-4 3L-8 9L-10 0Z', cinnabar, 1)),

  /** The green dragon's crescent blade. */
  glaive: (arms: Arms): Drawing =>
    polearm(arms, inked('M-5 4Q-10 -16 -6 -34Q0 -54 20 -62Q12 -48 14 -36Q20 -34 24 -38Q20 -18 6 -6L2 6Z', ironLight, 1.3) + fill('M-4 -2Q-7 -18 -2 -34Q4 -48 14 -56Q6 -42 6 -30Q6 -12 0 0Z', '#000', 0.16) + inked('M-9 2L5 2L4 12L-8 12Z', orpiment, 1.1), cinnabar),

  /** A spearhead with a crescent on one side. */
  halberd: (arms: Arms): Drawing =>
    polearm(arms, inked('M-2 -58L4 -36L0 -20L-4 -20L-8 -36Z', ironLight, 1.2) + inked('M1 -30Q10 -28 12 -40Q26 -26 12 -6Q11 -18 1 -17Z', ironLight, 1.2) + inked('M-8 -14L4 -14L7 4L2 0L-1 8L-5 1L-9 6Z', cinnabar, 1)),

  /** The long spear with a blade like a snake. */
  snake: (arms: Arms): Drawing => polearm(arms, inked('M-2 -64Q8 -54 1 -46Q-6 -38 3 -30Q8 -24 1 -14L-5 -14Q-12 -22 -5 -30Q2 -38 -5 -46Q-10 -54 -2 -64Z', ironLight, 1.2) + inked('M-8 -14L4 -14L3 -6L-7 -6Z', orpiment, 1)),

  axe: (arms: Arms): Drawing => polearm(arms, inked('M0 -22Q18 -32 26 -44Q34 -20 24 4Q16 -6 0 -8Z', iron, 1.3) + fill('M26 -44Q34 -20 24 4Q26 -20 22 -38Z', ironLight) + inked('M-5 -20L-14 -16L-5 -10Z', iron, 1)),

  mace: (arms: Arms): Drawing => polearm(arms, inked('M-2 -46Q10 -44 9 -22Q8 -6 -2 -6Q-12 -6 -13 -22Q-14 -44 -2 -46Z', iron, 1.3) + [-36, -26, -16].map((y) => inked(`M8 ${y}l6 -2l-5 6ZM-12 ${y}l-6 -2l5 6Z`, ironLight, 0.9)).join('')),

  staff: (arms: Arms): Drawing => polearm(arms, inked(stroke([[-2, -16, 5], [-4, -34, 6], [6, -46, 6], [14, -36, 5], [8, -28, 3]]), wood, 1.2), wood),

  bow: (arms: Arms): Drawing =>
    drawn('M0 24L0 222', shell, 1.2) + inked(stroke([[0, 20, 2], [-10, 44, 5], [-19, 80, 6], [SHAFT, 122, 7], [-19, 164, 6], [-10, 200, 5], [0, 226, 2]]), wood, 1.2) + gripping(arms) + resting(arms),

  /** The feather fan of one who wins without fighting. */
  fan: (arms: Arms): Drawing =>
    inHand(arms, placed('translate(74 124)', [-54, 54, -36, 36, -18, 18, 0].map((turn) => placed(`rotate(${turn})`, FEATHER)).join('') + inked('M-10 -4Q0 -12 10 -4L4 6H-4Z', malachite, 1.1) + inked('M-2.5 4h5v20h-5Z', woodDark, 1))),

  scroll: (arms: Arms): Drawing =>
    inHand(arms, inked('M30 112L82 106L86 142L34 150Z', shell, 1.3) + drawn('M40 119l3 24M48 118l3 24M56 117l3 24M64 116l3 23M72 115l3 23', ink, 1.4, { 'stroke-dasharray': '4 2' }) + inked('M26 108L33 107L39 155L32 156Z', woodLight, 1.2)),

  whisk: (arms: Arms): Drawing =>
    inHand(arms, inked('M70 104L75 104L76 140L71 140Z', woodDark, 1) + inked(stroke([[73, 104, 6], [84, 88, 12], [100, 96, 16], [108, 122, 14], [106, 148, 1]]), shell, 1.2) + fill(stroke([[80, 95, 0.4], [96, 102, 1.6], [103, 132, 0.4]]), silkDark)),

  cup: (arms: Arms): Drawing => inHand(arms, inked('M62 108Q72 112 88 104Q86 122 75 124Q64 122 62 108Z', gold, 1.2) + inked('M70 122L68 132M78 122L80 132', gold, 2.4)),

  gourd: (arms: Arms): Drawing =>
    inHand(arms, joined([['M74 92a8 8 0 1 0 .1 0Z', orpiment], ['M74 104a13 13 0 1 0 .1 0Z', orpiment]]) + inked('M72 84h5v8h-5Z', cinnabar, 1) + drawn('M66 107Q74 110 82 107', cinnabar, 2)),

  hammer: (arms: Arms): Drawing => polearm(arms, inked('M-18 -44L16 -44L16 -20L-18 -20Z', iron, 1.3) + fill('M4 -44L16 -44L16 -20L4 -20Z', '#000', 0.2) + drawn('M-14 -40L-14 -24', ironLight, 2)),

  flower: (arms: Arms): Drawing =>
    inHand(arms, drawn('M73 134Q76 116 84 104', malachite, 2.4) + [0, 60, 120, 180, 240, 300].map((turn) => placed(`translate(86 98) rotate(${turn})`, inked('M0 0Q-7 -6 0 -13Q7 -6 0 0Z', '#e8a0a0', 0.9))).join('') + disc(86, 98, 3, orpiment, 0.9) + fill('M78 118Q88 114 92 120Q84 124 78 118Z', malachite)),

  lute: (arms: Arms): Drawing =>
    across(arms) + placed('rotate(32 60 140)', inked('M56 60h9v50h-9Z', woodDark, 1.2) + inked('M60.5 104Q84 118 84 150Q82 176 60.5 176Q39 176 37 150Q37 118 60.5 104Z', woodLight, 1.3) + drawn('M58 64V160M61 64V160M64 64V160', shell, 0.8) + inked('M50 158h21v4h-21Z', woodDark, 0.9)) + raised(arms),
} satisfies Record<string, (arms: Arms) => Drawing>;
