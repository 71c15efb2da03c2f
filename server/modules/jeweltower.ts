/*
 * Runs a tower whose floors are fought one after another. A player's climb holds the floors
 * beaten, the record and the tries left; a won battle moves it up a floor and pays gold, at some
 * floors also a stone, and a lost one costs a try. Resets, counted per day as free or bought, put
 * floors and tries back but leave the record, on which the ranking rests. After a battle or a
 * reset the next guards are pushed to the client.
 */
import { FightBattleType } from '../../src/modules/fight/FightBattleType.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { FIRST_FLOOR } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { earn, spend } from '../lords/economy.ts';
import { give, nameOf, readyIn } from '../lords/estate.ts';
import { allianceOf, computerLord, lordOf, officeOf } from '../lords/unions.ts';
import type { Side } from '../war/battle.ts';
import { inspirationPrice } from '../war/morale.ts';
import { fileReport, reportsOf, type Report } from '../war/reports.ts';
import { sortie } from '../war/sorties.ts';
import { wildArmy } from '../war/wild.ts';
import { perDay, perPlayer, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';

/** So many battles may be lost before the tower has to be begun anew. */
const TRIES = 3;
const GUARDS = 6;
const GOLD = 10_000;

interface Climb {
  /** Floors beaten since the last reset, and the highest ever. */
  beaten: number;
  best: number;
  tries: number;
  /** Of all its battles only the last stays in the mailbox. */
  report?: Report;
}

const climbOf = perPlayer((): Climb => ({ beaten: 0, best: 0, tries: TRIES }));

/** How often he began anew today. */
const resetsOf = perDay(() => ({ free: 0, bought: 0 }));

function guardsOf(floor: number): Side {
  // Guards grow with the floor: the army's second argument is 1 on floor 1, 5 on floor 10 and 21
  // on floor 50.
  const { generals } = wildArmy(`宝塔第${floor}层`, 1 + Math.floor(floor * 0.4));
  return { name: `宝塔第${floor}层`, generals: generals.slice(0, GUARDS), prize: { item: nameOf(jewelOf(floor)) } };
}

/** A stone of each kind in turn, a better one in the upper half. */
const jewelOf = (floor: number): number => {
  // Only every tenth floor has a stone: floor 10 gives 301, floor 20 gives 311, and floor 60
  // starts the kinds again with 302. Floor 7 has a tier of about -0.3 and gives 0, which means
  // none.
  const tier = floor / 10 - 1;
  return Number.isInteger(tier) ? 301 + 10 * (tier % 5) + Math.floor(tier / 5) : 0;
};

const guards = (player: Player) => {
  const { beaten, tries } = climbOf(player);
  // Above the last floor there is nobody, so its guards go on being shown once it is beaten.
  const floor = Math.min(beaten + 1, C.JEWEL_TOWER_MAX_LV);
  const { generals } = guardsOf(floor);
  return {
    nLevel: FIRST_FLOOR + floor - 1, nLeftAttackNum: tries, nArmNum: generals.reduce((sum, { nArmsNum }) => sum + nArmsNum, 0),
    arr: generals.map(({ nType, nLevel }) => ({ nGenType: nType, nGenLevel: nLevel })),
  };
};

/** The client does not ask who guards the next floor. */
const showGuards = (player: Player): void => player.push('NET_COMM_TOWER_NPC_GENERAL_INFO', guards(player));

function restart(player: Player): void {
  Object.assign(climbOf(player), { beaten: 0, tries: TRIES });
  showGuards(player);
}

function file(player: Player, report: Report): void {
  const [climb, all] = [climbOf(player), reportsOf(player)];
  // Before the first battle the id sought is undefined and matches no report.
  const former = all.findIndex(({ id }) => id === climb.report?.id);
  if (former >= 0) all.splice(former, 1);
  climb.report = report;
  fileReport(player, report, player.page);
}

export default {
  NET_COMM_TOWER_NPC_INFO: (player) => {
    const { beaten } = climbOf(player);
    const { bought, free } = resetsOf(player);
    // With nothing beaten the level stays 0; otherwise floors are numbered from FIRST_FLOOR on.
    return { nTowerNPCLevel: beaten && FIRST_FLOOR + beaten - 1, nBuyTowerNPCNum: bought, nTowerNPCNumFree: free };
  },
  NET_COMM_TOWER_NPC_GENERAL_INFO: guards,
  NET_COMM_TOWER_NPC_ATTACK: (player, { city, gens, inspire }) => {
    const climb = climbOf(player);
    const generals = readyIn(player, city, gens);
    // The inspiration is paid last, when no other check can stop the battle.
    if (!generals || !climb.tries || climb.beaten >= C.JEWEL_TOWER_MAX_LV || !spend(player, inspirationPrice(player, city, gens, inspire), city)) return { nResult: -1 };
    // Kept apart, because a victory raises beaten before the answer names the floor that was
    // fought for.
    const floor = climb.beaten + 1;
    const isWon = sortie(player, generals, guardsOf(floor), FightBattleType.TYPE_JEWELTOWER + floor, inspire, file).winner === 1;
    const nProp = isWon ? jewelOf(floor) : 0;
    if (isWon) {
      climb.best = Math.max(climb.best, ++climb.beaten);
      earn(player, { nGold: GOLD }, city);
    } else climb.tries--;
    if (nProp) give(player, nProp);
    showGuards(player);
    return { nResult: 1, nLevel: FIRST_FLOOR + floor - 1, nWarResult: isWon ? 1 : 2, nGold: isWon ? GOLD : 0, nProp };
  },
  NET_COMM_TOWER_NPC_NUM_RESET: (player) => {
    const resets = resetsOf(player);
    if (resets.free >= C.JEWEL_TOWER_MAX_FREE_NUM) return { nResult: -1 };
    resets.free++;
    restart(player);
    return { nResult: 1 };
  },
  NET_COMM_TOWER_NPC_NUM_BUY: (player) => {
    const resets = resetsOf(player);
    if (resets.bought >= C.JEWEL_TOWER_MAX_BUY_NUM || !spend(player, { ingots: C.JEWEL_TOWER_BUY_RESET_COST })) return { nResult: -1 };
    resets.bought++;
    restart(player);
    return { nResult: 1 };
  },
  /** Twenty lords of the computer's have climbed before the player. */
  NET_COMM_TOWER_NPC_RANK: (player) => {
    // The records fall by about a tenth each: 96, 86, 78 and so on, down to 13 for the twentieth.
    const others = rivals.slice(0, 20).map(({ name }, i) => ({ lord: computerLord(name)!, nSeq: Math.round(96 * 0.9 ** i) }));
    // Whoever has beaten no floor is left out. The player stands first before the stable sort, so
    // he leads at equal height.
    const climbers = [{ lord: lordOf(player), nSeq: climbOf(player).best }, ...others].filter(({ nSeq }) => nSeq).sort((a, b) => b.nSeq - a.nSeq);
    return { arr: climbers.map(({ lord, nSeq }) => ({ nSeq, strNickname: lord.name, nTitleLevel: officeOf(lord), strUnionName: allianceOf(lord)?.name ?? '' })) };
  },
} satisfies Answers;
