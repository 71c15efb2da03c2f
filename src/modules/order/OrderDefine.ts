/** What a place can be reserved for. */
export class OrderDefine {
  static readonly orderkind = {
    /** The legion battlefield. */
    JUNTUAN_KIND: 1,
    /** The army arena. */
    BIWU_KIND: 2,
    /** A level of the battle instances. */
    ZHANYI_KIND: 3,
    /** A city of the faction contest. */
    ZHENGBA_KIND: 4,
    /** The cross-server contest. */
    ZHANSHEN_KIND: 5,
    /** The tournament of spirit beasts. */
    LINGSHOU_KIND: 6,
  } as const;
}
