/*
 * Draws small emblem animals on a square of about 96 units, each exported function returning one
 * finished picture. Parts are added back to front, so a shape meant to hide another's root has to
 * come after it. Secondary colours are often derived from the main one with tone, and many
 * symmetrical parts are given once and handed to mirrored. Swallow and dove are the general bird
 * with extra shapes laid over it.
 */
import { gaits, mount } from '../figures/mount.ts';
import { disc, drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, goldLight, ink, malachite, orpiment, shell, tone } from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, dim, oval } from './bold.ts';

/** Small animals, alive or cast in bronze: one colour makes them. */
const eye = (x: number, y: number): Drawing => ball(x, y, 4, shell, 1.6) + disc(x + 0.6, y, 2, ink);

/**
 * When skin is omitted it is worked out from shellColour, so passing one colour recolours the
 * whole animal. Legs and neck come before the shell, which covers the places where they join.
 */
export const turtle = (shellColour = malachite, skin = tone(shellColour, 0.35)): Drawing =>
  bold('M22 68L12 84H28L34 70ZM62 70L68 84H84L74 66Z', skin) +
  bold(stroke('70 58 12, 82 46 11, 88 34 15'), skin) +
  eye(90, 31) +
  bold('M6 66Q10 26 46 24Q80 28 80 66Q46 78 6 66Z', shellColour) +
  dim('M54 25Q79 32 79 66Q68 70 54 71Q66 46 54 25Z') +
  drawn('M30 44L46 36L60 44V58L46 66L30 58ZM30 44L18 42M30 58L14 62M60 44L70 40M60 58L74 62M46 36V26M46 66V72', tone(shellColour, -0.55), 2.8);

/**
 * The ears precede the body and the tail follows it, so the ears seem to grow from behind the head
 * while the tail stays fully visible.
 */
export const rabbit = (colour = shell): Drawing =>
  bold(stroke('38 36 9, 30 16 12, 26 -2 6') + stroke('54 34 9, 58 14 12, 62 -4 6'), colour) +
  bold('M20 92Q12 66 30 58Q20 30 46 28Q72 30 64 56Q88 64 80 92Z', colour) +
  dim('M62 58Q87 64 79 91H58Q72 76 62 58Z', 0.16) +
  disc(37, 44, 3.6, cinnabar) +
  disc(55, 44, 3.6, cinnabar) +
  drawn('M43 52L46 55L49 52M46 55V59M36 78V90M56 78V90', ink, 2.6) +
  ball(82, 80, 8, colour, 2.2);

/**
 * The wool covers the tops of the legs, the face covers the wool, and the horn curls over the
 * face; another order would bury the later parts.
 */
export const sheep = (wool = shell, horn = orpiment): Drawing =>
  bold('M30 70V92H39V72ZM62 70V92H71V70Z', tone(wool, -0.4)) +
  bold('M26 72Q10 66 18 54Q12 38 30 38Q38 26 52 34Q66 26 74 38Q92 40 84 56Q90 70 74 73Q62 80 50 73Q38 80 26 72Z', wool) +
  drawn('M36 50q6 -6 12 0M54 56q6 -6 12 0M62 46q5 -5 10 0', tone(wool, -0.4), 2.6) +
  bold('M8 30Q18 20 32 28Q36 44 24 58Q10 56 8 30Z', tone(wool, -0.1)) +
  disc(20, 40, 3, ink) +
  bold(stroke('28 28 8, 40 18 8, 48 28 7, 42 38 5, 36 34 2'), horn, 2.2);

/**
 * Horns and ears are written out for both sides, each x on the right being 96 minus the one on the
 * left, as 30 and 66 or 14 and 82. A change on one side has to be repeated on the other.
 */
