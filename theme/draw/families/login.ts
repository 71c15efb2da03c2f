import { picture, type Family } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { gaits, mount } from '../figures/mount.ts';
import { weapons } from '../figures/weapons.ts';
import { character } from '../lettering.ts';
import { fir, pine, range, washDefs } from '../mountains.ts';
import { clipTo, disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { azurite, cinnabar, gold, ink, malachite, ochre, orpiment, shell, woodDark } from '../palette.ts';
import { dice, short, stroke } from '../pen.ts';

const sky = gradient([
  [0, '#d7b267'],
  [0.34, '#ecdba8'],
  [0.55, '#efe0b4'],
  [1, '#dcc890'],
]);
const sea = gradient([
  [0, '#a9cbc2'],
  [0.4, '#6fa9b0'],
  [1, '#2f6f80'],
]);
const rock = gradient([
  [0, '#2f6f66'],
  [0.3, '#21505a'],
  [0.75, '#1a3438'],
  [1, '#150d0a'],
]);
const mist = `<radialGradient id="mist"><stop stop-color="#f6ebcb"/><stop offset="1" stop-color="#f6ebcb" stop-opacity="0"/></radialGradient>`;
const haze = (x: number, y: number, rx: number, ry: number, opacity = 0.9): Drawing =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#mist)" opacity="${opacity}"/>`;

/** A band of cloud with curled ends, as it drifts before the sun. */
const cloud = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    `<g stroke="${ochre}" stroke-width="1.6">` +
      fill(
        'M-120 12Q-128 2 -112 1L-84 1Q-98 -14 -80 -18Q-62 -22 -58 -8Q-52 -34 -26 -30Q-4 -26 -8 -8Q4 -22 22 -16Q36 -10 30 1L96 1Q112 2 104 9Q92 14 60 11L40 11Q48 20 36 23L-30 23Q-44 20 -34 12Z',
        '#f7edd2',
      ) +
      '</g>' +
      fill(
        stroke('-84 1 .8, -70 2 2.6, -66 -8 2.8, -76 -10 2.2, -78 -4 .6') +
          stroke('-44 1 .8, -20 2 3, -14 -14 3.2, -26 -20 2.8, -34 -12 2, -27 -8 .6') +
          stroke('8 2 .8, 20 1 2.4, 20 -8 2.4, 11 -7 .6'),
        ochre,
        0.8,
      ),
  );

const ship = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    fill('M-44 10Q0 20 48 10Q0 15 -44 10Z', '#e6f0ea', 0.85) +
      inked('M4 -56Q30 -46 30 -6L3 -4Z', shell, 1.3) +
      inked('M-1 -48Q-24 -38 -22 -6L-2 -4Z', '#dcc99a', 1.3) +
      drawn('M4 -44L26 -38M4 -31L29 -26M4 -18L30 -15M-2 -37L-18 -32M-2 -25L-22 -21M-2 -14L-22 -12', ochre, 1.1) +
      fill(stroke('1 -62 2.4, 1 0 4'), ink) +
      inked('M1 -62Q10 -66 21 -60Q12 -58 2 -54Z', cinnabar, 1) +
      inked('M-40 -10Q-30 -2 30 -3L44 -11Q38 6 27 11L-25 11Q-36 4 -40 -10Z', woodDark, 1.3) +
      drawn('M-33 2Q0 6 35 1', orpiment, 1.4),
  );

/** Waves in rows of scales, wider towards the shore. */
function waves(): Drawing {
  const chance = dice(8);
  let lines = '';
  for (let row = 0; row < 11; row++) {
    const y = 424 + row * row * 1.45 + row * 2;
    for (let x = 430 + chance() * 60; x < 1300; x += 60 + row * 14 + chance() * 90) {
      const w = 14 + row * 4.5 + chance() * 16;
      lines += `M${short(x)} ${short(y)}q${short(w / 2)} ${short(-1.5 - row * 0.35)} ${short(w)} 0`;
    }
  }
  return drawn(lines, '#e6f2ec', 1.4, { opacity: 0.62 });
}

const CLIFF =
  'M-10 372Q60 342 150 352Q240 332 330 340Q420 320 500 324Q572 320 602 337Q618 350 594 362L566 372L570 396L540 408L528 446L500 462L504 492L478 516L470 560L446 610L-10 610Z';
const MEADOW =
  'M-10 372Q60 342 150 352Q240 332 330 340Q420 320 500 324Q572 320 602 337Q566 336 530 350L494 343L446 357L400 347L350 366L286 353L224 372L168 362L104 384L50 372L-10 394Z';

