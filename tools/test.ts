/** Runs every check and ends with one line that counts them. Arguments go on to the tests: `npm test -- src/core`. */
import { spawn } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';

const only = process.argv.slice(2);
const report = '.cache/tests.json';
let passed = 0;
let failed = 0;

const run = (command: string, ...args: string[]): Promise<boolean> =>
  new Promise((done) => void spawn('npx', [command, ...args], { stdio: 'inherit' }).on('close', (code) => done(code === 0)));

rmSync(report, { force: true });
const checks = only.length ? [] : [run('tsc', '--noEmit'), run('eslint', '.')];
const green = await run('vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...only);
for (const clean of await Promise.all(checks)) {
  if (clean) passed++;
  else failed++;
}
try {
  const result = JSON.parse(readFileSync(report, 'utf8')) as { numPassedTests: number; numFailedTests: number; numFailedTestSuites: number };
  passed += result.numPassedTests;
  // A file that cannot even be read has no tests to fail.
  failed += result.numFailedTests || (green ? 0 : Math.max(1, result.numFailedTestSuites));
} catch {
  failed++;
}
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
