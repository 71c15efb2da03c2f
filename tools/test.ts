/** Runs every check and ends with one line that counts them. Arguments go on to the tests: `npm test -- src/core`. */
import { spawn } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';

interface Report {
  testResults: { status: string; assertionResults: { status: string }[] }[];
}

const report = '.cache/tests.json';

const run = (command: string, ...args: string[]): Promise<boolean> =>
  new Promise((done) => void spawn('npx', [command, ...args], { stdio: 'inherit' }).on('close', (code) => done(code === 0)));

/** Whether each test passed. A file that cannot even be read counts as one that failed. */
async function test(...args: string[]): Promise<boolean[]> {
  rmSync(report, { force: true });
  const green = await run('vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...args);
  const { testResults }: Report = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : { testResults: [] };
  const results = testResults.flatMap(({ status, assertionResults }) => {
    const ran = assertionResults.filter((one) => /passed|failed/.test(one.status)).map((one) => one.status === 'passed');
    return status === 'failed' && !ran.includes(false) ? [...ran, false] : ran;
  });
  return green || results.includes(false) ? results : [...results, false];
}

const only = process.argv.slice(2);
const checks = only.length ? [] : [run('tsc', '--noEmit'), run('eslint', '.')];
const all = [...(await test(...only)), ...(await Promise.all(checks))];
const passed = all.filter(Boolean).length;
console.log(`${passed} passed, ${all.length - passed} failed`);
process.exitCode = passed < all.length ? 1 : 0;
