import { rules } from '../../data/rules/index.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { find } from '../lords/estate.ts';
import { commonHorses, lead, marketOf } from '../lords/horseMarket.ts';
import { horsesOf } from '../lords/horses.ts';
import { deliver } from '../lords/letters.ts';
import { purseOf } from '../lords/purse.ts';
import { offer } from '../lords/tavern.ts';
import { anyOf, below } from '../world/chance.ts';
import type { Player } from '../world/player.ts';
import { rungOf } from './wild.ts';

const deedOf = (name: string): string => `抓将·${name}`;

/** A captive is brought to the wine bar. Gives his name. */
function jail(player: Player, name: string): string | undefined {
  const general = find(rules.general_condition, 'strName', name);
  if (!general) return undefined;
  did(player, deedOf(name));
  offer(player, general.nID, 2);
  return name;
}

/** Whoever is wanted leads the beaten, once a lord is known well enough to hear of him. */
export function capture(player: Player): string | undefined {
  const wanted = rules.general_captive_task.find(({ strName, nLimit }) => nLimit <= purseOf(player).repute && !timesOf(player, strName));
  return wanted && jail(player, wanted.strName.split('·')[1]);
}

/** One victory in so many brings in one of those who led the beaten. */
const LUCK = 10;

/** Nobody is caught twice. A letter tells the lord where his captive waits. */
export function seize(player: Player, leaders: readonly string[]): string | undefined {
  const free = leaders.filter((name) => !timesOf(player, deedOf(name)));
  const captive = free.length && !below(LUCK) ? jail(player, anyOf(free)) : undefined;
  if (captive) deliver(player, { from: '酒馆', title: `俘虏${captive}`, text: `${captive}兵败被擒，现押在酒馆。支付黄金，即可将他收入麾下。`, city: -1 });
  return captive;
}

/** One victory over wild forces in so many catches a horse. */
const HERD = 20;
/** The level of the first who ride noble ones. */
const KINGS = 17;

/** It is one that the lord lacks, and he finds it on his horse market. Gives its name. */
export function catchHorse(player: Player, level: number): string | undefined {
  const known = [...horsesOf(player), ...marketOf(player).present];
  const wild = commonHorses.filter(({ nID, nBind }) => (!nBind || rungOf(level) >= rungOf(KINGS)) && !find(known, 'nType', nID));
  if (!wild.length || below(HERD)) return undefined;
  const { nID, strName } = anyOf(wild);
  lead(player, nID);
  return strName;
}
