/*
 * Builds the clothes of a figure as layered drawings from a few colours. Small helpers each return
 * one part, and joining them with + sets the paint order, so later parts cover earlier ones. They
 * share one coordinate frame centred on x = 48, which lets separate parts meet and lets half a
 * garment be drawn and then mirrored. Each entry of the exported table turns colours into a body
 * drawing, in most cases with a second drawing for over the arms and a sleeve choice.
 */
import { disc, drawn, fill, inked, mirrored, type Drawing } from '../paint.ts';
import { gold, ink, iron, shell, tone } from '../palette.ts';
import { stroke } from '../pen.ts';

/**
 * Fixed, so the leather parts look the same whatever colours the wearer has.
 */
const HIDE = '#6b4a2e';
/**
 * Two pairs of strokes and a centre line, joined into one path so that a single fill paints them.
 * Each pair mirrors about x = 48: 30 on the left answers to 66 on the right.
 */
const MUSCLES =
  stroke('30 87 .3, 39 91 1.4, 46 89 .3', 2) +
  stroke('50 89 .3, 57 91 1.4, 66 87 .3', 2) +
  stroke('25 113 .3, 34 118 1.2, 43 117 .3', 2) +
  stroke('53 117 .3, 62 118 1.2, 71 113 .3', 2) +
  stroke('48 100 .3, 48 112 1, 48 124 .3', 2);
/**
 * Drawn whole, not mirrored, so a tuft moved on one side needs its twin moved to 96 - x: the tip
 * at 17 121 pairs with 79 121. The two strings meet at the middle tip, 48 102.
 */
const FUR_COLLAR =
  'M35 70L28 70L25 76L17 75L15 82L7 82L7 90L-1 93L2 100L-5 106L3 110L3 118L12 115L17 121L24 112L32 114L36 104L43 106L45 98L48 102' +
  'L51 98L53 106L60 104L64 114L72 112L79 121L84 115L93 118L93 110L101 106L94 100L97 93L89 90L89 82L81 82L79 75L71 76L68 70L61 70Q56 86 48 90Q40 86 35 70Z';

export interface DressColours {
  main: string;
  trim: string;
  skin: string;
  /** The cloak, when one is worn. */
  cloak?: string;
}

/** Clothes; `over` lies on the arms. */
export interface Dress {
  body: Drawing;
  over?: Drawing;
  /**
   * Left unset by armour, gilt and leather, so the code that draws the arms must handle undefined.
   */
  sleeves?: 'wide' | 'bare';
}

/** Shoulders and chest down to the waist: neck at (48, 72), waist at 160. */
const BODY = 'M38 70Q35 77 22 81Q9 84 5 97L13 120L18 150L8 220L88 220L78 150L83 120L91 97Q87 84 74 81Q61 77 58 70Z';
/**
 * Retraces the right edge of BODY point for point, then returns down the middle. Change both
 * together, or the shade will spill past the cloth or leave a bare strip.
 */
const BODY_SHADE = 'M48 84L58 70Q61 77 74 81Q87 84 91 97L83 120L78 150L88 220L56 220Q62 150 48 84Z';

const neck = (skin: string): Drawing => inked('M36.5 58L59.5 58L61 78L48 92L35 78Z', tone(skin, -0.24), 1);

/** Two bands that cross on the chest, the right side under the left. */
const lapels = (trim: string, lining: string): Drawing =>
  inked('M37 69L31.5 75L46 100L52 94Z', lining, 1) +
  inked('M59 69L64.5 75L44 108L36 108L33 104Z', lining, 1) +
  inked('M35.5 72L28 77.5Q42 102 60 124L66 116Q48 96 35.5 72Z', trim, 1.2) +
  inked('M60.5 72L68 77.5Q60 96 46 112L39.5 104.5Q53 90 60.5 72Z', trim, 1.2);

const sash = (colour: string, clasp: string): Drawing =>
  inked('M15 149Q48 159 81 149L83 165Q48 176 13 165Z', colour, 1.3) +
  drawn('M15 157Q48 167 81 157', tone(colour, -0.35), 1) +
  inked('M41 152.5h14v17h-14Z', clasp, 1.2);

const folds = (colour: string): Drawing =>
  fill(
    stroke('16 96 0.4, 20 124 2.2, 16 150 0.4') + stroke('80 96 0.4, 75 124 2.2, 79 150 0.4') + stroke('62 124 0.4, 64 138 1.8, 60 152 0.4'),
    tone(colour, -0.4),
  );

