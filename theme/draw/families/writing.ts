import { picture, type Family, type Picture } from '../family.ts';
import { drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { cinnabar, orpiment, shell, tone } from '../palette.ts';
import { stroke } from '../pen.ts';

const family: Family = {};

/** The top of a lacquer table with a gilt line let into it. */
family.lacquer_table = picture(960, 220, () => {
  const top = gradient([
    [0, '#5a1c12'],
    [0.12, '#3a120c'],
    [1, '#1c0a07'],
  ]);
  const shine = gradient(
    [
      [0, '#ff9a6a', 0],
      [0.5, '#ffb48c', 0.16],
      [1, '#ff9a6a', 0],
    ],
    [1, 0],
  );
  return (
    top.defs +
    shine.defs +
    rect(0, 0, 960, 220, top.colour) +
    rect(0, 0, 960, 5, '#d8b26a') +
    rect(0, 5, 960, 2, '#0a0504') +
    fill('M180 7H420L300 196H20Z', shine.colour) +
    fill('M620 7H760L700 196H520Z', shine.colour) +
    drawn('M14 20H946M14 188H946', '#a8793a', 1.6) +
    drawn('M24 26H936V182H24Z', '#7d5728', 1) +
    [
      [14, 20, 1, 1],
      [946, 20, -1, 1],
      [14, 188, 1, -1],
      [946, 188, -1, -1],
    ]
      .map(([x, y, sx, sy]) => placed(`translate(${x} ${y}) scale(${sx} ${sy})`, drawn('M0 0V26H10V10H26V0', '#d8b26a', 2)))
      .join('') +
    rect(0, 196, 960, 24, '#2a0f0a') +
    rect(0, 195, 960, 2, '#d8b26a') +
    Array.from({ length: 40 }, (_, i) => drawn(`M${i * 24 + 4} 214V202H${i * 24 + 18}V210H${i * 24 + 10}V206`, '#a8793a', 1.6)).join('')
  );
});

/** A book sewn with thread; its title stands on a slip at the upper left. */
const manual = (cloth: string, thread: string): Picture =>
  picture(136, 156, () => {
    const cover = gradient(
      [
        [0, tone(cloth, 0.1)],
        [1, tone(cloth, -0.28)],
      ],
      [1, 1],
    );
    return (
      cover.defs +
      inked('M10 10L132 8V150L12 154Z', '#d9c9a0', 1.6) +
      drawn('M14 152L130 148.5M12 148.5L130 145', '#9a8456', 1) +
      inked('M4 4H128V146H4Z', cover.colour, 1.8) +
      drawn('M8 8H112V142H8Z', tone(cloth, 0.3), 1, { opacity: 0.5 }) +
      drawn('M116 4V146M116 22H128M116 50H128M116 100H128M116 128H128M122 22V50M122 100V128', thread, 2) +
      inked('M10 10H38V118H10Z', shell, 1.3) +
      drawn('M13 13H35V115H13Z', cinnabar, 1) +
      fill(
        stroke('16 136 .6, 26 128 2.6, 36 132 3, 36 139 2, 30 139 .6', 3) +
          stroke('40 139 .6, 54 126 3, 66 130 3.4, 67 139 2.2, 59 139 .6', 3) +
          stroke('70 139 .6, 86 127 2.8, 98 132 3, 97 139 2, 90 138 .6', 3),
        tone(cloth, 0.42),
        0.7,
      )
    );
  });
family.ui_manual_blue = manual('#24587a', shell);
family.ui_manual_red = manual('#8e2a18', orpiment);

/** Light behind what is priceless. */
family.ui_rare = picture(200, 200, () => {
  const glow =
    '<radialGradient id="rare"><stop stop-color="#fff0b8"/><stop offset=".55" stop-color="#f0b93f" stop-opacity=".75"/><stop offset="1" stop-color="#f0b93f" stop-opacity="0"/></radialGradient>';
  const ray = (i: number): Drawing =>
    placed(`rotate(${i * 15})`, fill(`M-${i % 2 ? 4 : 7} 0L0 -${i % 2 ? 82 : 98}L${i % 2 ? 4 : 7} 0Z`, 'url(#rare)'));
  return (
    glow + placed('translate(100 100)', '<circle r="92" fill="url(#rare)" opacity=".55"/>' + Array.from({ length: 24 }, (_, i) => ray(i)).join(''))
  );
});

export default family;
