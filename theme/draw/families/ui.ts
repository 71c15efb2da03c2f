import { picture, type Family } from '../family.ts';
import { drawn, faded, fill, inked, placed, type Drawing } from '../paint.ts';
import { cinnabarDark, gold, goldLight, ochre, orpiment } from '../palette.ts';
import { stroke, type Touch } from '../pen.ts';

/** A stepped bronze angle, as it sits on a window's corner. */
const corner = inked('M1.5 25V1.5H25V6H12V12H6V25Z', '#b88d4c', 1.5) + drawn('M3.5 23V3.5H23', goldLight, 1);

/** A curl painted with a loaded brush: thin, full, thin. */
function curl(x: number, y: number, radius: number, from: number, turn: number, width: number, colour: string): Drawing {
  const touches = Array.from({ length: 9 }, (_, i): Touch => {
    const t = i / 8;
    const angle = ((from + turn * t) * Math.PI) / 180;
    const r = radius * (1 - 0.78 * t);
    return [x + r * Math.cos(angle), y + r * Math.sin(angle), width * Math.sin(Math.PI * (0.08 + 0.84 * t)) + 0.5];
  });
  return fill(stroke(touches, 4), colour);
}

/** A cloud vine that climbs from the foot of a window's spine and fades. */
function vine(width: number, height: number): Drawing {
  const turns = 4;
  const step = height / turns;
  const red = '#a83a20';
  const stem = Array.from({ length: turns * 4 + 1 }, (_, i): Touch => {
    const t = i / (turns * 4);
    return [width / 2 + width * 0.21 * Math.sin(t * turns * Math.PI), height + 4 - t * height, 1.2 + 3.4 * Math.sin(Math.PI * Math.min(1, (1 - t) * 1.15)) * (1 - t * 0.5)];
  });
  const curls = Array.from({ length: turns }, (_, i) => {
    const side = i % 2 ? -1 : 1;
    const x = width / 2 + width * 0.21 * side;
    const y = height + 4 - (i + 0.5) * step;
    const size = 1 - i * 0.11;
    return (
      curl(x - side * 11 * size, y - 13 * size, 11 * size, side > 0 ? 20 : 160, side > 0 ? -330 : 330, 4.2 * size, '#c58a3c') +
      curl(x - side * (width * 0.42 - 1), y + 9 * size, 8.5 * size, side > 0 ? -10 : 190, side > 0 ? 300 : -300, 3.4 * size, red)
    );
  }).join('');
  const fade = `<linearGradient id="f" x2="0" y2="1"><stop stop-color="#000"/><stop offset=".65" stop-color="#fff"/></linearGradient><mask id="m"><rect width="${width}" height="${height}" fill="url(#f)"/></mask>`;
  return `${fade}<g mask="url(#m)">${faded(0.78, fill(stroke(stem, 5), red) + curls)}</g>`;
}

/** A dry brush stroke, on which short messages stand. */
const band = (colour: string): Drawing =>
  fill('M5 31C10 15 40 9 92 7C170 3 262 4 332 6C362 7 386 11 397 17L368 19L399 25L362 27L394 33L356 36L384 41C378 46 350 49 300 50C210 54 110 54 58 50C26 48 1 43 5 31Z', colour, 0.92);

/** Eight coins in a ring, the first the brightest: it turns while something is waited for. */
const waiting = Array.from({ length: 8 }, (_, i) =>
  placed(`rotate(${i * -45} 48 48)`, faded(1 - i * 0.11, `<circle cx="48" cy="14" r="9" fill="${orpiment}" stroke="${cinnabarDark}" stroke-width="2"/>` + fill('M45 11h6v6h-6Z', ochre))),
).join('');

export default {
  ui_corners: picture(78, 78, () => [0, 90, 180, 270].map((turn) => placed(`rotate(${turn} 39 39)`, corner)).join('')),
  ui_vine: picture(60, 250, () => vine(60, 250)),
  ui_ink: picture(400, 56, () => band('#150c09')),
  ui_ink_red: picture(400, 56, () => band('#8d2411')),
  /** A window lattice, for the sides of a wide screen. */
  ui_lattice: picture(96, 96, () => drawn('M0 0H96V96H0ZM20 0V76H96M0 20H76V96M40 40H56V56H40ZM20 48H40M56 48H76M48 20V40M48 56V76', '#2c1b14', 4)),
  ui_seal: picture(48, 48, () => inked('M4 4h40v40h-40Z', '#b02c16', 2) + drawn('M9 9h30v30h-30Z', gold, 1.5)),
  login_waiting: picture(96, 96, () => waiting),
} satisfies Family;
