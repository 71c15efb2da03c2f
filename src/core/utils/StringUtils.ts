import { escapeMarkup, parseMarkup, type Run } from '../../platform/markup';
import { GlobalModel } from '../GlobalModel';

type Text = string | null | undefined;

export class StringUtils {
  static isEmpty(text: Text): boolean {
    return !text;
  }

  /** Takes blanks and line breaks off both ends. Wide and unbreakable blanks stay. */
  static trim(text: Text): string {
    return (text ?? '').replace(/^[ \t\r\n\f]+|[ \t\r\n\f]+$/g, '');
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
