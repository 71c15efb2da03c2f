import { armour, drum, shield, sword, swords } from '../emblems/arms.ts';
import { people, tiger, whiteHorse } from '../emblems/beings.ts';
import { ball, bold, dim, ring, sign } from '../emblems/bold.ts';
import { bars, herb, logs, rice, spark } from '../emblems/nature.ts';
import { book, slips, token } from '../emblems/papers.ts';
import { cog, rampart } from '../emblems/places.ts';
import { coins, gem, hairpin, hairCrown, jade, pearl, pendant } from '../emblems/riches.ts';
import { mask } from '../emblems/signs.ts';
import { chest, gourd } from '../emblems/vessels.ts';
import { picture, type Family } from '../family.ts';
import { tile } from '../items/tile.ts';
import { character } from '../lettering.ts';
import { drawn, faded, fill, mirrored, placed, rect, type Drawing } from '../paint.ts';
import {
  azurite,
  azuriteDark,
  cinnabar,
  cinnabarDark,
  gold,
  goldLight,
  ink,
  malachite,
  malachiteDark,
  malachiteLight,
  murex,
  ochreDark,
  orpiment,
  shell,
  tone,
} from '../palette.ts';
import { stroke } from '../pen.ts';
import { discTile, type Ground } from '../tile.ts';

const at = (size: number, drawing: Drawing) => picture(size, size, () => placed(`scale(${Math.round((size / 96) * 1000) / 1000})`, drawing));
const family: Family = {};

/** Ten ranks of fame as plaques for the belt: from wood to gold, and richer with every step. */
const fame: [word: string, metal: string, cloth: string][] = [
  ['勇', '#b98550', malachiteDark],
  ['强', '#c08a5a', malachite],
  ['霸', '#a8843c', azuriteDark],
  ['少', '#a9b4ba', azurite],
  ['中', '#c3ccd2', azurite],
  ['上', '#dfe5e8', murex],
  ['猛', '#d9a43a', murex],
  ['修', '#e3b14c', cinnabarDark],
  ['无', '#f0c65a', cinnabar],
  ['战', '#ffd878', cinnabar],
];
fame.forEach(([word, metal, cloth], i) => {
  const edge = i > 2 ? mirrored(bold('M24 26Q2 16 4 36Q8 50 22 44L24 62Q6 60 8 74Q16 84 28 74Z', i > 6 ? orpiment : tone(metal, -0.2), 2.4)) : '';
  const top = i > 5 ? placed('translate(31 -9) scale(.36)', tiger(i > 7 ? '#ffd878' : shell)) : ball(48, 6, 6, malachiteLight, 2.2);
  const tassels = (i > 5 ? [30, 48, 66] : [48]).map((x) => drawn(`M${x - 5} 84L${x - 7} 98M${x} 84V99M${x + 5} 84L${x + 7} 98`, cloth, 4)).join('');
  family[`field_${i + 11}`] = at(
    48,
    tassels +
      edge +
      bold('M20 24L48 10L76 24V72L48 86L20 72Z', metal) +
      dim('M58 15L75 24.500V71.500L58 80Z', 0.2) +
      drawn('M26 28L48 17L70 28V68L48 79L26 68Z', tone(metal, -0.45), 2.4) +
      sign(word, 48, 48, 44, cinnabarDark) +
      top,
  );
});

/** The places of a contest on hanging banners. */
[...'冠亚季殿五六七八星秀'].forEach((word, i) => {
  const colour = [cinnabar, azurite, malachite, murex][i] ?? (i < 8 ? ochreDark : '#5b4f44');
  family[`field_${i + 1}`] = at(
    48,
    bold('M20 10H76V84L48 70L20 84Z', colour) +
      drawn('M26 16H70V74L48 63L26 74Z', orpiment, 2.4) +
      bold('M12 4H84V15H12Z', gold) +
      sign(word, 48, 41, 44, i < 4 ? '#ffe9a8' : shell),
  );
});

/** The count before a battle, in broad strokes: the same sign, ever thinner. */
const broad = (word: string, colour: string, width: number): string =>
  `<g stroke="${colour}" stroke-width="${width}" stroke-linejoin="round">${character(word, 12, 10, 96, colour)}</g>`;
[...'一二三四五'].forEach(
  (word, i) => (family[`field_num${i + 1}`] = picture(120, 120, () => broad(word, ink, 15) + broad(word, '#c23a22', 9) + broad(word, '#ffd67a', 5))),
);
family.field_order = picture(25, 29, () => placed('translate(0 1) scale(.26 .29)', token('令')));

