import { strFromU8, unzipSync } from 'fflate';

/** The texts of a zip archive by their full paths, in the archive's order. */
export function unzipTexts(archive: Uint8Array): Map<string, string> {
  const files = Object.entries(unzipSync(archive)).filter(([path]) => !path.endsWith('/'));
  return new Map(files.map(([path, bytes]) => [path, strFromU8(bytes)]));
}

/** One file of a zip archive. */
export function unzipFile(archive: Uint8Array, path: string): Uint8Array {
  const file = unzipSync(archive, { filter: ({ name }) => name === path })[path];
  if (!file) throw new Error(`The archive holds no ${path}`);
  return file;
}
