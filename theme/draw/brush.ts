import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import fontverter from 'fontverter';
import { Blob, Buffer, Face, Font, shape } from 'harfbuzzjs';

/** An outline in units of the font: its points, and whether the curve goes through each. */
type Contour = [x: number, y: number, through: number][];

const file = createRequire(import.meta.url).resolve('@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2');

export function glyphOf(font: Font, text: string): number {
  const buffer = new Buffer();
  buffer.addText(text);
  buffer.guessSegmentProperties();
  shape(font, buffer);
  return buffer.getGlyphInfos()[0].codepoint;
}

// How a glyph's points are written: steps of one byte with a sign, of two bytes, or none at all.
const THROUGH = 1;
const AGAIN = 8;
const AXES = [{ short: 2, same: 16 }, { short: 4, same: 32 }];

function contoursAt(view: DataView, glyph: number): Contour[] {
  const ends = Array.from({ length: view.getInt16(glyph) }, (_, i) => view.getUint16(glyph + 10 + 2 * i));
  let at = glyph + 10 + 2 * ends.length;
  at += 2 + view.getUint16(at);
  const flags: number[] = [];
  while (flags.length <= ends.at(-1)!) {
    const flag = view.getUint8(at++);
    flags.push(flag, ...Array<number>(flag & AGAIN ? view.getUint8(at++) : 0).fill(flag));
  }
  const [xs, ys] = AXES.map(({ short, same }) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & short) value += flag & same ? view.getUint8(at++) : -view.getUint8(at++);
      else if (!(flag & same)) value += view.getInt16((at += 2) - 2);
      return value;
    });
  });
  const points = flags.map((flag, i) => [xs[i], ys[i], flag & THROUGH] satisfies Contour[0]);
  return ends.map((end, i) => points.slice(i ? ends[i - 1] + 1 : 0, end + 1));
}

function glyphWith(contours: Contour[]): number[] {
  const points = contours.flat();
  const two = (value: number): number[] => [(value >> 8) & 255, value & 255];
  const flags = points.map(([, , through]) => through);
  const steps = AXES.map(({ short, same }, axis) =>
    points.flatMap((point, i) => {
      const step = point[axis] - (i ? points[i - 1][axis] : 0);
      if (Math.abs(step) > 255) return two(step);
      flags[i] |= step ? short | (step > 0 ? same : 0) : same;
      return step ? [Math.abs(step)] : [];
    }),
  );
  const box = [Math.min, Math.max].flatMap((most) => [0, 1].map((axis) => most(...points.map((point) => point[axis]))));
  const ends = contours.map((_, i) => contours.slice(0, i + 1).flat().length - 1);
  return [...[contours.length, ...box, ...ends, 0].flatMap(two), ...flags, ...steps.flat()];
}

/** A 1 with a hook and a foot. */
const one: Contour = [
  [146, 774, 1], [176, 764, 0], [172, 690, 1], [150, 132, 1], [186, 136, 1], [192, 84, 0], [178, 72, 1], [26, 60, 1], [16, 112, 0], [36, 122, 1], [84, 126, 1], [100, 636, 1], [40, 588, 1],
  [8, 620, 0], [34, 656, 1],
];

/** The font of all titles, as a TrueType file. It writes 料 like 科, so that one gets the left half of 粮, and 1 like l. */
export async function brushFont(): Promise<Uint8Array> {
  const bytes = await fontverter.convert(readFileSync(file), 'truetype');
  const font = new Font(new Face(new Blob(bytes), 0));
  const view = new DataView(bytes.buffer, bytes.byteOffset);
  const table = (name: string): number => {
    for (let at = 12; ; at += 16) if (String.fromCharCode(...bytes.subarray(at, at + 4)) === name) return view.getUint32(at + 8);
  };
  const [glyphs, places] = [table('glyf'), table('loca')];
  const placeOf = (text: string): [from: number, to: number] => {
    const at = places + 4 * glyphOf(font, text);
    return [glyphs + view.getUint32(at), glyphs + view.getUint32(at + 4)];
  };
  const write = (text: string, contours: Contour[], width?: number): void => {
    const [from, to] = placeOf(text);
    const glyph = glyphWith(contours);
    if (glyph.length > to - from) throw new Error(`The new ${text} does not fit into the place of the old one`);
    bytes.set(glyph, from);
    // Where its ink begins is told beside its width, too: else it would run into the next sign.
    const room = table('hmtx') + 4 * glyphOf(font, text);
    if (width) view.setUint16(room, width);
    view.setInt16(room + 2, Math.min(...contours.flat().map(([x]) => x)));
  };
  const [dot, , secondDot, , dipper] = contoursAt(view, placeOf('料')[0]);
  write('料', [contoursAt(view, placeOf('粮')[0])[4], dot, secondDot, dipper]);
  write('1', [one], 240);
  return bytes;
}