/** What raises the spirit of an army, and what it costs. */
const spirits = { all: drum(), atk: swords(), def: shield(), pow: gourd(cinnabar, orpiment) };
for (const [kind, emblem] of Object.entries(spirits)) {
  family[`icon_inspire_${kind}`] = at(48, emblem);
  family[`icon_inspire_${kind}_1`] = picture(
    96,
    96,
    () =>
      discTile(({ all: 'ochre', atk: 'cinnabar', def: 'azurite', pow: 'malachite' } as Record<string, Ground>)[kind]) +
      placed('translate(15 14) scale(.7)', emblem),
  );
}

const goods = { rice: rice(), wood: logs(), iron: bars(), gold: coins() };
for (const [kind, emblem] of Object.entries(goods)) family[`icon_buy_${kind}`] = at(64, emblem);

family.icon_jiguan = at(32, cog());
family.icon_superjiguan = at(32, placed('translate(-6 22) scale(.78)', cog()) + placed('translate(38 -8) scale(.62)', cog(orpiment)));

/** The sciences of an alliance in the order of their types. */
const sciences: [Ground, Drawing][] = [
  ['malachite', rice()],
  ['ochre', logs()],
  ['azurite', bars()],
  ['cinnabar', whiteHorse()],
  ['ochre', coins()],
  ['cinnabar', swords()],
  ['azurite', rampart()],
  ['malachite', herb()],
  ['murex', people()],
];
sciences.forEach(
  ([ground, emblem], i) => (family[`union_science_${i}`] = picture(96, 96, () => discTile(ground) + placed('translate(15 13) scale(.7)', emblem))),
);

/** What falls from a beaten enemy: the kind alone, in a ring of light. */
const spoils = {
  weapon: sword(),
  book: book(),
  goods: pendant(malachiteLight, '玉'),
  armor: armour(),
  skill: slips(),
  pet: mask(),
  material: bars(),
  companion: whiteHorse(),
  resources: chest(),
};
for (const [kind, emblem] of Object.entries(spoils)) {
  const spoil = at(
    64,
    faded(0.55, ball(48, 48, 46, '#ffe9a8', 0)) + faded(0.9, ball(48, 48, 38, '#fff6dc', 0)) + placed('translate(14 14) scale(.7)', emblem),
  );
  family[`unionWar_${kind}`] = family[`unonWar_${kind}`] = spoil;
}

/** Grounds of the bag, one for each item's turn. */
(['ochre', 'malachite', 'azurite', 'cinnabar', 'murex'] as Ground[]).forEach(
  (ground, i) => (family[`prop_bg${i}`] = picture(96, 96, () => discTile(ground, 48, 48, 42) + drawn('M3 3H93V93H3Z', goldLight, 2))),
);

/** Jewels for a princess, each finer than the one before. */
const bangle = ring(48, 48, 34, ink, 19) + ring(48, 48, 34, '#3f9a72', 14) + ring(46, 46, 36, '#b5e0c8', 2.6);
const earrings = [26, 70]
  .map(
    (x) =>
      ring(x, 22, 9, ink, 7) +
      ring(x, 22, 9, '#d3dadd', 3) +
      bold(`M${x} 34L${x + 12} 56L${x} 82L${x - 12} 56Z`, '#dfe5e8') +
      ball(x, 56, 5, azurite, 1.8),
  )
  .join('');
const necklace = (bead: string, stone: Drawing): Drawing =>
  Array.from({ length: 13 }, (_, i) => ball(48 - 40 * Math.cos((i * Math.PI) / 12), 14 + 46 * Math.sin((i * Math.PI) / 12), 6.4, bead, 2)).join('') +
  stone;
const finger =
  ring(48, 60, 24, ink, 13) +
  ring(48, 60, 24, orpiment, 8) +
  bold('M30 26L38 12H58L66 26L48 42Z', '#c9432a') +
  fill('M38 13H48L42 26H31Z', '#f0a58a');
