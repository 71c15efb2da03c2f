import { disc, drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import {
  cinnabar,
  cinnabarDark,
  cinnabarLight,
  goldLight,
  ink,
  malachite,
  malachiteLight,
  murex,
  ochre,
  orpiment,
  shell,
  soot,
  tone,
  wood,
} from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, dim, oval, ring, rod, sign } from './bold.ts';
import { coin } from './riches.ts';

/** Old bronze. */
export const bronze = '#7c8f62';

export const cauldron = (colour = bronze): Drawing =>
  bold('M20 30V10H32V30M64 30V10H76V30', colour) +
  bold('M27 64L21 90H32L39 68ZM69 64L75 90H64L57 68Z', tone(colour, -0.25)) +
  bold('M19 34H77L71 65Q48 77 25 65Z', colour) +
  dim('M58 35H76L70 64.500Q64 68 58 69Z') +
  bold('M14 26H82L79 37H17Z', tone(colour, 0.18)) +
  drawn('M31 52Q39 43 48 52Q57 61 65 52', tone(colour, -0.5), 3.4) +
  fill(stroke('26 42 1, 27 52 3, 31 60 1'), tone(colour, 0.5));

/** A wine vessel on three legs. */
export const jue = (colour = bronze): Drawing =>
  bold('M34 54L25 92H34L43 57ZM62 53L74 88L66 91L55 57Z', tone(colour, -0.25)) +
  bold('M46 58L44 93H53L55 57Z', tone(colour, -0.1)) +
  rod('M36 20V7M57 20V7', colour, 4) +
  ball(36, 6, 4.5, orpiment, 2) +
  ball(57, 6, 4.5, orpiment, 2) +
  bold('M6 20Q25 27 30 19H68Q80 10 93 7Q89 31 70 35Q68 60 49 60Q30 60 28 37Q14 34 6 20Z', colour) +
  dim('M58 20H68Q80 11 92 8Q88 31 69 35Q67 56 54 58.500Q60 40 58 20Z') +
  drawn('M30 40Q49 49 68 38M33 48Q49 56 65 46', tone(colour, -0.5), 3);

export const bell = (colour = bronze): Drawing =>
  drawn('M40 13V1H56V13', ink, 9) +
  drawn('M40 13V1H56V13', colour, 4) +
  bold('M28 12H68L81 80Q64 72 48 84Q32 72 15 80Z', colour) +
  dim('M56 13H67.500L80 78.500Q68 74 58 78Z') +
  drawn('M25 36H71M22 56H74', ink, 2.4) +
  [30, 42, 54, 66].map((x) => ball(x, 46, 4, orpiment, 1.6)).join('') +
  [33, 43, 53, 63].map((x) => ball(x, 26, 3.6, orpiment, 1.6)).join('');

/** A jar of wine or medicine with what is in it on a diamond of paper. */
export const jar = (colour = ochre, word = '酒', lid = cinnabar): Drawing =>
  bold('M33 20H63Q61 28 69 34Q86 48 78 72Q71 92 48 92Q25 92 18 72Q10 48 27 34Q35 28 33 20Z', colour) +
  dim('M58 21H62Q60 28 68 34Q85 48 77 72Q70 89 56 91Q72 66 58 40Z') +
  bold('M29 8Q48 1 67 8L64 22H32Z', lid) +
  drawn('M31 22Q48 27 65 22', orpiment, 3) +
  (word ? bold('M48 37L69 57L48 77L27 57Z', shell, 2) + sign(word, 48, 57, 27) : '');

export const gourd = (colour = orpiment, band = cinnabar): Drawing =>
  bold('M41 8H55V17Q66 24 62 36Q60 43 66 48Q84 60 74 79Q64 93 48 93Q32 93 22 79Q12 60 30 48Q36 43 34 36Q30 24 41 17Z', colour) +
  dim('M54 14Q66 24 61.500 36Q60 43 66 49Q83 60 73 78Q66 89 54 91.500Q70 68 54 46Q58 30 54 14Z') +
  drawn('M32 45Q48 52 64 45', band, 5) +
  bold('M42 0H54L57 10H39Z', band, 2) +
  fill(stroke('26 62 1, 25 72 5, 32 82 1'), tone(colour, 0.6));

