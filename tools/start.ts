/** Builds the client and serves the game on this machine; `PORT` chooses the port. */
import { spawnSync } from 'node:child_process';
import { startServer } from '../server/main.ts';
import { fail } from './trouble.ts';

// Before the build, which nobody should wait for in vain.
const { address } = await startServer(Number(process.env.PORT ?? 4000)).catch(fail);
const built = spawnSync('npx', ['tsx', 'tools/build.ts'], { stdio: ['ignore', 'ignore', 'inherit'] });
if (built.status !== 0) process.exit(1);
console.log(`建安: ${address}`);
