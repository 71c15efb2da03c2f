export class BitUnit {
  /** Whether a bit of a number is set, the lowest being 0. */
  static chekcBoolByIndex(value: number, index: number): boolean {
    return ((value >> index) & 1) === 1;
  }
}
