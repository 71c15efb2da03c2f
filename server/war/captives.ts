import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { find } from '../lords/estate.ts';
import { commonHorses, lead, marketOf } from '../lords/horseMarket.ts';
import { horsesOf } from '../lords/horses.ts';
import { deliver, sumOf } from '../lords/letters.ts';
import { purseOf } from '../lords/purse.ts';
import { offer } from '../lords/tavern.ts';
import { highestOf } from '../lords/works.ts';
import { anyOf, below } from '../world/chance.ts';
import type { Player } from '../world/player.ts';
import { rungOf } from './wild.ts';

const deedOf = (name: string): string => `抓将·${name}`;

/** A captive is brought to the wine bar, as a letter tells his lord. Gives his name. */
function jail(player: Player, name: string): string | undefined {
  const general = find(rules.general_condition, 'strName', name);
  if (!general) return undefined;
  did(player, deedOf(name));
  offer(player, general.nID, 2);
  deliver(player, { from: '酒馆', title: `俘虏${name}`, text: `${name}兵败被擒，现押在酒馆。支付黄金，即可将他收入麾下。`, city: -1 });
  return name;
}

/** Whoever is wanted leads the beaten, once a lord is known well enough to hear of him. */
export function capture(player: Player): string | undefined {
  const wanted = rules.general_captive_task.find(({ strName, nLimit }) => nLimit <= purseOf(player).repute && !timesOf(player, strName));
  return wanted && jail(player, wanted.strName.split('·')[1]);
}

/** One victory in so many brings in one of those who led the beaten. */
const LUCK = 10;

/** Nobody is caught twice. */
export function seize(player: Player, leaders: readonly string[]): string | undefined {
  const free = leaders.filter((name) => !timesOf(player, deedOf(name)));
  return free.length && !below(LUCK) ? jail(player, anyOf(free)) : undefined;
}

/** One victory over wild forces in so many catches a horse. */
const HERD = 20;
/** The level of the first who ride noble ones. */
const KINGS = 17;

/** It is one that the lord lacks, and waits on his horse market, which he may still have to build. Gives its name. */
export function catchHorse(player: Player, level: number): string | undefined {
  const known = [...horsesOf(player), ...marketOf(player).present];
  const wild = commonHorses.filter(({ nID, nBind }) => (!nBind || rungOf(level) >= rungOf(KINGS)) && !find(known, 'nType', nID));
  if (!wild.length || below(HERD)) return undefined;
  const { nID, strName, nMoney } = anyOf(wild);
  lead(player, nID);
  const missing = highestOf(player, C.BUILDING_HORSEMARKET) ? '' : '城中还没有马市，请先建造一座。';
  deliver(player, { from: '马市', title: `俘获${strName}`, text: `俘获的${strName}已牵到马市，一直为您留着。${missing}支付${sumOf(nMoney)}黄金，即可牵回马厩。`, city: -1 });
  return strName;
}
