/** The views of all modules by the names of their classes. Those of one module come in one script, when first asked for. */
const scripts = new Map(
  Object.entries(import.meta.glob(['../modules/*/views/*.ts', '!**/*.test.ts'])).map(([path, load]) => [path.slice(path.lastIndexOf('/') + 1, -3), load]),
);

/** Brings the scripts of views; those that nobody has written yet are left out. */
export async function loadViews(names: readonly string[]): Promise<void> {
  await Promise.all(names.map((name) => scripts.get(name)?.()));
}