const jewels: Drawing[] = [
  earrings,
  hairpin(malachiteLight, shell),
  necklace(shell, ball(48, 68, 10, '#fff', 2.4)),
  bangle,
  finger,
  hairpin(),
  hairCrown('#3f8fae', orpiment),
  necklace(orpiment, placed('translate(28 50) scale(.42)', gem('#c9283a'))),
  pearl('#c5ecd8') + spark(74, 20, 15),
  hairCrown(orpiment, cinnabar) + mirrored(drawn('M16 66V92M24 70V96', orpiment, 4, { 'stroke-dasharray': '.1 6' })),
];
jewels.forEach((jewel, i) => {
  family[`princess_jewel_${i + 1}`] = picture(96, 96, () => tile(jewel, (1 + Math.floor(i / 2)) as 1 | 2 | 3 | 4 | 5, ''));
  /** The same as it lies on a tray. */
  family[`princess_gem_${i + 1}`] = picture(96, 96, () => jewel);
});

/** Petals of plum and peach, each as the wind turns it. */
for (let i = 0; i < 18; i++) {
  const colour = ['#f0b5b0', '#e58a90', '#f7dcd5'][i % 3];
  const petal = bold('M48 90Q8 64 22 24Q32 6 46 18L48 26L52 16Q68 6 76 26Q86 64 48 90Z', colour, 3) + drawn('M48 80V40', tone(colour, -0.25), 3);
  family[`princess_flower_${i + 1}`] = picture(24, 24, () =>
    placed(
      `rotate(${i * 47} 12 12) translate(12 12) scale(${[0.25, 0.16, 0.22][i % 3]} ${[0.25, 0.24, 0.12][(i >> 1) % 3]}) translate(-48 -48)`,
      petal,
    ),
  );
}

/** Offers after a battle: the chest of a general, a prince, an emperor. */
['#4f6a7c', cinnabar, '#5f3a69'].forEach((boards, i) => {
  const rays = Array.from({ length: 12 }, (_, k) =>
    fill(stroke(`48 40 1, 48 ${10 - i * 4} 7, 48 ${-8 - i * 6} 1`), '#ffe9a8', 0.7).replace('<path', `<path transform="rotate(${k * 30} 48 44)"`),
  ).join('');
  family[`giftbag_bag_${361 + i}`] = picture(160, 160, () =>
    placed(
      'translate(32 40)',
      rays + chest(boards, i > 1 ? '#ffd878' : orpiment) + placed('translate(30 -22) scale(.4)', [gem(azurite), jade(), hairCrown()][i]),
    ),
  );
});

/** Marks over people who have something to say. */
const mark = (drawing: Drawing) => picture(40, 60, () => drawing);
const brushed = (strokes: string, dot: [number, number]): Drawing => bold(stroke(strokes), cinnabar, 2.6) + ball(...dot, 5.5, cinnabar);
family.entrance_jingtan1 = family.entrance_jingtan = mark(brushed('21 4 13, 21 22 10, 19 38 4', [19, 51]));
family.entrance_wenhao = mark(brushed('7 16 3, 14 6 8, 28 9 10, 28 22 9, 19 30 6, 19 39 5', [19, 52]));
family.domin_star = picture(60, 60, () => placed('scale(.625)', spark(48, 48, 44)));

const bar = (inner: Drawing) => picture(300, 30, () => inner);
family.thems_progressBarTrack_green_2 = bar(rect(0, 0, 300, 30, '#0f0907') + drawn('M1.5 1.5H298.5V28.5H1.5Z', '#9a7742', 2));
family.thems_progressBarBar_green_2 = bar(rect(3, 3, 294, 24, malachite) + rect(3, 3, 294, 8, '#5fae86') + rect(3, 23, 294, 4, malachiteDark));
/** The spark that rides on the end of the loading bar. */
family.animation_progressEff = picture(110, 60, () =>
  [0, 1, 2, 3].map(
    (i) =>
      faded(0.5, ball(55, 30, 14 + (i % 2) * 4, orpiment, 0)) +
      placed(`rotate(${i * 22} 55 30)`, spark(55, 30, 19 + (i % 3) * 3)) +
      spark(20 + i * 6, 16 + ((i * 13) % 28), 5 + (i % 2) * 2),
  ),
);

/** Ranks among the spirits of the free arena: a plate with its number. */
['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'].forEach(
  (word, i) =>
    (family[`freeFight_level_${i + 1}`] = at(
      48,
      bold('M48 2L88 20V60L48 94L8 60V20Z', [cinnabar, azurite, malachite][i] ?? ochreDark) +
        drawn('M48 10L81 25V56L48 85L15 56V25Z', orpiment, 2.6) +
        [...word].map((part, k) => sign(part, 48, word.length > 1 ? 34 + 26 * k : 46, word.length > 1 ? 30 : 50, '#ffe9a8')).join(''),
    )),
);

export default family;
