import { jar, medicineChest, gourd } from '../emblems/vessels.ts';
import { lamp, room, table } from '../interior.ts';
import { clipTo, disc, drawn, fill, gradient, inked, mirrored, placed, rect, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, ink, malachite, murex, ochre, orpiment, wood, woodDark } from '../palette.ts';
import { stroke } from '../pen.ts';
import { glow, glowDefs } from '../scenery.ts';
import { trigrams } from './lamps.ts';

const line = '#e3c27c';
const belly = 'M66 170Q30 196 34 246Q40 306 98 326H262Q320 306 326 246Q330 196 294 170Z';
const lid = 'M82 168Q88 118 138 102Q180 88 222 102Q272 118 278 168Z';
const door = 'M134 306V252Q134 214 180 214Q226 214 226 252V306Z';

/** The alchemist's furnace on three feet, a tower on its lid: 360 x 430. Lit, one sees the fire through its door and every gap. */
export function furnace(lit: boolean): Drawing {
  const bronze = gradient(
    lit
      ? [[0, '#e0a35c'], [0.45, '#a8623a'], [1, '#5b2a20']]
      : [[0, '#a7a06c'], [0.45, '#6f7a50'], [1, '#333f2e']],
    [1, 1],
  );
  const heart = gradient([[0, '#fff3b0'], [0.5, '#ffb347'], [1, '#d9421f']]);
  const hole = lit ? '#ffd45e' : '#14100c';
  return (
    bronze.defs +
    heart.defs +
    '<ellipse cx="180" cy="412" rx="160" ry="14" fill="#000" opacity=".4"/>' +
    inked('M156 320L150 404H210L204 320Z', bronze.colour, 2.4) +
    mirrored(inked('M92 306Q62 340 66 404Q84 414 102 404Q104 352 132 322Z', bronze.colour, 2.4) + drawn('M72 372Q84 378 100 372', line, 3), 180) +
    // dragons hold the rings
    mirrored(`<circle cx="26" cy="246" r="24" fill="none" stroke="${ink}" stroke-width="10"/><circle cx="26" cy="246" r="24" fill="none" stroke="${orpiment}" stroke-width="5.500"/>` + inked('M28 200Q48 192 60 208Q62 228 44 232Q26 230 24 216Z', bronze.colour, 2), 180) +
    inked(belly, bronze.colour, 2.6) +
    inked(lid, bronze.colour, 2.6) +
    clipTo([belly, lid], fill('M204 80H340V340H226Q286 246 204 80Z', '#000', 0.22) + fill(stroke('66 214 2, 62 250 13, 84 292 4', 5) + stroke('104 150 2, 118 124 8, 146 112 2', 5), '#fff1c8', 0.45)) +
    drawn('M62 176H298M44 212Q180 236 316 212', ink, 6.5) +
    drawn('M62 176H298M44 212Q180 236 316 212', line, 3.4) +
    // the eight signs breathe on the lid
    [112, 146, 180, 214, 248].map((x, i) => inked(`M${x - 9} ${148 - (i % 2) * 3}h18v6h-18Zm0 -12h18v6h-18Z`, hole, 1.3)).join('') +
    inked(door, '#140c09', 3) +
    (lit
      ? fill('M140 304V254Q140 220 180 220Q220 220 220 254V304Z', heart.colour) +
        fill('M148 304Q146 268 166 252Q164 274 176 268Q176 244 192 236Q188 260 204 264Q216 282 210 304Z', '#fff7d0')
      : fill('M150 304L160 292H200L210 304Z', woodDark)) +
    drawn('M134 306V252Q134 214 180 214Q226 214 226 252V306', line, 3) +
    inked('M126 304H234V316H126Z', bronze.colour, 2) +
    // the tower on the lid, whose mouth smokes
    inked('M150 100V70H210V100Z', bronze.colour, 2.2) +
    inked('M162 96V80Q162 74 168 74Q174 74 174 80V96ZM186 96V80Q186 74 192 74Q198 74 198 80V96Z', hole, 1.4) +
    inked('M128 74Q146 68 152 50H208Q214 68 232 74Q226 62 224 56H136Q134 62 128 74Z', bronze.colour, 2.2) +
    inked('M164 50Q166 28 180 18Q194 28 196 50Z', bronze.colour, 2.2) +
    disc(180, 14, 7, lit ? '#ffe07a' : orpiment, 1.8)
  );
}