/**
 * The neck goes first because it reaches down to 92, well below the top of the body at 70, which
 * has to cover it. A cloak colour is ignored here; callers that want one put the cape in front of
 * this call.
 */
const robe = ({ main, trim, skin }: DressColours, lining = shell): Drawing =>
  neck(skin) + inked(BODY, main) + fill(BODY_SHADE, '#000', 0.17) + folds(main) + lapels(trim, lining) + sash(trim, gold);

/**
 * Without a colour this adds nothing to the joined drawing. It is wider than the body, from -30 to
 * 126, so it must be painted first to stay behind.
 */
const cape = (colour?: string): Drawing =>
  colour ? inked('M36 74Q8 78 -8 96Q-26 130 -30 220L126 220Q122 130 104 96Q88 78 60 74Z', tone(colour, -0.2), 1.3) : '';

/** Rows of small plates between two edges. */
const plates = (top: number, bottom: number, left: number, right: number, colour: string): Drawing => {
  let rows = '';
  let laces = '';
  // The step of 7 is also the divisor in the lace offset below, so change both together. From 103
  // to 150 the rows fall at 103, 110 and so on to 145, seven in all.
  for (let y = top; y < bottom; y += 7) {
    rows += `M${left} ${y}Q48 ${y + 5} ${right} ${y}`;
    // Odd rows shift by 4, half the spacing, so laces sit between those above. With left 17 and
    // right 79, even rows start at 23 and odd ones at 27, and x stops short of 77.
    for (let x = left + 6 + (((y - top) / 7) % 2) * 4; x < right - 2; x += 8) laces += `M${x} ${y + 2.5}v5`;
  }
  return drawn(laces, tone(colour, -0.45), 0.8) + drawn(rows, ink, 1);
};

/** A shoulder guard of overlapping plates; the other one is its mirror image. */
const shoulder = (metal: string, trim: string): Drawing =>
  inked('M33 76Q12 76 1 88Q-8 98 -9 118Q6 112 22 114Q30 96 33 76Z', metal, 1.3) +
  drawn('M-4 103Q10 97 26 101M2 91Q14 86 30 89', ink, 1) +
  drawn('M-8.5 115.5Q7 109.5 22.5 111.5', trim, 2.4) +
  fill('M8 88Q16 80 28 79L27 82Q17 83 10 90Z', tone(metal, 0.35));

const scarf = (colour: string): Drawing =>
  inked('M33 70Q48 86 63 70L70 77Q60 92 48 93Q36 92 26 77Z', colour, 1.2) + fill(stroke('34 79 0.3, 46 87 1.6, 60 83 0.3', 2), tone(colour, -0.4));

/**
 * The shade comes after the plates so that it darkens them too, and the trim line comes last to
 * stay clear along the neckline.
 */
const cuirass = (metal: string, trim: string): Drawing =>
  inked('M24 84Q36 92 48 92Q60 92 72 84L84 100L80 124L78 152Q48 162 18 152L16 124L12 100Z', metal, 1.3) +
  plates(103, 150, 17, 79, metal) +
  fill('M50 92Q61 91.5 72 84L84 100L80 124L78 152Q66 156.5 54 157Z', '#000', 0.18) +
  drawn('M24 84Q36 92 48 92Q60 92 72 84', trim, 2.2);

/**
 * The scarf stays outside mirrored because it is already whole. It falls back to the main colour,
 * so it is worn even when there is no cape.
 */
const armour = ({ main, trim, skin, cloak }: DressColours, metal = iron): Dress => ({
  body:
    cape(cloak) +
    neck(skin) +
    inked(BODY, main) +
    fill(BODY_SHADE, '#000', 0.17) +
    cuirass(metal, trim) +
    disc(48, 116, 9, trim, 1.2) +
    disc(48, 116, 5.5, tone(trim, 0.4), 0.9) +
    sash(main, trim),
  over: mirrored(shoulder(metal, trim)) + scarf(cloak ?? main),
});

/**
 * Using satisfies checks each entry yet keeps the exact key names in the type, which a plain
 * Record annotation would lose.
 */
