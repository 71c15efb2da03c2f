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
  if (import.meta.env.DEV) await completeModules();
}

const complete = new Set<string>();

/** Played from source each view has a script of its own. With the first of a module come all, as in the built client: skins name parts that no script imports. */
async function completeModules(): Promise<void> {
  const begun = new Set(files.map(([path]) => split(path)).filter(([module, name]) => !complete.has(module) && getClassByName(name)).map(([module]) => module));
  if (!begun.size) return;
  for (const module of begun) complete.add(module);
  await Promise.all(files.filter(([path]) => begun.has(split(path)[0])).map(([, load]) => load()));
  await completeModules();
}
