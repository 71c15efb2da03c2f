import { unzipSync } from 'fflate';

/** The paths of all files in a zip archive. */
export function filesIn(archive: Uint8Array): string[] {
  const paths: string[] = [];
  unzipSync(archive, { filter: ({ name }) => !paths.push(name) });
  return paths.filter((path) => !path.endsWith('/'));
}

/** One file of a zip archive. */
export function unzipFile(archive: Uint8Array, path: string): Uint8Array {
  const file = unzipSync(archive, { filter: ({ name }) => name === path })[path];
  if (!file) throw new Error(`The archive holds no ${path}`);
  return file;
}
