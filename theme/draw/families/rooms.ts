import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { gaits, mount } from '../figures/mount.ts';
import { candle, carpet, FLOOR, lamp, room, screen, sprig, table, vase } from '../interior.ts';
import { character } from '../lettering.ts';
import { range, washDefs } from '../mountains.ts';
import { disc, drawn, fill, flipped, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import {
  azurite, azuriteDark, cinnabar, cinnabarDark, gold, ink, malachiteDark, ochre, orpiment, shell, soot, wood, woodLight,
} from '../palette.ts';
import { dice, short } from '../pen.ts';
import { pot, willow } from '../props.ts';

const scene = (draw: () => Drawing) => picture(1300, 600, draw);
const both = (drawing: Drawing): Drawing => drawing + flipped(drawing, 650);

/** A banner from the beam down. */
const streamer = (x: number, colour: string, word = ''): Drawing =>
  placed(
    `translate(${x} 56)`,
    drawn('M-30 0H30', ink, 7) +
      drawn('M-30 0H30', gold, 3.5) +
      inked('M-24 3H24V116L0 100L-24 116Z', colour, 1.8) +
      drawn('M-18 8H18V104L0 92L-18 104Z', orpiment, 1.6) +
      (word && character(word, -19, 26, 38, shell)),
  );

const garden = (): Drawing =>
  washDefs('far', 'green', 'teal') +
  rect(0, 0, 1300, FLOOR, '#e6d9ae') +
  range(14, 400, 250, 700, 130, 7, ['far', 'green']) +
  range(29, 950, 250, 700, 150, 7, ['green', 'teal']) +
  placed('translate(250 252) scale(2.6)', willow([0, 0])) +
  placed('translate(1040 252) scale(2.8)', willow([0, 0]));

/** Where the horses graze. */
const pasture = (): Drawing =>
  washDefs('far', 'green', 'teal') +
  rect(0, 0, 1300, FLOOR, '#e6d9ae') +
  range(31, 330, 206, 760, 110, 7, ['far', 'teal']) +
  range(12, 960, 206, 800, 130, 7, ['far', 'green']) +
  fill('M0 196Q330 178 650 194T1300 188V260H0Z', '#a9b56a') +
  fill('M0 220Q400 206 760 222T1300 214V260H0Z', '#93a457') +
  placed('translate(372 206) scale(1.7)', willow([0, 0])) +
  placed('translate(1010 210) scale(1.9)', willow([0, 0])) +
  placed('translate(560 226) scale(.42)', mount({ coat: '#8d4a26', mane: '#1a100c' }, gaits.stand[0])) +
  placed('translate(800 214) scale(-.34 .34)', mount({ coat: '#e9e2d2', mane: '#5a4636' }, gaits.stand[0]));

const fence = (y: number): Drawing =>
  inked(`M0 ${y - 44}H1300V${y - 36}H0ZM0 ${y - 22}H1300V${y - 14}H0Z`, woodLight, 1.6) +
  Array.from({ length: 11 }, (_, i) => inked(`M${i * 130 - 6} ${y}V${y - 52}l6 -5l6 5V${y}Z`, wood, 1.6)).join('');

/** Straw where a row of horses stands, and the posts that part them. */
function litter(y: number): Drawing {
  const chance = dice(y);
  const stalks = (count: number): string =>
    Array.from({ length: count }, () => {
      const [x, lean] = [298 + chance() * 770, (chance() - 0.5) * 30];
      return `M${short(x)} ${short(y - 20 + chance() * 34)}l${short(lean)} ${short(3 - chance() * 8)}`;
    }).join('');
  return (
    fill(`M286 ${y + 8}Q300 ${y - 26} 380 ${y - 22}T640 ${y - 24}T900 ${y - 22}T1076 ${y - 8}Q1084 ${y + 16} 980 ${y + 16}T690 ${y + 18}T420 ${y + 17}T286 ${y + 8}Z`, '#d9b566') +
    drawn(stalks(150), '#a97f36', 1.6) +
    drawn(stalks(110), '#f0d58c', 1.8) +
    Array.from({ length: 7 }, (_, i) =>
      placed(`translate(${302 + i * 128} ${y - 8})`, inked('M-5 0V-46Q0 -53 5 -46V0Z', wood, 1.6) + fill('M1 0V-48L5 -44V0Z', soot, 0.3) + drawn('M-5 -36H5', gold, 3)),
    ).join('')
  );
}

const haystack = (x: number, y: number, size: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-46 2Q-52 -38 -16 -50Q4 -62 26 -46Q52 -36 48 2Q0 10 -46 2Z', orpiment, 1.6) +
      drawn('M-34 -4Q-28 -26 -14 -38M-16 -3Q-10 -30 0 -47M8 -2Q8 -26 14 -43M30 -3Q28 -22 22 -34M-40 -14l-9 3M44 -12l9 4', ochre, 1.6),
  );

/** A tiger's skin over the seat of the one who commands. */
const throne = (x: number, y: number, colour: string, high = ''): Drawing =>
  placed(
    `translate(${x} ${y})`,
    inked('M-100 0L-86 -22H86L100 0Z', '#c9bb98', 1.8) +
      inked('M-78 -22L-68 -38H68L78 -22Z', '#d8cba6', 1.8) +
      inked('M-50 -38V-132Q-50 -150 -34 -150Q0 -176 34 -150Q50 -150 50 -132V-38Z', cinnabarDark, 2) +
      drawn('M-40 -44V-128Q-38 -140 -28 -140Q0 -160 28 -140Q38 -140 40 -128V-44', gold, 3) +
      high +
      inked('M-58 -74H58V-62H-58ZM-58 -62H-46V-38H-58ZM46 -62H58V-38H46Z', gold, 1.8) +
      inked('M-46 -66H46L56 -44H-56Z', colour, 1.8),
  );

export default {
  /** The rest house behind it, open to the garden. */
  login_commanding_room1: scene(() =>
    room({
      wall: '#e6d9ae',
      floor: '#b98f5c',
      post: '#5d7a68',
      panels: 'open',
      view: garden(),
      beam: [malachiteDark, '#6f9c82'],
      back:
        both(lamp(195, 92, 1.1) + vase(480, 290, azurite, sprig)) +
        table(
          650,
          282,
          180,
          placed('translate(-24 -14) scale(1.6)', pot([0, 0], 1, '#8fb39c')) + disc(10, -15, 6, shell, 1.3) + disc(30, -14, 6, shell, 1.3),
        ),
    }),
  ),
  /** The stable, open to the pasture: straw for two rows of six horses, a post between each two. */
  login_horse_room: scene(() =>
    room({
      wall: '#e6d9ae',
      floor: '#b58d56',
      post: '#7a5333',
      panels: 'open',
      pillars: [46, 262],
      beam: ['#5d3d25', '#8a5a33'],
      view: pasture(),
      back: fence(266) + both(lamp(196, 92, 0.9)) + haystack(236, 372, 1.5) + haystack(262, 420, 0.8) + litter(332) + litter(522),
    }),
  ),
  /** The morning court: the throne, and the way up to it. */
  earlymorning_bg_jpg: scene(() =>
    room({
      wall: '#8e2f1b',
      floor: '#9a7a55',
      pillars: [56, 240, 420],
      beam: [azurite, cinnabar],
      back:
        carpet(cinnabar) +
        screen(510, 74, 280, 130, '#e3b14c', placed('translate(140 128) scale(1.15)', creatures[4]())) +
        throne(650, 288, orpiment) +
        both(candle(492, 330) + streamer(148, azuriteDark)),
    }),
  ),
  /** Where generals awaken: a stone ring under the stars. */
  awake_bg: scene(() => {
    const night = gradient([
      [0, '#141d33'],
      [0.6, '#2b3b5f'],
      [1, '#5b4a6a'],
    ]);
    const chance = dice(12);
    return (
      washDefs('dusk', 'blue') +
      night.defs +
      rect(0, 0, 1300, 600, night.colour) +
      Array.from({ length: 80 }, () => disc(chance() * 1300, chance() * 300, 0.8 + chance() * 1.6, '#f8e7b0')).join('') +
      range(61, 230, 400, 560, 190, 7, ['dusk', 'blue']) +
      range(77, 1080, 400, 560, 200, 7, ['dusk', 'blue']) +
      fill('M0 392Q650 360 1300 392V600H0Z', '#2a2438') +
      [
        [330, 90, '#3d3550'],
        [270, 72, '#4b4262'],
        [200, 52, '#5d5276'],
      ]
        .map(([rx, ry, colour]) => `<ellipse cx="650" cy="470" rx="${rx}" ry="${ry}" fill="${colour}" stroke="${ink}" stroke-width="2"/>`)
        .join('') +
      drawn('M650 418V522M450 470H850M520 432L780 508M520 508L780 432', gold, 2, { opacity: 0.6 }) +
      `<ellipse cx="650" cy="470" rx="86" ry="22" fill="#8a6fb0" stroke="${gold}" stroke-width="3"/>` +
      both(
        [
          [300, 470],
          [380, 410],
          [360, 540],
        ]
          .map(([x, y]) =>
            placed(
              `translate(${x} ${y})`,
              inked('M-18 8L-14 -96L0 -112L14 -96L18 8Z', '#6b6078', 2) +
                fill('M4 -108L14 -96L18 8H6Z', soot, 0.3) +
                drawn('M-4 -80V-50M-6 -66H4M-4 -36V-12', '#b9a6e0', 2.4),
            ),
          )
          .join(''),
      )
    );
  }),
} satisfies Family;
