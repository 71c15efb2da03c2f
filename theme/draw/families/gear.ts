import { bank } from '../clouds.ts';
import { picture, type Family } from '../family.ts';
import { peak, range, washDefs } from '../mountains.ts';
import { fill, gradient, placed, rect, type Drawing } from '../paint.ts';
import { dice, short } from '../pen.ts';

/** The sky under which a general looks into himself: by night, and at dawn once a whole meridian is lit. */
const inward = (light: boolean): Drawing => {
  const sky = gradient(light ? [[0, '#5a2a3c'], [0.5, '#c4663c'], [1, '#f6cf86']] : [[0, '#0b1a2a'], [0.55, '#17405a'], [1, '#3f7d80']]);
  const disc = gradient(light ? [[0, '#fff3cc'], [1, '#ffd98a']] : [[0, '#eaf3e6'], [1, '#a9cfc6']]);
  const chance = dice(31);
  const [line, near, far] = light ? ['#ffe6a8', '#f9e6bd', '#c98a55'] : ['#8fc3c4', '#27586a', '#12303f'];
  return (
    washDefs('far', 'teal', 'blue', 'dusk') + sky.defs + disc.defs + rect(0, 0, 700, 540, sky.colour) +
    Array.from({ length: 70 }, () => `<circle cx="${short(chance() * 700)}" cy="${short(chance() * 330)}" r="${short(0.6 + chance() * 1.3)}" fill="#fff6dc" opacity="${short(0.3 + chance() * 0.6)}"/>`).join('') +
    `<circle cx="350" cy="232" r="168" fill="${disc.colour}" opacity="${light ? 0.95 : 0.42}"/>` +
    [188, 214, 246].map((r, i) => `<circle cx="350" cy="232" r="${r}" fill="none" stroke="${line}" stroke-width="1.6" opacity="${short(0.5 - i * 0.13)}"/>`).join('') +
    range(17, 350, 470, 460, 130, 6, ['far'], true) +
    peak({ x: 40, y: 480, width: 210, height: 260, wash: light ? 'dusk' : 'blue', seed: 8 }) +
    peak({ x: 664, y: 480, width: 220, height: 300, wash: light ? 'dusk' : 'blue', seed: 15 }) +
    [[20, 470], [190, 484], [370, 476], [540, 486], [690, 470]].map(([x, y], i) => bank(x, y, 1 + (i % 2) * 0.2, near, far)).join('') +
    rect(0, 500, 700, 40, near)
  );
};

/** What stands behind gear, skills and meridians. */
const family: Family = {
  vein_veinBg: picture(700, 540, () => inward(false)),
  vein_veinLightBg: picture(700, 540, () => inward(true)),
  /** Five armies strike at one point: the air itself is drawn to it. */
  heji_bg: picture(960, 540, () => {
    const sky = gradient([[0, '#173f58'], [0.45, '#4f8f92'], [0.72, '#e9b566'], [1, '#f3d79a']]);
    const plain = gradient([[0, '#c79a55'], [1, '#7d5a30']]);
    const rush = Array.from({ length: 22 }, (_, i) => {
      const angle = -0.62 + (i / 21) * 1.16;
      const [dx, dy] = [Math.cos(angle) * 900, Math.sin(angle) * 900];
      return fill(`M760 250L${short(760 - dx)} ${short(250 - dy - 10)}L${short(760 - dx)} ${short(250 - dy + 12)}Z`, i % 3 ? '#fff0bf' : '#f7c768', 0.2);
    }).join('');
    return (
      washDefs('far', 'teal', 'blue') + sky.defs + plain.defs + rect(0, 0, 960, 540, sky.colour) +
      range(21, 480, 380, 520, 170, 7, ['far'], true) +
      peak({ x: 70, y: 390, width: 220, height: 250, wash: 'blue', seed: 5 }) +
      peak({ x: 880, y: 390, width: 240, height: 280, wash: 'teal', seed: 12 }) +
      [[40, 384], [230, 392], [430, 386], [640, 392], [850, 384]].map(([x, y], i) => bank(x, y, 0.9 + (i % 2) * 0.2, '#f6e4b8', '#c99a5a')).join('') +
      rect(0, 402, 960, 138, plain.colour) + placed('', rush)
    );
  }),
};

export default family;
