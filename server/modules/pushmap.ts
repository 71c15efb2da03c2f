/*
 * Runs the stage campaign: a lord enters an open stage with his generals, attacks its wild armies
 * one at a time, and opens the next stage by clearing the furthest one. For each player it keeps
 * how far he has come and, while he is out, a single field with its armies and losses. Beginning
 * creates the field and attacks wear it down. Victory, defeat, leaving, a closed page and a new
 * login all end in retreat, the one place that clears the field and sends the generals home.
 */
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { STOCKS } from '../../src/rules/limits.ts';
import { gatherTexts } from '../../tools/lang.ts';
import type { Answers } from '../answers.ts';
import { at } from '../lords/balance.ts';
import { did } from '../lords/deeds.ts';
import { earn } from '../lords/economy.ts';
import { expOf, gainInBattle, generalOf, give, isRunning, readyIn, type General } from '../lords/estate.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { PRIZES } from '../lords/spoils.ts';
import { comeOut, goHome, type Fallen } from '../war/aftermath.ts';
import { fight, type Side } from '../war/battle.ts';
import { seize } from '../war/captives.ts';
import { pay } from '../war/expenses.ts';
import { sideOf } from '../war/fighters.ts';
import { inspirationPrice } from '../war/morale.ts';
import { ordersOf } from '../war/orders.ts';
import { contestNews, fileReport } from '../war/reports.ts';
import { outposts } from '../war/scouts.ts';
import { wildArmy } from '../war/wild.ts';
import { onSecond } from '../world/clock.ts';
import { arrivals, perPlayer, type Player } from '../world/player.ts';

/** Who fights on each stage. */
const ENEMIES = [...gatherTexts().Language.matchAll(/^"PushMap_(?:NPC)?\d+"\n\[(\d+)\.(.*)\]$/gm)].sort(([, a], [, b]) => Number(a) - Number(b)).map(([, , name]) => name);
/**
 * There are as many stages as names found in the texts; stage 1 has the name at index 0.
 */
const STAGES = ENEMIES.length;
/** He leads the demons, and can be caught there. */
const DEMON = '魔·吕布';

/**
 * Lives from the beginning of a stage until retreat. The generals are kept as ids and looked up
 * anew for each attack, the enemies are numbered from 1, and fallen gathers the losses of all
 * attacks until the way home.
 */
interface Field {
  level: number;
  difficulty: number;
  inspiration: number;
  city: number;
  generals: readonly number[];
  readonly fallen: Fallen;
  enemies: Map<number, Side>;
}

/** How far a lord has come, and the field on which he stands. */
const campaignOf = perPlayer((): { open: number; field?: Field } => ({ open: 1 }));

/**
 * A sum of 0 is also the sign that an army is beaten.
 */
const soldiersOf = (generals: readonly Pick<General, 'nArmsNum'>[]): number => generals.reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);

/**
 * A step of difficulty weighs as much as five levels: level 10 at difficulty 3 is as strong as
 * level 20 at difficulty 1.
 */
const strengthAt = (level: number, difficulty: number): number => level + 5 * (difficulty - 1);

/** The later a stage, the more armies, and the stronger; their chief is the last. */
function enemiesOf(level: number, difficulty: number): Map<number, Side> {
  // Stage 1 has 8 armies, stage 5 has 10, and from stage 16 on there are 16.
  const count = Math.min(8 + Math.floor(level / 2), 16);
  return new Map(Array.from({ length: count }, (_, i) => {
    // Every second army is stronger by one, and the chief by two more. On stage 1 at difficulty 1
    // the eight have 1, 2, 1, 2, 1, 2, 1 and 4.
    const strength = strengthAt(level, difficulty) + (i === count - 1 ? 2 : 0) + (i % 2);
    return [i + 1, wildArmy(ENEMIES[level - 1], strength)];
  }));
}

/** Who leaves, closes the page, or logs in anew gives up his field. */
function retreat(player: Player): boolean {
  const state = campaignOf(player);
  const { field } = state;
  if (!field) return false;
  // Cleared before the generals go home, so that a second call finds no field and returns false,
  // and the watch set at the beginning sees that it is over.
  state.field = undefined;
  const gone = goHome(player, field.generals, field.fallen);
  // goHome may have nothing to tell, and then no report is filed.
  if (gone) fileReport(player, contestNews(player, `过关斩将【${ENEMIES[field.level - 1]}】`, gone, field.city));
  return true;
}

// A new login must not find the generals still on the old field.
arrivals.add(retreat);

/**
 * The generals are home before the client hears the result, 1 for won and 0 for lost.
 */
function end(player: Player, isWon: boolean): void {
  retreat(player);
  player.push('NET_COMM_PUSHMAP_RESULT', Number(isWon));
}

/** They defend their city, and the stage is lost if all of them fall there. */
outposts.add((player) => {
  // Without a field there are no ids, and nothing is reported as being out.
  const ids = campaignOf(player).field?.generals;
  // The generals may lose men at their city without an attack by the lord, so this checks whether
  // one of them still has soldiers and otherwise ends the stage as lost.
  return ids && { ids, miss: () => void (ids.some((id) => generalOf(player, id)!.nArmsNum) || end(player, false)) };
});

