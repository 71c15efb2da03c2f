/*
 * Keeps the generals and soldiers that are on their way between cells, and settles what happens
 * when they get there. `depart` makes a march, `arrive` ends its leg once the time is over, and
 * `turnBack` sends it home early. No timer runs here: a march that is due stays as it is until
 * `arrive` is called for it. Most effects at the target are in `reach`, which runs for the way out
 * and not for the way home. The marches of enemies lie in the map of the player whom they threaten
 * and take the same path.
 */
import type { Given } from './answers.ts';
import { ConstantGlobal as C } from '../src/rules/ConstantGlobal.ts';
import { cities, citiesOf } from './cities.ts';
import { generalOf, generalsOf, isOver, left, nextId, type General } from './estate.ts';
import { moveSoldiers } from './modules/army.ts';
import { now, perPlayer, type Player } from './player.ts';
import { placeAt } from './world.ts';

export interface March {
  id: number;
  type: number;
  source: number;
  target: number;
  /**
   * Ids, not the generals themselves; empty for the march of an enemy.
   */
  generals: readonly number[];
  /** When the present leg ends, and how long it is. */
  end: number;
  /**
   * Stays the length of the way out even when `turnBack` sets a shorter way home.
   */
  leg: number;
  back: boolean;
  /** Who marches, if it is not the player. */
  enemy: string;
  teams: number;
  /**
   * Soldiers who go along without a general. `arrive` sets this to 0 when it has handed them over.
   */
  soldiers: number;
  soldierType: number;
  second: number;
  goods: { nRice: number; nWood: number; nIron: number; nGold: number };
  schemes: readonly number[];
  /**
   * The name for the city that a founding march creates.
   */
  cityName: string;
}

/**
 * An entry as the client gets it, with the id of the general and the time when he came added.
 */
type Garrison = NonNullable<Given<'NET_COMM_EVENTGARRISON'>['arr']>[number] & { general: number; since: number };

export const marchesOf = perPlayer(() => new Map<number, March>());
export const garrisonsOf = perPlayer(() => new Map<number, Garrison>());

/**
 * A cell's id holds x in its lower 12 bits and y above them: 819500 is 200 * 4096 + 300, so x is
 * 300 and y is 200.
 */
const [x, y] = [(id: number): number => id & 4095, (id: number): number => id >> 12];

/** What stands on a cell, in words. */
export const nameAt = (id: number): string => cities.get(id)?.name ?? placeAt(x(id), y(id))?.name ?? '';

/**
 * A lord's city counts, and so does a place on the map that is neither an army nor a miracle.
 */
export const isTown = (id: number): boolean => {
  const place = placeAt(x(id), y(id));
  return cities.has(id) || (!!place && !place.army && !place.miracle);
};
export const isOwn = (player: Player, id: number): boolean => cities.get(id)?.owner === player;
export const isFree = (id: number): boolean => !cities.has(id) && !placeAt(x(id), y(id));

/** The soldiers that are seen on the way. */
export const armOf = (player: Player, march: March): number =>
  march.soldierType || (march.enemy ? 5 : (generalOf(player, march.generals[0])?.nArmType ?? 0));

/** Sends generals out, if all of them are at home. The way takes as long as the client reckons for one without a horse. */
export function depart(player: Player, type: number, source: number, target: number, ids: readonly number[], load: Partial<March> = {}): March | undefined {
  const generals = ids.map((id) => generalOf(player, id));
  // An id that belongs to no general fails here as well, since undefined is not the source. All
  // are checked before the first state changes, so a refusal leaves nobody half sent. An enemy
  // brings no generals and skips the check.
  if (!load.enemy && (!generals.length || generals.some((general) => general?.nCity !== source || general.nState))) return undefined;
  for (const general of generals) general!.nState = C.GEN_STATE_CAMPAIGN;
  // The longer of the two distances counts: from (10, 10) to (14, 12) it is 4, which makes 6 + 3 *
  // 4 = 18 seconds.
  const leg = 6 + 3 * Math.max(Math.abs(x(source) - x(target)), Math.abs(y(source) - y(target)));
  // `load` comes last, so what it holds replaces the defaults.
  const march: March = {
    id: nextId(), type, source, target, generals: ids, end: now() + leg, leg, back: false, enemy: '', teams: 0, soldiers: 0, soldierType: 0, second: 0,
    goods: { nRice: 0, nWood: 0, nIron: 0, nGold: 0 }, schemes: [], cityName: '', ...load,
  };
  marchesOf(player).set(march.id, march);
  // The negative count takes them out of the source; `arrive` adds them again where the march
  // ends.
  if (march.soldiers) moveSoldiers(player, source, march.soldierType, -march.soldiers);
  return march;
}

