import type { Drawing } from './paint.ts';

/** A picture by its size and what is on it. Several drawings make a frame sheet: they stand side by side. */
export interface Picture {
  width: number;
  height: number;
  draw: () => Drawing | Drawing[];
}

/** The pictures of one file by name. The same picture under two names becomes one file. */
export type Family = Record<string, Picture>;

export const picture = (width: number, height: number, draw: Picture['draw']): Picture => ({ width, height, draw });

/** Frames stand in rows of this many. */
const ROW = 8;

/** Where the frame of that number stands on its sheet. */
export const frameBox = ({ width, height }: Picture, index: number): [x: number, y: number, width: number, height: number] => [
  (index % ROW) * width,
  Math.floor(index / ROW) * height,
  width,
  height,
];

/** The whole picture as an SVG file, with the size of the file's drawing and its frames. */
export function render(picture: Picture): { svg: string; width: number; height: number; frames: number } {
  const drawing = picture.draw();
  const frames = typeof drawing === 'string' ? [drawing] : drawing;
  const width = picture.width * Math.min(ROW, frames.length);
  const height = picture.height * Math.ceil(frames.length / ROW);
  const body =
    frames.length === 1
      ? frames[0]
      : frames
          .map(
            (frame, i) =>
              `<svg x="${frameBox(picture, i)[0]}" y="${frameBox(picture, i)[1]}" width="${picture.width}" height="${picture.height}">${frame}</svg>`,
          )
          .join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${tidy(keepOnce(body))}</svg>\n`;
  return { svg, width, height, frames: typeof drawing === 'string' ? 0 : frames.length };
}

/** Groups are named by their content: where one comes again, a reference takes its place. */
function keepOnce(markup: string): string {
  const seen = new Set<string>();
  const group = /<g id="(p\w{6})"/g;
  let kept = '';
  let from = 0;
  for (let match = group.exec(markup); match; match = group.exec(markup)) {
    if (!seen.has(match[1])) {
      seen.add(match[1]);
      continue;
    }
    kept += `${markup.slice(from, match.index)}<use href="#${match[1]}"/>`;
    from = group.lastIndex = endOfGroup(markup, match.index);
  }
  return kept + markup.slice(from);
}

function endOfGroup(markup: string, start: number): number {
  const tag = /<(\/?)g[ >]/g;
  tag.lastIndex = start;
  let depth = 0;
  do depth += tag.exec(markup)![1] ? -1 : 1;
  while (depth);
  return tag.lastIndex;
}

/** Path data without blanks that nothing needs, and numbers without a leading zero. */
const tidy = (markup: string): string =>
  markup.replace(/ d="([^"]+)"/g, (_, path: string) => ` d="${path.replace(/\b0\./g, '.').replace(/[ ,]*([A-Za-z-])[ ,]*/g, '$1')}"`);
