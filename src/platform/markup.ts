import { webAddress } from './web';

/** A piece of text with one look. What is not set stays as the label has it. */
export interface Run {
  text: string;
  /** 0xRRGGBB, as the text gives it. */
  color?: number;
  underline?: boolean;
  /** The event that a touch on the text raises. */
  link?: string;
  /** The web address that a touch on the text opens. */
  url?: string;
  /** The name of a picture that stands in the line instead of the text, as high as `size` says. */
  picture?: string;
  font?: string;
  size?: number;
  bold?: boolean;
  italic?: boolean;
  /** The colour and the width of an outline round the letters. */
  strokeColor?: number;
  stroke?: number;
  align?: 'left' | 'center' | 'right';
  /** In an upright line it stands in the place of one character. */
  across?: boolean;
}

type Style = Omit<Run, 'text'>;

/** A text for an upright line, whose short numbers do not lie on their side. */
export const upright = (text: string): Run[] =>
  text.split(/(?<!\d)(\d{1,3}\.?)(?!\d)/).map((piece, i) => (i % 2 ? { text: piece, across: true } : { text: piece })).filter((run) => run.text);

const TAG = /<(\/?)(font|b|i|u|a|p|br)(?![\w-])([^<>]*)>/gi;
const ATTRIBUTE = /(?<![a-z])([a-z]+)\s*=\s*(?:'([^']*)|"([^"]*)|([^\s'"]+))/gi;
const ENTITY = /&(?:(lt|gt|amp|quot|apos|nbsp)|#(\d{1,6}));/g;
/** Tags in more others than this do nothing, or a text of nothing but tags would take for ever. */
const DEEPEST = 32;
const SIGNS: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'", nbsp: '\u00a0' };

/**
 * Reads the markup of the game's texts: font, b, i, u, a, p and br. What is no such tag is text, a tag that is never
 * closed lasts to the end, and one that closes nothing does nothing.
 */
export function parseMarkup(text: string): Run[] {
  const runs: Run[] = [];
  const open: { tag: string; style: Style }[] = [];
  let run: Run | undefined;
  let newLine = false;

  const add = (piece: string) => {
    if (!piece) return;
    if (newLine) runs.at(-1)!.text += '\n';
    newLine = false;
    if (run) run.text += piece;
    else runs.push((run = Object.assign({ text: piece }, ...open.map((o) => o.style))));
  };

  let from = 0;
  for (const match of text.matchAll(TAG)) {
    const [whole, closing, name, attributes] = match;
    add(decode(text.slice(from, match.index)));
    from = match.index + whole.length;
    const tag = name.toLowerCase();
    if (tag === 'br') {
      add('\n');
      continue;
    }
    // A paragraph stands on lines of its own, without an empty one after the last.
    if (tag === 'p' && runs.length) newLine = !runs.at(-1)!.text.endsWith('\n');
    if (!closing) {
      if (open.length < DEEPEST) open.push({ tag, style: styleOf(tag, attributes) });
    } else {
      const at = open.findLastIndex((o) => o.tag === tag);
      if (at >= 0) open.splice(at, 1);
    }
    run = undefined;
  }
  add(decode(text.slice(from)));
  return runs;
}

/** Sets pictures into the line wherever a text holds their codes; the pattern's first group goes to `pictureOf`. */
export function placePictures(runs: readonly Run[], code: RegExp, pictureOf: (code: string) => string, size: number): Run[] {
  return runs.flatMap((run) =>
    run.text.split(code).flatMap((piece, i): Run[] => (i % 2 ? [{ ...run, text: '', picture: pictureOf(piece), size }] : piece ? [{ ...run, text: piece }] : [])),
  );
}

/** Makes a text that comes from outside, such as a player's name, safe to stand within markup, attributes included. */
export const escapeMarkup = (text: string): string => text.replace(/[&<>'"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const decode = (text: string): string => text.replace(ENTITY, (_, name, code) => (name ? SIGNS[name] : String.fromCodePoint(+code)));

function styleOf(tag: string, source: string): Style {
  if (tag === 'b') return { bold: true };
  if (tag === 'i') return { italic: true };
  if (tag === 'u') return { underline: true };
  const style: Style = {};
  for (const [, name, single, double, bare] of source.matchAll(ATTRIBUTE)) {
    const value = decode(single ?? double ?? bare).trim();
    const key = `${tag} ${name.toLowerCase()}`;
    if (key === 'font color') style.color = parseColor(value);
    else if (key === 'font size') style.size = parseFloat(value) || undefined;
    else if (key === 'font fontfamily' || key === 'font face') style.font = value || undefined;
    else if (key === 'a href' && value.startsWith('event:')) style.link = value.slice(6);
    else if (key === 'a href') style.url = webAddress(value);
    else if (key === 'p align' && (value === 'left' || value === 'center' || value === 'right')) style.align = value;
  }
  // An unreadable value must not hide the one around it.
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));
}

/** Reads #rrggbb, 0xrrggbb and decimal numbers. */
function parseColor(text: string): number | undefined {
  const hex = /^(?:#|0x)([\da-f]{1,6})$/i.exec(text);
  if (hex) return parseInt(hex[1], 16);
  return /^\d+$/.test(text) && +text <= 0xffffff ? +text : undefined;
}
