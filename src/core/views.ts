import { getClassByName } from '../platform/registry';

/** The views of all modules by the names of their classes. Those of one module come in one script, when first asked for. */
const files = Object.entries(import.meta.glob(['../modules/*/views/*.ts', '!**/*.test.ts']));
const split = (path: string): string[] => path.slice(0, -3).split('/views/');
const scripts = new Map(files.map(([path, load]) => [split(path)[1], load]));

/** Brings the scripts of views; those that nobody has written yet are left out. */
export async function loadViews(names: readonly string[]): Promise<void> {
  const written = names.filter((name) => scripts.has(name));
  const load = (name: string): unknown => getClassByName(name) ?? scripts.get(name)!();
  // In the built client the first one brings the others along.
  if (written.length) await load(written[0]);
  await Promise.all(written.map(load));
}
