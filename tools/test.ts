/** Runs every check and ends with one line that counts them. Arguments go on to the tests: `npm test -- src/core`. */
import { spawn } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';

interface Report {
  testResults: { name: string; status: string; assertionResults: { status: string }[] }[];
}

const report = '.cache/tests.json';

const run = (command: string, ...args: string[]): Promise<boolean> =>
  new Promise((done) => void spawn('npx', [command, ...args], { stdio: 'inherit' }).on('close', (code) => done(code === 0)));

/** Whether each test passed, by file. A file that cannot even be read counts as one that failed. */
async function test(...args: string[]): Promise<[file: string, passed: boolean[]][]> {
  rmSync(report, { force: true });
  const green = await run('vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...args);
  const { testResults }: Report = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : { testResults: [] };
  const results = testResults.map(({ name, status, assertionResults }): [string, boolean[]] => {
    const ran = assertionResults.filter((one) => /passed|failed/.test(one.status)).map((one) => one.status === 'passed');
    return [relative('', name), status === 'failed' && !ran.includes(false) ? [...ran, false] : ran];
  });
  return green || results.some(([, passed]) => passed.includes(false)) ? results : [...results, ['', [false]]];
}

const only = process.argv.slice(2);
const checks = only.length ? [] : [run('tsc', '--noEmit'), run('eslint', '.')];
const results = new Map(await test(...only));
const clean = await Promise.all(checks);

// Journeys share the machine with all the others, and one that got too little of it fails for nothing. It is played again alone.
const journeys = [...results].filter(([file, passed]) => file.startsWith('test/') && passed.includes(false)).map(([file]) => file);
if (journeys.length && journeys.length <= 5) {
  console.log(`Failed beside the others, played once more alone: ${journeys.join(', ')}`);
  for (const [file, passed] of await test('--project=play', '--maxWorkers=1', ...journeys)) results.set(file, passed);
}

const all = [...clean, ...[...results.values()].flat()];
const passed = all.filter(Boolean).length;
console.log(`${passed} passed, ${all.length - passed} failed`);
process.exitCode = passed < all.length ? 1 : 0;