export const chest = (boards = wood, metal = orpiment): Drawing =>
  bold('M8 42Q8 18 30 16H66Q88 18 88 42Z', tone(boards, 0.16)) +
  bold('M8 42H88V84H8Z', boards) +
  dim('M66 17Q87 19 87 42V83H66Z') +
  bold('M20 17L31 16V84H20ZM65 16L76 17V84H65Z', metal, 2) +
  bold('M39 34H57V56H39Z', metal, 2.2) +
  disc(48, 43, 3.6, ink) +
  drawn('M48 44V50', ink, 3);

/** A brocade box, corded both ways, with a knot and a jade ring on its lid. */
export const casket = (colour = cinnabar, band = orpiment): Drawing =>
  bold('M12 44L18 38H78L84 44V84H12Z', colour) +
  bold('M6 40L20 16H76L90 40V48H6Z', tone(colour, 0.16)) +
  dim('M64 17H76L89 40V47H83V83H66Z') +
  drawn('M7 40H89M12 76H84', band, 3.4) +
  drawn('M20 28l8 -6l8 6l8 -6M76 28l-8 -6l-8 6l-8 -6M20 66l8 -8l8 8M76 66l-8 -8l-8 8', band, 2.4) +
  bold('M43 16H53V84H43Z', band, 1.8) +
  ball(48, 46, 10, malachiteLight, 2.2) +
  ball(48, 46, 3.6, soot, 0);

/** A round box of red lacquer, as sweets are given in it. */
export const giftBox = (): Drawing =>
  bold('M10 44V74Q48 98 86 74V44Z', cinnabarDark) +
  drawn('M11 56Q48 76 85 56M11 68Q48 88 85 68', orpiment, 2.8) +
  oval(48, 42, 38, 18, cinnabar) +
  oval(48, 37, 27, 11, cinnabarLight, 2) +
  ball(48, 27, 8, orpiment, 2.2);

export const bag = (colour = murex, inner = placed('translate(25 36) scale(.48)', coin())): Drawing =>
  bold('M34 28Q12 44 12 67Q14 92 48 92Q82 92 84 67Q84 44 62 28Z', colour) +
  dim('M56 28H62Q83 44 83 67Q81 88 60 91Q76 56 56 28Z') +
  bold('M28 8Q39 15 48 8Q57 15 68 8L61 28H35Z', colour) +
  rod('M33 28H63', orpiment, 3.4) +
  inner;

export const lantern = (colour = cinnabar): Drawing =>
  drawn('M48 10V0', ink, 4) +
  bold('M34 8H62V17H34Z', orpiment) +
  bold('M30 17Q6 44 30 71H66Q90 44 66 17Z', colour) +
  dim('M60 18H66Q89 44 66 70H58Q74 44 60 18Z') +
  drawn('M48 18V70M37 18Q23 44 37 70M59 18Q73 44 59 70', orpiment, 2.4) +
  bold('M34 70H62V79H34Z', orpiment) +
  drawn('M41 80V93M48 80V97M55 80V93', orpiment, 3.2);

export const bowl = (colour = malachite, inside = soot): Drawing =>
  bold('M36 78H60L64 90H32Z', tone(colour, -0.2)) +
  bold('M8 38Q12 82 48 82Q84 82 88 38Z', colour) +
  dim('M64 42H87Q83 80 52 81.500Q66 66 64 42Z') +
  oval(48, 37, 40, 13, tone(colour, 0.25)) +
  oval(48, 38, 31, 8, inside, 2);

/** A tall vase; `marks` are painted on its belly. */
export const vase = (colour = malachite, marks: Drawing = ''): Drawing =>
  bold('M34 6H62L58 20Q56 30 66 38Q82 52 70 74Q64 84 64 91H32Q32 84 26 74Q14 52 30 38Q40 30 38 20Z', colour) +
  dim('M54 7H61L57 20Q55 30 65 38Q81 52 69 74Q63 84 63 90H54Q70 60 54 36Z') +
  drawn('M36 24H60M30 82H66', tone(colour, -0.45), 3) +
  marks +
  fill(stroke('28 50 1, 25 58 4, 28 68 1'), tone(colour, 0.6));

