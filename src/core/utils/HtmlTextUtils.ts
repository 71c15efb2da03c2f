import type { Run } from '../../platform/markup';
import { GlobalModel } from '../GlobalModel';

type Style = [
  color?: number, underline?: boolean, link?: string, font?: string, size?: number, bold?: boolean, italic?: boolean,
  strokeColor?: number, stroke?: number,
];

/** What a style has when only something behind it is given. */
const STYLE: readonly (readonly [name: keyof Run, value?: unknown])[] = [
  ['color'], ['underline', false], ['link', ''], ['font', GlobalModel.DEFAULT_FONT_FAMILY], ['size', 12], ['bold', false], ['italic', false], ['strokeColor'], ['stroke'],
];

export class HtmlTextUtils {
  /** A styled text for a label, without markup. What lies behind the last given argument stays as the label has it. */
  static getColorText(text: string, ...style: Style): Run[] {
    const entries = Array.from(style, (value, i) => [STYLE[i][0], value ?? STYLE[i][1]]);
    return [{ text, ...Object.fromEntries(entries) }];
  }
}
