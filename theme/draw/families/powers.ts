import evilItems from '../../../data/rules/exchange_evil_prop.ts';
import { realms } from '../../../data/rules/general_practice_condition.ts';
import props from '../../../data/rules/prop.ts';
import { sword } from '../emblems/arms.ts';
import { ball, bold, ring, sign } from '../emblems/bold.ts';
import { lotus, spark, stormCloud } from '../emblems/nature.ts';
import { mask } from '../emblems/signs.ts';
import { jar } from '../emblems/vessels.ts';
import { picture, type Family } from '../family.ts';
import { thingOf } from '../items/index.ts';
import { disc, drawn, faded, fill, mirrored, placed, rect, type Drawing } from '../paint.ts';
import {
  azurite,
  azuriteDark,
  cinnabar,
  cinnabarDark,
  gold,
  goldLight,
  ink,
  ironDark,
  malachite,
  murex,
  orpiment,
  shell,
  skin,
} from '../palette.ts';
import { short, smooth, type Point } from '../pen.ts';

const TURN = 2 * Math.PI;
const moments = (count: number, draw: (t: number) => Drawing): Drawing[] => Array.from({ length: count }, (_, i) => draw(i / count));
const at = (size: number, drawing: Drawing) => picture(size, size, () => placed(`scale(${Math.round((size / 96) * 1000) / 1000})`, drawing));

const family: Family = {};

/** Ten steps of a ladder, lit or still to be reached. */
function ladder(name: string, words: readonly string[], frame: (lit: boolean, step: number) => Drawing): void {
  words.forEach((word, i) => {
    family[`${name}${i + 1}_nor`] = at(64, frame(true, i) + sign(word, 48, 48, 42, '#fff0c0'));
    family[`${name}${i + 1}_disable`] = at(64, frame(false, i) + sign(word, 48, 48, 42, '#8f8a84'));
  });
}
const spikes = (count: number, colour: string): Drawing =>
  Array.from({ length: count }, (_, i) => placed(`rotate(${short((i * 360) / count)} 48 48)`, bold('M39 16Q42 4 48 0Q54 4 57 16Z', colour, 2))).join(
    '',
  );
ladder(
  'awake_ui_level',
  [...'一二三四五六七八九十'],
  (lit, step) =>
    spikes(step + 3, lit ? orpiment : ironDark) + ball(48, 48, 35, lit ? cinnabar : '#4a4542') + ring(48, 48, 29, lit ? orpiment : '#7a746e', 2.6),
);
ladder(
  'practice_ui_level',
  realms.map((name) => name[0]),
  (lit) =>
    placed('translate(0 8)', mirrored(bold('M48 86Q18 92 4 66Q30 58 48 86Z', lit ? '#e8a0a0' : '#5f5a56', 2.4))) +
    ball(48, 46, 36, lit ? azurite : '#4a4542') +
    ring(48, 46, 30, lit ? goldLight : '#7a746e', 2.6),
);

/** What a hermit is doing: he sits, he stands in the storm, he heals. */
family.practice_ui_sit = at(
  48,
  placed('translate(0 14)', lotus()) +
    bold('M14 74Q20 50 36 46H60Q76 50 82 74Q48 88 14 74Z', azurite) +
    drawn('M40 46L48 62L56 46', shell, 4) +
    ball(48, 28, 16, skin) +
    fill('M32 26Q34 10 48 10Q62 10 64 26Q48 18 32 26Z', ink) +
    disc(48, 8, 6, ink),
);
family.practice_ui_lightning = at(48, stormCloud());
family.practice_ui_heart = at(48, jar(malachite, '药'));

family.awake_break = at(64, bold('M8 12L88 8L84 88L12 84Z', cinnabar) + sign('觉', 48, 48, 66, shell));
family.awake_unbreak = at(64, drawn('M10 12L86 10L84 86L12 84Z', '#8f8a84', 4) + sign('未', 48, 48, 62, '#8f8a84'));
family.awake_adjutant = at(
  96,
  rect(0, 0, 96, 96, '#1d1410') +
    drawn('M3 3H93V93H3Z', '#8a4a2c', 2.4) +
    ring(48, 48, 34, '#6b3a24', 4) +
    fill('M32 80Q14 58 32 42Q36 48 42 46Q34 28 54 14Q52 32 64 42Q70 38 68 30Q84 50 72 72Q66 82 52 84Z', '#6b3020', 0.9),
);

// --- light that plays round something chosen

/** A ring of flames in a box of 120 units; they lick outwards in turn. */
const ringOfFire = (t: number, colour: string, heart: string): Drawing =>
  Array.from({ length: 16 }, (_, i) => {
    const reach = 13 + 7 * Math.sin((t * 2 + i * 0.31) * TURN);
    const tip = short(60 + 3 * Math.sin((t + i / 5) * TURN));
    const tongue = (size: number): string =>
      `M${short(60 - 8 * size)} 18Q${short(60 - 9 * size)} ${short(18 - reach * 0.5 * size)} ${tip} ${short(18 - reach * size)}Q${short(60 + 9 * size)} ${short(18 - reach * 0.4 * size)} ${short(60 + 8 * size)} 18Z`;
    return placed(`rotate(${short(i * 22.5)} 60 60)`, fill(tongue(1), colour) + fill(tongue(0.55), heart));
  }).join('');