/** The light that falls from the furnace when it burns: 700 x 560. */
export const blaze = (): Drawing =>
  '<radialGradient id="blaze"><stop stop-color="#ffd98a" stop-opacity=".85"/><stop offset=".4" stop-color="#ff9a3c" stop-opacity=".42"/><stop offset="1" stop-color="#ff6a1f" stop-opacity="0"/></radialGradient><ellipse cx="350" cy="300" rx="350" ry="260" fill="url(#blaze)"/>';

const shelf = (y: number, things: Drawing): Drawing => things + inked(`M0 ${y}H236V${y + 9}H0Z`, wood, 1.8);
const put = (x: number, y: number, size: number, thing: Drawing): Drawing => placed(`translate(${x} ${y}) scale(${size})`, thing);

/** Herbs that dry under the beam. */
const herbs = (x: number, colour: string): Drawing =>
  drawn(`M${x} 52V74`, woodDark, 2) + [-13, -7, 0, 7, 13].map((turn) => placed(`rotate(${turn} ${x} 70)`, inked(stroke(`${x} 72 3, ${x - 1} 94 9, ${x} 116 1`, 4), colour, 1.3))).join('') + drawn(`M${x - 8} 80h16`, cinnabar, 3.4);

/** The moon looks in at the alchemist's. */
const moonWindow = (x: number, y: number): Drawing =>
  disc(x, y, 54, wood, 2) + disc(x, y, 46, '#1c3a58', 1.6) + disc(x + 12, y - 10, 22, '#fbe9b4') + clipTo([`M${x - 46} ${y}a46 46 0 1 0 92 0a46 46 0 1 0 -92 0Z`], inked(stroke(`${x - 60} ${y + 40} 10, ${x - 10} ${y + 16} 5, ${x + 50} ${y - 26} 1`, 5), woodDark, 1.2) + [[-26, 20], [-6, 8], [10, 2], [26, -10]].map(([dx, dy]) => disc(x + dx, y + dy, 6, '#f0c0c0', 1)).join(''));

/** The alchemist's room by night, 1300 x 600: shelves with jars and gourds, the wheel of the eight signs on the wall and the great seal in the floor. */
export const workshop = (): Drawing =>
  glowDefs('warmth', '#ffb45a', 0.55) +
  room({
    wall: '#4a2f45',
    floor: '#7a5140',
    post: '#6b2a24',
    pillars: [60, 350],
    panels: 'plain',
    beam: [azurite, cinnabarDark],
    back:
      placed('translate(485 54) scale(.53)', `<g opacity=".55">${trigrams()}</g>`) +
      placed(
        'translate(94 92)',
        rect(-8, -8, 252, 166, '#24172a') +
          shelf(48, put(4, -6, 0.56, jar(malachite, '丹')) + put(64, -6, 0.56, jar(ochre, '砂')) + put(124, -6, 0.56, gourd(orpiment)) + put(182, -6, 0.56, jar(azurite, '汞'))) +
          shelf(104, put(8, 50, 0.56, gourd(cinnabar, orpiment)) + put(70, 50, 0.56, jar(murex, '芝')) + put(130, 50, 0.56, jar(cinnabar, '硝')) + put(182, 50, 0.56, gourd(malachite))) +
          shelf(156, put(2, 100, 0.58, medicineChest()) + put(66, 100, 0.58, medicineChest()) + put(130, 100, 0.58, medicineChest()) + put(180, 102, 0.56, jar(ochre, '参'))),
      ) +
      lamp(392, 96, 0.9) +
      lamp(920, 96, 0.9) +
      table(268, 330, 170, put(-66, -42, 0.46, jar(malachite, '药')) + put(-12, -42, 0.46, gourd(orpiment)) + put(32, -40, 0.44, medicineChest())),
  }) +
  [438, 462, 700, 842].map((x, i) => herbs(x, ['#7f9a5a', ochre, malachite, '#a98a4a'][i])).join('') +
  moonWindow(776, 158) +
  glow('warmth', 573, 300, 430, 300) +
  '<g fill="none" stroke="#e3c27c"><ellipse cx="573" cy="446" rx="296" ry="66" fill="#5b2a24" stroke-width="3"/><ellipse cx="573" cy="446" rx="262" ry="55" stroke-width="1.6" opacity=".7"/></g>' +
  put(752, 370, 0.8, jar(cinnabar, '丹')) +
  put(708, 398, 0.62, gourd(orpiment)) +
  put(172, 470, 0.8, medicineChest()) +
  put(160, 506, 0.6, jar(malachite, '药'));
