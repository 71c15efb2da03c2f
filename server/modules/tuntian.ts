/*
 * Sends generals out to farm free land or plunder another lord's fields, and calls them back from
 * a farm. A start first settles whose land the target is, then applies the limits for that case,
 * and only then lets the march depart.
 */
import { cellAt, cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { generalOf } from '../lords/estate.ts';
import { farmsOf, isFree, lands, release } from '../war/lands.ts';
import { depart, hasFoughtEnough, underWay } from '../war/marches.ts';
import { refuseAttack } from '../war/refusals.ts';
import { cities, citiesOf } from '../world/cities.ts';
import { placeAt } from '../world/map.ts';
import { nameAt } from '../world/places.ts';

/** What a march that cannot leave is told here. */
const REFUSALS: Readonly<Record<number, number>> = { [-1]: -28 };
/** Enough wars on its lord today: -6 tells of the farms that he has himself. */
const FOUGHT_ENOUGH = -60;

export default {
  /** Free land is farmed; fields of another lord's are plundered. */
  NET_COMM_TUNTIAN_START: (player, { city, nTarCityId: target, arrGens: generals }) => {
    const no = (nResult: number) => ({ nSrcCity: city, nDestCity: target, nResult });
    const land = lands.get(target);
    // Where lands has no entry, an army on the map makes the target another's. A player's own
    // field is neither another's nor, unless isFree says so, a target.
    const isOthers = land ? land.kind === 2 && land.lord !== player : !!placeAt(...cellAt(target))?.army;
    if (cities.has(target) || (!isOthers && !isFree(target))) return no(-1);
    const refusal = isOthers && (refuseAttack(player, city, target) || (hasFoughtEnough(player, target) && FOUGHT_ENOUGH));
    if (refusal) return no(refusal);
    // Marches under way count as farms already: with 3 cities, 2 farms and 1 march make 3, and a
    // further start is refused.
    if (!isOthers && farmsOf(player) + underWay(player, C.CAMPAIGN_TYPE_TUNTIAN).length >= citiesOf(player).length) return no(-6);
    const march = depart(player, isOthers ? C.CAMPAIGN_TYPE_TUNTIAN_ROB : C.CAMPAIGN_TYPE_TUNTIAN, city, target, generals);
    // depart gives a number when it fails. Its -1 is translated, because -1 here already means an
    // unfit target.
    if (typeof march === 'number') return no(REFUSALS[march] ?? march);
    return {
      nWarid: march.id, nSrcCity: city, nDestCity: target, nSrcCityName: nameAt(city), nDestCityName: nameAt(target), arrGens: generals, nRice: march.rice, nDelay: march.leg, nResult: 1,
    };
  },
  NET_COMM_TUNTIAN_RECALL: (player, { tarX: x, tarY: y }) => {
    const land = lands.get(cellId(x, y));
    if (land?.lord !== player || land.kind !== 2) return { nResult: -1 };
    const generals = land.generals.map((id) => generalOf(player, id)!);
    // The generals are freed before the land is released, since the land's entry is what lists
    // them.
    for (const general of generals) general.nState = C.GEN_STATE_NOR;
    release(cellId(x, y));
    return { nResult: 1, nCity: generals[0]?.nCity, arrGens: land.generals };
  },
} satisfies Answers;