export const pot = (colour = ochre): Drawing =>
  bold('M30 16H66L63 27Q88 38 84 64Q78 90 48 90Q18 90 12 64Q8 38 33 27Z', colour) +
  dim('M58 17H65L62 27Q87 38 83 64Q78 86 56 89Q78 56 56 28Z') +
  bold('M26 10H70V20H26Z', tone(colour, 0.2)) +
  drawn('M16 48L27 40L38 50L48 40L58 50L69 40L80 48', tone(colour, -0.5), 3.6);

export const incense = (colour = bronze): Drawing =>
  bold('M26 62L20 90H32L38 66ZM70 62L76 90H64L58 66Z', tone(colour, -0.25)) +
  bold('M12 46H84Q82 72 48 73Q14 72 12 46Z', colour) +
  bold('M18 46Q20 22 48 20Q76 22 78 46Z', tone(colour, 0.15)) +
  dim('M60 22Q77 26 77 46H83Q81 68 58 72Q66 48 60 22Z') +
  ball(48, 17, 6, orpiment, 2) +
  mirrored(drawn('M34 42Q30 34 38 32', soot, 5)) +
  drawn('M48 40V33', soot, 5) +
  drawn('M42 4Q36 -4 44 -8M54 4Q62 -2 54 -8', goldLight, 2.4);

/** A round wine vessel on three feet, with a ring on its side. */
export const cup = (colour = orpiment): Drawing =>
  bold('M20 74L16 92H30L32 76ZM64 76L66 92H80L76 74Z', tone(colour, -0.3)) +
  mirrored(ring(10, 50, 7, ink, 7) + ring(10, 50, 7, orpiment, 2.6)) +
  bold('M14 20H82V72Q48 88 14 72Z', colour) +
  dim('M62 24H81V71.500Q72 76 62 78Z') +
  oval(48, 20, 34, 10, tone(colour, 0.35)) +
  oval(48, 21, 25, 6, '#7a2413', 1.8) +
  drawn('M15 40Q48 52 81 40M15 62Q48 75 81 62', tone(colour, -0.5), 3) +
  drawn('M26 54q6 -6 12 2t12 2t12 -2t10 -4', tone(colour, -0.5), 2.4);

export const ewer = (colour = malachite): Drawing =>
  rod('M68 40Q90 36 84 56Q80 68 66 70', colour, 5) +
  bold(stroke('30 60 12, 16 46 8, 10 28 7'), colour) +
  bold('M36 12H60L58 26Q80 40 74 66Q70 88 48 88Q26 88 22 66Q16 40 38 26Z', colour) +
  dim('M54 13H59L57 26Q79 40 73 66Q69 86 54 87Q72 56 54 28Z') +
  bold('M34 6H62V15H34Z', tone(colour, 0.2)) +
  ball(48, 3, 4.5, orpiment, 2);

/** A pellet of the alchemists in its dish. */
export const elixir = (colour: string): Drawing =>
  bold('M8 58Q14 90 48 90Q82 90 88 58Z', shell) +
  dim('M62 60H87Q81 88 52 89.500Q64 76 62 60Z', 0.2) +
  oval(48, 58, 40, 10, '#d9c9a0') +
  ball(48, 38, 27, colour) +
  dim('M56 13A27 27 0 0 1 56 63A42 42 0 0 0 56 13Z', 0.22) +
  drawn('M34 42Q40 32 48 38Q56 44 62 34M40 50Q48 46 54 52', tone(colour, -0.45), 3.2) +
  fill(stroke('30 34 1, 33 25 5, 42 18 1'), '#ffffff');

export const medicineChest = (): Drawing =>
  drawn('M26 30Q48 -4 70 30', ink, 9) +
  drawn('M26 30Q48 -4 70 30', wood, 4.4) +
  bold('M10 28H86V90H10Z', wood) +
  [0, 1, 2]
    .flatMap((row) =>
      [0, 1, 2].map(
        (column) => bold(`M${16 + column * 22} ${34 + row * 18}h20v14h-20Z`, '#c98f50', 2) + disc(26 + column * 22, 42 + row * 18, 2.6, ink),
      ),
    )
    .join('') +
  ball(48, 59, 16, shell, 2.2) +
  sign('药', 48, 59, 23, cinnabarDark);

