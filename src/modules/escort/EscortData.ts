import type { EscortRobData } from './EscortRobData';

/** A cart on the road. What only its details tell stays empty until they are asked for. */
export class EscortData {
  id = 0;
  /** The owner. */
  name = '';
  isMe = false;
  nIsNpc = false;
  /** When it arrives, in seconds of the server's time. */
  endTime = 0;
  robTimes = 0;
  /** The player has robbed it. */
  robedByUser = false;
  pic = 0;
  /** The escort's strength. */
  totalAttr = 0;
  /** Height on the road, -1 until it is placed. */
  posY = -1;

  level = 0;
  /** The load: a resource, and what else the owner gets. */
  resType = 0;
  resNum = 0;
  prop = 0;
  score = 0;
  soul = 0;
  /** What a robber gets. */
  robRes = 0;
  /** Robberies of the player's own cart, oldest first. */
  robDataArr: EscortRobData[] = [];
}
