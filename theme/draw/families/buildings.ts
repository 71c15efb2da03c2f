import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { field, rice, ripeRice } from '../fields.ts';
import { figure } from '../figures/figure.ts';
import { at, block, fence, hall, plane, rampart, tower, yard, type Ground, type Hall, type Roof } from '../iso.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import {
  azurite, azuriteDark, cinnabar, cinnabarDark, cinnabarLight, gold, ink, iron, ironDark, ironLight, malachite, malachiteDark, malachiteLight, murex,
  ochre, ochreDark, orpiment, shell, silkDark, soot, wood, woodDark, woodLight,
} from '../palette.ts';
import { stroke } from '../pen.ts';
import { banner, blossom, conifer, crate, drum, fire, flag, lantern, logs, pot, sack, smoke, standing, tent, tree, willow } from '../props.ts';
import {
  anvil, blade, cart, column, ding, granary, hammer, horse, kiln, pond, rack, scroll, shieldOn, spear, stall, statue, target,
} from '../wares.ts';

/**
 * The buildings by the number of their type. Each stands on a diamond of 200 by 100 in the lower half of its picture and
 * is told by the colour of its roof and by one thing that stands before it.
 */
const slate = '#5f7078';
const green = '#4c7f69';
const straw = '#b58f4e';
const blue = '#456b86';
const red = '#a4472f';
const dark = '#6b5a50';
const purple = '#7a5086';
const teal = '#3f8c88';
const amber = '#c48a34';

const looks = (colour: string, roof: Partial<Roof> = {}, more: Partial<Hall> = {}): Hall => ({ roof: { colour, eaves: 6, ...roof }, ...more });
/** A hall with a second roof over the first. */
const grand = (ground: Ground, z: number, walls: number, rise: number, look: Hall): Drawing => {
  const [x0, y0, x1, y1] = ground;
  const upper: Ground = [x0 + 9, y0 + 8, x1 - 9, y1 - 8];
  return (
    hall(ground, z, walls, rise * 0.45, { ...look, roof: { ...look.roof, hip: 0.42 } }) +
    hall(upper, z + walls + rise * 0.5, walls * 0.7, rise, { ...look, base: 0, blind: true })
  );
};
const shop = (roof: string, props: Drawing, more: Partial<Hall> = {}): Drawing =>
  yard() + hall([-36, -36, 12, 2], 0, 14, 15, looks(roof, {}, more)) + props;

