import { picture, type Family } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { gaits, mount } from '../figures/mount.ts';
import { weapons } from '../figures/weapons.ts';
import { horseHead, type Horse } from '../horse.ts';
import { horses } from '../horses.ts';
import { seal } from '../lettering.ts';
import { placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, gold } from '../palette.ts';
import { discTile, type Ground } from '../tile.ts';

const head = (looks: Horse, ground: Ground, character: string): Drawing =>
  discTile(ground, 56, 44, 42) + placed('translate(4 12) scale(.9)', horseHead(looks)) + seal(character, 69, 69);
const whole = (looks: Horse): Drawing => placed('translate(104 166) scale(1.65)', mount({ ...looks, cloth: looks.bridle }, gaits.stand[0]));

const family: Family = {
  /** The messenger who comes at dawn. */
  earlymorning_horserun: picture(170, 130, () =>
    gaits.gallop.map((gait) => {
      const rider = figure(
        { coat: azurite, armour: gold, hat: 'helmet', cape: cinnabar },
        { hip: [0, -2], lean: 10, hand: [14, -10], aim: -60 },
        weapons.flag,
        { riding: true },
      );
      return placed('translate(78 124)', mount({ coat: '#8d4a26' }, gait, rider));
    }),
  ),
};

horses.forEach(({ seal, ground, looks }, i) => {
  family[`horse_${i + 1}_1`] = picture(96, 96, () => head(looks, ground, seal));
  family[`horse_${i + 1}`] = family[`horse_${i + 1}_jpg`] = picture(200, 172, () => whole(looks));
});

/** The horse that rears up when generals strike together. */
family.horse_27 = family.horse_27_jpg = picture(200, 172, () => {
  const { bridle, ...looks } = horses[0].looks;
  return placed('translate(84 160) scale(1.45)', mount({ ...looks, cloth: bridle }, gaits.rear[0]));
});

export default family;
