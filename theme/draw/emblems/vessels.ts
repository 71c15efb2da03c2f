import { disc, drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import { cinnabar, cinnabarDark, cinnabarLight, goldLight, ink, malachite, murex, ochre, orpiment, shell, soot, tone, wood } from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, dim, oval, rod, sign } from './bold.ts';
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
  ball(36, 6, 4.5, orpiment, 2) + ball(57, 6, 4.5, orpiment, 2) +
  bold('M6 20Q25 27 30 19H68Q80 10 93 7Q89 31 70 35Q68 60 49 60Q30 60 28 37Q14 34 6 20Z', colour) +
  dim('M58 20H68Q80 11 92 8Q88 31 69 35Q67 56 54 58.500Q60 40 58 20Z') +
  drawn('M30 40Q49 49 68 38M33 48Q49 56 65 46', tone(colour, -0.5), 3); // prettier-ignore

export const bell = (colour = bronze): Drawing =>
  drawn('M40 13V1H56V13', ink, 9) + drawn('M40 13V1H56V13', colour, 4) +
  bold('M28 12H68L81 80Q64 72 48 84Q32 72 15 80Z', colour) +
  dim('M56 13H67.500L80 78.500Q68 74 58 78Z') +
  drawn('M25 36H71M22 56H74', ink, 2.4) +
  [30, 42, 54, 66].map((x) => ball(x, 46, 4, orpiment, 1.6)).join('') + [33, 43, 53, 63].map((x) => ball(x, 26, 3.6, orpiment, 1.6)).join(''); // prettier-ignore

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
  bold('M39 34H57V56H39Z', metal, 2.2) + disc(48, 43, 3.6, ink) + drawn('M48 44V50', ink, 3); // prettier-ignore

/** A small box with a lid, tied with a ribbon. */
export const casket = (colour = cinnabar, band = orpiment): Drawing =>
  bold('M14 42H82L78 88H18Z', colour) + bold('M8 26H88V43H8Z', tone(colour, 0.2)) + dim('M62 27H87V42H81L77 87H62Z') + bold('M41 26H55V88H41Z', band, 2) +
  bold('M48 26Q22 25 23 12Q33 2 48 26Q63 2 73 12Q74 25 48 26Z', band, 2.2); // prettier-ignore

/** A round box of red lacquer, as sweets are given in it. */
export const giftBox = (): Drawing =>
  bold('M10 44V74Q48 98 86 74V44Z', cinnabarDark) + drawn('M11 56Q48 76 85 56M11 68Q48 88 85 68', orpiment, 2.8) + oval(48, 42, 38, 18, cinnabar) + oval(48, 37, 27, 11, cinnabarLight, 2) + ball(48, 27, 8, orpiment, 2.2);

export const bag = (colour = murex, inner = placed('translate(25 36) scale(.48)', coin())): Drawing =>
  bold('M34 28Q12 44 12 67Q14 92 48 92Q82 92 84 67Q84 44 62 28Z', colour) + dim('M56 28H62Q83 44 83 67Q81 88 60 91Q76 56 56 28Z') + bold('M28 8Q39 15 48 8Q57 15 68 8L61 28H35Z', colour) + rod('M33 28H63', orpiment, 3.4) + inner;

export const lantern = (colour = cinnabar): Drawing =>
  drawn('M48 10V0', ink, 4) + bold('M34 8H62V17H34Z', orpiment) + bold('M30 17Q6 44 30 71H66Q90 44 66 17Z', colour) + dim('M60 18H66Q89 44 66 70H58Q74 44 60 18Z') +
  drawn('M48 18V70M37 18Q23 44 37 70M59 18Q73 44 59 70', orpiment, 2.4) + bold('M34 70H62V79H34Z', orpiment) + drawn('M41 80V93M48 80V97M55 80V93', orpiment, 3.2); // prettier-ignore

export const bowl = (colour = malachite, inside = soot): Drawing =>
  bold('M36 78H60L64 90H32Z', tone(colour, -0.2)) + bold('M8 38Q12 82 48 82Q84 82 88 38Z', colour) + dim('M64 42H87Q83 80 52 81.500Q66 66 64 42Z') + oval(48, 37, 40, 13, tone(colour, 0.25)) + oval(48, 38, 31, 8, inside, 2);

/** A tall vase; `marks` are painted on its belly. */
export const vase = (colour = malachite, marks: Drawing = ''): Drawing =>
  bold('M34 6H62L58 20Q56 30 66 38Q82 52 70 74Q64 84 64 91H32Q32 84 26 74Q14 52 30 38Q40 30 38 20Z', colour) +
  dim('M54 7H61L57 20Q55 30 65 38Q81 52 69 74Q63 84 63 90H54Q70 60 54 36Z') +
  drawn('M36 24H60M30 82H66', tone(colour, -0.45), 3) +
  marks +
  fill(stroke('28 50 1, 25 58 4, 28 68 1'), tone(colour, 0.6));

export const pot = (colour = ochre): Drawing =>
  bold('M30 16H66L63 27Q88 38 84 64Q78 90 48 90Q18 90 12 64Q8 38 33 27Z', colour) + dim('M58 17H65L62 27Q87 38 83 64Q78 86 56 89Q78 56 56 28Z') + bold('M26 10H70V20H26Z', tone(colour, 0.2)) + drawn('M16 48L27 40L38 50L48 40L58 50L69 40L80 48', tone(colour, -0.5), 3.6);

export const incense = (colour = bronze): Drawing =>
  bold('M26 62L20 90H32L38 66ZM70 62L76 90H64L58 66Z', tone(colour, -0.25)) + bold('M12 46H84Q82 72 48 73Q14 72 12 46Z', colour) + bold('M18 46Q20 22 48 20Q76 22 78 46Z', tone(colour, 0.15)) + dim('M60 22Q77 26 77 46H83Q81 68 58 72Q66 48 60 22Z') +
  ball(48, 17, 6, orpiment, 2) + mirrored(drawn('M34 42Q30 34 38 32', soot, 5)) + drawn('M48 40V33', soot, 5) + drawn('M42 4Q36 -4 44 -8M54 4Q62 -2 54 -8', goldLight, 2.4); // prettier-ignore

export const cup = (colour = orpiment): Drawing =>
  bold('M43 54H53L56 80H40Z', tone(colour, -0.12)) + bold('M26 78H70V90H26Z', colour) + bold('M20 16H76Q78 56 48 58Q18 56 20 16Z', colour) + dim('M60 18H75Q77 54 52 57Q64 40 60 18Z') + oval(48, 17, 28, 8, tone(colour, 0.3)) + drawn('M25 36Q48 46 71 36', tone(colour, -0.5), 3);

export const ewer = (colour = malachite): Drawing =>
  rod('M68 40Q90 36 84 56Q80 68 66 70', colour, 5) + bold(stroke('30 60 12, 16 46 8, 10 28 7'), colour) + bold('M36 12H60L58 26Q80 40 74 66Q70 88 48 88Q26 88 22 66Q16 40 38 26Z', colour) + dim('M54 13H59L57 26Q79 40 73 66Q69 86 54 87Q72 56 54 28Z') + bold('M34 6H62V15H34Z', tone(colour, 0.2)) + ball(48, 3, 4.5, orpiment, 2);

