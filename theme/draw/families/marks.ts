import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { character } from '../lettering.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, gold, goldLight, ink, malachite, murex, orpiment, shell, soot, wood } from '../palette.ts';
import { short } from '../pen.ts';

/** The seven flags that a lord can choose, by number; the letter is written on them by the game. */
const cloths = [
  { colour: azurite, edge: gold, shape: 'M0 0H74L62 24L74 48H0Z' },
  { colour: malachite, edge: goldLight, shape: 'M0 0L80 24L0 52Z' },
  { colour: cinnabar, edge: orpiment, shape: 'M0 0H72V52L62 44L52 52L42 44L32 52L22 44L10 52L0 46Z' },
  { colour: murex, edge: orpiment, shape: 'M0 0Q36 12 72 0V50Q36 62 0 50Z' },
  { colour: shell, edge: cinnabar, shape: 'M0 0H72V54H0Z' },
  { colour: orpiment, edge: cinnabarDark, shape: 'M0 0H62L76 26L62 52H0Z' },
  { colour: '#3d4145', edge: gold, shape: 'M0 0L70 4L58 16L76 27L58 38L70 50L0 54Z' },
];

const cloth = ({ colour, edge, shape }: (typeof cloths)[number], line: number): Drawing =>
  inked(shape, colour, line) +
  placed('translate(36 26) scale(.86) translate(-36 -26)', drawn(shape, edge, line * 0.9)) +
  fill('M0 5H8V44L0 46Z', soot, 0.2);
const pole = (x: number, top: number, bottom: number, width: number): Drawing =>
  drawn(`M${x} ${top}V${bottom}`, ink, width) +
  drawn(`M${x} ${top}V${bottom}`, wood, width * 0.5) +
  disc(x, top - width * 0.4, width * 0.6, orpiment, width * 0.2);

/** Small signs of the micro map, on a pale rim that parts them from the ground. */
const sign = (draw: Drawing) =>
  picture(20, 21, () =>
    placed(
      'scale(.5)',
      `<g stroke="#fff4d8" stroke-width="6" stroke-linejoin="round">${draw.replace(/ stroke="[^"]*"| stroke-width="[^"]*"/g, '').replace(/fill="[^"]*"/g, 'fill="#fff4d8"')}</g>${draw}`,
    ),
  );
const gatehouse = (roof: string): Drawing =>
  inked('M7 20H33V38H7Z', shell, 2) + inked('M1 21L8 7H32L39 21Q20 16 1 21Z', roof, 2) + fill('M16 38V28Q20 23 24 28V38Z', soot);
const palace = (roof: string): Drawing =>
  inked('M8 26H32V38H8Z', shell, 2) +
  inked('M0 27L7 17H33L40 27Q20 23 0 27Z', roof, 2) +
  inked('M13 11H27V18H13Z', shell, 1.6) +
  inked('M6 12L14 2H26L34 12Q20 8 6 12Z', roof, 2);
const beastSign = (number: number, size = 0.42): Drawing => placed(`translate(20 39) scale(${size})`, creatures[number]());

/** Marks along the way of a march. */
const step = (colour: string) => picture(24, 16, () => fill('M1 2H15L23 8L15 14H1L6 8Z', '#fff4d8', 0.92) + fill('M4.500 4.500H14L19 8L14 11.500H4.500L8 8Z', colour));

/** The word of the day over the city that fought; the banner waves. */
const verdict = (word: string, colour: string, text: string) =>
  picture(84, 100, () =>
    [0, 1, 2, 3, 4, 5].map((i) => {
      const sway = Math.sin((i / 6) * 2 * Math.PI) * 3;
      return (
        drawn('M10 14H74', ink, 6) +
        drawn('M10 14H74', gold, 3) +
        disc(9, 14, 4, orpiment, 1.2) +
        disc(75, 14, 4, orpiment, 1.2) +
        inked(
          `M17 16H67Q${short(66 + sway)} 50 ${short(67 + sway * 0.6)} 84L${short(42 + sway)} 74L${short(17 + sway * 0.6)} 84Q${short(18 + sway)} 50 17 16Z`,
          colour,
          2,
        ) +
        placed(`translate(${short(sway * 0.5)} 0)`, character(word, 19, 20, 46, text))
      );
    }),
  );

/** A seal behind the level of a building. */
const badge = (colour: string, rim: string) =>
  picture(
    40,
    40,
    () =>
      inked('M20 2L33 7L38 20L33 33L20 38L7 33L2 20L7 7Z', colour, 2) +
      drawn('M20 6.5L30 10.5L33.5 20L30 29.5L20 33.5L10 29.5L6.5 20L10 10.5Z', rim, 1.4),
  );

const family: Family = {
  map_ctrl_myArrow: step(azurite),
  map_ctrl_enemyArrow: step(cinnabar),
  map_ctrl_autowarSuccess: verdict('胜', cinnabar, '#ffe9a8'),
  map_ctrl_autowarFail: verdict('败', '#4b5358', '#e6e2d6'),

  icon_myCity: sign(gatehouse('#3fa3c4')),
  icon_friend: sign(gatehouse('#48a978')),
  icon_enemy: sign(gatehouse(cinnabar)),
  icon_npcCity: sign(gatehouse('#d99a2b')),
  icon_xiang: sign(
    inked('M4 14Q6 4 20 4Q36 4 37 18V37H30V28H18V37H11V24Q4 26 5 38H1Q-1 24 4 14Z', '#8f9092', 2) +
      disc(11, 14, 1.8, ink) +
      inked('M15 10Q24 8 25 18Q20 24 15 20Z', '#6f7478', 1.5),
  ),
  icon_yao: sign(inked('M12 38V30H9L13 24V20H10L14 14V12L20 1L26 12V14L30 20H27V24L31 30H28V38Z', murex, 2) + fill('M18 38V32H22V38Z', soot)),
  icon_daying: sign(
    inked('M1 38L20 5L39 38Z', '#d8c08a', 2) +
      fill('M14 38L20 18L26 38Z', soot) +
      drawn('M20 6V0', ink, 2) +
      inked('M20 0H31L28 4L31 8H20Z', cinnabar, 1.5),
  ),
  icon_wang: sign(beastSign(19)),
  icon_pet: sign(beastSign(1)),
  icon_didou: sign(palace('#e0a92f')),
  icon_bigpet: sign(beastSign(4, 0.38)),

  city_maincity: picture(32, 32, () => placed('translate(1 0) scale(.76)', palace(cinnabar))),
  city_kingcity: picture(32, 32, () => placed('translate(1 0) scale(.76)', palace('#e0a92f'))),
  city_subcity: picture(32, 32, () => placed('translate(1 -1) scale(.76)', gatehouse('#5f7078'))),

  icon_lv_top: badge('#b5761c', '#ffe9a8'),
  icon_lv_high: badge('#8f2a18', '#f0b48a'),
  icon_lv_low: badge('#27587a', '#a9dcf5'),
};
cloths.forEach((look, i) => {
  family[`domin_flag_flag_${i}`] = picture(100, 160, () => pole(10, 10, 156, 7) + placed('translate(12 18) scale(1.08 1.5)', cloth(look, 3)));
  family[`domin_flag_small_flag_${i}`] = picture(44, 56, () => pole(4, 5, 54, 3.4) + placed('translate(5 7) scale(.48 .5)', cloth(look, 3)));
  family[`domin_flag_short_flag_${i}`] = picture(64, 64, () => pole(6, 6, 62, 4.5) + placed('translate(8 9) scale(.7 .72)', cloth(look, 2.6)));
});

export default family;
