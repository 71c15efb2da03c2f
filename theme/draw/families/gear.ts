import { four } from '../beasts/bodies.ts';
import { hoofedHead } from '../beasts/heads.ts';
import { spotted, wing } from '../beasts/parts.ts';
import { bank } from '../clouds.ts';
import { horseshoe } from '../emblems/arms.ts';
import { picture, type Family } from '../family.ts';
import { horses } from '../horses.ts';
import { blades, wingColours } from '../items/gear.ts';
import { peak, range, washDefs } from '../mountains.ts';
import { disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { cinnabar, gold, soot, tone } from '../palette.ts';
import { dice, short } from '../pen.ts';
import { race } from '../races.ts';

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

/** The wings as they are worn: spread behind whoever has them. */
wingColours.forEach(([long, cover], i) => {
  const raised = wing({ long, cover, arm: tone(long, 0.3) }, 1.15 + i * 0.01, -34, 11);
  family[`wings_${6001 + i}`] = picture(480, 340, () => placed('translate(222 276)', raised) + placed('translate(258 276) scale(-1 1)', raised));
});

/** The swords of the gods, as they float in the air. */
blades.forEach(([steel, guard, grip], i) => {
  family[`blade_${6101 + i}`] = picture(420, 190, () => placed('translate(405 2) rotate(82)',
    drawn('M100 362Q118 372 126 392M100 362Q84 376 88 396', cinnabar, 3) +
    inked('M82 286V66L100 12L118 66V286Z', steel, 2.4) + fill('M100 16L117 67V285H100Z', '#000', 0.2) + fill('M86 280V68L97 34V280Z', '#fff', 0.28) +
    inked('M96 270V84L100 66L104 84V270Z', tone(steel, -0.3), 1.2) +
    [104, 138, 172, 206, 240].map((y) => drawn(`M93 ${y}L100 ${y - 9}L107 ${y}L100 ${y + 9}Z`, guard, 1.8)).join('') +
    inked('M40 300Q44 276 66 284Q82 290 100 278Q118 290 134 284Q156 276 160 300Q150 292 140 302Q122 314 100 302Q78 314 60 302Q50 292 40 300Z', guard, 2.2) + disc(100, 292, 8, grip, 1.8) +
    inked('M91 304H109V350H91Z', grip, 2) + drawn('M91 312L109 320M91 324L109 332M91 336L109 344', guard, 2.4) + disc(100, 358, 10, guard, 2)));
});

/** The horses as one stands before them: under the saddle, cloth and breast strap in the colour of the bridle. */
horses.forEach(({ looks: { coat, mane = soot, bridle = cinnabar, dapples, horn, eye, armour } }, i) => {
  const cloth = armour ?? bridle;
  const head = hoofedHead({ coat, mane, eye, horns: horn ? 'single' : 'none', horn });
  const tack = placed('rotate(14)', drawn('M52 -11L47 17M3 -26Q-5 0 3 26M49 5L-1 7', bridle, 4) + disc(49, 5, 4, gold, 1.2));
  const saddle =
    drawn('M168 84Q196 112 208 96', bridle, 6) +
    inked('M72 74Q112 92 158 72L164 150Q116 170 70 152Z', cloth, 2) + drawn('M78 142Q116 158 156 141M80 88L78 142M152 86L156 141', gold, 2.6) + fill('M116 88Q140 86 158 74L164 150Q140 160 118 161Z', '#000', 0.14) +
    inked('M88 74Q84 54 98 56Q112 70 132 66Q146 48 154 58Q156 76 146 86Q116 98 94 88Z', '#6b3a22', 2) + drawn('M94 78Q118 88 146 76', '#9a6238', 2.4) +
    drawn('M122 92L124 128', '#3a2014', 3) + inked('M116 128H132L130 140H118Z', gold, 1.6);
  family[`steed_${i + 1}`] = picture(364, 326, () =>
    placed('translate(32 48)', four({ build: 'hoofed', coat, mane, tail: 'plume', head: head + tack, hide: dapples ? spotted(dapples) : undefined }) + placed('translate(3 5) scale(.98)', saddle)));
});

/** Training in the stable. */
family.horse_btnLvUp = picture(96, 96, () => placed('translate(4 6) scale(.916)', horseshoe()));

family.horse_race = picture(848, 330, race);

export default family;
