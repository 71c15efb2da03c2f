import { sentence } from '../../rules/LangPack2';

/** Numbers as the player reads them. */
export class NumberUtils {
  /** 3,050,327.5 */
  static addCommon(value: number, separator = ','): string {
    return String(value).replace(/^-?\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, separator));
  }

  /** 999,999 and then 1,000K, in steps up to T, or with other units. The flag changes nothing. */
  static toBrief(value: number, _flag = true, K = 'K', M = 'M', G = 'G', T = 'T'): string {
    for (const [unit, size] of [[T, 1e12], [G, 1e9], [M, 1e6], [K, 1e3]] as const) {
      if (value >= size * 1000) return this.addCommon(Math.floor(value / size)) + unit;
    }
    return this.addCommon(value);
  }

  /** The whole part, written with decimals: 12.7 gives 12.0 */
  static toFixed(value: number, decimals = 1): string {
    return Math.floor(value).toFixed(decimals);
  }

  /** 10000, 1万, 42亿; or with a decimal where it is not 0, 42.9亿 */
  static numToDotString(value: number, withDecimal = false): string {
    if (value >= 1e8) return shorten(value, 1e8, withDecimal) + sentence('QuenlorInclude_HundredMillion');
    if (value > 1e4) return shorten(value, 1e4, withDecimal) + sentence('QuenlorInclude_TenThousand');
    return String(value);
  }
}

function shorten(value: number, unit: number, withDecimal: boolean): string {
  const tenths = Math.floor(value / (unit / 10));
  return String(withDecimal ? tenths / 10 : Math.floor(tenths / 10));
}
