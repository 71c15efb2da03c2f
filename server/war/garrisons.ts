import { cellAt, cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { nextId, type General } from '../lords/estate.ts';
import { allianceOf, changed, partings, type Alliance } from '../lords/unions.ts';
import { usageOf } from '../lords/works.ts';
import { cities, citiesOf, type City } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { placeAt } from '../world/map.ts';
import { nameAt } from '../world/places.ts';
import { follow, perPlayer, type Given, type Player } from '../world/player.ts';
import type { Fighter, Side } from './battle.ts';
import { sideOf } from './fighters.ts';
import { wildArmy } from './wild.ts';

/** A general who guards an ally's city with his men. */
export interface Garrison {
  id: number;
  /** Whose he is; the computer's lords have a name only. */
  owner: string;
  lord?: Player;
  general: Fighter;
  source: number;
  target: number;
  since: number;
}

const garrisons = new Map<number, Garrison>();
follow('owner', () => garrisons.values());

export const garrisonsOf = (player: Player): Garrison[] => [...garrisons.values()].filter(({ lord }) => lord === player);

export function station(about: Omit<Garrison, 'id' | 'since'>): void {
  const id = nextId();
  garrisons.set(id, { id, since: now(), ...about });
  tellAllies(about);
}

/** He guards it no more. */
export function relieve(garrison: Garrison): void {
  garrisons.delete(garrison.id);
  tellAllies(garrison);
}

/** The alliance whose city it is sees who guards it, and with how many men. */
export function tellAllies({ target }: Pick<Garrison, 'target'>): void {
  const host = cities.get(target)?.owner;
  const alliance = host && allianceOf(host);
  if (alliance) changed(alliance);
}

/** Whether a city takes allies in, and whether they fight for it. */
const terms = new WeakMap<City, { permit: number; defence: number }>();
export function termsOf(id: number): { permit: number; defence: number } {
  const city = cities.get(id);
  if (!city) return { permit: 0, defence: 0 };
  if (!terms.has(city)) terms.set(city, { permit: 1, defence: 1 });
  return terms.get(city)!;
}

/** Those who guard a city now. The computer's lords take home whoever has lost all his men. */
export function garrisonsIn(city: number): Garrison[] {
  for (const { id, lord, general } of garrisons.values()) if (!lord && !general.nArmsNum) garrisons.delete(id);
  return [...garrisons.values()].filter(({ target }) => target === city);
}

/** How many more a city can take in: its post house decides. */
export const placesIn = (host: Player, city: number): number => usageOf(host, city, C.BUILDING_GARRISON) - garrisonsIn(city).length;

/** From which alliance a lord has had help. */
const helpedBy = perPlayer((): { alliance?: Alliance } => ({}));
partings.add(({ player }) => player && (helpedBy(player).alliance = undefined));
const HELPERS = [['严纲', 21, 1200], ['曹豹', 2, 800]] as const;

/** Those who guard a city once the computer's lords have heard that their ally needs them: they come to one post house of his, if it has room for others besides them. */
export function rally(city: number): Garrison[] {
  const host = cities.get(city)?.owner;
  const alliance = host && allianceOf(host);
  const post = alliance && helpedBy(host).alliance !== alliance ? citiesOf(host).find(({ id }) => termsOf(id).permit && placesIn(host, id) > 1)?.id : undefined;
  if (alliance && post) {
    helpedBy(host).alliance = alliance;
    alliance.members.filter(({ player }) => !player).slice(0, Math.min(HELPERS.length, placesIn(host, post) - 1)).forEach(({ name }, i) => {
      const [strName, nArmType, nArmsNum] = HELPERS[i];
      const [captain] = wildArmy(name, 12).generals;
      station({ owner: name, general: { ...captain, strName, nArmType, nArmsNum }, source: cellId(291 - 12 * i, 270 + 26 * i), target: post });
    });
  }
  return garrisonsIn(city);
}

/** The allies who fight for a place, a side for each lord. */
export function alliesAt(city: number): { lord?: Player; generals: readonly Fighter[]; side: Side }[] {
  if (cities.has(city) && !termsOf(city).defence) return [];
  const ready = rally(city).filter(({ general }) => general.nArmsNum > 0);
  return [...new Set(ready.map(({ owner }) => owner))].map((name) => {
    const own = ready.filter(({ owner }) => owner === name);
    const [{ lord }] = own;
    // Whoever rests at home fights in the field.
    const generals = own.map(({ general }, i) => ({ ...general, nPos: i }));
    return { lord, generals: own.map(({ general }) => general), side: lord ? sideOf(lord, generals as General[]) : { name, generals } };
  });
}

/** Where a player's generals guard the cities of others. */
export const postsOf = (player: Player): Given<'NET_COMM_EVENTGARRISON'> => ({
  arr: garrisonsOf(player).map(({ id, source, target, general, since }) => ({
    nDBId: id, nSrcCityId: source, strSrcCityName: nameAt(source), nTarCityId: target, strTarCityName: nameAt(target),
    strPlayerName: cities.get(target)?.owner.nickname ?? placeAt(...cellAt(target))?.lord?.name, nGarrisonTime: now() - since,
    strGenName: general.strName, nArmType: general.nArmType, nArmNum: general.nArmsNum,
  })),
});
