import { drift } from '../clouds.ts';
import { fir, pine, range, washDefs } from '../mountains.ts';
import { disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { gold } from '../palette.ts';
import { dice, short } from '../pen.ts';
import { tuft } from '../scenery.ts';

const stone = (x: number, y: number, size: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-34 8Q-40 -14 -20 -20Q-4 -34 14 -22Q36 -18 34 8Q0 16 -34 8Z', '#a9a38c', 1.8) + fill('M14 -22Q36 -18 34 8Q20 12 6 12Q22 -2 14 -22Z', '#3a3a30', 0.25) + drawn('M-20 -4Q-8 -12 4 -8', '#f0ead0', 2),
  );

/** Where the beasts of the generals graze at sunrise, 1300 x 600: three meadows, one before the other, for four beasts each. */
export function meadow(): Drawing {
  const air = gradient([
    [0, '#5f9aa5'],
    [0.45, '#c9dcc0'],
    [1, '#fbe8b8'],
  ]);
  const chance = dice(18);
  const rise = (y: number, colour: string, light: string, blades: number, size: number): Drawing => {
    const grass = gradient([
      [0, light],
      [1, colour],
    ]);
    const crest = `M-160 ${y + 24}Q120 ${y - 16} 420 ${y + 8}T900 ${y}T1460 ${y + 16}`;
    return (
      grass.defs +
      fill(`${crest}V620H-160Z`, grass.colour) +
      drawn(crest, '#4a6a34', 1.8) +
      Array.from({ length: blades }, () => tuft(chance() * 1300, y + 26 + chance() * 70, size * (0.7 + chance() * 0.6), '#4f7a3c')).join('') +
      Array.from({ length: blades * 2 }, () => {
        const [x, at] = [chance() * 1300, y + 30 + chance() * 74];
        return disc(x, at, (1.6 + chance() * 2) * size, ['#f6ead0', '#f0b45c', '#e58a8f'][Math.floor(chance() * 3)]);
      }).join('')
    );
  };
  return (
    washDefs('far', 'green', 'teal', 'blue') +
    air.defs +
    rect(0, 0, 1300, 600, air.colour) +
    disc(890, 128, 78, '#fff3cf', 0) +
    `<circle cx="890" cy="128" r="92" fill="none" stroke="${gold}" stroke-width="2" opacity=".6"/>` +
    drift(300, 74, 0.7, '#fff6e2', '#cfae74') +
    drift(1080, 60, 0.55, '#fff6e2', '#cfae74') +
    range(4, 200, 224, 620, 170, 7, ['teal', 'blue']) +
    range(9, 1120, 224, 560, 180, 7, ['blue', 'teal']) +
    range(15, 690, 224, 420, 84, 6, ['far', 'green'], true) +
    fill('M330 204Q650 186 980 208L1010 240H300Z', '#9fcbc4') +
    drawn(Array.from({ length: 20 }, () => `M${short(330 + chance() * 620)} ${short(206 + chance() * 22)}h${short(14 + chance() * 30)}`).join(''), '#fff', 1.6, { opacity: 0.7 }) +
    [40, 78, 118, 1190, 1232, 1270].map((x, i) => fir(x, 232 + (i % 3) * 5, 46, '#3f7a5a')).join('') +
    rise(216, '#a9bd74', '#d3d390', 24, 0.6) +
    rise(336, '#8aa85c', '#bfc97c', 26, 0.9) +
    rise(478, '#6f9148', '#a5b764', 30, 1.3) +
    stone(96, 354, 0.8) +
    stone(1222, 372, 0.7) +
    stone(56, 520, 1.2) +
    stone(1262, 540, 1.1) +
    pine(58, 346, 150, 3) +
    pine(1252, 356, 140, 5)
  );
}
