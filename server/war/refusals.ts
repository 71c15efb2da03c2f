import { cellAt } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { NEWCOMER_DAYS } from '../../src/rules/limits.ts';
import { bag, protectionOf } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { allianceOf, allianceWith, type Alliance } from '../lords/unions.ts';
import { levelOf } from '../lords/works.ts';
import { cities, citiesOf, isOwn } from '../world/cities.ts';
import { now, secondOfDay } from '../world/clock.ts';
import { placeAt } from '../world/map.ts';
import { isTown, isWild } from '../world/places.ts';
import { isNew, perPlayer, type Player } from '../world/player.ts';
import { placesIn, termsOf } from './garrisons.ts';
import { lands, ownerOf } from './lands.ts';
import { ordersOf } from './orders.ts';
import { isInBattle } from './scouts.ts';

/** Whether a protection holds for a city: the lesser ones leave out the main city. */
const isSheltered = (player: Player, city: number, branches: number, all: number): boolean => {
  const state = protectionOf(player);
  return state === all || (state === branches && city !== citiesOf(player)[0].id);
};

/** From two to eight lords leave each other alone. */
export const isTruce = (): boolean => secondOfDay() >= 2 * 3600 && secondOfDay() < 8 * 3600;

const DAY = 86400;
/** A newcomer's protection ends with a prefecture of that level. */
const PREFECTURE = 15;

/** Whoever came more than a day later than another lord is left alone by him at first, and leaves him alone: -4 the player is the newcomer, -5 the other. Friends who begin together may fight at once. */
export function refuseNewcomer(player: Player, owner: Player): number {
  const [older, younger] = [player, owner].sort((a, b) => a.created - b.created);
  const isProtected = isNew(younger) && younger.created - older.created > DAY && now() - younger.created < NEWCOMER_DAYS * DAY &&
    !citiesOf(younger).some(({ id }) => levelOf(younger, id, C.BUILDING_CAPTAIN) >= PREFECTURE);
  return isProtected ? (younger === player ? -4 : -5) : 0;
}

/** The alliance of the lord to whom a town or field belongs. */
function allianceAt(id: number): Alliance | undefined {
  const owner = ownerOf(id);
  return owner ? allianceOf(owner) : allianceWith(placeAt(...cellAt(id))?.lord?.name ?? '');
}

/** Whether members of two alliances spare each other: they are allies, or their alliances are friends. */
export const areFriends = (one: Alliance | undefined, other: Alliance | undefined): boolean =>
  !!one && !!other && (one === other || one.relations.get(other.id) === C.UNION_RELATION_FRIEND);

/** The same of two lords, by their names. */
export const areAllies = (one: string, other: string): boolean => areFriends(allianceWith(one), allianceWith(other));

/** At night -19, but for wild folk: they have no rest, unless another lord holds them. */
export function refuseAtNight(player: Player | undefined, target: number): number {
  const holder = lands.get(target)?.lord;
  return isTruce() && (!isWild(target) || (holder && holder !== player)) ? -19 : 0;
}

/** Why lords must leave a town or field alone now, 0 if they need not: -20 they are friends, -22 the town is his captive, -2 the attacker has a truce, -3 its owner, -4 and -5 one of them is a newcomer, -19 everybody rests. The computer's lords attack without being named. */
export function refuseWar(player: Player | undefined, city: number, target: number): number {
  if (areFriends(player ? allianceOf(player) : allianceAt(city), allianceAt(target))) return -20;
  if (player && cities.has(target) && lands.get(target)?.lord === player) return -22;
  const owner = ownerOf(target);
  // What protects his branches alone leaves out a lord's fields.
  const guarded = owner && !cities.has(target) ? citiesOf(owner)[0].id : target;
  if (player && (protectionOf(player) === C.USER_STATE_NOWAR || (owner && isSheltered(player, city, C.USER_STATE_DEPUTY_NOPK, C.USER_STATE_NOPK)))) return -2;
  if (owner && (isSheltered(owner, guarded, C.USER_STATE_DEPUTY_NOWAR, C.USER_STATE_NOWAR) || isSheltered(owner, guarded, C.USER_STATE_DEPUTY_NOPK, C.USER_STATE_NOPK))) return -3;
  return (player && owner && refuseNewcomer(player, owner)) || refuseAtNight(player, target);
}

/** When each lord was last attacked by whom. */
export const attackersOf = perPlayer(() => new Map<Player, number>());
/** Whether a lord may strike back, however weak the other one is: he was attacked by him within a day, or has lost a city to him. */
const hasCause = (player: Player, other: Player): boolean =>
  now() - (attackersOf(player).get(other) ?? 0) < DAY || citiesOf(player).some(({ id }) => lands.get(id)?.lord === other);

/** A city that has just moved is being set up for so many seconds. */
const SETTLING = 2 * 3600;
/** The weak are left alone by whoever has more than so many times their repute. Up to the least, all count as equals. */
const [STRONGER, LEAST_REPUTE] = [100, 1000];
const reputeOf = (player: Player): number => Math.max(purseOf(player).repute, LEAST_REPUTE);

/** Why no army leaves a city for a town or field, 0 if it may: what lords must leave alone, and -20 their alliances are neutral, which spares towns, -16 the city has just moved, -30 the other player's army fights in a contest, -18 the other player is far too weak, and has given no cause. One that is on its way already is not concerned. */
export function refuseAttack(player: Player, city: number, target: number): number {
  const refusal = refuseWar(player, city, target);
  if (refusal || isWild(target)) return refusal;
  // One side alone declares it: it stops nobody who has left before.
  if (isTown(target) && allianceOf(player)?.relations.get(allianceAt(target)?.id ?? -1) === C.UNION_RELATION_NEUTRAL) return -20;
  if (now() - (cities.get(city)?.moved ?? 0) < SETTLING) return -16;
  const owner = ownerOf(target);
  // His fields have men of their own.
  if (owner && cities.has(target) && isInBattle(owner)) return -30;
  return owner && reputeOf(player) > STRONGER * reputeOf(owner) && !hasCause(player, owner) ? -18 : 0;
}

/** Why a place cannot be attacked from a city, 0 if it can. */
export function refuse(player: Player, city: number, target: number, schemes: readonly number[]): number {
  if (isOwn(player, target) || !isTown(target) || !schemes.every((scheme) => bag(player).has(scheme))) return -1;
  const refusal = refuseAttack(player, city, target);
  if (refusal) return refusal;
  if (isWild(target) && schemes.length) return -17;
  return isWild(target) && ordersOf(player).left <= 0 ? -15 : 0;
}

/** Why so many generals cannot guard a city, 0 if they can. */
export function refuseGarrison(player: Player, target: number, count: number): number {
  const host = cities.get(target)?.owner;
  if (host === player || isWild(target) || !isTown(target)) return -17;
  const own = allianceOf(player);
  if (!own || own !== allianceAt(target)) return -21;
  if (host && !termsOf(target).permit) return -17;
  return host && placesIn(host, target) < count ? -18 : 0;
}
