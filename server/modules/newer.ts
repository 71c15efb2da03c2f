import type { Answers } from '../answers.ts';
import { isNew, perPlayer } from '../world/player.ts';

/** How far the newcomer's guide has come. Only who is here for the first time needs it. */
const progress = perPlayer((player) => ({ nPoint: isNew(player) ? 0 : 10, nStep1: 0, nStep2: 0 }));

export default {
  NET_NEWER_SAVEPOINT_GET: progress,
  NET_NEWER_SAVEPOINT_SET: (player, { nPoint, nStep1, nStep2 }) => void Object.assign(progress(player), { nPoint, nStep1, nStep2 }),
} satisfies Answers;
