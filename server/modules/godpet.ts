/*
 * Lets a player adopt pets stage by stage, make a pet fly and buy special horses. `adoptedBy`
 * records the finished stages, and `statusOf` derives from it whether a stage waits, is open or is
 * done. Adoption asks the same function as the info list, so what is shown and what is granted
 * agree. Flying and horses touch no stage.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { find, generalsOf, give } from '../lords/estate.ts';
import { gainHorse, horseRule, horsesOf } from '../lords/horses.ts';
import { practiceOf } from '../lords/practice.ts';
import { fly, itemOf } from '../lords/talents.ts';
import { anyOf } from '../world/chance.ts';
import { perPlayer, type Player } from '../world/player.ts';

const [WAITS, OPEN, DONE] = [0, 1, 2];

const adoptedBy = perPlayer(() => new Set<number>());

/** A stage opens when the one before it is done and enough generals have come far enough. */
function statusOf(player: Player, stage: (typeof rules.pet_adopt_condition)[number]): number {
  const done = adoptedBy(player);
  if (done.has(stage.nType)) return DONE;
  // The chain is stored forwards, so the stage before is the one whose `nNextType` points here; a
  // stage that none points to needs no predecessor.
  const before = rules.pet_adopt_condition.find(({ nNextType }) => nNextType === stage.nType);
  const practised = (id: number): number => find(practiceOf(player), 'nGid', id)?.nLevel ?? 0;
  // One and the same general must meet both levels; without a practice record he counts as 0.
  const ready = generalsOf(player).filter(({ nId, nLevel }) => nLevel >= stage.nGenLv && practised(nId) >= stage.nPracticeLv);
  return (!before || done.has(before.nType)) && ready.length >= stage.nGenNum ? OPEN : WAITS;
}

export default {
  NET_COMM_PET_ADOPT_INFO: (player) => ({ arr: rules.pet_adopt_condition.map((stage) => ({ nAdoptId: stage.nType, nStatus: statusOf(player, stage) })) }),
  NET_COMM_PET_ADOPT_ADD: (player, { city, kind }) => {
    const stage = find(rules.pet_adopt_condition, 'nType', kind);
    if (!stage || statusOf(player, stage) !== OPEN || !spend(player, { nProp: stage.nProp, nProp2: stage.nProp2 }, city)) return { nResult: -1 };
    // A stage's beasts are those whose `nAdoptLv` equals its type; one of them is drawn.
    const beasts = rules.pet_condition.filter(({ nAdoptLv }) => nAdoptLv === kind);
    const nPetType = itemOf('pet', anyOf(beasts).nType);
    adoptedBy(player).add(kind);
    give(player, nPetType);
    return { nResult: 1, nPetType };
  },
  NET_COMM_PET_FLY: (player, { city, petId }) => {
    const pet = fly(player, petId);
    return pet ? { nResult: 1, nCity: city, nGid: pet.general, nPetid: pet.id, nPetType: pet.type, nPetLv: pet.level } : { nResult: -1, nCity: city };
  },
  NET_COMM_GOD_HORSE_BUY: (player, { nType }) => {
    const price = find(rules.store_prop, 'nType', nType)?.nMoney ?? 0;
    // A type without a store price comes to 0 and is refused. A horse of a type already held
    // cannot be bought again, and the ingots are spent after the other checks.
    if (nType < C.GODHORSE_PIXIU || !horseRule(nType) || !price || find(horsesOf(player), 'nType', nType) || !spend(player, { ingots: price })) return { nResult: -1, nType };
    return { nResult: 1, nType, nPayType: 1, nHorseId: gainHorse(player, nType) };
  },
} satisfies Answers;
