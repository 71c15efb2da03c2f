/*
 * Passes a player's requests about the field battle on to the shared `legions` and shapes the
 * replies. Joining and watching yield either a number, which goes out as the result code, or the
 * field itself, whose entrants are then listed beside result 1.
 */
import { FieldCosnt } from '../../src/modules/field/FieldCosnt.ts';
import type { Answers } from '../answers.ts';
import { legions } from '../war/legions.ts';

export default {
  NET_COMM_FIELD_JOIN: (player, { city, gens: ids, inspire: inspiration, secondCityId: second }) => {
    const reply = { nCity: city, nSecondCity: second };
    const field = legions.join(player, city, { ids, inspiration, second });
    if (typeof field === 'number') return { ...reply, nResult: field };
    return { ...reply, nResult: 1, arrGen: ids, arrField: field.entrants };
  },
  NET_COMM_FIELD_SEE: (player) => {
    const field = legions.watch(player, FieldCosnt.acousticNum);
    return typeof field === 'number' ? { nResult: field } : { nResult: 1, arrField: field.entrants };
  },
  // Only a missing result gives -1; an attack that returns 0 keeps it.
  NET_COMM_FIELD_ATTACK: (player, { name }) => legions.present?.attack(player, name) ?? -1,
  NET_COMM_FIELD_LEAVE: (player) => ({ result: Number(legions.leave(player)), reason: 0 }),
  NET_COMM_FIELD_SEELEAVE: (player) => void legions.stopWatching(player),
} satisfies Answers;
