import { rules } from '../../data/rules/index.ts';
import type { BattleText } from '../../src/modules/fight/reportText.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { cardOf } from '../lords/cards.ts';
import { earn } from '../lords/economy.ts';
import { wearGear } from '../lords/equipment.ts';
import { find, gainInBattle, generalOf, isRunning } from '../lords/estate.ts';
import { wearHorseGear } from '../lords/harness.ts';
import { purseOf } from '../lords/purse.ts';
import { petsIn, skillsIn, tire } from '../lords/talents.ts';
import { allied } from '../lords/unions.ts';
import { knowledge, usageOf } from '../lords/works.ts';
import type { Given, Player } from '../world/player.ts';
import type { Fighter } from './battle.ts';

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

/**
 * An army comes out of its battles with the men it has left. A lord's generals have learnt something, their gear is
 * worn, and the skills and beasts that they used have to rest.
 */
export function comeOut(player: Player | undefined, army: readonly Fighter[], left: ReadonlyMap<number, number>, battles: readonly BattleText[]): void {
  const fought = army.filter(({ nId }) => left.has(nId));
  if (!player) return fought.forEach((captain) => (captain.nArmsNum = left.get(captain.nId)!));
  const generals = fought.map(({ nId }) => generalOf(player, nId)!);
  const { fExp = 0, nRelive = 0 } = cardOf(player) ?? {};
  const known = knowledge(player, MEDICINE) + allied(player, 'healing') + 100 * nRelive + [...healers].reduce((sum, heal) => sum + heal(player), 0);
  const doctors = DOCTORS.filter((doctor) => isRunning(player, doctor)).reduce((sum, doctor) => sum + Number(find(rules.prop, 'nType', doctor)!.nOutput), known);
  const repute = credited(player, battles);
  earn(player, { repute: repute > 0 && isRunning(player, C.PROP_SHUANGBEISHENGWANG) ? 2 * repute : Math.max(repute, -purseOf(player).repute) });
  for (const general of generals) {
    const lost = general.nArmsNum - left.get(general.nId)!;
    gainInBattle(general, Math.floor((100 + Math.floor(lost / 5)) * (1 + fExp) * (isRunning(player, C.PROP_SHUANGBEIJINGYAN) ? 2 : 1)));
    const healed = Math.min(doctors + usageOf(player, general.nCity, C.BUILDING_HOSPITAL), MOST_HEALED);
    general.nArmsNum -= lost - Math.floor((lost * healed) / 100);
    if (!general.nArmsNum) general.nArmType = 0;
  }
  const ids = generals.map(({ nId }) => nId);
  wearGear(player, ids);
  wearHorseGear(player, ids);
  tire(player, battles);
  for (const city of new Set(generals.map(({ nCity }) => nCity))) {
    player.push('NET_COMM_SKILL_INFO', skillsIn(player, city));
    player.push('NET_COMM_PET_INFO', petsIn(player, city));
  }
}

/** What a war has left of a player's generals. */
export const lossesOf = (player: Player, ids: readonly number[]): Given<'NET_COMM_WARROBRESULT'> => {
  const generals = ids.flatMap((id) => generalOf(player, id) ?? []);
  return { cityId: generals[0]?.nCity, arrayGeneral: generals.map(({ nId, nExp, nArmsNum }) => ({ nId, nExp, nArmsNum })) };
};
