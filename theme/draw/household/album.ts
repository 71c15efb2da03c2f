import { scrolls } from '../clouds.ts';
import { drawn, faded, fill, flipped, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { cinnabar, cinnabarDark, gold, orpiment, soot } from '../palette.ts';
import { stroke } from '../pen.ts';
import { bough } from './chamber.ts';

/** Behind the ladies, row by row. */
const silks = ['#d9a3a0', '#9dbcae', '#bba3c9', '#e0bf85'];

/** A moon gate for a portrait, its upper left corner at (x, y): 96 x 132. */
const gate = (x: number, y: number, silk: string): Drawing => {
  const arch = `M${x} ${y + 132}V${y + 46}Q${x + 2} ${y + 2} ${x + 48} ${y}Q${x + 94} ${y + 2} ${x + 96} ${y + 46}V${y + 132}Z`;
  return drawn(arch, soot, 7) + drawn(arch, gold, 4.6) + fill(arch, silk) + fill(`M${x + 14} ${y + 60}a34 34 0 1 1 68 0a34 34 0 1 1 -68 0Z`, '#fff3d8', 0.45);
};

/** The album of beauties, open on a murex cloth, 1300 x 600: twelve gates on either page, for ladies of 110 x 144. */
export function album(): Drawing {
  const paper = gradient([[0, '#f6ecd2'], [0.86, '#efe0bd'], [1, '#cdb588']], [1, 0]);
  const page = (left: number): Drawing => Array.from({ length: 12 }, (_, i) => gate(left + 3 + (i % 4) * 110, 58 + Math.floor(i / 4) * 166, silks[(i + Math.floor(i / 4)) % 4])).join('');
  const leaf = 'M650 26Q400 2 172 28V588Q400 566 650 590Z';
  const lines = 'M636 44Q404 22 186 44V574Q404 552 636 574';
  return (
    paper.defs +
    rect(0, 0, 1300, 600, '#5b2148') +
    faded(0.16, Array.from({ length: 40 }, (_, i) => scrolls((i % 10) * 140 + (Math.floor(i / 10) % 2) * 70, 70 + Math.floor(i / 10) * 160, 0.9, '#f0d79c')).join('')) +
    placed('translate(-70 400)', bough()) +
    flipped(placed('translate(-70 400)', bough()), 650) +
    fill('M160 44H1140V600H160Z', soot, 0.4) +
    inked('M166 40H1134V596H166Z', cinnabarDark, 2.4) +
    inked(leaf, paper.colour, 2.2) +
    flipped(inked(leaf, paper.colour, 2.2), 650) +
    drawn(lines, cinnabar, 1.6, { opacity: 0.7 }) +
    flipped(drawn(lines, cinnabar, 1.6, { opacity: 0.7 }), 650) +
    page(194) +
    page(670) +
    inked(stroke('650 22 12, 654 300 10, 648 600 12', 4), cinnabar, 1.4) +
    drawn('M650 24V598', orpiment, 1.4)
  );
}
