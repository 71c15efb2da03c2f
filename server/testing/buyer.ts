/*
 * Tries out items as a player would, by sending requests through the server's own answers and
 * measuring what changes. Each buyer gets a fresh rich lord, whose first city and third general
 * stand in the requests and measurements. Requests go through ask; pays adds the test that the
 * item was used up, and the timed effects and speed-ups build on that. One lord serves all calls
 * on a buyer, so what one call changes is still there for the next.
 */
import { rules } from '../../data/rules';
import type { CommandName, Heard } from '../../src/net/messages';
import { NetCmd } from '../../src/net/NetCmd';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { effectOf } from '../../src/rules/effects';
import { loadMessages } from '../../tools/messages';
import { loadAnswers } from '../answers';
import { campOf } from '../lords/camps';
import { enrich } from '../lords/economy';
import { gain } from '../lords/equipment';
import { bag, effectsOf, find, generalsOf, left, type General } from '../lords/estate';
import { STATS } from '../lords/gear';
import { gainHorsePiece } from '../lords/harness';
import { horsesOf } from '../lords/horses';
import { talentsIn } from '../lords/talents';
import { buildingsOf, sciencesOf } from '../lords/works';
import { comeOut } from '../war/aftermath';
import { depart, type March } from '../war/marches';
import { moraleOf, type Spirit } from '../war/morale';
import { citiesOf } from '../world/cities';
import { now } from '../world/clock';
import { accounts, newLord } from './lords';

/**
 * Loaded once, when the module is first imported, and shared by all buyers.
 */
const answers = await loadAnswers(await loadMessages());
type Request<N extends CommandName> = Partial<Heard<N>> & object;

/** A rich lord who tries what he has bought. */
export class Buyer {
  readonly lord = newLord();
  readonly city: number;
  readonly general: General;

  constructor(readonly item: number) {
    enrich(this.lord);
    this.city = citiesOf(this.lord)[0].id;
    // The lord needs at least three generals: with fewer this is undefined and the next line
    // throws.
    [, , this.general] = generalsOf(this.lord);
    Object.assign(this.general, { nExp: 1e9, nStar: 9, nState: 0, trained: 0 });
  }

  ask<N extends CommandName>(name: N, request?: Request<N>): any {
    // The request is spread last, so what the caller gives wins over the defaults. A command
    // without an answer throws here.
    return answers.get(NetCmd[name])!(this.lord, { city: this.city, password: '', nArg: 0, ...request }, accounts);
  }
  get held(): number {
    return bag(this.lord).get(this.item) ?? 0;
  }
  /** The request does what it says, and the item is used up for it. */
  pays<N extends CommandName>(name: N, request?: Request<N>): boolean {
    const before = this.held;
    const reply = this.ask(name, request);
    // A bare number counts as success whatever its value. An object is judged by nResult, then
    // result; with neither, 1 is assumed, so only the count in the bag decides.
    return (typeof reply === 'number' || (reply?.nResult ?? reply?.result ?? 1) > 0) && this.held < before;
  }
  /** It runs from now on, for as many hours. */
  runs(hours: number): boolean {
    const key = effectOf(this.item);
    // Without this, time left from an earlier effect could be counted in. The match below is
    // exact: 24 hours must leave 86400 seconds.
    effectsOf(this.lord).clear();
    return this.pays(find(rules.vip, 'nType', this.item) ? 'NET_COMM_PROPUSE_DELAYVIP' : 'NET_COMM_PROPUSE_DELAYTYPE', { type: this.item }) && left(effectsOf(this.lord).get(key) ?? 0) === 3600 * hours;
  }
  /** By how many percent it raises an attribute in a battle. */
  raises(stat: (typeof STATS)[number], spirit: Spirit = {}): number {
    const morale = (own: Spirit): number => moraleOf(this.lord, this.general, own)[STATS.indexOf(stat)];
    // Measured while the effects still run; the baseline follows once they are cleared and the
    // schemes emptied. With 120 before and 100 after, the answer is 20. The effects are gone
    // afterwards, so a second call no longer counts them.
    const after = morale(spirit);
    effectsOf(this.lord).clear();
    return Math.round(after - morale({ ...spirit, schemes: [] }));
  }
  /** What a lost battle leaves him: the soldiers who are healed, and what his general has learnt. */
  lose(): { healed: number; learnt: number } {
    const before = this.general.nExp;
    Object.assign(this.general, { nArmsNum: 1000 });
    comeOut(this.lord, [this.general], new Map([[this.general.nId, 0]]), [], 'war');
    // Of 1000 soldiers, 300 left standing gives 30, so healed reads as a percentage.
    return { healed: this.general.nArmsNum / 10, learnt: this.general.nExp - before };
  }
  march(target: number, type: number = C.CAMPAIGN_TYPE_ROB, more: Partial<March> = {}): March {
    // Only idle generals who are in this city, have a place of zero or above and lead soldiers go
    // along.
    const generals = generalsOf(this.lord).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === this.city && nPos >= 0 && !nState && nArmsNum);
    return depart(this.lord, type, this.city, target, generals.map(({ nId }) => nId), more) as March;
  }
}

