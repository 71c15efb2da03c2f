import { picture, type Family } from '../family.ts';
import { sides, troops } from '../figures/troops.ts';
import { placed } from '../paint.ts';

const family: Family = {};
for (const { name, frames } of Object.values(troops)) family[`fight_${name}`] = picture(150, 150, () => frames(sides.attacker).map((frame) => placed('translate(70 140)', frame)));

export default family;