export const ox = (hide = '#8a5a33', horn = shell): Drawing =>
  bold(stroke('30 26 9, 14 18 8, 8 -2 2') + stroke('66 26 9, 82 18 8, 88 -2 2'), horn) +
  bold('M22 34Q6 26 2 38Q10 50 24 46ZM74 34Q90 26 94 38Q86 50 72 46Z', hide) +
  bold('M22 30Q48 12 74 30Q78 54 68 68L64 88Q48 96 32 88L28 68Q18 54 22 30Z', hide) +
  dim('M58 22Q68 24 74 30Q77 54 67 68L63 87Q58 91 52 91Q66 56 58 22Z', 0.2) +
  oval(48, 80, 17, 10, tone(hide, 0.45), 2.2) +
  mirrored(disc(35, 46, 4, ink) + disc(42, 79, 2.6, ink)) +
  ball(48, 30, 5, orpiment, 2);

export const monkey = (fur = '#e0a23c'): Drawing =>
  mirrored(ball(14, 46, 12, '#e9bf94')) +
  bold('M14 48Q10 8 48 8Q86 8 82 48Q80 88 48 90Q16 88 14 48Z', fur) +
  bold('M48 28Q68 16 74 36Q78 54 68 62Q70 82 48 82Q26 82 28 62Q18 54 22 36Q28 16 48 28Z', '#a9cbd4', 2.2) +
  mirrored(ball(36, 44, 6, shell, 1.8) + disc(37, 44, 3, ink)) +
  drawn('M44 58H45M51 58H52M36 68Q48 76 60 68', ink, 3.4);

export const bear = (fur = '#5b3a24'): Drawing =>
  mirrored(ball(22, 22, 14, fur) + ball(22, 22, 7, tone(fur, 0.35), 0)) +
  bold('M48 10Q88 12 86 50Q82 86 48 88Q14 86 10 50Q8 12 48 10Z', fur) +
  oval(48, 64, 20, 16, tone(fur, 0.45), 2) +
  oval(48, 55, 8, 5.5, ink, 0) +
  mirrored(disc(31, 42, 4, ink)) +
  drawn('M48 60V68Q40 76 34 69M48 68Q56 76 62 69', ink, 3);

/**
 * Only ears, eyes and tusks go through mirrored. The trunk bends to one side and belongs to the
 * head's outline, and the tusks come after it so that they stay in front.
 */
export const elephant = (hide = '#cfd0cc'): Drawing =>
  mirrored(bold('M34 26Q2 10 2 44Q4 70 32 62Z', tone(hide, -0.12))) +
  bold('M26 30Q48 8 70 30Q74 56 60 62L58 78Q58 94 44 94L38 86Q46 84 44 76L36 62Q22 56 26 30Z', hide) +
  mirrored(disc(38, 42, 3.4, ink) + bold('M33 60L26 78L38 64Z', shell, 1.8)) +
  drawn('M46 66H57M46 74H57M46 82H55', ink, 2) +
  bold('M40 18H56L52 32H44Z', orpiment, 2);

export const pangolin = (scales = '#a8843c'): Drawing =>
  bold('M30 62V84H40V64ZM60 62V84H70V60Z', tone(scales, 0.3)) +
  bold('M4 62Q16 50 28 50Q34 20 60 26Q86 36 92 84Q76 66 60 68Q36 74 24 66Q12 68 4 62Z', scales) +
  drawn('M30 48q5 8 12 2q4 9 12 3q4 9 12 5q5 8 12 6M38 36q5 8 11 2q5 9 12 4q5 8 11 6M48 27q4 8 11 4q4 6 9 6', tone(scales, -0.5), 2.6) +
  disc(18, 57, 3, ink);

/**
 * The root is already in the coordinates of the bird below, about 40 to 54 across and 50 down, so
 * the result is added there without any placement.
 */
const wing = (colour: string): Drawing =>
  bold('M40 50Q38 16 78 4Q74 14 82 18Q74 24 78 32Q70 34 70 42Q58 44 54 54Z', colour) +
  drawn('M50 46Q54 26 72 14M54 48Q62 34 74 28', tone(colour, -0.45), 2.2);

