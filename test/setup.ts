import { execFileSync } from 'node:child_process';

/** Builds the client that the tests play, the same as players get. */
export default function setup(): void {
  execFileSync('npx', ['tsx', 'tools/build.ts', 'test'], { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, NODE_ENV: 'production' } });
}
