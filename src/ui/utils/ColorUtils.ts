import { NamedColors } from './NamedColors';

/** Colours as numbers: 0xRRGGBB, or 0xAARRGGBB with how opaque they are. */
export class ColorUtils extends NamedColors {
  static getReverseColor(rgb: number): number {
    return ~rgb & 0xffffff;
  }

  static toArgbColor(rgb: number, alpha = 1): number {
    return ((Math.floor(alpha * 255) << 24) | (rgb & 0xffffff)) >>> 0;
  }

  /** Alpha, from 0 to 1, and colour. */
  static separate(argb: number): [alpha: number, rgb: number] {
    return [(argb >>> 24) / 255, argb & 0xffffff];
  }

  static rgbToHex(red: number, green: number, blue: number): number {
    return (red << 16) | (green << 8) | blue;
  }

  static hexToRgb(rgb: number): [red: number, green: number, blue: number] {
    return [(rgb >> 16) & 0xff, (rgb >> 8) & 0xff, rgb & 0xff];
  }

  static override toString(color = 0, prefix = '0x', digits = 6): string {
    return prefix + color.toString(16).padStart(digits, '0');
  }
}
