import { drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, ink, malachite, ochreDark, orpiment, shell, silkDark, soot, tone, wood, woodDark, woodLight } from '../palette.ts';
import { short, stroke } from '../pen.ts';
import { ball, bold, dim, oval, ring, rod } from './bold.ts';

/** A pagoda of so many storeys. */
export function pagoda(storeys: number, roof = malachite): Drawing {
  const height = 68 / storeys;
  const floors = Array.from({ length: storeys }, (_, i) => {
    const y = 84 - i * height;
    const w = 35 - (i * 18) / storeys;
    const at = (x: number, up: number): string => `${short(48 + x)} ${short(y - height * up)}`;
    return (
      bold(`M${at(-w * 0.72, 0)}L${at(-w * 0.72, 0.62)}L${at(w * 0.72, 0.62)}L${at(w * 0.72, 0)}Z`, shell, 2) +
      dim(`M${at(w * 0.3, 0)}L${at(w * 0.3, 0.62)}L${at(w * 0.72, 0.62)}L${at(w * 0.72, 0)}Z`) +
      bold(
        `M${at(-w - 8, 0.48)}Q${at(-w * 0.7, 0.7)} ${at(-w * 0.55, 1)}L${at(w * 0.55, 1)}Q${at(w * 0.7, 0.7)} ${at(w + 8, 0.48)}Q${at(0, 0.66)} ${at(-w - 8, 0.48)}Z`,
        roof,
        2.2,
      )
    );
  });
  return floors.join('') + rod('M48 16V4', orpiment, 1.6) + ball(48, 4, 4.4, orpiment, 2) + bold('M6 84H90V93H6Z', wood);
}

export const gate = (roof = cinnabar, wall = '#c9b48a'): Drawing =>
  bold('M10 44H86V90H10Z', wall) +
  dim('M64 45H85V89H64Z') +
  drawn('M11 58H33M63 58H85M11 74H33M63 74H85', ochreDark, 2) +
  bold('M34 90V68Q48 52 62 68V90Z', soot) +
  bold('M0 46Q13 39 17 24H79Q83 39 96 46Q48 37 0 46Z', roof) +
  bold('M25 24L31 8H65L71 24Z', roof) +
  dim('M60 9H65L71 24H79Q83 39 94 45Q78 41 64 40Z', 0.2) +
  drawn('M27 8H69', ink, 4.4);

export const house = (roof = azurite, door = cinnabar): Drawing =>
  bold('M20 46H76V88H20Z', shell) +
  dim('M60 47H75V87H60Z') +
  bold('M39 88V62H57V88Z', door) +
  bold('M2 52Q20 41 27 16H69Q76 41 94 52Q48 43 2 52Z', roof) +
  dim('M60 17H69Q76 41 92 51Q78 47 64 46Z', 0.2) +
  drawn('M24 16H72', ink, 5.4) +
  drawn('M38 22L32 42M48 22V42M58 22L64 42', tone(roof, -0.4), 2);

/** A hall of two storeys on its terrace. */
export const hall = (roof = cinnabar): Drawing =>
  bold('M6 80H90V92H6Z', '#c9b48a') +
  bold('M18 56H78V80H18Z', shell, 2.2) +
  drawn('M26 58V79M38 58V79M58 58V79M70 58V79', cinnabar, 4) +
  bold('M42 80V62H54V80Z', soot, 1.8) +
  bold('M0 58Q16 50 22 38H74Q80 50 96 58Q48 49 0 58Z', roof) +
  bold('M32 26H64V38H32Z', shell, 2) +
  bold('M16 29Q28 22 32 10H64Q68 22 80 29Q48 22 16 29Z', roof) +
  drawn('M30 9H66', ink, 4.4);

const wheel = (x: number, y: number, radius: number): Drawing =>
  ball(x, y, radius, wood) +
  ring(x, y, radius * 0.7, ink, 1.6) +
  [0, 45, 90, 135]
    .map((turn) => placed(`rotate(${turn} ${x} ${y})`, drawn(`M${x} ${short(y - radius * 0.9)}V${short(y + radius * 0.9)}`, woodDark, 2.4)))
    .join('') +
  ball(x, y, radius * 0.24, orpiment, 1.6);

export const cart = (cover = shell): Drawing =>
  rod('M68 52L94 44', woodLight, 4) +
  bold('M18 36Q20 8 44 8Q68 8 70 36Z', cover) +
  dim('M54 9Q69 12 69 36H58Q60 20 54 9Z') +
  drawn('M32 12Q30 24 31 34M56 12Q58 24 57 34', tone(cover, -0.35), 2.8) +
  bold('M12 35H76L71 61H17Z', wood) +
  dim('M60 36H75L70 60H60Z') +
  wheel(44, 71, 20);

/** A field in its furrows with young rice. */
export const field = (): Drawing =>
  bold('M48 36L94 60L48 84L2 60Z', orpiment) +
  drawn('M16 59L58 38M29 66L71 45M42 73L84 52', ochreDark, 3.2) +
  bold(stroke('46 52 2, 38 30 11, 24 8 1') + stroke('50 50 2, 60 30 11, 78 10 1'), malachite, 2.2) +
  bold(stroke('48 52 2, 48 28 11, 50 2 1'), tone(malachite, 0.2), 2.2);

