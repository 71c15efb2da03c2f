import { rules } from '../../data/rules/index.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { find } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { offer } from '../lords/tavern.ts';
import type { Player } from '../world/player.ts';

/** Whoever is wanted leads the beaten, once a lord is known well enough to hear of him. He is brought to the wine bar. Gives his name. */
export function capture(player: Player): string | undefined {
  const wanted = rules.general_captive_task.find(({ strName, nLimit }) => nLimit <= purseOf(player).repute && !timesOf(player, strName));
  const general = wanted && find(rules.general_condition, 'strName', wanted.strName.split('·')[1]);
  if (!general) return undefined;
  did(player, wanted.strName);
  offer(player, general.nID, 2);
  return general.strName;
}
