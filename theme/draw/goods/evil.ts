import { bank, threads } from '../clouds.ts';
import { peak, washDefs } from '../mountains.ts';
import { disc, fill, gradient, placed, rect, type Drawing } from '../paint.ts';
import { cinnabar, orpiment, soot } from '../palette.ts';
import { dice, stroke, type Touch } from '../pen.ts';
import { altar } from '../territory/altar.ts';
import { stand } from './stage.ts';

/** The middle of each stand on the altar. */
const stands = [144, 312, 480, 648, 816];

/** Where gods' weapons are forged for demons: five stands on an altar under a red sun. 960 by 540. */
export function evilHall(): Drawing {
  const sky = gradient([
    [0, '#150a1c'],
    [0.36, '#43243f'],
    [0.62, '#8c3426'],
    [1, '#d98a3c'],
  ]);
  const roll = dice(66);
  const rays = Array.from({ length: 26 }, (_, i) => {
    const turn = (i / 26) * Math.PI * 2;
    const at = (r: number, width: number): Touch => [480 + Math.cos(turn) * r, 190 + Math.sin(turn) * r, width];
    return stroke([at(160, 1), at(400, i % 2 ? 30 : 16), at(720, i % 2 ? 56 : 30)], 1);
  }).join('');
  const embers = Array.from({ length: 70 }, () => disc(roll() * 960, 30 + roll() * 290, 0.8 + roll() * 1.8, roll() > 0.5 ? orpiment : '#ff8a5a')).join('');
  return (
    sky.defs +
    washDefs('dusk') +
    rect(0, 0, 960, 540, sky.colour) +
    fill(rays, '#ffb36a', 0.09) +
    disc(480, 190, 158, '#7a1f16', 2) +
    disc(480, 190, 148, cinnabar) +
    fill('M480 42A148 148 0 0 1 480 338A220 220 0 0 0 480 42Z', soot, 0.2) +
    [
      [60, 300, 250, 3],
      [210, 240, 170, 8],
      [760, 250, 180, 5],
      [900, 320, 270, 12],
    ]
      .map(([x, width, height, seed]) => peak({ x, y: 360, width, height, wash: 'dusk', seed }))
      .join('') +
    embers +
    [40, 250, 470, 700, 920].map((x, i) => bank(x, 322 - (i % 2) * 8, 0.9, '#2b1626', '#a2503c')).join('') +
    [130, 390, 590, 840].map((x) => threads(x, 330, 0.7, ['#5a2a3a', '#c9782f', '#8a3a2c'])).join('') +
    altar(960, 314) +
    stands.map((x) => placed(`translate(${x} 294)`, stand(132, '#3a1c28'))).join('')
  );
}