const burning = (colour: string, heart: string) => picture(120, 120, () => moments(8, (t) => ringOfFire(t, colour, heart)));
family.practice_skill3 = burning(cinnabar, orpiment);
family.evil_1 = burning(orpiment, '#fff6dc');
family.evil_2 = burning(murex, '#d3a8ea');
family.evil_3 = burning(cinnabarDark, '#ff8a5a');

/** A light that runs along the edge of a square. */
family.practice_skill2 = picture(96, 96, () =>
  moments(
    12,
    (t) =>
      drawn('M4 4H92V92H4Z', '#7a5a2c', 2) +
      drawn('M4 4H92V92H4Z', '#ffd67a', 5, { 'stroke-dasharray': '60 116', 'stroke-dashoffset': Math.round(-t * 176) }),
  ),
);

// --- channels of the body

const point = (core: string, glow: string, more = '') =>
  picture(66, 66, () => faded(0.35, disc(33, 33, 24, glow)) + disc(33, 33, 14, core, 2.4) + disc(29, 28, 4, '#ffffff') + more);
family.vein_hole = picture(66, 66, () => disc(33, 33, 12, '#3a302a', 2.4) + disc(33, 33, 5, '#6b5b50'));
family.vein_fight = picture(66, 66, () => faded(0.4, disc(33, 33, 28, cinnabar)) + placed('translate(12 12) scale(.44)', mask(cinnabar, shell)));
family.vein_channel = point('#4f9ac4', '#8cc6e6');
family.vein_channel1 = point('#f0c35e', '#ffe9a8');
family.vein_channel4 = picture(75, 75, () =>
  moments(8, (t) => faded(0.2 + 0.8 * Math.sin(t * Math.PI), spark(37.5, 37.5, 12 + 22 * Math.sin(t * Math.PI)))),
);
family.vein_flowlight = picture(60, 60, () =>
  moments(
    8,
    (t) =>
      [0, 0.25, 0.5, 0.75].map((part) => disc(30 + 18 * Math.cos((t + part) * TURN), 30 + 18 * Math.sin((t + part) * TURN), 4, '#ffe9a8')).join('') +
      disc(30, 30, 8, '#fff6dc'),
  ),
);

const backing = (ground: string, light: string) =>
  picture(140, 140, () => disc(70, 70, 66, ground, 3) + ring(70, 70, 58, light, 2.4) + faded(0.4, disc(70, 70, 44, light)));
family.godpet_purple = backing('#4f2f58', '#a873c0');
family.godpet_blue = backing(azuriteDark, '#3f6f8e');

// --- signs over armies in the field

/** Cloth on a pole; the wind goes through it once in a turn. */
const waving = (colour: string, word: string) =>
  picture(64, 80, () =>
    moments(8, (t) => {
      const edge = (y: number): Point[] => Array.from({ length: 6 }, (_, i) => [12 + i * 9, y + Math.sin((i / 5 - t) * TURN) * i * 0.8]);
      const top = smooth(edge(10));
      const bottom = smooth(edge(44).reverse()).replace('M', 'L');
      return (
        bold(`${top}${bottom}Z`, colour, 2) +
        drawn('M10 6V78', ink, 6) +
        drawn('M10 6V78', gold, 2.6) +
        placed(`translate(0 ${short(Math.sin((0.5 - t) * TURN) * 2)})`, sign(word, 34, 27, 26, shell))
      );
    }),
  );
family.field_myself = waving(cinnabar, '我');
family.field_hostility = waving(azurite, '敌');

/** Blades meet and part. */
const clash = picture(96, 96, () =>
  moments(10, (t) => {
    const open = 16 * Math.abs(Math.cos(t * Math.PI));
    const blade = (side: number): Drawing =>
      placed(`translate(${short(side * open * 0.7)} 6) rotate(${short(side * (30 + open))} 48 60) scale(.92)`, sword());
    return blade(-1) + blade(1) + (open < 9 ? spark(48, 34, 24 - open) : '');
  }),
);
family.field_battle = family.unionWar_fighting = clash;

/** The gods' gear in their own dark fire. */
for (const { nType } of evilItems) {
  const [emblem] = thingOf(props.find((prop) => prop.nType === nType)!)!;
  family[`evil_big_${nType}`] = picture(
    300,
    300,
    () =>
      placed('scale(2.5)', ringOfFire(0.3, '#2a1430', murex)) +
      disc(150, 150, 108, '#2a1430') +
      disc(150, 150, 96, '#57335f') +
      placed('translate(72 72) scale(1.62)', emblem),
  );
}

export default family;
