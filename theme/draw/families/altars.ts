import { beasts } from '../../../data/beasts.ts';
import { creatures, immortal } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { at, block, yard } from '../iso.ts';
import { disc, drawn, inked, placed, type Drawing } from '../paint.ts';
import { cinnabar, ink } from '../palette.ts';
import { fire, standing } from '../props.ts';

/** A bowl of fire on a post, at the corners of an altar. */
const torch = (x: number, y: number): Drawing =>
  standing([x, y], drawn('M0 0V-16', ink, 4) + drawn('M0 0V-16', '#b99a6c', 2) + fire(0.34, 0, -18) + inked('M-7 -20H7L4 -14H-4Z', '#8f7a55', 1));

/** The altars on which the summoned beasts are honoured; those of the immortals are gilt. */
const altar = (beast: Drawing, high: boolean): Drawing => {
  const stone = high ? '#dcb85c' : '#b9a985';
  return (
    yard(46, high ? '#e6d3a0' : '#d2c08e') +
    block([-32, -32, 32, 32], 0, 6, stone) +
    block([-23, -23, 23, 23], 6, 12, high ? '#ecd28a' : '#c9bb98') +
    placed(`translate(${at([0, 0, 12]).join(' ')}) scale(.74)`, high ? placed('scale(.94)', immortal(beast)) : beast) +
    torch(38, -20) +
    torch(-20, 38) +
    standing(
      [30, 30],
      inked('M-8 0L-9 -9H9L8 0Q0 3 -8 0Z', high ? cinnabar : '#7c8f62', 1.1) +
        drawn('M-4 -9V-17M0 -9V-19M4 -9V-17', '#8a5a33', 1.3) +
        disc(-4, -17, 1.1, cinnabar) +
        disc(0, -19, 1.1, cinnabar) +
        disc(4, -17, 1.1, cinnabar),
    )
  );
};

export default Object.fromEntries(
  beasts.map(({ number, plain, immortal: high }) => [
    `building_${60 + number}_1`,
    picture(200, 200, () => placed('translate(100 150)', altar(creatures[plain](), high))),
  ]),
) satisfies Family;
