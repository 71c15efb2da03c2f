export class UniqueDataCache {
  private static _instance?: UniqueDataCache;
  static get instance(): UniqueDataCache {
    return (this._instance ??= new UniqueDataCache());
  }

  /** The unique skill that takes the place of a general's own once that is off; -1 for none. */
  newSkillId = -1;
}
