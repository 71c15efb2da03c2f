import { rules } from '../../data/rules/index.ts';
import { cellAt } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Goods } from '../../src/rules/marching.ts';
import { searchCamp } from '../lords/boxes.ts';
import { resent } from '../lords/circle.ts';
import { did } from '../lords/deeds.ts';
import { GOODS } from '../lords/economy.ts';
import { find, generalOf, isRunning, type General } from '../lords/estate.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { purseOf } from '../lords/purse.ts';
import { winTreasure } from '../lords/treasures.ts';
import { allianceOf } from '../lords/unions.ts';
import { knowledge, storeOf } from '../lords/works.ts';
import { cities, citiesOf } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { placeAt } from '../world/map.ts';
import type { Player } from '../world/player.ts';
import { comeOut, lossesOf } from './aftermath.ts';
import type { Side } from './battle.ts';
import { capture, catchHorse } from './captives.ts';
import { spent } from './expenses.ts';
import { legionOf, sideOf } from './fighters.ts';
import { alliesAt, postsOf, tellAllies } from './garrisons.ts';
import { canHold, hold, lands, ownerOf, release, tribute, tributeFor } from './lands.ts';
import type { March } from './marches.ts';
import { areFriends, attackersOf, isTruce } from './refusals.ts';
import { clash } from './relay.ts';
import { battleReport, fileReport, headline, reportsOf, toldTo, withSpoils, type Report, type Spoils } from './reports.ts';
import { defendersOf, tellContests } from './scouts.ts';
import { guardsOf, wealthOf } from './wild.ts';

/** What its lord knows of storage keeps more of a city's goods safe. */
const STORAGE = 7;

const WARES = [['gold', '黄金'], ['rice', '粮食'], ['wood', '木材'], ['iron', '铁锭']] as const;

/** Under this name a lord's wars on another player are counted. */
export const warOn = ({ id }: Player): string => `war on ${id}`;

/**
 * A battle is fought at the target, against the allies first who guard it. Who wins it as an attacker takes what his men
 * can carry. Gives the army of a lord of the computer's who comes to pay it back.
 */
