/*
 * Makes finding each of the first twenty beasts a quest, with rewards rising by position.
 */
import { beasts } from '../beasts.ts';
import { goods, quest } from '../quests.ts';

export default beasts.slice(0, 20).map(({ name }, i) => ({ ...quest(i + 1, `召唤${name}`, `相传${name}现世，得之者可号令百兽。`, `获得${name}`, goods(20000 * (i + 1), 121, i + 1)), nLimit: i * 2000 }));