export const sundial = (): Drawing =>
  bold('M14 74H82L91 92H5Z', silkDark) +
  oval(48, 48, 40, 35, shell) +
  `<ellipse cx="48" cy="48" rx="29" ry="25" fill="none" stroke="${ochreDark}" stroke-width="3.400" stroke-dasharray="3 6.400"/>` +
  fill('M48 48L75 62L68 69Z', ink, 0.5) +
  rod('M48 48L57 3', orpiment, 3.2) +
  ball(48, 48, 4.4, cinnabar, 2);

/** A toothed wheel of bronze about a square axle. */
export const cog = (metal = '#b58f4a'): Drawing =>
  [0, 45, 90, 135].map((turn) => placed(`rotate(${turn} 48 48)`, bold('M40 3H56V93H40Z', tone(metal, -0.16)))).join('') +
  ball(48, 48, 34, metal) +
  dim('M60 16A34 34 0 0 1 60 80A50 50 0 0 0 60 16Z') +
  ring(48, 48, 23, tone(metal, -0.4), 3.2) +
  bold('M38 38H58V58H38Z', soot);

export const door = (): Drawing =>
  bold('M8 6H88V92H8Z', wood) +
  bold('M19 17H77V92H19Z', '#f0cc6a') +
  mirrored(bold('M19 17L42 29V98L19 92Z', cinnabar) + ball(37, 61, 4, orpiment, 2)) +
  dim('M66 22L77 18V91L66 94Z');

/** A padlock as chests had it: a bar through a case of bronze. */
export const lock = (metal = orpiment): Drawing =>
  drawn('M22 46V22H74V46', ink, 13) +
  drawn('M22 46V22H74V46', tone(metal, -0.2), 7.4) +
  bold('M10 42H86V78H10Z', metal) +
  dim('M64 43H85V77H64Z') +
  bold('M4 38H18V82H4ZM78 38H92V82H78Z', tone(metal, 0.2)) +
  ball(48, 56, 5, ink, 0) +
  drawn('M48 58V68', ink, 5);

/** A lute with its four strings. */
export const lute = (body = woodLight): Drawing =>
  placed(
    'rotate(32 48 48)',
    bold('M43 38V2H53V38Q78 48 76 72Q72 96 48 96Q24 96 20 72Q18 48 43 38Z', body) +
      dim('M52 3V39Q77 49 75 72Q71 94 52 95.500Z', 0.2) +
      drawn('M36 6H43M36 14H43M53 6H60M53 14H60', ink, 5) +
      drawn('M45 6V80M48 6V80M51 6V80', shell, 1.6) +
      bold('M36 78H60V85H36Z', woodDark, 2) +
      mirrored(drawn('M36 58Q30 64 36 70', ink, 2.8)),
  );

/** Dark and light in one. */
export const yinYang = (): Drawing =>
  ball(48, 48, 42, shell) +
  fill('M48 6A42 42 0 0 1 48 90A21 21 0 0 1 48 48A21 21 0 0 0 48 6Z', ink) +
  ball(48, 27, 6.5, ink, 0) +
  ball(48, 69, 6.5, shell, 0);

/** A fan of crane feathers. */
export const fan = (plume = shell): Drawing =>
  [-66, 66, -44, 44, -22, 22, 0]
    .map((turn) => placed(`rotate(${turn} 48 76)`, bold('M48 70Q33 34 48 4Q63 34 48 70Z', plume, 2.2) + drawn('M48 66V20', silkDark, 2)))
    .join('') +
  bold('M43 70H53L52 97H44Z', malachite, 2.2) +
  ball(48, 74, 8, orpiment, 2.2);

export const rampart = (stone = '#b3a07c'): Drawing =>
  bold('M2 30H16V42H27V30H41V42H55V30H69V42H80V30H94V92H2Z', stone) +
  drawn('M3 56H93M3 72H93M20 43V56M46 43V56M72 43V56M34 57V72M60 57V72M20 73V91M46 73V91M72 73V91', tone(stone, -0.5), 2.4) +
  dim('M66 43H80V31H93V91H66Z', 0.16) +
  rod('M48 32V4', wood, 3) +
  bold('M50 2L74 8L50 18Z', cinnabar, 2.2);

/** Thread of gold on its spool. */
export const spool = (thread = orpiment): Drawing =>
  bold('M30 20H66V76H30Z', thread) +
  drawn('M30 28L66 24M30 36L66 32M30 44L66 40M30 52L66 48M30 60L66 56M30 68L66 64M30 75L66 72', tone(thread, -0.4), 2.4) +
  dim('M54 21H65V75H54Z') +
  bold('M20 10H76V22H20Z', wood) +
  bold('M20 74H76V86H20Z', wood) +
  drawn('M66 66Q84 70 88 92', ink, 4) +
  drawn('M66 66Q84 70 88 92', thread, 2);

/** Time drips from one bronze jar into the next. */
export const waterClock = (metal = '#98a97a'): Drawing =>
  bold('M6 6H50L46 34H10Z', metal) +
  bold('M30 62H90V92H30Z', tone(metal, -0.12)) +
  bold('M4 34H52V42H4ZM4 42H12V92H4Z', wood, 2.2) +
  drawn('M48 26Q62 26 62 40', ink, 7) +
  drawn('M48 26Q62 26 62 40', metal, 3) +
  [46, 54].map((y) => ball(62, y, 3, '#a5d3de', 1.4)).join('') +
  rod('M78 70V30', orpiment, 3) +
  drawn('M74 38H82M74 46H82M74 54H82', ink, 2) +
  dim('M72 63H89V91H72Z') +
  drawn('M34 74q7 -5 14 0t14 0t14 0t10 0', '#a5d3de', 3.4);
