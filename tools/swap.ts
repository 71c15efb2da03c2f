import { accessSync, constants, existsSync, mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';

/** Where in a folder the next files grow, and where the old ones wait until all of the new are in their place. */
export const NEXT = '.next';
const OLD = '.old';
/** Stands on every disk, and is the system's own. */
const FOUND = 'lost+found';

const remove = (path: string): void => rmSync(path, { recursive: true, force: true });

/** The first folder from which one may delete nothing, if there is any, and why. */
export function closedIn(folder: string): string | undefined {
  if (!existsSync(folder)) return undefined;
  try {
    accessSync(folder, constants.R_OK | constants.W_OK | constants.X_OK);
  } catch (error) {
    return `${folder} ${(error as NodeJS.ErrnoException).code === 'EROFS' ? 'is on a disk that can only be read' : 'belongs to somebody else: you may change nothing in it'}`;
  }
  const folders = readdirSync(folder, { withFileTypes: true }).filter((entry) => entry.isDirectory() && entry.name !== FOUND);
  for (const { name } of folders) {
    const closed = closedIn(join(folder, name));
    if (closed) return closed;
  }
  return undefined;
}

/**
 * Puts the next files in the place of the old ones; if it fails on the way, `putBack` has the old ones back. The folder
 * itself stays: a web server may hold it, and it may be a disk of its own.
 */
export function swap(folder: string): void {
  const [next, old] = [join(folder, NEXT), join(folder, OLD)];
  const before = readdirSync(folder).filter((file) => file !== NEXT && file !== FOUND);
  mkdirSync(old);
  for (const file of before) renameSync(join(folder, file), join(old, file));
  for (const file of readdirSync(next)) renameSync(join(next, file), join(folder, file));
  // Under this name they are rubbish, which nobody puts back.
  remove(next);
  renameSync(old, next);
  remove(next);
}

/** Clears away what a build has left that did not come to its end. */
export function putBack(folder: string): void {
  const old = join(folder, OLD);
  for (const file of existsSync(old) ? readdirSync(old) : []) {
    remove(join(folder, file));
    renameSync(join(old, file), join(folder, file));
  }
  remove(old);
  remove(join(folder, NEXT));
}
