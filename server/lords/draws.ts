import { generalPieces, horsePieces } from '../../data/equipment.ts';
import { gods, skyGenerals } from '../../data/generals.ts';
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { anyOf } from '../world/chance.ts';
import { type Given, perDay, type Player } from '../world/player.ts';
import { timesOf } from './deeds.ts';
import { gain } from './equipment.ts';
import { find, give, isRunning } from './estate.ts';
import { gainHorsePiece } from './harness.ts';
import { gainHorse } from './horses.ts';
import { addSoul } from './souls.ts';
import { AS_SOUL, bring } from './tavern.ts';

type Award = NonNullable<Given<'NET_COMM_KINGCITY_BUILD_REFRESH'>['arr']>[number];

/** What can be drawn in the king city. */
export const [SKY, EQUIP, FLY, HORSE, PET] = [1, 2, 3, 4, 5];
/** One draw in so many brings the best. */
const LUCK = 20;

const common = rules.general_condition.filter(({ nLengend, nMoney }) => !nLengend && nMoney > 100000).map(({ nID }) => nID);
const decent = [...generalPieces, ...horsePieces].filter(({ rank }) => rank > 4 && rank < 15).map(({ type }) => type);
const beasts = [7501, 7502, 7503, 7508, 7509, 7513, 7516, 7517];

export function draw(player: Player, kind: number): Award {
  const isBest = Math.random() * LUCK >= LUCK - 1;
  if (kind === SKY || kind === FLY) {
    const nAwardType = isBest ? Number(anyOf(Object.keys(kind === SKY ? skyGenerals : gods))) : anyOf(common);
    if (isBest || Math.random() < 0.3) return { nAwardType, nAwardPos: bring(player, nAwardType) };
    addSoul(player, nAwardType);
    return { nAwardType, nAwardPos: AS_SOUL };
  }
  const best = JSON.parse(find(rules.kingcity_award, 'nType', kind)!.nAwards) as number[];
  if (kind === HORSE) {
    const nAwardType = isBest ? anyOf(best) : anyOf(rules.horse_condition.filter(({ nID }) => !best.includes(nID) && nID !== C.GODHORSE_HUANGJINGLONG)).nID;
    return { nAwardType, nAwardId: gainHorse(player, nAwardType) };
  }
  const nAwardType = anyOf(isBest ? best : kind === EQUIP ? decent : beasts);
  if (kind === EQUIP) return { nAwardType, nAwardId: horsePieces.some(({ type }) => type === nAwardType) ? gainHorsePiece(player, nAwardType).nId : gain(player, nAwardType).nId };
  give(player, nAwardType);
  return { nAwardType };
}

const each = (deeds: string[]): Record<string, number> => Object.fromEntries(deeds.map((deed) => [deed, 1]));
/** What earns the free draws: deeds, and how often each is to be done. */
const TASKS: Readonly<Record<number, Record<string, number>>> = {
  [SKY]: each(rules.npc_task.slice(0, rules.npc_task.findIndex(({ strName }) => strName === '王城') + 1).map(({ strLevel }) => `beat ${strLevel}`)),
  [EQUIP]: { 'field battle': 4, tournament: 1 },
  [FLY]: { transport: 5, match: 2 },
  [HORSE]: { ...each(rules.battle_task.filter(({ nLevel }) => nLevel > 0).slice(0, 15).map(({ nID }) => `battle ${nID}`)), race: 1 },
  [PET]: { 'hold city': 10, 'hold land': 10 },
};

/** How often a lord has fulfilled the task of each kind. */
export const tasksOf = (player: Player): Record<number, number> =>
  Object.fromEntries(Object.entries(TASKS).map(([kind, deeds]) => [kind, Math.min(...Object.entries(deeds).map(([deed, times]) => Math.floor(timesOf(player, deed) / times)))]));

/** The free draws of a day, and the kinds that have had theirs. */
class Draws {
  passes = 1;
  readonly kinds: number[] = [];
  private played = 0;

  constructor(private readonly player: Player) {}

  /** Who has a card for a month or a year has two more, from the moment when he plays it. */
  get cards(): number {
    return [C.PROP_JINYUEKA, C.PROP_JINNIANKA].some((card) => isRunning(this.player, card)) ? 2 - this.played : 0;
  }
  playCard(): void {
    this.played++;
  }
}
export const freeDraws = perDay((player) => new Draws(player));
