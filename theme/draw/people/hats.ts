/*
 * Turns a wearer's colours into headgear made of a layer behind the head and a layer on it. Each
 * hat is a function that joins outlined shapes, shading and trimmings into one string, where later
 * pieces cover earlier ones. Soft hats mostly begin with combed hair and set the cloth over it,
 * while the metal helmets share a bowl, a neck guard and in part a brow plate. The shapes are
 * fixed around x 48, the middle of the face, and leave the features open below the brow. The types
 * and the combed hair also serve the hairstyles.
 */
import { disc, drawn, fill, inked, mirrored, type Drawing } from '../paint.ts';
import { goldLight, ink, ironLight, orpiment, shell, tone } from '../palette.ts';
import { polygon, stroke, type Point } from '../pen.ts';

/** What a person wears on the head. `back` lies behind the head, `front` on it. */
export interface Headgear {
  /**
   * Left out when nothing shows behind the head, as with official or straw. Whoever joins the
   * layers must allow for that, since adding undefined to a string writes the word itself into the
   * drawing.
   */
  back?: Drawing;
  /**
   * Required even for hats that are mostly at the back, so it can be drawn without a check.
   */
  front: Drawing;
}

/** Cloth or metal, trimming, and the hair beneath. */
export interface HatColours {
  /**
   * The body of a cloth hat. On the metal helmets it colours plume, tassels, mane or jewel
   * instead, and the metal comes from trim.
   */
  main: string;
  /**
   * Bands, ribbons and pins on cloth hats, but the bowl and neck guard of a helmet. Swapping main
   * and trim therefore turns a helmet's plume into the colour of its metal.
   */
  trim: string;
  /**
   * Not used by the turban or by the helmets built on dome, which cover the hair completely.
   */
  hair: string;
}

/** Hair combed up under a hat, with the locks before the ears. */
export const combed = (hair: string): Drawing =>
  inked('M25.5 50Q21 20 36 13Q48 8.5 60 13Q75 20 70.5 50Q69.5 40 68.5 35Q66 29 62 27Q48 22 34 27Q30 29 27.5 35Q26.5 40 25.5 50Z', hair, 1);

/** Two ends of cloth that hang behind the ears. */
const ribbons = (colour: string): Drawing => mirrored(inked(stroke('26 34 4, 20 48 6, 18 66 7, 14 84 1'), colour, 1));

/**
 * The bowl reaches from x 20 to 76, and its lower edge arches up to about y 28 over the brow so
 * that the face stays visible.
 */
const DOME = 'M20 49Q17 8 48 5Q79 8 76 49L70 55Q71 38 66 32Q48 25 30 32Q25 38 26 55Z';
/**
 * The right half of the bowl, repeating the points of DOME along that side. Both must be changed
 * together, or the shade will stick out past the metal or leave a bright rim.
 */
const DOME_SHADE = 'M50 5Q79 8 76 49L70 55Q71 38 66 32Q58 28.5 50 28Z';
/** A metal bowl with neck guard and cheek pieces; the brow plate comes on top. */
const dome = (metal: string): Drawing =>
  inked(DOME, metal) +
  fill(DOME_SHADE, '#000', 0.22) +
  fill('M34 10Q28 17 27 27L30 26Q31 16 37 9Z', tone(metal, 0.35)) +
  mirrored(inked('M20.5 46L27 43L29 58L24 64L21 57Z', metal, 1.1) + drawn('M21 51L28 49M21.5 56L28.5 54', ink, 0.9));

/**
 * Meant for the back layer, where the head hides its middle and only the flared sides show. It
 * takes the same metal as the bowl but darker, so that it recedes. In lion it comes before the
 * mane, which has to lie over it.
 */
const neckGuard = (metal: string): Drawing =>
  inked('M22 38L74 38L82 72Q66 79 48 79Q30 79 14 72Z', tone(metal, -0.35), 1.2) + drawn('M19 52Q48 60 77 52M17 62Q48 71 79 62', ink, 1);

