import { rules } from '../data/rules/index.ts';
import { did, timesOf } from './deeds.ts';
import { purseOf } from './economy.ts';
import { find } from './estate.ts';
import type { Player } from './player.ts';
import { offer } from './tavern.ts';

/** Whoever is wanted leads the beaten, once a lord is known well enough to hear of him. He is brought to the wine bar. */
export function capture(player: Player): void {
  const wanted = rules.general_captive_task.find(({ strName, nLimit }) => nLimit <= purseOf(player).repute && !timesOf(player, strName));
  const general = wanted && find(rules.general_condition, 'strName', wanted.strName.split('·')[1]);
  if (!general) return;
  did(player, wanted.strName);
  offer(player, general.nID, 2);
}
