import props from '../../../data/rules/prop.ts';
import { picture, type Family } from '../family.ts';
import { thingOf } from '../items/index.ts';
import { tile } from '../items/tile.ts';

/** Characters that the brush does not know, and who stands in for them. */
const substitutes: Record<string, string> = { 狻: '狮', 鸮: '枭' };

const family: Family = {};
for (const prop of props) {
  const thing = thingOf(prop);
  if (!thing) continue;
  const [emblem, quality, word = prop.strName[0]] = thing;
  family[`prop_${prop.nPic}`] = picture(96, 96, () => tile(emblem, quality, substitutes[word] ?? word));
}

/** The gear that rolls by while a master searches for a piece has numbers of its own: 1 to 72 and 801 to 818 of each kind. */
const rolling = [
  1001, 1802, 1063, 1059, 1819, 2066, 2807, 2814, 3046, 3038, 2811, 5172, 3813, 4040, 4050, 4072, 4817, 4818, 1072, 2072, 5150, 3072, 5816, 5801,
  3022, 2015, 3811, 3042, 4027, 3032,
];
for (const number of rolling) {
  const kind = Math.floor(number / 1000) * 1000;
  const place = number - kind;
  const piece = place > 800 ? kind + 800 + Math.floor((place - 800) / 2) : kind + 100 + Math.floor(((place % 100) - 1) / 3.65);
  family[`prop_${number}`] ??= family[`prop_${piece}`];
}

export default family;
