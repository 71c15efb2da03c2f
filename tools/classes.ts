import { resolve } from 'node:path';
import type { Plugin } from 'vite';

const registry = resolve(import.meta.dirname, '../src/platform/registry.ts');

/**
 * Enters every exported class of the client, and every model that is an object itself, into the class registry under its
 * own name, since minified classes lose theirs. Windows, pools and skins find classes by these names.
 */
export function registerClasses(): Plugin {
  return {
    name: 'register-classes',
    enforce: 'pre',
    transform(code, id) {
      const path = id.split('?')[0];
      if (!/\/(src|test)\/.*(?<!\.test)\.ts$/.test(path) || path === registry) return null;
      const names = [...code.matchAll(/^export (?:(?:abstract )?class|const(?= \w+ = onePer)) (\w+)/gm)].map((m) => m[1]);
      if (!names.length) return null;
      const calls = names.map((name) => `__registerClass('${name}', ${name});`).join('\n');
      return { code: `${code}\nimport { registerClass as __registerClass } from '${registry}';\n${calls}\n`, map: null };
    },
  };
}
