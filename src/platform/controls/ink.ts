/** A colour such as 0xff8800 in the browser's words. */
export function cssColor(color: number, alpha = 1): string {
  const hex = `#${color.toString(16).padStart(6, '0')}`;
  return alpha >= 1 ? hex : hex + Math.round(Math.max(0, alpha) * 255).toString(16).padStart(2, '0');
}

/**
 * The ink for a colour that stands inside a text. Texts were written for one ground; the inks are legible on each of
 * them and keep the meaning of the hue.
 */
export function inkOf(color: number): string {
  const [r, g, b] = [color >> 16, (color >> 8) & 255, color & 255].map((v) => v / 255);
  const max = Math.max(r, g, b);
  const spread = max - Math.min(r, g, b);
  if (spread < 0.12) return 'var(--tx)';
  const hue = (60 * (max === r ? (g - b) / spread + 6 : max === g ? (b - r) / spread + 2 : (r - g) / spread + 4)) % 360;
  if (spread / max < 0.35 && hue > 20 && hue < 70) return 'var(--cap)';
  if (hue < 16 || hue >= 335) return 'var(--bad)';
  if (hue < 42) return 'var(--warn)';
  if (hue < 70) return 'var(--gold)';
  if (hue < 165) return 'var(--good)';
  return hue < 255 ? 'var(--info)' : 'var(--rare)';
}