/** A lantern of white paper that rises by its own heat. */
export const skyLantern = (): Drawing =>
  bold('M20 76Q4 30 30 10Q48 0 66 10Q92 30 76 76Z', '#f6e3b0') +
  dim('M64 10Q91 30 75 75H60Q76 36 64 10Z', 0.16) +
  drawn('M48 5V74M34 8Q20 34 34 74M62 8Q76 34 62 74', ochre, 2.2) +
  bold('M20 74H76V82H20Z', wood, 2) +
  fill('M40 74Q34 62 48 48Q62 62 56 74Z', cinnabar) +
  fill('M44 74Q42 66 48 60Q54 66 52 74Z', orpiment) +
  drawn('M34 84V92M62 84V92', ink, 2.4);

/** A chest with something rising from it in its light. */
export const chestOpen = (inner: Drawing, boards = wood): Drawing =>
  fill('M14 56L-2 -8H98L82 56Z', '#ffe9a8', 0.3) +
  inner +
  bold('M4 52L14 44H82L92 52Z', soot) +
  bold('M6 52H90V92H6Z', boards) +
  dim('M66 53H89V91H66Z') +
  bold('M18 52H28V92H18ZM68 52H78V92H68Z', orpiment, 2) +
  bold('M40 52H56V70H40Z', orpiment, 2.2) +
  disc(48, 61, 3.4, ink);

export const sachet = (cloth = murex, band = orpiment): Drawing =>
  drawn('M48 24Q34 8 48 0Q62 8 48 24', cinnabar, 3.4) +
  bold('M48 22Q60 34 84 34Q90 60 66 74Q54 80 48 84Q42 80 30 74Q6 60 12 34Q36 34 48 22Z', cloth) +
  dim('M54 27Q64 34 83 35Q88 60 65 73L54 79Q72 56 54 27Z') +
  drawn('M24 44Q30 60 48 70Q66 60 72 44', band, 3) +
  drawn('M40 48q8 -10 16 0q-4 8 -8 8q-4 0 -8 -8', band, 3) +
  drawn('M42 84L39 99M48 86V100M54 84L57 99', cinnabar, 3.4);

/** The sceptre that grants wishes. */
export const ruyi = (stone = malachiteLight): Drawing =>
  drawn('M70 84Q76 90 70 99M76 80Q88 88 86 98', cinnabar, 3.4) +
  bold(stroke('34 32 9, 46 48 9, 54 66 10, 76 82 13'), stone) +
  bold('M28 44Q10 52 6 36Q4 24 16 22Q14 6 30 6Q44 4 46 18Q60 20 56 34Q50 48 36 40Q32 38 28 44Z', stone) +
  drawn('M20 34Q16 28 22 26M28 20Q30 12 38 18M46 28Q50 32 44 34', tone(stone, -0.5), 3) +
  ball(30, 28, 5, cinnabar, 2);

export const hornCup = (): Drawing =>
  bold('M14 8Q48 18 82 8Q86 50 54 76Q40 88 24 90Q40 70 34 54Q14 40 14 8Z', '#8a5a2c') +
  dim('M62 14Q74 12 81 9Q85 50 53 75Q44 82 36 86Q62 56 62 14Z') +
  bold('M14 8Q48 -4 82 8Q48 20 14 8Z', '#5a3312', 2.2) +
  drawn('M22 28Q48 38 76 28M28 44Q48 52 68 46', orpiment, 3.2) +
  drawn('M40 60q6 4 12 0', orpiment, 3);

/** Seven flames on one stand. */
export const oilLamp = (): Drawing => {
  const flame = (x: number, y: number): Drawing =>
    bold(`M${x} ${y - 17}Q${x + 8} ${y - 6} ${x} ${y}Q${x - 8} ${y - 6} ${x} ${y - 17}Z`, '#f0c65a', 1.8);
  const dish = (x: number, y: number): Drawing => flame(x, y) + bold(`M${x - 8} ${y - 1}H${x + 8}L${x + 4} ${y + 6}H${x - 4}Z`, bronze, 1.8);
  return (
    drawn('M48 88V24M12 40Q20 60 48 60Q76 60 84 40M26 28Q32 46 48 46Q64 46 70 28', ink, 7) +
    drawn('M48 88V24M12 40Q20 60 48 60Q76 60 84 40M26 28Q32 46 48 46Q64 46 70 28', bronze, 3) +
    dish(48, 18) +
    dish(26, 24) +
    dish(70, 24) +
    dish(11, 38) +
    dish(85, 38) +
    dish(32, 58) +
    dish(64, 58) +
    bold('M26 84H70L76 94H20Z', bronze)
  );
};

