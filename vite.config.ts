import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { registerClasses } from './tools/classes.ts';
import { legible } from './tools/legible.ts';
import { manifest } from './tools/manifest.ts';
import { skins } from './tools/skins.ts';

/** The views of a module are one script, fetched when the first of them is opened. */
const viewsOfModule = (file: string): string | null => /src\/modules\/(\w+)\/views\//.exec(file)?.[1] ?? null;

/** The longest journeys begin first, so that none is left alone at the end. */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isLong = ({ moduleId }: TestSpecification): boolean => /\/test\/(tour|login|guide|battle|hud|comeback)\.test/.test(moduleId);
    const sorted = await super.sort(files);
    return [...sorted.filter(isLong), ...sorted.filter((file) => !isLong(file))];
  }
}

export default defineConfig(({ mode }) => ({
  base: './',
  cacheDir: '.cache/vite',
  publicDir: 'build/public',
  // The tests play the game as it is, without what an operator has laid over it.
  plugins: [registerClasses(), skins(), manifest(mode === 'test' ? '' : 'own')],
  css: { postcss: legible },
  build: {
    target: 'es2022',
    reportCompressedSize: false,
    chunkSizeWarningLimit: 1500,
    // The tests get one page more: it shows every window with sample data.
    rolldownOptions: {
      // Views may know each other; they come in one script anyway.
      checks: { ineffectiveDynamicImport: false },
      input: mode === 'test' ? ['index.html', 'tour.html', 'bench.html'] : ['index.html'],
      output: {
        codeSplitting: {
          groups: [
            // Not the pages themselves: each starts something of its own.
            { name: 'client', tags: ['$initial'], test: (file: string) => !/\/(test\/|src\/main\.ts|\w+\.html)/.test(file) },
            { name: 'shared', test: /src\/(?!modules\/)/, minShareCount: 2 },
            { name: viewsOfModule, debugName: 'views' },
          ],
        },
      },
    },
  },
  test: {
    // These only end what hangs. Each step of a journey has a limit of its own.
    testTimeout: 900_000,
    hookTimeout: 900_000,
    expect: { poll: { timeout: 60_000 } },
    silent: 'passed-only',
    setupFiles: 'test/conditions.ts',
    sequence: { sequencer: LongestFirst },
    projects: [
      { extends: true, test: { name: 'logic', include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'tools/**/*.test.ts'] } },
      // The built client in a browser. `--changed` is the quick look at one's own work, and leaves it out.
      ...(process.argv.includes('--changed')
        ? []
        : [{ extends: true as const, test: { name: 'play', include: ['test/**/*.test.ts'], globalSetup: 'test/setup.ts', maxWorkers: 5, sequence: { groupOrder: 1 } } }]),
    ],
  },
}));
