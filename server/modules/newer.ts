import type { Answers } from '../answers.ts';
import { perPlayer } from '../world/player.ts';

/** How far the newcomer's guide has come. Only who is here for the first time needs it. */
const progress = perPlayer(({ logins }) => ({ nPoint: logins > 1 ? 10 : 0, nStep1: 0, nStep2: 0 }));

export default {
  NET_NEWER_SAVEPOINT_GET: progress,
  NET_NEWER_SAVEPOINT_SET: (player, { nPoint, nStep1, nStep2 }) => void Object.assign(progress(player), { nPoint, nStep1, nStep2 }),
} satisfies Answers;