/**
 * Has to follow dome, since it lies across the lower edge of the bowl. The jewel spans y 15 to 25
 * and so stays within the plate, which at the middle runs from 12 to 28. The helmets without it
 * cover the brow with a brim or a lion's face.
 */
const browPlate = (trim: string, jewel: string): Drawing =>
  inked('M24 33.5Q34 26 44 24.5L48 28L52 24.5Q62 26 72 33.5L70.5 26Q60 18 52 17L48 12L44 17Q36 18 25.5 26Z', trim, 1.1) +
  inked('M48 15L51.5 20L48 25L44.5 20Z', jewel, 0.9);

/**
 * Hats are functions and not finished drawings, so one shape serves wearers of any colours, and
 * satisfies checks each entry while keeping the exact names as keys. Within a front layer the
 * usual order is hair, body, shade, folds, then the band that hides the lower seam. Body shade is
 * a thin black laid over the right half, the same side that the face has in shadow, so it must not
 * go through mirrored.
 */
export const hats = {
  /** Cloth wound round the head, with a band. */
  turban: ({ main, trim }: HatColours): Headgear => ({
    back: ribbons(main),
    front:
      inked('M22 34Q19 9 34 4.5Q48 -1 62 4.5Q77 9 74 34Q62 25 48 25Q34 25 22 34Z', main) +
      fill('M54 2Q77 6 74 34Q64 26.5 54 25.5Z', '#000', 0.18) +
      fill(
        stroke('35 6 0.4, 31 14 1.8, 31 26 0.4', 2) +
          stroke('44 3.5 0.4, 42 13 1.8, 42.5 23 0.4', 2) +
          stroke('54 3.5 0.4, 56 13 1.8, 55 23 0.4', 2) +
          stroke('63 6 0.4, 66 14 1.8, 65 26 0.4', 2),
        tone(main, -0.42),
      ) +
      inked('M22 34.5Q34 25 48 25Q62 25 74 34.5L73.5 27.5Q62 18.5 48 18.5Q34 18.5 22.5 27.5Z', trim, 1.2) +
      inked('M45 19.5h6v6h-6Z', main, 0.9),
  }),

  /** The scholar's soft cap, high and folded. */
  scholar: ({ main, trim, hair }: HatColours): Headgear => ({
    back: ribbons(trim),
    front:
      combed(hair) +
      inked('M26 29L28 8Q30 -2 38 -4L58 -4Q66 -2 68 8L70 29Q59 21 48 21Q37 21 26 29Z', main) +
      fill('M56 -4Q66 -2 68 8L70 29Q63 23.5 56 22Z', '#000', 0.14) +
      drawn('M37 -3L36 22M48 -4L48 20.5M59 -3L60 22', tone(main, -0.35), 1.2) +
      inked('M26 29Q37 20.5 48 20.5Q59 20.5 70 29L69.3 22Q59 14 48 14Q37 14 26.7 22Z', trim, 1.1),
  }),

  /** An official's cap with a raised back. */
  official: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      combed(hair) +
      inked('M33 12Q32 -9 40 -11L56 -11Q64 -9 63 12Z', tone(main, -0.25), 1.2) +
      drawn('M40 -10L40 8M48 -11L48 6M56 -10L56 8', trim, 1.1) +
      inked('M27.5 27L30 7Q48 -2 66 7L68.5 27Q48 15.5 27.5 27Z', main) +
      fill('M54 3.5Q62 5 66 7L68.5 27Q61 21.5 54 20.5Z', '#000', 0.2) +
      inked('M27.5 27.5Q48 16 68.5 27.5L68 21Q48 9.5 28 21Z', trim, 1.1) +
      drawn('M27 30Q25 52 32 66M69 30Q71 52 64 66', trim, 1.5),
  }),

  /** Iron helmet with a horsehair plume. */
  helmet: ({ main, trim }: HatColours): Headgear => ({
    back: neckGuard(trim),
    front:
      inked(stroke('48 7 4, 48 -3 7, 41 -12 9, 30 -13 7, 21 -6 0.6'), main, 1.2) +
      dome(trim) +
      drawn('M48 6L48 14', ink, 1.4) +
      browPlate(orpiment, main) +
      inked('M44.5 8L46 1H50L51.5 8Z', orpiment, 1),
  }),

  /** A helmet under a brim, red hair falling from its spike. */
  tasselled: ({ main, trim }: HatColours): Headgear => ({
    back: neckGuard(trim),
    front:
      dome(trim) +
      inked('M31 12Q28 4 40 0L47 -8H49L56 0Q68 4 65 12Q69 21 66 25L61 18L58 26L53 19L48 27L43 19L38 26L35 18L30 25Q27 21 31 12Z', main, 1.1) +
      fill(
        stroke('41 3 0.3, 37 10 1.3, 36 18 0.3', 2) + stroke('48 2 0.3, 48 11 1.3, 48 21 0.3', 2) + stroke('55 3 0.3, 59 10 1.3, 60 18 0.3', 2),
        tone(main, -0.5),
      ) +
      inked('M46 -2L48 -15L50 -2Z', ironLight, 1) +
      inked('M16 35Q48 19 80 35L77 39.5Q48 25 19 39.5Z', tone(trim, 0.15), 1.2),
  }),

  /** Wings of beaten metal at the temples. */
  winged: ({ main, trim }: HatColours): Headgear => ({
    back: neckGuard(trim),
    front:
      mirrored(
        inked('M23 31Q4 23 -1 -1Q8 9 14 10Q12 4 13 -3Q20 9 28 13L28 25Z', tone(trim, 0.25), 1.2) +
          drawn('M6 10Q14 20 24 24M16 9Q19 16 26 19', ink, 1),
      ) +
      dome(trim) +
      browPlate(orpiment, main) +
      inked('M44.5 8L48 -6L51.5 8Z', main, 1.1),
  }),

  /** A lion's head in gold, teeth on the brow. */
  lion: ({ main, trim }: HatColours): Headgear => ({
    back:
      neckGuard(trim) +
      inked('M24 40L14 34L19 29L11 20L20 19L15 8L26 11L27 -1L36 5L42 -7L48 3L54 -7L60 5L69 -1L70 11L81 8L76 19L85 20L77 29L82 34L72 40Z', main, 1.2),
    front:
      dome(trim) +
      inked('M27 31Q27 12 36 9Q48 4 60 9Q69 12 69 31Q62 27 60 22Q48 27 36 22Q34 27 27 31Z', tone(trim, 0.22), 1.1) +
      mirrored(
        inked('M31 17Q37 11 43 18Q37 21 31 17Z', shell, 0.9) + disc(38, 17, 1.7, ink) + fill('M37 24L39.5 32L42 25.3ZM44.5 26L46 30L47.5 26Z', shell),
      ) +
      inked('M43 19Q48 16 53 19L51 23L45 23Z', main, 0.9) +
      drawn('M36 22.5Q48 27.5 60 22.5', ink, 1.2),
  }),

  /** A golden coronet with two long pheasant feathers. */
  plumes: ({ main, trim, hair }: HatColours): Headgear => ({
    back: mirrored(
      inked(stroke('40 8 3, 35 -8 5, 22 -18 6, 6 -17 5, -8 -6 0.5'), trim, 1.1) +
        drawn('M33 -6l-5 -3M27 -12l-4 -4M19 -16.5l-2 -5M11 -17l-1 -4M3 -14l1 -4', ink, 1.3),
    ),
    front:
      combed(hair) +
      inked('M41 10Q39 -6 48 -7Q57 -6 55 10Z', hair, 1) +
      inked('M29 27Q27 9 38 8L42 1L48 7L54 1L58 8Q69 9 67 27Q48 17 29 27Z', trim) +
      fill('M54 3L58 8Q69 9 67 27Q60 22.5 54 21.5Z', '#000', 0.2) +
      inked('M48 9.5L52 15L48 21L44 15Z', main, 1) +
      drawn('M32 22Q33 14 40 13M64 22Q63 14 56 13', tone(trim, -0.5), 1.2),
  }),

  /** A small crown round the topknot, held by a pin. */
  coronet: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      combed(hair) +
      inked('M40 10Q38 -6 48 -7Q58 -6 56 10Z', hair, 1) +
      drawn('M28 2.5L68 2.5', ink, 3.6) +
      drawn('M28 2.5L68 2.5', trim, 1.6) +
      inked('M38 13Q36 3 40 -3L44 2L48 -5L52 2L56 -3Q60 3 58 13Q48 9 38 13Z', trim, 1.2) +
      disc(48, 6, 2.6, main, 0.9),
  }),

  /** A topknot in a cloth. */
  knot: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      combed(hair) +
      inked('M39 11Q34 -3 48 -6Q62 -3 57 11Q48 7 39 11Z', main, 1.2) +
      drawn('M43 -3Q41 3 43 8M53 -3Q55 3 53 8', tone(main, -0.4), 1) +
      inked('M38 12.5Q48 7 58 12.5L57 6.5Q48 2.5 39 6.5Z', trim, 1),
  }),

  /** The ruler's board with strings of jade. */
  ruler: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      combed(hair) +
      inked('M30 25L33 6L63 6L66 25Q48 15.5 30 25Z', main, 1.2) +
      inked('M30 25.5Q48 16 66 25.5L65.5 20Q48 11 30.5 20Z', trim, 1) +
      drawn('M20 8L76 8', ink, 1) +
      [16, 22, 28, 34, 62, 68, 74, 80]
        .map(
          (x) =>
            drawn(`M${x} 5V${x < 30 || x > 66 ? 27 : 21}`, ink, 2.6) +
            drawn(`M${x} 5V${x < 30 || x > 66 ? 27 : 21}`, goldLight, 1.7, { 'stroke-dasharray': '.1 2.6' }),
        )
        .join('') +
      inked('M10 4.5L86 4.5L81 -6L15 -6Z', main) +
      drawn('M11 3.5L85 3.5', trim, 2.2),
  }),

  /** The rebels' headscarf, knotted at the side. */
  scarf: ({ main, hair }: HatColours): Headgear => ({
    back: inked(stroke('68 30 5, 80 36 8, 84 50 7, 90 62 0.6'), main, 1.1) + inked(stroke('68 28 5, 82 26 6, 94 32 0.6'), tone(main, -0.12), 1.1),
    front:
      inked('M25 48L24 34L72 34L71 48L67 34L29 34Z', hair, 0.8) +
      inked('M21 37Q18 8 48 6Q78 8 75 37Q62 26.5 48 26.5Q34 26.5 21 37Z', main) +
      fill('M54 6.5Q78 8 75 37Q64 28.5 54 27Z', '#000', 0.16) +
      fill(stroke('24 29 0.4, 46 13 2, 73 30 0.4') + stroke('29 18 0.4, 48 8.5 1.6, 69 20 0.4'), tone(main, -0.38)) +
      inked('M69 26L76 27L75 35L69 33Z', tone(main, -0.12), 1),
  }),

  /** A farmer's or hermit's hat of straw. */
  straw: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      combed(hair) +
      inked('M4 30Q24 16 38 1Q48 -9 58 1Q72 16 92 30Q70 22 48 22Q26 22 4 30Z', main) +
      fill('M56 -1Q72 16 92 30Q74 23.5 56 22.5Z', '#000', 0.16) +
      drawn('M46 -4L26 23M42 -2L12 27M50 -4L70 23M54 -2L84 27M48 -5L48 21.5', tone(main, -0.35), 1) +
      drawn('M27 24Q26 50 40 74M69 24Q70 50 56 74', trim, 1.3),
  }),

  /** A herdsman's felt hat with a rim of fur and a fox's tail. */
  fur: ({ main, trim, hair }: HatColours): Headgear => ({
    back:
      mirrored(inked(stroke('26 36 6, 20 52 8, 21 70 8, 18 84 1'), hair, 1)) +
      inked(stroke('66 20 8, 82 24 13, 88 44 15, 82 66 11, 86 80 1'), trim, 1.1),
    front:
      inked('M25 26Q30 4 48 -14Q66 4 71 26Z', main) +
      fill('M48 -14Q66 4 71 26L54 26Z', '#000', 0.18) +
      drawn('M48 -12L48 20M41 -2Q34 10 34 22M55 -2Q62 10 62 22', tone(main, -0.4), 1.2) +
      inked(fringe(22, 74, 23, 33, 13), trim, 1.1),
  }),

  /** A tiger's pelt with its ears, of the southern hills. */
  pelt: ({ main, trim, hair }: HatColours): Headgear => ({
    back:
      mirrored(inked(stroke('27 34 8, 18 50 14, 16 72 14, 10 92 2'), hair, 1)) +
      inked('M22 30Q10 60 12 88L24 82L72 82L84 88Q86 60 74 30Z', main, 1.2),
    front:
      combed(hair) +
      mirrored(inked('M28 14Q16 8 18 -5Q30 -6 38 5Z', main, 1.2) + fill('M27 8Q21 5 22 -1Q29 -1 33 5Z', trim)) +
      inked('M22 36Q18 8 48 3Q78 8 74 36L66 29L61 33L55 27L48 31L41 27L35 33L30 29Z', main, 1.2) +
      drawn('M43 6h10M44.5 11h7M48 5v12', ink, 2) +
      mirrored(
        fill(stroke('23 20 0.4, 29 20 2.4, 34 17 0.4', 2) + stroke('22 28 0.4, 27 27 2.2, 31 24 0.4', 2), ink) +
          inked('M34 17Q39 13 43 18Q39 21 34 17Z', orpiment, 0.9) +
          disc(39, 17.4, 1.4, ink),
      ) +
      fill('M35 32l2.5 7l2.2 -7ZM56.3 32l2.2 7l2.5 -7Z', shell),
  }),

  /** The lotus crown of those who seek the Way. */
  lotus: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      combed(hair) +
      drawn('M30 4L66 4', ink, 3.4) +
      drawn('M30 4L66 4', trim, 1.5) +
      mirrored(inked('M48 13Q32 12 33 -3Q42 0 48 13Z', main, 1.1)) +
      inked('M48 13Q38 1 48 -12Q58 1 48 13Z', tone(main, 0.2), 1.1) +
      inked('M36 14Q48 8 60 14L59 9.5Q48 5 37 9.5Z', trim, 1),
  }),
} satisfies Record<string, (colours: HatColours) => Headgear>;