const buildings: Record<number, () => Drawing> = {
  0: () =>
    field(rice) +
    fence(
      [
        [-46, 46],
        [46, 46],
      ],
      5,
    ),
  1: () =>
    yard(46, '#c9c08a') +
    conifer([-34, -30], 1.2) +
    tree([-8, -36], 1.3) +
    conifer([16, -32], 1.4, malachite) +
    tree([-36, -4], 1.2, '#4a8468') +
    conifer([-14, -10], 1.5) +
    tree([34, -20], 1.2) +
    conifer([-34, 24], 1.3, malachite) +
    logs([14, 12]) +
    conifer([36, 12], 1.1),
  2: () =>
    yard(46, '#c9b48a') +
    placed(
      'translate(-8 -10) scale(1.15)',
      inked('M-62 12Q-56 -12 -40 -22Q-34 -46 -12 -44Q0 -62 18 -44Q38 -42 42 -18Q58 -8 60 12Q10 34 -62 12Z', '#8e857a', 1.4) +
        fill('M18 -44Q38 -42 42 -18Q58 -8 60 12Q40 21 14 24Q34 -4 18 -44Z', soot, 0.24) +
        drawn('M-40 -22Q-34 -10 -40 4M-12 -44Q-6 -28 -14 -14M18 -44Q14 -30 20 -20', ink, 1.2) +
        inked('M-16 22Q-16 -6 0 -7Q15 -6 16 21Z', soot, 1.3) +
        drawn('M-17 22V-5M17 21V-5M-20 -6H20', ink, 4.5) +
        drawn('M-17 22V-5M17 21V-5M-20 -6H20', wood, 2.4),
    ) +
    cart([22, 34], disc(-8, -16, 6, ironLight, 1) + disc(2, -18, 7, iron, 1) + disc(11, -15, 5, ironLight, 1)) +
    standing([-30, 34], disc(0, -3, 6, iron, 1) + disc(9, 0, 4.5, ironLight, 1)),
  3: () =>
    yard() +
    hall([-34, -32, 8, -2], 0, 12, 13, looks(straw, { curl: 1, hip: 0.16 }, { post: wood })) +
    granary(28, -18, 13) +
    cart(
      [-4, 32],
      placed('translate(-8 -13)', inked('M-10 0Q-10 -14 0 -14Q12 -14 14 0Z', orpiment, 1.1) + drawn('M-5 -2V-11M1 -1V-13M7 -1V-12', ochreDark, 1)),
    ) +
    sack([34, 22]) +
    sack([42, 14], 0.9),
  16: () =>
    yard() +
    rampart([-45, -45, 45, -40], 11) +
    rampart([-45, -45, -40, 45], 11) +
    grand([-32, -32, 26, 16], 0, 15, 17, looks(red, { eaves: 7 }, { base: 7 })) +
    banner([-28, 38], 44, cinnabar, '太') +
    banner([38, -20], 44, cinnabar, '守') +
    lantern([8, 38], 22),
  17: () =>
    yard() +
    hall([-34, -34, -4, -10], 0, 12, 12, looks(straw, { hip: 0.16, curl: 1, eaves: 5 }, { post: wood })) +
    hall([6, -16, 34, 8], 0, 11, 11, looks(slate, { hip: 0.2, curl: 1.5, eaves: 5 }, { post: wood })) +
    hall([-30, 6, -4, 28], 0, 10, 11, looks('#a86a45', { hip: 0.2, curl: 1.5, eaves: 5 }, { post: wood })) +
    tree([22, -36]) +
    tree([14, 30], 0.9) +
    pot([28, 24], 0.8),
  18: () =>
    yard() +
    grand([-34, -30, 22, 10], 0, 13, 14, looks(red, { eaves: 7 })) +
    flag([36, 12], 44, cinnabar, '酒', 1.3) +
    pot([-6, 34], 1.3) +
    pot([6, 32], 1.1, woodDark) +
    pot([-16, 38], 1) +
    lantern([-30, 28], 24),
  19: () =>
    yard() +
    stall(-22, -22, cinnabar) +
    stall(16, -26, orpiment) +
    stall(-26, 16, azurite) +
    stall(14, 12, malachite) +
    pot([-2, -4]) +
    sack([36, 30]) +
    crate([-8, 38], 0.8),
  20: () =>
    yard() +
    hall([-34, -32, 18, 4], 0, 14, 15, looks(amber)) +
    standing([10, 30], disc(0, -15, 14, orpiment, 1.6) + inked('M-5 -20h10v10h-10Z', soot, 1) + drawn('M-9 -15a9 9 0 0 1 4 -8', shell, 1.6)) +
    crate([36, -4], 0.9) +
    crate([40, 8], 0.9, ochre) +
    flag([-32, 30], 36, cinnabar, '商', 1.2),
  21: () => yard() + granary(-22, -20) + granary(18, -24) + granary(-10, 16) + sack([26, 14]) + sack([34, 8], 0.9) + crate([24, 30], 0.9),
  22: () =>
    yard(46, '#d3bb84') +
    fence(
      [
        [-44, -44],
        [44, -44],
      ],
      9,
    ) +
    fence(
      [
        [-44, -44],
        [-44, 44],
      ],
      9,
    ) +
    tent([-20, -22], 24, 32, '#dcc899') +
    tent([22, -22], 20, 27, cinnabarLight) +
    tent([-22, 22], 20, 27, '#c9b98e') +
    flag([4, 2], 50, cinnabar, '令', 1.3) +
    drum([26, 22], 0.9),
  23: () =>
    yard() +
    hall([-36, -34, 10, -4], 0, 13, 13, looks(straw, { hip: 0.18 }, { post: wood })) +
    hall([20, -34, 40, -10], 0, 10, 10, looks(straw, { hip: 0.2, along: 'y' }, { post: wood })) +
    horse('#3a2c28', '#14100f', [4, 26], 0.46) +
    flag([-34, 26], 40, azurite, '驿', 1.3) +
    fence(
      [
        [-20, 42],
        [34, 42],
      ],
      6,
    ),
  24: () =>
    yard() +
    rampart([-46, -13, 46, 9], 26, '#a99774') +
    fill(
      plane([
        [-8, 9, 0],
        [8, 9, 0],
        [8, 9, 14],
        [3, 9, 19],
        [-3, 9, 19],
        [-8, 9, 14],
      ]),
      soot,
    ) +
    hall([-22, -11, 22, 6], 26, 11, 13, looks(slate, { eaves: 7 }, { base: 0 })) +
    flag([-40, -2, 26], 26, cinnabar) +
    flag([40, -2, 26], 26, cinnabar),
  25: () =>
    yard(46, '#d9bf84') +
    hall([-38, -36, 24, 6], 0, 15, 18, looks(dark, { eaves: 8 }, { base: 6, wall: '#dcc391', post: soot })) +
    banner([-30, 32], 46, cinnabarDark, '将') +
    banner([34, -4], 46, cinnabarDark, '将') +
    rack([4, 34], spear(-12) + blade(-3) + spear(8)),
  26: () =>
    yard() +
    grand([-36, -36, 26, 14], 0, 14, 16, looks(blue, { eaves: 7 }, { base: 7 })) +
    scroll([-14, 38], 0.8) +
    conifer([40, -14]) +
    conifer([18, 38], 0.9) +
    tree([-40, 22], 0.8),
  27: () =>
    yard() +
    hall([-36, -34, 28, 6], 0, 15, 18, looks(purple, { eaves: 8 }, { base: 5, post: murex })) +
    flag([-30, 34], 34, azurite, '', 1.2) +
    flag([-12, 36], 34, cinnabar, '', 1.2) +
    flag([8, 36], 34, malachite, '', 1.2) +
    flag([28, 32], 34, orpiment, '', 1.2),
  28: () =>
    yard() +
    grand([-36, -34, 26, 14], 0, 13, 15, looks(green, { eaves: 7 }, { post: malachiteDark })) +
    scroll([2, 38], 0.86) +
    conifer([38, -16]) +
    conifer([-36, 32]),
  29: () =>
    yard() +
    rampart([-46, -46, 46, -41], 10, '#c7a06c') +
    rampart([-46, -46, -41, 46], 10, '#c7a06c') +
    grand([-34, -34, 28, 16], 0, 15, 17, looks(amber, { eaves: 7 }, { base: 8 })) +
    banner([-28, 40], 46, cinnabar, '督') +
    flag([12, 40], 40, cinnabar) +
    flag([40, 0], 40, cinnabar),
  30: () =>
    yard() +
    hall([-34, -32, 16, 6], 0, 14, 14, looks(green, {}, { wall: shell, post: malachite })) +
    flag([34, -12], 40, malachite, '医', 1.3) +
    [-26, -10, 6].map((x) => tree([x, 30], 0.62, malachiteLight)).join('') +
    fence(
      [
        [-34, 40],
        [20, 40],
      ],
      6,
    ) +
    pot([32, 22], 1.1, malachite),
  31: () =>
    yard() +
    hall([-30, -34, 20, -2], 0, 14, 16, looks('#8a6a45', { eaves: 7 }, { base: 5 })) +
    statue([-6, 26], woodLight, { hand: [14, -50], aim: -60 }, hammer) +
    logs([30, 18], 0.8),
  32: () =>
    yard() +
    hall([-30, -34, 20, -2], 0, 14, 16, looks(straw, { eaves: 7 }, { base: 5 })) +
    statue([-6, 26], malachiteLight, { hand: [14, -48], aim: -90 }, placed('rotate(90) scale(1.6) translate(0 2)', ripeRice), {
      hat: 'straw',
      hatColour: malachite,
    }) +
    [
      [26, 10],
      [34, 18],
      [20, 22],
      [28, 30],
    ]
      .map(([x, y]) => standing([x, y], ripeRice))
      .join(''),
  33: () =>
    yard() +
    hall([-30, -34, 20, -2], 0, 14, 16, looks(ironDark, { eaves: 7 }, { base: 5, post: iron })) +
    statue([-6, 26], ironLight, { hand: [10, -58], aim: -130 }, hammer, { robe: false }) +
    anvil([28, 14], 1.1),
  34: () =>
    yard(46, '#b9c488') +
    pond([8, 12], 34, placed('translate(-16 2)', disc(0, 0, 4, malachite, 0.8) + disc(5, 2, 3, malachite, 0.8) + disc(1, -2, 2, '#eba692', 0.6))) +
    tower([13], 0, 13, 16, looks(green, { eaves: 6, curl: 5 }, { blind: true }), [-18, -20]) +
    willow([30, -30], 1.2) +
    blossom([-36, 22], 1.1) +
    willow([-38, -6]) +
    standing([38, 18], drawn('M0 0L-10 -22L-24 -28', woodDark, 1.6) + drawn('M-24 -28V-12', shell, 0.8)),
  35: () =>
    yard() +
    block([-30, -30, 26, 26], 0, 8, '#a8977a') +
    tower([19, 15, 11], 8, 13, 16, looks('#456b86', { eaves: 7 }, { base: 0, post: azuriteDark }), [-2, -2]) +
    flag([-2, -2, 70], 24, cinnabar) +
    rack([-24, 36], spear(-12) + blade(-3) + spear(7, orpiment)) +
    rack([30, 26], shieldOn(-9, -9, cinnabar) + blade(8)),
  36: () =>
    yard() +
    hall([-38, -36, 6, -6], 0, 13, 12, looks(slate, { hip: 0.18 }, { post: wood })) +
    cart([16, 14], placed('translate(-10 -13)', sack([0, 0], 0.9) + sack([8, -8], 0.9))) +
    cart([-20, 30], placed('translate(-4 -13)', crate([0, 0], 0.8) + crate([8, -8], 0.8))) +
    crate([34, -24]) +
    crate([40, -12], 0.9, ochre),
  37: () =>
    yard() +
    kiln([-20, -18], 1.25) +
    kiln([16, -24], 1.25) +
    smoke([-20, -18, 52], 26) +
    smoke([16, -24, 52], 22) +
    standing(
      [-4, 26],
      [
        [-16, 0],
        [0, 0],
        [-8, -7],
      ]
        .map(([x, y]) => inked(`M${x} ${y}L${x + 11} ${y + 5}L${x + 17} ${y + 2}L${x + 6} ${y - 4}Z`, ironLight, 1))
        .join(''),
    ) +
    anvil([32, 16]),
  38: () => shop('#7c3b30', rack([-16, 26], blade(-12) + blade(-2) + spear(9)) + anvil([26, 22], 1.1) + kiln([32, -20], 0.8)),
  39: () =>
    shop(
      teal,
      standing(
        [-2, 28],
        [0, 1, 2]
          .map((row) =>
            Array.from({ length: 4 - row }, (_, i) =>
              inked(`M${i * 10 - 20 + row * 5} ${-row * 8}q5 -10 10 0q-5 6 -10 0Z`, row % 2 ? malachite : malachiteLight, 1),
            ).join(''),
          )
          .join(''),
      ) +
        pot([30, 8], 1.2, teal) +
        kiln([32, -26], 0.8),
    ),
  40: () =>
    shop(
      blue,
      standing(
        [0, 28],
        drawn('M0 2V-34M-10 3H10', ink, 3.4) +
          inked('M-12 -32Q-16 -26 -14 -18L-9 -18L-11 -4H11L9 -18L14 -18Q16 -26 12 -32Q0 -26 -12 -32Z', ironLight, 1.3) +
          drawn('M-9 -23H9M-9.5 -17H9.5M-10 -11H10', ink, 1) +
          inked('M-6 -36Q-6 -46 0 -46Q6 -46 6 -36Z', iron, 1),
      ) +
        standing([30, 14], shieldOn(0, -8, cinnabar)) +
        anvil([34, -14], 0.8),
    ),
  41: () =>
    shop(
      straw,
      standing(
        [-4, 28],
        [-20, -4, 12].map((x) => drawn(`M${x} 2V-24M${x + 13} 2V-24`, ink, 2.2) + inked(`M${x} -25H${x + 13}V-4H${x}Z`, shell, 1)).join(''),
      ) +
        pond([34, 6], 11) +
        willow([38, -28], 0.8),
      { post: wood },
    ),
  42: () =>
    shop(
      '#3f5f7a',
      scroll([2, 30], 1.05) +
        standing(
          [30, 8],
          [0, 1, 2].map((i) => inked(`M-9 ${-i * 5}L2 ${5 - i * 5}L13 ${-i * 5}L2 ${-5 - i * 5}Z`, [azurite, cinnabar, shell][i], 1)).join(''),
        ) +
        conifer([36, -24], 0.8),
    ),
  43: () =>
    yard(46, '#c9b98a') +
    hall([-38, -38, 4, -10], 0, 11, 12, looks('#8a6a45', { hip: 0.14, curl: 1 }, { post: wood })) +
    logs([-16, 26], 1.15) +
    logs([22, 2], 0.95) +
    conifer([34, -34], 1.2) +
    conifer([40, -18]) +
    standing(
      [28, 34],
      inked('M-9 0Q-10 -9 0 -9Q10 -9 9 0Q0 5 -9 0Z', woodLight, 1.1) +
        drawn('M2 -10L14 -27', woodDark, 2.2) +
        inked('M8 -30L18 -28L15 -20Q9 -22 8 -30Z', ironLight, 1),
    ),
  44: () =>
    shop(
      purple,
      standing([-4, 28], inked('M-16 0Q-20 -12 -10 -18L-11 -23H-1L-2 -18Q8 -12 4 0Q-6 4 -16 0Z', azurite, 1.2) + drawn('M-16 -8H4', shell, 1.6)) +
        placed('translate(4 2)', crate([12, 22], 0.9)) +
        disc(...at([30, -2, 8]), 5, malachiteLight, 1.1) +
        crate([30, -2], 0.9, ochre),
    ),
  45: () =>
    shop(
      slate,
      ding([0, 30], 0.62, true, '#8f7a55') +
        crate([34, -4], 0.9) +
        standing([36, 14], disc(-4, -3, 4.5, ironLight, 1) + disc(4, -1, 4, woodLight, 1)),
    ),
  46: () =>
    shop(
      amber,
      ding([0, 30], 0.62, false, '#b58a3c') +
        standing([0, 30], inked('M-9 -26L-4 -33H6L11 -26L1 -15Z', cinnabarLight, 1.1) + drawn('M-9 -26H11M-4 -26L1 -15L5 -26', shell, 0.9)) +
        pot([34, 2], 1.2, azurite),
    ),
  47: () =>
    shop(
      green,
      ding([0, 30], 0.62, false) +
        standing([0, 30], placed('translate(-10 -36) rotate(-8)', inked('M0 0h20v15h-20Z', azurite, 1.1) + inked('M4 3h5v9h-5Z', shell, 0.8))) +
        scroll([36, -6], 0.62),
    ),
  48: () =>
    yard(46, '#cdb67c') +
    hall([-42, -44, 40, -24], 0, 12, 11, looks(straw, { hip: 0.1, curl: 1 }, { post: wood, blind: true })) +
    horse('#8d4a26', '#1a100c', [-22, 6], 0.46) +
    horse('#e9e2d2', '#5a4636', [16, -2], 0.46) +
    horse('#2c2a30', '#0d0b0d', [0, 30], 0.46) +
    fence(
      [
        [-44, -18],
        [-44, 44],
        [44, 44],
      ],
      8,
    ),
  49: () => yard(46, '#c9b48a') + block([-30, -30, 30, 30], 0, 6, '#a8977a') + ding([0, 0, 6], 1.05),
  50: () =>
    yard() +
    hall([-38, -38, 20, -8], 0, 14, 15, looks(slate, {}, { post: cinnabar })) +
    target([2, 26]) +
    rack([-28, 22], spear(-12) + spear(-3) + blade(7)) +
    standing([34, 6], drawn('M0 2V-30M-11 -20H11', ink, 4) + drawn('M0 2V-30M-11 -20H11', woodLight, 2) + disc(0, -33, 5, silkDark, 1.2)),
  51: () =>
    yard(46, '#d3bb84') +
    hall([-40, -40, 10, -12], 0, 13, 13, looks(dark, {}, { post: soot })) +
    tent([-24, 22], 17, 23, '#dcc899') +
    tent([4, 26], 17, 23, '#c9b98e') +
    banner([32, 4], 46, azurite, '调') +
    horse('#8d4a26', '#1a100c', [36, 30], 0.36),
  52: () =>
    yard(46, '#b9c488') +
    block([-32, -32, 32, 32], 0, 5, '#b9a985') +
    pond([-5, -5], 40) +
    standing(
      [-5, -5],
      inked('M-11 2L-8 -34Q-9 -48 0 -50Q9 -48 8 -34L11 2Q0 6 -11 2Z', '#8fa39a', 1.3) +
        fill('M2 -50Q9 -48 8 -34L11 2Q7 4 3 4Z', soot, 0.22) +
        drawn('M-3 -42Q-16 -40 -19 -12M3 -42Q16 -40 19 -12M0 -42Q-3 -24 -1 -6', shell, 2.4),
    ) +
    tree([-38, 38], 1, malachiteLight) +
    conifer([40, -36], 0.9),
  53: () =>
    yard() +
    block([-28, -28, 28, 28], 0, 8, '#a8977a') +
    tower([19, 15, 11.5, 8], 8, 13, 15, looks(teal, { eaves: 7 }, { base: 0, post: azuriteDark })) +
    standing([0, 0, 76], creatures[6](), 0.5),
  54: () =>
    yard() +
    block([-26, -26, 26, 26], 0, 7, '#c9bb98') +
    block([-17, -17, 17, 17], 7, 13, '#d8cba6') +
    standing(
      [0, 0, 13],
      inked(stroke('34 -2 1, 22 4 7, 0 5 11, -17 -4 12, -8 -16 13, 8 -20 13, 6 -32 14'), '#8fb39c', 1.3) +
        drawn('M-20 -2Q-12 6 4 7M-6 -14Q4 -14 10 -20', '#5f8a72', 1.6) +
        placed(
          'translate(0 12) scale(.9)',
          figure(
            { coat: '#dcd9c8', skin: '#efebdc', hair: '#9aa79c', trim: '#8fb39c', hat: 'loops', hatColour: gold },
            { hand: [25, -72], other: [22, -74], near: [3, -22], far: [-3, -22] },
          ),
        ) +
        disc(25, -62, 9, '#e07b5a', 1.4),
    ) +
    blossom([-38, 14]) +
    blossom([32, -34]),
  55: () =>
    yard(46, '#c9b48a') +
    block([-32, -36, 24, 16], 0, 6, '#a8977a') +
    ding([-6, -12, 6], 0.86, true, '#a8793c') +
    horse('#8d4a26', '#1a100c', [16, 32], 0.5),
  58: () =>
    yard(46, '#d9bf84') +
    block([-34, -34, 34, 34], 0, 7, '#b99a6c') +
    block([-24, -24, 24, 24], 7, 13, '#c9ab7c') +
    banner([-26, -26, 7], 52, cinnabar) +
    banner([26, -26, 7], 46, cinnabar) +
    standing([0, 0, 13], '') +
    placed(`translate(0 -13)`, drum([0, 0], 1.5)) +
    flag([-38, 38], 36, orpiment) +
    fire(0.36, ...at([38, 34, 12])) +
    column([38, 34], 12, iron),
  59: () =>
    yard() +
    block([-32, -32, 32, 32], 0, 7, '#a8977a') +
    tower([22, 18, 14, 10, 7], 7, 12, 13, looks(amber, { eaves: 7 }, { base: 0, post: malachiteDark })) +
    disc(...at([0, 0, 107]), 4, orpiment, 1.2),
  60: () =>
    yard() +
    hall([-38, -38, 14, -6], 0, 14, 15, looks('#5d4a70', { eaves: 7 }, { post: orpiment })) +
    ding([-2, 28], 0.66, false, '#a8793c') +
    standing([-2, 28], inked('M-15 -25Q-12 -40 0 -41Q12 -40 15 -25Z', '#b98a4a', 1.2) + disc(0, -43, 3, cinnabar, 1)) +
    smoke([-2, 28, 30], 28, '#d9c4e4') +
    standing([34, 2], inked('M-6 0Q-11 -8 -3 -12Q-7 -19 0 -20Q7 -19 3 -12Q11 -8 6 0Q0 3 -6 0Z', orpiment, 1.1) + drawn('M-3 -12H3', cinnabar, 1.8)),
};

const family: Family = {};
for (const [type, draw] of Object.entries(buildings)) family[`building_${type}_1`] = picture(200, 200, () => placed('translate(100 150)', draw()));
export default family;
