/**
 * Reads a text token by token as a JSON parser would, only to learn how far it gets: a token that
 * fits moves `at` on, and the first that does not leaves it where the mistake is. Blanks after the
 * value are skipped too, so sound JSON gives the length of the text.
 */
const STRING = /"(?:[^"\\\0-\x1f]|\\(?:["\\/bfnrt]|u[\da-fA-F]{4}))*"/;
const PLAIN = /-?(?:0|[1-9]\d*)(?:\.\d+)?(?:[eE][+-]?\d+)?|true|false|null/;

/** Where a text stops being JSON. Of some mistakes the engine does not tell it. */
export function endOfJson(text: string): number {
  let at = 0;
  const skip = (token: RegExp): boolean => {
    // A sticky copy matches at `at` or not at all; without the flag it would search ahead and jump
    // over the mistake.
    const here = new RegExp(token, 'y');
    here.lastIndex = at;
    const isHere = here.test(text);
    if (isHere) at = here.lastIndex;
    return isHere;
  };
  const next = (token: RegExp): boolean => (skip(/[ \t\r\n]+/), skip(token));
  const list = (entry: () => boolean, end: RegExp): boolean => {
    if (next(end)) return true;
    do if (!entry()) return false;
    while (next(/,/));
    return next(end);
  };
  const value = (): boolean => (next(/\{/) ? list(member, /\}/) : next(/\[/) ? list(value, /\]/) : next(STRING) || next(PLAIN));
  const member = (): boolean => next(STRING) && next(/:/) && value();
  value();
  skip(/[ \t\r\n]+/);
  return at;
}
