import { escapeMarkup, parseMarkup, type Run } from '../../platform/markup';
import { GlobalModel } from '../GlobalModel';

type Text = string | null | undefined;

/** Wide and unbreakable blanks are none. */
const BLANK = '[ \\t\\r\\n\\f]';
const [BLANK_FIRST, BLANK_LAST, ONE_BLANK] = [`^${BLANK}+`, `${BLANK}+$`, `^${BLANK}$`].map((pattern) => new RegExp(pattern));

export class StringUtils {
  static isEmpty(text: Text): boolean {
    return !text;
  }

  static isWhitespace(character: string): boolean {
    return ONE_BLANK.test(character);
  }

  /** Takes blanks and line breaks off both ends. */
  static trim(text: Text): string {
    return this.leftTrim(this.rightTrim(text));
  }

  static leftTrim(text: Text): string {
    return (text ?? '').replace(BLANK_FIRST, '');
  }

  static rightTrim(text: Text): string {
    return (text ?? '').replace(BLANK_LAST, '');
  }

  /** Trims each part of a list such as "a , b". */
  static trimSubs<T extends Text>(text: T, separator: string): T | string {
    return text && text.split(separator).map((part) => this.trim(part)).join(separator);
  }

  /** Puts a sign in front, `count` times: it is no width to fill up to. */
  static leftFill(text: string, count: number, fill = '0'): string {
    return fill.repeat(Math.max(0, count)) + text;
  }

  static rightFill(text: string, count: number, fill = '0'): string {
    return text + fill.repeat(Math.max(0, count));
  }

  /** Fills {0}, {1} and so on, one after the other: a value may itself hold a placeholder for a later one. */
  static substitute(template: Text, ...values: unknown[]): string {
    return values.reduce<string>((text, value, i) => text.replaceAll(`{${i}}`, () => String(value)), template ?? '');
  }

  /** Decodes a text with percent escapes. One that is not properly escaped, such as "50%", stays as it is. */
  static unescape(text: Text): string {
    try {
      return decodeURI(text ?? '');
    } catch {
      return text!;
    }
  }

  /** Whether the text looks like markup with an attribute. */
  static isTextFlow(text: string): boolean {
    const tag = text.indexOf('<');
    const attribute = text.indexOf('=', tag);
    return tag >= 0 && attribute >= 0 && text.includes('>', attribute);
  }

  static replaceNewLine(text: string): string {
    return text.replace(/\\n|<br\/>/g, '\n');
  }

  /** Reads markup for a label. Text that comes from players goes through `escapeMarkup` before it is put into markup. */
  static getTextFlow(text: string): Run[] {
    return parseMarkup(this.replaceNewLine(text));
  }

  static getColorText(text: string, color: number, size = 20, bold = false, underline = false, italic = false, font = GlobalModel.DEFAULT_FONT_FAMILY): string {
    let markup = `<font fontfamily='${font}' size='${size}' color='${color}'>${text}</font>`;
    if (underline) markup = `<u>${markup}</u>`;
    if (bold) markup = `<b>${markup}</b>`;
    return italic ? `<i>${markup}</i>` : markup;
  }

  /** A touch on the text raises the label's link event with the given name. */
  static getLinkText(text: string, event: string, color = 0, size = 12, bold = false, underline = false, italic = false, font?: string): string {
    return `<a href='event:${escapeMarkup(event)}'>${this.getColorText(text, color, size, bold, underline, italic, font)}</a>`;
  }

  /** Cuts a text that is longer than the limit, to one character less and an ellipsis. */
  static numFormat(text: Text, limit: number): string {
    return text && text.length > limit ? `${text.slice(0, limit - 1)}...` : (text ?? '');
  }
}
