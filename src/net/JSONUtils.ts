import { JSONDecoder } from './JSONDecoder';

export class JSONUtils {
  /**
   * Reads the first value of a text the way battle reports are written: with comments, a comma too many, `NaN` and
   * hexadecimal numbers, and with every number cut to a whole one. Everything else is read with `JSON.parse`.
   */
  static decode(text: string): any {
    return new JSONDecoder(text).getValue();
  }

  /** Writes texts, numbers, truth values and lists of them; anything else becomes null. */
  static encode(value: unknown): string {
    if (Array.isArray(value)) return `[${value.map((item) => this.encode(item)).join(',')}]`;
    return ['string', 'number', 'boolean'].includes(typeof value) ? JSON.stringify(value) : 'null';
  }
}