export const dresses = {
  // The inner call reaches the robe function above, not this entry, since object keys create no
  // variables.
  robe: (colours: DressColours): Dress => ({ body: robe(colours), sleeves: 'wide' }),

  /** A robe with a broad embroidered collar, for those who rule. */
  court: (colours: DressColours): Dress => ({
    sleeves: 'wide',
    body: robe(colours),
    over: mirrored(
      inked('M34 73Q14 78 2 92Q-5 100 -7 113L8 117Q18 98 42 92L40 84Z', tone(colours.trim, -0.08), 1.2) +
        drawn('M-2 106Q10 92 36 84', tone(colours.trim, -0.5), 1) +
        disc(7, 99, 2.6, colours.main, 0.8) +
        disc(20, 90, 2.6, colours.main, 0.8),
    ),
  }),

  armour,

  /** Gilt armour. */
  gilt: (colours: DressColours): Dress => armour(colours, tone(colours.trim, -0.12)),

  /** Leather over cloth, for those who travel light. */
  leather: ({ main, trim, skin, cloak }: DressColours): Dress => ({
    body: cape(cloak) + robe({ main, trim, skin }) + inked('M16 112Q48 122 80 112L78 152Q48 162 18 152Z', HIDE, 1.3) + plates(119, 150, 18, 78, HIDE),
    over: mirrored(inked('M34 76Q14 77 2 90Q-6 98 -7 110Q6 104 26 104Z', HIDE, 1.2) + drawn('M-2 100Q12 92 29 93', ink, 1)),
  }),

  /** Bare chest and a strap, a pelt over the shoulder. */
  rough: ({ main, trim, skin }: DressColours): Dress => ({
    sleeves: 'bare',
    body:
      inked(BODY, skin) +
      fill(BODY_SHADE, '#5a1a08', 0.2) +
      fill(MUSCLES, tone(skin, -0.38)) +
      inked('M66 77L74 81L26 158L14 154Z', trim, 1.2) +
      sash(main, trim),
    over:
      inked('M36 72Q14 76 2 88Q-10 104 -10 126L-3 120L3 130L9 119L17 127L22 110L33 106L32 96L42 90Z', main, 1.3) +
      fill(stroke('28 82 0.4, 12 94 2, 2 112 0.4') + stroke('30 92 0.4, 20 102 2, 14 114 0.4'), tone(main, -0.4)),
  }),

  /** A cloak with a collar of fur. */
  fur: (colours: DressColours): Dress => ({
    sleeves: 'wide',
    body: cape(colours.main) + robe({ ...colours, main: tone(colours.main, -0.15) }),
    over:
      inked(FUR_COLLAR, colours.trim, 1.3) +
      drawn('M26 84l-4 5M16 92l-4 5M36 90l-3 6M70 84l4 5M80 92l4 5M60 90l3 6M28 100l-3 6M68 100l3 6', tone(colours.trim, -0.4), 1.2),
  }),

  /** Layers of thin silk and a shawl. */
  silk: ({ main, trim, skin }: DressColours): Dress => ({
    sleeves: 'wide',
    body:
      inked('M38.5 60L57.5 60L60 76Q72 80 78 84L48 116L18 84Q24 80 36 76Z', skin, 1) +
      fill('M49 76L57.5 64L60 76Q72 80 78 84L52 112Z', '#5a1a08', 0.12) +
      drawn('M30 86Q38 86 43 90M66 86Q58 86 53 90', tone(skin, -0.4), 1) +
      inked('M27 79Q12 83 7 98L15 120L21 146L8 220L88 220L75 146L81 120L89 98Q84 83 69 79Q66 98 50 112L46 112Q30 98 27 79Z', main) +
      fill('M50 112Q66 98 69 79Q84 83 89 98L81 120L75 146L88 220L58 220Q60 150 50 112Z', '#000', 0.13) +
      inked('M30 78L24 80Q32 104 56 126L62 119Q40 102 30 78Z', trim, 1.1) +
      inked('M66 78L72 80Q64 104 46 118L40.5 112Q58 98 66 78Z', trim, 1.1) +
      inked('M19 136Q48 145 77 136L77 158Q48 167 19 158Z', trim, 1.2) +
      inked('M45 141L51 141L53 220L43 220Z', tone(trim, -0.25), 1),
    over: mirrored(inked(stroke('29 81 5, 13 91 11, 3 110 13, -4 134 12, -10 170 14, -8 205 12'), tone(trim, 0.45), 1.1)),
  }),
} satisfies Record<string, (colours: DressColours) => Dress>;
