/** The soldiers of one type in the current city. */
export class ArmyData {
  /** Stays 0: the type is the record's key. */
  nType = 0;
  nNumber = 0;
  /** Those whom no general leads. */
  nFree = 0;

  clear(): void {
    this.nType = this.nNumber = this.nFree = 0;
  }
}