/** A band with a jagged lower and upper edge, from x to x2. */
function fringe(x: number, x2: number, top: number, bottom: number, teeth: number): string {
  // Builds one edge from left to right; out says how far, and which way, its teeth point. The
  // number of teeth must be at least 1, because 0 would divide zero by zero and give NaN
  // coordinates.
  const edge = (y: number, out: number): Point[] =>
    Array.from({ length: teeth * 2 + 1 }, (_, i): Point => {
      // Position along the edge from 0 to 1. Each tooth takes two steps, one to its point and one
      // back: the fur hat asks for 13 teeth over 52 units, which makes 27 points spaced 2 apart.
      const t = i / (teeth * 2);
      // The sine lifts the band into an arch, 7 units at the middle and nothing at the ends, to
      // follow the brow. Odd points get the tooth, so both ends, being even, stay plain. For the
      // fur hat the middle point is number 13, which lies at 23 - 7 - 3 = 13 on the top edge and
      // at 33 - 7 + 3 = 29 on the bottom one.
      return [x + (x2 - x) * t, y - Math.sin(Math.PI * t) * 7 + (i % 2 ? out : 0)];
    });
  // Teeth point up with -3 and down with 3, away from the band on both sides. The lower edge is
  // reversed so that the outline goes on from the right end of the top edge; otherwise it would
  // cut across the band and cross itself.
  return polygon([...edge(top, -3), ...edge(bottom, 3).reverse()]);
}
