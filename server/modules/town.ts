import type { Answers } from '../answers.ts';
import { now, perPlayer } from '../player.ts';

/** Two opponents of the temple are beaten. */
const beaten = perPlayer(() => [1500, 1501].map((nLevel) => ({ nLevel, nAttackTime: now() - 3600, nBuyGenTime: 0, nBuyGenEquipTime: 0 })));

export default {
  NET_COMM_GOD_EVIL_NPC_INFO: (player) => ({ nPassLevel: 1501, npcArr: beaten(player) }),
} satisfies Answers;
