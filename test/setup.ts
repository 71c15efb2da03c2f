import { spawnSync } from 'node:child_process';

/** Builds the client that the tests play, the same as players get. */
export default function setup(): void {
  const built = spawnSync('npx', ['tsx', 'tools/build.ts', 'test'], { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, NODE_ENV: 'production' } });
  // The build has said why; whatever is told here would hide it.
  if (built.status !== 0) process.exit(1);
}