/** A wine vessel that looks back with an owl's eyes. */
export const owl = (colour = bronze): Drawing =>
  bold('M26 78L20 93H40L42 80ZM70 78L76 93H56L54 80Z', tone(colour, -0.25)) +
  bold('M20 22L14 2L34 14Q48 8 62 14L82 2L76 22Q88 50 76 70Q66 84 48 84Q30 84 20 70Q8 50 20 22Z', colour) +
  dim('M60 14L81 4L75 22Q87 50 75 70Q68 80 56 83Q74 50 60 14Z') +
  mirrored(ball(35, 32, 11, goldLight, 2.2) + disc(35, 32, 5, ink)) +
  bold('M42 40H54L48 54Z', orpiment, 2) +
  drawn('M24 56Q36 48 36 66M72 56Q60 48 60 66M42 62Q48 56 54 62M42 72Q48 66 54 72', tone(colour, -0.5), 3);

export const granary = (): Drawing =>
  bold('M16 44H80V84Q48 96 16 84Z', '#d9c08a') +
  dim('M60 45H79V83.500Q70 87 60 89Z') +
  bold('M2 48Q26 36 44 8H52Q70 36 94 48Q48 60 2 48Z', '#a5823f') +
  drawn('M46 12L30 48M50 12L66 48M48 12V52', '#5f4a1c', 2.4) +
  bold('M40 64H56V82H40Z', soot, 2) +
  ball(48, 6, 5, cinnabar, 2);

export const bronzeDrum = (): Drawing =>
  bold('M14 26Q10 46 26 56Q18 70 18 86Q48 96 78 86Q78 70 70 56Q86 46 82 26Z', bronze) +
  dim('M60 34L81 28Q85 46 69 56Q77 70 77 85Q68 89 60 90Q66 60 60 34Z') +
  oval(48, 26, 34, 14, tone(bronze, 0.35)) +
  oval(48, 26, 20, 8, tone(bronze, 0.1), 2) +
  fill('M48 19L52 24L61 26L52 28L48 33L44 28L35 26L44 24Z', orpiment) +
  drawn('M26 56Q48 64 70 56M21 72Q48 82 75 72', tone(bronze, -0.5), 3) +
  mirrored(drawn('M14 40Q4 46 12 56', ink, 5));

export const ramVessel = (): Drawing =>
  bold('M30 70H66L72 92H24Z', tone(bronze, -0.2)) +
  bold('M18 40Q48 30 78 40Q82 62 66 72H30Q14 62 18 40Z', bronze) +
  bold('M8 8H88L72 40H24Z', tone(bronze, 0.15)) +
  dim('M62 9H86L71 40L78 42Q80 62 66 71H56Z') +
  mirrored(
    bold('M12 46Q24 40 30 52L26 68Q16 72 12 62Z', tone(bronze, 0.3), 2.2) +
      drawn('M24 46Q10 34 6 48Q6 58 14 56', ink, 7) +
      drawn('M24 46Q10 34 6 48Q6 58 14 56', orpiment, 3) +
      disc(20, 56, 2.4, ink),
  ) +
  drawn('M24 18H72M30 28H66M40 50Q48 44 56 50Q56 60 48 60', tone(bronze, -0.5), 3);

export const squareCauldron = (): Drawing =>
  bold('M16 64H28V92H16ZM68 64H80V92H68Z', tone(bronze, -0.25)) +
  drawn('M26 28V10H42V28M54 28V10H70V28', ink, 9) +
  drawn('M26 28V10H42V28M54 28V10H70V28', bronze, 4) +
  bold('M8 26H88V68H8Z', bronze) +
  dim('M66 27H87V67H66Z') +
  bold('M4 22H92V32H4Z', tone(bronze, 0.2)) +
  drawn('M18 42H78V58H18ZM34 50H36M60 50H62M44 46Q48 42 52 46V54H44Z', tone(bronze, -0.5), 3.2);

