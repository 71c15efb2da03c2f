import { picture, type Family } from '../family.ts';
import { peak, range, washDefs } from '../mountains.ts';
import { disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { cinnabar, cinnabarDark, gold, ink, shell, wood, woodDark, woodLight } from '../palette.ts';
import { dice, short, stroke } from '../pen.ts';

const family: Family = {};

/** Behind a general's portrait: dusk over blue-green peaks, the moon behind his head, the plain on which his troops stand. */
family.general_scape = picture(360, 560, () => {
  const sky = gradient([
    [0, '#15384f'],
    [0.3, '#2b6478'],
    [0.52, '#7ea58f'],
    [0.66, '#dcc78c'],
    [1, '#c9a662'],
  ]);
  const moon = gradient([
    [0, '#f7dc92'],
    [1, '#dfa13c'],
  ]);
  const plain = gradient([
    [0, '#cdb273'],
    [0.25, '#b79655'],
    [1, '#7c5c2e'],
  ]);
  const mist = '<radialGradient id="veil"><stop stop-color="#f3e3b6"/><stop offset="1" stop-color="#f3e3b6" stop-opacity="0"/></radialGradient>';
  const haze = (x: number, y: number, rx: number, ry: number, opacity: number): Drawing =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#veil)" opacity="${opacity}"/>`;
  const chance = dice(5);
  const tent = (x: number, y: number, size: number, colour: string): Drawing =>
    placed(
      `translate(${x} ${y}) scale(${size})`,
      inked('M-20 0L-3 -24H3L20 0Z', colour, 1.4) +
        fill('M-5 0L0 -18L5 0Z', '#2a1a13') +
        fill('M3 -24L20 0H6Z', '#000', 0.2) +
        drawn('M0 -24V-36', ink, 1.6) +
        inked('M0 -36L12 -33L0 -29Z', cinnabar, 1),
    );
  return (
    washDefs('far', 'teal', 'blue', 'green') +
    sky.defs +
    moon.defs +
    plain.defs +
    mist +
    rect(0, 0, 360, 560, sky.colour) +
    `<circle cx="186" cy="170" r="128" fill="none" stroke="#f0d79c" stroke-width="1.4" opacity=".5"/>` +
    disc(186, 170, 116, moon.colour) +
    range(31, 60, 372, 300, 170, 4, ['far'], true) +
    range(47, 320, 372, 240, 150, 3, ['far'], true) +
    haze(180, 366, 240, 34, 0.9) +
    peak({ x: 22, y: 410, width: 150, height: 214, wash: 'blue', seed: 4 }) +
    peak({ x: 336, y: 408, width: 150, height: 176, wash: 'teal', seed: 9 }) +
    peak({ x: 88, y: 412, width: 110, height: 118, wash: 'green', seed: 12 }) +
    haze(180, 404, 260, 26, 0.95) +
    fill('M0 402Q180 388 360 402V560H0Z', plain.colour) +
    tent(26, 412, 0.9, shell) +
    tent(62, 416, 1.1, '#d8c08a') +
    tent(330, 414, 1, shell) +
    tent(298, 410, 0.8, '#d8c08a') +
    Array.from({ length: 34 }, () => {
      const [x, y] = [chance() * 360, 425 + chance() * 130];
      return fill(
        stroke(
          [
            [x, y, 0.3],
            [x + 12, y + 1, 1.6],
            [x + 26, y, 0.3],
          ],
          2,
        ),
        '#5f4420',
        0.4,
      );
    }).join('')
  );
});

/** A bronze mirror of the Han: rim, saw-teeth, waves, the square with its T, L and V, and bosses between. */
family.general_mirror = picture(440, 440, () => {
  const patina = gradient(
    [
      [0, '#5f8a72'],
      [0.5, '#2f5a4b'],
      [1, '#1c3b33'],
    ],
    [1, 1],
  );
  const rim = gradient(
    [
      [0, '#f0d79c'],
      [0.45, '#a8793a'],
      [1, '#4f3618'],
    ],
    [1, 1],
  );
  const around = (count: number, draw: (i: number) => Drawing): Drawing =>
    Array.from({ length: count }, (_, i) => placed(`rotate(${short((i * 360) / count)})`, draw(i))).join('');
  const line = '#d9b568';
  const dark = '#12281f';
  const sign = (path: string): Drawing => drawn(path, dark, 7) + drawn(path, line, 4);
  return (
    patina.defs +
    rim.defs +
    placed(
      'translate(220 220)',
      disc(0, 6, 214, '#000').replace('/>', ' opacity=".35"/>') +
        `<circle r="212" fill="${rim.colour}" stroke="${ink}" stroke-width="3"/><circle r="194" fill="${patina.colour}" stroke="${ink}" stroke-width="2"/>` +
        around(72, () => inked('M-7.5 -193L0 -178L7.5 -193Z', '#c99f52', 0.8)) +
        `<circle r="177" fill="none" stroke="${line}" stroke-width="1.6"/>` +
        around(
          30,
          () =>
            fill(stroke('-15 -160 .6, -8 -168 3, 1 -164 3.4, 3 -156 2.6, -3 -155 .6', 3), line, 0.85) +
            fill(stroke('3 -156 .6, 10 -153 2, 17 -160 .5', 2), line, 0.6),
        ) +
        `<circle r="148" fill="none" stroke="${line}" stroke-width="1.6"/><circle r="143" fill="none" stroke="${dark}" stroke-width="4" opacity=".5"/>` +
        around(4, () => sign('M0 -78V-96M-20 -96H20') + sign('M-14 -138V-124H14') + placed('rotate(45)', sign('M-16 -138L0 -120L16 -138'))) +
        around(8, () => placed('rotate(22.5)', disc(0, -112, 9, dark) + disc(0, -112, 7, '#c99f52', 1) + disc(-2, -114, 2.4, '#f6e2ae'))) +
        inked('M-76 -76H76V76H-76Z', '#2a4f43', 2) +
        drawn('M-70 -70H70V70H-70Z', line, 2) +
        drawn('M-58 -58H58V58H-58Z', line, 1),
    )
  );
});

/** A tall lamp of bronze beside the mirror. */
family.general_lamp = picture(
  100,
  200,
  () =>
    '<radialGradient id="lit"><stop stop-color="#ffdf9a" stop-opacity=".8"/><stop offset="1" stop-color="#ff9a4a" stop-opacity="0"/></radialGradient>' +
    placed(
      'translate(50 190)',
      '<ellipse cx="0" cy="0" rx="34" ry="6" fill="#000" opacity=".45"/><circle cx="0" cy="-138" r="50" fill="url(#lit)"/>' +
        inked('M-26 0Q-22 -12 -6 -14V-24H6V-14Q22 -12 26 0Z', '#8a6a34', 1.6) +
        inked('M-3.5 -22V-112H3.5V-22Z', '#b88d4c', 1.5) +
        inked('M-8 -52H8V-44H-8ZM-7 -80H7V-74H-7Z', '#d8b26a', 1.2) +
        inked('M-24 -118Q0 -104 24 -118L18 -106Q0 -96 -18 -106Z', '#b88d4c', 1.6) +
        inked('M-28 -124H28V-117H-28Z', '#d8b26a', 1.5) +
        inked('M0 -124Q-14 -132 -8 -146Q-6 -140 -3 -142Q-6 -156 4 -164Q4 -152 9 -148Q15 -134 0 -124Z', '#e8642a', 1.2) +
        fill('M0 -126Q-7 -134 1 -146Q8 -136 0 -126Z', '#ffe9a8'),
    ),
);

/** The stone on which he stands to be armed, with a place for his boots. */
family.general_plinth = picture(
  300,
  110,
  () =>
    '<ellipse cx="150" cy="100" rx="146" ry="9" fill="#000" opacity=".45"/>' +
    inked('M20 34L46 10H254L280 34Z', '#cdbb92', 2) +
    fill('M150 10H254L280 34H150Z', '#000', 0.1) +
    inked('M14 34H286V50H14Z', '#a8946a', 2) +
    drawn('M24 42H276', '#7d6b47', 1.6) +
    inked('M28 50H272V94H28Z', '#8d7a54', 2) +
    fill('M170 50H272V94H170Z', '#000', 0.16) +
    [60, 240]
      .map((x) =>
        fill(
          stroke(
            [
              [x - 22, 74, 0.5],
              [x - 10, 62, 3.4],
              [x + 4, 66, 4],
              [x + 6, 76, 3],
              [x - 2, 78, 0.8],
            ],
            3,
          ) +
            stroke(
              [
                [x + 6, 76, 0.5],
                [x + 16, 80, 3],
                [x + 24, 70, 0.6],
              ],
              3,
            ),
          '#d8c79c',
        ),
      )
      .join('') +
    inked('M18 94H282V104H18Z', '#a8946a', 2),
);

/** A seat of honour that nobody has taken yet. */
family.adjutant_seat = picture(120, 150, () =>
  '<ellipse cx="60" cy="140" rx="50" ry="8" fill="#000" opacity=".35"/>' +
  inked('M26 138V78h9v60ZM85 138V78h9v60Z', woodDark, 1.8) + inked('M22 20Q60 4 98 20L92 80H28Z', wood, 2) + inked('M34 28Q60 18 86 28L81 70H39Z', cinnabarDark, 1.6) +
  drawn('M40 34Q60 26 80 34M43 62H77', gold, 1.8) + inked('M52 44Q60 34 68 44Q60 58 52 44Z', gold, 1.2) + inked('M16 76H104L98 92H22Z', woodLight, 1.8) + inked('M24 72H96L90 80H30Z', cinnabar, 1.5) + drawn('M30 118H90', ink, 6) + drawn('M30 118H90', wood, 3.4),
);

export default family;
