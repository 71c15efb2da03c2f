import { denned, roaming } from '../../../data/beasts.ts';
import { creatures } from '../creatures.ts';
import { picture, type Family, type Picture } from '../family.ts';
import { sides, troops, type Troop } from '../figures/troops.ts';
import { seal } from '../lettering.ts';
import { drawn, inked, placed, shared, type Drawing } from '../paint.ts';
import { cinnabar, ink, malachite, wood } from '../palette.ts';
import { discTile, type Ground } from '../tile.ts';

/** A sheet for the battlefield: the figure at rest, then a blow that lasts a second. */
const battle = ({ strike, ground, width = 84, middle = 32 }: Troop, colour: string): Picture =>
  picture(width, ground + 3, () => strike(colour).map((moment) => placed(`translate(${middle} ${ground}) scale(.6)`, moment)));

/** How he ends: men and horses fall on their backs, beasts and engines sink down. */
const falling = ({ view, strike, ground, width = 84, middle = 32 }: Troop, colour: string): Picture =>
  picture(width + 40, ground + 12, () =>
    [0, 0.25, 0.6, 0.9, 1].map((part) => {
      const end = view === 'foot' || view === 'horse' ? `rotate(${-84 * part}) scale(.6)` : `rotate(${-8 * part}) scale(.6 ${0.6 - 0.3 * part})`;
      return placed(`translate(${middle + 40} ${ground}) ${end}`, shared(strike(colour)[0]));
    }),
  );

/** Where the ground lies on the square picture, and how large the figure is: people are cropped, engines whole. */
const views: Record<Troop['view'], string> = {
  foot: 'translate(38 138) scale(1.42)',
  horse: 'translate(40 138) scale(1.16)',
  beast: 'translate(44 92) scale(.66)',
  engine: 'translate(48 86) scale(.66)',
};
const grounds: Ground[] = ['malachite', 'azurite', 'ochre', 'murex', 'cinnabar'];
const tile = ({ view, strike, seal: character }: Troop, ground: Ground): Drawing =>
  discTile(ground) + placed(views[view], strike(ground === 'cinnabar' ? malachite : cinnabar)[0]) + seal(character, 3, 69);

const whole = (moment: Drawing): Drawing => placed('translate(52 104) scale(.78)', moment);
const flagpole = drawn('M48 100V18', ink, 5) + drawn('M48 100V18', wood, 2.4) + inked('M50 22L84 26L74 40L84 54L50 52Z', '#8a8078', 1.4);

const family: Family = { army_0_1: picture(120, 108, () => flagpole) };
family.army_0_1_jpg = family.army_0_1;

for (const [kind, troop] of Object.entries(troops)) {
  family[`fight_${troop.name}`] = battle(troop, sides.attacker);
  family[`fight_${troop.name}_defender`] = battle(troop, sides.defender);
  family[`fight_${troop.name}_fall`] = falling(troop, sides.attacker);
  family[`fight_${troop.name}_defender_fall`] = falling(troop, sides.defender);
  family[`army_${kind}`] = picture(96, 96, () => tile(troop, grounds[Number(kind) % grounds.length]));
  family[`army_${kind}_1`] = family[`army_${kind}_1_jpg`] = picture(120, 108, () => whole(troop.strike(cinnabar)[0]));
  army(kind, () => troop.march(cinnabar, false));
}

/** The kinds 22 to 29 and 34 to 60 are beasts of legend: first those that have a den, then the others in their order. */
const breaths = ['', 'translate(0 -1)', 'translate(0 -3) rotate(-1.5)', 'translate(0 -1)'];
[...denned, ...roaming].forEach((number, i) => {
  army(i < 8 ? 22 + i : 26 + i, () => breaths.map((breath) => placed(breath, shared(creatures[number]()))));
});

/** An army that waits on the field: a sheet, and two of its moments as pictures of their own. */
function army(kind: string | number, march: () => Drawing[]): void {
  family[`unionWar_armys${kind}`] = picture(120, 108, () => march().map(whole));
  family[`unionWar_armys${kind}_1`] = picture(120, 108, () => whole(march()[0]));
  family[`unionWar_armys${kind}_2`] = picture(120, 108, () => whole(march()[2]));
}

export default family;
