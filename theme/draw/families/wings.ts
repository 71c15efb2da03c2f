import { picture, type Family } from '../family.ts';
import { flipped, inked, placed } from '../paint.ts';
import { tone } from '../palette.ts';

const family: Family = {};

/** Wings that shine behind those who wear them, in the colours of the ten kinds. */
const feathers = ['#f5ecd6', '#4f9f86', '#d2492c', '#7cbfe0', '#8a7bd0', '#4a3a52', '#e8842e', '#fff3d0', '#5fae86', '#e3b14c'];
feathers.forEach((colour, i) => {
  const side = [
    [47, 30, 5], [46, 12, 15], [43, -4, 26], [37, -18, 36], [28, -29, 44],
  ].map(([x, y, drop]) => inked(`M6 8Q${x * 0.5} ${y - 14} ${x} ${y - 10}Q${x - 4} ${y + 8} ${x * 0.55} ${Math.max(y + 16, 10)}Q14 ${18 + drop * 0.1} 6 14Z`, tone(colour, (drop - 22) / 120), 1.1)).join('');
  family[`godWin_${6001 + i}`] = picture(96, 96, () =>
    `<radialGradient id="w"><stop stop-color="${colour}" stop-opacity=".75"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient><circle cx="48" cy="48" r="47" fill="url(#w)"/>` +
    placed('translate(48 50)', side + flipped(side, 0)),
  );
});

export default family;
