import { defineConfig } from 'vitest/config';
import { registerClasses } from './tools/classes.ts';

export default defineConfig({
  cacheDir: '.cache/vite',
  plugins: [registerClasses()],
  test: { include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'tools/**/*.test.ts'], environment: 'node' },
});
