import { threads } from '../clouds.ts';
import { peak, washDefs } from '../mountains.ts';
import { gradient, placed, rect, type Drawing } from '../paint.ts';
import { glory } from './cards.ts';

/** Behind a god in his own window. 430 by 524. */
export const shrine = (evil = false): Drawing => {
  const sky = gradient(
    evil
      ? [
          [0, '#1c0a12'],
          [0.6, '#6b1c1a'],
          [1, '#e0702c'],
        ]
      : [
          [0, '#1f7a88'],
          [0.5, '#7fc0ae'],
          [1, '#f6e2a6'],
        ],
  );
  return (
    sky.defs +
    washDefs('blue', 'teal') +
    rect(0, 0, 430, 524, sky.colour) +
    (evil
      ? ''
      : peak({ x: 50, y: 470, width: 190, height: 220, wash: 'blue', seed: 4 }) +
        peak({ x: 390, y: 470, width: 200, height: 250, wash: 'teal', seed: 8 })) +
    placed('translate(28 -14) scale(.83)', glory()) +
    threads(70, 446, 0.84) +
    threads(360, 448, 0.86) +
    threads(214, 462, 1) +
    threads(20, 492, 0.9) +
    threads(420, 494, 0.9) +
    threads(130, 502, 0.94) +
    threads(310, 504, 0.94)
  );
};