/** A bird on its way up to the left. */
export const bird = (body = shell, wings = body, tail = wings, bill = orpiment): Drawing =>
  bold('M58 60L94 62L84 72L92 82L56 74Z', tail) +
  bold('M10 38Q14 22 28 26Q36 32 42 44Q62 46 68 66Q56 82 38 74Q22 66 20 46Z', body) +
  dim('M24 56Q40 72 67 66Q56 80 38 73Q26 67 24 56Z', 0.2) +
  bold('M12 32L0 38L12 42Z', bill, 2) +
  disc(20, 34, 3, ink) +
  wing(wings);

/**
 * Over the finished bird go a pale belly patch and then two long streamers that lengthen the tail
 * on either side.
 */
export const swallow = (): Drawing =>
  bird('#2c3446', '#3a4560', '#2c3446') +
  fill('M22 50Q30 66 46 70Q34 74 26 62Z', shell) +
  drawn('M70 66Q88 74 94 92M70 62Q90 60 98 72', '#2c3446', 4);

/**
 * One wing is drawn and mirrored, but head, beak and eye stay outside that call because the head
 * looks to the left only.
 */
export const eagle = (feathers = '#b98a3c'): Drawing =>
  mirrored(
    bold('M44 40Q30 8 2 10Q8 18 4 24Q12 26 10 34Q18 36 18 44Q28 44 30 54L44 62Z', feathers) +
      drawn('M40 42Q28 24 12 18M40 50Q28 38 18 34', tone(feathers, -0.45), 2.4),
  ) +
  bold('M34 38Q48 26 62 38L60 70L66 90L48 82L30 90L36 70Z', tone(feathers, -0.15)) +
  bold('M36 30Q34 10 50 10Q64 12 60 30Q50 40 36 30Z', goldLight) +
  bold('M36 20L24 28L38 30Z', orpiment, 2) +
  disc(46, 21, 3, ink);

export const crane = (feathers = shell, cap = cinnabar): Drawing =>
  drawn('M50 66V94H58M60 64V90H68', ink, 4) +
  bold(stroke('24 14 8, 36 22 7, 34 38 7, 42 52 10'), feathers) +
  bold('M36 48Q56 32 74 46Q90 56 92 76Q78 70 70 72Q44 74 36 48Z', feathers) +
  bold('M66 50Q84 52 92 76Q78 70 68 72Z', ink, 2) +
  bold('M22 12L2 20L24 20Z', orpiment, 2) +
  disc(26, 15, 2, ink) +
  bold('M20 10Q26 2 33 9L28 12Z', cap, 1.8);

/**
 * The turns run from the outermost pair inwards, so the middle feather ends on top. All turn about
 * 48 74: the eye at 48 20 lies 54 above that point, and a turn of 50 degrees moves it to about
 * 89.4 39.3.
 */
export const peacock = (): Drawing =>
  [-75, 75, -50, 50, -25, 25, 0]
    .map((turn) =>
      placed(
        `rotate(${turn} 48 74)`,
        bold('M48 70Q34 34 48 4Q62 34 48 70Z', malachite, 2.2) + ball(48, 20, 6.5, orpiment, 1.8) + disc(48, 20, 3, azurite),
      ),
    )
    .join('') +
  bold('M40 92Q34 70 42 56Q38 42 48 40Q58 42 54 56Q62 70 56 92Z', azurite) +
  bold('M44 48L36 52L45 54Z', orpiment, 1.6) +
  disc(48, 48, 2.4, ink) +
  drawn('M46 40L42 32M48 40V30M50 40L54 32', ink, 2.4);

export const dove = (): Drawing =>
  bird('#f3efe4', '#dfe7ea', '#f3efe4') + bold('M40 70L54 82L50 90L36 78Z', '#b98550', 2) + drawn('M42 78L49 84', cinnabar, 3);

/** A horse of one colour, as potters and founders make them. */
export const horseFigure = (colour: string, cloth = tone(colour, -0.3)): Drawing =>
  placed('translate(40 88) scale(1.02)', mount({ coat: colour, mane: tone(colour, -0.4), cloth }, gaits.stand[0])) +
  bold('M10 86H86V94H10Z', tone(colour, -0.3));
