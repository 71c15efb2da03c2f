import type { Answers } from '../answers.ts';
import { perPlayer } from '../player.ts';

/** How far the newcomer's guide has come. */
const progress = perPlayer(() => ({ nPoint: 0, nStep1: 0, nStep2: 0 }));

export default {
  NET_NEWER_SAVEPOINT_GET: progress,
  NET_NEWER_SAVEPOINT_SET: (player, [, nPoint, nStep1, nStep2]) => void Object.assign(progress(player), { nPoint, nStep1, nStep2 }),
} satisfies Answers;
