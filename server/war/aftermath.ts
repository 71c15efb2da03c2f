import { rules } from '../../data/rules/index.ts';
import type { BattleText } from '../../src/modules/fight/reportText.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { moveSoldiers, troopsIn } from '../lords/camps.ts';
import { cardOf } from '../lords/cards.ts';
import { earn } from '../lords/economy.ts';
import { wearGear } from '../lords/equipment.ts';
import { find, gainInBattle, generalOf, isRunning, type General } from '../lords/estate.ts';
import { wearHorseGear } from '../lords/harness.ts';
import { armsOf } from '../lords/strength.ts';
import { petsIn, skillsIn, tire } from '../lords/talents.ts';
import { allied } from '../lords/unions.ts';
import { knowledge, usageOf } from '../lords/works.ts';
import type { Given, Player } from '../world/player.ts';
import type { Fighter } from './battle.ts';
import { giveBack, spent } from './expenses.ts';

/** Under these items run all who bring the fallen back; a science and the city's hospital help them, but not everybody can be healed. */
const DOCTORS = [C.PROP_SUIJUNDAIFU, C.PROP_YISHENBIANQUE];
const MEDICINE = 8;
const MOST_HEALED = 90;
/** What else heals all soldiers of a lord, in percent: whoever keeps it tells here. */
export const healers = new Set<(player: Player) => number>();

/** The repute that the results of his battles name for a lord. */
function credited({ nickname }: Player, battles: readonly BattleText[]): number {
  return battles.reduce((sum, [[attacker, defender], , , result]) => sum + Number(attacker === nickname ? result[3] : defender === nickname ? result[4] : 0), 0);
}

/** Most of the fallen come home with their army: how many of each general's men have fallen since they left. */
export type Fallen = Map<General, number>;

/** Four of five of them are with him again. */
const returning = (fallen: number): number => Math.floor((4 * fallen) / 5);

/** Which of an army's men don't come home, in words; nothing if all do. */
export function missing(fallen: Fallen): string {
  const gone = new Map<number, number>();
  for (const [{ nArmType, lastArm }, number] of fallen) gone.set(nArmType || lastArm, (gone.get(nArmType || lastArm) ?? 0) + number - returning(number));
  const names = [...gone].flatMap(([type, number]) => (number ? `${find(rules.arms, 'nType', type)!.strName}${number}` : []));
  return names.length ? `阵亡士兵八成归队，未归：${names.join('、')}。` : '';
}

/** The army goes on, or home, with most of its fallen. Whom a general can't lead any more, since others have joined him meanwhile, waits in his city. Tells who is missing. */
export function bringBack({ player, fallen }: { player?: Player; fallen: Fallen }): string {
  if (!player || !fallen.size) return '';
  const gone = missing(fallen);
  const generals = [...fallen.keys()];
  const [{ nCity: city }] = generals;
  let waiting = 0;
  for (const general of generals) {
    const back = returning(fallen.get(general)!);
    const joining = Math.min(back, Math.max(armsOf(player, general) - general.nArmsNum, 0));
    // The rest of them may have fallen at home.
    general.nArmType ||= general.lastArm;
    general.nArmsNum += joining;
    moveSoldiers(player, city, general.nArmType, back - joining);
    waiting += back - joining;
    if (!general.nArmsNum) general.nArmType = 0;
  }
  fallen.clear();
  // A page that was loaded meanwhile does not know whom he had sent.
  player.push('NET_COMM_WARROBRESULT', lossesOf(player, generals.map(({ nId }) => nId)));
  if (waiting) player.push('NET_COMM_ARMYINFO', { cityId: city, arr: troopsIn(player, city) });
  return gone;
}

/** An army is at home again: if it has not fought, with all that it has cost. Tells who is missing. */
export function goHome(player: Player | undefined, ids: readonly number[], fallen: Fallen = new Map()): string {
  if (!player) return '';
  for (const id of ids) Object.assign(generalOf(player, id) ?? {}, { nState: C.GEN_STATE_NOR });
  giveBack(player, ids);
  return bringBack({ player, fallen });
}

/**
 * An army comes out of its battles with the men it has left. A lord's generals have learnt something, their gear is
 * worn, and the skills and beasts that they used have to rest. Most of the fallen are back at once, and it tells who is
 * missing; where the army stays in the field they are `counted` until it goes, and a war brings nobody back.
 */
export function comeOut(player: Player | undefined, army: readonly Fighter[], left: ReadonlyMap<number, number>, battles: readonly BattleText[], counted?: Fallen | 'war'): string {
  const fought = army.filter(({ nId }) => left.has(nId));
  if (!player) {
    for (const captain of fought) captain.nArmsNum = left.get(captain.nId)!;
    return '';
  }
  const fallen: Fallen = (counted !== 'war' && counted) || new Map();
  const generals = fought.map(({ nId }) => generalOf(player, nId)!);
  const { fExp = 0, nRelive = 0 } = cardOf(player) ?? {};
  const known = knowledge(player, MEDICINE) + allied(player, 'healing') + 100 * nRelive + [...healers].reduce((sum, heal) => sum + heal(player), 0);
  const doctors = DOCTORS.filter((doctor) => isRunning(player, doctor)).reduce((sum, doctor) => sum + Number(find(rules.prop, 'nType', doctor)!.nOutput), known);
  // Whoever defends his town may still be waiting for the fight for which he has paid.
  if (counted !== 'war') spent(player, army.map(({ nId }) => nId));
  earn(player, { repute: credited(player, battles) });
  for (const general of generals) {
    const lost = general.nArmsNum - left.get(general.nId)!;
    gainInBattle(general, Math.floor((100 + Math.floor(lost / 5)) * (1 + fExp) * (isRunning(player, C.PROP_SHUANGBEIJINGYAN) ? 2 : 1)));
    const healed = Math.min(doctors + usageOf(player, general.nCity, C.BUILDING_HOSPITAL), MOST_HEALED);
    const dead = lost - Math.floor((lost * healed) / 100);
    general.nArmsNum -= dead;
    // Also when all have fallen he knows whom he led, if they come back to him.
    if (counted !== 'war') fallen.set(general, (fallen.get(general) ?? 0) + dead);
    else if (!general.nArmsNum) general.nArmType = 0;
  }
  const ids = generals.map(({ nId }) => nId);
  wearGear(player, ids);
  wearHorseGear(player, ids);
  tire(player, battles);
  for (const city of new Set(generals.map(({ nCity }) => nCity))) {
    player.push('NET_COMM_SKILL_INFO', skillsIn(player, city));
    player.push('NET_COMM_PET_INFO', petsIn(player, city));
  }
  return counted ? '' : bringBack({ player, fallen });
}

/** What a war has left of a player's generals. */
export const lossesOf = (player: Player, ids: readonly number[]): Given<'NET_COMM_WARROBRESULT'> => {
  const generals = ids.flatMap((id) => generalOf(player, id) ?? []);
  return { cityId: generals[0]?.nCity, arrayGeneral: generals.map(({ nId, nExp, nArmsNum }) => ({ nId, nExp, nArmsNum })) };
};