/** The rock under the rider: cut with the side of the brush, each facet lit on its edge. */
const cliff =
  inked(CLIFF, rock.colour, 2) +
  clipTo(
    [CLIFF],
    [
      'M40 376L104 384L88 470L128 560L60 610L-10 610V400Z',
      'M224 372L286 353L276 430L312 500L270 610H170L214 480Z',
      'M400 347L446 357L430 430L452 486L410 610H340L378 470Z',
    ]
      .map((facet) => fill(facet, '#3c7f78', 0.3))
      .join('') +
      fill('M530 350L494 343L500 400L470 440L476 500L440 540L420 610H640V330Z', '#0b1a1f', 0.45) +
      [
        '104 384 1, 92 430 5, 100 480 3, 128 560 1',
        '50 372 1, 34 430 4, 48 500 1',
        '168 362 1, 158 410 5, 182 470 3, 176 540 1',
        '286 353 1, 272 420 6, 300 480 4, 312 540 1',
        '224 372 1, 220 430 4, 202 490 1',
        '350 366 1, 340 420 5, 362 480 3, 352 550 1',
        '446 357 1, 426 420 6, 446 480 4, 430 560 1',
        '400 347 1, 394 400 4, 376 450 1',
        '494 343 1, 494 396 5, 468 440 3, 474 490 1',
      ]
        .map((line, i) => fill(stroke(line, 2), i % 3 ? '#79a998' : gold, 0.6))
        .join(''),
  ) +
  inked(MEADOW, malachite, 1.4) +
  fill(stroke('-10 376 2, 60 350 4, 150 357 3, 240 339 4, 330 346 3, 420 327 4, 500 330 4, 570 328 2'), '#86c3a0', 0.9);

const cloak =
  inked(stroke('0 -82 7, -12 -77 15, -28 -74 19, -44 -79 15, -60 -70 1'), shell, 1.3) + fill(stroke('-8 -74 3, -26 -69 5, -46 -74 .5'), '#cdb98d');
const rider =
  cloak +
  mount(
    { coat: '#f3ecda', mane: '#8d7a63', cloth: azurite },
    gaits.stand[0],
    figure(
      { coat: azurite, armour: '#a9b4b6', hat: 'plumed', hatColour: cinnabar, trim: orpiment },
      { hip: [0, -2], hand: [15, -12], aim: -78, other: [14, -10] },
      weapons.spear,
      { riding: true },
    ),
  );

const landscape = (): Drawing =>
  washDefs('far', 'green', 'teal', 'blue') +
  sky.defs +
  sea.defs +
  rock.defs +
  mist +
  rect(0, 0, 1300, 600, sky.colour) +
  disc(664, 214, 122, '#c93f26') +
  cloud(560, 150, 0.9) +
  cloud(790, 262, 0.7) +
  cloud(1120, 92, 0.8) +
  range(17, 330, 404, 760, 150, 7, ['far'], true) +
  range(25, 1010, 402, 640, 230, 7, ['far'], true) +
  haze(500, 392, 620, 46) +
  haze(1050, 396, 420, 50) +
  range(62, 190, 400, 420, 120, 5, ['green', 'far', 'teal']) +
  range(27, 800, 424, 260, 130, 4) +
  range(43, 1160, 432, 440, 320, 6) +
  haze(760, 426, 560, 34, 0.95) +
  fill('M380 424Q640 408 900 424T1310 422V610H380Z', sea.colour) +
  waves() +
  haze(900, 470, 300, 16, 0.5) +
  ship(742, 452, 0.5) +
  ship(840, 470, 0.74) +
  ship(664, 480, 0.92) +
  ship(770, 530, 1.2) +
  ship(1010, 486, 0.8) +
  ship(1130, 540, 1.25) +
  cliff +
  pine(40, 368, 66, 3) +
  pine(150, 360, 50, 8) +
  pine(420, 330, 58, 5) +
  [
    [196, 350, 26],
    [214, 352, 20],
    [300, 346, 20],
  ]
    .map(([x, y, h]) => fir(x, y, h, '#1f4a3b'))
    .join('') +
  placed('translate(520 328) scale(1.06)', fill('M-44 1Q0 -7 46 1Q0 9 -44 1Z', ink, 0.35) + rider) +
  drawn('M350 92q5 -5 9 1q4 -6 9 -1M378 74q5 -5 9 1q4 -6 9 -1M398 98q5 -5 9 1q4 -6 9 -1M330 116q5 -5 9 1q4 -6 9 -1', '#1b3a44', 1.7);

/** The name of the game, written from top to bottom, with the seal of its motto beside it. */
const title = (): Drawing => {
  const name = character('建', 4, 0, 140, ink) + character('安', 4, 122, 140, ink);
  return (
    '<filter id="glow" x="-20%" y="-20%" width="140%" height="140%"><feMorphology in="SourceAlpha" operator="dilate" radius="5"/><feGaussianBlur stdDeviation="6"/>' +
    '<feComponentTransfer result="halo"><feFuncR type="table" tableValues=".97 .97"/><feFuncG type="table" tableValues=".92 .92"/><feFuncB type="table" tableValues=".8 .8"/></feComponentTransfer>' +
    `<feMerge><feMergeNode in="halo"/><feMergeNode in="SourceGraphic"/></feMerge></filter><g filter="url(#glow)">${name}</g>` +
    inked('M152 22h36v120h-36Z', cinnabar, 1.5) +
    drawn('M155.5 25.5h29v113h-29Z', '#fff1d0', 1.2) +
    [...'群雄逐鹿'].map((word, i) => character(word, 157, 28 + i * 27, 26, '#fff1d0')).join('')
  );
};

export default {
  login_loading1: picture(1300, 600, landscape),
  login_logo_game: picture(200, 270, title),
} satisfies Family;