/** What a beaten army leaves: goods, and the last of a field an item. */
function leave(player: Player, { level, difficulty, city, enemies }: Field, enemy: number): { nDropType: number; nResourceNum: number } {
  // Armies are numbered from 1, so the number equal to their count is the chief, in whatever order
  // they are beaten. His prize goes round the list by level plus difficulty.
  if (enemy === enemies.size) {
    const nDropType = PRIZES[(level + difficulty) % PRIZES.length];
    give(player, nDropType);
    player.push('NET_COMM_GETPROP', { nKind: 3, nType: nDropType });
    return { nDropType, nResourceNum: 1 };
  }
  // The number of the army chooses among four kinds of goods in turn: armies 4, 5, 6 and 7 give
  // offsets 0, 1, 2 and 3. The client is shown a pack's type, but the goods go straight into the
  // city's stock.
  const [nDropType, nResourceNum] = [C.PROP_LIANGSHIBAO + (enemy % 4), Math.round(at('skirmish', strengthAt(level, difficulty)))];
  earn(player, { [STOCKS[nDropType]]: nResourceNum }, city);
  tellSupplies(player, city);
  return { nDropType, nResourceNum };
}

export default {
  NET_COMM_PUSH_MAP: (player) => {
    const { open } = campaignOf(player);
    // With open at 3 the first three stages are marked 1 and the rest 0.
    return { nMaxLevel: open, nMaxLittleLevel: open, arr: Array.from({ length: STAGES }, (_, i) => ({ nLv: i + 1, nOpen: Number(i < open) })) };
  },
  NET_COMM_PUSHMAP_BEGIN: (player, { city, difficul: difficulty, level, gens: called, inspire: inspiration }) => {
    // Those who went last time are called again. Whoever has lost all his men stays at home.
    const gens = called.filter((id) => generalOf(player, id)?.nArmsNum);
    const [state, orders] = [campaignOf(player), ordersOf(player)];
    const generals = readyIn(player, city, gens);
    const price = inspirationPrice(player, city, gens, inspiration);
    if (isRunning(player, C.PROP_MIANZHANPAI)) return { nResult: -2 };
    if (orders.left <= 0) return { nResult: -15 };
    // A lord may repeat any stage up to the furthest one open, but cannot stand on two fields at
    // once.
    if (level < 1 || level > state.open || difficulty < 1 || difficulty > 4 || state.field || !generals) return { nResult: -1 };
    // Payment is the last thing that can refuse, so no earlier refusal costs an order or the price
    // of the inspiration.
    if (!pay(player, gens, { ...price, orders: 1 })) return { nResult: -84 };
    // Marked as away only once the price is paid, for otherwise a refusal would leave them bound
    // to a campaign that never began.
    for (const general of generals) general.nState = C.GEN_STATE_CAMPAIGN;
    const field: Field = (state.field = { level, difficulty, inspiration, city, generals: gens, fallen: new Map(), enemies: enemiesOf(level, difficulty) });
    // The page that began the stage is kept, so that the watch goes by this one even if the player
    // later has another.
    const { page } = player;
    // Looks once a second whether the page has gone. It compares the field itself, not merely
    // whether there is one, so the watch of an old field stops and cannot end a newer one.
    const stop = onSecond(() => {
      if (state.field !== field) stop();
      else if (page?.isGone()) retreat(player);
    });
    return {
      nResult: 1, nCity: city, nLv: level, arrGen: gens,
      arrField: [...field.enemies].map(([nNPC, { name, generals: army }]) => ({ strName: name, nNPC, nType: army[0].nArmType, nArms: soldiersOf(army) })),
    };
  },
  /** One army of the field is attacked by all who came. */
  NET_COMM_PUSHMAP_ATTACK: (player, { enemy }) => {
    const state = campaignOf(player);
    const { field } = state;
    const other = field?.enemies.get(enemy);
    const own = field?.generals.map((id) => generalOf(player, id)!) ?? [];
    if (!field) return -1;
    // 0 refuses an unknown or already beaten army, or an attack without men, while -1 above means
    // that there is no field at all.
    if (!other || !soldiersOf(other.generals) || !soldiersOf(own)) return 0;
    // Lords train here: a defeat costs no repute.
    const { left, battle } = fight({ ...sideOf(player, own, field), stake: 0 }, other);
    // Experience is noted before comeOut settles the battle, so that the difference afterwards is
    // what each general gained.
    const before = own.map(expOf);
    comeOut(player, own, left, [battle], field.fallen);
    own.forEach((general, i) => gainInBattle(general, expOf(general) - before[i]));
    // The wild army takes its losses in the same way but has no player. Its soldiers stay reduced
    // on the field, so it can be worn down over several attacks.
    comeOut(undefined, other.generals, left, [battle]);
    const [nArms1, nArms2] = [soldiersOf(own), soldiersOf(other.generals)];
    // The spoils are given while this message is being put together, and only if the army has no
    // soldiers left. Otherwise the spread of false adds no fields.
    player.push('NET_COMM_PUSHMAP_SOLDIERCHANGE', { strName: player.nickname, nArms1, nNPC: enemy, nArms2, ...(!nArms2 && leave(player, field, enemy)) });

    // The stage is won when no army has soldiers left, not when the chief alone is beaten.
    const isWon = [...field.enemies.values()].every(({ generals }) => !soldiersOf(generals));
    if (isWon) {
      did(player, `stage ${field.level}`);
      // On stages whose enemy's name begins with these characters, victory also gives the chance
      // to take him captive.
      if (ENEMIES[field.level - 1].startsWith('魔将')) seize(player, [DEMON]);
    }
    // Winning an earlier stage again opens nothing, and the last stage stays the limit.
    if (isWon && field.level === state.open) state.open = Math.min(state.open + 1, STAGES);
    // If soldiers remain on both sides the field stays as it is for the next attack. If the last
    // men of both fall together, it counts as won.
    if (isWon || !nArms1) end(player, isWon);
    return 1;
  },
  // 1 if there was a field to leave, otherwise 0.
  NET_COMM_PUSHMAP_LEAVE: (player) => Number(retreat(player)),
} satisfies Answers;