export function raid(march: March, generals: General[]): Side | undefined {
  const { lord, army, target, share = 1 } = march;
  const [place, land] = [placeAt(...cellAt(target)), lands.get(target)];
  const field = land?.kind === 2 ? land : undefined;
  const owner = ownerOf(target);
  const defenders = owner && (field ? field.generals.map((id) => generalOf(owner, id)!) : defendersOf(owner, target));
  const attacker: Side = army ?? { ...sideOf(lord!, generals, { ...march, town: field ? undefined : 'storm' }), legion: legionOf(lord!, march.second) };
  const isMain = !!owner && citiesOf(owner)[0].id === target;
  const defender: Side = defenders ? { ...sideOf(owner!, defenders, { town: field ? undefined : 'hold' }), isBranch: !field && !isMain, stake: Math.floor((march.share ?? 1) * purseOf(owner!).repute) } : guardsOf(place!);
  const allies = alliesAt(target);
  // Its lord stands last even if nobody is at home: once his allies are beaten, he has lost.
  const { winner, left: survivors, battles } = clash([attacker], [...allies.map(({ side }) => side), defender]);
  // Treasures are kept in towns, a player's in his main city.
  const keeper = owner ? isMain && owner : !place?.army && place?.lord?.name;
  const foe = owner ? undefined : place?.npc;
  const spoils: Spoils = lord && winner === 1 ? { item: keeper ? winTreasure(lord, keeper) : undefined, general: capture(lord), horse: foe ? catchHorse(lord, foe) : undefined } : {};
  // The winner alone reads whom he has captured.
  const told = (reader?: Player): Report =>
    battleReport(attacker, defender, { from: attacker.name, source: march.source, target }, withSpoils(toldTo(battles, reader?.nickname), attacker.name, reader && reader === lord ? spoils : { item: spoils.item }));
  const report = told();
  const readers = new Set([lord, owner, ...allies.map((ally) => ally.lord)]);
  for (const reader of readers) if (reader) fileReport(reader, { ...told(reader), id: report.id });
  if (lord) {
    spent(lord, march.generals);
    comeOut(lord, generals, survivors, battles, 'war');
  }
  const before = new Map(defenders?.map(({ nId, nArmsNum }) => [nId, nArmsNum]));
  for (const { lord: other, generals: fought } of [...(owner ? [{ lord: owner, generals: defenders! }] : []), ...allies]) {
    comeOut(other, fought, survivors, battles, 'war');
    other?.push('NET_COMM_WARROBRESULT', lossesOf(other, fought.map(({ nId }) => nId)));
  }
  if (owner) tellContests(owner, before);
  for (const ally of allies) ally.lord?.push('NET_COMM_EVENTGARRISON', postsOf(ally.lord));
  if (allies.length) tellAllies(march);
  if (lord && owner) {
    did(lord, warOn(owner));
    attackersOf(owner).set(lord, now());
  }
  march.done?.(winner);
  if (winner !== 1) return undefined;
  if (lord && foe) searchCamp(lord);
  if (owner && march.type !== C.CAMPAIGN_TYPE_NPC) resent(owner, attacker.name, march.source);
  if (lord) did(lord, foe ? `beat ${foe}` : 'beat lords');

  /** Whoever has won or lost it reads what follows. */
  const tellBoth = (text: string): void => {
    for (const reader of [lord, owner]) if (reader) headline(reader, report.id, text);
  };
  const tellLoot = (goods: Goods): void => {
    const taken = WARES.flatMap(([good, name]) => (goods[good] ? `${name} ${goods[good]}` : []));
    if (taken.length) tellBoth(`${attacker.name}夺走了${taken.join('、')}。`);
  };
  if (field) {
    if (!tribute(field)) {
      tellBoth('田中尚无收成，无可抢收。');
      return undefined;
    }
    const { nGold: gold, nRice: rice, nWood: wood, nIron: iron } = tributeFor(field.lord);
    march.goods = { gold, rice, wood, iron };
    tellLoot(march.goods);
    hold(field.lord, target, { ...field, collected: now() });
    return undefined;
  }
  const carried = attacker.generals.reduce((sum, { nId, nArmType }) => sum + (survivors.get(nId) ?? 0) * (find(rules.arms, 'nType', nArmType)?.nWeight ?? 0), 0);
  const loot = lootOf(target, carried, share, owner);
  if (lord) march.goods = loot;
  // Who has seen nobody come does not ask.
  if (owner) tellSupplies(owner, target);
  const kind = owner ? 1 : 0;
  // Whoever beats his captor wins back his cities, not a captive of his own.
  const freed = lord && owner ? citiesOf(lord).filter(({ id }) => lands.get(id)?.lord === owner) : [];
  for (const { id } of freed) {
    release(id);
    tellSupplies(lord!, id);
  }
  if (freed.length) tellBoth(`${attacker.name}战胜了${defender.name}，${freed.map(({ name }) => name).join('、')}重获自由，不再向他纳贡。`);
  // Whoever holds as many lands as he can has come for the goods alone, and so has a friend of its lord.
  const isFriends = !!lord && !!land && areFriends(allianceOf(lord), allianceOf(land.lord));
  if (lord && !freed.length && (owner || place?.npc) && (land?.lord === lord || (!isFriends && canHold(lord, kind)))) {
    // Whoever loses it reads how. He has not fought, so it does not play for him.
    if (land && !readers.has(land.lord)) {
      reportsOf(land.lord).unshift({ ...report });
      land.lord.push('NET_COMM_NOTIFY_WARREPORT', {});
    }
    hold(lord, target, { kind });
    if (owner) headline(owner, report.id, `${cities.get(target)!.name}成了${lord.nickname}的俘虏。只要仍在纳贡，便可在【点将】中交纳贡品，重获自由。`);
  }
  tellLoot(loot);
  // Towns of the map's lords go back to them at once.
  if (lord && place?.lord && !place.army) did(lord, 'hold city');
  return lord && place?.lord && !isTruce() ? guardsOf(place) : undefined;
}

/** Takes what lies in a place, as much as can be carried, and no more than a share. A store keeps a share of what it can hold safe; gold lies elsewhere, and as large a share of it is well hidden. */
function lootOf(target: number, carried: number, most: number, owner?: Player): Goods {
  const wealth = wealthOf(target);
  const safe = owner ? (rules.Global.store_house_safe + knowledge(owner, STORAGE)) / 100 : 0;
  const isBare = !!owner && isRunning(owner, C.PROP_JIANBIQINGYE);
  const open = (good: (typeof GOODS)[number]): number =>
    isBare ? 0 : Math.max(wealth[good] - safe * (owner && good !== 'nGold' ? storeOf(owner, target) : wealth[good]), 0);
  const share = Math.min(most, carried / Math.max(GOODS.reduce((sum, good) => sum + open(good), 0), 1));
  const take = (good: (typeof GOODS)[number]): number => {
    const taken = Math.floor(open(good) * share);
    wealth[good] -= taken;
    return taken;
  };
  return { gold: take('nGold'), rice: take('nRice'), wood: take('nWood'), iron: take('nIron') };
}
