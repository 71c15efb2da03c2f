const FRAME = 1000 / 60;

/**
 * The fall of a petal that begins with a speed, and with another that grows a little each frame: how long it takes for a
 * height, and the curve by which the browser lets it fall just so. Speeds are units a millisecond.
 */
export function fall(height: number, speed: number, added: number, growth: number): { duration: number; easing: string } {
  const begin = speed + added;
  const gain = growth / FRAME / 2;
  const duration = (Math.sqrt(begin ** 2 + 4 * gain * height) - begin) / (2 * gain);
  // The share of the way that its first speed alone would bring it.
  const steady = (begin * duration) / height;
  return { duration, easing: `cubic-bezier(0.3333, ${(steady / 3).toFixed(4)}, 0.6667, ${((1 + steady) / 3).toFixed(4)})` };
}
