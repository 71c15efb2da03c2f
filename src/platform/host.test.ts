import { expect, test, vi } from 'vitest';

test.each([
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Mobile/15E148', 5, true],
  // An iPad, and then a Mac.
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.0 Safari/605.1.15', 5, true],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.0 Safari/605.1.15', 0, false],
  ['Mozilla/5.0 (Windows NT 10.0; Win64; x64) Chrome/120.0', 10, false],
])('%s with %i fingers is a phone: %s', async (userAgent, maxTouchPoints, phone) => {
  vi.stubGlobal('navigator', { userAgent, maxTouchPoints });
  vi.resetModules();
  expect((await import('./host')).onPhone()).toBe(phone);
});

test.each([
  // The last key of a pinyin word: in Safari, elsewhere, and on Android, where it also ends a Latin word.
  ['iPhone', { isComposing: false, keyCode: 229 }, true],
  ['Windows NT', { isComposing: true, keyCode: 13 }, true],
  ['Android', { isComposing: true, keyCode: 229 }, true],
  ['Android', { isComposing: true, keyCode: 13 }, false],
])('on %s a key %o belongs to the input method: %s', async (userAgent, key, isComposing) => {
  vi.stubGlobal('navigator', { userAgent });
  vi.resetModules();
  expect((await import('./composing')).isComposing(key as KeyboardEvent)).toBe(isComposing);
});
