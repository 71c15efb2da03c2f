import { rules } from '../../data/rules/index.ts';
import { cellAt } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Goods } from '../../src/rules/marching.ts';
import { searchCamp } from '../lords/boxes.ts';
import { resent } from '../lords/circle.ts';
import { did } from '../lords/deeds.ts';
import { find, generalOf, isRunning, type General } from '../lords/estate.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { knowledge } from '../lords/works.ts';
import { cities } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { placeAt } from '../world/map.ts';
import { comeOut, lossesOf } from './aftermath.ts';
import type { Side } from './battle.ts';
import { capture } from './captives.ts';
import { legionOf, sideOf } from './fighters.ts';
import { alliesAt, postsOf, tellAllies } from './garrisons.ts';
import { hold, lands, tribute, tributeFor } from './lands.ts';
import type { March } from './marches.ts';
import { isTruce } from './refusals.ts';
import { clash } from './relay.ts';
import { battleReport, fileReport, reportsOf } from './reports.ts';
import { defendersOf } from './scouts.ts';
import { guardsOf, wealthOf } from './wild.ts';

/** What its lord knows of storage keeps more of a city's goods safe. */
const STORAGE = 7;

/**
 * A battle is fought at the target, against the allies first who guard it. Who wins it as an attacker takes what his men
 * can carry. Gives the army of a lord of the computer's who comes to pay it back.
 */
export function raid(march: March, generals: General[]): Side | undefined {
  const { lord, army, target } = march;
  const [place, land] = [placeAt(...cellAt(target)), lands.get(target)];
  const field = land?.kind === 2 ? land : undefined;
  const owner = cities.get(target)?.owner ?? field?.lord;
  const defenders = owner && (field ? field.generals.map((id) => generalOf(owner, id)!) : defendersOf(owner, target));
  const attacker: Side = army ?? { ...sideOf(lord!, generals, { ...march, town: field ? undefined : 'storm' }), legion: legionOf(lord!, march.second) };
  const defender: Side = defenders ? sideOf(owner!, defenders, { town: field ? undefined : 'hold' }) : guardsOf(place!);
  const allies = alliesAt(target);
  const { winner, left: survivors, battles } = clash([attacker], [...allies.map(({ side }) => side), ...(defender.generals.length || !allies.length ? [defender] : [])]);
  const report = battleReport(attacker, defender, { from: attacker.name, source: march.source, target }, battles);
  const readers = new Set([lord, owner, ...allies.map((ally) => ally.lord)]);
  for (const reader of readers) if (reader) fileReport(reader, report);
  if (lord) comeOut(lord, generals, survivors, battles);
  for (const { lord: other, generals: fought } of [...(owner ? [{ lord: owner, generals: defenders! }] : []), ...allies]) {
    comeOut(other, fought, survivors, battles);
    other?.push('NET_COMM_WARROBRESULT', lossesOf(other, fought.map(({ nId }) => nId)));
  }
  for (const ally of allies) ally.lord?.push('NET_COMM_EVENTGARRISON', postsOf(ally.lord));
  if (allies.length) tellAllies(march);
  march.done?.(winner);
  if (winner !== 1) return undefined;
  if (lord && !owner && place?.npc) searchCamp(lord);
  if (owner && march.type !== C.CAMPAIGN_TYPE_NPC) resent(owner, attacker.name, march.source);
  if (lord) {
    did(lord, owner || !place?.npc ? 'beat lords' : `beat ${place.npc}`);
    capture(lord);
  }

  if (field) {
    if (!tribute(field)) return undefined;
    const { nGold: gold, nRice: rice, nWood: wood, nIron: iron } = tributeFor(field.lord);
    march.goods = { gold, rice, wood, iron };
    hold(field.lord, target, { ...field, collected: now() });
    return undefined;
  }
  const carried = attacker.generals.reduce((sum, { nId, nArmType }) => sum + (survivors.get(nId) ?? 0) * (find(rules.arms, 'nType', nArmType)?.nWeight ?? 0), 0);
  const loot = lootOf(target, !owner ? 0 : isRunning(owner, C.PROP_JIANBIQINGYE) ? 100 : rules.Global.store_house_safe + knowledge(owner, STORAGE), carried);
  if (lord) march.goods = loot;
  // Who has seen nobody come does not ask.
  if (owner) tellSupplies(owner, target);
  if (lord && (owner || place?.npc)) {
    // Whoever loses it reads how. He has not fought, so it does not play for him.
    if (land && !readers.has(land.lord)) reportsOf(land.lord).unshift({ ...report });
    hold(lord, target, { kind: owner ? 1 : 0 });
  }
  return lord && place?.lord && !isTruce() ? guardsOf(place) : undefined;
}

/** Takes what lies in a place, but for the part that its store keeps safe, and as much as can be carried. */
function lootOf(target: number, safe: number, carried: number): Goods {
  const wealth = wealthOf(target);
  const there = Object.values(wealth).reduce((sum, amount) => sum + amount, 0) * (1 - safe / 100);
  const share = Math.min(1, carried / Math.max(there, 1)) * (1 - safe / 100);
  const take = (good: keyof typeof wealth): number => {
    const taken = Math.floor(wealth[good] * share);
    wealth[good] -= taken;
    return taken;
  };
  return { gold: take('nGold'), rice: take('nRice'), wood: take('nWood'), iron: take('nIron') };
}
