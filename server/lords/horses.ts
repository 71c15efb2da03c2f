import { rules } from '../../data/rules/index.ts';
import type { Reply } from '../../src/net/messages.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { dueIn, find, generalOf, generalsOf, nextId } from './estate.ts';

export interface Horse extends Omit<Reply<'NET_COMM_HORSEINFO'>['arr'][number], 'nUpTime' | 'bUpgrade'> {
  /** When its training ends, 0 while it does not train. */
  trained: number;
  /** Seconds of training that it still has before it, when somebody rides it again. */
  paused: number;
}

export const horseRule = (type: number) => find(rules.horse_condition, 'nID', type)!;

export function newHorse(type: number, level = 1, rider = -1): Horse {
  const rule = horseRule(type);
  const grown = (first: number, growth: number): number => first + (level - 1) * Math.floor(growth);
  return {
    nId: nextId(), nGenId: rider, nType: type, strName: rule.strName, nLevel: level, nState: 0, nWaterTime: 0, nPos: 0, trained: 0, paused: 0,
    fPower: grown(rule.nPower, rule.fPowerAdd), fForce: grown(rule.nForce, rule.fForceAdd), fWit: grown(rule.nWit, rule.fWitAdd),
    fCommand: grown(rule.nCommand, rule.fCommAdd), fQuick: grown(rule.nSpeed, rule.fSpeedAdd),
  };
}

/** Seconds that the training to the next level takes. */
export const trainingTime = ({ nType, nLevel }: Horse): number => find(rules.horse_exp_condition, 'nLevel', nLevel + 1)!.nTime * horseRule(nType).fUpgrade;

export const horsesOf = perPlayer((player): Horse[] => {
  const riders = generalsOf(player).map(({ nId }) => nId);
  const horses = [
    newHorse(6, 12, riders[0]), newHorse(8, 18, riders[1]), newHorse(5, 9, riders[2]), newHorse(15, 15, riders[3]), newHorse(12, 6, riders[5]), newHorse(2, 4, riders[10]),
    newHorse(13, 3), newHorse(16, 1), newHorse(9, 7),
  ];
  Object.assign(horses[0], { nWaterTime: now() + 20 * 3600 });
  Object.assign(horses[1], { nState: 1, trained: now() + trainingTime(horses[1]) - 30 });
  return horses;
}, () => []);
export const gainHorse = (player: Player, type: number): number => horsesOf(player)[horsesOf(player).push(newHorse(type)) - 1].nId;
export const horseOf = (player: Player, id: number): Horse | undefined => find(horsesOf(player), 'nId', id);

/** The horse that a general rides himself; one of those that awakening gave him only where he has no other. */
export function steedOf(player: Player, general: number): Horse | undefined {
  const horses = horsesOf(player).filter(({ nGenId }) => nGenId === general);
  return find(horses, 'nPos', 0) ?? horses[0];
}

const OUT = 2;
/** What a horse does: it may have left with its rider. */
export const stateOf = (player: Player, horse: Horse): number =>
  generalOf(player, horse.nGenId)?.nState === C.GEN_STATE_CAMPAIGN && steedOf(player, horse.nGenId) === horse ? OUT : horse.nState;

/** A horse leaves its rider, and its training rests. */
export function dismount(horse: Horse): void {
  const paused = horse.trained ? dueIn(horse.trained) : horse.paused;
  Object.assign(horse, { nGenId: -1, nPos: -1, nState: 0, trained: 0, paused });
}

export function mount(horse: Horse, nGenId: number, nPos: number): void {
  Object.assign(horse, { nGenId, nPos }, horse.paused && { nState: 1, trained: now() + horse.paused, paused: 0 });
}
