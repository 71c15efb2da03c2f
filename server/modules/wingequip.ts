import type { Answers } from '../answers.ts';
import { generalsOf, nextId } from '../estate.ts';
import { perPlayer } from '../player.ts';
import { horsesOf } from './horse.ts';

/** A wing on the strongest general, a sword on his horse, and one of each to spare. */
const wingsOf = perPlayer((player) => [
  { nId: nextId(), nType: 6002, nGenId: generalsOf(player)[1].nId, nHorseId: -1, nLevel: 4 },
  { nId: nextId(), nType: 6001, nGenId: -1, nHorseId: -1, nLevel: 1 },
  { nId: nextId(), nType: 6101, nGenId: -1, nHorseId: horsesOf(player)[1].nId, nLevel: 3 },
  { nId: nextId(), nType: 6102, nGenId: -1, nHorseId: -1, nLevel: 1 },
]);

export default {
  NET_COMM_WING_EQUIP_INFO: (player) => ({ arr: wingsOf(player) }),
} satisfies Answers;
