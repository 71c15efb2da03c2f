/** Builds the client and serves the game on this machine; `PORT` chooses the port. */
import { spawnSync } from 'node:child_process';
import { startServer } from '../server/main.ts';

const built = spawnSync('npx', ['tsx', 'tools/build.ts'], { stdio: ['ignore', 'ignore', 'inherit'] });
if (built.status) process.exit(built.status);
const { address } = await startServer(Number(process.env.PORT ?? 4000));
console.log(`建安: ${address}`);
