/** A stage of the alliance war. */
export class UnionWarData {
  nLevel = 0;
  /** Not 0 when the alliance has opened it. */
  nOpen = 0;
  /** 0 idle, 1 a room gathers, 2 a battle is on. */
  nState = 0;
}
