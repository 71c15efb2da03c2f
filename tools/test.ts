/** Runs every check and ends with one line that counts them. Arguments go on to the tests: `npm test -- src/core`. */
import { spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';

const only = process.argv.slice(2);
const report = '.cache/tests.json';
let passed = 0;
let failed = 0;

const check = (command: string, ...args: string[]): boolean => spawnSync('npx', [command, ...args], { stdio: 'inherit' }).status === 0;

if (!only.length) {
  for (const [name, ...args] of [['tsc', '--noEmit'], ['eslint', '.']]) {
    if (check(name, ...args)) passed++;
    else failed++;
  }
}
rmSync(report, { force: true });
const green = check('vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...only);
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
