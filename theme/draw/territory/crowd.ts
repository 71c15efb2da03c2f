import { lamp } from '../fronts.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, gold, ink, malachite, murex, ochre, orpiment, shell, tone } from '../palette.ts';
import { stroke } from '../pen.ts';

/** The light of the shops on whoever turns his back to us. */
const lit = (path: string, width = 3): Drawing => drawn(path, '#ffc070', width, { opacity: 0.85 });

/** Shoulders and neck, seen from behind; 150 by 150, the head's middle at (75, 54). */
const back = (robe: string, collar: string): Drawing =>
  inked('M8 156Q10 110 40 100Q62 94 64 80H86Q88 94 110 100Q140 110 142 156Z', robe, 2.2) +
  fill('M92 96Q140 108 142 156H104Q112 120 92 96Z', ink, 0.28) +
  inked('M54 97Q75 110 96 97L92 90Q75 100 58 90Z', collar, 1.6) +
  lit('M12 146Q14 113 42 103');

const head = (hair: string, skin = '#c98f62'): Drawing =>
  inked('M64 92V72H86V92Q75 97 64 92Z', tone(skin, -0.16), 1.8) +
  disc(47, 58, 6, skin, 1.7) +
  disc(103, 58, 6, tone(skin, -0.2), 1.7) +
  inked('M48 56Q46 22 75 22Q104 22 102 56Q100 78 75 82Q50 78 48 56Z', hair, 2.2) +
  drawn('M62 30Q56 52 64 76M75 27V79M88 30Q94 52 86 76', tone(hair, 0.16), 1.5) +
  lit('M51 52Q50 28 70 25', 2.4);

const bun = (hair: string, band: string): Drawing => inked('M63 26Q58 4 75 4Q92 4 87 26Z', hair, 2) + inked('M62 27Q75 33 88 27L87 20Q75 25 63 20Z', band, 1.6);

const straw = (): Drawing =>
  inked('M8 60Q48 12 75 2Q102 12 142 60Q75 82 8 60Z', '#c9a05a', 2.2) +
  fill('M75 2Q102 12 142 60Q112 70 88 72Q96 34 75 2Z', ink, 0.22) +
  drawn('M75 4Q48 34 38 67M75 4Q66 40 62 72M75 4Q86 40 90 72M75 4Q104 34 114 67M26 46Q75 64 124 46M44 28Q75 40 106 28', '#8a6430', 1.4) +
  lit('M13 58Q48 17 73 6', 2.6);

const scarf = (colour: string): Drawing =>
  inked('M60 74Q52 100 42 120L58 124Q68 100 72 78Z', tone(colour, -0.1), 1.8) +
  inked('M46 58Q42 18 75 17Q108 18 104 58Q75 68 46 58Z', colour, 2.2) +
  drawn('M50 40Q75 52 100 40M54 28Q75 38 96 28', tone(colour, -0.4), 1.6) +
  disc(68, 66, 7, tone(colour, 0.14), 1.7) +
  lit('M50 48Q50 24 72 20', 2.4);

const lady = (): Drawing =>
  inked('M50 34Q24 30 32 8Q46 -2 62 22ZM100 34Q126 30 118 8Q104 -2 88 22Z', '#1c1210', 2) +
  inked(stroke('26 24 3, 75 20 3, 124 24 3'), gold, 1.3) +
  [26, 124].map((x) => disc(x, 24, 5, cinnabar, 1.5) + drawn(`M${x} 30v14`, gold, 2) + disc(x, 47, 3, orpiment, 1.2)).join('') +
  inked('M66 80Q62 120 68 150H82Q88 120 84 80Z', '#1c1210', 2) +
  inked('M64 112Q75 118 86 112V104Q75 109 64 104Z', cinnabar, 1.5);

/** A child on his father's shoulders, a lantern on a stick in his hand. */
const child = (): Drawing =>
  inked('M50 30Q40 60 50 98L62 94Q58 60 64 40ZM100 30Q110 60 100 98L88 94Q92 60 86 40Z', '#3f7a5c', 1.9) +
  inked('M48 44Q46 4 62 -8H88Q104 4 102 44Q75 54 48 44Z', cinnabar, 2.2) +
  drawn('M75 -8V46', orpiment, 2) +
  drawn('M98 6Q118 -6 122 -24', ink, 9) +
  drawn('M98 6Q118 -6 122 -24', cinnabar, 6) +
  drawn('M118 -10L134 -74', '#6b4526', 3.4) +
  `<circle cx="136" cy="-46" r="40" fill="#ffb050" opacity=".3"/>` +
  lamp(136, -62, 0.9, orpiment) +
  inked('M54 -26Q52 -56 75 -56Q98 -56 96 -26Q94 -8 75 -6Q56 -8 54 -26Z', '#1c1210', 2.1) +
  disc(56, -52, 9, '#1c1210', 1.9) +
  disc(94, -52, 9, '#1c1210', 1.9) +
  drawn('M50 -46q6 3 12 0M88 -46q6 3 12 0', cinnabar, 2.6);

/** Wares on a yoke. */
const porter = (): Drawing =>
  inked(stroke('-46 96 3, 20 84 5, 75 82 6, 130 84 5, 196 96 3'), '#9a6a3a', 1.7) +
  [-40, 190]
    .map(
      (x, i) =>
        drawn(`M${x} 96L${x - 26} 136M${x} 96L${x + 26} 136M${x} 96V132`, '#caa877', 1.8) +
        [-16, 0, 16].map((dx, j) => disc(x + dx, 131 - (j % 2) * 7, 11, i ? '#e0703a' : '#7a9a4a', 1.7)).join('') +
        inked(`M${x - 30} 134H${x + 30}L${x + 24} 162H${x - 24}Z`, '#b58446', 2) +
        drawn(`M${x - 27} 144H${x + 27}M${x - 14} 136v20M${x} 136v20M${x + 14} 136v20`, '#7a5226', 1.4),
    )
    .join('');

const at = (drawing: Drawing, x = 85, y = 90): Drawing => placed(`translate(${x} ${y})`, drawing);

/** Those who pass before the shops at dusk, 320 by 240, cut off by the lower edge of the scene. */
export const passers: Drawing[] = [
  at(back('#5d4a3a', '#8a7258') + head('#2a1c14') + straw()),
  at(back('#35506a', shell) + head('#1c1412') + bun('#1c1412', cinnabar)),
  at(back('#7a4a5c', '#e9c0a0') + head('#1c1210', '#e2b48c') + lady()),
  at(back('#4a5a44', '#caa877') + head('#1c1412') + bun('#1c1412', azurite) + child()),
  at(porter() + back('#6b5238', '#9a7a50') + head('#2a1c14') + scarf('#a5603a')),
  at(back(tone(malachite, -0.3), ochre) + head('#d8d0c4') + bun('#d8d0c4', murex)),
  at(back('#4b3a5a', orpiment) + head('#1c1412') + scarf(azurite)),
];