/** Begins a long work, and tells how many seconds an item takes off it. */
export function saved(b: Buyer, what: string): number {
  const end = now() + 1e6;
  // The item and its number stand under both spellings, so one object fits all the speed-up
  // requests.
  const items = { nPropId: b.item, prop: b.item, nNum: 1, num: 1 };
  if (what === '科技研究') {
    // Object.assign hands back the same record, so the later read of its end relies on the answer
    // changing that record in place. An end moved 3600 seconds earlier returns 3600; an item not
    // used up returns 0.
    const science = Object.assign(sciencesOf(b.lord)[0], { end });
    return b.pays('NET_COMM_SCIENCESPEEDUP', { ...items, nType: science.nType }) ? end - science.end : 0;
  }
  if (what === '建筑') {
    const building = Object.assign(buildingsOf(b.lord, b.city)[0], { done: end });
    return b.pays('NET_COMM_BUILTSPEEDUP', { ...items, nDBId: building.id }) ? end - building.done : 0;
  }
  if (what.startsWith('征召士兵')) {
    // A job must already be waiting in the camp, or the next line throws.
    const [first] = campOf(b.lord, b.city).jobs;
    first.end = end;
    return b.pays('NET_COMM_CAMPSPEEDUP', { ...items, nArmId: first.id }) ? end - first.end : 0;
  }
  if (what.startsWith('武将')) {
    b.general.trained = end;
    return b.pays('NET_COMM_GENERALSPEEDUP', { ...items, id: b.general.nId }) ? end - b.general.trained : 0;
  }
  if (what.startsWith('坐骑')) {
    const [horse] = horsesOf(b.lord);
    horse.trained = end;
    return b.pays('NET_COMM_HORSE_SPEEDUP', { ...items, id: horse.nId }) ? end - horse.trained : 0;
  }
  const material = { 冶炼场的生产: 5001, 造纸场的生产: 5011, 工匠场的生产: 5021, 锻造场的生产: 5031 }[what]!;
  const { nDBId, nDelay } = b.ask('NET_COMM_EQUIPMENTFORGEBEGIN', { material, num: 50 });
  const before = b.held;
  // The two replies are compared: 7200 seconds, then 3600, gives 3600. The bag is read after the
  // request has run, and an item that was not used up turns the result into NaN, which equals no
  // expected number.
  return nDelay - b.ask('NET_COMM_EQUIPMENTFORGESPEEDUP_IRON', { nDBId, nPropId: b.item }).nDelay + (b.held < before ? 0 : NaN);
}

/** A piece of the general's gear, and one of his horse's. */
export const worn = (b: Buyer, type = 1110, nTieGen = b.general.nId) => Object.assign(gain(b.lord, type), { nTieGen, nHoleNum: 1, nEnduring: 1, nDurMax: 9 });
export const ridden = (b: Buyer, type = 1801) => Object.assign(gainHorsePiece(b.lord, type), { nHoleNum: 1, nEnduring: 1, nDurMax: 9 });
/** Somebody's skill or pet, and his who has it. */
export function talentOf(b: Buyer, kind: 'skill' | 'pet') {
  // The lord must already have such a talent with a general of his. The ids come back under two
  // names each, so that the result can be spread into differing requests.
  const [talent] = talentsIn(b.lord, kind, b.city);
  find(generalsOf(b.lord), 'nId', talent.general)!.nExp = 1e9;
  return { genId: talent.general, gid: talent.general, skillId: talent.id, petId: talent.id };
}