/** Turns a march back where it is. Gives the seconds of its way home. */
export function turnBack(march: March): number {
  // Home takes as long as the way so far: with 5 of 18 seconds left it is 13, and at least 1. This
  // holds for a march that is still on its way out.
  const gone = Math.max(march.leg - left(march.end), 1);
  Object.assign(march, { back: true, end: now() + gone });
  return gone;
}

/** Kinds that stay where they go. */
const STAYING: readonly number[] = [C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_CREATCITY, C.CAMPAIGN_TYPE_GARRISON];

/** Ends a leg of a march when its time has come. Gives the seconds that are left, or 0. */
export function arrive(player: Player, id: number): number {
  const march = marchesOf(player).get(id);
  if (!march) return 0;
  if (!isOver(march.end)) return left(march.end);
  const generals = march.generals.map((general) => generalOf(player, general)!);
  if (!march.back) reach(player, march, generals);
  // Who reaches the target is unloaded there, who was turned back is unloaded at the source.
  // Without the 0 the same soldiers would be added again after the way home.
  if (march.soldiers) {
    moveSoldiers(player, march.back ? march.source : march.target, march.soldierType, march.soldiers);
    march.soldiers = 0;
  }
  // A march ends at home, when it is an enemy's, or when its kind stays. Any other starts its way
  // back with a full leg. Generals in a garrison keep their campaign state, so that `depart`
  // refuses them while they stand there.
  if (march.back || march.enemy || STAYING.includes(march.type)) {
    marchesOf(player).delete(id);
    if (march.type !== C.CAMPAIGN_TYPE_GARRISON || march.back) for (const general of generals) general.nState = C.GEN_STATE_NOR;
  } else Object.assign(march, { back: true, end: now() + march.leg });
  return 0;
}

function reach(player: Player, march: March, generals: General[]): void {
  const { type, source, target } = march;
  if (type === C.CAMPAIGN_TYPE_ROB) fight(player, march, generals);
  // The new city has to be in both the map of all cities and the lord's list. It comes before the
  // generals are settled, as they move into it below.
  if (type === C.CAMPAIGN_TYPE_CREATCITY) {
    const city = { id: target, name: march.cityName, owner: player };
    cities.set(target, city);
    citiesOf(player).push(city);
  }
  if (type === C.CAMPAIGN_TYPE_DISPATCH || type === C.CAMPAIGN_TYPE_CREATCITY) {
    // Each general is settled before the next one looks for a place, so two who arrive together do
    // not get the same.
    for (const general of generals) Object.assign(general, { nPos: freePlace(player, target), nCity: target });
  }
  if (type === C.CAMPAIGN_TYPE_GARRISON) {
    for (const { nId, strName, nArmType, nArmsNum } of generals) {
      const nDBId = nextId();
      garrisonsOf(player).set(nDBId, {
        nDBId, nSrcCityId: source, strSrcCityName: nameAt(source), nTarCityId: target, strTarCityName: nameAt(target),
        strPlayerName: cities.get(target)?.owner.nickname ?? placeAt(x(target), y(target))?.lord?.name, strGenName: strName, nArmType, nArmNum: nArmsNum, general: nId, since: now(),
      });
    }
  }
}

/** Each battle costs a tenth of the soldiers and teaches the generals. A lord who is robbed comes to pay it back. */
function fight(player: Player, { source, target, enemy }: March, attackers: General[]): void {
  // Against an enemy those fight who are in the attacked city, idle and in the formation; on a
  // raid of his own it is the marching generals.
  const fighters = enemy ? generalsOf(player).filter((general) => general.nCity === target && !general.nState && general.nPos >= 0) : attackers;
  for (const general of fighters) {
    // Rounded down: 15 soldiers become 13, and a single one is lost.
    general.nArmsNum = Math.floor(general.nArmsNum * 0.9);
    general.nExp += 100;
  }
  // An enemy's attack finds no lord here, so one revenge does not call forth another.
  const lord = !enemy && placeAt(x(target), y(target))?.lord;
  if (!lord) return;
  // With `enemy` set `depart` does not refuse, so there is a march to announce.
  const revenge = depart(player, C.CAMPAIGN_TYPE_ROB, target, source, [], { enemy: lord.name })!;
  player.push('NET_COMM_WARWARNINGINFO', {
    nDBId: revenge.id, nType: revenge.type, nSrcCityId: target, strSrcCityName: nameAt(target), nTarCityId: source, strTarCityName: nameAt(source),
    strEnemyName: lord.name, nDelay: revenge.leg,
  });
}

/**
 * Gives the lowest free place from 0 to 11: with 0, 1 and 3 taken it is 2. When all twelve are
 * taken it gives -1, which several generals may share.
 */
function freePlace(player: Player, city: number): number {
  const taken = new Set(generalsOf(player).filter(({ nCity }) => nCity === city).map(({ nPos }) => nPos));
  let pos = 0;
  while (taken.has(pos)) pos++;
  return pos < 12 ? pos : -1;
}
