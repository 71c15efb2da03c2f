export class JSONParseError extends Error {
  override name = 'JSONParseError';

  /** `location` is the index after the character at which reading stopped, in the whole `text`. */
  constructor(message: string, readonly location: number, readonly text: string) {
    super(message);
  }
}
