import { beasts } from '../../../data/beasts.ts';
import * as nature from '../emblems/nature.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { creatures, immortal } from '../creatures.ts';
import { mask } from '../emblems/signs.ts';
import * as papers from '../emblems/papers.ts';
import { placed } from '../paint.ts';
import { azurite, cinnabar, malachite, murex, orpiment } from '../palette.ts';
import { rising, type Things } from './tile.ts';

/** The colour of each attribute: force, wit, stamina, defence, speed. */
export const attributes = ['#d03a28', '#2f77c0', '#2f9a62', '#e0a32c', '#9a5fc0'];
const numerals = [...'一二三四五六七八九十'];

/** The better a stone, the more sides it is cut to. */
const cut = (colour: string, level: number) => riches.cutGem(colour, [3, 4, 5, 6, 7, 8, 9, 10, 11, 12][level]);
/** As many grades as drawings; `each` levels of a stone look alike. */
const levels = (names: string[], kind: string, grades: number, draw: (colour: string, grade: number) => string, each = 1): Things =>
  Object.fromEntries(
    names.flatMap((name, i) =>
      numerals.slice(0, grades).flatMap((numeral, grade) => {
        const thing = [draw(attributes[i], grade), rising(grade, grades), numeral] as const;
        return Array.from({ length: each }, (_, level) => [`${each * grade + level + 1}级${name}${kind}`, thing]);
      }),
    ),
  );

/** Gems for the gear of generals are cut round, diamonds for that of horses to a point. */
export const inlays: Things = {
  ...levels(['武力', '智力', '体力', '防御', '敏捷'], '宝石', 8, (colour, grade) => cut(colour, grade), 5),
  ...levels(['武力', '智力', '体力', '防御', '敏捷'], '钻石', 8, (colour) => riches.gem(colour), 5),
};

export const stones: Things = {
  小宝石袋: [vessels.bag(malachite, placed('translate(25 38) scale(.48)', riches.gem(attributes[1]))), 2],
  中宝石袋: [vessels.bag(azurite, placed('translate(25 38) scale(.48)', riches.gem(attributes[0]))), 3],
  大宝石袋: [vessels.bag(cinnabar, placed('translate(25 38) scale(.48)', riches.gem(attributes[3]))), 4],
  ...levels(['攻击', '智力', '体力', '防御', '敏捷'], '宝石', 10, (colour, level) => riches.setStone(colour, level)),
};

export const summoning: Things = {
  炼妖壶: [vessels.gourd(murex, orpiment), 3],
  召唤符: [papers.charm('召'), 2],
  忘情水: [vessels.vase('#9fc4d9'), 2],
  时光闪电: [nature.bolt('#8fd0e6'), 4],
  祭祀大典: [vessels.incense(), 3],
  无双召唤: [mask(cinnabar), 5],
  ...Object.fromEntries(
    beasts.map(({ name, plain, immortal: risen }) => [
      name,
      [
        placed(risen ? 'translate(46 90) scale(.92)' : 'translate(44 92) scale(1.08)', risen ? immortal(creatures[plain]()) : creatures[plain]()),
        risen ? 5 : 3,
        name.slice(-name.replace('仙·', '').length)[0],
      ] as const,
    ]),
  ),
};
