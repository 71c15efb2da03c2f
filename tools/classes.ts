import type { Plugin } from 'vite';

/**
 * Enters every exported class of `src` into the class registry under its own name, since minified classes lose
 * theirs. Windows, pools and skins find classes by these names.
 */
export function registerClasses(): Plugin {
  return {
    name: 'register-classes',
    enforce: 'pre',
    transform(code, id) {
      const path = id.split('?')[0];
      if (!/\/src\/.*(?<!\.test)\.ts$/.test(path) || path.endsWith('/platform/registry.ts')) return null;
      const names = [...code.matchAll(/^export (?:abstract )?class (\w+)/gm)].map((m) => m[1]);
      if (!names.length) return null;
      const registry = path.replace(/\/src\/.*/, '/src/platform/registry.ts');
      return {
        code: `${code}\nimport { registerClass as __registerClass } from '${registry}';\n${names.map((n) => `__registerClass('${n}', ${n});`).join('\n')}\n`,
        map: null,
      };
    },
  };
}
